/** The honeymoon suite, and every place in it that will hold a relative. What stands is drawn on its 0, 0. */
import { bold, both, box, dot, fill, inked, inside, limb, put, shadow, shape, solid, star, stroke, thing, wash } from 'art';
import { halo, motes, vignette } from 'art/places/brush';
import { rug } from 'art/places/furniture';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';
import { envelope, sitters } from './people';

const [red, gold, wood, dark] = ['#E8323F', '#FFD34E', '#A85A3A', '#2A2050'];
/**
 * Drawn about 0, 0 at its smallest useful size; callers scale it, from 0.7 on the mouse's door to
 * 2.2 in hearts.
 */
const heart = 'M0 18C-34 -4 -16 -26 0 -10C16 -26 34 -4 0 18Z';
/**
 * The elements are added and joined as text, so the result can be put wherever markup is expected.
 * For x = 0 and y = 0 the whites sit at -11 and 11 and the pupils at -13 and 9, two lower, which
 * makes the pair look down to the left.
 */
const eyes = (x: number, y: number) =>
  [-11, 11].map((by) => <ellipse cx={x + by} cy={y} rx="10" ry="9" fill="#FFFFFF" /> + dot(x + by - 2, y + 2, 4)).join('');

/**
 * Unlike the things below, this is drawn in the coordinates of the whole room. The halo has x 440
 * in common with the ceiling spot in scene.tsx, so moving the chandelier means moving its glow
 * too. The vignette comes last because it has to darken everything before it.
 */
export const suite = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#14707C', pattern: 'panels', floor: 'wood', floorColour: '#7A4468', horizon: 720, skirting: '#E9B95A' })}
    {rug(450, 980, 760, '#E9B95A')}
    {halo(440, 330, 330, '#FFE2A0', 0.55)}
    {stroke('M-175 120Q60 260 260 150Q440 250 620 150Q780 250 925 140', 22, red)}
    {vignette(0.4)}
  </>
));
/**
 * Kept apart from suite so that it can be faded in by itself; its node starts at opacity 0.
 */
export const candlelight = painted('day', 'indoors', () => halo(450, 1000, 720, '#FFB070', 0.42) + motes(24, { size: 9, from: 240 }));

// ---------------------------------------------------------------- window and curtain, on the sill

export const window = (
  <>
    {shape(box(-82, -298, 164, 304, 6), '#FFF3DC', 5)}
    <rect x="-74" y="-290" width="148" height="290" fill={wash(['#241A5E', '#5A4AA8'])} />
    {dot(30, -250, 20, '#FFF6C8')}
  </>
);
/**
 * Separate from window because the scene puts the guests outside between the two: the night sky is
 * behind them and the shine of the pane in front.
 */
export const glass = fill('M-74 -150L40 -290H74L-74 -104Z', '#FFFFFF', 0.16) + shape(box(-92, 0, 184, 18, 6), '#FFF3DC', 5);
/**
 * Both curtains end with this same rod, so it stays still when they are swapped and covers the
 * upper edge of the cloth.
 */
const rod = limb('M-92 -304H92', gold, 12);
/**
 * Half a pair, mirrored by both. The tops reach up to -30 and the hem of the drawn curtain hangs
 * between -26 and about -19, so the shoes have to be painted first for the cloth to overlap them.
 */
const shoes = both(solid('M8 2V-30H34V-18Q62 -16 60 2Z', '#7A4A2A'));
export const drawnCurtain = (
  <>
    {shoes}
    {solid(
      'M-84 -302H84Q80 -220 92 -140Q98 -80 84 -26Q42 -12 0 -26Q-42 -12 -84 -26Q-98 -80 -92 -140Q-80 -220 -84 -302Z',
      '#C9284A',
      stroke(
        'M-46 -300Q-40 -230 -58 -160Q-68 -90 -48 -26M46 -300Q40 -230 58 -160Q68 -90 48 -26M0 -300V-230M-36 -96Q0 -66 36 -96',
        5,
        '#8E1C3E',
      ) + stroke('M-90 -40Q-42 -26 0 -40Q42 -26 90 -40', 7, gold),
    )}
    {rod}
  </>
);
/**
 * The cloth keeps to x 54 and beyond on either side, which leaves the middle of the window free.
 * There are no shoes any more.
 */
