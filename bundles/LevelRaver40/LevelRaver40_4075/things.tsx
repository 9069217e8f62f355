/** What lies about the river, each around its middle. */
import { animal, both, box, colours, dot, fill, limb, piece, put, shape, solid, star, stroke } from 'art';
import { times } from 'art/places/brush';
import { metal, wood } from 'art/things/materials';

/** These lie flat, as they do in the bridge. */
const axe = (colour: string, handle: string) => (
  <>
    {limb('M-84 0H84', handle, 17)}
    {solid('M44 16H76V-14Q84 -34 98 -44Q60 -62 22 -44Q38 -34 44 -14Z', colour, stroke('M28 -42Q60 -56 92 -42', 8, '#FFFFFFAA'), 5)}
  </>
);
export const copperAxe = axe('#D9763F', wood);
export const goldAxe = axe('#FFD02E', '#FFD02E');
export const silverAxe = axe('#DDE6F5', '#DDE6F5');

export const rod = (
  <>
    {limb('M-100 0Q20 -4 104 -16', '#9BD45A', 11) + limb('M-104 0H-56', colours.red, 17)}
    {shape('M-58 14a14 14 0 1 1 0 1Z', metal, 5) + dot(-44, 14, 4)}
  </>
);
export const line =
  stroke('M0 0Q26 30 24 104', 3, '#FFFFFF') +
  shape('M14 110a10 10 0 1 1 0 1Z', colours.red, 4) +
  fill('M17 110H31Q24 122 17 110Z', '#FFFFFF');

export const suitcase = (
  <>
    {limb('M-22 -38V-54H22V-38', '#6A4636', 11)}
    {solid(
      box(-72, -40, 144, 84, 14),
      colours.violet,
      both(stroke('M44 -44V48', 12, '#F2CB6A')) + dot(-12, -10, 13, '#FFFFFF') + put(fill(star(5, 15), colours.pink), { x: 14, y: 18 }),
    )}
  </>
);
export const flatCase =
  solid(box(-108, -18, 216, 38, 12), colours.violet, both(stroke('M52 -20V22', 12, '#F2CB6A'))) + limb('M-20 4V14H20V4', '#6A4636', 9);
/** Longer than he ever knew. */
export const longDog =
  limb('M-104 -4Q-130 -10 -134 -34', '#8A4A2E', 11) +
  both(limb('M84 4L96 28', '#8A4A2E', 16)) +
  limb('M-92 0Q0 10 100 0', '#9A5634', 36) +
  animal('dachshund', { face: 'scared', crop: 'head', scale: 0.62, x: 128, y: -12 });
export const noodles = (width: number, sag: number) => {
  const strands = [0, 1, 2, 3].map((i) => `M${-width} ${i * 2}Q0 ${sag + i * 20 - 24} ${width} ${i * 2}`);
  return stroke(strands.join(''), 19) + strands.map((strand) => stroke(strand, 13, '#A8683F') + stroke(strand, 8, '#FFF0B8')).join('');
};
export const boat =
  piece('boat', { colour: colours.blue, scale: 0.3, y: 24 }) +
  limb('M-20 -22L20 30', wood, 10) +
  shape('M10 30L30 54L42 44L24 20Z', wood, 4);
export const hull = piece('boat', { colour: colours.blue, scale: 0.38, y: 28 });
export const pipe = (
  <>
    {limb('M0 -10V-34', metal, 13) + limb('M-18 -36H18', colours.red, 13)}
    {solid(box(-88, -15, 176, 30, 4), '#6FB4D8', stroke('M-80 -6H80', 4, '#D8F4FF'), 5) +
      both(shape(box(78, -22, 18, 44, 5), '#4C86B0', 5))}
  </>
);

