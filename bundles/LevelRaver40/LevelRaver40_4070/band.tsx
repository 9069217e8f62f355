/** The three of the band, in parts. Everybody's feet stand on 0, 0. */
import { both, box, dot, fill, hand, inside, limb, type Person, puppet, put, shape, solid, star, stroke, unlined, type Worn } from 'art';
import { inParts } from 'art/people/parts';

/**
 * Shared by the suits here and the curtain in the club, so the clothes made from it match.
 */
export const gold = '#FFC93C';
const darkGold = '#E09A22';
export const [turquoise, pink, violet] = ['#2FD6D0', '#FF5FA8', '#9B6BFF'];

/**
 * Stars at the given spots, alternating between 10 and 7 in size by their index. It returns one
 * string, which can be joined to other art; where it is added to a body it is wrapped so that the
 * stars get no outline.
 */
export const glitter = (...spots: [x: number, y: number][]) =>
  spots.map(([x, y], i) => put(fill(star(4, i % 2 ? 7 : 10, 0.3), '#FFFBE0'), { x, y })).join('');

const suit = (shirt: string): Person => ({
  top: { kind: 'jacket', colour: gold, second: shirt },
  bottom: { kind: 'trousers', colour: gold },
});
/**
 * Tied to the torso bone, so that one set serves both the middle man and the singer at their
 * different scales.
 */
const sequins: Worn = {
  name: 'sequins',
  bone: 'torso',
  svg: unlined(glitter([-48, -40], [44, -24], [-28, -12], [-40, 44], [44, 56], [34, 28])),
};
/**
 * Leaves out the parts whose names begin with foot, because the shoes are drawn separately and
 * have to be exchangeable.
 */
const barefoot = { without: /^foot/ };

/** A platform shoe around its ankle, the toes to the left. */
export const shoe = (colour: string) => (
  <>
    {solid('M26 -26L28 8H-52C-60 -10 -44 -18 -26 -18L-24 -26Z', colour, fill('M-44 -4Q-40 -12 -28 -11L-30 -4Z', '#FFFFFF', 0.7), 5)}
    {shape('M-54 6H29V28H6L2 20H-8L-12 28H-48Q-56 26 -54 6Z', '#FFF8EC', 5)}
  </>
);

// ---------------------------------------------------------------- the bass, who left his suit at home

const bassLooks = { who: 'bruno', scale: 1.08, hair: 'bald', mouth: 'smirk' } as const;
/**
 * The bass in his base looks: undershirt, dotted bottoms and socks. The pieces below are cut from
 * this one figure and so fit over each other.
 */
export const bass = inParts({ ...bassLooks, top: { kind: 'undershirt' }, bottom: { kind: 'dotted' }, stockings: { kind: 'socks' } });
const waistcoat: Person = { top: { kind: 'undershirt', colour: gold } };
/**
 * The body with the gold waistcoat in place of the plain undershirt, plus a violet collar and
 * three stars on the torso.
 */
export const bassBody =
  bass.body(waistcoat, barefoot) +
  bass.on(
    'torso',
    `${shape('M-30 -152L0 -62L30 -152Q0 -130 -30 -152Z', violet, 5)}<g stroke="none">${glitter([-40, -84], [38, -70], [22, -104])}</g>`,
  );
/**
 * Torso and pelvis in the base looks, without the gold, and with a blotch on the chest.
 */
export const vest =
  bass.only(/^torso$/) +
  bass.only(/^pelvis$/) +
  bass.on('torso', unlined(fill('M14 -100q16 -8 20 6q8 12 -8 16q-18 2 -12 -22Z', '#F2A35E', 0.8)));
/**
 * The sole reaches 28 below the ankle, so lifting the shoe by 27 sets it on the ground line at 0.
 * The toes point left, and the mirrored copy turns the other pair of toes outwards.
 */
export const bassShoes = both(put(shoe(violet), { x: -44, y: -27 }));

const folds = (...lines: string[]) => stroke(lines.join(''), 5, darkGold);
/**
 * A band 16 high with a thread every 11, beginning 9 from its edge. The count is rounded down to
 * keep the threads on the band: from 4 to 102 there are 8, the last at 90.
 */
