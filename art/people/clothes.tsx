/**
 * Clothes. A top says how far its sleeves go and what is painted on the trunk; a bottom the same for the legs.
 * To add one: a line in `everyday`, `costumes` or here, and its usual colours in `clothColours`.
 */
import { colours, shade } from '../base';
import type { Age } from './body';
import { dots } from './cloth';
import { costumes } from './costumes';
import { everyday } from './everyday';
import { curve } from './ink';

/** Who wears it: m the measures, c the main colour, d the second colour. */
export type Cut = { m: Age; c: string; d: string; skin: string };
type Bands = [colour: string, every: number, wide: number];
export type SkirtPaint = (width: number, hem: number) => string;
/** `back` is the paint seen from behind when it differs; an `apron` has no back at all. */
export type Skirt = {
  length: number;
  flare: number;
  colour: string;
  paint?: SkirtPaint;
  back?: SkirtPaint;
  apron?: true;
  /** Paint that stays at the waist however the cloth falls. */
  sash?: string;
};

export type Top = {
  /** After how many of its four pieces the sleeve ends; 0 leaves the arm bare. */
  sleeves: number;
  sleeveColour?: string;
  /** A seam round the shoulder, for sleeves that begin on paint of another colour. */
  setIn?: boolean;
  bands?: Bands;
  /** Colour under the paint, when it is not the main colour. */
  body?: string;
  paint?: string;
  /** The paint as seen from behind; none means plain cloth. */
  back?: string;
  /** The trousers cover the hem. */
  tucked?: boolean;
  skirt?: Skirt;
  /** What goes with it when no bottom is named. */
  bottom?: keyof typeof bottoms;
  /** How far a coat hangs over the legs. */
  long?: number;
};

export const tops = { ...everyday, ...costumes };

/** legs: pieces of cloth as for sleeves; loose: how much wider than the leg. */
export type Bottom = {
  legs: number;
  loose?: number;
  skirt?: Skirt;
  pelvis?: 'trousers' | 'briefs' | 'boxers';
  paint?: string;
  bands?: Bands;
};

export const bottoms = {
  none: (): Bottom => ({ legs: 0 }),
  trousers: (): Bottom => ({ legs: 4, loose: 1, pelvis: 'trousers' }),
  pyjamas: (): Bottom => ({ legs: 4, loose: 3, pelvis: 'trousers' }),
  shorts: (): Bottom => ({ legs: 2, loose: 5, pelvis: 'trousers' }),
  skirt: ({ c }: Cut): Bottom => ({
    legs: 0,
    skirt: {
      length: 0.4,
      flare: 20,
      colour: c,
      paint: (w, hem) => curve([-0.5, 0, 0.5].map((i) => `M${i * w * 0.8} 0L${i * w * 1.3} ${hem}`).join(''), 4, shade(c, 0.35)),
    },
  }),
  briefs: (): Bottom => ({ legs: 0, pelvis: 'briefs' }),
  dotted: ({ m, d }: Cut): Bottom => ({ legs: 1, loose: 4, pelvis: 'boxers', paint: dots(m, d) }),
  bandages: ({ c }: Cut): Bottom => ({ legs: 4, loose: 0, pelvis: 'trousers', bands: [shade(c, 0.38), 13, 4] }),
};

/** What covers the legs under a skirt or shorts, from one of the four pieces of the leg down. */
export type Stocking = { from: number; bands?: Bands };
export const stockings = {
  tights: (): Stocking => ({ from: 0 }),
  stripes: ({ d }: Cut): Stocking => ({ from: 0, bands: [d, 11, 11] }),
  socks: (): Stocking => ({ from: 3 }),
};

/** Main and second colour when none is given. */
export const clothColours: Record<string, [main: string, second?: string]> = {
  tshirt: [colours.yellow, colours.red],
  plain: [colours.mint],
  striped: [colours.white, colours.red],
  shirt: ['#CFE4FF'],
  undershirt: ['#FFFFFF'],
  hoodie: [colours.orange],
  cardigan: [colours.violet, colours.cream],
  suit: ['#4D5C8C', colours.red],
  jacket: ['#5B6FA8', '#FFFFFF'],
  coat: ['#B98A5E', '#F4E3C8'],
  dress: [colours.red],
  wedding: ['#FFFFFF', colours.pink],
  school: ['#3F5FA0', colours.red],
  apron: [colours.red],
  pyjamas: ['#A8D4FF'],
  patient: ['#CFEFF2', '#6FB6C9'],
  swimsuit: [colours.pink],
  bandages: ['#FFF6E6'],
  police: ['#4A72C4', colours.yellow],
  nurse: ['#BFEDE6', colours.blue],
  doctor: ['#FFFFFF', colours.mint],
  builder: [colours.orange, colours.blue],
  courier: ['#3FA08F', colours.yellow],
  cook: ['#FFFFFF', colours.red],
  king: [colours.red, colours.yellow],
  robe: ['#E9E2F5', colours.brown],
  gown: ['#3A3F6B', colours.yellow],
  trousers: ['#4B6FB5'],
  shorts: ['#4B6FB5'],
  skirt: ['#3F5FA0'],
  briefs: [colours.white],
  dotted: ['#FFFFFF', colours.red],
  tights: ['#6C5A94'],
  stripes: ['#FFFFFF', colours.red],
  socks: ['#FFFFFF'],
};
