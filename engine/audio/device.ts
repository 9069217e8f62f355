import type { ClipData } from 'jsx';

/** Clips of one answer sound the same, whatever they are called. */
export const soundOf = ({ file, line, effect, voice, mood }: ClipData) =>
  JSON.stringify(line === undefined ? [file, effect] : [file, line, voice, mood]);

/** Only sounds; ids, ends and lengths are kept by the core's own clock. */
export interface SoundDevice {
  /** Starts rendering ahead of need. */
  prepare(clip: ClipData): void;
  /** It will not be wanted soon: what was made of it, or is still to be made, can go. */
  forget?(clip: ClipData): void;
  play(clip: ClipData, options: { loop: boolean; volume: number; offset?: number; music?: boolean }): SoundHandle;
  /** The whole device, as when the page is hidden. */
  suspend(): void;
  resume(): void;
}

export interface SoundHandle {
  setVolume(volume: number): void;
  pause(): void;
  resume(): void;
  stop(): void;
}
