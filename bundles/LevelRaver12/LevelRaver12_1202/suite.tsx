/** The clinic's best suite: what it pretends, and what the lens sees there. Things lie around their middles. */
import {
  bold,
  both,
  box,
  clear,
  dot,
  effect,
  fill,
  inside,
  limb,
  type Person,
  person,
  puff,
  puppet,
  put,
  shape,
  solid,
  star,
  stroke,
  thing,
  wash,
} from 'art';
import { halo, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { pane, room } from 'art/places/rooms';
import { aotian, qingcheng, ruyan } from '../cast';

const chrome = '#C4CCDC';
const cream = '#FFF6E4';
const lilac = '#B9A6E0';
const purple = '#8E3B96';
/**
 * Shared with the quilt he hops about in, which has to match the one on the bed.
 */
export const quiltColour = '#8FD3E8';
/**
 * The path is six units across, so dividing by 6 makes size the full width: a size of 30 scales by
 * 5 and gives arms 10 thick.
 */
const cross = (x: number, y: number, size: number, colour = '#4FBF8F') =>
  put(fill('M-1 -3h2v2h2v2h-2v2h-2v-2h-2v-2h2Z', colour), { x, y, scale: size / 6 });
/**
 * Whatever is in more is spread last, so it overrides the person's own face or extras, and even
 * the crop.
 */
const head = (who: Person, x: number, y: number, scale: number, more: Person = {}) =>
  person({ ...who, crop: 'head', x, y, scale, ...more });

/**
 * Drawn in the numbers the scene hands to spot, since it is placed at spot(0, 0). The halo at 400,
 * 560 therefore shines behind the headboard at 400, 640.
 */
export const suite = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#FFC9A8', pattern: 'stripes', floor: 'tiles', floorColour: '#F6E8D8', horizon: 770 })}
    {slab(-175, 560, 1100, 22, chrome, { round: 0 })}
    {pane(40, 210, 150, 130, { curtain: cream })}
    {pane(790, 300, 120, 220, { bars: 0 })}
    {halo(400, 560, 300, '#FFFFFF', 0.5)}
    {vignette(0.2)}
  </>
));

/**
 * The two door leaves run from 220 to 372 and from 378 to 530, leaving a gap of 6 around x 375,
 * where the lamp and its cross are centred. They end at y 1004, where the carpet begins, so doors
 * and carpet have to move together.
 */
export const corridor = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#FFC9A8', pattern: 'panels', floor: 'tiles', floorColour: '#F6E8D8', horizon: 1000 })}
    {halo(375, 290, 220, '#FFFFFF', 0.9)}
    {slab(200, 400, 350, 604, chrome)}
    {slab(220, 420, 152, 584, cream) + slab(378, 420, 152, 584, cream)}
    {fill(oval(296, 540, 44) + oval(454, 540, 44), '#C04FE0')}
    {fill(oval(284, 528, 16) + oval(468, 552, 14), '#FFE45C') + fill(oval(312, 558, 11) + oval(440, 522, 12), '#6FE8FF')}
    {fill(oval(375, 290, 74), '#FFFFFF') + cross(375, 290, 96)}
    {fill('M230 1004H520L760 1534H-10Z', '#E8837A')}
    {vignette(0.2)}
  </>
));
export const partyNoise = effect('notes', { colour: '#C04FE0' });

// ---------------------------------------------------------------- the bed

export const headboard =
  solid(
    'M-160 170V-90Q-160 -150 -90 -150H90Q160 -150 160 -90V170Z',
    cream,
    stroke('M-134 170V-84Q-134 -124 -86 -124H86Q134 -124 134 -84V170', 5, '#E9C06A'),
  ) +
  solid('M-128 -64Q0 -84 128 -64Q140 20 128 100Q0 116 -128 100Q-140 20 -128 -64Z', '#FFFFFF', '', 10) +
  solid(box(-164, 110, 328, 190, 24), '#FFFFFF');
/**
 * Lays crosses row by row, 64 apart across and 52 down, with odd rows shifted by half a step of
 * 32. With 6 across from -160, -14, number 7 falls in row 1, column 1, at -64, 38.
 */
