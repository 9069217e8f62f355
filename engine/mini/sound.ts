import type { ClipData } from 'jsx';
import type { SoundDevice, SoundHandle } from '../audio/device';
import { engine } from '../clock/clock';
import { log } from '../log/log';
import { files } from './files';
import type { HostAudio, MiniHost } from './host';

/** Android plays no more than ten at a time. */
const mostPlayers = 8;

/** Seconds that a sound may be late and still begin at its start; later it joins in where it should be by then. */
const patience = 0.3;

interface Sound {
  readonly file: string;
  readonly loop: boolean;
  volume: number;
  isPaused: boolean;
  player?: HostAudio;
}

/** Plays files, which the build has made of all clips, on a few of the host's players. */
export class MiniSound implements SoundDevice {
  /** Asked for and not over, the oldest first. */
  private readonly sounds = new Set<Sound>();
  private readonly players: HostAudio[] = [];
  private isSuspended = false;

  constructor(private readonly host: MiniHost) {
    // A call or an alarm has stopped them all.
    host.onAudioInterruptionEnd?.(() => {
      for (const sound of this.sounds) if (sound.loop) this.follow(sound);
    });
  }

  prepare({ file }: ClipData) {
    if (file) files.fetchAhead(file);
  }

  play({ file = '', seconds, volume: own = 1 }: ClipData, { loop, volume, offset = 0 }: Parameters<SoundDevice['play']>[1]): SoundHandle {
    const sound: Sound = { file, loop, volume: Math.min(1, volume * own), isPaused: false };
    this.sounds.add(sound);
    const asked = engine.time;
    const begin = (path: string) => {
      const late = engine.time - asked;
      const from = offset + (late > patience && !loop ? late : 0);
      if (from < seconds && this.sounds.has(sound)) this.begin(sound, path, from);
      else this.end(sound);
    };
    files
      .pathOf(file)
      .then(begin)
      .catch((error) => this.fail(sound, error));
    const pause = (isPaused: boolean) => this.follow(Object.assign(sound, { isPaused }));
    return {
      setVolume(volume) {
        sound.volume = Math.min(1, volume * own);
        if (sound.player) sound.player.volume = sound.volume;
      },
      pause: () => pause(true),
      resume: () => pause(false),
      stop: () => this.end(sound),
    };
  }

  suspend() {
    this.isSuspended = true;
    for (const sound of this.sounds) this.follow(sound);
  }

  resume() {
    this.isSuspended = false;
    for (const sound of this.sounds) this.follow(sound);
  }

  private begin(sound: Sound, src: string, startTime: number) {
    const player = this.freePlayer();
    if (!player) return this.end(sound);
    sound.player = Object.assign(player, { src, startTime, loop: sound.loop, volume: sound.volume });
    this.follow(sound);
  }

  private follow({ player, isPaused }: Sound) {
    if (isPaused || this.isSuspended) player?.pause();
    else player?.play();
  }

  private end(sound: Sound | undefined) {
    if (!sound) return;
    sound.player?.stop();
    sound.player = undefined;
    this.sounds.delete(sound);
  }

  private fail(sound: Sound, error: unknown) {
    log.warn(`The sound "${sound.file}" can't be played:`, error);
    this.end(sound);
  }

  private soundOn = (player: HostAudio) => [...this.sounds].find((sound) => sound.player === player);

  /** When all are busy, the oldest sound that would end anyway ends now. */
  private freePlayer(): HostAudio | undefined {
    const free = () => this.players.find((player) => !this.soundOn(player));
    if (free()) return free();
    if (this.players.length < mostPlayers) this.players.push(this.newPlayer());
    else this.end([...this.sounds].find(({ player, loop }) => player && !loop));
    return free();
  }

  private newPlayer(): HostAudio {
    const player = this.host.createInnerAudioContext();
    player.onEnded(() => {
      const sound = this.soundOn(player);
      if (!sound?.loop) this.end(sound);
    });
    player.onError((error) => {
      const sound = this.soundOn(player);
      if (!sound) return;
      files.forget(sound.file);
      this.fail(sound, error);
    });
    return player;
  }
}
