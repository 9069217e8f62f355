/** The sky, and the plane that dives through it. The plane is drawn level, around the feet of the first in the queue, and then tipped. */
import { box, clear, dot, effect, fill, ink, inside, limb, puff, put, shape, solid, stroke, thing, wash } from 'art';
import { band, dice, discs, halo, softDiscs, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

const tangerine = '#FF8A2B';
const cream = '#FFF6E6';
const steel = '#B9C2D8';

// ---------------------------------------------------------------- weather

// biome-ignore format: discs
const bank = (x: number, y: number, size: number): [number, number, number][] =>
  [[-150, 20, 60], [-80, -10, 85], [10, -35, 100], [100, 0, 80], [170, 25, 55], [0, 35, 80]].map(([dx, dy, r]) => [x + dx * size, y + dy * size, r * size]);

const waves = (y: number, x: number, colour: string) => {
  const crests = `M${x} ${y}${times(11, () => 'q70 6 100 -30q-6 30 14 30')}`;
  return fill(`${crests}V1540H${x}Z`, colour) + stroke(crests, 4, clear('#DFF6F2', 0.55));
};

export const storm = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1734, wash(['#1B1F45', '#343D73', '#4F6690', '#7FA6A4']))}
    {softDiscs([...bank(620, 170, 1.7), ...bank(40, 60, 1.6)], '#4A4F8C')}
    {softDiscs([...bank(760, 560, 1.1), ...bank(-20, 1010, 1.2)], '#56629B')}
    {waves(1200, -210, '#3F8296')}
    {times(3, (i) => fill(`M${90 + i * 120} ${1262 - (i % 2) * 14}q14 -62 62 -76q-14 44 6 76Z`, '#2A3A5E'))}
    {waves(1250, -260, '#2B6684')}
    {waves(1320, -200, '#1F4C70')}
    {vignette()}
  </>
));
export const scud = <path d={discs([...bank(180, 1080, 0.55), ...bank(560, 330, 0.55)])} fill="#A9B6DC" opacity={0.3} />;

const roll = dice(4);
/** One square of 300. */
export const rain = stroke(
  times(9, (i) => `M${50 + ((i * 83) % 240)} ${roll(5, 250)}l-42 42`),
  3,
  clear('#DCEBFF', 0.5),
);
export const lightning = halo(0, 0, 190, '#FFF7C0', 0.6) + shape('M20 -150L-44 -10H-6L-40 130L56 -46H14L62 -150Z', '#FFE75E', 5);

export const fairWeather = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1734, wash(['#3C9BEA', '#86D2F7', '#FFF0CF']))}
    {halo(375, 900, 520, '#FFF8D6', 0.8)}
    {['#FF7B7B', '#FFB35C', '#FFE875', '#8BE08A', '#7DB8FF', '#B596F2'].map((colour, i) => (
      <circle cx="375" cy="1010" r={590 - i * 32} fill="none" stroke={colour} stroke-width="33" opacity={0.8} />
    ))}
    {softDiscs([...bank(-60, 1090, 1.3), ...bank(820, 1090, 1.3), ...bank(90, 1400, 2), ...bank(680, 1400, 2)], '#FFFFFF', { blur: 0.05 })}
    {softDiscs([...bank(80, 300, 0.6), ...bank(690, 240, 0.7)], '#FFFFFF', { blur: 0.06 })}
  </>
));

// ---------------------------------------------------------------- the plane

const tipped = (art: string) => put(art, { x: 400, y: 780, turn: 21.8 });

const hull = 'M-1000 -365H-40C90 -365 170 -270 240 -130C330 -90 385 -20 385 50C385 150 270 205 110 205H-1000Z';
const cabin = 'M-1000 -332H-50C40 -332 100 -280 140 -200Q168 -130 168 -4H-1000Z';
const hold = 'M-1000 16H150Q168 16 168 40V150Q168 176 130 176H-1000Z';
const cockpit = 'M186 -170Q214 -130 228 -108C300 -76 340 -30 346 30Q346 130 186 164Z';

const porthole = (x: number) => (
  <>
    <rect x={x - 30} y={-262} width={60} height={78} rx={28} fill="#3E4A82" stroke="#FFFFFF" stroke-width="9" />
    {stroke(`M${x - 10} -240l-6 20M${x + 12} -228l-6 20`, 3, '#B8CCF0')}
  </>
);
const oxygenMask = (x: number) => stroke(`M${x} -310q14 12 12 30`, 3, '#FFFFFF') + shape(`M${x + 5} -282h14l7 20h-28Z`, '#FFD34E', 3);

