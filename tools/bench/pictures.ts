/** What a phone fetches for the pictures of each level and screen, and how much of its memory they take. */
import sharp from 'sharp';
import { largestSide } from '../pictures/drawing';
import { packedGallery } from '../scenes/galleries';
import { Library } from '../scenes/library';
import type { Figure } from './figure';

/** In KB. What a new player plays first has the largest picture of all. */
const mostBytes = (scene: string) => (scene.endsWith('_4096') ? 700 : 600);
/** In MB: cheap phones end a page that takes much more, and the curtain and popups come on top. */
const mostMemory = { scene: 45, popup: 12 };

export default async (): Promise<Figure[]> => {
  const files = new Map<string, Buffer>();
  const library = new Library(
    '.',
    packedGallery((file, picture) => files.set(file, picture)),
    false,
  );
  const figures: Figure[] = [];
  const sides: number[] = [];

  const weigh = async (part: Parameters<Library['scene']>[0]) => {
    const { pictures } = await library.scene(part);
    const sheets = [...new Set(Object.values(pictures).flatMap(({ sheet }) => sheet ?? []))].map((sheet) => files.get(sheet)!);
    const sizes = await Promise.all(sheets.map((sheet) => sharp(sheet).metadata()));
    sides.push(...sizes.flatMap(({ width, height }) => [width, height]));
    return {
      name: part.name,
      bytes: sheets.reduce((sum, { length }) => sum + length, 0) / 1e3,
      // Four bytes a pixel: phones show pictures without smaller copies.
      memory: sizes.reduce((sum, { width, height }) => sum + width * height * 4, 0) / 1e6,
    };
  };

  const bundles = library.bundles();
  for (const part of bundles.flatMap(({ scenes }) => scenes)) {
    const { name, bytes, memory } = await weigh(part);
    figures.push({ name: `${name}, pictures`, value: bytes, unit: 'KB', limit: mostBytes(name) });
    figures.push({ name: `${name}, memory for them`, value: memory, unit: 'MB', limit: mostMemory.scene });
  }
  const popups = [];
  for (const part of bundles.flatMap(({ prefabs }) => prefabs)) popups.push(await weigh(part));
  const [largest] = popups.sort((one, other) => other.memory - one.memory);
  figures.push({ name: `${largest.name}, of all popups the most memory`, value: largest.memory, unit: 'MB', limit: mostMemory.popup });
  figures.push({ name: 'largest side of a sheet', value: Math.max(...sides), unit: 'pixels', limit: largestSide });
  library.studios.close();
  return figures;
};
