/** Signs for buttons: white, drawn with a thick pen. */
import { colours, ink, inked, stroke } from '../base';

/** Icons are mostly shown at half size, so their line is a little stronger than elsewhere. */
export const edge = 7;

/** One stroke of a sign: its path, the width of the pen, and whether the path is also filled. */
type Stroke = [path: string, pen: number, filled?: boolean];

/** Draws all strokes in ink first and then in colour, so that they melt into one plump shape. */
export const sign = (strokes: Stroke[], colour: string = colours.white) => {
  const layer = (paint: string, extra: number) =>
    strokes.map(([d, pen, filled]) => <path d={d} fill={filled ? paint : 'none'} stroke={paint} stroke-width={pen + extra} />).join('');
  return layer(ink, 2 * edge) + layer(colour, 0);
};

/** A short white stroke where the light falls. */
export const gleam = (d: string, width = 6) => stroke(d, width, '#ffffffd9');

const speaker: Stroke = ['M-30 -10H-20L-4 -25V25L-20 10H-30Z', 9, true];

export const signs = {
  back: () => sign([['M9 -25L-15 0L9 25', 18]]),
  next: () => sign([['M-9 -25L15 0L-9 25', 18]]),
  play: () => sign([['M-13 -21L21 0L-13 21Z', 15, true]]),
  skip: () => sign([['M-30 -20L-4 0L-30 20ZM4 -20L30 0L4 20Z', 13, true]]),
  close: () => sign([['M-20 -20L20 20M20 -20L-20 20', 17]]),
  check: () => sign([['M-25 2L-7 20L26 -18', 17]], '#8BE36B'),
  plus: () => sign([['M0 -22V22M-22 0H22', 17]]),
  replay: () =>
    sign([
      ['M17 -20A27 27 0 1 0 28 8', 14],
      ['M8 -8L31 -6L30 -31Z', 8, true],
    ]),
  home: () => (
    <>
      {sign([['M0 -29L33 1H23V28H-23V1H-33Z', 9, true]])}
      <path d="M-8 29V13a8 8 0 0 1 16 0V29Z" fill={colours.orange} stroke={ink} stroke-width={5} />
    </>
  ),
  search: () =>
    sign([
      ['M-29 -7a20 20 0 1 0 40 0a20 20 0 1 0 -40 0Z', 12],
      ['M9 11L28 29', 15],
    ]),
  settings: () => (
    <>
      {sign([
        ['M0 -31V31M-31 0H31M-22 -22L22 22M22 -22L-22 22', 14],
        ['M-19 0a19 19 0 1 0 38 0a19 19 0 1 0 -38 0Z', 10, true],
      ])}
      <circle r={10} {...inked(colours.blue, edge)} />
    </>
  ),
  sound: () => sign([speaker, ['M12 -11Q20 0 12 11M25 -23Q42 0 25 23', 9]]),
  music: () =>
    sign([
      ['M-14 22V-24L26 -32V14', 10],
      ['M-32 23a9 7 0 1 0 18 0a9 7 0 1 0 -18 0ZM8 15a9 7 0 1 0 18 0a9 7 0 1 0 -18 0Z', 8, true],
    ]),
  share: () =>
    sign([
      ['M-31 26C-30 0 -14 -10 6 -10', 15],
      ['M6 -30L33 -9L6 12Z', 10, true],
    ]),
  arrow: () =>
    sign(
      [
        ['M0 -32V4', 18],
        ['M-24 2H24L0 31Z', 11, true],
      ],
      colours.yellow,
    ),
  question: () => sign([['M-16 -17C-16 -38 18 -38 17 -15C16 -2 0 -3 0 10M0 29h.1', 15]]),
  globe: () => (
    <>
      <circle r={38} {...inked('#7FD0FF', edge)} />
      <path
        d="M-34 -10Q-20 -30 2 -34Q8 -18 -8 -12Q-12 4 -26 6ZM6 2Q22 -12 34 0Q32 22 14 32Q4 18 6 2Z"
        fill={colours.green}
        stroke={ink}
        stroke-width={4}
      />
      {gleam('M-24 -14A28 28 0 0 1 -12 -26')}
    </>
  ),
};
