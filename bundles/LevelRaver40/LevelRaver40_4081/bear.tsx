/** Her quilt is a bear, and does not let go. */
import { animal, box, fill, inside, limb, put, shade, solid, stroke, thing } from 'art';
import { oval } from 'art/places/brush';

const fur = '#F6A94A';
const light = '#FFE0A3';

const body =
  'M-176 -6C-214 -60 -196 -128 -120 -142C-40 -166 90 -168 150 -128C196 -100 196 -36 176 -4C150 14 128 -8 100 2C70 14 44 -8 14 2' +
  'C-16 12 -44 -8 -74 2C-104 12 -140 10 -176 -6Z';
/**
 * Seven crosses, 80 apart and each 190 wide, overlap into a lattice. It runs from -300 to 370,
 * past the body on both sides, and trunk cuts it to the outline.
 */
const quilting = stroke(
  [-300, -220, -140, -60, 20, 100, 180].map((x) => `M${x} 20L${x + 190} -180M${x + 190} 20L${x} -180`).join(''),
  4,
  shade(fur, 0.16),
);
/**
 * The middle toe has the value 0, so it takes 7 more and sits at -25, while the outer two stay at
 * -18.
 */
const sole = (x: number, y: number, turn: number) =>
  put(
    solid(oval(0, 0, 40, 46), fur) +
      fill(oval(0, 12, 21, 19), light) +
      [-22, 0, 22].map((toe) => fill(oval(toe, -18 - (toe ? 0 : 7), 8), light)).join(''),
    { x, y, turn },
  );
const patch = put(fill(box(-28, -26, 56, 52, 6), '#E8873A') + stroke('M-28 -34V-18M-6 -34V-18M16 -34V-18M-18 18V34M4 18V34M26 18V34', 4), {
  x: 40,
  y: -84,
  turn: -10,
});

/** Its lower edge lies on 0. */
export const trunk = solid(body, fur, inside(body, quilting), 12) + patch;
/**
 * Kept apart from trunk, because the bedroom shows both together and the classroom quilt puts the
 * socks there instead.
 */
export const soles = sole(128, -128, -12) + sole(186, -104, 16);
/** Somebody has brought socks. */
export const socks = thing('socks', { size: 170, x: 160, y: -132 });
/** It embraces what lies left of it. */
export const arm = limb('M-96 -66Q-170 -30 -236 -56', fur, 54) + stroke('M-252 -74l-10 6M-258 -56h-12', 5);
export const head = (face: 'sleepy' | 'angry' | 'smug' | 'happy') => animal('bear', { crop: 'head', face, colour: fur, scale: 1.15 });
