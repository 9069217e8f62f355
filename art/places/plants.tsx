/** What grows: foliage in touches of the brush, trees, woods, grass. `far` (0…1) sinks a piece into the haze. */
import { clear, mix, wash } from '../base';
import { band, contact, dice, discs, times, touch } from './brush';
import { frame, light, lit, shaded, tone, wrap } from './light';

/**
 * Foliage over round clumps [x, y, radius]: every leaf is one touch of the brush,
 * sorted into five tones by how much its side of the clump sees the light.
 */
export function foliage(clumps: [number, number, number][], colour: string, { far = 0, seed = 1, leaf = 0.3, density = 46 } = {}) {
  const roll = dice(seed + 5);
  const own = tone(colour, far);
  const depth = 1 - far * 0.55;
  const tones = [shaded(own, 0.5 * depth), shaded(own, 0.24 * depth), own, lit(own, 0.32 * depth), lit(own, 0.62 * depth)];
  const paths = tones.map(() => '');
  for (const [x, y, r] of clumps) {
    for (let i = 0; i < density; i++) {
      const turn = roll(0, Math.PI * 2);
      const out = Math.sqrt(roll()) * 1.04;
      const [dx, dy] = [Math.cos(turn) * out, Math.sin(turn) * out];
      const sees = 0.46 - dx * 0.3 - dy * 0.46 + roll(-0.17, 0.17);
      const level = Math.max(0, Math.min(4, Math.floor(sees * 5)));
      const size = r * leaf * (level === 4 ? 0.75 : 1.15) * roll(0.7, 1.3);
      paths[level] += touch(x + dx * r, y + dy * r, size * 1.5, size * 0.62, turn + roll(0.6, 1.7));
    }
  }
  const body = clumps.map(([x, y, r]): [number, number, number] => [x, y, r * 0.93]);
  return (
    <>
      <path d={discs(body)} fill={wash([tones[2], tones[1], tones[0]])} />
      {paths.map((path, i) => (
        <path d={path} fill={tones[i]} />
      ))}
    </>
  );
}

/** One crown or bush of foliage, width × height around its middle. */
export function leaves(x: number, y: number, width: number, height: number, colour: string, { far = 0, seed = 1 } = {}) {
  const roll = dice(seed);
  const clumps = Array.from({ length: 9 }, (_, i): [number, number, number] => {
    const turn = (i / 8) * Math.PI * 2 + roll(-0.25, 0.25) + Math.PI / 2;
    const out = i === 8 ? 0.1 : 0.58;
    return [x + Math.cos(turn) * out * width * 0.5, y + Math.sin(turn) * out * height * 0.5, Math.sqrt(width * height) * roll(0.2, 0.27)];
  });
  // Lower clumps first, so that the sunlit ones above overlap them.
  return foliage(
    clumps.sort((a, b) => b[1] - a[1]),
    colour,
    { far, seed },
  );
}

/** A tree standing at x, y. */
export function tree(
  x: number,
  y: number,
  height: number,
  { kind = 'round' as 'round' | 'pine' | 'palm' | 'bare', colour = '#4FB04A', far = 0, seed = 1, snow = false } = {},
) {
  const bark = tone('#8A5A44', far);
  const thick = height * 0.055;
  const trunk = (
    <path
      d={
        `M${x - thick * 1.5} ${y}Q${x - thick * 0.6} ${y - height * 0.2} ${x - thick * 0.6} ${y - height * 0.62}H${x + thick * 0.6}` +
        `Q${x + thick * 0.6} ${y - height * 0.2} ${x + thick * 1.6} ${y}` +
        `Q${x + thick * 0.8} ${y + thick * 0.2} ${x + thick * 0.3} ${y + thick * 0.7}` +
        `Q${x - thick * 0.4} ${y + thick * 0.1} ${x - thick * 1.5} ${y}Z`
      }
      fill={wash([lit(bark, 0.35), bark, shaded(bark, 0.45)], 'right')}
    />
  );
  if (kind === 'round')
    return (
      <>
        {contact(x + height * 0.08, y, height * 0.42)}
        {trunk}
        {leaves(x, y - height * 0.66, height * 0.74, height * 0.66, colour, { far, seed })}
      </>
    );
  if (kind === 'pine')
    return (
      <>
        {contact(x + height * 0.06, y, height * 0.26)}
        {trunk}
        {pineTiers(x, y, height, tone(colour, far), snow)}
      </>
    );
  if (kind === 'palm') return palm(x, y, height, tone(colour, far), bark);
  return (
    <>
      {contact(x, y, height * 0.2)}
      {branches(x, y, height, bark, seed)}
    </>
  );
}

