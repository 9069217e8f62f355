/** Who lives here: a grandfather behind his curtain, a cat with a sausage, two on their balconies. And the fire brigade, with its dog. */
import {
  animal,
  animalRig,
  box,
  colours,
  fill,
  inside,
  limb,
  type Person,
  puppet,
  rigOf,
  shadow,
  shape,
  solid,
  stranger,
  stroke,
  thing,
} from 'art';
import type { Step } from 'art/people/movements';
import { oval, times } from 'art/places/brush';
import { trim } from 'art/rig/tailor';

// ---------------------------------------------------------------- the bathroom next door

export const bathroom = inside(
  box(-84, -104, 168, 200, 4),
  <>
    {fill('M-90 -110H90V100H-90Z', '#A9E0DC')}
    {stroke('M-90 -60H90M-90 -20H90M-90 20H90M-40 -110V92M0 -110V92M40 -110V92', 3, '#D6F5F0')}
  </>,
);
/**
 * The foam reaches from -90 to 90 and down to 100, further than the box from -80 to 80 and down to
 * 92 that tub cuts it with. That way just its wavy top shows as an edge.
 */
const foam = shape('M-90 58Q-60 36 -36 52Q-14 34 8 52Q32 36 52 52Q72 38 90 58V100H-90Z', '#FFFFFF');
/** Foam and window frame, before him. */
export const tub = (
  <>
    {inside(box(-80, -100, 160, 192, 4), foam)}
    {solid('M-96 -116H96V112H-96ZM-78 -98V90H78V-98Z', '#FFF0DC')}
    {solid(box(-112, 96, 224, 24, 8), '#F7DCC0')}
  </>
);

const grandpa: Person = {
  age: 'grandpa',
  skull: 'pear',
  nose: 'bulb',
  eyeShape: 'bead',
  hair: 'horseshoe',
  face: 'relieved',
  top: { kind: 'bare' },
  scale: 0.52,
  pose: { arms: [{ to: 'belly' }, { to: 'cheek', y: 16 }], hands: ['fist', 'fist'], turn: -0.2 },
  holds: thing('sponge', { size: 74, y: -16 }),
};
/**
 * The holds field has to be undefined here, or the sponge would come along with the spread. The
 * pose replaces grandpa's as a whole and is not merged with it, so arms and hands are both given
 * again.
 */
const startled: Person = {
  ...grandpa,
  face: 'shocked',
  holds: undefined,
  pose: { arms: [{ to: 'cheek' }, { to: 'chest' }], hands: ['mitten', 'fist'], turn: -0.4 },
};
/** Nothing of him is seen below the foam. */
const inTheTub = (who: Person, animation: 'idle' | 'shiver') => {
  // Whatever move is chosen, it goes by the name "animation", which is what the scene plays.
  const whole = rigOf(who, { names: { animation }, scale: who.scale });
  // Slots whose names begin with one of these words are dropped: legLeft1 goes, torso stays.
  // Otherwise his legs would show wherever the tub picture does not cover them. The filter makes a
  // new list and leaves the whole rig as it was.
  return trim({ ...whole, slots: whole.slots.filter(({ name }) => !/^(leg|foot|pelvis|skirt|coat)/.test(name)) });
};
export const bather = inTheTub(grandpa, 'idle');
/**
 * Stands in the same bathroom as the calm one and starts hidden. Both take their scale of 0.52
 * from grandpa, so one can take the other's place without a change in size.
 */
export const startledBather = inTheTub(startled, 'idle');
export const duck = animal('duck', { scale: 0.42 });

// ---------------------------------------------------------------- the balconies

export const spectator = rigOf(
  {
    ...stranger('popcorn', { age: 'grandma' }),
    face: 'shocked',
    top: { kind: 'cardigan', colour: colours.violet },
    holds: thing('popcorn', { size: 130, y: -30 }),
    pose: { arms: [{ to: 'mouth' }, { to: 'aside', y: -50 }], turn: 0.4 },
  },
  { names: { animation: 'idle' }, scale: 0.44 },
);

/** He works from home, and is dressed as far as the camera sees. */
const clerk: Person = {
  ...stranger('home office', { age: 'man' }),
  stature: 'tall',
  top: { kind: 'shirt', colour: '#FFFFFF' },
  bottom: { kind: 'dotted', colour: colours.red },
  shoes: colours.pink,
};
/**
 * The scene lists him before the balcony, whose rail then lies over his dotted shorts.
 */
export const onThePhone = rigOf(
  { ...clerk, face: 'smug', holds: thing('phone', { size: 90, y: -20 }), pose: { arms: [{ to: 'hip' }, { to: 'aside' }] } },
  { names: { animation: 'talk' }, scale: 0.46 },
);
/**
 * The same clerk at the same scale, but listed after the balcony in the scene, so that shorts and
 * pink shoes are in full view.
 */
export const foundOut = rigOf(
  { ...clerk, face: 'shocked', extra: 'sweat', pose: { arms: [{ to: 'belly', y: -20 }, { to: 'aside' }], hands: ['mitten', 'open'] } },
  { names: { animation: 'idle' }, scale: 0.46 },
);

