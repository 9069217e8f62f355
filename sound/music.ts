import { seedRandom } from './curve';
import { musicLoudness, sceneMusicLoudness } from './loudness';
import { between, mix, note, place, Sound } from './synth';
import { type Tune, tunes } from './tunes';

const all: Record<string, Tune> = tunes;

export const tuneNames = Object.keys(tunes);

export const isTune = (name: string): boolean => Object.hasOwn(tunes, name);

/** Seconds of a half beat. */
const stepOf = ({ beatsPerMinute }: Tune) => 30 / beatsPerMinute;

const roundSeconds = (tune: Tune) => tune.bars * 8 * stepOf(tune);

/** As many as the part with the most melodies has, so that each is heard once before the tune starts again. */
const roundsOf = ({ parts }: Tune) => Math.max(...parts.map(({ lines }) => lines.length));

export const tuneSeconds = (name: string): number => roundsOf(all[name]) * roundSeconds(all[name]);

/** The whole tune, made to loop. */
export function music(name: string): Sound {
  const tune = all[name];
  const rounds = Array.from({ length: roundsOf(tune) }, (_, index): [number, Sound] => [index * roundSeconds(tune), round(tune, index)]);
  return new Sound(place(rounds).samples, true);
}

/** Melodies and small chances change from round to round. What still rings at its end goes on at its start, so any can follow any. */
function round(tune: Tune, index: number): Sound {
  const { bars, swing, parts, inScene } = tune;
  const step = stepOf(tune);
  const played: [number, Sound][] = [];
  seedRandom(index + 1);
  for (const { instrument, volume, lines } of parts) {
    const words = lines[index % lines.length].split(/[\s|]+/).filter(Boolean);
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
  const seconds = roundSeconds(tune);
  return place(played)
    .room(0.7, 0.1)
    .cycle(seconds)
    .finished(inScene ? sceneMusicLoudness : musicLoudness, seconds);
}
