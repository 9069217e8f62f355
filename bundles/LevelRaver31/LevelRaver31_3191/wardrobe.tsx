/** The agents and their disguises. All three have one size, so that anything fits anybody; all stands on their feet's 0, 0. */
import { around, bold, both, dot, fill, hairs, inked, limb, type Person, type Pose, put, shape, solid, stroke, thing } from 'art';
import { inParts, type Parts } from 'art/people/parts';
import type { Agent } from './targets';

const size: Person = { age: 'woman', build: 'normal', stature: 'middle', skull: 'oval', scale: 1 };
const cast: Record<Agent, Person> = {
  right: { who: 'hana', hair: 'bob' },
  middle: { who: 'jade', hair: 'pixie' },
  left: { who: 'cleo', hair: 'curly' },
};
const posing = (agent: Agent, pose: Pose) => inParts({ ...cast[agent], ...size, pose });
const ready: Pose = { arms: [{ to: 'hip' }, { to: 'chest', x: 64, y: -30, elbow: 'low', slack: 1.14 }], hands: ['fist', 'fist'] };
export const people: Record<Agent, Parts> = {
  right: posing('right', ready),
  middle: posing('middle', ready),
  left: posing('left', ready),
};
const dummy = people.middle;

const outfit = (change: Person, on = dummy) => on.only(/^(torso|pelvis|skirt|coat|arm|leg.*cloth)/, change);
export const uniform = outfit({ top: { kind: 'police' }, bottom: { kind: 'trousers', colour: '#33487A' } });
export const skinOf = (agent: Agent) => people[agent].only(/^(neck|leg)/, { bottom: { kind: 'none' } });
/** In her socks. */
export const feetOf = (agent: Agent) =>
  both(shape('M-13 -22V-8Q-14 0 -22 0H-48Q-58 -8 -47 -15L-45 -22Z', { right: '#8FD0F0', middle: '#FF8FB1', left: '#A9CF7A' }[agent], 5));

// ---------------------------------------------------------------- wigs, drawn around the head

const [black, gold, plum] = ['#33283A', '#F5C542', '#B8405A'];
const buns = both(<circle cx={84} cy={-108} r={40} {...inked(black)} />) + hairs.bangs(black).front;
const lock = solid('M84 -40C150 0 112 40 138 74C156 110 120 124 134 160Q110 196 72 176C50 150 88 130 76 104C70 80 96 60 86 20Z', gold);
const waves = both(lock) + hairs.wavy(gold).front;
const ponytail =
  solid('M-96 10C-124 70 -126 150 -84 206Q-50 150 -72 84L-84 10Z', plum) +
  shape('M-114 66L-76 60L-72 80L-116 88Z', '#6FD9C0', 5) +
  hairs.bun(plum).front;
/** Around the middle of a head. */
export const onHead = (art: string, on = dummy) => on.on('head', put(art, { y: -104 }));

// ---------------------------------------------------------------- clothes

const blouse = (paint: string): Person['top'] => ({
  kind: 'shirt',
  colour: '#FFFFFF',
  altered: (_, usual) => ({ paint: usual.paint + paint }),
});
const leather: Person = { top: blouse(shape('M-70 -34H70V-14H-70Z', '#F2545B', 5)), bottom: { kind: 'skirt', colour: '#4A3530' } };
const waistcoat: Person = {
  top: blouse(both(shape('M0 -70L26 -160H70V0H0Z', '#2F6F78', 5)) + both(shape('M0 -134L22 -146V-122Z', '#F2545B', 4))),
  bottom: { kind: 'trousers', colour: black },
};
const red = '#E0344B';
const gown: Person = {
  top: {
    kind: 'dress',
    colour: red,
    altered: (_, { skirt }) => ({
      sleeves: 4,
      sleeveColour: '#FFF3DC',
      body: '#FFF3DC',
      paint: both(limb('M24 -160V-110', red, 6)) + shape('M-70 -116H70V40H-70Z', red, 5),
      skirt: skirt && { ...skirt, length: 0.7 },
    }),
  },
};

export const bomb = (across: number) => thing('bomb', { size: across });
const petals = around(8, <ellipse cy={-30} rx={12} ry={15} {...inked(gold, 4)} />);
/** The flower on the dress lacks its middle, until the bomb is that. */
export const emptyFlower = put(petals + dot(0, 0, 22, '#FFF3DC'), { y: -202 });
export const loadedFlower = put(petals + put(bomb(62), { x: 2, y: -2 }), { y: -202 });

// ---------------------------------------------------------------- shoes, their toes to the right

const pump = (colour: string, heel: number) =>
  shape(`M10 -12H26L${heel > 12 ? 19 : 26} ${heel}H13Z`, colour, 4) +
  shape(`M10 -26Q26 -22 44 -20Q54 -10 56 ${heel - 14}Q76 ${heel - 10} 76 ${heel}H46Q36 2 12 0Q4 -12 10 -26Z`, colour, 5) +
  stroke('M18 -15L34 -12', 4, '#FFFFFF');