export const openCurtain = both(solid('M90 -302H54Q66 -200 80 -130Q70 -80 74 -20H94Z', '#C9284A') + limb('M76 -130H94', gold, 8)) + rod;

// ---------------------------------------------------------------- the mouse's door

const arch = 'M-44 0V-46A44 44 0 0 1 44 -46V0Z';
/**
 * The arch is 44 wide to each side and 46 + 44 = 90 high, which is why the planks start at -90.
 * The hole uses the same arch, so door and opening fit.
 */
export const mouseDoor =
  solid(arch, '#FF9F3F', stroke('M-16 -90V0M16 -90V0', 4, '#C9702A')) +
  <circle cx="28" cy="-36" r="6" {...inked(gold, 4)} /> +
  put(shape(heart, red, 4), { y: -60, scale: 0.7 }) +
  solid('M-26 -2l-6 14l16 -6l6 12l10 -12l12 8l0 -16Z', '#E0742F', '', 2);
export const mouseHole = shape(arch, dark) + solid('M-44 -62L-72 -52V12L-44 0Z', '#FF9F3F') + thing('cheese', { size: 48, y: -20 });

// ---------------------------------------------------------------- the wardrobe

const carcass = shadow(80) + solid(box(-68, -290, 136, 290, 8), wood) + solid(box(-76, -304, 152, 22, 8), wood);
/**
 * The eyes follow the dark gap, or its fill would cover them. The gap is at most 11 wide to each
 * side, while the eyes at scale 0.7 reach about 15, so they overlap the edges of the doors a
 * little.
 */
export const wardrobe = (
  <>
    {carcass}
    {both(stroke(box(14, -266, 42, 236, 8), 4, gold))}
    {shape('M0 -276Q22 -200 0 -110Q-22 -200 0 -276Z', dark, 4)}
    {stroke('M0 -110V0', 5)}
    {solid('M-4 -150L8 -150L22 -96L10 -80L-4 -94Z', '#F2545B', '', 3)}
    {put(eyes(0, 0), { y: -204, scale: 0.7 })}
    {both(<circle cx="26" cy="-140" r="7" {...inked(gold, 4)} />)}
  </>
);
/**
 * The carcass is the one of the closed wardrobe; the two doors are now narrow strips beyond its
 * sides, seen almost edge on.
 */
export const openWardrobe = (
  <>
    {carcass}
    {shape(box(-58, -276, 116, 262, 4), dark, 4)}
    {stroke('M-58 -250H58', 6, gold)}
    {thing('dress', { size: 104, x: -8, y: -196 })}
    {thing('popcorn', { size: 62, x: 12, y: -46, turn: 24 })}
    {both(solid('M62 -280L84 -292V10L62 -8Z', wood))}
  </>
);

/** Around the end of its handle. Turned by -70 degrees it lies on its side, the head to the left: so it rests, and so it strikes. */
export const mallet = put(
  limb('M0 0H-80', gold, 15) + solid(box(-116, -42, 48, 84, 14), '#FF8FB1', stroke('M-120 -26H-60M-120 26H-60', 6, '#FFFFFF')),
  { turn: -48 },
);

// ---------------------------------------------------------------- the sliding door, and the air conditioner over it

const doorway = box(-70, -320, 140, 320, 2);
/**
 * Longer on the left, to -128, because that is the way the leaf slides.
 */
const rail = limb('M-128 -334H78', '#C8CEDC', 10);
/**
 * The leaf has the outline of the doorway itself, so it closes it exactly. Its wheels are at -334,
 * the height of the rail; change both together.
 */
