/** The cast in the yard. */
import { between, effect, figure, fill, type Person, type Pose, person, puff, puppet, put, rigOf, star, thing } from 'art';
import { aotian, dashou, jingyan, qingcheng, ruyan } from '../cast';
import { notebook } from '../cast/props';
import { oldLeaf, padlock } from './farm';
import { dinner } from './things';

export type Arms = NonNullable<Pose['arms']>;

const splash = (x: number, y: number, r: number) => <path d={puff(x, y, r, r * 0.8, 6)} fill="#7A5A3C" stroke="none" />;
/**
 * Both versions of the woman answer to these two names, so the scene can ask for the same mood
 * before and after her coin.
 */
const moods = {
  glad: { move: 'idle', face: 'smug' },
  mortified: { move: 'idle', face: 'scared' },
} as const;
/**
 * The splashes hang on the bones of torso and head, so they move with her. She needs a talk
 * animation because the womanSay bubble is tied to this figure.
 */
export const muddy = rigOf(
  { ...qingcheng.heiress, face: 'angry', pose: 'hips', shoes: '#7A5A3C', turn: -0.4 },
  {
    scale: 0.66,
    names: { ...moods, animation: { move: 'idle', face: 'angry' }, talk: 'talk' },
    slots: {
      mud: { bone: 'torso', svg: splash(-20, 50, 20) + splash(24, 14, 12) + splash(-14, -84, 13) + splash(26, 76, 13) },
      smear: { bone: 'head', svg: splash(-56, -56, 12) + splash(60, -250, 18) + splash(30, -226, 8) },
    },
  },
);
/**
 * The overrides must follow the spread: glasses set to undefined takes away what the queen's look
 * may bring along.
 */
export const lounging = rigOf(
  {
    ...qingcheng.queen,
    glasses: undefined,
    top: qingcheng.date.top,
    pose: { sits: 'chair', arms: [[34, 96], { to: 'knee', y: 12 }], turn: -0.4 },
    holds: { left: thing('coconutDrink', { size: 120, y: -44 }) },
  },
  { scale: 0.66, names: { ...moods, animation: { move: 'idle', face: 'suspicious' } } },
);

const brandishing = (y: number): Arms => [[44, y], { to: 'knee', y: 12 }];
/**
 * The swing lasts 1.4 seconds and takes the raised arm from 80 to 106, while the other hand stays
 * on the knee.
 */
export const broke = rigOf(
  { ...aotian.broke, face: 'evil', pose: { sits: 'chair', arms: brandishing(80), turn: -0.6 }, holds: { left: dinner } },
  { scale: 0.66, names: { animation: between(1.4, { arms: brandishing(80) }, { arms: brandishing(106), head: 4 }), talk: 'talk' } },
);
export const disco = rigOf({ ...aotian.disco, pose: 'dance' }, { scale: 0.66, names: { animation: 'dance', talk: 'talk' } });
export const gloating = (who: Person) => person({ ...who, face: 'laughing', pose: 'cheer', scale: 0.66 });

/** Dashou has found nothing better to ram the gate with than Jingyan, who goes on taking notes. */
const carrier: Person = {
  ...dashou,
  face: 'angry',
  scale: 0.52,
  x: 66,
  y: 700,
  pose: {
    arms: [
      { to: 'belly', x: 30 },
      { to: 'belly', x: 30 },
    ],
    legs: [
      [14, 0],
      [14, 0],
    ],
    turn: 0.9,
  },
};
/**
 * The whole man is later laid flat by a turn of 90; the notebook's -90 counters that.
 */
const ram = person({
  ...jingyan.suitor,
  scale: 0.46,
  pose: {
    arms: [[4, 0], { to: 'chest', x: 40 }],
    legs: [
      [0, 0],
      [0, 0],
    ],
  },
  holds: put(notebook, { turn: -90 }),
});
/**
 * Cuts one leg with its foot out of the same carrier drawing, so the pieces fit together without
 * any offset.
 */
const leg = (side: string) => figure(carrier, { only: (slot) => slot.startsWith(`leg${side}`) || slot === `foot${side}` });
/**
 * The hands are drawn once more over the rammed man, so that they seem to grip him. The parts
 * under both rock together, while leaf, padlock and impact stand apart and keep their place at the
 * gate. Their names are what the level hides when the gate is bought. Each track ends on its first
 * value, so the loops close.
 */
export const ramming = puppet({
  parts: {
    both: {},
    left: { art: leg('Left'), joint: [46, 600], on: 'both' },
    right: { art: leg('Right'), joint: [86, 600], on: 'both' },
    body: {
      art:
        figure(carrier, { only: (slot) => !/^(leg|foot)/.test(slot) }) +
        put(ram, { x: -88, y: 572, turn: 90 }) +
        figure(carrier, { only: (slot) => /^hand/.test(slot) }),
      joint: [66, 600],
      on: 'both',
    },
    '1-mt5': { art: oldLeaf, joint: [240, 690] },
    '1-mut': { art: padlock, joint: [244, 540] },
    '1-my3': { art: effect('impact', { x: 176, y: 500, scale: 0.5 }), joint: [176, 500] },
  },
  animations: {
    animation: {
      duration: 1.2,
      parts: {
        both: { x: [-12, 8, -2, -14, -26, -30, -12] },
        body: { turn: [0, 4, 0, -2, -5, -5, 0] },
        '1-mt5': { turn: [0, 4, -1, 0, 0, 0, 0] },
        '1-mut': { turn: [0, -14, 10, -5, 0, 0, 0] },
        '1-my3': { wide: [0, 1.2, 0, 0, 0, 0, 0], tall: [0, 1.2, 0, 0, 0, 0, 0] },
      },
    },
    zou: { duration: 0.5, parts: { left: { turn: [-24, 16, -24] }, right: { turn: [24, -16, 24] }, body: { y: [0, -6, 0, -6, 0] } } },
  },
});
/** Ruyan is behind the barrel. */
export const curl = figure({ ...ruyan.friend, crop: 'head', scale: 0.4 }, { only: (slot) => slot === 'hairBack' });
/**
 * Drawn at its place on the stage, x 100 and y 700, so its node needs no offset of its own.
 */
export const aghast = person({ ...jingyan.suitor, face: 'disgusted', pose: 'shock', scale: 0.5, x: 100, y: 700 });
export const paparazza = person({
  ...ruyan.friend,
  face: 'evil',
  scale: 0.56,
  pose: { sits: 'knees', arms: [[40, 80], { to: 'hip' }], turn: -0.8 },
  holds: { left: thing('camera', { size: 150, y: -64 }) },
});
/**
 * Kept apart from the paparazza so that it can flicker at its own quick pace.
 */
export const flashlight = fill(star(10, 70, 0.4), '#FFFBD9', 0.9);
