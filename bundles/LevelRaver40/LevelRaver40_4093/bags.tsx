/** What a bin bag makes of things. They stand on 0, 0 unless they hang. */
import { animal, both, box, colours, dot, fill, limb, puppet, put, shadow, shape, solid, stroke, thing } from 'art';

export const plastic = '#4A5470';
const carton = '#C9A06C';
export const sheen = (d: string) => stroke(d, 6, '#9AA8C9');
export const tape = (x: number, y: number, turn = 0) => put(shape('M-22 -8H22V8H-22Z', '#F2D98A', 3), { x, y, turn });

/** Full and tied up; `wide` is half its width. */
export function sack(wide: number, tall: number, colour = plastic) {
  const neck = -tall * 0.84;
  return (
    <>
      {shape(`M-8 ${neck}L${-wide * 0.4} ${-tall}L0 ${-tall * 0.95}L${wide * 0.4} ${-tall * 1.02}L8 ${neck}Z`, colour, 5)}
      {solid(
        `M-10 ${neck}C${-wide} ${-tall * 0.74} ${-wide * 1.3} 0 ${-wide * 0.7} 0H${wide * 0.7}C${wide * 1.3} 0 ${wide} ${-tall * 0.74} 10 ${neck}Z`,
        colour,
        sheen(`M${-wide * 0.5} ${-tall * 0.5}Q${-wide * 0.74} ${-tall * 0.3} ${-wide * 0.66} ${-tall * 0.14}`),
      )}
      {limb(`M-12 ${neck}H12`, colours.yellow, 10)}
    </>
  );
}

/** An empty one, around its middle. */
export const flat = (
  <>
    {both(limb('M40 -50C60 -84 92 -62 54 -42', colours.yellow, 9))}
    {shape('M-52 -48C-70 -10 -82 30 -64 52Q-30 62 0 54Q34 62 64 52C82 30 70 -10 52 -48Z', '#5E6A8C', 4)}
    {shape('M-52 -48Q-30 -66 0 -58Q30 -66 52 -48Q30 -28 0 -34Q-30 -28 -52 -48Z', '#2A3048', 4)}
    {sheen('M-50 -12Q-62 14 -56 34') + stroke('M-26 -30l-4 16M2 -32v14M28 -30l5 16', 3, '#2A3048')}
    {stroke('M-13 8h26l-3 30h-20ZM-19 2h38M-4 16v14M4 16v14', 4, '#FFFFFF')}
  </>
);

export const table =
  shadow(110) +
  solid(box(-86, -96, 172, 96, 3), carton, stroke('M-60 -26h40M40 -20v-26m-10 10l10 -10l10 10', 4, '#8A6A3C')) +
  solid('M-96 -104H96L102 -58L66 -70L40 -48L0 -68L-40 -50L-70 -68L-102 -54Z', plastic, sheen('M-70 -88H-10'));
export const bun =
  shape('M-44 -114H44L30 -102H-30Z', '#E9EEF8', 4) +
  solid('M-28 -114C-34 -160 34 -160 28 -114Z', '#F2E6D0', dot(10, -130, 5, '#8FA86A'), 4);
export const sofa =
  shadow(140) +
  put(sack(54, 130), { x: -50, y: -30 }) +
  put(sack(54, 140, '#4F7A6A'), { x: 46, y: -30 }) +
  put(sack(38, 100, '#4F7A6A'), { x: -98 }) +
  put(sack(38, 104), { x: 98 }) +
  put(sack(62, 70, '#6A5A8A'), {});
export const television = (
  <>
    {shadow(80)}
    {solid(box(-50, -60, 100, 60, 3), carton)}
    {stroke('M0 -176L-26 -214M0 -176L32 -208', 5)}
    {solid('M-78 -172Q0 -186 78 -172L82 -58Q0 -50 -82 -58Z', plastic)}
    {stroke(`${box(-58, -156, 116, 80, 10)}M-16 -130v6M16 -130v6M-22 -106Q0 -88 22 -106`, 5, '#FFFFFF') +
      tape(-70, -168, -40) +
      tape(70, -62, -40)}
  </>
);
export const picture = stroke('M0 -112V-84', 4) + dot(0, -114, 6) + sack(46, 92);
export const lamp =
  stroke('M0 -440V30', 5) + put(sack(46, 100), { y: 112 }) + stroke('M0 112V126', 5) + thing('bulb', { size: 50, y: 146, turn: 180 });
export const door =
  solid('M-80 -356H80L86 -180L80 0L40 -14L0 2L-44 -14L-82 0L-86 -200Z', plastic, sheen('M-54 -320Q-66 -200 -52 -90M40 -280l10 90')) +
  tape(-66, -340, -40) +
  tape(66, -340, 40) +
  tape(10, -170, 45) +
  tape(10, -170, -45);
export const privy = puppet({
  parts: {
    sack: { art: sack(54, 150, '#4F7A6A') },
    flies: {
      art: animal('fly', { x: -34, y: -170, scale: 0.3 }) + animal('fly', { x: 36, y: -200, scale: 0.26, flip: true }),
      joint: [0, -190],
    },
  },
  animations: { animation: { duration: 0.8, parts: { flies: { turn: [-24, 24, -24], y: [0, -14, 0] } } } },
});
export const rubble = [
  [-150, 4, 10],
  [-60, 30, -20],
  [20, 0, 30],
  [96, 36, 6],
  [150, -6, -30],
  [-110, 44, 40],
]
  .map(([x, y, turn]) => put(solid(box(-32, -15, 64, 30, 3), '#C9705A', fill('M-20 -6h12v5h-12Z', '#8A4438'), 4), { x, y, turn }))
  .join('');
