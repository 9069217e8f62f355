/** The claimants, the children and the chief. */
import {
  box,
  dot,
  effect,
  fill,
  inside,
  limb,
  type Person,
  person,
  puff,
  put,
  type RigOptions,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { inParts } from 'art/people/parts';
import { oval } from 'art/places/brush';
import { baton } from './station';

/**
 * Shared by the rigs of mother, grandpa and father. The children and both chiefs pass a shorter
 * map without angry, so that animation can't be asked of them.
 */
const names: RigOptions['names'] = { idle: 'idle', talk: 'talk', angry: 'angry' };

/**
 * Looks without a face or pose. The rig, the card portrait and the prisoner's head spread this
 * same record and add their own face or crop after it, so a change of hair here shows in all three
 * places.
 */
const mum: Person = { who: 'dora', hair: 'flick', hairColour: '#A4532F', top: { kind: 'jacket', colour: '#F2608A' } };
const grandad: Person = { who: 'ernie', hat: 'cap', hatColour: '#8A7A52' };
const housewife: Person = { who: 'kim', stature: 'middle', hair: 'chignon', marks: [], top: { kind: 'coat', colour: '#7A5FD8' } };
const boss: Person = { who: 'dante', glasses: 'square', top: { kind: 'suit', colour: '#3B4260', second: '#FFD34E' } };
/**
 * The position in this list is the child's identity: waits and duties are matched to it by index,
 * and index 3 is also the face on the watch. The last entry borrows lily but replaces her hair,
 * skin, marks and clothes.
 */
const children: Person[] = [
  { who: 'lily' },
  { who: 'nia' },
  { who: 'bo' },
  { who: 'lily', hair: 'bob', hairColour: '#4F3430', skin: 'olive', marks: [], top: { kind: 'dress', colour: '#FFC93C' } },
];

/** It was put on with a felt pen, and it is a warm day. */
const runningMole = unlined(stroke('M50 32v30M60 32v16', 7, '#3B3F9A') + dot(54, 30, 12, '#3B3F9A') + dot(50, 66, 6, '#3B3F9A'));
/**
 * Drawn twice in the game: as the smear slot of the mother's rig and again over her head behind
 * bars.
 */
const smearedMole = unlined(stroke('M52 28L28 44L62 52L34 68L58 78', 12, '#3B3F9A') + dot(54, 28, 15, '#3B3F9A'));
/**
 * It is joined to the mole in one slot, so hiding that slot takes the pen away as well.
 */
const penBehindEar = put(limb('M0 -30V26', '#4A55C8', 14) + limb('M0 -34V-18', '#2E2A55', 14), { x: 92, y: -14, turn: 24 });
const onFace = (svg: string) => ({ bone: 'face', svg });
/**
 * Both slots cover the same spot on the face, so one of them has to be left out. The scene starts
 * without smear.
 */
export const mother = rigOf(
  { ...mum, face: 'smug', extra: 'none' },
  { names, slots: { mole: onFace(runningMole + penBehindEar), smear: onFace(smearedMole) } },
);

/**
 * Drawn around its own origin because it is placed three ways: worn, slipped sideways at 0.8, and
 * as an exhibit at 0.7.
 */
const cotton =
  solid(puff(0, 62, 74, 50, 11), '#FFFFFF', stroke('M-34 52q14 12 26 0M8 70q14 12 26 0', 4, '#C9C3D9')) +
  shape(puff(0, 26, 50, 12, 6), '#FFFFFF', 5);
/** It hangs by a rubber band. */
export const grandpa = rigOf(
  { ...grandad, face: 'smug', extra: 'none' },
  {
    names,
    slots: {
      cotton: onFace(stroke('M-92 -6Q-80 30 -60 50M92 -6Q80 30 60 50', 4, '#E0742F') + put(cotton, { turn: 7 })),
      slipped: onFace(stroke('M92 -6L104 60', 4, '#E0742F') + put(cotton, { x: 70, y: 60, turn: 70, scale: 0.8 })),
    },
  },
);

/**
 * Strap, case and dial are stacked in that order and the face goes on last, otherwise the dial
 * would cover it.
 */
const watch = (face: string) =>
  solid(box(-62, -190, 124, 380, 40), '#FF8FB1') + solid(oval(0, 0, 150), '#F2608A') + shape(oval(0, 0, 124), '#FFF3DC') + face;
/**
 * The little watch is tied to the right hand's bone and measured from there. It repeats the
 * colours of the large watch instead of sharing them, so a new colour must be set in both.
 */
export const father = rigOf(
  { ...boss, extra: 'none', pose: { arms: [{ to: 'hip' }, { to: 'chest', x: 20 }], hands: ['fist', 'fist'] } },
  {
    names,
    slots: {
      watch: {
        bone: 'handRight',
        svg: shape(box(-32, -20, 64, 26, 8), '#FF8FB1') + shape(oval(0, -7, 24), '#F2608A') + shape(oval(0, -7, 13), '#FFF3DC', 3),
      },
    },
  },
);
/**
 * The head is clipped to an oval of 121 inside the dial of 124, which leaves the dial's rim in
 * view.
 */
export const watchFace = watch(inside(oval(0, 0, 121), person({ ...children[3], crop: 'head', face: 'laughing', scale: 0.9, y: 10 })));

/**
 * She is drawn in separate pieces, so the scene can swap an arm or the head while the rest stays
 * put.
 */
const her = inParts(housewife);
const fringe = solid(
  'M-84 -30Q-96 -108 0 -108T84 -30L60 -44L42 -30L20 -44L0 -30L-20 -44L-42 -30L-60 -44Z',
  '#E0742F',
  stroke('M-40 -88l-8 30M0 -92v32M40 -88l8 30', 4, '#A4532F'),
);
/**
 * The scar lies between y -78 and -52, inside the area the fringe covers (from -108 down to
 * between -44 and -30), so it shows once the fringe is hidden.
 */
const worn = [{ name: 'scar', bone: 'face', svg: stroke('M-34 -58L30 -72M-20 -70l4 18M-2 -74l4 18M16 -78l4 18', 5, '#A8705A') }];
const knife = (turn: number) => put(thing('kitchenKnife', { size: 150, x: 38, y: 42 }), { turn, x: 140, y: -330 });
/**
 * The pieces share one origin and fit together when stacked without offsets. The right arm belongs
 * to the body because it has one position; the left has two drawings to choose from. The knives
 * are mirrored, which brings x 140 to -140, close to the raised fist at -136.
 */
export const kidnapper = {
  body: her.body() + her.arm('Right', [96, -150]),
  sweet: her.head({ face: 'happy' }, { worn }),
  fierce: her.head({ face: 'evil' }, { worn }),
  fringe: her.on('face', fringe),
  emptyHand: her.arm('Left', [-96, -150]),
  raisedArm: her.arm('Left', [-136, -310], { hand: 'fist', elbow: 'low' }),
  knifeLow: put(knife(-60), { flip: true }),
  knifeHigh: put(knife(-128), { flip: true }),
  zapped:
    her.only(/^(skull|hair|mouth|nose|eyes|brows|extra)$/, { face: 'dizzy', hair: 'wild' }) +
    [-1, 1].map((side) => effect('lightning', { x: side * 130, y: -280, scale: 0.7, flip: side < 0 })).join(''),
};

/**
 * Index 3 laughs and the others look suspicious.
 */
export const child = (i: number) =>
  rigOf({ ...children[i], face: i === 3 ? 'laughing' : 'suspicious', turn: -0.6 }, { names: { idle: 'idle', talk: 'talk' }, scale: 0.76 });
const label = put(thing('label', { size: 76 }), { x: 6, y: -108, turn: -46 });
const waits: Person[] = [
  { pose: 'chair', face: 'thinking' },
  { pose: 'ground', face: 'happy' },
  { pose: 'chair', face: 'sleepy' },
  { pose: 'ground', face: 'cheeky' },
];
/** Lost property has a label, and so has her teddy: nobody has brought it as a present. */
export const teddy = thing('teddy', { size: 110 }) + put(thing('label', { size: 52 }), { x: 4, y: 24, turn: -46 });
/**
 * The waiting pose is spread after the child and so wins over it. The label is added before the
 * scaling and shrinks along: 76 becomes about 35.
 */
export const waitingChild = (i: number) => put(person({ ...children[i], ...waits[i], extra: 'none' }) + label, { scale: 0.46 });

/** The next day they are on duty. */
const duties: Person[] = [
  { pose: { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'open'] }, face: 'laughing' },
  { pose: 'crossed', face: 'smug' },
  { pose: { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'fist'] }, face: 'laughing', holds: put(baton, { turn: -20, y: -34 }) },
];
/**
 * There are three duties for four children, so the child at index 3 gets no police hat here.
 */
