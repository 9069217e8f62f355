/**
 * All animals on four legs share one body; here is what makes each of them. A new one is a line in this table.
 * Its ears, snout, tail, mark and extra are chosen from the tables in `heads.tsx` and `bodies.tsx`.
 */
import type { AnimalPose, tails } from './bodies';
import type { AnimalFace } from './faces';
import type { ears, extras, snouts } from './heads';
import type { marks } from './marks';
import { cats, dogs } from './pets';

export interface Kind {
  colour: string;
  /** Muzzle, belly and the inside of the ears. */
  light: string;
  /** Ears, spots and the like. */
  dark: string;
  ears: keyof typeof ears;
  snout: keyof typeof snouts;
  tail: keyof typeof tails;
  mark?: keyof typeof marks;
  extra?: keyof typeof extras;
  /** Colour of the legs and of the hooves, if they differ. */
  legs?: string;
  hooves?: string;
  /** Half width and half height of the head. */
  head?: [number, number];
  size?: number;
  woolly?: boolean;
  /** Length and girth of the body as factors, and how much longer or shorter the legs are. */
  long?: number;
  stout?: number;
  raised?: number;
  /** What it does when nothing else is asked for. */
  face?: AnimalFace;
  pose?: AnimalPose;
}

export const kinds = {
  dog: { colour: '#F0AE62', light: '#FFF0D2', dark: '#A8633A', ears: 'floppy', snout: 'muzzle', tail: 'wag', mark: 'patch' },
  cat: {
    colour: '#8E93B8',
    light: '#F6EFFA',
    dark: '#5F638C',
    ears: 'pointed',
    snout: 'small',
    tail: 'long',
    mark: 'tabby',
    extra: 'whiskers',
    size: 0.9,
    face: 'smug',
  },
  pig: {
    colour: '#FFA9B5',
    light: '#FFC9CF',
    dark: '#F0798E',
    ears: 'folded',
    snout: 'disc',
    tail: 'curl',
    hooves: '#B4566B',
    head: [66, 56],
  },
  cow: {
    colour: '#FFF8EC',
    light: '#FFBFB4',
    dark: '#57404F',
    ears: 'leaf',
    snout: 'broad',
    tail: 'tuft',
    mark: 'spots',
    extra: 'horns',
    hooves: '#57404F',
    head: [56, 56],
    size: 1.08,
  },
  sheep: {
    colour: '#FFF6E6',
    light: '#F3C9A8',
    dark: '#6B4A55',
    ears: 'leaf',
    snout: 'small',
    tail: 'puff',
    extra: 'fleece',
    legs: '#6B4A55',
    head: [54, 50],
    woolly: true,
  },
  goat: {
    colour: '#E9DFD6',
    light: '#FFF8EE',
    dark: '#A58E86',
    ears: 'leaf',
    snout: 'muzzle',
    tail: 'puff',
    extra: 'beard',
    hooves: '#6B4A55',
    head: [52, 54],
    face: 'silly',
  },
  horse: {
    colour: '#B8733F',
    light: '#F5D2A6',
    dark: '#5B2F33',
    ears: 'upright',
    snout: 'broad',
    tail: 'hair',
    extra: 'mane',
    hooves: '#4A2A33',
    head: [50, 62],
    size: 1.1,
  },
  rabbit: { colour: '#F5EBF0', light: '#FFB9C6', dark: '#D9C6D6', ears: 'long', snout: 'teeth', tail: 'puff', size: 0.85 },
  mouse: {
    colour: '#A9ABC4',
    light: '#FFC4CC',
    dark: '#7C7F9E',
    ears: 'huge',
    snout: 'small',
    tail: 'thin',
    extra: 'whiskers',
    head: [56, 50],
    size: 0.7,
  },
  monkey: { colour: '#9A5F3E', light: '#FFD5AC', dark: '#6E3F2E', ears: 'side', snout: 'none', tail: 'hook', mark: 'mask', face: 'laugh' },
  panda: {
    colour: '#FFFAF2',
    light: '#FFFAF2',
    dark: '#43344D',
    ears: 'round',
    snout: 'muzzle',
    tail: 'puff',
    mark: 'rings',
    legs: '#43344D',
    head: [68, 56],
  },
  bear: { colour: '#9C6240', light: '#E9BE8E', dark: '#74442F', ears: 'round', snout: 'muzzle', tail: 'puff', head: [66, 56], size: 1.12 },
  tiger: {
    colour: '#FF9F3F',
    light: '#FFF3DC',
    dark: '#51303A',
    ears: 'round',
    snout: 'muzzle',
    tail: 'long',
    mark: 'stripes',
    extra: 'whiskers',
    head: [66, 56],
    size: 1.08,
  },
  leopard: {
    colour: '#FFC94E',
    light: '#FFF3DC',
    dark: '#51303A',
    ears: 'round',
    snout: 'muzzle',
    tail: 'long',
    mark: 'rosettes',
    extra: 'whiskers',
    long: 1.2,
    size: 1.05,
  },
  lion: {
    colour: '#FFC35C',
    light: '#FFF0CC',
    dark: '#C0622F',
    ears: 'round',
    snout: 'muzzle',
    tail: 'tuft',
    extra: 'ruff',
    head: [58, 52],
    size: 1.08,
  },
  fox: {
    colour: '#F57C3A',
    light: '#FFF5E6',
    dark: '#6B3038',
    ears: 'pointed',
    snout: 'small',
    tail: 'brush',
    mark: 'cheeks',
    legs: '#8A4148',
    head: [66, 52],
  },
  wolf: {
    colour: '#8A90A6',
    light: '#EEF0F6',
    dark: '#4E536E',
    ears: 'pointed',
    snout: 'small',
    tail: 'brush',
    mark: 'cheeks',
    head: [66, 54],
    size: 1.05,
    face: 'smug',
  },
  elephant: {
    colour: '#A9B4D0',
    light: '#F3B9C4',
    dark: '#8490B2',
    ears: 'fan',
    snout: 'trunk',
    tail: 'thin',
    hooves: '#F3E9E0',
    head: [62, 58],
    size: 1.2,
  },
  alien: {
    colour: '#93DB6C',
    light: '#D2F7A8',
    dark: '#4F9E4A',
    ears: 'none',
    snout: 'none',
    tail: 'none',
    extra: 'antennae',
    head: [72, 58],
    size: 0.9,
    pose: 'upright',
  },
  devil: {
    colour: '#F2545B',
    light: '#FF9C86',
    dark: '#8E2142',
    ears: 'imp',
    snout: 'none',
    tail: 'arrow',
    extra: 'imp',
    size: 0.8,
    face: 'smug',
    pose: 'upright',
  },
  dragon: {
    colour: '#4FBF8B',
    light: '#FFE7A0',
    dark: '#E4573D',
    ears: 'imp',
    snout: 'broad',
    tail: 'arrow',
    extra: 'wings',
    size: 1.1,
    pose: 'upright',
  },
  ...dogs,
  ...cats,
} satisfies Record<string, Kind>;

export const dogNames = ['dog', ...Object.keys(dogs)] as ('dog' | keyof typeof dogs)[];
export const catNames = ['cat', ...Object.keys(cats)] as ('cat' | keyof typeof cats)[];
