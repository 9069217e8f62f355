/** The two who packed light, layer by layer. Each is drawn around his neck, and hangs from his `grip`. */
import {
  body,
  both,
  box,
  dot,
  fill,
  hand,
  limb,
  type Person,
  person,
  puff,
  put,
  rigOf,
  shade,
  shape,
  skins,
  solid,
  star,
  stroke,
  thing,
} from 'art';

const gold = '#FFD34E';
const headOf = (who: Person) => rigOf({ ...who, crop: 'head' }, { names: { idle: 'idle', talk: 'talk' }, scale: 0.82 });
const mirrored = (art: string) => put(art, { flip: true });

const trunk = (wide: number, low: number) =>
  `M-24 -4Q0 10 24 -4Q${wide + 6} 0 ${wide + 4} 44L${wide} ${low}Q0 ${low + 14} ${-wide} ${low}L${-wide - 4} 44Q${-wide - 6} 0 -24 -4Z`;
const legs = (wide: number, low: number) =>
  `M${-wide + 6} 168H${wide - 6}L${wide + 10} ${low}H${58 - wide * 0.7}L0 250L${wide * 0.7 - 58} ${low}H${-wide - 10}Z`;
const neck = (skin: string) => limb('M0 -24V6', skin, 38);

/** The arm that she holds, to the right; it ends at the wrist. */
const upArm = 'M46 34Q126 20 116 -104';
const heldArm = (skin: string) =>
  limb('M46 34Q126 20 114 -134', skin, 28) + put(hand('open', { skin, size: 1.1 }), { x: 114, y: -130, turn: 178 });
export const grip = [114, -149] as const;
/** With nothing to stand on, the toes point down. */
const dangling = (foot: string, x = 40, y = 356, turn = 24) => both(put(put(foot, { x: -x, y: -y }), { x, y, turn }));
const hangingSleeves = (colour: string, wide: number) => both(limb('M56 30Q104 70 100 160', colour, wide));

// ---------------------------------------------------------------- her best friend

const friend: Person = {
  age: 'man',
  skin: 'light',
  skull: 'heart',
  nose: 'pointy',
  eyeShape: 'close',
  hair: 'curly',
  hairColour: '#D9703A',
  beard: 'goatee',
  marks: ['freckles'],
  face: 'scared',
  tint: 'none',
};
export const friendsHead = headOf(friend);
export const relievedHead = headOf({ ...friend, face: 'laughing' });
const waving = 'M-46 34Q-118 40 -138 -34';
const spots = (colour: string, draw = (x: number, y: number) => dot(x, y, 8, colour)) =>
  Array.from({ length: 36 }, (_, i) => draw((i % 6) * 34 - 92 + (Math.floor(i / 6) % 2) * 17, 186 + Math.floor(i / 6) * 34)).join('');
const heart = (x: number, y: number) => put(fill('M0 8C-16 -4 -6 -14 0 -5C6 -14 16 -4 0 8Z', '#F2545B'), { x, y });

export const friendsBody = (
  <>
    {heldArm(skins.light)}
    {limb('M-46 34Q-118 40 -142 -50', skins.light, 26)}
    {put(hand('open', { size: 1.05 }), { x: -141, y: -46, turn: 162 })}
    {dangling(solid('M22 340H60V372Q88 374 86 392H22Z', '#FFE08A', '', 4))}
    {solid(legs(50, 350), '#FFF3DC', spots('', heart), 6)}
    {neck(skins.light)}
    {solid(trunk(48, 176), '#BFE8F7', [36, 72, 108, 144].map((y) => stroke(`M-60 ${y}Q0 ${y + 10} 60 ${y}`, 10, '#FFFFFF')).join(''), 6)}
    {solid('M-14 66H44V108Q15 132 -14 108Z', '#FF8FB1', stroke('M-14 78H44', 3) + dot(15, 92, 5), 5)}
  </>
);

/** It peeps out of his pocket. */
export const chainEnd = stroke('M2 64Q8 34 24 48T40 62', 6, '#E0A020');

const jacket = '#FF7A59';
const muscles = solid(
  'M-24 -6Q0 12 24 -6Q104 -10 98 60Q90 120 62 182Q0 196 -62 182Q-90 120 -98 60Q-104 -10 -24 -6Z',
  jacket,
  both(stroke('M2 70Q40 98 78 62M8 114H42M8 146H36', 5, shade(jacket, 0.5))) +
    stroke('M0 8V190', 6, '#FFF3DC') +
    fill(box(-7, 20, 14, 24, 4), '#C9D2E3'),
);
const bulge = (x: number, y: number) => solid(puff(x, y, 36, 38, 4), jacket, '', 6);
export const muscleJacket = limb(upArm, jacket, 42) + bulge(106, -4) + limb(waving, jacket, 40) + bulge(-104, 16) + muscles;
export const looseJacket = put(hangingSleeves(jacket, 40) + both(bulge(100, 66)) + muscles, { y: -90 });