export const deputies = duties.map((duty, i) => person({ ...children[i], ...duty, hat: 'police', scale: 0.86 }));

const chief: Person = { who: 'hugo', stature: 'tall', beard: 'walrus', hat: 'police', top: { kind: 'police' } };
export const sternChief = rigOf({ ...chief, face: 'angry', pose: 'hips' }, { names: { idle: 'idle', talk: 'talk' }, scale: 0.94 });
/**
 * Same base and scale as the stern chief, so one can replace the other on the same spot without a
 * jump in size.
 */
export const gladChief = rigOf(
  { ...chief, face: 'laughing', pose: { arms: [{ to: 'hip' }, { to: 'chest', x: 60 }], hands: ['fist', 'thumb'] } },
  { names: { idle: 'idle', talk: 'talk' }, scale: 0.94 },
);

/**
 * The outline comes last, to cover the edge where the picture is clipped.
 */
const framed = (frame: string, art: string) => fill(frame, '#CFE6FA') + inside(frame, art) + stroke(frame, 5);

/** The photos on the four cards. */
export const portraits = [{ ...mum, marks: ['mole'] } as Person, grandad, housewife, boss].map((who) =>
  framed(box(-90, -110, 180, 220, 10), person({ ...who, crop: 'bust', scale: 0.62, y: 112 })),
);

/** Three heads that have lost their disguise, behind bars. */
const caught: Person[] = [
  { ...mum, face: 'sobbing' },
  { ...grandad, face: 'crying' },
  { ...housewife, hair: 'wild', face: 'dizzy' },
];
/**
 * The smear is added inside the scaling and shrinks with the head. The bars and the hands on them
 * are outside it and keep one size, though the third head is smaller (0.48 against 0.62).
 */
export const prisoners = caught.map(
  (who, i) =>
    put(person({ ...who, crop: 'head' }) + (i === 0 ? smearedMole : ''), { scale: i === 2 ? 0.48 : 0.62 }) +
    [-44, 44].map((x) => limb(`M${x} -84V82`, '#B9C3D9', 17) + shape(box(x - 14, 40, 28, 28, 11), '#F2B48C', 4)).join(''),
);

/** What they were disguised with, labelled for whoever misses it. */
export const exhibits = [
  put(thing('lipstick', { size: 90 }), { turn: 12 }),
  put(cotton, { scale: 0.7, y: -40 }),
  put(fringe, { scale: 0.62, y: 42 }),
  thing('kitchenKnife', { size: 110 }),
].map((art) => art + put(thing('label', { size: 44 }), { x: 30, y: 30, turn: -46 }));
