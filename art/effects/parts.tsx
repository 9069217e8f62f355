/** Small pieces that several effects are made of. */
import { fill, ink, limb, line, puff, shade, solid, star, stroke } from '../base';

export const heart = 'M0 34C-14 22 -40 4 -38 -16C-36 -38 -8 -40 0 -18C8 -40 36 -38 38 -16C40 4 14 22 0 34Z';

export const drop = (colour: string) => (
  <>
    {solid('M0 -30C8 -12 20 0 20 12C20 26 10 32 0 32C-10 32 -20 26 -20 12C-20 0 -8 -12 0 -30Z', colour)}
    {stroke('M-10 10Q-9 20 -1 22', 5, '#FFF')}
  </>
);

export const smallStar = (colour: string) => solid(star(5, 36, 0.52), colour);

export const zed = (colour: string) => limb('M-18 -20H18L-18 20H18', colour, 16);

export const twinkle = (colour: string) => fill('M0 -40Q5 -5 40 0Q5 5 0 40Q-5 5 -40 0Q-5 -5 0 -40Z', colour);

/** Balls of smoke [x, y, radius] that melt into one cloud; the large ones have a curl. */
export function smoke(colour: string, balls: [number, number, number][]): string {
  const ball = (x: number, y: number, rx: number, ry: number, large: boolean) => puff(x, y, rx, ry, large ? 8 : 6);
  const all = (grow: number, paint: string) => balls.map(([x, y, r]) => fill(ball(x, y, r + grow, (r + grow) * 0.88, r > 30), paint));
  const curl = (x: number, y: number, r: number) =>
    `M${x - r * 0.5} ${y + r * 0.1}Q${x - r * 0.5} ${y - r * 0.5} ${x} ${y - r * 0.45}Q${x + r * 0.4} ${y - r * 0.3} ${x + r * 0.15} ${y}`;
  return (
    <>
      {all(line, ink)}
      {all(0, shade(colour, 0.22))}
      {balls.map(([x, y, r]) => fill(ball(x - r * 0.13, y - r * 0.14, r * 0.84, r * 0.72, r > 30), colour))}
      {balls.map(([x, y, r]) => r > 32 && stroke(curl(x, y, r), 5, shade(colour, 0.4)))}
    </>
  );
}
