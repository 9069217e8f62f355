/** Who speaks, and in which mood. */

export interface Manner {
  /** Of the middle of the voice, in hertz. */
  pitch: number;
  /** Size of the throat: 1 man, .85 woman, .7 child, .6 cat. */
  size: number;
  /** How far the melody goes up and down: 1 is lively, .5 bored. */
  range: number;
  /** Syllables per second: 1 is about four and a half. */
  pace: number;
  /** How much of the voice is air: 0 is a bell, 1 a whisper. */
  breath: number;
  /** How hard the vocal cords close: .5 is a purr, 1 normal, 2 a trumpet. */
  press: number;
  /** How much each swing of the vocal cords differs from the last. */
  rough: number;
  /** How far pitch and volume tremble, six times in a second. */
  tremble: number;
  /** How much longer the last syllable gets. */
  drawl: number;
  /** Seconds that the room rings on. */
  room: number;
}

const normal: Manner = {
  pitch: 220,
  size: 0.85,
  range: 1,
  pace: 1,
  breath: 0.06,
  press: 1,
  rough: 0.01,
  tremble: 0,
  drawl: 1.4,
  room: 0.18,
};

export const people = {
  /** Tells what nobody in the scene says: close to the ear, and enjoying it. */
  narrator: { pitch: 168, size: 0.93, range: 1.12, pace: 1.04, press: 1.05, room: 0.12 },
  woman: {},
  man: { pitch: 128, size: 1 },
  child: { pitch: 315, size: 0.72, range: 1.1, pace: 1.05, press: 0.9 },
  granny: { pitch: 205, size: 0.88, pace: 0.86, breath: 0.16, rough: 0.018, tremble: 0.02, drawl: 1.6 },
  grandpa: { pitch: 112, size: 1.04, range: 0.9, pace: 0.84, breath: 0.12, rough: 0.03, tremble: 0.018, drawl: 1.5 },
  ghost: { pitch: 175, size: 0.95, range: 0.8, pace: 0.74, breath: 0.45, press: 0.7, tremble: 0.04, drawl: 2, room: 1.1 },
} satisfies Record<string, Partial<Manner>>;

/** Animals babble these words in place of the line's own. */
export const animals = {
  cat: { pitch: 430, size: 0.62, range: 1.2, words: 'miao mi ao mao miu' },
  dog: { pitch: 190, size: 0.85, range: 1.2, rough: 0.04, breath: 0.12, words: 'wang wu ao wang' },
  hen: { pitch: 400, size: 0.66, range: 1.1, pace: 1.15, rough: 0.03, words: 'ge da gu ge' },
  sheep: { pitch: 290, size: 0.85, range: 0.7, tremble: 0.05, words: 'mie mie me' },
  cow: { pitch: 135, size: 1.15, range: 0.7, pace: 0.8, press: 2, words: 'mou mu mo' },
  duck: { pitch: 250, size: 0.75, range: 0.8, press: 1.5, rough: 0.03, words: 'ga gua ga' },
  mouse: { pitch: 620, size: 0.52, pace: 1.2, words: 'zi ji zi yi' },
} satisfies Record<string, Partial<Manner> & { words: string }>;

/** What a mood does to a voice: factors for pitch, size, range, pace, press and drawl; the others are added. */
export const moods = {
  calm: {},
  happy: { pitch: 1.14, size: 0.96, range: 1.25, pace: 1.06 },
  angry: { pitch: 1.08, range: 1.2, pace: 1.12, press: 1.5, rough: 0.015, drawl: 0.8 },
  crying: { pitch: 1.2, range: 0.85, pace: 0.84, breath: 0.12, tremble: 0.07, drawl: 1.4 },
  whispering: { breath: 1, pace: 0.95 },
  shouting: { pitch: 1.4, size: 0.97, range: 1.05, pace: 0.92, press: 1.6, rough: 0.01, drawl: 1.25 },
  smug: { pitch: 0.94, range: 1.3, pace: 0.86, press: 0.85, drawl: 1.5 },
  scared: { pitch: 1.3, range: 0.75, pace: 1.15, breath: 0.14, tremble: 0.035, press: 0.85 },
} satisfies Record<string, Partial<Manner>>;

const speakers: Record<string, Partial<Manner> & { words?: string }> = { ...people, ...animals };

/** Every voice by its name, and every mood. */
export const voiceNames = Object.keys(speakers);
export const moodNames = Object.keys(moods);

/** Who speaks a line, and in which mood: names from the lists above. Without them the narrator, calmly. */
export interface Speech {
  voice?: string;
  mood?: string;
}

export function mannerOf({ voice = 'narrator', mood = 'calm' }: Speech): Manner {
  if (!(voice in speakers)) throw new Error(`Nobody has the voice "${voice}"; there are ${voiceNames.join(', ')}.`);
  if (!(mood in moods)) throw new Error(`There is no mood "${mood}"; there are ${moodNames.join(', ')}.`);
  const own: Manner = { ...normal, ...speakers[voice] };
  const felt: Partial<Manner> = moods[mood as keyof typeof moods];
  const times = (name: keyof Manner) => own[name] * (felt[name] ?? 1);
  const plus = (name: keyof Manner) => own[name] + (felt[name] ?? 0);
  return {
    pitch: times('pitch'),
    size: times('size'),
    range: times('range'),
    pace: times('pace'),
    press: times('press'),
    drawl: times('drawl'),
    breath: Math.min(1, plus('breath')),
    rough: plus('rough'),
    tremble: plus('tremble'),
    room: plus('room'),
  };
}

/** What a speaker says in place of words, if it has none. */
export const wordsOf = ({ voice = 'narrator' }: Speech): string[] | undefined => speakers[voice]?.words?.split(' ');
