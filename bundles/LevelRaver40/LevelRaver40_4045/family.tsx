/** The couple and their mothers, in parts. Everybody's feet stand on 0, 0. */
import {
  around,
  both,
  box,
  clear,
  dot,
  fill,
  inked,
  limb,
  type Person,
  person,
  puff,
  put,
  shape,
  solid,
  stroke,
  unlined,
  type Worn,
} from 'art';
import { inParts } from 'art/people/parts';

/**
 * Shared by the red gown, the drips, the groom's tie and the corsage, so they always match. Change
 * it here and the dress still fits the paint.
 */
export const paint = '#E5323E';

// ---------------------------------------------------------------- his mother, who came in white

const gown = (colour: string, second: string): Person => ({ top: { kind: 'robe', colour, second }, bottom: undefined });
const [white, red] = [gown('#FFFFFF', '#E4CFE8'), gown(paint, '#B81F2E')];
/**
 * Red is her built-in dress, and white is passed in where it is needed.
 */
export const hisMother = inParts({ who: 'nora', scale: 1.12, lips: '#E0204A', hairColour: '#B9B2CE', shoes: '#8C6BE0', ...red });
/**
 * The dress is handed on to the arms too, because otherwise the sleeves would keep the built-in
 * red under a white gown.
 */
const herArms = (dress: Person) =>
  hisMother.arm('Left', [-34, -204], { slack: 1.2 }, dress) + hisMother.arm('Right', [34, -204], { slack: 1.2 }, dress);
export const inRed = hisMother.body() + herArms(red);
export const drips = fill('M-86 4Q-104 -8 -60 -8H56Q104 -6 84 8Q60 14 40 12Q20 26 -14 16Q-60 20 -86 4Z', paint);
/**
 * Same body and same hand positions as in red, only the colour differs, so one can fade away over
 * the other without her seeming to move.
 */
export const inWhite = hisMother.body(white) + herArms(white);

// ---------------------------------------------------------------- the groom

const navy = '#3F4C8C';
/**
 * Bound to the torso, so it follows his body. Lapels and bow are drawn for one side and mirrored.
 * The buttons are strokes a tenth of a unit long, and their width of 7 makes them dots.
 */
const waistcoat: Worn = {
  name: 'waistcoat',
  bone: 'torso',
  svg: (
    <>
      {both(shape('M30 -152L0 -84V-46L22 -34L52 -48L46 -146Z', navy, 5))}
      {both(shape('M0 -138L26 -150V-122Z', paint, 4))}
      <circle cy={-137} r={6} fill={paint} stroke-width={4} />
      {stroke('M8 -74h.1M8 -56h.1', 7, '#FFD34E')}
    </>
  ),
};
export const groom = inParts({
  who: 'ben',
  stature: 'short',
  build: 'slim',
  scale: 1.02,
  eyeShape: 'oval',
  beard: 'pencil',
  marks: ['chin'],
  top: { kind: 'shirt', colour: '#FFFFFF' },
  bottom: { kind: 'trousers', colour: navy },
  shoes: '#4A3A50',
});
/**
 * The arms come after the body and its waistcoat, so that they lie in front of it.
 */
export const groomBody =
  groom.body({}, { worn: [waistcoat] }) + groom.arm('Left', [-70, -160], { slack: 1.05 }) + groom.arm('Right', [70, -160], { slack: 1.05 });
/**
 * The pattern is anchored at both ends, so only the part named exactly hair is taken and not
 * others with hair in their name.
 */
export const flatHair = groom.only(/^hair$/);

/** Upright, its heel on 0, 0, with the print of a bare foot. */
const sole = (colour: string) =>
  solid(
    'M0 0C-20 0 -22 -18 -19 -36C-17 -52 -31 -62 -31 -86C-31 -112 -16 -126 4 -126C24 -126 32 -106 30 -84C28 -64 12 -56 14 -40C20 -16 20 0 0 0Z',
    colour,
    fill('M-2 -12C-14 -12 -10 -34 -9 -44C-8 -56 -21 -66 -18 -80C-12 -94 18 -96 19 -80C19 -66 0 -62 1 -44C4 -30 12 -12 -2 -12Z', '#FFFFFF') +
      [dot(13, -103, 7.5, '#FFFFFF'), dot(0, -107, 5, '#FFFFFF'), dot(-10, -103, 4.5, '#FFFFFF'), dot(-18, -96, 4, '#FFFFFF')].join(''),
    4,
  );
/**
 * The order matters: the big hair hides the third, blue sole, the fan of insoles takes one of
 * each, and the stilts go round all three.
 */
