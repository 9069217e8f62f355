import { Component, input } from 'engine';

/** Seconds. The second tap of a thumb comes within them, and so does one that was already on its way to the stage. */
const moment = 0.35;
/** Seconds after which thumbs are no longer at work. */
export const idle = 1.2;

/**
 * For buttons that come up while thumbs are at work, and may lose the level: whenever they are shown, touches go through them
 * at first. They look as ready as ever.
 */
export class DeafAtFirst extends Component {
  /** What costs less than the level hears thumbs that come after a rest. */
  hearsRested = false;

  override onEnable() {
    // They may have been hidden before they could hear.
    this.unscheduleAll();
    this.node.resumeInput();
    if (this.hearsRested && input.rest > idle) return;
    this.node.pauseInput();
    this.scheduleOnce(() => this.node.resumeInput(), moment);
  }
}
