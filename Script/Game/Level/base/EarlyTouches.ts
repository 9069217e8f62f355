import { isSlip } from 'Script/Core/UI/Base/tap';
import { type Component, engine, InputBlocker, input, type Node, type Point, type TouchEvent, tween } from 'engine';
import { isPainted, thingAt } from '../../Tool/drawn';
import type { TouchAnswers } from './TouchAnswers';

/** Seconds that the hourglass stands, and between two looks whether hands are free. */
const stay = 0.8;
const glance = 0.1;
/** Units above the finger, which would hide it. */
const above = 70;
/** Seconds after which nobody remembers what was wanted, and those that the carrying takes. */
const memory = 6;
const carrying = 0.25;
/** No device gives its fingers negative numbers. */
const ghost = -1;

interface Parts {
  level: Component;
  stage: Node;
  /** It comes with the top bar, after the level. */
  hourglass(): Node | null;
  answers: TouchAnswers;
  isOver(): boolean;
}

interface Wish extends Pick<TouchEvent, 'startLocation' | 'location'> {
  thing: Node;
  /** Whether the finger would take hold of the same thing once more. */
  isThere(): boolean;
  isFree(): boolean;
}

/**
 * What fingers want while a story keeps them off. The idea may be right: so things nod at once, and an hourglass says that they have
 * to wait. As soon as hands are free, what was dragged last is carried to where it was wanted, and what was tapped nods again.
 */
export class EarlyTouches {
  private began: Point | undefined;
  private wish: (Wish & { over: Node | undefined; time: number }) | undefined;

  constructor(private readonly parts: Parts) {}

  take({ type, startLocation, location, isInterrupted }: TouchEvent, isFree: () => boolean) {
    const { stage, answers, isOver } = this.parts;
    if (isOver()) return;
    const thing = thingAt(stage, startLocation);
    if (type === 'touchstart') {
      this.wish = undefined;
      if (isFree()) return;
      this.began = startLocation;
      if (thing) answers.nod(thing);
    } else if (thing && startLocation === this.began && !isInterrupted) {
      this.keep({ startLocation, location, thing, isThere: () => thingAt(stage, startLocation) === thing, isFree });
    }
  }

  keep(wish: Wish) {
    const { level, stage } = this.parts;
    this.wish = { ...wish, over: thingAt(stage, wish.location, wish.thing), time: engine.time };
    if (!wish.isFree()) this.showHourglass(wish.location);
    level.unschedule(this.fulfil);
    level.schedule(this.fulfil, glance);
  }

  private readonly fulfil = () => {
    const { wish } = this;
    const { level, stage, answers, isOver } = this.parts;
    if (wish && (!wish.isFree() || isShut(wish.startLocation))) return;
    level.unschedule(this.fulfil);
    this.wish = undefined;
    if (!wish?.thing.activeInHierarchy || isOver()) return;
    // The story may have moved things, or put others in their place.
    const isStillMeant = wish.isThere() && thingAt(stage, wish.location, wish.thing) === wish.over;
    if (isSlip(wish) || !isStillMeant || engine.time - wish.time >= memory) answers.nod(wish.thing);
    else carry(wish);
  };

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

function isShut(at: Point) {
  const [first] = input.takers(at);
  return !!first?.getComponent(InputBlocker) && !isPainted(first);
}

/** As a finger would. */
function carry({ startLocation: from, location: to }: Wish) {
  const way = {
    get share() {
      return 0;
    },
    set share(share: number) {
      input.move(ghost, { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share });
    },
  };
  input.press(ghost, from);
  tween(way)
    .to(carrying, { share: 1 })
    .call(() => input.lift(ghost, to))
    .start();
}
