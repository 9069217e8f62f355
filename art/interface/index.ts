/** The interface of the game. Texts fit the room they get; `x, y` is the upper left corner of boxes and the middle of round things. */

/** button, roundButton, badge, toggle; choices and exits set several side by side */
export * from './buttons';
/** levelCell, playCard, dayCell, row */
export * from './cards';
/** counter, progress, stars, dots, homeProgress */
export * from './gauges';
/** icon(name, { size }) */
export * from './icons';
/** Where to cut pieces that are stretched */
export { insets } from './insets';
export { levelBar } from './level-bar';
export { logo } from './logo';
export { Mascot, type Mood, mascot, moods } from './mascot';
/** panel, ribbon, speech, toast; cover and picture frame a piece of a scene */
export * from './panels';
/** popup({ title, inside, height, buttons }); behind and level are what it covers */
export * from './popups';
/** slice('panel', { tone }): boards, buttons and cells without words, to be stretched under labels */
export { type Insets, type Slice, type SliceName, slice, sliceNames, speechTail, toggleParts } from './slices';
/** label (names, titles, buttons), say (text to read), headline (big and playful) */
export { headline, label, measure, say } from './text';
/** The stage behind the screens, the audience, confetti, beams, a veil with a hole */
export * from './theatre';
