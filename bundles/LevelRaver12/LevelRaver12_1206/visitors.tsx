/** The two who only came for the fair: one has a shoe, the other a secret. */
import { type Person, type Pose, person, put, rigOf, shape, solid, stranger, varying } from 'art';
import { oval } from 'art/places/brush';
import { placesOf } from 'art/rig/frame';
import { on } from './couple';
import * as things from './scapegoats';

/**
 * The second leg is raised by 86, which brings up the foot that `raisedFoot` measures.
 */
const stretching: Pose = {
  arms: [{ to: 'hip' }, { to: 'aside' }],
  hands: ['fist', 'open'],
  legs: [
    [2, 0],
    [86, -4],
  ],
  body: -8,
};
const runner = stranger('marathon', {
  age: 'woman',
  stature: 'tall',
  build: 'slim',
  hair: 'ponytail',
  skin: 'tan',
  glasses: undefined,
  top: { kind: 'tshirt', colour: '#8C6BE0' },
  bottom: { kind: 'shorts', colour: '#33385C' },
  shoes: '#FFFFFF',
  pose: stretching,
  face: 'relieved',
  extra: 'sweat',
});
/**
 * Needed by itself because the shoe is divided by it: 0.86 / 0.52 is about 1.65, which the rig's
 * scale brings back to 0.86.
 */
const small = 0.52;
/**
 * The shoe is a slot of its own, `xie`, fixed to the right foot, so it can be taken off her.
 */
export const jogger = rigOf(runner, {
  scale: small,
  names: { idle: varying(1.6, {}, { body: 4 }, 'relieved') },
  slots: {
    xie: on('footRight', put(things.trainer, { scale: 0.86 / small, flip: true }) + put(things.stink(0.7, 0, -130), { turn: -98 }), {
      x: -14,
      y: 6,
    }),
  },
});
/** From her feet, as she stands flipped. */
export const raisedFoot = placesOf(jogger)
  .footRight.slice(4)
  .map((value) => -value);

const skate = (x: number) =>
  solid(`M${x - 17} -46h26v14q22 2 22 18h-48Z`, '#FF5C7A', '', 3) + [-8, 22].map((dx) => shape(oval(x + dx, -8, 9), '#FFD34E', 4)).join('');
/**
 * Shared by both pictures, so she stays the same girl. The -18 lifts her to make room for the
 * wheels.
 */
const child = stranger('skates', {
  age: 'girl',
  hair: 'pigtails',
  hat: undefined,
  skin: 'fair',
  hairColour: '#D9772E',
  glasses: undefined,
  top: { kind: 'dress', colour: '#4C9BE8' },
  scale: 0.62,
  y: -18,
});
/**
 * `looks` is spread last and so wins over `child`.
 */
const onSkates = (looks: Person) => person({ ...child, ...looks }) + put(skate(-26) + skate(22), { flip: true });
/**
 * The tail goes first, so that she hides most of it.
 */
export const skater = put(things.skunkTail, { x: 20, y: -70 }) + onSkates({ pose: 'secret', face: 'thinking', extra: 'none' });
export const rolledAside = onSkates({ pose: 'shrug', face: 'cheeky' });
