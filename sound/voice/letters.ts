/** How Chinese syllables sound: which letters a mouth forms one after the other, and how each begins. */

/**
 * Three resonances of a man's throat, the pitch above which the mouth muffles the sound, and a volume.
 * Capitals are neighbours of the small letter: A as in "yang", E as in "ye", I as in "mai", U as in "hao", R as in "er".
 */
// biome-ignore format: a table
export const letters = {
  a: [820, 1490, 2540, 9000, 0.84],
  A: [750, 1010, 2600, 9000, 0.88],
  e: [500, 1350, 2830, 9000, 0.6],
  E: [480, 1990, 2630, 9000, 0.68],
  /** The short dull one of "de" and "men". */
  x: [490, 1440, 2350, 9000, 0.68],
  i: [300, 2180, 2950, 9000, 1.57],
  I: [370, 1940, 2640, 9000, 1.21],
  o: [500, 960, 2590, 9000, 0.45],
  u: [340, 630, 2490, 9000, 0.51],
  U: [430, 860, 2400, 9000, 0.44],
  v: [310, 1960, 2110, 9000, 0.69],
  /** The humming after z, c, s… */
  z: [350, 1380, 2650, 9000, 0.31],
  /** …and after zh, ch, sh, r. */
  r: [350, 1530, 1690, 9000, 0.59],
  R: [660, 1410, 1570, 9000, 0.43],
  m: [270, 920, 2070, 700, 0.24],
  n: [290, 1510, 2850, 770, 0.5],
  N: [370, 1160, 2030, 740, 0.4],
} satisfies Record<string, Letter>;

export type Letter = [first: number, second: number, third: number, muffled: number, volume: number];

/** Finals as letters, evenly spread over the time of the syllable. */
// biome-ignore format: a table
const finals: Record<string, string> = {
  a: 'aa',
  o: 'UUooo',
  e: 'ee',
  i: 'iii',
  u: 'uu',
  v: 'v',
  er: 'eR',
  ai: 'aaEI',
  ei: 'EEiI',
  ao: 'AAAoo',
  ou: 'ooUUU',
  an: 'aaannn',
  en: 'xxnnn',
  ang: 'AANNN',
  eng: 'xeNNNN',
  ong: 'UUNNN',
  ia: 'iaaaaaa',
  io: 'iooo',
  ie: 'iEE',
  iao: 'EAAoU',
  iu: 'ioUU',
  iou: 'iUUU',
  ian: 'iEEnn',
  in: 'iinn',
  iang: 'iAANNN',
  ing: 'IINNN',
  iong: 'vUNNN',
  ua: 'uAAAAaa',
  uo: 'uooo',
  uai: 'uAaaEI',
  ui: 'uEIIi',
  uei: 'oEiE',
  uan: 'oAann',
  un: 'uxnn',
  uen: 'uxxnn',
  uang: 'uAANNN',
  ueng: 'uxxNN',
  ve: 'vEe',
  van: 'vEEEenn',
  vn: 'vvvnnn',
  m: 'm',
  n: 'n',
  ng: 'N',
};

/**
 * What the mouth does before the vowel. Seconds hold for a syllable at ease.
 * - Where the three resonances come from; `free` says how far the second already takes after the vowel.
 * - Seconds behind closed lips or tongue, how loud the voice hums there, and the pitch above which it is muffled.
 * - Seconds, pitch and volume of the air hissing through the gap.
 * - Seconds of breath before the voice sets in. Without it the voice hardly stops: that tells "ba" from "pa".
 */
// biome-ignore format: a table
export type Initial = [
  first: number, second: number, third: number, free: number,
  closed: number, hum: number, muffled: number,
  hiss: number, hissPitch: number, hissVolume: number,
  breath: number,
];

/** Set so that a recogniser of Mandarin tells them apart, within what people do: no hiss is louder than theirs. */
// biome-ignore format: a table
const initials: Record<string, Initial> = {
  // Lips.
  b:  [270,  760, 2000,  0.32,  0.062,  0.05,  300,  0.0042, 1100,  0.77,      0],
  p:  [350,  950, 2270,  0.18,  0.029,     0, 4490,  0.0074,  630,  0.26,  0.059],
  m:  [220,  630, 1900,   0.5,  0.059,  0.61, 6050,       0,    0,     0,      0],
  f:  [260,  850, 2150,  0.16,      0,     0, 7070,   0.078, 2580, 0.061,      0],
  // The tip of the tongue.
  d:  [250, 1680, 3430,  0.23,  0.053, 0.097,  660,   0.004, 3480,  0.09,      0],
  t:  [320, 1690, 2620,  0.33,  0.029,     0, 4410,  0.0067, 4650,  0.22,  0.059],
  n:  [330, 1450, 3690,  0.32,  0.065,  0.65, 1070,       0,    0,     0,      0],
  l:  [320, 1230, 3370,  0.36,  0.049,   0.5, 3860,       0,    0,     0,      0],
  // Its back.
  g:  [210, 1430, 3660,  0.33,  0.048,   0.1,  430,   0.015,  960,  0.76,      0],
  k:  [370, 1480, 1790,  0.97,  0.029,     0, 8230,   0.011, 1250,  0.38,  0.064],
  h:  [720, 1520, 3130,     1,      0,     0, 5010,       0,    0,     0,  0.085],
  // Its middle, at the palate.
  j:  [240, 2060, 2910,  0.43,  0.026,  0.11,  450,   0.027, 5250,  0.29,      0],
  q:  [420, 2000, 2550,  0.49,  0.021,     0, 6380,   0.034, 7320,  0.46,  0.052],
  x:  [200, 2100, 2200,  0.27,      0,     0, 3630,    0.08, 6430,   0.2,      0],
  // Its tip, curled.
  zh: [180, 1670, 1760,  0.22,  0.036, 0.061,  280,    0.03, 4710,  0.31,      0],
  ch: [440, 1490, 1870,  0.11,  0.039,     0, 6920,   0.048, 3670,  0.51,   0.04],
  sh: [380, 1400, 1570,   0.3,      0,     0, 7770,   0.094, 2910,  0.49,      0],
  r:  [450, 1900, 1540,  0.25,  0.044,  0.39, 1360,       0,    0,     0,      0],
  // Its tip, at the teeth.
  z:  [260, 1270, 3060, 0.039,  0.036,  0.12,  420,   0.042, 8270,  0.14,      0],
  c:  [380, 1280, 2490,  0.23,   0.02,     0, 1390,   0.044, 7730,  0.34,  0.039],
  s:  [230, 1230, 3010,  0.49,      0,     0, 9000,   0.085, 8100,  0.35,      0],
  // Hardly closed.
  w:  [340,  490, 2400,     0,  0.032,  0.23, 4170,       0,    0,     0,      0],
  y:  [340, 2350, 3710,  0.45,   0.05,  0.51, 2470,       0,    0,     0,      0],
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
