/** What is really the matter with her: the player who looks at her knows the reply. */
import { box, dot, effect, fill, limb, put, shape, solid, stroke, thing } from 'art';
import { halo, oval } from 'art/places/brush';
import { patient } from './people';

const { parts } = patient;
const [, face] = parts.at('face');
const atEase = parts.arm('Right', [92, -150]);
const onHip = parts.arm('Right', [70, -170], { hand: 'fist', elbow: 'out' });

interface Complaint {
  /** Her body with its arms. */
  body: string;
  /** What lies before her face. */
  before: string;
}

const throb = stroke('M-34 -18l-22 -12M-14 -42l-8 -26M20 -42l10 -24', 8, '#F2545B');
const splinter = shape('M-14 26L-6 -46L8 -64L14 20Z', '#C98A4B', 4) + stroke('M-2 14V-30', 3, '#8A5A33');

const blue = '#2F66D8';
/** The clock's own hands say noon. */
const seven = dot(0, 0, 26, '#FFFFFF') + stroke('M0 0V-21', 6) + stroke('M0 0L-8 14', 6, '#F2545B');
const puddle =
  fill(oval(0, 4, 130, 20), blue, 0.75) + fill(oval(-40, -2, 40, 6), '#9CC4FF', 0.8) + [-62, 70].map((x) => dot(x, -26, 8, blue)).join('');
const priceTag =
  stroke('M0 0L16 30', 4, '#FFFFFF') + shape('M4 30L28 22L56 84L22 98Z', '#FFE14E', 4) + stroke('M24 52l14 -6M30 66l14 -6', 5);

const mug =
  stroke('M-34 -30q-34 0 -30 -28t34 -18', 13) +
  stroke('M-34 -30q-34 0 -30 -28t34 -18', 5, '#FFFFFF') +
  solid(box(-38, -92, 76, 92, 12), '#FFFFFF', fill(box(-38, -60, 76, 22, 0), '#F2545B'));

/** In the order of the questions. */
export const complaints: readonly Complaint[] = [
  {
    body: parts.body() + onHip,
    before:
      parts.arm('Left', [-126, face + 56], { hand: 'point', elbow: 'low' }) +
      put(splinter, { x: -122, y: face - 40, turn: -26 }) +
      put(throb, { x: -132, y: face - 62 }),
  },
  {
    body: parts.body() + onHip,
    before:
      limb(`M-78 ${face + 90}L-34 ${face + 2}`, '#DCE4EC', 14) +
      parts.arm('Left', [-112, face + 130], { hand: 'fist', elbow: 'low', holds: put(mug, { x: 22, y: 44 }) }),
  },
  {
    body: parts.body(),
    before:
      thing('alarmClock', { size: 124, x: 70, y: face - 82, turn: 16 }) +
      put(seven, { x: 72, y: face - 80, turn: 16 }) +
      put(stroke('M56 -40l26 -14M66 0h30M56 40l26 14', 8, '#F2545B'), { x: 82, y: face - 88 }) +
      parts.arm('Left', [-122, face + 50], { hand: 'open', elbow: 'low' }) +
      parts.arm('Right', [124, face + 56], { hand: 'open', elbow: 'low' }),
  },
  {
    body:
      puddle +
      parts.body({ bottom: { kind: 'trousers', colour: blue } }) +
      parts.arm('Right', [112, -196], { hand: 'open' }, { skin: blue }) +
      parts.arm('Left', [-112, -196], { hand: 'open' }, { skin: blue }) +
      put(priceTag, { x: 34, y: -112 }),
    before: [-104, 6, 100].map((x, i) => thing('drop', { size: 44, x, y: face - 96 - (i % 2) * 66 })).join(''),
  },
  {
    body:
      parts.body({ shoes: 'bare' }) +
      parts.arm('Left', [-120, -210], { hand: 'open' }) +
      parts.arm('Right', [120, -210], { hand: 'open' }) +
      thing('highHeel', { size: 118, x: 46, y: -32 }),
    before: effect('question', { x: 92, y: face - 110, scale: 0.6 }),
  },
  {
    body: parts.body() + onHip,
    before:
      fill(oval(0, face, 96, 100), '#7FF0FF', 0.28) +
      halo(0, face + 60, 150, '#9FF6FF', 0.55) +
      parts.arm('Left', [-40, face + 150], { hand: 'fist', elbow: 'low', holds: thing('phone', { size: 130, y: -34 }) }),
  },
  {
    body: parts.body() + onHip,
    before:
      thing('sunglasses', { size: 150, y: face - 66 }) +
      thing('thermometer', { size: 90, x: 30, y: face + 52, turn: 60 }) +
      parts.arm('Left', [-116, face + 96], { hand: 'fist', elbow: 'low', holds: thing('cocktail', { size: 126, y: -36 }) }),
  },
  {
    body: parts.body() + parts.arm('Left', [-70, face + 70], { hand: 'open', elbow: 'low' }) + atEase,
    before: effect('stars', { y: face - 130, scale: 1.2 }),
  },
];
