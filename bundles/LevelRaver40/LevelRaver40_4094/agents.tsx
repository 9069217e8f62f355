/** The twelve. All wear the same suit and white gloves, and stand on 0, 0; they differ from the collar up. */
import {
  both,
  box,
  colours,
  effect,
  fill,
  hand,
  inked,
  limb,
  type Person,
  person,
  put,
  rigOf,
  shadow,
  shape,
  solid,
  stroke,
  thing,
} from 'art';
import { digits } from 'art/things/digits';

export const suit = '#454C7E';
export const headHeight = 186;
export const winner = 6;

interface Candidate {
  looks: Person;
  tie: string;
  /** The face with which the test is failed. */
  fails: NonNullable<Person['face']>;
}

const granny: Person = {
  age: 'grandma',
  skull: 'chubby',
  hair: 'bun',
  hairColour: '#D8C8F0',
  nose: 'button',
  eyes: 'closed',
  brows: 'flat',
  mouth: 'small',
};

// biome-ignore format: one candidate a line
const candidates: Candidate[] = [
  { looks: { skull: 'brick', hair: 'flattop', hairColour: '#E8B23E', skin: 'tan', beard: 'stubble' }, tie: colours.red, fails: 'crying' },
  { looks: { skull: 'oval', hair: 'slick', hairColour: '#2E2438', beard: 'pencil', nose: 'pointy' }, tie: colours.pink, fails: 'love' },
  { looks: { skull: 'pear', hair: 'horseshoe', hairColour: '#B8552E', beard: 'handlebar', nose: 'bulb' }, tie: colours.green, fails: 'sick' },
  { looks: { skull: 'round', hair: 'quiff', hairColour: '#6B4630', skin: 'olive', nose: 'snub' }, tie: colours.yellow, fails: 'scared' },
  { looks: { skull: 'broad', hair: 'bald', skin: 'dark', beard: 'goatee', hairColour: '#2E2438', nose: 'wide' }, tie: colours.orange, fails: 'sobbing' },
  { looks: { skull: 'gaunt', hair: 'curtains', hairColour: '#8A5A3C', skin: 'fair', eyeShape: 'droopy' }, tie: colours.blue, fails: 'sleepy' },
  { looks: granny, tie: colours.violet, fails: 'asleep' },
  { looks: { skull: 'square', hair: 'mohawk', hairColour: '#E8483F', beard: 'full', skin: 'light' }, tie: colours.mint, fails: 'scared' },
  { looks: { age: 'woman', hair: 'bob', hairColour: '#2E8A9A', skin: 'fair', eyeShape: 'keen' }, tie: colours.red, fails: 'dizzy' },
  { looks: { skull: 'pointed', hair: 'messy', hairColour: '#3A3550', glasses: 'square', skin: 'tan' }, tie: colours.green, fails: 'shocked' },
  { looks: { age: 'woman', hair: 'puffs', hairColour: '#3A2430', skin: 'brown', marks: ['hoops'] }, tie: colours.yellow, fails: 'crying' },
  { looks: { skull: 'chiselled', hair: 'crew', hairColour: '#F0D070', marks: ['cleft'] }, tie: colours.blue, fails: 'thinking' },
];

export const heads = candidates.map(({ looks, fails }, i) =>
  rigOf(
    { age: 'man', face: 'neutral', ...(i !== winner && { brows: 'angry' }), turn: 0, ...looks, crop: 'head' },
    {
      scale: 0.46,
      names:
        i === winner
          ? { idle: 'idle', passes: 'idle' }
          : {
              idle: {
                duration: 2.6 + i * 0.2,
                steps: [
                  { at: 0, eyes: '' },
                  { at: 2.3 + i * 0.2, eyes: 'closed' },
                  { at: 2.45 + i * 0.2, eyes: '' },
                ],
              },
              passes: { duration: 1, steps: [{ at: 0, face: 'smug' }] },
              fails: { duration: 1, steps: [{ at: 0, face: fails }] },
            },
    },
  ),
);

export const darkGlasses =
  both(shape('M3 -11H42C44 22 6 22 3 -4Z', '#241A3C', 4) + stroke('M16 -4L12 6', 3, '#9FB2EE')) + stroke('M-48 -10H48', 5);

export const legs = shadow(56) + both(limb('M19 -54V-14', suit, 30) + solid('M4 -16H36Q50 -10 48 0H4Z', '#2E2A45', '', 2));
export const jacket = solid(
  'M-34 -142H34Q50 -140 49 -120L42 -46H-42L-49 -120Q-50 -140 -34 -142Z',
  suit,
  shape('M-19 -144L0 -84L19 -144Z', '#FFFFFF', 4),
);
export const tieAndBadge = (i: number) => (
  <>
    {shape('M-6 -136H6L4 -126L8 -100L0 -88L-8 -100L-4 -126Z', candidates[i].tie, 3)}
    <circle cx={26} cy={-104} r={15} {...inked('#FFFFFF', 3)} />
    {digits(i + 1, { x: 26, y: -104, scale: i < 9 ? 0.44 : 0.36 })}
  </>
);

export const glove = (x: number, y: number, turn: number, kind: Parameters<typeof hand>[0] = 'fist') =>
  put(hand(kind, { skin: '#FFFFFF', size: 0.62 }), { x, y, turn });

export const rejected = <circle r={24} {...inked('#E8323F', 5)} /> + stroke('M-10 -10L10 10M10 -10L-10 10', 7, '#FFFFFF');

// ---------------------------------------------------------------- the one who is left

const star = shape('M0 -15L5 -5L15 -4L7 3L10 14L0 8L-10 14L-7 3L-15 -4L-5 -5Z', colours.red, 3);
export const champion = (
  <>
    {solid(box(-130, -46, 260, 56, 10), colours.yellow, fill('M-130 -46H130V-32H-130Z', '#FFF3C0'))}
    {[-64, 0, 64].map((x) => put(star, { x, y: -11 }))}
    {person({
      ...granny,
      mouth: 'snore',
      y: -44,
      scale: 0.94,
      turn: 0,
      top: { kind: 'suit', colour: suit, second: colours.violet },
      bottom: { kind: 'trousers', colour: suit },
      shoes: colours.pink,
      holds: { left: put(darkGlasses, { turn: 60, y: 20 }), right: thing('trophy', { size: 150, y: -44 }) },
      pose: { arms: [[24, -6], { to: 'aside', y: -20 }], hands: ['fist', 'fist'], head: -9 },
    })}
    {thing('goldMedal', { size: 84, y: -184 })}
  </>
);
export const snoring = effect('sleep', { scale: 0.9 });
export const noseBubble =
  <circle cx={-30} r={30} fill="#C8F0FF" fill-opacity={0.8} stroke="#3F9AD8" stroke-width="4" /> +
  stroke('M-46 -4q2 -12 14 -14', 5, '#FFFFFF');
