/** The false dummy, the real one, the villain, and the guard who met him first. Their feet stand on 0, 0. */
import {
  between,
  bold,
  both,
  box,
  dot,
  effect,
  fill,
  limb,
  type Movement,
  type Person,
  person,
  put,
  rigOf,
  shape,
  solid,
  stranger,
  stroke,
  unlined,
  wash,
} from 'art';
import { oval } from 'art/places/brush';
import * as things from './things';

const posed = {
  arms: [{ to: 'hip' }, { to: 'belly' }],
  hands: ['fist', 'open'],
  legs: [
    [-2, 0],
    [8, -14],
  ],
} satisfies Person['pose'];
/**
 * One beat of 0.24 seconds between two leanings of the body, to either side by the same amount.
 * What is in more goes into both ends and so holds still; being spread last, it would also
 * override face or body.
 */
const tremble = (face: string, by: number, more = {}): Movement => between(0.24, { face, body: -by, ...more }, { face, body: by, ...more });

/**
 * The standing, crouching and coatless figures are all built from her, so a swap between them
 * keeps the same person at the same scale.
 */
const she: Person = {
  ...stranger('late shopper', { age: 'woman' }),
  skin: 'light',
  hair: 'beehive',
  hairColour: '#2E2440',
  top: { kind: 'coat', colour: '#FFC21F' },
  shoes: '#F2303F',
  pose: posed,
  face: 'scared',
  tint: 'none',
  scale: 0.88,
};
/**
 * Fastened to the head bone, so the tag follows each nod.
 */
const tag = { tag: { bone: 'head', x: 88, y: -70, svg: unlined(things.priceTag) } };
const armsUp = {
  arms: [{ to: 'high' }, { to: 'high' }],
  hands: ['open', 'open'],
  legs: [
    [16, -20],
    [16, -20],
  ],
};
/**
 * The level asks for these animations by name, so a key renamed here must be renamed there too. In
 * zhan_fangpi3 the relief is over at 2.4 of its 5 seconds, when she is scared again. In
 * zhan_diumaozi the arm is up at 0.3, the moment at which the level lets the hat go.
 */
export const lady = rigOf(she, {
  scale: she.scale,
  slots: tag,
  names: {
    holdingOn: tremble('scared', 0.5),
    // Relief, until she feels the next one coming.
    zhan_fangpi3: {
      duration: 5,
      steps: [
        { at: 0, face: 'relieved' },
        { at: 1.2, face: 'happy', head: 3 },
        { at: 2.4, face: 'scared', body: -1 },
        { at: 3.7, face: 'scared', body: 1, head: -3 },
        { at: 5, face: 'scared' },
      ],
    },
    zhan_fangpi5: tremble('angry', 1.5, { eyes: 'tight' }),
    zhan_fangpi2: tremble('relieved', 1.5, { whole: 4 }),
    zhan_fangpi4: tremble('laughing', 1, armsUp),
    zhan_diumaozi: {
      duration: 1,
      once: true,
      steps: [
        { at: 0, face: 'smug' },
        { at: 0.3, face: 'smug', arms: [{ to: 'hip' }, { to: 'high' }] },
        { at: 1, face: 'smug' },
      ],
    },
  },
});
/**
 * The pose is replaced as a whole, not merged with hers, so arms, hands and legs are all given
 * anew.
 */
export const crouching = rigOf(
  {
    ...she,
    pose: {
      arms: [{ to: 'cheek' }, { to: 'cheek' }],
      hands: ['fist', 'fist'],
      legs: [
        [84, -130],
        [84, -130],
      ],
      stretch: 0.9,
    },
  },
  { scale: she.scale, slots: tag, names: { animation: tremble('angry', 1, { eyes: 'tight' }) } },
);
/**
 * Only top and face differ. The coat she has lost is a picture of its own, dragged apart from her.
 */
export const coatless = person({ ...she, top: { kind: 'striped', colour: '#19B5B0' }, face: 'shocked' });

// ---------------------------------------------------------------- the real dummy

const wood = '#F7E3D8';
/**
 * Arms are drawn before the dress, so a hand within its outline is covered. The hand of dummy ends
 * at 20, -226, behind a waist that reaches to 24; that of offeringDummy ends at 40, -200, where
 * the dress reaches only to about 32, and shows. What is passed as head is laid over the face.
 */
const dummyOf = (arms: string, head: string) => (
  <>
    {limb('M0 -8V-130', '#C4CCE8', 10) + solid(oval(0, -6, 44, 11), '#C4CCE8', '', 3)}
    {arms}
    {limb('M0 -290V-320', wood, 18)}
    {solid(
      'M-36 -292Q0 -276 36 -292L24 -222L66 -112Q0 -92 -66 -112L-24 -222Z',
      '#FF6F5E',
      [
        [-30, -130],
        [4, -160],
        [36, -128],
        [-10, -196],
        [6, -252],
      ]
        .map(([x, y]) => dot(x, y, 8, '#FFFFFF'))
        .join(''),
    )}
    {solid(oval(0, -354, 36, 46), wood, head)}
    {both(shape(oval(38, -284, 11), wood, 5))}
  </>
);
const akimbo = limb('M-38 -284L-72 -240L-30 -216', wood, 14);
/** It is hiding something behind its back. */
export const dummy =
  bold(things.sunHat, { x: 52, y: -186, turn: 64, scale: 0.85 }) + dummyOf(akimbo + limb('M38 -284L62 -246L20 -226', wood, 14), '');
