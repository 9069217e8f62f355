/*
 * Turns a still into a drawing cut to the shape of its kind.
 */
import { once } from 'jsx';
import { drawingOf } from '../pictures/drawing';
import type { DrawnPicture } from './compile';
import { type Still, type StillKind, stillSize, stills } from './stills';

const density = 1.5;

export function stillPicture(kind: StillKind, still: Still): DrawnPicture {
  const { width, height } = stills[kind];
  const { art, cut } = typeof still === 'string' ? { art: still, cut: [375, 790, (750 * height) / width] } : still;
  const [x, y, tall] = cut;
  // A cover given as text: 475 units tall, zoom 0.4, so the box is 750 wide from 0, 552.5, drawn
  // at density 0.6.
  const zoom = height / tall;
  const box = { x: x - width / zoom / 2, y: y - tall / 2, width: width / zoom, height: tall };
  return { drawing: drawingOf(once(art), box, density * zoom), ...stillSize(kind) };
}
