/** The two couples, in parts: one belongs in red, the other in white. Everybody's feet stand on 0, 0. */
import { both, box, dot, fill, hand, inked, limb, type Person, put, shape, skins, solid, stroke, unlined } from 'art';
import { inParts, type Parts } from 'art/people/parts';
import { times } from 'art/places/brush';

const [red, white, blue, green] = ['#E23B4E', '#FFFDF4', '#3F7FD8', '#3E7F6E'];
const knit = (colour: string): Person => ({ top: { kind: 'shirt', colour } });
const [inRed, inWhite] = [knit(red), knit(white)];
const legs = /^(pelvis|leg|foot)/;

export const heart = 'M0 18C-34 -4 -16 -26 0 -10C16 -26 34 -4 0 18Z';
const diamond = 'M0 -22L17 0L0 22L-17 0Z';
const motif = (colour: string) => (colour === red ? fill(heart, '#FFE27A') : fill(diamond, blue));

/** So wide at the shoulders and at the hem, which is at y 0, and so high. */
const jumper = (colour: string, top: number, hem: number, tall: number) =>
  solid(
    `M-26 ${-tall}Q0 ${26 - tall} 26 ${-tall}H${top - 16}Q${top} ${-tall} ${top} ${24 - tall}Q${hem + 8} -50 ${hem} 0Q0 14 ${-hem} 0Q${-hem - 8} -50 ${-top} ${24 - tall}Q${-top} ${-tall} ${16 - top} ${-tall}Z`,
    colour,
    [-42, 0, 42].map((x) => put(motif(colour), { x, y: -tall * 0.5 })).join('') +
      stroke(`M-99 ${-tall * 0.5 + 34}H99M-99 ${-tall * 0.5 - 34}H99`, 5, colour === red ? '#FFE27A' : blue) +
      stroke(
        times(13, (i) => `M${-78 + i * 13} -12v24`),
        3,
        colour === red ? '#A82440' : '#C8C0D0',
      ),
  );

export const skirt = solid(
  'M-56 -48H56L84 44Q0 66 -84 44Z',
  '#B874E0',
  times(9, (i) => put(dot(0, 0, 9, '#FFF0F8') + dot(0, 0, 4, '#FFC83A'), { x: -64 + i * 16, y: i % 2 ? -8 : 28 })) +
    stroke('M-70 -38H70', 10, '#8A48B8'),
);
const atEase = (who: Parts, side: 'Left' | 'Right', x: number, y: number, change?: Person) =>
  who.arm(side, [side === 'Left' ? -x : x, y], { slack: 1.08 }, change);
/** Fingers and thumb as one half of a heart, whose middle is at 0, 0. */
const halfHeart = (skin: string) => limb('M-44 8C-60 -30 -26 -50 -5 -24M-44 8Q-24 20 -5 36', skin, 19);

// ---------------------------------------------------------------- the men

export const stout = inParts({
  ...inRed,
  age: 'grandpa',
  stature: 'middle',
  skull: 'pear',
  skin: 'fair',
  hair: 'horseshoe',
  beard: 'walrus',
  nose: 'bulb',
  marks: ['bags'],
  bottom: { kind: 'trousers', colour: '#5A4A78' },
  scale: 1.12,
});
export const stoutBody = stout.only(legs) + put(jumper(red, 68, 80, 176), { y: -142 }) + atEase(stout, 'Left', 92, -176);
export const stoutArms = {
  heart: limb('M52 -296Q62 -226 78 -262', red, 42) + put(halfHeart(skins.fair), { x: 116, y: -276 }),
  down: atEase(stout, 'Right', 92, -176),
};
export const kiss = put(
  fill('M-36 0Q-20 -26 -6 -18L0 -13L6 -18Q20 -26 36 0Q0 -8 -36 0ZM-36 4Q0 2 36 4Q22 28 0 28T-36 4Z', '#E8205A') +
    stroke('M-14 10v12M0 10v14M14 10v12', 2.5, '#FF9CB8'),
  { turn: -12, scale: 0.92 },
);

