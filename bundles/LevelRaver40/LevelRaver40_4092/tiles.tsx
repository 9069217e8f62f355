/** The characters: on their tiles, each with a little picture for those who can't read it, and on red paper. */
import { box, dot, fill, ink, limb, put, shape, solid, stroke, thing } from 'art';
import { outlines } from './outlines';

export const red = '#E8323F';
export const gold = '#FFD34E';

/**
 * Place and look of one character. Without `wide` and `tall` it is as broad and high as its size;
 * a narrower one serves as half of a compound character.
 */
interface Writing {
  x?: number;
  y?: number;
  wide?: number;
  tall?: number;
  colour?: string;
  rim?: string;
}

/**
 * Outlines are scaled by 1/200, so an outline 200 across comes out at the wanted size. The rim's
 * stroke is divided by the size to cancel that scaling: 2600 / size comes to 13 on the stage for a
 * small and a large character alike, unless it is stretched. Every character used needs its entry
 * in `outlines`.
 */
export const written = (character: string, size: number, { x = 0, y = 0, wide = size, tall = size, colour = ink, rim }: Writing = {}) => (
  <g transform={`translate(${x} ${y}) scale(${wide / 200} ${tall / 200})`} stroke-linejoin="round">
    {rim && <path d={outlines[character]} fill={rim} stroke={rim} stroke-width={2600 / size} />}
    <path d={outlines[character]} fill={colour} stroke={colour} stroke-width={3} />
  </g>
);

/** Off its tile, and readable on any wall or sky. */
export const loose = (character: string, size: number, how?: Writing) => written(character, size, { rim: '#FFF8E6', ...how });

const small = (name: Parameters<typeof thing>[0], size = 44) => thing(name, { size });
/**
 * The key is the whole word on the tile, so 拜年 has one picture and not two. A new tile needs an
 * entry here under exactly its text.
 */
const meanings: Record<string, string> = {
  雨: small('drop', 40),
  山: shape('M-23 16L-6 -20L5 -2L11 -10L24 16Z', '#6FB38A', 5) + fill('M-6 -15L-11 -4H0Z', '#FFFFFF'),
  花: small('blossom'),
  福: shape('M-19 0a19 19 0 1 0 38 0a19 19 0 1 0 -38 0Z', gold, 5) + shape(box(-6, -6, 12, 12, 1), red, 3),
  耳: small('ear'),
  关: shape(box(-23, -13, 46, 26, 13), '#8A93A8', 5) + dot(-10, 0, 8, '#FFFFFF'),
  火: small('fire'),
  丁: put(shape('M-5 -14H5V12L0 24L-5 12Z', '#C9D2E3', 4) + shape(box(-14, -21, 28, 9, 4), '#C9D2E3', 4), { turn: 24 }),
  拜年: small('present'),
};

export function tile(characters: string) {
  // Half the slab's width: 43 for one character and 74 for two. The characters stand 62 apart
  // around the middle, at -32 and 30 for a pair.
  const half = 12 + characters.length * 31;
  return (
    <>
      {shape(box(-half, -38, half * 2, 86, 14), '#D9A566', 5)}
      {shape(box(-half, -44, half * 2, 83, 14), '#FFF8E6', 5)}
      {[...characters].map((one, i) => written(one, 63, { x: (i - (characters.length - 1) / 2) * 62 - 1, y: -1 }))}
      {put(meanings[characters], { x: half - 4, y: -39, scale: 0.9 })}
    </>
  );
}

// ---------------------------------------------------------------- on red paper

const diamond = (reach: number) => `M0 ${-reach}L${reach} 0L0 ${reach}L${-reach} 0Z`;
export const plainFortune = shape(diamond(58), '#FFF8E6', 5) + written('福', 56);
/**
 * Slightly larger than the plain one, 62 against 58, so that it hides it completely when it
 * appears on top.
 */
export const redFortune = shape(diamond(62), red, 5) + stroke(diamond(52), 3, gold) + written('福', 54, { colour: gold });

const arrow = 'M0 44Q26 0 0 -40';
export const turnMe = limb(arrow, '#7BE07A', 12) + shape('M-14 -58L20 -46L-8 -24Z', '#7BE07A', 5);

const tip = shape('M-14 -12L0 -30L14 -12Z', '#7BE07A', 4);
/**
 * One tip and its copy turned by 180 make an arrow that points both up and down. The banner lays
 * it on its side.
 */
export const swapMe = limb('M0 -14V14', '#7BE07A', 11) + tip + put(tip, { turn: 180 });

/** Half a scroll. Its rounded end with the rod belongs outside, its torn end in the middle. */
export function scrollHalf(characters: string, isUpper: boolean) {
  const paper = 'M-44 50V-34Q-44 -54 -20 -54H20Q44 -54 44 -34V50L29 44L15 50L0 44L-15 50L-29 44Z';
  const rod = shape(box(-50, -60, 100, 13, 6), gold, 4);
  // The lower half is the upper one mirrored. The characters stay outside the mirrored group, or
  // they would be upside down.
  return (
    <>
      <g transform={isUpper ? undefined : 'scale(1 -1)'}>{shape(paper, red, 4) + stroke('M-35 40V-42M35 40V-42', 3, gold) + rod}</g>
      {[...characters].map((one, i) => written(one, 43, { y: i * 44 - 22 }))}
    </>
  );
}

export function bannerHalf(characters: string, isLeft: boolean) {
  const paper = 'M51 -30H-50V30H51L46 20L51 10L46 0L51 -10L46 -20Z';
  const rod = shape(box(-59, -37, 13, 74, 6), gold, 4);
  // Mirrored sideways for the right half, again without the characters, which would otherwise read
  // backwards.
  return (
    <>
      <g transform={isLeft ? undefined : 'scale(-1 1)'}>{shape(paper, red, 4) + rod}</g>
      {[...characters].map((one, i) => written(one, 42, { x: i * 43 - 21.5 }))}
    </>
  );
}

/** In one piece again, and in gold. */
export const wholeScroll = (characters: string) => (
  <>
    {solid(box(-44, -104, 88, 208, 8), red, stroke('M-35 -100V100M35 -100V100', 3, gold), 4)}
    {[-110, 97].map((y) => shape(box(-50, y, 100, 13, 6), gold, 4))}
    {[...characters].map((one, i) => written(one, 44, { y: i * 47 - 70, colour: '#FFE98A' }))}
  </>
);
/**
 * The four characters stand at -69, -23, 23 and 69, evenly about the middle, between rods that
 * begin 97 from it.
 */
export const wholeBanner = (
  <>
    {solid(box(-102, -31, 204, 62, 6), red, '', 4)}
    {[-110, 97].map((x) => shape(box(x, -37, 13, 74, 6), gold, 4))}
    {[...'吉星高照'].map((one, i) => written(one, 43, { x: i * 46 - 69, colour: '#FFE98A' }))}
  </>
);

export const redEnvelope = (
  <>
    {solid(box(-42, -56, 84, 112, 10), red, shape('M-50 -60H50V-38Q0 -12 -50 -38Z', '#FF6A5E', 4), 6)}
    <circle cy={-26} r={10} fill={gold} stroke={ink} stroke-width={4} />
    {written('包', 60, { y: 19, colour: '#FFE98A' })}
  </>
);