export const quiltDots = (left: number, top: number, across: number, down: number) =>
  times(across * down, (i) =>
    cross(left + (i % across) * 64 + (Math.floor(i / across) % 2) * 32, top + Math.floor(i / across) * 52, 20, '#FFFFFF'),
  );
/**
 * The white fold is drawn last and reaches from y -88 to -46, so it covers the quilt's upper edge
 * at -70.
 */
export const quilt =
  solid(
    'M-168 -70H168Q190 20 190 92H-190Q-206 -10 -168 -70Z',
    quiltColour,
    quiltDots(-160, -14, 6, 2) + stroke('M-150 40Q-140 -30 -70 -26Q-10 -20 -6 44', 5, '#5FA8C8'),
  ) + solid(box(-176, -88, 352, 42, 18), '#FFFFFF', '', 5);
/**
 * One leg is drawn at x 170 and mirrored to -170. The legs come first so that the board hides
 * their upper ends.
 */
export const footboard =
  both(limb('M170 -30V44', chrome, 20) + shape(oval(170, 54, 14), '#6A6384', 5)) +
  solid(box(-190, -34, 380, 56, 20), cream) +
  shape(box(-42, -44, 84, 78, 6), '#FFFFFF', 5) +
  stroke('M-30 -20l14 16l12 -22l14 30l18 16', 5, '#F2545B');

/** What he was lying on. */
export const leftovers =
  thing('pizza', { x: 80, y: 70, size: 96 }) +
  thing('champagne', { x: -70, y: -60, size: 130 }) +
  thing('mirrorBall', { x: 50, y: -50, size: 110 }) +
  effect('confetti', { y: -150, scale: 1.3 });

const dripStand = limb('M26 -60V290M-6 290H58M26 -60H-6', chrome, 12) + stroke('M-6 44Q-10 150 60 190', 4, '#7FB8D8');
export const drip = dripStand + solid(box(-34, -52, 56, 96, 16), '#EAF8FF', cross(-6, -4, 30), 4);
/**
 * Centred on -6, -4, the middle of the drip's bag, and at 104 a little larger than the bag's
 * height of 96, so it covers the bag when laid over the drip. It has no stand of its own, so the
 * drip has to stay beneath it.
 */
export const cocktail = thing('cocktail', { x: -6, y: -4, size: 104 });

// ---------------------------------------------------------------- the furniture, and what is in it

export const wardrobe =
  solid(box(-86, -196, 172, 392, 14), cream, stroke('M0 -196V196', 5) + both(stroke(box(16, -170, 52, 200, 8), 4, '#E9C06A'))) +
  both(limb('M14 46V84', chrome, 12));
/**
 * Laid over the closed wardrobe: the dark inside is 144 wide against the outer 172, and the
 * mirrored doors reach out to 88, just past the closed edge at 86.
 */
export const openWardrobe =
  shape(box(-72, -180, 144, 362, 6), '#5A3A58', 5) +
  limb('M-66 -102H66', chrome, 11) +
  both(solid('M62 -180L88 -200V204L62 182Z', cream, dot(76, 60, 5, chrome), 3));
/**
 * Eight rows of six, 24 apart across and 22 down, with odd rows shifted by 12, so the last row
 * lies at y 88, close to the dress's lower edge.
 */
const sequins = times(48, (i) =>
  put(fill(star(4, 9, 0.3), '#FFF3B0'), { x: -66 + (i % 6) * 24 + (Math.floor(i / 6) % 2) * 12, y: -66 + Math.floor(i / 6) * 22 }),
);
export const dress =
  stroke('M0 -112q14 -12 0 -20M-44 -84L0 -110L44 -84', 5) +
  solid(
    'M-34 -88L-20 -90Q0 -66 20 -90L34 -88L26 -20L70 90Q0 116 -70 90L-26 -20Z',
    '#C04FE0',
    sequins + stroke('M-30 -20H30', 9, '#FFC93C'),
  );
/**
 * Has the colour and sequins of the dress, so that it can be recognised as part of it. The
 * remainder scatters the sequins without chance: x runs 8, 25, 42, 19 and so on, the same at each
 * drawing.
 */
export const hem = solid(
  'M0 -44Q36 -20 66 36Q52 52 42 40Q32 58 20 46Q10 58 0 46Z',
  '#C04FE0',
  times(7, (i) => put(fill(star(4, 9, 0.3), '#FFF3B0'), { x: 8 + ((i * 17) % 40), y: -16 + i * 9 })),
  4,
);

