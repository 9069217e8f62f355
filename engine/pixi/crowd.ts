/** Pixels of the screen by which a figure may have moved before it is drawn anew: most only stand and breathe. */
const unseen = 1;
/** Among more figures than this they take turns: in every other frame each may lag by so many pixels. */
const many = 10;
const lag = 6;

/** Counts the figures that a screen shows. */
export class Crowd {
  private shown = 0;
  private isLarge = false;
  private turn = 0;

  nextFrame() {
    this.isLarge = this.shown > many;
    this.shown = 0;
    this.turn = 1 - this.turn;
  }

  /** Each figure asks once in a frame. */
  leeway(): number {
    return this.shown++ % 2 === this.turn && this.isLarge ? lag : unseen;
  }
}