export const offeringDummy = dummyOf(akimbo + limb('M38 -284L66 -250L40 -200', wood, 14), '');
/**
 * One raised arm is drawn and mirrored, so the two go up alike. The tilt of 13 takes in the stand
 * as well.
 */
export const faintedDummy = bold(
  dummyOf(
    both(limb('M38 -284L70 -320L78 -376', wood, 14)),
    fill('M-40 -400H40V-300H-40Z', '#BCD95A') + both(stroke('M7 -370l16 14m0 -14l-16 14', 5)) + shape(oval(0, -330, 8, 10), '#7A1F33', 4),
  ),
  { turn: -13 },
);

// ---------------------------------------------------------------- the villain

export const glare = both(shape('M14 -12L70 -40Q78 18 44 18T14 -12Z', '#FFF6B0') + dot(34, -2, 10));
/** All that is seen of her once the lights are out. */
export const dazedInTheDark =
  effect('stars', { scale: 2, y: -40 }) +
  both(shape(oval(52, 110, 46, 52), '#FFFFFF') + stroke('M52 110a6 6 0 0 1 12 0a15 15 0 0 1 -30 0a24 24 0 0 1 48 0', 6)) +
  stroke('M-56 206q14 -20 28 0t28 0t28 0t28 0', 10, '#F2545B');
const paperBag = (
  <>
    {solid(
      'M-104 -132L-60 -122L0 -134L62 -122L104 -134L112 104l-28 16l-28 -16l-28 16l-28 -16l-28 16l-28 -16l-28 16l-28 -16Z',
      '#D9A566',
      fill('M78 -140H120V130H84Z', '#B57E44'),
    )}
    {put(glare, { x: -14, y: -14 })}
    {stroke('M-66 52l16 20l17 -20l17 20l17 -20l17 20l16 -20', 8, '#B01E38')}
  </>
);
const torch = put(solid(box(-13, -26, 26, 66, 6), '#8D96B8', '', 3) + solid('M-14 36H14L26 66H-26Z', '#F2303F', '', 3), { turn: 16 });
/**
 * The last two digits of each colour are its opacity: C0 is 192 of 255, about 75 per cent, and 20
 * is 32, about 13, so the light thins out.
 */
export const torchlight = fill('M-18 0H18L30 150Q-40 176 -110 150Z', wash(['#FFF6B0C0', '#FFF6B020']));
/**
 * The level shows idle and walk on two figures of this one rig, so he keeps bag, torch and mallet
 * when they are swapped. The slots hang on bones and move with them, and torch and mallet lie
 * under the hands that grip them.
 */
export const villain = rigOf(
  {
    age: 'man',
    build: 'strong',
    hair: 'bald',
    skin: 'fair',
    top: { kind: 'striped', colour: '#3B3550' },
    bottom: { kind: 'trousers', colour: '#7A3040' },
    pose: { arms: [[16, 0], { to: 'hip', y: 30 }], hands: ['fist', 'fist'], busy: true },
    scale: 0.84,
  },
  {
    scale: 0.84,
    names: {
      idle: between(3, { head: -7 }, { head: 5, stretch: 1.02 }),
      talk: between(0.4, { head: -3 }, { head: 3, stretch: 1.02 }),
      walk: between(0.3, { knees: [0.4, 0] }, { knees: [0, 0.4], lift: 12 }),
    },
    slots: {
      paperBag: { bone: 'head', y: -104, svg: unlined(paperBag) },
      torch: { bone: 'heldLeft', under: 'handLeft', svg: unlined(torch) },
      mallet: { bone: 'heldRight', svg: unlined(bold(things.mallet, { scale: 0.66, turn: -112 })), under: 'handRight' },
    },
  },
);

// ---------------------------------------------------------------- the guard

const guard: Person = {
  ...stranger('night guard', { age: 'grandpa' }),
  build: 'plump',
  beard: 'walrus',
  hat: 'cap',
  hatColour: '#3C5BC0',
  top: { kind: 'shirt', colour: '#7FB0F5' },
  scale: 0.62,
};
/**
 * Sways until the win swaps in guardAwake; both are built from guard and sit on the ground, so he
 * wakes where he sat.
 */
export const guardOut = rigOf(
  { ...guard, face: 'dizzy', pose: { sits: 'ground' } },
  {
    scale: 0.62,
    names: {
      animation: between(2, { head: -8 }, { head: 8 }),
    },
  },
);
export const guardAwake = person({
  ...guard,
  face: 'shocked',
  tint: 'green',
  pose: { sits: 'ground', arms: [{ to: 'high' }, { to: 'mouth' }] },
});
