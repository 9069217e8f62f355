/** The three sisters, in parts, with their mother's hair. Everybody's feet stand on 0, 0. */
import { bold, both, box, dot, drawRig, fill, hand, inside, limb, type Person, puff, put, shape, solid, star, stroke, unlined } from 'art';
import { inParts } from 'art/people/parts';
import { belt, bun, eggInNest, hat, heel, plate, qipao } from './things';

/**
 * Also used for the bare patches between the hair and for the thumbs, which have to match the
 * bodies.
 */
const skin = '#FBD5AA';
const hairColour = '#5A3230';
/**
 * Each sister spreads this and then overrides. A list is replaced as a whole, which is why the
 * youngest names the freckles again beside her pearls.
 */
const family: Person = {
  age: 'woman',
  skin,
  hairColour,
  nose: 'snub',
  eyeShape: 'lined',
  browShape: 'arched',
  lips: '#D9405A',
  marks: ['freckles'],
};

// ---------------------------------------------------------------- the eldest, just out of bed

export const eldest = inParts({
  ...family,
  build: 'slim',
  stature: 'tall',
  skull: 'oval',
  hair: 'long',
  top: { kind: 'cardigan', colour: '#FFF3DC', second: '#E8384F' },
  bottom: { kind: 'skirt', colour: '#E8384F' },
  stockings: { kind: 'tights', colour: '#453C5E' },
  scale: 0.94,
});
/**
 * Legs and feet are left out of the body, since the hams and slippers, and later the legs and
 * heels, are nodes of their own.
 */
const isLeg = /^(leg|foot)/;
/**
 * Without the feet, because the heels take their place.
 */
export const eldestLegs = eldest.only(/^leg/);
export const eldestBody =
  eldest.body({}, { without: isLeg }) +
  eldest.arm('Left', [-56, -226], { hand: 'fist', slack: 1.3 }) +
  eldest.arm('Right', [56, -226], { hand: 'fist', slack: 1.3 });
const ham = 'M2 -170H62C96 -130 84 -76 50 -46H18C0 -76 -4 -130 2 -170Z';
/**
 * The bone ends at -24, below the slippers' upper edge at about -32, so no gap shows above the
 * foot.
 */
export const hams = both(
  limb('M34 -50V-24', '#FFF8EC', 24) +
    solid(
      ham,
      '#B5482A',
      stroke('M-10 -128Q40 -112 96 -132M-10 -100Q40 -84 96 -104M-10 -72Q40 -58 96 -76', 5, '#FFF0D8') +
        stroke('M62 -150Q74 -140 74 -136', 6, '#F2A070'),
    ) +
    shape('M14 -50H54L60 -32L46 -38L34 -30L22 -38L8 -32Z', '#FFFFFF', 4),
);
export const slippers = both(
  put(
    [-44, -26].map((x) => shape(`M${x} -26c-14 -40 18 -40 12 0Z`, '#CFE8FF', 4)).join('') +
      solid('M20 0H-46C-66 0 -62 -34 -34 -34Q0 -34 20 -24Z', '#CFE8FF', '', 4) +
      dot(-42, -19, 3.5) +
      dot(-57, -13, 5, '#FF8FB1'),
    { x: -30, y: 2 },
  ),
);
export const heels = both(put(heel, { x: -36, y: 4, scale: 0.96 }));
/**
 * Drawn around the face, with a parting and a nose in skin colour on top, so that she peeps
 * through.
 */
export const curtainOfHair = eldest.on(
  'face',
  solid(
    'M0 -116C70 -116 100 -70 98 0L104 150L72 132L54 158L28 136L0 162L-28 136L-54 158L-72 132L-104 150L-98 0C-100 -70 -70 -116 0 -116Z',
    hairColour,
    stroke('M-20 -96Q-70 -30 -62 110M-6 -90Q-30 0 -24 120M22 -96Q72 -30 64 110', 5, '#8A5A50'),
  ) +
    shape('M8 -40Q-10 20 6 60Q24 20 8 -40Z', skin, 4) +
    shape('M6 14a15 13 0 1 0 .1 0Z', skin, 5),
);
export const hairSlide = eldest.on(
  'face',
  unlined(put(shape(puff(0, 0, 22, 22, 5), '#FF6F8F', 5) + dot(0, 0, 9, '#FFE27A'), { x: -76, y: -36 })),
);
export const wornHat = eldest.on('face', unlined(put(hat, { y: -96, scale: 1.16, turn: -4 })));

// ---------------------------------------------------------------- the middle one, who had a nap

export const middle = inParts({
  ...family,
  build: 'normal',
  stature: 'middle',
  skull: 'heart',
  hair: 'ringlets',
  top: { kind: 'undershirt', colour: '#B9BDD0' },
  bottom: { kind: 'shorts', colour: '#7A80A0' },
  shoes: '#FFD34E',
  scale: 0.94,
});
/**
 * Taken from the figure, so that shirt and dress follow when her build or scale changes. It is
 * negative, as the feet stand on 0 and y grows downwards.
 */
const [, shoulders] = middle.at('armLeft1');
export const middleBody = middle.body() + middle.arm('Right', [62, -176], { hand: 'fist', slack: 1.3 });
export const oldShirt = put(
  solid(
    'M-24 -20Q0 0 24 -20L56 -14L84 34L56 50L64 150Q0 166 -64 150L-56 50L-84 34L-56 -14Z',
    '#B9BDD0',
    fill(puff(-16, 60, 18, 14, 6), '#B8702F', 0.8) + fill(puff(28, 108, 11, 10, 5), '#E8584F', 0.8) + dot(6, 82, 5, '#B8702F'),
  ),
  { y: shoulders },
);
export const wornQipao = put(qipao, { y: shoulders, scale: 0.98 });
/**
 * Arm and thumb both start from here. The arm has no hand of its own, and the thumb is a separate
 * node that has to meet it.
 */
