/** The farmhouse parlour at noon, and what stands in it. Doors and furniture stand on their 0, 0. */
import {
  both,
  box,
  clear,
  dot,
  drawRig,
  effect,
  fill,
  inked,
  inside,
  limb,
  piece,
  puff,
  put,
  shadow,
  shape,
  solid,
  stroke,
  thing,
  wash,
} from 'art';
import { band, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';
import { gleam, knob } from 'art/things/materials';
import { ancestor } from './people';

const rings = times(88, (i) => {
  const [x, y] = [-150 + (i % 11) * 104 + (Math.floor(i / 11) % 2) * 52, -150 + Math.floor(i / 11) * 100];
  return <circle cx={x} cy={y} r={30} fill={clear('#F2602F', 0.35)} stroke={clear('#FFE9A0', 0.55)} stroke-width={13} />;
});
const farmland = (x: number, y: number, width: number, height: number) =>
  inside(
    box(x, y, width, height, 0),
    band(y, height, wash(['#4FB0F0', '#DFF6FF'])),
    fill(puff(x + 70, y + 46, 44, 14, 8), '#FFFFFF'),
    <ellipse cx={x + width * 0.8} cy={y + height} rx={300} ry={height * 0.52} fill="#9ED86A" />,
    <ellipse cx={x} cy={y + height} rx={300} ry={height * 0.34} fill="#6CC05A" />,
  );
export const parlour = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#FF9F45', horizon: 640, floor: 'tiles', floorColour: '#E8C890', skirting: '#C9642F' })}
    {rings}
    {[
      [520, 330, '#5FA83C'],
      [490, 304, '#B4DC52'],
      [400, 240, '#E2F08A'],
      [330, 194, '#B4DC52'],
    ].map(([rx, ry, colour]) => (
      <ellipse cx={375} cy={1150} rx={rx} ry={ry} fill={colour} />
    ))}
    {fill(box(14, 312, 148, 330, 0), '#BDEBF0')}
    {stroke(times(7, (i) => `M14 ${350 + i * 42}H162`) + times(3, (i) => `M${51 + i * 37} 312V606`), 3, '#FFFFFF')}
    {fill(box(14, 606, 148, 36, 0), '#7FB8C8')}
    {farmland(186, 312, 264, 290)}
    {farmland(606, 312, 136, 330)}
    {slab(168, 600, 300, 20, '#FFF3DC')}
    {stroke('M-175 190Q100 300 375 226Q650 300 925 190', 4, '#7A3A2A')}
    {[
      [40, 252],
      [140, 262],
      [240, 256],
      [510, 256],
      [610, 262],
      [710, 252],
    ].map(([x, y], i) => thing(i % 2 ? 'corn' : 'chilli', { x, y: y + 14, size: 52, turn: i % 2 ? 140 : 20 }))}
    {vignette(0.2)}
  </>
));

const frame = (half: number, tall: number) =>
  shape(`M${-half - 11} 0V${-tall - 11}H${half + 11}V0H${half}V${-tall}H${-half}V0Z`, '#FFF3DC', 5);
const strain = (x: number, y: number, flip = false) => put(stroke('M0 -26l12 -10M4 0h16M0 26l12 10', 5), { x, y, flip });

// ---------------------------------------------------------------- doors and window

export const toiletFrame = frame(74, 330);
export const toilet = piece('toilet', { scale: 0.5 });
/** It bulges, and his slippers show. */
export const toiletDoor = (
  <>
    {solid(
      'M-74 -330H74V-220Q96 -130 74 -40V-24H-74V-40Q-96 -130 -74 -220Z',
      '#6FD0C0',
      stroke('M-36 -330V-220Q-52 -130 -36 -20M36 -330V-220Q52 -130 36 -20', 4, '#3FA898'),
      10,
    )}
    <circle cy={-262} r={38} {...inked('#FFFFFF', 5)} />
    {thing('toiletPaper', { y: -262, size: 50 })}
    {knob(60, -150, 10)}
    {strain(-56, -130, true)}
  </>
);
export const doorFrame = frame(68, 330);
/** Somebody's striped belly keeps it from closing. */
export const frontDoor = (
  <>
    {fill(box(-68, -330, 136, 330, 0), '#3A2A4A')}
    {solid('M-30 -170C-90 -170 -90 -50 -30 -50Z', '#FFFFFF', stroke('M-90 -146H0M-90 -112H0M-90 -78H0', 15, '#33304E'), 4)}
    {[-58, -44].map((x) => <ellipse cx={x} cy={-226} rx={7} ry={10} fill="#FFFFFF" /> + dot(x + 2, -225, 4))}
    {solid(
      'M-34 -338L68 -330V0L-34 8Z',
      '#C9403C',
      shape(box(-14, -300, 62, 110, 6), '#A8302F', 4) + shape(box(-14, -140, 62, 110, 6), '#A8302F', 4),
      7,
    )}
    {knob(-18, -166, 10)}
  </>
);

