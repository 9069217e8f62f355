import { callMethod, callScript, countsFrom, engineReset, frame, inFrame, timeSlack } from '../clock/frame';
import { WalkList } from '../clock/walk-list';
import type { Component, Playing, Story } from './component';

/** Something that waits for its turn in step "callbacks". Its clock stands while its component's node is hidden. */
abstract class Turn {
  over = false;
  /** The first frame whose length counts. */
  readonly from = countsFrom();

  constructor(
    readonly owner: Component,
    public left: number,
  ) {}

  abstract readonly stands: boolean;
  /** True when it may be due again within the same frame. */
  abstract take(dt: number): boolean;

  end() {
    if (this.over) return;
    this.over = true;
    turns.remove(this);
  }
}

/** In the order in which they were started; so they run when they are due in the same frame. */
const turns = new WalkList<Turn>();

const pass = (turn: Turn, dt: number) => {
  if (turn.over || turn.stands || !turn.owner.node.activeInHierarchy) return;
  if (turn.from <= frame.number) turn.left -= dt;
  while (turn.left <= timeSlack) {
    const again = turn.take(dt);
    if (!again || turn.over || turn.stands || !turn.owner.node.activeInHierarchy) return;
  }
};

inFrame('callbacks', (dt) => turns.walk(pass, dt));
engineReset.read(() => turns.clear());

class Callback extends Turn {
  constructor(
    owner: Component,
    readonly call: (dt: number) => void,
    private readonly interval: number,
    private runs: number,
    private since: number,
  ) {
    super(owner, since);
  }

  get stands() {
    return this.owner.life.schedulesPaused;
  }

  take(dt: number) {
    const everyFrame = this.interval <= timeSlack;
    const passed = everyFrame ? dt : this.since;
    this.since = this.interval;
    this.left = everyFrame ? 0 : this.left + this.interval;
    if (--this.runs <= 0) this.end();
    callMethod(this.owner, this.call, passed);
    return !everyFrame;
  }
}

class PlayingStory extends Turn implements Playing {
  constructor(
    owner: Component,
    private readonly story: Story,
  ) {
    super(owner, 0);
  }

  readonly stands = false;

  get done() {
    return this.over;
  }

  take() {
    const next = callScript(() => this.story.next());
    if (!next || next.done) this.end();
    const wait = next?.value;
    const nextFrame = typeof wait !== 'number' || !(wait > timeSlack);
    this.left = nextFrame ? 0 : this.left + wait;
    return !nextFrame;
  }

  stop() {
    this.end();
  }
}

export function schedule(owner: Component, call: (dt: number) => void, interval: number, times: number, delay: number) {
  if (owner.isValid && times > 0) turns.add(new Callback(owner, call, interval, times, delay));
}

export function playStory(owner: Component, story: Story): Playing {
  const playing = new PlayingStory(owner, story);
  if (!owner.isValid) {
    playing.over = true;
    return playing;
  }
  turns.add(playing);
  if (owner.node.activeInHierarchy) playing.take();
  return playing;
}

/** Ends callbacks: this one, or all. Stories go on. */
export function unschedule(owner: Component, call?: (dt: number) => void) {
  turns.walk((turn) => {
    if (turn.owner === owner && turn instanceof Callback && (!call || turn.call === call)) turn.end();
  }, undefined);
}

/** The component is gone, and all that waited for it. */
export function endTurns(owner: Component) {
  turns.walk((turn) => {
    if (turn.owner === owner) turn.end();
  }, undefined);
}
