/** Her kitchen, and where it keeps things. What stands is drawn on its 0, 0. */
import {
  animal,
  bold,
  both,
  box,
  dot,
  fill,
  inked,
  inside,
  limb,
  puff,
  put,
  shadow,
  shape,
  solid,
  star,
  stroke,
  thing,
  unlined,
  wash,
} from 'art';
import { halo, motes, slab, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { hangingLamp, room } from 'art/places/rooms';
import { envelope, fish, willow } from './hair';
import { portrait } from './people';

const heart = 'M0 18C-34 -4 -16 -26 0 -10C16 -26 34 -4 0 18Z';
const bottle = (x: number, sign: string) =>
  put(
    slab(-9, -76, 18, 16, '#FFFFFF', { round: 3 }) + slab(-20, -62, 40, 62, '#FF8FB1', { round: 10 }) + dot(0, -30, 14, '#FFFFFF') + sign,
    { x },
  );
/** Shampoo, and its twin. */
export const bottles = unlined(
  bottle(-28, stroke('M-6 -38q6 4 0 8t0 8M4 -38q6 4 0 8t0 8', 3, '#8E3F2A')) +
    bottle(28, stroke('M0 -38q6 4 0 8t0 8', 3, '#8E3F2A') + stroke('M-11 -41L11 -19M11 -41L-11 -19', 4, '#EE3A40')),
);

export const kitchen = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#6E9BF0', pattern: 'dots', floor: 'tiles', floorColour: '#FFE9CF', horizon: 900 })}
    {hangingLamp(375, 90, { colour: '#FFD34E' })}
    {halo(375, 650, 340, '#FFF6DC', 0.6)}
    {slab(190, 366, 118, 136, '#FFD34E')}
    {slab(200, 376, 98, 116, '#FFD9E2', { round: 3 })}
    {inside(box(200, 376, 98, 116, 3), put(portrait, { x: 249, y: 496 }))}
    {slab(436, 446, 136, 14, '#FFF3DC')}
    {vignette()}
  </>
));
export const romance = painted('day', 'indoors', () => (
  <>
    {halo(375, 620, 760, '#FF7FB0', 0.9)}
    {halo(375, 600, 430, '#FFF6D0', 0.95)}
    {motes(24, { size: 10, from: 240 })}
  </>
));
export const hearts = [
  [-270, 0, 1.5],
  [-190, -110, 1],
  [230, -70, 1.7],
  [290, 50, 1],
  [130, -130, 1],
]
  .map(([x, y, scale]) => bold(shape(heart, '#FF5E8E', 5), { x, y, scale, turn: x / 14 }))
  .join('');
export const steam = [
  [-90, 90],
  [100, 110],
  [-110, -90],
  [110, -80],
  [0, -170],
  [0, 20],
]
  .map(([x, y]) => solid(puff(x, y, 125, 115), '#FFF4FA', '', 14))
  .join('');

// ---------------------------------------------------------------- the front door

const doorway = box(-70, -400, 140, 400, 2);
const frame = shape('M-84 0V-414H84V0H70V-400H-70V0Z', '#FFF3DC', 5);
const outdoors = <rect x="-70" y="-400" width="140" height="400" fill={wash(['#9FE0FF', '#F2FCE0'])} />;
export const door = (
  <>
    {solid(doorway, '#F2665E', stroke(box(-46, -150, 92, 116, 6), 5, '#C4413F'))}
    {inside(box(-44, -366, 88, 120, 36), outdoors, put(willow, { y: -310, scale: 0.7 }))}
    {stroke(box(-44, -366, 88, 120, 36), 6)}
    <circle cx="46" cy="-196" r="11" {...inked('#FFD34E', 5)} />
    {frame}
  </>
);
export const openDoor = (
  <>
    {inside(
      doorway,
      outdoors,
      fill('M-70 -110Q0 -150 70 -116V0H-70Z', '#8AD070'),
      fill('M-50 0L0 -128H18L56 0Z', '#F2D6A2'),
      limb('M-80 -330Q-30 -376 80 -380', '#9A6240', 16),
    )}
    {frame}
    {solid('M-70 -400L-104 -424V26L-70 0Z', '#F2665E')}
  </>
);

// ---------------------------------------------------------------- the air conditioner, around its middle

const casing = solid(box(-100, -44, 200, 92, 18), '#F7F9FF');
const icicles = shape('M-84 46l8 26l9 -26l8 16l8 -16M40 46l8 18l8 -18l9 30l9 -30', '#DFF6FF', 4);
export const airConditioner = (
  <>
    {icicles}
    {put(fish, { x: -2, y: 24, turn: 80, scale: 0.9 })}
    {casing}
    {stroke('M-84 22H-34M34 22H84M-84 34H-34M34 34H84', 4, '#9AA6BC')}
    {shape(box(-24, 18, 48, 20, 8), '#6FD9C0', 4)}
    {stroke('M-14 4L0 -8L14 4M-14 -12L0 -24L14 -12', 6, '#4C9BE8')}
    {dot(76, -22, 6, '#5CC46B')}
  </>
);
export const openAirConditioner = (
  <>
    {icicles}
    {casing}
    {solid(box(-88, -34, 176, 72, 10), '#35508C', stroke('M-60 -40V40M-30 -40V40M0 -40V40M30 -40V40M60 -40V40', 4, '#5F80C4'))}
    {solid('M-100 -38L-108 -66H108L100 -38Z', '#F7F9FF')}
  </>
);

