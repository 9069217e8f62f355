/** The summer palace, all wisteria and black lacquer, and not cleaned since the last dynasty. */
import {
  animal,
  both,
  box,
  clear,
  colours,
  dot,
  effect,
  fill,
  inside,
  limb,
  puff,
  put,
  shape,
  solid,
  star,
  stroke,
  thing,
  wash,
} from 'art';
import { brushwork, dice, halo, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

const lacquer = '#3E3054';
export const brass = '#F5C24A';

/**
 * Two blossoms for each unit of length, 9 apart downwards and to the left and right by turns. Both
 * the offset and the size shrink on the way, which gives the cluster its point. With length 7
 * there are 14: the first is 13 to the side with radius 15, the last about 2 to the side at y = 20
 * + 13 * 9 = 137 with radius about 7.6.
 */
const wisteria = (x: number, length: number) =>
  times(length * 2, (i) =>
    dot(x + (i % 2 ? 1 : -1) * (13 - (i * 6) / length), 20 + i * 9, 15 - (i * 4) / length, ['#B796F2', '#DCC8FF', '#9A74E0'][i % 3]),
  );

/**
 * Painted from back to front: sky, lattice, blossoms, beam, floor, carpet, then the posts and
 * rails that cover the joins. Cluster lengths come from 7 + (i * 5) % 6, so they run 7, 12, 11, 10
 * and stay within 7 to 12 without chance. The floor lines reach 1500 to either side and need the
 * clip. The three layers of carpet narrow around 352, with the clouds 70 to the left and right of
 * that same middle, so moving the carpet means moving both.
 */
export const hall = painted('day', 'indoors', () => (
  <>
    {fill(box(-175, -200, 1100, 860, 0), wash(['#6A54A8', ['#B9A2E4', 0.55], '#DCCBF0']))}
    {brushwork(-170, 360, 1080, 260, ['#F0E6FF', '#9A82CC'])}
    {times(15, (i) => stroke(`M${i * 110 - 395} -200L${i * 78 - 171} 356`, 16, clear(lacquer, 0.5)))}
    {times(16, (i) => wisteria(i * 70 - 150, 7 + ((i * 5) % 6)))}
    {fill(box(-175, -200, 1100, 226, 0), wash([lacquer, '#5C8F6E']))}
    {fill(box(-175, 640, 1100, 900, 0), wash(['#8FBDB4', '#CFE6D2']))}
    {inside(
      box(-175, 640, 1100, 900, 0),
      times(30, (i) => stroke(`M${i * 130 - 1500} 640l1500 900M${i * 130 - 200} 640l-1500 900`, 3, clear('#4E8A88', 0.3))),
    )}
    {['#7A5AB8', '#F6E6C0', '#A488DC']
      .map((colour, i) => fill(`M${190 + i * 12} ${850 + i * 9}H${514 - i * 12}L${590 - i * 14} 1534H${114 + i * 14}Z`, colour))
      .join('')}
    {times(5, (i) =>
      put(stroke('M-30 8q-18 -22 6 -26q8 -22 30 -8q30 -6 24 18q10 18 -14 16Z', 4, '#CDB8F4'), {
        x: 352 + (i % 2 ? 70 : -70),
        y: 1010 + i * 100,
        scale: 1.2,
      }),
    )}
    {slab(-175, 622, 1100, 24, lacquer)}
    {[-40, 790].map((x) => slab(x - 24, -200, 48, 860, lacquer))}
    {slab(-175, 352, 1100, 32, lacquer)}
    {times(22, (i) => stroke(`M${i * 50 - 170} 375v-14h26v9h-13`, 3, '#C9B8EC'))}
    {vignette(0.2)}
  </>
));
/** Everything is done. */
export const gleam = halo(375, 760, 620, '#FFF0B8', 0.7);
export const sparkles = effect('sparkles');

// ---------------------------------------------------------------- above and along the wall

const spoke = (i: number, r: number) => `${Math.round(Math.cos(i * 0.785 + 0.3) * r * 1.5)} ${Math.round(Math.sin(i * 0.785 + 0.3) * r)}`;
/**
 * Eight spokes, about an eighth of a turn apart, each with its piece of three rings. The last
 * piece ends at spoke 8, which falls on spoke 0 after a full turn and closes the web.
 */
const web = (x: number, y: number, r: number) =>
  put(
    times(8, (i) => {
      // The bend is halfway to the next spoke but at 0.76 of the ring's radius, so the thread sags
      // towards the middle. For r = 56 the rings cross the spokes at about 17, 31 and 45, before
      // the widening by half.
      const rounds = [0.3, 0.55, 0.8].map((k) => `M${spoke(i, r * k)}Q${spoke(i + 0.5, r * k * 0.76)} ${spoke(i + 1, r * k)}`);
      return stroke(`M0 0L${spoke(i, r)}${rounds.join('')}`, 3.5, '#FFFFFF');
    }),
    { x, y },
  );
/**
 * The spider is added last and near the second web's middle, so it sits on the threads.
 */
export const cobwebs = web(-150, -52, 56) + web(20, -66, 74) + web(168, -42, 44) + animal('spider', { x: 20, y: -36, scale: 0.56 });

const lanternBody = 'M-30 -44H30Q58 0 30 44H-30Q-58 0 -30 -44Z';
/**
 * Ends at -40, the lower edge of the lantern's upper cap, so no gap shows between the two. It is
 * kept apart from the lantern, as the hat and the swing hang in the same place.
 */
export const cord = stroke('M0 -500V-40', 5);
export const lantern =
  shape('M0 52L-10 86H10Z', '#E8434C', 4) +
  solid(lanternBody, '#D98A80', stroke('M-14 -44Q-28 0 -14 44M14 -44Q28 0 14 44', 3, '#A85A66')) +
  shape(box(-32, 40, 64, 12, 4), brass, 4) +
  shape(box(-32, -52, 64, 12, 4), brass, 4);
/** Around the middle of its brim. It has always looked like a lampshade. */
export const greenHat =
  times(7, (i) => stroke(`M${i * 28 - 84} 0v18`, 5, brass)) +
  shape(oval(0, -76, 12), '#E8434C', 5) +
  solid('M-40 -66H40L98 4Q0 -10 -98 4Z', '#45C45E', stroke('M-20 -70L-48 4M20 -70L48 4M0 -70V0', 3, '#2E9A48'));
/** What she sits on, up there in the lantern's place. */
export const swing =
  both(stroke('M60 -4L56 -134', 4, '#C4303E')) + shape('M0 10L-12 48H12Z', '#E8434C', 4) + solid(box(-70, -8, 140, 18, 8), brass, '', 3);
export const greenLight = halo(0, 50, 130, '#B8FF9A', 0.95);

/**
 * A star of four points whose inner corners lie as far out as the outer ones is an octagon. It is
 * turned by 22.5 to stand on a flat side, and the view is turned back by as much so that its
 * horizon stays level. The radii 104 and 86 leave a frame of 18.
 */
const casement = (within: string) =>
  put(shape(star(4, 104, 1), lacquer) + inside(star(4, 86, 1), put(within, { turn: -22.5 })), { turn: 22.5 });
/**
 * The sky is a square of 200, larger than the opening, so the octagon is filled to its corners.
 */
export const cleanWindow = casement(
  fill(box(-100, -100, 200, 200, 0), wash(['#FFB98A', '#FFF0C0'])) +
    dot(-26, -30, 20, '#FF6A5A') +
    fill('M-100 100V30L-56 -8L-14 36L30 -24L100 50V100Z', '#5FAF9A') +
    stroke('M-100 62H100', 26, '#8FDCE8'),
);
/**
 * The remainders scatter the stains within -65 to 64 and give the same picture on each drawing.
 * Stain 3 lies at 159 % 130 - 65 = -36 across and 213 % 130 - 65 = 18 down.
 */
export const dirtyWindow = casement(
  fill(box(-100, -100, 200, 200, 0), '#C9B48E') +
    times(7, (i) => fill(puff(((i * 53) % 130) - 65, ((i * 71) % 130) - 65, 24, 16, 7, i), '#8A7050', 0.7)) +
    stroke('M-30 -100V100M30 -100V100M-100 -30H100M-100 30H100', 6, lacquer),
);

/**
 * The strings are drawn first, so the cloth covers their ends.
 */
export const apron =
  stroke('M-18 -52Q0 -104 18 -52M-40 -10Q-70 10 -56 44M40 -10Q70 10 56 44', 5) +
  dot(0, -78, 7, brass) +
  solid(
    'M-24 -54H24Q26 -16 42 -10L48 66Q0 80 -48 66L-42 -10Q-26 -16 -24 -54Z',
    '#FFFFFF',
    stroke('M-50 62Q0 76 50 62', 12, '#FF8FB1') + shape(box(-20, 10, 40, 30, 8), '#FF8FB1', 4),
  );

/**
 * Shared by the closed and the open cabinet, so that nothing but the doors seems to move when one
 * replaces the other.
 */
const carcass =
  both(limb('M56 -10V0', lacquer, 14)) + solid(box(-72, -224, 144, 214, 6), '#5A3A5E') + shape(box(-82, -236, 164, 16, 6), lacquer);
export const cabinet =
  carcass +
  both(shape(box(2, -210, 58, 186, 3), '#7C4A6E', 4) + stroke('M16 -190h30v24h-16M16 -44h30v-24h-16', 3, brass)) +
  shape(oval(0, -118, 22), brass, 4) +
  stroke('M0 -140V-96M-9 -118v12M9 -118v12', 4);
/**
 * The dark inside spans -60 to 60, where the closed doors met. The opened leaves start at those
 * edges and lean out to 88.
 */
export const openCabinet =
  carcass +
  shape(box(-60, -210, 120, 186, 3), '#2E2240', 4) +
  stroke('M-60 -120H60', 7, '#7C4A6E') +
  both(shape('M60 -210L88 -222V-12L60 -24Z', '#7C4A6E', 4));
/**
 * Drawn around the cabinet's own 0, 0 but kept out of it, so it can be cleared away without
 * another picture of the cabinet. The vase stands above the shelf at -120 and the dust lies below.
 */
export const clutter =
  thing('web', { x: -24, y: -180, size: 56 }) +
  thing('vase', { x: 24, y: -154, size: 60 }) +
  solid(puff(0, -44, 44, 18, 7), '#A79FB4', '', 3);

/**
 * Three leaves, 58 apart and 58 wide, so they meet edge to edge and span -87 to 87.
 */
export const screen = [-58, 0, 58]
  .map((x, i) => {
    // Neighbours slope in opposite ways and share the height of the edge where they meet: -226 to
    // 0 at the first fold, -236 to -10 at the second. Changing one outline alone would tear the
    // folds open.
    const leaf = i % 2 ? 'M-29 -226L29 -236V-10L-29 0Z' : 'M-29 -236L29 -226V0L-29 -10Z';
    // The middle leaf of each stem points left and the other two right, at heights of -80, -130
    // and -180.
    const bamboo =
      stroke('M-4 0V-200', 6, '#5FAF7A') +
      times(3, (k) => fill(`M-4 ${-80 - k * 50}q${k % 2 ? -18 : 18} -26 ${k % 2 ? -24 : 28} -8Z`, '#3E9060'));
    // The frame is stroked after the bamboo so that it lies over the stem ends.
    return put(solid(leaf, i % 2 ? '#EADFC8' : '#FFF6E2', bamboo + stroke(leaf, 14, lacquer), 0), { x });
  })
  .join('');
export const smell = effect('smell', { scale: 0.6 });
export const chamberPot =
  limb('M-30 -52Q-66 -54 -38 -18', brass, 9) +
  solid('M-28 -66H28Q62 -26 24 -6L28 2H-28L-24 -6Q-62 -26 -28 -66Z', brass, dot(0, -32, 9, '#C4303E')) +
  shape(oval(0, -68, 44, 12), '#FFE49A', 5) +
  fill(oval(0, -68, 30, 6), '#6A4A3A') +
  thing('toiletPaper', { x: -34, y: 10, size: 44 });

// ---------------------------------------------------------------- on the floor

export const stove =
  solid(box(-62, -78, 124, 78, 10), '#8E8AA8', stroke('M-70 -52H70M-70 -26H70M-30 -78v26M30 -78v26', 3, '#6A6488')) +
  shape('M-24 0V-24Q0 -52 24 -24V0Z', '#2E2240', 4) +
  limb('M60 -104L92 -118', '#9A6240', 11) +
  solid('M-68 -106H68Q56 -68 0 -68T-68 -106Z', '#4A4660') +
  shape(oval(0, -106, 68, 12), '#6A6488', 5);
/**
 * Drawn around the stove's 0, 0: the fire fits its opening, and the food lies just above the pan's
 * rim at -106.
 */
export const dinner =
  thing('fire', { y: -22, size: 40 }) + thing('shrimp', { x: 24, y: -128, size: 44 }) + thing('broccoli', { x: -26, y: -122, size: 42 });

/**
 * Drawn once around its own middle, for the dry pile in socks and for the one in the foam.
 */
const sock = (x: number, y: number, turn: number) =>
  put(solid('M-12 -34H12V4L30 14Q34 32 14 30L-12 18Z', colours.yellow, stroke('M-14 -24H14', 6, '#E8434C'), 3), { x, y, turn });
/**
 * They lie above the tub's rim, which runs from -70 to -56, so they look heaped on it.
 */
export const socks = sock(-34, -76, -40) + sock(30, -80, 50) + sock(0, -88, 170);
export const tub =
  solid(
    'M-74 -62H74L62 0H-62Z',
    '#C9955E',
    stroke('M-36 -62L-30 0M0 -62V0M36 -62L30 0', 3, '#9A6240') + stroke('M-80 -22H80', 7, lacquer),
  ) + shape(box(-80, -70, 160, 14, 7), '#E0B070', 5);
/**
 * The foam is centred on -74, at the height of the rim. The sock comes after it and hangs over the
 * edge at the left.
 */
export const suds = solid(puff(0, -74, 66, 14, 10), '#FFFFFF', '', 3) + sock(-62, -52, 10);

/**
 * One roller serves the 36 throws below, three for each husk: across, down and turn.
 */
const roll = dice(5);
/**
 * The dirt comes first as a patch 110 by 40 to either side of the middle, and the ranges of the
 * throws keep the husks mostly on it. The bone, the peel and the dust follow, so they lie on top.
 */
export const litter =
  fill(puff(0, 0, 110, 40, 9), '#6A5444', 0.7) +
  times(12, () => put(shape('M0 -9Q8 4 0 9Q-8 4 0 -9Z', '#F0E6D0', 3), { x: roll(-100, 100), y: roll(-30, 36), turn: roll(0, 180) })) +
  thing('bone', { x: -52, y: -16, size: 58 }) +
  thing('banana', { x: 52, y: 4, size: 60 }) +
  solid(puff(0, -16, 26, 16, 7), '#A79FB4', '', 3);

/**
 * Its flat underside is at 46 and not at 0 as with the stove and the tub, so it has to be placed
 * that much higher to stand on the same line.
 */
export const straw = solid(
  'M-92 46L-80 20L-90 6L-62 -8L-62 -32L-34 -34L-16 -60L4 -44L30 -56L40 -30L66 -26L66 0L90 14L80 26L92 46Z',
  '#F0CE6E',
  stroke('M-50 -6L-64 34M-20 -30L-32 6M14 -30L22 4M46 -10L62 30M-10 14L-14 40M26 18L34 42', 4, '#C4963E'),
);

/**
 * The order hides the joins: the seat covers -66 to -26, and with it the back's lower edge at -60
 * and the tops of the feet at -30. The feet end at 0, where the couch meets the floor.
 */
export const couch =
  solid(
    'M-150 -60V-170Q-150 -200 -110 -196Q-80 -250 0 -250T110 -196Q150 -200 150 -170V-60Z',
    lacquer,
    shape('M-124 -60V-168H-92Q-70 -224 0 -224T92 -168H124V-60Z', '#F28AA8', 4),
  ) +
  both(limb('M130 -30Q146 -10 132 0', lacquer, 18)) +
  solid(box(-160, -66, 320, 40, 14), lacquer, stroke('M-140 -44H140', 4, brass));

/** On either side of him lies something that he is too idle to use. */
export const backKnockers = [-16, 14]
  .map((turn) => put(limb('M0 0V-62', '#C9955E', 8) + solid(oval(0, -72, 19), '#4FC4B0', '', 3), { turn }))
  .join('');
/**
 * Rows of 4, 3 and 2, each centred by taking away half of its width. The bottom row runs from
 * -28.5 to 28.5, and the top one has grapes at -9.5 and 9.5, 32 higher. The dish is added last and
 * hides the lowest edge of the fruit.
 */
export const grapeDish =
  [4, 3, 2].map((count, row) => times(count, (i) => shape(oval((i - (count - 1) / 2) * 19, -32 - row * 16, 11), '#B8E86A', 3))).join('') +
  solid('M-38 -26H38Q30 -8 8 -6L16 2H-16L-8 -6Q-30 -8 -38 -26Z', brass, '', 3);

/**
 * Four below and three above, 58 apart. The lower row lies at -87, -29, 29 and 87, the upper one
 * at -58, 0 and 58 and 30 higher, so an upper ingot rests over the gap between two. The lower row
 * is drawn first for that reason.
 */
export const ingots = [4, 3]
  .map((count, row) =>
    times(count, (i) =>
      put(shape(oval(0, -22, 16), '#FFE27A', 4) + solid('M-36 -28Q0 -8 36 -28Q30 6 0 6T-36 -28Z', brass, '', 4), {
        x: (i - (count - 1) / 2) * 58,
        y: -row * 30,
      }),
    ),
  )
  .join('');
