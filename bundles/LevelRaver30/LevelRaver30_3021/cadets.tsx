/** Three first-year students, in parts, and what they ought to wear. Everybody's feet stand on 0, 0. */
import { both, box, dot, fill, hands, limb, type Person, puff, put, shape, solid, star, stroke, unlined } from 'art';
import { inParts } from 'art/people/parts';
import { camouflaged, olive } from './camouflage';

const [pink, red, leather, brass] = ['#FF7DB0', '#F0384C', '#3E3438', '#FFD34E'];
/**
 * Shirt and trousers must use exactly this olive, because camouflaged finds the colour by its
 * text. The leather shoes stay plain.
 */
const uniform: Person = { top: { kind: 'shirt', colour: olive }, bottom: { kind: 'trousers', colour: olive }, shoes: leather };
/**
 * The buckle stands 3 units proud above and below the strap. With belt(54, -214) the strap runs
 * from -54 to 54 and from -214 to -194, and the buckle from -217 to -191.
 */
const belt = (half: number, y: number) => shape(box(-half, y, half * 2, 20, 6), '#8A5A34', 5) + shape(box(-14, y - 3, 28, 26, 5), brass, 4);

/** Its band lies at 0, 0. */
export const cap = camouflaged(
  solid('M-92 8L-84 -58Q0 -88 84 -58L92 8Q0 -14 -92 8Z', olive, '', 6) +
    solid('M-94 6Q0 -20 94 6Q84 26 60 20Q0 4 -60 20Q-84 26 -94 6Z', '#4E6E3A', '', 3) +
    shape('M-15 -54H15V-34L0 -22L-15 -34Z', brass, 4),
);
/**
 * Lifts the band from 0, 0 to the brow, in the coordinates of a face. Moving it shifts the
 * straight caps of all three students.
 */
const capOn = put(cap, { y: -74 });

/** Around its ankle, the toes to the right. */
export const boot = (
  <>
    {solid(
      'M-30 -52H28V-14Q62 -12 62 18H-32Z',
      leather,
      stroke('M8 -40h18M8 -28h18M10 -16h18', 4, '#D2C486') + fill('M36 -4q14 0 18 10h-18Z', '#FFFFFF', 0.35),
      4,
    )}
    {shape(box(-34, 16, 98, 12, 4), '#8A5A34', 5)}
  </>
);

// ---------------------------------------------------------------- on the left

const hair = '#5A3426';
export const leftGirl = inParts({
  ...uniform,
  age: 'woman',
  stature: 'middle',
  skull: 'round',
  skin: 'light',
  hair: 'long',
  hairColour: hair,
  eyeShape: 'round',
  nose: 'snub',
  marks: ['blush'],
  scale: 1.08,
});
/**
 * The back hair is left out because the loose mane and the plait are nodes of their own. The right
 * arm is missing too, since the scene swaps its two positions.
 */
export const leftGirlBody = camouflaged(
  leftGirl.body({}, { without: /^hairBack$/ }) + belt(54, -214) + leftGirl.arm('Left', [-72, -196], { slack: 1.03 }),
);
/**
 * Two drawings of the same arm, of which one shows at a time. The hooked hand ends at y -284, 88
 * units above the lowered one.
 */
export const leftGirlArm = {
  hooked: camouflaged(leftGirl.arm('Right', [104, -284], { hand: 'mitten', elbow: 'low', slack: 1.5 })),
  down: camouflaged(leftGirl.arm('Right', [72, -196], { slack: 1.03 })),
};
/**
 * Only one side is drawn, from x 40 outwards, and both supplies the other. The scene puts it
 * before the head, so the face covers the inner edges.
 */
export const mane = leftGirl.on(
  'face',
  both(
    solid(
      'M40 -100C100 -100 100 -40 116 -14L102 -10C108 16 104 30 118 50L100 48C104 64 100 80 106 98L86 86L78 114L64 92L48 108C62 80 40 60 40 -100Z',
      hair,
      stroke('M94 0Q92 40 86 72', 4, '#8C5A3C'),
    ),
  ),
);
/** With a bow, or it is taken for a doughnut. */
export const scrunchie =
  shape(`${puff(0, 6, 38, 30, 11)}M-20 6a20 13 0 0 0 40 0a20 13 0 0 0 -40 0Z`, red, 5) +
  stroke('M-34 4l8 1M-26 24l6 -6M-6 34l2 -8M16 31l-4 -7M33 14l-8 -3', 4, '#A81C34') +
  both(solid('M0 -26Q-26 -52 -46 -46Q-54 -26 -44 -6Q-22 -8 0 -22Z', red, stroke('M-12 -26L-32 -32M-12 -22L-30 -18', 4, '#A81C34'), 5)) +
  shape(box(-11, -36, 22, 24, 8), '#FF7A86', 5);
/**
 * The tail comes first and the red band last, to hide the join. The three puffs go from the bottom
 * up, at x -66, -72 and -78, so each higher one overlaps the one below.
 */
