/** Those on the train, and the guard. Their feet are at 0, 0. */
import { both, box, dot, fill, hand, limb, type Person, put, shape, solid, stranger, stroke } from 'art';
import { inParts, type Parts } from 'art/people/parts';

type Wrist = readonly [x: number, aboveShoulder: number];

/** Trunk and arms; the wrists are given outwards, and up from the shoulders. */
function posed(who: Parts, left: Wrist, right: Wrist, kind: 'mitten' | 'fist' | 'open' = 'mitten') {
  const [, y] = who.at('armLeft1');
  const gesture = (up: number) => ({ hand: kind, elbow: up > -40 ? ('low' as const) : undefined });
  return (
    who.body() + who.arm('Left', [-left[0], y - left[1]], gesture(left[1])) + who.arm('Right', [right[0], y - right[1]], gesture(right[1]))
  );
}

const somebody = (word: string, looks: Person) =>
  inParts({ ...stranger(word, { age: looks.age }), stature: 'middle', glasses: undefined, beard: undefined, hat: undefined, ...looks });

// ---------------------------------------------------------------- on the luggage

export const courier = somebody('parcels', {
  age: 'man',
  build: 'normal',
  nose: 'snub',
  hair: 'short',
  hat: 'cap',
  hatColour: '#FF8A3C',
  top: { kind: 'courier', colour: '#FF8A3C' },
  scale: 0.8,
});
export const oldMan = inParts({ who: 'moss', stature: 'middle', top: { kind: 'cardigan', colour: '#5F7FD0' }, scale: 0.84 });
export const clerk = somebody('deadline', {
  age: 'man',
  build: 'slim',
  skin: 'fair',
  skull: 'oval',
  eyeShape: 'bead',
  hair: 'messy',
  marks: ['bags'],
  top: { kind: 'suit', colour: '#6C6C94', second: '#3FD0C0' },
  scale: 0.8,
});
export const tourist = somebody('sights', {
  age: 'man',
  build: 'plump',
  skin: 'light',
  skull: 'pear',
  hair: 'bald',
  beard: 'moustache',
  hairColour: '#6B4630',
  top: { kind: 'pyjamas', colour: '#2FC0D8', second: '#FFF3A0' },
  bottom: { kind: 'shorts', colour: '#E9D9B0' },
  scale: 0.8,
});
export const holding = (who: Parts) => posed(who, [52, -70], [52, -70]);

// ---------------------------------------------------------------- in the doorway

export const granny = somebody('market', {
  age: 'grandma',
  build: 'normal',
  stature: 'short',
  skin: 'tan',
  skull: 'round',
  nose: 'round',
  hair: 'bun',
  hairColour: '#EFEDF5',
  top: { kind: 'cardigan', colour: '#B56FC8' },
  bottom: { kind: 'skirt', colour: '#5A4A80' },
  scale: 0.92,
});
export const grannyBody = posed(granny, [30, -66], [30, -66], 'fist');
/** A size too large. */
export const grin = granny.on(
  'face',
  shape('M-50 40Q0 52 50 40Q48 84 0 86Q-48 84 -50 40Z', '#FFFFFF', 5) +
    stroke('M-44 62Q0 72 44 62M-28 46v32M-9 48v36M9 48v36M28 46v32', 3) +
    fill(box(11, 49, 15, 15, 2), '#FFC93C'),
);
export const gums = granny.on(
  'face',
  shape('M-56 34Q0 46 56 34Q56 96 0 98Q-56 96 -56 34Z', '#7A2038', 5) +
    fill('M-52 39Q0 50 52 39L50 52Q0 64 -50 52ZM-30 86Q0 66 30 86Q0 102 -30 86Z', '#FF8FA8'),
);

