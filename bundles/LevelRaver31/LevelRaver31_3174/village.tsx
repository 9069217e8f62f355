/** The boy who has nothing but company: a grandmother with a fever, a hen, and a goat that lives in the wall. */
import {
  animalRig,
  both,
  colours,
  figure,
  fill,
  inked,
  limb,
  type Person,
  puppet,
  put,
  rigOf,
  shadow,
  shape,
  solid,
  stroke,
  thing,
} from 'art';
import { sickle } from './gifts';
import { faceOf, isLeftArm, isLook, isTrunk, only, speaking } from './parts';

/** What he pulled out of the field by hand. */
const sheaf = (
  <g transform="rotate(14)">
    {[-26, -14, -2, 10, 22].map((x, i) => (
      <>
        {limb(`M${x * 0.2} 30Q${x * 0.4} -20 ${x * 1.5} -66`, '#D9B24A', 12)}
        {[0, 1, 2].map((k) => (
          <ellipse cx={x * 1.5 + x * 0.1 * k} cy={-72 - k * 15} rx="10" ry="11" {...inked(i % 2 ? '#F5D05C' : '#EDBE45', 4)} />
        ))}
      </>
    ))}
    {limb('M-12 4H12', colours.red, 14)}
  </g>
);

const boy: Person = {
  age: 'boy',
  skin: 'tan',
  hair: 'messy',
  hairColour: '#3B2A33',
  eyes: 'side',
  brows: 'sad',
  mouth: 'wobble',
  scale: 0.9,
  top: { kind: 'undershirt', colour: '#F6E9CF' },
  bottom: { kind: 'shorts', colour: '#6E8FB8' },
  shoes: 'bare',
  holds: sheaf,
  pose: {
    arms: [
      [18, -12],
      [34, 120],
    ],
    hands: ['mitten', 'fist'],
    legs: [
      [5, 0],
      [5, 0],
    ],
    turn: 0.8,
    head: 4,
  },
};
const patch = (
  <g transform="rotate(-8)">
    <path d="M-13 -12H13V12H-13Z" fill="#E58A6A" stroke-width="4" />
    <path d="M-18 -5h9M-18 5h9M9 -5h9M9 5h9" stroke-width="3.5" fill="none" />
  </g>
);
const plaster = (
  <g transform="rotate(-24)">
    <path d="M-18 -7H18V7H-18Z" fill="#FFE7C2" stroke-width="4" />
    <path d="M-4 -3v6M4 -3v6" stroke-width="3" fill="none" />
  </g>
);
const worn = [
  { name: 'patch', bone: 'torso', x: -18, y: -26, under: 'skull', svg: patch },
  { name: 'plaster', bone: 'face', x: 56, y: 30, svg: plaster },
];
export const body = figure(boy, { worn, only: (slot) => !isLook(slot) && !isLeftArm(slot) });
export const face = faceOf(boy);
export const mouth = speaking(boy);
export const emptyArm = figure(boy, { only: isLeftArm });
export const armWithSickle =
  figure(boy, { only: (slot) => isLeftArm(slot) && !slot.startsWith('hand') }) +
  put(sickle, { flip: true, scale: 0.8, x: -62, y: -74 }) +
  figure(boy, { only: (slot) => slot === 'handLeft' });

// ---------------------------------------------------------------- his grandmother

const granny: Person = {
  age: 'grandma',
  hat: 'headscarf',
  hatColour: '#9A86C8',
  face: 'scared',
  eyes: 'tired',
  scale: 0.76,
  top: { kind: 'cardigan', colour: '#B56F84' },
  pose: { arms: [{ to: 'chest' }, { to: 'chest' }], hands: ['fist', 'fist'], turn: 0, head: 3 },
};
const inBed = (who: Person) => only(rigOf(who, { names: { animation: 'idle' }, scale: who.scale }), isTrunk);
export const sickGranny = inBed(granny);
export const warmGranny = inBed({
  ...granny,
  face: 'relieved',
  eyes: 'happy',
  mouth: 'smile',
  holds: thing('coffee', { size: 72, y: -8 }),
});

/** It thinks of the hen's future. */
export const hen = animalRig('chicken', { face: 'smug', names: { animation: 'idle' }, scale: 0.5 });

