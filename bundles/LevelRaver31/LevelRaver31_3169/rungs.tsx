/** Twelve things, each as it is found and as it is tied into the ladder. A rung lies level around 0, 0. */
import { both, box, colours, dot, fill, inked, limb, puppet, put, shape, solid, star, stroke } from 'art';
import { discs, times } from 'art/places/brush';

// ---------------------------------------------------------------- the crowd's; the grip is at 0, 0

const wood = '#B97846';
/**
 * A dome from x -84 to 84, with four scallops of 42 each along its lower edge. The stripes in
 * umbrella use the same steps.
 */
const canopy = 'M-84 0Q-78 -62 0 -66T84 0Q63 -16 42 0Q21 -16 0 0Q-21 -16 -42 0Q-63 -16 -84 0Z';
/**
 * The canopy's top is at y -66 and it is put at -150, which makes -216. The shaft goes up to -226,
 * so a tip of 10 stands out above it.
 */
export const umbrella = (
  <>
    {limb('M0 -226V14q0 16 -14 14', wood, 7)}
    {put(solid(canopy, colours.pink, fill('M0 -68Q-40 -50 -42 0H0ZM0 -68Q70 -60 84 0H42Q40 -50 0 -68Z', '#FFF3DC'), 5), { y: -150 })}
  </>
);
/**
 * The closed umbrella is drawn lying level, so it needs no turn to serve as a rung.
 */
const furled =
  limb('M96 0H-84q-16 0 -14 14', wood, 7) +
  solid('M84 0L-46 -17Q-38 -8 -46 0Q-38 8 -46 17Z', colours.pink, stroke('M80 0H-44', 6, '#FFF3DC'), 3);

export const crutch = (
  <>
    {limb('M-17 -50L-14 20L0 70L14 20L17 -50M0 70V116', '#E6B86A', 9)}
    {limb('M-14 0H14', colours.blue, 11)}
    {limb('M-24 -56Q0 -48 24 -56M0 110V118', colours.blue, 15)}
  </>
);

const phone = solid(
  box(-19, -32, 38, 64, 8),
  colours.night,
  fill(box(-13, -25, 26, 48, 3), '#9FE6FF') + dot(0, -4, 8, '#F0B88E') + dot(7, -19, 3, colours.red),
  2,
);
export const selfieStick = limb('M0 10V-130', '#DCE2F4', 7) + limb('M0 16V-24', colours.violet, 13) + put(phone, { y: -150 });

const buckle = <rect x="-14" y="-14" width="28" height="28" rx="6" {...inked(colours.yellow, 4)} /> + stroke('M-2 0H12', 4);
/**
 * The strap grows with half, while the buckle and the three holes at x 24, 35 and 46 keep their
 * size and place. Half must therefore stay above about 49, or the last hole falls off the strap.
 * The belt is 58 as found and 90 as a rung.
 */
const beltOf = (half: number) =>
  solid(
    `M${-half} -12Q0 -4 ${half} -12V10Q0 18 ${-half} 10Z`,
    '#8A4A2C',
    times(3, (i) => dot(24 + i * 11, 2, 2.5, '#FFE0A8')),
    3,
  ) + put(buckle, { y: 3 });
export const belt = beltOf(58);

/**
 * Each zigzag step goes 14 down and comes back to x 0, so the mustard takes as many whole steps as
 * fit: 4 for a length of 58, and 10 for the rung of 150. The remainder at the lower end stays
 * bare.
 */
const banger = (length: number) =>
  limb(`M0 ${-length / 2}V${length / 2}`, '#E8604A', 27) +
  stroke(`M0 ${-length / 2}${'l6 7l-6 7'.repeat(Math.floor(length / 14))}`, 5, colours.yellow);
/**
 * Centred at y -60, the banger reaches from -89 to -31 and so begins just where the stick ends at
 * -30.
 */
export const sausage = limb('M0 12V-30', '#F6E0B0', 5) + put(banger(58), { y: -60 });

