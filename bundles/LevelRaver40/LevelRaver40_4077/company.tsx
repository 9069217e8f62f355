/** Who keeps each teacher company, before and after the lesson has reached them. They stand on 0, 0. */
import { animal, both, effect, fill, inside, limb, type Person, person, put, stroke, unlined } from 'art';
import { oval } from 'art/places/brush';
import { teachers } from './teachers';

/** The one who knows the poem about the goose by heart. */
const duck = (face: 'sleepy' | 'laugh') => animal('duck', { face, pose: face === 'laugh' ? 'cheer' : 'stand', scale: 1.5 });
const glasses = put(both(stroke(oval(31, 0, 28), 6)) + stroke('M-4 0H4', 6), { x: 10, y: -170 });
const reciting = duck('laugh') + glasses + effect('notes', { x: 116, y: -236, scale: 0.7 });

/** The one he counted last night. Where did that wig come from? */
const wool = '#7A4A2C';
const sheep = (face?: 'scared') => animal('sheep', { colour: wool, face, scale: 1.5 });
export const shorn = (face: 'scared' | 'sleepy') =>
  inside('M-200 -220H-110V-160H200V20H-200Z', animal('goat', { colour: '#FFC9C0', scale: 1.5 })) +
  animal('sheep', { colour: wool, crop: 'head', face, x: 60, y: -140, scale: 1.5 });

/** He repeats everything after her. */
const parrot = animal('bird', { colour: '#5CC46B', scale: 2.4 });
const [english] = teachers[2].kit;
const headY = teachers[2].parts.at('face')[1];
const wigged =
  put(english.behind ?? '', { scale: 0.62, y: -172 - headY * 0.62 }) + parrot + put(english.worn, { scale: 0.62, y: -172 - headY * 0.62 });

/** He only came for two words. */
const pupil: Person = { who: 'milo', pose: 'chair', scale: 0.84 };

/** The pommel horse. */
const pommels = [-128, -66].map((x) => limb(`M${x} -128v-30q0 -14 14 -14h14q14 0 14 14v30`, '#FFD34E', 11)).join('');

const stains = [
  [-116, -100, 28, '#4C9BE8'],
  [96, -178, 15, '#FFD34E'],
  [0, -90, 21, '#5CC46B'],
  [-92, -188, 14, '#F2545B'],
  [52, -22, 15, '#B56FC8'],
  [-4, -246, 17, '#FF9F3F'],
] as const;
const cat = (face?: 'angry') => animal('persian', { pose: 'sit', face, scale: 1.6 });

export const company = [
  { before: duck('sleepy'), after: reciting },
  { before: sheep(), after: shorn('scared') },
  { before: parrot, after: wigged },
  { before: person(pupil), after: person({ ...pupil, face: 'asleep', beard: 'sage', hairColour: '#FFFFFF' }) },
  {
    before: animal('horse', { pose: 'lie', face: 'sleepy', scale: 1.4 }) + pommels,
    after: animal('horse', { pose: 'cheer', face: 'laugh', scale: 1.5 }) + put(limb('M-62 0Q0 -20 62 0', '#F2545B', 22), { y: -296 }),
  },
  { before: cat(), after: cat('angry') + unlined(stains.map(([x, y, r, colour]) => fill(oval(x, y, r, r * 0.8), colour)).join('')) },
];
