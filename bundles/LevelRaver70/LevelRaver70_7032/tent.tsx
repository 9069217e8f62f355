/** Her round tent, with the regiment's soup pot for a bath, and what a soldier has about her. */
import {
  animal,
  animalRig,
  around,
  both,
  box,
  dot,
  effect,
  fill,
  limb,
  puff,
  put,
  shadow,
  shape,
  solid,
  star,
  stroke,
  thing,
  unlined,
  wash,
} from 'art';
import { band, halo, oval, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { peony, silk, towelling } from './general';

const vermilion = '#DE4A2E';
const gold = '#FFC62E';
/**
 * Used three times: closed upward for the roof, then as the red edge and as the gold dashes on it.
 * It rises from 500 at the sides to 415 in the middle, a height the roof poles below work out
 * again.
 */
const eaves = 'M-175 500Q375 330 925 500';

/** Her armour, helmet and socks have been washed too. */
const sock = fill('M-12 0H12V46L34 56Q40 74 20 74L-12 60Z', '#F2E6CC') + stroke('M-12 10H12', 7, vermilion) + dot(22, 64, 6, '#1E5E78');
/**
 * Four rows of five: i = 7 is column 2, row 1, at x -8 and y 61. From 15 on, the bottom row, they
 * are gold.
 */
const plates = times(20, (i) => fill(box(-42 + (i % 5) * 17, 42 + Math.floor(i / 5) * 19, 15, 17, 5), i < 15 ? '#D5DFEA' : gold));
const armour =
  fill('M-28 0Q0 22 28 0L76 16L68 54L46 46L52 124H-52L-46 46L-68 54L-76 16Z', '#59637E') +
  both(stroke('M38 12L70 24M42 30L66 40', 11, '#D5DFEA')) +
  plates +
  stroke('M-26 2Q0 26 26 2', 10, vermilion) +
  dot(0, 48, 17, gold);
const helmet =
  stroke('M0 0V26', 7, gold) +
  fill('M0 8Q34 -6 46 30Q22 16 0 22Z', vermilion) +
  fill('M-42 66L-52 104H-24L-22 70H22L24 104H52L42 66Z', '#59637E') +
  fill('M-42 68C-44 10 44 10 42 68Z', '#D5DFEA') +
  stroke('M-42 68H42M0 28V68', 9, gold);
/** By their places from the left, on a line that is painted on the tent. */
export const washing = {
  socks: unlined(put(sock, { x: 60, y: 210, turn: 6 }) + put(sock, { x: 124, y: 221, flip: true })),
  helmet: unlined(put(helmet, { x: 240, y: 234 })),
  armour: unlined(put(armour, { x: 420, y: 238 })),
};

/**
 * Layers follow one another from the wall to the rug, each over the one before. Roof and floor run
 * from -175 to 925, so they go on well past both sides of a picture whose middle is at 375. In the
 * lattice the two lines of a step cross: the first goes from -600 to -140, its partner from -140
 * back to -600.
 */
export const tent = painted('day', 'indoors', () => (
  <>
    {band(-200, 1200, wash(['#E9C898', '#FFF0D0', '#D9B484']))}
    {times(30, (i) => stroke(`M${-600 + i * 64} 400l460 560M${-140 + i * 64} 400l-460 560`, 7, '#C98A52'))}
    <path d={`${eaves}V-200H-175Z`} fill={wash(['#2E8C96', '#1E5E78'])} />
    {[190, 280].map((y) => stroke(`M-175 ${y - 120}Q375 ${y + 200} 925 ${y - 120}`, 16, '#5AB8B0')).join('')}
    {times(21, (i) => {
      // Poles 4 to 16 end on the eaves, with share going from 0 to 1; the four before and the four
      // after fall outside.
      const share = (i - 4) / 12;
      const isSeen = share >= 0 && share <= 1;
      // 500 - 340 * share * (1 - share) is the height of the eaves curve: pole 10 has share 0.5
      // and ends at 375, 415. Those outside end on the side edge, 150 higher each: pole 3 at -175,
      // 350 and pole 0 at -175, -100.
      const [x, y] = isSeen
        ? [-175 + 1100 * share, 500 - 340 * share * (1 - share)]
        : [share < 0 ? -175 : 925, 500 - (Math.abs(i - 10) - 6) * 150];
      return stroke(`M375 60L${x.toFixed(0)} ${y.toFixed(0)}`, 13, '#D9A05E');
    })}
    {fill(oval(375, 60, 190, 96), '#8FD0F0') + stroke(`${oval(375, 60, 190, 96)}M185 60H565M375 -36V156`, 20, '#D9A05E')}
    {stroke(eaves, 46, '#B4302E')}
    <path d={eaves} fill="none" stroke={gold} stroke-width="14" stroke-dasharray="22 18" />
    {stroke('M-175 150Q375 330 925 150', 5, '#FFF0D0')}
    {halo(300, 700, 380, '#FFF6D8', 0.6)}
    <path d="M-175 960Q375 860 925 960V1534H-175Z" fill={wash(['#6A3E3E', '#8A5440'])} />
    {[
      [520, 240, '#28407E'],
      [490, 220, '#FFF0D0'],
      [470, 206, '#B4302E'],
      [300, 128, '#28407E'],
      [270, 112, '#D9603A'],
    ]
      .map(([rx, ry, colour]) => fill(oval(375, 1180, +rx, +ry), `${colour}`))
      .join('')}
    <path d={oval(375, 1180, 390, 168)} fill="none" stroke="#F2B04E" stroke-width="16" stroke-dasharray="30 22" />
    {vignette()}
  </>
));

// ---------------------------------------------------------------- the bath: the rim is at y 0

const bronze = '#4E9A8A';
/**
 * Handles and the blue inside, kept apart from the front so that the scene can put the horse's
 * neck between them.
 */
export const potBack = both(limb('M130 0V-62H176V0', bronze, 26)) + solid(oval(0, 0, 192, 34), '#7FD4FA');
const scroll = (x: number) => stroke(`M${x - 22} 104V62H${x + 22}V104H${x - 6}V80H${x + 6}`, 6, '#E8C46A');
export const pot =
  shadow(190, 0, 292) +
  both(solid('M90 170H150L160 290H116Z', bronze)) +
  solid(
    'M-186 10H186C210 260 -210 260 -186 10Z',
    bronze,
    times(6, (i) => scroll(-145 + i * 58)) + stroke('M-190 124Q0 146 190 124', 5, '#2E6A62'),
    16,
  ) +
  limb('M-190 6Q0 50 190 6', '#6AB8A4', 32) +
  limb('M-70 290L60 268M-56 266L74 292', '#8A5A34', 26);
export const fire = effect('flame', { scale: 0.7 });
/**
 * Height and number of bumps are fixed, so patches of foam differ only in place and width.
 */
const lather = (x: number, y: number, rx: number) => solid(puff(x, y, rx, 32, 10), '#FFFFFF', '', 6);
export const foam = lather(-80, 0, 76) + lather(44, -4, 86);
export const suds =
  lather(0, 0, 50) +
  shape(oval(34, -66, 15), '#E6F8FF', 3) +
  shape(oval(8, -98, 9), '#E6F8FF', 3) +
  thing('carrot', { size: 52, x: -8, y: -26, turn: -30 });

// ---------------------------------------------------------------- the horse

/** Around the horse's head; it reaches down to the floor. */
export const doorway =
  fill(box(-84, -40, 164, 466, 2), '#8FD0F0') +
  fill('M-84 230Q0 180 80 220V426H-84Z', '#7CC85A') +
  limb('M-86 424V-44H80V416', vermilion, 26);
/**
 * Hangs from the head, which the scene puts at the same 0, 0 as a figure of its own, so that the
 * face can change alone.
 */
export const chest =
  both(limb('M26 250V390', '#B87848', 40) + shape(box(6, 384, 42, 26, 6), '#4A3038', 5)) +
  solid('M-44 20Q-76 190 -54 264Q0 300 54 264Q76 190 44 20Z', '#B87848', stroke('M-70 140Q0 190 70 140', 16, vermilion)) +
  shape(oval(0, 176, 14), gold, 4);
/**
 * A short stump for the pot: placed at 600 it ends at 732, below the rim at 700, where the front
 * of the pot hides the cut.
 */
export const neck = solid('M-40 20L-44 132H44L40 20Z', '#B87848');
/**
 * One colour and size for all three moods, so swapping figures changes nothing but the face.
 */
export const horse = (face: 'smug' | 'angry' | 'laugh') =>
  animalRig('horse', { crop: 'head', face, colour: '#B87848', names: { idle: 'idle' }, scale: 0.95 });
export const turban = solid(puff(0, -62, 26, 16, 7), '#FFFFFF') + animal('duck', { scale: 0.34, y: -70 });
/**
 * The leaves are fanned out to the right, behind the root; the scene flips the picture.
 */
export const radish =
  [-34, 0, 30].map((turn) => put(shape('M0 0Q24 -26 58 0Q24 22 0 0Z', '#5CBE4E', 4), { x: 40, turn })).join('') +
  solid(
    'M-78 6Q-10 -34 36 -24Q58 0 36 24Q-20 30 -78 6Z',
    '#FFFFFF',
    fill('M24 -30H60V30H24Z', '#CDEFA0') + stroke('M-30 -6v10M-6 6v12M6 -20v10', 3, '#B9B0C8'),
  );

// ---------------------------------------------------------------- the screen, and her things

export const screen = (
  <>
    {shadow(130, 0, 4)}
    {[-124, 94].map((x) => solid(box(x, -416, 30, 410, 4), '#B4302E')).join('')}
    {solid(box(-100, -430, 200, 424, 6), '#B4302E')}
    {shape(box(-86, -414, 172, 360, 4), '#FFE2A0', 4)}
    {stroke('M-70 -30H70', 8, gold)}
    {both(shape(box(78, -10, 40, 16, 4), '#7A2020', 4))}
  </>
);
/**
 * Shared by bathrobe and dress: the cut and the crossing collar are the same, only cloth and trim
 * vary.
 */
const gown = (colour: string, trim: string) =>
  solid('M-24 -70L-78 -46L-70 14L-42 4L-50 88H50L42 4L70 14L78 -46L24 -70Z', colour) + limb('M-22 -66L14 -6M22 -66L0 -30', trim, 20);
export const bathrobe = put(
  gown(towelling, '#FFFFFF') + limb('M-42 10H42M6 10L-6 48M8 10L24 44', '#FFFFFF', 19) + stroke(box(-38, 44, 22, 22, 4), 3),
  { scale: 0.92 },
);
/**
 * Pink skirt, gold edge and peony repeat what she wears as inDress, whose skirt is drawn
 * separately; change both together.
 */
export const dress =
  gown(silk, gold) +
  solid(
    'M-38 4H38Q50 70 78 124Q0 142 -78 124Q-50 70 -38 4Z',
    '#FF8FB0',
    stroke('M-16 10L-32 130M16 10L32 130', 3, '#DE5A86') + stroke('M-78 114Q0 132 78 114', 10, gold),
  ) +
  limb('M-36 4H36', gold, 22) +
  put(peony, { y: 4, scale: 0.36 });
/** Two spears, lashed together. */
export const stand =
  shadow(56, 0, 176) + limb('M0 170V-90M-70 -52H70M-36 172H36', '#8A5A34', 19) + shape('M0 -140L16 -102L0 -88L-16 -102Z', '#DCE4EC', 5);

export const drum =
  shadow(84, 0, 116) +
  solid(
    'M-68 0Q-92 56 -68 106Q0 126 68 106Q92 56 68 0Z',
    vermilion,
    times(6, (i) => dot(-55 + i * 22, 30, 4, gold) + dot(-55 + i * 22, 96, 4, gold)),
  ) +
  solid(oval(0, 0, 68, 18), '#FFF0D0', '', 4);
/**
 * Lies around 0, 0, so the book can carry it at 0.8 and the brawl can set it on an arm.
 */
const fist = solid(
  'M-26 -10Q-28 -28 -14 -26Q-8 -34 0 -27Q8 -34 14 -25Q28 -28 28 -8Q30 20 12 26H-14Q-28 16 -26 -10Z',
  '#FFD9BC',
  stroke('M-13 -24V-8M0 -26V-8M14 -24V-8M-24 4H4', 3),
  4,
);
export const book =
  solid(box(-44, -56, 88, 112, 6), '#2F5CB8', stroke('M-30 -56V56M-44 -34h14M-44 0h14M-44 34h14', 3, '#FFF0D0')) +
  put(fill(star(9, 38, 0.7), gold) + put(fist, { scale: 0.8 }), { x: 7 });
export const brawl = solid(puff(0, 0, 82, 72, 11), '#FFFBEE') + shape(star(8, 46, 0.5), gold, 4);
/**
 * One arm, its fist 150 from the middle, repeated five times around it; the scene rocks the ring
 * while the book is studied.
 */
export const fists = around(5, put(limb('M0 50V16', '#FFD9BC', 32) + fist, { y: -150, scale: 1.15 }));

/**
 * Strap and arrows are drawn before the case, so their lower ends vanish in it. The x of an arrow
 * also sets its lean: -30 starts at -10 and turns the feathers by -15.
 */
export const quiver =
  limb('M-28 14L0 -128L28 14', '#C9924E', 12) +
  shape(oval(0, -130, 9), gold, 4) +
  [-30, 34]
    .map(
      (x) =>
        limb(`M${x / 3} 10L${x} -50`, '#C9924E', 12) +
        put(shape('M0 8L-10 -4V-26L0 -18L10 -26V-4Z', '#FFFFFF', 3), { x, y: -50, turn: x / 2 }),
    )
    .join('') +
  solid('M-30 0H30L24 110Q0 122 -24 110Z', '#8A4E2E', stroke('M-30 18H30M-30 92H30', 8, gold));
/**
 * The stem ends at y 56; the scene sets the flower 54 above the mouth of the quiver, so the tip
 * just reaches in.
 */
export const flower = limb('M0 20V56', '#4FB558', 15) + both(shape('M4 44Q34 18 52 40Q30 58 4 44Z', '#5CBE4E', 4)) + peony;
/** The rug is not dead, only tired. */
const pelt =
  'M0 -158Q56 -160 84 -146Q130 -176 172 -164Q190 -140 160 -126Q112 -112 116 -80Q116 -50 158 -26Q184 -4 156 14Q110 16 70 -14H-70Q-110 16 -156 14Q-184 -4 -158 -26Q-116 -50 -116 -80Q-112 -112 -160 -126Q-190 -140 -172 -164Q-130 -176 -84 -146Q-56 -160 0 -158Z';
/**
 * The right half only; the rug mirrors it onto the pelt.
 */
const stripes =
  [-128, -100, -72, -44].map((y) => fill(`M8 ${y - 9}Q60 ${y - 10} 98 ${y + 8}Q56 ${y + 2} 8 ${y + 7}Z`, '#3B1B20')).join('') +
  stroke('M112 -162l14 34M122 -40l-20 40', 9) +
  fill(oval(170, -146, 26, 30) + oval(160, -2, 28, 30), '#FFF0D0') +
  stroke('M162 -152h20M160 -140h16M152 -8l20 4M148 2l14 8', 3);
/**
 * The tail goes under the pelt and the head on top.
 */
export const tiger =
  limb('M0 -150Q10 -186 76 -184', '#FF9F3F', 24) +
  stroke('M22 -184l8 14M48 -190v14', 7) +
  solid(pelt, '#FF9F3F', both(stripes)) +
  animal('tiger', { crop: 'head', face: 'sleepy', scale: 0.66, y: 6 });
export const shield = shadow(84, 0, 30) + solid(oval(0, 0, 86, 36), '#8A94AE', stroke(oval(0, -2, 68, 25), 5, gold));
export const razor = thing('razor', { size: 112 });
export const powder =
  solid(
    'M-20 0L-58 -36Q-60 -66 -34 -68Q-22 -90 0 -80Q22 -90 34 -68Q60 -66 58 -36L20 0Z',
    '#F5C8E8',
    stroke('M-8 0L-32 -62M0 0V-76M8 0L32 -62', 3, '#C98AB8'),
  ) +
  solid(puff(0, -2, 42, 18, 9), '#FFFFFF', '', 4) +
  shape(oval(0, -26, 15), '#FFFDF5', 4) +
  solid('M-62 0Q0 18 62 0Q52 38 0 38T-62 0Z', '#E9A8D8', stroke('M-30 10l8 26M0 12V38M30 10l-8 26', 3, '#C98AB8'));
/**
 * The same dark colour and red ribbon as the beard that has just come off.
 */
export const clippings =
  solid(puff(0, 0, 62, 36, 9), '#33283E', stroke('M-40 0q10 -20 26 -8M0 14q14 -24 34 -10M-6 -18q14 -10 28 0', 4, '#8A7AA0')) +
  shape('M0 26l-20 -12v24ZM0 26l20 -12v24Z', '#EE3B48', 4);
/**
 * Drawn downward from the top of its cord at y 0, the point it swings about in the scene.
 */
export const lantern =
  stroke('M0 0V100', 4) +
  limb('M0 186V226', gold, 18) +
  solid(box(-20, 92, 40, 100, 5), gold, '', 3) +
  solid(oval(0, 142, 52, 42), '#F0403C', stroke(oval(0, 142, 26, 42), 3, gold) + stroke('M0 100V184', 3, gold));
export const wind = effect('fart', { scale: 1.3, flip: true });
export const sparkles = effect('sparkles', { x: -230, y: 170 }) + effect('sparkles', { x: 190, y: -110, flip: true });
