/** Lavender as far as one can see, and the caravan that got no further. */
import { both, box, clear, dot, fill, inked, limb, put, shadow, shape, solid, star, stroke, wash } from 'art';
import { band, brushwork, dice, discs, halo, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud, hill } from 'art/places/nature';

const roll = dice(4);
const furrow = (i: number) => fill(`M${375 + i * 62 - 20} 470h40L${375 + i * 190 + 74} 900h-148Z`, i % 2 ? '#8E62DC' : '#A67CEC');
const sprig = (x: number, y: number) =>
  stroke(`M${x} ${y + 90}V${y}`, 4, '#5E9A6C') +
  (
    <path
      d={discs(Array.from({ length: 7 }, (_, i) => [x + (i % 2 ? 5 : -5), y - 30 + i * 9, 6 + i * 0.5]))}
      fill={roll() < 0.5 ? '#8E62DC' : '#B48CF4'}
    />
  );

export const fields = painted('day', 'outdoors', () => (
  <>
    {band(-200, 700, wash(['#7C9CEC', '#C8C4F8', '#FFE6E0']))}
    {cloud(60, 250, 320, { seed: 4 })}
    {cloud(740, 130, 360, { seed: 8 })}
    {hill(450, 50, '#9A8CDC', { far: 0.2, seed: 6, foot: 30 })}
    {band(470, 440, '#7FA870')}
    {times(19, (i) => furrow(i - 9))}
    {band(470, 150, wash([clear('#E6D0FF', 0.8), clear('#E6D0FF', 0)]))}
    {band(850, 690, wash(['#F4DCA8', '#DDB27C']))}
    {brushwork(-170, 880, 1090, 600, ['#FFF3D0', '#B98A58'])}
    {times(46, (i) => sprig(-170 + i * 24, 780 + roll(-16, 16)))}
    {fill('M-40 1040H790L870 1380H-120Z', '#FFF6E6')}
    {stroke(
      times(9, (i) => `M${i * 94} 1046L${-70 + i * 111} 1374`),
      30,
      clear('#2FB8B0', 0.3),
    )}
    {times(4, (i) => fill(box(-48 - i * 19, 1076 + i * 80, 846 + i * 38, 30, 0), '#2FB8B0', 0.3))}
    {halo(375, 1100, 420, '#FFF0FF', 0.3, 160)}
    {times(46, (i) => sprig(-170 + i * 24, 1430 + roll(-24, 24)))}
    {vignette(0.2)}
  </>
));
export const dusk = band(-200, 1734, wash([clear('#241468', 0.62), [clear('#3A1C78', 0.3), 0.4], clear('#3A1C78', 0.3)]));

export const stars = times(22, (i) =>
  put(fill(star(4, 7 + (i % 3) * 4, 0.35), '#FFF6C8'), { x: -150 + i * 50, y: 20 + ((i * 137) % 320) }),
);
/** The torch does reach it. */
export const dazzledMoon =
  halo(0, 0, 120, '#FFF6B0', 0.7) +
  <circle r={60} {...inked('#FFF0A0')} /> +
  dot(-26, -36, 8, '#F0D470') +
  dot(38, 26, 7, '#F0D470') +
  both(shape('M5 -16H42Q44 14 22 14T5 -16Z', '#34305C', 4) + stroke('M0 -12H58', 5)) +
  stroke('M-16 34Q-8 26 0 33T16 32', 5);
export const pail = shadow(46) + solid('M-38 -62H38L30 0H-30Z', '#C9D6EE', stroke('M-40 -48H40M-36 -14H36', 4, '#8C96BE'));

