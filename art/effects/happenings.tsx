/** What happens: bangs, smells, light, and what flies about. A new one is a function here: it gets its colour and returns its drawing. */
import { around, clear, colours, dot, fill, limb, put, shade, shape, solid, star, stroke } from '../base';
import { drop, smoke, twinkle } from './parts';

export const happenings = {
  explosion: (c: string = colours.red) => (
    <>
      {solid(star(13, 112, 0.68, 0.22), c)}
      <path d={star(12, 82, 0.68, 0.2)} fill={colours.orange} transform="rotate(10)" />
      {fill(star(11, 58, 0.66, 0.2), colours.yellow)}
      {fill(star(9, 34, 0.64), '#FFFBE0')}
    </>
  ),
  impact: (c: string = colours.yellow) => (
    <>
      {solid(star(8, 74, 0.54), c)}
      <path d={star(8, 40, 0.54)} fill="#FFF" transform="rotate(22)" />
      {around(8, stroke('M34 -82L40 -98', 7))}
    </>
  ),
  smoke: (c: string = '#D9D3E4') =>
    smoke(c, [
      [34, -86, 20],
      [-14, -52, 34],
      [22, 0, 46],
      [-20, 44, 34],
    ]),
  dust: (c: string = '#E8CFAE') =>
    smoke(c, [
      [-96, 26, 16],
      [-66, 16, 27],
      [76, 14, 30],
      [108, 28, 14],
      [-26, 2, 40],
      [34, -6, 46],
    ]),
  fart: (c: string = '#C3D95B') => (
    <>
      {smoke(c, [
        [82, 40, 16],
        [52, 22, 26],
        [-58, 36, 30],
        [-22, -10, 56],
      ])}
      {[
        [-92, -66],
        [44, -52],
      ].map(([x, y]) => stroke(`M${x} ${y}q-14 -14 0 -26q14 -12 2 -26`, 6, shade(c, 0.4)))}
    </>
  ),
  smell: (c: string = '#A7CE4A') => (
    <>
      {[-50, 0, 50].map((x, i) =>
        limb(
          `M${x} ${60 - (i % 2) * 10}C${x - 36} 30 ${x + 36} 6 ${x} ${-24 - (i % 2) * 16}` +
            `C${x - 22} ${-46 - (i % 2) * 16} ${x + 8} ${-62 - (i % 2) * 16} ${x + 14} ${-66 - (i % 2) * 16}`,
          c,
          15,
        ),
      )}
    </>
  ),
  flame: (c: string = '#FF7A33') => (
    <>
      {solid(
        'M0 78C-46 78 -66 48 -60 10C-56 -14 -42 -20 -44 -48C-26 -40 -18 -26 -16 -12C-12 -44 -10 -66 18 -92C16 -60 36 -46 44 -22' +
          'C48 -30 48 -38 46 -48C66 -22 70 6 62 34C52 66 30 78 0 78Z',
        c,
      )}
      {fill(
        'M2 72C-28 72 -42 50 -36 22C-32 8 -22 2 -20 -8C-12 2 -8 8 -4 14C-2 -8 4 -22 16 -34C16 -12 40 4 38 32C36 58 24 72 2 72Z',
        colours.yellow,
      )}
      {fill('M2 70C-14 70 -22 56 -16 42C-10 30 0 26 4 12C10 28 24 34 22 50C20 64 12 70 2 70Z', '#FFF8D6')}
    </>
  ),
  splash: (c: string = '#6EC3F5') => (
    <>
      {solid(
        'M-96 40C-90 10 -86 -8 -96 -30C-70 -20 -58 0 -52 12C-50 -20 -48 -46 -34 -70C-20 -46 -18 -20 -12 2C-2 -24 14 -44 36 -58' +
          'C32 -34 34 -14 38 8C52 -10 72 -22 96 -24C84 -4 88 20 96 40C70 62 -70 62 -96 40Z',
        c,
        fill('M-110 44C-70 22 -40 40 -10 30S60 24 110 44V80H-110Z', '#FFF', 0.55),
      )}
      {put(drop(c), { x: -72, y: -62, scale: 0.4, turn: -20 })}
      {put(drop(c), { x: 8, y: -84, scale: 0.5, turn: 6 })}
      {put(drop(c), { x: 78, y: -58, scale: 0.4, turn: 26 })}
    </>
  ),
  lightning: (c: string = colours.yellow) => solid('M14 -96L-46 8H-8L-26 96L50 -22H10L44 -96Z', c),
  speed: (c: string = '#FFFFFF') => (
    <>
      {[
        [-90, -50, 130],
        [-40, -18, 130],
        [-100, 14, 170],
        [-30, 46, 110],
      ].map(([x, y, long]) => fill(`M${x} ${y}L${x + long} ${y - 7}Q${x + long + 14} ${y} ${x + long} ${y + 7}Z`, c, 0.9))}
    </>
  ),
  sparkles: (c: string = '#FFF3A8') => {
    const art = dot(0, 0, 30, clear(c, 0.3)) + twinkle(c) + put(twinkle('#FFF'), { scale: 0.6 });
    return (
      <>
        {[
          [-42, 20, 1],
          [34, -24, 1.5],
          [50, 50, 0.6],
          [-30, -54, 0.5],
        ].map(([x, y, scale]) => put(art, { x, y, scale }))}
      </>
    );
  },
  notes: (c: string = colours.violet) => (
    <>
      {put(
        <>
          {limb('M10 24V-36Q34 -30 32 -4', c, 14)}
          {limb('M-1 26H2', c, 28)}
        </>,
        { x: -58, y: 20, turn: -10 },
      )}
      {put(
        <>
          {limb('M-12 32V-34L36 -46V20M-12 -20L36 -32', c, 14)}
          {limb('M-23 34H-20M25 22H28', c, 28)}
        </>,
        { x: 36, y: -14, turn: 8 },
      )}
    </>
  ),
  confetti: (c: string = colours.pink) => {
    const paints = [c, colours.yellow, colours.mint, colours.blue, colours.orange, colours.violet];
    const spots = [
      [-88, -60],
      [-50, -20],
      [-92, 14],
      [-58, 62],
      [-20, -74],
      [-8, 12],
      [-14, 84],
      [26, -30],
      [40, 46],
      [52, -84],
      [82, -8],
      [90, 70],
    ];
    const strip = (paint: string) => stroke('M-18 4Q-9 -14 0 0T18 -4', 8, paint);
    const scrap = (paint: string) => shape('M-12 -7H12V7H-12Z', paint, 4);
    return spots.map(([x, y], i) => put((i % 3 === 1 ? strip : scrap)(paints[i % 6]), { x, y, turn: i * 47 })).join('');
  },
};