const fringe = (from: number, to: number, y: number) =>
  shape(box(from, y, to - from, 16, 5), '#E0446A', 5) +
  stroke(Array.from({ length: Math.floor((to - from) / 11) }, (_, i) => `M${from + 9 + i * 11} ${y + 5}v7`).join(''), 3, '#FFB3C4');
/**
 * The hem is at -52, and the fringe runs from -60 to -44, so it covers that edge. It is drawn for
 * one leg and mirrored for the other.
 */
export const flares = (
  <>
    {solid(
      'M-74 -250H74C82 -190 70 -150 74 -120L100 -52H6L10 -120L0 -168L-10 -120L-6 -52H-100L-74 -120C-70 -150 -82 -190 -74 -250Z',
      gold,
      both(folds('M54 -240Q50 -140 72 -56', 'M28 -240Q32 -140 36 -56')) + glitter([-44, -190], [42, -150], [-52, -96], [56, -84]),
    )}
    {both(fringe(4, 102, -60))}
  </>
);
const tassel = (x: number, y: number) =>
  put(shape('M-7 0H7L13 34Q0 40 -13 34Z', '#E0446A', 5) + shape(box(-9, -12, 18, 18, 8), '#E0446A', 5), { x, y });
/**
 * The tassels sit 6 below the two ends of the cord, at -190 and -200, so that their knobs cover
 * the bare ends.
 */
export const cord =
  limb('M-74 -246Q0 -232 74 -246M10 -238Q-6 -214 -6 -190M10 -238Q28 -220 26 -200', '#E0446A', 10) + tassel(-6, -184) + tassel(26, -194);
/** The rings are still on. */
export const cape = (
  <>
    {both(
      [0, 1]
        .map(
          (i) =>
            stroke(`M${62 + i * 30} ${-442 + i * 8}a13 13 0 1 0 .1 0`, 11) +
            stroke(`M${62 + i * 30} ${-442 + i * 8}a13 13 0 1 0 .1 0`, 4, '#E9E4F5'),
        )
        .join(''),
    )}
    {solid(
      'M-104 -414Q0 -440 104 -414C124 -320 130 -200 134 -120H-134C-130 -200 -124 -320 -104 -414Z',
      darkGold,
      both(stroke('M96 -400Q112 -260 112 -124', 5, '#B8741A')),
    )}
    {fringe(-136, 136, -128)}
  </>
);

/**
 * The pairs of numbers are where the hands go, counted from the feet with y downwards. The resting
 * fists meet the waist of the flares at about -250. Keeping the arms apart from the body lets one
 * be exchanged without redrawing him.
 */
export const bassArms = {
  left: bass.arm('Left', [-90, -236], { hand: 'fist', slack: 1.1 }),
  raised: bass.arm('Right', [126, -522], { hand: 'open', elbow: 'low', slack: 1.06 }),
  right: bass.arm('Right', [90, -236], { hand: 'fist', slack: 1.1 }),
};
const black = '#33283A';
/**
 * His looks say bald, so this hair is a piece of its own, bound to the face. The combed hair below
 * has the same colour and is cut out of the figure by overriding the style for that one part.
 */
export const pompadour = bass.on(
  'face',
  solid(
    'M-84 -22C-104 -70 -96 -130 -74 -176C-50 -236 50 -262 96 -214C124 -180 104 -140 72 -146C96 -104 94 -60 84 -22L70 -62Q0 -84 -70 -62Z',
    '#4A3A62',
    stroke('M-58 -84C-64 -160 -20 -222 52 -214M-18 -90C-24 -150 10 -190 62 -184M28 -90Q22 -130 44 -152', 7, '#8C7BB8'),
  ),
);
export const combed = bass.only(/^hair$/, { hair: 'curtains', hairColour: '#4A3A62' });

// ---------------------------------------------------------------- the one in the middle

const middleLooks = { who: 'otto', scale: 1.04, ...suit(turquoise) } as const;
export const middle = inParts(middleLooks);
export const middleBody = middle.body({}, { ...barefoot, worn: [sequins] });
/**
 * The joint of the right arm as the art counts it, with y downwards. The export below turns the
 * sign of y, because nodes count upwards.
 */
const [shoulderX, shoulderY] = middle.at('armRight1');
/** His fist rocks about it. */
export const shoulder = [shoulderX, -shoulderY] as const;
/**
 * The raised arm is shifted until its shoulder lies on 0, 0, so a node placed at the shoulder can
 * turn it about the joint. The two lowered arms keep the coordinates of the body, with the feet at
 * 0, 0, and must not be placed the same way.
 */
