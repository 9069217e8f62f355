import type { Point } from '../node/geometry';

/** What devices report, in world points. Events wait here for the next frame, in order of arrival. */
export class Input {
  /** While off, a second finger is not delivered at all. */
  multiTouch = true;

  press(_finger: number, _at: Point): void {
    throw new Error('not built yet');
  }

  move(_finger: number, _to: Point): void {
    throw new Error('not built yet');
  }

  lift(_finger: number, _at?: Point): void {
    throw new Error('not built yet');
  }

  /** The system took the finger away: a call came in, the page was left. */
  cancel(_finger: number): void {
    throw new Error('not built yet');
  }

  wheel(_at: Point, _scrollY: number): void {
    throw new Error('not built yet');
  }
}

export const input = new Input();