export const lanky = inParts({
  ...inWhite,
  age: 'grandpa',
  stature: 'tall',
  build: 'slim',
  skull: 'long',
  skin: 'tan',
  hair: 'receding',
  nose: 'long',
  marks: ['bags', 'folds'],
  bottom: { kind: 'trousers', colour: green },
  scale: 1.05,
});
export const lankyBody = lanky.only(/^neck$/) + put(jumper(white, 56, 62, 176), { y: -158 }) + atEase(lanky, 'Right', 76, -186);
export const lankyLegs = {
  bare: lanky.only(legs, { bottom: { kind: 'dotted' }, stockings: { kind: 'socks' } }),
  trousers: lanky.only(legs),
};
export const lankyArms = {
  heart: limb('M-42 -316Q-46 -226 -66 -262', white, 36) + put(halfHeart(skins.tan), { x: -104, y: -276, flip: true }),
  down: atEase(lanky, 'Left', 76, -186),
};
export const cap =
  solid('M-82 0C-96 -62 84 -70 82 0Z', green, stroke('M-44 -60V0M0 -60V0M44 -60V0M-90 -26H90', 4, '#7CC0A4')) +
  shape('M-86 -2Q0 -18 86 -2Q92 12 74 14Q0 0 -74 14Q-92 12 -86 -2Z', '#2C5E54', 5);
export const sparks = shape('M-44 -2L-14 -18L-8 -2L16 -20L20 -4L44 -8L14 18L8 4L-14 20L-20 4Z', '#FFE23A', 4);

// ---------------------------------------------------------------- their wives

export const slim = inParts({
  ...inWhite,
  age: 'grandma',
  stature: 'middle',
  build: 'slim',
  skull: 'oval',
  skin: 'fair',
  hair: 'bob',
  hairColour: '#F2F0F8',
  nose: 'pointy',
  marks: ['crowsfeet', 'folds', 'pearls'],
  scale: 1.14,
});
const slimJumper = (colour: string) => jumper(colour, 56, 64, 160);
const worn = (colour: string) => put(slimJumper(colour), { y: -138 }) + atEase(slim, 'Left', 78, -170, knit(colour));
export const slimClothes = { blouse: slim.only(/^torso$/) + atEase(slim, 'Left', 78, -170), white: worn(white), red: worn(red) };
export const looseJumper = put(both(limb('M48 -140Q84 -110 80 -34', white, 34)) + slimJumper(white), { y: 80 });
const crumpled = solid(
  'M0 -160H62L70 -76Q86 -66 72 -54Q94 -42 78 -30Q112 -18 116 4Q60 14 8 4Q-4 -12 10 -26Q-4 -42 10 -54Q0 -66 6 -78L0 -110Z',
  green,
  stroke('M14 -54Q40 -42 66 -54M14 -26Q44 -14 74 -30M24 -78Q44 -70 62 -78', 4, '#245048'),
);
export const slimLegs = {
  trousers: both(crumpled),
  skirt: slim.only(legs, { bottom: { kind: 'none' } }) + put(skirt, { y: -112 }),
};
const sleeve = (colour: string) => limb('M44 -278Q128 -214 148 -292', colour, 35);
export const slimSleeves = { white: sleeve(white), red: sleeve(red) };
export const waggingFinger = put(hand('point', { skin: skins.fair, size: 1.35 }), { turn: 180 });
export const victory =
  limb('M-8 -34L-20 -76M8 -34L18 -78', skins.fair, 17) + put(hand('fist', { skin: skins.fair, size: 1.1 }), { turn: 180 });