function pineTiers(x: number, y: number, height: number, own: string, snow: boolean) {
  return times(5, (i) => {
    const low = y - height * (0.1 + i * 0.17);
    const wide = height * (0.29 - i * 0.047);
    const top = low - height * 0.3;
    const skirt = `Q${x + wide * 0.7} ${low + 10} ${x + wide * 0.45} ${low - 4}Q${x + wide * 0.2} ${low + 16} ${x} ${low}Q${x - wide * 0.25} ${low + 16} ${x - wide * 0.5} ${low - 4}Q${x - wide * 0.75} ${low + 10} ${x - wide} ${low - 8}`;
    return (
      <>
        <path
          d={
            `M${x} ${top}Q${x + wide * 0.35} ${low - height * 0.1} ${x + wide} ${low - 8}${skirt}` +
            `Q${x - wide * 0.35} ${low - height * 0.1} ${x} ${top}Z`
          }
          fill={wash([lit(own, 0.24), own, shaded(own, 0.46)])}
        />
        <path
          d={
            `M${x} ${top}Q${x - wide * 0.35} ${low - height * 0.1} ${x - wide} ${low - 8}` +
            `Q${x - wide * 0.3} ${low - height * 0.07} ${x - wide * 0.08} ${low - height * 0.12}Z`
          }
          fill={snow ? tone('#FFFFFF') : clear(lit(own, 0.6), 0.55)}
        />
      </>
    );
  });
}

function palm(x: number, y: number, height: number, own: string, bark: string) {
  const topX = x + height * 0.16;
  const topY = y - height * 0.8;
  // A rib that bends down under its own weight, hung with narrow leaflets.
  const frond = (turn: number, length: number, fill: string) => (
    <path
      fill={fill}
      d={times(17, (i) => {
        const along = (i + 1) / 17;
        const [px, py] = [Math.cos(turn) * length * along, Math.sin(turn) * length * along + length * 0.42 * along * along];
        const hang = length * 0.34 * Math.sin(Math.PI * (0.2 + along * 0.72));
        const side = Math.sign(Math.cos(turn)) || 1;
        return (
          touch(topX + px, topY + py, length * 0.16, 5, Math.atan2(Math.sin(turn) + 0.84 * along, Math.cos(turn))) +
          touch(topX + px + side * hang * 0.2, topY + py + hang * 0.42, hang, length * 0.042, 1.57 - side * 0.5) +
          touch(topX + px + side * hang * 0.3, topY + py - hang * 0.1, hang * 0.8, length * 0.036, side > 0 ? -0.35 + along : 3.5 - along)
        );
      })}
    />
  );
  return (
    <>
      {contact(x + 10, y, height * 0.2)}
      <path
        d={
          `M${x - 15} ${y}Q${x - 8} ${y - height * 0.45} ${topX - 7} ${topY}H${topX + 8}Q${x + 18} ${y - height * 0.4} ${x + 17} ${y}` +
          `Q${x + 1} ${y + 10} ${x - 15} ${y}Z`
        }
        fill={wash([lit(bark, 0.5), bark, shaded(bark, 0.4)], 'right')}
      />
      <path
        fill={clear(shaded(bark, 0.6), 0.4)}
        d={times(10, (i) => {
          const up = (i + 0.6) / 11;
          return touch(x + 10 * up * (1 - up) + (topX - x) * up * up, y - height * 0.8 * up, 27 - 12 * up, 3, 0.12);
        })}
      />
      {[-2.1, -0.9, 0.35, 2.8].map((turn) => frond(turn, height * 0.44, wash([own, shaded(own, 0.45)])))}
      {[-2.7, -1.5, -0.35, 3.3].map((turn) => frond(turn, height * 0.48, wash([lit(own, 0.5), own, shaded(own, 0.2)])))}
      <path
        d={discs([
          [topX - 9, topY + 8, 11],
          [topX + 10, topY + 10, 11],
        ])}
        fill={shaded(bark, 0.2)}
      />
    </>
  );
}

