import { type Component, type Node, type Point, type TouchEvent, tween } from 'engine';
import { thingAt } from '../../Tool/drawn';
import type { TouchAnswers } from './TouchAnswers';

/** Seconds that the hourglass stands, and between two looks whether hands are free. */
const stay = 0.8;
const glance = 0.1;
/** Units above the finger, which would hide it. */
const above = 70;

interface Parts {
  level: Component;
  stage: Node;
  /** It comes with the top bar, after the level. */
  hourglass(): Node | null;
  answers: TouchAnswers;
}

/**
 * What fingers want while a story keeps them off. The idea may be right: so things nod at once, an hourglass says that they have to
 * wait, and the last one nods again as soon as hands are free.
 */
export class EarlyTouches {
  private thing: Node | undefined;
  private isFree = () => true;

  constructor(private readonly parts: Parts) {}

  take(event: TouchEvent, isFree: () => boolean) {
    const { level, stage, answers } = this.parts;
    if (event.type === 'touchstart') return answers.toTouch(event);
    const thing = thingAt(stage, event.startLocation);
    if (!thing || isFree()) return;
    Object.assign(this, { thing, isFree });
    this.showHourglass(event.location);
    level.unschedule(this.invite);
    level.schedule(this.invite, glance);
  }

  private readonly invite = () => {
    if (!this.isFree()) return;
    this.parts.level.unschedule(this.invite);
    if (this.thing?.activeInHierarchy) this.parts.answers.nod(this.thing);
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