const wrist = [-96, shoulders + 30] as const;
export const middleArm = middle.arm('Left', wrist, { hand: 'none', elbow: 'low', slack: 1.9 });
/**
 * The flip happens before the hand is put at the wrist, so the fist barely moves: it covers -22 to
 * 26 when up and -26 to 22 when down, while the thumb changes sides.
 */
const thumb = (isUp: boolean) =>
  put(
    `<g transform="scale(1 ${isUp ? 1 : -1})">${limb('M12 -8Q12 -28 18 -40', skin, 22)}${solid(box(-30, -22, 52, 48, 16), skin, stroke('M-30 -8H-8M-30 3H-8M-30 14H-8', 4), 4)}</g>`,
    { x: wrist[0] - 8, y: wrist[1] - 6 },
  );
export const [thumbUp, thumbDown] = [thumb(true), thumb(false)];
/**
 * These follow the face, but their zone in the scene has a fixed height of 382, so a change to her
 * scale needs both looked at.
 */
export const scribbles = middle.on(
  'face',
  stroke(
    'M-34 -38a31 31 0 1 0 .1 0M34 -38a31 31 0 1 0 .1 0M-3 -8H3M0 40C-20 26 -30 56 -56 44q-10 -12 4 -16M0 40C20 26 30 56 56 44q10 -12 -4 -16M-12 80l4 14M0 80v18M12 80l-4 14',
    8,
    '#2456D8',
  ),
);
export const rouge = middle.on(
  'face',
  unlined(
    both(fill('M52 22a18 11 0 1 0 .1 0Z', '#FF6F8F', 0.55) + shape('M82 34a9 13 0 1 0 .1 0Z', '#FFD34E', 4)) +
      put(fill(star(4, 16, 0.3), '#FFFFFF'), { x: 66, y: 16 }),
  ),
);

// ---------------------------------------------------------------- the youngest, fresh from the eating contest

const jumper = '#4C7FE0';
export const youngest = inParts({
  ...family,
  build: 'plump',
  stature: 'middle',
  skull: 'broad',
  marks: ['freckles', 'pearls'],
  hair: 'bob',
  top: { kind: 'cardigan', colour: jumper, second: '#FFFFFF' },
  bottom: { kind: 'trousers', colour: '#FFC93C' },
  scale: 0.92,
});
const [, hips] = youngest.at('hips');
/**
 * Node places count y upwards and drawings count it downwards. With hips at -200 this gives 276,
 * and the plate is drawn at -276, which is 76 above the hips both ways.
 */
export const platePlace = [-104, -hips + 76] as const;
export const youngestBody = youngest.body() + youngest.arm('Left', [-98, hips - 50], { hand: 'none', elbow: 'low', slack: 1.4 });
/**
 * The hand belongs here and not to the arm, so that the plate can cover the fingers.
 */
export const heldPlate =
  put(hand('mitten', { skin, size: 0.8 }), { x: -92, y: hips - 54, turn: 100 }) +
  bold(plate, { x: platePlace[0], y: -platePlace[1], scale: 0.86 });
/**
 * Serves as outline and as clip. The curve swells to three quarters of 84, so 63, and the stripes
 * drawn out to 70 are trimmed at its edge.
 */
const tummy = 'M0 -46C84 -46 84 44 0 44S-84 -46 0 -46Z';
/** The cardigan has burst over her vest. */
export const burst = put(
  solid(tummy, '#FFFFFF', inside(tummy, stroke('M-70 -22Q0 -8 70 -22M-70 2Q0 18 70 2M-70 24Q0 42 70 24', 8, '#FFA9C4'))) +
    stroke('M56 -24q16 -14 8 -22t18 -8', 3) +
    shape('M88 -66a10 10 0 1 0 .1 0Z', '#FFD34E', 4),
  { y: hips - 30 },
);
export const wornBelt = put(belt, { y: hips - 26, scale: 0.84 });
export const hairBun = youngest.on(
  'face',
  unlined(
    put(
      solid('M0 -38a38 38 0 1 0 .1 0Z', hairColour, stroke('M-20 6Q-14 -22 14 -16', 5, '#8A5A50')) +
        shape(box(-26, 22, 52, 14, 6), '#E8384F', 4),
      { x: -80, y: -104, turn: -38 },
    ),
  ),
);
/**
 * The counterpart of her hair bun, with the same band, at x 80 instead of -80 and turned the other
 * way.
 */
export const porkBun = youngest.on(
  'face',
  unlined(put(put(bun, { y: 2 }) + shape(box(-26, 22, 52, 14, 6), '#E8384F', 4), { x: 80, y: -104, turn: 38 })),
);
/** Her fist stands in for the bun that she lacks. */
export const fistOnHead = youngest.arm('Right', [92, youngest.at('face')[1] - 66], { hand: 'fist', slack: 1.22 });
/**
 * The same right arm as the fist on her head. The body has none, so exactly one of the two should
 * be visible.
 */
export const waving = youngest.arm('Right', [104, hips - 128], { hand: 'open', elbow: 'low', slack: 1.4 });
/**
 * Counted upwards like the plate's place, 106 above the face.
 */
export const nestPlace = [0, -youngest.at('face')[1] + 106] as const;
export const nest = bold(eggInNest, 0.92);
export const lollyStick = youngest.on('face', limb('M14 58L70 78', '#FFFFFF', 9));
export const bigLaugh = drawRig(youngest.head(), 'cheer');
/**
 * Just the tears and no head, so they can lie over whichever face is showing.
 */
export const tearsOfLaughter = youngest.only(/^extra$/, { extra: 'tears' });
