import type { Label } from '../view/label';
import { fontOf } from './font';

/** What a label's picture covers, in units from its node's upper left corner. */
export interface Paper {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** From the middle of a letter down to the line it stands on, as a share of its size; true for Latin and Chinese alike. */
const drop = 0.36;

const linesOf = ({ node, layout, alignX, alignY }: Label) => {
  const room = alignY === 'top' ? 0 : alignY === 'bottom' ? 1 : 0.5;
  const side = alignX === 'left' ? 0 : alignX === 'right' ? 1 : 0.5;
  let top = (node.height - layout.height) * room;
  return layout.lines.map((line) => {
    const at = { line, x: (node.width - line.width) * side, middle: top + line.height / 2 };
    top += line.height;
    return at;
  });
};

/** Letters and their outline stand out over the lines' boxes. */
export function paperOf(label: Label): Paper {
  const { node, layout, size, outline, outlineWidth, overflow } = label;
  if (overflow === 'clip') return { left: 0, top: 0, width: node.width, height: node.height };
  const rim = Math.ceil(size * layout.shrunk * 0.25 + (outline ? outlineWidth : 0));
  const lines = linesOf(label);
  const left = Math.min(...lines.map(({ x }) => x)) - rim;
  const top = lines[0].middle - lines[0].line.height / 2 - rim;
  return { left, top, width: layout.width + 2 * rim, height: layout.height + 2 * rim };
}

/** All outlines lie under all letters, so that none cuts into its neighbour. */
export function write(pen: CanvasRenderingContext2D, label: Label, { left, top }: Paper, resolution: number) {
  const { node, font, outline, outlineColor, outlineWidth } = label;
  pen.setTransform(resolution, 0, 0, resolution, -left * resolution, -top * resolution);
  pen.textBaseline = 'alphabetic';
  // Some systems round each letter's width to whole pixels, and a line grows beyond what was measured.
  pen.textRendering = 'geometricPrecision';
  pen.lineJoin = 'round';
  pen.strokeStyle = outlineColor;
  pen.lineWidth = outlineWidth * 2;
  for (const ink of outline ? (['outline', 'letters'] as const) : (['letters'] as const)) {
    for (const { line, x, middle } of linesOf(label)) {
      const foot = middle + drop * line.pieces.reduce((most, piece) => Math.max(most, piece.size), 0);
      for (const piece of line.pieces) {
        pen.font = fontOf({ size: piece.size, bold: piece.bold, font });
        if (ink === 'outline') pen.strokeText(piece.text, x + piece.x, foot);
        else {
          pen.fillStyle = piece.color ?? node.color;
          pen.fillText(piece.text, x + piece.x, foot);
        }
      }
    }
  }
}
