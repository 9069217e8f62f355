/** Sky, land, water and weather. Sizes are in picture units; `far` (0…1) sinks a piece into the haze. */
import { clear, fading, mix, wash } from '../base';
import { band, beams, brushwork, contact, curve, dabs, dice, discs, halo, softDiscs, times, touch } from './brush';
import { frame, light, lit, shaded, tone } from './light';

/** Sky down to the horizon with sun or moon, clouds and, at night, stars. */
export function sky({ horizon = 860, clouds = 4, seed = 1 } = {}) {
  const { sky: colours, sun, dark, rain } = light();
  return (
    <>
      {band(frame.top, horizon - frame.top + 40, wash(colours))}
      {wisps(horizon, seed)}
      {dark && sun.size > 0 && stars(70, horizon - 200)}
      {halo(sun.x, sun.y, 620, sun.colour, dark ? 0.32 : 0.62)}
      {halo(sun.x, sun.y, 230, sun.colour, dark ? 0.5 : 0.85)}
      {sun.size > 0 && <circle cx={sun.x} cy={sun.y} r={sun.size} fill={mix(sun.colour, '#FFFFFF', 0.5)} />}
      {dark && sun.size > 0 && (
        <path
          d={discs([
            [sun.x + 14, sun.y - 12, 11],
            [sun.x - 18, sun.y + 14, 8],
            [sun.x + 12, sun.y + 22, 6],
          ])}
          fill={clear('#D9C9A8', 0.5)}
        />
      )}
      {clouds > 0 && cloudField(clouds, horizon, seed)}
      {rain && [cloud(80, 40, 620, { seed: 4 }), cloud(640, 70, 700, { seed: 7 }), cloud(330, -40, 760, { seed: 9 })]}
    </>
  );
}

/** Thin high veils, so that the sky is never one smooth gradient. */
export function wisps(horizon: number, seed: number) {
  const roll = dice(seed + 20);
  const { sky: colours } = light();
  return times(12, (i) => {
    const [x, y, long] = [roll(frame.left, frame.right), roll(-150, horizon - 120), roll(180, 420)];
    return (
      <ellipse
        transform={`rotate(-7 ${x} ${y})`}
        cx={x}
        cy={y}
        rx={long}
        ry={long * 0.07}
        fill={fading(i % 3 ? lit(colours[2], 0.6) : colours[1], 0.36)}
      />
    );
  });
}

export function stars(count: number, bottom: number, seed = 9) {
  const roll = dice(seed);
  const spots = Array.from({ length: count }, () => [roll(-170, 920), roll(-190, bottom), roll(0.8, 2.6)] as [number, number, number]);
  return (
    <>
      <path d={discs(spots)} fill="#FFFBE8" fill-opacity="0.85" />
      {spots.slice(0, 7).map(([x, y]) => halo(x, y, 16, '#DCE6FF', 0.8))}
    </>
  );
}

function cloudField(count: number, horizon: number, seed: number) {
  const roll = dice(seed + 40);
  return times(count, (i) => {
    const depth = i / count;
    const x = ((i * 430 + seed * 170) % 1000) - 100;
    return cloud(x + roll(-50, 50), 130 + depth * (horizon - 420) + roll(-30, 30), 330 - depth * 160, {
      seed: seed + i,
      opacity: 0.95 - depth * 0.35,
    });
  });
}

/** A heap of light: warm where the sun meets it, taking the sky's colour below. */
export function cloud(x: number, y: number, width: number, { seed = 1, opacity = 0.95 } = {}) {
  const roll = dice(seed);
  const { sky: colours, dark, sun } = light();
  const under = colours[colours.length - 2];
  const top = dark ? mix(under, sun.colour, 0.32) : mix('#FFFFFF', sun.colour, 0.5);
  const heap = Array.from({ length: 11 }, (_, i): [number, number, number] => {
    const along = 0.08 + i * 0.084;
    const swell = Math.sin(along * Math.PI);
    return [x + (along - 0.5) * width, y - swell * width * roll(0.04, 0.17), width * (0.03 + 0.12 * swell * roll(0.75, 1.2))];
  });
  const crown = heap.map(([cx, cy, r]): [number, number, number] => [cx - r * 0.16, cy - r * 0.2, r * 0.72]);
  const body = wash([top, mix(top, under, 0.6), [clear(under, 0.3), 0.86], clear(under, 0)]);
  const shine = wash([clear('#FFFFFF', dark ? 0.14 : 0.8), [clear('#FFFFFF', 0), 0.7], clear('#FFFFFF', 0)]);
  return softDiscs(heap, body, { strength: opacity, blur: 0.24 }) + softDiscs(crown, shine, { strength: opacity, blur: 0.4 });
}

