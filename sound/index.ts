/** Effects, music and voices, all made from code: nothing to download, and every length is known beforehand. */

export { sampleRate } from './curve';
export { type EffectName, effect, effectSeconds, hasEffect } from './effects';
export { type MusicName, music, musicNames } from './music';
export type { Sound } from './sound';
export { say } from './voice';
export { secondsOf } from './voice/seconds';
export { type Animal, animals, type Mood, moods, type Person, people, type Speech } from './voice/voices';
export { wavFile } from './wav';
