/** Fourteen children, muddy on the heap and clean everywhere else. Each sits on 0, 0. */
import { bold, figure, type Person, put } from 'art';

type Worn = NonNullable<NonNullable<Parameters<typeof figure>[1]>['worn']>[number];

const mud = ['#8A5A34', '#7A4C30', '#6E7B3A', '#8F6238'];

/** A splash of mud with two drops beside it. */
const splat = (x: number, y: number, scale: number, turn: number, colour: string) =>
  put(
    <g stroke="none" fill={colour}>
      <path d="M-24 -4C-30 -22 -10 -30 0 -22C12 -34 34 -20 26 -4C38 4 26 22 12 16C8 34 -10 34 -12 16C-26 22 -34 6 -24 -4Z" />
      <circle cx="34" cy="-22" r="6" />
      <circle cx="-32" cy="20" r="5" />
    </g>,
    { x, y, scale, turn },
  );

/** Every child is dirty in its own way. */
function dirt(i: number): Worn[] {
  const colour = mud[i % 4];
  const side = i % 2 ? 1 : -1;
  const face = [
    splat(side * 50, -50, 1.3, i * 40, colour),
    splat(-side * 54, 42, 0.95, i * 70, colour),
    splat(side * 62, 48, 0.5, i * 20, colour),
    i % 3 === 0 ? splat(-side * 44, -76, 0.7, i * 30, colour) : '',
  ];
  return [
    { name: 'dirt.head', bone: 'head', y: -92, under: 'mouth', svg: face.join('') },
    { name: 'dirt.body', bone: 'torso', under: 'skull', svg: splat(side * 14, -26, 0.8, i * 50, colour) },
  ];
}

const up: Person['pose'] = {
  arms: [
    [130, 20],
    [130, 20],
  ],
  hands: ['open', 'open'],
  legs: [
    [74, 14],
    [74, 14],
  ],
};

interface Child {
  /** Its place on the heap, and how it leans there. */
  at: [x: number, y: number, turn: number];
  looks?: Partial<Person>;
  muddy: Person['face'];
  clean: Person['face'];
  /** Throws up its arms. */
  cheers?: 'muddy' | 'clean' | 'always';
}

const brown = '#5A3527';
const red = '#C9772F';

/** From the first one that is taken, at the very top, to the last. */
// biome-ignore format: one child a line
const children: Child[] = [
  { at: [392, 598, 4], muddy: 'laughing', clean: 'laughing', cheers: 'always' },
  { at: [342, 670, -10], looks: { hair: 'spiky', hairColour: brown }, muddy: 'cheeky', clean: 'relieved' },
  { at: [440, 676, 10], muddy: 'sobbing', clean: 'happy' },
  { at: [322, 746, 6], looks: { hair: 'curly', hairColour: red }, muddy: 'shocked', clean: 'happy', cheers: 'clean' },
  { at: [428, 750, -6], looks: { hair: 'pigtails', hairColour: brown }, muddy: 'happy', clean: 'love', cheers: 'clean' },
  { at: [290, 820, -8], muddy: 'angry', clean: 'relieved', cheers: 'clean' },
  { at: [376, 822, 3], muddy: 'disgusted', clean: 'dizzy' },
  { at: [464, 806, 12], muddy: 'relieved', clean: 'laughing', cheers: 'always' },
  { at: [304, 894, 6], looks: { hair: 'curly', hairColour: brown }, muddy: 'laughing', clean: 'relieved' },
  { at: [400, 896, -4], muddy: 'suspicious', clean: 'happy' },
  { at: [508, 904, 8], looks: { hair: 'spiky', hairColour: red }, muddy: 'evil', clean: 'cheeky', cheers: 'clean' },
  { at: [270, 968, -5], muddy: 'crying', clean: 'laughing' },
  { at: [364, 966, 0], looks: { hair: 'bald' }, muddy: 'sleepy', clean: 'happy' },
  { at: [510, 970, 5], looks: { hair: 'pigtails', hairColour: red }, muddy: 'cheeky', clean: 'cheeky' },
];

const cloth = ['#A8D4FF', '#FFC2D4', '#FFE08A', '#B9E8C4', '#D9C4FF'];

const draw = (i: number, scale: number, own: Partial<Person>, parts?: Parameters<typeof figure>[1]) =>
  bold(
    figure(
      {
        age: 'baby',
        top: { kind: 'pyjamas', colour: cloth[i % 5] },
        shoes: 'bare',
        pose: 'floor',
        scale: scale / 0.7,
        ...children[i].looks,
        ...own,
      },
      parts,
    ),
    0.7,
  );

const isBody = (slot: string) => /^(leg|foot|pelvis|coat|skirt|arm|hand|torso|thigh|dirt.body)/.test(slot);

/** On the heap: where each one sits, its body and its head. */
export const heap = children.map(({ at: [x, y, turn], muddy, cheers }, i) => {
  const looks: Partial<Person> = { skin: '#F3CBA6', face: muddy, ...(cheers && cheers !== 'clean' && { pose: up }) };
  const part = (only: (slot: string) => boolean) => put(draw(i, 0.56, looks, { worn: dirt(i), only }), { turn });
  return { x, y, body: part(isBody), head: part((slot) => !isBody(slot)) };
});

/** As their mother has not seen them for a long time. */
export const clean = children.map(({ clean: face, cheers }, i) =>
  draw(i, 0.5, { face, ...(cheers && cheers !== 'muddy' && { pose: up }) }),
);

/** What comes off first; it fits every clean child. */
export const grime = draw(1, 0.5, {}, { worn: dirt(0), only: (slot) => slot.startsWith('dirt') });
