/** He, his so-called mother, and the two who have come for their money. All stand on 0, 0. */
import { colours, figure, limb, type Person, person, put, type RigOptions, rigOf, shape, solid, stroke, thing, unlined } from 'art';
import { times } from 'art/places/brush';
import { gold, kraft, tape } from './flat';

const he: Person = {
  age: 'man',
  build: 'plump',
  stature: 'middle',
  skull: 'pear',
  nose: 'pointy',
  eyeShape: 'close',
  skin: 'fair',
  hairColour: '#4A3038',
  marks: ['doublechin'],
  scale: 0.7,
};
const alive = (who: Person, slots = {}, more: RigOptions['names'] = {}) =>
  rigOf(who, { names: { idle: 'idle', talk: 'talk', ...more }, slots, scale: who.scale });
/** When he gets away with it. */
const gloats: RigOptions['names'] = { gloat: { move: 'dance', face: 'laughing' } };

/** He wears a box, too. */
const boxShirt =
  solid('M-84-150H84L90 20H-90Z', kraft, stroke('M-90-104H90M-20-30V-70m-10 10l10-12l10 12M20-30V-70m-10 10l10-12l10 12', 5, '#6E4A38')) +
  unlined(tape(-56, -120, 70, 60) + tape(60, -6, -20, 60));
const bowl = shape('M-46-34H-10L0-22L8-34H46Q40 10 0 10T-46-34Z', '#E4E0DC');
export const pauper = alive(
  {
    ...he,
    hair: 'messy',
    beard: 'stubble',
    face: 'begging',
    top: { kind: 'undershirt' },
    bottom: { kind: 'shorts', colour: '#7E7A84' },
    shoes: '#E8B83C',
    holds: { right: put(bowl, { y: -4 }), over: 'hand' },
    pose: {
      arms: [
        [18, -10],
        [22, 34],
      ],
      hands: ['mitten', 'fist'],
    },
  },
  { box: { bone: 'torso', svg: boxShirt, under: 'skull' } },
  gloats,
);

const chain =
  times(11, (i) => put(shape('M-12 0a12 12 0 1 0 24 0a12 12 0 1 0-24 0Z', gold, 4), { x: (i - 5) * 13, y: -84 - (i - 5) ** 2 * 2.2 })) +
  thing('coin', { size: 72, y: -50 });
const rich: Person = {
  ...he,
  hair: 'slick',
  glasses: 'sun',
  brows: 'sad',
  mouth: 'grit',
  extra: 'sweat',
  top: { kind: 'suit', colour: '#FFF6E8', second: '#D02E4C' },
  bottom: { kind: 'trousers', colour: '#FFF6E8' },
  shoes: '#E8B83C',
};
export const tycoon = alive(rich, { chain: { bone: 'torso', svg: chain } }, gloats);
export const tycoonStill = figure(rich, { worn: [{ name: 'chain', bone: 'torso', svg: chain }] });
export const cleanedOut = rigOf(
  { ...he, hair: 'messy', face: 'sobbing', top: { kind: 'undershirt' }, bottom: { kind: 'dotted' }, shoes: 'bare' },
  { names: { cry: 'cry' }, slots: { box: { bone: 'torso', svg: boxShirt, under: 'skull' } }, scale: he.scale },
);

const she: Person = {
  age: 'woman',
  build: 'slim',
  stature: 'short',
  skull: 'heart',
  nose: 'fine',
  eyeShape: 'sultry',
  skin: 'light',
  lips: '#D0305A',
  shoes: colours.red,
  scale: 0.6,
};
/** The wrinkles are crayon; the shoes she would not part with. */
export const granny = figure(
  {
    ...she,
    hat: 'headscarf',
    hatColour: '#8E8A7C',
    hair: 'bun',
    hairColour: '#D9D6E4',
    glasses: 'round',
    face: 'sleepy',
    top: { kind: 'robe', colour: '#86788C', second: '#A8A08C' },
    holds: limb('M-24 6Q-20-22 0-14V150', '#8A5A44', 16),
    pose: { arms: [{ to: 'hip' }, [34, 24]], hands: ['fist', 'fist'], body: 6, head: 6, turn: -0.5 },
  },
  { worn: [{ name: 'wrinkles2', bone: 'face', svg: stroke('M-66 34l20 6M-64 50l18 2M66 34l-20 6M64 50l-18 2', 4, '#57424A') }] },
);
const jewels = [
  { name: 'tiara', bone: 'head', y: -216, svg: thing('gem', { size: 70 }) },
  { name: 'necklace', bone: 'torso', svg: [-34, 34, 0].map((x) => thing('gem', { size: x ? 40 : 60, x, y: x ? -118 : -96 })).join('') },
];
const dressed: Person = { ...she, hair: 'wavy', hairColour: '#F2C45C', top: { kind: 'dress', colour: '#D02E4C' }, marks: ['drops'] };
export const girlfriend = figure({ ...dressed, face: 'shocked', pose: 'shrug' }, { worn: jewels });
export const leaving = person({ ...dressed, face: 'suspicious', pose: 'walk', holds: thing('suitcase', { size: 130, y: 60 }) });

const mum: Person = {
  age: 'woman',
  build: 'normal',
  stature: 'middle',
  skull: 'oval',
  nose: 'snub',
  eyeShape: 'keen',
  skin: 'olive',
  hair: 'ponytail',
  hairColour: '#2E2430',
  glasses: 'square',
  top: { kind: 'jacket', colour: '#2FB8B0' },
  bottom: { kind: 'trousers', colour: '#33385C' },
  scale: 0.54,
};
const boy: Person = {
  age: 'boy',
  skull: 'chubby',
  skin: 'tan',
  hair: 'bowl',
  hairColour: '#4A3038',
  top: { kind: 'hoodie', colour: colours.orange },
  scale: 0.44,
};
const bill =
  shape('M-30-50H30V110Q50 130 20 150H-34Q-10 130-30 110Z', '#FFFFFF') +
  stroke(
    times(7, (i) => `M-18 ${i * 20 - 30}h${i % 2 ? 24 : 36}`),
    3,
  );
const claiming: Person = {
  ...mum,
  face: 'suspicious',
  turn: 0.9,
  holds: { left: bill },
  pose: { arms: [{ to: 'chest', x: 50 }, { to: 'hip' }], hands: ['fist', 'fist'] },
};
const waiting: Person = { ...boy, eyes: 'half', brows: 'one', mouth: 'flat', turn: 0.9, pose: 'crossed' };
export const mother = alive(claiming);
export const son = rigOf(waiting, { names: { idle: 'idle' }, scale: boy.scale });
/** They have nothing to hide. */
export const bothStill = person(claiming) + person({ ...waiting, x: 100, y: -16 });
export const gladMother = rigOf({ ...mum, face: 'laughing' }, { names: { cheer: 'cheer' }, scale: mum.scale });
export const gladSon = rigOf({ ...boy, face: 'laughing', glasses: 'sun', hat: 'crown' }, { names: { cheer: 'cheer' }, scale: boy.scale });
