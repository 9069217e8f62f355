/** How Chinese syllables sound: which letters a mouth forms one after the other, and how each begins. */

/**
 * Three resonances of a man's throat, the pitch above which the mouth muffles the sound, and a volume.
 * Capitals are neighbours of the small letter: A as in "yang", E as in "ye", I as in "mai", U as in "hao", R as in "er".
 */
// biome-ignore format: a table
export const letters = {
  a: [820, 1490, 2540, 9000, 0.84],
  A: [740, 1020, 2680, 9000, 0.85],
  e: [500, 1350, 2830, 9000, 0.6],
  E: [480, 1990, 2630, 9000, 0.68],
  /** The short dull one of "de" and "men". */
  x: [480, 1420, 2390, 9000, 0.65],
  i: [300, 2180, 2950, 9000, 1.57],
  I: [370, 1940, 2640, 9000, 1.21],
  o: [500, 950, 2660, 9000, 0.49],
  u: [340, 630, 2490, 9000, 0.51],
  U: [430, 860, 2400, 9000, 0.44],
  v: [300, 1950, 2110, 9000, 0.71],
  /** The humming after z, c, s… */
  z: [350, 1380, 2650, 9000, 0.31],
  /** …and after zh, ch, sh, r. */
  r: [380, 1510, 1710, 9000, 0.59],
  R: [630, 1260, 1580, 9000, 0.44],
  m: [270, 920, 2070, 700, 0.24],
  n: [290, 1510, 2850, 770, 0.5],
  N: [360, 1120, 1930, 780, 0.45],
} satisfies Record<string, Letter>;

export type Letter = [first: number, second: number, third: number, muffled: number, volume: number];

/** Finals as letters, evenly spread over the time of the syllable. */
// biome-ignore format: a table
const finals: Record<string, string> = {
  a: 'aa',
  o: 'ooo',
  e: 'ee',
  i: 'iii',
  u: 'u',
  v: 'v',
  er: 'xRR',
  ai: 'aaEI',
  ei: 'EEIII',
  ao: 'AAAAUU',
  ou: 'oUU',
  an: 'aaannn',
  en: 'xxnn',
  ang: 'AANNN',
  eng: 'xxNNN',
  ong: 'oUNN',
  ia: 'iaaaaa',
  io: 'iooo',
  ie: 'iEEE',
  iao: 'iAAUU',
  iu: 'ioUUU',
  iou: 'iUUU',
  ian: 'iEEnn',
  in: 'iiinn',
  iang: 'iAANN',
  ing: 'IINN',
  iong: 'vUNNN',
  ua: 'uAAAa',
  uo: 'uooo',
  uai: 'uAaII',
  ui: 'uEIIi',
  uei: 'UEEEI',
  uan: 'oaann',
  un: 'uxxnn',
  uen: 'uxxnn',
  uang: 'uAANNN',
  ueng: 'uxxNN',
  ve: 'vEe',
  van: 'vEenn',
  vn: 'vvvnnnn',
  m: 'm',
  n: 'n',
  ng: 'N',
};

/** What the mouth does before the vowel. Seconds hold for a syllable at ease. */
export interface Initial {
  /** Seconds behind closed lips or tongue, and how loud the voice hums there. */
  closed: number;
  hum: number;
  /** The pitch above which the closed mouth muffles it. */
  muffled: number;
  /** Seconds, pitch and volume of the air hissing through the gap. */
  hiss: number;
  hissPitch: number;
  hissVolume: number;
  /** Seconds of breath before the voice sets in. */
  breath: number;
  /** Where the resonances come from; `free` says how far the second already takes after the vowel. */
  from: readonly [first: number, second: number, third: number];
  free: number;
}

/** For what a letter does not do. */
const silent = { closed: 0, hum: 0, muffled: 9000, hiss: 0, hissPitch: 4000, hissVolume: 0, breath: 0 };

/**
 * Set so that a recogniser of Mandarin tells them apart, within what people do: no hiss is louder than theirs.
 * Without breath the voice hardly stops, which tells "ba" from "pa".
 */
