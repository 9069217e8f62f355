import type { RigAsset, SpriteFrame } from '../assets/assets';
import { Component } from '../component/component';
import { component, stored } from '../component/registry';

const later = (): never => {
  throw new Error('not built yet');
};

export interface Slot {
  readonly name: string;
  readonly boneName: string;
  /** 0 or 1 by scripts; lies over the animation and holds until a script changes it. */
  alpha: number;
  /** The name of what it shows; a script's value holds until a script or a skin changes it. */
  attachment: string | null;
}

export interface Bone {
  readonly name: string;
  /** Off: what hangs on the bone is not drawn. */
  active: boolean;
  x: number;
  y: number;
  rotation: number;
  scaleX: number;
  scaleY: number;
}

/** One run of an animation. */
export interface Track {
  readonly animation: string;
  readonly loop: boolean;
  /** Loops that have ended. */
  readonly loops: number;
  /** Called at the end of every loop and of a single run, for this run only. */
  onComplete?: (track: Track) => void;
}

export type SkeletonEvent =
  | 'START'
  | 'LOOP_COMPLETE'
  | 'COMPLETE'
  | 'FADE_IN'
  | 'FADE_IN_COMPLETE'
  | 'FADE_OUT'
  | 'FADE_OUT_COMPLETE'
  | 'FRAME_EVENT'
  | 'SOUND_EVENT';

/**
 * Plays a movable figure. Time is counted with the frames, so completions come without a screen too. A name that the
 * figure lacks is logged and plays an empty second, so that whoever waits goes on.
 */
@component('Skeleton')
export class Skeleton extends Component {
  @stored rig: RigAsset | null = null;
  /** Plays when the node is first shown, unless a script has chosen another before. */
  @stored animation = '';
  @stored loop = true;
  @stored skin = '';
  /** 0 freezes and completes nothing. */
  @stored timeScale = 1;
  @stored paused = false;

  /** Replaces the running animation at once. */
  setAnimation(_name: string, _loop = true): Track {
    return later();
  }

  /** So many times; -1 as often as the animation itself says, 0 for ever. */
  playTimes(_name: string, _times = -1): Track {
    return later();
  }

  clearTracks(): void {
    later();
  }

  setToSetupPose(): void {
    later();
  }

  /** The skin's attachments replace the slots' present ones, cleared ones included. */
  setSkin(_name: string): void {
    later();
  }

  findSlot(_name: string): Slot | null {
    return later();
  }

  findBone(_name: string): Bone | null {
    return later();
  }

  /** The one listener for the end of every loop and single run; none removes it. */
  setCompleteListener(_listener: ((track: Track) => void) | null): void {
    later();
  }

  addListener(_kind: SkeletonEvent, _listener: (track: Track) => void, _owner?: unknown): void {
    later();
  }

  removeListeners(_kind: SkeletonEvent): void {
    later();
  }

  hasAnimation(_name: string): boolean {
    return later();
  }

  get animationNames(): string[] {
    return later();
  }

  /** Seconds; 0 when there is none of that name. */
  durationOf(_name: string): number {
    return later();
  }

  /** Slots with their bones, in drawing order, as the figure's data has them. */
  get slotData(): readonly { name: string; bone: string }[] {
    return later();
  }

  /** Puts another picture on a slot. */
  setSlotFrame(_slot: string, _frame: SpriteFrame | null): void {
    later();
  }
}
