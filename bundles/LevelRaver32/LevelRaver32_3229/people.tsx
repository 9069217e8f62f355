/** The lifter, his coach, and the man who came second. */
import { between, both, colours, figure, type Person, type Pose, person, rigOf, shape, solid, stroke, thing, unlined } from 'art';
import { inParts } from 'art/people/parts';
import { medal } from './loads';

const up = { to: 'above', x: 34, y: 0, slack: 1.08 } as const;
const legs: Pose['legs'] = [
  [26, -24],
  [26, -24],
];
const lifter: Person = {
  age: 'man',
  build: 'strong',
  stature: 'short',
  skin: 'fair',
  skull: 'brick',
  nose: 'wide',
  browShape: 'bushy',
  hair: 'curly',
  hairColour: '#C8622A',
  beard: 'sideburns',
  marks: ['cleft', 'plaster'],
  face: 'smug',
  top: { kind: 'undershirt', colour: '#E8323F' },
  bottom: { kind: 'shorts', colour: '#E8323F' },
  shoes: '#FFFFFF',
  scale: 0.84,
  pose: { arms: [up, up], hands: ['fist', 'fist'], legs, turn: 0 },
};
export const barHeight = -inParts(lifter).at('heldRight')[1];

const oneHanded: Pose = { arms: [{ to: 'hip' }, up], hands: ['fist', 'fist'] };
const belt = solid('M-70 -34Q0 -26 70 -34V-4Q0 4 -70 -4Z', '#7A4A32', '', 3) + shape('M-16 -32H16V2H-16Z', colours.yellow, 4);

export const man = rigOf(lifter, {
  names: {
    animation: {
      duration: 3,
      steps: [{ at: 0, face: 'smug' }, { at: 1.5, head: 3 }, { at: 2.6, eyes: 'closed' }, { at: 2.75, eyes: 'half' }, { at: 3 }],
    },
    talk: between(0.4, { face: 'smug', mouth: 'laugh' }, { mouth: 'smirk', head: 2 }),
    animation2: between(
      0.24,
      {
        face: 'furious',
        eyes: 'tight',
        mouth: 'grit',
        legs: [
          [32, -34],
          [20, -14],
        ],
      },
      {
        mouth: 'chatter',
        legs: [
          [20, -14],
          [32, -34],
        ],
      },
    ),
    animation3: between(0.7, { face: 'laughing', ...oneHanded }, { mouth: 'smile', head: 3, ...oneHanded }),
  },
  scale: lifter.scale,
  slots: { belt: { bone: 'torso', svg: belt, under: 'skull' }, jinpai: { bone: 'torso', y: -158, svg: medal, under: 'skull' } },
});

// ---------------------------------------------------------------- the coach

const coach: Person = {
  age: 'woman',
  build: 'plump',
  stature: 'short',
  skin: 'light',
  skull: 'square',
  hair: 'pixie',
  hairColour: '#9D99AB',
  hat: 'cap',
  hatColour: '#4C69BE',
  marks: ['folds'],
  top: { kind: 'jacket', colour: '#4C69BE', second: '#FFFFFF' },
  bottom: { kind: 'trousers', colour: '#4C69BE' },
  shoes: '#FFFFFF',
  scale: 0.66,
};
const whistle = {
  bone: 'torso',
  svg: both(stroke('M24 -136L0 -84', 4, colours.red)) + unlined(thing('whistle', { y: -70, size: 56 })),
  under: 'skull',
};
const timing: Person = {
  ...coach,
  face: 'suspicious',
  holds: { left: unlined(thing('stopwatch', { y: -30, size: 76 })) },
  pose: { arms: [[16, 110], { to: 'hip' }], hands: ['fist', 'fist'], turn: -0.7 },
};
export const watching = rigOf(timing, { names: { animation: 'idle' }, slots: { whistle }, scale: coach.scale });
const worn = [{ name: 'whistle', ...whistle }];
export const grabbed = figure({ ...coach, face: 'shocked', pose: 'jump' }, { worn });

const clinging: Person = {
  ...coach,
  face: 'shocked',
  pose: {
    arms: [{ to: 'above' }, { to: 'above' }],
    hands: ['fist', 'fist'],
    legs: [
      [30, -50],
      [12, 24],
    ],
    toes: [-30, -30],
    turn: 0,
  },
};
/** Her hands are at 0, 0. */
export const hanging = figure({ ...clinging, y: -inParts(clinging).at('heldRight')[1] }, { worn });

export const runnerUp = person({
  age: 'man',
  build: 'big',
  stature: 'short',
  skin: 'fair',
  hair: 'buzz',
  hairColour: '#EDC25A',
  beard: 'walrus',
  face: 'shocked',
  top: { kind: 'undershirt', colour: '#2FA58C' },
  bottom: { kind: 'shorts', colour: '#2FA58C' },
  pose: 'shock',
  turn: 0.8,
  scale: 0.52,
});