export const plait = leftGirl.on(
  'face',
  shape('M-72 176L-92 222L-70 214L-56 226L-54 176Z', hair, 5) +
    [152, 118, 84].map((y, i) => solid(puff(-66 - i * 6, y, 17, 20, 4), hair, '', 4)).join('') +
    shape(puff(-64, 180, 20, 9, 7), red, 5),
);
/**
 * The ear's foot is at 0, 0, so it turns about the point where it meets the head.
 */
const ear = (turn: number, x: number) =>
  put(solid('M-14 0C-40 -60 -26 -124 0 -124S40 -60 14 0Z', '#FFFFFF', fill('M0 -10C-20 -56 -12 -104 0 -104S20 -56 0 -10Z', pink), 4), {
    x,
    y: -96,
    turn,
  });
/**
 * The hairband is drawn last to cover the feet of the ears. Its curve peaks at y -106, just above
 * their base at -96.
 */
export const bunnyEars = leftGirl.on('face', ear(-14, -38) + ear(12, 34) + limb('M-88 -40C-80 -128 80 -128 88 -40', pink, 17));
export const herCap = leftGirl.on('face', capOn);
/**
 * At 0.85 the skin still shows through the print. It is a layer of its own over the head, so it
 * can vanish without redrawing the face.
 */
export const handprint = leftGirl.on(
  'face',
  unlined(
    put(fill(hands.open, '#A8662E', 0.85) + dot(-26, 4, 4, '#A8662E') + dot(0, -9, 5, '#A8662E'), {
      x: 52,
      y: 72,
      scale: 1.05,
      turn: 190,
    }),
  ),
);

// ---------------------------------------------------------------- in the middle

export const boy = inParts({
  ...uniform,
  age: 'man',
  build: 'strong',
  stature: 'tall',
  skull: 'brick',
  skin: 'tan',
  hair: 'buzz',
  hairColour: '#2E2438',
  eyeShape: 'oval',
  nose: 'round',
  marks: ['plaster'],
  scale: 1.12,
});
/**
 * The same top goes to the body and both arms, or the sleeves wouldn't match the trunk. The feet
 * are left out because the boots are a separate node that stays in place through both outfits.
 */
const boyIn = (top: Person) =>
  camouflaged(
    boy.body(top, { without: /^foot/ }) +
      belt(72, -244) +
      boy.arm('Left', [-116, -232], { hand: 'fist', slack: 1.12 }, top) +
      boy.arm('Right', [112, -232], { hand: 'fist', slack: 1.05 }, top),
  );
export const boyInVest = boyIn({ top: { kind: 'undershirt' } });
export const boyInUniform = boyIn({});
/**
 * Both boots are there from the start, one of them under the trainer. The trainer reaches from -42
 * to 96 and the boot from -34 to 64, so hiding the trainer is enough to show a booted foot.
 */
export const boots = both(put(boot, { x: 42, y: -28 }));
/**
 * One half of the jacket, its front edge touching the middle at y -32, 2 and 44. Between 2 and 44
 * it bows out to x 15, which leaves a gap of 30 once mirrored. The two buttons sit at 2 and 44,
 * where the halves meet.
 */
const tightHalf = (
  <>
    {solid('M78 -52Q126 -50 128 -4L88 6Z', olive, '', 4)}
    {solid('M30 -56H86Q96 0 82 58L26 66L0 44Q30 22 0 2Q26 -16 0 -32Z', olive, stroke('M12 2L38 -4M12 44L40 38', 3), 5)}
    {shape(box(46, -14, 30, 30, 5), '#4E6E3A', 4)}
    {shape('M0 -32L26 -62L56 -54L30 -20Z', '#4E6E3A', 4)}
  </>
);
/** Around his chest. It ends well above the belt, and gapes between the buttons. */
export const tinyJacket = camouflaged(both(tightHalf) + [2, 44].map((y) => shape(box(-9, y - 9, 18, 18, 9), brass, 4)).join(''));
export const trainer = (
  <>
    {solid(
      'M-36 -56Q-4 -44 32 -62L38 -24Q92 -20 92 16H-38Z',
      '#FF7A2E',
      fill('M52 -30H100V20H60Z', '#FFFFFF') + put(fill(star(5, 20), '#2FD6D0'), { x: -4, y: -14 }),
      4,
    )}
    {stroke('M18 -44l22 -4M20 -30l24 -2', 6, '#FFFFFF')}
    {shape(box(-42, 10, 138, 20, 9), '#FFFFFF', 5)}
  </>
);
/**
 * The crooked cap is placed from the bare cap, not from capOn, because it needs its own shift and
 * tilt.
 */
export const hisCap = { crooked: boy.on('face', put(cap, { x: -52, y: -70, turn: -38 })), straight: boy.on('face', capOn) };

// ---------------------------------------------------------------- on the right

