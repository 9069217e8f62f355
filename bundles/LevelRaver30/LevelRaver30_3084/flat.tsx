/** The penthouse, and the cardboard that he has stuck over it. Both are painted in place. */
import { box, dot, fill, inside, put, stroke, wash } from 'art';
import { dice, halo, times, vignette } from 'art/places/brush';

export const gold = '#FFC93C';
export const kraft = '#E0AC68';
const floor = 620;
const sapphire = '#2450B8';

/** Painter's tape holds it all together. */
export const tape = (x: number, y: number, turn = 0, length = 46) =>
  put(fill(`M${-length / 2}-9h${length}l-4 6l4 6l-4 6h${-length}l4-6l-4-6Z`, '#4C9BE8'), { x, y, turn });

const lily = (x: number, y: number) =>
  fill(`M${x} ${y - 22}q12 14 0 26q18-18 20 0q-10-2-20 14q-10-16-20-14q2-18 20 0q-12-12 0-26Z`, gold, 0.55);
const view = 'M545 460V330a85 85 0 0 1 170 0V460Z';
const marble = times(160, (i) => {
  const [column, row] = [(i % 20) - 10, Math.floor(i / 20)];
  const corner = (c: number, r: number) => `${375 + c * (70 + r * 13)} ${floor + r * 56 + r * r * 8}`;
  const d = `M${corner(column + 0.5, row)}L${corner(column + 1, row + 0.5)}L${corner(column + 0.5, row + 1)}L${corner(column, row + 0.5)}Z`;
  return fill(d, '#C4D2F2') + stroke(d, 2, '#E8B84A');
});

export const penthouse = (
  <g>
    {fill(`M-175-200H925V${floor}H-175Z`, wash(['#16307C', sapphire]))}
    {times(117, (i) => lily((i % 13) * 90 + (Math.floor(i / 13) % 2) * 45 - 175, Math.floor(i / 13) * 84 - 160))}
    {halo(430, 330, 260, '#FFE9A0', 0.5)}
    {inside(
      view,
      fill(view, wash(['#7FD0FF', '#FFE2C8'])),
      times(7, (i) => fill(box(540 + i * 26, 400 + ((i * 23) % 40), 22, 80, 2), '#8FA0D8')),
      halo(600, 440, 90, '#FFFFFF', 0.9, 24),
    )}
    {stroke(`${view}M630 245V460M545 340H715`, 9, gold)}
    {fill(`M-175 ${floor}H925V1534H-175Z`, wash(['#E2E8FA', '#FFFFFF']))}
    {marble}
    {fill(`M-175 ${floor - 26}H925V${floor}H-175Z`, wash([gold, '#D9962C']))}
  </g>
);

const roll = dice(84);
const browns = ['#84644E', '#907054', '#7A5C4A', '#8A6850'];
/** A flattened box: its flutes, its fold and some tape. */
const sheet = (x: number, y: number, wide: number, tall: number, colour: string) =>
  put(
    fill(box(4, 5, wide, tall, 3), '#4A2E30', 0.35) +
      fill(box(0, 0, wide, tall, 3), colour) +
      stroke(
        times(Math.floor(wide / 14), (i) => `M${i * 14 + 7} 2v${tall - 4}`),
        2,
        '#5A3A2A18',
      ) +
      stroke(`M0 ${tall * 0.3}h${wide}`, 3, '#5A3A2A30') +
      tape(wide * roll(0.2, 0.8), 0, roll(70, 110), 40),
    { x, y, turn: roll(-2, 2) },
  );
const crayon = '#E8DCC8';
const thisWayUp = (x: number, y: number) =>
  put(stroke('M-12 16V-14m-8 8l8-10l8 10M12 16V-14m-8 8l8-10l8 10M-22 24h44', 4, '#6E4A38'), { x, y, turn: 180 });
/** Here the tape has let go. */
const peeling = (x: number, y: number, turn: number) =>
  put(fill('M0 0H70L0 76Z', sapphire) + lily(20, 24) + fill('M70 0L0 76Q50 72 62 56Q72 36 70 0Z', '#E2BE8C'), { x, y, turn });

export const cardboard = (
  <g>
    {fill('M-175-200H925V1534H-175Z', '#7A5A44')}
    {times(25, (i) =>
      sheet(
        (i % 5) * 240 - 200 - (Math.floor(i / 5) % 2) * 70,
        floor - 14 + Math.floor(i / 5) * 190,
        270,
        200,
        ['#A8A098', '#9C958E', '#B2AAA0'][i % 3],
      ),
    )}
    {times(24, (i) =>
      sheet(
        (i % 6) * 210 - 190 - (Math.floor(i / 6) % 2) * 90,
        Math.floor(i / 6) * 206 - 210,
        216,
        210,
        browns[(i * 3 + Math.floor(i / 6)) % 4],
      ),
    )}
    {/* A broken window, rain, cracks and a mouse hole: all in crayon. */}
    {stroke('M552 262L712 256L708 444L556 450ZM632 260L630 446M554 352L710 348M640 270l30 34l-16 12l40 26', 5, crayon)}
    {stroke('M576 282l-8 22M604 300l-8 22M584 376l-8 22M610 404l-8 22M664 378l-8 22M690 402l-8 22', 5, '#6FB4F0')}
    {stroke('M470 420l-16 30l20 20l-14 36m14-36l26 8M180 614v-14a20 22 0 0 1 40 0v14', 4, crayon)}
    {dot(194, 602, 3, crayon) + dot(206, 602, 3, crayon)}
    {stroke(
      'M150 210L250 226M150 210L226 270M150 210L170 286M196 217q-14 8-10 21q-16-2-26 10M232 223q-22 14-18 37q-28-4-46 16',
      3,
      '#F4ECDC',
    )}
    {thisWayUp(700, 880)}
    {peeling(330, 410, 0) + peeling(750, 690, 90)}
    {vignette()}
  </g>
);
