/** The neighbours have come down in their pyjamas to complain. */
import { crowd, type Person, person, put, stroke } from 'art';
import { inParts } from 'art/people/parts';
import { colours } from './colours';

const nightwear = ['#9CCBFF', '#FFB3C7', '#B9E58C', '#FFD98A', '#CDB5F5'];
const faces = ['furious', 'sick', 'scared', 'disgusted', 'angry', 'crying'] as const;
const ear = { to: 'cheek', x: 32, y: 24, slack: 1.2 } as const;

const lightStick = (colour: string) => stroke('M0 30V-104', 30) + stroke('M0 30V-104', 18, colour);

const people = crowd(12, 'pyjama neighbours', { age: ['woman', 'man', 'grandma', 'man', 'woman', 'grandpa'] });

/** Two rows, the second in the gaps of the first. */
const seat = (i: number) => (i < 6 ? { x: 110 + i * 118, y: 1202 } : { x: 50 + (i - 6) * 118, y: 1286 });

/** In the order in which they are won over. The middle of each face is at 0, 0. */
const everybody = people.map((looks, i) => {
  const colour = nightwear[i % nightwear.length];
  const who: Person = { ...looks, top: { kind: 'pyjamas', colour }, bottom: { kind: 'pyjamas', colour }, scale: 0.46 };
  const [, face] = inParts(who).at('face');
  const drawn = (change: Person) => put(person({ ...who, ...change }), { y: -face });
  return {
    ...seat((i * 5) % 12),
    suffering: drawn({ face: faces[i % faces.length], pose: { arms: [ear, ear], hands: ['mitten', 'mitten'], turn: 0 } }),
    won: drawn({
      face: i % 3 ? 'laughing' : 'love',
      pose: { arms: [{ to: 'hip' }, { to: 'high', x: -20, y: 20 }], hands: ['mitten', 'fist'] },
      holds: lightStick(colours[i]),
    }),
  };
});

/** The back row first. */
export const neighbours = everybody.map((one, i) => ({ ...one, name: i })).sort((one, other) => one.y - other.y);
