import { both, colours, dot, put, shape, solid, stroke } from 'art';

/** Around 0, 0: golden locks with a bow, which pass for a mop. */
export const wig =
  solid(
    'M0-48Q34-46 36-8Q38 22 58 26Q70 24 66 12Q84 34 58 48Q42 54 30 42Q24 58 6 48Q-10 60-24 44Q-40 56-58 46Q-82 32-64 12Q-68 26-54 26Q-36 20-34-8Q-32-46 0-48Z',
    '#FFD866',
    stroke('M-4-40Q-20 0-24 42M4-40Q6 10 6 46M12-38Q22 10 32 42M-16-30Q-26 20-48 36', 3, '#D99A2E'),
    5,
  ) + put(both(shape('M0 0L15-10V10Z', colours.pink, 3)) + dot(0, 0, 4, colours.red), { x: 24, y: -14, turn: 24 });
