/** The whole cast on one sheet: `npx tsx tools/gallery/render.ts tools/gallery/cast.tsx out/cast.png`. */
import { animal, castNames, catNames, crowd, dogNames, ink, person } from 'art';

export const width = 2400;
export const height = 2480;

const label = (name: string, x: number, y: number) =>
  `<text x="${x}" y="${y}" font-family="sans-serif" font-size="30" text-anchor="middle" fill="${ink}">${name}</text>`;

/**
 * Eleven to a row, 216 apart: the thirteenth, index 12, stands at 336, 910. The y is where the
 * feet are, and the name goes 34 below.
 */
const people = castNames.map((who, i) => {
  const [x, y] = [120 + (i % 11) * 216, 450 + Math.floor(i / 11) * 460];
  return person({ who, x, y, scale: 0.64 }) + label(who, x, y + 34);
});
/**
 * Pets and strangers have a single row each, so longer lists need a smaller step or a wider sheet.
 */
const pets = [...dogNames, ...catNames].map((name, i) => {
  const x = 90 + i * 148;
  return animal(name, { x, y: 2100, scale: 0.66 }) + label(name, x, 2140);
});
const strangers = crowd(22, 'sheet').map((who, i) => person({ ...who, x: 66 + i * 108, y: 2420, scale: 0.33 }));

export const sheet = () => `<rect width="${width}" height="${height}" fill="#E8F0F4"/>${[...people, ...pets, ...strangers].join('')}`;
