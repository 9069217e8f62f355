/** The stage behind the screens, its audience, and what falls and shines for winners. */
import { clear, colours, fill, inked, keep, mix, shade, stroke, wash } from '../base';

/** Cloth in regular folds, `step` units wide. */
const folds = (dark: string, light: string, step: number) =>
  keep(
    <linearGradient gradientUnits="userSpaceOnUse" x1="0" y1="0" x2={step} y2="0" spreadMethod="repeat">
      <stop offset="0" stop-color={dark} />
      <stop offset=".45" stop-color={light} />
      <stop offset=".6" stop-color={light} />
      <stop offset="1" stop-color={dark} />
    </linearGradient>,
  );

interface Stage {
  width?: number;
  height?: number;
  /** Where the boards begin. */
  floor?: number;
  /** Where the light falls. */
  light?: number;
  /** For sad evenings. */
  dim?: boolean;
}

const cloth = (dim: boolean) => (dim ? ['#3B2266', '#6B3C93'] : ['#8C1444', '#D8344F']);
const gold = (dim: boolean) => (dim ? '#B48CD0' : '#FFC94A');

/** The stage itself, without the curtains in front: cloth at the back, boards, a pool of light. */
export function stageBack({ width = 750, height = 1334, floor = 900, light = width / 2, dim = false }: Stage = {}) {
  const [low, high] = cloth(dim);
  const beam = wash(dim ? ['#C9D8FF99', '#A9B4FF1F'] : ['#FFE9A099', '#FFD27A1F']);
  const pool = wash(['#FFE39AF2', '#FF9F5A8C', '#FF7A5A00'], 'out');
  return (
    <>
      <rect width={width} height={floor + 4} fill={folds(shade(low, 0.3), shade(high, 0.32), 94)} />
      <rect width={width} height={floor} fill={wash(['#2A0E3ABF', ['#2A0E3A00', 0.6]])} />
      <rect y={floor} width={width} height={height - floor} fill={wash(dim ? ['#7A5590', '#3B2459'] : ['#F2A65E', '#A8503F'])} />
      <ellipse cx={light} cy={floor * 0.62} rx={360} ry={400} fill={pool} fill-opacity={dim ? 0.3 : 0.6} />
      {fill(`M${light - 40} 0H${light + 40}L${light + 270} ${floor + 40}H${light - 270}Z`, beam)}
      <ellipse cx={light} cy={floor + 40} rx={330} ry={74} fill={pool} />
    </>
  );
}

/** The curtain at the left edge, drawn aside; `above` lets it hang from higher up. */
export function drape({ floor = 900, above = 0, dim = false }: Stage & { above?: number } = {}) {
  const [low, high] = cloth(dim);
  const tie = floor * 0.72;
  return (
    <>
      {fill(
        `M0 ${-above}H150V0C150 ${floor * 0.4} 120 ${floor * 0.6} 46 ${tie}C84 ${floor * 0.85} 92 ${floor} 88 ${floor + 70}H0Z`,
        folds(low, high, 50),
      )}
      {stroke(`M0 ${tie - 26}Q28 ${tie - 4} 52 ${tie - 6}`, 18, gold(dim))}
      {stroke(`M46 ${tie}V${tie + 44}`, 14, gold(dim))}
    </>
  );
}

/** The cloth that hangs down along the upper edge, in five bows. */
export function swags({ width = 750, dim = false }: Stage = {}) {
  const [low, high] = cloth(dim);
  const swag = width / 5;
  return [0, 2, 4, 1, 3].map((i) => (
    <g transform={`translate(${i * swag} 0)`}>
      {fill(`M-14 0H${swag + 14}V52Q${swag / 2} 172 -14 52Z`, i % 2 ? high : mix(low, high, 0.55))}
      {stroke(`M6 40Q${swag / 2} 120 ${swag - 6} 40M14 8Q${swag / 2} 84 ${swag - 14} 8`, 9, clear(low, 0.5))}
      {stroke(`M0 62Q${swag / 2} 168 ${swag} 62`, 11, gold(dim))}
      {stroke(`M${swag} 62V84`, 20, gold(dim))}
    </g>
  ));
}

/** The stage behind a screen, painted without lines, with all its curtains. */
export const theatre = (stage: Stage = {}) => (
  <>
    {stageBack(stage)}
    {drape(stage)}
    <g transform={`translate(${stage.width ?? 750} 0) scale(-1 1)`}>{drape(stage)}</g>
    {swags(stage)}
  </>
);

/** Heads and hands of the people in the first rows, seen from behind against the light. */
export const audience = ({ y = 1334, width = 750, colour = '#2C1450', hands = true } = {}) =>
  [0, 34, 12, 46, 6, 30, 16, 40]
    .map((up, i) => (
      <g transform={`translate(${((i + 0.3) * width) / 7.6} ${y - up})`} {...inked(colour, 1)} stroke={colour}>
        <ellipse cy={-84} rx={42} ry={46} />
        <path d="M-72 60Q-70 -34 0 -38Q70 -34 72 60Z" />
        {i % 3 === 0 && <circle cx={4} cy={-136} r={18} />}
        {i % 3 === 1 && <path d="M-40 -92Q0 -150 40 -92L62 -84H-62Z" />}
        {hands && i % 2 === 0 && <path d="M58 0Q70 -60 52 -116M58 0Q78 -60 74 -118" stroke-width={20} fill="none" />}
      </g>
    ))
    .join('');

/** Paper snow over the whole screen for winners; it always falls the same way. */
export const confetti = ({ width = 750, height = 900, count = 44 } = {}) =>
  Array.from({ length: count }, (_, i) => {
    const chance = (seed: number) => (((Math.sin(i * seed) * 43758.5453) % 1) + 1) % 1;
    const colour = [colours.yellow, colours.mint, colours.pink, colours.blue, '#fff', colours.orange][i % 6];
    const spot = `translate(${Math.round(chance(12.9) * width)} ${Math.round(chance(78.2) * height)})`;
    return (
      <rect
        x={-9}
        y={-5}
        width={18}
        height={11}
        rx={3}
        fill={colour}
        transform={`${spot} rotate(${Math.round(chance(37.7) * 180)}) skewX(20)`}
      />
    );
  }).join('');

/** Beams that turn slowly behind a winner. */
export function beams(y = 480, colour = '#FFE58A') {
  const tip = (turn: number) => `${Math.round(760 * Math.cos(turn))} ${Math.round(760 * Math.sin(turn))}`;
  const rays = Array.from({ length: 14 }, (_, i) => `M0 0L${tip(((i - 0.25) * Math.PI) / 7)}L${tip(((i + 0.25) * Math.PI) / 7)}Z`).join('');
  return (
    <g transform={`translate(375 ${y})`}>
      {fill(
        rays,
        wash(
          [
            [clear(colour, 0.5), 0.2],
            [clear(colour, 0), 0.95],
          ],
          'out',
        ),
      )}
    </g>
  );
}
