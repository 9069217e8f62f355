/*
 * Plays clips from the component's own list by name and remembers which of them may have to be
 * held up or ended later. What playAudio starts is kept by its number, a single sound as the
 * current one and a loop in a list; the pause, resume and stop methods work from these two. A
 * sound started through playAudioAsync directly is in neither, so they pass it by.
 */
import { type AudioClip, audio, Component, component, log, stored } from 'engine';
import { switches } from './switches';

interface Sounding {
  id: number;
  name: string;
}

/**
 * The same -1 that playAudioAsync answers when nothing plays.
 */
const silence: Sounding = { id: -1, name: '' };

/** A level's own voices and sounds. One speaks at a time; loops go on beside it until they are stopped. */
@component('AudioComponent')
export class AudioComponent extends Component {
  @stored audiosClip: AudioClip[] = [];
  private _currentAudioData = silence;
  private _repeatAudioData: Sounding[] = [];

  getClipByName(name: string): AudioClip | null {
    return this.audiosClip.find((clip) => clip.name === name) ?? null;
  }

  playAudio(name: string, loop = false, volume = 1): number {
    const id = this.playAudioAsync(name, loop, volume);
    if (id === -1) return id;
    this._currentAudioData = loop ? silence : { id, name };
    if (loop) this._repeatAudioData.push({ id, name });
    return id;
  }

  /** Beside whatever else plays, and nobody keeps track of it. */
  playAudioAsync(name: string, loop = false, volume = 1): number {
    // Asked before the lookup, so a missing clip is logged only while sound is on.
    if (!switches.isSoundOn()) return -1;
    const clip = this.getClipByName(name);
    if (!clip) {
      log.error(`播放音频失败,未找到 ${name}`);
      return -1;
    }
    log.log(`AudioComponent name = ${name}`);
    return audio.playEffect(clip, loop, volume);
  }

  getDuration(id: number): number {
    return audio.duration(id);
  }

  stop(id: number) {
    audio.stop(id);
    const index = this._repeatAudioData.findIndex((loop) => loop.id === id);
    // For a sound that is no loop the index is -1, and splice(-1, 1) would drop the last loop.
    if (index >= 0) this._repeatAudioData.splice(index, 1);
  }

  stopCurrentAudio() {
    if (this._currentAudioData.id !== -1) this.stop(this._currentAudioData.id);
  }

  stopRepeatAudioByName(name: string) {
    const loop = this._repeatAudioData.find((sounding) => sounding.name === name);
    if (loop) this.stop(loop.id);
  }

  stopRepeatAudio() {
    // Not through this.stop, which would shorten the list under this very iteration and so skip
    // entries.
    for (const { id } of this._repeatAudioData) audio.stop(id);
    this._repeatAudioData = [];
  }

  pauseRepeatAudio() {
    for (const { id } of this._repeatAudioData) audio.pause(id);
  }

  resumeRepeatAudio() {
    for (const { id } of this._repeatAudioData) audio.resume(id);
  }

  pauseOrStopCurrentAudio(stop = false) {
    const { id } = this._currentAudioData;
    if (id !== -1 && audio.currentTime(id) < audio.duration(id)) {
      if (stop) audio.stop(id);
      else audio.pause(id);
    }
    // A pause keeps the number, because resumeCurrentAudio needs it.
    if (stop) this._currentAudioData = silence;
  }

  resumeCurrentAudio() {
    const { id } = this._currentAudioData;
    if (id !== -1 && audio.state(id) === 'paused') audio.resume(id);
  }

  stopAllAudio() {
    this.stopRepeatAudio();
    this.pauseOrStopCurrentAudio(true);
  }
}
