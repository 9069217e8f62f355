import { AudioManager } from 'Script/Core/Audio/AudioManager';
import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { type Goals, Label, type Playing, type Point, Skeleton, type Sprite, type Story, tween } from 'engine';
import { AudioName } from '../Config/GameConfig';
import { ToolDrag } from '../Tool/ToolDrag';
import { ToolSpeak } from '../Tool/ToolSpeak';
import { type Drag, LevelHands } from './LevelHands';

type Names = Named | readonly Named[];

const each = (names: Names): readonly Named[] => (Array.isArray(names) ? names : [names as Named]);

/**
 * What level scripts tell their stories with. Whatever takes time returns its seconds: `yield` waits for them in a story,
 * and without `yield` the next line goes on at once.
 */
export abstract class LevelMoves extends LevelHands {
  /** Plays a scene that unfolds in time. It waits while the level is hidden, and ends with it. */
  play(story: Story): Playing {
    return this.playStory(story);
  }

  /** One call, so many seconds from now. */
  after(seconds: number, then: () => void) {
    this.scheduleOnce(then, seconds);
  }

  // ---------------------------------------------------------------- parts of nodes

  /** The drag tool of a thing. */
  drag(named: Named): ToolDrag {
    return this.part(named, ToolDrag);
  }

  speaker(named: Named): ToolSpeak {
    return this.part(named, ToolSpeak);
  }

  label(named: Named): Label {
    return this.part(named, Label);
  }

  skeleton(named: Named): Skeleton {
    return this.part(named, Skeleton);
  }

  private part<T extends ToolDrag | ToolSpeak | Label | Skeleton | Sprite>(named: Named, type: new () => T): T {
    const part = this.nodeOf(named).getComponent(type);
    if (!part) throw new Error(`${this.className}: "${typeof named === 'string' ? named : named.name}" has no ${type.name}`);
    return part;
  }

  // ---------------------------------------------------------------- showing

  show(names: Names) {
    for (const name of each(names)) this.nodeOf(name).active = true;
  }

  hide(names: Names) {
    for (const name of each(names)) this.nodeOf(name).active = false;
  }

  swap(gone: Names, come: Names) {
    this.hide(gone);
    this.show(come);
  }

  isShown(named: Named): boolean {
    return this.nodeOf(named).active;
  }

  /** A door, a drawer, a lid. */
  open({ show = [], hide = [] }: { show?: Names; hide?: Names }) {
    AudioManager.getInstance().playSound(AudioName.openDoor);
    this.swap(hide, show);
  }

  // ---------------------------------------------------------------- moving

  moveTo(named: Named, x: number, y: number, seconds: number): number {
    return this.glide(named, seconds, { x, y });
  }

  moveBy(named: Named, x: number, y: number, seconds: number): number {
    tween(this.nodeOf(named)).by(seconds, { x, y }).start();
    return seconds;
  }

  turnTo(named: Named, angle: number, seconds: number): number {
    return this.glide(named, seconds, { angle });
  }

  scaleTo(named: Named, scale: number, seconds: number): number {
    return this.glide(named, seconds, { scale });
  }

  fadeTo(named: Named, opacity: number, seconds: number): number {
    return this.glide(named, seconds, { opacity });
  }

  private glide(named: Named, seconds: number, goals: Record<string, number>): number {
    tween(this.nodeOf(named)).to(seconds, goals).start();
    return seconds;
  }

  /** From one picture to the next, for ever: a flapping wing, a flickering lamp. */
  flap(names: readonly Named[], seconds = 0.2) {
    const nodes = names.map((name) => this.nodeOf(name));
    let shown = 0;
    const turn = () => {
      shown = (shown + 1) % nodes.length;
      for (const [i, node] of nodes.entries()) node.opacity = i === shown ? 255 : 0;
    };
    this.schedule(turn, seconds);
  }

  /** To and fro for ever, by an angle to each side. */
  swing(named: Named, angle = 5, seconds = 0.5) {
    this.forever(named, tween().to(seconds, { angle }).to(seconds, { angle: -angle }));
  }

