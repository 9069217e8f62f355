/** The farmer, his wife and their son, in homespun and in silk. */
import { around, between, both, box, dot, limb, type Person, type Pose, put, rigOf, shape, solid, stroke, thing, unlined } from 'art';
import { times } from 'art/places/brush';
import { gold, jade, vermilion } from './buildings';

const talks = { idle: 'idle', talk: 'talk' } as const;
const flourish = (up: number): Pose => ({ arms: [{ to: 'hip' }, { to: 'aside', y: up }], head: up / 5, body: up / 10 });
const names = { ...talks, party: between(0.8, flourish(20), flourish(-30), 'laughing') };
const commanding: Pose = { arms: [{ to: 'hip' }, { to: 'aside', x: 8, y: -34, elbow: 'low' }], hands: ['fist', 'fist'] };
const patch = (x: number, y: number) => ({ bone: 'torso', svg: shape(box(x, y, 28, 26, 2), '#D9A441', 4), under: 'forearms' });

// ---------------------------------------------------------------- he

const he: Person = {
  age: 'man',
  stature: 'short',
  build: 'plump',
  skin: 'tan',
  skull: 'pear',
  nose: 'wide',
  eyeShape: 'bead',
  browShape: 'thick',
  hair: 'short',
  hairColour: '#33283A',
  beard: 'goatee',
  marks: ['blush'],
  face: 'smug',
  turn: 0,
  pose: commanding,
};
const bun = (x: number, y: number) =>
  put(
    solid('M-26 0Q-36 -28 -6 -38L0 -44L6 -38Q36 -28 26 0Z', '#FFFDF4', stroke('M0 -38L-11 -24M0 -38V-22M0 -38L11 -24', 3, '#B8A088'), 4),
    { x, y },
  );
/** Supper is still in it. */
const steamer =
  bun(-48, -194) +
  bun(48, -194) +
  bun(0, -198) +
  solid(
    'M-84 -204Q0 -188 84 -204V-160Q0 -142 -84 -160Z',
    '#F0CC80',
    stroke('M-84 -191Q0 -175 84 -191M-84 -172Q0 -155 84 -172M-44 -185v19M0 -183v19M44 -185v19', 4, '#B8843C'),
  ) +
  both(stroke('M84 -160V-128', 3) + thing('garlic', { size: 38, x: 88, y: -114 }));
const ladle = limb('M0 36V-90', '#A8845C', 13) + solid('M0 -84Q-30 -92 -26 -124Q0 -150 26 -124Q30 -92 0 -84Z', '#C4A470', '', 5);
export const farmer = rigOf(
  { ...he, top: { kind: 'undershirt', colour: '#ECE4D0' }, bottom: { kind: 'shorts', colour: '#5C7494' }, shoes: 'bare', holds: ladle },
  { names: talks, slots: { steamer: { bone: 'head', svg: put(steamer, { scale: 1.16, y: 8 }) }, patch: patch(8, -56) }, scale: 0.84 },
);

const beads = (x: number, count: number) =>
  stroke(`M${x} -214v${count * 17}`, 2.5) +
  times(count, (i) => <circle cx={x} cy={i * 17 - 198} r="6.5" fill={[vermilion, '#FFFFFF', jade][i % 3]} stroke-width="2.5" />);
const crown =
  solid('M-62 -150L-54 -216H54L62 -150Q0 -166 -62 -150Z', '#3C3050', stroke('M-70 -160Q0 -176 70 -160', 12, gold)) +
  solid('M-92 -236H92L112 -212H-112Z', '#3C3050', stroke('M-112 -215H112', 8, gold)) +
  [-102, -68, -34, 0, 34, 68, 102].map((x) => beads(x, Math.abs(x) > 90 ? 8 : 6)).join('');
const roundel =
  both(limb('M62 -112Q50 -76 26 -66', gold, 14)) +
  <circle cy="-58" r="36" fill={gold} stroke-width="4" /> +
  put(unlined(around(6, dot(0, -19, 9, vermilion)) + dot(0, 0, 8, jade)), { y: -58 });
const sceptre =
  limb('M0 36V-90', gold, 13) +
  solid('M0 -84Q-40 -84 -30 -112Q-20 -122 -14 -118Q0 -150 14 -118Q20 -122 30 -112Q40 -84 0 -84Z', jade, dot(0, -106, 7, vermilion), 5);
export const emperor = rigOf(
  { ...he, face: 'happy', top: { kind: 'robe', colour: '#484070', second: gold }, shoes: vermilion, holds: sceptre },
  { names, slots: { roundel: { bone: 'torso', svg: roundel, under: 'forearms' }, crown: { bone: 'head', svg: crown } }, scale: 0.84 },
);