// ---------------------------------------------------------------- the fire brigade

const fireman: Person = {
  ...stranger('brigade', { age: 'man' }),
  build: 'plump',
  stature: 'short',
  skin: 'tan',
  beard: 'walrus',
  hat: 'builder',
  hatColour: colours.red,
  top: { kind: 'plain', colour: '#34407C' },
  bottom: { kind: 'trousers', colour: colours.night },
};
/**
 * Worn by both firemen, the one who reaches and the one who is ashamed. The stripes go under the
 * forearms, so a raised or bent arm passes in front of them.
 */
const uniform = {
  badge: { bone: 'face', svg: shape(oval(0, -112, 30), '#FFF3DC', 5) + thing('fire', { size: 48, y: -112 }) },
  stripes: {
    bone: 'torso',
    under: 'forearms',
    svg: shape(box(-74, -58, 148, 22, 4), colours.yellow, 4) + shape(box(-66, -112, 132, 22, 4), colours.yellow, 4),
  },
};
/**
 * One number moves the hand and lengthens the body with it: y = 10 gives a stretch of about 1.011,
 * y = 60 about 1.067. The reaching movement begins and ends with the same y, so it repeats without
 * a jump.
 */
const stretch = (at: number, y: number): Step => ({
  at,
  stretch: 1 + y / 900,
  arms: [{ to: 'high', x: -24, y }, { to: 'hip' }],
});
/** Only two floors short. */
export const reaching = rigOf(
  { ...fireman, face: 'begging', eyes: 'up', pose: { hands: ['open', 'fist'], turn: -0.4 } },
  { names: { animation: { duration: 1, steps: [stretch(0, 10), stretch(0.5, 60), stretch(1, 10)] } }, slots: uniform, scale: 0.64 },
);

/**
 * A thick limb with a dashed stroke on top: 4 drawn and 12 left out puts a mark at each 16 along
 * the path, which reads as twisted strands. JSX gives text here, which is why pictures can be
 * joined with +, the later ones lying on top.
 */
const hemp = (d: string) => limb(d, '#F2CB6A', 18) + <path d={d} fill="none" stroke="#B9843E" stroke-width="12" stroke-dasharray="4 12" />;
/**
 * Three equal loops, each 13 further right and 7 lower: their centres are -13, 76, then 0, 83,
 * then 13, 90.
 */
const coil = times(3, (i) => hemp(oval(i * 13 - 13, 76 + i * 7, 58, 84)));
/** So that is what he was standing on. */
export const sheepish = rigOf(
  {
    ...fireman,
    face: 'shocked',
    extra: 'sweat',
    holds: { left: coil },
    pose: { arms: [{ to: 'aside', x: 14, y: 10 }, { to: 'hip' }], hands: ['fist', 'fist'], turn: -0.5 },
  },
  { names: { animation: 'idle' }, slots: uniform, scale: 0.64 },
);
/**
 * The closed and the open chest share this front, so the box stays the same when one picture
 * replaces the other.
 */
const chestFront = solid(box(-84, -66, 168, 66, 8), colours.red, stroke('M-90 -20H90', 10, colours.yellow));
/**
 * The lid comes last and reaches down to -60, while the front begins at -66; the overlap of 6
 * hides the joint.
 */
export const chest = shadow(100) + chestFront + solid(box(-90, -84, 180, 24, 8), '#D9405A', '', 4);
/**
 * The three coils shrink as they rise: half widths 70, 62 and 54 at heights -66, -80 and -94. They
 * are drawn before the front, which hides the lower part of the pile, and the loose end is drawn
 * after it, so it hangs out over the edge.
 */
export const openChest =
  shadow(100) + times(3, (i) => hemp(oval(0, -66 - i * 14, 70 - i * 8, 18))) + chestFront + hemp('M-50 -80Q-104 -90 -96 -30T-150 6');

// ---------------------------------------------------------------- animals

/** It has waited all day for somebody to leave a stove on. */
export const cat = animalRig('tuxedo', {
  pose: 'sit',
  face: 'smug',
  names: { animation: 'idle', animation2: { move: 'idle', face: 'laugh' } },
  scale: 0.62,
});
/**
 * The sausage is drawn after the stick and covers its far end at 84, -22; the light cuts go on top
 * of both.
 */
const stick = (
  <>
    {limb('M0 0L84 -22', '#B98054', 11)}
    {limb('M70 -36Q92 -34 106 -14', '#E8643C', 24)}
    {stroke('M80 -30l6 -6M92 -22l6 -6', 4, '#FFC59A')}
  </>
);
/** Turned now and then, as it should be. */
export const sausage = puppet({
  parts: { stick: { art: stick } },
  animations: { animation: { duration: 2.6, parts: { stick: { turn: [-4, 3, -4], tall: [1, 1, 0.94, 1, 1] } } } },
});

/**
 * The second animation cheers and laughs; the closing picture in scene.tsx plays it.
 */
export const dog = animalRig('dalmatian', {
  pose: 'sit',
  face: 'scared',
  names: { animation: 'idle', animation2: { move: 'cheer', face: 'laugh' } },
  scale: 0.84,
});
export const dogShadow = shadow(70);
