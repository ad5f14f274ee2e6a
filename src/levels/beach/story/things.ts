/** What the rules of the beach speak of by the handful. */

const numbered = (name: string, count: number) =>
  Array.from({ length: count }, (_, i) => `${name}${i + 1}`);

/** One container for each spot where a child can be put down. */
export const CHILDREN = [...numbered('pimbo', 8), ...numbered('kirro', 6)];
/** The two seats behind the rock, where the crafts are made. */
export const SEATS = ['pimbo8', 'kirro6'];

export const PLACES = [
  ...['PickBoth', 'PickBoth2', 'PickBoth4', 'PickBothLast', 'TakeGlue'],
  ...['KeepBoth', 'KeepBoth2', 'KeepBoth3', 'KeepBoth4'],
  ...['KeepPimbo', 'KeepPimbo5', 'KeepPimbo6', 'KeepKirro', 'KeepKirro6'],
  ...['KeepGlue', 'KeepMarkers', 'KeepBiggerShells', 'KeepPebble'],
].map((place) => `hitPlace${place}`);

/** What lies on the shore on the first visit. `shells` is a pebble, and `pebbles` a shell. */
export const FINDS = ['twig', 'shells', 'pebbles'];
export const LUGGAGE = ['bag', 'basket', 'basket2'];
export const MARKERS = ['redMarker', 'blackMarker', 'whiteMarker'];
export const TOOLS = ['glue', ...MARKERS];
export const MATERIALS = ['pebble', 'biggerShells', 'blackStone'];
/** The painted pebble and the toy of shells. */
export const CRAFTS = ['finalPebble', 'biggerShells2'];
