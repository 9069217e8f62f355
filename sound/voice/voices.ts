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
  breath: 0.09,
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
  granny: { pitch: 190, size: 0.9, pace: 0.86, breath: 0.16, rough: 0.022, tremble: 0.01, drawl: 1.6 },
  /** With age men's voices get higher, women's lower, and throats longer. */
  grandpa: { pitch: 152, size: 1.07, range: 0.9, pace: 0.84, breath: 0.1, press: 1.2, rough: 0.02, tremble: 0.012, drawl: 1.5 },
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

/**
 * What one sees is what one hears: "fat posh woman". Like moods, but they leave the time that a line takes as it is.
 * A long throat sounds large, a voice that presses sounds thin, one with breath in it soft.
 */
export const looks = {
  thin: { pitch: 1.07, size: 0.93, press: 1.2 },
  plump: { pitch: 0.93, size: 1.07, press: 0.85 },
  fat: { pitch: 0.83, size: 1.15, press: 0.85, breath: 0.03 },
  strong: { pitch: 0.82, size: 1.02, press: 1.4, rough: 0.006 },
  tiny: { pitch: 1.18, size: 0.91, range: 1.1 },
  young: { pitch: 1.21, size: 0.97, range: 1.15 },
  posh: { pitch: 1.11, size: 1.05, range: 1.3, press: 0.7, breath: 0.03 },
} satisfies Record<string, Partial<Omit<Manner, 'pace' | 'drawl' | 'room'>>>;

/** What a mood does to a voice: factors for pitch, size, range, pace, press and drawl; the others are added. */
export const moods = {
  calm: {},
  happy: { pitch: 1.14, size: 0.96, range: 1.25, pace: 1.06 },
  angry: { pitch: 1.08, range: 1.2, pace: 1.12, press: 1.5, rough: 0.015, drawl: 0.8 },
  crying: { pitch: 1.2, range: 0.85, pace: 0.84, breath: 0.1, tremble: 0.035, drawl: 1.4 },
  whispering: { breath: 1, pace: 0.95 },
  shouting: { pitch: 1.4, size: 0.97, range: 1.05, pace: 0.92, press: 1.6, rough: 0.01, drawl: 1.25 },
  smug: { pitch: 0.94, range: 1.3, pace: 0.86, press: 0.85, drawl: 1.5 },
  scared: { pitch: 1.3, range: 0.75, pace: 1.15, breath: 0.14, tremble: 0.035, press: 0.85 },
} satisfies Record<string, Partial<Manner>>;

const speakers: Record<string, Partial<Manner> & { words?: string }> = { ...people, ...animals };

/** Who speaks, by name, and every mood. */
export const voiceNames = Object.keys(speakers);
export const moodNames = Object.keys(moods);

/** Who speaks a line, and in which mood: names from the lists above, with looks before them. Without them the narrator, calmly. */
export interface Speech {
  voice?: string;
  mood?: string;
}

export function mannerOf({ voice = 'narrator', mood = 'calm' }: Speech): Manner {
  const { name, seen } = parts(voice);
  if (!(name in speakers)) throw new Error(`Nobody has the voice "${voice}"; there are ${voiceNames.join(', ')}.`);
  const unseen = seen.find((look) => !(look in looks));
  if (unseen) throw new Error(`Nobody can look "${unseen}"; there are ${Object.keys(looks).join(', ')}.`);
  if (!(mood in moods)) throw new Error(`There is no mood "${mood}"; there are ${moodNames.join(', ')}.`);
  const traits = [...seen.map((look) => looks[look as keyof typeof looks]), moods[mood as keyof typeof moods]];
  return traits.reduce<Manner>(changed, { ...normal, ...speakers[name] });
}

export function isVoice(voice: string): boolean {
  const { name, seen } = parts(voice);
  return name in speakers && seen.every((look) => look in looks);
}

/** "fat posh woman" */
function parts(voice: string) {
  const seen = voice.split(' ');
  const name = seen.pop()!;
  return { name, seen };
}

function changed(own: Manner, trait: Partial<Manner>): Manner {
  const times = (name: keyof Manner) => own[name] * (trait[name] ?? 1);
  const plus = (name: keyof Manner) => own[name] + (trait[name] ?? 0);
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
export const wordsOf = ({ voice = 'narrator' }: Speech): string[] | undefined => speakers[parts(voice).name]?.words?.split(' ');

/**
 * How well two speakers are told apart. Two women, or two men, whom one meets in the street differ by about two and a half
 * semitones and by seven hundredths of a throat; either counts 1, like a voice that is clearly more of a breath.
 * Nobody takes an animal for somebody else.
 */
export function apart(one: string, other: string): number {
  if ([one, other].some((voice) => wordsOf({ voice }))) return Infinity;
  const [a, b] = [one, other].map((voice) => mannerOf({ voice }));
  const [pitch, throat] = [12 * Math.log2(a.pitch / b.pitch), Math.log(a.size / b.size)];
  return Math.hypot(pitch / 2.5, throat / 0.07, (a.breath - b.breath) / 0.2);
}