export const middleArms = {
  left: middle.arm('Left', [-94, -222], { hand: 'fist', slack: 1.3 }),
  raised: put(middle.arm('Right', [122, -520], { hand: 'fist', elbow: 'low', slack: 1.06 }), { x: -shoulderX, y: -shoulderY }),
  right: middle.arm('Right', [94, -222], { hand: 'fist', slack: 1.3 }),
};
/**
 * A full circle of radius 26 around 0, -28. An SVG arc that ends exactly where it starts draws
 * nothing, hence the end .1 further on; the other circles written as arcs rely on the same gap.
 */
const ball = 'M0 -54a26 26 0 1 0 .1 0Z';
/**
 * The mesh lines run past the ball and are clipped to its outline. The pink collar comes last and
 * covers the joint with the handle.
 */
export const mike = (
  <>
    {solid('M-15 -8H15L9 56Q0 62 -9 56Z', '#4A4468', dot(0, 16, 5, pink), 4)}
    {solid(ball, '#DDE5F2', inside(ball, stroke('M-30 -40H30M-30 -28H30M-30 -16H30M-12 -60V0M0 -60V0M12 -60V0', 2.5, '#8A93B8')), 5)}
    {shape(box(-19, -9, 38, 11, 4), pink, 5)}
  </>
);
export const pocket = shape('M-28 0H28V34Q0 52 -28 34Z', darkGold, 5);

// ---------------------------------------------------------------- the singer

const singerLooks = { who: 'max', scale: 1.1, ...suit(pink) } as const;
export const singer = inParts(singerLooks);
export const singerBody = singer.body({}, { ...barefoot, worn: [sequins] });
/**
 * Both arms and the microphone in one piece, so they come and go together.
 */
export const singing =
  singer.arm('Right', [84, -176], { hand: 'mitten', slack: 1.1 }) +
  singer.arm('Left', [-44, -214], { hand: 'fist', holds: put(mike, { x: 6, y: -34, turn: 8 }), slack: 1.7 });

const forearm =
  put(hand('open', { skin: '#FBD5AA', size: 1.05, turned: true }), { x: -34, y: 30, turn: 200 }) + limb('M-88 62L-48 46', gold, 42);
/**
 * Ends at -90, 70, just past the elbow at -88, 62 about which the forearm turns, so the sleeve
 * stays closed there.
 */
const upperArm = limb('M-70 -20L-90 70', gold, 44);
/**
 * One forearm drawn once and used twice, the second time flipped. The two swing by opposite angles
 * at the same moment, 34 degrees each way within 0.45 seconds, and the last angle equals the
 * first, so the clap repeats without a jump.
 */
export const clapping = puppet({
  parts: {
    upperArms: { art: both(upperArm), at: [0, -262] },
    left: { art: forearm, joint: [-88, 62], at: [0, -250] },
    right: { art: forearm, joint: [-88, 62], at: [0, -250], flip: true },
  },
  animations: { animation: { duration: 0.45, parts: { left: { turn: [4, -30, 4] }, right: { turn: [-4, 30, -4] } } } },
});

// ---------------------------------------------------------------- as they were

const young = (looks: Person, change: Person) =>
  inParts({ ...looks, marks: [], ...change, line: 1.3, pose: undefined }).only(
    /^(skull|hair|hairBack|mouth|moustache|nose|eyes|glasses|brows|extra)$/,
  );
const shoes = (colour: string) => both(put(shoe(colour), { x: -42, y: -27 }));
/**
 * In the order bass, middle, singer, which the record relies on when it takes them apart. Art that
 * comes later lies on top: the cape goes behind the bass, his flares over the shoes and the cord
 * over the flares. Young heads are cut from figures made anew with other hair, without marks or
 * pose, and laid on the present bodies.
 */
export const thirtyYearsAgo = [
  cape + bassBody + bassShoes + flares + cord + bassArms.left + bassArms.right + young(bassLooks, { hair: 'curtains', hairColour: black }),
  middleBody + shoes(turquoise) + middleArms.left + middleArms.right + young(middleLooks, { hair: 'afro' }),
  singerBody + shoes(pink) + young(singerLooks, { face: 'sobbing' }) + singing,
];
