type Place = readonly [x: number, y: number];

const window: Place = [170, 430];

/** Where the building button of each stage hangs, on a screen of 750 × 1334. Faces stay free. */
export const buttonPlaces: readonly Place[] = [
  [300, 236], // walls
  [636, 560], // door
  window, // boarded up
  [404, 590], // fire
  [566, 1066], // floor
  [330, 886], // the child
  [404, 650], // fireplace
  [518, 640], // wounds
  [640, 850], // dinner
  [684, 1006], // rubbish
  [262, 1006], // crib
  [110, 900], // bed
  window, // with a view
  [66, 1040], // toys
  [446, 1006], // dress
  [170, 1060], // mouse
  [354, 1064], // money
];
