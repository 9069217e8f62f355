/** Furniture for any room. It stands with its foot at y; sizes are in picture units. */
import { clear, mix, wash } from '../base';
import { contact, dice, halo, slab, times, touch } from './brush';
import { lit, shaded, tone } from './light';

/** Cupboards, chests, counters: a body with doors or drawers. */
export function cabinet(
  x: number,
  y: number,
  width: number,
  height: number,
  colour: string,
  { columns = 2, rows = 1, knob = '#FFE3A0' } = {},
) {
  const [w, hgt] = [(width - 20) / columns, (height - 30) / rows];
  return (
    <>
      {contact(x + width / 2 + 14, y, width * 0.62)}
      {slab(x, y - height, width, height, colour, { round: 10 })}
      {slab(x - 8, y - height - 6, width + 16, 18, mix(colour, '#FFFFFF', 0.25), { round: 7 })}
      {times(columns * rows, (i) => {
        const [px, py] = [x + 10 + (i % columns) * w, y - height + 20 + Math.floor(i / columns) * hgt];
        return (
          <>
            {slab(px + 4, py + 4, w - 8, hgt - 8, mix(colour, '#FFFFFF', 0.12), { round: 7 })}
            <circle
              cx={rows > columns ? px + w / 2 : px + (i % columns ? 20 : w - 20)}
              cy={py + hgt / 2}
              r={6}
              fill={lit(tone(knob), 0.3)}
            />
          </>
        );
      })}
    </>
  );
}

export const wares = ['#F2736B', '#FFC04F', '#5CBFA8', '#5B93DD', '#B283D8', '#FFE9C4', '#F59BB4'];

/** Shelves filled with books, jars or boxes. */
export function shelf(
  x: number,
  y: number,
  width: number,
  height: number,
  { rows = 3, colour = '#B87A4C', of = 'books' as 'books' | 'jars' | 'boxes' | 'nothing', seed = 1, far = 0.12 } = {},
) {
  const roll = dice(seed);
  const room = (height - 16) / rows;
  const goods = (left: number, foot: number) => {
    let picture = '';
    for (let at = left + 8; at < left + width - 44; ) {
      const ware = mix(wares[Math.floor(roll(0, wares.length))], colour, 0.16);
      const wide = of === 'books' ? roll(12, 24) : roll(34, 58);
      const tall = room * (of === 'books' ? roll(0.55, 0.8) : roll(0.4, 0.7));
      if (roll() > 0.14)
        picture +=
          slab(at, foot - tall, wide, tall, ware, { round: of === 'jars' ? 12 : 3, far }) +
          (of === 'jars'
            ? slab(at + 4, foot - tall - 8, wide - 8, 12, '#FFF0D0', { round: 4, far })
            : of === 'boxes'
              ? slab(at + 6, foot - tall * 0.62, wide - 12, tall * 0.28, '#FFF6E4', { round: 4, far })
              : '');
      at += wide + (of === 'books' ? 2 : 8);
    }
    return picture;
  };
  return (
    <>
      {contact(x + width / 2 + 12, y, width * 0.58)}
      {slab(x, y - height, width, height, colour, { far })}
      <rect
        x={x + 10}
        y={y - height + 10}
        width={width - 20}
        height={height - 20}
        fill={wash([shaded(tone(colour, far), 0.42), shaded(tone(colour, far), 0.2)])}
      />
      {times(rows, (row) => (
        <>
          {of !== 'nothing' && goods(x + 8, y - height + (row + 1) * room + 2)}
          {slab(x + 4, y - height + (row + 1) * room, width - 8, 13, mix(colour, '#FFFFFF', 0.15), { round: 3, far })}
        </>
      ))}
    </>
  );
}

export function picture(x: number, y: number, width: number, height: number, { colour = '#F6B04E', tilt = 0, art = '#7CC4E8' } = {}) {
  return (
    <g transform={`rotate(${tilt} ${x + width / 2} ${y})`}>
      {halo(x + width / 2 + 10, y + height / 2 + 14, width * 0.74, '#2C1A5C', 0.35, height * 0.74)}
      {slab(x, y, width, height, colour, { round: 6 })}
      <rect x={x + 12} y={y + 12} width={width - 24} height={height - 24} fill={wash([lit(tone(art), 0.5), tone(art)])} />
      <path
        d={
          `M${x + 12} ${y + height * 0.72}Q${x + width * 0.35} ${y + height * 0.46} ${x + width * 0.6} ${y + height * 0.66}` +
          `T${x + width - 12} ${y + height * 0.6}V${y + height - 12}H${x + 12}Z`
        }
        fill={tone(mix(art, '#3F8F5A', 0.6))}
      />
      <circle cx={x + width * 0.68} cy={y + height * 0.34} r={width * 0.08} fill={tone('#FFF1B8')} />
    </g>
  );
}

