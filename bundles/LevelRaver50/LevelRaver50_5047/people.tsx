/** The stewardess, who has seen worse, and her eight passengers. */
import { between, type Movement, type Person, type Pose, person, put, rigOf, shape, solid, stranger, stroke, thing } from 'art';
import { stripe } from './things';

const scale = 0.52;
const navy = '#2F4C9C';

const her: Person = {
  ...stranger('cabin crew', { age: 'woman' }),
  stature: 'tall',
  build: 'normal',
  skin: 'tan',
  hair: 'chignon',
  hairColour: '#2E2233',
  glasses: undefined,
  top: { kind: 'suit', colour: navy, second: '#FF8A2B' },
  bottom: { kind: 'skirt', colour: navy },
  stockings: { kind: 'tights', colour: '#46406E' },
  face: 'happy',
};
const striped: Partial<Person> = { stockings: { kind: 'stripes', colour: '#FFFFFF', second: stripe } };
const cap = shape('M-62 -150L-44 -214Q10 -196 62 -210L70 -150Q4 -172 -62 -150Z', navy) + shape('M-22 -186H30L14 -174H-6Z', '#FFD34E', 3);

const crew = (pose: Pose) =>
  rigOf(
    { ...her, pose },
    {
      names: { idle: 'idle', talk: 'talk' },
      skins: { striped, plain: {} },
      slots: { cap: { bone: 'head', svg: cap, y: -26 } },
      scale: 0.56,
    },
  );

const showingTheDoor: Pose = { arms: [{ to: 'belly' }, { to: 'aside', y: -20 }], hands: ['mitten', 'thumb'], turn: -0.5 };
export const stewardess = crew(showingTheDoor);
export const waitress = crew({
  arms: [{ to: 'hip' }, { to: 'aside', x: 70, y: -50 }],
  hands: ['fist', 'open'],
  toes: [-30, -30],
  head: -6,
  busy: true,
});

const swaying = (pose: Pose, face: string): Movement => between(1, { ...pose, head: -4 }, { ...pose, head: 4, sway: 8 }, face);
const armsUp: Pose = { arms: [{ to: 'aside' }, { to: 'aside' }], hands: ['open', 'open'] };
const names = {
  idle: 'idle',
  talk: 'talk',
  cheer: swaying(
    {
      ...armsUp,
      legs: [
        [16, -14],
        [6, 14],
      ],
    },
    'laughing',
  ),
  astride: swaying(
    {
      ...armsUp,
      legs: [
        [70, -10],
        [70, -10],
      ],
    },
    'laughing',
  ),
  hips: swaying(
    {
      arms: [
        [70, 10],
        [80, 14],
      ],
      hands: ['open', 'open'],
      legs: [
        [12, -6],
        [12, -6],
      ],
    },
    'smug',
  ),
} as const;

const clutching: Pose = { arms: [{ to: 'chest' }, { to: 'chest' }], hands: ['fist', 'fist'], turn: 0.6 };

const trousers = (colour: string) => ({ kind: 'trousers', colour }) as const;
const holding = (left: 'cheek' | 'mouth' | 'eye' | 'hip', right: 'cheek' | 'belly' | 'eye' | 'hip'): Pose => ({
  arms: [{ to: left }, { to: right }],
  turn: 0.5,
});

/** The head of the queue first. */
// biome-ignore format: one passenger a line
const looks: Person[] = [
  { age: 'man', build: 'plump', skin: 'light', hair: 'combover', beard: 'walrus', top: { kind: 'suit', colour: '#8C6BE0' }, bottom: trousers('#5E45A8'), face: 'scared', tint: 'none', pose: holding('cheek', 'cheek') },
  { age: 'grandma', build: 'normal', skin: 'brown', hair: 'perm', top: { kind: 'cardigan', colour: '#FF8FB1' }, bottom: trousers('#2F8F7A'), face: 'sleepy', pose: clutching },
  { age: 'man', build: 'slim', skin: 'fair', hair: 'quiff', top: { kind: 'striped', second: '#4C9BE8' }, bottom: { kind: 'shorts', colour: '#F2545B' }, face: 'sick', extra: 'none', pose: holding('mouth', 'belly') },
  { age: 'woman', build: 'normal', skin: 'olive', hair: 'bob', hairColour: '#8A3324', top: { kind: 'hoodie', colour: '#FFD34E' }, bottom: trousers('#3F6FD0'), face: 'crying', pose: holding('eye', 'belly') },
  { age: 'man', build: 'normal', skin: 'dark', hair: 'buzz', top: { kind: 'shirt', colour: '#5CC46B' }, bottom: trousers('#E8D3A0'), face: 'begging', pose: clutching },
  { age: 'woman', build: 'plump', skin: 'light', hair: 'bun', hairColour: '#E0702E', top: { kind: 'plain', colour: '#F2545B' }, bottom: trousers('#46406E'), face: 'angry', pose: holding('hip', 'hip') },
  { age: 'grandpa', build: 'normal', skin: 'tan', hair: 'horseshoe', top: { kind: 'pyjamas' }, bottom: { kind: 'pyjamas' }, face: 'sleepy', pose: holding('mouth', 'hip') },
  { age: 'man', build: 'slim', skin: 'fair', hair: 'curly', top: { kind: 'tshirt', colour: '#2FB8B0' }, bottom: { kind: 'shorts', colour: '#FF8A2B' }, face: 'crying', pose: holding('cheek', 'cheek') },
];
export const passengers = looks.map((own, i) =>
  rigOf({ ...stranger(`seat ${i}`, { age: own.age }), stature: 'middle', ...own }, { names, scale }),
);

/** The captain has gone ahead, to see how the landing will be. */
export const captain = (
  <>
    {person({
      ...stranger('captain', { age: 'man' }),
      hat: 'police',
      glasses: undefined,
      top: { kind: 'police' },
      face: 'relieved',
      pose: { sits: 'ground', arms: [{ to: 'aside' }, { to: 'chest', x: 60 }], hands: ['open', 'fist'] },
      holds: put(thing('coconutDrink'), { y: -30 }),
      scale: 0.42,
    })}
    {solid(
      'M-96 -26Q0 -10 96 -26Q124 -20 114 6Q100 26 0 26T-114 6Q-124 -20 -96 -26Z',
      '#FFD34E',
      stroke('M-60 -30V30M60 -30V30', 9, '#FF8A2B'),
    )}
  </>
);
