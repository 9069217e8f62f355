/** The priest, the groom who was found on the bench, and what it was all about. */
import { animalRig, around, both, box, dot, effect, limb, type Person, person, puppet, put, rigOf, shape, solid, stroke, thing } from 'art';
import { hand } from 'art/people/hands';
import { inParts } from 'art/people/parts';
import { arm, bodice, claw, gold, looks, red, tiara } from './brides';
import { bareFoot, shoe, ticket } from './things';

const priestLooks: Person = {
  age: 'man',
  build: 'plump',
  stature: 'short',
  skin: 'fair',
  skull: 'broad',
  nose: 'bulb',
  eyeShape: 'keen',
  browShape: 'bushy',
  hair: 'topknot',
  hairColour: '#4A4458',
  beard: 'goatee',
  face: 'suspicious',
  shoes: '#33283A',
};
const robed: Person = { ...priestLooks, top: { kind: 'robe', colour: '#FFC531', second: '#33283A' } };
const inLongJohns: Person = {
  ...priestLooks,
  face: 'smug',
  top: { kind: 'pyjamas', colour: '#FF9CC0', second: '#FFFFFF' },
  bottom: { kind: 'pyjamas', colour: '#FF9CC0', second: '#FFFFFF' },
};
const hairpin = { bone: 'face', svg: limb('M-54 -132L58 -146', gold, 10) };
const yinYang = (
  <g stroke="none">
    {dot(0, -64, 33)}
    {dot(0, -64, 28, '#FFFFFF')}
    <path d="M0 -93a29 29 0 0 1 0 58a14.5 14.5 0 0 1 0 -29a14.5 14.5 0 0 0 0 -29Z" fill="#33283A" />
    {dot(0, -78, 5) + dot(0, -50, 5, '#FFFFFF')}
  </g>
);
const moves = { animation: 'idle', talk: 'talk' } as const;
const showsMirror = { arms: [{ to: 'hip' }, { to: 'hip', x: 24, y: 20, elbow: 'low' }], hands: ['fist', 'fist'], busy: true } as const;
const priest = (who: Person, slots = {}) =>
  rigOf({ ...who, pose: showsMirror as unknown as Person['pose'] }, { names: moves, scale: 0.8, slots: { hairpin, ...slots } });
export const priestInRobe = priest(robed, { sign: { bone: 'hips', svg: yinYang } });
export const priestInLongJohns = priest(inLongJohns);
export const priestInQueue = rigOf(
  {
    ...inLongJohns,
    face: 'begging',
    holds: { left: ticket },
    pose: { arms: [{ to: 'aside' }, { to: 'hip' }], hands: ['fist', 'fist'], busy: true },
  },
  { names: { animation: 'idle' }, scale: 0.7, slots: { hairpin } },
);

// ---------------------------------------------------------------- the groom, on his belly; the bench's top is at y 0

const groom: Person = {
  age: 'man',
  skin: 'tan',
  skull: 'oval',
  nose: 'long',
  eyeShape: 'round',
  hair: 'curtains',
  hairColour: '#4F3430',
  crop: 'head',
  scale: 0.58,
};
const blue = '#5C8BE0';
const rip = (x: number) => shape(`M${x} -92Q${x + 20} -60 ${x - 8} -22Q${x - 4} -58 ${x} -92Z`, '#FFFFFF', 4);

/** The red silk flower that makes him a groom. */
const weddingBow = around(7, shape(box(-11, -30, 22, 26, 11), red, 4)) + shape(box(-11, -11, 22, 22, 11), gold, 4);

const raisedLeg = limb('M-40 -34L-122 -26L-132 -84', '#4A5694', 42) + limb('M-132 -104V-130', '#F0B88E', 24);
const restingLeg = put(bareFoot, { x: -166, y: -24, turn: -90 }) + limb('M-40 -30L-150 -22', '#4A5694', 42);

const lying = (face: Person['face'], leg: string, seconds: number) =>
  puppet({
    parts: {
      legs: {
        art: limb('M-30 -24H-186', '#3A4478', 38) + put(shoe, { x: -180, y: -30, turn: -90, scale: 0.72 }) + leg,
      },
      back: { art: solid('M-62 -4Q-78 -84 -20 -100Q50 -114 104 -84L110 -4Z', blue, rip(-14) + rip(14) + rip(42)) },
      bow: { art: weddingBow, at: [76, -104], on: 'back' },
      arm: {
        art: put(hand('mitten', { skin: '#F0B88E', size: 0.85 }), { x: 80, y: 34 }) + limb('M82 -40L80 28', blue, 32),
        joint: [82, -40],
      },
      head: { art: person({ ...groom, face, x: 138, y: -62, turn: 0 }), joint: [120, -10] },
    },
    animations: {
      animation: { duration: seconds, parts: { back: { tall: [1, 1.05, 1] }, arm: { turn: [-6, 8, -6] }, head: { turn: [4, 12, 4] } } },
    },
  });
export const fainted = lying('dizzy', raisedLeg, 2);
export const blissful = lying('laughing', restingLeg, 0.7);

// ---------------------------------------------------------------- the ghost, as she really is

const pale = '#CFEFFF';
const ghost = inParts({ ...looks[5], skin: pale, hair: 'long' });
const wisp = solid('M-54 -160H54Q96 -90 50 -40Q10 4 -60 -10Q-100 -22 -126 -60Q-70 -40 -62 -84Z', red, stroke('M-70 -150H70', 16, gold));
const head = (mood: Person) =>
  ghost.only(/^(skull|hair|hairSide|mouth|nose|eyes|brows)$/, mood) + ghost.on('face', tiara + both(dot(54, 40, 12, '#FF9CC0')));
const scratching = arm('112 -190', [104, -116], 8, claw(pale));
export const ghostAtWork = puppet({
  scale: 0.9,
  parts: {
    all: {},
    hair: { art: ghost.only(/^hairBack$/), on: 'all' },
    body: { art: wisp + limb('M0 -280V-340', pale, 34) + bodice, on: 'all' },
    head: { art: { glad: head({ face: 'happy' }), laughs: head({ face: 'laughing' }) }, joint: [0, -286], on: 'all' },
    waving: { art: arm('116 -240', [150, -300], 200, claw(pale)), joint: [48, -258], flip: true, on: 'all' },
    scratching: { art: scratching, joint: [48, -258], on: 'all' },
  },
  animations: {
    animation: {
      duration: 1.2,
      parts: {
        all: { y: [0, -12, 0] },
        head: { turn: [-4, 4, -4] },
        waving: { turn: [-8, 10, -8] },
        scratching: { turn: [-7, 7, -7, 7, -7, 7, -7] },
      },
      show: { head: { 0: 'laughs', 0.3: 'glad', 0.6: 'laughs', 0.9: 'glad' } },
    },
  },
});
/** It hangs where the hall's name hung. */
export const shopSign = (
  <>
    {both(stroke('M96 -60V-104', 7))}
    {solid(box(-150, -70, 300, 150, 24), '#FF9CC0')}
    <path d={box(-136, -56, 272, 122, 16)} fill="none" stroke="#FFF3DC" stroke-width="5" />
    {put(claw(pale), { y: 58, turn: 180, scale: 0.98 })}
    {both(thing('heart', { size: 52, x: 90, y: 6 }))}
  </>
);
export const joy = effect('hearts', { scale: 0.8 });
export const nextButOne = animalRig('skeleton', { names: { animation: 'idle' }, scale: 0.8 });
