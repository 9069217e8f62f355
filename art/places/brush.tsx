/** The painter's tools: soft light, brushwork, soft edges, and chance that repeats. */
import { clear, fading, keep, wash } from '../base';
import { copies, frame, light, lit, shaded, tone, wrap } from './light';

/** A soft light, or with a dark colour a soft shadow. */
export const halo = (x: number, y: number, rx: number, colour = light().rim, strength = 0.6, ry = rx) => (
  <ellipse cx={x} cy={y} rx={rx} ry={ry} fill={fading(colour, strength)} />
);

/** The soft shadow where a thing stands. */
export const contact = (x: number, y: number, rx: number, strength = 0.4) => halo(x, y, rx, '#2C1A5C', strength, Math.max(10, rx * 0.14));

/** Chance that gives the same picture every time: dice(3) returns a function (from, to) → number. */
export function dice(seed: number) {
  let state = (seed * 7919 + 17) % 2147483647;
  return (from = 0, to = 1) => {
    state = (state * 48271) % 2147483647;
    return from + (state / 2147483647) * (to - from);
  };
}
export const times = (count: number, draw: (i: number) => string) => Array.from({ length: count }, (_, i) => draw(i)).join('');

/** A smooth line through points, as path data. */
export function curve(points: [number, number][]): string {
  const at = (i: number) => points[Math.max(0, Math.min(points.length - 1, i))];
  const spot = (x: number, y: number) => `${x.toFixed(1)} ${y.toFixed(1)}`;
  return (
    `M${spot(...at(0))}` +
    points
      .slice(1)
      .map((end, i) => {
        const [before, start, after] = [at(i - 1), at(i), at(i + 2)];
        return (
          `C${spot(start[0] + (end[0] - before[0]) / 6, start[1] + (end[1] - before[1]) / 6)} ` +
          `${spot(end[0] - (after[0] - start[0]) / 6, end[1] - (after[1] - start[1]) / 6)} ${spot(...end)}`
        );
      })
      .join('')
  );
}

/** An ellipse, as path data. */
export const oval = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

/** Many discs in one path: leaves, clouds, bushes. */
export const discs = (spots: [number, number, number][]) =>
  spots
    .map(
      ([x, y, r]) =>
        `M${(x - r).toFixed(1)} ${y.toFixed(1)}a${r.toFixed(1)} ${r.toFixed(1)} 0 1 0 ${(2 * r).toFixed(1)} 0` +
        `a${r.toFixed(1)} ${r.toFixed(1)} 0 1 0 ${(-2 * r).toFixed(1)} 0Z`,
    )
    .join('');

/**
 * Discs with soft edges: clouds, leaves out of focus. Nested discs stand in for a blur filter:
 * they are faster, and safe wherever the picture is shown.
 */
export const softDiscs = (spots: [number, number, number][], fill: string, { strength = 1, blur = 0.16 } = {}) =>
  times(10, (i) => {
    const grow = 1 + blur * (1 - i / 4.5);
    // These shares add up to an even slope from clear to full.
    return <path d={discs(spots.map(([x, y, r]) => [x, y, r * grow]))} fill={fill} fill-opacity={strength / (10 - i)} />;
  });

/** One touch of the brush, as path data: pointed at both ends, `turn` in radians. */
export function touch(x: number, y: number, length: number, thick: number, turn = 0): string {
  const [cos, sin] = [Math.cos(turn) * length * 0.5, Math.sin(turn) * length * 0.5];
  const [side, up] = [-Math.sin(turn) * thick, Math.cos(turn) * thick];
  const spot = (px: number, py: number) => `${px.toFixed(1)} ${py.toFixed(1)}`;
  return `M${spot(x - cos, y - sin)}Q${spot(x - side, y - up)} ${spot(x + cos, y + sin)}Q${spot(x + side, y + up)} ${spot(x - cos, y - sin)}Z`;
}

/** Visible brushwork over a surface: long touches in each colour, thicker towards the bottom (nearer). */
export function brushwork(
  x: number,
  y: number,
  width: number,
  height: number,
  colours: string[],
  { count = 16, length = 210, thick = 15, turn = 0, strength = 0.16, seed = 1 } = {},
) {
  const roll = dice(seed + 11);
  return colours
    .map((colour) => (
      <path
        fill={clear(colour, strength)}
        d={times(count, () => {
          const depth = roll();
          const near = 0.45 + depth * 0.8;
          const mark = [
            roll() * width + x,
            y + depth * height,
            length * near * roll(0.5, 1.2),
            thick * near * roll(0.5, 1.2),
            turn + roll(-0.06, 0.06),
          ] as const;
          return copies()
            .map((shift) => touch(mark[0] + shift, mark[1], mark[2], mark[3], mark[4]))
            .join('');
        })}
      />
    ))
    .join('');
}

