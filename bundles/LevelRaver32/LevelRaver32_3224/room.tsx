/** Her bedsit. What stands, stands on its 0, 0; what is on the wall lies around it. */
import {
  animal,
  around,
  bold,
  both,
  box,
  clear,
  colours,
  dot,
  fill,
  inked,
  limb,
  piece,
  puff,
  put,
  shadow,
  shape,
  solid,
  star,
  stroke,
  wash,
} from 'art';
import { band, halo, motes, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { room, sunfall } from 'art/places/rooms';
import { bundle, bundles, note } from './money';

const horizon = 730;
const sprigs = times(150, (i) =>
  put(around(5, dot(0, -6, 4, '#E29A78')) + stroke('M0 10q2 8 8 10', 3, '#A9B070'), {
    x: (i % 15) * 78 - 160 + (Math.floor(i / 15) % 2) * 39,
    y: Math.floor(i / 15) * 76 - 150,
  }),
);
const rows = [0, 44, 100, 170, 256, 362, 490, 640, 820];
const lino = times(8 * 18, (i) => {
  const [row, column] = [Math.floor(i / 18), (i % 18) - 9];
  const corner = (c: number, r: number) => `${375 + c * (70 + rows[r] * 0.1)} ${horizon + 4 + rows[r]}`;
  return (row + column) % 2
    ? `M${corner(column, row)}L${corner(column + 1, row)}L${corner(column + 1, row + 1)}L${corner(column, row + 1)}Z`
    : '';
});
export const bedsit = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#F7DC96', horizon, floor: 'carpet', floorColour: '#D9CFC8' })}
    <g opacity="0.6">{sprigs}</g>
    {slab(-175, 596, 1100, 138, '#9C3F4C', { round: 0 })}
    {slab(-175, 588, 1100, 14, '#FFF3DC', { round: 0 })}
    {fill(lino, '#6F7FA8', 0.5)}
    {sunfall(300, 330, { width: 170, patch: 1150, strength: 0.6 })}
    {vignette()}
  </>
));
export const gold = painted('day', 'indoors', () => (
  <>
    {band(-200, 1734, clear('#FF9F2E', 0.45))}
    {put(around(14, <path d="M-90 -900H90L8 0H-8Z" fill={wash([clear('#FFF6C0', 0), clear('#FFF6C0', 0.7)])} />), { x: 346, y: 820 })}
    {halo(346, 820, 420, '#FFF6C0', 0.9)}
    {motes(24, { colour: '#FFFFFF', size: 10, from: 250, to: 1250 })}
  </>
));

// ---------------------------------------------------------------- on the wall

const teal = '#5FA8B8';
const carcass = solid(box(-78, -84, 156, 168, 8), '#4A8A9C');
export const cupboard = (
  <>
    {note(30, 82, 70)}
    {carcass}
    {both(solid(box(3, -74, 66, 148, 5), teal, stroke('M20 -56H54V20H20Z', 4, '#A8DCE4'), 4))}
    {both(<circle cx="17" cy="44" r="7" {...inked(colours.cream, 4)} />)}
  </>
);
export const openCupboard = (
  <>
    {solid(box(-78, -84, 156, 186, 8), '#4A8A9C')}
    {shape(box(-68, -74, 136, 162, 4), '#2E4460', 5)}
    {stroke('M-66 6H66', 7, '#A8DCE4')}
    {both(solid('M68 -74L92 -90V102L68 88Z', teal, '', 3))}
  </>
);
export const cupboardMoney = put(bundles(2, 2, 1), { y: 2, scale: 0.94 }) + put(bundles(2, 2, 2), { y: 86, scale: 0.94 });

const frame = shape(box(-102, -98, 204, 196, 8), colours.cream);
const sill = solid(box(-114, 90, 228, 18, 6), colours.cream, '', 3);
const view = (
  <>
    <path d={box(-88, -84, 176, 172, 4)} {...inked(wash(['#6FBDF5', '#DDF3FF']), 5)} />
    {fill(puff(-34, -40, 40, 16, 7), '#FFFFFF')}
    {fill('M-85 86V40H-50V14H-14V52H24V28H60V58H85V86Z', '#9DB4DC')}
  </>
);
export const shutWindow = (
  <>
    {frame + view}
    {note(50, 52, -24) + note(-52, -4, 30)}
    {fill(box(-86, -82, 172, 168, 4), '#FFFFFF', 0.3)}
    {limb('M0 -84V88M-88 -26H88', colours.cream, 14)}
    {stroke('M-16 20v22M16 20v22', 7, '#B9812A')}
    {/* Mended with a plaster: glass is dear. */}
    {stroke('M30 -80L50 -58L42 -46L70 -34', 3)}
    {put(shape(box(-20, -7, 40, 14, 6), '#F2C49A', 3), { x: 50, y: -56, turn: -30 })}
    {sill}
  </>
);
export const openWindow = frame + view + both(shape('M88 -84L122 -104V108L88 88Z', '#CFEAF8', 6) + stroke('M88 -26L122 -32', 5)) + sill;

