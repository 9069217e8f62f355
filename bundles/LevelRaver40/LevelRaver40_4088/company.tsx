/** Who has to listen to him all day, and who comes along. */
import { animal, bold, box, clear, fill, limb, put, shape, solid, stroke, thing } from 'art';

const fists = [-1, 1].map((side) => limb(`M${side * 72} -138l${side * -12} -8`, '#FFF6E2', 22)).join('');
/** He has been here for two hundred years, and never minded until last night. */
export const cellmate = bold(animal('skeleton', { pose: 'cheer', face: 'sad' }) + fists, { scale: 1.2 });

const sunHat = thing('sunHat', { size: 120, y: -246, turn: -6 });
const suitcase = thing('suitcase', { size: 96 });
export const packed =
  bold(animal('skeleton', { pose: 'cheer', face: 'laugh' }) + sunHat, { scale: 1.2 }) + put(suitcase, { x: -76, y: -40 });

export const nibbler = animal('mouse', { pose: 'sit', face: 'happy', scale: 0.62 }) + thing('sandwich', { size: 54, x: 34, y: -30 });

/** In a row behind her: the cellmate leaves as well. */
export const movingOut =
  bold(animal('skeleton', { pose: 'cheer', face: 'laugh' }) + sunHat, { turn: 9, scale: 1.1 }) +
  put(suitcase, { x: 96, y: -44 }) +
  put(nibbler, { x: 96, y: -84 });

/** He is afraid of the dark, so somebody has to go ahead with a light. */
export const lightBearer = (torch: string) =>
  put(torch, { x: -104, y: -112, turn: -8, scale: 0.8 }) + animal('snake', { face: 'smug', scale: 1.15 });

/** A signed photo: his curtains of hair, a wink, and a heart for a signature. */
export const signedPhoto =
  solid(box(-44, -56, 88, 112, 6), '#FFFFFF', fill(box(-34, -46, 68, 70, 3), '#8FE0E8'), 5) +
  shape('M-24 -14C-26 -52 26 -52 24 -14L18 14Q0 26 -18 14Z', '#FFDDC0', 4) +
  shape('M-28 2C-36 -50 -8 -48 0 -38C8 -48 36 -50 28 2L20 -14Q6 -20 0 -32Q-6 -20 -20 -14Z', '#F2C14E', 4) +
  stroke('M-12 -8v5M6 -6h10M-8 6Q2 14 10 4', 4) +
  thing('heart', { size: 24, x: 26, y: 40 }) +
  stroke('M-30 42q6 -10 10 0t10 0t10 -2', 4, '#2F6FD0');

const chalk = '#F2FBF4';
const drawn = (path: string, width = 6) => stroke(path, width, clear(chalk, 0.85));
/** How he tells it: the hero, and the savage beast. */
export const heroicTale =
  drawn('M-76 -20C-96 -150 70 -160 66 -24C60 50 -66 56 -76 -20ZM-70 -66L-76 -140L-26 -108M62 -66L72 -138L24 -110', 7) +
  drawn('M-48 -66L-16 -48M42 -66L12 -48M-34 -40h2M28 -40h2', 9) +
  drawn('M-50 -8L-38 14L-24 -6L-10 16L4 -6L18 16L30 -6L42 10L50 -10ZM-74 -14l-26 -8M-74 2l-26 6M66 -14l24 -8M66 2l24 6') +
  drawn('M40 96a11 11 0 1 0 .1 0M40 118V150M40 150l-14 26M40 150l14 26M40 128l-22 -6M40 128l20 8M-18 146L18 122L6 108M22 134L12 114') +
  drawn('M-64 62l-10 34M-46 66l-8 34M-28 68l-6 34');
/** Chalked over his head, so that nobody takes him for just any prisoner. */
export const chalkCrown = drawn('M-62 34L-74 -30L-34 2L0 -48L34 2L74 -30L62 34ZM-58 18H58', 7) + drawn('M-74 -44v2M0 -62v2M74 -44v2', 13);
