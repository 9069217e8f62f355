/** What might help, and what is left of it. All but the phone and the dress stand on 0, 0. */
import { animal, bold, both, box, dot, fill, limb, put, shadow, shape, solid, stroke, thing } from 'art';

const tub = solid(
  'M-54 -84H54L42 0H-42Z',
  '#FFB92E',
  stroke('M-60 -56l15 14l15 -14l15 14l15 -14l15 14l15 -14l15 14l15 -14', 9, '#3F9A5B') + stroke('M-60 -18H60', 7, '#FFF3DC'),
);
export const chicken = (
  <>
    {[-30, 30, 0].map((x, i) => thing('drumstick', { size: 74, x, y: i < 2 ? -96 : -106, turn: i * 40 - 60 }))}
    {tub}
    {animal('fly', { scale: 0.26, x: 52, y: -124 })}
  </>
);
export const bones =
  put(tub, { turn: -76, x: 10, y: -40, scale: 0.8 }) +
  [-92, -56].map((x, i) => thing('bone', { size: 52, x, y: -6 + i * 20, turn: i * 70 })).join('');

const plum = (x: number, y: number) => shape(`M${x} ${y - 16}a13 16 0 1 0 .1 0Z`, '#6A2F8F', 4) + dot(x - 4, y - 6, 3, '#D9B8F0');
export const juice = (
  <>
    {limb('M14 -100V-124L34 -130', '#FFFFFF', 7)}
    {solid('M-36 0V-84L-24 -106H24L36 -84V0Z', '#A45FD0', fill(box(-40, -68, 80, 52, 0), '#FFF3DC') + stroke('M-36 -84H36', 4))}
    {plum(-10, -40) + plum(11, -36) + shape('M0 -54q4 -16 20 -10q-6 14 -20 10Z', '#5CC46B', 3)}
  </>
);
export const emptyCarton = bold(juice, { turn: -84, scale: 0.66, x: 36, y: -24 });

export const medicine = (
  <>
    {shape('M-9 -100L-4 -126H4L9 -100Z', '#FFFFFF', 5) + shape(box(-18, -104, 36, 20, 4), '#4C9BE8', 5)}
    {solid(
      'M-14 -86H14Q38 -76 38 -56V-10Q38 0 28 0H-28Q-38 0 -38 -10V-56Q-38 -76 -14 -86Z',
      '#C9762F',
      fill(box(-40, -60, 80, 46, 0), '#FFFFFF'),
    )}
    {stroke('M-13 -37H13M0 -50V-24', 10, '#35B060')}
  </>
);
export const emptyBottle = bold(medicine, { turn: 88, scale: 0.8, x: -44, y: -30 });

const drip = (x: number, y: number) => shape(`M${x} ${y}c12 16 9 24 0 24s-12 -8 0 -24Z`, '#E0A020', 4);
export const oilCan = (
  <>
    {stroke('M30 -62C74 -70 70 -14 36 -18', 15) + stroke('M30 -62C74 -70 70 -14 36 -18', 5, '#C9D2E6')}
    {shape('M-26 -62L-76 -122L-70 -126L-4 -72Z', '#C9D2E6', 5) + shape(box(-12, -88, 30, 20, 5), '#F2545B', 5)}
    {solid('M-42 0L-34 -58Q0 -86 34 -58L42 0Z', '#FFD34E')}
    {fill('M0 -54c20 26 15 38 0 38s-20 -12 0 -38Z', '#3B2A40') + drip(-76, -114)}
  </>
);
export const puddle =
  shape('M-70 0C-90 -20 -30 -26 0 -18C50 -28 84 -8 56 6C30 22 -40 20 -70 0Z', '#D99A20', 4) +
  bold(oilCan, { turn: -70, scale: 0.7, x: 40, y: -34 });

const wheel = (x: number) =>
  shape(`M${x} -112a56 56 0 1 0 .1 0Z`, '#3F3856') + shape(`M${x} -86a30 30 0 1 0 .1 0Z`, '#DDE5F2', 5) + dot(x, -56, 9);
