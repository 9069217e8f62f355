/** What a phone fetches for the pictures of each level and screen, and how much of its memory they take. */
import sharp from 'sharp';
import { largestSide } from '../pictures/drawing';
import { packedGallery } from '../scenes/galleries';
import { Library } from '../scenes/library';
import { limits, limitsOf, weighLevel } from '../workbench/weight';
import type { Figure } from './figure';

/** In KB: a new player waits for this one. */
const mostForFirstLevel = 700;
/** In MB. */
const mostForPopup = 12;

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
    const isHeavy = bytes > limits.usual.kb || memory > limits.usual.mb;
    const most = part.level && isHeavy ? limitsOf(await weighLevel(part)) : limits.usual;
    figures.push({ name: `${name}, pictures`, value: bytes, unit: 'KB', limit: part.level === 4096 ? mostForFirstLevel : most.kb });
    figures.push({ name: `${name}, memory for them`, value: memory, unit: 'MB', limit: most.mb });
  }
  const popups = [];
  for (const part of bundles.flatMap(({ prefabs }) => prefabs)) popups.push(await weigh(part));
  const [largest] = popups.sort((one, other) => other.memory - one.memory);
  figures.push({ name: `${largest.name}, of all popups the most memory`, value: largest.memory, unit: 'MB', limit: mostForPopup });
  figures.push({ name: 'largest side of a sheet', value: Math.max(...sides), unit: 'pixels', limit: largestSide });
  library.studios.close();
  return figures;
};
