/** He is alone at last. All of it stands on 0, 0. */
import { box, colours, effect, fill, limb, type Person, person, put, shadow, shape, solid, stroke } from 'art';
import { halo, oval } from 'art/places/brush';

const hiker: Person = {
  age: 'man',
  stature: 'short',
  build: 'plump',
  skull: 'oval',
  nose: 'long',
  skin: 'fair',
  hairColour: '#A8552F',
  beard: 'chinstrap',
  hat: 'beanie',
  hatColour: colours.yellow,
  top: { kind: 'hoodie', colour: '#F2704F' },
  bottom: { kind: 'trousers', colour: '#3F5FA0' },
  scale: 0.52,
};

/** The more he looks about, the less he looks after the marshmallow. */
const skewer = (marshmallow: string, over = '') =>
  limb('M-20 8L104-52', '#E2B070', 15) + put(over + shape(box(-24, -19, 48, 38, 12), marshmallow), { x: 104, y: -52, turn: -24 });
const toasting = (holds: string): Person => ({
  ...hiker,
  pose: { sits: 'chair', arms: [{ to: 'knee', y: 12 }, [50, 40]], hands: ['mitten', 'fist'] },
  holds,
});
const burning = skewer('#5A4048', effect('flame', { y: -40, scale: 0.5, turn: 24 }));

export const moods = {
  atPeace: person({ ...toasting(skewer('#FFF6E6')), face: 'relieved' }),
  uneasy: person({ ...toasting(skewer('#E8A858')), eyes: 'side', brows: 'one', mouth: 'flat' }),
  scared: person({ ...toasting(burning), face: 'scared' }),
  startled:
    person({
      ...hiker,
      hat: undefined,
      hair: 'spiky',
      face: 'shocked',
      tint: 'blue',
      pose: { sits: 'chair', arms: [{ to: 'high' }, { to: 'high' }], hands: ['open', 'open'] },
    }) +
    put(shape('M-40 14Q-42-30 0-30T40 14Z', colours.yellow, 5) + shape(box(-44, 6, 88, 16, 6), '#FFE48A', 5), {
      x: -104,
      y: -272,
      turn: -34,
      scale: 0.9,
    }) +
    put(burning, { x: 120, y: -96, turn: 6, scale: 0.52 }),
};

export const log = shadow(90) + solid(box(-78, -50, 156, 48, 20), '#9A6240', stroke('M-60-36h30M30-20h34', 3, '#6E4232'), 5);

export const tent = (
  <g>
    {shadow(100, 8)}
    {stroke('M30-118L116 0M-10-118L-96 2M-99-4l6 10M119-6l-6 10', 2.4)}
    {solid('M-76 0L-10-118H30L96 0Z', '#F2B04F', fill('M36-62l18-3l8 18l-19 3Z', '#F2704F'))}
    {shape('M-76 0L-10-118L50 0Z', '#FFD070', 5)}
    {shape('M-42 0L-10-88L18 0Z', '#7A3F48', 4)}
    {halo(-10, -16, 26, '#FFC860', 0.9)}
    {shape('M-10-88Q-18-40-50-26L-56 0H-42Z', '#FFE9A8', 3)}
    {stroke('M-10-118v-26', 3)}
    {shape('M-10-146l24 7l-24 8Z', colours.red, 3)}
  </g>
);

const mug = stroke('M9-17q11 0 9 7t-9 5', 3.4) + shape(box(-11, -22, 22, 22, 4), '#EAF4FF', 3) + stroke('M-9-16H9', 3, colours.blue);
const stones = [-44, -22, 0, 22, 44].map((x) => shape(oval(x, 6 - Math.abs(x) / 7, 12, 8), '#A89CBC', 3)).join('');
export const firewood =
  limb('M-34-6L32-20M34-6L-32-20', '#8A5A44', 16) + stones + put(mug + stroke('M-3-28q-5-6 0-11t0-10', 2, '#FFFFFF'), { x: 76, y: 8 });
export const fire = effect('flame', { y: -30, scale: 0.42 });
