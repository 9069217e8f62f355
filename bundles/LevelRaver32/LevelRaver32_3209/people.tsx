/** The girl, in pieces that are haunted one by one, and the two bailiffs of the underworld. */
import {
  between,
  both,
  box,
  dot,
  figure,
  fill,
  type Movement,
  type Person,
  type Pose,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  unlined,
} from 'art';
import { inParts } from 'art/people/parts';
import { keysFor } from 'art/people/rig';
import { times } from 'art/places/brush';
import { trim } from 'art/rig/tailor';

// ---------------------------------------------------------------- the girl

const girl: Person = {
  age: 'woman',
  skin: 'fair',
  skull: 'round',
  nose: 'button',
  eyeShape: 'round',
  hair: 'puffs',
  hairColour: '#7A3A5A',
  marks: ['blush', 'freckles'],
  lips: 'none',
  top: { kind: 'pyjamas', colour: '#FFC93C', second: '#FFFFFF' },
  shoes: '#FF8FB1',
  turn: 0,
  scale: 0.9,
};
const pale = '#DDF3F0';
const haunted: Person = { hair: 'bald', skin: pale, top: { kind: 'robe', colour: '#FFFFFF', second: '#9FE8D0' }, shoes: 'bare' };
const parts = inParts(girl);

const arms = (left: [number, number], right = left): Pose => ({ arms: [left, right], hands: ['open', 'open'] });

const clutching = (y: number): Pose => ({
  arms: [
    { to: 'chest', x: 22, y: y - 6, slack: 1.3 },
    { to: 'chest', x: 22, y: 6 - y, slack: 1.3 },
  ],
  hands: ['fist', 'fist'],
});

function headless(change: Person, names: Record<string, Movement>, slots = {}) {
  const whole = rigOf({ ...girl, ...change, pose: { turn: 0, chin: 0 } }, { names, slots, scale: girl.scale });
  const body = {
    ...whole,
    slots: whole.slots.filter(({ name }) => !/^(skull|tint|hair|wrinkles|mouth|nose|eyes|brows|extra)$/.test(name)),
  };
  return trim({
    ...body,
    animations: Object.fromEntries(Object.entries(body.animations).map(([name, one]) => [name, keysFor(body, one)])),
  });
}
export const body = headless({}, { idle: between(0.24, clutching(0), clutching(12)) });
const mane = shape(
  'M0 -212C-120 -212 -126 -90 -122 0L-128 120L-98 92L-84 136L-60 90H60L84 136L98 92L128 120L122 0C126 -90 120 -212 0 -212Z',
  '#26203E',
);
export const ghostBody = headless(
  haunted,
  {
    idle: between(2, arms([92, -84], [78, -70]), arms([78, -70], [92, -84])),
    dance: between(0.7, arms([96, 50], [60, -70]), arms([60, -70], [96, 50])),
  },
  { mane: { bone: 'head', svg: mane, under: 'hairBack' } },
);

export const hair = parts.only(/^hair$/);
export const lankHair = parts.on(
  'head',
  both(
    shape('M0 -210C70 -212 112 -170 112 -90L108 40L92 10L84 56Q92 -40 78 -104Q60 -150 0 -172Z', '#26203E') +
      stroke('M36 -190Q80 -172 94 -120', 5, '#5A5488'),
  ),
);
export const rosyFace = parts.head({ eyes: 'wide', brows: 'sad', mouth: 'wobble', extra: 'sweat' }, { without: /^hair$/ });
const rings = unlined(both(<ellipse cx={38} cy={2} rx={37} ry={41} fill="#6A5AA0" /> + dot(66, 48, 13, '#FF6A8A')));
export const ghostFace = parts.head(
  { skin: pale, marks: [], eyes: 'tired', brows: 'flat', mouth: 'flat' },
  { without: /^hair$/, worn: [{ name: 'rings', bone: 'face', svg: rings, under: 'mouth' }] },
);
const gape = shape('M-38 40Q0 30 38 40Q44 100 0 102T-38 40Z', '#6A1E3A') + shape('M-22 37H22V50H-22Z', '#FFFFFF', 3);
export const openMouth = parts.on('face', gape + shape('M-22 92Q-22 64 0 68Q22 64 22 92Q0 106 -22 92Z', '#FF7A9A', 4));
export const tongue = parts.on(
  'face',
  gape +
    shape('M-26 68Q0 58 26 68C40 110 0 130 16 160Q34 186 70 158Q66 214 14 210C-60 196 -22 120 -26 68Z', '#F2404F') +
    stroke('M0 76C6 110 -22 140 -6 172', 4, '#B02040'),
);

// ---------------------------------------------------------------- the bailiffs

/** Their badge of office, for a head's bone. */
const tallHat = (colour: string, band: string) =>
  solid('M-84 -164L-46 -350Q0 -364 46 -350L84 -164Q0 -186 -84 -164Z', colour) +
  shape('M-20 -330H20L26 -204H-26Z', band, 4) +
  stroke('M-8 -312h16l-16 18h18l-18 20h18l-18 20h20l-10 28', 5, '#D8304A') +
  shape('M-92 -150Q0 -178 92 -150L84 -184Q0 -208 -84 -184Z', band);
