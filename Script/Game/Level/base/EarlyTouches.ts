import { isSlip } from 'Script/Core/UI/Base/tap';
import { engine, input, type Node, type Point, type TouchEvent } from 'engine';
import { GameData } from '../../Data/GameData';
import { isPainted, isShield, personAt, thingAt } from '../../Tool/drawn';
import { turnOver } from '../../Tool/sways';
import { ToolDrag } from '../../Tool/ToolDrag';
import type { LevelHands } from './LevelHands';
import type { TouchAnswers } from './TouchAnswers';

/** Seconds after which nobody remembers what was wanted. */
const memory = 10;

interface Wish {
  thing: Node;
  /** On the thing. */
  grip: Point;
  /** On the stage, and whoever is there. */
  goal: Point;
  person: Node | undefined;
  /** On that person, if anybody. */
  aim: Point;
  onlyNods: boolean;
  time: number;
  isFree(): boolean;
}

/**
 * What is wanted while a story keeps hands off. An hourglass asks to wait. As soon as hands are free, what was held out last is
 * brought, if all is still as it was; anything else only nods.
 */
export class EarlyTouches {
  private wish: Wish | undefined;
  /** By the start that all events of a touch share. */
  private readonly touched = new WeakMap<Point, { thing: Node; grip: Point }>();

  constructor(
    private readonly level: LevelHands,
    private readonly answers: TouchAnswers,
  ) {
    level.schedule(() => this.look(), 0.1);
  }

  take({ type, startLocation, location, isInterrupted }: TouchEvent, isFree: () => boolean) {
    if (type === 'touchstart') {
      const thing = isFree() || this.isOver ? undefined : thingAt(this.level.bg, location);
      if (!thing) return;
      this.touched.set(startLocation, { thing, grip: thing.toLocal(location) });
      this.answers.nod(thing);
    } else {
      const held = this.touched.get(startLocation);
      if (held && !isInterrupted) this.keep(held, location, isFree, isSlip({ location, startLocation }));
    }
  }

  keep({ thing, grip }: Pick<Wish, 'thing' | 'grip'>, to: Point, isFree: () => boolean, isTap = false) {
    if (!isFree()) turnOver(this.level.findNode('waitSign'), to);
    // Before the first turn nobody can know what is wanted.
    const onlyNods = isTap || !this.level.isTimeStart;
    if (onlyNods && this.wish?.onlyNods === false) return;
    const { bg } = this.level;
    const person = personAt(bg, to, thing);
    this.wish = { thing, grip, goal: bg.toLocal(to), person, aim: (person ?? bg).toLocal(to), onlyNods, time: engine.time, isFree };
  }

  private look() {
    if (this.isOver) this.wish = undefined;
    const { wish } = this;
    if (!wish?.isFree()) return;
    const from = wish.thing.toWorld(wish.grip);
    const to = this.level.bg.toWorld(wish.goal);
    if (isShield(takerAt(from) ?? wish.thing)) return;
    this.wish = undefined;
    const tool = this.toolFor(wish, from, to);
    if (tool) tool.bring(from, to, () => !this.isOver);
    else if (wish.thing.activeInHierarchy) this.answers.nod(wish.thing);
  }

  /** None, if anything has changed since, or the player is at work already. */
  private toolFor({ thing, person, aim, onlyNods, time }: Wish, from: Point, to: Point): ToolDrag | undefined {
    if (onlyNods || engine.time - time > memory || input.isTouched) return undefined;
    const { bg } = this.level;
    const tool = takerAt(from)?.getComponent(ToolDrag);
    const isThere = tool?.isDrag && (tool.node === thing || thingAt(bg, from) === thing);
    const there = personAt(bg, to, thing);
    const isSomebodyElse = person && there !== person && (there || !isStill(person, aim, to));
    return isThere && !isSomebodyElse && !this.level.isTrap(tool.node) ? tool : undefined;
  }

  /** So it is for good once a popup has opened. */
  private get isOver() {
    return this.level.isDecided || GameData.covers.size > 0;
  }
}

/** With every breath somebody's arms are elsewhere. It matters only where he stands. */
const isStill = (person: Node, aim: Point, at: Point) =>
  person.activeInHierarchy && isPainted(person) && isSlip({ startLocation: person.toWorld(aim), location: at });

/** What only watches fingers lies above it. */
const takerAt = (at: Point): Node | undefined => input.takers(at).at(-1);
