import type { RigAsset, SpriteFrame } from '../assets/assets';
import { callMethod, countsFrom, engineReset, frame, inFrame, timeSlack } from '../clock/frame';
import { WalkList } from '../clock/walk-list';
import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import { log } from '../log/log';
import { Figure } from './figure';
import type { BoneState } from './pose';
import type { Movement } from './rig-table';

export interface Slot {
  readonly name: string;
  readonly boneName: string;
  /** 0 or 1 by scripts; lies over the animation and holds until a script changes it. */
  alpha: number;
  /** The name of what it shows; a script's value holds until a script or a skin changes it. */
  attachment: string | null;
}

export interface Bone extends BoneState {
  readonly name: string;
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

/** One animation replaces another at once, so nothing ever fades; no figure has events on its keys yet. */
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

class Run implements Track {
  loops = 0;
  time = 0;
  ended = false;
  /** The first frame whose length counts. */
  from = countsFrom();
  onComplete?: (track: Track) => void;

  constructor(
    readonly animation: string,
    readonly movement: Movement | undefined,
    /** 0 is for ever. */
    public times: number,
  ) {}

  get loop() {
    return this.times === 0;
  }

  get duration() {
    return this.movement?.duration ?? 1;
  }

  restart() {
    this.loops = 0;
    this.time = 0;
    this.ended = false;
    this.from = countsFrom();
  }
}

/**
 * Plays a movable figure. Time is counted with the frames, so completions come without a screen too. A name that the
 * figure lacks is logged and plays an empty second, so that whoever waits goes on.
 */
@component('Skeleton')
export class Skeleton extends Component {
  @stored rig: RigAsset | null = null;
  /** 0 freezes and completes nothing. */
  @stored timeScale = 1;
  @stored paused = false;
  /** Slots that are not seen until a script gives them their alpha. */
  @stored hiddenSlots: readonly string[] = [];

  private shown: Figure | null = null;
  private run: Run | null = null;
  private wantedAnimation = '';
  private wantedLoop = true;
  private wantedSkin = '';
  /** A script has had its say, so the scene's default must not come over it. */
  private chosen = false;
  private loaded = false;
  /** On a shown node. */
  private playing = false;
  private whenComplete: ((track: Track) => void) | null = null;
  private listeners: { kind: SkeletonEvent; call: (track: Track) => void }[] = [];

  /** Plays when the node is first shown, unless a script has chosen another before. */
  @stored
  get animation(): string {
    return this.wantedAnimation;
  }

  set animation(name: string) {
    this.wantedAnimation = name;
    if (this.loaded && name) this.setAnimation(name, this.wantedLoop);
  }

  /** Switched off while an animation runs, its present loop is the last. */
  @stored
  get loop(): boolean {
    return this.wantedLoop;
  }

  set loop(loop: boolean) {
    this.wantedLoop = loop;
    if (this.run && !this.run.ended) this.run.times = loop ? 0 : this.run.loops + 1;
  }

  @stored
  get skin(): string {
    return this.wantedSkin;
  }

  set skin(name: string) {
    this.wantedSkin = name;
    if (this.shown && name) this.setSkin(name);
  }

  /** The figure as it stands now, for whoever draws it. */
  get figure(): Figure | null {
    const data = this.rig?.data;
    if (this.shown?.data !== data) {
      this.shown = data ? new Figure(data) : null;
      if (this.wantedSkin) this.shown?.setSkin(this.wantedSkin);
      for (const slot of this.shown?.slots ?? []) if (this.hiddenSlots.includes(slot.name)) slot.alpha = 0;
    }
    return this.shown;
  }

  override onLoad() {
    this.loaded = true;
    if (!this.chosen && this.wantedAnimation) this.setAnimation(this.wantedAnimation, this.wantedLoop);
  }

  override onEnable() {
    this.playing = true;
    players.add(this);
    if (this.run?.ended) this.run.restart();
  }

  override onDisable() {
    this.playing = false;
    players.remove(this);
  }

  /** Replaces the running animation at once. */
  setAnimation(name: string, loop = true): Track {
    return this.play(name, loop ? 0 : 1);
  }