const [orange, cream] = ['#FF8A3A', '#FFF3DC'];
const hull = 'M-200 -500H200Q340 -500 340 -340V-130Q340 -60 270 -60H-270Q-340 -60 -340 -130V-340Q-340 -500 -200 -500Z';
/** The ground is at y 0. */
export const caravan = (
  <>
    {shadow(340)}
    {limb('M-330 -80H-440M-420 -80V-6', '#8C96BE', 14)}
    {limb('M-250 -60V-6', '#8C96BE', 14)}
    {solid(hull, cream, fill('M-350 -250H350V0H-350Z', orange) + stroke('M-350 -250H350', 14, '#2FB8B0'), 14)}
    {shape(box(-76, -424, 152, 150, 26), '#6A4A8C')}
    {both(shape('M72 -412Q70 -424 50 -424H14Q24 -350 74 -330Z', '#FFD34E', 4))}
    {solid(box(-84, -280, 168, 18, 6), '#D99A58', '', 4)}
    {both(shape(box(130, -440, 110, 90, 30), '#BFE8FF') + stroke('M156 -384l30 -36', 6, '#FFFFFF'))}
    {shape('M-92 -60C-92 -190 92 -190 92 -60Z', '#4A2E4A')}
    {solid(
      'M-62 -70C-62 -156 62 -156 62 -70C62 -30 104 -24 96 0H-96C-104 -24 -62 -30 -62 -70Z',
      '#4A4664',
      stroke('M-70 -14Q0 -30 70 -14', 4, '#2B2A42') +
        times(9, (i) => put(stroke('M0 -48V-64', 5, '#2B2A42'), { y: -72, turn: (i - 4) * 24 })),
    )}
    <circle cy={-72} r={30} {...inked(cream)} />
    {dot(0, -72, 10, '#8C96BE')}
    {limb('M-230 -502V-516M230 -502V-516M-280 -518H280', '#8C96BE', 13)}
    {both(dot(290, -340, 7))}
    {solid(box(244, -34, 124, 34, 6), '#8C96BE')}
  </>
);

const bulbs = Array.from({ length: 11 }, (_, i) => [-300 + i * 60, i % 2 ? 22 : 8]);
export const lightsOff =
  stroke(`M-330 0${times(5, () => 'q66 30 132 0')}`, 3.5) +
  bulbs.map(([x, y]) => <circle cx={x} cy={y + 6} r={9} {...inked('#E6DCC8', 3.5)} />).join('');
export const lightsOn = bulbs
  .map(([x, y], i) => halo(x, y + 6, 46, '#FFE27A', 0.9) + dot(x, y + 6, 9, i % 2 ? '#FFFFFF' : '#FFF08A'))
  .join('');

// ---------------------------------------------------------------- the boxes, standing on 0, 0

export const wrapping = { his: '#3FA8F0', hers: '#FF6F9E' };
const ribbon = '#FFD83A';
const wall = (colour: string, half: number) =>
  solid(
    box(-half, -96, half * 2, 96, 8),
    colour,
    times(12, (i) => dot(-165 + i * 30, i % 2 ? -28 : -66, 7, clear('#FFFFFF', 0.5))) + fill(box(-16, -100, 32, 100, 0), ribbon),
  );
const lid = (colour: string) =>
  both(solid('M0 -44C40 -104 84 -56 52 -38Q30 -30 0 -44Z', ribbon, fill('M16 -46C40 -76 58 -50 16 -46Z', '#B8741E'), 5)) +
  shape(box(-13, -58, 26, 28, 8), ribbon, 5) +
  solid(box(-104, -32, 208, 36, 8), colour, fill(box(-16, -34, 32, 40, 0), ribbon));
export const boxBack = shadow(180) + shape('M-164 -92L-146 -140H146L164 -92Z', '#6A3A62');
export const boxFront = (colour: string) => wall(colour, 166);
export const shutBox = (colour: string) => shadow(104) + wall(colour, 94) + put(lid(colour), { y: -96 });
export const openedBox = (colour: string, side: number, contents: string) =>
  shadow(104) +
  shape('M-92 -92L-80 -122H80L92 -92Z', '#6A3A62') +
  contents +
  wall(colour, 94) +
  put(lid(colour), { x: side * 118, y: -72, turn: side * 72, scale: 0.72 });
