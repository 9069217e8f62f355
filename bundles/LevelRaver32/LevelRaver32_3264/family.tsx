/** The seventeen, each drawn where they ride: all counts from the stage's upper left corner. */
import {
  animal,
  both,
  box,
  colours,
  dot,
  fill,
  ink,
  type Person,
  type Pose,
  person,
  put,
  shape,
  solid,
  stranger,
  stroke,
  thing,
} from 'art';

export interface Rider {
  art: string;
  /** What they take up: left, top, right, bottom. */
  room: readonly [number, number, number, number];
  line?: string;
}

const { red, orange, yellow, green, mint, blue, violet, pink } = colours;
const relative = (word: string, age: Person['age'], looks: Person) =>
  person({ ...stranger(word, { age }), stature: 'short', glasses: undefined, scale: 0.42, ...looks });
const pair = <T,>(one: T): [T, T] => [one, one];
const fists: Pose['hands'] = pair('fist');

const wings = both(
  solid('M4 -66C30 -150 100 -130 72 -70C96 -30 40 -10 4 -56Z', '#C58CF5', dot(56, -96, 12, yellow) + dot(52, -48, 8, '#FFFFFF'), 4),
);
const swallow = (
  <>
    {shape('M-20 0L-66 -14L-44 4L-64 20L-16 12Z', '#3F4A8C', 4)}
    {solid('M-30 4Q0 -14 30 -8Q50 -8 48 6Q20 34 -30 4Z', '#3F4A8C', fill('M-10 30Q10 2 50 8V30Z', '#FFFFFF'), 0)}
    {shape('M47 -3L62 2L47 7Z', orange, 3) +
      dot(35, 0, 5.5, '#FFFFFF') +
      dot(36, 0, 2.5) +
      shape('M8 6Q-4 36 -34 40Q-14 22 -12 4Z', '#5F6FC0', 4)}
  </>
);
const bags = (
  <>
    {solid(box(-58, -34, 116, 34, 8), '#C98450', stroke('M-32 -34V0M32 -34V0', 6, yellow), 4)}
    {put(solid(box(-44, -30, 88, 30, 14), mint, stroke('M-20 -30V0M0 -30V0M20 -30V0', 5, '#FFFFFF'), 4), { x: 6, y: -34, turn: 3 })}
  </>
);

export const cone = (
  <>
    {solid('M-9 -44H9L30 32H-30Z', '#FF7A2E', fill('M-30 -18H30V-2H-30ZM-30 12H30V22H-30Z', '#FFFFFF'), 5)}
    {solid(box(-42, 30, 84, 13, 5), '#FF7A2E', '', 3)}
  </>
);
/** Tied at 0, 0, it flies to the left. */
export const cape =
  solid(
    'M0 -6Q-50 -50 -90 -34T-170 -50L-152 -20L-176 4Q-120 26 -84 12T0 8Z',
    red,
    stroke('M-20 -4Q-60 -22 -90 -12T-140 -16', 4, '#B82F48'),
    5,
  ) + dot(0, 0, 7, yellow);
export const hangingCape =
  solid('M-12 -44H12Q34 0 44 46L20 38L0 50L-20 38L-44 46Q-34 0 -12 -44Z', red, stroke('M-4 -30L-16 34M6 -30L18 34', 4, '#B82F48'), 5) +
  both(shape('M0 -42L22 -54L18 -34Z', yellow, 4));

const inWhite = (looks: Person) =>
  relative('chilly', 'man', {
    x: 66,
    y: 990,
    build: 'slim',
    hair: 'bald',
    beard: undefined,
    skin: 'light',
    top: { kind: 'plain', colour: '#FFFFFF' },
    bottom: { kind: 'trousers', colour: '#FFFFFF' },
    ...looks,
  });
export const warmedUp = inWhite({ face: 'relieved', pose: 'hips' }) + put(cone, { x: 66, y: 756, turn: -6 });

