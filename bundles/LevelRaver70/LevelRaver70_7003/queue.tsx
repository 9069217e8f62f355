/** Those who come after her. They watch the treatment, and feel better at once. */
import { box, fill, type Person, person, put, solid, stranger, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';
import { times } from 'art/places/brush';

const sufferer = (age: 'man' | 'grandma' | 'boy' | 'woman', own: Person): Person => ({
  ...stranger(`${age} in the waiting room`, { age }),
  glasses: undefined,
  ...own,
  scale: 0.95,
});
/** From left to right, with what they suffer from, around the face. */
const patients: { who: Person; hat?: Person['hat']; ails?: string }[] = [
  { who: sufferer('man', { top: { kind: 'plain', colour: '#4FB8AC' } }), hat: 'bandage' },
  { who: sufferer('grandma', {}), ails: thing('thermometer', { size: 74, x: 28, y: 50, turn: 60 }) },
  { who: sufferer('boy', {}), ails: thing('plaster', { size: 64, x: -30, y: -36, turn: 24 }) },
  { who: sufferer('woman', {}), hat: 'towel' },
];

const row = (mood: Person, isIll: boolean) =>
  patients
    .map(({ who, hat, ails = '' }, i) => {
      const look: Person = { ...who, ...(isIll && { hat }), ...mood };
      const [, face] = inParts(look).at('face');
      return put(person(look) + (isIll ? put(ails, { y: face }) : ''), { x: 100 + i * 184, y: -86 - face });
    })
    .join('');

/** The back of their bench, as wide as a tablet. */
const bench =
  solid(box(-200, 0, 1150, 400, 0), '#8FD0E8', fill(box(-200, 0, 1150, 24, 0), '#C8ECF8'), 6) +
  stroke(
    times(8, (i) => `M${-120 + i * 150} 30V400`),
    5,
    '#5FA8C8',
  ) +
  stroke(
    times(4, (i) => `M${i * 300 - 75} 62v56M${i * 300 - 103} 90h56`),
    20,
    '#FFFFFF',
  );
export const waiting = row({ face: 'sick' }, true) + bench;
export const wincing = row({ face: 'scared' }, true) + bench;
export const cured = row({ face: 'laughing', pose: { arms: [{ to: 'above' }, { to: 'above' }], hands: ['open', 'open'] } }, false) + bench;
