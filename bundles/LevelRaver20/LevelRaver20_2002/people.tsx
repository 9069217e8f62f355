/** She, her new boyfriend, and as many of the old ones as one likes. */
import { colours, crowd, type Person, person, put, rigOf, shape, thing } from 'art';
import { digits } from 'art/things/digits';

const men = crowd(70, 'old flames', { age: 'man' });
const caught: Person['face'][] = ['shocked', 'scared', 'suspicious', 'shocked', 'neutral'];
const glad: Person['face'][] = ['laughing', 'happy', 'laughing', 'cheeky'];
const paperHats = [colours.yellow, colours.mint, colours.pink, colours.orange];

const beards: Person['beard'][] = ['full', 'moustache', 'stubble', 'goatee', 'handlebar'];

/** Any number gives a man. Once he is counted he need not hide any more, and puts on a paper hat. */
export const ex = (i: number, counted: boolean, more: Person = {}): Person => ({
  ...men[i % men.length],
  stature: 'middle',
  beard: men[i % men.length].beard ?? beards[i % beards.length],
  face: caught[i % caught.length],
  extra: 'none',
  turn: 0,
  scale: 0.28,
  ...more,
  ...(counted && {
    face: glad[i % glad.length],
    eyes: undefined,
    mouth: undefined,
    tint: 'none',
    hat: 'party',
    hatColour: paperHats[i % 4],
  }),
});

/** A head around x, y. */
export const head = (who: Person, x: number, y: number, turn = 0) => put(person({ ...who, crop: 'head' }), { x, y, turn });
/** Head and shoulders, standing on x, y. */
export const bust = (who: Person, x: number, y: number, turn = 0) => put(person({ ...who, crop: 'bust' }), { x, y, turn });

export const she: Person = {
  age: 'woman',
  hair: 'perm',
  hairColour: '#2E2238',
  skin: 'olive',
  nose: 'fine',
  skull: 'oval',
  eyeShape: 'sultry',
  browShape: 'arched',
  lips: '#D8234F',
  marks: ['hoops'],
  top: { kind: 'jacket', colour: '#1FD1BE' },
  bottom: { kind: 'skirt', colour: '#FF5FA2' },
  stockings: { kind: 'stripes' },
  shoes: colours.white,
};

const he: Person = {
  age: 'man',
  hair: 'curtains',
  hairColour: '#E8B84A',
  beard: 'handlebar',
  stature: 'tall',
  nose: 'long',
  skull: 'long',
  build: 'slim',
  top: { kind: 'suit', colour: '#FFF3DC' },
  bottom: { kind: 'trousers', colour: '#7A5B45' },
};

export const woman = rigOf(
  {
    ...she,
    eyes: 'up',
    brows: 'raised',
    mouth: 'smile',
    pose: { arms: [{ to: 'chest' }, { to: 'hip' }], hands: ['open', 'fist'], head: 5 },
  },
  { names: { idle: 'idle', talk: 'talk', hostess: { move: 'cheer', face: 'laughing' } }, scale: 0.74 },
);

const wooing: Person = {
  ...he,
  face: 'love',
  extra: 'none',
  holds: { left: thing('bouquet', { size: 170, x: -16, y: -60, turn: -50 }) },
  pose: { arms: [[50, 70], { to: 'chest' }], hands: ['fist', 'mitten'], turn: -0.8, head: -6 },
};
export const suitor = rigOf(wooing, {
  names: {
    idle: 'idle',
    doubtful: { move: 'idle', face: 'suspicious' },
    aghast: { move: 'idle', face: 'shocked' },
    reeling: { move: 'idle', face: 'dizzy' },
  },
  scale: 0.52,
});

export const ticket = shape('M-33 -17H33V-6Q26 0 33 6V17H-33V6Q-26 0 -33 -6Z', '#FFFFFF', 3);

/** Tossed in the air by way of welcome; his middle is at 0, 0. */
export const newcomer =
  person({
    ...he,
    face: 'sobbing',
    hat: 'party',
    pose: 'jump',
    holds: { left: thing('wiltedRose', { size: 140, y: -50 }) },
    scale: 0.6,
    y: 150,
  }) + put(put(ticket, { scale: 1.9 }) + digits(521, { scale: 0.9 }), { y: 14, turn: -6 });
