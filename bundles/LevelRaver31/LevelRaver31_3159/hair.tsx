/** Ten things that pass for hair: as they are found, and as they are worn. What is worn lies around the middle of her head. */
import { bold, both, box, dot, fill, inked, limb, puff, put, shape, solid, stroke, thing } from 'art';

export const auburn = '#8E3F2A';
const [noodle, fluff, purple, weed, cotton, leaf, red] = ['#FFD95E', '#F7B3C8', '#8A45B8', '#1FA58A', '#F4EEDF', '#9AD24E', '#EE3A40'];

/** A path that winds downwards. */
const wavy = (x: number, y: number, bends: number, step = 30, sway = 14, drift = 0) =>
  `M${x} ${y}q${sway + drift / 2} ${step / 2} ${drift} ${step}${`t${drift} ${step}`.repeat(bends - 1)}`;

// ---------------------------------------------------------------- as they are found

export const tuft = solid(
  'M-8 -36Q-34 -26 -44 4Q-34 0 -28 -4Q-36 18 -28 34Q-20 24 -14 18Q-14 36 0 46Q6 32 8 20Q18 34 34 34Q26 20 26 6Q36 12 46 8Q34 -26 8 -36Z',
  auburn,
  stroke('M-6 -22Q-18 -8 -18 6M6 -22Q16 -8 14 6M0 -14V18', 4, '#C4683E'),
  5,
);

export const wool = (rx: number, ry: number, colour = fluff) =>
  solid(puff(0, 0, rx, ry, 9), colour, stroke('M-22 -6q4 -14 16 -8M6 -12q14 -2 14 10M-10 12q8 10 18 0', 4, '#FFFFFF99'), 6);

const snail = thing('snail', { size: 46 });
export const bowl = solid('M-66 -12H66Q62 34 26 44V54H-26V44Q-62 34 -66 -12Z', red, stroke('M-60 8H60', 7, '#FFF3DC'));
export const noodles = (
  <>
    {limb('M6 -66L70 -92M6 -78L66 -106', '#E0A46C', 10)}
    {solid(puff(0, -14, 54, 20, 9), noodle, stroke('M-40 -18q10 -14 20 0t20 0t20 0t20 0', 4, '#D9A02F'))}
    {[6, 18, 30].map((x) => limb(wavy(x, -80 - x / 3, 3, 22, 6), noodle, 13))}
    {put(snail, { x: -32, y: -48 })}
    {bowl}
  </>
);

export const aubergine = (
  <>
    {solid('M-34 -18C-8 -14 6 -30 30 -30C66 -30 68 26 24 28C-6 30 -36 18 -44 2Z', purple, stroke('M14 -16Q30 -22 42 -14', 6, '#D5A8F2'))}
    {limb('M-46 -10L-60 -20', '#4DA84C', 9)}
    {shape('M-46 -20Q-32 -26 -18 -22L-28 -12L-16 -2L-32 0L-30 14Q-54 4 -46 -20Z', '#5CC46B', 5)}
  </>
);

export const fish = (
  <>
    {solid('M34 0L72 -28Q62 0 72 28Z', '#6FB4E8')}
    {solid(
      'M-70 0Q-30 -50 44 -6V6Q-30 50 -70 0Z',
      '#A9DDF7',
      stroke('M-30 -22Q-20 0 -30 22M-10 -14l12 14l-12 14M8 -10l10 10l-10 10', 4, '#4F93CC'),
    )}
    <circle cx="-46" cy="-5" r="9" {...inked('#FFFFFF', 4)} />
    {dot(-46, -5, 3)}
    {shape('M-34 22l6 20l7 -19l7 14l6 -16l7 16l6 -21', '#F2FCFF', 4)}
  </>
);

const frond = (d: string) => limb(d, weed, 17) + stroke(d, 3, '#8CE8C8');
export const waterweed = [wavy(-8, 46, 3, -28, -12, -8), wavy(8, 46, 3, -30, 12, 8), wavy(0, 46, 4, -29, 12)].map(frond).join('');

const strands = (wide: number, long: number, count: number, thick: number) =>
  Array.from({ length: count }, (_, i) => {
    const out = 1 - i / (count - 0.4);
    return both(limb(`M0 0C${wide * out} -22 ${wide * out} ${long * 0.3} ${wide * out + 3} ${long - (i % 2) * long * 0.1}`, cotton, thick));
  }).join('');
export const mopHead = put(strands(54, 108, 4, 15) + shape(box(-20, -20, 40, 22, 8), '#2FB8B0', 5), { y: -48 });

const rasher = 'M-20 -62Q-32 -30 -20 0T-20 62H20Q32 30 20 0T20 -62Z';
export const pork = solid(rasher, '#F0777C', [-9, 9].map((x) => stroke(`M${x} -64q-12 32 0 64t0 64`, 7, '#FFF0E4')).join(''), 4);

