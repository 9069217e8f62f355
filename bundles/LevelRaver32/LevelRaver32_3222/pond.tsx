/** A terrace on the lotus pond, at sunset and by night, and who has come there. */
import {
  animal,
  bold,
  both,
  box,
  colours,
  fill,
  limb,
  type Person,
  person,
  puff,
  put,
  rigOf,
  seatOf,
  shape,
  solid,
  stroke,
  thing,
} from 'art';
import type { Pose } from 'art/people/poses';
import type { Moves } from 'art/people/rig';
import { halo, motes, oval, slab, times, vignette } from 'art/places/brush';
import { frame, type LightName, painted, shine } from 'art/places/light';
import { mountains, sky, water } from 'art/places/nature';
import { woods } from 'art/places/plants';
import { pavilion, reeds } from 'art/places/sights';

const terrace = (light: LightName) =>
  painted(light, 'outdoors', () => (
    <>
      {sky({ horizon: 680, seed: 4, clouds: 3 })}
      {mountains(680, 200, '#8C9BE0', { far: 0.55, seed: 7 })}
      {woods(700, 90, '#4E9F6A', { far: 0.4, seed: 2 })}
      {pavilion(700, 690)}
      {water(696, 840, '#3BB0D4')}
      {times(9, (i) => slab(-150 + i * 128, 770, 20, 150, '#E0604E'))}
      {slab(frame.left, 790, frame.width, 18, '#E0604E') + slab(frame.left, 860, frame.width, 12, '#E0604E')}
      {times(6, (i) => slab(-110 + i * 190, 1040, 34, 60, '#8A5A44'))}
      {times(4, (i) => slab(frame.left, 906 + i * 34, frame.width, 36, i % 2 ? '#F0C08C' : '#F8CE9C', { round: 2 }))}
      {slab(frame.left, 1038, frame.width, 26, '#B87A50')}
      {reeds(-10, 1340, 250) + reeds(764, 1340, 270)}
      {shine(375, 880, 560, '#FFC060', 0.9, 380)}
      {halo(470, 640, 330, '#FFE2A0', 0.4)}
      {motes(18, { colour: '#FFF08A', size: 6, from: 420, to: 1300 })}
      {vignette()}
    </>
  ));
export const sunset = terrace('evening');
export const night = terrace('night');

/** The fireflies have an opinion. */
export const fireflies =
  halo(0, 0, 440, '#FF8FC0', 0.85) +
  times(34, (i) => {
    const t = (i * Math.PI) / 17;
    const [x, y] = [330 * Math.sin(t) ** 3, -21 * (13 * Math.cos(t) - 5 * Math.cos(2 * t) - 2 * Math.cos(3 * t) - Math.cos(4 * t))];
    return halo(x, y, 34, '#FFE470', 0.9) + fill(oval(x, y, 8), '#FFFBD8');
  });
export const lantern = (
  <>
    {halo(0, 150, 110, '#FFB050', 0.7)}
    {stroke('M0 -330V110', 4) + limb('M0 190V226', colours.yellow, 12)}
    {shape(box(-20, 104, 40, 92, 5), colours.yellow, 5)}
    {solid(oval(0, 150, 48, 38), '#FF6248', fill(oval(0, 150, 22, 38), '#FFB050') + both(stroke('M10 112Q44 150 10 188', 3, '#B8323A')))}
  </>
);
export const bench = both(solid(box(250, -84, 44, 84, 8), '#A85A40')) + solid(box(-336, -108, 672, 36, 14), '#CC7448');
export const lilyPad = (
  <>
    {stroke('M-116 22Q0 62 116 22', 4, '#9FD4F4')}
    {solid(
      'M0 0L78 28C130 12 122 -40 0 -40S-140 34 -10 40Q24 40 46 36Z',
      '#4FB868',
      stroke('M0 0L-90 -10M0 0L-50 30M0 0L-40 -34M0 0L40 -34M0 0L96 -10', 3, '#8FDC8C'),
    )}
  </>
);
/** It stands in the water on 0, 0. */
export const lotus = (
  <>
    {stroke('M-34 2Q0 16 34 2', 4, '#9FD4F4') + limb('M0 0Q-8 -30 0 -56', '#4FB868', 12)}
    {[-68, 68, -34, 34, 0].map((turn, i) =>
      put(solid('M0 0C-30 -14 -22 -46 0 -62C22 -46 30 -14 0 0Z', i < 2 ? '#FF7CAC' : i < 4 ? '#FFA4C6' : '#FFD2E2', '', 4), {
        y: -50,
        turn,
      }),
    )}
  </>
);
export const smoke =
  fill(puff(0, 0, 104, 110, 11), '#C8B4EC') + fill(puff(-8, -8, 76, 80, 9), '#E8DEFA') + fill(puff(-14, -16, 40, 42, 7), '#FFFFFF');

// ---------------------------------------------------------------- the poet

