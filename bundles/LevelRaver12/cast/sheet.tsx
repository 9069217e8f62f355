/** Everybody in every outfit: `npx tsx tools/gallery/render.ts bundles/LevelRaver12/cast/sheet.tsx out/story-cast.png`. */
import { ink, type Person, person } from 'art';
import { aotian, dashou, father, jingyan, qingcheng, ruyan } from '.';

export const width = 2400;
/**
 * Room for four rows, which the 32 figures fill exactly: the last row stands at 540 + 3 × 585 =
 * 2295, its labels at 2329. One more figure opens a fifth row at 2880, so this has to grow with
 * it.
 */
export const height = 2360;

const label = (name: string, x: number, y: number) =>
  `<text x="${x}" y="${y}" font-family="sans-serif" font-size="26" text-anchor="middle" fill="${ink}">${name}</text>`;

const outfits = Object.entries({ qingcheng, aotian, ruyan, jingyan }).flatMap(([name, wardrobe]) =>
  Object.entries<Person>(wardrobe).map(([outfit, who]): [string, Person] => [`${name}.${outfit}`, who]),
);
/**
 * Pairs and not an object, because 'walk' and 'run' each come twice and a repeated key would lose
 * a figure.
 */
const inAction: [string, Person][] = [
  ['scold', { ...qingcheng.heiress, pose: 'scold', face: 'furious' }],
  ['walk', { ...qingcheng.qipao, pose: 'walk', view: 'side' }],
  ['back', { ...qingcheng.heiress, view: 'back' }],
  ['beg', { ...aotian.tycoon, pose: 'beg', face: 'begging' }],
  ['run', { ...aotian.abed, pose: 'run', view: 'side', face: 'scared' }],
  ['run', { ...ruyan.friend, pose: 'run', view: 'side', face: 'shocked' }],
  ['walk', { ...jingyan.suitor, pose: 'walk', view: 'side' }],
  ['crossed', { ...dashou, pose: 'crossed', face: 'angry' }],
];

const people = [...outfits, ...Object.entries({ dashou, father }), ...inAction].map(([name, who], i) => {
  // Eight to a row: figure 9 gets column 1 and row 1, so x 450 and y 1125.
  const [x, y] = [150 + (i % 8) * 300, 540 + Math.floor(i / 8) * 585];
  return person({ ...who, x, y, scale: 0.72 }) + label(name, x, y + 34);
});

export const sheet = () => `<rect width="${width}" height="${height}" fill="#E8F0F4"/>${people.join('')}`;
