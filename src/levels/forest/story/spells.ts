import type { HappyEnd } from '../../../controller/rules.ts';
import { ask, bubbleAt, hold, kirro, pimbo } from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { bothAtEase, countAnew, LAUGHS } from '../../shared/story.ts';

/** Nearly every step of the walk ends in a laugh. This is what follows each. */
export const happyEnds: readonly HappyEnd[] = [
  {
    container: 'pimbo1',
    label: 'laugh01',
    quiet: ['laughSND'],
    does: [call('pimboAskForMapleTree')],
  },
  {
    container: 'pimbo2',
    label: 'laugh',
    quiet: ['laughSND'],
    does: [pimbo('normal'), bubbleAt('H', 480, 170), ask('H', 'fr_clickMe'), countAnew],
  },
  // Never: she laughs so in `pimbo3` alone.
  {
    container: 'pimbo2',
    label: 'laughWithLeaf',
    quiet: ['laughSND'],
    does: [pimbo('ExpNormalLeaf'), kirro('sayPimbo'), hold('H'), countAnew],
  },
  {
    container: 'kirro2',
    label: 'laughWithPine',
    quiet: ['kirroLaughSND'],
    does: [kirro('ExpNormalPine'), hold('A'), countAnew, ask('H', 'fr_clickMe2')],
  },
  {
    container: 'pimbo2',
    label: 'clapWithLeaf',
    quiet: ['kirroLaughSND', 'clapSND'],
    does: [pimbo('ExpNormalLeaf'), kirro('ExpNormalPine'), countAnew, ask('H', 'fr_kirro')],
  },
  {
    container: 'pimbo3',
    label: 'laughWithLeaf',
    quiet: LAUGHS,
    does: [
      pimbo('ExpNormalLeaf'),
      kirro('normal'),
      countAnew,
      bubbleAt('H', 508.35, 260.05),
      ask('H', 'fr_keepMaple'),
    ],
  },
  {
    container: 'kirro4',
    label: 'laugh101',
    quiet: ['kirroLaughSND'],
    does: [kirro('normal'), call('kirroAskForTwig')],
  },
  {
    container: 'pimbo5',
    label: 'laugh',
    quiet: LAUGHS,
    does: [call('clickOnKirro'), hold('H'), countAnew],
  },
  {
    container: 'pimbo5',
    label: 'tryToCatch',
    quiet: LAUGHS,
    does: [bothAtEase, hold('H'), ask('A', 'fr_clickMe8'), call('windStop')],
  },
  { container: 'pimbo5', label: 'lastLaugh', quiet: LAUGHS, does: [call('addNextStep2')] },
];
