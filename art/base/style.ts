/** The dark line around everything that a player may touch or that acts. */
export const ink = '#3B1B20';
export const line = 6;

/** Attributes of an inked shape: fill, line, round joints. */
export const inked = (fill: string, width = line) => ({
  fill,
  stroke: ink,
  'stroke-width': width,
  'stroke-linejoin': 'round',
  'stroke-linecap': 'round',
});

/** Red, green and blue (0…255) of #rgb or #rrggbb; what follows, the opacity, is left out. */
export function channels(colour: string): number[] {
  if (!/^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i.test(colour)) throw new Error(`"${colour}" is no colour like #fff or #ffffff`);
  const digits = colour.length < 7 ? colour.slice(1).replace(/./g, '$&$&') : colour.slice(1);
  return [0, 2, 4].map((i) => parseInt(digits.slice(i, i + 2), 16));
}
export const hex = (values: number[]) => `#${values.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;

/** Mixes two colours; 0 gives the first, 1 the second. */
export function mix(a: string, b: string, share: number): string {
  const [from, to] = [channels(a), channels(b)];
  return hex(from.map((value, i) => value + (to[i] - value) * share));
}

/** Light comes from the upper left: shade towards a warm violet, not towards black. */
export const shade = (colour: string, by = 0.25) => mix(colour, '#5A2A55', by);
export const glow = (colour: string, by = 0.4) => mix(colour, '#FFF6DC', by);

/** The same colour, partly clear. */
export const clear = (colour: string, opacity: number) => hex([...channels(colour), opacity * 255]);

export const colours = {
  red: '#F2545B',
  orange: '#FF9F3F',
  yellow: '#FFD34E',
  green: '#5CC46B',
  mint: '#6FD9C0',
  blue: '#4C9BE8',
  violet: '#8C6BE0',
  pink: '#FF8FB1',
  brown: '#9A6240',
  cream: '#FFF3DC',
  white: '#FFFFFF',
  night: '#2E2A55',
} as const;

export const skins = {
  light: '#FFD9BC',
  fair: '#FBD5AA',
  tan: '#F0B88E',
  olive: '#D9A271',
  brown: '#BE8157',
  dark: '#96603F',
  ghost: '#D9F0FF',
  red: '#FF9C86',
} as const;
