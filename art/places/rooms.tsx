/** The shell of a room: walls, floor, windows with their light, curtains, lamps. */
import { clear, fading, mix, wash } from '../base';
import { band, beams, brushwork, dabs, dice, discs, halo, slab, times } from './brush';
import { frame, light, lit, shaded, shine, tone } from './light';

export type Floor = 'wood' | 'tiles' | 'carpet' | 'stone';

export type Wall = 'plain' | 'stripes' | 'panels' | 'tiles' | 'bricks' | 'dots';

/** Wall and floor with the light falling in from the upper left. */
export function room({
  wall = '#8ED3C7',
  pattern = 'plain' as Wall,
  floor = 'wood' as Floor,
  floorColour = '',
  horizon = 800,
  skirting = '#FFF3DC',
} = {}) {
  const own = tone(wall);
  return (
    <>
      {band(frame.top, horizon - frame.top, wash([lit(own, 0.3), [own, 0.45], shaded(own, 0.3)], 'slant'))}
      {wallPattern(pattern, own, horizon)}
      {dabs(-150, -100, 1000, horizon, [lit(own, 0.6), shaded(own, 0.25)], { count: 8, strength: 0.3 })}
      {brushwork(-170, -190, 1080, horizon + 100, [lit(own, 0.6), shaded(own, 0.35)], {
        count: 9,
        length: 380,
        thick: 30,
        turn: -0.5,
        strength: 0.07,
      })}
      {band(frame.top, 260, wash([clear(shaded(own, 0.8), 0.5), clear(shaded(own, 0.8), 0)]))}
      {band(horizon - 150, 150, wash([clear(shaded(own, 0.6), 0), clear(shaded(own, 0.6), 0.34)]))}
      {flooring(floor, horizon, floorColour)}
      {skirting && slab(frame.left, horizon - 26, frame.width, 30, skirting, { round: 0 })}
      {band(horizon + 4, 34, wash([clear('#2C1A5C', 0.4), clear('#2C1A5C', 0)]))}
    </>
  );
}

function wallPattern(pattern: Wall, own: string, horizon: number) {
  const pale = clear(lit(own, 0.8), 0.26);
  const deep = clear(shaded(own, 0.5), 0.2);
  if (pattern === 'stripes')
    return times(13, (i) => <rect x={frame.left + 20 + i * 88} y={frame.top} width={40} height={horizon - frame.top} fill={pale} />);
  if (pattern === 'dots')
    return (
      <path
        fill={pale}
        d={discs(
          Array.from({ length: 150 }, (_, i) => [
            frame.left + 45 + (i % 10) * 112 + (Math.floor(i / 10) % 2) * 56,
            frame.top + 30 + Math.floor(i / 10) * 72,
            10,
          ]),
        )}
      />
    );
  if (pattern === 'panels')
    return (
      <>
        {slab(frame.left, horizon - 290, frame.width, 18, mix(own, '#FFFFFF', 0.3), { round: 0 })}
        {times(7, (i) => (
          <>
            <rect x={frame.left + 22 + i * 158} y={horizon - 246} width={122} height={196} rx={6} fill={deep} />
            <rect
              x={frame.left + 27 + i * 158}
              y={horizon - 240}
              width={117}
              height={190}
              rx={5}
              fill={wash([mix(own, '#FFFFFF', 0.12), lit(own, 0.4)], 'slant')}
            />
          </>
        ))}
      </>
    );
  if (pattern === 'tiles')
    return (
      <path
        stroke={pale}
        stroke-width={4}
        fill="none"
        d={
          times(14, (i) => `M${frame.left + i * 82} ${frame.top}V${horizon}`) +
          times(13, (i) => `M${frame.left} ${horizon - i * 82}H${frame.right}`)
        }
      />
    );
  if (pattern === 'bricks') return bricks(own, horizon);
  return '';
}

function bricks(own: string, horizon: number) {
  const roll = dice(8);
  return times(3, (layer) => (
    <path
      fill={clear([lit(own, 0.5), shaded(own, 0.5), shaded(own, 0.25)][layer], 0.3)}
      d={times(60, () => {
        const row = Math.floor(roll(0, 22));
        const column = Math.floor(roll(0, 11));
        return `M${frame.left + column * 104 + (row % 2) * 52 - 40} ${horizon - 42 - row * 46}h96q4 0 4 4v34q0 4 -4 4h-96q-4 0 -4 -4v-34q0 -4 4 -4Z`;
      })}
    />
  ));
}

const floorColours: Record<Floor, string> = { wood: '#D9965B', tiles: '#E9DCD2', carpet: '#C7789A', stone: '#9A93B0' };

