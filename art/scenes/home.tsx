import { fill, put, shape, stroke } from '../base';

/** Old plaster with bricks behind it, cracks, and a pale place where a picture hung. */
export const flaws = () => {
  const bricks = (
    <>
      {fill('M-50 -38L-16 -56L20 -44L52 -52L60 -8L44 30L8 42L-20 30L-54 36L-62 -2Z', '#B0705E')}
      <path d="M-56 -14H58M-54 14H50M-18 -54V-14M30 -46V-14M4 -14V14M-34 -14V14M-12 14V34M26 14V36" stroke="#7E4A4E" stroke-width={5} />
      <path d="M-50 -38L-16 -56L20 -44L52 -52" stroke="#FFF3DC" stroke-opacity={0.6} stroke-width={6} fill="none" />
    </>
  );
  return (
    <>
      <rect x={352} y={236} width={112} height={126} fill="#FFF3DC" fill-opacity={0.22} />
      {put(bricks, { x: 470, y: 420 })}
      {put(bricks, { x: 36, y: 640, scale: 0.8 })}
      {put(bricks, { x: 300, y: 200, scale: 0.7 })}
      {stroke('M520 90l-20 60l26 30l-24 60l18 40M40 180l36 50l-14 40l30 46', 6, '#4A356080')}
    </>
  );
};

/** Where the boards have given way. */
export const holes = () => {
  const hole =
    shape('M-84 -6L-48 -24L-20 -16L10 -28L52 -18L86 2L50 12L30 26L-10 16L-46 24Z', '#2E2247') +
    shape('M-84 -6L-48 -24L-36 -4L-62 4ZM52 -18L86 2L58 6Z', '#B07C54', 5);
  return put(hole, { x: 548, y: 1036, scale: 0.86 }) + put(hole, { x: 402, y: 858, scale: 0.5 });
};
