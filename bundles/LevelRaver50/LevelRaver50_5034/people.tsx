/** The novice with the nose, the Master with the head start, and the temple's monkey. */
import { animal, animalRig, between, dot, limb, type Person, person, put, rigOf, shape, solid, stranger, stroke } from 'art';
import type { Movement } from 'art/people/movements';
import type { Pose } from 'art/people/poses';
import { times } from 'art/places/brush';
import { bowl } from './temple';

/**
 * Goes into both the figure and its rig; change it here so that the two stay equal.
 */
const scale = 0.78;
/**
 * The spread comes first so that the fields below win over it. Beard and glasses are set to
 * undefined to clear whatever the stranger brings along.
 */
const novice: Person = {
  ...stranger('novice', { age: 'man' }),
  skin: 'fair',
  hair: 'bald',
  beard: undefined,
  glasses: undefined,
  skull: 'round',
  nose: 'bulb',
  eyeShape: 'round',
  marks: ['blush'],
  stature: 'short',
  build: 'plump',
  top: { kind: 'robe', colour: '#A8C4E0' },
  scale,
};
/**
 * Nine beads along the lower half of an oval: i = 0 is at 44, 0, i = 4 hangs lowest at 0, 56, and
 * i = 8 ends at -44, 0. The outline starts at x - 9, the bead's left edge, which keeps x, y its
 * centre.
 */
const bead = (i: number) => {
  const [x, y] = [Math.cos((i * Math.PI) / 8) * 44, Math.sin((i * Math.PI) / 8) * 56];
  return shape(`M${x - 9} ${y}a9 9 0 1 0 18 0a9 9 0 1 0 -18 0Z`, '#A8602E', 3);
};
/**
 * Shared by both rigs of the novice, so he wears the same beads in the temple and in the soup.
 */
const slots = { beads: { bone: 'head', svg: times(9, bead), y: 6, under: 'skull' } };

/**
 * The arms get opposite heights: reaching(40) sets one to 40 and the other to -40, and reaching(0)
 * holds them level.
 */
const reaching = (left: number): Pose => ({
  arms: [
    { to: 'aside', x: -26, y: left },
    { to: 'aside', x: -26, y: -left },
  ],
  hands: ['fist', 'fist'],
});
/**
 * Begins and ends in the same pose, so it can loop without a jerk while he goes up.
 */
const climbing: Movement = {
  duration: 0.5,
  steps: [
    { at: 0, mouth: 'grit', body: -4, ...reaching(40) },
    { at: 0.25, body: 4, ...reaching(-40) },
    { at: 0.5, body: -4, ...reaching(40) },
  ],
};
const sniffing: Movement = {
  duration: 1.6,
  steps: [
    { at: 0, eyes: 'begging', mouth: 'bleh', head: 3 },
    { at: 0.7, eyes: 'closed', mouth: 'smile', head: 9, stretch: 1.04 },
    { at: 1.6, head: 3 },
  ],
};
/**
 * The level asks for these movements by name: `animation` while he climbs and `idle` when he
 * stops. Renaming a key here breaks those calls.
 */
export const monk = rigOf(
  { ...novice, face: 'happy', pose: { ...reaching(0), turn: 0.7 } },
  {
    names: {
      idle: sniffing,
      animation: climbing,
      talk: {
        duration: 0.36,
        steps: [
          { at: 0, mouth: 'talk' },
          { at: 0.18, mouth: 'smile' },
        ],
      },
    },
    slots,
    scale,
  },
);
/**
 * Drawn around 0, 0; the slot on the face bone lifts it by 88 to the top of his head.
 */
const noodles =
  limb('M-6 -8Q-70 -10 -76 36t-12 50M0 -6Q-40 0 -44 26M6 -8Q70 -10 76 36t10 40M-50 -6Q-20 -34 6 -16T52 -4', '#FFF0B0', 13) +
  shape('M-24 -26a24 17 0 1 0 48 0a24 17 0 1 0 -48 0Z', '#FFFFFF', 5) +
  dot(0, -27, 10, '#FF9F2F');
