/** What lies on his way. What he digs with has its grip at 0, 0 and its working end below. */
import { bold, both, box, colours, dot, effect, fill, limb, puff, puppet, put, shape, solid, star, stroke, thing } from 'art';

const gold = '#FFC93C';
const ivory = '#FFF3DC';
/**
 * Gives path data, not a finished drawing, so it can go into fill, stroke, shape or solid. The
 * circle starts at its left end and is made of two half turns, since an SVG arc that ends where it
 * began is not drawn at all.
 */
const disc = (x: number, y: number, r: number) => `M${x - r} ${y}a${r} ${r} 0 0 1 ${2 * r} 0a${r} ${r} 0 0 1 ${-2 * r} 0Z`;
/**
 * Draws the right eye and lets both mirror it, so gap is the distance from the middle to one eye.
 * The pupil sits 1 toward the nose and scales with the eye: 11 gives 4.95.
 */
const eyes = (gap: number, y: number, r = 11) => both(shape(disc(gap, y, r), '#fff', 4) + dot(gap - 1, y + 1, r * 0.45));

/**
 * The blade is added last and starts at 54 while the shaft runs to 60, so the joint is covered.
 */
export const spade =
  limb('M0 -44V60', '#C98A58', 15) +
  limb('M-18 -48H18', colours.red, 15) +
  solid('M-32 54H32V92Q28 122 0 134Q-28 122 -32 92Z', '#B9C6DC', stroke('M0 56V100', 4));
/**
 * A road sign held upside down as a spade: the plate's point at 146 is the end that digs, and the
 * arrow on it points the same way.
 */
export const sign =
  limb('M0 -44V40', '#B9C6DC', 14) +
  solid('M-36 24H36V88H58L0 146L-58 88H-36Z', '#2F7FE0', stroke('M0 42V116M-19 96L0 118L19 96', 10, '#fff'));
export const horn = solid(
  'M-28 -14Q0 -28 28 -14C32 50 14 100 -22 132C-12 80 -30 40 -28 -14Z',
  '#FFE9A8',
  stroke('M-30 14Q0 28 32 14M-26 46Q0 58 28 46M-20 78Q0 86 18 76', 4, '#C9984E'),
);
/**
 * The heavy end hangs below the grip, from 58 to 140. The scene turns it by about half a circle to
 * show it standing upright.
 */
export const sceptre =
  limb('M0 -48V70', gold, 16) +
  stroke('M-4 -26h8M-4 30h8M-4 46h8', 7, '#2F7FE0') +
  solid('M0 58C50 56 56 104 30 108L0 140L-30 108C-56 104 -50 56 0 58Z', gold, shape(disc(0, 92, 15), colours.red, 4));
/**
 * The head is drawn over the haft, low down at 72 to 134, so anything that wants it raised has to
 * turn it by 180, as the stones do.
 */
export const pickaxe = limb('M0 -44V104', '#C98A58', 16) + solid('M-78 72Q0 116 78 72Q56 134 0 134T-78 72Z', '#8FA0BC');
/**
 * Unlike the digging tools, this has its working end above: the star sits at -72. The conjuror's
 * slot lifts it by a further 36 so that he holds it near the lower end.
 */
export const wand = limb('M0 50V-50', '#4A3A6A', 16) + stroke('M0 50V36', 10, '#fff') + put(solid(star(5, 42), colours.yellow), { y: -72 });
/**
 * The red half is drawn from -70 to 0, past the capsule's end at -62, so that it fills the rounded
 * end. The arm is added after the tilt and stays level.
 */
export const pill =
  put(
    solid(
      box(-62, -32, 124, 64, 32),
      '#fff',
      fill('M-70 -40H0V40H-70Z', colours.red) + stroke('M0 -40V40', 5) + stroke('M-42 -14H-18', 7, '#FFB8B8'),
    ),
    { turn: -4 },
  ) + thing('muscle', { x: 28, y: -3, size: 52 });
export const phone =
  solid(box(-36, -60, 72, 120, 14), '#3A356A') +
  fill(box(-27, -48, 54, 92, 6), '#BFF0D0') +
  stroke('M-27 -20H27M12 -48V44', 7, '#fff') +
  stroke('M-6 -34V24M-19 10L-6 27L7 10', 8, '#2F7FE0');
