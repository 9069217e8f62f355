/** What goes in: each as it is found, and as its layer of the heap. */
import { animal, bold, both, box, dot, fill, limb, puff, put, shadow, shape, solid, stroke, thing } from 'art';
import { dice, oval, times, touch } from 'art/places/brush';

/** Grains or beans, scattered over an oval. */
function strewn(count: number, rx: number, ry: number, colour: string, size = 7) {
  const roll = dice(count);
  return times(count, () => put(fill(oval(0, 0, size, size * 0.6), colour), { x: roll(-rx, rx), y: roll(-ry, ry), turn: roll(0, 180) }));
}

const shiitake =
  solid('M-11 0L-14 32Q0 40 14 32L11 0Z', '#FFF0D0', '', 3) +
  solid('M-36 4Q-36 -32 0 -32T36 4Q0 14 -36 4Z', '#8A5238', stroke('M-12 -20L12 -4M12 -20L-12 -4', 5, '#FFF0D0'), 5);
export const mushrooms = bold(shiitake, { x: 20, y: 16, turn: 18, scale: 0.72 }) + put(shiitake, { x: -8, y: -2, turn: -8 });
const kernels =
  times(8, (i) => stroke(`M-30 ${-36 + i * 13}q30 9 60 0`, 2.5, '#D8901C')) +
  stroke('M0 -50V70M-12 -50Q-18 20 -6 70M12 -50Q18 20 6 70', 2.5, '#D8901C');
const husk = solid('M0 -62Q40 -58 44 6Q22 -14 0 -44Z', '#7CC45A', stroke('M8 -54Q28 -42 38 -10', 2.5, '#4A9440'), 3);
/** It hangs by its husk. */
export const corn = solid('M-22 -48H22Q34 24 14 60Q0 74 -14 60Q-34 24 -22 -48Z', '#FFD83E', kernels, 5) + both(husk);
export const ham = (
  <>
    {limb('M0 -40V-66', '#FFF3DC', 17) + both(shape(oval(8, -72, 10, 10), '#FFF3DC', 5))}
    {solid(
      'M-14 -46H14Q22 -20 42 8Q54 40 42 56H-42Q-54 40 -42 8Q-22 -20 -14 -46Z',
      '#C4583A',
      stroke('M-30 -10L40 34M30 -10L-40 34M-16 -32L40 4M16 -32L-40 4', 3, '#F2B878'),
    )}
    {shape(oval(0, 54, 44, 22), '#FFE4D8') + fill(oval(0, 54, 33, 14), '#F2808A') + dot(0, 54, 6, '#FFF3DC')}
  </>
);
export const egg = solid(
  'M0 -40C20 -40 32 -10 32 8C32 28 18 38 0 38S-32 28 -32 8C-32 -10 -20 -40 0 -40Z',
  '#C8F0E4',
  fill(oval(-12, -12, 6, 11), '#FFFFFF'),
);
const yolk = solid(oval(0, 0, 26, 23), '#FF9F2F', fill(oval(-9, -9, 7, 5), '#FFE9A0'), 5);
export const prawn = (
  <>
    {stroke('M-24 -30Q-10 -58 26 -50M-28 -28Q-34 -54 -6 -60', 4, '#C4423E')}
    {shape('M-4 30L-32 18L-26 36L-32 52Z', '#F2603C', 5)}
    {solid(
      'M-42 -16Q-16 -42 14 -34Q48 -22 42 14Q36 46 -6 42V24Q16 22 16 6Q12 -8 -42 -16Z',
      '#FF8A5C',
      stroke('M8 -36L2 -8M34 -22L12 -2M44 8L16 8M28 38L10 20', 4, '#FFE0C8'),
      5,
    )}
    {shape(oval(-16, -26, 8, 8), '#FFFFFF', 4) + dot(-17, -26, 3.5)}
  </>
);
const bean = (colour: string) => solid(oval(0, 0, 20, 14), colour, stroke('M-6 -4H6', 4, '#FFF6DC'), 4);
const jarOf = (colour: string, light: string) =>
  solid(
    box(-35, -34, 70, 82, 18),
    '#D8F0F4',
    fill('M-40 -18H40V50H-40Z', colour) + put(strewn(34, 32, 28, light, 6), { y: 16 }) + stroke('M-24 -12V24', 5, '#FFFFFF'),
  ) + shape(box(-29, -48, 58, 16, 6), '#F4D58A', 5);
