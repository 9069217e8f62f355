import type { AudioClip } from '../assets/assets';
import { engine } from '../clock/clock';
import { engineReset, inFrame, shownChanged, timeSlack } from '../clock/frame';
import type { SoundDevice, SoundHandle } from './device';

export type SoundState = 'playing' | 'paused' | 'ended';

interface Sound {
  readonly id: number;
  readonly clip: AudioClip;
  readonly loop: boolean;
  readonly music: boolean;
  volume: number;
  /** Seconds heard before the frame time `since`. */
  heard: number;
  since: number;
  isPaused: boolean;
  readonly handle: SoundHandle | undefined;
}

/** How loud music stays while somebody speaks, and how much of its volume it gives up and takes back in a second. */
const background = 0.2;
const [away, back] = [6, 0.5];

/** Sounds by number; -1 is nothing. They last as long as their clip says, whether or not anything can be heard. */
export class Audio {
  device: SoundDevice | undefined;

  private sounds = new Map<number, Sound>();
  private lastId = 0;
  private music = -1;
  private areEffectsHeard = true;
  /** The share of their volume that music and whoever plays it in a scene have now. */
  private nearness = 1;

  /** Off, effects go on unheard. Music is another matter. */
  get effectsHeard(): boolean {
    return this.areEffectsHeard;
  }

  set effectsHeard(heard: boolean) {
    this.areEffectsHeard = heard;
    for (const sound of this.sounds.values()) sound.handle?.setVolume(this.heardVolume(sound));
  }

  /** Has the sound rendered ahead of need. */
  prepare(clip: AudioClip): void {
    this.device?.prepare(clip.data);
  }

  forget(clip: AudioClip): void {
    this.device?.forget?.(clip.data);
  }

  playEffect(clip: AudioClip | null, loop = false, volume = 1): number {
    return clip ? this.play(clip, loop, volume, false) : -1;
  }

  /** The one music channel; replaces what plays there. */
  playMusic(clip: AudioClip | null, loop = true, volume = 1): number {
    this.stopMusic();
    if (clip) this.music = this.play(clip, loop, volume, true);
    return this.music;
  }

  stopMusic(): void {
    this.stop(this.music);
    this.music = -1;
  }

  pauseMusic(): void {
    this.pause(this.music);
  }

  resumeMusic(): void {
    this.resume(this.music);
  }

  get isMusicPlaying(): boolean {
    return this.state(this.music) === 'playing';
  }

  /** Unknown or ended numbers are ignored. */
  stop(id: number): void {
    this.sounds.get(id)?.handle?.stop();
    this.sounds.delete(id);
  }

  pause(id: number): void {
    const sound = this.find(id);
    if (!sound || sound.isPaused) return;
    sound.heard = timeOf(sound);
    sound.isPaused = true;
    sound.handle?.pause();
  }

  resume(id: number): void {
    const sound = this.find(id);
    if (!sound?.isPaused) return;
    sound.isPaused = false;
    sound.since = engine.time;
    sound.handle?.resume();
  }

  /** 1 is as loud as the clip was made; more is louder, as far as the device goes. */
  setVolume(id: number, volume: number): void {
    const sound = this.find(id);
    if (!sound) return;
    sound.volume = Math.max(0, volume);
    sound.handle?.setVolume(this.heardVolume(sound));
  }

  state(id: number): SoundState {
    const sound = this.find(id);
    if (!sound) return 'ended';
    return sound.isPaused ? 'paused' : 'playing';
  }

  /** 0 once it has ended. */
  duration(id: number): number {
    return this.find(id)?.clip.duration ?? 0;
  }

  currentTime(id: number): number {
    const sound = this.find(id);
    if (!sound) return 0;
    const time = timeOf(sound);
    return sound.loop && sound.clip.duration > 0 ? time % sound.clip.duration : time;
  }

  stopAll(): void {
    for (const id of [...this.sounds.keys()]) this.stop(id);
    this.music = -1;
  }

  pauseAll(): void {
    for (const id of [...this.sounds.keys()]) this.pause(id);
  }

  /** What sounds now, for tests. */
  playing(): { id: number; name: string; loop: boolean; volume: number; music: boolean }[] {
    return [...this.sounds.values()]
      .filter((sound) => this.state(sound.id) === 'playing')
      .map(({ id, clip, loop, volume, music }) => ({ id, name: clip.name, loop, volume, music }));
  }

  /** Music gives way at once, and comes back so slowly that it does not rise between two lines. */
  makeRoom(dt: number): void {
    const sounds = [...this.sounds.values()];
    const isSpoken = sounds.some((sound) => isInFront(sound) && this.state(sound.id) === 'playing');
    const nearness = isSpoken ? Math.max(background, this.nearness - away * dt) : Math.min(1, this.nearness + back * dt);
    if (nearness === this.nearness) return;
    this.nearness = nearness;
    for (const sound of sounds) if (isBehind(sound)) sound.handle?.setVolume(this.heardVolume(sound));
  }

  /** As after a start. */
  reset(): void {
    this.stopAll();
    this.effectsHeard = true;
    this.nearness = 1;
  }

  private play(clip: AudioClip, loop: boolean, volume: number, music: boolean): number {
    for (const id of [...this.sounds.keys()]) this.find(id);
    const id = ++this.lastId;
    const handle = this.device?.play(clip.data, { loop, volume: this.heardVolume({ clip, volume, music }), music });
    this.sounds.set(id, { id, clip, loop, music, volume, heard: 0, since: engine.time, isPaused: false, handle });
    return id;
  }

  private heardVolume(sound: Pick<Sound, 'clip' | 'volume' | 'music'>): number {
    if (!sound.music && !this.areEffectsHeard) return 0;
    return Math.max(0, sound.volume) * (isBehind(sound) ? this.nearness : 1);
  }

  /** Forgets a sound that has come to its end. */
  private find(id: number): Sound | undefined {
    const sound = this.sounds.get(id);
    if (!sound || sound.loop || timeOf(sound) < sound.clip.duration - timeSlack) return sound;
    this.sounds.delete(id);
    return undefined;
  }
}

const timeOf = ({ heard, since, isPaused }: Sound) => (isPaused ? heard : heard + engine.time - since);

const isBehind = ({ clip, music }: Pick<Sound, 'clip' | 'music'>) => music || clip.data.stands === 'behind';
const isInFront = ({ clip }: Sound) => clip.data.line !== undefined || clip.data.stands === 'in front';

export const audio = new Audio();

inFrame('update', (dt) => audio.makeRoom(dt));
engineReset.read(() => audio.reset());
shownChanged.read((shown) => (shown ? audio.device?.resume() : audio.device?.suspend()));
