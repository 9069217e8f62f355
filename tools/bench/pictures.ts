/** What a phone fetches for each level and screen, and how much of its memory the pictures take: by the sheets of a release. */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import sharp from 'sharp';
import { largestSide } from '../pictures/drawing';
import type { Part } from '../scenes/folders';
import { packedGallery } from '../scenes/galleries';
import { Library } from '../scenes/library';
import { isRoomy, limits, limitsOf, meantOf } from '../workbench/weight';
import { release } from './built';
import type { Figure } from './figure';

/** In KB: a new player waits for this one. */
const mostForFirstLevel = 700;
const mostForMedianLevel = 500;
/** In MB. */
const mostForPopup = 12;

/** All that miss their limit, and of the others the one that comes nearest to it. */
function worstOf(figures: Figure[], among: string): Figure[] {
  const sorted = [...figures].sort((one, other) => other.value / other.limit - one.value / one.limit);
  const missed = sorted.filter(({ value, limit }) => value > limit);
  const [nearest] = sorted.slice(missed.length);
  return nearest ? [...missed, { ...nearest, name: `${nearest.name}, the fullest of ${among}` }] : missed;
}

/** The KB of a level's script and data, as they go over the line. */
function weighCode(release: string) {
  const files = ['assets', 'scenes'].flatMap((folder) => readdirSync(join(release, folder)).map((file) => join(release, folder, file)));
  return ({ name }: Part) =>
    files.filter((file) => file.includes(`${name}-`)).reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0) / 1e3;
}

export default async (): Promise<Figure[]> => {
  const codeOf = weighCode(await release());
  const files = new Map<string, Buffer>();
  const library = new Library(
    '.',
    packedGallery((file, picture) => files.set(file, picture)),
    false,
  );
  const sides: number[] = [];

  const weigh = async (part: Part) => {
    const { pictures, nodes } = await library.scene(part);
    const sheets = [...new Set(Object.values(pictures).flatMap(({ sheet }) => sheet ?? []))].map((sheet) => files.get(sheet)!);
    const sizes = await Promise.all(sheets.map((sheet) => sharp(sheet).metadata()));
    sides.push(...sizes.flatMap(({ width, height }) => [width, height]));
    const most = part.level ? limitsOf({ isRoomy: isRoomy(nodes, await meantOf(part)) }) : limits.usual;
    return {
      part,
      most: part.level === 4096 ? { ...most, kb: mostForFirstLevel } : most,
      kb: sheets.reduce((sum, { length }) => sum + length, 0) / 1e3,
      // Four bytes a pixel: phones show pictures without smaller copies.
      mb: sizes.reduce((sum, { width, height }) => sum + width * height * 4, 0) / 1e6,
    };
  };

  const bundles = library.bundles();
  const scenes = await Promise.all(bundles.flatMap(({ scenes }) => scenes).map(weigh));
  const popups = await Promise.all(bundles.flatMap(({ prefabs }) => prefabs).map(weigh));
  library.studios.close();

  const levels = scenes.flatMap(({ part, kb }) => (part.level ? kb + codeOf(part) : [])).sort((a, b) => a - b);
  const median = levels[levels.length >> 1];
  return [
    {
      name: `the median of ${levels.length} levels until it can be played: pictures, script and data`,
      value: median,
      unit: 'KB',
      limit: mostForMedianLevel,
    },
    ...worstOf(
      scenes.map(({ part, kb, most }) => ({ name: `pictures of ${part.name}`, value: kb, unit: 'KB', limit: most.kb })),
      'levels and screens',
    ),
    ...worstOf(
      scenes.map(({ part, mb, most }) => ({ name: `memory for ${part.name}`, value: mb, unit: 'MB', limit: most.mb })),
      'levels and screens',
    ),
    ...worstOf(
      popups.map(({ part, mb }) => ({ name: `memory for ${part.name}`, value: mb, unit: 'MB', limit: mostForPopup })),
      'popups',
    ),
    { name: 'largest side of a sheet', value: Math.max(...sides), unit: 'pixels', limit: largestSide },
  ];
};
