import type { ClipData } from 'jsx';
import { common } from 'sound/names';
import type { SoundDevice, SoundHandle } from '../../audio/device';
import { Playing } from './playing';
import { Studio } from './studio';

/** Browsers let a page sound only after one of these. */
const touches = ['mousedown', 'pointerup', 'touchend', 'keydown'];

/** Loud moments are pressed together above this level (dB), so that a tenfold volume never tears. */
const ceiling = -4;
const pressure = 20;
/** Browsers lift everything again by this share of what the ceiling takes away from full scale. */
const lift = -ceiling * (1 - 1 / pressure) * 0.6;

interface Desk {
  context: AudioContext;
  all: GainNode;
}

/** Clips longer than this are tunes: they take a second to make, and no click shall wait for them. */
const long = 20;

/** The browser's loudspeaker. Silent until the first touch; music and loops that were asked for earlier begin then. */
export class WebSound implements SoundDevice {
  private readonly studios = typeof AudioContext === 'undefined' ? undefined : { short: new Studio(), long: new Studio() };
  private desk: Desk | undefined;
  private early: { playing: Playing; begin: () => void }[] = [];
  private suspended = false;

  constructor(private readonly newContext = () => new AudioContext({ latencyHint: 'interactive' })) {
    if (!this.studios) return;
    // Kept for good: calls and alarms take the sound away, and only a touch brings it back.
    for (const type of touches) addEventListener(type, this.touched, { capture: true, passive: true });
    for (const effect of common) void this.prepare({ effect, seconds: 1 });
  }

  /** Done when the clip can sound at once. */
  async prepare(clip: ClipData): Promise<void> {
    await this.studioFor(clip)?.take(clip, false);
  }

  forget(clip: ClipData): void {
    this.studioFor(clip)?.forget(clip);
  }

  play(
    clip: ClipData,
    { loop, volume, offset = 0, music = false }: { loop: boolean; volume: number; offset?: number; music?: boolean },
  ): SoundHandle {
    const playing = new Playing(loop, volume, offset, clip.volume);
    const begin = () => void this.begin(clip, playing);
    if (this.desk) begin();
    else if (loop || music) {
      void this.prepare(clip);
      this.early = [...this.early.filter(({ playing }) => !playing.stopped), { playing, begin }];
    }
    return playing;
  }

  suspend(): void {
    this.suspended = true;
    if (!this.desk) return;
    const { context, all } = this.desk;
    all.gain.setTargetAtTime(0, context.currentTime, 0.005);
    setTimeout(() => this.suspended && context.suspend(), 30);
  }

  resume(): void {
    this.suspended = false;
    if (!this.desk) return;
    const { context, all } = this.desk;
    void context.resume();
    all.gain.setTargetAtTime(1, context.currentTime, 0.02);
  }

  private studioFor({ seconds }: ClipData): Studio | undefined {
    return this.studios?.[seconds > long ? 'long' : 'short'];
  }

  private async begin(clip: ClipData, playing: Playing): Promise<void> {
    if (!this.desk) return;
    const { context, all } = this.desk;
    const asked = context.currentTime;
    const take = await this.studioFor(clip)?.take(clip, true);
    if (take) playing.begin(context, all, take, context.currentTime - asked);
  }

  private readonly touched = (): void => {
    if (!this.desk) {
      this.desk = this.open();
      for (const { begin } of this.early.splice(0)) begin();
    }
    const { context } = this.desk;
    if (!this.suspended && context.state !== 'running') void context.resume();
  };

  private open(): Desk {
    const context = this.newContext();
    const limiter = new DynamicsCompressorNode(context, { threshold: ceiling, knee: 0, ratio: pressure, attack: 0.002, release: 0.12 });
    const [all, trim] = [1, 10 ** (-lift / 20)].map((gain) => new GainNode(context, { gain }));
    all.connect(limiter).connect(trim).connect(context.destination);
    return { context, all };
  }
}