export const windowFrame = frame(132, 290);
const behindGlass = (art: string) => <g opacity={0.3}>{art}</g>;
const shade = '#3F5F90';
export const frostedPanes = (
  <>
    {fill(box(-132, -290, 264, 290, 0), wash(['#E6F6FF', '#B4DDF2'], 'slant'))}
    {behindGlass(dot(-66, -80, 58, shade) + dot(-66, -176, 42, shade) + fill('M-122 -200H-96Q-66 -262 -36 -200H-10V-188H-122Z', shade))}
    {behindGlass(
      dot(66, -66, 58, shade) +
        dot(66, -140, 42, shade) +
        stroke('M44 -172q-16 -10 -10 -34M88 -172q16 -10 10 -34M28 -150h-14M104 -150h14', 13, shade),
    )}
    {gleam(-120, -270) + gleam(16, -270)}
    {both(
      <path d={box(6, -284, 120, 278, 0)} fill="none" stroke="#5FA83C" stroke-width={13} /> +
        stroke(box(0, -290, 132, 290, 0), 5) +
        knob(13, -140, 9),
    )}
  </>
);
export const windowBox = (
  <>
    {times(7, (i) => shape(puff(-108 + i * 36, -8, 15, 9, 6), '#5CC46B', 4))}
    {times(6, (i) => shape(puff(-90 + i * 36, -16, 7, 7, 5), i % 2 ? '#FFFFFF' : '#F2545B', 3))}
    {solid('M-136 -4H136L128 26H-128Z', '#A8683C', '', 5)}
  </>
);
export const openPanes = both(solid('M132 -290L150 -310V16L132 0Z', '#5FA83C', '', 3));

// ---------------------------------------------------------------- the painting

const silk = box(-54, -262, 108, 250, 0);
export const scroll = (
  <>
    {stroke('M-40 -284L0 -312L40 -284', 4)}
    {solid(box(-64, -282, 128, 282, 2), '#8A2F3A', '', 3)}
    {shape(silk, '#F6E6B8', 3)}
    {inside(silk, dot(24, -232, 15, '#F2806A'), fill('M-60 -12V-110L-26 -170L4 -110L30 -146L60 -96V-12Z', '#C9C49A'))}
    {limb('M-68 -282H68M-68 0H68', '#5A3A2A', 13)}
  </>
);
/** He no longer fits into it. */
export const portrait =
  scroll + inside(box(-62, -274, 124, 266, 0), put(drawRig(ancestor, 'animation2'), { y: -16 }), fill(silk, '#F6E6B8', 0.25));

// ---------------------------------------------------------------- sofa, table, television

