/** What is only what it seems. */
import { animal, both, box, colours, dot, limb, put, shadow, shape, solid, stroke, thing } from 'art';
import { halo, oval, times } from 'art/places/brush';
import { brass, chair, ebony, ivory, looseSheet, musicStand } from './hall';
import { accordion, cushion, cymbal, tin, tuba } from './instruments';

/**
 * `x, y` is the foot of the wax: it rises 26, the flame floats above that from 33 to 52, and the
 * glass drop hangs 38 below. The halo is first so that it stays behind.
 */
const candle = (x: number, y: number) =>
  halo(x, y - 40, 30, '#FFF3C4', 0.9) +
  limb(`M${x} ${y}v-26`, '#FFFFFF', 10) +
  shape(`M${x} ${y - 52}q12 18 0 19t0-19Z`, colours.yellow, 2.5) +
  shape(oval(x, y + 38, 5, 9), '#E4F3FA', 2.5);
/** It hangs from 0, 0. */
export const chandelier =
  stroke('M0 0V230', 5) +
  both(limb('M0 276q44 34 46-14M0 280q90 46 92-22', brass, 9) + candle(46, 262) + candle(92, 258)) +
  solid('M0 214q24 44 0 90q-24-46 0-90Z', brass, '', 3);

/**
 * `x, y` is the spot on the floor. The lower cymbal is turned by 180 so that the two face each
 * other, 12 apart.
 */
const hiHat = (x: number, y: number) =>
  put(shadow(30) + limb('M0-150V-24M-24 0L0-26L24 0', tin, 8) + cymbal(0, -126, 180) + cymbal(0, -138), { x, y });

/**
 * One colour for each of the seven bars below; an eighth bar would find no colour.
 */
const rainbow = [colours.red, colours.orange, colours.yellow, colours.green, colours.mint, colours.blue, colours.violet];
/**
 * Bars and tubes share the step of 19, so each tube hangs under the middle of its bar. Both
 * shorten to the right: bar 0 is 48 tall with a tube of 40, bar 6 is 30 tall with a tube of 16.
 */
const xylophone = (x: number, y: number) =>
  put(
    shadow(76) +
      both(limb('M58-60V-6', ebony, 9) + dot(58, -4, 8)) +
      times(7, (i) => limb(`M${i * 19 - 57} -60v${40 - i * 4}`, brass, 12)) +
      limb('M-72-84H72M-72-64H72', ebony, 8) +
      times(7, (i) => shape(box(i * 19 - 66, -100 + i * 1.5, 17, 48 - i * 3, 4), rainbow[i], 3)),
    { x, y },
  );

/**
 * The cushion, lifted to -86, sinks 6 units into the seat, whose top is at -78, so no gap shows.
 */
const pianoStool = (x: number, y: number) =>
  put(
    shadow(66) +
      limb('M-28-56V-12M26-56V-12', '#55507A', 14) +
      both(limb('M44-56q10 24 0 44l8 6', ebony, 16)) +
      shape(box(-54, -78, 108, 30, 8), ebony, 5) +
      put(cushion, { y: -86 }),
    { x, y },
  );

/** The easel stands on it. */
export const ledge = limb('M338 690v30', ivory, 12) + limb('M30 686H350', ivory, 16);
export const onTheCabinet = put(accordion(colours.violet), { x: 104, y: 668, scale: 0.66 });
/**
 * The trumpet is passed into the chair and so placed from the chair's foot: y -90 means 90 above
 * the floor there.
 */
export const backRow = hiHat(280, 880) + musicStand(548, 884) + chair(640, 916, thing('trumpet', { y: -90, size: 84, turn: 30 }));
/**
 * The empty string leaves the tuba's bell open, with nothing in it.
 */
export const middleRow =
  musicStand(488, 1110) +
  chair(684, 1100) +
  put(shadow(50) + tuba(''), { x: 902, y: 1128, scale: 0.62, flip: true }) +
  thing('guitar', { x: 226, y: 1170, size: 116, turn: -40 });
export const litter = looseSheet(560, 1600, 24) + looseSheet(700, 1598, -30) + looseSheet(700, 1216, 50) + looseSheet(470, 1222, -16);
export const besideThePiano = xylophone(408, 1440);
/** The presents are badly hidden, too. */
export const behindTheCake =
  hiHat(942, 1420) +
  shadow(50, 744, 1392) +
  thing('present', { x: 744, y: 1356, size: 80 }) +
  thing('present', { x: 938, y: 1546, size: 60, turn: 8 });
/**
 * The cat is drawn after the stool and lies at 1476, just below the cushion's top at 1574 - 86 -
 * 16 = 1472. Move the stool and the cat must move with it.
 */
export const inFront = pianoStool(640, 1574) + animal('tuxedo', { x: 640, y: 1476, pose: 'lie', face: 'sleepy', scale: 0.42 });
