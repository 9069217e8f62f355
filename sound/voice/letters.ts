/** How Chinese syllables sound: which letters a mouth forms one after the other, and how each begins. */

/**
 * Three resonances of a man's throat, the pitch above which the mouth muffles the sound, and a volume.
 * Capitals are neighbours of the small letter: A as in "yang", E as in "ye", I as in "mai", U as in "hao", R as in "er".
 */
// prettier-ignore
export const letters = {
  a: [790, 1300, 2550, 9000, 1],
  A: [720, 1090, 2550, 9000, 0.8],
  e: [560, 1300, 2450, 9000, 0.54],
  E: [520, 1880, 2550, 9000, 0.95],
  /** The short dull one of "de" and "men". */
  x: [520, 1450, 2500, 9000, 0.58],
  i: [290, 2250, 2950, 9000, 1.4],
  I: [390, 2030, 2650, 9000, 1.1],
  o: [510, 870, 2450, 9000, 0.46],
  u: [340, 720, 2350, 9000, 0.37],
  U: [430, 860, 2400, 9000, 0.44],
  v: [290, 1920, 2250, 9000, 0.74],
  /** The humming after z, c, s… */
  z: [370, 1350, 2600, 9000, 0.47],
  /** …and after zh, ch, sh, r. */
  r: [390, 1650, 2080, 9000, 0.57],
  R: [560, 1300, 1700, 9000, 0.56],
  m: [260, 1000, 2200, 700, 0.35],
  n: [270, 1600, 2600, 800, 0.42],
  N: [290, 1150, 2300, 800, 0.34],
} satisfies Record<string, Letter>;

export type Letter = [first: number, second: number, third: number, muffled: number, volume: number];

/** Finals as letters, evenly spread over the time of the syllable. */
// prettier-ignore
const finals: Record<string, string> = {
  a: 'a',
  o: 'uoo',
  e: 'e',
  i: 'i',
  u: 'u',
  v: 'v',
  er: 'xRR',
  ai: 'aaII',
  ei: 'EII',
  ao: 'AAUU',
  ou: 'oUU',
  an: 'aaann',
  en: 'xxnn',
  ang: 'AAANN',
  eng: 'xxNN',
  ong: 'UUNN',
  ia: 'iaaa',
  io: 'iooo',
  ie: 'iEEE',
  iao: 'iAAUU',
  iu: 'ioUU',
  iou: 'ioUU',
  ian: 'iEEnn',
  in: 'iinn',
  iang: 'iAANN',
  ing: 'iiINN',
  iong: 'vUUNN',
  ua: 'uaaa',
  uo: 'uooo',
  uai: 'uaaII',
  ui: 'uEII',
  uei: 'uEII',
  uan: 'uaann',
  un: 'uxxnn',
  uen: 'uxxnn',
  uang: 'uAANN',
  ueng: 'uxxNN',
  ve: 'vEEE',
  van: 'vEEnn',
  vn: 'vvnn',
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

const lips = { from: [250, 800, 2200], free: 0.45, hissPitch: 900 } as const;
const teeth = { from: [250, 1750, 2650], free: 0.4, hissPitch: 4800 } as const;
const throat = { from: [270, 1700, 2200], free: 0.85, hissPitch: 1600 } as const;
const palate = { from: [260, 2250, 3000], free: 0.2, hissPitch: 4200 } as const;
const curled = { from: [290, 1700, 2080], free: 0.3, hissPitch: 2900 } as const;
const sharp = { from: [290, 1450, 2600], free: 0.3, hissPitch: 7200 } as const;

const silent = { closed: 0, hum: 0, muffled: 9000, hiss: 0, hissVolume: 0, breath: 0 };
/** Without breath the voice hardly stops: that tells "ba" from "pa". */
const soft = { ...silent, hum: 0.1, muffled: 400 };
const sung = { ...silent, hum: 0.4 };

// prettier-ignore
const initials: Record<string, Initial> = {
  b: { ...soft, ...lips, closed: 0.05, hiss: 0.007, hissVolume: 0.24 },
  p: { ...silent, ...lips, closed: 0.05, hiss: 0.012, hissVolume: 0.42, breath: 0.06 },
  d: { ...soft, ...teeth, closed: 0.045, hiss: 0.007, hissVolume: 0.15 },
  t: { ...silent, ...teeth, closed: 0.045, hiss: 0.015, hissVolume: 0.36, breath: 0.055 },
  g: { ...soft, ...throat, closed: 0.04, hiss: 0.014, hissVolume: 0.3 },
  k: { ...silent, ...throat, closed: 0.04, hiss: 0.024, hissVolume: 0.6, breath: 0.06 },
  j: { ...soft, ...palate, closed: 0.035, hiss: 0.022, hissVolume: 0.21 },
  q: { ...silent, ...palate, closed: 0.03, hiss: 0.07, hissVolume: 0.36, breath: 0.025 },
  x: { ...silent, ...palate, hiss: 0.1, hissVolume: 0.33 },
  zh: { ...soft, ...curled, closed: 0.035, hiss: 0.027, hissVolume: 0.3 },
  ch: { ...silent, ...curled, closed: 0.03, hiss: 0.065, hissVolume: 0.36, breath: 0.025 },
  sh: { ...silent, ...curled, hiss: 0.1, hissVolume: 0.36 },
  z: { ...soft, ...sharp, closed: 0.035, hiss: 0.03, hissVolume: 0.21 },
  c: { ...silent, ...sharp, closed: 0.03, hiss: 0.075, hissVolume: 0.3, breath: 0.02 },
  s: { ...silent, ...sharp, hiss: 0.1, hissVolume: 0.3 },
  f: { ...silent, ...lips, hiss: 0.085, hissPitch: 5000, hissVolume: 0.09 },
  h: { ...silent, ...throat, from: [480, 1400, 2400], free: 1, breath: 0.085 },
  m: { ...sung, ...lips, closed: 0.075, muffled: 1100 },
  n: { ...sung, ...teeth, closed: 0.07, muffled: 1300 },
  l: { ...sung, ...teeth, from: [360, 1200, 2800], closed: 0.055, muffled: 4000 },
  r: { ...sung, ...curled, from: [330, 1500, 1850], closed: 0.05, muffled: 2200 },
  w: { ...sung, ...lips, from: [310, 650, 2200], free: 0, closed: 0.03, muffled: 1800 },
  y: { ...sung, ...palate, from: [275, 2250, 3000], free: 0.4, closed: 0.025 },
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
