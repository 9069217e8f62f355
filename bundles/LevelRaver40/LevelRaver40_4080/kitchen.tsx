/** The cook, who grins like that at everybody, and what lies under his silver lid. */
import { box, dot, fill, inked, inside, limb, person, put, shape, solid, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';
import { times } from 'art/places/brush';

/**
 * Taken in parts, because the scene changes his face and his arms while the body stays as it is.
 */
export const cook = inParts({ who: 'gus', hat: 'cook', top: { kind: 'cook' }, scale: 0.69 });
/**
 * The body is moved down by this much in the picture, and the scene lowers the heads by the same
 * number. If only one of them changed, the head would leave the neck.
 */
export const cookFeet = 150;
/**
 * The hands below are aimed from this height, so they keep their place beside the face if his
 * scale is changed.
 */
const chin = cook.at('face')[1];

const cleaver =
  limb('M0 26V-24', '#8A5A3C', 16) +
  solid('M-12 -24V-118H56Q64 -70 56 -24Z', '#DDE6F0', fill('M42 -124H68V-20H42Z', '#FFFFFF') + dot(6, -102, 7), 4);
/** He stands behind the counter, whose edge is at 0. */
const behindCounter = (art: string) => inside(box(-300, -420, 600, 424, 0), put(art, { y: cookFeet }));

export const cookBody = behindCounter(cook.body());
/**
 * The cleaver is in his left hand and the lid in his right, while the burger takes both. Whoever
 * shows the burger must hide the cleaver and the raised or lowered right arm, or he has too many
 * arms.
 */
export const cookArms = {
  cleaver: behindCounter(
    cook.arm('Left', [-104, chin + 52], { hand: 'fist', holds: put(cleaver, { turn: -8, flip: true }), elbow: 'low' }),
  ),
  lidUp: behindCounter(cook.arm('Right', [100, chin + 2], { hand: 'fist' })),
  lidDown: behindCounter(cook.arm('Right', [120, chin + 70], { hand: 'fist' })),
  burger: behindCounter(
    cook.arm('Left', [-58, chin + 84], { hand: 'fist', elbow: 'low' }) +
      cook.arm('Right', [58, chin + 84], { hand: 'fist', elbow: 'low' }) +
      put(thing('burger', { size: 118 }), { y: chin + 74 }),
  ),
};

/** Its knob at 0, 0. */
export const lid = (
  <>
    {solid('M-104 92Q-104 14 0 14T104 92Z', '#DCE6F2', fill('M-84 84Q-80 34 -24 26Q-56 44 -58 84Z', '#FFFFFF'), 8)}
    {shape(box(-114, 86, 228, 16, 8), '#B9C6DA', 5)}
    <circle cy={4} r={13} {...inked('#FFD35C', 5)} />
  </>
);

const lettuce = (x: number, turn: number) =>
  put(shape('M-26 8Q-32 -12 -14 -14Q-8 -28 6 -18Q24 -22 26 -4Q36 8 18 12H-20Z', '#8ED05A', 4), { x, turn });
/**
 * Kept apart from the garnish, so that the couple can stand between the two: on the platter, but
 * behind the lettuce.
 */
export const platter = <ellipse cy={0} rx={124} ry={20} {...inked('#DCE6F2', 5)} />;
export const garnish =
  lettuce(-96, -8) +
  lettuce(-40, 4) +
  lettuce(24, -4) +
  lettuce(90, 8) +
  thing('tomato', { size: 38, x: -68, y: 6 }) +
  thing('lemon', { size: 38, x: 58, y: 6 });
/**
 * Both stand above 0, because this takes the couple's place on the platter.
 */
export const supper = thing('fries', { size: 86, x: -30, y: -36 }) + thing('cola', { size: 86, x: 42, y: -38 });

/**
 * The seven dots run from -165 to -165 + 6 * 55 = 165. The board on top reaches from -8 to 20 and
 * hides the line at 4 where the cook is cut off.
 */
export const counter = (
  <>
    {solid(
      'M-206 14H206L190 140H-190Z',
      '#B8433C',
      times(7, (i) => dot(-165 + i * 55, 72, 15, '#E8663F')),
      10,
    )}
    {shape(box(-220, -8, 440, 28, 10), '#F7A44C')}
    {stroke('M-200 2H120', 4, '#FFD08A')}
  </>
);

/** It stands on the water. */
export const courier = (
  <>
    {person({ who: 'jun', crop: 'bust', face: 'cheeky', hat: 'cap', top: { kind: 'courier' }, scale: 0.41, y: -26, x: -46 })}
    {shape(box(10, -112, 100, 94, 10), '#3FA08F') +
      shape(box(4, -120, 112, 22, 8), '#F5C542', 5) +
      thing('burger', { size: 58, x: 60, y: -62 })}
    {solid(
      'M-170 -40Q0 -20 170 -40Q150 26 96 30H-96Q-150 26 -170 -40Z',
      '#F26D4F',
      fill('M-180 -12Q0 10 180 -12V4Q0 26 -180 4Z', '#FFF3DC'),
    )}
    {stroke('M-190 34q24 -14 48 0t48 0t48 0t48 0t48 0t48 0t48 0t48 0', 8, '#FFFFFF')}
  </>
);