const leaf = (
  <>
    {solid(
      doorway,
      '#F6DFB0',
      stroke('M-70 -260H70M-70 -200H70M-24 -320V-140M24 -320V-140M-70 -140H70', 4, wood) + fill('M-70 -70H70V0H-70Z', wood),
    )}
    {both(<circle cx="42" cy="-334" r="12" {...inked('#9AA6BC', 5)} />)}
    {shape(box(42, -134, 16, 54, 8), dark, 4)}
    {stroke('M18 -122L4 -106L18 -90M-4 -122L-18 -106L-4 -90', 6, red)}
  </>
);
/** Somebody's shadow lies on the paper. */
export const door =
  rail +
  leaf +
  fill(
    'M-44 -142Q-46 -176 -18 -184Q-46 -196 -40 -226Q-56 -252 -26 -266Q-10 -292 16 -274Q50 -276 46 -244Q62 -222 38 -200Q34 -188 24 -184Q58 -176 56 -142Z',
    '#5A3A70',
    0.4,
  );
/**
 * The leaf is pushed 106 to the left and then spans -176 to -36, but the clip lets through only
 * what lies between -76 and -30, so a strip of 40 remains. Unclipped, it would reach 668 - 176 =
 * 492 in the room, which is within the frame of the wedding photo.
 */
export const openDoor = (
  <>
    {rail}
    {solid(doorway, '#FFC878', fill('M-70 -70H70V0H-70Z', '#C9284A'))}
    {thing('stethoscope', { size: 70, x: 20, y: -40 })}
    {inside(box(-76, -350, 46, 354, 1), put(leaf, { x: -106 }))}
  </>
);

const casing = solid(box(-92, -42, 184, 84, 16), '#F7F9FF');
/**
 * They start at y 42, the lower edge of the casing, and are painted before it so that the casing
 * covers their roots.
 */
const icicles = shape('M-70 42l8 22l9 -22l8 14l8 -14', '#DFF6FF', 4);
/**
 * The red strip runs from 20 to 64 but comes before the casing, which ends at 42, so just the
 * lower 22 hang out. The eyes come after the slot and fit its height: 6 to 24 within 2 to 28.
 */
export const airConditioner =
  icicles +
  solid('M34 20h26v44h-26Z', '#F2545B', stroke('M30 36h34M30 52h34', 5, '#FFFFFF')) +
  casing +
  shape(box(-72, 2, 144, 26, 8), dark, 4) +
  eyes(-14, 15) +
  dot(70, -22, 6, '#5CC46B');
/**
 * The slot has grown from 26 to 64 high, and the lid is painted last, tilted up above the casing.
 */
export const openAirConditioner =
  icicles +
  casing +
  shape(box(-80, -32, 160, 64, 8), dark, 4) +
  thing('thermos', { size: 58, x: 44 }) +
  solid('M-92 -36L-100 -62H100L92 -36Z', '#F7F9FF');

// ---------------------------------------------------------------- photo and chandelier, around their middles

const canvas = box(-92, -68, 184, 136, 3);
const frame = solid(box(-104, -80, 208, 160, 8), gold);
/** One pair of eyes too many. */
export const weddingPhoto = (
  <>
    {frame}
    {inside(
      canvas,
      fill(canvas, '#FFC4D4'),
      sitters,
      eyes(0, -4),
      stroke('M0 -30V70', 4).replace('<path', '<path stroke-dasharray="8 10"'),
    )}
    {stroke(canvas, 4)}
  </>
);
/**
 * The tear follows x 0, where weddingPhoto has its dashed line, so the cut appears where it was
 * announced. It is painted after the sitters because it has to part them.
 */
export const cutPhoto = (
  <>
    {frame}
    {inside(
      canvas,
      fill(canvas, '#FFC4D4'),
      sitters,
      shape('M0 -70L-20 -40L-10 -16L-24 10L-8 36L0 70L10 40L24 16L10 -12L20 -42Z', dark, 4),
    )}
    {stroke(canvas, 4)}
  </>
);

/**
 * Stands on its 0, 0. The arms of the chandelier end at 290 and 280 and the candles are set at 288
 * and 278, an overlap of 2 that leaves no gap.
 */
const candle = (x: number, y: number) =>
  put(
    shape(box(-7, -30, 14, 30, 3), '#FFF3DC', 4) + shape('M0 -56Q14 -38 0 -32Q-14 -38 0 -56Z', '#FFB92E', 3) + limb('M-12 2H12', gold, 8),
    { x, y },
  );
