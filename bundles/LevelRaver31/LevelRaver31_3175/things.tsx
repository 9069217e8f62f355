/** The furniture, the mouse's house, and what is spent. All stand on 0, 0 unless said otherwise. */
import { both, box, dot, effect, fading, fill, limb, piece, puff, puppet, put, shadow, shape, solid, stroke, thicken, thing } from 'art';
import { times } from 'art/places/brush';
import { doubleJoy, gold, red } from './chamber';

/** Around 0, 0, with a note peeping out. */
export const redPacket = thicken(
  piece('bankNote', { x: 14, y: 34, scale: 0.76 }) +
    solid(box(-84, -44, 124, 88, 8), red) +
    put(doubleJoy(gold, 8), { x: -22, scale: 0.6 }),
  0.7,
);
export const confetti = effect('confetti');

// ---------------------------------------------------------------- the bed

export const strawBed = (
  <>
    {shadow(200)}
    {limb('M-168 -8V-230M168 -70V-190L186 -222', '#8C6848', 20)}
    {solid('M-168 -206L168 -176V-150L-168 -178Z', '#A88460')}
    {times(3, (i) => shape(box(140 + (i % 2) * 8, -22 - i * 20, 52, 20, 2), '#B8604C', 5))}
    {solid(
      'M-186 -122l20 -22l10 14l24 -20l12 16H120l18 -18l10 16l26 -14l12 30V-90H-186Z',
      '#E0C070',
      stroke('M-160 -110l20 -14M-120 -106l14 -18M130 -106l16 -14', 4, '#A88438'),
    )}
    {solid('M-188 -100H188V-62H-188Z', '#A88460', stroke('M-130 -100l12 18l-10 20', 4))}
    {solid('M-164 -136Q-124 -166 -84 -138V-104H-164Z', '#9CA4B8', shape(box(-140, -138, 26, 22, 2), '#C8785C', 4))}
  </>
);
export const weddingBed = (
  <>
    {shadow(206)}
    {solid(
      'M-180 -90V-226Q-120 -226 -100 -262Q0 -300 100 -262Q120 -226 180 -226V-90Z',
      '#7C2C30',
      stroke('M-160 -100V-206Q-108 -208 -88 -244Q0 -278 88 -244Q108 -208 160 -206V-100', 7, gold),
    )}
    {both(limb('M182 -8V-236', '#7C2C30', 22) + solid(puff(182, -246, 15, 15, 6), gold, '', 3))}
    {both(solid(box(76, -168, 92, 52, 22), '#FFD870', dot(122, -142, 11, red)))}
    {solid(
      box(-192, -126, 384, 100, 20),
      '#FF7C8C',
      times(8, (i) => thing('blossom', { size: 30, x: i * 48 - 168, y: -90 + (i % 2) * 20 })) + stroke('M-200 -38H200', 14, gold),
    )}
  </>
);

// ---------------------------------------------------------------- the table and what stands on it

export const limpingTable = (
  <>
    {shadow(104)}
    {limb('M-76 -100L-86 -6', '#8C6848', 19)}
    {limb('M76 -100V-62', '#8C6848', 19)}
    {solid('M58 -52Q76 -62 94 -52L90 -42Q116 -20 96 0H56Q36 -20 62 -42Z', '#8CA0A8')}
    {solid('M-108 -122H104L112 -92H10L0 -104L-10 -92H-114Z', '#B8946C')}
  </>
);
export const feastTable = (
  <>
    {shadow(112)}
    {solid(
      'M-108 -122H108L116 -6Q0 10 -116 -6Z',
      red,
      stroke('M-120 -14Q0 2 120 -14', 14, gold) + put(doubleJoy(gold, 8), { y: -54, scale: 0.56 }),
    )}
    {solid(box(-114, -128, 228, 30, 10), gold)}
    {thing('peach', { size: 54, x: -16, y: -148 })}
    {thing('sake', { size: 60, x: -84, y: -154 })}
  </>
);
const peanut = solid(
  'M0 -42C20 -42 22 -18 12 -6Q9 0 13 6C26 22 18 44 0 44S-26 22 -13 6Q-9 0 -12 -6C-22 -18 -20 -42 0 -42Z',
  '#F0D09C',
  stroke('M-5 -36Q-10 -22 -3 0Q-12 22 -6 38M6 -36Q10 -22 3 0Q12 22 6 38M-14 -28H14M-13 -16H13M-15 16H15M-15 28H15', 2.5, '#B8884C'),
  4,
);
/** Around 0, 0. */
export const peanuts =
  put(peanut, { x: -30, y: -8, turn: -32 }) +
  put(peanut, { x: 30, y: -8, turn: 32 }) +
  put(peanut, { y: -18 }) +
  solid('M-50 20H50Q42 40 24 40H-24Q-42 40 -50 20Z', '#BBD4E8', '', 4);

