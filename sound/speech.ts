/** How a mouth forms letters. */

/**
 * Three resonances of a man's throat, a volume that evens out what they let through,
 * and how much of the letter is air: 0 is all voice, 1 a whisper.
 */
const letters = {
  a: [780, 1250, 2550, 1, 0],
  e: [500, 1850, 2500, 0.9, 0],
  i: [290, 2250, 3000, 1.4, 0],
  o: [480, 850, 2450, 0.5, 0],
  u: [320, 780, 2250, 0.5, 0],
  r: [500, 1300, 1700, 0.45, 0],
  l: [360, 1200, 2800, 0.5, 0],
  m: [240, 1000, 2200, 0.27, 0],
  n: [260, 1500, 2400, 0.23, 0],
  w: [290, 620, 2150, 0.28, 0],
  y: [270, 2250, 3000, 1, 0],
  b: [220, 800, 2100, 0, 0],
  d: [220, 1700, 2600, 0, 0],
  g: [220, 2000, 2300, 0, 0],
  p: [300, 800, 2100, 0, 1],
  t: [300, 1700, 2600, 0, 1],
  k: [300, 2000, 2300, 0, 1],
  h: [600, 1400, 2500, 0.32, 1],
  s: [1500, 5200, 7000, 0.09, 1],
  /** As in "shoe". */
  c: [1200, 2600, 4200, 0.15, 1],
} satisfies Record<string, [number, number, number, number, number]>;

const properties = { first: 0, second: 1, third: 2, volume: 3, air: 4 };

/** One property of the letters as a curve, evenly spread over the seconds. */
export function mouth(text: string, property: keyof typeof properties, seconds: number): number[] {
  return [...text].flatMap((letter, index) => {
    if (!(letter in letters)) throw new Error(`No mouth forms "${letter}" in "${text}".`);
    const value = letters[letter as keyof typeof letters][properties[property]];
    return index ? [seconds / (text.length - 1), value] : [value];
  });
}