export const family: Rider[] = [
  {
    art: relative('father', 'man', {
      x: 424,
      y: 944,
      scale: 0.46,
      face: 'laughing',
      hat: 'cap',
      hatColour: blue,
      beard: 'moustache',
      top: { kind: 'jacket', colour: blue },
      view: 'side',
      pose: {
        sits: 'chair',
        arms: [
          [96, 10],
          [90, 10],
        ],
        hands: fists,
        body: 6,
      },
    }),
    room: [370, 712, 516, 948],
  },
  {
    art: relative('hercules', 'man', {
      x: 296,
      y: 894,
      scale: 0.44,
      build: 'strong',
      hair: 'buzz',
      face: 'angry',
      top: { kind: 'undershirt', colour: orange },
      bottom: { kind: 'shorts', colour: violet },
      pose: 'lift',
    }),
    room: [228, 646, 364, 892],
    line: '让大家看看什么叫力能杠鼎',
  },
  {
    art: relative('underdog', 'man', {
      x: 340,
      y: 1060,
      scale: 0.4,
      hair: 'messy',
      face: 'scared',
      top: { kind: 'tshirt', colour: green },
      pose: { sits: 'ground', arms: pair({ to: 'high' }), hands: pair('open') },
    }),
    room: [256, 900, 424, 1066],
    line: '上面的兄弟要顶住啊',
  },
  {
    art: put(
      relative('dozer', 'teenboy', {
        scale: 0.38,
        face: 'asleep',
        extra: 'none',
        hat: 'beanie',
        top: { kind: 'pyjamas', colour: '#9FD0F5' },
        bottom: undefined,
        pose: 'crossed',
      }),
      { x: 708, y: 950, turn: -76 },
    ),
    room: [516, 860, 720, 976],
    line: '睡在我的宝贝身边',
  },
  {
    art:
      relative('nibbler', 'boy', {
        x: 226,
        y: 640,
        build: 'plump',
        face: 'eating',
        top: { kind: 'striped', colour: orange },
        pose: { sits: 'ground', arms: [{ to: 'belly' }, { to: 'mouth' }], hands: fists },
      }) + thing('popcorn', { size: 52, x: 212, y: 618 }),
    room: [170, 506, 282, 648],
    line: '坐着吃零食真舒服',
  },
  {
    art: put(
      relative('finger', 'man', {
        scale: 0.38,
        build: 'slim',
        hair: 'buzz',
        face: 'smug',
        top: { kind: 'plain', colour: yellow },
        bottom: { kind: 'trousers', colour: '#4A4563' },
        pose: {
          arms: [{ to: 'hip' }, { to: 'above', y: 10 }],
          hands: ['fist', 'point'],
          legs: [
            [30, -50],
            [4, 0],
          ],
        },
      }),
      { x: 520, y: 416, turn: 180 },
    ),
    room: [456, 414, 580, 642],
    line: '你们知道什么叫一阳指吗',
  },
  {
    art: put(
      wings +
        relative('flutter', 'girl', {
          scale: 0.36,
          hair: 'puffs',
          face: 'laughing',
          top: { kind: 'dress', colour: pink },
          pose: {
            arms: pair([96, 10]),
            hands: pair('open'),
            legs: [
              [0, 0],
              [70, -30],
            ],
          },
        }),
      { x: 392, y: 366 },
    ),
    room: [310, 226, 474, 368],
    line: '这招叫蝴蝶振翅',
  },
  {
    art:
      relative('porter', 'woman', {
        x: 100,
        y: 640,
        build: 'plump',
        scale: 0.4,
        hair: 'bob',
        face: 'laughing',
        top: { kind: 'dress', colour: green },
        pose: 'lift',
      }) + put(bags, { x: 100, y: 452 }),
    room: [36, 384, 166, 642],
    line: '都往我身上放',
  },
  {
    art: relative('knitter', 'woman', {
      x: 176,
      y: 930,
      hair: 'perm',
      hairColour: '#A4532F',
      glasses: 'sun',
      face: 'smug',
      top: { kind: 'cardigan', colour: violet },
      pose: {
        sits: 'chair',
        arms: [
          { to: 'knee', y: 12 },
          { to: 'chest', x: 20 },
        ],
        hands: ['mitten', 'fist'],
      },
      holds: { right: thing('tea', { size: 90, y: -20 }), over: 'arm' },
    }),
    room: [122, 742, 230, 934],
    line: '我就坐在车尾啦',
  },
  {
    art: put(
      relative('banner', 'grandpa', {
        scale: 0.4,
        beard: 'walrus',
        face: 'laughing',
        top: { kind: 'undershirt', colour: '#FFFFFF' },
        bottom: { kind: 'shorts', colour: green },
        pose: { arms: pair({ to: 'above' }), hands: fists },
      }),
      { x: 82, y: 312, turn: 90 },
    ),
    room: [76, 256, 300, 368],
    line: '爷爷就表演个人体旗帜吧',
  },
  {
    art: put(
      relative('span', 'man', {
        scale: 0.38,
        stature: 'tall',
        build: 'slim',
        face: 'cheeky',
        top: { kind: 'striped', colour: red },
        pose: { arms: pair([4, 0]) },
      }),
      { x: 344, y: 394, turn: 90 },
    ),
    room: [340, 352, 584, 436],
    line: '你们听说过人桥实验吗',
  },
  { art: inWhite({ face: 'scared', pose: 'crossed', extra: 'none' }), room: [16, 790, 118, 992], line: '站后面好冷啊' },
  {
    art: put(
      relative('gallop', 'grandma', {
        scale: 0.38,
        hair: 'bun',
        glasses: 'round',
        face: 'laughing',
        top: { kind: 'cardigan', colour: pink },
        pose: {
          arms: [[84, 0], { to: 'high' }],
          hands: ['open', 'fist'],
          legs: [
            [80, 10],
            [0, 0],
          ],
          body: 10,
        },
      }) + put(swallow, { x: 8, y: 6 }),
      { x: 656, y: 416 },
    ),
    room: [586, 236, 740, 464],
    line: '奶奶这招叫马踏飞燕',
  },
  {
    art: person({
      who: 'pip',
      x: 650,
      y: 812,
      scale: 0.44,
      face: 'laughing',
      hat: 'party',
      pose: { sits: 'ground', arms: pair({ to: 'high' }), hands: pair('open') },
    }),
    room: [582, 664, 718, 816],
  },
  {
    art: relative('mother', 'woman', {
      x: 368,
      y: 640,
      hair: 'ponytail',
      face: 'happy',
      top: { kind: 'dress', colour: red },
      pose: 'lift',
    }),
    room: [308, 420, 428, 642],
  },
  {
    art: relative('lotus', 'woman', {
      x: 650,
      y: 640,
      scale: 0.38,
      build: 'slim',
      hair: 'pixie',
      face: 'relieved',
      top: { kind: 'plain', colour: mint },
      bottom: { kind: 'trousers', colour: violet },
      pose: {
        arms: pair([80, 70]),
        hands: pair('open'),
        legs: [
          [0, 0],
          [110, 10],
        ],
      },
    }),
    room: [584, 462, 730, 642],
    line: '我能一直保持这个动作',
  },
  { art: animal('dalmatian', { x: 522, y: 358, scale: 0.54, pose: 'sit', face: 'laugh' }), room: [474, 250, 578, 360] },
];

export const middleOf = ({ room: [left, top, right, bottom] }: Rider) => [(left + right) / 2, (top + bottom) / 2] as const;
export const sizeOf = ({ room: [left, top, right, bottom] }: Rider) => [right - left, bottom - top] as const;
/** A drawing on the stage, moved so that the rider's middle is its 0, 0. */
export function centred(rider: Rider, art = rider.art) {
  const [x, y] = middleOf(rider);
  return put(art, { x: -x, y: -y });
}

const dyed = (art: string, lines: string, rest: string) =>
  art.replace(/\b(fill|stroke)="(?!none)([^"]*)"/g, (_, what, colour) => `${what}="${colour === ink ? lines : rest}"`);
/** Who is still missing: a shadow with a white rim. */
export const shadowOf = (art: string) =>
  dyed(art, '#FFFFFF', '#FFFFFF').replace(/stroke-width="([\d.]+)"/g, (_, width) => `stroke-width="${+width + 12}"`) +
  dyed(art, '#8068BE', '#A48FDA');
