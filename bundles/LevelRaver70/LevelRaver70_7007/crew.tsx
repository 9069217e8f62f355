/** The captain, whose cap is a bun, and the sailor who guards the ham. */
import { box, dot, fill, limb, type Person, puppet, put, rigOf, shape, solid, stranger, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';

/**
 * The spread comes first, so each field after it overrides what the stranger brings. Setting
 * glasses to undefined takes away a pair that might have come with her; below the spread is the
 * only place where that works.
 */
export const captain = inParts({
  ...stranger('periscope', { age: 'woman' }),
  skin: 'fair',
  stature: 'tall',
  build: 'big',
  skull: 'square',
  hair: 'bob',
  hairColour: '#B9422E',
  glasses: undefined,
  marks: ['folds', 'pearls'],
  top: { kind: 'suit', colour: '#24397A' },
  bottom: { kind: 'trousers', colour: '#24397A' },
  scale: 0.92,
});
/**
 * Art counts y downwards and the scene's nodes count it upwards, so the sign is turned here. A
 * face at -300 in art would put the bun at 94 + 300 = 394.
 */
const [, face] = captain.at('face');
/** Above her feet. */
export const bunHeight = 94 - face;

/** Her fist, before the glass or the knife. */
export const fingers = solid(box(-42, 8, 46, 46, 16), '#FBD5AA', stroke('M-16 23H4M-16 38H4', 4), 4);

const band = captain.on(
  'face',
  shape(box(-92, -100, 184, 34, 10), '#24397A') +
    shape('M-92 -68H92Q60 -44 0 -44T-92 -68Z', '#2A2438') +
    stroke('M-80 -76H80', 5, '#FFC62E') +
    dot(0, -84, 11, '#FFC62E'),
);
export const peak = put(band, { y: -10 });
const napkin = put(solid('M-46 0H46L30 60L0 84L-30 60Z', '#FFFFFF', stroke('M-40 30H40M-30 50H30', 7, '#E8473C'), 4), { y: face + 84 });
const fork = limb('M0 26V-50M-16 -86V-60Q0 -42 16 -60V-86M0 -50V-86', '#DCE4EC', 16);
const knife = shape('M-8 26V-100Q26 -76 14 -24H8V26Z', '#DCE4EC', 5);

/** She bangs her fork on the table. */
export const body = puppet({
  parts: {
    trunk: { art: captain.body() + napkin },
    arm: { art: captain.arm('Right', [62, face + 186], { hand: 'fist', holds: fork }), joint: captain.at('armRight1') },
  },
  animations: { idle: { duration: 0.7, parts: { arm: { turn: [0, -9, 0] } } } },
});
/**
 * The glass's place, with art's y turned round for the scene. The fist's box is centred on -19,
 * 31, so at this spot it lands at x -81 and y face + 191 in art, within 5 of the point
 * handWithGlass reaches for. The scene draws arm, glass and fist in that order, which closes the
 * fingers round the glass.
 */
export const glassAt = [-62, -(face + 160)] as const;
export const handWithGlass = captain.arm('Left', [-76, face + 196], { hand: 'none', elbow: 'low' });
/**
 * The knife belongs to the art again, so the sign is turned back: 30 - glassAt[1] is face + 190.
 * The arm is part of this picture, so it replaces handWithGlass and is not laid over it.
 */
export const handWithKnife = handWithGlass + put(knife, { x: glassAt[0] - 20, y: 30 - glassAt[1], turn: -16 });

/** Her jaw drops as far as the burger is high. */
export const gape = captain.on(
  'face',
  <g stroke="none">
    {shape('M-84 30Q0 46 84 30C104 250 -104 250 -84 30Z', '#FBD5AA')}
    {solid(
      'M-66 38Q0 52 66 38C82 222 -82 222 -66 38Z',
      '#7A1F33',
      fill('M-70 30H70V62Q0 76 -70 62Z', '#FFFFFF') + dot(0, 184, 50, '#FF7F96'),
      2,
    )}
    {thing('drop', { size: 34, x: -66, y: 170 })}
  </g>,
);

const rating: Person = {
  ...stranger('stoker', { age: 'man' }),
  skin: 'light',
  build: 'slim',
  hair: 'crew',
  glasses: undefined,
  bottom: { kind: 'trousers', colour: '#24397A' },
  top: { kind: 'striped', colour: '#FFFFFF', second: '#24397A' },
  face: 'asleep',
  pose: { arms: [{ to: 'belly' }, { to: 'belly' }] },
  scale: 0.56,
};
const sailorsCap = solid('M-84 -84L-112 -124Q0 -170 112 -124L84 -84Z', '#FFFFFF') + shape(box(-88, -96, 176, 26, 8), '#24397A');
/**
 * The three animations share one move and differ only in the face. The cap is tied to the face
 * bone so that it follows the head.
 */
export const sailor = rigOf(rating, {
  names: { idle: { move: 'idle', face: 'asleep' }, robbed: { move: 'idle', face: 'crying' }, cheering: { move: 'idle', face: 'love' } },
  slots: { cap: { bone: 'face', svg: sailorsCap } },
  scale: rating.scale,
});
