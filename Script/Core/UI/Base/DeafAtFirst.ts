import { Component, engine, input } from 'engine';

/** Seconds. The second tap of a thumb comes within them, and so does one that was already on its way to the stage. */
const moment = 0.35;
/** Seconds without a touch after which thumbs are no longer at work. */
const idle = 1;
/** Seconds without a touch in which somebody has read what came up. */
const glance = 0.5;
/** Seconds after which the most impatient thumb is heard, too. */
const longest = 1.5;

/** For what comes up while thumbs are at work: whenever it is shown, touches go through it at first. It looks as ready as ever. */
export class DeafAtFirst extends Component {
  /** Who has rested is heard at once, and who taps on has to see it first. */
  isToBeRead = false;
  /** When it came up, as long as it is deaf. */
  private deafSince: number | undefined;

  override onEnable() {
    this.deafSince = engine.time;
    this.node.pauseInput();
    this.update();
  }

  override update() {
    if (this.deafSince === undefined || !this.isSeenAfter(engine.time - this.deafSince)) return;
    this.deafSince = undefined;
    this.node.resumeInput();
  }

  private isSeenAfter(seconds: number) {
    if (!this.isToBeRead) return seconds > moment;
    return input.rest > idle || Math.min(input.rest, seconds) > glance || seconds > longest;
  }
}
