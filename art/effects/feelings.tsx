/** What somebody feels, around a head. A new one is a function here: it gets its colour and returns its drawing. */
import { around, both, clear, colours, glow, inked, limb, put, solid, stroke } from '../base';
import { drop, heart, smallStar, smoke, zed } from './parts';

export const feelings = {
  anger: (c: string = colours.red) => around(4, limb('M14 -52Q14 -14 52 -14', c, 20)),
  steam: (c: string = '#FFFFFF') =>
    both(
      <>
        {solid('M16 -6L66 -24V24L16 6Z', c)}
        {smoke(c, [
          [118, -26, 16],
          [86, 0, 33],
        ])}
      </>,
    ),
  sweat: (c: string = '#7CCBF7') => (
    <>
      {put(drop(c), { x: -40, y: 24, scale: 0.75, turn: 30 })}
      {put(drop(c), { x: 10, y: -16, turn: 30 })}
      {put(drop(c), { x: 54, y: 34, scale: 0.6, turn: 30 })}
    </>
  ),
  tears: (c: string = '#7CCBF7') =>
    both(
      <>
        {solid('M12 -14C40 -50 92 -40 96 44C82 54 74 50 68 42C66 0 44 -10 14 8Z', c, stroke('M26 -14Q70 -32 82 30', 6, '#FFF'))}
        {put(drop(c), { x: 78, y: 76, scale: 0.5 })}
        {put(drop(c), { x: 106, y: -20, scale: 0.4, turn: -30 })}
      </>,
    ),
  question: (c: string = colours.yellow) => (
    <>
      {limb('M-26 -30C-30 -72 34 -74 32 -34C30 -10 2 -12 2 18', c, 30)}
      {limb('M2 56V57', c, 32)}
    </>
  ),
  exclamation: (c: string = colours.red) => (
    <>
      {solid('M-20 -72Q0 -84 20 -72L11 22Q0 30 -11 22Z', c)}
      {limb('M0 56V57', c, 32)}
    </>
  ),
  hearts: (c: string = '#FF5D7E') => {
    const art =
      solid(heart, c) + <ellipse cx="-20" cy="-18" rx="8" ry="5" fill="#FFF" fill-opacity="0.8" transform="rotate(-40 -20 -18)" />;
    return (
      <>
        {put(art, { x: -44, y: 26, scale: 0.8, turn: -16 })}
        {put(art, { x: 24, y: -16, scale: 1.25, turn: 10 })}
        {put(art, { x: -30, y: -46, scale: 0.5, turn: 8 })}
        {put(art, { x: 60, y: 50, scale: 0.55, turn: 20 })}
      </>
    );
  },
  stars: (c: string = colours.yellow) => (
    <>
      <ellipse rx="88" ry="28" {...inked('none')} stroke={glow(c, 0.4)} stroke-dasharray="26 18" />
      {put(smallStar(c), { x: -78, y: -10, scale: 0.7, turn: -10 })}
      {put(smallStar(c), { x: 6, y: 26, turn: 8 })}
      {put(smallStar(c), { x: 80, y: -8, scale: 0.75, turn: 20 })}
      {put(smallStar(c), { x: 2, y: -30, scale: 0.5 })}
    </>
  ),
  spiral: (c: string = colours.violet) =>
    limb('M0 4C10 -10 24 4 10 18C-8 32 -34 14 -28 -12C-20 -44 34 -44 46 -6C54 36 10 62 -26 52C-66 38 -70 -20 -44 -50', c, 16),
  gloom: (c: string = '#5B5F9E') => (
    <>{[-70, -42, -14, 14, 42, 70].map((x, i) => stroke(`M${x} -60V${[0, 40, 10, 56, 20, 36][i]}`, 9, clear(c, 0.75)))}</>
  ),
  sleep: (c: string = '#8FD0F5') => (
    <>
      {put(zed(c), { x: -44, y: 40, scale: 0.7, turn: -12 })}
      {put(zed(c), { x: -2, y: -4, scale: 1.05, turn: 6 })}
      {put(zed(c), { x: 52, y: -58, scale: 1.45, turn: -6 })}
    </>
  ),
};
