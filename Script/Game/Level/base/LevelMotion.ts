import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import { type Goals, Label, type Playing, Skeleton, Sprite, type Story, tween } from 'engine';
import { ToolDrag } from '../../Tool/ToolDrag';
import { ToolSpeak } from '../../Tool/ToolSpeak';
import { LevelHands } from './LevelHands';

type Part = ToolDrag | ToolSpeak | Label | Skeleton | Sprite;

/**
 * How things move. What ends answers with its seconds, so that a story can wait for it; what a node does for ever ends
 * with `calm`.
 */
export abstract class LevelMotion extends LevelHands {
  private readonly rolling = new Map<Label, Playing>();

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

  private part<T extends Part>(named: Named, type: new () => T): T {
    const part = this.nodeOf(named).getComponent(type);
    if (!part) throw new Error(`${this.className}: "${typeof named === 'string' ? named : named.name}" has no ${type.name}`);
    return part;
  }

  // ---------------------------------------------------------------- once

  moveTo(named: Named, x: number, y: number, seconds: number): number {
    return this.glide(named, seconds, { x, y });
  }

  moveBy(named: Named, x: number, y: number, seconds: number): number {
    return this.timed(tween(this.nodeOf(named)).by(seconds, { x, y }));
  }

  turnTo(named: Named, angle: number, seconds: number): number {
    return this.glide(named, seconds, { angle });
  }

  /** What is flipped stays flipped. */
  scaleTo(named: Named, scale: number, seconds: number): number {
    const { scaleX, scaleY } = this.nodeOf(named);
    return this.glide(named, seconds, { scaleX: scaleX < 0 ? -scale : scale, scaleY: scaleY < 0 ? -scale : scale });
  }

  fadeTo(named: Named, opacity: number, seconds: number): number {
    return this.glide(named, seconds, { opacity });
  }

  /** It is shown, and comes out of nothing. */
  fadeIn(named: Named, seconds = 0.5): number {
    Object.assign(this.nodeOf(named), { active: true, opacity: 0 });
    return this.fadeTo(named, 255, seconds);
  }

  /** It fades, and is hidden then. */
  fadeAway(named: Named, seconds: number): number {
    this.after(this.fadeTo(named, 0, seconds), () => {
      this.nodeOf(named).active = false;
    });
    return seconds;
  }

  /** A filled picture grows or is wiped away: a bar, a beam, a stain. */
  fillTo(named: Named, seconds: number, goal: { fillRange: number } | { fillStart: number }): number {
    return this.timed(tween(this.part(named, Sprite)).to(seconds, goal));
  }

  /** Back to the first view, wherever the player has panned and zoomed to: the pay-off is there. */
  stepBack(): number {
    const { x, y } = this._bgInitPos;
    return this.glide(this.bg, 0.3, { x, y, scale: this._bgScale });
  }

  /** From one angle to the next, each in so many seconds: `yield* this.turnThrough('needle', [-15, 15], 0.2, 3)`. */
  *turnThrough(named: Named, angles: readonly number[], seconds: number, times = 1): Story {
    for (let i = 0; i < times; i++) for (const angle of angles) yield this.turnTo(named, angle, seconds);
  }

  /** So far and back again, five times a second. */
  *jiggle(named: Named, x: number, y: number, times: number): Story {
    for (let i = 0; i < times; i++) {
      yield this.moveBy(named, x, y, 0.1);
      yield this.moveBy(named, -x, -y, 0.1);
    }
  }

  /** To any state: `glide('door', 0.3, { scaleX: 0.2 })`. */
  glide(named: Named, seconds: number, goals: Goals): number {
    return this.timed(tween(this.nodeOf(named)).to(seconds, goals));
  }

  /** A figure's movement; for so many seconds, or as long as it lasts. */
  animate(named: Named, animation: string, seconds?: number): number {
    const skeleton = this.skeleton(named);
    const once = skeleton.durationOf(animation);
    skeleton.setAnimation(animation, seconds !== undefined && seconds > once);
    return seconds ?? once;
  }

  /** A number that rolls to another, with its unit behind it or written as one likes. It ends the label's roll before. */
  rollNumber(named: Named, from: number, to: number, seconds = 1, unit: string | ((value: number) => string) = ''): number {
    const label = this.label(named);
    const steps = seconds && Math.min(Math.ceil(Math.abs(to - from)), Math.ceil(seconds * 30));
    const write = (value: number) => {
      label.text = typeof unit === 'string' ? `${value}${unit}` : unit(value);
    };
    function* roll() {
      for (let step = 0; step < steps; step++) {
        write(Math.round(from + ((to - from) * step) / steps));
        yield seconds / steps;
      }
      write(to);
    }
    this.rolling.get(label)?.stop();
    this.rolling.set(label, this.playStory(roll()));
    return seconds;
  }