export const bed = (
  <>
    {shadow(150, 0, 6)}
    {both(limb('M118 -170V0', '#A5734C', 22))}
    {solid('M-118 -60V-186Q0 -232 118 -186V-60Z', '#C08A5C', stroke('M-60 -206V-60M0 -214V-60M60 -206V-60', 4, '#8F6040'))}
    {solid('M-84 -84C-96 -150 -60 -160 0 -156S96 -150 84 -84Z', '#F3E6D2')}
  </>
);
const patches = [
  { x: -70, y: -52, colour: '#E8B56A', turn: -8 },
  { x: 4, y: -34, colour: '#7FA6C8', turn: 6 },
  { x: 74, y: -58, colour: '#E58A6A', turn: 10 },
];
export const quilt = solid(
  'M-126 0C-138 -56 -116 -96 -70 -100C-30 -88 30 -88 70 -100C116 -96 138 -56 126 0Q96 12 64 2Q32 14 0 4Q-32 14 -64 2Q-96 12 -126 0Z',
  '#B99AD8',
  patches
    .map(({ x, y, colour, turn }) => (
      <g transform={`translate(${x} ${y}) rotate(${turn})`}>
        {shape('M-24 -20H24V20H-24Z', colour, 4)}
        <path d="M-30 -10h12M-30 6h12M18 -10h12M18 6h12" {...inked('none', 3.5)} />
      </g>
    ))
    .join(''),
  12,
);

const wave = 'M0 -26Q14 0 0 26M18 -16Q28 0 18 16';
/** On the right side of somebody who trembles. */
export const trembling = puppet({
  parts: { waves: { art: stroke(wave, 13) + stroke(wave, 6, '#BFE6FF') } },
  animations: { animation: { duration: 0.24, parts: { waves: { x: [-3, 4, -3], turn: [-3, 3, -3] } } } },
});

// ---------------------------------------------------------------- the goat

const straw = [
  [-6, 26],
  [0, 34],
  [8, 24],
]
  .map(([bend, long]) => {
    const d = `M14 26Q${30 + bend} ${22 + bend} ${14 + long} ${32 + bend * 2}`;
    return stroke(d, 9) + stroke(d, 4, '#F5CF6A');
  })
  .join('');

const wholeGoat = animalRig('goat', {
  pose: 'sit',
  face: 'smug',
  names: { animation: 'eat' },
  slots: { straw: { bone: 'head', svg: straw } },
  scale: 0.8,
});
/** Whatever the wall is made of, it eats it. */
export const goatHead = only(wholeGoat, (slot) => /^(head|mouth|eyes|straw)$/.test(slot));

/** Where it has come through: the straw stands up along the slope. */
const tuft = (colour: string, tips: number[]) =>
  fill(`M-78 26L${tips.map((tip, i) => `${i * 19 - 74} ${-tip}L${i * 19 - 66} 4`).join('L')}L78 26Q0 44 -78 26Z`, colour);
export const tornStraw = (
  <g transform="rotate(-41)">
    {tuft('#B9803F', [16, 30, 22, 38, 26, 34, 20, 14])}
    {put(tuft('#E3AA58', [8, 20, 30, 18, 28, 16, 24, 8]), { x: 4, y: 10 })}
  </g>
);

// ---------------------------------------------------------------- supper

export const stool = (
  <>
    {shadow(84)}
    {both(limb('M50 -70L58 -6', '#9A6A48', 16))}
    {solid('M-68 -90H68Q76 -90 76 -82V-72Q76 -64 68 -64H-68Q-76 -64 -76 -72V-82Q-76 -90 -68 -90Z', '#C08A5C')}
  </>
);
/** One pea. */
export const supper = (
  <>
    {solid('M-48 -44H48Q46 -2 20 0H-20Q-46 -2 -48 -44Z', '#DCE6F2', stroke('M-40 -24Q0 -14 40 -24', 5, '#7FA6D8'))}
    <ellipse cy="-44" rx="48" ry="12" {...inked('#B5A89A')} />
    <circle cx="12" cy="-42" r="7" {...inked('#8FCF5A', 4)} />
  </>
);
export { boy as villageBoy, granny };