const soleColours = ['#5CC46B', '#FF9F3F', '#4C9BE8'];
/** Until now he kept his inches up there. */
export const bigHair = groom.on(
  'face',
  unlined(put(sole(soleColours[2]), { x: -6, y: -140, turn: 14, scale: 1.25 })) +
    solid(
      'M-92 -6C-108 -70 -96 -130 -62 -166C-30 -198 30 -190 50 -160C84 -136 106 -70 92 -6L76 -54Q10 -60 -30 -78Q-60 -64 -78 -46Z',
      '#3F3350',
      stroke('M-62 -96Q-58 -146 -20 -162M-14 -104Q-8 -134 18 -146', 7, '#7A6C98'),
    ),
);
/**
 * A fan with the heels close together below the middle. The side shift is a third of the turn: -38
 * gives about -12.7. The upright one comes last and so lies on top.
 */
export const insoles = [-38, 38, 0].map((turn, i) => put(sole(soleColours[i]), { x: turn / 3, y: 52, turn })).join('');
/**
 * Eight soles under each foot, 15 apart and 16 thick, so they overlap by one. The top one ends at
 * -121, which fits the 120 by which the level raises his zones; change both together. The sideways
 * offsets go 8, 16, 12 and start again, so the pile looks crooked without any dice.
 */
export const stilts = both(
  Array.from({ length: 8 }, (_, i) => shape(box(8 + ((i * 5) % 3) * 4, -16 - i * 15, 70, 16, 8), soleColours[i % 3], 4)).join(''),
);

export const kiss = put(
  <>
    {fill('M-24 -2Q-14 -20 -2 -11Q10 -20 24 -2Q10 -6 0 -3Q-10 -6 -24 -2Z', '#E0204A')}
    {fill('M-24 2Q0 8 24 2Q14 20 0 19Q-14 20 -24 2Z', '#E0204A')}
  </>,
  { turn: 18 },
);
/**
 * A dark line with shorter yellow dashes on it, 4 drawn and 3 left out, reads as a zip.
 */
const teeth = (d: string) => stroke(d, 12) + <path d={d} fill="none" stroke="#FFD34E" stroke-width={7} stroke-dasharray="4 3" />;
/** His striped long johns show. */
export const openFly = (
  <>
    {solid('M-24 -26H24L0 22Z', '#FFFFFF', stroke('M-30 -16H30M-30 -2H30M-30 11H30', 6, '#4C9BE8'), 0)}
    {teeth('M-24 -26L0 22L24 -26')}
    {shape(box(-9, 16, 18, 14, 4), '#FFD34E', 4) + shape('M-6 28H6L10 50H-10Z', '#FFD34E', 4) + dot(0, 43, 3)}
  </>
);

// ---------------------------------------------------------------- the bride

export const bride = inParts({
  who: 'hana',
  stature: 'tall',
  scale: 1.1,
  hair: 'bun',
  top: { kind: 'wedding' },
  bottom: { kind: 'none' },
  shoes: '#FFFFFF',
});
/**
 * The corsage further down draws the same hana with the same bun, so a new look for the bride has
 * to be given there as well.
 */
export const brideBody = bride.body() + bride.arm('Left', [-24, -256], { slack: 1.25 }) + bride.arm('Right', [24, -256], { slack: 1.25 });

const mud = '#7A5236';
/**
 * Sole and heel are one filled path, and the tread is made of white stripes on top, not of gaps.
 * It therefore looks right only on white cloth.
 */
export const shoePrint = put(
  fill('M-20 10C-34 -20 -24 -54 0 -54S32 -20 18 10ZM-17 20H16Q20 52 0 52T-17 20Z', mud) +
    stroke('M-26 -34H26M-28 -18H28M-26 -3H26M-18 35H18', 5, '#FFFFFF') +
    dot(34, 20, 4, mud) +
    dot(-32, 34, 3, mud),
  { turn: 24 },
);

// ---------------------------------------------------------------- her mother, straight from football

export const herMother = inParts({
  who: 'kim',
  stature: 'middle',
  scale: 1,
  hairColour: '#5A4A5E',
  top: { kind: 'dress', colour: '#2FA79A' },
  bottom: { kind: 'none' },
  shoes: '#8E3B46',
});
/**
 * The right hand is held a little further out and lower in the drawing than the left, up beside
 * the tissue box.
 */
export const herMotherBody =
  herMother.body() + herMother.arm('Left', [-72, -200], { slack: 1.1 }) + herMother.arm('Right', [76, -196], { slack: 1.1 });
/**
 * The three fingers are drawn after the box and reach over its right edge, from 92 to 74, so that
 * she seems to hold it. Move the right hand and the box has to move along.
 */