const shade = solid(
  'M-18 0H18Q58 16 64 62Q48 74 32 64Q16 76 0 64Q-16 76 -32 64Q-48 74 -64 62Q-58 16 -18 0Z',
  '#F2808F',
  stroke('M-10 4L-30 62M10 4L30 62', 4, '#C8506A'),
);
const bulb = <circle cy="72" r="16" {...inked('#FFF3A0', 5)} />;
export const cord = stroke('M0 -460V0', 5);
export const lamp = note(-36, 68, 60) + bulb + shade;
export const tippedLamp = stroke('M0 0V60', 5) + bulb + put(shade, { turn: -52 });

export const nails = dot(-8, 0, 5) + dot(40, -2, 5);
/** Her motto, in cross-stitch. */
export const sampler = put(
  solid(box(-52, -30, 104, 64, 4), '#B9784A', '', 3) +
    shape(box(-42, -21, 84, 46, 2), '#FFF8EA', 3) +
    animal('pig', { x: 0, y: 22, scale: 0.22 }),
  { turn: -3 },
);

export const crack = (
  <>
    {fill(puff(0, 0, 56, 62, 7), '#FFF6DC', 0.75)}
    {note(4, 2, -50)}
    {fill('M-30 -18L4 -2L32 22L6 44L-34 30Z', '#FDEFC8')}
    {stroke('M-44 -50L-26 -36L-30 -18L4 -2L30 20L26 42L44 58M-30 -18L-52 -6M4 -2L-8 26L-26 40M30 20L54 12', 5)}
  </>
);
export const hole = shape(star(9, 74, 0.82, 0.12), '#C8664A') + shape(star(8, 58, 0.86, 0.1), '#3A2440', 4);

// ---------------------------------------------------------------- the small room

export const smallRoom = (
  <>
    {shape('M-76 0V-360H76V0Z', colours.cream, 5)}
    {solid(
      'M-64 0V-348H64V0Z',
      '#7FB8D8',
      stroke(`${times(7, (i) => `M-70 ${-44 - i * 44}H70`)}M-22 -350V-44M22 -350V-44`, 3, '#B8DEF0') +
        fill('M-70 -44H70V0H-70Z', '#4F7FA8'),
      4,
    )}

    {bold(piece('toilet'), { y: -14, scale: 0.46 })}
  </>
);
export const door = (
  <>
    {solid('M-64 0V-348H64V0Z', '#D9965B', stroke('M-42 -140H42V-28H-42Z', 4, '#A86E48'), 9)}
    <circle cy="-262" r="42" {...inked(colours.cream, 5)} />
    {shape('M-22 -288H-6V-264H24Q24 -248 8 -244L12 -234H-16L-14 -248L-22 -256Z', '#7FB8D8', 4)}
    <circle cx="-44" cy="-172" r="10" {...inked(colours.yellow, 5)} />
  </>
);
export const fountain =
  solid('M-18 0Q-8 -60 -22 -84H22Q8 -60 18 0Z', '#8FDCFF', stroke('M-2 -8V-70', 4, '#FFFFFF'), 3) +
  solid(puff(0, -92, 50, 20, 8), '#C8F0FF', '', 3);
const looRoll = (y: number) =>
  solid(box(-22, y - 38, 44, 38, 7), '#FFFFFF', stroke(`M-22 ${y - 14}H22`, 4, '#FFB8CC'), 3) +
  <ellipse cy={y - 37} rx="22" ry="8" {...inked('#FFFFFF', 4)} /> +
  <ellipse cy={y - 37} rx="8" ry="3" fill="#A86E48" />;
export const looRolls = looRoll(0) + put(looRoll(-38), { x: -4 }) + shape('M14 -70Q30 -64 28 -30L14 -32Z', '#FFFFFF', 4);
export const plunger =
  limb('M0 -36V-128', '#E0B074', 18) +
  solid('M-34 0Q-36 -34 -10 -40V-48H10V-40Q36 -34 34 0Z', '#E8403F') +
  shape(box(-39, -6, 78, 12, 6), '#E8403F', 5);
/** It swings about the end of its handle. */
export const hammer =
  limb('M0 8V-88', '#D9965B', 21) +
  solid('M-44 -116H20Q44 -112 52 -86Q36 -94 20 -88H-44Z', '#9AA6BC', '', 4) +
  shape(box(-54, -122, 20, 40, 5), '#C8D0E0', 5);

// ---------------------------------------------------------------- on the floor

