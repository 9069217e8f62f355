import sharp, { type Sharp } from 'sharp';
import { type Box, type Drawing, pixelsOf } from './drawing';

/** A document that shows one box of a drawing. */
export const documentOf = (svg: string, { x, y, width, height }: Box, [across, down]: readonly [number, number]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${across}" height="${down}" ` +
  `viewBox="${x} ${y} ${width} ${height}" preserveAspectRatio="none">${svg}</svg>`;

export const open = (svg: string, box: Box, pixels: readonly [number, number]) =>
  sharp(Buffer.from(documentOf(svg, box, pixels)), { unlimited: true }).ensureAlpha();

/** Four bytes a pixel. */
export const pixelsDrawn = (drawing: Drawing): Promise<Buffer> => open(drawing.svg, drawing.box, pixelsOf(drawing)).raw().toBuffer();

/** Thin dark lines on flat colours suffer first, so colours keep their full resolution as far as the format can. */
export const packed = (picture: Sharp): Promise<Buffer> =>
  picture.webp({ quality: 88, alphaQuality: 95, smartSubsample: true, effort: 4 }).toBuffer();

export const pictureOf = (drawing: Drawing): Promise<Buffer> => packed(open(drawing.svg, drawing.box, pixelsOf(drawing)));