export const rightGirl = inParts({
  ...uniform,
  age: 'woman',
  build: 'slim',
  stature: 'middle',
  skull: 'heart',
  skin: 'olive',
  hair: 'bob',
  hairColour: '#2E2438',
  eyeShape: 'lined',
  marks: ['freckles'],
  scale: 1,
});
const tShirt: Person = { top: { kind: 'tshirt', colour: '#FFFFFF', second: pink } };
/**
 * Legs and feet only, without the pelvis. The tutu covers the hips until it and these stockings
 * give way to the trousers, which do bring the pelvis.
 */
export const herLegs = rightGirl.only(/^(leg|foot)/, { bottom: { kind: 'none' }, stockings: { kind: 'stripes', second: pink } });
export const herTrousers = camouflaged(rightGirl.only(/^(leg|foot|pelvis)/));
export const herHairBehind = rightGirl.only(/^hairBack$/);
export const herCapOn = rightGirl.on('face', put(capOn, { scale: 1.06 }));

/**
 * The raised arm ends here. The heart's lower tip, at -126, -404, lies 64 units above it, and the
 * tap zone in the scene is centred nearby at 396 above her feet.
 */
const wrist = [-112, -340] as const;
/** Thumb and forefinger crossed, and what that is meant to be. */
export const heart = shape('M-126 -404C-178 -440 -148 -476 -126 -450C-104 -476 -74 -440 -126 -404Z', red, 5);
/**
 * Splits an outfit so that the left arm can change while the trunk stays. The right arm never
 * moves and is part of the trunk. Each outfit needs its own pair of arms, as the sleeves differ.
 */
const wearing = (top: Person) => ({
  trunk: camouflaged(rightGirl.only(/^(neck|torso)/, top) + rightGirl.arm('Right', [60, -186], { slack: 1.03 }, top)),
  raised: camouflaged(rightGirl.arm('Left', wrist, { hand: 'point', elbow: 'low', slack: 1.6 }, top)),
  lowered: camouflaged(rightGirl.arm('Left', [-60, -186], { slack: 1.03 }, top)),
});
export const inTShirt = wearing(tShirt);
export const inUniform = wearing({});
export const herBelt = belt(44, -200);

const longSleeve = solid('M52 -330Q96 -326 102 -270L112 -104Q88 -92 64 -104L56 -250Z', olive, stroke('M62 -124Q88 -114 112 -124', 4), 5);
/**
 * Has the same three parts as an outfit from wearing, but only cloth, to lie over whichever arm
 * shows. The lowered left sleeve is the right one flipped.
 */
export const hugeJacket = {
  trunk: camouflaged(
    solid(
      'M-64 -332H64L84 -152Q0 -136 -84 -152Z',
      olive,
      stroke('M0 -310V-140', 4) + [-280, -236, -192].map((y) => dot(11, y, 7, brass)).join(''),
    ) +
      both(shape('M0 -304L40 -340L70 -326L44 -280Z', '#4E6E3A', 5)) +
      longSleeve,
  ),
  raised: camouflaged(solid('M-54 -330L-88 -312L-90 -350Q-116 -362 -140 -346C-150 -270 -120 -222 -62 -252Z', olive, '', 5)),
  lowered: camouflaged(put(longSleeve, { flip: true })),
};
/** Around its middle, as it hangs from the hand. */
export const hugeJacketOff = put(hugeJacket.trunk + hugeJacket.lowered, { y: 245 });

/**
 * The hem is seven scallops, each half / 3.5 wide, which together make the full width of 2 * half.
 * For frill(104, -92) each is about 29.7 wide; the hem starts at y -108, sinks to -90 in the
 * middle and climbs back to -108. Changing one step alone would leave the hem lopsided.
 */
const frill = (half: number, low: number, colour: string) =>
  solid(
    `M-44 -196H44L${half} ${low - 16}${`q${-half / 14} 30 ${-half / 3.5} 6`.repeat(3)}q${-half / 7} 22 ${-half / 3.5} 0${`q${(-half * 3) / 14} 24 ${-half / 3.5} -6`.repeat(3)}Z`,
    colour,
    '',
    5,
  );
/**
 * The shorter, narrower layer comes second, so the pale one shows beneath it.
 */
export const tutu = frill(104, -92, '#FFC4DC') + frill(92, -118, pink);
/** Around the bridge of her nose. */
export const shades = both(
  put(shape(star(5, 48, 0.68), pink, 5) + fill(star(5, 33, 0.72), '#2E2455') + stroke('M-12 2L4 -14', 4, '#FFFFFF'), { x: 37, turn: 8 }),
);
/**
 * The loose pair lies evenly around 0, 0, from y -78 to 78, so it tilts about its middle. The worn
 * pair is herTrousers, drawn from her figure.
 */
export const trousers = camouflaged(
  solid('M-50 -78H50L64 78H14L0 -14L-14 78H-64Z', olive, stroke('M0 -60V-20M-50 -40Q-30 -40 -28 -60M50 -40Q30 -40 28 -60', 4), 5) +
    belt(53, -82),
);