export const herHat = parts.on('head', put(tallHat('#E8405A', '#FFE07A'), { y: -34, scale: 0.86, turn: 4 }));

const link = (x: number, y: number, rx: number, ry: number) =>
  <ellipse cx={x} cy={y} rx={rx} ry={ry} fill="none" stroke="#3B1B20" stroke-width={13} /> +
  <ellipse cx={x} cy={y} rx={rx} ry={ry} fill="none" stroke="#C4CCE4" stroke-width={6} />;
const chain = times(5, (i) => link(0, i * 26, i % 2 ? 5 : 12, 17));

const stout: Person = {
  age: 'man',
  build: 'plump',
  skin: '#9FB4F0',
  skull: 'broad',
  nose: 'bulb',
  browShape: 'bushy',
  hair: 'bald',
  hairColour: '#26203E',
  beard: 'handlebar',
  top: { kind: 'robe', colour: '#3A3460', second: '#FFD34E' },
  shoes: '#26203E',
  face: 'angry',
};
const blackHat = { hat2: { bone: 'head', svg: tallHat('#3A3460', '#FFE07A') } };
const fist = (x: number, y: number, body: number): Pose => ({
  arms: [{ to: 'hip' }, { to: 'cheek', x, y, elbow: 'low' }],
  hands: ['fist', 'fist'],
  body,
});
/** The blow lands half a second into each round, when it is heard. */
const pound: Movement = {
  duration: 3.2,
  steps: [
    { at: 0, ...fist(30, -10, 0), mouth: '', eyes: '' },
    { at: 0.35, ...fist(24, 50, -8) },
    { at: 0.5, ...fist(62, -30, 7), mouth: 'shout' },
    { at: 1.1, ...fist(40, -30, 2), mouth: '' },
    { at: 2.2, ...fist(36, -36, 0), head: 7, eyes: 'side', stretch: 1.03 },
    { at: 3.2, ...fist(30, -10, 0) },
  ],
};
export const knocking = rigOf(
  { ...stout, turn: 0.8, holds: { left: chain }, pose: fist(30, -10, 0) },
  { scale: 0.64, names: { animation: pound }, slots: blackHat },
);
export const entering = rigOf(
  { ...stout, view: 'side', face: 'suspicious', holds: chain },
  { scale: 0.64, names: { animation: 'walk' }, slots: blackHat },
);
export const admiring = rigOf(
  { ...stout, turn: 0.7 },
  { scale: 0.68, names: { animation: { move: 'beg', face: 'love' } }, slots: blackHat },
);

const lanky: Person = {
  age: 'man',
  build: 'slim',
  skin: '#F0F6FF',
  skull: 'gaunt',
  nose: 'long',
  eyeShape: 'droopy',
  hair: 'bald',
  top: { kind: 'coat', colour: '#FFFFFF' },
  bottom: { kind: 'none' },
  turn: 0.6,
};
const list =
  shape(box(-34, -40, 68, 150, 4), '#FFF0C0', 5) + times(5, (i) => stroke(`M-18 ${-14 + i * 24}h36`, 5, i < 4 ? '#9A8A6A' : '#F2545B'));
const wispyTail =
  shape('M-54 -20C-60 70 -30 120 -96 150C10 170 60 80 54 -20', '#FFFFFF') + unlined(fill('M-50 -40H50V-10H-50Z', '#FFFFFF'));
/** The clerk has no legs, and floats. */
const clerk = (change: Person) =>
  figure(
    { ...lanky, scale: 0.52, ...change },
    {
      worn: [
        { name: 'hat2', bone: 'head', svg: tallHat('#FFFFFF', '#9FE8D0') },
        { name: 'wisp', bone: 'hips', svg: wispyTail, under: 'skull' },
      ],
      only: (slot) => !/^(leg|foot|pelvis)/.test(slot),
    },
  );
export const checking = clerk({
  face: 'suspicious',
  pose: { arms: [{ to: 'hip' }, { to: 'chest', x: 50 }], hands: ['fist', 'fist'] },
  holds: list,
});
export const cheering = clerk({ face: 'laughing', pose: 'cheer' });

// ---------------------------------------------------------------- found out

const coils = [-104, -66, -28].map((y) => times(7, (i) => link(-72 + i * 24, y + 10 - (i - 3) ** 2, 16, i % 2 ? 5 : 11))).join('');
export const arrested = rigOf(
  { ...girl, pose: 'secret' },
  { scale: 0.9, names: { animation: 'cry' }, slots: { coils: { bone: 'torso', svg: coils, under: 'skull' } } },
);
export const gloating = rigOf(
  { ...stout, face: 'evil', turn: 0.6, pose: 'point' },
  { scale: 0.9, names: { animation: 'idle' }, slots: blackHat },
);
export const lead = times(7, (i) => link(i * 24, i * 7, 16, i % 2 ? 5 : 11));
