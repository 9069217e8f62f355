/** Everything that is pressed, and the marks on it. */
import { colours, glow, inked, line, wash } from '../base';
import { type IconName, icon } from './icons';

/** Colours of things to press: light at the top, the face, the thick lower edge. */
export const tones = {
  yellow: ['#FFE981', '#FFC42E', '#EE8722'],
  green: ['#A9F07C', '#4FC95C', '#1F9660'],
  blue: ['#86D8FF', '#3FA0F2', '#2C66C9'],
  red: ['#FF9C8C', '#F4505A', '#B92A5C'],
  violet: ['#C3A6FF', '#8C68E6', '#5A3FB5'],
  grey: ['#E6E1EC', '#BDB4C9', '#8B80A0'],
} as const;
export type Tone = keyof typeof tones;

/** The glossy body of everything that is pressed: a thick lower edge, a face with a light rim, a gleam. */
export function slab(width: number, height: number, radius: number, tone: Tone) {
  const [light, face, edge] = tones[tone];
  const lip = Math.min(14, height * 0.12);
  const inner = { x: line, width: width - 2 * line, rx: radius - line };
  const faceHeight = height - 2 * line - lip;
  return (
    <>
      <rect x={2} y={10} width={width - 4} height={height - 4} rx={radius} fill="#3B1B50" fill-opacity={0.22} />
      <rect x={line / 2} y={line / 2} width={width - line} height={height - line} rx={radius - line / 2} {...inked(edge)} />
      <rect {...inner} y={line} height={faceHeight} fill={glow(light, 0.7)} />
      <rect {...inner} y={line + 4} height={faceHeight - 4} fill={wash([light, face])} />
      <rect
        x={radius * 0.55}
        y={line + 9}
        width={width - radius * 1.1}
        height={height * 0.2}
        rx={height * 0.1}
        fill="#fff"
        fill-opacity={0.38}
      />
    </>
  );
}

/** A button without words; the upper left corner is its 0, 0. */
export const button = ({ width = 320, height = 112, tone = 'yellow' as Tone } = {}) => slab(width, height, Math.min(40, height / 2), tone);

interface RoundOptions {
  size?: number;
  tone?: Tone;
  icon?: IconName;
}

/** A round button around 0, 0. */
export const roundButton = ({ size = 96, tone = 'blue', icon: mark = 'back' }: RoundOptions = {}) => (
  <g transform={`translate(${-size / 2} ${-size / 2})`}>
    {slab(size, size, size / 2, tone)}
    {icon(mark, { x: size / 2, y: size / 2 - 5, size: size * 0.7 })}
  </g>
);

/** A red dot at a corner: there is news. */
export const badge = () => <rect x={-14} y={-14} width={28} height={28} rx={14} {...inked(colours.red, 5)} />;

/** A switch that is on or off. */
export const toggle = ({ x = 0, y = 0, on = true } = {}) => (
  <g transform={`translate(${x} ${y})`}>
    <rect x={3} y={3} width={118} height={58} rx={29} {...inked(on ? tones.green[1] : tones.grey[1])} />
    <rect x={14} y={9} width={96} height={12} rx={6} fill="#fff" fill-opacity={0.35} />
    <circle cx={on ? 90 : 34} cy={32} r={31} {...inked('#FFF8E8')} />
    {icon(on ? 'check' : 'close', { x: on ? 90 : 34, y: 32, size: 34 })}
  </g>
);
