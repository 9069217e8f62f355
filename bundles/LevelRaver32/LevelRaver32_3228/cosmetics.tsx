/** What lies on the strip, and the same things at work. */
import { around, bold, both, box, colours, dot, effect, fill, inked, limb, puff, puppet, put, shape, solid, stroke, thing } from 'art';
import { lens, scaredSpot } from './face';

const metal = '#D5DCEC';
const slanted = (art: string) => put(art, { turn: 40 });

export const shampoo = (pressed = 0) => (
  <>
    {put(limb('M0 -14V-36H-22', metal, 9), { y: pressed })}
    {solid(box(-24, -18, 48, 60, 13), colours.blue, dot(-5, 16, 11, '#FFFFFF') + dot(10, 4, 6, '#FFFFFF') + dot(11, 26, 4, '#FFFFFF'), 5)}
  </>
);
export const drop = shape('M0 0Q34 56 0 64Q-34 56 0 0Z', '#BDEBFF', 5);
export const headband =
  limb('M-30 34C-56 -44 56 -44 30 34', colours.yellow, 12) +
  put(both(shape('M0 0L20 -13V13Z', colours.yellow, 4)) + dot(0, 0, 5), { x: 18, y: -22, turn: 30 });
const cleanser =
  solid('M-26 -40H26L16 24H-16Z', colours.mint, dot(0, -10, 14, '#FFFFFF') + stroke('M-6 -7q6 7 12 0M-5 -15v1M5 -15v1M-26 -33H26', 3), 4) +
  shape(box(-15, 24, 30, 16, 4), '#FFFFFF', 5);
const needle = slanted(
  shape('M-4 14L0 52L4 14Z', metal, 4) + limb('M0 -24V16', metal, 11) + <ellipse cy="-39" rx="7" ry="11" {...inked('none', 5)} />,
);
const clamp = slanted(both(limb('M0 -44Q20 0 12 30Q10 42 4 46', metal, 8)));
const maskPot =
  <ellipse rx="34" ry="41" {...inked('#A6E3A0')} /> +
  both(<circle cx="14" cy="-8" r="10" {...inked('#E6F9C8', 4)} />) +
  stroke('M-11 18Q0 27 11 18', 4);
const lensCase = solid(box(-44, -12, 88, 36, 16), '#FFFFFF', '', 4) + both(put(lens, { x: 21, y: -2, scale: 0.52 }));
export const compact = (
  <>
    <circle cy="-14" r="28" {...inked(colours.pink, 5)} />
    {dot(0, -14, 19, '#DDF4FF') + stroke('M-9 -12L3 -24', 4, '#FFFFFF')}
    <ellipse cy="22" rx="38" ry="18" {...inked(colours.pink, 5)} />
    <ellipse cy="19" rx="26" ry="10" {...inked('#F6C9A0', 3)} />
  </>
);
export const powderPuff = shape(puff(0, 0, 56, 56, 12), '#FFF3E8') + shape(box(-54, -12, 108, 24, 6), colours.pink, 5);
export const pencil = slanted(
  shape('M-8 24L0 50L8 24Z', '#F6C9A0', 4) +
    dot(0, 44, 4) +
    solid(box(-8, -48, 16, 72, 3), '#7D4E33', fill('M-8 -34H8V-26H-8Z', colours.yellow), 3),
);
export const curler =
  both(stroke('M20 -24L-10 18', 5) + <circle cx="15" cy="29" r="11" {...inked('none', 6)} stroke="#E0508A" />) +
  limb('M-25 -30Q0 -46 25 -30M-23 -17Q0 -31 23 -17', metal, 7);
const palette = solid(
  box(-42, -28, 84, 58, 9),
  '#4A4563',
  ['#A85CE0', '#FF8FB1', '#FFD34E', '#6F8DF0', '#D9A0F5', '#6FD9C0']
    .map((colour, i) => dot(-25 + (i % 3) * 25, -11 + Math.floor(i / 3) * 24, 10, colour))
    .join(''),
  0,
);
export const brush = (colour: string, wide: number) =>
  slanted(
    limb('M0 -46V0', '#4A4563', 11) +
      solid(`M-7 8C${-wide} 30 ${-wide} 46 0 46S${wide} 30 7 8Z`, colour, '', 3) +
      shape(box(-8, -4, 16, 14, 3), colours.yellow, 4),
  );
