import { Component } from '../component/component';
import { component, stored } from '../component/registry';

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

  /** The first clip when no name is given. */
  play(_name?: string): void {
    throw new Error('not built yet');
  }

  stop(): void {
    throw new Error('not built yet');
  }
}
