/** A ghost hunter's tools, and the furniture of the hall. */
import { around, both, box, clear, dot, effect, fill, limb, put, shadow, shape, solid, star, stroke, thing, wash } from 'art';

export const sword = (
  <>
    {stroke('M112 0Q136 4 134 26', 4)}
    {solid('M126 22H142L148 54H120Z', '#E5343F', '', 3)}
    {solid('M-132 0L-104 -19H52V19H-104Z', '#F0A468', stroke('M-104 0H-60M-44 -8l10 16l10 -16l10 16l10 -16M10 0H44', 4, '#B8402F'), 5)}
    {solid(box(58, -11, 58, 22, 10), '#8A4A30', stroke('M76 -12l6 24M92 -12l6 24', 3, '#FFCB45'), 3)}
    {solid(box(44, -36, 20, 72, 9), '#C9703A', '', 4)}
  </>
);

const glass = 'M-36 0a36 36 0 1 0 72 0a36 36 0 1 0 -72 0Z';
export const mirror = (
  <>
    {limb('M0 50V116', '#8A4A30', 20)}
    {solid('M-26 -62H26L62 -26V26L26 62H-26L-62 26V-26Z', '#E5343F', around(8, stroke('M-12 -53H12M-9 -45H9', 4, '#FFCB45')), 4)}
    {solid(glass, '#C8F2FF', stroke('M-24 10L10 -24M-8 20L20 -8', 7, '#FFFFFF'), 4)}
  </>
);
/** Twelve at once were too much for it. */
export const crackedMirror = mirror + stroke('M6 -35L-6 -12L10 2L-4 35M-6 -12L-33 -8M10 2L34 10', 4);
export const glare = (
  <>
    <path d="M0 0L-260 -660H660Z" fill={wash([clear('#E8FCFF', 0), clear('#E8FCFF', 0.6)])} />
    {fill(star(10, 130, 0.5), '#FFFFFF', 0.8)}
  </>
);

export const salt = thing('salt', { size: 116 });
export const spilledSalt =
  shape('M-64 8Q-34 -2 -18 -26Q0 -44 16 -22Q30 -2 52 8Z', '#FFFFFF', 5) + thing('salt', { size: 84, x: 62, y: -18, turn: -96 });
export const grains = (
  <>{Array.from({ length: 90 }, (_, i) => dot(((i * 173) % 700) - 350, ((i * i * 37) % 420) - 210, 3 + (i % 3), '#FFFFFF'))}</>
);

export const fumes = stroke('M-34 -50q-12 -12 0 -24t0 -24M2 -54q-12 -12 0 -24t0 -24', 6, '#A6E04E');
/** Both sole upwards, on a foot that is held in the air. */
export const sock = (
  <>
    {solid(
      'M-6 44V4Q-62 8 -62 -18Q-60 -38 -20 -36H16Q36 -34 34 -10V44Z',
      '#FFF3DC',
      stroke('M-10 32H40M-10 14H40', 8, '#7DBB3C') + dot(-52, -16, 15, '#F0B88E') + dot(24, -28, 15, '#7DBB3C'),
      4,
    )}
    {fumes}
  </>
);
export const shoe = (
  <>
    {solid(
      'M-10 18Q-22 2 -46 -2Q-76 -6 -74 -30H32Q40 -4 30 18Q10 8 -10 18Z',
      '#B86A38',
      stroke('M-48 -2Q-40 -16 -44 -30', 4) + stroke('M-28 0l9 -10M-17 8l9 -10', 4, '#FFF3DC'),
      5,
    )}
    {stroke('M-20 10q-26 2 -20 16q14 2 20 -16q-2 22 -10 28', 4, '#FFF3DC')}
    {shape('M-76 -28Q-72 -40 -50 -40Q-20 -40 0 -32V-48H32V-28Z', '#5A3430', 5)}
  </>
);
export const ring = <ellipse rx="76" ry="58" fill="none" stroke="#FF4040" stroke-width="9" />;

/** It hangs on rollers, and daylight leaks round its edge. */
export const board = (
  <>
    {both(stroke('M84 -44V-60', 7) + shape(box(73, -72, 22, 22, 11), '#C9D2E8', 5))}
    {solid(box(-132, -46, 264, 92, 10), '#4A2A2E')}
    <path d={box(-120, -35, 240, 70, 6)} fill="none" stroke="#C9923A" stroke-width="4" />
    {fill('M-74 -10L-52 -25L48 -17V17L-52 25L-74 10Z', '#FFE08A') + stroke('M-60 -5L-46 -13L36 -8V8L-46 13L-60 5Z', 4, '#C9923A')}
    {stroke('M82 -12l12 12l-12 12M96 -12l12 12l-12 12', 5, '#C9923A')}
  </>
);
export const sun = thing('sun', { size: 78 });
export const sunshine = <path d="M-116 0H116L470 520H-470Z" fill={wash([clear('#FFE98A', 0.75), clear('#FFD35E', 0.15)])} />;

export const bier = shadow(190, 0, 76) + both(limb('M140 10L152 72', '#6B4034', 18)) + solid(box(-192, -6, 384, 28, 8), '#94593E');
const candle = (x: number) => solid(box(x - 10, -54, 20, 54, 4), '#FFF3DC', '', 3) + effect('flame', { x, y: -74, scale: 0.24 });
export const altar = (
  <>
    {solid('M-210 -26H210L236 44H-236Z', '#5B3FA8')}
    {solid('M-236 44H236V190H-236Z', '#47308A', stroke('M-240 62H240', 8, '#FFCB45'))}
    {put(candle(0), { x: -196, y: 34 })}
  </>
);
export const droppedRobe = solid(
  'M-120 6Q-136 -24 -96 -28Q-70 -52 -30 -34Q20 -54 60 -32Q124 -40 122 4Q0 26 -120 6Z',
  '#FFC531',
  stroke('M-80 -8Q-40 -20 -10 -6M30 -14Q60 -22 90 -8', 5, '#33283A'),
);
export const ticket = shape(box(-30, -84, 60, 76, 6), '#FFFFFF', 5) + stroke('M-12 -58Q0 -76 12 -60Q12 -50 -12 -28H14', 7, '#E5343F');
export const bareFoot = solid(
  'M-6 14V0Q-56 4 -56 -16Q-54 -32 -20 -30H10Q26 -28 20 -4V14Z',
  '#F0B88E',
  stroke('M-56 -20h14M-54 -10h12', 3),
  4,
);
