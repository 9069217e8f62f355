/** Hands. They hang from the wrist at 0, 0, which is 28 wide; the thumb is on the right. */
import { shade, skins } from '../base';
import { inkLine } from '../rig/frame';
import { curve, shape } from './ink';

const heel = 'M-14-1C-19 5-23 12-23 22';
const knuckles = `${heel}V32C-23 41-11 42-10 36C-9 45 3 45 4 37`;
const foldedThumb = 'C27 26 26 12 20 7Q15 3 14-1';

/** Their outlines. `mitten` is a hand at ease, `grip` the ball of one whose fingers close about a thing. */
export const hands = {
  mitten:
    'M-14-1C-18 8-21 18-21 30C-21 38-20 45-14 45Q-10 45-9 42C-8 53 3 53 3 45C5 51 15 50 15 41L14 25' +
    'C17 30 22 35 27 31C32 27 26 19 23 13C20 7 15 4 14-1',
  fist: `${knuckles}C6 44 18 43 18 34V29${foldedThumb}`,
  // The forefinger runs on from the edge of the hand: nearer the middle it would be another finger.
  point: 'M-14-1C-20 4-27 11-27 21V29C-27 37-17 38-16 33C-15 41-6 41-5 36C-4 43 6 43 7 37L9 60C10 69 23 68 22 59L20 18C20 9 15 4 14-1',
  open:
    'M-14-1C-16 6-20 13-23 20L-31 37C-35 47-23 52-18 43L-11 32V52C-11 62 3 62 3 52L4 33L11 48C15 57 28 52 24 42' +
    'L17 24L28 27C38 29 41 17 32 13C24 10 16 6 14-1',
  thumb: `${knuckles}C6 44 18 43 18 34V22H36C46 23 48 8 37 8C26 8 16 6 14-1`,
  grip: 'M-14-1C-16 4-19 9-19 17C-19 38 19 38 19 17C19 9 16 4 14-1',
};
export type Hand = keyof typeof hands;

const thumbAcross = 'M18 29L4 28C-4 27-4 16 4 16L12 15';
/** The finer lines within: between the fingers, around the thumb. */
const creases: Partial<Record<Hand, string>> = {
  mitten: 'M-9 42V31M3 45V32M14 25L12 20',
  fist: `M-10 36V26M4 37V29${thumbAcross}`,
  point: 'M-16 33V25M-5 36V28M7 37V29M20 24Q12 30 1 28C-7 26-6 16 2 16L10 15',
  open: 'M9 11Q3 14 3 21',
  thumb: 'M-10 36V23M4 37V23M18 22Q0 18-14 22',
};

const sized = (size: number, mirror: boolean, art: string) => (
  <g transform={`scale(${(mirror ? -size : size).toFixed(2)} ${size.toFixed(2)})`}>{art}</g>
);

/** `turned` has the thumb on the left. It takes its ink from the figure that it is part of. */
export function handPicture(kind: Hand, skin: string, size = 1, turned = false) {
  const lines = creases[kind];
  const edge = kind === 'grip' ? '' : curve('M-12 8Q-17 16-17 26', 5, shade(skin, 0.14));
  const outline = <path d={hands[kind]} fill="none" stroke-width={+(5.4 / size).toFixed(1)} />;
  return sized(size, turned, shape(hands[kind], skin, 0) + edge + outline + (lines ? curve(lines, +(3.8 / size).toFixed(1)) : ''));
}

/** A hand by itself, for an arm of a level's own: `size` 1 fits a `limb` that is 28 wide. */
export const hand = (kind: Hand, { skin = skins.light as string, size = 1, turned = false } = {}) =>
  `<g ${inkLine()}>${handPicture(kind, skin, size, turned)}</g>`;

/** Fingers and thumb about something upright whose grip is at 0, 0; the thumb comes from the left unless `turned`. */
export function fingersPicture(skin: string, size = 1, turned = false) {
  const line = +(4.4 / size).toFixed(1);
  const fingers = 'M0-19H14C24-19 25-7 18-6C27-5 27 7 18 7C24 9 22 19 13 19H2C-6 19-7 8 0 7C-10 7-10-6-2-6C-8-8-8-19 0-19Z';
  const thumb = 'M-19-4C-22-16-12-25 0-25C9-25 10-13 1-12Q-6-11-8-5';
  return sized(size, turned, shape(fingers, skin, line) + curve('M-2-6H18M0 7H18', +(3.4 / size).toFixed(1)) + shape(thumb, skin, line));
}
