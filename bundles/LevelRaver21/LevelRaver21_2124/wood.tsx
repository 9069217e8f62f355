/** A birch wood in winter, at sunset and by moonlight, and the road through it. Strips end as they begin. */
import { around, clear, dot, fill, put, shape, solid, stroke, wash } from 'art';
import { band, brushwork, dice, discs, halo, oval, times } from 'art/places/brush';
import { painted, wrap } from 'art/places/light';

/**
 * Whatever crosses the strip must close on this width: the hills start and end at 590 and 640, and
 * the ruts in the snow take four pieces of 275. Another width needs new paths.
 */
export const stripWidth = 1100;
const verge = 720;
const strip = (draw: () => string) => painted('day', 'outdoors', draw, { scroll: stripWidth });
/** A little beyond both ends, or the joint would show. */
const across = (y: number, tall: number, colour: string) => fill(`M-10 ${y}h${stripWidth + 20}v${tall}H-10Z`, colour);

export const sunset = painted('day', 'outdoors', () => (
  <>
    {band(-200, 960, wash(['#E8608C', '#FF8E7C', '#FFBC74', '#FFEAA4']))}
    {halo(630, 430, 330, '#FFF6C4', 0.8)}
    {halo(200, 290, 260, '#FFE0C8', 0.6, 26) + halo(520, 200, 300, '#FFD0C8', 0.6, 22)}
  </>
));
export const night = painted('day', 'outdoors', () => {
  const roll = dice(4);
  return (
    <>
      {band(-200, 1300, wash(['#140E48', '#30248C', '#7450C4', '#A070D8']))}
      {halo(630, 430, 320, '#D8D0FF', 0.6)}
      {times(70, () => dot(roll(-175, 925), roll(-200, 560), roll(2, 4.5), '#FFF6D2'))}
    </>
  );
});
export const moonlight = painted('day', 'outdoors', () =>
  band(verge - 16, 840, wash([clear('#5040C0', 0.4), clear('#30248C', 0.16), clear('#30248C', 0.44)])),
);

export const sun =
  around(12, shape('M-12 -66L0 -94L12 -66Z', '#FFD03C', 4)) +
  solid(oval(0, 0, 64), '#FF6840') +
  stroke('M-36 -10q10 10 22 0M14 -10q10 10 22 0') +
  shape('M-10 24a10 13 0 1 0 20 0a10 13 0 1 0 -20 0Z', '#7C2030', 4);
const craters = [
  [-34, -28, 20],
  [36, 10, 14],
  [-6, 48, 17],
  [26, -52, 9],
];
/**
 * Scale goes into each number here: at 0.5 the radius is 46 and the first crater sits at -17, -14
 * with radius 10.
 */
export const moon = (scale: number) =>
  solid(
    oval(0, 0, 92 * scale),
    '#FFF4C0',
    craters.map(([x, y, radius]) => dot(x * scale, y * scale, radius * scale, '#EADCA0')).join(''),
    12 * scale,
  );

const birch = (x: number, i: number, bark: string, marks: string, crown: string) => {
  // The tops vary by rule and not by dice: for i from 0 to 6 they are 400, 453, 416, 469, 432, 485
  // and 448.
  const top = 400 + ((i * 53) % 90);
  // The crown comes first so that branches and trunk lie over it. The trunk ends at 730, ten past
  // the verge, so no gap opens above the road.
  return put(
    <>
      {fill(
        discs([
          [0, top, 50],
          [-36, top + 44, 42],
          [38, top + 52, 44],
          [0, top + 84, 40],
        ]),
        crown,
        0.6,
      )}
      {stroke(`M0 ${top + 130}l-34 -70M0 ${top + 110}l34 -56`, 5, bark)}
      {fill(`M-11 730L-4 ${top}H4L11 730Z`, bark)}
      {times(5, (k) => stroke(`M${k % 2 ? -8 : 1} ${700 - k * 36}h7`, 5, marks))}
    </>,
    { x },
  );
};
/**
 * Seven birches 157 apart, each with a shift below 60, stand at 0, 198, 336, 474, 672, 810 and
 * 948. The crown at 0 reaches back to -78, over the joint, which is why the birches go through
 * wrap.
 */
const hills = (far: string, near: string, bark: string, marks: string, crown: string) =>
  strip(() => (
    <>
      {fill('M-10 590H0C140 590 160 490 300 490S480 600 600 600S740 520 860 520S1000 590 1100 590H1110V740H-10Z', far)}
      {fill('M-10 640H0C150 640 200 680 360 680S560 610 720 610S940 640 1100 640H1110V740H-10Z', near)}
      {wrap(times(7, (i) => birch(i * 157 + ((i * 41) % 60), i, bark, marks, crown)))}
    </>
  ));
export const dayHills = hills('#E8849C', '#C86C9C', '#FFF8F0', '#6C4060', '#FFF0EC');
export const nightHills = hills('#44349C', '#2C2474', '#C8C8F8', '#2C2060', '#9C94EC');

/**
 * The white cap stops short of the shaded drift on the right, which leaves a rim of shade. With
 * wide 60 the base runs 60 each way, the cap ends at 30, and the shaded curve rises 21, half its
 * control height of 42.
 */
const drift = (x: number, y: number, wide: number) =>
  fill(`M${x - wide} ${y}Q${x - wide * 0.2} ${y - wide * 0.7} ${x + wide} ${y}Z`, '#D8A0C0') +
  fill(`M${x - wide} ${y}Q${x - wide * 0.3} ${y - wide * 0.62} ${x + wide * 0.5} ${y - 4}Z`, '#FFFAF4');
const stone = (x: number, y: number) =>
  put(fill('M-40 0L-28 -30L8 -42L36 -20L42 0Z', '#94749C') + fill('M-32 -22L-28 -32L8 -44L34 -24Q0 -14 -32 -22Z', '#FFFFFF'), { x, y });
/**
 * Each rut is four half waves of 275, turned over in turn by t; an even number brings it back at
 * 1100 with the height and slope it had at 0. Drifts grow from 60 to 120 as they come nearer, and
 * the one at 1080 crosses the joint.
 */
export const snowRoad = strip(() => (
  <>
    {across(verge, 820, wash(['#FFEEDC', '#FCD8D4', '#E8B4D0']))}
    {brushwork(0, verge, stripWidth, 700, ['#FFFFFF', '#C888B8'], { strength: 0.3 })}
    {[960, 1050].map((y) => stroke(`M0 ${y}q137.5 -50 275 0t275 0t275 0t275 0`, 20, '#D8A0C0'))}
    {wrap(
      times(11, (i) => drift((i * 410) % stripWidth, 790 + i * 62, 60 + i * 6)),
      stone(200, 1010),
      stone(640, 1100),
      stone(900, 990),
    )}
  </>
));
export const iceRoad = strip(() => (
  <>
    {across(verge, 820, wash(['#A8F4F0', '#44D4E0', '#2C9CD8']))}
    {brushwork(0, verge, stripWidth, 700, ['#FFFFFF'], { strength: 0.4, length: 360, thick: 8, count: 26 })}
    {across(verge - 4, 26, '#FFFFFF') + across(924, 10, '#FFFFFF') + across(1180, 14, '#FFFFFF')}
    {wrap(times(4, (i) => fill(`M${i * 275} 990h70l70 64l-70 64h-70l70 -64Z`, '#FFF07C', 0.85)))}
  </>
));
export const streaks = times(9, (i) => stroke(`M${((i * 263) % 760) - 40} ${350 + i * 104}h${130 + (i % 3) * 50}`, 6, '#FFFFFFB0'));