export const mungBeans = jarOf('#3E8A34', '#9CD860');
export const redBeans = jarOf('#8A1E34', '#E4586A');
const chestnut = solid(
  'M0 -28Q30 -10 29 10Q26 26 0 26T-29 10Q-30 -10 0 -28Z',
  '#8A4626',
  fill('M-32 10Q0 2 32 10V30H-32Z', '#E8BC7A') + stroke('M-14 -4L-6 -14', 4, '#D8946A'),
  4,
);
export const chestnuts = put(chestnut, { y: -20 }) + both(put(chestnut, { x: 26, y: 10, turn: 14 }));
const sausage = limb('M0 -30Q10 0 0 30', '#C4303E', 25) + dot(0, -18, 3, '#FFD8C8') + dot(8, 0, 3, '#FFD8C8') + dot(1, 16, 3, '#FFD8C8');
export const sausages =
  stroke('M-32 -40L0 -74L32 -40M0 -74V-50', 4, '#7A4A34') + [-32, 0, 32].map((x) => put(sausage, { x: x - 3, y: x ? 0 : -10 })).join('');
const peanut = thing('peanuts', { size: 62 });
export const peanuts =
  put(peanut, { x: -26, y: 2, turn: -70 }) + put(peanut, { x: 28, y: 4, turn: 10 }) + put(peanut, { y: -14, turn: -40 });
export const riceSack = (
  <>
    {solid('M-42 -36Q-30 -68 0 -68T42 -36Z', '#FFFFFF', put(strewn(22, 34, 14, '#D8D0C0', 5), { y: -50 }), 3)}
    {solid('M-44 -32H44Q62 10 52 48Q0 60 -52 48Q-62 10 -44 -32Z', '#E0BC84', thing('riceSheaf', { size: 54, y: 16 }))}
    {limb('M-44 -34Q0 -24 44 -34', '#F0D4A0', 17)}
  </>
);
const claw = limb('M34 -8Q54 -10 52 -28', '#F2603C', 10) + solid('M52 -24Q30 -32 42 -58L52 -42L62 -58Q74 -32 52 -24Z', '#F2603C', '', 3);
const crabEye = shape(oval(12, -26, 10, 11), '#FFFFFF', 4) + dot(11, -25, 4);
const crab = (mouth: string) =>
  both(limb('M30 6Q50 4 54 20M24 14Q40 16 42 30', '#F2603C', 8) + claw) +
  solid(oval(0, 0, 40, 25), '#F2603C', stroke(mouth, 4), 5) +
  both(crabEye);
export const [gladCrab, crossCrab] = [crab('M-10 2Q0 12 10 2'), crab('M-10 8Q0 -2 10 8')];

const ribbon = (x: number, y: number, turn: number, colour: string) =>
  put(limb('M0 0q16 -16 0 -32t0 -32t0 -28', colour, 24) + stroke('M0 0q16 -16 0 -32t0 -32t0 -28', 3, '#8FD080'), { x, y, turn });
const starfish = shape('M0 -24L7 -8L24 -7L11 5L15 22L0 13L-15 22L-11 5L-24 -7L-7 -8Z', '#FF8F6B', 4);
/** Granny's perm, around its middle. */
export const kelp = (
  <>
    {both(ribbon(72, 10, 172, '#2F7A4A') + ribbon(66, 40, 8, '#3E9450') + ribbon(42, 24, 6, '#2F7A4A'))}
    {ribbon(-16, 12, -4, '#3E9450') + ribbon(14, 12, 4, '#3E9450')}
    {limb('M-70 42q18 -24 36 -12t34 -6t36 4t34 14', '#4EA85A', 26)}
    {put(starfish, { x: 48, y: 8, turn: 16 })}
  </>
);