/** From the outermost. */
export const trousers = [
  ['#4B6FB5', both(stroke('M34 176Q40 210 74 208M36 280h30M38 294h26', 4, '#BFD8FF'))],
  ['#5CC46B', stroke('M-60 160V380M-25 160V380M25 160V380M60 160V380M-99 210H99M-99 260H99M-99 310H99', 8, '#2F8A55')],
  ['#FFC24E', spots('#7A4A2A')],
  ['#8C6BE0', spots('', (x, y) => put(fill(star(5, 10), '#FFF3DC'), { x, y }))],
  ['#F2545B', both(stroke('M44 168L58 360', 8, '#FFFFFF'))],
].map(([colour, pattern], i) => solid(legs(72 - i * 4.5, 336 + i * 5), colour, pattern + stroke('M-80 184H80', 4), 6));

export const platformShoes = dangling(
  solid(box(14, 388, 84, 56, 10), '#FFFFFF', stroke('M10 406H100M10 424H100', 5, '#FF8FB1'), 5) +
    solid('M18 352H64V364Q98 366 98 392H16Z', '#2FB8B0', stroke('M52 372l10 -6M62 380l10 -6', 3, '#FFFFFF'), 4),
  40,
  400,
  10,
);
export const insole = shape('M-36 -8Q-6 -2 30 -10Q46 -2 34 8H-34Q-44 0 -36 -8Z', '#FFB0C8', 4);

export const rucksack = (
  <>
    {stroke('M16 -62Q50 -104 74 -80', 12)}
    {stroke('M16 -62Q50 -104 74 -80', 5, '#D9A441')}
    {solid(box(-52, -68, 104, 140, 30), '#F2C14E')}
    {solid(box(-34, 6, 68, 50, 10), '#E0913A', stroke('M-34 22H34', 4), 4)}
    {solid('M-52 -40Q-52 -68 -22 -68H22Q52 -68 52 -40V-22Q0 -6 -52 -22Z', '#E0913A', dot(0, -24, 6), 4)}
  </>
);
export const herThings = (['dress', 'highHeel', 'sunHat', 'kimono'] as const).map((name) => thing(name, { size: 76 }));
export const ironHeart =
  stroke('M0 -16C-50 -60 -20 -76 0 -74S50 -60 0 -16', 6, '#E0A020') +
  solid('M0 52C-74 0 -34 -50 0 -18C34 -50 74 0 0 52Z', '#F2547E', stroke('M-28 -8Q-26 -20 -14 -16', 5, '#FFFFFF'));

// ---------------------------------------------------------------- the heir

const heir: Person = {
  age: 'man',
  skin: 'tan',
  skull: 'square',
  nose: 'straight',
  browShape: 'thick',
  hair: 'slick',
  hairColour: '#2B2233',
  beard: 'pencil',
  marks: ['cleft'],
};
export const coolHead = headOf({ ...heir, face: 'smug', mouth: 'frown' });
export const sweetHead = headOf({ ...heir, eyes: 'begging', brows: 'raised', mouth: 'smile', marks: ['blush'] });
/** Both have come down on their own clothes. */
export const landed = [friend, heir].map((who) => person({ ...who, face: 'dizzy', crop: 'head', scale: 0.54 }));
export const shades = (
  <>
    {limb('M-76 -12H76', gold, 9)}
    {both(
      shape('M6 -22H70Q76 30 38 30Q8 30 6 -22Z', gold, 5) +
        fill('M14 -14H62Q64 22 38 22Q16 22 14 -14Z', '#2E2A55') +
        stroke('M26 8L40 -8', 5, '#8FA0F0') +
        put(shape(star(4, 13, 0.5), '#DFF8FF', 3), { x: 68, y: -22 }),
    )}
  </>
);
export const selfie = put(
  shape(box(-38, -48, 76, 96, 4), '#FFFFFF', 4) +
    fill(box(-31, -41, 62, 70, 2), '#FFC2D6') +
    person({ ...heir, crop: 'head', face: 'cheeky', scale: 0.27, y: -3 }) +
    heart(0, 38),
  { turn: 10 },
);

export const heirsBody = (
  <>
    {mirrored(heldArm(skins.tan))}
    {dangling(solid('M22 350H64V376Q98 380 96 400H20Z', '#7A3F2A', fill(box(50, 378, 20, 8, 3), gold), 4), 44, 372)}
    {solid(legs(60, 372), '#F4F0E6', both(stroke('M38 250L44 370', 3, '#CFC6D8')), 7)}
    {neck(skins.tan)}
    {solid(
      trunk(50, 178),
      skins.tan,
      shape('M-38 -10V40Q-40 62 -60 66V200H60V66Q40 62 38 40V-10H24Q0 56 -24 -10Z', '#FFFFFF', 4) + thing('teddy', { y: 112, size: 60 }),
      6,
    )}
  </>
);
export const bowTie = both(shape('M0 10L26 -4V24Z', '#2E2A55', 4)) + dot(0, 10, 7, '#2E2A55');
export const pocket = solid('M20 232H66V266Q43 284 20 266Z', '#E4DCCB', '', 4);
export const photoCorner = put(shape(box(-16, -26, 32, 36, 2), '#FFFFFF', 4) + heart(0, -12), { x: 43, y: 228, turn: 10 });

