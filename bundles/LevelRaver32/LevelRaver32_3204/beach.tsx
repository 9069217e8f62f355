/** The beach at noon, what lies about on it, and who lives in its water. */
import { both, box, clear, dot, fill, inked, inside, limb, puff, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { band, brushwork, curve, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud, hill, sky, water } from 'art/places/nature';
import { tree } from 'art/places/plants';
import { shore, starfish } from 'art/places/sights';
import { red, yellow } from './lifeguards';

const floats = Array.from({ length: 16 }, (_, i): [number, number] => [-190 + i * 76, 404 + 12 * Math.sin(i * 0.9)]);
const buoys = stroke(curve(floats), 3, '#E8FFFA') + times(16, (i) => dot(...floats[i], 9, i % 2 ? '#FFFFFF' : '#FF7A5C'));
export const beach = painted('day', 'outdoors', () => (
  <>
    {sky({ horizon: 236, clouds: 0 })}
    {cloud(400, 196, 240, { seed: 5 })}
    {cloud(800, 90, 340, { seed: 2 })}
    {hill(242, 44, '#3FB59A', { far: 0.35, seed: 4, step: 200, foot: 6 })}
    {water(238, 734, '#12BFD0', { path: false })}
    {band(560, 420, wash([clear('#8CF5DC', 0), '#8CF5DC']))}
    {brushwork(-170, 560, 1090, 320, ['#FFFFFF'], { strength: 0.3, thick: 7 })}
    {buoys}
    {shore(900, '#FFE6AE')}
    {tree(-230, 1010, 620, { kind: 'palm', colour: '#3FAE58' })}
    {tree(900, 1010, 480, { kind: 'palm', colour: '#3FAE58' })}
    {halo(380, 1120, 420, '#FFFBE0', 0.5, 110)}
    {slab(430, 1226, 330, 84, '#5CC8E8', { round: 12 })}
    {times(5, (i) => fill(box(452 + i * 62, 1226, 26, 84, 0), '#FFFFFF', 0.8))}
    {starfish(350, 1290, 24)}
    {starfish(40, 1430, 30)}
    {vignette(0.16)}
  </>
));

// ---------------------------------------------------------------- weather

export const rainCloud = (
  <>
    {stroke(
      times(7, (i) => `M${-78 + i * 26} ${62 + (i % 3) * 16}l-6 26m-5 22l-5 22`),
      6,
      '#2C62C8',
    )}
    {shape('M6 40L-16 92H4L-6 132L38 76H16L32 40Z', yellow, 5)}
    {solid(puff(0, 0, 92, 46, 9), '#6C6C98')}
    {both(dot(26, -2, 7) + stroke('M12 -12L40 -24', 6))}
    {stroke('M-14 24Q0 12 14 24', 6)}
  </>
);
export const rainbow =
  ['#FF6B6B', '#FFD34E', '#6FDB7A', '#6C8CFF']
    .map((colour, i) => stroke(`M${-80 + i * 12} 30a1 1 0 0 1 ${160 - i * 24} 0`, 13, colour))
    .join('') + both(shape(puff(62, 34, 30, 15, 7), '#FFFFFF', 4));

// ---------------------------------------------------------------- on the sand

const sand = '#EDB868';
const tower = (x: number, top: number) =>
  solid(
    `M${x - 32} 0L${x - 26} ${top}h13v12h13v-12h13v12h0v-12h13L${x + 32} 0Z`,
    sand,
    stroke(`M${x - 30} ${top + 30}h60`, 4, '#C98E44'),
    7,
  );
export const sandcastle =
  shadow(116) +
  solid(box(-60, -56, 120, 56, 4), sand) +
  tower(-72, -84) +
  tower(72, -84) +
  shape('M-18 0V-22a1 1 0 0 1 36 0V0Z', '#9A6240', 5);

const claw = shape('M0 12C-26 4 -24 -26 -6 -32L0 -10L10 -32C28 -22 24 6 0 12Z', red, 5);
const crab = (face: string) => (
  <>
    {both(limb('M26 -14Q48 -16 50 2M22 -8Q34 -6 36 4', red, 9) + limb('M32 -30Q56 -34 58 -58', red, 11) + put(claw, { x: 58, y: -64 }))}
    {both(limb('M13 -40V-56', red, 9))}
    {solid('M0 -48C50 -48 54 -4 0 -4S-50 -48 0 -48Z', red, '', 6)}
    {both(<circle cx={14} cy={-62} r={12} {...inked('#FFFFFF', 4)} /> + dot(13, -61, 5))}
    {face}
  </>
);
export const proudCrab = crab(stroke('M-14 -30Q0 -14 14 -30', 5));
export const crossCrab = crab(stroke('M-12 -20Q0 -32 12 -20', 5) + both(stroke('M3 -68L26 -80', 6)));

const pink = '#FF8FB8';
export const vanityCase =
  shadow(84) +
  solid(box(-72, -66, 144, 66, 12), pink, stroke('M-80 -12H80', 6, '#E0608E')) +
  shape('M-26 -32Q-12 -50 0 -41Q12 -50 26 -32Q0 -8 -26 -32Z', '#E0305A', 4) +
  stroke('M-24 -32H24', 3);
/** A brush and a lipstick keep it from closing. */
export const shutLid = (
  <>
    {limb('M30 -68L84 -78', '#8C6BE0', 11)}
    {shape('M82 -86Q108 -108 114 -84Q116 -60 84 -70Z', '#FFD9E4', 4)}
    {shape('M-70 -76L-98 -80L-92 -64H-70Z', '#E0305A', 4)}
    {limb('M-26 -104C-26 -132 26 -132 26 -104', yellow, 11)}
    {solid('M-76 -68V-88Q-76 -106 -56 -106H56Q76 -106 76 -90V-76Z', pink)}
    {shape(box(-11, -82, 22, 22, 5), yellow, 4)}
  </>
);
export const openLid =
  solid(box(-72, -150, 144, 88, 14), pink) +
  shape(box(-58, -138, 116, 66, 10), '#9C2C58', 4) +
  stroke('M-52 -80L-18 -130L18 -80L52 -130M-52 -130L-18 -80L18 -130L52 -80', 3, '#C84C7C');
export const powder = (
  <>
    <circle cy={-22} r={36} {...inked(yellow)} />
    <circle cy={-22} r={25} {...inked('#E6F8FF', 3)} />
    {stroke('M-12 -20L4 -38', 5, '#FFFFFF')}
    <ellipse cy={22} rx={46} ry={24} {...inked(yellow)} />
    <ellipse cy={18} rx={33} ry={14} {...inked('#E0A070', 3)} />
    {shape(puff(34, 26, 17, 13, 7), '#FFE9F0', 4)}
  </>
);

// ---------------------------------------------------------------- the shark

const grey = '#6F8FC4';
export const fin =
  solid('M-44 0C-30 -44 0 -78 44 -88C26 -56 28 -26 44 0Z', grey) +
  shape('M-70 4Q-56 -14 -40 -2Q-20 -16 0 -2Q20 -16 40 -2Q58 -14 72 4Q0 20 -70 4Z', '#FFFFFF', 4);

const grin = 'M-176 -446Q0 -396 176 -446C160 -336 80 -306 0 -306S-160 -336 -176 -446Z';
const teeth = (y: (x: number) => number, tip: number) =>
  times(9, (i) => {
    const x = -160 + i * 40;
    return shape(`M${x - 21} ${y(x - 21)}L${x} ${y(x) + tip}L${x + 21} ${y(x + 21)}Z`, '#FFFFFF', 4);
  });
/** It stands in the water, at 0, 0. */
export const shark = (
  <>
    {solid(
      'M-250 0C-280 -300 -220 -560 0 -630C220 -560 280 -300 250 0Z',
      grey,
      fill('M-200 10C-230 -200 -230 -400 -190 -466Q0 -490 190 -466C230 -400 230 -200 200 10Z', '#F2F6FF') +
        stroke('M-110 -566Q-76 -594 -40 -604', 10, '#B4CCF0'),
      16,
    )}
    {both(<ellipse cx={84} cy={-512} rx={30} ry={34} {...inked('#FFFFFF')} /> + dot(80, -508, 16) + dot(74, -515, 6, '#FFFFFF'))}
    {both(stroke('M14 -478l10 -6', 6) + <ellipse cx={160} cy={-474} rx={26} ry={14} fill="#FF8FB1" />)}
    {fill(grin, '#8A2440')}
    {inside(
      grin,
      fill('M-80 -300C-70 -372 70 -372 80 -300Z', '#FF7A90'),
      teeth((x) => -300 - (x / 176) ** 4 * 110, -36),
      teeth((x) => -423 - (x / 176) ** 2 * 25, 38),
    )}
    {stroke(grin, 7)}
    {both(stroke('M164 -458Q182 -456 190 -440', 6))}
    {shape(puff(0, 0, 300, 34, 20), '#FFFFFF', 5)}
  </>
);
/** It can't swim very well. From its shoulder. */
export const wavingFin =
  solid('M-20 60C60 40 120 -60 110 -190C50 -150 0 -90 -30 -40Z', grey) +
  put(solid(box(-62, -30, 124, 60, 26), '#FF9F3F', stroke('M-20 -30V30M20 -30V30', 5, '#D9701E')), { x: 42, y: -40, turn: 32 });

/** The finished poster, over the whole stage from its upper left corner. */
export const poster = (
  <>
    <path d={`M-175 -200H925V1534H-175Z${box(18, 214, 714, 976, 26)}`} fill-rule="evenodd" fill={red} />
    {stroke(box(18, 214, 714, 976, 26), 10, '#FFFFFF')}
    {band(1222, 76, yellow)}
    {thing('lifebelt', { x: 170, y: 1260, size: 84 })}
    {thing('lifebelt', { x: 580, y: 1260, size: 84 })}
    <circle cx={375} cy={1222} r={92} {...inked('#FFFFFF')} />
    {put(fin, { x: 375, y: 1254, scale: 0.9 })}
    {stroke('M375 1144a78 78 0 1 0 .1 0M320 1167L430 1277', 15, red)}
  </>
);