export function plant(x: number, y: number, height: number, { pot = '#F08A5D', colour = '#3FA35B' } = {}) {
  const own = tone(pot);
  const leaf = tone(colour);
  const wide = height * 0.2;
  const fan = (from: number, fill: string, long: number) => (
    <path
      fill={fill}
      d={times(7, (i) => {
        const turn = -2.75 + from + i * 0.4;
        return touch(x + Math.cos(turn) * long * 0.5, y - height * 0.3 + Math.sin(turn) * long * 0.5, long, long * 0.24, turn);
      })}
    />
  );
  return (
    <>
      {contact(x + 8, y, wide * 1.6)}
      {fan(0.16, wash([leaf, shaded(leaf, 0.5)]), height * 0.62)}
      {fan(0, wash([lit(leaf, 0.45), shaded(leaf, 0.1)]), height * 0.56)}
      <path
        d={`M${x - wide} ${y - height * 0.33}H${x + wide}L${x + wide * 0.72} ${y}H${x - wide * 0.72}Z`}
        fill={wash([lit(own, 0.4), own, shaded(own, 0.4)], 'right')}
      />
      {slab(x - wide * 1.1, y - height * 0.36, wide * 2.2, height * 0.08, pot, { round: 6 })}
    </>
  );
}

export const rug = (x: number, y: number, width: number, colour: string) => (
  <>
    <ellipse cx={x} cy={y} rx={width / 2} ry={width * 0.13} fill={wash([lit(tone(colour), 0.3), tone(colour)])} />
    <ellipse cx={x} cy={y} rx={width * 0.43} ry={width * 0.106} fill="none" stroke={clear(lit(tone(colour), 0.85), 0.6)} stroke-width={6} />
  </>
);

export const door = (x: number, y: number, width: number, height: number, colour: string) => (
  <>
    {slab(x - 16, y - height - 16, width + 32, height + 16, '#FFF3DC', { round: 6 })}
    {slab(x, y - height, width, height, colour, { round: 4 })}
    {slab(x + 20, y - height + 26, width - 40, height * 0.4, mix(colour, '#FFFFFF', 0.14), { round: 6 })}
    {slab(x + 20, y - height * 0.46, width - 40, height * 0.36, mix(colour, '#FFFFFF', 0.14), { round: 6 })}
    <circle cx={x + width - 18} cy={y - height * 0.5} r={9} fill={lit(tone('#FFC94F'), 0.3)} />
  </>
);

/** A sofa or, with a high back, an armchair. */
export function sofa(x: number, y: number, width: number, colour: string, { height = 190, seats = 2 } = {}) {
  const arm = 46;
  const seat = (width - arm * 2) / seats;
  return (
    <>
      {contact(x + width / 2 + 16, y + 4, width * 0.62, 0.5)}
      {slab(x + 16, y - 20, 18, 22, '#8A5A3C')}
      {slab(x + width - 34, y - 20, 18, 22, '#8A5A3C')}
      {slab(x + 14, y - height, width - 28, height - 16, colour, { round: 34 })}
      {times(seats, (i) => slab(x + arm + i * seat, y - height + 20, seat - 4, height * 0.48, mix(colour, '#FFFFFF', 0.1), { round: 24 }))}
      {times(seats, (i) => slab(x + arm + i * seat - 2, y - height * 0.5, seat, 48, mix(colour, '#FFFFFF', 0.18), { round: 18 }))}
      {slab(x + 8, y - height * 0.28, width - 16, height * 0.2, colour, { round: 14 })}
      {slab(x, y - height * 0.66, arm + 4, height * 0.58, mix(colour, '#FFFFFF', 0.08), { round: 22 })}
      {slab(x + width - arm - 4, y - height * 0.66, arm + 4, height * 0.58, colour, { round: 22 })}
    </>
  );
}

/** A bed seen from its side, head at the left. */
export function bed(x: number, y: number, width: number, { wood = '#B9784A', cover = '#6FA8E8', pillow = '#FFF8EA' } = {}) {
  return (
    <>
      {contact(x + width / 2 + 10, y + 2, width * 0.58, 0.5)}
      {slab(x - 14, y - 230, 34, 232, wood, { round: 14 })}
      {slab(x, y - 62, width, 40, wood)}
      {slab(x + 14, y - 118, width - 26, 62, '#FFFDF4', { round: 20 })}
      {slab(x + 26, y - 160, 128, 56, pillow, { round: 26 })}
      {slab(x + 130, y - 136, width - 134, 92, cover, { round: 26 })}
      {slab(x + 126, y - 138, 50, 94, mix(cover, '#FFFFFF', 0.5), { round: 20 })}
      {slab(x + width - 16, y - 156, 30, 158, wood, { round: 14 })}
    </>
  );
}

export function column(x: number, y: number, width: number, height: number, colour = '#F4E6D2') {
  const own = tone(colour);
  return (
    <>
      {contact(x + width / 2 + 10, y, width)}
      <rect x={x} y={y - height} width={width} height={height} fill={wash([lit(own, 0.55), [own, 0.35], shaded(own, 0.42)], 'right')} />
      {times(3, (i) => (
        <rect x={x + width * (0.2 + i * 0.26)} y={y - height} width={width * 0.08} height={height} fill={clear(shaded(own, 0.5), 0.24)} />
      ))}
      {slab(x - width * 0.2, y - height - 10, width * 1.4, 30, colour, { round: 5 })}
      {slab(x - width * 0.2, y - 30, width * 1.4, 32, colour, { round: 5 })}
    </>
  );
}