function branches(x: number, y: number, height: number, bark: string, seed: number) {
  const roll = dice(seed);
  const grow = (fromX: number, fromY: number, turn: number, length: number, thick: number): string => {
    const toX = fromX + Math.cos(turn) * length;
    const toY = fromY + Math.sin(turn) * length;
    const limb = (
      <path
        d={`M${fromX} ${fromY}Q${(fromX + toX) / 2 + roll(-9, 9)} ${(fromY + toY) / 2} ${toX} ${toY}`}
        stroke={bark}
        stroke-width={thick}
        stroke-linecap="round"
        fill="none"
      />
    );
    return thick < 3
      ? limb
      : limb +
          grow(toX, toY, turn - roll(0.25, 0.65), length * 0.72, thick * 0.62) +
          grow(toX, toY, turn + roll(0.25, 0.65), length * 0.7, thick * 0.6);
  };
  const foot = height * 0.075;
  return (
    (
      <path
        d={
          `M${x - foot * 1.3} ${y + 4}Q${x - foot * 0.4} ${y - foot} ${x - foot * 0.45} ${y - foot * 2.4}H${x + foot * 0.45}` +
          `Q${x + foot * 0.4} ${y - foot} ${x + foot * 1.5} ${y + 6}Q${x + foot * 0.4} ${y - foot * 0.2} ${x} ${y + 9}` +
          `Q${x - foot * 0.4} ${y - foot * 0.2} ${x - foot * 1.3} ${y + 4}Z`
        }
        fill={bark}
      />
    ) + grow(x, y - foot, -Math.PI / 2 + roll(-0.1, 0.1), height * 0.34, height * 0.07)
  );
}

/** A wood seen from afar: crowns side by side. */
export function woods(y: number, height: number, colour: string, { far = 0.4, seed = 1 } = {}) {
  const roll = dice(seed);
  const own = tone(colour, far);
  const crowns = Array.from({ length: Math.round(frame.width / 48) }, (_, i): [number, number, number] => [
    frame.left + i * 48 + roll(-14, 14),
    y - height * roll(0.4, 0.75),
    height * roll(0.3, 0.46),
  ]);
  return (
    <>
      {band(y - height * 0.5, height * 0.5 + 60, wash([shaded(own, 0.2), mix(own, light().haze, 0.6)]))}
      {wrap(foliage(crowns, colour, { far, seed, density: 44, leaf: 0.25 }))}
      {band(y - height * 0.45, height * 0.45 + 60, wash([clear(light().haze, 0), clear(light().haze, 0.75)]))}
    </>
  );
}

/** Tufts and flowers over a meadow that begins at y; fewer and paler where figures act. */
export function grass(y: number, colour: string, { count = 64, seed = 4, flowers = ['#FFFFFF', '#FFE27A'] } = {}) {
  const roll = dice(seed);
  const own = tone(colour);
  const paths = { deep: '', pale: '', calm: '' };
  const blossoms = flowers.map(() => '');
  for (let i = 0; i < count; i++) {
    const depth = roll() ** 0.7;
    const [x, base, tall] = [roll(frame.left, frame.right), y + 20 + depth * (1380 - y), 9 + depth * depth * 40];
    const calm = Math.abs(x - 375) < 290 && base < 1190;
    if (calm && roll() < 0.6) continue;
    const tuft = (size: number) =>
      [-0.5, -0.22, 0.1, 0.4]
        .map((lean) => touch(x + lean * tall * 0.7, base - size * 0.4, size * roll(0.8, 1.2), size * 0.13, -1.57 + lean))
        .join('');
    paths[calm ? 'calm' : 'deep'] += tuft(tall);
    if (!calm) paths.pale += tuft(tall * 0.8);
    if (!calm && flowers.length && roll() < 0.5)
      blossoms[i % flowers.length] += discs([0, 1, 2].map(() => [x + roll(-tall, tall), base - tall * roll(0.2, 1.1), 2 + depth * 4.5]));
  }
  return (
    <>
      <path d={paths.calm} fill={clear(shaded(own, 0.3), 0.4)} />
      <path d={paths.deep} fill={shaded(own, 0.3)} />
      <path d={paths.pale} fill={lit(own, 0.3)} />
      {blossoms.map((path, i) => (
        <path d={path} fill={lit(tone(flowers[i]), 0.15)} />
      ))}
    </>
  );
}

export const bush = (x: number, y: number, width: number, { colour = '#4DA84C', far = 0, seed = 1 } = {}) => (
  <>
    {contact(x, y, width * 0.55)}
    {leaves(x, y - width * 0.22, width, width * 0.5, colour, { far, seed })}
  </>
);

/** Dark bushes at the lower corners, nearer than the figures: depth. */
export const nearLeaves = (colour = '#2F8A55', seed = 2) =>
  [-50, 805].map((x, i) => leaves(x, 1400, 350, 270, shaded(colour, 0.25), { seed: seed + i })).join('');
