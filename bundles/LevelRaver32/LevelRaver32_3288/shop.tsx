/** A supermarket's way out: shelves, the gate, and the desk with the rack for what is found. */
import { animal, box, colours, dot, fill, put, shape, solid, stroke, thing } from 'art';
import { halo, slab, times, vignette } from 'art/places/brush';
import { crate } from 'art/places/fittings';
import { shelf } from 'art/places/furniture';
import { frame, painted, tone } from 'art/places/light';
import { hangingLamp, room } from 'art/places/rooms';
import { digits } from 'art/things/digits';

export const shop = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#FFE27A', floor: 'tiles', floorColour: '#9ADCC8', pattern: 'stripes' })}
    {shelf(-170, 810, 330, 420, { of: 'jars', rows: 4, colour: '#58B8A0' })}
    {shelf(170, 810, 330, 420, { of: 'boxes', rows: 4, colour: '#58B8A0', seed: 4 })}
    {shelf(600, 810, 330, 420, { of: 'jars', rows: 4, colour: '#58B8A0', seed: 7 })}
    {times(18, (i) => fill(`M${frame.left + i * 62} 232h62l-31 62Z`, tone(['#FF6248', '#FFFFFF', '#3FB89C'][i % 3])))}
    {slab(frame.left, 224, frame.width, 10, '#E0604E')}
    {hangingLamp(620, 330, { on: true, size: 46, colour: '#FF6248' })}
    {crate(-60, 900, '#FF9F3F') + crate(130, 880, '#FF6248') + crate(380, 880, '#8CC84F')}
    {slab(60, 1070, 410, 120, '#E0604E', { round: 24 })}
    {halo(265, 760, 300, '#FFFFFF', 0.55, 420)}
    {vignette()}
  </>
));

/** One side of the gate, on its foot. */
export const pillar = (
  <>
    {shape('M-20 -470V-492A20 20 0 0 1 20 -492V-470Z', '#FF6248')}
    {solid(box(-27, -472, 54, 456, 22), '#E4ECF8', fill(box(-11, -440, 22, 330, 11), '#7FC8F0') + dot(0, -76, 9, colours.red))}
    {solid(box(-40, -26, 80, 30, 10), '#7A83B8')}
  </>
);
export const flash = halo(0, 0, 84, '#FF3040', 0.9) + stroke('M-34 -16l-18 -12M0 -38v-22M34 -16l18 -12', 7, '#FF3040');

/** A board for each customer, and a price tag for each thing that is missing from it. */
export const boardY = (customer: number) => 400 + customer * 120;
export const placeX = (index: number, count: number) => 622 + (index - (count - 1) / 2) * (count > 3 ? 56 : 72);
export const rack = (counts: readonly number[]) => (
  <>
    {solid(box(500, 410, 246, 520, 16), '#E0604E')}
    {shape(box(514, 424, 218, 490, 8), '#FFF3DC', 4)}
    {counts
      .map(
        (count, i) =>
          shape(box(504, boardY(i + 1), 238, 22, 5), '#E0604E', 5) +
          times(count, (n) =>
            put(shape(box(-17, 2, 34, 24, 4), colours.yellow, 3) + stroke('M-8 8v12M-2 8v12M3 8v12M9 8v12', 2), {
              x: placeX(n, count),
              y: boardY(i + 1),
            }),
          ),
      )
      .join('')}
  </>
);
/** Nothing has been rung up for so long that a spider has moved into the drawer. */
const till = (
  <>
    {solid(box(-10, -150, 20, 60, 4), '#7A83B8')}
    {solid(
      box(-52, -186, 104, 54, 10),
      '#7A83B8',
      fill(box(-42, -176, 84, 34, 5), '#1F3B38') + digits(0, { scale: 0.5, colour: '#8CF0A8', y: -159 }),
    )}
    {solid(
      'M-54 -104H54L72 -20H-72Z',
      '#E4ECF8',
      times(12, (i) => fill(box(-44 + (i % 4) * 23, -92 + Math.floor(i / 4) * 22, 18, 15, 4), i % 4 === 3 ? '#FF6248' : '#7A83B8')),
    )}
    {solid(box(-76, -22, 152, 78, 8), '#7A83B8', fill(box(-66, -12, 132, 54, 4), '#3A3560'))}
    {stroke(
      'M-66 -12L-4 -6M-66 -12L-16 24M-66 -12L-52 42M-38 -9Q-48 -2 -43 5Q-54 4 -60 12M-14 -7Q-30 4 -24 18Q-46 16 -55 32',
      2.5,
      '#FFFFFF',
    )}
    {animal('spider', { scale: 0.3, x: 28, y: 40 })}
  </>
);
const belt =
  shape(box(508, 956, 250, 200, 18), '#565C88', 5) +
  stroke(
    times(7, (i) => `M${538 + i * 32} 962V1150`),
    4,
    '#6E75A4',
  );
export const desk = (
  <>
    {solid(box(500, 1170, 440, 96, 10), '#3FA890', stroke('M500 1230H940', 16, '#FFE27A'))}
    {solid('M512 920H940V1190H486Q470 1190 472 1172L496 934Q498 920 512 920Z', '#F8D8A8')}
    {belt}
    {put(till, { x: 846, y: 1080 })}
    {thing('luckyCat', { size: 130, x: 812, y: 862 })}
  </>
);

/** What the manager makes his speech on, from the floor up. */
export const soapboxHeight = 270;
export const soapbox = times(3, (i) => {
  const [top, half] = [-90 * (i + 1), 150 - i * 24];
  return solid(
    box(-half, top, 2 * half, 90, 8),
    ['#FF9F3F', '#8CC84F', '#F8D8A8'][i],
    stroke(`M${-half} ${top + 30}H${half}M${-half} ${top + 60}H${half}`, 3) + fill(box(-26, top + 10, 52, 12, 6), colours.night),
  );
});

/** Behind whatever the glass shows. */
export const screen =
  <rect x={-550} y={-860} width={1100} height={1720} fill="#0E1E52" fill-opacity={0.93} /> +
  stroke(times(19, (i) => `M${i * 60 - 540} -856V856`) + times(29, (i) => `M-546 ${i * 60 - 840}H546`), 4, '#1F4488');
