/** The same fellow at nine and at thirty-nine, in every state. Feet stand on 0, 0. */
import {
  animal,
  box,
  colours,
  dot,
  fill,
  limb,
  type Movement,
  type Person,
  person,
  puff,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { inParts } from 'art/people/parts';
import { basket, leaflet, moped, pan } from './things';

/** What one knows him by. */
const himself: Person = { skin: 'light', hairColour: '#E3A93C', nose: 'round', eyeShape: 'round', marks: ['freckles'], skull: 'round' };
const smudges = {
  name: 'smudges',
  bone: 'face',
  under: 'nose',
  svg: unlined(fill(puff(-54, 34, 20, 13, 6) + puff(56, 44, 14, 10, 5) + puff(20, -62, 16, 8, 5), '#8A6238', 0.75)),
};
const stains = {
  name: 'stains',
  bone: 'torso',
  svg: unlined(fill(puff(-14, -56, 13, 10, 5) + puff(18, -30, 10, 8, 5), '#7A5632', 0.8)),
};
export const flies = animal('fly', { x: -100, y: 20, scale: 0.3 }) + animal('fly', { x: 92, y: -14, scale: 0.26, flip: true });

// ---------------------------------------------------------------- the boy

const small: Person = { ...himself, age: 'boy', scale: 0.84 };
const grubby: Person = {
  ...small,
  hair: 'messy',
  top: { kind: 'plain', colour: '#B5AE8C' },
  bottom: { kind: 'shorts', colour: '#7A6A58' },
  shoes: '#7A6A58',
  face: 'neutral',
  brows: 'sad',
};
const washed: Person = {
  ...small,
  hair: 'side',
  top: { kind: 'striped', colour: colours.blue },
  bottom: { kind: 'shorts', colour: colours.night },
  shoes: colours.red,
  face: 'happy',
};

const stirring = (turn: number): Movement => ({
  duration: 0.5,
  steps: [
    { at: 0, mouth: 'talk', arms: [[70, 20], { to: 'hip' }] },
    { at: 0.25, mouth: 'laugh', body: -3, arms: [[70 + turn, 30], { to: 'hip' }] },
    { at: 0.5, arms: [[70, 20], { to: 'hip' }] },
  ],
});

function boy(who: Person, isGrubby: boolean) {
  const parts = inParts({ ...who, pose: {} });
  const arms = (x: number, y: number, hand: 'fist' | 'mitten' = 'fist') =>
    parts.arm('Left', [-x, y], { hand }) + parts.arm('Right', [x, y], { hand });
  const body = parts.body({}, { worn: isGrubby ? [stains] : [] });
  const slots = isGrubby ? { smudges } : undefined;
  const busy = (tool: string, turn: number) =>
    rigOf(
      {
        ...who,
        face: 'happy',
        brows: 'raised',
        turn: -0.6,
        holds: { left: tool },
        pose: { arms: [[70, 20], { to: 'hip' }], hands: ['fist', 'fist'] },
      },
      { names: { animation: stirring(turn) }, slots, scale: who.scale },
    );
  return {
    body,
    head: parts.head({}, { worn: isGrubby ? [smudges] : [] }),
    mouth: parts.on('face', shape('M-26 44Q0 38 26 44Q24 80 0 80T-26 44Z', '#7A1F33', 5) + dot(0, 70, 9, '#FF8FA0')),
    /** At rest, reading, carrying cabbages, handing out leaflets, cheering. */
    poses: [
      arms(52, -74, 'mitten'),
      arms(52, -100) + thing('openBook', { size: 132, y: -112 }),
      limb('M-130 -150H130', '#D9B860', 12) +
        [-112, 112].map((x) => stroke(`M${x - 36} -60L${x} -150L${x + 36} -60`, 4) + put(basket, { x, y: -14, scale: 0.7 })).join('') +
        arms(72, -138),
      parts.arm('Left', [-40, -96], { hand: 'fist', holds: put(leaflet, { scale: 0.7 }) }) +
        parts.arm('Right', [106, -150], { hand: 'fist', elbow: 'low', holds: put(leaflet, { y: -40, turn: 14 }) }),
      parts.arm('Left', [-112, -214], { hand: 'fist', elbow: 'low' }) + parts.arm('Right', [112, -214], { hand: 'fist', elbow: 'low' }),
    ],
    cooking: busy(put(pan + fill(puff(-10, -44, 40, 16, 8), '#FFE27A'), { x: -76, y: 6 }), 16),
    painting: busy(thing('paintbrush', { size: 100, x: -22, y: -22, turn: 100 }), 30),
  };
}
export const boys = { grubby: boy(grubby, true), washed: boy(washed, false) };

// ---------------------------------------------------------------- the man

const grown: Person = { ...himself, age: 'man', stature: 'middle', scale: 0.88 };
const convict: Person = { top: { kind: 'striped', colour: '#4B4660', second: '#FFFFFF' }, bottom: { kind: 'trousers', colour: '#8A87A0' } };
const lawyer: Person = { top: { kind: 'suit', colour: '#3557A8' }, bottom: { kind: 'trousers', colour: '#3557A8' } };
const weak = inParts({ ...grown, build: 'slim', pose: {} });
const strong = inParts({ ...grown, build: 'strong', pose: {} });

const limp = (look: Person) =>
  weak.body(look) + weak.arm('Left', [-58, -160], { slack: 1.04 }, look) + weak.arm('Right', [58, -160], { slack: 1.04 }, look);
const flexing = (look: Person) =>
  strong.body(look) +
  strong.arm('Left', [-66, -166], { hand: 'fist', slack: 1.12 }, look) +
  strong.arm('Right', [44, -200], { hand: 'fist', slack: 1.3, holds: thing('cabbage', { size: 84, y: -34 }) }, look);
/** As a convict, and as a lawyer. */
export const ordinary = [limp(convict), limp(lawyer)];
export const mighty = [flexing(convict), flexing(lawyer)];
export const unkempt = weak.head(
  { hair: 'messy', beard: 'stubble', face: 'neutral', eyes: 'sad', brows: 'sad', turn: -0.4 },
  { worn: [smudges] },
);
export const groomed = weak.head({ hair: 'side', face: 'happy', turn: -0.4 });
export const ball =
  [-46, -30, -14, 2].map((x) => <ellipse cx={x} cy={-14} rx={10} ry={7} fill="none" stroke="#3B1B20" stroke-width={5} />).join('') +
  shape(box(4, -42, 42, 18, 5), '#C3CADB', 4) +
  solid('M-122 -30a36 36 0 1 0 72 0a36 36 0 1 0 -72 0Z', '#4B4660', dot(-98, -44, 8, '#8A87A0'));

export const wife = rigOf(
  {
    who: 'gina',
    build: 'slim',
    skull: 'oval',
    hair: 'chignon',
    face: 'laughing',
    turn: 0.6,
    pose: {
      arms: [
        { to: 'belly', x: 10 },
        { to: 'belly', x: 10 },
      ],
      hands: ['fist', 'fist'],
    },
    holds: { over: 'arm', right: thing('rice', { size: 96, x: -16, y: -34 }) },
  },
  { names: { animation: 'idle' }, scale: 0.82 },
);

// ---------------------------------------------------------------- if it goes wrong

export const thief = rigOf(
  {
    ...grown,
    scale: 1,
    hair: 'messy',
    beard: 'stubble',
    hat: 'beanie',
    hatColour: '#33385C',
    face: 'scared',
    top: { kind: 'hoodie', colour: '#4B4660' },
    pose: 'lift',
    holds: { both: put(moped, { y: 20, scale: 2.3 }) },
  },
  { names: { idle: 'idle', talk: 'talk' } },
);
export const officer = person({
  who: 'otto',
  top: { kind: 'police' },
  bottom: undefined,
  hat: 'police',
  face: 'suspicious',
  pose: 'crossed',
  turn: -0.7,
  scale: 0.98,
});
