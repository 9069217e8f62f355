/** Everybody is drawn in one size, so that near and far shots share their pictures. */
import {
  between,
  bold,
  box,
  cutout,
  effect,
  hand,
  limb,
  onceThrough,
  type Person,
  person,
  poses,
  puppet,
  put,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { times } from 'art/places/brush';
import { acting, aotian, dashou, lowNeedles, qingcheng, ruyan } from '../cast';
import { dumpling, flourPuff, knitting } from '../cast/props';
import { frozen, gold, note } from './room';

const jade = '#1FA58A';
/**
 * These three are the starting points for the figures below. Each figure spreads one of them and
 * then overrides, so what comes after the spread wins.
 */
const her = qingcheng.heiress;
const him = aotian.tycoon;
const friend = ruyan.friend;

// ---------------------------------------------------------------- Qingcheng

export const heiress = acting(
  { ...her, pose: 'hips', face: 'suspicious', turn: 0.8 },
  {
    idle: 'idle',
    walk: between(0.4, { knees: [0.3, 0], body: -2 }, { knees: [0, 0.3], body: 2 }),
    shengqi: { move: between(0.5, { ...poses.scold, stretch: 1.02 }, { ...poses.scold, body: 7, head: -3 }), face: 'furious' },
    cold: { move: 'crossed', face: 'suspicious' },
    dou_2: { move: between(0.5, poses.hips, { ...poses.hips, stretch: 1.03, head: -4 }), face: 'smug' },
    tuidaoNoMan: onceThrough(
      0.8,
      { at: 0, face: 'angry', body: -12, hands: ['fist', 'open'] },
      { at: 0.12, body: 14, arms: [{ to: 'hip' }, [96, 0]], hands: ['fist', 'open'] },
      { at: 0.55, body: 10, arms: [{ to: 'hip' }, [96, 0]], hands: ['fist', 'open'] },
      { at: 0.8, face: 'smug' },
    ),
  },
  {},
  'zui',
);
/**
 * The banknotes make a fan of five, each 26 degrees on from the last: -140, -114, -88, -62 and
 * -36.
 */
export const enthroned = acting(
  {
    ...her,
    pose: {
      sits: 'chair',
      arms: [
        { to: 'knee', y: 12 },
        { to: 'aside', y: -30 },
      ],
      hands: ['mitten', 'fist'],
    },
    holds: unlined(times(5, (i) => put(bold(note(28), 2), { turn: -140 + i * 26 }))),
  },
  {
    animation: between(
      0.7,
      { head: -3 },
      {
        head: 2,
        arms: [
          { to: 'knee', y: 12 },
          { to: 'aside', x: 14, y: -50 },
        ],
      },
    ),
  },
);

// ---------------------------------------------------------------- the two

const morsel = stroke('M0 14L8 -66M8 14L22 -62', 7) + put(dumpling(frozen), { x: 14, y: -78, scale: 0.8 });
/**
 * Both get the same two clips, animation and caught, because the story sets the pair with a single
 * loop call. In caught they tremble 2 to either side of their place, leaning back by 5.
 */
const feeding = (who: Person) =>
  acting(
    {
      ...who,
      face: 'love',
      extra: 'none',
      turn: 0.9,
      holds: morsel,
      pose: { sits: 'chair', arms: [{ to: 'knee', y: 12 }, [60, 50]], hands: ['mitten', 'fist'] },
    },
    {
      animation: between(1, { body: 0 }, { body: 5, head: 3, sway: 8 }),
      caught: { move: between(0.2, { x: -2, body: -5 }, { x: 2, body: -5 }), face: 'shocked' },
    },
  );
export const heFeeds = feeding(him);
export const sheFeeds = feeding(friend);

/**
 * Bound to the face and laid under the eyes, so it turns with the head and leaves the eyes free.
 * Two figures of her carry it, which keeps her floury from one shot to the next.
 */
const flour = { bone: 'face', svg: '<ellipse cx="44" cy="34" rx="34" ry="26" fill="#FFFFFF" stroke="none"/>', under: 'eyes' };
/**
 * Her animation is a landing: she starts 160 up, is squashed to 0.86 at 0.25 and is settled by
 * 0.6. It runs once, so it has to be played and not looped.
 */
export const kneelingFriend = acting(
  { ...friend, pose: 'kneel', face: 'crying', turn: -0.5 },
  {
    animation: onceThrough(0.6, { at: 0, face: 'dizzy', lift: 160 }, { at: 0.25, stretch: 0.86 }, { at: 0.6, head: 8 }),
    women: 'idle',
    lifted: 'cry',
  },
  { flour },
  'ryzui',
);
/**
 * The last argument names the mouth. It must be the part after the dot in the story's call, here
 * dangWomenSpine.ryzui, or the line has no mouth to move.
 */
export const shieldingFriend = acting(
  { ...friend, pose: 'shrug', face: 'crying', turn: -0.7 },
  { women: between(1, { head: 6 }, { head: -3, sway: 10 }) },
  { flour },
  'ryzui',
);
/**
 * Serves two nodes, standSpine and dangManSpine. In zhuangyanjing he looks from side to side until
 * 0.6 and then thinks; the pose is given at both 0.8 and 1.1, so that he holds it to the end.
 */
export const standingHusband = acting(
  { ...him, face: 'scared', turn: -0.5 },
  {
    idle: 'shiver',
    man: 'idle',
    zhuangyanjing: onceThrough(
      1.1,
      { at: 0, face: 'suspicious', eyes: 'side', turn: -1 },
      { at: 0.3, turn: 1 },
      { at: 0.6, turn: -1 },
      { at: 0.8, face: 'thinking', ...poses.think },
      { at: 1.1, ...poses.think },
    ),
  },
);
/**
 * The mouth is a parameter because the story addresses it by name.
 */
const kneeling = (mouth: string) =>
  acting({ ...him, pose: 'beg', face: 'begging', turn: -0.5 }, { animation: 'beg', cry: 'cry' }, {}, mouth);
export const swearingHusband = kneeling('lat-gui-zui');
/**
 * The same kneeling pose with no mouth of its own and a quieter animation. Its two clips have the
 * names that sayFind switches between.
 */
export const kneelingHusband = acting({ ...him, pose: 'beg', face: 'begging', turn: -0.5 }, { animation: 'idle', cry: 'cry' });
/**
 * The fall takes 0.8 seconds, as long as her tuidaoNoMan, since the story starts the two together.
 * He tips over to 50 at 0.3, swings past upright to -8 at 0.55, and comes to rest by 0.8.
 */
export const bowledHusband = acting(
  { ...him, pose: 'ground', face: 'crying', turn: -0.4 },
  {
    tuidaoHaveMan: onceThrough(
      0.8,
      { at: 0, face: 'shocked', x: -60 },
      { at: 0.3, face: 'dizzy', whole: 50, lift: 60 },
      { at: 0.55, whole: -8 },
      { at: 0.8 },
    ),
    man: 'idle',
  },
  {},
  'at-zui',
);
/**
 * The swimming only bobs him by 14; the way across is made by the story, which moves the node
 * around him.
 */
export const divingHusband = acting(
  { ...him, face: 'evil', turn: 0.6 },
  {
    swimming: between(0.5, { lift: 0, head: -3 }, { lift: 14, head: 3 }),
    stunned: { move: between(0.8, { head: -5 }, { head: 5 }), face: 'dizzy' },
  },
);
export const boltingHusband = acting({ ...him, view: 'side', face: 'scared' }, { animation: 'run' });

// ---------------------------------------------------------------- Dashou

export const bodyguard = acting(
  { ...dashou, pose: lowNeedles(0) },
  {
    zou: between(0.5, { knees: [0.3, 0], body: -3 }, { knees: [0, 0.3], body: 3 }),
    animation: between(0.6, lowNeedles(8), lowNeedles(-8)),
    la: onceThrough(
      1.1,
      { at: 0 },
      {
        at: 0.5,
        body: 16,
        arms: [
          [20, 0],
          [70, 10],
        ],
      },
      { at: 1.1, face: 'happy', arms: [{ to: 'hip' }, { to: 'high', y: -20 }], hands: ['fist', 'open'] },
    ),
  },
  { knitting: { bone: 'torso', svg: knitting(60), y: -80 } },
  'da-zui',
);
export const porter = acting(
  { ...dashou, face: 'happy', pose: 'carry', holds: thing('moneyBag', { size: 200, y: -70 }) },
  { animation: 'idle' },
);

// ---------------------------------------------------------------- the slap and the kick

const palm = put(hand('open', { size: 3.4 }), { turn: -90 });
const shoe = solid('M-30 -40H34Q40 -110 74 -130Q112 -130 104 -50L96 50H-30Z', '#D42F4B', stroke('M88 -130L80 60', 10, '#8E1F3A'));
/**
 * The same open hand as the one that slaps, smaller and turned by 180, so that the sign foretells
 * the blow.
 */
export const palmSign = put(hand('open', { size: 2.3 }), { y: 62, turn: 180 });
export const shoeSign = thing('highHeel', { size: 136 });

/** A limb comes in from the left, and the flour flies. */
const blow = (limbArt: string) =>
  puppet({
    scale: 0.7,
    parts: { limb: { art: limbArt }, flour: { art: flourPuff, at: [90, 0] } },
    animations: {
      animation: {
        duration: 1.2,
        times: 1,
        parts: {
          limb: { x: [-500, 40, 50, 30, 10, 0, 0, 0, 0] },
          flour: { wide: [0, 0.2, 1.2, 1.1, 0.9, 0.7, 0.6, 0.55, 0.5], tall: [0, 0.2, 1.2, 1.1, 0.9, 0.7, 0.6, 0.55, 0.5], turn: [0, 20] },
        },
      },
    },
  });
/**
 * Later pieces cover earlier ones. The arm ends at -150 and the palm is set at -110, so the cuff
 * from -140 to -104 comes last and hides the join.
 */
export const slap = blow(
  limb('M-400 110Q-260 30 -150 0', jade, 104) + put(palm, { x: -110 }) + solid(box(-140, -58, 36, 116, 14), '#FFF6E4'),
);
export const kick = blow(limb('M-420 130Q-300 20 -130 6', '#14695E', 100) + put(shoe, { x: -130 }));

/**
 * He or she stays still until 0.14 and is flung by 0.3. The limb in blow has nine places over 1.2
 * seconds, so if these are evenly spread it arrives at 0.15, just as the figure starts to fly.
 * Changing one of the two timings means changing the other.
 */
const struck = (who: Person, face: string) =>
  acting(
    { ...who, face: 'shocked' },
    {
      animation: onceThrough(
        1.2,
        { at: 0 },
        { at: 0.14 },
        { at: 0.3, face, ...poses.cheer, whole: 14, x: 20, lift: 30 },
        { at: 1.2, ...poses.cheer, whole: 8, x: 30, lift: 10 },
      ),
    },
  );
export const slapped = struck({ ...friend, turn: -0.5 }, 'dizzy');
/**
 * The bent knee belongs to the standing pose; from 0.3 on the cheering pose is spread over it.
 */
export const kicked = struck({ ...him, view: 'side', pose: { knees: [0.35, 0] } }, 'sobbing');

/** Three crash zooms, for as many beats of the drum. */
export const glares = (
  [
    [{ ...friend, face: 'shocked' }, '#B9A6E0'],
    [{ ...him, face: 'scared' }, gold],
    [{ ...her, face: 'suspicious', mouth: 'smirk' }, '#E8384F'],
  ] as [Person, string][]
).map(([who, colour]) => {
  // The ground is 1000 by 600, more than the cut of 700 by 310, so no edge of it shows. The turn
  // comes after the spread, so all three face the front whatever turn they had.
  const art = `<rect x="-500" y="-300" width="1000" height="600" fill="${colour}"/>${effect('speed', { x: -170 })}${effect('speed', { x: 170, flip: true })}${person({ ...who, crop: 'head', turn: 0 })}`;
  // The cut is made from the corner and then moved by half its size, 350 and 155. Its middle thus
  // lies at the origin, and the picture grows evenly to all sides.
  return put(cutout({ art, cut: [0, 0, 190] }, { width: 700, height: 310 }) + stroke(box(0, 0, 700, 310, 18), 12), { x: -350, y: -155 });
});

export const badge = shape('M-92 0a92 92 0 1 0 184 0a92 92 0 1 0 -184 0Z', '#FFF06A', 8);
export const arrow = bold(shape('M-40 -14H0V-36L46 0L0 36V14H-40Z', '#FF5A5F'), { x: 0, flip: true });