const machine = (drum: string) => (
  <>
    {solid(box(-72, -170, 144, 170, 14), '#F4F6FF', stroke('M-72 -132H72', 4))}
    {shape(box(-56, -158, 44, 15, 5), '#9FCBE0', 4)}
    <circle cx="24" cy="-151" r="8" {...inked(colours.red, 4)} />
    <circle cx="50" cy="-151" r="8" {...inked(colours.yellow, 4)} />
    <circle cy="-66" r="50" {...inked('#B8C0D8')} />
    <circle cy="-66" r="37" {...inked('#34406E', 5)} />
    {drum}
  </>
);
const hatch = <ellipse cx="-62" cy="-66" rx="17" ry="46" {...inked('#BFE6F8')} />;
export const washing = {
  shut: machine(
    put(note(0, 0, -24), { y: -56, scale: 0.8 }) +
      dot(0, -66, 35, clear('#8FDCFF', 0.55)) +
      stroke('M-22 -76Q-16 -90 -2 -92', 5, '#FFFFFF'),
  ),
  foaming: machine(hatch + solid(puff(4, -62, 58, 50, 9), '#FFFFFF')),
  spilling: machine(
    hatch + note(-6, -80, -30) + note(14, -62, 24) + bundle(-4, -22, -12) + note(50, -14, 50) + bundle(-30, 12, 4) + bundle(30, 16, -6),
  ),
  empty: machine(hatch),
};

export const cushion = shadow(90) + solid('M-84 -22Q0 -44 100 -22Q116 -6 100 8Q0 20 -84 8Q-98 -6 -84 -22Z', '#8C6BE0');
export const stand = (
  <>
    {shadow(120, 0, 74)}
    {both(limb('M90 40L100 70', '#7A4A32', 17))}
    {solid(box(-120, 0, 240, 48, 8), '#B9784A', stroke('M0 0V48', 4) + both(dot(16, 26, 5)))}
  </>
);
export const television = (
  <>
    {bold(piece('television'), 0.5)}
    {shape('M-44 -104H44Q38 -84 28 -92Q18 -72 8 -86Q0 -66 -8 -86Q-18 -72 -28 -92Q-38 -84 -44 -104Z', '#FFFFFF', 4)}
  </>
);

// ---------------------------------------------------------------- the bed, from its foot; 0, 0 is where she sits

const brass = '#E8B84A';
export const bed = (
  <>
    {shadow(170, 0, 176)}
    {limb('M-80 -60V-196M-40 -60V-210M40 -60V-210M80 -60V-196M-120 -170Q0 -250 120 -170', brass, 14)}
    {both(limb('M120 -40V-190', brass, 20) + <circle cx="120" cy="-200" r="15" {...inked(brass)} />)}

    {solid(
      'M-122 -66H122L148 104V136H-148V104Z',
      '#FFF8EA',
      stroke('M-148 104H148', 4) +
        stroke(
          times(7, (i) => `M${i * 40 - 120} 108v26`),
          9,
          '#9FCBE0',
        ),
    )}
    {solid('M-106 -130Q0 -146 106 -130Q118 -90 108 -50H-108Q-118 -90 -106 -130Z', '#CFE4FF')}
  </>
);
export const footboard =
  limb('M-156 128H156M-156 166H156M-104 128V166M-52 128V166M0 128V166M52 128V166M104 128V166', brass, 14) +
  both(limb('M158 100V186', brass, 22) + <circle cx="158" cy="88" r="16" {...inked(brass)} />);
const peony = (x: number, y: number) => put(around(6, dot(0, -14, 11, '#FFB8CC')) + dot(0, 0, 9, colours.yellow), { x, y });
const patch = (x: number, y: number, colour: string, turn: number) =>
  put(shape(box(-24, -20, 48, 40, 3), colour, 4) + stroke('M-12 -26v12M10 -26v12M-12 14v12M10 14v12M-30 0h12M18 0h12', 3), { x, y, turn });
/** Lumpier than a grandmother accounts for. */
export const quilt = (
  <>
    {note(-160, 46, -16) + note(-166, 70, 14)}
    {solid(
      'M-124 -70Q-104 -70 -84 -92Q0 -76 84 -92Q104 -70 124 -70L132 -24Q150 -14 144 24Q164 50 154 80L158 134Q80 146 0 138Q-80 146 -158 134L-154 80Q-164 50 -144 24Q-150 -14 -124 -24Q-112 -60 -84 -96Z',
      '#E0485A',
      peony(-70, -20) +
        peony(20, 30) +
        peony(104, 100) +
        peony(-110, 104) +
        peony(-10, 116) +
        patch(84, 10, '#6F9BE8', 12) +
        patch(-70, 54, '#FFC04A', -10) +
        stroke('M-140 -66Q0 -90 140 -66', 40, '#FFF8EA') +
        stroke('M-140 -46Q0 -70 140 -46', 4),
      10,
    )}
  </>
);
