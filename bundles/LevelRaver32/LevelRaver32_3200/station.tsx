/** The hall and the train, painted in their places, 1500 wide. */
import { around, both, box, clear, colours, dot, fill, inside, limb, puff, put, shape, solid, stroke, thing, wash } from 'art';
import { beams, halo, slab, times } from 'art/places/brush';
import { cloud } from 'art/places/nature';

export const iron = '#2F7D6D';
export const brass = '#F0B94A';
const maroon = '#B23A55';
const across = (y: number, tall: number, paint: string) => <rect y={y} width={1500} height={tall} fill={paint} />;

const fanlight = (x: number) => {
  const arch = `M${x - 215} 300A215 235 0 0 1 ${x + 215} 300Z`;
  const ribs = times(7, (i) => `M${x} 300l${(Math.cos((i + 1) * 0.393) * 240).toFixed()} ${(-Math.sin((i + 1) * 0.393) * 240).toFixed()}`);
  return (
    <>
      {fill(arch, wash(['#7DB8EE', '#CDE6F5', '#FFE9C2']))}
      {inside(arch, cloud(x - 50, 220, 240, { seed: x }), stroke(`${ribs}M${x - 130} 300a130 145 0 0 1 260 0`, 6, iron))}
      {stroke(arch, 16, iron)}
      {fill(`M${x - 44} 300a44 46 0 0 1 88 0Z`, brass)}
    </>
  );
};

const tiles = times(8, (row) => {
  const [near, far] = [row + 1, row].map((step) => 1010 + step * 46 + step * step * 4);
  const x = (column: number, y: number) => (750 + column * 84 * (1 + (y - 1010) / 900)).toFixed();
  return times(10, (i) => {
    const column = i * 2 - 10 + (row % 2);
    return `M${x(column, far)} ${far}H${x(column + 1, far)}L${x(column + 1, near)} ${near}H${x(column, near)}Z`;
  });
});

const lantern = (x: number) =>
  halo(x, 200, 90, '#FFF3C4', 0.9) +
  stroke(`M${x} 0V170`, 4, iron) +
  fill(`M${x - 22} 178h44l-8 50h-28Z`, '#FFF6D2') +
  stroke(`M${x - 22} 178h44l-8 50h-28ZM${x} 178v58`, 4, iron) +
  fill(`M${x - 30} 180L${x} 154L${x + 30} 180Z`, iron);

export const hall = (
  <g>
    {across(0, 660, wash(['#D9A878', '#F7DDB0', '#EFC796']))}
    {stroke(
      times(7, (i) => `M0 ${340 + i * 40}H1500`),
      2,
      clear('#B9825A', 0.25),
    )}
    {[250, 750, 1250].map(fanlight)}
    {[0, 500, 1000, 1500].map((x) => slab(x - 17, 0, 34, 640, iron) + slab(x - 30, 286, 60, 30, brass))}
    {[58, 442, 558, 942, 1058, 1442].map((x) => put(lantern(x), { y: -70 }))}
    {across(640, 380, wash(['#2C3558', '#56628C']))}
    {times(8, (i) => halo(90 + i * 190, 660, 90, '#FFD98A', 0.6, 50))}
    {across(1004, 620, wash(['#F6DDB8', '#EBBE92', '#C98C78']))}
    {fill(tiles, '#C2664F', 0.24)}
    {across(1004, 16, '#FFD34E')}
    {beams(150, 60, 1500, { count: 4, width: 60, strength: 0.26 })}
  </g>
);

export const balustrade = (
  <g>
    {times(50, (i) => stroke(`M${i * 30 + 15} 566V612`, 6, iron) + dot(i * 30 + 15, 588, 7, iron))}
    {limb('M-10 562H1510', brass, 13)}
    {shape('M-10 608H1510V638H-10Z', iron, 4)}
    {times(25, (i) => dot(i * 60 + 30, 623, 4, brass))}
  </g>
);

/** The left edges of the windows, which are all as large as `pane`. */
export const windows = [500, 660, 820, 980, 1330];
export const pane = (x: number) => box(x, 752, 140, 124, 18);
export const sheepPen = box(34, 752, 380, 150, 12);
const carriage = (x: number, wide: number, colour: string, paint: string) =>
  solid(box(x, 716, wide, 288, 20), colour, paint) +
  solid(`M${x - 6} 730Q${x} 694 ${x + 50} 694H${x + wide - 50}Q${x + wide} 694 ${x + wide + 6} 730Z`, '#8E94B4');

