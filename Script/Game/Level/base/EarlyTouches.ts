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

interface Wish {
  startLocation: Point;
  location: Point;
  /** What the finger meant, and what it let go over. */
  thing: Node;
  over: Node | undefined;
  time: number;
  isFree(): boolean;
}

/**
 * What fingers want while a story keeps them off. The idea may be right: so things nod at once, and an hourglass says that they have
 * to wait. As soon as hands are free, what was dragged last is carried to where it was wanted, and what was tapped nods again.
 */
export class EarlyTouches {
  private began: Point | undefined;
  private wish: Wish | undefined;

  constructor(private readonly parts: Parts) {}

  take(event: TouchEvent, isFree: () => boolean) {
    const { level, stage, answers, isOver } = this.parts;
    if (isOver()) return;
    const { startLocation, location } = event;
    if (event.type === 'touchstart') {
      this.wish = undefined;
      if (isFree()) return;
      this.began = startLocation;
      return answers.toTouch(event);
    }
    if (startLocation !== this.began || event.isInterrupted) return;
    const thing = thingAt(stage, startLocation);
    if (!thing) return;
    this.wish = { startLocation, location, thing, over: thingAt(stage, location, thing), time: engine.time, isFree };
    if (!isFree()) this.showHourglass(location);
    level.unschedule(this.fulfil);
    level.schedule(this.fulfil, glance);
  }

  private readonly fulfil = () => {
    const { wish } = this;
    if (wish && (!wish.isFree() || isShut(wish.startLocation))) return;
    this.parts.level.unschedule(this.fulfil);
    this.wish = undefined;
    if (!wish?.thing.activeInHierarchy || this.parts.isOver()) return;
    if (isSlip(wish) || !this.isStillMeant(wish)) this.parts.answers.nod(wish.thing);
    else carry(wish);
  };

  /** The story may have moved things, or put others in their place. */
  private isStillMeant({ startLocation, location, thing, over, time }: Wish) {
    const { stage } = this.parts;
    return engine.time - time < memory && thingAt(stage, startLocation) === thing && thingAt(stage, location, thing) === over;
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