  /** So many times; -1 as often as the animation itself says, 0 for ever. */
  playTimes(name: string, times = -1): Track {
    return this.play(name, times < 0 ? (this.figure?.table.movement(name)?.playTimes ?? 1) : times);
  }

  private play(name: string, times: number): Track {
    const movement = this.figure?.table.movement(name);
    if (!movement) log.error(`The figure of "${this.node.name}" has no animation "${name}".`);
    const run = new Run(name, movement, times);
    this.chosen = true;
    this.run = run;
    this.wantedAnimation = name;
    this.wantedLoop = times === 0;
    this.show(run);
    this.tell('START', run);
    return run;
  }

  /** The figure stays as it stands. */
  clearTracks(): void {
    this.chosen = true;
    this.run = null;
  }

  /** The skin's attachments replace the slots' present ones, cleared ones included. */
  setSkin(name: string): void {
    this.wantedSkin = name;
    if (this.figure && !this.figure.setSkin(name)) log.error(`The figure of "${this.node.name}" has no skin "${name}".`);
  }

  findSlot(name: string): Slot | null {
    return this.figure?.slots.find((slot) => slot.name === name) ?? null;
  }

  findBone(name: string): Bone | null {
    return this.figure?.bones.find((bone) => bone.name === name) ?? null;
  }

  /** The one listener for the end of every loop and single run; none removes it. */
  setCompleteListener(listener: ((track: Track) => void) | null): void {
    this.whenComplete = listener;
  }

  addListener(kind: SkeletonEvent, listener: (track: Track) => void, owner?: unknown): void {
    this.listeners.push({ kind, call: (track) => listener.call(owner, track) });
  }

  removeListeners(kind: SkeletonEvent): void {
    this.listeners = this.listeners.filter((listener) => listener.kind !== kind);
  }

  hasAnimation(name: string): boolean {
    return !!this.figure?.table.movement(name);
  }

  /** Seconds; 0 when there is none of that name. */
  durationOf(name: string): number {
    return this.figure?.table.movement(name)?.duration ?? 0;
  }

  /** Slots with their bones, in drawing order, as the figure's data has them. */
  get slotData(): readonly { name: string; bone: string }[] {
    return this.rig?.data.slots ?? [];
  }

  /** Puts another picture on a slot; none gives the slot its attachment back. */
  setSlotFrame(slot: string, frame: SpriteFrame | null): void {
    const found = this.figure?.slots.find(({ name }) => name === slot);
    if (found) found.frame = frame;
  }

  /** One frame of the running animation, with every loop that ends in it. */
  advance(dt: number) {
    const run = this.run;
    if (!run || run.ended || run.from > frame.number || !this.isRunning) return;
    run.time += dt * this.timeScale;
    while (run.time > run.duration - timeSlack) {
      run.loops++;
      run.ended = run.times > 0 && run.loops >= run.times;
      run.time = run.ended ? run.duration : Math.max(0, run.time - run.duration);
      this.show(run);
      this.complete(run);
      if (run !== this.run || run.ended || !run.duration || !this.isRunning) return;
    }
    this.show(run);
  }

  private get isRunning() {
    return !this.paused && this.timeScale > 0 && this.playing;
  }

  private show(run: Run) {
    const figure = this.figure;
    if (!figure) return;
    figure.movement = run.movement;
    figure.time = run.time;
  }

  private complete(run: Run) {
    // A listener that replaces another counts from the next end on.
    const listeners = [run.onComplete, this.whenComplete];
    for (const listener of listeners) if (listener) callMethod(null, listener, run);
    this.tell(run.ended ? 'COMPLETE' : 'LOOP_COMPLETE', run);
  }

  private tell(kind: SkeletonEvent, run: Run) {
    for (const listener of [...this.listeners]) {
      if (listener.kind === kind && this.listeners.includes(listener)) callMethod(null, listener.call, run);
    }
  }
}

const players = new WalkList<Skeleton>();
const advance = (player: Skeleton, dt: number) => player.advance(dt);

inFrame('figures', (dt) => players.walk(advance, dt));
engineReset.read(() => players.clear());