const poet: Person = {
  age: 'man',
  build: 'slim',
  skull: 'pointed',
  nose: 'long',
  hair: 'bun',
  hairColour: '#2B2438',
  beard: 'goatee',
  top: { kind: 'robe', colour: '#8FC4F4', second: '#FFFFFF' },
  scale: 0.94,
};
const seated = { sits: 'chair', turn: 0.6 } as const;
/** How far above the floor his feet are, when he sits on the bench. */
export const dangle = 104 - seatOf({ ...poet, pose: seated });
const alive = (who: Person, names: Record<string, Moves> = { talk: 'talk' }) => rigOf({ ...poet, ...who }, { names, scale: poet.scale });

/** He keeps a face and a gesture, and sways a little in it. */
const taking = (face: NonNullable<Person['face']>, pose: Pose): Moves => ({
  face,
  move: {
    duration: 2.4,
    steps: [
      { at: 0, ...pose },
      { at: 1.2, ...pose, head: (pose.head ?? 0) + 5, stretch: 1.02 },
      { at: 2.1, ...pose, eyes: 'closed' },
      { at: 2.25, ...pose, eyes: '' },
      { at: 2.4, ...pose },
    ],
  },
});
const reactions = {
  rubsEyes: taking('dizzy', { body: -4, head: -8, arms: [{ to: 'cheek' }, { to: 'cheek' }], hands: ['fist', 'fist'] }),
  squints: taking('suspicious', { body: 5, head: 3, arms: [{ to: 'hip' }, { to: 'knee' }], hands: ['fist', 'mitten'] }),
  ponders: taking('thinking', { body: 0, head: -6, arms: [{ to: 'belly' }, { to: 'chin' }], hands: ['mitten', 'point'] }),
  hopes: taking('begging', { body: 3, head: 3, arms: [{ to: 'chest' }, { to: 'chest' }], hands: ['mitten', 'mitten'] }),
  sniffs: taking('sick', { body: -5, head: -7, arms: [{ to: 'mouth' }, [20, 110]], hands: ['fist', 'open'] }),
};

export const reciting = alive({
  face: 'relieved',
  extra: 'none',
  holds: thing('scroll', { size: 104, x: 6, y: -34 }),
  pose: { ...seated, turn: -0.5, head: -6, arms: [{ to: 'chest' }, [14, 84]], hands: ['mitten', 'fist'] },
});
export const aghast = alive(
  {
    face: 'shocked',
    extra: 'sweat',
    pose: { ...seated, body: -4, head: -4, arms: [{ to: 'chest' }, [16, 70]], hands: ['fist', 'point'] },
  },
  { idle: 'idle', talk: 'talk', ...reactions },
);
export const charmed = alive({
  face: 'love',
  mouth: 'laugh',
  holds: thing('bouquet', { size: 140, x: 6, y: -44, turn: 40 }),
  pose: { ...seated, body: 3, head: 5, arms: [{ to: 'chest' }, [16, 56]], hands: ['mitten', 'fist'] },
});
export const horrified = alive(
  {
    face: 'scared',
    pose: {
      arms: [
        [120, 30],
        [120, 30],
      ],
      hands: ['open', 'open'],
      legs: [
        [6, 0],
        [50, -80],
      ],
      body: -8,
      turn: 0.5,
    },
  },
  { talk: 'shiver' },
);

// ---------------------------------------------------------------- she, while the spell holds; and her family

/** He has his eyes shut, so she helps herself to a fly. */
export const lady = (
  <>
    {person({
      age: 'woman',
      hair: 'long',
      hairColour: '#2B2438',
      nose: 'button',
      eyes: 'up',
      brows: 'raised',
      mouth: 'gasp',
      top: { kind: 'robe', colour: colours.pink, second: '#FFFFFF' },
      shoes: '#93B84A',
      pose: { sits: 'chair', turn: 0.2, arms: [{ to: 'knee' }, { to: 'knee' }] },
      scale: 1.08,
      y: -20,
    })}
    {thing('blossom', { size: 74, x: 92, y: -470 })}
    {both(solid('M34 -26L14 10Q38 0 52 18Q72 0 94 14Q100 -6 128 -6L78 -34Z', '#93B84A', stroke('M48 -24L52 14M64 -26L92 10', 3)))}
    {limb('M10 -322C110 -290 220 -330 190 -440S150 -560 176 -574', '#FF7C98', 20)}
    {animal('fly', { face: 'scared', x: 180, y: -556, scale: 0.7, flip: true })}
  </>
);

const relative = (face: 'crying' | 'laugh' | 'happy', wears: string, y: number) =>
  animal('frog', { face, scale: 0.9, colour: '#93B84A' }) + put(wears, { y });
export const family = [
  relative('crying', thing('sunHat', { size: 90 }), -146),
  relative('laugh', thing('ribbon', { size: 56 }), -124),
  relative('happy', bold(thing('topHat', { size: 80 }), { turn: 10 }), -143),
];
