/**
 * The light of a painted place. One picture is painted at a time: its light is kept here while `painted` runs,
 * and every piece asks for it, so that colours are written as they look by day.
 */
import { channels, fading, hex, mix, once } from '../base';

/**
 * What the present picture covers. A phone shows 0…750 × 0…1334; longer phones and tablets show
 * up to this much around it. Scrolling backdrops are wider, and their right edge continues at their left (`wraps`).
 */
export const frame = { left: -175, top: -200, right: 925, bottom: 1534, width: 1100, height: 1734, wraps: false };
const phoneFrame = { ...frame };

export interface Light {
  /** Colours of the sky from the top to the horizon. */
  sky: string[];
  sun: { x: number; y: number; size: number; colour: string };
  /** Multiplies every colour: outdoors, and in rooms where lamps help. */
  outdoors: string;
  indoors: string;
  /** What far things fade into, and what edges towards the light shine in. */
  haze: string;
  rim: string;
  /** What windows show from outside. */
  glass: string;
  /** After dark windows glow and lamps burn. */
  dark?: boolean;
  rain?: boolean;
}

export const lights = {
  morning: {
    sky: ['#5E9BE4', '#A5CDF2', '#FFDCCB', '#FFF0BF'],
    sun: { x: 130, y: 470, size: 60, colour: '#FFF3C4' },
    outdoors: '#FFF0E4',
    indoors: '#FFF4E8',
    haze: '#FFDFCB',
    rim: '#FFF0BE',
    glass: '#D6ECFF',
  },
  day: {
    sky: ['#2F8FE3', '#6CC3F5', '#BDEBFA', '#FFF7DD'],
    sun: { x: 40, y: -40, size: 0, colour: '#FFF7CC' },
    outdoors: '#FFFFFF',
    indoors: '#FFFFFF',
    haze: '#C8ECF6',
    rim: '#FFFBDD',
    glass: '#A6DBFA',
  },
  evening: {
    sky: ['#4A3C98', '#A1569F', '#F47C6C', '#FFBC69', '#FFE9A6'],
    sun: { x: 170, y: 600, size: 74, colour: '#FFF0B0' },
    outdoors: '#F0B9B4',
    indoors: '#FFDDBE',
    haze: '#F9A98A',
    rim: '#FFD98A',
    glass: '#FFDB86',
  },
  night: {
    sky: ['#0E1242', '#222C7A', '#4254AC', '#8695DA'],
    sun: { x: 150, y: 190, size: 52, colour: '#FFF6D2' },
    outdoors: '#5C6ED0',
    indoors: '#A99AD8',
    haze: '#4C5FB0',
    rim: '#C4D8FF',
    glass: '#FFD778',
    dark: true,
  },
  storm: {
    sky: ['#1E2350', '#3D4A88', '#6E88B8', '#C6DACB'],
    sun: { x: 150, y: 240, size: 0, colour: '#DCE8F2' },
    outdoors: '#909ED0',
    indoors: '#B6B4D2',
    haze: '#7C90BC',
    rim: '#E2ECF6',
    glass: '#FFE0A0',
    dark: true,
    rain: true,
  },
} satisfies Record<string, Light>;
export type LightName = keyof typeof lights;

const blank = (light: Light, ambient: string) => ({ light, ambient, lamplight: [] as string[] });
let now = blank(lights.day, '#FFFFFF');
export const light = () => now.light;

/** Runs `draw` under a light. With `scroll`, the picture is that wide and its right edge continues at its left. */
export function painted(lightName: LightName, where: 'indoors' | 'outdoors', draw: () => string, { scroll = 0 } = {}): string {
  const before = now;
  now = blank(lights[lightName], lights[lightName][where]);
  if (scroll) Object.assign(frame, { left: 0, right: scroll, width: scroll, wraps: true });
  const picture = draw() + burning();
  now = before;
  Object.assign(frame, phoneFrame);
  return <g>{once(picture)}</g>;
}

/** Coloured light that falls on everything in the picture and makes its colours burn (not inside a moved group). */
export function shine(x: number, y: number, rx: number, colour = '#FFC060', strength = 0.8, ry = rx): string {
  now.lamplight.push(<ellipse cx={x} cy={y} rx={rx} ry={ry} fill={fading(colour, strength)} />);
  return '';
}

/** All lamplight of the picture in one layer over it, as large as the picture. */
const burning = () =>
  now.lamplight.length === 0 ? (
    ''
  ) : (
    <g style="mix-blend-mode:overlay">
      <rect x={frame.left} y={frame.top} width={frame.width} height={frame.height} fill="#808080" fill-opacity={0.01} />
      {wrap(...now.lamplight)}
    </g>
  );

/** Where to repeat a piece so that what crosses one edge of a scrolling backdrop comes in at the other. */
export const copies = () => (frame.wraps ? [-frame.width, 0, frame.width] : [0]);
export const wrap = (...content: string[]) =>
  copies()
    .map((shift) => (shift ? <g transform={`translate(${shift})`}>{content}</g> : content.join('')))
    .join('');

const multiply = (a: string, b: string) => hex(channels(a).map((value, i) => (value * channels(b)[i]) / 255));

/** A thing's own colour as it looks under the present light; `far` (0…1) sinks it into the haze. */
export const tone = (colour: string, far = 0) => mix(multiply(colour, now.ambient), now.light.haze, far);
export const lit = (colour: string, by = 0.3) => mix(colour, now.light.rim, by);
/** Multiplies towards violet, so that shadows stay rich instead of turning grey. */
export const shaded = (colour: string, by = 0.3) => mix(colour, multiply(colour.slice(0, 7), '#6A56BE'), Math.min(1, by * 1.35));
