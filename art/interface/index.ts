/** The interface of the game, without its words: those are labels. 0, 0 is the upper left corner of boxes and the middle of round things. */

/** button, roundButton, badge, toggle */
export * from './buttons';
/** playCard */
export * from './cards';
export { littleHouse } from './house';
/** icon(name, { size }) */
export * from './icons';
/** Where to cut pieces that are stretched */
export { insets } from './insets';
export { logo } from './logo';
export { type Mood, mascot, moods } from './mascot';
/** panel, ribbon, speech; cover and picture frame a piece of a scene */
export * from './panels';
/** slice('panel', { tone }): boards, buttons and cells, to be stretched under labels */
export { type Insets, type Slice, type SliceName, slice, sliceNames } from './slices';
/** The stage behind the screens, the audience, confetti, beams */
export * from './theatre';
