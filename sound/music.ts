import { seedRandom } from './curve';
import { between, mix, noise, note, place, pluck, type Sound, strike, tone } from './synth';

interface Part {
  /** Gets the note's pitch, or 0 for an x. */
  instrument: (pitch: number) => Sound;
  volume: number;
  /**
   * One word for each half beat: a note (A4), a chord (A3+C4), x for a drum, . for silence; | is for the eye only.
   * A short line repeats until the tune ends. Several lines take turns, one in each round.
   */
  lines: string[];
}

interface Tune {
  beatsPerMinute: number;
  bars: number;
  /** How late every second half beat comes, as a share of it: 0 marches, .3 dances. */
  swing: number;
  parts: Part[];
}

const marimba = (pitch: number) => mix(strike('marimba', pitch, 1.5 * Math.sqrt(440 / pitch)), noise([0.2, 0.012, 0]).low(1500));

const pizzicato = (pitch: number) => pluck(pitch, 1.1, 0.8).body([290, 0.7], [520, 0.6]).low(2800);

const softBass = (pitch: number) => mix(tone(pitch, [0, 0.012, 1, 0.8, 0]), pluck(pitch, 0.8, 0.7)).low(1300);

const musicBox = (pitch: number) => strike('metal', pitch, 0.9).low(5000);

const shaker = () => noise([0, 0.02, 1, 0.05, 0]).high(5000);

const woodBlock = (pitch: number) => strike('wood', pitch, 0.06);

const brush = () => noise([0, 0.01, 1, 0.11, 0]).band(1800, 0.6);

