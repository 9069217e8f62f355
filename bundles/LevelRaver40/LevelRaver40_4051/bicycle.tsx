/** Somebody's bicycle, before and after the stone. Both stand on 0, 0. */
import { bold, colours, inked, limb, piece, puppet, shadow, solid, stroke } from 'art';

/** The one thing on it that could be tied. */
const chain = (
  <>
    {stroke('M-101 -76H-8M-101 -52H-8', 9)}
    {stroke('M-101 -76H-8M-101 -52H-8', 3.5, '#DDE3F0')}
  </>
);
/**
 * The chain goes underneath, so the frame and wheels lie over it.
 */
const whole = chain + bold(piece('bicycle', { colour: colours.mint }), 0.78);

/**
 * The grey ring runs along the middle of the dark one. Its stroke has to stand after the spread,
 * since the later property wins.
 */
const wheel = (
  <>
    <circle r="56" {...inked('none', 20)} />
    <circle r="56" {...inked('none', 6)} stroke="#8E86A8" />
    {stroke('M-48 0H48M0 -48V48M-34 -34L34 34M-34 34L34 -34', 3)}
  </>
);
const frame = limb('M-80 -34L-30 -92L10 -40L74 -66M-30 -92L62 -118', colours.mint, 18) + limb('M56 -122L84 -150L106 -142', '#6A6384', 17);
const saddle = solid('M-38 0Q6 -18 38 0Q30 22 0 16Q-18 26 -38 0Z', '#95603F');

/**
 * These start unseen and replace the whole bicycle at 0.1. Its eight heights over 0.7 seconds are
 * 0.1 apart, so it is down to 0.6 at that very moment. The list of what to show is built from the
 * keys here, so a new part appears by itself. The chain is no part: the level swaps it for an item
 * of its own.
 */
const parts = {
  rearWheel: { art: { there: wheel }, shows: '', at: [-88, -20, -4], size: [1, 0.36] },
  frontWheel: { art: { there: wheel }, shows: '', at: [92, -58, 14] },
  frame: { art: { there: frame }, shows: '' },
  saddle: { art: { there: saddle }, shows: '', at: [4, -8] },
} as const;

/** It is made to last; the stone is older. */
export const bicycle = puppet({
  parts: { whole: { art: { there: whole } }, ...parts },
  animations: {
    animation: {
      duration: 0.7,
      times: 1,
      parts: {
        whole: { tall: [1, 0.6, 0.6, 0.6, 0.6, 0.6, 0.6, 0.6] },
        rearWheel: { y: [-50, -90, 0, -8, 0], turn: [0, -20, 0], tall: [2.6, 2, 1] },
        frontWheel: { y: [-8, -70, 0, -10, 0], turn: [-60, 20, 0], x: [10, 0] },
        frame: { y: [0, -40, 0, -5, 0], turn: [0, -12, 0] },
        saddle: { y: [-170, -260, -140, 0, -12, 0], turn: [0, -340, -360] },
      },
      show: { whole: { 0: 'there', 0.1: '' }, ...Object.fromEntries(Object.keys(parts).map((part) => [part, { 0: '', 0.1: 'there' }])) },
    },
  },
});
/**
 * Kept out of the puppet, so it does not get squashed along with the bicycle.
 */
export const bicycleShadow = shadow(150);
