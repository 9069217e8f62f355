/** Doors, windows and what else is built. */
import { both, box, colours, fill, limb, puff, shade, solid, stroke } from '../base';
import { gleam, knob, metal, wood } from './materials';

export const buildings = {
  door: (c: string = '#C9694A') => (
    <>
      {solid('M-174 0V-568H174V0H140V-533H-140V0Z', '#F7E6CF')}
      {solid(box(-140, -533, 280, 533, 5), c, '', 10)}
      {[
        [-106, -496],
        [16, -496],
        [-106, -259],
        [16, -259],
      ].map(([x, y]) => solid(box(x, y, 90, 198, 13), shade(c, 0.12)))}
      {knob(111, -272, 16)}
    </>
  ),
  window: (c: string = '#FFF6E8') => (
    <>
      {solid(box(-146, -307, 293, 293, 14), c)}
      {solid(
        box(-118, -278, 235, 235, 5),
        '#9ADCF5',
        <>
          {fill(puff(43, -127, 53, 22, 8), '#FFFFFF', 0.9)}
          {gleam(-96, -240, 1.56)}
        </>,
        0,
      )}
      {limb('M0 -276V-46M-115 -168H115', c, 20)}
      {solid(box(-168, -38, 336, 36, 12), c)}
    </>
  ),
  curtain: (c: string = colours.red) => (
    <>
      {both(
        <>
          {solid(
            'M14 -508H230C224 -351 240 -162 232 -11Q205 5 181 -11Q151 5 127 -11C130 -135 108 -270 14 -508Z',
            c,
            stroke('M81 -513Q157 -270 157 0M146 -513Q202 -270 197 0', 5, shade(c, 0.4)),
          )}
          {limb('M122 -202Q176 -176 238 -205', colours.yellow, 22)}
        </>,
      )}
      {limb('M-248 -518H248', wood, 27)}
      {knob(-259, -518, 20)}
      {knob(259, -518, 20)}
    </>
  ),
  lift: (c: string = '#B9C2D8') => (
    <>
      {solid('M-185 0V-554H185V0H148V-520H-148V0Z', '#8089A8')}
      {solid(box(-148, -520, 148, 520, 4), c, gleam(-110.88, -396, 2.38))}
      {solid(box(0, -520, 148, 520, 4), c, gleam(36.96, -396, 2.38))}
      {solid(box(211, -312, 58, 111, 13), '#F1EEF7')}
      {knob(240, -280, 12, colours.yellow)}
      {knob(240, -235, 12, metal)}
    </>
  ),
};