  // ---------------------------------------------------------------- for ever

  /** What one figure or several do from now on, until they are given another movement. */
  loop(figures: Named | readonly Named[], animation: string) {
    for (const figure of [figures].flat()) this.skeleton(figure).setAnimation(animation);
  }

  /** Any movement, again and again. */
  forever(named: Named, movement: ReturnType<typeof tween>) {
    tween(this.nodeOf(named)).repeatForever(movement).start();
  }

  /** Between two states: `toAndFro('wing', { scaleX: 1 }, { scaleX: 0.7 }, 0.2)`. */
  toAndFro(named: Named, one: Goals, other: Goals, seconds: number) {
    this.forever(named, tween().to(seconds, one).to(seconds, other));
  }

  /** By an angle to each side. */
  swing(named: Named, angle = 5, seconds = 0.5) {
    this.toAndFro(named, { angle }, { angle: -angle }, seconds);
  }

  /** Small and fast: cold, fear, an engine. */
  shiver(named: Named, by = 3, seconds = 0.05) {
    this.forever(named, tween().by(seconds, { x: by }).by(seconds, { x: -by }));
  }

  bob(named: Named, by = 10, seconds = 0.5) {
    this.forever(named, tween().by(seconds, { y: by }).by(seconds, { y: -by }));
  }

  pulse(named: Named, by = 1.1, seconds = 0.4) {
    const { scaleX, scaleY } = this.nodeOf(named);
    this.toAndFro(named, { scaleX: scaleX * by, scaleY: scaleY * by }, { scaleX, scaleY }, seconds);
  }

  /** It appears in the middle and floats about under the ceiling, between two heights, slowly turning. */
  flyOneAnim(named: Named, low = 360, high = 420, secondsAcross = 7) {
    Object.assign(this.nodeOf(named), { active: true, x: 0 });
    this.toAndFro(named, { angle: 360 }, { angle: 0 }, 6);
    this.toAndFro(named, { y: low }, { y: high }, 3);
    this.toAndFro(named, { x: -300 }, { x: 300 }, secondsAcross);
  }

  /** From one height down to another, again and again: snow, drops. */
  keepFalling(named: Named, from: number, to: number, seconds = 0.5) {
    this.forever(named, tween().set({ y: from, opacity: 255 }).to(seconds, { y: to }));
  }

  /** Round and round, once in so many seconds; clockwise by -360. */
  keepTurning(named: Named, seconds: number, angle = 360) {
    this.forever(named, tween().by(seconds, { angle }));
  }

  /** Here and gone, by opacity: a lamp, a warning. */
  blink(named: Named, seconds = 0.5) {
    const on = tween().set({ opacity: 255 }).delay(seconds);
    this.forever(named, on.set({ opacity: 0 }).delay(seconds));
  }

  /** From one picture to the next: flapping wings, running legs. */
  flap(names: readonly Named[], seconds = 0.2) {
    const nodes = names.map((name) => this.nodeOf(name));
    let shown = 0;
    const show = () => {
      for (const [i, node] of nodes.entries()) node.opacity = i === shown ? 255 : 0;
    };
    const turn = () => {
      shown = (shown + 1) % nodes.length;
      show();
    };
    show();
    this.forever(nodes[0], tween().delay(seconds).call(turn));
  }

  /**
   * A strip of two equal pictures, side by side, runs past to the left, one width in so many seconds. Called again, it goes
   * on from where it is at the new pace; 0 stops it. With a negative width it runs to the right.
   */
  runPast(named: Named, seconds: number, width = this.nodeOf(named).children[0].width) {
    const strip = this.nodeOf(named);
    strip.stopTweens();
    if (seconds <= 0) return;
    strip.children[0].x = 0;
    strip.children[1].x = width;
    const rest = (1 - Math.abs(strip.x / width)) * seconds;
    const round = () => this.forever(strip, tween().set({ x: 0 }).to(seconds, { x: -width }));
    tween(strip).to(rest, { x: -width }).call(round).start();
  }

  /** Ends every movement of a node where it is. */
  calm(named: Named) {
    this.nodeOf(named).stopTweens();
  }
}