/** A wavy line across the picture; its ends meet, so that it can scroll. */
function skyLine(y: number, wave: number, step: number, seed: number) {
  const roll = dice(seed);
  const count = Math.round(frame.width / step);
  const heights = Array.from({ length: count }, () => y + roll(-wave, wave));
  return curve(
    Array.from({ length: count + 5 }, (_, i) => [frame.left + ((i - 2) * frame.width) / count, heights[(i - 2 + count) % count]]),
  );
}

/** Rolling land across the whole width, brightest along its back, misty at its foot. */
export function hill(y: number, rise: number, colour: string, { far = 0, seed = 1, step = 150, foot = 330 } = {}) {
  const own = tone(colour, far);
  return (
    <path
      d={`${skyLine(y - rise / 2, rise / 2, step, seed)}V${y + foot}H${frame.left - 2 * step}Z`}
      fill={wash([lit(own, 0.42), [own, 0.3], mix(own, light().haze, Math.min(0.75, far + 0.12))])}
    />
  );
}

/** Peaks with a sunny left and a violet right face; `snow` whitens the tops. */
export function mountains(y: number, height: number, colour: string, { far = 0.4, seed = 1, count = 5, snow = false } = {}) {
  const roll = dice(seed);
  const own = tone(colour, far);
  const path = (points: number[][]) => `M${points.map(([px, py]) => `${px.toFixed(1)} ${py.toFixed(1)}`).join('L')}Z`;
  return times(count, (i) => {
    const x = frame.left + ((i + 0.5) / count) * frame.width + roll(-50, 50);
    const tall = height * roll(0.62, 1);
    const wide = tall * roll(0.8, 1.05);
    const top = y - tall;
    /** A broken line from the peak down; side -1 is the left edge, 1 the right, 0 the ridge between the faces. */
    const slope = (side: number) =>
      [0.14, 0.3, 0.46, 0.64, 0.82, 1].map((down, step) => [
        x + side * wide * down + roll(-0.085, 0.085) * wide * (side ? 1 : 1.3) * (step < 5 ? 1 : 0),
        top + tall * (down + (step < 5 ? roll(-0.03, 0.03) : 0)),
      ]);
    const [left, ridge, right] = [slope(-1), slope(0), slope(1)];
    const peak = [x, top];
    const zigzag = (from: number[], to: number[]) =>
      [0.2, 0.4, 0.6, 0.8].map((part, step) => [
        from[0] + (to[0] - from[0]) * part,
        from[1] + (to[1] - from[1]) * part + (step % 2 ? -0.05 : 0.07) * tall,
      ]);
    const scratches = (side: number, from: number) =>
      times(9, () => {
        const down = roll(from, 0.8);
        return touch(
          x + side * wide * down * roll(0.2, 0.75),
          top + tall * down,
          tall * roll(0.1, 0.24),
          tall * 0.016,
          side * 0.95 + roll(-0.15, 0.15),
        );
      });
    return (
      <>
        <path d={path([peak, ...right, ...left.slice().reverse()])} fill={wash([lit(own, 0.45), own, mix(own, light().haze, 0.72)])} />
        <path
          d={path([peak, ...right, ...ridge.slice().reverse()])}
          fill={wash([clear(shaded(own, 0.5), 0.8), clear(shaded(own, 0.3), 0.5), clear(light().haze, 0)])}
        />
        <path d={scratches(-1, 0.3)} fill={clear(lit(own, 0.7), 0.35)} />
        <path d={scratches(1, 0.3)} fill={clear(shaded(own, 0.6), 0.22)} />
        {snow && (
          <>
            <path d={path([peak, ridge[0], ridge[1], ...zigzag(ridge[1], left[1]), left[1], left[0]])} fill={tone('#FFFFFF', far * 0.3)} />
            <path
              d={path([peak, right[0], right[1], ...zigzag(right[1], ridge[1]), ridge[1], ridge[0]])}
              fill={shaded(tone('#E6ECFF', far * 0.5), 0.16)}
            />
          </>
        )}
      </>
    );
  });
}

