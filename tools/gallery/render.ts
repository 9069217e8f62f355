/** Drawings as PNG files, for looking at sheets while drawing: `npx tsx tools/gallery/render.ts sheet.tsx out.png [zoom]`. */
import { writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { once } from 'jsx';
import sharp from 'sharp';

export const svg = (art: string, width: number, height: number, zoom = 1) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * zoom}" height="${height * zoom}" viewBox="0 0 ${width} ${height}">${once(art)}</svg>`;

const [sheetFile, target, zoom = '1'] = process.argv.slice(2);
const { width, height, sheet } = await import(resolve(sheetFile));
const started = performance.now();
const png = await sharp(Buffer.from(svg(sheet(), width, height, +zoom)), { unlimited: true })
  .png()
  .toBuffer();
writeFileSync(target, png);
console.log(`${sheetFile}: ${width}×${height}, ${Math.round(png.length / 1024)} KB, ${Math.round(performance.now() - started)} ms`);
