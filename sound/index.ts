/** Effects, music and voices, all made from code: nothing to download, and every length is known beforehand. */

export { sampleRate } from './curve';
export { effect, effectClip, effectSeconds, hasEffect } from './effects';
export { tuneNames } from './music';
export { names } from './names';
export type { Sound } from './sound';
export { say } from './voice';
export { secondsOf } from './voice/line';
export { apart, isVoice, moodNames, type Speech, voiceNames } from './voice/voices';
export { wavFile } from './wav';