export const woman = somebody('layers', {
  age: 'woman',
  build: 'slim',
  skin: 'fair',
  skull: 'round',
  hair: 'bob',
  hairColour: '#7D4E33',
  top: { kind: 'pyjamas', colour: '#A5DCF5', second: '#FFFFFF' },
  bottom: { kind: 'pyjamas', colour: '#A5DCF5' },
  scale: 0.86,
});
export const womanBody = posed(woman, [66, -112], [66, -112]);

export const boy = inParts({ who: 'theo', top: { kind: 'school' }, bottom: { kind: 'trousers', colour: '#3F5FA0' }, scale: 0.56 });
export const boyBody = posed(boy, [20, -30], [20, -30], 'fist');

// ---------------------------------------------------------------- the muscleman, most of whom is breakfast

const skin = '#F0B88E';
const shirt = '#4FB0F5';
export const muscleman = inParts({
  who: 'dante',
  build: 'slim',
  skin,
  top: { kind: 'plain', colour: shirt },
  bottom: { kind: 'trousers', colour: '#E0446A' },
  scale: 0.9,
});
export const shoulderY = muscleman.at('armLeft1')[1];
const atShoulders = (art: string) => put(art, { y: shoulderY });

const thinArm = limb('M40 2L128 12L136 -52', skin, 22) + put(hand('fist', { skin, size: 0.9 }), { x: 136, y: -50, turn: 176 });
export const musclemanBody = atShoulders(both(thinArm)) + muscleman.body();
/** The one to the right, as we see it. A crust looks out. */
export const sleeve = atShoulders(
  shape('M92 -44q36 -24 40 14l-20 20Z', '#E8A54E', 4) +
    solid('M44 -18C56 -66 112 -62 118 -8Q126 14 116 34Q80 50 44 26Z', shirt, stroke('M62 6Q86 20 108 0', 4, '#2A6FB8')),
);
export const rolledSleeve = atShoulders(
  put(shape(box(-20, -9, 40, 18, 8), shirt, 5) + shape(box(-20, -23, 40, 16, 8), shirt, 5), { x: 134, y: -14, turn: 6 }),
);
export const chest = atShoulders(
  both(solid('M0 -8L52 -14Q70 -10 68 16Q66 50 44 52H12Q0 52 0 40Z', shirt, stroke('M14 4H40', 6, '#BFE6FF'))),
);
export const tears = muscleman.only(/^extra$/, { face: 'sobbing' });
export const sixPack = atShoulders(
  solid(
    'M-50 50H50L46 132Q0 142 -46 132Z',
    shirt,
    [0, 1, 2].map((i) => both(stroke(box(3, 60 + i * 22, 27, 18, 6), 4, '#1F5A9E'))).join('') +
      fill('M8 122q12 -8 24 0q6 16 -6 18H12Z', '#8A4A2E'),
    4,
  ),
);
export const belly = atShoulders(
  shape('M-46 56H46L44 128Q0 136 -44 128Z', skin, 5) + stroke('M0 108v5', 5) + shape(box(-52, 46, 104, 20, 10), shirt, 5),
);

// ---------------------------------------------------------------- the guard

export const guard = somebody('whistle', {
  age: 'man',
  build: 'big',
  stature: 'short',
  skin: 'olive',
  skull: 'broad',
  nose: 'big',
  eyeShape: 'round',
  hair: 'short',
  hairColour: '#33283A',
  hat: 'police',
  hatColour: '#2F4A9A',
  top: { kind: 'police', colour: '#2F4A9A' },
  scale: 0.74,
});
const paddle = (colour: string) =>
  limb('M0 16V-44', '#FFFFFF', 9) + shape('M0 -100a30 30 0 1 0 .1 0Z', '#FFFFFF') + dot(0, -70, 20, colour);
export const signalling = (colour: string) => {
  const y = guard.at('armLeft1')[1] - 16;
  return (
    guard.body() +
    guard.arm('Left', [-124, y], { hand: 'open', elbow: 'low' }) +
    guard.arm('Right', [124, y], { hand: 'fist', elbow: 'low', holds: paddle(colour) })
  );
};