/** He has come down in the soup, and has hair at last. */
export const monkOutside = rigOf(
  {
    ...novice,
    face: 'shocked',
    pose: { arms: [{ to: 'chest', x: 20, y: 14 }, [16, -8]], hands: ['point', 'mitten'], turn: 0.8, head: -4 },
  },
  { names: { idle: 'idle', talk: 'talk' }, slots: { ...slots, noodles: { bone: 'face', svg: noodles, y: -88 } }, scale: 1.25 },
);

/**
 * The customer, the caught Master and the paper mask are all made from him, so a change here shows
 * in all three. Each then overrides its own face and size, and the customer also loses the beard.
 */
const master: Person = {
  ...stranger('abbot', { age: 'grandpa' }),
  hair: 'bald',
  beard: 'sage',
  glasses: undefined,
  browShape: 'bushy',
  top: { kind: 'undershirt' },
  scale: 0.66,
};
/**
 * One wave is 60 wide, and four of them run from -120 to 120, just past the rim at 116 on either
 * side, so the pattern leaves no gap at the edges.
 */
const tureen =
  limb('M50 -40L128 -96M58 -34L140 -76', '#F2545B', 12) +
  solid(
    'M-116 -52H116Q110 50 44 66V84H-44V66Q-110 50 -116 -52Z',
    '#FFFFFF',
    stroke(`M-120 -18${'q15 -18 30 0t30 0'.repeat(4)}M-44 66H44`, 9, '#4C7BD8'),
  );
const gulping: Movement = between(0.8, { head: -2 }, { head: 3, stretch: 1.02 });
/**
 * Used for both arms. `as const` keeps 'aside' a literal, as a plain string would not fit the
 * pose's type.
 */
const atTheRim = { to: 'aside', x: -34, y: -26 } as const;
/** Nobody knows him, with his face in the bowl. */
export const customer = rigOf(
  { ...master, beard: undefined, hat: 'straw', face: 'relieved', pose: { arms: [atTheRim, atTheRim], turn: 0 } },
  { names: { idle: gulping }, slots: { tureen: { bone: 'face', svg: tureen, y: 12 } }, scale: master.scale },
);
/** From the Master's hand to the novice's head. */
const chopsticks = (
  <g stroke="none">
    {limb('M-4 -150Q-50 -120 -108 -158M0 -132Q-44 -84 -84 -122M-2 -146Q30 -150 28 -96', '#FFF0B0', 13)}
    {limb('M-6 34L-8 -166M12 34L6 -166', '#F2545B', 12)}
  </g>
);
/** Caught, and not a bit sorry: the noodles are paid for. */
export const caughtMaster = rigOf(
  {
    ...master,
    face: 'cheeky',
    bottom: { kind: 'dotted' },
    pose: {
      arms: [
        { to: 'high', x: -14 },
        { to: 'chest', x: 50 },
      ],
      hands: ['fist', 'fist'],
      turn: -0.6,
    },
    holds: { left: chopsticks, right: put(bowl, { y: -30 }) },
  },
  { names: { idle: 'idle' }, scale: 1.1 },
);
/** His own likeness, cut out of paper. */
export const mask = person({ ...master, face: 'asleep', extra: 'none', mouth: 'smile', crop: 'head', scale: 0.62 });

export const sleepingMonkey = animal('monkey', { pose: 'sit', face: 'sleepy', scale: 0.8, turn: -8 });
/**
 * Sits as the sleeping picture does, so the swap on waking keeps his posture. He is angry by
 * default; `cheer` keeps the idle movement and only changes the face, for the finale and for the
 * onlooker in the street.
 */
export const monkey = animalRig('monkey', {
  pose: 'sit',
  face: 'angry',
  names: { idle: 'idle', cheer: { move: 'idle', face: 'laugh' } },
  scale: 0.7,
});
