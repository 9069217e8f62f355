import type { Container } from 'pixi.js';

/** What one component draws in its node's box. */
export abstract class Part<Display extends Container = Container> {
  protected display: Display | null = null;

  constructor(protected readonly box: Container) {}

  /** Follows its component. `density` is how many pixels of the screen one unit of the node takes. */
  abstract update(density: number): void;

  destroy() {
    this.display?.destroy();
    this.display = null;
  }

  /** Takes the place of what was shown before; parts lie below the node's children. */
  protected show(display: Display) {
    const { box } = this;
    if (this.display) {
      box.addChildAt(display, box.getChildIndex(this.display));
      this.display.destroy();
    } else box.addChildAt(display, 0);
    this.display = display;
  }
}

export const sameList = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((value, i) => value === other[i]);