/**
 * Painted from back to front: lid, gold, crown, chest, lock. The heap reaches down to about 8 and
 * the chest starts at -14, so the gold seems to lie inside.
 */
export const treasure = (
  <>
    {solid('M-70 -20L-60 -84Q0 -104 60 -84L70 -20Z', '#8A4A2A')}
    {solid(puff(0, -22, 62, 30, 10), gold)}
    {thing('crown', { x: 8, y: -54, size: 62, turn: 10 })}
    {solid(box(-74, -14, 148, 76, 10), '#B5602F', stroke('M-46 -14V62M46 -14V62', 14, gold))}
    {shape(box(-14, -6, 28, 34, 6), gold, 4)}
  </>
);
export const noodles = thing('noodles', { size: 130, y: -46 });

// ---------------------------------------------------------------- at the start

export const molehill =
  solid('M-84 0Q-60 -30 -40 -44Q0 -84 40 -44Q64 -30 84 0Z', '#9A6240', dot(-30, -20, 6, '#6A4028') + dot(40, -14, 5, '#6A4028')) +
  limb('M-18 -48L18 -14M18 -48L-18 -14', colours.red, 14);
/**
 * Stands with its foot near 0, so that the route can set it on the globe by its foot: moved to
 * 100, the globe's radius, and turned by 180, it hangs from the underside. The roof comes last and
 * covers the foot of the chimney.
 */
const house =
  shape(box(12, -64, 13, 26, 2), '#8A4A2A', 4) +
  solid(box(-26, -36, 52, 38, 3), ivory, fill(box(-18, -22, 14, 24, 3), '#8A4A2A') + fill(box(4, -26, 14, 14, 2), '#4CB0F0')) +
  solid('M-38 -34L0 -66L38 -34Z', colours.red);
/**
 * The posts come first and start at 60. At x 44 the edge of the disc is at about 72, so their tops
 * are hidden behind it.
 */
export const shopSign =
  both(limb('M44 60V124', '#8A4A2A', 14)) +
  solid(disc(0, 0, 84), '#FFE08A', stroke(disc(0, 0, 72), 5, '#D6483C')) +
  thing('noodles', { size: 116 });
/** His route, as he thinks of it. */
export const route = (
  <>
    {shape(disc(-84, 300, 12), '#fff', 5) + shape(disc(-56, 240, 21), '#fff', 5)}
    {shape(puff(0, 0, 168, 176, 13), '#fff')}
    {solid(
      disc(0, 0, 100),
      '#4CB0F0',
      fill(puff(-52, -44, 44, 30, 7), colours.green) +
        fill(puff(54, 40, 40, 36, 6), colours.green) +
        fill(puff(-60, 56, 24, 18, 5), colours.green) +
        fill(puff(60, -60, 26, 16, 5), colours.green),
      12,
    )}
    {stroke('M0 -88v16M0 -52v16M0 -16v16M0 20v16M0 56V84M-18 64L0 88L18 64', 11, colours.red)}
    {thing('noodles', { y: -126, size: 76 })}
    {put(house, { y: 100, turn: 180 })}
  </>
);

// ---------------------------------------------------------------- underground

export const mole = (
  <>
    {solid(box(-70, -120, 140, 120, 30), colours.green)}
    {solid('M-50 -10C-70 -90 -44 -164 0 -164S70 -90 50 -10Z', '#6A6384', fill(disc(0, -36, 36), '#A9A2C2'))}
    {both(shape(disc(20, -122, 17), '#E9FBFF', 4.5) + dot(19, -121, 4.5) + stroke('M20 -98L48 -104M20 -92L46 -88', 3))}
    {shape('M-8 -88H8V-72H-8Z', '#fff', 3) + shape(disc(0, -98, 12), colours.pink, 4)}
    {both(shape(puff(32, -10, 20, 12, 6), '#FFC0C8', 4.5) + shape(puff(52, -64, 15, 15, 6), '#FFC0C8', 4.5))}
  </>
);
/** It looks to the left; the horn stood on its nose. */
export const fossil = (
  <>
    {[70, 104, 138, 172].map((x, i) => limb(`M${x} -6q-22 40 0 ${76 - i * 8}`, ivory, 14))}
    {limb('M30 -10Q140 -30 260 30', ivory, 18)}
    {solid(puff(24, -22, 46, 70, 9), '#F0DDB8')}
    {solid(
      'M-104 22Q-104 -22 -60 -26Q-30 -64 14 -44Q48 -10 20 44Q-30 62 -84 50Z',
      ivory,
      dot(-10, -12, 15) + dot(-80, 4, 5) + stroke('M-100 30L-80 38L-68 28L-54 40L-40 28L-26 38L-10 26', 4),
    )}
  </>
);
export const pond =
  shape(puff(0, 0, 104, 56, 8), '#8FE0F0', 5) + thing('blowfish', { x: -30, size: 76 }) + thing('bubbles', { x: 46, y: -6, size: 48 });
