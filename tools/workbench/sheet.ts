/** Many pictures side by side with their captions, on sheets that can be read without zooming in. */
import sharp, { type OverlayOptions } from 'sharp';

export interface Tile {
  caption: string;
  picture: Buffer;
  /** Its caption stands out. */
  isMarked?: boolean;
}

/** In pixels. A viewer shrinks a sheet until it has no more than these, and no longer side. */
const seen = { pixels: 1.2e6, side: 1560 };
const frameWidth = 300;
const gap = 6;
const captionHeight = 34;
const footHeight = 290;

interface Sheets {
  /** Frames on one sheet; with more nobody reads the bubbles. */
  most: number;
  /** So many frames in a row belong together. */
  together?: number;
  /** Pictures of any size, in a row of their own on the last sheet. */
  foot?: Tile[];
}

/** All frames have one size. Too many are shared evenly among several sheets. */
export async function sheetsOfFrames(frames: Tile[], { most, together = 1, foot = [] }: Sheets): Promise<Buffer[]> {
  const first = await sharp(frames[0].picture).metadata();
  const height = Math.round((frameWidth * first.height) / first.width);
  const perSheet = together * Math.ceil(frames.length / Math.ceil(frames.length / most) / together);
  const sheets: Buffer[] = [];
  for (let from = 0; from < frames.length; from += perSheet) {
    const own = frames.slice(from, from + perSheet);
    const below = from + perSheet >= frames.length ? foot : [];
    const columns = columnsFor(own.length, height, together, below.length && footHeight);
    sheets.push(await sheetOf(own, below, { columns, width: frameWidth, height }));
  }
  return sheets;
}

/** As many as leave the frames largest in a viewer. */
function columnsFor(count: number, height: number, together: number, below: number): number {
  const shrinking = (columns: number) => {
    const [across, down] = [columns * frameWidth, Math.ceil(count / columns) * (height + captionHeight) + below];
    return Math.max(Math.sqrt((across * down) / seen.pixels), across / seen.side, down / seen.side);
  };
  const choices = [4, 5, 6, 7, 8, 9, 10].filter((columns) => columns % together === 0);
  return choices.sort((one, other) => shrinking(one) - shrinking(other))[0];
}

interface Grid {
  columns: number;
  width: number;
  height: number;
}

async function sheetOf(frames: Tile[], foot: Tile[], { columns, width, height }: Grid): Promise<Buffer> {
  const pieces: OverlayOptions[] = [];
  const captions: string[] = [];
  const put = async ({ picture, caption, isMarked }: Tile, left: number, top: number, size: { width?: number; height: number }) => {
    const { data, info } = await sharp(picture).resize(size).raw().toBuffer({ resolveWithObject: true });
    pieces.push({ input: data, raw: { width: info.width, height: info.height, channels: info.channels }, left, top: top + captionHeight });
    captions.push(captionOf(caption, left, top, info.width, isMarked));
    return info.width;
  };

  const rowHeight = height + captionHeight + gap;
  await Promise.all(
    frames.map((frame, i) => put(frame, (i % columns) * (width + gap), Math.floor(i / columns) * rowHeight, { width, height })),
  );
  const footTop = Math.ceil(frames.length / columns) * rowHeight;
  let left = 0;
  for (const tile of foot) left += gap + (await put(tile, left, footTop, { height: footHeight }));

  const whole = {
    width: Math.max(left, Math.min(columns, frames.length) * (width + gap)),
    height: footTop + (foot.length && footHeight + captionHeight),
  };
  const words = `<svg xmlns="http://www.w3.org/2000/svg" width="${whole.width}" height="${whole.height}">${captions.join('')}</svg>`;
  return sharp({ create: { ...whole, channels: 3, background: '#1c1c22' } })
    .composite([{ input: Buffer.from(words) }, ...pieces])
    .jpeg({ quality: 90, chromaSubsampling: '4:4:4' })
    .toBuffer();
}

/** A long one is written smaller, and cut off where that is not enough. */
function captionOf(caption: string, left: number, top: number, width: number, isMarked = false) {
  const size = Math.max(18, Math.min(26, (1.8 * width) / caption.length));
  const text = caption.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);
  return `<svg x="${left}" y="${top}" width="${width}" height="${captionHeight}">
    <text x="2" y="26" font-family="sans-serif" font-size="${size}" fill="${isMarked ? '#ffb347' : '#ffffff'}">${text}</text></svg>`;
}

/** Keeps the place of a frame that could not be taken. */
export const blankFrame = ([width, height]: readonly [number, number]) =>
  sharp({ create: { width, height, channels: 3, background: '#444' } })
    .jpeg()
    .toBuffer();
