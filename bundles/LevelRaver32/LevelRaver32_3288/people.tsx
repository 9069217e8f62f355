/** The manager, four customers, and what the glass makes of them. */
import { both, box, dot, fill, type Person, person, put, rigOf, stranger, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';

const student: Person = {
  ...stranger('night-school student', { age: 'woman' }),
  stature: 'tall',
  build: 'big',
  hair: 'ponytail',
  hairColour: '#8A3C2C',
  glasses: 'round',
  face: 'smug',
  top: { kind: 'hoodie', colour: '#FF8FB0' },
  bottom: { kind: 'trousers', colour: '#2FA89A' },
  pose: { arms: [{ to: 'hip' }, [24, 120]], hands: ['fist', 'open'] },
  scale: 1.18,
};
const manInBlue: Person = {
  ...stranger('blue man', { age: 'man' }),
  build: 'big',
  stature: 'tall',
  face: 'relieved',
  top: { kind: 'jacket', colour: '#3F86E8' },
  bottom: { kind: 'trousers', colour: '#2F5CB0' },
  pose: { arms: [{ to: 'hip' }, { to: 'hip' }], hands: ['fist', 'fist'] },
  scale: 1.2,
};
const lady: Person = {
  ...stranger('durian lady', { age: 'woman' }),
  hair: 'beehive',
  hairColour: '#F2B63C',
  face: 'smug',
  top: { kind: 'robe', colour: '#A85CD8', second: '#7A38A8' },
  scale: 1.14,
};
const cradling: Person = { ...lady, pose: { arms: [{ to: 'belly' }, { to: 'belly' }] } };
const oldMan: Person = {
  ...stranger('noodle grandpa', { age: 'grandpa' }),
  hair: 'bald',
  beard: undefined,
  build: 'big',
  face: 'happy',
  top: { kind: 'cardigan', colour: '#6FB84A' },
  pose: { arms: [{ to: 'hip' }, [20, 110]], hands: ['fist', 'thumb'] },
  scale: 1.35,
};
export const cast = { student, manInBlue, lady, cradling, oldMan };

/** How high a bone is above the feet. */
export const heightOf = (who: Person, bone: string) => -inParts(who).at(bone)[1];

export const suspect = (who: Person) =>
  rigOf(who, {
    names: { idle: 'idle', talk: { move: 'talk', face: 'shocked' }, caught: { move: 'idle', face: 'scared' } },
    scale: who.scale,
  });

/** The glass shows the clothes' outline in blue, and bones. */
export function scanned(who: Person) {
  const { at } = inParts(who);
  const [face, hips, shoulder, foot] = [at('face')[1], at('hips')[1], at('armRight1')[1], at('footRight')[0]];
  const bone = '#BFF0FF';
  const dark = '#1C4A9C';
  const shadow = person(who).replace(
    /(fill|stroke|stop-color)="#[0-9a-f]{3,8}"/gi,
    (_, paint) => `${paint}="${paint === 'stroke' ? '#2C6CC8' : dark}"`,
  );
  const skull =
    fill('M-72 0C-80 -100 80 -100 72 0Q70 34 44 42V72Q0 88 -44 72V42Q-70 34 -72 0Z', bone) +
    both(dot(30, -6, 21, dark)) +
    fill('M0 18L10 38H-10Z', dark) +
    stroke('M-36 58H36M-20 50v20M0 50v24M20 50v20', 4, dark);
  const ribs = [14, 40, 66].map((y) => stroke(`M0 ${shoulder + y}q40 -12 56 14`, 11, bone)).join('');
  const leg = stroke(`M${foot - 8} ${hips + 24}L${foot - 4} ${hips / 2 - 14}M${foot - 4} ${hips / 2 + 8}L${foot} -40`, 15, bone);
  return (
    shadow +
    put(skull, { y: face }) +
    stroke(`M0 ${face + 96}V${hips}`, 13, bone) +
    fill(box(-52, hips - 14, 104, 30, 15), bone) +
    both(ribs + leg)
  );
}

const manager: Person = {
  ...stranger('shop manager', { age: 'man' }),
  build: 'plump',
  hair: 'combover',
  beard: 'walrus',
  top: { kind: 'suit', colour: '#E0483C' },
  bottom: { kind: 'trousers', colour: '#4A3A5C' },
  scale: 1.28,
};
const acting = (change: Person, idle: 'idle' | 'angry' = 'idle') =>
  rigOf({ ...manager, ...change }, { names: { idle, talk: 'talk' }, scale: change.scale ?? manager.scale });
export const worried = acting({
  face: 'crying',
  holds: thing('basket', { size: 120, y: 46 }),
  pose: { arms: [{ to: 'chest' }, [14, 10]], hands: ['mitten', 'fist'] },
});
export const pleased = acting({
  face: 'laughing',
  scale: 0.82,
  holds: thing('trophy', { size: 130, y: -40 }),
  pose: {
    arms: [
      [30, 120],
      [24, 110],
    ],
    hands: ['open', 'fist'],
  },
});
export const cross = acting({ face: 'furious', pose: 'hips' }, 'angry');

/** They work off the bill. */
export const newStaff = [student, manInBlue, lady, oldMan].map((who, i) =>
  person({
    ...who,
    face: (['sleepy', 'sobbing', 'angry', 'laughing'] as const)[i],
    top: { kind: 'apron', colour: '#FFC43D' },
    holds: {
      over: 'arm',
      right: thing((['broom', 'bucket', 'featherDuster', 'mop'] as const)[i], { size: i === 1 ? 160 : 240, y: i === 1 ? 50 : 20 }),
    },
    pose: { arms: [[6, 0], { to: 'belly', x: 10 }], hands: ['mitten', 'fist'] },
    scale: 0.76,
  }),
);