const strands = stroke('M-40 -12Q0 -26 30 -32M-42 6Q0 -6 40 -18M-36 24Q0 12 42 0M-8 -40Q16 0 8 42M8 -42Q32 -4 24 36', 3.5, '#A82436');
const needles = limb('M-30 34L34 -44M-12 38L46 -30', '#FFD34E', 9);
export const yarn = needles + solid(oval(0, 0, 40, 40), '#F2454F', strands, 5);
export const yarnEnd = limb('M20 30Q56 50 30 56T-20 62', '#F2454F', 6);

// ---------------------------------------------------------------- the heap

const leaf = (turn: number, length: number, colour: string) =>
  put(
    solid(touch(length / 2, 0, length, 74), colour, stroke(`M0 0H${length}M40 -14H${length - 50}M40 14H${length - 50}`, 3, '#B4E48A'), 4),
    { turn },
  );
export const tray = (
  <>
    {shadow(226, 0, 62)}
    {solid(oval(0, 8, 214, 82), '#C9964A')}
    {solid(
      oval(0, 0, 214, 76),
      '#F4D58A',
      times(15, (i) => stroke(`M${-300 + i * 34} -80l130 160M${300 - i * 34} -80l-130 160`, 3, '#D8AC5C')),
      0,
    )}
  </>
);
export const leaves = (
  <>
    {both(leaf(-34, 220, '#3E9450') + leaf(-14, 232, '#56B05A'))}
    {both(leaf(-62, 120, '#4AA456'))}
    <g transform="scale(1 0.5)">{both(leaf(8, 226, '#3E9450') + leaf(36, 200, '#56B05A') + leaf(70, 150, '#4AA456'))}</g>
    {put(leaf(-7, 330, '#5CB85E'), { x: -164, y: 14 }) + put(leaf(187, 330, '#74CC6C'), { x: 164, y: 20 })}
  </>
);

/** Only the rim of a layer stays in sight, so what it is made of sticks out there. */
const layer = (colour: string, light: string, bits: string, rx = 128) =>
  solid(oval(0, 0, rx, 36), colour, strewn(46, rx, 34, light), 3) + bits;
const rim = (bit: string, scale: number, xs: number[], turn = 0) =>
  xs.map((x, i) => bold(bit, { x, y: Math.abs(x) > 100 ? 0 : 20, scale, turn: (x < 0 ? -turn : turn) + (i % 2) * 14 })).join('');
const piglet = animal('pig', { crop: 'head', face: 'laugh' });
const curl = limb('M0 0q-26 4 -28 -14t14 -12t-4 22t-26 -6', '#FFA8B8', 9);

export const layers = {
  '#544-g-f-mg': layer('#8A5238', '#C08A62', rim(shiitake, 0.85, [-140, -40, 136], 50)),
  '#544-g-f-ym': layer('#FFD34E', '#FFF0A0', put(corn, { x: -132, y: -8, turn: 100, scale: 0.8 })),
  '#544-g-f-zr': put(curl, { x: -124 }) + layer('#FFA8B8', '#FFC4CC', bold(piglet, { x: 156, y: -14, scale: 0.6, turn: 14 })),
  '#544-g-f-hds': layer(
    '#2F7A4A',
    '#5CB060',
    bold(ribbon(-150, -6, 200, '#3E9450') + ribbon(-120, 20, 186, '#2F7A4A') + ribbon(146, 4, 160, '#3E9450'), 0.8),
  ),
  '#544-g-f-ht': bold(ham, { x: -128, y: -10, turn: -70, scale: 0.8 }) + layer('#F2808A', '#FFE4D8', '', 120),
  '#544-g-f-dh': layer('#FFFBEE', '#FFFFFF', rim(yolk, 1, [34])),
  '#544-g-f-x': layer('#FF8A5C', '#FFD0B0', rim(prawn, 0.75, [-70, 140]), 122),
  '#544-g-f-ld': layer('#5CA83E', '#A8E070', rim(bean('#7CC84E'), 0.9, [-128, -14, 76])),
  '#544-g-f-hd': layer('#8A1E34', '#D8485E', rim(bean('#B42C44'), 0.9, [-84, 20, 124]), 122),
  '#544-g-f-bl': layer('#E0A850', '#F6D488', rim(chestnut, 0.8, [-130, -36, 84], 20)),
  '#544-g-f-nm': layer('#FFFFFF', '#E0D8C8', '', 136),
  '#544-g-f-xie': layer('#F2603C', '#FF9C70', bold(crossCrab, { x: -136, y: -10, scale: 0.8, turn: -24 }), 118),
  '#544-g-f-lr': layer('#C4303E', '#FFD8C8', rim(sausage, 1, [-50, 138], 70), 120),
  '#544-g-f-hs': layer('#E8C08A', '#C8945A', rim(peanut, 0.85, [-118, 10, 92], 30), 116),
};
export const aroma = times(3, (i) => stroke(`M${(i - 1) * 92} 0q14 -12 0 -24t0 -24`, 7, '#FFFFFFB0'));