// biome-ignore format: a table
const initials: Record<string, Initial> = {
  // Lips
  b: { ...silent, from: [270, 760, 2000], free: 0.32, closed: 0.062, hum: 0.05, muffled: 300, hiss: 0.0042, hissPitch: 1100, hissVolume: 0.77 },
  p: { ...silent, from: [330, 970, 2240], free: 0.11, closed: 0.028, muffled: 4490, hiss: 0.0072, hissPitch: 690, hissVolume: 0.26, breath: 0.063 },
  m: { ...silent, from: [220, 630, 1900], free: 0.5, closed: 0.058, hum: 0.6, muffled: 6050 },
  f: { ...silent, from: [280, 720, 2200], free: 0.11, muffled: 6120, hiss: 0.078, hissPitch: 3320, hissVolume: 0.064 },
  // The tip of the tongue
  d: { ...silent, from: [250, 1680, 3430], free: 0.23, closed: 0.053, hum: 0.097, muffled: 660, hiss: 0.004, hissPitch: 3480, hissVolume: 0.09 },
  t: { ...silent, from: [320, 1690, 2620], free: 0.33, closed: 0.029, muffled: 4410, hiss: 0.0067, hissPitch: 4650, hissVolume: 0.22, breath: 0.059 },
  n: { ...silent, from: [320, 1380, 3500], free: 0.2, closed: 0.065, hum: 0.65, muffled: 1090 },
  l: { ...silent, from: [320, 1230, 3370], free: 0.36, closed: 0.049, hum: 0.5, muffled: 3860 },
  // Its back
  g: { ...silent, from: [210, 1430, 3660], free: 0.33, closed: 0.048, hum: 0.1, muffled: 430, hiss: 0.015, hissPitch: 960, hissVolume: 0.76 },
  k: { ...silent, from: [360, 1500, 1640], free: 0.79, closed: 0.032, hiss: 0.013, hissPitch: 1390, hissVolume: 0.38, breath: 0.067 },
  h: { ...silent, from: [640, 1330, 3120], free: 1, muffled: 5620, breath: 0.084 },
  // Its middle against the palate
  j: { ...silent, from: [230, 1950, 2960], free: 0.31, closed: 0.023, hum: 0.097, muffled: 450, hiss: 0.027, hissPitch: 5250, hissVolume: 0.28 },
  q: { ...silent, from: [410, 1970, 2290], free: 0.35, closed: 0.021, muffled: 7220, hiss: 0.034, hissPitch: 7050, hissVolume: 0.44, breath: 0.05 },
  x: { ...silent, from: [200, 2100, 2200], free: 0.14, muffled: 3630, hiss: 0.08, hissPitch: 5310, hissVolume: 0.19 },
  // Its tip, curled
  zh: { ...silent, from: [180, 1670, 1760], free: 0.22, closed: 0.036, hum: 0.061, muffled: 280, hiss: 0.03, hissPitch: 4710, hissVolume: 0.31 },
  ch: { ...silent, from: [440, 1490, 1870], free: 0.11, closed: 0.039, muffled: 6920, hiss: 0.048, hissPitch: 3670, hissVolume: 0.51, breath: 0.04 },
  sh: { ...silent, from: [380, 1400, 1570], free: 0.3, muffled: 7770, hiss: 0.094, hissPitch: 2910, hissVolume: 0.49 },
  r: { ...silent, from: [410, 1930, 1610], free: 0.18, closed: 0.053, hum: 0.39, muffled: 1360 },
  // Its tip at the teeth
  z: { ...silent, from: [260, 1380, 3320], free: 0.086, closed: 0.03, hum: 0.11, muffled: 420, hiss: 0.032, hissPitch: 8600, hissVolume: 0.14 },
  c: { ...silent, from: [380, 1280, 2490], free: 0.23, closed: 0.02, muffled: 1390, hiss: 0.044, hissPitch: 7730, hissVolume: 0.34, breath: 0.039 },
  s: { ...silent, from: [230, 1230, 3010], free: 0.49, hiss: 0.085, hissPitch: 8100, hissVolume: 0.35 },
  // Hardly closed
  w: { ...silent, from: [340, 460, 2520], free: -0.13, closed: 0.029, hum: 0.29, muffled: 4170 },
  y: { ...silent, from: [340, 2350, 3710], free: 0.45, closed: 0.05, hum: 0.51, muffled: 2470 },
};

/** 'xiang' → how it begins and the letters that follow. */
export function spell(syllable: string): { initial?: Initial; vowels: Letter[] } {
  const [, start, rest] = /^(zh|ch|sh|[bpmfdtnlgkhjqxrzcs](?=.*[aeiouv]))?(.+)$/.exec(soundsLike(syllable)) ?? [];
  const curls = rest !== 'er' && rest.endsWith('r');
  let final = curls ? rest.slice(0, -1) : rest;
  if (start && 'jqx'.includes(start)) final = final.replace(/^u/, 'v');
  let spelled = finals[final];
  if (!spelled) throw new Error(`There is no syllable "${syllable}".`);
  if (final === 'i' && /^[zcs]$/.test(start)) spelled = 'z';
  if (final === 'i' && /^([zcs]h|r)$/.test(start)) spelled = 'r';
  // The curled tongue takes the place of what closes the syllable: "wanr" has no n left.
  if (curls) spelled = `${spelled.replace(/([nNI]+|[zr])$/, '') || 'x'}RR`;
  return { initial: initials[start ?? syllable[0]], vowels: [...spelled].map((letter) => letters[letter as keyof typeof letters]) };
}

/** Pinyin writes y and w where a syllable starts with i, u or ü. */
function soundsLike(syllable: string): string {
  return syllable
    .replace(/ü|u:/, 'v')
    .replace(/^yu/, 'v')
    .replace(/^yi?/, 'i')
    .replace(/^wu?/, 'u')
    .replace(/^h?(m|ng?)$/, '$1');
}