/**
 * The lava is drawn before the tub, which hides its lower part, and the rim closes the join. The
 * bather is drawn before all this, so he sits in it.
 */
export const lavaPool =
  shape(puff(0, -6, 92, 22, 9), '#FF9A2E', 5) +
  both(limb('M62 44L72 66', gold, 14)) +
  solid('M-96 4H96Q92 56 50 56H-50Q-92 56 -96 4Z', '#4A3A6A') +
  limb('M-98 4H98', '#6A6384', 14);
/**
 * One number sets the tilt, the place and the size. -42 leans left and stands at -14, 40 leans
 * right at about 13, and 0 counts as false, which makes the upright one larger. It comes last so
 * as to stand in front.
 */
export const crystals = [-42, 40, 0]
  .map((turn, i) =>
    put(solid('M-18 0V-70L0 -98L18 -70V0Z', ['#8FE0F0', '#FF9FE0', '#C5A8FF'][i], fill('M0 -98L18 -70V0H0Z', '#fff', 0.4)), {
      x: turn / 3,
      turn,
      scale: turn ? 0.95 : 1.2,
    }),
  )
  .join('');

const sheet = 'M-84 0C-96 -90 -90 -200 0 -200S96 -90 84 0L56 -22L28 4L0 -22L-28 4L-56 -22Z';
/**
 * The face is written around its own middle and then raised by 130; the crown is added as it is,
 * so its places count from the hem at 0. This lets the proud and the dazed king share one body.
 */
const king = (face: string, crown: string) => solid(sheet, '#CFF5E4', '', 12) + put(face, { y: -130 }) + crown;
/**
 * The door is path data joined to the bars' own path, so it has to begin with a move such as M-22
 * 46.
 */
const cage = (door: string) =>
  stroke('M0 -62V-84', 6) + stroke(`M-46 46V-10C-46 -76 46 -76 46 -10V46Z${door}`, 7) + limb('M-50 48H50', '#8FA0BC', 14);
/** The little flame that he keeps for a lamp. */
const flame = (mouth: string) =>
  solid(
    'M0 52C-66 52 -62 -14 -36 -40L-26 -20Q-24 -62 6 -82Q6 -48 26 -34L36 -52C66 -10 64 52 0 52Z',
    '#FF8A2E',
    fill('M0 50C-44 50 -40 0 0 -24C40 0 44 50 0 50Z', colours.yellow),
  ) +
  eyes(17, 6, 13) +
  mouth;
/**
 * The mouth is handed in, so the free flame laughs and the caged one frowns with the same body.
 */
export const freeFlame = flame(shape('M-14 26H14Q12 44 0 44T-14 26Z', '#C23A4E', 4));
/**
 * The arm has to come last. The cage is lowered by 16, which puts its handle at 62, -68, and the
 * arm ends at 66, -70, closing over it.
 */
export const ghostKing = (
  <>
    {king(
      eyes(28, 0, 19) +
        both(stroke('M8 -12L52 -30', 9)) +
        shape('M-38 34Q0 52 38 34Q26 70 0 70T-38 34Z', '#5A1F44', 5) +
        both(shape('M12 43L19 58L26 39Z', '#fff', 3)),
      thing('crown', { y: -214, size: 96 }),
    )}
    {put(bold(flame(stroke('M-10 36Q0 26 10 36', 5)), { scale: 0.68, y: 8 }) + cage('M-22 46V-52M22 46V-52'), { x: 62, y: 16 })}
    {limb('M80 -96Q100 -72 66 -70', '#CFF5E4', 26)}
  </>
);
/**
 * The turn begins and ends at -7, so the swaying can repeat without a jerk.
 */