// ---------------------------------------------------------------- tied up; it stands on y 0

const veins = (d: (i: number) => string) => times(9, (i) => stroke(d(i), 3, '#A4DC80'));
const thread = (d: string) => limb(d, '#F2454F', 13);
export const zongzi = (
  <>
    {put(solid(touch(70, 0, 190, 60), '#56B05A', stroke('M0 0H160', 3, '#B4E48A')), { x: 140, y: -250, turn: -44 })}
    {solid(
      'M-44 -424Q0 -470 44 -424Q190 -270 252 -70Q266 0 190 6Q0 26 -190 6Q-266 0 -252 -70Q-190 -270 -44 -424Z',
      '#6CC468',
      veins((i) => `M${-40 + i * 10} -450Q${-200 + i * 50} -250 ${-260 + i * 65} 10`),
      16,
    )}
    {solid(
      'M-196 -212Q20 -170 236 -4Q0 32 -190 6Q-266 0 -252 -70Q-232 -140 -196 -212Z',
      '#3E9450',
      veins((i) => `M-260 ${-200 + i * 26}Q0 ${-150 + i * 22} 230 ${i * 8}`),
      10,
    )}
    {solid(
      'M196 -212Q0 -170 -130 12Q40 24 190 6Q266 0 252 -70Q232 -140 196 -212Z',
      '#52AC58',
      veins((i) => `M260 ${-200 + i * 26}Q40 ${-150 + i * 22} ${-130 + i * 20} 24`),
      12,
    )}
    {thread('M-216 -176Q0 -96 216 -176M-228 -146Q0 -70 228 -146M-96 -362Q-20 -190 10 14')}
    {put(both(thread('M0 0C40 -70 104 -40 78 -6Q50 16 0 0Q36 30 46 76')) + shape(oval(0, 0, 18, 16), '#F2454F'), { x: -10, y: -122 })}
  </>
);
const flap = (turn: number) => put(shape('M-16 -40Q-14 -62 4 -72Q6 -54 18 -40Z', '#9CDC78', 4), { turn });
/** The leaves curl back, and the rice wells out. */
const tear =
  [-100, -40, 30, 95, 160, 215].map(flap).join('') + solid(puff(0, 0, 52, 42, 11), '#FFFBEE', strewn(40, 52, 42, '#DCD0B4', 5), 4);
/** It is too full to keep everything in. */
export const bursting = (
  <>
    {put(corn, { x: -168, y: -310, turn: 130 }) + bold(tear, { x: -128, y: -274, scale: 0.6 })}
    {put(sausage, { x: 250, y: -122, turn: 56 }) + bold(tear, { x: 216, y: -104, scale: 0.5 })}
    {bold(tear, { x: 44, y: -246, scale: 1.4 }) + put(tear, { x: 136, y: -52 }) + put(gladCrab, { x: 136, y: -50, turn: 8 })}
    {bold(tear, { x: -110, y: -48, scale: 0.85 }) + put(prawn, { x: -112, y: -54, turn: -20, scale: 0.8 })}
  </>
);
