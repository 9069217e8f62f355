/**
 * All sounds by name: those of the recipes, the tunes, and the game's own names for a few. To add one, write its recipe into the file of
 * its kind, then look at it with `npx tsx tools/sounds/show.ts itsName`, or listen on the page tools/sounds/.
 */

import { seedRandom } from './curve';
import { animalSounds } from './effects/animals';
import { homeSounds } from './effects/home';
import { interfaceSounds } from './effects/interface';
import { machineSounds } from './effects/machines';
import { peopleSounds } from './effects/people';
import { thingSounds } from './effects/things';
import { waterSounds } from './effects/water';
import { effectLoudness, softer } from './loudness';
import { isTune, music, tuneSeconds } from './music';
import { names } from './names';
import type { Sound } from './sound';

export const recipes: Record<string, () => Sound> = {
  ...interfaceSounds,
  ...thingSounds,
  ...homeSounds,
  ...peopleSounds,
  ...animalSounds,
  ...waterSounds,
  ...machineSounds,
};

/** Stands in for what has no recipe yet. */
const neutral = 'key';

const missed = new Set<string>();

const known = (name: string): string | undefined => {
  const recipe = Object.hasOwn(names, name) ? names[name] : name;
  return Object.hasOwn(recipes, recipe) || isTune(recipe) ? recipe : undefined;
};

export const hasEffect = (name: string): boolean => known(name) !== undefined;

function recipeOf(name: string): string {
  const recipe = known(name);
  if (!recipe && !missed.has(name)) {
    missed.add(name);
    console.warn(`No sound is called "${name}" yet; a neutral one takes its place.`);
  }
  return recipe ?? neutral;
}

/** Makes the sound, which takes some milliseconds: whoever plays it keeps it. The same name always gives the same sound. */
export function effect(name: string): Sound {
  const recipe = recipeOf(name);
  if (isTune(recipe)) return music(recipe);
  seedRandom(1);
  return recipes[recipe]().finished(effectLoudness - (softer[recipe] ?? 0));
}

const lengths = new Map<string, number>();

export function effectSeconds(name: string): number {
  const recipe = recipeOf(name);
  if (isTune(recipe)) return tuneSeconds(recipe);
  const seconds = lengths.get(recipe) ?? Math.ceil(effect(recipe).seconds * 1000) / 1000;
  lengths.set(recipe, seconds);
  return seconds;
}

/** How a level ended. */
const results = ['win', 'lose'];

/** All that the game needs to know to play it. Music stands behind everything else, a result in front of it. */
export function effectClip(name: string): { effect: string; seconds: number; stands?: 'behind' | 'in front' } {
  const recipe = recipeOf(name);
  const clip = { effect: name, seconds: effectSeconds(name) };
  if (isTune(recipe)) return { ...clip, stands: 'behind' };
  return results.includes(recipe) ? { ...clip, stands: 'in front' } : clip;
}
