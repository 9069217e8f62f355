/** Eight gates, seen at a slant, each with a lock of its own. A gate stands on its 0, 0; a lock lies around it. */
import { bold, both, box, dot, fill, icon, limb, put, shape, solid, stroke, thing } from 'art';
import { hand } from 'art/people/hands';
import { times } from 'art/places/brush';
import { digits } from 'art/things/digits';

const paints = ['#F2545B', '#FF9F3F', '#FFD34E', '#6FCF6B', '#3CC9C0', '#4C9BE8', '#9A7BEA', '#FF8FC0'];
const slanted = (art: string) => <g transform="skewY(-11)">{art}</g>;

/** The right one. */
const leaf = (paint: string) =>
  solid(
    'M0 0V-290Q90 -290 140 -236V0Z',
    paint,
    times(3, (i) => dot(28 + i * 38, -250 + i * i * 7, 8, '#FFF3DC')) +
      fill(box(22, -196, 96, 172, 14), '#3B1B20', 0.14) +
      put(fill('M0 18C-34 -4 -16 -26 0 -10C16 -26 34 -4 0 18Z', '#FFF3DC', 0.85), { x: 70, y: -62, scale: 1.2 }),
  ) +
  solid(box(134, -256, 24, 262, 6), '#FFF3DC', '', 4) +
  shape(box(130, -282, 32, 32, 16), paint, 5);

export const leaves = paints.map((paint) => ({ left: slanted(put(leaf(paint), { flip: true })), right: slanted(leaf(paint)) }));

const padlock = (paint: string, front: string) =>
  limb('M-30 -30V-52a30 30 0 0 1 60 0V-30', '#DDE3F2', 16) + solid(box(-54, -40, 108, 96, 18), paint) + front;
const panel = (front: string) => solid(box(-60, -70, 120, 140, 18), '#DDE3F2') + shape(box(-46, -56, 92, 112, 10), '#1F2F55', 4) + front;
const keyhole = dot(0, -4, 13) + fill('M-6 0H6L11 34H-11Z', '#3B1B20');
const noKey = shape(box(-32, -32, 64, 64, 32), '#FFFFFF', 4) + thing('key', { size: 40 }) + stroke('M-21 -21L21 21', 6, '#F23545');
const cyan = '#6FF0E0';

/** Up to this height it is red. */
export const column = (top: number) => stroke(`M0 36V${top}`, 12, '#F23545') + dot(0, 40, 17, '#F23545');

export const locks = [
  padlock('#FFCB45', keyhole),
  // Its key is lost.
  padlock('#8C96BC', keyhole + put(noKey, { x: -62, y: 52 })),
  panel(put(hand('open', { skin: cyan, size: 1.35 }), { y: 42, turn: 180 })),
  padlock(
    '#B8C2DC',
    times(3, (i) => shape(box(-44 + i * 30, -16, 28, 48, 6), '#FFFFFF', 4) + digits(0, { x: -30 + i * 30, y: 8, scale: 0.6 })),
  ),
  panel(shape(box(-13, -42, 26, 50, 13), cyan, 0) + stroke('M-26 -6a26 26 0 0 0 52 0M0 20V38M-14 38H14', 6, cyan)),
  panel(
    both(stroke('M20 -42H36V-26M36 26V42H20', 5, cyan) + dot(11, -8, 4, cyan)) +
      stroke('M-25 0a25 28 0 1 0 50 0a25 28 0 1 0 -50 0M-10 10Q0 18 10 10', 4, cyan),
  ),
  solid(box(-52, -84, 104, 164, 18), '#FFF3DC') +
    shape('M-12 22V-58a12 12 0 0 1 24 0V22a23 23 0 1 1 -24 0Z', '#FFFFFF', 5) +
    times(4, (i) => stroke(`M-36 ${-52 + i * 20}h14`, 4)) +
    thing('heart', { size: 26, x: 32, y: -56 }) +
    thing('snowflake', { size: 22, x: 33, y: 6 }),
  solid(box(-56, -66, 112, 132, 14), '#FFFFFF') + icon('question', { size: 96 }),
];
/** What is left of one on the lawn. */
export const beaten = (i: number) => bold(locks[i] + (i === 6 ? column(-58) : ''), { scale: 0.5, turn: ((i * 37) % 70) - 35 });