/**
 * Leaves a border of 12 on every side: a frame of 184 by 150 has a ground of 160 by 126. Art is
 * placed from the middle.
 */
const frame = (wide: number, tall: number, colour: string, ground: string, art: string) =>
  solid(box(-wide / 2, -tall / 2, wide, tall, 8), colour, '', 4) +
  solid(box(12 - wide / 2, 12 - tall / 2, wide - 24, tall - 24, 3), ground, art, 0);
export const weddingPhoto = put(
  frame(
    184,
    150,
    '#FFC93C',
    '#FFE3EC',
    person({ ...qingcheng.bride, crop: 'bust', x: -36, y: 70, scale: 0.28 }) +
      person({ ...aotian.tycoon, crop: 'bust', x: 30, y: 70, scale: 0.28 }),
  ),
  { turn: -5 },
);
const ticket = solid(box(-44, -22, 88, 44, 5), '#FFFFFF', fill('M18 -22H44V22H18Z', '#4C9BE8') + thing('palm', { x: -14, size: 38 }), 0);
/**
 * Kept apart from the safe because the strip shows the tickets alone as a likeness.
 */
const tickets = put(ticket, { x: -8, y: -14, turn: -16 }) + put(ticket, { x: 8, y: 18, turn: 8 });
/**
 * The open door starts at x -75, the left edge of the 150 wide frame, and comes after the tickets,
 * so that it would lie over them where they meet.
 */
export const safe =
  frame(150, 124, '#7F89A8', '#2B2140', '') + tickets + solid('M-75 -58L-100 -70V70L-75 58Z', '#A3ACC6', dot(-88, 0, 7, '#FFC93C'), 3);
/**
 * Adds two things that would be too small to make out in the room, then enlarges the lot, which
 * makes the frame 495 wide.
 */
export const safeFromNear = bold(
  safe + thing('sunglasses', { x: 40, y: 46, size: 50, turn: -12 }) + thing('plane', { x: 46, y: -44, size: 50 }),
  3.3,
);

export const pillow = put(
  solid('M-52 -58Q0 -46 52 -58Q42 0 52 58Q0 46 -52 58Q-42 0 -52 -58Z', '#FFD6E8', head(ruyan.friend, 0, 14, 0.3, { face: 'cheeky' })),
  { turn: -12 },
);

export const bedsideTable =
  solid(box(-64, -6, 128, 130, 8), cream, stroke('M-64 56H64', 5) + dot(0, 28, 6, '#E9C06A')) +
  solid(box(-74, -16, 148, 22, 8), chrome, '', 3);
const lips = (scale: number) =>
  put(fill('M-16 0Q-8 -13 0 -6Q8 -13 16 0Q0 17 -16 0Z', purple) + stroke('M-13 0H13', 2, '#FFFFFF'), { scale, turn: -14 });
export const glass =
  stroke('M0 10V42M-18 42H18', 6) +
  solid('M-27 -44H27Q32 14 0 16Q-32 14 -27 -44Z', '#F4FCFF', fill('M-30 -10H30V20H-30Z', '#FFDF7A'), 0) +
  put(lips(1.15), { y: -26 });
/**
 * Wider than the bowl and ending at y 28, while the glass stands down to 42, so stem and foot stay
 * in view like those of a lamp.
 */
const napkin = solid(
  'M-26 -50Q0 -58 26 -50Q36 -20 46 10Q32 6 22 12L2 28L-18 12Q-32 6 -46 10Q-36 -20 -26 -50Z',
  '#FFFFFF',
  stroke('M-50 -36H50M-50 -14H50M-50 8H50M-22 -60V30M0 -60V30M22 -60V30', 7, clear('#F2545B', 0.45)),
  5,
);
/** Under its napkin the glass passes for a lamp. */
export const covered = puppet({ parts: { glass: { art: glass }, shuibei_2: { art: napkin } } });
export const medicine =
  solid(box(-17, -18, 34, 50, 8), '#E5964A', fill('M-17 -4H17V22H-17Z', '#FFFFFF') + cross(0, 9, 18), 3) +
  shape(box(-12, -30, 24, 13, 3), '#FFFFFF', 4);

