/** The props, on their cards and at work, and the neighbour who looks on. */
import { bold, box, effect, limb, puff, puppet, put, shape, solid, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';
import { oval } from 'art/places/brush';
import { litLighter, showerHead, tape } from 'art/things/hardware';
import { garments } from './auntie';

/**
 * The usual size of a thing on a card, passed on by its name.
 */
const size = 130;
const powder =
  solid(box(-46, -56, 92, 116, 8), '#4C9BE8') + thing('shirt', { size: 64, y: 8 }) + thing('bubbles', { size: 64, x: 44, y: -46 });
const mud =
  solid(box(-56, -6, 112, 62, 16), '#FFFFFF') +
  solid('M-48 -6Q-44 -40 -14 -36Q0 -70 16 -38Q46 -40 48 -6Z', '#8FB08A') +
  thing('shell', { size: 44, y: 26 });
/**
 * It also stands on the altar in heaven.tsx, as does the fryer, so a change shows in both places.
 */
export const lemonade = thing('cola', { size, x: -10 }) + thing('lemon', { size: 80, x: 36, y: 26 });
/**
 * The yellow is that of the smoke in the scene and of the hair that the dye leaves.
 */
const dye =
  solid('M-8 -68H8L16 -30H-16Z', '#FFFFFF') + solid(box(-32, -32, 64, 96, 14), '#F5E62E') + thing('comb', { size: 84, x: 44, y: 22 });
export const fryer =
  thing('fries', { size: 56, x: 30, y: -52 }) +
  solid(box(-52, -44, 104, 108, 30), '#4A4468') +
  shape(oval(0, -18, 13), '#7FD0FF', 4) +
  shape(box(-40, 4, 80, 48, 10), '#8A82A8', 4) +
  limb('M0 20v30', '#DCE4F2', 14);
/**
 * The dashes lie on a full ring of the same shape, so pink shows through the gaps.
 */
const ring = (rx: number, ry: number) =>
  limb(oval(0, 0, rx, ry), '#FF8FB1', 14) +
  <path d={oval(0, 0, rx, ry)} fill="none" stroke="#FFD34E" stroke-width={8} stroke-dasharray="18 22" />;

/** Three for each question. */
export const props = [
  [powder, lemonade, mud],
  [
    effect('impact', { scale: 0.5, x: -36, y: -20 }) + thing('gloves', { size, x: 8, turn: -16 }),
    ring(68, 44),
    thing('rollingPin', { size }),
  ],
  [dye, fryer, bold(showerHead, { scale: 0.46, y: -26 }) + stroke('M0 6l8 40M14 0l18 40M26 -8l28 36', 7, '#4C9BE8')],
  [bold(litLighter, { scale: 1.15, y: 22 }), thing('razor', { size }), bold(tape, 1.25)],
  garments.map((garment, i) => put(garment, i ? { y: 112 } : { y: 66, scale: 0.8 })),
];

/**
 * Only the front of the hoop: an open curve from -130 to 130 that sinks from -14 to 31 in the
 * middle, so that it seems to pass behind her.
 */
export const hoop = limb('M-130 -14C-220 46 220 46 130 -14', '#FF8FB1', 16);
export const shower = bold(showerHead, { flip: true, scale: 0.9 });
/**
 * The jets fan out to the lower left, from the shower towards her head: the first runs from -30,
 * 10 by -110, 90 and the last from 12, 34 by -32, 126.
 */
export const water = [0, 1, 2, 3]
  .map((i) => stroke(`M${-30 + i * 14} ${10 + i * 8}l${-110 + i * 26} ${90 + i * 12}`, 8, '#7FD0FF'))
  .join('');
/**
 * The width of 234 is what `wax` stretches the sprite to, so the strip ends undistorted.
 */
export const strip = { art: shape(box(-117, -14, 234, 28, 2), '#F6DE8E', 4), name: 'strip' };

/**
 * Grows, stays large and shrinks, once within a second. `puff` in the level changes her hair at
 * the halfway point, so the two times belong together.
 */
export const smoke = (colour: string) =>
  puppet({
    parts: { cloud: { art: solid(puff(0, 0, 140, 120), colour) } },
    animations: {
      animation: { duration: 1, times: 1, parts: { cloud: { wide: [0.2, 1.1, 1.2, 1.1, 0.3], tall: [0.2, 1.1, 1.2, 1.1, 0.3] } } },
    },
  });

/**
 * The index makes the names bubbles0 to bubbles3, which the animation refers to; a further bubble
 * would need a movement of its own there. Each one ends where it began, so a repeat doesn't jump.
 */
export const foam = puppet({
  parts: Object.fromEntries(
    [
      [-120, -330],
      [126, -420],
      [110, -120],
      [-100, -70],
    ].map(([x, y], i) => [`bubbles${i}`, { art: thing('bubbles', { size: 90 }), at: [x, y] as const }]),
  ),
  animations: {
    animation: {
      duration: 2,
      parts: { bubbles0: { y: [0, -20, 0] }, bubbles1: { y: [0, 16, 0] }, bubbles2: { y: [0, -14, 0] }, bubbles3: { y: [0, 12, 0] } },
    },
  },
});

const him = inParts({
  who: 'otto',
  scale: 0.9,
  build: 'normal',
  top: { kind: 'suit', colour: '#2F6FB8' },
  pose: {
    arms: [
      { to: 'belly', x: 4 },
      { to: 'belly', x: 4, y: -10 },
    ],
  },
});
/**
 * Anchored at both ends, so only whole slot names match.
 */
const head = /^(skull|tint|hair|mouth|moustache|nose|eyes|brows|extra)$/;
/**
 * The body is drawn apart from the heads, so that a reaction exchanges the head alone. All three
 * heads have the same turn of 0.6, or he would seem to look away when they are swapped.
 */
export const neighbour = {
  body: him.body() + him.only(/^(arm|hand|crook)/),
  head: him.head({ turn: 0.6 }),
  smitten: him.only(head, { face: 'love', turn: 0.6 }),
  appalled: him.only(head, { face: 'disgusted', tint: 'green', turn: 0.6 }) + thing('brokenHeart', { size: 120, y: -560 }),
};
