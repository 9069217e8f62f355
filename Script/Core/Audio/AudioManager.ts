import { type AudioClip, audio } from 'engine';
import { Instance } from '../Data/Instance';
import { BundleManager } from '../Manager/BundleManager';
import { switches } from './switches';

/** The sounds of screens and the one music track, by name from the folder "Audio/" of the resources. */
export class AudioManager {
  static getInstance() {
    return Instance.get(AudioManager);
  }

  private readonly _soundPlayingMap = new Map<string, number>();
  private readonly audioDir = 'Audio/';
  /** The music last asked for, also while the switch is off. */
  private bgm = '';
  /** Music that is stopped while it still loads must not begin. */
  private stops = 0;

  /** Reports the sound's number and length; -1 and 0 when nothing plays. */
  playSound(name: string, loop = false, volume = 1, onPlayed?: (id: number, seconds: number) => void) {
    if (!switches.isSoundOn()) return onPlayed?.(-1, 0);
    const path = name.includes('/') ? name : this.audioDir + name;
    this.load(path, (clip) => {
      if (!clip) return onPlayed?.(-1, 0);
      const id = audio.playEffect(clip, loop, volume);
      this._soundPlayingMap.set(name, id);
      onPlayed?.(id, clip.duration);
    });
  }

  stopByName(name: string) {
    const id = this._soundPlayingMap.get(name);
    if (id !== undefined) audio.stop(id);
  }

  stop(id: number) {
    audio.stop(id);
  }

  stopAll() {
    audio.stopAll();
  }

  pauseAll() {
    audio.pauseAll();
  }

  /** Brings back the music only. */
  resumeAll() {
    if (switches.isMusicOn()) audio.resumeMusic();
  }

  pauseMusic() {
    audio.pauseMusic();
  }

  stopMusic() {
    this.stops++;
    audio.stopMusic();
  }

  resumeMusic() {
    this.playBGM(this.bgm);
  }

  getState(id: number) {
    return audio.state(id);
  }

  /** The same track goes on as it is. */
  playBGM(name: string, folder = this.audioDir, volume = 0.8) {
    if (!name || (this.bgm === name && audio.isMusicPlaying)) return;
    this.bgm = name;
    if (!switches.isMusicOn()) return;
    audio.stopMusic();
    const { stops } = this;
    this.load(folder + name, (clip) => {
      if (clip && stops === this.stops && switches.isMusicOn()) audio.playMusic(clip, true, volume);
    });
  }

  private load(path: string, done: (clip: AudioClip | null) => void) {
    BundleManager.getInstance().load(path, 'clip', (_error, clip) => done(clip));
  }
}