export const flame =
  <circle cy="-20" r="56" fill={fading('#FFE9A0', 0.8)} /> +
  shape('M0 0C-22 -4 -14 -26 2 -46C10 -28 24 -6 0 0Z', '#FFB02E', 4) +
  fill('M0 -4C-9 -8 -5 -18 1 -26C5 -18 9 -8 0 -4Z', '#FFF6C0');
export const candleEnd =
  solid('M-16 -10V-60Q-4 -50 16 -54V-34q10 4 6 24Z', '#F1E6CC', '', 4) + solid('M-32 -14H32L22 0H-22Z', '#8C94A4', '', 3);
export const weddingCandles =
  both(solid(box(14, -132, 26, 80, 4), red, stroke('M14 -116l26 12M14 -96l26 12M14 -76l26 12', 4, gold), 4)) +
  limb('M0 -8V-34M-28 -54Q-28 -32 0 -32T28 -54', gold, 13) +
  solid('M-26 0Q0 -26 26 0Z', gold, '', 3);

// ---------------------------------------------------------------- the mouse lives under a rice bowl

const bowl = 'M-76 0Q-76 -84 -28 -92V-106H28V-92Q76 -84 76 0Z';
const hole = 'M-30 0V-26A30 30 0 0 1 30 -26V0Z';
export const crackedBowl = (
  <>
    {shadow(88)}
    {solid(bowl, '#D8D4C8', stroke('M-80 -62Q0 -80 80 -62', 7, '#7C94B8') + stroke('M36 -92l-6 18l16 12l-4 20M-28 -92H28', 4))}
    {shape(hole, '#241428')}
  </>
);
export const tail = limb('M0 0q34 4 30 -22q-2 -16 12 -18', '#FFB0BC', 10);
export const eyes = both(<ellipse cx="10" cy="0" rx="8" ry="10" fill="#FFFFFF" /> + dot(10, -2, 4));
export const mouseVilla = (
  <>
    {shadow(88)}
    {solid(bowl, '#FFFFFF', stroke('M-80 -8H80', 10, '#3C6CD0') + both(thing('blossom', { size: 22, x: 54, y: -26 })))}
    {shape(hole, '#241428') + stroke('M-30 0V-26A30 30 0 0 1 30 -26V0', 6, red)}
    {both(stroke('M70 -84V-60', 3) + shape(box(58, -70, 24, 22, 10), red, 4))}
    {solid(
      'M-90 -94Q-40 -92 -22 -128H22Q40 -92 90 -94Q80 -72 56 -72H-56Q-80 -72 -90 -94Z',
      '#2FA79C',
      stroke('M-30 -72L-14 -128M0 -72V-128M30 -72L14 -128', 4, '#1C7470'),
    )}
    {solid(puff(0, -136, 10, 10, 6), gold, '', 2)}
  </>
);

/** Around 0, 0. */
export const brawl = puppet({
  parts: {
    dust: { art: shape(puff(0, 0, 96, 56, 10), '#F1E6DC') + stroke('M-50 -10q20 -24 36 0M14 20q24 14 40 -10', 4, '#B8A8A8') },
    left: { art: effect('impact', { scale: 0.45 }), at: [-70, -40] },
    right: { art: effect('impact', { scale: 0.4 }), at: [76, -10] },
  },
  animations: {
    animation: {
      duration: 0.3,
      parts: {
        dust: { turn: [-6, 6, -6], wide: [1, 1.1, 1] },
        left: { wide: [0, 1, 0], tall: [0, 1, 0] },
        right: { wide: [1, 0, 1], tall: [1, 0, 1] },
      },
    },
  },
});
