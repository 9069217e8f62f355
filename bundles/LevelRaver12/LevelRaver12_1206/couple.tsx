/** The couple, who move under the same names. */
import { bold, box, dot, effect, fill, type Person, type Pose, puff, put, rigOf, shape, solid, unlined, varying } from 'art';
import type { Extra } from 'art/rig/tailor';
import { jingyan, openMouth, qingcheng } from '../cast';
import { notebook } from '../cast/props';
import { gas } from './funfair';
import * as things from './scapegoats';

/**
 * Shared by all three rigs, so he does not change size when he kneels.
 */
const scale = 0.84;
/**
 * The extras are spread last and win over bone and svg. With y and under, a slot is shifted from
 * its bone and laid beneath another part, as the handbag is under her left hand.
 */
export const on = (bone: string, art: string, more: Partial<Extra> = {}): Extra => ({ bone, svg: unlined(art), ...more });
type Arms = NonNullable<Pose['arms']>;
/**
 * The same arm for both sides, so both([30, 10]) is [[30, 10], [30, 10]]. It is one object used
 * twice and must not be changed in place.
 */
const both = (arm: Arms[0]): Arms => [arm, arm];

// ---------------------------------------------------------------- she

const bagArm: Arms[0] = [26, -8];
/**
 * Her pose between scenes. The idle steps pick its second arm by index, so the arm on the belly
 * has to stay second, and arms must not be left out.
 */
const clutching: Pose = {
  arms: [bagArm, { to: 'belly', x: -6 }],
  hands: ['fist', 'open'],
  legs: [
    [-3, 6],
    [-3, 6],
  ],
  turn: 0.5,
};
/**
 * Without the begging face and the gritted teeth, which are added for the rig only: openMouth
 * takes this plain version for the mouth she speaks with.
 */
const her: Person = { ...qingcheng.date, pose: clutching };
/**
 * For the two scenes in which she holds the cause out to him, the shoe and the skunk. The first
 * arm keeps the bag, and the skunk sits on the other hand.
 */
const offering: Pose = { arms: [bagArm, { to: 'aside', x: -10, y: -130 }], body: 5 };
/**
 * Base for fangpi4 and fangpi. The latter puts its own arms after the spread and keeps the lean of
 * 11, the shift of -14 and the head at -8.
 */
const lettingGo: Pose = { arms: [[50, 20], { to: 'mouth', x: 14 }], body: 11, x: -14, head: -8 };

/**
 * Each animation that couple() plays must exist here and in beau under the same name, though the
 * two may move quite differently. Her durations matter beyond the picture, as couple() answers
 * with them: lengthen fangpi4 from 1.2 and the question mark returns later, while the ice cream
 * scene with its 0.5 and 0.7 would end too soon. rumbles, floats, moved and accepts are hers
 * alone.
 */