const bark = '#9A7460';
export const deadTree = (
  <>
    {limb('M0 -110L-44 -150L-48 -190M4 -150L40 -186L36 -216M-44 -150L-70 -154', bark, 17)}
    {solid(
      'M-36 0Q-18 -20 -20 -80L-14 -200L-2 -186L10 -210L20 -80Q20 -20 38 0Z',
      bark,
      stroke('M-4 -20V-60M6 -120V-160', 4, '#6A4A44') + dot(0, -88, 9),
    )}
  </>
);
export const stump = solid('M-36 0Q-22 -12 -20 -34L-8 -24L2 -40L10 -24L21 -34Q22 -12 38 0Z', bark);
export const log = (
  <>
    {limb('M-20 -14L-4 -40', bark, 16)}
    {solid('M-84 -22H80V22H-84Q-98 0 -84 -22Z', bark, stroke('M-64 -6H-10M0 8H54', 4, '#6A4A44'), 5)}
    {shape('M80 -22a13 22 0 1 1 -1 0Z', '#F7DCA8', 5) + stroke('M80 -9a5 9 0 1 1 -1 0', 3, bark)}
  </>
);

/** Something down there is leaking. */
export const crack = (
  <>
    <ellipse rx="74" ry="26" fill="#A8683F" fill-opacity="0.55" />
    {stroke('M-64 4L-34 -8L-16 8L8 -8L30 8L62 -4M-16 8L-24 24M8 -8L18 -22', 7)}
    {shape('M-6 -22q-16 -22 -2 -26q12 6 2 26Z', '#7FD0F0', 3) + shape('M16 -32q4 -24 16 -18q4 10 -16 18Z', '#7FD0F0', 3)}
  </>
);
export const hole =
  shape('M-80 0a80 30 0 1 1 0 1Z', '#C98450') + shape('M-62 2a62 20 0 1 1 0 1Z', '#4A2A38', 4) + fill('M-44 12a44 8 0 1 1 0 1Z', '#58C4E8');

export const syrup = (
  <>
    {solid(
      'M-10 -46H10V-34Q24 -28 24 -14V22Q24 30 16 30H-16Q-24 30 -24 22V-14Q-24 -28 -10 -34Z',
      '#B0542A',
      fill('M-24 -14H24V18H-24Z', '#FFFFFF') + stroke('M0 -7V11M-9 2H9', 7, '#3FA860'),
      3,
    )}
    {shape(box(-13, -58, 26, 15, 4), '#FFFFFF', 4)}
  </>
);
/** She was packing when it came in. */
export const stocking = solid(
  'M-18 0H18V104Q18 128 -8 128H-40Q-56 112 -36 98L-18 92Z',
  '#FFFFFF',
  stroke('M-30 40H30M-30 62H30M-30 84H30M-46 100V130', 11, colours.red),
  3,
);
export const scarf = (colour: string) =>
  solid('M14 10H42L48 70H18Z', colour, stroke('M10 40H50M10 56H50', 6, '#FFFFFF'), 4) +
  solid('M-52 -14Q0 4 52 -14Q62 4 52 14Q0 36 -52 14Q-62 4 -52 -14Z', colour, stroke('M-30 -10V30M0 -4V30M30 -10V30', 7, '#FFFFFF'), 4);
export const sandcastle =
  solid('M-70 0Q-62 -16 -54 -18L-50 -70H-38V-60H-28V-70H-16V-104H-4V-94H6V-104H18V-70H28V-60H38V-70H50L54 -18Q64 -14 72 0Z', '#F7D488') +
  shape('M-13 0V-22Q0 -42 13 -22V0Z', '#A8683F', 4);
/** What holds a step to the ropes. */
export const lashings = both(limb('M84 -13l8 26M96 -13l8 26', '#F2CB6A', 9));
export const block =
  solid('M-46 -44V0Q0 18 46 0V-44Z', bark) + shape('M-46 -44a46 15 0 1 1 0 1Z', '#F7DCA8') + stroke('M-22 -44a22 6 0 1 1 0 1', 3, bark);
/** Where the pipe was. */
export const fountain = solid(
  'M-20 0L-14 -84Q-60 -60 -66 -92Q-56 -132 0 -126Q56 -132 66 -92Q60 -60 14 -84L20 0Z',
  '#9FE4FA',
  stroke('M-4 -10V-90M-40 -100Q-20 -116 -4 -104', 5, '#FFFFFF'),
  4,
);
export const clawMarks = times(3, (i) =>
  put(shape('M110 -190Q30 30 -110 190Q-10 -10 110 -190Z', '#FFF3DC'), { x: (i - 1) * 86, y: (i - 1) * 22 }),
);