const crystal = (x: number, y: number) => put(shape('M0 0L8 14L0 28L-8 14Z', '#D9F4FF', 3), { x, y });
/** It hangs from 0, 0, 300 above its bowl. */
export const chandelier = (
  <>
    {limb('M0 -200V290', gold, 8)}
    {both(
      limb('M0 310Q84 346 88 290', gold, 10) +
        limb('M0 310Q44 320 46 280', gold, 9) +
        candle(88, 288) +
        candle(46, 278) +
        crystal(76, 324) +
        crystal(40, 330),
    )}
    {solid('M-26 296H26Q26 332 0 340Q-26 332 -26 296Z', gold)}
  </>
);
/**
 * Drawn in the chandelier's coordinates, since the legs node is a child of #D without a spot of
 * its own and swings with it. Being a separate picture, the legs can vanish while the lamp stays.
 * They begin at 326, above the bowl's lowest point at 340.
 */
export const danglingLegs = both(limb('M18 326V366', '#6A76A8', 22) + solid('M6 362H30Q52 368 48 382H6Z', '#4A3A55'));

// ---------------------------------------------------------------- the bed; its foot stands on 0, 0

export const bed = (
  <>
    {solid(
      'M-118 -230V-330Q-118 -372 -60 -372Q-20 -372 0 -348Q20 -372 60 -372Q118 -372 118 -330V-230Z',
      '#C9284A',
      [-70, -24, 24, 70].map((x) => dot(x, -326, 5, gold)).join(''),
    )}
    {solid('M-118 -256H118L166 -96H-166Z', '#FFF6F0')}
    {both(solid(box(8, -296, 100, 58, 22), '#FFFFFF'))}
  </>
);
/**
 * Not part of bed, because the scene puts the dentures and #r5 between the two, and the cloth then
 * hangs in front of them.
 */
export const valance = solid(
  'M-168 -100H168V-4Q140 12 112 -2Q84 12 56 -2Q28 12 0 -2Q-28 12 -56 -2Q-84 12 -112 -2Q-140 12 -168 -4Z',
  '#C9284A',
  stroke('M-112 -100V0M-56 -100V0M0 -100V0M56 -100V0M112 -100V0', 4, '#8E1C3E') + stroke('M-170 -20H170', 7, gold),
);
/**
 * Takes just a height, since the heart sits at -176 on the quilt and at -124 once that is thrown
 * back.
 */
const emblem = (y: number) => put(shape(heart, gold, 3), { y, scale: 1.7 });
const foot = solid('M-14 10Q-22 -30 -10 -40Q4 -50 16 -36Q20 -14 12 10Z', '#FFD9BC', stroke('M-4 -42v9M6 -42v9', 3), 4);
/**
 * The top edge rises from -236 at the sides to -306 in the middle, the bulge of somebody
 * underneath. The feet are added last and lie over the lower edge.
 */
export const quilt = (
  <>
    {solid(
      'M-126 -236Q-84 -240 -62 -250Q-52 -306 0 -306T62 -250Q84 -240 126 -236L176 -92Q0 -70 -176 -92Z',
      red,
      stroke('M-58 -246Q-74 -180 -44 -120M58 -246Q74 -180 44 -120', 5, '#B0203A') +
        stroke('M-176 -106Q0 -84 176 -106', 8, gold) +
        stroke('M-16 -240L0 -254L16 -240M-16 -260L0 -274L16 -260', 6, gold),
    )}
    {emblem(-176)}
    {both(put(foot, { x: 22, y: -76, turn: 12 }))}
  </>
);
/**
 * The lower edge is the same curve as in quilt, so the foot of the bed does not move; the top now
 * starts at -180, which bares the pillows.
 */
export const liftedQuilt =
  solid('M-146 -180Q0 -196 146 -180L176 -92Q0 -70 -176 -92Z', red, fill('M-160 -200H160V-156Q0 -170 -160 -156Z', '#FFE9A0')) + emblem(-124);
export const dentures =
  shape('M-22 -30H22L17 14H-17Z', '#D9F4FF', 4) + shape(box(-13, -16, 26, 20, 8), '#FF8FB1', 3) + stroke('M-8 -6H8', 7, '#FFFFFF');
