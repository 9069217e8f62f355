/*
 * Makes pictures on small canvases, as cards with a name or copies without colour, and reads the
 * alpha of single pixels. Cards and copies come back as sources for textures.
 */
import { CanvasSource, DOMAdapter, type Texture, type TextureSource } from 'pixi.js';
import type { Size } from '../node/geometry';
import { fontOf } from './font';

function canvas(width: number, height: number) {
  // A canvas has whole pixels, and at least one each way.
  const resource = DOMAdapter.get().createCanvas(Math.max(1, Math.round(width)), Math.max(1, Math.round(height))) as HTMLCanvasElement;
  return { source: new CanvasSource({ resource }), pen: resource.getContext('2d')! };
}

/** The same picture without its colours, for what can't be used. */
export function drawGray({ source, frame }: Texture): CanvasSource {
  const { x, y, width, height } = frame;
  const gray = canvas(width, height);
  const { pen } = gray;
  pen.drawImage(source.resource as CanvasImageSource, x, y, width, height, 0, 0, width, height);
  // Pixel by pixel: not every host's canvas knows blend modes.
  const pixels = pen.getImageData(0, 0, gray.source.pixelWidth, gray.source.pixelHeight);
  const { data } = pixels;
  // The sum is worked out before anything is overwritten, and the fill stops short of alpha: red
  // 100, green 200, blue 0 becomes 148 three times.
  for (let at = 0; at < data.length; at += 4) data.fill(0.3 * data[at] + 0.59 * data[at + 1] + 0.11 * data[at + 2], at, at + 3);
  pen.putImageData(pixels, 0, 0);
  return gray.source;
}

let pixel: CanvasRenderingContext2D | null | undefined;

/** How much is seen of a single pixel, 0 to 255. */
export function alphaAt({ resource }: TextureSource, x: number, y: number): number {
  pixel ??= DOMAdapter.get().createCanvas(1, 1).getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
  // A transparent pixel drawn over the last one would leave the old alpha standing.
  pixel.clearRect(0, 0, 1, 1);
  pixel.drawImage(resource, Math.floor(x), Math.floor(y), 1, 1, 0, 0, 1, 1);
  return pixel.getImageData(0, 0, 1, 1).data[3];
}

/** A card with a name, where nobody has drawn the picture yet. */
export function drawCard(name: string, { width, height }: Size): CanvasSource {
  const card = canvas(width || 100, height || 100);
  const { pen } = card;
  const { width: across, height: down } = pen.canvas;
  pen.fillStyle = '#fff3dc';
  pen.strokeStyle = '#e0457b';
  pen.lineWidth = 4;
  pen.setLineDash([12, 8]);
  pen.beginPath();
  // Half of the line's 4 pixels lies outside the path, so 3 pixels of margin keep it on the
  // canvas.
  pen.roundRect(3, 3, across - 6, down - 6, 12);
  pen.fill();
  pen.stroke();
  pen.fillStyle = '#3b1b20';
  pen.textAlign = 'center';
  pen.textBaseline = 'middle';
  // A card 50 high gets letters of 20; from 70 on they stay at 28.
  pen.font = fontOf({ size: Math.min(28, down * 0.4), bold: true, font: '' });
  pen.fillText(name, across / 2, down / 2, across - 16);
  return card.source;
}
