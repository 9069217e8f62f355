import type { SoundHandle } from '../../audio/device';
import type { Take } from './studio';

/** Short enough not to be heard as a fade, long enough not to be heard as a click. */
const soft = 0.012;

/** How late a sound may begin from its start; later it joins in where it should be by then. */
const patience = 0.3;

/** One sound that was asked for. It can be told everything before it sounds, and also if it never will. */
export class Playing implements SoundHandle {
  private context: AudioContext | undefined;
  private take: Take | undefined;
  private output: GainNode | undefined;
  private source: { node: AudioBufferSourceNode; edge: GainNode } | undefined;
  /** The moment of the context at which the sound was, or would have been, at its start. */
  private started = 0;
  private paused = false;
  stopped = false;

  /** `own`: how loud the clip itself is. */
  constructor(
    private readonly loop: boolean,
    private volume: number,
    private position: number,
    private readonly own = 1,
  ) {}

  /** `late`: seconds since it should have begun. */
  begin(context: AudioContext, target: AudioNode, take: Take, late: number): void {
    if (this.stopped) return;
    this.context = context;
    this.take = take;
    this.output = new GainNode(context, { gain: this.volume * this.own });
    this.output.connect(target);
    if (late > patience && !this.loop) this.position += late;
    if (!this.paused) this.sound();
  }

  setVolume(volume: number): void {
    this.volume = volume;
    if (this.context) this.output?.gain.setTargetAtTime(volume * this.own, this.context.currentTime, soft);
  }

  pause(): void {
    if (this.paused || this.stopped) return;
    this.paused = true;
    if (this.context && this.source) this.position = this.context.currentTime - this.started;
    this.hush();
  }

  resume(): void {
    if (!this.paused || this.stopped) return;
    this.paused = false;
    this.sound();
  }

  stop(): void {
    this.stopped = true;
    this.hush();
  }

  private sound(): void {
    const { context, output, take } = this;
    if (!context || !output || !take) return;
    const { buffer, loops } = take;
    const from = this.loop ? this.position % buffer.duration : this.position;
    if (from >= buffer.duration) return;
    const now = context.currentTime;
    const node = new AudioBufferSourceNode(context, { buffer, loop: this.loop });
    const edge = new GainNode(context);
    if (from > 0 || loops) edge.gain.setValueAtTime(0, now).linearRampToValueAtTime(1, now + soft);
    if (loops && !this.loop) {
      const end = now + buffer.duration - from;
      edge.gain.setValueAtTime(1, Math.max(now + soft, end - 0.15)).linearRampToValueAtTime(0, end);
    }
    node.connect(edge).connect(output);
    node.onended = () => edge.disconnect();
    node.start(now, from);
    this.started = now - from;
    this.source = { node, edge };
  }

  private hush(): void {
    if (!this.context || !this.source) return;
    const { node, edge } = this.source;
    const now = this.context.currentTime;
    edge.gain.cancelScheduledValues(now);
    edge.gain.setTargetAtTime(0, now, soft / 3);
    node.stop(now + soft * 2);
    this.source = undefined;
  }
}