export const sofa =
  solid(
    'M-112 40V-70Q-112 -112 -66 -112H66Q112 -112 112 -70V40Z',
    '#F29A86',
    times(6, (i) => dot(-56 + (i % 3) * 56, -72 + Math.floor(i / 3) * 44, 5, '#C96F68')),
  ) +
  both(limb('M92 90V108', chrome, 18)) +
  solid(box(-104, 10, 208, 86, 18), '#F7B09C', stroke('M-104 52H104', 5)) +
  both(solid(box(88, -24, 46, 120, 22), '#F29A86'));
/**
 * The seat is dropped to y 90 and tilted by 4, with stuffing and springs mirrored on both sides
 * above it.
 */
export const burstSofa =
  put(solid(box(-104, -22, 208, 44, 18), '#F7B09C'), { y: 90, turn: -4 }) +
  both(solid(puff(104, 74, 26, 20, 7), '#FFFFFF', '', 4) + stroke('M70 66l22 -10l-20 -10l22 -10l-20 -10l18 -10', 5, '#8A90A8'));

const ball = (x: number, y: number) => solid(puff(x, y, 21, 18, 6), '#FFFFFF', stroke(`M${x - 9} ${y - 4}l9 6l7 -9`, 3, '#B9B2CC'), 4);
const letter = thing('loveLetter', { size: 96, turn: -12 });
/**
 * The paper balls come first so that the bin's front hides their lower halves.
 */
const bin = ball(-16, -50) + ball(18, -54) + solid('M-46 -44H46L36 52H-36Z', chrome, cross(0, 6, 40) + stroke('M-46 -32H46', 5));
/**
 * The bin turns about its lower left corner, -36, 52, so it falls to the left, where the paper and
 * the letter lie. In animation2 it goes over to -84, springs back to -74 and settles, and both
 * spilt parts are switched in at 0.25, as it falls. In animation it merely gives a small jerk of
 * -5 near the end of each 2.6. The part name qingshu must stay as it is, since the scene withholds
 * the letter by it.
 */
const tipping = (found: string) =>
  puppet({
    parts: {
      bin: { art: bin, joint: [-36, 52] },
      paper: { art: { spilt: ball(-150, 36) + ball(-186, 30) + ball(-170, 6) }, shows: '' },
      qingshu: { art: { spilt: put(found, { x: -166, y: 10 }) }, shows: '' },
    },
    animations: {
      animation: { duration: 2.6, parts: { bin: { turn: [0, 0, 0, 0, 0, 0, -5, 0] } } },
      animation2: {
        duration: 0.6,
        times: 1,
        parts: { bin: { turn: [0, -84, -74, -84], x: [0, 10] } },
        show: { paper: { 0.25: 'spilt' }, qingshu: { 0.25: 'spilt' } },
      },
    },
  });
export const wasteBin = tipping(letter);

/** Her temper, which stands on 0, 0. */
const tongues =
  'M-90 0Q-190 -70 -160 -230Q-140 -190 -120 -184Q-170 -320 -110 -450Q-100 -390 -70 -370Q-90 -520 10 -640Q10 -510 70 -430Q100 -460 104 -520Q170 -380 124 -230Q150 -240 168 -290Q196 -80 90 0Z';
/**
 * The same outline serves twice, the yellow one shrunk towards 0, 0 so that both burn from the
 * same foot: the red tip at -640 becomes about -469.
 */
export const blaze = shape(tongues, '#FF6A3D', 6) + put(fill(tongues, '#FFC93C'), { y: -8, scale: 0.72 });

// ---------------------------------------------------------------- pictures and screens

const bone = (d: string) => stroke(d, 13, '#E4F4FF');
/**
 * The same size as the snapshot, so it covers that completely. The film's lower right corner is
 * cut from 56, 26 to 14, 66 and curled up, and the bright dot at 40, 52 lies in the gap as a hint
 * of the party beneath.
 */
export const xRay =
  frame(136, 156, chrome, '#C04FE0', dot(40, 52, 9, '#FFE45C')) +
  solid('M-56 -66H56V26L14 66H-56Z', '#27407A', bone('M0 -50V44M-36 -34Q0 -52 36 -34M-38 -10Q0 -28 38 -10M-34 14Q0 -4 34 14'), 0) +
  shape('M56 26L14 66Q22 40 14 22Q36 32 56 26Z', '#DCE6F5', 5);