/** It looks to the right; the saddle is as high as the toilet's seat. */
export const motorbike = (
  <>
    {wheel(-112) + wheel(122)}
    {limb('M122 -56L76 -226L44 -240', '#C9D2E6', 13) + limb('M50 -238L28 -244', '#3F3856', 17)}
    {solid(box(-48, -124, 100, 76, 16), '#8A93B8', stroke('M-30 -104H34M-30 -88H34M-30 -72H34', 4))}
    {limb('M10 -50H-90L-164 -78', '#EEF2FA', 17)}
    {solid('M-178 -112Q-150 -158 -80 -144H0V-112H-70Q-120 -136 -178 -112Z', '#F2453F', '', 5)}
    {solid('M-6 -122V-158C20 -200 84 -196 88 -160Q84 -122 50 -122Z', '#F2453F', stroke('M20 -160H70', 8, '#FFF3DC'))}
    {shape('M-134 -170Q-60 -156 0 -164V-142H-122Q-138 -146 -134 -170Z', '#6B4030')}
    {limb('M84 -112Q124 -138 168 -104', '#F2453F', 12)}
    {shape('M120 -218C80 -218 80 -172 120 -172Z', '#DDE5F2', 5) + shape('M120 -218c16 4 16 42 0 46Z', '#FFE98A', 5)}
  </>
);
export const parked = bold(motorbike, { scale: 0.72, flip: true });
export const skidMarks = <g opacity={0.45}>{stroke('M110 -10C20 -70 -60 20 -170 -50M120 -40C30 -100 -50 -10 -150 -76', 13, '#3B2A40')}</g>;

export const gamesConsole = (
  <>
    {solid(box(-62, -70, 124, 70, 22), '#7A5FD8', '', 5)}
    {shape(box(-29, -60, 58, 48, 5), '#B8F0FF', 4) +
      fill(box(-27, -24, 54, 10, 1), '#5CC46B') +
      fill(box(-14, -38, 12, 14, 2), '#F2545B') +
      dot(14, -46, 5, '#FFB92E')}
    {stroke('M-53 -36H-38M-45.5 -44V-28', 6, '#FFFFFF') + dot(41, -30, 6, '#FFD34E') + dot(50, -43, 6, '#FF8FB1')}
  </>
);
export const stool = shadow(66) + both(limb('M34 -54L46 -6', '#3FB8B0', 15)) + solid(box(-62, -72, 124, 24, 10), '#4FD0C6', '', 4);
export const phone = thing('phone', { size: 74, turn: 14 });

const strawberry = (x: number, y: number) => thing('strawberry', { size: 30, x, y });
const tier = (top: number, narrow: number, wide: number, berries: number[]) => {
  const scallops = `q${wide / 5} 26 ${wide / 2.5} 0`.repeat(5);
  return (
    solid(
      `M${-narrow} ${top}H${narrow}Q${wide} ${top + 14} ${wide} ${top + 54}H${-wide}Q${-wide} ${top + 14} ${-narrow} ${top}Z`,
      '#FF8FB1',
    ) +
    shape(`M${-wide} ${top + 44}v10${scallops}v-10Z`, '#FFFBF0', 5) +
    berries.map((x) => strawberry(x, top + 32)).join('')
  );
};
/** It looks good enough to eat. Its waist is at 0, 0. */
export const dress = (
  <>
    {tier(88, 80, 112, [-72, -24, 24, 72]) + tier(42, 60, 92, [-50, 0, 50]) + tier(-4, 46, 72, [-26, 26])}
    {solid(
      'M-58 -136H-28Q0 -108 28 -136H58L52 0H-52Z',
      '#FFFBF0',
      stroke('M-60 -84q15 16 30 0q15 16 30 0q15 16 30 0q15 16 30 0', 9, '#FF8FB1'),
    )}
    {shape(box(-56, -20, 112, 22, 8), '#E8384F', 5)}
  </>
);
export const hanger = stroke('M0 -14V-26a9 9 0 1 0 -9 -9M0 -14L-40 8H40Z', 6, '#FFE9B8');