export const tissueBox =
  solid(box(-6, -192, 92, 56, 8), '#8FD0F0', [14, 40, 66].map((x) => dot(x, -160, 7, '#FFFFFF')).join(''), 5) +
  stroke('M16 -183H64', 6) +
  [-172, -158, -144].map((y) => limb(`M92 ${y}H74`, '#FBD5AA', 14)).join('');
/**
 * Only the right sock. Stripes and cuff run from 0 to 80, past the leg on both sides, so that they
 * reach its edges.
 */
const sock = solid(
  'M12 -96H62V-26L78 -16Q86 0 70 2H20Q10 0 12 -14Z',
  '#B8F23C',
  stroke('M0 -70H80M0 -46H80M0 -22H80', 12, '#FF4FA0') + fill('M0 -100H80V-82H0Z', '#FFFFFF'),
  5,
);
/**
 * Mirrored into a pair and moved down by 46, which brings the socks from between -96 and 2 to
 * between -50 and 48, around 0, 0.
 */
export const socks = put(both(sock), { y: 46 });

// ---------------------------------------------------------------- what changes hands, around 0, 0

const rose = (x: number, y: number, r: number, colour: string) =>
  shape(puff(x, y, r, r, 6), colour, 4) +
  stroke(
    `M${x} ${y}q${r * 0.3} ${-r * 0.3} ${r * 0.45} ${r * 0.1}t${-r * 0.5} ${r * 0.45}t${-r * 0.5} ${-r * 0.7}`,
    3,
    clear('#3B1B20', 0.45),
  );
/**
 * Starts 30 away from the middle and points outwards, so turning it around 0, 0 leaves room for
 * the flowers in the centre. The bouquet uses seven, the corsage four.
 */
const leaf = shape('M0 -30Q18 -50 0 -68Q-18 -50 0 -30Z', '#5CC46B', 4);
export const bouquet = (
  <>
    {limb('M-8 30L6 78M8 30L-6 78', '#4DA84C', 12)}
    {around(7, leaf)}
    {[
      [-28, -16],
      [6, -30],
      [32, -4],
      [-22, 20],
      [16, 24],
      [0, -2],
    ].map(([x, y], i) => rose(x, y, 19, ['#FF8FB1', '#FFD34E', '#FFF3DC'][i % 3]))}
    {both(shape('M0 56L24 44V68Z', '#FF8FB1', 4))}
  </>
);
/** It shows whose it is. */
export const corsage = (
  <>
    {both(shape('M2 18L10 64L19 54L32 58L18 14Z', paint, 4))}
    {put(around(4, leaf), { scale: 0.78, turn: 45 })}
    {shape(puff(0, 0, 37, 37, 10), paint, 4) + dot(0, 0, 29, '#FFF3DC')}
    {person({ who: 'hana', hair: 'bun', face: 'happy', crop: 'head', scale: 0.21, y: 5, line: 0.45 })}
  </>
);
/**
 * The roses hang on a shallow curve, x squared by 170: 62 sits about 22.6 lower than the middle,
 * 33 about 6.4. They are listed from the outside in, so the middle one lies on top. Those at 33 on
 * either side are white, the others pink.
 */
export const wreath = [-62, 62, -33, 33, 0].map((x, i) => rose(x, (x * x) / 170, 17, i === 2 || i === 3 ? '#FFFFFF' : '#FF8FB1')).join('');
/**
 * Cloth and blossoms are separate drawings: the sheer part is 0.82 opaque, so what is behind it
 * shines through a little.
 */
export const veil = (
  <>
    {shape(puff(0, -8, 100, 72, 11), '#FFFFFF', 4)}
    {both(stroke('M30 -30L48 -62M50 -14L82 -34', 4, '#E4CFE8'))}
    <path
      d="M-62 14C-104 70 -118 170 -120 270Q-90 292 -60 274Q-30 294 0 276Q30 294 60 274Q90 292 120 270C118 170 104 70 62 14Z"
      {...inked(clear('#FFFFFF', 0.82), 4)}
    />
    {both(stroke('M76 70Q102 160 102 262', 4, '#E4CFE8'))}
  </>
);
export const tissue = solid(
  'M-22 32C-20 10 -36 -6 -34 -26Q-14 -18 0 -40Q14 -22 38 -24C34 0 22 10 22 32Z',
  '#FFFFFF',
  stroke('M0 -22Q-6 4 -6 28M20 -12Q10 6 8 26', 4, '#BFD8F0'),
  5,
);
/**
 * The same white and the same pale blue folds as the smooth tissue, so that both pass for one
 * sheet. Recolour them together.
 */
export const crumpled = solid(puff(0, 0, 36, 30, 7), '#FFFFFF', stroke('M-18 -6l14 6l-4 14M6 -16l10 12l12 -2', 4, '#BFD8F0'), 5);