export const dazedKing = puppet({
  parts: {
    king: {
      art: king(
        both(stroke('M16 -12L40 12M40 -12L16 12', 7)) + stroke('M-30 48q10 -14 20 0t20 0t20 0', 6),
        shape('M-18 -196C-24 -250 26 -250 20 -196Z', colours.pink) + effect('stars', { y: -226, scale: 0.7 }),
      ),
    },
  },
  animations: { animation: { duration: 1.2, parts: { king: { turn: [-7, 7, -7] } } } },
});

/** Drawn small: it bursts to more than four times its size. */
export const bonk = shape(star(10, 25, 0.6), colours.yellow, 1.4) + fill(star(10, 14, 0.6), '#fff');

/**
 * The point given is not the foot: the stone reaches from 0.8 r above it to 0.6 r below. To rest
 * on 0 it needs y of about -0.6 r, as with r 52 at -32, which ends at -0.8.
 */
const boulder = (x: number, y: number, r: number) =>
  solid(
    `M${x - r} ${y + r * 0.6}L${x - r * 0.9} ${y - r * 0.3}L${x - r * 0.2} ${y - r * 0.8}L${x + r * 0.7} ${y - r * 0.6}L${x + r} ${y + r * 0.6}Z`,
    '#8A84A3',
  );
const glint = (x: number, y: number) => put(shape(star(4, 24, 0.3), '#D8FBFF', 3), { x, y });
/**
 * The gem is drawn before the boulders, so just part of it peeps out. The two lists have nine
 * entries and go together: at 90 the pick has struck and the pile drops to 0.86, 0.78, 0.7 and
 * 0.55, springing back a little after the first three. Change one list and the other must follow.
 */
export const stones = puppet({
  parts: {
    pile: {
      art:
        thing('gem', { y: -118, x: 24, size: 60, turn: 20 }) +
        boulder(-8, -80, 54) +
        boulder(-50, -32, 52) +
        boulder(46, -34, 56) +
        glint(52, -140) +
        glint(-4, -42),
    },
    tiec: { art: put(pickaxe, { turn: 180 }), at: [-120, -110] },
  },
  animations: {
    animation: {
      duration: 2,
      times: 1,
      parts: { tiec: { turn: [0, 90, 0, 90, 0, 90, 0, 90, 0] }, pile: { tall: [1, 0.86, 0.96, 0.78, 0.9, 0.7, 0.8, 0.55, 0.5] } },
    },
  },
});
/**
 * Lies at the same place as the stones and is drawn before them in the scene, so it is what
 * remains once they are gone.
 */
export const rubble = boulder(-76, -12, 22) + boulder(70, -14, 26) + boulder(24, -8, 16);

// ---------------------------------------------------------------- the last rock

export const lastRock = solid(
  'M-138 0L-150 -130L-132 -270L-146 -440H146L134 -300L152 -150L138 0L60 -14L-20 4Z',
  '#9A94B3',
  stroke('M-150 -130L-50 -170L20 -110L150 -150M-50 -170L-20 -290L134 -300M-20 -290L-132 -330M20 -110L0 0M30 -296L60 -440', 6, '#5F597C'),
  16,
);
/** Where the first blow has broken it off. */
const jags = 'M-139 0L-142 20L-98 8L-62 36L-16 12L30 40L74 10L112 30L147 18L145 0';
/**
 * Fits the rock at half its height. The scene sets it at 504, which is 220 above the rock's foot
 * at 724, and there the rock's sides are at about -138 and 144, close to the -139 and 145 of these
 * jags. Reshaping the rock, or stopping its fill elsewhere, means redrawing them.
 */
export const brokenEdge = fill(`${jags}V-4H-139Z`, '#9A94B3') + stroke(jags, 6);
/**
 * The middle stick comes last and so lies in front. Sticks are 38 wide and 34 apart, which makes
 * them overlap by 4. The fuse is drawn first, with the spark near its end.
 */