  /** Small and fast: cold, fear, an engine. */
  shiver(named: Named, by = 3, seconds = 0.05) {
    this.forever(named, tween().by(seconds, { x: by }).by(seconds, { x: -by }));
  }

  bob(named: Named, by = 10, seconds = 0.5) {
    this.forever(named, tween().by(seconds, { y: by }).by(seconds, { y: -by }));
  }

  pulse(named: Named, scale = 1.1, seconds = 0.4) {
    const { scale: still } = this.nodeOf(named);
    this.forever(
      named,
      tween()
        .to(seconds, { scale: still * scale })
        .to(seconds, { scale: still }),
    );
  }

  /** Between two states for ever: `{ scaleX: 1 }` and `{ scaleX: 0.7 }`. */
  toAndFro(named: Named, one: Goals, other: Goals, seconds: number) {
    this.forever(named, tween().to(seconds, one).to(seconds, other));
  }

  private forever(named: Named, movement: ReturnType<typeof tween>) {
    tween(this.nodeOf(named)).repeatForever(movement).start();
  }

  /** Ends every movement of a node where it is. */
  calm(named: Named) {
    this.nodeOf(named).stopTweens();
  }

  /** A figure's movement; for so many seconds, or as long as it lasts. Answers with that time. */
  animate(named: Named, animation: string, seconds?: number): number {
    const skeleton = this.skeleton(named);
    const once = skeleton.durationOf(animation);
    skeleton.setAnimation(animation, seconds !== undefined && seconds > once);
    return seconds ?? once;
  }

  /** A tool at work for so many seconds: scissors, a hammer, a cloth. It moves and is heard, then both stop. */
  work(named: Named, sound: string, seconds: number, animation = 'animation'): number {
    const tool = this.skeleton(named);
    const sounds = AudioManager.getInstance();
    tool.paused = false;
    tool.setAnimation(animation);
    sounds.playSound(sound, true);
    this.after(seconds, () => {
      tool.paused = true;
      sounds.stopByName(sound);
    });
    return seconds;
  }

  /** A number that rolls to another. */
  rollNumber(named: Named, from: number, to: number, seconds: number, unit = ''): number {
    const label = this.label(named);
    const value = { now: from };
    const write = () => {
      label.text = `${Math.round(value.now)}${unit}`;
    };
    const steps = Math.max(1, Math.min(Math.abs(to - from), Math.round(seconds * 30)));
    const step = tween()
      .by(seconds / steps, { now: (to - from) / steps })
      .call(write);
    tween(value).repeat(steps, step).start();
    return seconds;
  }

  // ---------------------------------------------------------------- things that are dragged

  /** It stays where it is and can't be taken any more. */
  pin(named: Named) {
    const tool = this.drag(named);
    tool.isBack = false;
    tool.isDrag = false;
  }

  /** What is worn comes off as it is grasped: the picture in place gives way to the thing in the hand. */
  liftOff(thing: Named, worn: Names, without: Names = []) {
    this.nodeOf(thing).opacity = 255;
    this.swap(worn, without);
  }

  /** It was dropped nowhere: back on, as if nothing had happened. */
  putBack(thing: Named, worn: Names, without: Names = []) {
    this.nodeOf(thing).opacity = 0;
    this.swap(without, worn);
  }

  /** Puts a thing on a marker inside a figure that has moved; from now on that is its home. */
  adjustPos(anchor: Named, thing: Named) {
    const node = this.nodeOf(thing);
    if (!node.parent) return;
    const place: Point = CCUtils.convertNodePos(this.nodeOf(anchor), node.parent);
    node.setPosition(place);
    const tool = node.getComponent(ToolDrag);
    if (tool) tool.initPos = place;
  }

  /** The first of these zones that is shown and lies under the finger. */
  zoneUnder(event: Drag, zones: readonly string[]): string | undefined {
    return zones.find((zone) => this.droppedOn(event, zone));
  }

  // ---------------------------------------------------------------- sounds of the house

  /** One of the game's common sounds; for so many seconds where a story waits for it. */
  playEffect(name: string, seconds = 0): number {
    AudioManager.getInstance().playSound(name);
    return seconds;
  }
}
