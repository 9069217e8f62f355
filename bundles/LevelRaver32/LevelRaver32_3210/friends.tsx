/** The four friends, in parts, and the wildlife that has moved in with them. Everybody's feet stand on 0, 0. */
import { both, box, dot, fill, hand, inked, limb, type Person, put, shape, skins, solid, star, stroke, unlined } from 'art';
import { inParts } from 'art/people/parts';
import { times } from 'art/places/brush';

const eye = (x: number, y: number, r: number) => <circle cx={x} cy={y} r={r} {...inked('#FFFFFF', 4)} /> + dot(x + 1, y + 1, r * 0.45);

// ---------------------------------------------------------------- the one in stripes

export const sailor = inParts({
  age: 'man',
  stature: 'middle',
  build: 'slim',
  skull: 'oval',
  skin: 'brown',
  hair: 'twists',
  hairColour: '#33283A',
  beard: 'goatee',
  nose: 'straight',
  top: { kind: 'striped', colour: '#FFFFFF', second: '#2C4FA8' },
  bottom: { kind: 'trousers', colour: '#F4E3C8' },
  shoes: '#E8404E',
  scale: 0.92,
});
export const sailorBody = sailor.body({}, { without: /^footLeft/ }) + sailor.arm('Right', [66, -160], { slack: 1.06 });
export const sailorShoe = sailor.only(/^(foot|leg)Left/);
export const sailorArms = {
  tugging: sailor.arm('Left', [-104, -272], { hand: 'fist', elbow: 'low', slack: 1.9 }),
  waving: sailor.arm('Left', [-100, -310], { hand: 'open', elbow: 'low', slack: 1.5 }),
};
const silk = (d: string) =>
  solid(
    d,
    '#FF6FB0',
    times(26, (i) => put(fill(star(5, 11, 0.55), i % 2 ? '#FFE23A' : '#7CF0DC'), { x: -96 + ((i * 67) % 250), y: -70 + i * 9 })),
    6,
  );
/** The wind has wrapped it round his head. Around the middle of his face. */
export const scarf = silk(
  'M-82 -50Q0 -76 78 -52Q104 -84 140 -62Q116 -48 136 -20Q104 -30 80 6Q10 34 -48 18Q-70 60 -100 124L-118 122Q-112 30 -82 -50Z',
);
export const flag = silk('M0 -26Q30 -44 60 -26T124 -30L112 0L126 26Q90 40 60 24T0 24Z');

const purple = '#B45CE0';
export const octopus = (
  <>
    {both(limb('M12 -22Q20 8 40 0T62 -18M20 -34Q48 -24 58 -44T52 -66', purple, 16))}
    {both(limb('M8 -24Q4 4 18 6', purple, 16))}
    {solid('M0 -104C56 -104 50 -44 30 -22H-30C-50 -44 -56 -104 0 -104Z', purple, dot(-18, -86, 7, '#E0B0FA') + dot(6, -92, 4, '#E0B0FA'))}
    {eye(-15, -56, 13) + eye(15, -56, 13)}
    {stroke('M-9 -35Q0 -27 9 -35', 4)}
  </>
);

// ---------------------------------------------------------------- the diver

const diverLooks: Person = {
  age: 'man',
  stature: 'short',
  build: 'plump',
  skull: 'brick',
  skin: 'olive',
  hair: 'curly',
  hairColour: '#5A3A30',
  nose: 'round',
  marks: ['blush'],
  top: { kind: 'tshirt', colour: '#3CC8A0', second: '#FFF3DC' },
  bottom: { kind: 'shorts', colour: '#2C4FA8' },
  shoes: '#FFD23E',
};
export const diver = inParts(diverLooks);
const rightLeg = /^(leg|foot)Right/;
const coy = inParts({
  ...diverLooks,
  pose: {
    legs: [
      [3, 0],
      [40, 52],
    ],
  },
});
export const diverLegs = { popped: coy.only(rightLeg), standing: diver.only(rightLeg) };
export const diverBody =
  diver.body({}, { without: rightLeg }) +
  diver.arm('Left', [-104, -160], { slack: 1.08 }) +
  diver.arm('Right', [92, -206], { hand: 'fist', slack: 1.4 });
export const belly = (
  <>
    {solid('M-80 -206Q0 -226 80 -206C108 -150 84 -102 0 -102S-108 -150 -80 -206Z', skins.olive, stroke('M-8 -146q8 12 16 0', 5))}
    {limb('M-80 -210Q0 -232 80 -210', '#3CC8A0', 22)}
    {put(shape(star(5, 25, 0.5), '#FF7A4A', 4), { x: -42, y: -168, turn: 14 })}
  </>
);
const glass = 'M-78 -30Q-78 -58 -44 -58H44Q78 -58 78 -30V6Q78 32 44 32Q22 32 14 14H-14Q-22 32 -44 32Q-78 32 -78 6Z';
export const mask = diver.on(
  'face',
  limb('M20 58Q104 78 106 10V-110', '#FF7A4A', 20) +
    limb('M-92 -16H-80M80 -16H92', '#33385C', 20) +
    unlined(fill('M-76 -30q19 -12 38 0t38 0t38 0t38 0V28H22L14 14H-14L-22 28H-76Z', '#3CC0F0', 0.62)) +
    put(shape('M-22 0Q-4 -22 16 -3L30 -14V14L16 3Q-4 22 -22 0Z', '#FF8A2E', 4) + unlined(dot(-11, -2, 3)), { x: 30, y: 2, scale: 1.15 }) +
    limb(glass, '#FFD23E', 14),
);
export const raisedMask = diver.on(
  'face',
  put(
    limb('M-108 -6H108', '#33385C', 20) +
      unlined(fill(glass, '#BCE8FA')) +
      stroke('M-50 -6L-28 -36M-28 -6L-18 -20', 7, '#FFFFFF') +
      limb(glass, '#FFD23E', 16),
    { y: -92, scale: 0.74 },
  ),
);

