import { inFrame } from '../clock/frame';
import { WalkList } from '../clock/walk-list';
import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Node } from '../node/node';

/** A small movement of nodes below this one, as key frames: for each path and field, values at times. */
export interface MovementClip {
  name: string;
  duration: number;
  loop?: boolean;
  tracks: { path: string; field: 'x' | 'y' | 'angle' | 'scale' | 'scaleX' | 'scaleY' | 'opacity'; keys: [time: number, value: number][] }[];
}

@component('ClipPlayer')
export class ClipPlayer extends Component {
  @stored clips: MovementClip[] = [];
  /** Plays when the node is first shown. */
  @stored playOnLoad = '';
  /** None until the first play. */
  current: MovementClip | null = null;

  private time = 0;
  private isPlaying = false;
  /** The nodes that the clip's tracks move; an empty path is this node itself. */
  private moved: (Node | null)[] = [];

  override onLoad() {
    if (this.playOnLoad) this.play(this.playOnLoad);
  }

  override onEnable() {
    players.add(this);
  }

  override onDisable() {
    players.remove(this);
  }

  /** From its beginning; the first clip when no name is given. */
  play(name?: string): void {
    const clip = name === undefined ? this.clips[0] : this.clips.find((other) => other.name === name);
    if (!clip) return;
    this.current = clip;
    this.moved = clip.tracks.map(({ path }) => (path === '' ? this.node : this.node.find(path)));
    this.time = 0;
    this.isPlaying = true;
    this.show();
  }

  /** Everything stays where it is. */
  stop(): void {
    this.isPlaying = false;
  }

  /** @internal */
  advance(dt: number) {
    const { current } = this;
    if (!this.isPlaying || !current) return;
    this.time += dt;
    if (this.time >= current.duration) {
      if (current.loop && current.duration > 0) this.time %= current.duration;
      else {
        this.time = current.duration;
        this.isPlaying = false;
      }
    }
    this.show();
  }

  private show() {
    const { tracks } = this.current!;
    for (let i = 0; i < tracks.length; i++) {
      const node = this.moved[i];
      if (node) node[tracks[i].field] = valueAt(tracks[i].keys, this.time);
    }
  }
}

function valueAt(keys: readonly [time: number, value: number][], time: number): number {
  let next = 0;
  while (next < keys.length && keys[next][0] <= time) next++;
  if (next === 0) return keys[0]?.[1] ?? 0;
  const [from, start] = keys[next - 1];
  if (next === keys.length) return start;
  const [to, end] = keys[next];
  return start + ((end - start) * (time - from)) / (to - from);
}

const players = new WalkList<ClipPlayer>();
const advance = (player: ClipPlayer, dt: number) => player.advance(dt);
inFrame('figures', (dt) => players.walk(advance, dt));
