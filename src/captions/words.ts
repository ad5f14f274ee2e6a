/**
 * All that is read in bubbles, by the frames of the caption sheets. ` / ` begins a new line. The
 * voices say the same: `audio/script.tsv`.
 */

/** Pimbo at home, at the checklist and at the craft table in the forest. */
export const pimboHome = {
  0: 'Please help me pack / everything that is / on the list.',
  1: 'Come on',
  2: 'Can you help us fill in / the nature checklist?',
  3: 'I’m going on / a nature walk!',
  4: 'Look!',
  5: 'OK',
  6: 'Please help us look for / all the things on our list!',
  7: 'Let me get ready / for the walk.',
  8: 'Nice',
  9: 'I can make an owl / from a pine cone',
};

/** Pimbo on the walk. */
export const pimboWalk = {
  0: 'Oh look, a signboard / to farm and forest',
  1: 'Where next?',
  4: 'Oh! I love this flower!',
  5: 'I found some nice / maple leaves',
  6: 'Wow!',
  7: 'How can we ever / cross the stream?',
  9: 'What is this?',
  10: 'Do we bite it?',
  11: 'Juicy',
  12: 'What can / we call this?',
  13: 'Oh, I’d love a lotus!',
  14: 'Cheeky frog!',
  15: 'I’m hungry. / Let’s eat something',
  16: 'Let’s rest / for a minute.',
  17: 'Wow, your shell / is so hard',
  18: 'This shell looks / so beautiful',
  19: 'What shall we make / from the pebbles?',
  20: 'OK',
  21: 'Can you take a / picture of us two?',
  22: 'I found / another signboard!',
  23: 'The river! Let’s follow / this arrow and see it!',
  24: 'Kirro, a butterfly is / coming out of this pupa!',
  25: 'Sure',
  26: 'I got it',
  27: 'Let’s get a photo / on our camera',
  28: 'Ok',
  29: 'Kirro, how / is my photo?',
  30: 'Farm or forest?',
  31: 'Let’s visit / the forest',
  32: 'Let’s visit / the farm',
  33: 'Wow! / Beautiful bird!',
  34: 'Wow! / Beautiful waterfall',
  35: 'Juicy plums',
  36: 'When the wind blows / hard, my mother tells me / to crouch low.',
  37: 'Let’s check / our collection',
  39: 'Butterfly egg',
  40: 'Butterfly',
  41: 'Caterpillar',
  42: 'Pupa',
  43: 'Which flower is this?',
};

/** Kirro at home and at the checklist. */
export const kirroHome = {
  0: 'Pimbo, please pack the / things on this list.',
  2: 'I made this checklist / of things to collect.',
  3: 'Choose things to collect and / put them in the boxes.',
  4: 'Let’s go now',
  5: 'Let’s check',
};

/** Kirro on the walk. */
export const kirroWalk = {
  0: 'Let’s go look around!',
  1: 'Where should / we go first?',
  3: 'It’s a thistle!',
  4: 'This is a pine cone',
  5: 'Look, a chameleon! / It is changing the / colour of its skin!',
  6: 'Let’s go there / to collect plums',
  8: 'The butterfly’s egg hatched / into this little caterpillar!',
  9: 'Look, Pimbo! Honey bees / are drinking nectar / from the flowers!',
  10: 'You won’t be / able to peel it',
  13: 'Wait! Don’t step / into the water',
  14: 'No, don’t go in / the water!',
  15: 'Look, a lotus at the / water’s edge',
  17: 'This is a food chain. / One animal eats another / and gets eaten, too.',
  18: 'Hey, look / behind you!',
  19: 'It’s a turtle',
  20: 'So many pebbles / and shells',
  21: 'Pimbo, these are beach / creatures. Come and / sit on the sand',
  22: 'Our checklist is all done. / Let’s go home!',
  23: 'I’ll clear these leaves away / and have a look',
  24: 'Come, let’s pick / sunflowers!',
  25: 'I’ll hand you the photos. / Just stick them on!',
  26: 'We can see so many sea / creatures near the shore',
  27: 'Look, a colourful / butterfly! Isn’t it / beautiful?',
  29: 'See the fish / swim!',
  30: 'Wow! Maple seeds',
  31: 'The frog ate / the insect!',
  32: 'Wow, nice photo',
  33: 'It’s craft / time!',
  34: 'Hi, blue heron!',
  35: 'I’ll show you how / I make a butterfly',
  37: 'The butterfly / laid eggs!',
};

/** Kirro on her second visit to the farm. */
export const butterflyStory = 'Let’s craft the story / of the butterfly';

/**
 * The farmer's lines about the sugarcane: the offer, how to eat it, the peeling. The keys are more
 * than an order. Given to `sheet` as its `words`, each key becomes the frame on which that line
 * and its bubble stand, and the `Frame` type is inferred from these keys, so `settings` must have
 * an entry for the same numbers. A popper picks a line by that frame: with `line: 1` it holds the
 * sheet on 'Let me show you / how to eat it'. Renumbering a line here therefore means changing its
 * setting and the poppers that ask for it as well.
 */
export const farmer = {
  0: 'Wait! I will give you / one sugarcane',
  1: 'Let me show you / how to eat it',
  2: 'Let me peel the / sugarcane for you',
};

/** What is collected. Frame 1 stands in for frame 0. */
export const names = {
  0: 'Pine cone',
  1: 'Pine cone',
  2: 'Maple leaves',
  3: 'Twig',
  4: 'Maple seeds',
  5: 'Sunflower',
  6: 'Iris flower',
  7: 'Tulip',
  8: 'Daffodil',
  9: 'Plums',
  10: 'Lotus',
  11: 'Pebble',
  12: 'Shell',
};
