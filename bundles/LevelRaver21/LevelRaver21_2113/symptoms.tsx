/** What one sees of an ailment, and of its cure. Drawings on a face count from its middle. */
import { both, box, clear, colours, dot, effect, fill, inked, limb, puff, put, shape, solid, stroke, thing, wash } from 'art';
import * as things from './things';

export const friedEgg =
  shape('M-62 -74C-70 -104 -30 -108 0 -106S72 -104 62 -74C52 -58 36 -74 22 -64S-14 -72 -30 -64S-56 -60 -62 -74Z', '#FFFFFF', 5) +
  shape('M-24 -92C-24 -126 26 -126 26 -92Q0 -82 -24 -92Z', '#FFB820', 5);
export const heat = stroke('M-96 -70q-14 -16 0 -30t0 -30M96 -70q14 -16 0 -30t0 -30', 7, '#FF7A45');
export const iceBlock = (
  <>
    <path d={box(-118, -136, 236, 250, 26)} {...inked(clear('#5CCBFF', 0.42))} />
    {stroke('M-98 -66L-56 -116M-98 -30L-76 -56M72 90L98 58', 9, '#FFFFFF')}
    {shape('M-84 114l12 34l12 -34ZM40 114l10 26l10 -26ZM68 114l12 42l12 -42Z', '#CFF2FF', 4)}
  </>
);
export const glassOfWater = shape('M-28 -64H28L21 14H-21Z', '#EAFBFF', 5) + fill('M-23 -42H23L18 10H-18Z', '#7CC8EE');
export const ringsUnderEyes = both(stroke('M14 28Q38 50 62 26', 11, clear('#6A4FA0', 0.6)));
export const sheep = (x: number, y: number, turn: number) =>
  put(
    shape('M-22 10q-16 -8 -4 -20q2 -16 18 -10q14 -10 22 4q16 6 6 20q-4 12 -20 8q-12 8 -22 -2Z', '#FFFFFF', 4) +
      shape('M14 -20l-10 -4l6 12ZM16 -14C16 -30 42 -28 44 -8C44 6 18 6 16 -14Z', '#E8B8A0', 3) +
      dot(31, -13, 3) +
      stroke('M-16 16l-6 12M-6 18l-2 12M8 17l4 12M16 14l8 10', 4),
    { x, y, turn, scale: 1.15 },
  );
export const sleepBubble = <circle cx="34" cy="36" r="24" {...inked(clear('#BDEBFF', 0.8), 4)} />;
export const emptyWallet =
  shape('M-56 -54L0 -40L56 -54V2L0 16L-56 2Z', '#D9C8B4', 5) +
  stroke('M0 -40V16M-44 -28L-12 -20M44 -28L12 -20', 4) +
  thing('butterfly', { size: 44, x: 74, y: -84, turn: 20 });
export const darkness =
  shape(puff(0, -110, 96, 34), '#8A8FB4') + stroke('M-104 -66l-8 22M104 -66l-8 22M-126 -96l-8 22M130 -96l-8 22', 6, '#6FB6F2');
export const litUp = (
  <>
    {limb('M-88 -52Q0 -80 88 -52', colours.orange, 20)}
    <circle cy="-72" r="64" fill={wash([['#FFF9B0', 0.3], clear('#FFF07A', 0)], 'out')} />
    {put(things.lamp, { y: -72 })}
    {stroke('M-46 -106l-22 -18M0 -122v-26M46 -106l22 -18', 7, colours.yellow)}
  </>
);
export const lastHair = stroke('M0 -92q-14 -22 4 -30t-2 -24', 4) + effect('sparkles', { x: 56, y: -84, scale: 0.36 });
export const lawn = (
  <>
    {[-1, 1, 0].map((side) => put(things.grass, { x: side * 50, y: side ? -50 : -64, turn: side * 34, scale: 1.15 }))}
    {thing('blossom', { size: 46, x: 44, y: -122 })}
  </>
);
export const chatter = [
  [-132, -50, -14],
  [134, -30, 12],
  [-138, 30, 8],
]
  .map(([x, y, turn]) =>
    put(shape(box(-34, -21, 68, 42, 20), '#FFFFFF', 4) + dot(-15, 0, 5) + dot(0, 0, 5) + dot(15, 0, 5), { x, y, turn }),
  )
  .join('');
const web =
  'M-84 20L-128 160M-84 20L-96 146M-84 20L-50 116M-98 64Q-92 60 -88 66Q-78 54 -70 58M-110 102Q-100 96 -92 104Q-78 84 -60 88M-122 140Q-108 130 -95 136Q-76 108 -52 110';
const spider =
  both(stroke('M6 -4l14 -12l8 8M8 2l18 -2l6 10M6 8l12 6v12', 3)) + dot(0, 0, 14) + both(dot(5, -3, 5, '#FFFFFF') + dot(5, -2, 2));
export const cobweb =
  stroke(web, 6, '#6A6394') + stroke(web, 3, '#FFFFFF') + stroke('M-70 -66Q-116 -70 -120 10', 2) + put(spider, { x: -120, y: 20 });
export const parcel = (x: number, y: number, turn: number) =>
  put(solid(box(-44, -22, 88, 44, 4), '#DDA568', fill('M-8 -22H8V22H-8Z', '#FFF3DC'), 4), { x, y, turn });
