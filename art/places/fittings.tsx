/** Things that belong to one kind of room: bedroom, office, ward, hall. */
import { clear, mix, wash } from '../base';
import { contact, discs, halo, slab, touch } from './brush';
import { cabinet, column } from './furniture';
import { light, lit, shaded, shine, tone } from './light';
import { foliage } from './plants';

export const clock = (x: number, y: number, r: number) => (
  <>
    {halo(x + 6, y + 8, r * 1.4, '#2C1A5C', 0.35)}
    <circle cx={x} cy={y} r={r} fill={wash([lit(tone('#F2736B'), 0.3), tone('#E0584F')])} />
    <circle cx={x} cy={y} r={r * 0.8} fill={tone('#FFFDF4')} />
    <path
      d={`M${x} ${y - r * 0.5}V${y}L${x + r * 0.4} ${y + r * 0.2}`}
      fill="none"
      stroke={tone('#5A3F68')}
      stroke-width={r * 0.12}
      stroke-linecap="round"
      stroke-linejoin="round"
    />
  </>
);

export const bedsideLamp = (x: number, y: number) => (
  <>
    {cabinet(x - 44, y, 88, 120, '#F3D2B0', { columns: 1, rows: 2 })}
    {light().dark && shine(x, y - 190, 380, '#FFC060', 1)}
    {halo(x, y - 190, 130, '#FFE0A0', light().dark ? 0.9 : 0.3)}
    {slab(x - 5, y - 172, 10, 50, '#C98450')}
    <path d={`M${x - 22} ${y - 226}h44l18 60h-80Z`} fill={light().dark ? '#FFE9A8' : tone('#FFE0A0')} />
  </>
);

export const globe = (x: number, y: number) => (
  <>
    {slab(x - 24, y - 10, 48, 10, '#B97846')}
    {slab(x - 4, y - 26, 8, 20, '#B97846')}
    <circle cx={x} cy={y - 56} r={32} fill={wash([lit(tone('#5FB0E8'), 0.5), tone('#4C8FD8')], 'slant')} />
    <path d={touch(x - 8, y - 66, 34, 12, 0.6) + touch(x + 12, y - 46, 26, 9, 1.2)} fill={lit(tone('#7CC65C'), 0.2)} />
  </>
);

export const crate = (x: number, y: number, fruit: string) => (
  <>
    {contact(x + 60, y, 80)}
    <path
      d={discs(Array.from({ length: 9 }, (_, i) => [x + 14 + (i % 5) * 23 + (i > 4 ? 11 : 0), y - 74 - (i > 4 ? 16 : 0), 15]))}
      fill={wash([lit(tone(fruit), 0.45), tone(fruit), shaded(tone(fruit), 0.25)])}
    />
    {slab(x, y - 70, 120, 32, '#D9965B', { round: 4 })}
    {slab(x, y - 34, 120, 34, '#C98450', { round: 4 })}
  </>
);

export const drip = (x: number, y: number) => (
  <>
    {contact(x, y, 50)}
    {slab(x - 4, y - 460, 8, 458, '#C4CEE0')}
    {slab(x - 34, y - 462, 68, 8, '#C4CEE0')}
    {slab(x - 30, y - 6, 60, 9, '#C4CEE0')}
    {slab(x + 10, y - 446, 40, 70, '#DFF6FF', { round: 12 })}
    <path d={`M${x + 30} ${y - 376}q10 170 -100 250`} fill="none" stroke={clear('#FFFFFF', 0.8)} stroke-width={4} />
  </>
);

export const heartScreen = (x: number, y: number) => (
  <>
    {contact(x + 50, y, 60)}
    {slab(x + 44, y - 260, 12, 258, '#C4CEE0')}
    {slab(x + 12, y - 8, 76, 10, '#C4CEE0')}
    {slab(x - 16, y - 350, 132, 106, '#F0F5FA', { round: 14 })}
    <rect x={x - 4} y={y - 338} width={108} height={72} rx={6} fill="#2F4A68" />
    <path
      d={`M${x + 2} ${y - 300}h26l9 -22l13 42l11 -30l7 10h28`}
      fill="none"
      stroke="#7DFFB0"
      stroke-width={5}
      stroke-linejoin="round"
      stroke-linecap="round"
    />
    {halo(x + 50, y - 302, 90, '#7DFFB0', 0.3)}
  </>
);