export const heroine = rigOf(
  { ...her, face: 'begging', mouth: 'grit' },
  {
    scale,
    names: {
      idle: {
        duration: 2.4,
        steps: [
          { at: 0 },
          { at: 0.9, stretch: 1.02 },
          // The handbag swings, so that it is seen.
          { at: 1.3, eyes: 'tight', body: 4, stretch: 0.96, arms: [[44, 16], clutching.arms![1]] },
          { at: 1.4, body: -3 },
          { at: 1.5, body: 4, arms: clutching.arms },
          { at: 1.7, eyes: '' },
          { at: 2.4 },
        ],
      },
      rumbles: varying(0.2, { arms: both({ to: 'belly', x: 40, y: 30 }), x: -3 }, { x: 3 }, 'scared'),
      fangpi4: varying(1.2, lettingGo, { lift: 24, body: 14 }, 'relieved'),
      fangpi: varying(1, { ...lettingGo, arms: [[50, 20], { to: 'high' }], hands: ['fist', 'point'] }, { lift: 40 }, 'relieved'),
      fangpi2: varying(0.5, offering, { body: 7 }, 'smug'),
      fangpi3: varying(0.2, { arms: [{ to: 'belly' }, { to: 'chest', x: 30 }], stretch: 0.94 }, { stretch: 0.88 }, 'sick'),
      blast: varying(0.3, { arms: both({ to: 'cheek', x: 20, y: -22, slack: 1.36 }), lift: 90 }, { lift: 104 }, 'shocked'),
      sniffs: varying(0.5, offering, { body: 7 }, 'smug'),
      penhuo: varying(0.5, { body: -9, head: -8 }, {}, 'shocked'),
      eats: varying(1, {}, { head: 4 }, 'smug'),
      qinwen: varying(
        1.2,
        {
          arms: [bagArm, [20, -10]],
          mouth: 'kiss',
          whole: 1.5,
          head: 7,
          turn: 1,
          legs: [
            [40, -70],
            [0, 0],
          ],
        },
        { whole: 2 },
        'relieved',
      ),
      floats: varying(
        1,
        {
          arms: both({ to: 'high' }),
          hands: ['open', 'open'],
          legs: [
            [10, 0],
            [10, 0],
          ],
          whole: -74,
          x: 250,
        },
        { whole: -80 },
        'relieved',
      ),
      moved: varying(1.2, { arms: both({ to: 'cheek', x: 20, y: -22, slack: 1.36 }) }, { head: 5 }, 'begging'),
      accepts: varying(
        0.6,
        {
          arms: both({ to: 'aside', y: -20 }),
          hands: ['open', 'open'],
          lift: 30,
          legs: [
            [24, -50],
            [4, 0],
          ],
        },
        { lift: 56 },
        'love',
      ),
    },
    slots: {
      zui: openMouth(her),
      womanBao: on('heldLeft', things.handbag, { y: 48, under: 'handLeft' }),
      'r-mqc-chouyou': on('heldRight', put(things.skunk, { flip: true, scale: 1.15 }), { x: -10, y: -46 }),
      potato: on('heldRight', things.potato, { y: -20 }),
    },
  },
);
/**
 * Her slots without the handbag. The skunk and the potato are shown for a scene and taken away
 * again, while the bag is part of her until it is blamed.
 */
export const herProps = ['zui', 'r-mqc-chouyou', 'potato'];
/** What keeps her up. */
export const jet = [
  [0, -250, 96],
  [14, -140, 70],
  [0, -60, 52],
  [-10, 0, 80],
]
  .map(([x, y, r]) => solid(puff(x, y, r * 1.2, r * 0.7, 9), gas))
  .reverse()
  .join('');

// ---------------------------------------------------------------- he

const him: Person = {
  ...jingyan.suitor,
  pose: {
    arms: [
      [14, -8],
      [12, -8],
    ],
    hands: ['mitten', 'mitten'],
    legs: [
      [3, 0],
      [3, 0],
    ],
    turn: -0.6,
  },
};
/**
 * Centred on x and 52 wide: -33 gives -59 to -7 and 33 gives 7 to 59, which leaves a gap of 14
 * between the feet.
 */
const sock = (x: number) => solid(box(x - 26, -92, 52, 68, 8), '#C6E04A', things.stripes(x, -80), 4);
const marks = {
  'r-gjy-zui': openMouth(him),
  soot: on('face', fill(puff(0, 46, 58, 30, 9), '#4A3A50', 0.42), { under: 'mouth' }),
  peg: on('face', put(things.peg, { turn: 112, scale: 1.3 }), { x: 4, y: 26 }),
  plaster: on(
    'face',
    put(shape(box(-26, -9, 52, 18, 6), '#FFE3B8', 4), { turn: -30 }) + put(shape(box(-26, -9, 52, 18, 6), '#FFE3B8', 4), { turn: 40 }),
    { x: 60, y: -52 },
  ),
  limpBalloon: on('head', bold(things.limpBalloon, 1.3), { x: 20, y: -222 }),
};
/**
 * Taken from the keys, so a new mark joins this list, beau and kneeling at once. stickToHim asks
 * for soot, peg, plaster and limpBalloon by these very names, on each of his figures.
 */
export const hisMarks = Object.keys(marks);
/**
 * Opens and closes the fall in yundao, so that he ends on his feet before the standing figure
 * takes over.
 */
const upright: Pose = { arms: both([30, 10]) };
/**
 * Flat on the ground: turned by 84 as a whole and moved aside by 250. The steps of yundao spread
 * it and change only what moves.
 */
const down: Pose = {
  arms: [
    [40, 20],
    [60, 30],
  ],
  whole: 84,
  x: -250,
  lift: -30,
  legs: [
    [30, 0],
    [4, 0],
  ],
};

