import type { ClipData } from 'jsx';
import { sampleRate } from 'sound/curve';
import { soundOf } from '../../audio/device';
import { log } from '../../log/log';
import { again } from '../again';
import { bring } from '../line';
import type { Rendering } from './perform';
import type { Answer } from './studio-worker';
import address from './studio-worker?worker&url';

export interface Take {
  buffer: AudioBuffer;
  /** Its end runs into its start, so both need a fade when it plays only once. */
  loops: boolean;
}

interface Order {
  clip: ClipData;
  done(rendering: Rendering | undefined): void;
}

/** Seconds of sound that are kept for the next time: both tunes, or the fullest level and the screens. A minute takes 8 MB. */
const room = 170;

/** Seconds of the longest clip that may be made where the game itself runs: a tune would hold it up for as long as nine. */
const longest = 12;

/** Milliseconds that a worker may take to begin. */
const patience = 8000;

/** Makes or loads the sound of a clip, ahead of its cue if asked in time, and keeps what was asked for last. */
export class Studio {
  private readonly takes = new Map<string, { take: Promise<Take | undefined>; seconds: number }>();
  private readonly orders: Order[] = [];
  private busy = false;
  /** None where workers don't run, and not yet any before the first order. */
  private worker: Worker | null | undefined;

  /** What is needed at once goes before what is only prepared. Nothing comes of a clip that can't be made. */
  take(clip: ClipData, urgent: boolean): Promise<Take | undefined> {
    const key = soundOf(clip);
    const kept = this.takes.get(key);
    // Taken out and put back, it stands last in line to be thrown away.
    this.takes.delete(key);
    const entry = kept ?? { take: this.record(clip, urgent), seconds: clip.seconds };
    this.takes.set(key, entry);
    if (kept && urgent) this.hurry(clip);
    this.tidy();
    // What went wrong is tried again the next time.
    void entry.take.then((take) => take ?? this.takes.delete(key));
    return entry.take;
  }

  /** Who still waits for it gets nothing. */
  forget(clip: ClipData): void {
    this.takes.delete(soundOf(clip));
    const place = this.orders.findIndex((order) => order.clip === clip);
    if (place >= 0) this.orders.splice(place, 1)[0].done(undefined);
  }

  private tidy(): void {
    let seconds = 0;
    for (const entry of this.takes.values()) seconds += entry.seconds;
    for (const [key, entry] of this.takes) {
      if (seconds <= room || this.takes.size === 1) return;
      this.takes.delete(key);
      seconds -= entry.seconds;
    }
  }

  private async record(clip: ClipData, urgent: boolean): Promise<Take | undefined> {
    const recording = clip.file && (await this.load(clip.file));
    if (recording) return { buffer: recording, loops: false };
    if (clip.line === undefined && clip.effect === undefined) return undefined;
    const rendering = await new Promise<Rendering | undefined>((done) => {
      this.orders[urgent ? 'unshift' : 'push']({ clip, done });
      this.next();
    });
    if (!rendering) return undefined;
    const buffer = new AudioBuffer({ length: rendering.samples.length, sampleRate });
    buffer.copyToChannel(rendering.samples, 0);
    return { buffer, loops: rendering.loops };
  }

  private async load(file: string): Promise<AudioBuffer | undefined> {
    try {
      const recording = await (await bring(file)).arrayBuffer();
      // The device itself may not exist yet, and this one never sounds.
      return await new OfflineAudioContext(1, 1, 44100).decodeAudioData(recording);
    } catch (error) {
      log.error(`The recording ${file} can't be played:`, error);
    }
  }

  private hurry(clip: ClipData): void {
    const place = this.orders.findIndex((order) => order.clip.line === clip.line && order.clip.effect === clip.effect);
    if (place > 0) this.orders.unshift(...this.orders.splice(place, 1));
  }

  private async next(): Promise<void> {
    if (this.busy) return;
    this.busy = true;
    for (let order = this.orders.shift(); order; order = this.orders.shift()) {
      const { clip, done } = order;
      done(
        await this.make(clip).catch((error) => {
          log.error(`No sound for "${clip.line ?? clip.effect}":`, error);
          return undefined;
        }),
      );
    }
    this.busy = false;
  }

  private async make(clip: ClipData): Promise<Rendering> {
    if (this.worker === undefined) this.worker = await hire();
    const answer = this.worker && (await this.ask(this.worker, clip));
    if (answer && 'fault' in answer) throw new Error(answer.fault);
    if (answer) return answer;
    if (clip.seconds > longest) throw new Error('It would hold up the game.');
    // A frame may come late, but the joke is heard.
    return (await again(() => import('./perform'))).perform(clip);
  }

  private ask(worker: Worker, clip: ClipData): Promise<Answer | undefined> {
    return new Promise((resolve) => {
      worker.onmessage = ({ data }: MessageEvent<Answer>) => resolve(data);
      worker.onerror = () => {
        this.worker = undefined;
        resolve(undefined);
      };
      worker.postMessage(clip);
    });
  }
}

async function hire(): Promise<Worker | null> {
  for (let attempt = 0; attempt < 3; attempt++) {
    await bring(address);
    const worker = await begun().catch(() => null);
    if (worker) return worker;
  }
  log.warn('Sounds are made without a worker.');
  return null;
}

/** Some browsers have none, refuse them, or never run what they should. */
async function begun(): Promise<Worker | null> {
  const worker = new Worker(address, { type: 'module' });
  const hasBegun = await new Promise<boolean>((settle) => {
    worker.onmessage = () => settle(true);
    worker.onerror = () => settle(false);
    setTimeout(settle, patience, false);
  });
  if (hasBegun) return worker;
  worker.terminate();
  return null;
}