/** A twig that hangs from 0, 0 in an arc. */
function twig(wide: number, rise: number, long: number, leaves: number) {
  const at = (t: number) => [wide * (1 - (1 - t) ** 3), 3 * (1 - t) * t * -rise + t ** 3 * long];
  const points = Array.from({ length: leaves + 1 }, (_, i) => at(i / leaves));
  const blade = shape('M0 0Q-12 16 0 36Q12 16 0 0Z', leaf, 4);
  return (
    stroke(`M${points.map((point) => point.map(Math.round).join(' ')).join('L')}`, 6, '#5E7A2A') +
    points.map(([x, y], i) => (i ? put(blade, { x, y, turn: i % 2 ? 34 : -34 }) : '')).join('')
  );
}
export const willow = put(twig(92, 20, 130, 9) + twig(56, 10, 170, 10) + twig(18, 0, 120, 7), { x: -48, y: -96 });

export const envelope = solid(
  box(-32, -44, 64, 88, 7),
  red,
  stroke('M-32 -24Q0 2 32 -24', 4, '#FFD34E') + <circle cy="-8" r="11" {...inked('#FFD34E', 4)} />,
  5,
);

// ---------------------------------------------------------------- as they are worn

const curls = [-56, -28, 0, 28, 56].map((x) => stroke(`M${x} ${-112 + (x * x) / 170}q-10 -16 2 -22t6 10`, 5, auburn)).join('');
const bow = both(bold(envelope, { x: 34, turn: -100, scale: 0.72 })) + <circle r="14" {...inked('#FFD34E', 5)} />;

/** From back to front; the first three hang behind her. */
export const worn = {
  f5: both(put(twig(178, 60, 240, 15), { y: -130 })),
  f6: put(strands(150, 230, 8, 20), { y: -132 }),
  f8: both(frond(wavy(96, -40, 6, 36, 14, 5)) + frond(wavy(76, 0, 5, 38, -14, 4))),
  f1: curls + solid('M-88 -56C-84 -132 84 -132 88 -56L72 -76L60 -68L44 -88L24 -78L6 -92L-16 -78L-36 -90L-56 -70L-70 -78Z', auburn),
  f9: put(fish, { x: 96, y: -168, turn: -48, scale: 1.05 }),
  f3: both(put(wool(42, 38), { x: 88, y: -106 })),
  f7: both(put(pork, { x: 102, y: -6, turn: -5, scale: 0.92 })),
  f2:
    [-72, 72, -50, 50, -30, 30, -10, 10].map((x) => limb(wavy(x * 0.7, -122, 3, 15 + Math.abs(x) / 20, 5, x / 8), noodle, 17)).join('') +
    put(snail, { x: 58, y: -104, scale: 0.9 }),
  f4: put(aubergine, { x: -2, y: -148, turn: 14, scale: 1.25, flip: true }),
  f10: put(bow, { x: -76, y: -184, turn: -24 }),
};
export const hangsBehind = ['f5', 'f6', 'f8'];

const hues = [leaf, cotton, weed, fluff, noodle, purple, '#F0777C', '#A9DDF7'];
/** In the dryer's storm. */
export const whirl = Array.from({ length: 16 }, (_, i) =>
  put(limb(wavy(0, -96, 3, -36 - (i % 3) * 5, 16), hues[i % hues.length], 30), { turn: 96 - i * 14 }),
).join('');

// ---------------------------------------------------------------- blow-dried

const curl = (x: number, y: number, r: number, colour: string) =>
  put(
    <>
      {solid(`M${-r} 0a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`, colour)}
      {stroke(
        `M${-r * 0.6} ${r * 0.2}a${r * 0.6} ${r * 0.6} 0 1 1 ${r * 0.9} ${r * 0.35}a${r * 0.3} ${r * 0.3} 0 1 1 0 ${-r * 0.55}`,
        5,
        '#FFFFFFAA',
      )}
    </>,
    { x, y },
  );

/** Each thing has become a pair of locks. */
export const mane = (
  <>
    {both(put(twig(196, 70, 250, 15), { y: -150 }))}
    {fill('M-120 -120H120V170H-120Z', '#14705F')}
    {both(curl(112, 172, 40, leaf) + curl(134, 116, 46, weed) + curl(140, 48, 48, '#A9DDF7') + curl(138, -24, 50, cotton))}
    {both(curl(116, -96, 52, '#F0777C') + curl(62, -150, 52, fluff))}
    {put(fish, { x: 84, y: -206, turn: -38 })}
    {curl(0, -182, 54, purple)}
  </>
);
export const fringe = (
  <>
    {solid('M26 -132C80 -128 112 -80 100 -14C84 -56 50 -70 26 -104Z', noodle, stroke('M44 -114Q84 -90 94 -50', 4, '#D9A02F'))}
    {solid(
      'M34 -132C-50 -156 -120 -96 -102 -8C-84 -70 0 -58 34 -132Z',
      noodle,
      stroke('M10 -124Q-70 -120 -92 -50M0 -104Q-40 -96 -64 -78', 4, '#D9A02F'),
    )}
    {put(snail, { x: 74, y: -112, turn: 30 })}
    {put(bow, { x: -84, y: -132, turn: -32 })}
  </>
);
