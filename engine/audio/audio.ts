import type { AudioClip } from '../assets/assets';
import type { SoundDevice } from './device';

const later = (): never => {
  throw new Error('not built yet');
};

export type SoundState = 'playing' | 'paused' | 'ended';

/** Sounds by number; -1 is nothing. They last as long as their clip says, whether or not anything can be heard. */
export class Audio {
  device: SoundDevice | undefined;

  playEffect(_clip: AudioClip, _loop = false, _volume = 1): number {
    return later();
  }

  /** The one music channel; replaces what plays there. */
  playMusic(_clip: AudioClip, _loop = true, _volume = 1): number {
    return later();
  }

  stopMusic(): void {
    later();
  }

  pauseMusic(): void {
    later();
  }

  resumeMusic(): void {
    later();
  }

  declare readonly isMusicPlaying: boolean;

  /** Unknown or ended numbers are ignored. */
  stop(_id: number): void {
    later();
  }

  pause(_id: number): void {
    later();
  }

  resume(_id: number): void {
    later();
  }

  setVolume(_id: number, _volume: number): void {
    later();
  }

  state(_id: number): SoundState {
    return later();
  }

  duration(_id: number): number {
    return later();
  }

  currentTime(_id: number): number {
    return later();
  }

  stopAll(): void {
    later();
  }

  pauseAll(): void {
    later();
  }

  /** What sounds now, for tests. */
  playing(): { id: number; name: string; loop: boolean; volume: number; music: boolean }[] {
    return later();
  }
}

export const audio = new Audio();