// ---------------------------------------------------------------- the fridge, and the tank on it

const enamel = '#FFF6E6';
export const fridge = (
  <>
    {shadow(90)}
    {solid(box(-76, -330, 152, 330, 22), enamel, '', 10)}
    {stroke('M-74 -178H74')}
    {limb('M-54 -250V-204M-54 -152V-100', '#F2665E', 11)}
    {put(shape(box(-30, -32, 60, 64, 4), '#FFFFFF', 4) + fill('M-28 -30H28V-16H-28Z', '#F2665E') + put(fill(heart, '#FF5E8E'), { y: 8 }), {
      x: 18,
      y: -262,
      turn: 6,
    })}
  </>
);
const compartment = (top: number, tall: number) => (
  <>
    {solid(box(-66, top, 132, tall, 12), '#D9F4FF', stroke(`M-70 ${top + tall - 24}H70`, 7, '#9FCBE0'))}
    {solid(`M68 ${top - 6}L104 ${top + 8}V${top + tall + 20}L68 ${top + tall + 4}Z`, enamel)}
  </>
);
export const upperCompartment = compartment(-318, 130);
export const lowerCompartment = compartment(-168, 152);

export const tank = (
  <>
    {solid(
      box(-76, -124, 152, 124, 10),
      '#E4F7FF',
      fill('M-76 -104Q-36 -114 0 -104T76 -104V0H-76Z', '#7FD4F5') + fill('M-72 -16Q0 -28 72 -14V0H-72Z', '#F2D6A2'),
      3,
    )}
    {animal('fish', { x: 42, y: -14, scale: 0.36, flip: true, face: 'scared' })}
  </>
);

// ---------------------------------------------------------------- the table and the tools

const checks = Array.from({ length: 8 }, (_, i) => stroke(`M${-196 + i * 56} -50V170M-230 ${-22 + i * 50}H230`, 24, '#F2665E55')).join('');
export const table = (
  <>
    {shadow(236, 0, 146)}
    {solid(
      'M-206 0L-220 132Q-184 156 -146 144Q-110 166 -72 152Q-36 172 0 156Q36 172 72 152Q110 166 146 144Q184 156 220 132L206 0Z',
      '#FFF3F0',
      checks,
      14,
    )}
    {solid('M-206 0C-206 -58 206 -58 206 0S-206 62 -206 0Z', '#FFFFFF', checks, 2)}
  </>
);

export const dryer = thing('hairDryer', { size: 132 });
export const socket =
  stroke('M14 56C14 96 62 96 62 60V36', 5) + shape(box(46, 8, 32, 34, 8), '#FFFFFF', 4) + dot(57, 24, 3) + dot(67, 24, 3);

/** It swings about the end of its handle. */
export const hammer =
  limb('M0 0V-96', '#E0A46C', 17) +
  limb('M0 0V-30', '#EE3A40', 19) +
  solid('M-40 -128H18Q44 -124 50 -96Q34 -106 18 -104V-94H-40Z', '#9AA6BC');
export const toolbox =
  shadow(66) + solid(box(-56, -52, 112, 52, 8), '#4C9BE8', stroke('M-56 -34H56', 4)) + shape(box(-10, -42, 20, 18, 4), '#FFD34E', 4);

export const bucket = (
  <>
    {shadow(70)}
    {limb('M0 -60L4 -246', '#E0A46C', 14)}
    {solid('M-58 -96H58L46 0H-46Z', '#2FB8B0', stroke('M-54 -74H54', 4))}
    {stroke('M-54 -84Q0 0 54 -84')}
  </>
);

// ---------------------------------------------------------------- under the dog

export const skateboard = (
  <>
    {shadow(96, 0, 2)}
    {both(<circle cx="56" cy="-13" r="14" {...inked('#FFD34E')} />)}
    {limb('M-100 -46Q-90 -32 -70 -32H70Q90 -32 100 -46', '#8C6BE0', 14)}
  </>
);
export const looseTile = (
  <>
    {bold(envelope, { x: -44, y: 16, turn: 62, scale: 0.6 })}
    {solid('M-62 -22H70L92 28H-84Z', '#F6E2CE', stroke('M-10 -24L4 -12L-12 2L8 28M4 -12L36 -6', 4))}
  </>
);
export const hole = (
  <>
    <g transform="scale(1 .48)">{shape(star(9, 92, 0.74, 0.2), '#4A2E48')}</g>
    {shape('M-104 20l24 -12l10 22ZM78 34l26 -10l-2 22ZM-40 50l22 -6l4 14Z', '#E8C9A8', 4)}
  </>
);