// ---------------------------------------------------------------- the one with the cone

export const catcher = inParts({
  age: 'woman',
  stature: 'middle',
  build: 'slim',
  skull: 'heart',
  skin: 'light',
  hair: 'slant',
  hairColour: '#33283A',
  eyeShape: 'oval',
  marks: ['drops'],
  top: { kind: 'dress', colour: '#FFD23E', second: '#FFFFFF' },
  scale: 0.94,
});
export const catcherBody = catcher.body() + catcher.arm('Left', [-52, -196], { hand: 'fist', slack: 1.35 });
const cone =
  solid(
    'M-42 -76H42L0 40Z',
    '#F0B860',
    stroke(
      times(7, (i) => `M${-90 + i * 22} -80l90 110M${90 - i * 22} -80l-90 110`),
      3,
      '#C08038',
    ),
    6,
  ) + shape(box(-47, -86, 94, 17, 8), '#F8CC80', 5);
const coneArm = catcher.arm('Right', [140, -322], { hand: 'none', elbow: 'low', slack: 1.12 });
const grip = put(hand('fist', { skin: skins.light, size: 0.85, turned: true }), { x: 138, y: -324, turn: -100 });
const drip = (x: number, y: number) => put(shape('M0 -12C14 4 10 14 0 14S-14 4 0 -12Z', '#FF9CC0', 3.5), { x, y });
export const coneArms = {
  upsideDown: put(cone, { x: 164, y: -360, turn: 180 }) + coneArm + grip + drip(146, -296) + drip(180, -284),
  upright: put(cone, { x: 164, y: -336 }) + coneArm + grip,
};
export const burnt: Person = { skin: '#F8644E', brows: 'sad', mouth: 'grit' };
/** Where her sunglasses were. */
export const paleGlasses = {
  name: 'paleGlasses',
  bone: 'face',
  under: 'eyes',
  svg: unlined(both(fill('M0 -34H72V-2Q70 34 38 34Q8 34 6 -12H0Z', '#FFF0E4'))),
};
export const steam = both(stroke('M112 10q-12 -14 0 -28t0 -28M134 -6q-12 -14 0 -28t0 -28', 7, '#FFFFFF'));

// ---------------------------------------------------------------- the one in the deckchair

const straw = '#F0C458';
export const sitter = inParts({
  age: 'woman',
  stature: 'middle',
  skull: 'oval',
  skin: 'fair',
  hair: 'plait',
  hairColour: straw,
  eyeShape: 'oval',
  marks: ['freckles'],
  pose: 'chair',
  top: { kind: 'hoodie', colour: '#FF6B5E' },
  bottom: { kind: 'trousers', colour: '#4C9BE8' },
});
export const sitterBody = sitter.body() + sitter.only(/^(arm|hand)/);
export const rolledUp = sitter.on(
  'face',
  both(<ellipse cx={32} cy={-8} rx={28} ry={33} {...inked('#FFFFFF', 5)} /> + unlined(dot(26, -29, 11) + dot(23, -32, 3, '#FFFFFF'))),
);
export const gull = (
  <>
    {solid('M-66 -44L-34 -34Q-6 -46 6 -44C-2 -96 56 -96 52 -56C62 -10 30 4 -4 4S-58 -16 -66 -44Z', '#FFFFFF')}
    {shape('M-50 -32Q-10 -40 14 -28Q0 -2 -24 -8Q-44 -14 -50 -32Z', '#A8B4D4', 4)}
    {shape('M48 -70L84 -60L50 -52Z', '#FFB02E', 4)}
    {dot(32, -66, 5) + stroke('M22 -76L40 -72', 4)}
  </>
);
const twigs = stroke(
  times(12, (i) => `M${-110 + i * 17} ${-116 + ((i * 29) % 60)}l${i % 2 ? 44 : 36} ${i % 3 ? 14 : -16}`),
  4,
  '#B8862E',
);
export const nest = sitter.on(
  'face',
  put(gull, { x: -4, y: -112, scale: 1.05 }) +
    solid(
      'M-84 20L-118 14L-100 -10L-136 -30L-108 -48L-140 -84L-104 -88L-120 -132L-70 -114Q0 -100 70 -114L116 -136L104 -92L142 -80L110 -50L136 -26L100 -12L116 18L84 16L78 -40L52 -56L40 -46L20 -62L0 -48L-22 -62L-44 -46L-56 -58L-78 -40Z',
      straw,
      twigs,
    ),
);
