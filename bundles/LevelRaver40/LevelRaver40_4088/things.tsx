/** The dungeon and the way home, who else is there, and what is in the first-aid box. */
import {
  animal,
  bold,
  both,
  box,
  dot,
  effect,
  fill,
  limb,
  person,
  put,
  shadow,
  shape,
  solid,
  stranger,
  stroke,
  thing,
  unlined,
  wash,
} from 'art';
import { band, beams, dice, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { ground, hill, stars } from 'art/places/nature';
import { tree } from 'art/places/plants';
import { chalkCrown, heroicTale, signedPhoto } from './company';
import { ball, chain } from './hero';

export const dungeon = painted('day', 'indoors', () => {
  const roll = dice(3);
  const stone = (i: number) => {
    const row = Math.floor(i / 8);
    return slab((i % 8) * 156 - 250 + (row % 2) * 70, row * 92 - 205, 148, 84, ['#3F7478', '#47808A', '#3A6874'][Math.floor(roll(0, 3))], {
      round: 14,
    });
  };
  return (
    <>
      {band(-200, 1200, '#24404E')}
      {times(104, stone)}
      {band(985, 560, wash(['#3A4A5E', '#5E6A78', '#343A58']))}
      {fill('M560 560V400A90 90 0 0 1 740 400V560Z', '#24404E')}
      {fill('M574 560V402A76 76 0 0 1 726 402V560Z', wash(['#222C7A', '#6A7AD0']))}
      {dot(684, 388, 22, '#FFF6D2')}
      {stroke('M612 338V560M650 326V560M688 338V560', 9, '#1E2A3E')}
      {slab(544, 556, 230, 30, '#6A9498')}

      {halo(346, 720, 400, '#FFD98A', 0.42, 480)}
      {halo(60, 580, 260, '#FFB25A', 0.7, 330)}
      {put(heroicTale, { x: 92, y: 806, scale: 0.78, turn: -4 })}
      {put(chalkCrown, { x: 344, y: 388, scale: 0.8, turn: 4 })}
      {beams(680, 400, 800, { count: 3, colour: '#C4D8FF', strength: 0.18, turn: 122 })}
      {halo(346, 1090, 300, '#E0B860', 0.7, 56)}
      {stroke(
        times(60, () => `M${roll(90, 600)} ${roll(1050, 1130)}l${roll(-40, 40)} ${roll(-10, 10)}`),
        4,
        '#E8C46A',
      )}
      {slab(196, 952, 300, 34, '#9A6240')}
      {[214, 452].map((x) => slab(x, 980, 26, 96, '#7A4A2A'))}
      {vignette(0.45)}
    </>
  );
});

export const wayHome = painted('night', 'outdoors', () => (
  <>
    {band(-200, 1300, wash(['#0E1242', '#2C3690', '#8695DA']))}
    {stars(70, 800)}
    {halo(400, 600, 460, '#FFE9A6', 0.5)}
    {dot(400, 600, 300, '#FFF0BE')}
    {fill('M-60 1000V690h24v24h24v-24h24v24h24v-24h24V820h60V760l34 -70l34 70V1000Z', '#2A2660')}
    {[
      [-4, 770],
      [146, 790],
    ].map(([x, y]) => fill(box(x, y, 16, 30, 7), '#FFD778'))}
    {hill(990, 50, '#6DBB8A', { seed: 2 })}
    {ground(1060, '#8FD69A')}
    {fill('M-175 1010Q120 1000 300 1080T925 1140V1330Q400 1340 200 1170T-175 1060Z', wash(['#8C8CC4', '#B8B0DC']))}
    {tree(690, 1040, 300, { kind: 'pine' })}
    {halo(390, 1226, 150, '#1E1A4A', 0.6, 22)}
    {halo(560, 1120, 230, '#FFB25A', 0.6)}
    {vignette()}
  </>
));

/** Even the mouse is tired of his stories. */
export const mouse = animal('mouse', { pose: 'sit', face: 'sleepy', scale: 0.62 });
export const onTheFloor = (
  <>
    {shadow(64, 560, 1268)}
    {put(chain(5), { x: 556, y: 1210, turn: -40 })}
    {put(ball, { x: 558, y: 1214 })}
    {shadow(50, 130, 1272)}
  </>
);
export const fetter = solid(box(-48, -14, 96, 28, 8), '#8A93A8', dot(-30, 0, 4) + dot(30, 0, 4), 5);

/** Not a torch, or one would try it on the snake. */
export const candle =
  limb('M0 60V84Q0 100 -30 100', '#6A6384', 10) +
  solid('M-15 0H15V56H-15Z', '#FFF3DC', stroke('M-4 0v18', 5, '#E8CFA0'), 4) +
  solid('M-32 52H32Q26 68 0 68T-32 52Z', '#6A6384', '', 3);
export const flame = effect('flame', { scale: 0.22 });
export const snake = (face: 'angry' | 'scared' | 'silly') => animal('snake', { face, flip: true, scale: 0.92 });

const guard = (word: string, how: Parameters<typeof person>[0]) =>
  person({
    ...stranger(word, { age: 'man' }),
    glasses: undefined,
    skin: 'fair',
    stature: 'short',
    hat: 'helmet',
    hatColour: '#A9B2C6',
    top: { kind: 'plain', colour: '#C4413F' },
    face: 'furious',
    extra: 'none',
    tint: 'none',
    ...how,
  });
export const guards = [guard('halberd', { pose: 'scold', scale: 0.68 }), guard('turnkey', { pose: 'scold', scale: 0.68, flip: true })];
const photo = unlined(put(signedPhoto, { scale: 1.7, x: -50, y: -122 }));
/** They only want his autograph. */
export const pursuers =
  guard('halberd', { pose: 'run', scale: 0.46, face: 'love', holds: photo }) +
  guard('turnkey', { pose: 'run', scale: 0.42, x: -120, y: -16, face: 'love', holds: photo });

// ---------------------------------------------------------------- first aid

const green = '#3FB06A';
const cross = (y: number, reach: number, colour = green) =>
  stroke(`M0 ${y - reach}v${reach * 2}M${-reach} ${y}h${reach * 2}`, reach * 0.8, colour);
const chest = shadow(100) + solid(box(-88, -104, 176, 104, 16), '#FFFFFF', cross(-48, 22));
export const closedBox =
  limb('M-30 -126V-150H30V-126', green, 13) +
  chest +
  solid(box(-92, -128, 184, 36, 12), green) +
  both(shape(box(48, -104, 18, 24, 4), '#FFD34E', 4));
export const openBox = solid('M-88 -104L-76 -190H76L88 -104Z', green, fill('M-72 -104L-64 -176H64L72 -104Z', '#2A7A4C')) + chest;

const bottle = (colour: string, cap: string, label: string) =>
  shape(box(-11, -44, 22, 16, 4), cap, 4) +
  solid(
    'M-10 -30H10Q27 -24 27 -8V34Q27 42 19 42H-19Q-27 42 -27 34V-8Q-27 -24 -10 -30Z',
    colour,
    fill(box(-30, -6, 60, 38, 0), '#FFFFFF'),
    4,
  ) +
  put(label, { y: 13 });
export const swab = limb('M0 0L44 -50', '#F2D6A2', 8) + shape('M-12 12C-22 0 0 -22 10 -12S0 22 -12 12Z', '#D98A2B', 4);
const torchStick = limb('M0 -6V44', '#9A6240', 13) + shape(box(-15, -14, 30, 18, 5), '#D9A566', 4);

/** By their numbers, each within 46 units of its middle. */
export const kit: Record<number, string> = {
  1:
    solid('M-14 8H42L36 20L42 32H-14Z', '#FFFFFF', '', 3) +
    solid(
      'M-44 0a31 31 0 1 0 62 0a31 31 0 1 0 -62 0Z',
      '#FFFFFF',
      stroke('M-13 0a4 4 0 0 1 8 0a10 10 0 0 1 -20 0a17 17 0 0 1 33 -4', 3, '#A9A2C8'),
      4,
    ),
  2: thing('plaster', { size: 76 }),
  3: limb('M0 -34Q0 -46 -22 -40', '#FFFFFF', 8) + bottle('#8FDCFF', '#FFFFFF', thing('drop', { size: 24 })),
  4: put(bottle('#9A5420', '#FFD34E', cross(0, 9, '#D98A2B')), { x: -12 }) + put(swab, { x: 24, y: 30, turn: -26, scale: 0.85 }),
  5: put(thing('fire', { size: 48, y: -26 }) + put(torchStick, { y: 4, scale: 0.9 }), { turn: 16 }),
  6: bottle('#E4F0FA', '#F2545B', thing('fire', { size: 22 })),
  7:
    limb('M-26 32L22 -28l12 4l6 -12', '#C9D2E3', 7) +
    limb('M26 34L-24 -30h-14', '#C9D2E3', 7) +
    limb('M-28 34L-12 14', '#F2545B', 13) +
    limb('M28 36L14 18', '#4C9BE8', 13),
  8: [8, -6]
    .map((tilt) =>
      put(
        solid(
          box(-32, -32, 64, 64, 5),
          '#FFFFFF',
          stroke(
            times(4, (i) => `M${i * 13 - 20} -32v64M-32 ${i * 13 - 20}h64`),
            2,
            '#B8C4DC',
          ),
          3,
        ),
        { turn: tilt, x: tilt / 2 },
      ),
    )
    .join(''),
  9: bold(bottle('#8FDCFF', '#4C9BE8', ''), { x: 22, y: -6, scale: 0.8 }) + thing('sandwich', { size: 60, x: -12, y: 12 }),
  10:
    shape(box(-8, -46, 16, 14, 3), '#C4413F', 4) +
    solid(
      'M-8 -34H8C26 -30 24 -12 14 -6C44 6 36 44 0 44S-44 6 -14 -6C-24 -12 -26 -30 -8 -34Z',
      '#F2B53B',
      stroke('M-14 28q8 8 12 -2t10 -6q8 0 6 -8', 6, green),
      5,
    ) +
    stroke('M-14 -6H14', 6, '#C4413F'),
  11: solid(box(-36, -30, 72, 60, 8), '#FFF3DC', cross(0, 13), 4) + both(shape(box(30, -9, 15, 18, 2), '#F2C58A', 3)),
};

export const inUse = (item: number) => bold(kit[item], 1.5);
export const burningTorch = bold(torchStick, { scale: 2.2, y: 30 }) + effect('flame', { scale: 0.9, y: -66 });
export const splash = (colour: string) => effect('splash', { colour, scale: 0.7 });