/**
 * The same names as hers wherever couple() is used; greets, arrives, runs and yundao are played by
 * him alone. yundao runs once and sets the length of faint: down by 0.3, a small bounce from 84 to
 * 76 and back by 0.55, a kick of the legs at 1.4, upright at 1.7. The marks are spread into the
 * slots, so they follow the bones through each of these.
 */
export const beau = rigOf(him, {
  scale,
  names: {
    idle: 'idle',
    arrives: 'walk',
    greets: varying(1.4, { arms: [[14, -8], { to: 'aside', x: -20 }], hands: ['mitten', 'open'] }, { head: 4 }, 'smug'),
    fangpi4: varying(1.2, { body: 7, head: 8 }, { body: 10 }, 'disgusted'),
    fangpi: varying(1, { head: 12, arms: [[14, -8], { to: 'high' }], hands: ['mitten', 'point'] }, {}, 'laughing'),
    fangpi2: varying(0.2, { ...upright, body: 8 }, { x: 5 }, 'scared'),
    fangpi3: varying(0.6, { body: 5 }, { body: 8 }, 'scared'),
    blast: varying(
      0.3,
      {
        arms: both({ to: 'high' }),
      },
      {},
      'dizzy',
    ),
    sniffs: varying(0.3, { body: 3 }, { stretch: 1.04 }, 'sick'),
    penhuo: varying(0.2, { arms: both([60, 50]), hands: ['open', 'open'], head: 8 }, { lift: 14 }, 'furious'),
    eats: varying(0.4, { arms: [{ to: 'chest', x: 30 }, { to: 'belly' }] }, { stretch: 0.96 }, 'shocked'),
    qinwen: varying(1.2, { mouth: 'kiss', whole: -1, head: -7, turn: -1 }, { whole: -1.5 }, 'relieved'),
    yundao: {
      duration: 1.7,
      once: true,
      steps: [
        { at: 0, face: 'dizzy', ...upright },
        { at: 0.3, ...down },
        { at: 0.42, ...down, whole: 76 },
        { at: 0.55, ...down },
        {
          at: 1.4,
          ...down,
          legs: [
            [50, 10],
            [10, 0],
          ],
        },
        { at: 1.7, ...upright },
      ],
    },
    runs: { move: 'run', face: 'scared' },
  },
  slots: {
    ...marks,
    'r-gjy-wazi': on('root', sock(-33) + sock(33) + things.stink(0.42, 84, -100)),
    'r-gjy-dahuoji': on('torso', things.lighter, { x: 40, y: -22 }),
    pocket: on(
      'torso',
      shape(box(26, -22, 26, 20, 4), '#FFC93C', 4) + solid('M8 -8H70V30Q39 56 8 30Z', '#E8384F', dot(39, 8, 5, '#FFC93C'), 4),
    ),
    notebook: on('torso', bold(notebook, { scale: 0.5, turn: -12 }), { x: -30, y: 14, under: 'forearms' }),
    'r-gjy-tou-xianqi': on('head', effect('question', { scale: 0.42, turn: 14 }), { x: 134, y: -286 }),
    flame: on('face', effect('flame', { scale: 1.5, turn: 78 }), { x: 140, y: 26 }),
    potato: on('heldLeft', things.potato, { y: -20 }),
  },
});
/**
 * The marks and what turns up for a scene. Socks and question mark are left out, since they belong
 * to the standing figure from the start; the list for his doubles adds them.
 */
export const hisProps = [...hisMarks, 'r-gjy-dahuoji', 'flame', 'potato'];
/** The socks hang on his feet's common root, and would not keep up with a run. */
export const hisDoubles = [...hisProps, 'r-gjy-wazi', 'r-gjy-tou-xianqi'];

/** One hand for the question, one behind his back for the notes. */
const proposing: Person = {
  ...him,
  view: 'side',
  pose: {
    sits: 'knees',
    arms: [
      [-56, 10],
      [62, 34],
    ],
    hands: ['fist', 'fist'],
    head: -6,
  },
  holds: {
    left: put(notebook, { y: -36, scale: 0.8, turn: -12 }),
    right: put(things.drill, { x: -24, y: -26, turn: -52, scale: 1.1, flip: true }),
    over: 'arm',
  },
};
/**
 * He kneels with all the marks he has collected. The mouth comes after the spread and replaces the
 * one from there, which was made for the standing view and not for this one from the side.
 */
export const kneeling = rigOf(proposing, { scale, names: { idle: 'idle' }, slots: { ...marks, 'r-gjy-zui': openMouth(proposing) } });
