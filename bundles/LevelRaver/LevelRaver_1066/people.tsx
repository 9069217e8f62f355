/** She, and the five cooks from down the road. */
import { box, colours, limb, type Movement, type Person, person, put, rigOf, shape, solid, stranger, stroke, thing } from 'art';
import { times } from 'art/places/brush';
import { oval } from './bathroom';

/**
 * The origin lies on the handle, which runs from 34 below to 50 above; the head sits around -70.
 * The boss holds the same brush, turned by 20.
 */
const brush =
  limb('M0 34V-50', '#C98A58', 16) +
  solid(
    oval(24, 32, 0, -70),
    '#FFE9B8',
    times(3, (i) => stroke(`M-12 ${i * 14 - 84}h24`, 3, '#C98A58')),
  );
/**
 * Shared by the moving figure and the picture of the boss, so that she is recognisably the same
 * when washUp exchanges the two.
 */
const her: Person = {
  age: 'woman',
  build: 'plump',
  stature: 'short',
  skull: 'broad',
  skin: 'tan',
  nose: 'round',
  eyeShape: 'lined',
  hair: 'bob',
  hairColour: '#3A2630',
  marks: ['mole', 'hoops'],
  hat: 'towel',
  hatColour: '#6FD9C0',
  top: { kind: 'pyjamas', colour: '#3F7FD8' },
  shoes: '#FF8FB1',
  scale: 0.92,
};

const holdingUp: Person['pose'] = { arms: [{ to: 'hip' }, { to: 'chest', x: 52, y: 16 }], hands: ['fist', 'fist'] };
/**
 * The second arm repeats the place from holdingUp, which keeps the brush still while the other arm
 * swings. A step that spreads this one and sets arms replaces the whole list, so it has to name
 * the second arm again.
 */
const high: Movement['steps'][0] = {
  at: 0,
  eyes: 'closed',
  mouth: 'laugh',
  arms: [[80, 20], { to: 'chest', x: 52, y: 16 }],
  hands: ['open', 'fist'],
  head: -6,
  body: -2,
};
/**
 * The last step equals the first, so the loop closes without a jump; the other pose comes halfway,
 * at 0.8.
 */
const singing: Movement = {
  duration: 1.6,
  steps: [
    high,
    { ...high, at: 0.8, mouth: 'kiss', arms: [[58, 40], { to: 'chest', x: 52, y: 16 }], head: 5, body: 2 },
    { ...high, at: 1.6 },
  ],
};
/**
 * She looks one way until 1, turns by 1.3, holds until 2.3 and is back at 2.6, just as she began.
 * The head tilts 3 along with each turn.
 */
const lookingAbout = (face: string): Movement => ({
  duration: 2.6,
  steps: [-1, -1, 1, 1, -1].map((turn, i) => ({ at: [0, 1, 1.3, 2.3, 2.6][i], face, turn, head: turn * 3 })),
});
/**
 * The scene starts her with singing; playTargetName switches to wary at three finds and to cross
 * at seven. These names have to agree with both places.
 */
export const herself = rigOf(
  { ...her, pose: holdingUp, holds: brush },
  { names: { singing, wary: lookingAbout('suspicious'), cross: lookingAbout('angry') }, scale: her.scale },
);
export const boss = person({
  ...her,
  face: 'smug',
  holds: { left: put(brush, { turn: -20 }) },
  pose: { arms: [{ to: 'aside', y: -20 }, [70, 30]], hands: ['fist', 'point'], turn: 0.8 },
});

/** What goes into the sauce, verse by verse. */
const note = (x: number, y: number, head: string) =>
  put(stroke('M16 0V-46q4 12 18 14', 11) + stroke('M16 0V-46q4 12 18 14', 5, '#FFFFFF') + head, { x, y });
/**
 * The scene has two positions for the verses and picks them by index, so another note needs
 * another position there.
 */
export const song = [note(0, 0, thing('chilli', { size: 44 })), note(0, 0, thing('garlic', { size: 42 }))];

/**
 * The order of the spreads decides: a stranger first, then the uniform, then the given looks. That
 * is how beard: undefined for the basket's cook replaces whatever beard the stranger brought.
 */
const cook = (word: string, looks: Person): Person => ({
  ...stranger(word, { age: 'man' }),
  glasses: undefined,
  hair: 'short',
  hat: 'cook',
  top: { kind: 'cook' },
  ...looks,
});
export const cooks = {
  window: cook('saucier', { skull: 'pear', nose: 'bulb', beard: 'pencil', skin: 'fair' }),
  wall: cook('baker', { skull: 'gaunt', nose: 'long', beard: 'goatee', skin: 'olive' }),
  tub: cook('fishmonger', { skull: 'broad', beard: 'walrus', skin: 'light', hairColour: '#C8642C' }),
  basket: cook('grill', { skull: 'square', beard: undefined, skin: 'brown' }),
  mirror: cook('noodles', { skull: 'oval', beard: 'handlebar', skin: 'tan', hairColour: '#2E2430' }),
};
/**
 * The crop and the scale replace those of the person, and whatever is in more replaces them in
 * turn.
 */
export const headOf = (who: Person, more: Person) => person({ ...who, crop: 'head', scale: 0.42, ...more });

const plate = shape(oval(62, 62), '#6FAEEA') + shape(oval(40, 40), '#D8ECFF', 2);
const sponge = shape(box(-30, -26, 60, 40, 10), colours.yellow);
/**
 * lift moves the right hand across the plate: 0 leaves it at 10, 0, while 26 takes it to -16, 26
 * and tilts the head by 3.25. The time of 0 is a default that the later steps of scrub overwrite.
 */
const scrubbing = (lift: number): Movement['steps'][0] => ({
  at: 0,
  arms: [
    { to: 'chest', x: 16, y: 0 },
    { to: 'chest', x: 10 - lift, y: lift },
  ],
  head: lift / 8,
});
/** In the tub, each with a plate. */
export const washersUp = (['wall', 'basket', 'window', 'tub', 'mirror'] as const).map((name, i) =>
  rigOf(
    {
      ...cooks[name],
      build: 'normal',
      stature: 'short',
      face: (['sleepy', 'angry', 'sobbing', 'dizzy', 'crying'] as const)[i],
      holds: { left: put(plate, { x: 10, y: -6 }), right: sponge, over: 'hand' },
      pose: { ...scrubbing(0), hands: ['fist', 'fist'], turn: -0.5 },
    },
    {
      names: {
        scrub: { duration: 0.4 + i / 20, steps: [scrubbing(0), { ...scrubbing(26), at: 0.2 }, { ...scrubbing(0), at: 0.4 + i / 20 }] },
      },
      scale: 0.48,
    },
  ),
);