/**
 * Rows of x, y and turn, painted in this order. The lowest envelopes come first and the one at -76
 * last, so that it lies on top.
 */
export const takings = [
  [-100, 6, -70],
  [96, 8, 60],
  [-56, -4, -30],
  [52, -6, 30],
  [0, 4, 84],
  [-24, -40, -14],
  [28, -44, 18],
  [0, -76, -4],
]
  .map(([x, y, turn]) => bold(envelope, { x, y, turn, scale: 0.9 }))
  .join('');

// ---------------------------------------------------------------- balloons

export const hues = ['#FF8FB1', gold, '#F2545B', '#FFF3DC', '#C9A0F0'];
const ball = (colour: string) => solid('M0 44C-56 24 -46 -44 0 -44S56 24 0 44Z', colour, stroke('M-22 -14Q-18 -28 -6 -30', 6, '#FFFFFFCC'));
/**
 * The ball goes last to hide the upper end of the knot: the knot starts at 40 and the ball reaches
 * down to 44. The pile uses ball alone, without knot or string.
 */
export const balloon = (colour: string) =>
  stroke('M0 48q-10 14 0 26t0 24', 3, '#FFF3DC') + shape('M0 40L-8 52H8Z', colour, 4) + ball(colour);
/**
 * Steps of two through five hues give 0, 2, 4, 1, 3 and then 0 again, so neighbours in the list
 * differ in colour. The eyes at x -6 lie midway between the balls at -46 and 34, and come after
 * them to stay visible.
 */
export const pile = (
  <>
    {shadow(110)}
    {limb('M30 -170L74 -214', '#7A4FB0', 20)}
    {thing('microphone', { size: 60, x: 84, y: -232 })}
    {[
      [-10, -204],
      [-46, -150],
      [34, -150],
      [-70, -94],
      [62, -96],
      [-2, -100],
      [-66, -38],
      [66, -38],
      [0, -36],
    ].map(([x, y], i) => put(ball(hues[(i * 2) % 5]), { x, y, turn: x / 3 }))}
    {eyes(-6, -150)}
  </>
);
const shred = (i: number) => shape('M-20 4L-8 -12L4 -4L18 -12L14 10L0 4Z', hues[i % 5], 4);
/**
 * The scene lays these on the same spot as the pile and does not hide them, so they are there as
 * soon as the pile is gone.
 */
export const shreds =
  [
    [-70, -10],
    [-30, 14],
    [20, -24],
    [62, 6],
    [-50, -48],
    [50, -56],
  ]
    .map(([x, y], i) => put(shred(i), { x, y, turn: i * 50 }))
    .join('') + thing('megaphone', { size: 84, y: -70, x: -4, turn: 20 });
/**
 * The inner put moves a shred up by 76 and the outer one turns it around 0, 0, which spreads five
 * of them in a ring, 72 degrees apart. With the two exchanged, all five would land on one point.
 */
export const burst = {
  name: 'burst',
  art: shape(star(10, 60, 0.55, 0.3), '#FFF6C8', 5) + [0, 1, 2, 3, 4].map((i) => put(put(shred(i), { y: -76 }), { turn: i * 72 })).join(''),
};

/**
 * With its foot at y 1320 in the scene, the top lies between about 1192 and 1240, and the scissors
 * at 1196 rest on it. Move them together.
 */
export const sideTable =
  shadow(50) + limb('M0 -4V-96M-30 0H30', wood, 14) + solid('M-66 -104C-66 -136 66 -136 66 -104S-66 -72 -66 -104Z', '#FFF3DC');
/**
 * The turn comes from x, so the row fans out: -250 gives about -18 degrees, 220 about 16, and the
 * big one in the middle stays upright.
 */
export const hearts = [
  [-250, 30, 1.3],
  [-130, -70, 1],
  [0, 0, 2.2],
  [140, -80, 1.2],
  [220, 20, 1],
]
  .map(([x, y, scale]) => bold(shape(heart, '#FF8FB1', 5), { x, y, scale, turn: x / 14 }))
  .join('');
