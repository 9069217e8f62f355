/** Everything that is pressed, and the marks on it. */
import { colours, glow, inked, line, wash } from '../base';
import { type IconName, icon } from './icons';
import { fitted, label, measure } from './text';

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

interface ButtonOptions {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  tone?: Tone;
  text?: string;
  /** A second, smaller line. */
  note?: string;
  icon?: IconName;
  pressed?: boolean;
}

/** The glossy body of everything that is pressed: a thick lower edge, a face with a light rim, a gleam. */
export function slab(width: number, height: number, radius: number, tone: Tone, pressed = false) {
  const [light, face, edge] = tones[tone];
  const paint = wash([light, face]);
  const lip = pressed ? 4 : Math.min(14, height * 0.12);
  const top = pressed ? Math.min(10, height * 0.08) : 0;
  const inner = { x: line, width: width - 2 * line, rx: radius - line };
  const faceHeight = height - top - 2 * line - lip;
  return (
    <>
      <rect x={2} y={10} width={width - 4} height={height - 4} rx={radius} fill="#3B1B50" fill-opacity={0.22} />
      <rect x={line / 2} y={top + line / 2} width={width - line} height={height - top - line} rx={radius - line / 2} {...inked(edge)} />
      <rect {...inner} y={top + line} height={faceHeight} fill={pressed ? edge : glow(light, 0.7)} />
      <rect {...inner} y={top + line + 4} height={faceHeight - 4} fill={pressed ? face : paint} />
      {!pressed && (
        <rect
          x={radius * 0.55}
          y={line + 9}
          width={width - radius * 1.1}
          height={height * 0.2}
          rx={height * 0.1}
          fill="#fff"
          fill-opacity={0.38}
        />
      )}
    </>
  );
}

/** A button with an icon, a text, or both. `film` is the mark for "watch a video", `share` for sharing. */
export function button({
  x = 0,
  y = 0,
  width = 320,
  height = 112,
  tone = 'yellow',
  text = '',
  note = '',
  icon: mark,
  pressed = false,
}: ButtonOptions = {}) {
  const markSize = mark ? Math.min(height * 0.62, 84) : 0;
  const gap = mark && text ? 12 : 0;
  const room = width - 56 - markSize - gap;
  const { size, rows } = fitted(text, height * 0.4, room, note ? 1 : 2);
  const textWidth = text ? Math.min(room, Math.max(measure(note, size * 0.55), ...rows.map((row) => measure(row, size)))) : 0;
  const left = (width - markSize - gap - textWidth) / 2;
  const centre = left + markSize + gap + textWidth / 2;
  const middle = (height - 10) / 2 + (pressed ? 7 : 0);
  return (
    <g transform={`translate(${x} ${y})`}>
      {slab(width, height, Math.min(40, height / 2), tone, pressed)}
      {mark && icon(mark, { x: left + markSize / 2, y: middle, size: markSize })}
      {text && label(text, { x: centre, y: middle - (note ? size * 0.3 : 0), size: height * 0.4, width: room, rows: note ? 1 : 2 })}
      {note && label(note, { x: centre, y: middle + size * 0.62, size: size * 0.55, width: room, colour: '#FFF6DC' })}
    </g>
  );
}

interface RoundOptions {
  x?: number;
  y?: number;
  size?: number;
  tone?: Tone;
  icon?: IconName;
  /** Words below it, and a red mark for news: a number, or '' for a plain dot. */
  text?: string;
  badge?: string;
  pressed?: boolean;
}

/** A round button; x, y is its middle. */
export const roundButton = ({
  x = 0,
  y = 0,
  size = 96,
  tone = 'blue',
  icon: mark = 'back',
  text = '',
  badge: news,
  pressed,
}: RoundOptions = {}) => (
  <g transform={`translate(${x - size / 2} ${y - size / 2})`}>
    {slab(size, size, size / 2, tone, pressed)}
    {icon(mark, { x: size / 2, y: size / 2 - 5 + (pressed ? 5 : 0), size: size * 0.7 })}
    {text && label(text, { x: size / 2, y: size + 4, size: size * 0.26, width: size * 1.25 })}
    {news !== undefined && badge({ x: size * 0.88, y: size * 0.12, text: news })}
  </g>
);

/** A red mark at a corner: a number, "!" or a text such as "NEW". */
export const badge = ({ x = 0, y = 0, text = '' } = {}) => {
  const width = Math.max(text ? 40 : 28, measure(text, 24) + 22),
    height = text ? 40 : 28;
  return (
    <g>
      <rect x={x - width / 2} y={y - height / 2} width={width} height={height} rx={height / 2} {...inked(colours.red, 5)} />
      {text && label(text, { x, y, size: 24, outline: false })}
    </g>
  );
};

/** A switch that is on or off. */
export const toggle = ({ x = 0, y = 0, on = true } = {}) => (
  <g transform={`translate(${x} ${y})`}>
    <rect x={3} y={3} width={118} height={58} rx={29} {...inked(on ? tones.green[1] : tones.grey[1])} />
    <rect x={14} y={9} width={96} height={12} rx={6} fill="#fff" fill-opacity={0.35} />
    <circle cx={on ? 90 : 34} cy={32} r={31} {...inked('#FFF8E8')} />
    {icon(on ? 'check' : 'close', { x: on ? 90 : 34, y: 32, size: 34 })}
  </g>
);
