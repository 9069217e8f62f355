import { seedRandom } from './curve';
import { musicLoudness, sceneMusicLoudness } from './loudness';
import { between, mix, note, place, type Sound } from './synth';
import { type Tune, tunes } from './tunes';

const all: Record<string, Tune> = tunes;

export const tuneNames = Object.keys(tunes);

export const isTune = (name: string): boolean => Object.hasOwn(tunes, name);

/** Seconds of a half beat. */
const stepOf = ({ beatsPerMinute }: Tune) => 30 / beatsPerMinute;

export const tuneSeconds = (name: string): number => all[name].bars * 8 * stepOf(all[name]);

/**
 * One round of a tune, made to loop. Play round 0, 1, 2… in turn: melodies and small chances change,
 * so that an hour does not wear the tune out. Every round ends quietly enough to be followed by any other.
 */
export function music(name: string, round = 0): Sound {
  const tune = all[name];
  const { bars, swing, parts, inScene } = tune;
  const step = stepOf(tune);
  const played: [number, Sound][] = [];
  seedRandom(round + 1);
  for (const { instrument, volume, lines } of parts) {
    const words = lines[round % lines.length].split(/[\s|]+/).filter(Boolean);
    const sounds = new Map<string, Sound>();
    for (let n = 0; n < bars * 8; n++) {
      const word = words[n % words.length];
      if (word === '.') continue;
      const sound = sounds.get(word) ?? mix(...word.split('+').map((name) => instrument(name === 'x' ? 0 : note(name))));
      sounds.set(word, sound);
      const late = (n % 2 ? swing * step : 0) + between(0, 0.008);
      played.push([n * step + late, sound.times(volume * (n % 8 ? between(0.7, 0.95) : 1))]);
    }
  }
  const seconds = tuneSeconds(name);
  return place(played)
    .room(0.7, 0.1)
    .cycle(seconds)
    .finished(inScene ? sceneMusicLoudness : musicLoudness, seconds);
}
