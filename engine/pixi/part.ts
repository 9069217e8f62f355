import type { Container } from 'pixi.js';
import type { Component, ComponentKind } from '../component/component';
import type { Palette } from './palette';
import type { Pictures } from './pictures';
import type { Surface } from './surface';

/** What one component draws in its node's box. */
export abstract class Part<Display extends Container = Container> {
  protected display: Display | null = null;
  private colour = '';
  private tinted: Container | null = null;

  constructor(
    protected readonly box: Container,
    /** Those of the components before, which lie behind this one. */
    private readonly behind: readonly Part[],
  ) {}

  /** Follows its component. `density` is how many pixels of the screen one unit of the node takes. */
  abstract update(density: number): void;

  destroy() {
    this.display?.destroy();
    this.display = null;
  }

  /** Reading a colour's name takes longer than all else that a moving node needs. */
  protected tint(display: Container, colour: string) {
    if (colour === this.colour && display === this.tinted) return;
    this.colour = colour;
    this.tinted = display;
    display.tint = colour;
  }

  /** Takes the place of what was shown before. All parts lie behind the node's children. */
  protected show(display: Display) {
    this.display?.destroy();
    this.display = display;
    this.box.addChildAt(display, this.behind.filter((part) => part.display).length);
  }
}

/** What a view lends to a rare part. */
export interface Means {
  /** Holds the node's children. */
  inside: Container;
  pictures: Pictures;
  palette: Palette;
  newSurface(): Surface;
}

interface RarePart {
  kind: ComponentKind;
  make(component: Component, box: Container, behind: readonly Part[], means: Means): Part;
}

/** Components that few scenes have bring their parts along when they are loaded. */
export const rareParts: RarePart[] = [];

export const sameList = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((value, i) => value === other[i]);
