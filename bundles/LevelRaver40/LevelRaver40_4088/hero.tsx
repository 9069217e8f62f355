/** The captive, with all that is put on him and taken off; and how he leaves. His feet stand on 0, 0. */
import { animal, both, box, dot, fill, limb, type Person, person, puff, put, shape, solid, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';

const looks: Person = {
  age: 'man',
  build: 'strong',
  stature: 'middle',
  skin: 'light',
  skull: 'chiselled',
  nose: 'straight',
  eyeShape: 'keen',
  marks: ['cleft'],
  hair: 'curtains',
  hairColour: '#F2C14E',
  top: { kind: 'undershirt' },
  bottom: { kind: 'trousers', colour: '#8E3B56' },
  shoes: '#7A4A2A',
};
export const hero = inParts({ ...looks, top: { kind: 'undershirt', colour: '#8FCBB4' }, bottom: looks.bottom, pose: 'chair', scale: 1.35 });
export const wound = [0, -232] as const;
export const mouthAt = [0, -420] as const;
export const wrists = [
  [-169, -612],
  [169, -645],
] as const;

const chained = (change?: Person) =>
  hero.arm('Left', wrists[0], { hand: 'open', slack: 1.08 }, change) + hero.arm('Right', wrists[1], { hand: 'open', slack: 1.08 }, change);
export const armsUp = chained();

/** Both are held at their 0, 0. */
export const mirror =
  limb('M0 30V-40', '#F2C14E', 16) +
  solid('M0 -30C-58 -30 -58 -140 0 -140S58 -30 0 -30Z', '#F2C14E', '', 4) +
  shape('M0 -42C-42 -42 -42 -128 0 -128S42 -42 0 -42Z', '#CFF2FF', 4) +
  stroke('M-16 -84L4 -110M-8 -68L14 -96', 5, '#FFFFFF');
export const comb =
  stroke(Array.from({ length: 8 }, (_, i) => `M0 ${-108 + i * 10}h30`).join(''), 5) + solid(box(-10, -116, 20, 136, 9), '#FF8FB1', '', 3);

/** First things first. */
export const armsFree =
  hero.arm('Left', [-190, -400], { hand: 'fist', elbow: 'low', slack: 1.5, holds: put(comb, { turn: 24, scale: 1.2 }) }) +
  hero.arm('Right', [214, -350], { hand: 'fist', elbow: 'low', slack: 1.4, holds: put(mirror, { y: -20, turn: -6, scale: 1.1 }) });

const claws = (width: number, colour: string, long = 16) =>
  stroke([-13, 0, 13].map((x) => `M${x + 5} ${-long}l-10 ${long * 2}`).join(''), width, colour);
const onWound = (art: string) => put(art, { x: wound[0], y: wound[1] });

/** All the fuss is about this. */
export const body =
  hero.body() +
  onWound(shape('M-48 -30L-20 -44L0 -34L28 -46L50 -24L42 0L52 26L22 42L0 32L-26 44L-50 22L-40 -2Z', '#FFD9BC', 4) + claws(5, '#F2728A'));
export const cheekScratch = put(claws(3.5, '#F2728A', 9), { x: 66, y: -446, scale: 0.8 });
export const blush = both(<ellipse cx={64} cy={-452} rx={25} ry={14} fill="#FF7F96" fill-opacity={0.55} />);

const silk: Person = { top: { kind: 'shirt', colour: '#F4F0FF' } };
export const sleeves = chained(silk);
export const shirt = (
  <>
    {hero.only(/^torso$/, silk)}
    {solid(puff(0, -300, 22, 32, 8), '#FFFFFF', stroke('M-10 -310h20M-10 -292h20', 3, '#B8B0D8'), 4)}
    {put(claws(11, '#3B1B20', 26) + claws(4, '#8FCBB4', 24), { x: 40, y: -232 })}
  </>
);
export const shirtDown = put(
  limb('M20 -10Q70 -16 84 6', '#F4F0FF', 24) +
    solid(
      'M-56 10Q-66 -20 -34 -26Q-24 -50 4 -38Q36 -44 42 -18Q62 -4 46 12Z',
      '#F4F0FF',
      stroke('M-32 -12q14 8 22 -6M8 -22q4 16 22 16', 3, '#B8B0D8'),
      4,
    ) +
    solid(puff(-6, -36, 18, 13, 7), '#FFFFFF', '', 3),
  { x: 168, y: 6 },
);
export const pullDown = shape('M-13 -36H13V0H32L0 38L-32 0H-13Z', '#7BE07A', 5);

const drop = (x: number, y: number) => put(shape('M0 -12C12 3 10 13 0 13S-12 3 0 -12Z', '#9BE0FF', 3), { x, y });
export const wet = onWound(fill(puff(0, 4, 44, 36, 7), '#7FD4FF', 0.5) + drop(-34, 44) + drop(8, 56) + drop(40, 34));
export const iodineStain = onWound(fill(puff(0, 0, 38, 32, 7), '#D98A2B', 0.6));
export const compress = onWound(
  solid(box(-52, -42, 104, 84, 10), '#FFF3DC', stroke('M0 -18V18M-18 0H18', 12, '#4FB874'), 5) +
    both(shape(box(42, -12, 30, 24, 3), '#F2C58A', 4)),
);
export const plaster = thing('plaster', { x: 64, y: -446, size: 58 });

const turn = (y: number, tilt: number, wide: number) => put(solid(box(-wide, -17, wide * 2, 34, 12), '#FFFFFF', '', 5), { y, turn: tilt });
export const winding = put(turn(0, 0, 104), { x: 104 });
const bow =
  both(solid('M0 0C30 -50 76 -40 66 -2C72 36 30 40 0 0Z', '#FFB0C8', '', 5) + solid('M4 6L50 62L24 66Z', '#FFB0C8', '', 3)) +
  solid(box(-14, -15, 28, 30, 9), '#FF8FB1', '', 3);
export const wrapped =
  [turn(-172, -4, 84), turn(-198, 6, 90), turn(-226, -6, 96), turn(-254, 7, 102), turn(-282, -5, 106)].join('') + put(bow, { y: -230 });

export const ball = solid('M-56 0a56 56 0 1 0 112 0a56 56 0 1 0 -112 0Z', '#4A4660', stroke('M-34 -14q6 -22 28 -26', 7, '#A9B2C6'));

/** Around a wrist. */
export const shackle = solid(box(-38, -17, 76, 34, 8), '#8A93A8', dot(-24, 0, 4) + dot(24, 0, 4), 5) + thing('lock', { y: 30, size: 48 });
/** Upwards from 0, 0. */
export const chain = (links: number) =>
  Array.from({ length: links }, (_, i) =>
    i % 2 ? limb(`M0 ${-i * 30 - 44}v26`, '#8A93A8', 9) : shape(box(-12, -i * 30 - 48, 24, 36, 12), '#A9B2C6', 5),
  ).join('');

// ---------------------------------------------------------------- the escape

const her = inParts({
  age: 'woman',
  stature: 'short',
  build: 'normal',
  skin: 'tan',
  skull: 'heart',
  nose: 'snub',
  hair: 'plait',
  hairColour: '#2B2233',
  top: { kind: 'jacket', colour: '#3FA08F', second: '#FFF3DC' },
  bottom: { kind: 'trousers', colour: '#5A4A44' },
  pose: {
    view: 'side',
    legs: [
      [-34, -74],
      [64, -52],
    ],
    toes: [-20, 10],
  },
  scale: 1.05,
});
const high = her.at('face')[1] - 130;
const posing = person({
  ...looks,
  top: { kind: 'bandages' },
  bottom: looks.bottom,
  face: 'cheeky',
  pose: { arms: [{ to: 'high', x: 16, y: 40 }, [4, 0]], hands: ['fist', 'mitten'], head: -30 },
  holds: { left: put(mirror, { turn: -70 }) },
  scale: 1.02,
});

/** He protects her, and she carries him, his iron ball and the savage beast on top. */
export const getaway = (
  <>
    {put(chain(2), { x: -250, y: high - 100, turn: 30 })}
    {put(ball, { x: -160, y: high - 184 })}
    {animal('kitten', { pose: 'sit', face: 'smug', x: -160, y: high - 232 })}
    {put(posing + put(bow, { y: -230, scale: 0.6 }), { x: -250, y: high - 74, turn: 86 })}
    {thing('plaster', { x: 136, y: high - 142, size: 46, turn: 30 })}
    {/* Seen from the side, this arm's places count backwards. */}
    {her.arm('Left', [140, high + 24], { hand: 'open', slack: 1.05 })}
    {her.arm('Right', [120, high + 14], { hand: 'open', slack: 1.05 })}
    {her.body()}
    {her.only(/^(skull|hair|hairSide|mouth|nose|eyes|brows|extra)$/, { eyes: 'half', brows: 'flat', mouth: 'flat', extra: 'sweat' })}
  </>
);