export const hairs = ['M-14 0Q-14 -30 -32 -40T-28 -58', 'M0 -2Q6 -30 -2 -48T10 -68', 'M14 0Q16 -26 32 -34T34 -56']
  .map((hair) => stroke(hair, 6))
  .join('');
/**
 * The middle strand is straight, and the outer two mirror each other. For y 13 the strand is
 * pulled to the other side near the end, narrows to about 4 at x -70 and swells to about 15 in the
 * middle. The crossings at both ends make it look tied.
 */
const plait = [-13, 0, 13].map((y) => stroke(`M-96 ${y}Q-84 ${-y} -70 ${y / 3}Q0 ${y * 2} 70 ${y / 3}Q84 ${-y} 98 ${y}`, 4)).join('');

// ---------------------------------------------------------------- the pit's

const boneOf = (half: number) =>
  solid(
    `M${-half} -9H${half}C${half + 4} -32 ${half + 38} -20 ${half + 20} 0C${half + 38} 20 ${half + 4} 32 ${half} 9H${-half}C${-half - 4} 32 ${-half - 38} 20 ${-half - 20} 0C${-half - 38} -20 ${-half - 4} -32 ${-half} -9Z`,
    '#FFF3DC',
    '',
    4,
  );
export const bone = put(boneOf(46), { turn: -6 });

/**
 * The x position doubles as the angle, so blossoms along a branch are turned differently without
 * another argument.
 */
const blossom = (x: number, y: number) => put(shape(star(5, 18, 0.68), '#FFB0CC', 4) + dot(0, 0, 5, colours.yellow), { x, y, turn: x });
/**
 * The last two strokes of the limb are twigs, and two of the blossoms sit on their ends at -2, -24
 * and -44, 18. Change a twig and its blossom has to move too. The flat one below has no twigs.
 */
export const branch =
  limb('M86 6Q30 10 0 0T-82 -6M20 4L-2 -24M-24 -4L-44 18', '#8A5A44', 11) +
  blossom(-76, -12) +
  blossom(-4, -26) +
  blossom(-46, 16) +
  blossom(44, -4);
const flatBranch = limb('M90 2Q30 8 0 0T-90 -2', '#8A5A44', 12) + blossom(-40, -4) + blossom(4, 4) + blossom(42, -4);

const brass = '#F6C244';
/**
 * The pipe runs from x length to 10 - length and then bends 18 further and 24 down. For 40 the
 * spout ends at x -48, for 86 at -94. The box comes last to cover the joint of handle and pipe.
 */
const tapOf = (length: number) => (
  <>
    {limb('M0 0V-26', brass, 11)}
    {limb('M-20 -30H20', colours.red, 12)}
    {limb(`M${length} 0H${-length + 10}q-18 0 -18 24`, brass, 22)}
    {solid(box(-15, -17, 30, 34, 9), brass, '', 4)}
  </>
);
/**
 * The drop hangs at x -48, which is the spout's end for a length of 40 and for no other.
 */
export const waterTap = tapOf(40) + shape('M-48 48Q-36 68 -48 70T-48 48Z', '#8FE4F6', 3);

const shell = '#F2634A';
const claw = solid('M0 14C-26 10 -22 -26 -4 -24L0 -6L12 -20C26 -6 20 12 0 14Z', shell, '', 3);
/**
 * Legs and eyes are given for the right side, and both adds the mirrored left. The mouth is passed
 * in because the loose crab smiles, while the stretched one has the curve upside down.
 */
const crabBody = (mouth: string) => (
  <>
    {both(limb('M22 4L44 10L48 22M16 10L30 18L32 26', shell, 6) + limb('M11 -14V-24', shell, 5))}
    {solid('M-34 0Q-34 -22 0 -22T34 0Q30 18 0 18T-34 0Z', shell, '', 4)}
    {both(shape(discs([[12, -29, 9]]), '#FFFFFF', 4) + dot(11, -28, 4))}
    {stroke(mouth, 4)}
  </>
);
/**
 * The arm starts at 28, -6, and crab uses that same point as the joint, so the pincer swings from
 * the shoulder. The left one is this picture flipped.
 */
