/** He loves hot food, and these noodles are not. The table hides him from the belt down. */
import { effect, inked, limb, type Movement, type Person, type Pose, put, rigOf, shape, stroke, unlined } from 'art';
import { trim } from 'art/rig/tailor';

/** He still holds them up, but he has given up. */
const chopsticks = (
  <>
    {limb('M-14 66L-22 -128M4 66L12 -130', '#E8615A', 15)}
    {stroke('M-34 -42Q-38 -76 -22 -96T10 -102Q26 -96 20 -68T26 -38', 15)}
    {stroke('M-34 -42Q-38 -76 -22 -96T10 -102Q26 -96 20 -68T26 -38', 6, '#FFD773')}
  </>
);

const man: Person = {
  age: 'man',
  build: 'big',
  hair: 'short',
  hairColour: '#3A2A33',
  beard: 'moustache',
  eyes: 'half',
  brows: 'flat',
  mouth: 'flat',
  top: { kind: 'undershirt' },
  holds: { right: chopsticks, over: 'arm' },
  pose: {
    arms: [{ to: 'cheek', x: 44, y: -46 }, [14, 146]],
    hands: ['fist', 'fist'],
    head: -8,
    turn: 0.1,
  },
};

/** Green rattan pepper on a string, around his neck. */
const beads = Array.from({ length: 11 }, (_, i) => {
  const share = (i + 0.5) / 11;
  return (
    <g transform={`translate(${(-92 + 184 * share).toFixed(1)} ${(-26 + 200 * share * (1 - share)).toFixed(1)})`}>
      {i % 2 === 0 && shape('M0 6C14 8 18 24 8 36C-4 28 -8 16 0 6Z', '#57B25A', 4.5)}
      <circle r="12" {...inked(i % 2 ? '#8FCB4A' : '#A9DD62', 5)} />
      <circle cx="-4" cy="-4" r="3.5" fill="#F3FFD0" />
    </g>
  );
});
export const necklace = (
  <>
    {stroke('M-92 -26C-80 40 80 40 92 -26', 8)}
    {stroke('M-92 -26C-80 40 80 40 92 -26', 3, '#8A6238')}
    {beads}
  </>
);

/** Sighs, blinks, pokes at the air. */
const bored: Movement = {
  duration: 4,
  steps: [
    { at: 0 },
    { at: 1, stretch: 1.015, head: 1 },
    { at: 1.9, head: 4, stretch: 0.985, eyes: 'closed' },
    { at: 2.2, head: 4, stretch: 0.985, eyes: '' },
    { at: 3, stretch: 1.01, head: -1 },
    { at: 4 },
  ],
};

const toMouth: Pose = {
  arms: [[14, -8], { to: 'chin', x: 76, y: -44, elbow: 'low' }],
};
/** Head down, cheeks full: nothing is heard but the noodles. */
const slurping: Movement = {
  duration: 0.9,
  steps: [
    { at: 0, ...toMouth, eyes: 'happy', mouth: 'small', head: 8, stretch: 0.97 },
    { at: 0.22, ...toMouth, mouth: 'kiss', head: 11, stretch: 0.95 },
    { at: 0.45, ...toMouth, mouth: 'small', head: 8, stretch: 0.975 },
    { at: 0.67, ...toMouth, mouth: 'kiss', head: 5, stretch: 0.955 },
    { at: 0.9, ...toMouth, mouth: 'small', head: 8, stretch: 0.97 },
  ],
};

/** Wasabi. */
const moved: Movement = { ...slurping, steps: slurping.steps.map((step) => ({ ...step, face: 'sobbing', eyes: 'tight' })) };

/** In a hurry, and as long as a round of the flames. */
const lastCup: Movement = { duration: 0.5, steps: slurping.steps.map((step) => ({ ...step, at: (step.at * 0.5) / slurping.duration })) };

const flung = (by: number): Movement['steps'][0]['arms'] => [
  [106 + by, 18],
  [106 - by, 18],
];
/** For a moment it burns. */
const ablaze: Movement = {
  duration: 0.5,
  steps: [
    { at: 0, face: 'laughing', hands: ['open', 'fist'], arms: flung(0), head: 11, x: -3 },
    { at: 0.12, arms: flung(8), head: 14, x: 3, stretch: 1.02 },
    { at: 0.25, arms: flung(0), head: 8, x: -3 },
    { at: 0.37, arms: flung(-8), head: 5, x: 3, stretch: 1.02 },
    { at: 0.5, arms: flung(0), head: 11, x: -3 },
  ],
};

const flames = (flip: boolean) =>
  put(
    <>
      {effect('flame', { x: -70, y: 16, scale: 0.85, turn: -16 })}
      {effect('flame', { x: 70, y: 16, scale: 0.85, turn: 16 })}
      {effect('flame', { y: -20, scale: 1.15 })}
    </>,
    { y: -170, flip },
  );

const onFire = { bone: 'head', under: 'hatBack', hidden: true };

const whole = rigOf(man, {
  names: { animation: bored, animation2: slurping, animation3: ablaze, moved, lastCup },
  slots: {
    DJ5: { bone: 'torso', y: -140, under: 'skull', svg: unlined(necklace) },
    flames: { ...onFire, svg: unlined(flames(false)) },
    otherFlames: { ...onFire, svg: unlined(flames(true)) },
    steam: { ...onFire, svg: unlined(effect('steam', { y: -80, scale: 1.45 })) },
  },
  keep: ['flames', 'otherFlames', 'steam', 'tint.red'],
  scale: 1.3,
});

// Fire, steam and a red head belong to the moment when it burns, and to all of the last cup.
const burning = {
  tint: [{ time: 0, attachment: 'tint.red' }],
  steam: [{ time: 0, attachment: 'steam' }],
  flames: [{ time: 0, attachment: 'flames' }, { time: 0.12 }, { time: 0.25, attachment: 'flames' }, { time: 0.37 }],
  otherFlames: [{ time: 0 }, { time: 0.12, attachment: 'otherFlames' }, { time: 0.25 }, { time: 0.37, attachment: 'otherFlames' }],
};
for (const name of ['animation3', 'lastCup']) Object.assign(whole.animations[name].slots, burning);
/** The necklace lies on his shoulders, hands lie before everything. */
const layer = (slot: string) => (/^(hand|held)/.test(slot) ? 2 : slot === 'DJ5' ? 1 : 0);
const seen = whole.slots.filter(({ name }) => !/^(leg|foot|pelvis)/.test(name));
export const hungryMan = trim({ ...whole, slots: seen.toSorted((one, other) => layer(one.name) - layer(other.name)) });
