/** The seventeen, each drawn where they ride: all counts from the stage's upper left corner. */
import { animal, colours, type Person, type Pose, person, put, stranger, thing } from 'art';
import { bags, cone, swallow, wings } from './luggage';
import type { Rider } from './rider';

const { red, orange, yellow, green, mint, blue, violet, pink } = colours;
const relative = (word: string, age: Person['age'], looks: Person) =>
  person({ ...stranger(word, { age }), stature: 'short', glasses: undefined, scale: 0.42, ...looks });
const pair = <T,>(one: T): [T, T] => [one, one];
const fists: Pose['hands'] = pair('fist');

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
    line: '让大家看看什么叫力能扛鼎',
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
