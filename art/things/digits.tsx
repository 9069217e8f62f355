/** Numbers on cars, badges and rulers: drawn with the pen, as every language reads them. */
import { ink, put, stroke, type Where } from '../base';

/** Each is 40 high, around 0, 0. */
const strokes = [
  'M0 -20C-16 -20 -16 20 0 20S16 -20 0 -20Z',
  'M-8 -12L3 -20V20',
  'M-11 -11C-8 -25 14 -22 10 -7C8 2 -6 10 -11 20H12',
  'M-10 -15C2 -27 20 -10 -2 -2C22 0 10 29 -11 16',
  'M6 20V-20L-13 9H14',
  'M10 -20H-7L-9 -3C18 -12 18 29 -11 17',
  'M8 -19C-16 -22 -17 20 0 20C16 20 15 -11 -11 2',
  'M-11 -20H12Q0 0 -3 20',
  'M0 -2C-14 -6 -12 -20 0 -20S14 -6 0 -2C-17 2 -14 20 0 20S17 2 0 -2Z',
  'M-8 19C16 22 17 -20 0 -20C-16 -20 -15 11 11 -2',
];
const advance = 32;

/** A whole number around 0, 0. */
export function digits(number: number, { colour = ink as string, ...where }: Where & { colour?: string } = {}) {
  const row = [...String(number)].map((digit, i, all) =>
    put(stroke(strokes[+digit], 8, colour), { x: (i - (all.length - 1) / 2) * advance }),
  );
  return put(row.join(''), where);
}