/** The ground that figures stand on: bright at the horizon, calm in the middle, deeper in front. */
export function ground(y: number, colour: string, { seed = 3, wave = 14 } = {}) {
  const own = tone(colour);
  return (
    <>
      <path
        d={`${skyLine(y, wave, 200, seed)}V${frame.bottom}H${frame.left - 500}Z`}
        fill={wash([lit(own, 0.6), [lit(own, 0.22), 0.14], [own, 0.42], shaded(own, 0.5)])}
      />
      {dabs(frame.left, y + 60, frame.width, 600, [lit(own, 0.6), shaded(own, 0.35)], { count: 14, strength: 0.34, seed })}
      {brushwork(frame.left, y + 34, frame.width, 660, [lit(own, 0.65), shaded(own, 0.35), lit(own, 0.35)], { seed, count: 20 })}
    </>
  );
}

/** Boulders in three faces: lit, own colour, shaded. */
export function rock(x: number, y: number, width: number, { colour = '#9C93A8', far = 0, tall = 0.62 } = {}) {
  const own = tone(colour, far);
  const face = (points: number[][]) =>
    `M${points.map(([px, py]) => `${(x + px * width).toFixed(1)} ${(y - py * width * tall).toFixed(1)}`).join('L')}Z`;
  const round = (fill: string) => ({ fill, stroke: fill, 'stroke-width': width * 0.05, 'stroke-linejoin': 'round' });
  return (
    <>
      {contact(x + width * 0.05, y + 2, width * 0.66)}
      <path
        d={face([
          [-0.48, 0],
          [-0.47, 0.36],
          [-0.27, 0.78],
          [0.06, 0.96],
          [0.34, 0.72],
          [0.48, 0.3],
          [0.47, 0],
        ])}
        {...round(own)}
      />
      <path
        d={face([
          [0.06, 0.96],
          [0.34, 0.72],
          [0.48, 0.3],
          [0.47, 0],
          [0.16, 0],
          [0.2, 0.44],
        ])}
        {...round(shaded(own, 0.34))}
      />
      <path
        d={face([
          [-0.47, 0.36],
          [-0.27, 0.78],
          [0.06, 0.96],
          [0.02, 0.66],
          [-0.24, 0.48],
        ])}
        {...round(lit(own, 0.46))}
      />
      <path
        d={
          touch(x - width * 0.2, y - width * tall * 0.22, width * 0.34, width * 0.05, 0.1) +
          touch(x + width * 0.02, y - width * tall * 0.36, width * 0.2, width * 0.03, 0.5)
        }
        fill={clear(shaded(own, 0.5), 0.3)}
      />
    </>
  );
}

/** Water with the sky in it, glints, and a path of light under the sun. */
export function water(y: number, height: number, colour = '#2FA6D6', { seed = 2, path = true } = {}) {
  const roll = dice(seed);
  const own = tone(colour);
  const { sun } = light();
  const glint = (count: number, near: number, spread: number) =>
    Array.from({ length: count }, () => {
      const depth = roll();
      const long = 14 + depth * 90 * roll(0.4, 1);
      return `M${near + roll(-spread, spread) * (0.35 + depth)} ${y + 8 + depth * depth * height * 0.9}q${long / 2} ${-3 - depth * 5} ${long} 0q${-long / 2} ${3 + depth * 5} ${-long} 0Z`;
    }).join('');
  return (
    <>
      {band(y, height, wash([mix(own, light().sky[light().sky.length - 1], 0.6), [own, 0.35], shaded(own, 0.35)]))}
      {path && halo(sun.x + 40, y + height * 0.2, 260, sun.colour, 0.7, height * 0.6)}
      <path d={glint(44, 330, 560)} fill={clear(lit(own, 0.6), 0.5)} />
      {path && <path d={glint(26, sun.x + 10, 110)} fill={clear(mix(sun.colour, '#FFFFFF', 0.4), 0.85)} />}
    </>
  );
}

/** What the air is full of: beams of sun or moon, or rain. Paint it last. */
export function air(strength = 0.3) {
  const { dark, rain } = light();
  if (!rain) return beams(-60, -160, 1500, { count: 5, width: 58, strength: dark ? strength * 0.45 : strength });
  const roll = dice(31);
  const drops = (count: number, length: number) =>
    times(count, () => touch(roll(frame.left, frame.right), roll(frame.top, 1250), length * roll(0.7, 1.3), length * 0.03, 1.78));
  return (
    <>
      <path d={drops(90, 46)} fill="#DCE9FF" fill-opacity={0.3} />
      <path d={drops(34, 90)} fill="#F2F7FF" fill-opacity={0.42} />
    </>
  );
}