/**
 * Remainders spread twelve dots over a square from -spread to spread without chance, so the
 * picture comes out the same each time. For a spread of 56, dot 1 lies at -37, 27, since 131 % 112
 * is 19 and 83 % 112 is 83; its radius is about 4.3.
 */
const lights = (spread: number) =>
  times(12, (i) =>
    dot(-spread + ((i * 131) % (2 * spread)), -spread + ((i * 83) % (2 * spread)), spread / 13, ['#FFE45C', '#6FE8FF', '#FF8FB1'][i % 3]),
  );
/**
 * The distances from the middle grow with the scale, so the pair keeps its spacing: at 0.54 they
 * stand at about -65 and 70.
 */
const revellers = (scale: number, y: number) =>
  person({ ...ruyan.friend, face: 'laughing', pose: 'dance', x: -120 * scale, y, scale }) +
  person({ ...aotian.abed, face: 'laughing', glasses: 'sun', pose: 'jump', x: 130 * scale, y, scale });
export const snapshot = frame(
  136,
  156,
  '#FFFFFF',
  '#8C4FD0',
  lights(56) + head(ruyan.friend, -24, 24, 0.27, { face: 'laughing' }) + head(aotian.abed, 22, 30, 0.27),
);
/**
 * Drawn anew, not enlarged from the small one, so that there is room for shoulders and confetti.
 * Ground and frame colours have to match snapshot for it to pass as the same photo.
 */
export const snapshotFromNear = put(
  frame(
    520,
    580,
    '#FFFFFF',
    '#8C4FD0',
    lights(240) +
      person({ ...ruyan.friend, crop: 'bust', face: 'laughing', x: -120, y: 280, scale: 0.9 }) +
      person({ ...aotian.abed, crop: 'bust', x: 90, y: 280, scale: 0.9 }) +
      effect('confetti', { y: -170, scale: 1.8 }),
  ),
  { turn: 4 },
);

export const camera =
  limb('M56 -34H30V-8', chrome, 14) +
  shape(box(52, -54, 16, 44, 4), chrome, 5) +
  put(solid(box(-46, -24, 92, 48, 12), '#FFFFFF') + shape(box(-62, -19, 18, 38, 5), '#4A4468', 5), { y: 10, turn: -20 });
export const redDot = dot(0, 0, 8, '#FF2D3F');
/**
 * The corner marks are added after the art, so no picture can cover them. The face is 532 by 412
 * inside a case of 580 by 460.
 */
const screen = (ground: string, art: string) =>
  solid(box(-290, -230, 580, 460, 26), '#4A4468') +
  solid(
    box(-266, -206, 532, 412, 10),
    ground,
    art + stroke('M-244 -150v-34h34M244 150v34h-34M-244 150v34h34M244 -150v-34h-34', 6, '#FFFFFF'),
    0,
  );
/**
 * Built from the room's own headboard and quilt, with the head between them, so that the bed on
 * the screen matches the real one. The green wash comes last and tints it all like a recording.
 */
export const footage = screen(
  '#B7C4BC',
  bold(headboard, { y: 10, scale: 0.9 }) +
    head(aotian.abed, 0, 10, 0.62, { face: 'asleep' }) +
    bold(quilt, { y: 150, scale: 0.9 }) +
    fill('M-270 -210H270V210H-270Z', '#4F7A66', 0.3),
);
export const trueFootage = screen('#5B3596', lights(250) + thing('mirrorBall', { y: -160, size: 90 }) + revellers(0.54, 196));

const phone = (ground: string, art: string) =>
  solid(box(-170, -290, 340, 580, 44), '#33283A') + solid(box(-150, -256, 300, 512, 22), ground, art, 0);
export const phoneFromNear = phone(
  '#E6FAF0',
  cross(0, -120, 130) + stroke('M-150 70H-70l24 -50l36 110l30 -80l16 20H150', 9, '#4FBF8F') + thing('thermometer', { y: 190, size: 90 }),
);
/**
 * Her face stands left with the bubble at 36, his right with the bubble at -52. The bubble is 168
 * wide, so it runs from -48 to 120 or from -136 to 32, and both stay on the phone's face, which
 * ends at 150.
 */
