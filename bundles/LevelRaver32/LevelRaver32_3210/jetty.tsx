/** The jetty at sunset, the sun itself, and what stands about. */
import { around, both, box, clear, dot, fill, inked, limb, puff, put, shadow, shape, solid, star, stroke, thing, wash } from 'art';
import { band, brushwork, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { rock, water, wisps } from 'art/places/nature';

const horizon = 520;
const lighthouse = (
  <>
    {halo(0, -232, 130, '#FFF0B0', 0.7)}
    {fill('M-42 0L-26 -206H26L42 0Z', wash(['#D8B8E0', '#FFE4D0'], 'right'))}
    {fill('M-38 -44L-35 -88H35L38 -44ZM-32 -130L-29 -170H29L32 -130Z', '#D8486C')}
    {fill(box(-20, -250, 40, 42, 2), '#FFF0A0')}
    {fill(`${box(-36, -212, 72, 10, 3)}M-30 -248L0 -278L30 -248Z`, '#5A3478')}
  </>
);
const boat = (x: number, size: number) =>
  put(fill('M-30 0H30L20 12H-22ZM0 -4V-64L28 -4ZM-4 -4V-48L-24 -4Z', '#7A4088', 0.8), { x, y: horizon + 8, scale: size });
const planks = [850, 880, 918, 966, 1026, 1100, 1190, 1298, 1420];

export const jetty = painted('day', 'outdoors', () => (
  <>
    {band(-200, horizon + 204, wash(['#2E2478', ['#6A3C9C', 0.4], ['#D8588C', 0.68], ['#FF9460', 0.88], '#FFD084']))}
    {halo(620, 380, 420, '#FFB860', 0.7)}
    <g opacity={0.35}>{wisps(horizon, 3)}</g>
    {water(horizon, 360, '#7A56C0', { path: false })}
    {halo(610, 580, 280, '#FFB070', 0.8, 150)}
    {brushwork(440, horizon + 10, 380, 240, ['#FFE0A0'], { strength: 0.6, length: 110, thick: 5 })}
    {boat(716, 0.8) + boat(850, 0.5)}
    {rock(50, horizon + 36, 260, { colour: '#6A4488', tall: 0.24 })}
    {put(lighthouse, { x: 62, y: horizon - 4 })}
    {times(7, (i) => slab(-150 + i * 172, 730, 28, 124, '#8A5468'))}
    {stroke(
      times(6, (i) => `M${-136 + i * 172} 752q86 56 172 0`),
      7,
      '#E0A888',
    )}
    {band(846, 690, wash(['#E89C74', '#B06A68', '#74446C']))}
    {stroke(planks.map((y) => `M-175 ${y}H925`).join(''), 4, clear('#4A2458', 0.4))}
    {stroke(
      times(24, (i) => `M${((i * 397) % 1100) - 175} ${planks[i % 8]}V${planks[(i % 8) + 1]}`),
      3,
      clear('#4A2458', 0.3),
    )}
    {brushwork(-170, 870, 1090, 640, ['#FFC890'], { strength: 0.16, thick: 6 })}
    {vignette(0.22)}
  </>
));
export const glow = painted('day', 'outdoors', () => halo(0, 0, 330, '#FFE08A', 0.85));

// ---------------------------------------------------------------- the sun

const orange = '#FFA22E';
const cheeks = both(<ellipse cx={34} cy={12} rx={10} ry={7} fill="#FF6B5E" />);
const rays = around(12, shape('M-11 -58L0 -84L11 -58Z', '#FFE05A', 4));
export const sun =
  rays +
  solid('M0 -56a56 56 0 1 0 .1 0Z', orange) +
  cheeks +
  both(stroke('M12 -4Q22 6 32 -4', 5)) +
  <ellipse cy={22} rx={8} ry={10} {...inked('#8A2440', 4)} />;
export const scoop = (
  <>
    {rays}
    {solid(
      'M-54 26C-76 -84 76 -84 54 26Q72 48 46 52Q40 84 26 56Q10 66 0 54Q-18 66 -26 54Q-72 56 -54 26Z',
      orange,
      stroke('M-36 -22Q-28 -40 -10 -44', 7, '#FFE0A0'),
    )}
    {cheeks + both(stroke('M12 -2Q22 -16 32 -2', 5))}
    {shape('M-18 10H18Q14 34 0 34T-18 10Z', '#8A2440', 4)}
    {thing('cherries', { x: 6, y: -72, size: 50 })}
  </>
);
export const cloud =
  solid(puff(0, 0, 96, 42, 10), '#6A5C94') +
  shape('M-48 -18H48V-6Q46 12 26 12T4 -8H-4Q-6 12 -26 12T-48 -6Z', '#2A2038', 4) +
  stroke('M-10 28Q10 34 24 22', 5);
export const twinkles = [0, 1, 2]
  .map((i) => put(shape(star(4, 22 - i * 4, 0.32), '#FFF6C0', 3), { x: [0, 46, -14][i], y: [0, 50, 84][i] }))
  .join('');

// ---------------------------------------------------------------- furniture

const staves = stroke('M-44 0Q-56 90 -44 180M0 0V180M44 0Q56 90 44 180', 4, '#8A5438') + stroke('M-99 34H99M-99 140H99', 14, '#5A5480');
/** Its lid is at y 0. */
export const barrel =
  shadow(100, 0, 176) +
  solid('M-78 0Q-104 90 -78 174Q0 186 78 174Q104 90 78 0Z', '#C0804E', staves) +
  <ellipse rx={78} ry={15} {...inked('#E0A46C')} />;
export const deckchair =
  shadow(130) +
  both(limb('M96 -330L104 -100L112 -4M104 -100L70 -14', '#F0C890', 15)) +
  solid('M-92 -326H92L100 -84Q0 -56 -100 -84Z', '#FFF6E8', stroke('M-66 -330V-60M0 -330V-60M66 -330V-60', 32, '#2FB8B0')) +
  limb('M-104 -328H104', '#F0C890', 15);

const canvas = '#FF9F3F';
export const bag =
  shadow(84) +
  solid('M-64 -104H64L74 -14Q74 0 58 0H-58Q-74 0 -74 -14Z', canvas, stroke('M-80 -18H80', 12, '#FFF3DC')) +
  <ellipse cy={-102} rx={62} ry={12} {...inked('#5A2A38', 5)} />;
/** A tube's cap looks out from under it. */
export const shutFlap = (
  <>
    {put(shape(box(-13, -44, 26, 44, 4), '#FFFFFF', 4) + shape(box(-11, -58, 22, 18, 4), '#2C7FE0', 4), { x: 50, y: -88, turn: 46 })}
    {limb('M-30 -112C-30 -146 30 -146 30 -112', '#8A5438', 12)}
    {solid('M-68 -116H68V-78Q66 -48 0 -44Q-66 -48 -68 -78Z', '#E8702E')}
    {shape(box(-12, -62, 24, 30, 6), '#FFE05A', 4)}
  </>
);
export const openFlap = solid('M-64 -100V-134Q-62 -164 0 -168Q62 -164 64 -134V-100Z', '#C85A28');
export const sunCream = (
  <>
    {shape(box(-17, 38, 34, 24, 5), '#2C7FE0', 5)}
    {solid('M-38 -58H38L24 40H-24Z', '#FFFFFF', stroke('M-40 -48H40', 5, '#2C7FE0'), 6)}
    {put(fill(star(10, 25, 0.62), '#FF9F3F') + dot(0, 0, 12, '#FFE05A'), { y: -8 })}
  </>
);

// ---------------------------------------------------------------- the pelican

export const comb = put(
  stroke(
    times(8, (i) => `M${-46 + i * 13} -8V26`),
    12,
  ) +
    stroke(
      times(8, (i) => `M${-46 + i * 13} -8V26`),
      5,
      '#FF5F9C',
    ) +
    solid(box(-56, -28, 112, 26, 12), '#FF5F9C', '', 5),
  { turn: -10 },
);
const bill = '#FFB83A';
export const pelican = (
  <>
    {shadow(70, -20)}
    {limb('M-34 -24V-4h20M-8 -24V-4h20', bill, 10)}
    {solid(
      'M-96 -76L-66 -68Q-44 -80 -30 -76C-56 -110 -52 -160 -14 -158C18 -156 16 -120 6 -100C40 -50 16 -16 -24 -16S-86 -40 -96 -76Z',
      '#FFFFFF',
    )}
    {shape('M-78 -60Q-44 -70 -18 -54Q-30 -26 -54 -34Q-72 -42 -78 -60Z', '#C8C8E4', 4)}
    {solid('M2 -122H126C116 -50 10 -40 2 -122Z', '#FFD070')}
    <circle cx={-14} cy={-136} r={11} {...inked('#FFFFFF', 4)} />
    {dot(-11, -135, 5)}
  </>
);
const upperBill = solid('M0 -14Q70 -18 126 -6Q138 2 130 14L122 4H0Z', bill, '', 4);
/** Pelicans have no teeth, least of all pink ones. */
export const shutBeak = put(comb, { x: 74, y: -112, scale: 0.9, turn: 10 }) + put(upperBill, { x: 2, y: -130, turn: -3 });
export const openBeak = put(upperBill, { x: 2, y: -128, turn: -44 });

/** The finished postcard, over the whole stage from its upper left corner. */
const opening = box(16, 212, 718, 1104, 8);
export const postcard = (
  <>
    <path d={`M-175 -200H925V1534H-175Z${opening}`} fill-rule="evenodd" fill="#FFF6E8" />
    <path d={opening} fill="none" stroke="#FFF6E8" stroke-width={22} stroke-dasharray="0 34" stroke-linecap="round" />
    {put(
      stroke(`M0 -62a62 62 0 1 0 .1 0${times(3, (i) => `M70 ${i * 24 - 24}q16 -14 32 0t32 0t32 0`)}`, 6, '#FFF6E8') +
        thing('anchor', { size: 70 }),
      { x: 270, y: 276, turn: -10, scale: 0.7 },
    )}
  </>
);