/** Keeps what of a polygon lies right (1) or left (-1) of an edge. */
function cutSide(points: [number, number][], edge: number, side: number): [number, number][] {
  const inside = ([x]: [number, number]) => (x - edge) * side >= 0;
  return points.flatMap((end, i) => {
    const start = points[(i + points.length - 1) % points.length];
    const share = (edge - start[0]) / (end[0] - start[0]);
    const crossing: [number, number][] = inside(start) === inside(end) ? [] : [[edge, start[1] + share * (end[1] - start[1])]];
    return inside(end) ? [...crossing, end] : crossing;
  });
}

/** Boards and tiles run towards one vanishing point. */
function flooring(kind: Floor, horizon: number, colour = '') {
  const own = tone(colour || floorColours[kind]);
  const eye = horizon - 520;
  const across = (x: number, y: number) => 375 + x * ((y - eye) / (horizon - eye));
  const low = frame.bottom;
  const roll = dice(6);
  const quad = (x1: number, x2: number, y1: number, y2: number) => {
    const corners: [number, number][] = [
      [across(x1, y1), y1],
      [across(x2, y1), y1],
      [across(x2, y2), y2],
      [across(x1, y2), y2],
    ];
    const seen = cutSide(cutSide(corners, frame.left, 1), frame.right, -1);
    return seen.length ? `M${seen.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z` : '';
  };
  const rows = [0, 34, 80, 142, 226, 340, 494, 734].map((deep) => horizon + deep);
  const marks = { light: '', deep: '' };
  if (kind === 'wood')
    for (let x = -560; x < 560; x += 46) {
      const mood = (Math.round(x / 46 + 20) * 5) % 7;
      if (mood > 2) marks[mood > 4 ? 'light' : 'deep'] += quad(x, x + 45, horizon, low);
      marks.deep += quad(x - 1, x + 1, horizon, low);
      for (const y of rows.slice(1, -1)) if (roll() < 0.3) marks.deep += quad(x, x + 45, y, y + 3);
    }
  if (kind === 'tiles' || kind === 'stone')
    rows.slice(0, -1).forEach((y, row) => {
      for (let i = -6; i < 6; i++) {
        if (kind === 'tiles' ? (i + row) % 2 : roll() < 0.45)
          marks[kind === 'tiles' || roll() < 0.5 ? 'deep' : 'light'] += quad(i * 94 + 2, i * 94 + 92, y + 1, rows[row + 1] - 2);
      }
    });
  return (
    <>
      {band(horizon, low - horizon, wash([lit(own, 0.3), [own, 0.3], shaded(own, 0.42)]))}
      <path d={marks.deep} fill={clear(shaded(own, 0.5), kind === 'tiles' ? 0.26 : 0.15)} />
      <path d={marks.light} fill={clear(lit(own, 0.6), 0.15)} />
      {brushwork(frame.left, horizon + 20, frame.width, 680, [lit(own, 0.7), shaded(own, 0.4)], {
        count: 12,
        length: 300,
        strength: 0.075,
        seed: parseInt(own.slice(1), 16) % 97,
      })}
      {halo(300, horizon + 190, 480, lit(own, 0.9), 0.42, 150)}
    </>
  );
}

/** The world behind a pane; it stays inside its box, with a rounded top if wished. */
export function outlook(x: number, y: number, width: number, height: number, round = 0) {
  const { sky, sun, dark, haze } = light();
  const near = dark ? '#27336F' : mix('#6DBB6A', haze, 0.35);
  const stars = Array.from({ length: 14 }, (_, i): [number, number, number] => [
    8 + ((i * 67) % (width - 16)),
    8 + ((i * 41) % (height * 0.6)),
    1 + (i % 3) * 0.7,
  ]);
  return (
    <g transform={`translate(${x} ${y})`}>
      <path d={arch(0, 0, width, height, round)} fill={wash(sky)} />
      {dark && <path d={discs(stars)} fill="#FFFBE8" />}
      <path d={arch(0, 0, width, height, round)} fill={fading(sun.colour, 0.8, { x: 0.3, y: 0.3, radius: 0.7 })} />
      {dark && sun.size > 0 && <circle cx={width * 0.3} cy={height * 0.28} r={width * 0.09} fill="#FFFBE6" />}
      <path
        d={`M0 ${height * 0.78}Q${width * 0.3} ${height * 0.62} ${width * 0.6} ${height * 0.76}T${width} ${height * 0.7}V${height}H0Z`}
        fill={mix(near, haze, 0.5)}
      />
      <path d={`M0 ${height * 0.88}Q${width * 0.4} ${height * 0.76} ${width} ${height * 0.9}V${height}H0Z`} fill={near} />
    </g>
  );
}