export const lipstick =
  shape('M-11 -4V-28L11 -42V-4Z', '#E5294A', 5) +
  shape(box(-15, -6, 30, 16, 2), colours.yellow, 5) +
  solid(box(-18, 10, 36, 32, 4), '#4A4563', '', 3);
const rouge =
  <circle cx="-8" cy="8" r="31" {...inked('#FFFFFF', 5)} /> +
  put(around(6, dot(0, -13, 10, '#FF6F96')), { x: -8, y: 8 }) +
  bold(brush('#FFB8CC', 26), { x: 16, y: -8, scale: 0.7 });
export const dress = solid(
  'M-16 -42L0 -30L16 -42L20 -30L11 -12Q36 16 38 40Q0 48 -38 40Q-36 16 -11 -12L-20 -30Z',
  '#E5294A',
  stroke('M-6 -4L-14 42M6 -4L14 42', 3, '#A81838') + fill('M-14 -16H14V-8H-14Z', colours.yellow),
  4,
);

export const onTheStrip = [
  ['level3228.addedShampoo', shampoo()],
  ['ui.LevelRaver32_3228.text5', headband],
  ['ui.LevelRaver32_3228.text6', cleanser],
  ['level3228.sound11', needle],
  ['ui.LevelRaver32_3228.text8', clamp],
  ['ui.LevelRaver32_3228.text9', maskPot],
  ['ui.LevelRaver32_3228.text10', lensCase],
  ['level3228.sound20', compact],
  ['level3228.sound21', pencil],
  ['ui.LevelRaver32_3228.text13', curler],
  ['ui.LevelRaver32_3228.text14', palette],
  ['ui.LevelRaver32_3228.text15', lipstick],
  ['ui.LevelRaver32_3228.text16', rouge],
  ['ui.LevelRaver32_3228.text17', dress],
];

/** A slanted tool in its working size, with its tip at 0, 0. */
export const inHand = (tool: string) => bold(tool, { x: 66, y: -78, scale: 2.1 });

export const spatula = limb('M30 -30L110 -120', '#E0A46C', 22) + solid(puff(0, 0, 56, 44, 7), '#A6E3A0');
const suds = solid(puff(0, 0, 84, 66, 9), '#FFFFFF', dot(-24, -16, 12, '#CDEBFF') + dot(20, 16, 8, '#CDEBFF'));
export const washing = puppet({
  parts: {
    left: { art: suds, at: [-110, 100] },
    right: { art: suds, at: [110, 100] },
    brow: { art: suds, at: [0, -120] },
    bubbles: { art: thing('bubbles', { size: 120 }), at: [190, -40] },
  },
  animations: {
    animation: { duration: 0.4, parts: { left: { y: [-24, 24, -24] }, right: { y: [24, -24, 24] }, brow: { x: [-50, 50, -50] } } },
  },
});
export const pricking = puppet({
  parts: { bang: { art: { on: effect('impact', { scale: 0.36 }) }, shows: '' }, needle: { art: inHand(needle) } },
  animations: {
    animation: { duration: 0.5, times: 1, parts: { needle: { x: [40, 0, 20], y: [-48, 0, -24] } }, show: { bang: { 0: '', 0.25: 'on' } } },
  },
});
export const plucking = puppet({
  parts: { clamp: { art: inHand(clamp) }, spot: { art: scaredSpot, on: 'clamp' } },
  animations: {
    animation: {
      duration: 1.4,
      times: 1,
      parts: {
        clamp: { x: [0, 14, 2, 22, 120, 150], y: [0, -16, -2, -26, -130, -150] },
        spot: { tall: [1, 1.6, 1, 1.9, 1.6, 1.6], wide: [1, 0.8, 1, 0.8, 1.6, 1.6] },
      },
    },
  },
});