const lowered = 'M50 34Q122 70 126 150';
const raised = 'M50 34Q160 76 132 -20';
export const loweredArm =
  limb('M50 34Q122 70 127 176', skins.tan, 28) + put(hand('fist', { skin: skins.tan, size: 1.1 }), { x: 127, y: 170 });
export const phone = put(
  solid(box(-28, -48, 56, 96, 10), gold, fill(box(-21, -38, 42, 72, 4), '#6FD9F0') + thing('receiver', { size: 26, y: -2 }), 3),
  { turn: -10 },
);
export const raisedArm =
  put(phone, { x: 94, y: -76 }) +
  limb('M50 34Q166 80 124 -44', skins.tan, 28) +
  put(hand('fist', { skin: skins.tan, size: 1.05 }), { x: 126, y: -36, turn: 155 });

/** A layer is its body with the sleeve that she holds, the other sleeve down and up, and all of it once it is off. */
const layer = (body: string, colour: string, sleeve: number, cuff = (_x: number, _y: number) => '') => ({
  body: mirrored(limb(upArm, colour, sleeve)) + cuff(-116, -100) + body,
  down: limb(lowered, colour, sleeve) + cuff(126, 150),
  up: limb(raised, colour, sleeve) + cuff(132, -10),
  loose: put(hangingSleeves(colour, sleeve) + body, { y: -90 }),
});

/** Its hem has a fine line, or seven of them would hide the colours. */
const jacketOf = (wide: number, low: number, colour: string, front: string) =>
  body(trunk(wide, low), colour, front, 3) +
  stroke(trunk(wide, low), 2.5) +
  both(stroke(`M24 -4Q${wide + 6} 0 ${wide + 4} 44L${wide} ${low}`, 6));

/** Each is a little smaller and longer than the one over it, so that its hem shows. */
export const suits = ['#F2545B', '#FF9F3F', '#FFD34E', '#5CC46B', '#4FD6D6', '#4C7FE8', '#9A62E0'].map((colour, i) => {
  const front =
    shape('M-24 -6L0 84L24 -6Z', '#FFFFFF', 4) +
    both(shape('M24 -6L46 22L32 36L40 48L0 92Z', shade(colour, 0.16), 4)) +
    stroke('M0 92V230', 4) +
    dot(11, 112, 5) +
    dot(11, 138, 5);
  return layer(jacketOf(78 - i * 4, 140 + i * 10, colour, front), colour, 46 - i * 2);
});

const fur = '#8A5A4A';
const trim = (x: number, y: number, wide = 30, tall = 16) => solid(puff(x, y, wide, tall, Math.round(wide / 9) + 6), '#FFF3DC', '', 5);
const tufts = Array.from({ length: 14 }, (_, i) => stroke(`M${((i * 67) % 190) - 100} ${90 + i * 19}l6 12l6 -12`, 4, '#B98868')).join('');
export const overcoat = layer(
  solid(
    'M-30 -4H30Q98 0 100 70L128 352H-128L-100 70Q-98 0 -30 -4Z',
    fur,
    tufts + stroke('M0 60V360', 5) + [150, 210, 270].map((y) => dot(16, y, 8, gold)).join(''),
    10,
  ) +
    trim(0, 352, 128, 18) +
    trim(0, 22, 84, 30),
  fur,
  56,
  trim,
);

const links = Array.from({ length: 11 }, (_, i) => {
  const turn = (Math.PI * i) / 10;
  return <circle cx={-Math.cos(turn) * 52} cy={Math.sin(turn) * 58 - 36} r={11} fill={gold} stroke="#3B1B20" stroke-width={4} />;
}).join('');
export const goldChain = links + thing('gem', { y: 48, size: 52 });

const physician: Person = {
  age: 'grandpa',
  skin: 'fair',
  skull: 'oval',
  hair: 'wild',
  hairColour: '#FFFFFF',
  glasses: 'round',
  top: { kind: 'doctor' },
  hat: 'nurse',
};
export const clingingDoctor = person({
  ...physician,
  face: 'shocked',
  scale: 0.46,
  y: 108,
  pose: {
    arms: [{ to: 'elbow', x: -30 }, [100, 50]],
    legs: [
      [-20, 10],
      [50, -50],
    ],
    turn: -0.4,
  },
});
/** He came prepared. */
export const floatingDoctor =
  thing('umbrella', { y: -176, x: 34, size: 104 }) +
  person({ ...physician, face: 'relieved', scale: 0.32, pose: { arms: [{ to: 'hip' }, { to: 'above', x: 30 }], hands: ['fist', 'fist'] } });
