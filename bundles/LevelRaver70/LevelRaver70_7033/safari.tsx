/** The savannah, its one tree, and the family who paid to see a giraffe. */
import {
  between,
  bold,
  box,
  dot,
  fill,
  limb,
  type Movement,
  type Person,
  placesOf,
  put,
  rigOf,
  shadow,
  shape,
  solid,
  stranger,
  stroke,
  unlined,
  wash,
} from 'art';
import { band, dice, halo, oval, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { ground } from 'art/places/nature';
import { foliage, grass } from 'art/places/plants';
import * as things from './things';

/**
 * x and y give the foot of the trunk, so a smaller scale leaves the tree planted where it is. The
 * smallest, 0.6, stands at 738, close to the horizon at 730.
 */
const farTree = (x: number, y: number, scale: number) =>
  bold(stroke('M0 0V-40L-26 -70M0 -40L24 -72', 7, '#B9806A') + fill(oval(0, -76, 66, 15) + oval(-8, -90, 40, 12), '#8FAE70'), {
    x,
    y,
    scale,
  });

/**
 * Painted from back to front: sky, glow, mountain, plain, far trees and dry tufts, then the big
 * tree, its leaves and the near grass. The scene hangs things on this picture by plain numbers.
 * Apple, nest and lamp rely on the crown and the branches staying where they are, so a change to
 * the tree's outline means checking those places too.
 */
export const savannah = painted('day', 'outdoors', () => {
  const roll = dice(4);
  return (
    <>
      {band(-200, 960, wash(['#2FBFB8', '#8FE3CB', '#FFF2B8', '#FFC987']))}
      {halo(170, 640, 330, '#FFFBE0', 0.9)}
      {fill('M-175 750L60 660L190 566H290L420 660L700 750Z', '#C3A0D6')}
      {fill('M190 566H290L338 601L296 592L270 616L238 592L206 614L186 594L146 598Z', '#FFF8F4')}
      {ground(730, '#F0B63F')}
      {farTree(30, 742, 0.9) + farTree(372, 738, 0.6) + farTree(-110, 750, 1.2)}
      {halo(430, 1090, 420, '#E0803A', 0.55, 170)}
      {times(46, () => stroke(`M${roll(-170, 920)} ${roll(780, 1500)}l-8 -20m8 20l2 -28m-2 28l12 -18`, 4, '#C98524'))}
      {fill(
        'M590 860C630 740 610 560 630 460L470 392L350 300L372 284L490 358L640 400L610 280H680L704 390L830 300L850 330L736 450C760 580 740 740 800 860Z',
        wash(['#C08A66', '#7C5058'], 'right'),
      )}
      {stroke('M660 500Q650 620 660 760M704 470Q716 600 712 700', 6, '#8A5C54')}
      {foliage(
        [
          [330, 236, 62],
          [420, 222, 84],
          [530, 236, 96],
          [640, 226, 104],
          [750, 250, 104],
          [860, 250, 90],
          [580, 150, 90],
          [720, 130, 100],
        ],
        '#7CBF45',
      )}
      {grass(1420, '#C9982F', { flowers: ['#FFFFFF'] })}
      {vignette(0.2)}
    </>
  );
});
/**
 * Set at 488, 412 in the scene, its upper end at -54 comes to 358, right at the upper edge of the
 * left branch, which passes through 490, 358.
 */
export const lampHook = stroke('M0 -54V-16q12 4 8 14t-16 2', 5);
/** What the sunflower grows from, and the hollows that stone and stump leave. */
export const tuft = shadow(48) + times(5, (i) => stroke(`M${i * 14 - 28} 0l${i * 5 - 10} ${i % 2 ? -24 : -16}`, 7, '#7FA038'));
/**
 * Reaches 66 to either side, against 60 for the stone and 62 for the stump, so it is a little
 * wider than what stands on it.
 */
export const hollow = fill(oval(0, 0, 66, 15), '#B06A28', 0.7);

/**
 * The middle is 46 above the ground and the radius 48, so the tyre sinks 2 into the jeep's shadow
 * instead of hovering.
 */
const wheel = (x: number) => solid(oval(x, -46, 48), '#4A4058', '', 6) + shape(oval(x, -46, 22), '#FF9F3F', 5) + dot(x, -46, 6);
/** In zebra stripes. */
export const jeep = (
  <>
    {shadow(210)}
    {solid(
      'M-190 -50V-118Q-190 -136 -168 -138L-120 -144L-110 -156H210V-50Z',
      '#FFFDF4',
      times(10, (i) => fill(`M${-176 + i * 42} -160q-18 40 8 ${i % 2 ? 104 : 76}q-4 -44 16 -${i % 2 ? 104 : 76}Z`, '#3F3550')),
    )}
    {limb('M-112 -156H212', '#E8453C', 12)}
    {shape(oval(-188, -108, 11, 17), '#FFE27A', 5)}
    {solid(box(-204, -66, 424, 22, 10), '#8D86A6', '', 4)}
    {wheel(-110) + wheel(126)}
  </>
);

/** Breathes and blinks, and leaves the arms where they are. */
const looking = (face: string): Movement => ({
  duration: 3,
  steps: [
    { at: 0, face },
    { at: 1.4, face, head: 3, sway: 3, stretch: 1.015 },
    { at: 2.7, face, eyes: 'closed' },
    { at: 2.85, face },
    { at: 3 },
  ],
});
const talking = (face: string): Movement => between(0.4, { face, mouth: 'talk' }, { face, head: 2, sway: 3 });
/**
 * Goes up 16 and comes back to 0 within half a second, so it can loop without a jump. It throws
 * both arms up, unlike looking and talking; bite starts it when hot dog and parasol have already
 * left the hands.
 */
const cheering: Movement = {
  duration: 0.5,
  steps: [0, 16, 0].map((lift, i) => ({ at: i * 0.25, face: 'laughing', lift, arms: [{ to: 'high' }, { to: 'high' }] })),
};
/**
 * Gives a person the movements idle, talk and cheer, which the level and the scene ask for by
 * name. more is spread last, so it can add 'robbed' or replace one of the three. A slot is
 * addressed as figure and slot together, as in 'girl.hotDog'. The turn of -0.5 holds unless who
 * brings its own.
 */
const alive = (who: Person, face: string, more = {}, slots = {}) =>
  rigOf({ turn: -0.5, ...who }, { names: { idle: looking(face), talk: talking(face), cheer: cheering, ...more }, slots, scale: who.scale });

/** As large as it is when it is dragged away. */
const inLeftHand = (art: string, scale: number) => ({
  bone: 'heldLeft',
  under: 'handLeft',
  svg: unlined(put(art, { scale: 1 / scale })),
});

/**
 * Needs neither a slot nor a 'robbed' movement, because no action takes anything from him.
 */
export const man = alive(
  {
    ...stranger('safari father', { age: 'man' }),
    hair: 'horseshoe',
    beard: 'handlebar',
    hairColour: '#B5532A',
    top: { kind: 'shirt', colour: '#7FA650' },
    pose: { arms: [{ to: 'aside', x: -24, y: -30 }, { to: 'hip' }], hands: ['thumb', 'fist'] },
    scale: 0.58,
  },
  'happy',
);
/**
 * Her scale stands here twice and must agree: inLeftHand enlarges the parasol by 1 / 0.58 and the
 * rig shrinks it by 0.58, which leaves it the size of the drag item.
 */
export const lady = alive(
  {
    ...stranger('safari mother', { age: 'woman' }),
    hair: 'perm',
    hairColour: '#F0D9A8',
    glasses: 'winged',
    top: { kind: 'cardigan', colour: '#8C6BE0' },
    pose: { arms: [{ to: 'aside', x: -20, y: -20 }, { to: 'hip' }], hands: ['fist', 'fist'] },
    scale: 0.58,
  },
  'happy',
  { robbed: looking('suspicious') },
  { parasol: inLeftHand(things.parasol, 0.58) },
);
/**
 * The same pairing holds for her 0.67. Her drag item is placed through leftHandOf, so a new pose
 * for the left arm moves the hot dog in both.
 */
export const girl = alive(
  {
    ...stranger('safari daughter', { age: 'girl' }),
    hair: 'bangs',
    skin: 'tan',
    hairColour: '#B5532A',
    top: { kind: 'dress', colour: '#1FB7B0' },
    pose: { arms: [{ to: 'aside', x: 6, y: -10 }, { to: 'hip' }], hands: ['fist', 'fist'] },
    scale: 0.67,
  },
  'neutral',
  { robbed: looking('crying') },
  { hotDog: inLeftHand(things.hotDog, 0.67) },
);
/**
 * The hat sits on the head bone and does not pass through inLeftHand, so it shrinks with him to
 * 0.67; the drag item is drawn at 0.64 to come close to that.
 */
export const boy = alive(
  {
    ...stranger('safari son', { age: 'boy' }),
    hair: 'bowl',
    skin: 'tan',
    hairColour: '#B5532A',
    top: { kind: 'striped', colour: '#F2545B' },
    bottom: { kind: 'shorts', colour: '#5A6FB5' },
    pose: 'crossed',
    scale: 0.67,
  },
  'suspicious',
  { robbed: looking('angry') },
  { '#mzi2': { bone: 'head', y: -186, svg: things.hat } },
);

/** From the feet, y upwards. */
export const leftHandOf = (rig: typeof girl, [x, y]: readonly [number, number]) => {
  // The last two of the six numbers tell how far the hand lies to the right of the feet and below
  // them. Art counts downwards and the scene upwards, hence the minus: feet at 100, 200 with 30
  // and -90 give 130, 290.
  const [, , , , right, down] = placesOf(rig).heldLeft;
  return [x + right, y - down] as const;
};
