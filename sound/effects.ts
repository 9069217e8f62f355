/**
 * All effects by name. To add one, write its recipe into the file of its kind, then look at it:
 *   npm run show -- itsName
 */

import { seedRandom } from './curve';
import { animalSounds } from './effects/animals';
import { interfaceSounds } from './effects/interface';
import { peopleSounds } from './effects/people';
import { placeSounds } from './effects/places';
import { thingSounds } from './effects/things';
import type { Sound } from './sound';

export const effects = { ...interfaceSounds, ...thingSounds, ...peopleSounds, ...animalSounds, ...placeSounds };

export type EffectName = keyof typeof effects;

/** All effects leave at this loudness (LUFS); how loud one is played is the scene's choice. */
export const effectLoudness = -18;

const rendered = new Map<string, Sound>();

export const hasEffect = (name: string): name is EffectName => Object.hasOwn(effects, name);

/** Made on first use, then kept. Another `variant` differs a little: for sounds heard many times in a row. */
export function effect(name: string, variant = 1): Sound {
  const recipe = hasEffect(name) ? effects[name] : effects.tap;
  const key = `${name} ${variant}`;
  let sound = rendered.get(key);
  if (!sound) {
    seedRandom(variant);
    sound = recipe().finished(effectLoudness);
    rendered.set(key, sound);
  }
  return sound;
}

export const effectSeconds = (name: string): number => effect(name).seconds;
