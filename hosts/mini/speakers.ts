import type { HostAudio } from 'engine/mini/host';
import type { Disk } from './disk';
import type { Time } from './time';

/** Nothing is heard in a worker: these note which file plays. Each lasts a second, unless it loops. */
export class Speakers {
  /** Every file that began, with its first bytes. */
  readonly played: { file: string; loop: boolean; start: number[] }[] = [];
  private readonly sounding = new Set<HostAudio>();
  private count = 0;

  constructor(
    private readonly disk: Disk,
    private readonly time: Time,
  ) {}

  get playing() {
    return [...this.sounding].map(({ src }) => src);
  }

  /** As a call does. */
  interrupt() {
    this.sounding.clear();
  }

  createInnerAudioContext = (): HostAudio => {
    if (++this.count > 10) throw new Error('Too many players.');
    const { setTimeout, clearTimeout } = this.time.globals;
    let ended = () => {};
    let end = 0;
    const hush = () => {
      clearTimeout(end);
      this.sounding.delete(player);
    };
    const player: HostAudio = {
      src: '',
      loop: false,
      volume: 1,
      startTime: 0,
      play: () => {
        if (!(player.volume >= 0 && player.volume <= 1)) throw new Error(`There is no volume ${player.volume}.`);
        hush();
        this.played.push({ file: player.src, loop: player.loop, start: [...this.disk.read(player.src).subarray(0, 2)] });
        this.sounding.add(player);
        if (!player.loop) end = setTimeout(() => [hush(), ended()], 1000);
      },
      pause: hush,
      stop: hush,
      onEnded: (listener) => void (ended = listener),
      onError() {},
    };
    return player;
  };
}