const band = stroke('M-88 -50C-70 -128 70 -128 88 -50', 17) + stroke('M-88 -50C-70 -128 70 -128 88 -50', 8, '#FF6FA8');
export const rabbitEars = slim.on(
  'face',
  solid(
    'M-62 -90C-104 -140 -100 -214 -72 -252C-30 -214 -18 -150 -26 -104Z',
    '#9A92A8',
    fill('M-50 -104C-80 -146 -80 -190 -70 -218C-46 -186 -38 -146 -50 -104Z', '#F4C0CC'),
  ) +
    solid(
      'M26 -104C20 -160 30 -214 60 -222C96 -226 122 -184 122 -146C100 -152 84 -164 76 -176C78 -140 72 -110 62 -90Z',
      '#9A92A8',
      stroke('M76 -176Q70 -196 56 -200', 4),
    ) +
    band,
);
const catEars =
  both(solid('M24 -106Q52 -152 92 -160Q104 -112 80 -72Z', '#FFAE4A', fill('M44 -104Q60 -130 80 -138Q86 -112 74 -90Z', '#FFD8E0'))) + band;
export const slimCatEars = slim.on('face', catEars);
const cheek = shape('M44 14C84 -8 122 22 114 56C108 88 66 96 40 78', '#FFB9A0', 5) + unlined(dot(88, 34, 8, '#FFE4D4'));
export const biscuit = solid(
  box(-36, -20, 72, 52, 8),
  '#E8A850',
  unlined(times(6, (i) => dot(-18 + (i % 3) * 18, -2 + Math.floor(i / 3) * 18, 3.5, '#9A6240'))),
  5,
);
export const mouthful = slim.on(
  'face',
  both(cheek) +
    put(biscuit, { y: 72, turn: 8 }) +
    stroke('M-38 50Q0 44 40 58', 6) +
    unlined(dot(-44, 112, 5, '#C98440') + dot(52, 118, 6, '#C98440') + dot(30, 134, 4, '#C98440')),
);

export const round = inParts({
  ...inRed,
  age: 'grandma',
  stature: 'short',
  skull: 'round',
  skin: 'light',
  hair: 'curly',
  hairColour: '#B8C8F0',
  eyeShape: 'small',
  lips: '#E8205A',
  bottom: { kind: 'trousers', colour: blue },
  scale: 1.14,
});
export const roundLegs = round.only(legs);
export const roundCatEars = round.on('face', put(catEars, { y: -14 }));
const thumb = (up: boolean) => put(hand('thumb', { skin: skins.light, size: 1.3, turned: up }), { x: -116, y: up ? -204 : -186, turn: 90 });
const roundIn = (colour: string) => ({
  jumper: put(jumper(colour, 64, 78, 154), { y: -104 }),
  arm: atEase(round, 'Right', 84, -140, knit(colour)),
  low: limb('M-50 -238Q-66 -184 -104 -186', colour, 40),
  high: thumb(true) + limb('M-50 -238Q-64 -170 -104 -202', colour, 40),
});
export const roundClothes = { red: roundIn(red), white: roundIn(white) };
export const thumbDown = thumb(false);
const row = (tip: number) =>
  times(5, (i) => <rect x={-40 + i * 16} y={tip < 0 ? -20 : 0} width={16} height={20} rx={5} {...inked('#FFFFFF', 3.5)} />);
const gum = solid('M-48 2C-48 -28 48 -28 48 2Z', '#FF7C9C', '', 4);
export const dentures =
  put(row(1) + gum, { y: -22, turn: 14 }) +
  put(row(-1) + put(gum, { turn: 180 }), { y: 32, turn: -8 }) +
  stroke('M-66 -26l-16 -10M-68 6h-20M-62 38l-16 12', 4);

// ---------------------------------------------------------------- fifty years ago

const bride: Person = { marks: ['pearls'], eyeShape: 'lined', browShape: 'arched', lips: '#E0406A', nose: 'fine', mouth: 'laugh' };
export const youth = {
  stout: { hair: 'quiff', hairColour: '#33283A', beard: undefined, marks: [], browShape: 'thick', nose: 'round', mouth: 'laugh' },
  lanky: { hair: 'curtains', beard: 'pencil', hairColour: '#6B4630', marks: [], browShape: 'plain', nose: 'straight', mouth: 'laugh' },
  slim: { ...bride, hair: 'flick', hairColour: '#33283A', eyes: 'happy' },
  round: { ...bride, hair: 'wavy', hairColour: '#C85A2E', eyes: 'wink' },
} satisfies Record<string, Person>;