const message = (y: number, isHers: boolean, art: string) =>
  head(isHers ? ruyan.friend : aotian.abed, isHers ? -104 : 96, y + 14, 0.27, { face: 'love', extra: 'none' }) +
  put(shape(box(-84, -44, 168, 88, 26), isHers ? '#FFFFFF' : '#FFE08A', 5) + art, { x: isHers ? 36 : -52, y });
/**
 * The parameter type admits just the names that thing can draw. At 62 wide and 72 apart the two
 * leave a gap of 10 and end at 67, inside the bubble's 84.
 */
const pair = (one: Parameters<typeof thing>[0], other: typeof one) => thing(one, { x: -36, size: 62 }) + thing(other, { x: 36, size: 62 });
export const chat = phone(
  '#FFD6E8',
  message(-160, true, pair('heart', 'mirrorBall')) +
    message(0, false, pair('champagne', 'heart')) +
    message(160, true, pair('moneyBag', 'palm')),
);
/**
 * Case and screen have the colours of the chat's phone, so that the one on his chest and the large
 * one pass for the same.
 */
export const smallPhone =
  solid(box(-28, -46, 56, 92, 10), '#33283A', '', 0) + fill(box(-20, -36, 40, 70, 4), '#FFD6E8') + thing('heart', { size: 32 });
export const book =
  both(solid('M0 -34Q44 -50 88 -42V46Q44 38 0 52Z', '#4FBF8F', '', 5)) +
  cross(46, 2, 40, '#FFFFFF') +
  stroke('M-68 -12h46M-68 8h46', 5, '#FFFFFF');

export const brace = solid('M-84 -24Q0 4 84 -24V14Q0 44 -84 14Z', '#FFFFFF', stroke('M-30 0V20M0 2V24M30 0V20', 4, '#C9C2DC'), 4);
/**
 * The square makes the string sag: flower 3 hangs lowest at y 18, and the ends, at x -90 and 90,
 * rise to -10.8.
 */
export const garland = times(7, (i) =>
  put(shape(puff(0, 0, 15, 15, 5), ['#FF6F9C', '#FFD34E', lilac][i % 3], 4) + dot(0, 0, 5, '#FFFFFF'), {
    x: -90 + i * 30,
    y: 18 - 3.2 * (i - 3) ** 2,
  }),
);
export const iceBag =
  shape(box(-14, -58, 28, 18, 4), chrome, 5) +
  solid('M-56 6Q-62 -34 -12 -42H12Q62 -34 56 6Q0 24 -56 6Z', '#7FB8F0', stroke('M-10 -40L-26 -6M10 -40L26 -6', 4, '#4C84C8'), 5);

/** What the strip shows, by clue. */
export const likenesses = [
  bold(dress, 0.54),
  tickets,
  pillow,
  bold(glass, 1.3),
  bold(garland + put(garland, { turn: 180, y: -40 }), { scale: 0.6, y: 12 }),
  head(ruyan.friend, 0, 24, 0.34, { face: 'shocked' }),
  bold(smallPhone, 1.25),
  letter,
  bold(snapshot, 0.78),
  bold(camera, 0.9),
];

/** Rises behind the two who have only just met. */
export const rosyBubbles = inside(
  'M-550 -900H550V1800H-550Z',
  times(34, (i) => {
    // Rows descend by 76 from y -840 to 1668, while remainders scatter the rest without chance.
    // Heart 1 has x -203, y -764, scale 1.6 and turn 12. The scale goes through 1, 1.6 and 2.2 in
    // turn.
    const at = { x: -480 + ((i * 277) % 960), y: -840 + i * 76, scale: 1 + (i % 3) * 0.6, turn: ((i * 37) % 50) - 25 };
    return put(fill('M0 30C-56 -8 -30 -48 0 -20C30 -48 56 -8 0 30Z', i % 2 ? '#FFFFFF' : '#FF6F9C'), at);
  }),
);
/**
 * Centred on 0, 0 like the rest. It holds nothing but a soft fade from nearly opaque white to
 * clear, which is why the cut scene can do with a density of 0.1.
 */
export const blush = (
  <rect x={-550} y={-867} width={1100} height={1734} fill={wash([clear('#FFFFFF', 0.95), clear('#FFFFFF', 0)], 'out')} />
);
