/** The bride and her three bridesmaids, each on her feet's 0, 0. */
import { both, effect, hand, limb, type Person, puff, put, shape, skins, solid, stroke, thing } from 'art';
import { inParts, type Parts } from 'art/people/parts';
import { blossom, fastening, glove, gold, hairTie, lilac, red } from './chamber';

const knees: Person['pose'] = {
  sits: 'chair',
  arms: [
    { to: 'belly', y: -14 },
    { to: 'belly', y: -14 },
  ],
};
const woman: Person = { age: 'woman', stature: 'middle', pose: knees, scale: 1.04 };
const inQipao: Person = { top: { kind: 'dress', colour: lilac, second: lilac }, shoes: '#FFFFFF' };

const head = 'skull|tint|hair$|wrinkles|mouth|nose|eyes|glasses|hat$|brows|extra';
const allBut = (...slots: string[]) => new RegExp(`^(?!${[head, ...slots].join('|')})`);
const collar = (who: Parts, colour: string) => put(fastening(colour), { y: who.at('armLeft1')[1] - 16 });
const flowers = (who: Parts, colour?: string) => blossom(-18, who.at('armLeft1')[1] + 34, colour);

// ---------------------------------------------------------------- the bride

export const bride = inParts({
  ...woman,
  skin: 'light',
  skull: 'round',
  nose: 'button',
  eyeShape: 'lined',
  browShape: 'fine',
  hair: 'messy',
  hairColour: '#33283A',
  marks: ['blush'],
  lips: '#D9283F',
  mouth: 'wobble',
  brows: 'sad',
  top: { kind: 'robe', colour: red, second: gold },
  shoes: 'bare',
});
export const brideBody = bride.only(allBut('foot', 'hairBack')) + collar(bride, gold) + flowers(bride, gold);
export const bareFeet = bride.only(/^foot/);
export const redShoes =
  bride.only(/^foot/, { shoes: red }) +
  both(put(shape('M-11 0a11 11 0 1 0 22 0a11 11 0 1 0 -22 0Z', gold, 4), { x: bride.at('footRight')[0] + 14, y: -22 }));
export const tangle = bride.on(
  'face',
  solid(puff(0, -50, 110, 92, 13), '#33283A') +
    stroke('M-92 -96q-34 -8 -22 -30t-20 -22M20 -140q-16 -20 6 -26t4 -24M-108 -20q-26 0 -18 20t-14 20M84 -110q24 -6 14 -26', 5, '#33283A') +
    thing('comb', { x: -44, y: -146, size: 74, turn: 30 }),
);
export const tidy: Person = { hair: 'curtains' };
export const buns = bride.on(
  'face',
  both(solid('M52 -92a36 36 0 1 0 72 0a36 36 0 1 0 -72 0Z', '#33283A') + put(hairTie, { x: 82, y: -84, turn: 40, scale: 1.3 })),
);
export const brideFace = -bride.at('face')[1];

// ---------------------------------------------------------------- the one who sleeps

export const sleeper = inParts({
  ...woman,
  ...inQipao,
  skin: 'fair',
  skull: 'oval',
  nose: 'snub',
  eyeShape: 'round',
  hair: 'bob',
  hairColour: '#A4532F',
  marks: ['freckles'],
});
export const pyjamas = sleeper.only(allBut(), { top: { kind: 'pyjamas', colour: '#7CC4F0' }, shoes: '#FFD34E' });
export const dressed = sleeper.only(allBut()) + collar(sleeper, lilac) + flowers(sleeper);
export const sleepMask = sleeper.on(
  'face',
  solid(
    'M-76 -74Q0 -96 76 -74Q86 -34 40 -38Q14 -38 0 -50Q-14 -38 -40 -38Q-86 -34 -76 -74Z',
    '#F59BB4',
    both(stroke('M22 -64q18 14 36 0', 4)),
  ),
);
export const snore = effect('sleep', { scale: 0.6 });

// ---------------------------------------------------------------- the one who is at home anywhere

const tan = skins.tan;
export const tomboy = inParts({
  ...woman,
  ...inQipao,
  build: 'strong',
  skin: 'tan',
  skull: 'round',
  nose: 'round',
  eyeShape: 'sultry',
  browShape: 'arched',
  hair: 'ponytail',
  hairColour: '#4F3430',
  marks: ['hoops'],
  face: 'smug',
});
export const tomboyBody = tomboy.only(allBut('leg', 'foot')) + collar(tomboy, lilac) + flowers(tomboy);
export const tomboyFace = -tomboy.at('face')[1];

const [kneeX, kneeY] = tomboy.at('legRight1');
const bristles = (length: number) =>
  Array.from({ length: Math.floor(length / 15) }, (_, i) =>
    stroke(`M${i % 2 ? 8 : 17} ${10 + i * 15}q10 -8 15 1M${i % 2 ? -17 : -6} ${14 + i * 15}q-10 -8 -15 1`, 3),
  ).join('');
const shoe = solid('M-22 -8H20Q48 -4 48 16Q48 22 40 22H-18Q-26 20 -22 -8Z', '#FFFFFF');

/** A shin that hangs from its knee at 0, 0: bare, its bristles, and in a stocking. */
const shin = (length: number, where: Parameters<typeof put>[1]) => ({
  bare: put(limb(`M0 0V${length - 10}`, tan, 44) + put(shoe, { y: length }), where),
  hair: put(bristles(length - 14), where),
  stocking: put(limb(`M0 0V${length - 10}`, '#FFFFFF', 44) + stroke('M-17 26H17', 11, '#F59BB4') + put(shoe, { y: length }), where),
});
export const leftLeg = shin(-kneeY - 34, { x: -kneeX + 12, y: kneeY + 12, flip: true });
export const straightLeg = shin(-kneeY - 34, { x: kneeX - 12, y: kneeY + 12 });
export const crossedLeg = shin(136, { x: kneeX + 40, y: kneeY + 4, turn: 104 });

// ---------------------------------------------------------------- the one who stands on the bed

export const catcher = inParts({
  age: 'woman',
  stature: 'tall',
  build: 'slim',
  ...inQipao,
  skin: 'brown',
  skull: 'oval',
  nose: 'fine',
  eyeShape: 'round',
  hair: 'puffs',
  hairColour: '#33283A',
  glasses: 'round',
  marks: ['pearls'],
  scale: 1.02,
});
const [, shoulder] = catcher.at('armLeft1');
export const catcherBody = catcher.body() + collar(catcher, lilac) + flowers(catcher);
export const armsUp =
  catcher.arm('Left', [-58, shoulder + 116], { hand: 'fist', slack: 1.4 }) +
  catcher.arm('Right', [150, shoulder - 70], { hand: 'none', elbow: 'low' }) +
  put(glove, { x: 154, y: shoulder - 104, turn: 10, scale: 0.9 });

/** Down to the bride's cheeks, which are so far below her own feet's 0, 0. */
export const armsDown = (cheeks: number) =>
  (['Left', 'Right'] as const).map((side, i) => catcher.arm(side, [i ? 104 : -104, cheeks - 20], { hand: 'none', slack: 1.08 })).join('');
export const finger = put(hand('point', { skin: skins.brown, size: 1.1 }), { turn: 62 });
