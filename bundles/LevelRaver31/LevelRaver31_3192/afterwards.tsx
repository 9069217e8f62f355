/** When all is over: everybody is fine, and warm. */
import { put } from 'art';
import { hot, inTheCup, spicy } from './noodles';
import { leftovers } from './things';

const bath = (guest: string, x: number, y: number, scale = 0.9) => ({
  name: `${guest}Bath`,
  x,
  y,
  art: put(spicy + inTheCup[guest], { scale }),
});
export const baths = [bath('la6', 642, 1004, 0.78), bath('la3', 124, 1200), bath('la4', 626, 1218)];

const splashes = [
  [214, 1140, 16],
  [236, 1154, 8],
  [470, 1140, 18],
  [502, 1156, 9],
  [548, 1092, 13],
].map(([x, y, r]) => (
  <>
    <ellipse cx={x} cy={y} rx={r} ry={r * 0.4} fill={hot} />
    <ellipse cx={x - r * 0.3} cy={y - r * 0.12} rx={r * 0.3} ry={r * 0.1} fill="#FFC9A0" />
  </>
));

/** Counted from the upper left corner of the stage. */
export const afterwards = (
  <>
    {splashes}
    {put(leftovers, { x: 314, y: 1204 })}
  </>
);
