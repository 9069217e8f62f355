import { isSlip } from 'Script/Core/UI/Base/tap';
import { type Component, engine, input, type Node, type Point, type TouchEvent, tween } from 'engine';
import { isAlive, isShield, thingAt, widest } from '../../Tool/drawn';
import type { TouchAnswers } from './TouchAnswers';

/** Seconds that the hourglass stands, and between two looks whether hands are free. */
const stay = 0.8;
const glance = 0.1;
/** Units above the finger, which would hide it. */
const above = 70;
/** Seconds after which nobody remembers what was wanted, and those that the carrying takes. */
const memory = 10;
const carrying = 0.25;
/** Seconds between taps of somebody who wants the story to be over, and nothing else. */
const impatience = 1.5;
/** What is pulled less far than this is held out to nobody. */
const pull = 150;
/** Two touches this near to each other want the same; further apart they may mean a person's ring and hat. */
const near = 50;
/** No device gives its fingers negative numbers. */
const ghost = -1;

interface Parts {
  level: Component;
  stage: Node;
  /** It comes with the top bar, after the level. */
  hourglass(): Node | null;
  answers: TouchAnswers;
  isOver(): boolean;
  /** Whoever has come there meanwhile takes it as well. */
  isForAnybody(): boolean;
}

/** A place on a thing, which goes where the thing goes. */
type Place = () => Point;

interface Wish {
  thing: Node;
  /** Where the finger takes hold of it, and where it lets go. */
  from: Place;
  to: Place;
  /** Over whom or what it was held out. */
  over: Node | undefined;
  isHeldOut: boolean;
  time: number;
  isImpatient: boolean;
  isFree(): boolean;
  /** Whether a finger that came down here now would take hold of the same thing. */
  isThere(at: Point): boolean;
}

/**
 * What fingers want while a story keeps them off. The idea may be right: so things nod at once, and an hourglass says that they have
 * to wait. As soon as hands are free, the touches are made once more, in turn: what was dragged is carried to where it was wanted, what
 * was tapped is tapped. After many quick taps things only nod.
 */
export class EarlyTouches {
  /** The touch that is under way. */
  private began: { at: Point; thing: Node; from: Place; shown: Node[] } | undefined;
  private wishes: Wish[] = [];
  /** Until then a wish is carried out, and may begin a story. */
  private busy = 0;
  private lastTap = Number.NEGATIVE_INFINITY;

  constructor(private readonly parts: Parts) {}

  take(event: TouchEvent, isFree: () => boolean) {
    const { level, stage, answers, isOver } = this.parts;
    if (isOver()) return;
    const { type, startLocation: at } = event;
    if (type === 'touchstart') {
      const thing = isFree() ? undefined : thingAt(stage, at);
      this.began = thing && { at, thing, from: placeOn(thing, at), shown: shownIn(level.node) };
      if (thing) answers.nod(thing);
    } else if (this.began?.at === at) {
      const { thing, from, shown } = this.began;
      this.began = undefined;
      if (event.isInterrupted) return;
      // A tap would go to a cover that has opened over everything meanwhile.
      const isCover = (taker: Node | undefined) => !taker || (taker.width > widest && !shown.includes(taker));
      const isReached = (place: Point) => !isSlip(event) || !isCover(takerAt(place));
      this.keep(event, { thing, from, isFree, isThere: (place) => thingAt(stage, place) === thing && isReached(place) });
    }
  }

  /** Somebody is busy, and lets go home what was held out to them. */
  refuse(event: TouchEvent, isFree: () => boolean) {
    const { currentTarget: thing, location } = event;
    this.keep(event, { thing, from: placeOn(thing, location), isFree, isThere: (place) => input.takers(place).includes(thing) });
  }

  private keep({ location, startLocation }: TouchEvent, wish: Pick<Wish, 'thing' | 'from' | 'isFree' | 'isThere'>) {
    const { level, stage, isForAnybody } = this.parts;
    const { time } = engine;
    const isTap = isSlip({ location, startLocation });
    const isPull = distance(location, startLocation) < pull;
    const isHeldOut = !isPull && !isForAnybody();
    const over = isHeldOut ? thingAt(stage, location, wish.thing) : undefined;
    const to = isTap ? wish.from : placeOn(isPull ? wish.thing : over, location);
    const isImpatient = isTap && time - this.lastTap < impatience;
    const isAgain = ({ thing, from }: Wish) => thing === wish.thing && distance(from(), wish.from()) < near;
    const isDropped = (other: Wish) => isAgain(other) || (isImpatient && other.from === other.to);
    this.wishes = [...this.wishes.filter((other) => !isDropped(other)), { ...wish, over, isHeldOut, to, time, isImpatient }];
    if (isTap) this.lastTap = time;
    if (!wish.isFree()) this.showHourglass(location);
    level.unschedule(this.fulfil);
    level.schedule(this.fulfil, glance);
  }

  private readonly fulfil = () => {
    const { level, answers, isOver } = this.parts;
    if (this.wishes.length === 0) level.unschedule(this.fulfil);
    // One hand at a time: one of the two touches would be lost.
    if (engine.time < this.busy || this.began || input.isHolding) return;
    const wish = this.wishes.find(({ isFree, from }) => isFree() && !isShut(from()));
    if (!wish) return;
    this.wishes = this.wishes.filter((other) => other !== wish);
    if (!wish.thing.activeInHierarchy || isOver()) return;
    if (wish.isImpatient || !this.isStillMeant(wish)) return answers.nod(wish.thing);
    this.busy = engine.time + carrying + 2 * glance;
    // What waits for its turn is not forgotten.
    for (const next of this.wishes) next.time = engine.time;
    carry(wish.from(), wish.to());
  };

  /** The story may have put somebody else in that place. */
  private isStillMeant({ thing, from, to, over, isHeldOut, time, isThere }: Wish) {
    if (engine.time - time >= memory || !isThere(from())) return false;
    const now = isHeldOut ? thingAt(this.parts.stage, to(), thing) : undefined;
    return !now || now === over || !isAlive(now);
  }

  private showHourglass({ x, y }: Point) {
    const hourglass = this.parts.hourglass();
    if (!hourglass?.parent) return;
    hourglass.stopTweens();
    Object.assign(hourglass, { active: true, opacity: 255, scale: 0.5, angle: 0 });
    hourglass.setPosition(hourglass.parent.toLocal({ x, y: y + above }));
    tween(hourglass)
      .to(0.1, { scale: 1 })
      .delay(stay / 2)
      .to(0.2, { angle: 180 })
      .delay(stay / 2)
      .to(0.15, { opacity: 0 })
      .hide()
      .start();
  }
}

const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

const shownIn = (node: Node): Node[] => (node.active ? [node, ...node.children.flatMap(shownIn)] : []);

function placeOn(thing: Node | undefined, at: Point): Place {
  const local = thing?.toLocal(at);
  return () => (thing && local ? thing.toWorld(local) : at);
}

/** What only watches fingers lies above it. */
const takerAt = (at: Point): Node | undefined => input.takers(at).at(-1);

function isShut(at: Point) {
  const taker = takerAt(at);
  return !!taker && isShield(taker);
}

/** As a finger would. */
function carry(from: Point, to: Point) {
  const way = {
    get share() {
      return 0;
    },
    set share(share: number) {
      input.move(ghost, { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share });
    },
  };
  input.press(ghost, from, to);
  tween(way)
    .to(carrying, { share: 1 })
    .call(() => input.lift(ghost, to))
    .start();
}