// ---------------------------------------------------------------- she

const she: Person = {
  age: 'woman',
  stature: 'middle',
  skin: 'fair',
  skull: 'oval',
  nose: 'pointy',
  eyeShape: 'keen',
  hair: 'bun',
  hairColour: '#33283A',
  marks: ['mole'],
  turn: 0.6,
  pose: { arms: [{ to: 'aside', y: -20, elbow: 'low' }, { to: 'hip' }], hands: ['fist', 'fist'] },
};
const rollingPin = (colour: string) => limb('M0 26V-136', colour, 12) + solid(box(-15, -116, 30, 96, 10), colour, '', 5);
export const wife = rigOf(
  {
    ...she,
    face: 'suspicious',
    lips: 'none',
    top: { kind: 'apron', colour: '#6C84B0', second: '#D8D0C0' },
    bottom: { kind: 'trousers', colour: '#685868' },
    holds: { left: rollingPin('#C4A470') },
  },
  { names: talks, scale: 0.8 },
);
const tiara =
  [-56, -28, 28, 56, 0]
    .map((turn) =>
      put(shape('M0 -40Q-28 -84 0 -112Q28 -84 0 -40Z', gold, 4) + <circle cy="-82" r="8" fill="#3C94E8" stroke-width="3" />, {
        turn,
        y: -126,
      }),
    )
    .join('') +
  solid('M-76 -140Q0 -214 76 -140Q0 -168 -76 -140Z', '#3C94E8', '', 3) +
  thing('hibiscus', { size: 46, y: -176 }) +
  both(
    stroke('M64 -160H104V-100', 4) +
      times(3, (i) => <circle cx="104" cy={i * 17 - 140} r="7" fill="#FFFFFF" stroke-width="3" />) +
      shape('M104 -100l9 30h-18Z', vermilion, 3),
  );
const brandishing = (up: number): Pose => ({ arms: [{ to: 'aside', y: up }, { to: 'hip' }], head: -up / 5 });
export const empress = rigOf(
  {
    ...she,
    face: 'smug',
    lips: '#C92F4B',
    marks: ['mole', 'blush', 'drops'],
    top: { kind: 'robe', colour: '#E8407C', second: gold },
    holds: { left: rollingPin(gold) },
  },
  {
    names: { ...talks, party: between(0.8, brandishing(10), brandishing(-40), 'laughing') },
    slots: { tiara: { bone: 'head', svg: tiara } },
    scale: 0.8,
  },
);

// ---------------------------------------------------------------- their son, and his homework

const son: Person = {
  age: 'boy',
  skin: 'tan',
  hair: 'topknot',
  hairColour: '#33283A',
  eyeShape: 'oval',
  marks: ['blush'],
  turn: -0.4,
  pose: { arms: [{ to: 'hip' }, [44, 96]], hands: ['fist', 'fist'] },
};
const sums = (rows: number) =>
  stroke(
    times(rows, (i) => `M-14 ${i * 18 + 14}h12m8 0h${i % 2 ? 20 : 12}`),
    4,
    '#7C7490',
  );
export const boy = rigOf(
  {
    ...son,
    face: 'sleepy',
    top: { kind: 'plain', colour: '#88A070' },
    bottom: { kind: 'shorts', colour: '#8C6C58' },
    shoes: 'bare',
    holds: { right: shape('M-26 -4H38V60H-26Z', '#F4ECD8', 4) + sums(3), over: 'arm' },
  },
  { names: talks, slots: { patch: patch(-32, -44) }, scale: 0.66 },
);
const scroll =
  shape('M-26 0H38V96Q40 112 70 108Q104 96 116 116L100 142Q84 126 50 140Q-26 146 -26 96Z', '#FFFAEC', 4) +
  sums(6) +
  limb('M-34 0H46', vermilion, 14) +
  limb('M120 110L98 148', vermilion, 16);
export const prince = rigOf(
  { ...son, face: 'shocked', top: { kind: 'robe', colour: jade, second: gold }, shoes: vermilion, holds: { right: scroll, over: 'arm' } },
  {
    names: { ...talks, party: between(0.8, { head: 6 }, { head: -6, lift: 20 }, 'laughing') },
    slots: {
      coronet: {
        bone: 'head',
        svg:
          limb('M-54 -206H54', jade, 10) +
          solid('M-34 -180L-38 -232L-16 -218L0 -246L16 -218L38 -232L34 -180Z', gold, dot(0, -202, 8, vermilion), 4),
      },
    },
    scale: 0.66,
  },
);