export const train = (
  <g>
    {shape('M430 760H490V980H430Z', '#3F3A58')}
    {stroke('M452 760V980M466 760V980', 3, '#77739A')}
    {carriage(
      -40,
      482,
      '#C98F52',
      stroke(
        times(7, (i) => `M-40 ${764 + i * 34}H450`),
        3,
        '#96623A',
      ) + stroke('M20 1000L220 910L420 1000', 12, '#96623A'),
    )}
    {shape(sheepPen, '#54384A')}
    {carriage(476, 1080, maroon, fill('M470 730H1560V894H470Z', '#FBEBC8') + stroke('M470 896H1560M470 972H1560', 6, brass))}
    {windows.map((x) => shape(pane(x), '#8FC0CE'))}
    {shape(box(1146, 744, 158, 254, 12), maroon, 5)}
    {[1160, 1235].map((x) => shape(box(x, 764, 55, 110, 14), '#8FC0CE', 4))}
    {stroke('M1225 744V998M1212 906v26M1238 906v26', 5)}
  </g>
);

/** It stands on x, y. */
export const suitcase = (x: number, y: number, wide: number, colour: string) => {
  const [half, tall] = [wide / 2, 26 + wide / 7];
  const corners = both(fill(`M${half} ${-tall}h-15l15 15ZM${half} 0h-15l15-15Z`, brass));
  const straps = both(stroke(`M${half * 0.5} ${-tall}V0`, 6, '#7A4A34') + fill(box(half * 0.5 - 5, -tall * 0.7, 10, 9, 2), brass));
  return put(stroke(`M-12 ${-tall}v-5q0-6 6-6h12q6 0 6 6v5`, 5) + solid(box(-half, -tall, wide, tall, 8), colour, corners + straps, 4), {
    x,
    y,
  });
};

/** The sheep travel with their lunch. */
const hay = put(
  stroke('M-60-30l-14-8M-62-16l-16 2M60-32l14-9M62-14l15 3M-10-40l-5-10M6-40l7-11', 3, '#F3CE74') +
    solid(
      puff(0, -20, 62, 20, 16),
      '#F3CE74',
      stroke('M-52-26l16 3M-50-12l14-2M-14-30l22 3M-18-19h30M-8-9l22-2M38-26l14-2M36-13l16 2', 2.4, '#B98A3A') +
        stroke('M-27-44V4M27-44V4', 4, maroon),
      4,
    ),
  { x: 150, y: 696 },
);

export const roofLoad =
  hay +
  thing('guitar', { x: 330, y: 676, size: 76, turn: 38 }) +
  suitcase(560, 696, 92, '#C9824A') +
  suitcase(652, 696, 68, '#5B93DD') +
  suitcase(1330, 696, 100, '#E2B878') +
  thing('backpack', { x: 1424, y: 672, size: 52 });

const toWork = stroke('M-6-9v-5h12v5', 3, '#F2A65A') + fill(box(-17, -9, 34, 24, 4), '#F2A65A') + stroke('M-17 1H17M0-1v5', 2.4, '#2E2A48');
const late =
  stroke('M-17 13H8q7 0 7-14M15-1l-3-9M15-1l4-8', 4, '#FF8F8F') +
  dot(-4, -1, 12, '#FF8F8F') +
  stroke('M-4-1a2 2 0 0 1 4 1a5 5 0 0 1-10-1a7 7 0 0 1 10-6', 2, '#2E2A48');
const toTheSea = stroke('M-15 14H15M2 14Q5 2 0-7', 4, brass) + both(stroke('M0-7q9-9 16 1M0-7q9 0 10 9', 4, colours.mint));
const sunny = dot(0, 0, 8, colours.yellow) + around(8, stroke('M0-12v-3', 3, colours.yellow));

/** Every train goes to work, and is late; on a better day they all go to the sea. */
export const board = (holiday: boolean) => (
  <g>
    {stroke('M650 300V330M850 300V330', 6)}
    {shape(box(610, 322, 280, 124, 10), '#2E2A48')}
    {times(3, (row) => {
      const y = 348 + row * 36;
      const flap = (i: number) =>
        fill(box(668 + i * 24, y - 10, 19, 9, 2) + box(668 + i * 24, y + 1, 19, 9, 2), holiday ? colours.mint : '#F2A65A');
      return put(holiday ? toTheSea : toWork, { x: 640, y }) + times(7 - (row % 2) * 2, flap) + put(holiday ? sunny : late, { x: 860, y });
    })}
  </g>
);

export const pigeon = (x: number, y: number, flip = false) =>
  put(
    stroke('M-2 0v-8M6 0v-8', 3) +
      shape('M-26-22L-8-24Q0-26 2-34Q4-46 14-44Q22-42 20-30Q22-6 0-7Q-14-8-26-22Z', '#A9B2D2', 4) +
      shape('M20-39l9 4l-9 3Z', colours.orange, 2) +
      stroke('M-10-19q10 7 17-3M9-38h7', 3),
    { x, y, flip },
  );