export const plane = tipped(
  <>
    {/* The fin, and the far wing with what is left of its engine. */}
    {solid('M-420 -355L-560 -600H-690L-660 -355Z', tangerine, dot(-590, -470, 44, cream) + thing('banana', { size: 54, x: -590, y: -470 }))}
    {solid('M-90 -355L-250 -560Q-290 -580 -330 -560L-290 -355Z', '#DCD8E8', fill('M-400 -600H-150V-525H-400Z', tangerine))}
    {solid(hull, cream, fill('M-1000 4H400V220H-1000Z', tangerine) + fill('M352 -60Q330 50 352 160H420V-60Z', '#4B4468'), 12)}
    {inside(
      cabin,
      fill(cabin, '#BFEBDD'),
      fill('M-1000 -340H200V-296H-1000Z', '#8FCFC4'),
      fill('M-1000 -34H200V0H-1000Z', '#7A5FB5'),
      times(7, (i) => porthole(-120 - i * 108)),
      times(7, (i) => fill(box(-170 - i * 108, -160, 84, 132, 26), '#F29B6B') + fill(box(-154 - i * 108, -160, 52, 34, 8), '#FFFFFF')),
      // The open door.
      shape(box(-52, -296, 150, 266, 40), '#FFFFFF', 4),
      fill(box(-40, -284, 126, 254, 32), '#3E4A82'),
      stroke('M-10 -260l-8 30M50 -230l-8 30M20 -150l-8 30M64 -110l-8 30', 3, '#B8CCF0'),
      times(6, (i) => oxygenMask(-180 - i * 108)),
    )}
    {shape(cabin, 'none', 5)}
    {inside(
      hold,
      fill(hold, '#FFE2A8'),
      stroke(
        times(12, (i) => `M${120 - i * 90} 10V180`),
        9,
        '#EBC583',
      ),
      fill('M-1000 156H200V180H-1000Z', '#B98A5C'),
      times(3, (i) => fill(box(-520 - i * 100, 70 + (i % 2) * 30, 90, 90 - (i % 2) * 30, 12), ['#7DB8D8', '#D98C9C', '#9CC48A'][i])),
    )}
    {shape(hold, 'none', 5)}
    {shape(cockpit, '#A8DDF5', 5)}
    {stroke('M262 -74Q306 -46 320 -8', 7, '#FFFFFF')}
    {shape('M346 36Q340 80 310 108L296 44Z', '#5A5480', 4) + dot(322, 52, 6, '#FF5A5A') + dot(316, 74, 6, '#8BE08A')}
    {/* The aerial, where the only parachute has got caught. */}
    {limb('M-290 -364L-318 -440L-440 -420', steel, 9)}
  </>,
);

/** It points to the right, where the plane is going. */
export const engine = put(
  <>
    {shape('M-40 -15L-62 -9V9L-40 15Z', '#5A5480', 4)}
    {solid('M-46 -20Q-10 -38 34 -32V32Q-10 38 -46 20Z', steel, fill('M2 -40H16V40H2Z', tangerine) + stroke('M-24 -30V30', 3))}
    <ellipse cx="34" rx="17" ry="32" fill="#5A5480" stroke={ink} stroke-width="5" />
    {stroke('M34 -26V26M23 -15L45 15M23 15L45 -15', 3, steel) + dot(35, 0, 6, cream)}
  </>,
  { turn: 22 },
);
export const blaze = (
  <>
    {shape(puff(-56, -72, 32, 22, 7), '#6C6888', 4)}
    {put(effect('flame'), { x: -44, y: -18, scale: 0.5, turn: -66 })}
  </>
);

/** The near wing hangs on by two plasters. */
export const wing = (
  <>
    {solid(
      'M-56 -74L136 2L-70 82Q-124 92 -140 58Z',
      cream,
      fill('M-160 14L-40 100H-160Z', tangerine) + stroke('M-28 -40L-96 50M-48 -14L-74 -26M-70 16L-98 4', 4, steel),
    )}
    {stroke('M-58 -58L-24 -56L-8 -34L24 -36L40 -14L72 -16L96 12', 5)}
    {put(thing('plaster', { size: 50 }), { x: -10, y: -46 }) + put(thing('plaster', { size: 50 }), { x: 66, y: -16 })}
    {put(engine, { x: 26, y: 46, scale: 0.8 })}
  </>
);

export const boom = put(effect('explosion'), { scale: 2 });
