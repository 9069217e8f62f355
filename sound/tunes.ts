/** The tunes as text, and who plays them. */

import { mix, noise, pluck, type Sound, strike, tone, voice, wobble } from './synth';

export interface Part {
  /** Gets the note's pitch, or 0 for an x. */
  instrument: (pitch: number) => Sound;
  volume: number;
  /**
   * One word for each half beat: a note (A4), a chord (A3+C4), x for a drum, . for silence; | is for the eye only.
   * A short line repeats until the tune ends. Several lines take turns, one in each round.
   */
  lines: string[];
}

export interface Tune {
  beatsPerMinute: number;
  bars: number;
  /** How late every second half beat comes, as a share of it: 0 marches, .3 dances. */
  swing: number;
  parts: Part[];
  /** Plays in a scene, as part of what happens there, and not behind everything. */
  inScene?: boolean;
}

const marimba = (pitch: number) => mix(strike('marimba', pitch, 1.5 * Math.sqrt(440 / pitch)), noise([0.2, 0.012, 0]).low(1500));

const pizzicato = (pitch: number) => pluck(pitch, 1.1, 0.8).body([290, 0.7], [520, 0.6]).low(2800);

const softBass = (pitch: number) => mix(tone(pitch, [0, 0.012, 1, 0.8, 0]), pluck(pitch, 0.8, 0.7)).low(1300);

const musicBox = (pitch: number) => strike('metal', pitch, 0.9).low(5000);

const meow = (pitch: number) =>
  voice('miaau', [pitch * 0.85, 0.06, pitch, 0.14, pitch * 0.84], [0, 0.04, 1, 0.13, 0.7, 0.07, 0], { size: 0.6 });

/** Closes its eyes while it plays. */
const saxophone = (pitch: number) =>
  tone(wobble([pitch * 0.93, 0.08, pitch, 0.8, pitch], 5.2, 0.014), [0, 0.07, 1, 0.55, 0.7, 0.35, 0], 'saw')
    .low([700, 0.12, 2600, 0.8, 1300])
    .body([950, 1]);

const harp = (pitch: number) => pluck(pitch, 1.6, 0.6).low(3500);

const kick = () => mix(tone([260, 0.05, 70], [0, 0.002, 1, 0.14, 0]).drive(3), noise([0.5, 0.01, 0]).low(3000));

const clap = () => noise([0, 0.002, 1, 0.09, 0]).band(1500, 0.9);

const synthBass = (pitch: number) => tone(pitch, [0, 0.005, 1, 0.12, 0.6, 0.04, 0], 'saw').low([2400, 0.15, 500]);

const synthLead = (pitch: number) =>
  mix(tone(pitch, [0, 0.005, 1, 0.12, 0.5, 0.05, 0], 'square'), tone(pitch * 1.006, [0, 0.005, 1, 0.12, 0.5, 0.05, 0], 'saw')).low(3800);

const shaker = () => noise([0, 0.02, 1, 0.05, 0]).high(5000);

const woodBlock = (pitch: number) => strike('wood', pitch, 0.06);

const brush = () => noise([0, 0.01, 1, 0.11, 0]).band(1800, 0.6);

export const tunes = {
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

  /** A cat that has never been washed with so much love. */
  cats: {
    beatsPerMinute: 138,
    bars: 4,
    swing: 0.2,
    inScene: true,
    parts: [
      {
        instrument: meow,
        volume: 1,
        lines: ['C5 . F5 . A5 . F5 . | G5 . E5 . C5 . . . | C5 . F5 . A5 . C6 . | Bb5 A5 G5 . F5 . . .'],
      },
      {
        instrument: pizzicato,
        volume: 0.8,
        lines: ['F3 . A3+C4 . C3 . A3+C4 . | C3 . Bb3+E4 . G3 . Bb3+E4 . | F3 . A3+C4 . C3 . A3+C4 . | C3 . Bb3+E4 . F3 . A3+C4 .'],
      },
      { instrument: woodBlock, volume: 0.3, lines: ['. . A5 . . . D6 .'] },
    ],
  },

  /** Two look at each other for much too long. */
  romance: {
    beatsPerMinute: 84,
    bars: 4,
    swing: 0,
    inScene: true,
    parts: [
      {
        instrument: saxophone,
        volume: 1,
        lines: ['A4 . . C5 . . F5 . | E5 . . D5 . . . . | D5 . . Bb4 . . G5 . | F5 . . E5 . . . .'],
      },
      {
        instrument: harp,
        volume: 0.7,
        lines: ['F3 C4 A4 C5 F5 C5 A4 C4 | D3 A3 F4 A4 D5 A4 F4 A3 | G3 D4 Bb4 D5 G5 D5 Bb4 D4 | C3 G3 E4 Bb4 C5 Bb4 E4 G3'],
      },
      { instrument: softBass, volume: 0.4, lines: ['F2 . . . . . . . | D2 . . . . . . . | G2 . . . . . . . | C3 . . . . . . .'] },
    ],
  },

  /** The neighbours will call somebody. */
  party: {
    beatsPerMinute: 130,
    bars: 4,
    swing: 0,
    inScene: true,
    parts: [
      { instrument: kick, volume: 1, lines: ['x . x . x . x .'] },
      { instrument: clap, volume: 0.5, lines: ['. . x . . . x .'] },
      { instrument: shaker, volume: 0.35, lines: ['. x . x . x . x'] },
      {
        instrument: synthBass,
        volume: 0.6,
        lines: ['D2 . D3 D2 . D2 D3 . | D2 . D3 D2 . D2 D3 . | Bb2 . Bb2 Bb2 . Bb2 Bb2 . | C3 . C3 C3 . C3 C3 .'],
      },
      {
        instrument: synthLead,
        volume: 0.4,
        lines: ['D5 . . D5 . F5 . D5 | . C5 . D5 . . . . | F5 . . F5 . G5 . F5 | . E5 . C5 . D5 E5 .'],
      },
    ],
  },
} satisfies Record<string, Tune>;