const green = '#3F9A78';
export const sofa = (
  <>
    {shadow(166)}
    {both(limb('M120 -20L128 -4', '#7A4A30', 15))}
    {solid(box(-136, -176, 272, 130, 34), green, [-90, -30, 30, 90].map((x) => dot(x, -136, 5, '#2A7058')).join(''))}
    {fill(box(-110, -84, 220, 40, 8), '#24443E')}
  </>
);
export const sofaFront = solid(box(-140, -56, 280, 40, 10), green, '', 5) + both(solid(box(108, -112, 48, 96, 22), '#52B48E', '', 6));
/** It has a lump, with a spring onion sticking out. */
const tassel = (x: number, y: number, turn: number) => put(shape('M0 0L20 -9Q25 0 20 9Z', '#E8404F', 4), { x, y, turn });
const pillow = (
  <>
    {both(tassel(68, -36, -30) + tassel(68, 36, 30))}
    {solid(
      'M-72 -38Q-56 -32 -40 -38Q0 -50 40 -38Q56 -32 72 -38Q64 0 72 38Q56 32 40 36Q0 44 -40 36Q-56 32 -72 38Q-64 0 -72 -38Z',
      '#FFD34E',
      stroke('M-44 -50V50M44 -50V50M-80 -20H80M-80 20H80', 9, '#FF9F3F') + stroke('M-22 -13L22 13M22 -13L-22 13', 3, '#B8702F'),
      6,
    )}
    {shape(box(-8, -8, 16, 16, 8), '#E8404F', 3)}
  </>
);
/** Somebody has sunk in under it, with a spring onion. */
export const cushion = (
  <>
    {limb('M98 -110L108 -176M98 -110L126 -166', '#6FD45A', 12)}
    {limb('M92 -60L99 -116', '#FFFFFF', 15)}
    {shape(box(82, -96, 28, 24, 11), '#B9794E', 4)}
    {shape('M-44 -52Q-44 -104 18 -104T80 -52Z', '#24443E', 4)}
    {[6, 32].map((x) => <ellipse cx={x} cy={-68} rx={11} ry={10} fill="#FFFFFF" /> + dot(x, -67, 4.5))}
    {put(pillow, { x: 14, y: -122, turn: -6, scale: 0.94 })}
  </>
);
export const liftedCushion = put(pillow, { x: 122, y: -150, turn: 74, scale: 0.8 });

const bowl = (x: number, y: number, turn: number) =>
  put(solid('M-30 -20H30Q28 0 12 2H-12Q-28 0 -30 -20Z', '#FFFFFF', stroke('M-32 -11H32', 5, '#4C7BE8'), 3), { x, y, turn });
export const table = (
  <>
    {shadow(92)}
    {both(limb('M54 -70L68 -6', '#A8683C', 15))}
    {solid(
      'M-86 -100H86L92 -62Q0 -48 -92 -62Z',
      '#FFFFFF',
      stroke(`${times(6, (i) => `M${-75 + i * 30} -104V-50`)}M-96 -80H96`, 13, clear('#E8404F', 0.6)),
      4,
    )}
    {times(9, (i) => bowl(54 + Math.sin(i * 0.9) * 6, -102 - i * 16, Math.cos(i * 0.9) * 6))}
  </>
);

export const television = (
  <>
    {shadow(108)}
    {both(limb('M64 -30L84 -5', '#7A4A30', 14))}
    {solid(box(-106, -262, 212, 240, 22), '#A8683C')}
    {solid(box(-95, -249, 166, 214, 18), '#3A4660', gleam(-80, -230, 1.1), 4)}
    {stroke('M80 -120h16M80 -104h16M80 -88h16M80 -72h16', 4)}
    {knob(88, -214, 10, '#F2545B')}
    {knob(88, -178, 9)}
    {stroke('M-28 -164A28 28 0 1 0 4 -164M-12 -176V-144', 8, '#9FB4D8')}
  </>
);
export const studio = shape(box(-83, -107, 166, 214, 18), wash(['#7FE3FF', '#FFC4E6']), 6);

export const hoopStand =
  shadow(62) + limb('M0 -10V-190', '#C98A58', 16) + solid(box(-52, -20, 104, 20, 8), '#A8683C', '', 4) + knob(0, -194, 13, '#F2545B');

// ---------------------------------------------------------------- the party

export const mirrorBall = stroke('M0 -320V40', 5) + thing('mirrorBall', { y: 76, size: 96 });
const lights = ['#FF5FA8', '#FFFFFF', '#5FE0FF', '#FFF06A', '#B48CFF'];
/** From the mirror ball down to pools of light on the carpet. */
export const beams = lights
  .map((colour, i) => {
    const [x, y] = [(i - 2.5) * 170, 1010 + (i % 2) * 70];
    const beam = fill(`M-6 0L${x - 96} ${y}H${x + 96}L6 0Z`, wash([clear(colour, 0.75), clear(colour, 0.3)]));
    return beam + <ellipse cx={x} cy={y} rx={96} ry={36} fill={colour} fill-opacity={0.8} />;
  })
  .join('');
export const notes = effect('notes', { scale: 0.7 });
