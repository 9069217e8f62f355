/** The cook and his guests, each standing on 0, 0, and the basket. */
import {
  bold,
  both,
  box,
  colours,
  fill,
  limb,
  type Person,
  person,
  puff,
  put,
  shadow,
  shape,
  skins,
  solid,
  stranger,
  stroke,
  thing,
} from 'art';
import { inParts } from 'art/people/parts';
import { discs } from 'art/places/brush';
import { caught, crab } from './crabs';

const chef: Person = {
  ...stranger('harbour cook', { age: 'man' }),
  stature: 'short',
  build: 'normal',
  skin: 'tan',
  skull: 'chubby',
  nose: 'round',
  hair: 'horseshoe',
  hairColour: '#5A3A34',
  beard: undefined,
  glasses: undefined,
  marks: [],
  hat: 'cook',
  top: { kind: 'cook' },
  bottom: { kind: 'trousers', colour: '#3A4A7E' },
  scale: 0.76,
};
export const cook = inParts(chef);
const net =
  limb('M0 30V-70', '#C98F52', 9) +
  fill(discs([[0, -98, 28]]), '#FFFFFF', 0.4) +
  stroke('M-24-110H24M-28-98H28M-24-86H24M-12-122V-74M0-126V-70M12-122V-74', 1.5) +
  stroke(discs([[0, -98, 28]]), 5);
export const cookBody =
  shadow(76) +
  cook.body() +
  cook.arm('Left', [-54, -130], { hand: 'fist', slack: 1.4 }) +
  cook.arm('Right', [78, -150], { hand: 'fist', holds: put(net, { turn: 8, scale: 0.8 }) });
export const looks: Record<string, Person> = {
  aghast: { eyes: 'wide', brows: 'sad', mouth: 'small', extra: 'sweat' },
  hungry: { eyes: 'side', brows: 'furious', mouth: 'smirk' },
  outnumbered: { eyes: 'side', brows: 'sad', mouth: 'wobble', extra: 'sweat' },
};
/** He never had one. */
export const moustache = crab('#6A463A', { shell: 'M-22 8Q-14-8 0-3Q14-8 22 8Q10 12 0 6Q-10 12-22 8Z', claw: [32, -2, 40], top: -5 });

/** Around the middle of its rim. */
const pot = (inIt = '') =>
  shadow(64, 0, 66) +
  both(limb('M56 18h14v18h-14', '#8E94B4', 9)) +
  shape('M-58 0a58 13 0 0 1 116 0a58 13 0 0 1-116 0Z', '#3F3A58', 5) +
  inIt +
  solid('M-58 0a58 13 0 0 0 116 0V54a58 13 0 0 1-116 0Z', '#B9C0D8', stroke('M-42 22v30', 5, '#FFFFFF'), 6);
/** They have climbed out by a ladder. */
const ladder = 'M17 10h28M19 28h28M21 46h28M23 64h28M13-12l11 90M41-12l11 90';
export const emptyPot = pot() + stroke(ladder, 11) + stroke(ladder, 5, '#F2B45A');
/** The cook, with a slice of lemon. */
export const dishOfTheDay = bold(
  pot(
    person({ ...chef, crop: 'bust', scale: 0.45, y: 14, eyes: 'tight', brows: 'sad', mouth: 'wail', extra: 'streams', line: 1.2 }) +
      thing('lemon', { x: -44, y: -8, size: 30 }) +
      thing('carrot', { x: 46, y: -12, size: 38 }),
  ) + both(put(caught, { x: 58, y: -70, scale: 0.66, turn: -50 }) + put(caught, { x: 34, y: 36, scale: 0.6 })),
  { scale: 1.9, y: -120 },
);

// ---------------------------------------------------------------- the guests

const grey = '#CFCADC';
export const granny = (look: Person) =>
  person({
    ...stranger('regular', { age: 'grandma' }),
    stature: 'short',
    skin: 'fair',
    hair: 'perm',
    hairColour: grey,
    top: { kind: 'cardigan', colour: '#B98CF5' },
    crop: 'bust',
    scale: 0.5,
    ...look,
  });
/** Nor did she have a bun. */
export const bun = crab(grey, { shell: puff(0, 4, 18, 14, 8), pattern: stroke('M-8 6a8 7 0 1 1 8 6', 2, '#8A8494') });

const grandson: Person = {
  ...stranger('grandson', { age: 'boy' }),
  skin: 'light',
  hair: 'bowl',
  hairColour: '#B8652F',
  glasses: undefined,
  top: { kind: 'striped', colour: colours.green },
  turn: 0,
  crop: 'bust',
  scale: 0.52,
};
export const boy = person({ ...grandson, eyes: 'side', brows: 'raised', mouth: 'flat' });
/** Around his mouth: a claw has not fitted in. */
export const fullCheeks =
  both(fill(discs([[38, 2, 18]]), skins.light) + stroke('M44-15a18 18 0 0 1-12 34', 4.5) + fill(discs([[40, 2, 9]]), '#FF9C9C', 0.7)) +
  fill(box(-20, -8, 40, 18, 4), skins.light) +
  stroke('M-13 0H13', 4) +
  put(shape('M0 7Q-11 3-8-9Q-6-14-3-14L0-4L4-14Q9-12 9-5Q9 4 0 7Z', '#F5B088', 3), { x: 6, y: 10, turn: 170, scale: 1.1 });
export const openMouth =
  shape('M-32-10Q0-20 32-10Q44 48 0 52Q-44 48-32-10Z', '#7A1F33', 5) +
  fill('M-18 44Q0 30 18 44Q0 54-18 44Z', '#F4728A') +
  fill('M-20-11Q0-16 20-11V-4H-20Z', '#FFFFFF');
export const plainCrab = crab('#F5B088');

// ---------------------------------------------------------------- the basket

export const basket =
  solid('M-56 0H56L44 44H-44Z', '#E2AE62', stroke('M-56 14H56M-56 29H56M-30 0l4 44M0 0v44M30 0l-4 44', 2.5, '#A8742E'), 5) +
  limb('M-56 0H56', '#E2AE62', 11);
/** Two eyes on stalks look over it. */
export const fruit =
  both(stroke('M7-20V-52', 3) + shape(discs([[7, -54, 6]]), '#FFFFFF', 2.5) + fill(discs([[7, -54, 2.4]]), '#3B1B20')) +
  thing('grapes', { x: -32, y: -18, size: 52 }) +
  thing('pear', { x: 34, y: -20, size: 50 }) +
  thing('greenApple', { y: -18, size: 50 });
export const spiltFruit =
  thing('grapes', { x: -70, y: 26, size: 44, turn: -50 }) + thing('greenApple', { x: -78, y: -8, size: 36, turn: -30 });
