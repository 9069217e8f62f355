import type { Point } from '../node/geometry';
import type { Node } from '../node/node';
import { nodeServices } from '../node/notices';
import type { Easing } from './easing';
import type { Goals } from './fields';
import { pauseTweens, Run, resumeTweens, stopTweens, stopTweensByTag } from './runs';
import { assign, blink, call, curve, move, parallel, repeat, type Step, sequence, show, wait } from './steps';

export type { Easing, Goals };
export { pauseTweens, resumeTweens, stopTweens, stopTweensByTag };

/**
 * A chain of steps on one target: movement is always this, whatever it looks like. It runs only after `start`, and then
 * from the next frame on. Made without a target it is a value that `node.run` plays.
 * Left-over time of a step goes into the next one, and every step ends exactly on its value.
 */
export class Tween {
  private steps: Step[] = [];
  private number: number | undefined;
  private run: Run | undefined;

  constructor(readonly target?: object) {}

  /** Absolute values; the start is read when the step begins. */
  to(seconds: number, goals: Goals, easing: Easing = 'linear'): this {
    return this.add(move(seconds, goals, false, easing));
  }

  /** Relative values; two chains on one field add up. Absolute and relative ones in one step: `parallel`. */
  by(seconds: number, goals: Goals, easing: Easing = 'linear'): this {
    return this.add(move(seconds, goals, true, easing));
  }

  /** A cubic curve through two control points, absolute. */
  bezier(seconds: number, first: Point, second: Point, end: Point, easing: Easing = 'linear'): this {
    return this.add(curve(seconds, first, second, end, easing));
  }

  set(values: Goals): this {
    return this.add(assign(values));
  }

  delay(seconds: number): this {
    return this.add(wait(seconds));
  }

  call(callback: () => void): this {
    return this.add(call(callback));
  }

  show(): this {
    return this.add(show('show'));
  }

  hide(): this {
    return this.add(show('hide'));
  }

  /** Shows what is hidden and hides what is shown. */
  flip(): this {
    return this.add(show('flip'));
  }

  /** By opacity, which is as before at the end. */
  blink(seconds: number, times: number): this {
    return this.add(blink(seconds, times));
  }

  /** Another chain's steps, one after the other. */
  append(chain: Tween): this {
    return this.add(chain.asStep());
  }

  /** Several chains side by side; ends with the longest. A chain made for another target moves that one. */
  parallel(...chains: Tween[]): this {
    return this.add(parallel(chains.map((chain) => chain.asStep())));
  }

  /** Makes one step of all so far. */
  union(): this {
    this.steps = [sequence(this.steps)];
    return this;
  }

  /** Plays the last step, or the given chain, so many times in all. */
  repeat(times: number, chain?: Tween): this {
    const step = chain ? chain.asStep() : this.steps.pop();
    return step ? this.add(repeat(step, times)) : this;
  }

  repeatForever(chain?: Tween): this {
    return this.repeat(Number.POSITIVE_INFINITY, chain);
  }

  /** A number under which `stopTweensByTag` finds it. */
  tag(tag: number): this {
    this.number = tag;
    return this;
  }

  /** From the beginning, also when it runs already. */
  start(): this {
    this.run?.stop();
    this.run = new Run(sequence(this.steps), this.target ?? {}, this.number);
    return this;
  }

  /** Values stay where they are and no callback follows. */
  stop(): this {
    this.run?.stop();
    return this;
  }

  /** Plays so many seconds of it now, without waiting for its turn. What stands or is over does nothing. */
  advance(seconds: number): this {
    this.run?.advance(seconds);
    return this;
  }

  get running(): boolean {
    return this.run !== undefined && !this.run.isOver;
  }

  /** Length of one run in seconds, without what repeats for ever. */
  get duration(): number {
    return this.steps.reduce((sum, step) => sum + step.seconds, 0);
  }

  /** The same steps for another target. */
  copyFor(target: object): Tween {
    const copy = new Tween(target);
    copy.steps = [...this.steps];
    copy.number = this.number;
    return copy;
  }

  private add(step: Step): this {
    this.steps.push(step);
    return this;
  }

  private asStep(): Step {
    return sequence([...this.steps], this.target);
  }
}

/** A chain on a node, a component or any object with numeric fields. */
export const tween = (target?: object): Tween => new Tween(target);

nodeServices.runTween = (node: Node, chain: Tween) => chain.copyFor(node).start();
Object.assign(nodeServices, { stopTweens, pauseTweens, resumeTweens });