/** A window, its halo on the wall and, if wished, its curtains. `sunfall` adds the light in the room. */
export function pane(
  x: number,
  y: number,
  width: number,
  height: number,
  { frame: colour = '#FFF7E6', curtain = '', bars = 1, round = 8 } = {},
) {
  const { rim, dark } = light();
  return (
    <>
      {halo(x + width / 2, y + height / 2, width * 1.25, rim, dark ? 0.25 : 0.65, height * 1.05)}
      {outlook(x, y, width, height, round)}
      <path
        d={`M${x} ${y + height * 0.62}L${x + width * 0.62} ${y + round * 0.2}H${x + width * 0.82}L${x} ${y + height * 0.84}Z`}
        fill={clear('#FFFFFF', 0.2)}
      />
      {times(bars, (i) => slab(x + (width * (i + 1)) / (bars + 1) - 6, y, 12, height, colour, { round: 2 }))}
      {slab(x, y + height * 0.4, width, 11, colour, { round: 2 })}
      <path
        fill-rule="evenodd"
        d={arch(x - 16, y - 16, width + 32, height + 32, round + 12) + arch(x, y, width, height, round)}
        fill={wash([lit(tone(colour), 0.5), tone(colour), shaded(tone(colour), 0.22)], 'slant')}
      />
      {slab(x - 30, y + height + 12, width + 60, 22, colour, { round: 6 })}
      {curtain && (
        <>
          {drape(x - 66, y - 40, 92, height + 100, curtain)}
          {drape(x + width - 26, y - 40, 92, height + 100, curtain)}
          {slab(x - 90, y - 50, width + 180, 14, '#B98150', { round: 7 })}
        </>
      )}
    </>
  );
}

/** A box with rounded upper corners; a large `round` makes it an arch. */
function arch(x: number, y: number, width: number, height: number, round: number) {
  const r = Math.min(width / 2, round);
  return `M${x} ${y + height}V${y + r}a${r} ${r} 0 0 1 ${r} ${-r}H${x + width - r}a${r} ${r} 0 0 1 ${r} ${r}V${y + height}Z`;
}

/** Light from a window at x, y crossing the room to a bright patch on the floor. Paint it after the furniture. */
export function sunfall(x: number, y: number, { width = 200, patch = 940, strength = light().dark ? 0.35 : 1 } = {}) {
  const { rim } = light();
  const reach = patch - y;
  const foot = x + reach * 0.42;
  // Drawn four times, a little smaller each time, for a soft edge.
  const panes = (edge: number) =>
    [0, 1]
      .map(
        (i) =>
          `M${foot + i * width * 0.56 - edge * 1.2} ${patch - edge}h${width * 0.48 + edge * 2}l${width * 0.26} ${88 + edge * 2}` +
          `h${-width * 0.54 - edge * 2}Z`,
      )
      .join('');
  return (
    <>
      {beams(x, y, reach * 1.35, { count: 3, width: width * 0.3, strength: 0.34 * strength, turn: 62, spread: 10 })}
      {[9, 6, 3, 0].map((edge) => (
        <path d={panes(edge)} fill={clear(rim, 0.13 * strength)} />
      ))}
      {halo(foot + width * 0.7, patch + 46, width * 1.3, rim, 0.4 * strength, 90)}
    </>
  );
}

/** Hanging cloth with soft folds. */
export function drape(
  x: number,
  y: number,
  width: number,
  height: number,
  colour: string,
  { folds = Math.max(2, Math.round(width / 30)) } = {},
) {
  const own = tone(colour);
  const step = width / folds;
  const hem = times(folds, () => `q${-step / 2} 14 ${-step} 0`);
  return (
    <>
      <path d={`M${x} ${y}h${width}v${height}${hem}Z`} fill={wash([own, lit(own, 0.15), shaded(own, 0.2)])} />
      {times(folds, (i) => (
        <rect
          x={x + i * step}
          y={y}
          width={step}
          height={height + 3}
          fill={wash([clear(lit(own, 0.6), 0.5), clear(own, 0), clear(shaded(own, 0.5), 0.55)], 'right')}
        />
      ))}
    </>
  );
}

/** A lamp on a cord; it burns after dark, or always with `on`. */
export function hangingLamp(x: number, y: number, { colour = '#FF9F5A', size = 60, on = light().dark ?? false } = {}) {
  const own = tone(colour);
  return (
    <>
      <path d={`M${x} ${frame.top}V${y - size * 0.6}`} stroke={shaded(own, 0.6)} stroke-width={5} />
      {on && (
        <>
          {shine(x, y + size * 3, size * 10, '#FFC060', 0.9)}
          {halo(x, y + size * 0.4, size * 5, '#FFD58A', 0.5)}
          {shine(x, y + 800, 460, '#FFC060', 0.7, 190)}
        </>
      )}
      <path
        d={`M${x - size} ${y + size * 0.2}Q${x - size * 0.8} ${y - size * 0.7} ${x} ${y - size * 0.7}T${x + size} ${y + size * 0.2}Z`}
        fill={wash([lit(own, 0.5), own, shaded(own, 0.35)], 'right')}
      />
      <ellipse cx={x} cy={y + size * 0.2} rx={size} ry={size * 0.16} fill={on ? '#FFF3C0' : shaded(own, 0.3)} />
      {on && halo(x, y + size * 0.25, size * 1.5, '#FFF0B0', 0.9)}
    </>
  );
}
