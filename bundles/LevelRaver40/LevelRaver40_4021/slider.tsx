/** The man on his belly, around the middle of it, and what ends up on him. */
import {
  animal,
  between,
  colours,
  dot,
  effect,
  fill,
  hand,
  limb,
  type Movement,
  type Person,
  put,
  rigOf,
  shade,
  shape,
  skins,
  solid,
  stroke,
  thing,
} from 'art';

const suit = '#FF7A3C';
const trousers = '#4457B8';

/** A face whose mouth goes on flapping. */
export const saying = (face: string): Movement => between(0.4, { face }, { face, mouth: 'talk' });

const man: Person = {
  age: 'man',
  skull: 'chubby',
  nose: 'bulb',
  skin: 'fair',
  hat: 'beanie',
  hatColour: '#35B8A6',
  hairColour: '#8A4A2A',
  marks: ['blush'],
  eyeShape: 'round',
  face: 'scared',
  mouth: 'gasp',
  tint: 'none',
  turn: 0.5,
  crop: 'head',
};
export const head = rigOf(man, {
  scale: 0.9,
  names: {
    idle: 'idle',
    talk: between(0.4, { mouth: 'gasp' }, { mouth: 'chatter' }),
    dazed: { move: 'idle', face: 'dizzy' },
    wailing: saying('sobbing'),
    // Raised brows would lie on his cap.
    glad: between(0.4, { face: 'neutral', eyes: 'happy', mouth: 'laugh' }, { face: 'neutral', eyes: 'happy', mouth: 'talk' }),
    reading: { duration: 1, steps: [{ at: 0, face: 'neutral', eyes: 'down', mouth: 'smile' }] },
  },
});

export const trunk = (
  <>
    {solid('M-80 -56C-150 -74 -186 -30 -176 14C-168 56 -120 64 -70 60Z', trousers)}
    {solid(
      'M-100 -58C-40 -84 90 -84 170 -52C200 -20 196 40 160 62C80 86 -40 86 -100 58C-116 20 -116 -24 -100 -58Z',
      suit,
      stroke('M-46 -80Q-64 0 -46 84M16 -84Q0 0 16 88M78 -80Q64 0 78 84', 5, shade(suit)) +
        stroke('M-104 -60Q-122 0 -104 60', 30, '#FFF3DC') +
        stroke('M-30 -58Q40 -68 100 -56', 8, '#FFB488'),
      14,
    )}
    {solid('M150 -40C96 -50 84 -100 116 -112C150 -120 190 -80 190 -40Z', suit, stroke('M124 -112Q170 -100 190 -40', 22, '#FFF3DC'))}
  </>
);

const boot = (x: number, y: number, turn: number) =>
  put(solid('M-26 -8H26V22C50 26 62 36 62 56H-28Z', colours.yellow, stroke('M-30 50H66', 12, '#57407F') + stroke('M4 8H26M10 24H32', 5)), {
    x,
    y,
    turn,
  });
const glove = (x: number, y: number, turn: number) => put(hand('open', { skin: skins.fair, size: 1.25 }), { x, y, turn });

/** Useless, in the air. */
export const idleLegs = (
  <>
    {limb('M-150 -16L-206 -30L-196 -96', shade(trousers), 50)}
    {boot(-196, -100, 190)}
    {limb('M-150 22L-226 24L-252 -36', trousers, 54)}
    {boot(-254, -42, 158)}
  </>
);
export const idleArm = limb('M104 0Q50 44 -6 22', suit, 44) + glove(-20, 18, 104);

/** Dug in. */
export const diggingLegs = (
  <>
    {limb('M-150 -20L-216 -50L-250 -20', shade(trousers), 50)}
    {boot(-254, -16, 40)}
    {limb('M-146 24L-196 30L-232 70', trousers, 54)}
    {boot(-234, 72, 36)}
  </>
);
export const diggingArm = (
  <>
    {stroke('M-30 150H120M-10 166H130M20 134H110', 6, '#8FA4E0')}
    {limb('M100 4Q70 60 116 106', suit, 44)}
    {glove(126, 116, -36)}
  </>
);

// ---------------------------------------------------------------- brakes

/** A piece of the friend's scarf. */
export const knitted = (d: string, width = 30) =>
  limb(d, colours.red, width) + <path d={d} fill="none" stroke="#FFF3DC" stroke-width={width - 6} stroke-dasharray="13 17" />;

export const snowChains =
  knitted('M-64 -64Q-80 10 -40 70', 26) + knitted('M-2 -72Q-20 10 20 74', 26) + knitted('M20 74Q-30 106 -92 92', 26);

export const stone = solid(
  'M-60 -4C-66 -30 -48 -52 -24 -52C-8 -68 26 -64 38 -46C62 -38 68 -6 56 12C58 40 32 62 6 56C-18 66 -50 52 -50 28Q-62 16 -60 -4Z',
  '#A39BB4',
  fill('M-44 -14L-20 -34L10 -26L-4 2L-30 8Z', '#BDB6CC') +
    stroke('M60 6L32 2L20 18L24 36M20 18L4 14M-52 26L-32 26L-22 40', 5, '#6A6184') +
    dot(30, -20, 5, '#766E8E') +
    dot(-6, 36, 4, '#766E8E') +
    shape('M-60 -36L-36 -74H30L50 -42Q34 -30 22 -42Q6 -28 -8 -42Q-30 -26 -60 -36Z', '#FFFFFF', 4),
  12,
);
export const stars = [effect('stars', { scale: 0.9 }), effect('stars', { scale: 0.9, flip: true })];

/** A snail on its cover, and all about taking it easy. */
export const magazine = (
  <>
    {solid('M-40 -52H44V54H-40Z', '#FFFFFF', '', 3)}
    {solid('M-44 -56H38V48H-44Z', '#7FDCA0', stroke('M-32 -40H26', 11, colours.red) + stroke('M-32 36H6', 5, '#FFFFFF'), 4)}
    {thing('snail', { size: 62, x: -3, y: 2 })}
  </>
);
export const openMagazine = (
  <>
    {solid('M0 -30Q-36 -52 -74 -44V40Q-36 34 0 52Q36 34 74 40V-44Q36 -52 0 -30Z', '#FFFFFF', '', 3)}
    {solid('M0 -20L-80 -34V48L0 62Z', '#7FDCA0', stroke('M-66 -8L-16 0M-66 12L-16 20M-66 30L-36 35', 6, '#FFFFFF'), 3)}
    {solid('M0 -20L80 -34V48L0 62Z', '#7FDCA0', '', 3)}
    {thing('snail', { size: 62, x: 40, y: 14 })}
  </>
);

const clasp = (x: number, y: number) => shape(`M${x - 10} ${y - 10}h20v18h-20Z`, colours.yellow, 4);
/** The dog has him by them. */
export const braces = limb('M-44 -14Q-44 60 -100 110Q-20 70 -4 -26', '#8C6BE0', 13) + clasp(-44, -18) + clasp(-4, -28);
export const tuggingDog = animal('shiba', { face: 'angry', pose: 'stand', scale: 0.8, turn: -14 });