// ---------------------------------------------------------------- things, their grip at 0, 0

const whip =
  limb('M0 -50C0 -130 62 -120 44 -60S20 10 44 34', '#D9955A', 13) + limb('M0 22V-50', black, 14) + shape('M34 30h22v20h-22Z', gold, 4);
const tray =
  thing('cocktail', { size: 58, x: -16, y: -52 }) +
  thing('juice', { size: 48, x: 24, y: -48 }) +
  shape('M-54 -26H54L42 -12H-42Z', '#C9D2E0', 5);
const hairpin =
  limb('M-44 22L36 -18', gold, 7) +
  put(around(5, <circle cy={-12} r={9} {...inked('#FF8FB1', 4)} />) + dot(0, 0, 6, gold), { x: 36, y: -18 });
const pen = shape('M-7 -22V-44L7 -58V-22Z', '#E4ECF5', 4) + shape('M-8 -24H8V30L0 44L-8 30Z', '#4C9BE8', 4) + fill('M-6 -8H6V0H-6Z', gold);

const inHand = (art: string, on = dummy) => {
  const [x, y] = on.at('heldRight');
  return put(art, { x, y });
};

export interface Disguise {
  worn: string;
  /** On the strip and in the files. */
  icon: string;
  /** The same on somebody who holds her arms in another way. */
  wornBy?: (her: Parts) => string;
}
const wigStand = <circle cy={10} r={94} {...inked('#FFFFFF')} />;
const wig = (art: string, y: number): Disguise => ({ worn: onHead(art), icon: bold(wigStand + art, { scale: 0.26, y }) });
const shoes = (art: string): Disguise => ({ worn: both(art), icon: put(art, { x: -45, y: 4, scale: 1.1 }) });
const clothes = (change: Person, scale: number, y: number, brooch = ''): Disguise => {
  const worn = outfit(change);
  return { worn, icon: bold(worn + brooch, { scale: scale * 0.9, y }), wornBy: (her) => outfit(change, her) };
};
const held = (art: string, icon: string): Disguise => ({ worn: inHand(art), icon, wornBy: (her) => inHand(art, her) });

export const disguises: Record<number, Disguise> = {
  1: wig(buns, 4),
  2: clothes(leather, 0.38, 76),
  3: shoes(pump('#4A4258', 22)),
  4: held(whip, put(whip, { scale: 0.52, x: -12, y: 16 })),
  5: { worn: put(hairpin, { x: 4, y: -520 }), icon: put(hairpin, { scale: 0.8, x: -4, y: 4 }) },
  6: wig(waves, -8),
  7: clothes(gown, 0.35, 64, emptyFlower),
  8: shoes(pump(red, 22)),
  9: held(thing('wine', { size: 84, y: -26 }), thing('wine', { size: 80 })),
  10: { worn: '', icon: thing('hammer', { size: 80 }) },
  11: wig(ponytail, -10),
  12: clothes(waistcoat, 0.28, 46),
  13: shoes(pump('#C98A4B', 8)),
  14: held(tray, put(tray, { scale: 0.76, y: 34 })),
  15: { worn: put(pen, { x: -24, y: -251, scale: 0.72 }), icon: put(pen, { turn: 40, scale: 0.95, y: 4 }) },
  16: { worn: loadedFlower, icon: bomb(80) },
};

const own: Record<Agent, number[]> = { right: [3, 2, 1, 5, 4], middle: [8, 7, 16, 6, 9], left: [13, 12, 15, 11, 14] };

/** Without hair, so that it fits under any wig. */
export const headOf = (agent: Agent, face: Person['face']) => people[agent].only(/^(skull|wrinkles|mouth|nose|eyes|brows)$/, { face });

/** As she should look. */
export function disguised(agent: Agent, face: Person['face'] = 'smug', her = people[agent]) {
  const [shoe, cloth, ...rest] = own[agent].map((item) => disguises[item].wornBy?.(her) ?? disguises[item].worn);
  return skinOf(agent) + shoe + cloth + headOf(agent, face) + rest.join('') + her.only(/^hand/);
}

const triumphs: Record<Agent, Pose> = {
  right: { arms: [{ to: 'hip' }, { to: 'high', x: -20 }], hands: ['fist', 'fist'] },
  middle: { arms: [{ to: 'high' }, { to: 'aside' }], hands: ['open', 'fist'] },
  left: { arms: [{ to: 'hip' }, { to: 'aside', x: -10 }], hands: ['thumb', 'fist'] },
};
export const triumphant = (agent: Agent) => disguised(agent, agent === 'left' ? 'smug' : 'laughing', posing(agent, triumphs[agent]));