export const clockTall = (x: number, y: number) => (
  <>
    {contact(x + 50, y, 80)}
    {slab(x, y - 400, 110, 398, '#7A4A58', { round: 14 })}
    {slab(x + 18, y - 250, 74, 200, '#4A3050')}
    {clock(x + 55, y - 322, 42)}
    <path d={`M${x + 55} ${y - 240}l12 110`} stroke={tone('#FFC94F')} stroke-width={5} />
    <circle cx={x + 68} cy={y - 120} r={17} fill={lit(tone('#FFC94F'), 0.2)} />
  </>
);

export const sideTable = (x: number, y: number) => (
  <>
    {contact(x, y, 60)}
    {slab(x - 7, y - 110, 14, 106, '#8A5A68')}
    {slab(x - 34, y - 12, 68, 13, '#8A5A68')}
    {slab(x - 58, y - 118, 116, 18, '#9A6A74')}
  </>
);

/** A cobweb in a corner; side 1 hangs from the left, -1 from the right. */
export const web = (x: number, y: number, side: number, size = 190) => {
  const turns = [0.06, 0.35, 0.65, 0.95, 1.25, 1.5];
  const at = (turn: number, r: number) => `${(x + side * Math.cos(turn) * r).toFixed(1)} ${(y + Math.sin(turn) * r).toFixed(1)}`;
  const threads = turns.map((turn) => `M${x} ${y}L${at(turn, size)}`).join('');
  const sagging = (r: number) =>
    `M${at(turns[0], r)}` +
    turns
      .slice(1)
      .map((turn, i) => `Q${at((turn + turns[i]) / 2, r * 0.86)} ${at(turn, r)}`)
      .join('');
  return (
    <path
      fill="none"
      stroke={clear('#E8E4FF', 0.4)}
      stroke-width={2.5}
      d={threads + [0.34, 0.5, 0.66, 0.8, 0.93].map((part) => sagging(size * part)).join('')}
    />
  );
};

export const blossoms = (spots: number[][], colour: string) =>
  spots
    .map(([x, y], i) => (
      <>
        <path
          d={discs(Array.from({ length: 5 }, (_, p) => [x + Math.cos(p * 1.257) * 9, y + Math.sin(p * 1.257) * 9, 8.5]))}
          fill={lit(tone(i % 3 ? colour : '#FFF6EC'), 0.3)}
        />
        <circle cx={x} cy={y} r={5} fill={tone('#FFD34E')} />
      </>
    ))
    .join('');

/** Spots up one post, around the arch and down the other. */
export const archway = (count: number) =>
  Array.from({ length: count }, (_, i) => {
    const along = (i / (count - 1)) * 1070 - 535;
    const turn = Math.max(-1, Math.min(1, along / 236)) * (Math.PI / 2);
    return [375 + Math.sin(turn) * 150, 530 - Math.cos(turn) * 150 + Math.max(0, Math.abs(along) - 236)];
  });

export const swag = (x: number, y: number, colour: string) => (
  <path
    d={`M${x} ${y - 30}Q${x + 183} ${y + 200} ${x + 367} ${y - 30}Q${x + 183} ${y + 90} ${x} ${y - 30}Z`}
    fill={wash([lit(tone(colour), 0.7), lit(tone(colour), 0.3), shaded(tone(colour), 0.1)])}
  />
);

export const flowerStand = (x: number, y: number, colour: string) => (
  <>
    {column(x - 22, y, 44, 150, '#FFF6EC')}
    {foliage(
      [
        [x - 30, y - 190, 34],
        [x + 30, y - 190, 34],
        [x, y - 216, 42],
      ],
      '#7CC07A',
      { density: 26, leaf: 0.5 },
    )}
    {blossoms(
      [
        [x - 36, y - 200],
        [x, y - 232],
        [x + 34, y - 204],
        [x - 6, y - 194],
        [x + 20, y - 226],
        [x - 22, y - 222],
      ],
      colour,
    )}
  </>
);

export const throne = (x: number, y: number, colour: string) => (
  <>
    {contact(x + 10, y, 150, 0.5)}
    <path
      d={`M${x - 84} ${y - 270}q20 -20 42 -8q18 -54 42 -54t42 54q22 -12 42 8v270h-168Z`}
      fill={wash([lit(tone('#FFC94F'), 0.4), tone('#F0AE3E'), shaded(tone('#D98A3A'), 0.2)], 'slant')}
    />
    {slab(x - 58, y - 246, 116, 150, colour, { round: 30 })}
    {slab(x - 66, y - 104, 132, 40, mix(colour, '#FFFFFF', 0.15), { round: 16 })}
    {slab(x - 74, y - 66, 148, 64, '#F7B93E', { round: 6 })}
    {[-104, 70].map((dx) => slab(x + dx, y - 138, 34, 136, '#F7B93E', { round: 14 }))}
  </>
);
