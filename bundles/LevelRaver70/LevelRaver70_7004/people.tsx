/** The same people, before and after. */
import { both, colours, figure, limb, type Person, shade, solid, stroke, thing, type Worn } from 'art';

const trunk = (slot: string) => !/^(leg|foot|pelvis|skirt|coat)/.test(slot);

interface Seat {
  cloth?: string;
  shoes?: string;
  skirt?: boolean;
  skin?: string;
  worn?: Worn[];
}

/** Somebody on the edge of a bed, seen from the front: the seat lies at y 0, the feet at y 112. */
function sitter(who: Person, { cloth = '#7C86A8', shoes = '#7A5A8C', skirt = false, skin = '#FFD9BC', worn = [] }: Seat) {
  const shin = both(
    <>
      {limb(skirt ? 'M26 40V92' : 'M30 26L28 92', skirt ? skin : cloth, skirt ? 34 : 44)}
      {solid('M6 108C0 84 14 82 30 82S60 84 54 108Q54 114 46 114H14Q6 114 6 108Z', shoes)}
    </>,
  );
  const crease = stroke('M44 20Q52 12 54 2', 4, shade(cloth, 0.4));
  const lap = skirt
    ? solid('M-62 -28C-84 0 -84 30 -80 56Q-40 70 0 58Q40 70 80 56C84 30 84 0 62 -28Z', cloth)
    : both(solid('M2 -18C2 -34 60 -36 64 -10C66 22 56 42 30 42S0 22 2 -18Z', cloth, crease));
  return (
    <>
      {shin}
      <g transform="translate(0 86)">{figure(who, { only: trunk, worn })}</g>
      {lap}
    </>
  );
}

/** Sewn onto a jumper. */
const patch = (name: string, x: number, y: number, colour: string, turn: number): Worn => ({
  name,
  bone: 'torso',
  x,
  y,
  under: 'skull',
  svg: (
    <g transform={`rotate(${turn})`}>
      <path d="M-15 -14H15V14H-15Z" fill={colour} stroke-width="4" />
      <path d="M-20 -6h10M-20 6h10M10 -6h10M10 6h10" stroke-width="3.5" fill="none" />
    </g>
  ),
});

const badge: Worn = {
  name: 'badge',
  bone: 'torso',
  x: 30,
  y: -96,
  under: 'skull',
  svg: (
    <>
      <path d="M-15 -13H15V13H-15Z" fill="#FFFFFF" stroke-width="4" />
      <path d="M0 -8V8M-8 0H8" stroke="#F2545B" stroke-width="6" fill="none" />
    </>
  ),
};

const freezing = { face: 'scared', eyes: 'sad', scale: 0.92 } as const;
const hugsHimself = {
  arms: [
    { to: 'elbow', y: 4 },
    { to: 'elbow', y: -12 },
  ],
  hands: ['fist', 'fist'],
  turn: 0,
} satisfies Person['pose'];

export const coldGrandpa = sitter(
  {
    age: 'grandpa',
    beard: 'goatee',
    nose: 'long',
    ...freezing,
    hat: 'beanie',
    hatColour: '#7C8A6A',
    top: { kind: 'hoodie', colour: '#C2A062', second: '#E9D9B0' },
    pose: { ...hugsHimself, head: 7 },
  },
  { worn: [patch('left', -34, -26, '#B98A70', -8), patch('right', 30, -22, '#7FA6A0', 10)] },
);

export const coldGrandma = sitter(
  {
    age: 'grandma',
    ...freezing,
    hat: 'headscarf',
    hatColour: '#A0768C',
    top: { kind: 'cardigan', colour: '#B56F84', second: '#D9CDBB' },
    pose: { ...hugsHimself, head: -7 },
  },
  { skirt: true, cloth: '#8F7BA8', worn: [patch('right', 34, -30, '#C98F78', 8)] },
);

/** He should care. */
export const carer = figure(
  {
    age: 'man',
    build: 'big',
    hair: 'mohawk',
    hairColour: '#4A3A50',
    beard: 'stubble',
    face: 'smug',
    scale: 0.78,
    flip: true,
    top: { kind: 'plain', colour: '#7FC4B4' },
    bottom: { kind: 'trousers', colour: '#5E9C90' },
    holds: thing('drumstick', { size: 124, turn: -40, x: 2, y: -42 }),
    pose: {
      arms: [{ to: 'belly', x: 10 }, [20, 146]],
      hands: ['fist', 'fist'],
      legs: [
        [6, 0],
        [6, 0],
      ],
      turn: 0.5,
    },
  },
  { worn: [badge] },
);

export const coolGrandpa = figure({
  age: 'grandpa',
  beard: 'goatee',
  nose: 'long',
  face: 'laughing',
  glasses: 'sun',
  eyes: 'open',
  hat: 'cap',
  top: { kind: 'hoodie', colour: '#4C9BE8' },
  bottom: { kind: 'trousers', colour: '#4D5C8C' },
  shoes: '#FFFFFF',
  scale: 0.96,
  pose: {
    arms: [{ to: 'chest' }, { to: 'hip' }],
    hands: ['fist', 'fist'],
    legs: [
      [8, 0],
      [8, 0],
    ],
    body: -3,
    head: 8,
  },
});

export const coolGrandma = figure({
  age: 'grandma',
  face: 'laughing',
  top: { kind: 'dress', colour: colours.red },
  shoes: colours.red,
  scale: 0.96,
  pose: {
    arms: [{ to: 'hip' }, { to: 'chest', x: 12 }],
    hands: ['fist', 'mitten'],
    legs: [
      [6, 0],
      [6, 0],
    ],
    body: 3,
    head: -8,
  },
});

export const nurse = figure({
  age: 'woman',
  hair: 'bob',
  hairColour: '#6B4630',
  hat: 'nurse',
  face: 'relieved',
  top: { kind: 'nurse' },
  pose: { arms: [{ to: 'cheek' }, { to: 'cheek' }], hands: ['mitten', 'mitten'], head: -6, turn: -0.5 },
  scale: 0.78,
});

export const grandson = figure({
  age: 'boy',
  hair: 'spiky',
  hairColour: '#3B2A33',
  face: 'laughing',
  top: { kind: 'striped', colour: '#FFFFFF', second: colours.green },
  pose: 'cheer',
  scale: 0.66,
});

export const granddaughter = figure({
  age: 'girl',
  hairColour: '#D9822B',
  face: 'happy',
  mouth: 'laugh',
  top: { kind: 'dress', colour: colours.violet },
  pose: 'cheer',
  scale: 0.66,
});
