import sharp, { type Sharp } from 'sharp';
import { type Box, type Drawing, pixelsOf } from './drawing';

/** A document that shows one box of a drawing. */
const documentOf = (svg: string, { x, y, width, height }: Box, [across, down]: readonly [number, number]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${across}" height="${down}" ` +
  `viewBox="${x} ${y} ${width} ${height}" preserveAspectRatio="none">${svg}</svg>`;

export const open = (svg: string, box: Box, pixels: readonly [number, number]) =>
  sharp(Buffer.from(documentOf(svg, box, pixels)), { unlimited: true }).ensureAlpha();

/** Painted places are soft and have endless colours: nobody sees what they lose. */
export const painted = (picture: Sharp): Promise<Buffer> =>
  picture.webp({ quality: 80, alphaQuality: 80, smartSubsample: true, effort: 4 }).toBuffer();

/** Places, and whatever else is drawn with few pixels because nobody looks closely. */
export const isSoft = ({ density }: Drawing) => density >= 0.3 && density <= 1;

/** With all its colours. */
export const rich = (drawing: Drawing): Promise<Buffer> => open(drawing.svg, drawing.box, pixelsOf(drawing)).png().toBuffer();

/**
 * Comic figures have crisp lines and few colours: with the best 256 of them they look the same, and pack much better. A
 * soft light of few pixels would show rings.
 */
export const flat = (drawing: Drawing): Promise<Buffer> =>
  open(drawing.svg, drawing.box, pixelsOf(drawing))
    .png(drawing.density < 0.3 ? {} : { palette: true, quality: 88, dither: 0, effort: 7 })
    .toBuffer();

/** For pictures whose colours are reduced already. */
export const packed = (picture: Sharp): Promise<Buffer> => picture.webp({ lossless: true, effort: 4 }).toBuffer();

/** Looks exactly the same. The packer guesses which of its ways suits the picture, and is right 19 times of 20. */
export const tight = (picture: Sharp): Promise<Buffer> => picture.webp({ lossless: true, effort: 6, quality: 99 }).toBuffer();

/** The wrong guess: foretelling each pixel from its neighbours suits photographs, and doubles the bytes of flat colours. */
export function isMispacked(webp: Buffer): boolean {
  const lossless = webp.subarray(0, 64).indexOf('VP8L');
  if (lossless < 0) return false;
  // Behind the size stand the transforms, three bits each from the lowest on. Subtracting green may come first.
  const [predictor, green] = [0b001, 0b101];
  const transforms = webp[lossless + 13];
  const [first, second] = [transforms & 7, (transforms >> 3) & 7];
  return (first === green ? second : first) === predictor;
}

/** Tries all ways, which takes 25 times as long. */
export const tightest = (picture: Sharp): Promise<Buffer> => picture.webp({ lossless: true, effort: 6, quality: 100 }).toBuffer();

export const pictureOf = async (drawing: Drawing): Promise<Buffer> =>
  isSoft(drawing) ? painted(open(drawing.svg, drawing.box, pixelsOf(drawing))) : packed(sharp(await flat(drawing)));