export const dynamite = (
  <>
    {stroke('M0 -70Q6 -110 36 -108', 7)}
    {[-34, 34, 0].map((x) => solid(box(x - 19, -72, 38, 140, 10), '#E8323F'))}
    {shape(box(-56, -14, 112, 26, 4), '#4A3A6A', 5)}
    {put(shape(star(7, 20), colours.yellow, 3), { x: 42, y: -110 })}
  </>
);
/**
 * Runs once. Width and height share the same values, so the burst keeps its proportions while it
 * swells from 0.2 to 2.1 and sinks to 0.6.
 */
export const blast = puppet({
  parts: { fire: { art: effect('explosion', { scale: 1.3 }) } },
  animations: {
    animation: { duration: 1, times: 1, parts: { fire: { wide: [0.2, 1.8, 2, 2.1, 0.6], tall: [0.2, 1.8, 2, 2.1, 0.6], turn: [0, 20] } } },
  },
});
/**
 * Rooted at 0, 0, so it can be placed by its foot at full size in the desert and at 0.4 in the
 * crust.
 */
export const saguaro =
  limb('M0 0V-230M0 -80H-56V-160M0 -120H54V-190', '#4FB05E', 42) + stroke('M0 -20V-220M-56 -96V-154M54 -134V-184', 4, '#2F7F46');
/**
 * The rear of the hole. craterRim is set at the same place but in the nearer tree, so the digger
 * is painted between the two; they have to move together.
 */
export const crater = solid(puff(0, 0, 150, 46, 12), '#B5703A') + <ellipse cy="4" rx="128" ry="34" fill="#3A1B30" />;
/** Before him while he is in the hole: its rim, and the ground that hides his legs. */
export const craterRim =
  solid(
    'M-140 -8Q-70 34 0 32T140 -8Q160 4 166 30Q196 40 198 72Q232 84 226 116Q170 146 110 134Q60 154 0 142Q-60 154 -110 134Q-170 146 -226 116Q-232 84 -198 72Q-196 40 -166 30Q-160 4 -140 -8Z',
    '#B5703A',
    stroke('M-166 30Q-136 36 -128 60M198 72Q164 68 148 92M-50 96Q-20 74 10 96M70 66Q92 52 112 62', 5, '#8A4A2A'),
  ) +
  boulder(-120, 112, 28) +
  boulder(96, 124, 22) +
  boulder(150, 8, 20);

// ---------------------------------------------------------------- the depth gauge

export const gaugeTube = shape(box(-19, -236, 38, 472, 19), '#2A1430');
/**
 * The sections step by 91 and are 92 high, so they overlap by 1 and no seam shows. Together they
 * run from -228 to 228, leaving 8 of the tube free at either end.
 */
export const gaugeBar = ['#B57A48', '#E3B565', '#6B4FA8', '#DC4A34', '#FFDC6A']
  .map((colour, i) => fill(box(-12, i * 91 - 228, 24, 92, 4), colour))
  .join('');
/**
 * Its tip is at 0, 0 and points right, so its place is the very spot it marks.
 */
export const gaugeArrow = shape('M0 0L-36 -20V20Z', colours.yellow, 5);

// ---------------------------------------------------------------- under his feet

export const dirt = [
  [-120, -50, 13],
  [-86, -104, 9],
  [96, -90, 12],
  [130, -36, 10],
  [-50, -10, 16],
  [50, -6, 18],
]
  .map(([x, y, r]) => shape(puff(x, y, r, r, 5), '#B57A48', 4))
  .join('');
/** What he knocks out of the last rock, he climbs on. */
export const footing = [24, 90, 156, 222]
  .map((y, row) => [-76, 76, 0].map((x) => boulder(x + (row % 2 ? 10 : -6), y + (x ? 14 : 8), 50)).join(''))
  .join('');
/**
 * The numbers are x, y and tilt. y counts downward, so the cubes lie below his feet. They are
 * joined into one picture and therefore pop up together.
 */
export const tofu = [
  [-104, 10, -12],
  [100, 14, 14],
  [-70, 60, 20],
  [60, 70, -8],
]
  .map(([x, y, turn]) =>
    put(solid(box(-30, -26, 60, 52, 9), '#FFFDF0', dot(-8, -8, 4, colours.green) + dot(10, 2, 4, colours.green)), { x, y, turn }),
  )
  .join('');
