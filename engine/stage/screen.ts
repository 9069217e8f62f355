import { Notice } from '../clock/notice';
import type { Size } from '../node/geometry';
import { system } from '../system/system';

/** The window may show another part of the world than before. */
export const fitted = new Notice<[]>();

/** How much of the world the window shows. The world's origin is the lower left corner of what one sees. */
export const screen = {
  design: { width: 750, height: 1334 } as Size,
  visible: { width: 750, height: 1334 } as Size,
  /** What a window shows on either side of that, where it is wider than its scene wants to be. */
  margin: 0,

  /** With both flags, or none, the whole design is seen. */
  fit(byWidth: boolean, byHeight: boolean, widest = Infinity) {
    const { design } = screen;
    const width = Math.max(1, system.window.width);
    const height = Math.max(1, system.window.height);
    const pixels =
      byWidth === byHeight
        ? Math.min(width / design.width, height / design.height)
        : byWidth
          ? width / design.width
          : height / design.height;
    // A length that fits is exactly the design's.
    const length = (window: number, wanted: number) => (Math.abs(window / pixels - wanted) < 1e-6 ? wanted : window / pixels);
    const across = length(width, design.width);
    screen.visible = { width: Math.min(across, widest), height: length(height, design.height) };
    screen.margin = (across - screen.visible.width) / 2;
    fitted.send();
  },
};