/** Broad soft patches that keep a large surface from looking flat. */
export function dabs(
  x: number,
  y: number,
  width: number,
  height: number,
  colours: string[],
  { count = 10, strength = 0.3, seed = 1 } = {},
) {
  const roll = dice(seed);
  return wrap(
    times(count, (i) => {
      const size = roll(0.14, 0.32) * Math.min(width, 1100);
      return halo(x + roll() * width, y + roll() * height, size, colours[i % colours.length], strength, size * roll(0.25, 0.5));
    }),
  );
}

/** A solid thing: lit from the upper left, violet towards the lower right, with a few marks of the brush. */
export function slab(x: number, y: number, width: number, height: number, colour: string, { round = 8, far = 0 } = {}) {
  const own = tone(colour, far);
  const edge = Math.min(6, height / 6, width / 3);
  const roll = dice(Math.round(x * 3 + y * 7 + width));
  const large = width > 110 && height > 50;
  const marks = (share: number) =>
    times(3, () =>
      touch(
        x + width * roll(0.42, 0.58),
        y + height * (share + roll(-0.12, 0.2)),
        width * roll(0.5, 0.8),
        Math.min(9, height * 0.07),
        roll(-0.03, 0.02),
      ),
    );
  return (
    <>
      <rect x={x} y={y} width={width} height={height} rx={round} fill={wash([lit(own, 0.28), [own, 0.5], shaded(own, 0.26)], 'slant')} />
      {large && (
        <>
          <path d={marks(0.24)} fill={clear(lit(own, 0.6), 0.15)} />
          <path d={marks(0.72)} fill={clear(shaded(own, 0.5), 0.1)} />
        </>
      )}
      {height > 14 && width > 14 && (
        <rect
          x={x + round * 0.6}
          y={y}
          width={Math.max(0, width - round * 1.2)}
          height={edge}
          rx={edge / 2}
          fill={wash([clear(lit(own, 0.85), 0.75), clear(lit(own, 0.5), 0)], 'right')}
        />
      )}
    </>
  );
}

/** Soft slanting shafts of light that come from x, y. */
export const beams = (
  x: number,
  y: number,
  length: number,
  { count = 4, width = 60, colour = light().rim, strength = 0.3, turn = 56, spread = 9 } = {},
) =>
  times(count, (i) => (
    <ellipse
      transform={`translate(${x} ${y}) rotate(${turn + (i - (count - 1) / 2) * spread})`}
      cx={length * 0.5}
      cy={0}
      rx={length * 0.62}
      ry={width * (i % 2 ? 0.6 : 1)}
      fill={fading(colour, strength * (i % 2 ? 0.75 : 1))}
    />
  ));

/** A cone of light from a lamp to the pool it makes on the floor. */
export const spotlight = (x: number, y: number, toX: number, toY: number, radius: number, { colour = '#FFF3C8', strength = 0.34 } = {}) => (
  <>
    {[1, 0.74, 0.5].map((part) => (
      <path
        d={
          `M${x - 14 * part} ${y}h${28 * part}L${toX + radius * part} ${toY}` +
          `A${radius * part} ${radius * part * 0.26} 0 0 1 ${toX - radius * part} ${toY}Z`
        }
        fill={wash([clear(colour, strength * 0.8), clear(colour, strength * 0.3)])}
      />
    ))}
    {halo(toX, toY, radius * 1.5, colour, strength * 1.6, radius * 0.46)}
  </>
);

/** Light dust, fireflies, snow, sparks. */
export function motes(count: number, { colour = light().rim, size = 5, seed = 5, strength = 0.8, from = 0, to = 1100 } = {}) {
  const roll = dice(seed);
  return times(count, () => halo(roll(-150, 900), roll(from, to), size * roll(0.6, 2), colour, strength * roll(0.4, 1)));
}

/** Darkens the corners a little, so that the eye rests where the figures act. */
export const vignette = (strength = 0.27) => {
  const edge = keep(
    <radialGradient cx="0.46" cy="0.46" r="0.72">
      <stop offset="0.55" stop-color={clear('#2A1458', 0)} />
      <stop offset="1" stop-color={clear('#2A1458', strength)} />
    </radialGradient>,
  );
  return <rect x={frame.left} y={frame.top} width={frame.width} height={frame.height} fill={edge} />;
};

/** Fills the whole width from y to y + height. */
export const band = (y: number, height: number, fill: string) => (
  <rect x={frame.left} y={y} width={frame.width} height={height} fill={fill} />
);
