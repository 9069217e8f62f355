/*
 * Keeps the started chains in one shared list and hands them the frame's seconds in the 'tweens'
 * step. A run binds its steps to the target when it is made, enters the list at once and leaves it
 * through `stop`. That happens when the steps end or throw, when the target is no longer valid, or
 * from outside by target, tag or cleaned node. The steps in turn ask the run through `goesOn`
 * whether they may continue.
 */
import { countsFrom, engineReset, frame, inFrame } from '../clock/frame';
import { WalkList } from '../clock/walk-list';
import { log } from '../log/log';
import type { Node } from '../node/node';
import { nodeCleaned } from '../node/notices';
import { type Chain, type Step, type StepRun, unfinished } from './steps';

/** In the order in which they were started. */
const running = new WalkList<Run>();

/** A chain that has been started. */
export class Run implements Chain {
  paused = false;
  private ended = false;
  private readonly steps: StepRun;
  /** The node whose showing and end the target shares: itself, or a component's. */
  private readonly node: Node | null;
  private readonly since = countsFrom();

  constructor(
    steps: Step,
    readonly target: object,
    readonly tag: number | undefined,
  ) {
    this.steps = steps.on(target, this);
    this.node = nodeOf(target);
    running.add(this);
  }

  get isOver() {
    // Compared with false itself, so a plain object without `isValid` counts as alive.
    return this.ended || (this.target as { isValid?: boolean }).isValid === false;
  }

  get goesOn() {
    return !this.isOver && !this.paused && (this.node === null || this.node.activeInHierarchy);
  }

  belongsTo(node: Node) {
    return this.node === node;
  }

  stop() {
    if (!this.ended) running.remove(this);
    this.ended = true;
  }

  advance(seconds: number) {
    // Comes before the test for hidden and paused, so a run whose target died leaves the list even
    // while it stands.
    if (this.isOver) return this.stop();
    if (frame.number < this.since || !this.goesOn) return;
    try {
      // Zero or more seconds left over means the end; what is left is dropped.
      if (this.steps.advance(seconds) !== unfinished) this.stop();
    } catch (error) {
      log.error(error);
      this.stop();
    }
  }
}

function nodeOf(target: object): Node | null {
  // A plain object yields null and therefore never counts as hidden.
  if ('activeInHierarchy' in target) return target as Node;
  const { node } = target as { node?: unknown };
  return typeof node === 'object' && node !== null && 'activeInHierarchy' in node ? (node as Node) : null;
}

const advance = (run: Run, seconds: number) => run.advance(seconds);
const stopOf = (run: Run, target: object) => run.target === target && run.stop();
const stopTagged = (run: Run, tag: number) => run.tag === tag && run.stop();
const stopUnder = (run: Run, node: Node) => run.belongsTo(node) && run.stop();

export const stopTweens = (target: object): void => running.walk(stopOf, target);
export const stopTweensByTag = (tag: number): void => running.walk(stopTagged, tag);
/** Those that run now; chains started afterwards go on. */
export const pauseTweens = (target: object): void => setPaused(target, true);
export const resumeTweens = (target: object): void => setPaused(target, false);

function setPaused(target: object, paused: boolean) {
  running.walk((run, of: object) => {
    if (run.target === of) run.paused = paused;
  }, target);
}

inFrame('tweens', (dt) => running.walk(advance, dt));
engineReset.read(() => running.clear());
// Also ends chains on the node's components, since `nodeOf` gave those runs the same node.
nodeCleaned.read((node) => running.walk(stopUnder, node));
