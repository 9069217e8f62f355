/** Their things, each as it is, was and will be. All stand on 0, 0. */
import { animal, animalRig, both, box, dot, effect, fill, limb, piece, puff, put, shadow, shape, solid, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';
import { aqua, brass, tangerine } from './tower';

const wood = '#B4824E';
const iron = '#78849C';
const white = '#FFFFFF';

// ---------------------------------------------------------------- money

const note = (colour: string, pale: string, mark: string) =>
  solid(box(-76, -40, 152, 80, 8), colour, stroke(box(-65, -30, 130, 60, 4), 3, pale)) + mark;
/**
 * Two arrowheads pointing right, from 22 to 60, inside the note's inner frame, which ends at 65.
 */
const winds = (colour: string) => shape('M22 -17L41 0L22 17ZM41 -17L60 0L41 17Z', colour, 3);
/**
 * The arrows are flipped to point left, so the coin sits on the right at 22. The square runs from
 * 13 to 31, which puts its middle on the coin's.
 */
export const pastNote = note(
  '#D8A860',
  '#8C5C24',
  put(winds('#FFF0C8'), { flip: true }) + shape(oval(22, 0, 27), '#F4CC58', 4) + shape(box(13, -9, 18, 18, 1), '#8C5C24', 4),
);
/**
 * The mirror of the past note: arrows to the right, disc at -22, and the rocket on the disc's
 * centre.
 */
export const futureNote = note(
  '#48C8F4',
  white,
  winds(white) + shape(oval(-22, 0, 27), '#3C3CA4', 4) + thing('rocket', { size: 44, x: -22 }),
);
export const pension = put(piece('bankNote', { colour: '#F4768C', turn: -8 }) + piece('bankNote', { colour: '#F4768C', y: 12, turn: 4 }), {
  y: 42,
});

// ---------------------------------------------------------------- the bed

const bedstead = (colour: string) =>
  limb('M-164 0V-176Q-164 -200 -140 -196M164 -44V-130M-164 -130h26', colour, 14) + shape(oval(164, -138, 12), colour, 5);
/**
 * The x position is also the angle, so the patch at -20 tilts by -20 and the one at 36 by 36.
 */
const patch = (x: number, y: number, colour: string) => put(shape(box(-18, -14, 36, 28, 2), colour, 3), { x, y, turn: x });
/**
 * Drawn around its middle, like the quilt, and not standing on 0. The old bed places both with
 * `put`, and the scene hangs them again as nodes of their own over the broken bed.
 */
export const pillow = solid('M-44 -24Q0 -34 44 -24Q52 0 44 24Q0 32 -44 24Q-52 0 -44 -24Z', '#E8DCC4');
export const quilt = solid(
  'M-70 -26Q0 -48 70 -26L76 34L50 26L30 40L0 28L-30 40L-74 30Z',
  '#7C94A8',
  patch(-20, -4, '#C8A060') + patch(36, 4, '#B86C6C'),
);
/**
 * The right post of `bedstead` stops at -44, well off the floor, and three bricks hold it up. They
 * are 18 high each, so the pile reaches -54 and overlaps the post by 10. They are painted first,
 * which leaves the post in front.
 */
export const oldBed = (
  <>
    {shadow(184)}
    {times(3, (i) => shape(box(138 + (i % 2) * 8, -18 - i * 18, 46, 18, 2), '#B4634C', 4))}
    {bedstead(iron)}
    {solid(
      'M-160 -112Q0 -84 160 -112V-58Q0 -22 -160 -58Z',
      '#D8CCB0',
      times(9, (i) => stroke(`M${i * 36 - 144} -120V-20`, 7, '#A8A090')),
    )}
    {stroke('M-20 -38q22 4 0 10t0 10t0 10', 4)}
    {put(pillow, { x: -124, y: -120, turn: -24, scale: 0.8 }) + put(quilt, { x: 86, y: -90, turn: -5 })}
  </>
);
const lacquer = '#C8303C';
/**
 * The posts are painted before the mattress and the front board, so both pass in front of them.
 * Only the right post is written out, and `both` adds its mirror image.
 */
export const weddingBed = (
  <>
    {shadow(184)}
    {solid(
      'M-164 -60V-170Q-120 -170 -90 -190Q0 -226 90 -190Q120 -170 164 -170V-60Z',
      lacquer,
      stroke('M-140 -146Q0 -214 140 -146', 6, brass),
    )}
    {both(limb('M164 -2V-186', lacquer, 20) + shape(oval(164, -198, 15), brass, 5))}
    {solid(box(-160, -120, 320, 60, 20), '#FFF3DC')}
    {solid(
      box(-164, -68, 328, 44, 6),
      lacquer,
      times(7, (i) => stroke(oval(i * 44 - 132, -46, 10), 4, brass)),
    )}
    {solid(box(36, -150, 112, 34, 16), '#5CC46B') +
      solid(
        box(30, -120, 124, 38, 16),
        '#FF8FB1',
        times(4, (i) => dot(48 + i * 29, -101, 6, '#FFE27A')),
      )}
  </>
);
const rust = '#A85C34';
/**
 * Reuses the bedstead in rust. The last stroke of the limb runs from 164, -44 to 150, 0 and gives
 * the short right post a crooked leg, since there are no bricks here. The shadow comes from the
 * rust heap, which is its parent in the scene.
 */
export const rottenBed =
  bedstead(rust) +
  limb('M-160 -84L-10 -62L6 -76L160 -84M164 -44L150 0', rust, 10) +
  thing('web', { size: 70, x: -126, y: -44 }) +
  thing('mushroom', { size: 50, x: 110, y: -104 });
/**
 * Two bars for the right half, mirrored for the left. The inner ends stop at 14 and -14, which
 * leaves a gap of 28 where the bed has snapped.
 */
export const brokenBed = both(limb('M180 -130L140 0M166 -84L14 -6', rust, 13)) + effect('impact', { y: -70 });
export const rustHeap = shadow(170) + solid('M-150 0Q-90 -40 -40 -20Q20 -52 70 -20Q120 -30 150 0Z', rust);

// ---------------------------------------------------------------- water, hot and cold

export const sootyKettle = (
  <>
    {shadow(66)}
    {solid(
      'M-36 0L-44 -62H44L36 0Z',
      '#A86C54',
      shape('M-18 0V-22Q0 -42 18 -22V0Z', '#302430', 4) + fill('M-10 0Q-8 -14 0 -22Q10 -12 10 0Z', '#FF9F3F'),
    )}
    {limb('M-34 -118C-44 -196 44 -196 34 -118', '#484050', 9)}
    {solid('M-40 -76Q-68 -82 -70 -112L-84 -132H-62Q-54 -108 -36 -106Z', '#C8CCD8')}
    {solid(
      'M-46 -62Q-66 -136 0 -136T46 -62Z',
      '#C8CCD8',
      fill(puff(0, -58, 60, 12), '#585060') + put(shape(box(-12, -10, 24, 20, 2), brass, 3), { x: 20, y: -100, turn: 20 }),
    )}
    {shape('M-26 -130Q0 -152 26 -130Z', iron, 4) + shape(oval(0, -148, 7), iron, 4)}
  </>
);
export const campfire = shadow(70) + piece('campfire');
/**
 * The knobs are joined with an empty string because art is added up as text; adding the bare array
 * would put commas into the markup.
 */
export const hob = (
  <>
    {shadow(74)}
    {solid(
      box(-68, -88, 136, 86, 26),
      white,
      fill(box(-70, -26, 140, 12, 0), tangerine) + [-32, 0, 32].map((x) => shape(oval(x, -52, 8), aqua, 3)).join(''),
    )}
    {shape(box(-52, -98, 104, 14, 7), '#FF5C5C', 4)}
    {limb('M40 -160Q80 -150 46 -116', tangerine, 11) + limb('M-40 -130L-66 -162', tangerine, 15)}
    {solid(
      'M-46 -104Q-54 -180 0 -180T46 -104Z',
      '#C8F8FC',
      fill(box(-60, -146, 120, 50, 0), aqua) + dot(-14, -126, 6, white) + dot(14, -134, 4, white),
    )}
    {shape(box(-20, -190, 40, 14, 6), tangerine, 4)}
  </>
);
/**
 * The scene hangs this 70 left of and 166 above the foot of the hob, just off the spout's tip at
 * -66, -162. If the spout moves, that node has to follow.
 */
export const vapour = shape(puff(0, -22, 20, 13, 6), white, 3);

/**
 * The handle is painted first and the water last, so the ellipse covers the open top. Its two half
 * arcs go 84 across and 84 back, which closes it around 0, -68.
 */
const bucket = (x: number, y: number) =>
  put(
    stroke('M-36 -66L0 -126L36 -66', 4) +
      solid(
        'M-32 0L-42 -68H42L32 0Z',
        wood,
        stroke('M-14 0L-18 -68M14 0L18 -68', 3, '#7C5434') + stroke('M-44 -20H44M-44 -52H44', 7, iron),
      ) +
      shape('M-42 -68a42 9 0 1 0 84 0a42 9 0 1 0 -84 0Z', '#6CB4DC', 4),
    { x, y },
  );
/**
 * The pole has to meet both handles. They peak at -126 and, for the bucket set 6 higher, at -132;
 * the curve passes at about -125 and -131 there.
 */
export const buckets =
  shadow(100) +
  fill('M-20 8a50 10 0 1 0 100 0a50 10 0 1 0 -100 0', '#6CB4DC', 0.7) +
  bucket(-52, 0) +
  bucket(50, -6) +
  limb('M-96 -116Q0 -140 98 -126', '#D8C070', 13);
export const hole =
  solid('M-96 -16Q-80 -60 0 -56T96 -16Q90 8 0 8T-96 -16Z', '#9C6C44') +
  shape('M-64 -26a64 18 0 1 0 128 0a64 18 0 1 0 -128 0Z', '#241420', 4) +
  thing('pickaxe', { size: 100, x: 48, y: -84 });
/**
 * The beak is painted before the head, which reaches to 23 and so covers the beak's root, starting
 * at 18.
 */
const rubberDuck =
  shape('M-30 -26Q-10 -16 14 -22Q30 4 0 4T-30 -26Z', '#FFD84C', 4) +
  shape('M18 -38L36 -32L18 -25Z', tangerine, 3) +
  shape(oval(8, -34, 15), '#FFD84C', 4) +
  dot(12, -37, 3);
/**
 * The bowl is painted last so that things seem to sit in it. The duck's underside comes down to
 * -96 and the rim is at -102, so its lowest 6 are hidden, as is the end of the water jet.
 */
export const basin = (
  <>
    {shadow(70)}
    {solid('M-44 0Q-14 -20 -20 -70H20Q14 -20 44 0Z', tangerine)}
    {limb('M44 -96V-140Q44 -162 20 -162T-4 -144', '#C8D0E4', 13)}
    {stroke('M-4 -134V-100', 11, '#38A8F0')}
    {shape(puff(-34, -104, 30, 12, 7), white, 4)}
    {put(rubberDuck, { x: -44, y: -100 })}
    {solid('M-84 -102H84Q76 -48 0 -48T-84 -102Z', white, stroke('M-84 -84H84', 7, aqua))}
  </>
);

// ---------------------------------------------------------------- the table

const plate = shape('M-64 -10H64Q52 8 0 8T-64 -10Z', '#DCE4F0', 5);
const bun = (x: number, y: number, mark = '#8CAC78') =>
  put(solid('M-30 0Q-38 -44 0 -46T30 0Z', '#F0E4CC', stroke('M-10 -40l6 10M2 -44v12M14 -40l-6 10', 3) + dot(16, -14, 5, mark), 5), {
    x,
    y,
  });
/**
 * The top surface is at -76, and whatever stands on this table is placed against that number.
 */
const table =
  shadow(104) + limb('M-74 -56L-86 0M74 -56L86 0M-76 -28H78', '#8C6444', 14) + solid('M-104 -76H104L96 -66L104 -54H-104Z', wood);
/**
 * The upper bun comes first, so the lower two overlap it. The plate's foot is at 8, and moved by
 * -84 it rests on the table top at -76, covering the feet of the buns at -90.
 */
export const buns = table + bun(0, -116) + bun(-28, -90) + bun(28, -90) + put(plate, { y: -84 });
/**
 * The mound of earth peaks at about -98 and is painted last, over the lower ends of the sheaves.
 */
export const wheat =
  table + [-40, 40, 0].map((x) => thing('riceSheaf', { size: 96, x, y: -132 })).join('') + solid('M-70 -76Q0 -120 70 -76Z', '#7C5434');
/**
 * Does not use `table`: a pale translucent wedge from the floor to -50 takes the place of legs.
 * White is passed to the buns in place of the default spot colour.
 */
export const feast = (
  <>
    {shadow(80)}
    {fill('M-40 -50L-66 0H66L40 -50Z', white, 0.6)}
    {bun(-72, -74, white) + bun(74, -74, white)}
    {thing('lobster', { size: 112, y: -124 })}
    {put(plate, { y: -80, scale: 0.8 })}
    {solid('M-112 -74H112Q100 -36 0 -36T-112 -74Z', white, stroke('M-112 -58H112', 8, tangerine))}
  </>
);

// ---------------------------------------------------------------- the telephone

export const brickPhone =
  shadow(56) +
  put(
    limb('M20 -130V-172', '#484458', 9) +
      solid(box(-36, -134, 72, 132, 10), '#5C586C') +
      shape(box(-24, -118, 48, 26, 3), '#A8C888', 3) +
      times(9, (i) => fill(box(-24 + (i % 3) * 17, -78 + Math.floor(i / 3) * 21, 14, 15, 3), '#E8E0D0')),
    { turn: 9 },
  );
export const pigeonPost =
  shadow(60) +
  animal('bird', { colour: '#A8B0C8', face: 'sleepy', scale: 1.3, flip: true }) +
  thing('letter', { size: 60, x: -52, y: -18, turn: -14 });
/**
 * Only the handset is tilted, by 6. The foot and the two signal arcs stay outside that `put`, so
 * they keep still if the angle changes.
 */
export const videoPhone = (
  <>
    {shadow(56)}
    {solid('M-46 0Q-40 -26 0 -26T46 0Z', white)}
    {put(
      solid(box(-46, -152, 92, 136, 16), tangerine) +
        shape(box(-36, -140, 72, 110, 8), '#C8F8FC', 3) +
        thing('heart', { size: 52, y: -98 }) +
        dot(-15, -50, 10, '#40C060') +
        dot(15, -50, 10, '#F0506A'),
      { turn: 6 },
    )}
    {stroke('M58 -150q14 10 12 28M70 -164q22 16 18 44', 5, white)}
  </>
);

// ---------------------------------------------------------------- cat and mice

export const mouse = (scale: number) =>
  animalRig('mouse', { pose: 'upright', face: 'smug', colour: '#B0A8BC', names: { idle: 'idle', dance: 'dance' }, scale });
export const cheese = thing('cheese', { size: 56 });
/**
 * The keys are the names the scene plays and the values are the rig's own motions, so `party` in
 * the closing photo runs `dance`.
 */
export const cat = animalRig('tomcat', { pose: 'sit', names: { idle: 'idle', party: 'dance' }, scale: 0.66 });
/**
 * The grey repeats the one in `mouse`, so that the small prisoner matches the others; change the
 * two together.
 */
export const whiteFlag =
  animal('mouse', { pose: 'upright', face: 'scared', colour: '#B0A8BC', scale: 0.36, flip: true }) +
  stroke('M-22 -20V-100', 4) +
  shape('M-22 -100H18L10 -88L18 -76H-22Z', white, 3);
export const clod = solid(puff(0, -10, 26, 14, 6), '#9C6C44');
export const dust = fill(puff(0, -24, 66, 24), '#E8D4B0', 0.8);
/**
 * The cord is 600 long, so with the ball at height 400 its upper end lies at -200, where the walls
 * begin as well.
 */
export const mirrorBall = stroke('M0 -600V-50') + thing('mirrorBall', { size: 150 });