const pincer = limb('M28 -6Q46 -10 48 -28', shell, 8) + put(claw, { x: 48, y: -38 });
export const crab = puppet({
  parts: {
    left: { art: pincer, joint: [28, -6], flip: true },
    right: { art: pincer, joint: [28, -6] },
    body: { art: crabBody('M-9 -2Q0 8 9 -2') },
  },
  animations: {
    idle: { duration: 0.4, parts: { left: { turn: [-10, 12, -10] }, right: { turn: [-10, 12, -10] }, body: { turn: [-4, 4, -4] } } },
  },
});
/**
 * The arms reach straight out and the claws sit at x 74 on either side. The ladder's poles are at
 * 72, so the crab holds on by itself and gets no lashing.
 */
const stretchedCrab =
  both(limb('M28 -2H60', shell, 9) + put(claw, { x: 74, turn: 90 })) + put(crabBody('M-9 4Q0 -6 9 4'), { y: 6, scale: 0.85 });

/**
 * The height is split into three equal waves, so the tip is exactly height above the ground.
 * Sideways it ends at 4/3 of x: for 30 the frond starts at 15 and leans out to 40.
 */
const frond = (x: number, height: number, colour: string) =>
  limb(`M${x / 2} 0q${x / 2 + 14} ${-height / 6} ${x / 3} ${-height / 3}t${x / 4} ${-height / 3}t${x / 4} ${-height / 3}`, colour, 14);
export const weed = frond(-30, 108, '#3FA85C') + frond(30, 116, '#3FA85C') + frond(0, 144, '#86D95E');
/**
 * Both strands take the same 44 wide steps with opposite bends, so they cross at each step: -88,
 * -44, 0, 44 and 88.
 */
const twistedWeed = limb('M-88 0q22 16 44 0t44 0t44 0t44 0', '#3FA85C', 11) + limb('M-88 0q22 -16 44 0t44 0t44 0t44 0', '#86D95E', 11);

const scales = '#7CC83E';
/**
 * The body and the tongue are drawn before the head, which hides where they join it.
 */
const stiffSnake = (
  <>
    {limb('M-100 14Q-92 0 -70 0H84', scales, 18)}
    {times(6, (i) => fill(`M${-52 + i * 20} -6h12l-6 11Z`, '#3F8A3A'))}
    {stroke('M120 4h12l6 -6m-6 6l6 6', 4, colours.red)}
    {solid('M80 0Q80 -20 102 -18T124 2Q122 16 102 16T80 0Z', scales, '', 3)}
    {shape(
      discs([
        [97, -12, 8],
        [113, -10, 8],
      ]),
      '#FFFFFF',
      3,
    ) +
      dot(99, -11, 3) +
      dot(111, -9, 3)}
  </>
);

/**
 * A wide dark cross under a narrow pale one gives the rope its outline. It is centred on x 72,
 * where the poles of rails in pit.tsx stand, so the two must change together.
 */
const lashing = both(stroke('M62 -10L82 10M82 -10L62 10', 9) + stroke('M62 -10L82 10M82 -10L62 10', 4, '#F6E0B0'));

/** In the order of the end picture. */
export const rungs = Object.entries({
  zhangT: put(crutch, { turn: -90, x: -30 }) + lashing,
  huaT: flatBranch + lashing,
  yusanT: furled,
  gutouT: boneOf(70),
  longtouT: tapOf(86) + lashing,
  caoT: twistedWeed + lashing,
  ganT: put(selfieStick, { turn: 90, x: -72 }),
  pangxieT: stretchedCrab,
  yaodaiT: beltOf(90) + lashing,
  sheT: stiffSnake + lashing,
  changT: put(banger(150), { turn: 90 }) + lashing,
  toufaT: plait + lashing,
}).map(([name, art]) => ({ name, art }));