const tunes = {
  /** Bouncy and up to something: each phrase stops a little too early, and one chord in the second half winks. */
  main: {
    beatsPerMinute: 110,
    bars: 16,
    swing: 0.22,
    parts: [
      {
        instrument: marimba,
        volume: 1,
        lines: [
          `A4 . C5 . . D5 C5 . | A4 . G#4 A4 . . . . | D5 . F5 . . G5 F5 . | D5 . C5 . . . . . |
           A4 . C5 . . D5 C5 . | A4 . D5 . . F5 . D5 | C5 . B4 C5 . A4 . G4 | F4 . . . . . . . |
           D5 . . . F5 . . E5 | . . C5 . . . A4 . | Bb4 . . D5 . . F5 . | . E5 F5 . C5 . . . |
           G4 . Bb4 . . D5 . . | Db5 . . Bb4 . . G4 . | A4 . C5 . . F5 . . | G5 . . E5 . . . . |`,
          `C5 . A4 . . G4 A4 . | C5 . . D5 . . . . | F5 . D5 . . C5 D5 . | A4 . . G4 . . . . |
           C5 . A4 . . G4 A4 . | D5 . F5 . . G5 . . | E5 . C5 . . D5 . G4 | C5 . A4 . F4 . . . |
           . . . . A4 . D5 . | C5 . . . . . . . | . . . . D5 . F5 . | C5 . . A4 . . . . |
           Bb4 . . G4 . . D5 . | . . Db5 . . . Bb4 . | C5 . . A4 . . F4 . | G4 . . . . . . . |`,
          `. . . . . . . . | . . A4 . C5 . D5 . | F5 . . . . . . . | . . D5 . C5 . G4 . |
           A4 . . . . . . . | . . D5 . F5 . A5 . | G5 . . E5 . . C5 . | A4 . G#4 A4 . . . . |
           F5 . . D5 . . A4 . | . . . . E5 . C5 . | D5 . . Bb4 . . F4 . | . . . . A4 . C5 . |
           D5 . . Bb4 . . G4 . | Db5 . . . . . . . | C5 . D5 . . F5 . . | E5 . . . . . . . |`,
        ],
      },
      {
        instrument: pizzicato,
        volume: 1,
        lines: [
          `. . A3+C4 . . . A3+C4 . | . . A3+C4 . . . . . | . . A3+D4 . . . F3+A3 . | . . Bb3+D4 . . . Bb3+E4 . |
           . . A3+C4 . . . A3+C4 . | . . Bb3+D4 . . . F3+D4 . | . . G3+E4 . . . Bb3+E4 . | . . A3+C4 . . C4 D4 E4 |
           . . F3+A3 . . . A3+D4 . | . . E3+A3 . . . . . | . . F3+Bb3 . . . Bb3+D4 . | . . A3+C4 . . . . . |
           . . Bb3+D4 . . . G3+Bb3 . | . . Bb3+Db4 . . . G3+Bb3 . | . . A3+C4 . . . . . | . . Bb3+E4 . . . . . |`,
        ],
      },
      {
        instrument: softBass,
        volume: 0.5,
        lines: [
          `F2 . . . C3 . . . | F2 . . . . . E2 . | D2 . . . A2 . . . | G2 . . . C3 . . . |
           F2 . . . C3 . . . | Bb2 . . . . . B2 . | C3 . . . G2 . . . | F2 . . . . . . . |
           D3 . . . A2 . . . | A2 . . . . . . . | Bb2 . . . F2 . . . | F2 . . . A2 . . . |
           G2 . . . D3 . . . | Bb2 . . . . . . . | C3 . . . . . A2 . | C3 . . . G2 . . . |`,
        ],
      },
      { instrument: shaker, volume: 0.22, lines: ['. x . x . x . x', '. . . x . . . x', '. x x . . x x .'] },
      { instrument: brush, volume: 0.35, lines: ['. . . . x . . . | . . . . x . . x', '. . . . x . . .'] },
      {
        instrument: woodBlock,
        volume: 0.35,
        lines: [
          '. . . . . . . . | . . . . . D6 . A5 | . . . . . . . . | . . . . . . . .',
          '. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . A5 . D6 .',
        ],
      },
      {
        instrument: musicBox,
        volume: 0.1,
        lines: [
          '.',
          `. . . . . . . . | . . . . . . A5 C6 | . . . . . . . . | . . . . . . D6 . |
           . . . . . . . . | . . . . . . F6 . | . . . . . . . . | . . . . . . . . |`,
        ],
      },
    ],
  },

  /** On tiptoe past someone who sleeps: a clock, low steps, questions that nobody answers. */
  tense: {
    beatsPerMinute: 96,
    bars: 12,
    swing: 0.08,
    parts: [
      {
        instrument: pizzicato,
        volume: 1,
        lines: [
          `D3 . . A3 . . G#3 . | D3 . . . . . . . | D3 . . A3 . . G#3 . | Eb3 . . . . . . . |
           G3 . . D3 . . C#3 . | G3 . . . . . . . | E3 . . Bb3 . . A3 . | A3 . . . . . . . |
           D3 . . A3 . . G#3 . | Bb3 . . F3 . . . . | A3 . . E3 . . C#3 . | A3 . . . . . . . |`,
        ],
      },
      {
        instrument: marimba,
        volume: 0.6,
        lines: [
          `. . . . . . . . | . . D5 . C#5 . D5 . | . . . . . . . . | . . F5 . E5 . Eb5 . |
           D5 . . . . . Bb4 . | . . G4 . A4 . Bb4 . | . . . . C#5 . E5 . | . G5 . . . . . . |
           . . . . D5 . C#5 . | D5 . . . F5 . . . | . E5 . . . C#5 . . | . . . . . . . . |`,
          `. . . . . . . . | . . A4 . G#4 . A4 . | . . . . . . . . | . . Bb4 . A4 . G4 . |
           . . . . D5 . . . | . . Bb4 . A4 . G4 . | E4 . . . . . . . | . . . . C#5 . . . |
           . . . . . . . . | . . D5 . Bb4 . F4 . | E4 . . G4 . . . . | . . . . . . . . |`,
        ],
      },
      {
        instrument: softBass,
        volume: 0.25,
        lines: [
          `D2 . . . . . . . | . . . . . . . . | D2 . . . . . . . | Eb2 . . . . . . . |
           G2 . . . . . . . | . . . . . . . . | E2 . . . . . . . | A2 . . . . . . . |
           D2 . . . . . . . | Bb2 . . . . . . . | A2 . . . . . . . | Eb2 . . . . . . . |`,
        ],
      },
      { instrument: woodBlock, volume: 0.25, lines: ['A5 . E5 . A5 . E5 .'] },
      { instrument: shaker, volume: 0.2, lines: ['. . . . . . . . | . . . . . x x x'] },
    ],
  },
} satisfies Record<string, Tune>;

export type MusicName = keyof typeof tunes;

export const musicNames = Object.keys(tunes) as MusicName[];

/** 14 dB below the effects. */
export const musicLoudness = -32;

/**
 * One round of a tune, made to loop. Play round 0, 1, 2… in turn: melodies and small chances change,
 * so that an hour does not wear the tune out. Every round ends quietly enough to be followed by any other.
 */
export function music(name: MusicName, round = 0): Sound {
  const { beatsPerMinute, bars, swing, parts }: Tune = tunes[name];
  const step = 30 / beatsPerMinute;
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
  const seconds = bars * 8 * step;
  return place(played).room(0.7, 0.1).cycle(seconds).finished(musicLoudness, seconds);
}
