/** Pieces that people built outdoors: houses, roads, lamps, walls, and old eastern roofs. */
import { clear, mix, wash } from '../base';
import { band, brushwork, contact, dice, halo, slab, times, touch } from './brush';
import { frame, light, lit, shaded, shine, tone } from './light';

const windowColour = (far = 0) => mix(light().glass, light().haze, far * 0.5);

/** Towers on the horizon; after dark their windows burn. */
export function skyline(
  y: number,
  height: number,
  { far = 0.6, seed = 1, colour = '#7C8FD0', foot = 60, from = frame.left - 20, to = frame.right + 60 } = {},
) {
  const roll = dice(seed);
  const own = tone(colour, far);
  let towers = '';
  let windows = '';
  for (let x = from; x < to - 24; ) {
    const wide = Math.min(roll(50, 112), to - x);
    const tall = height * roll(0.35, 1);
    towers += `M${x} ${y + foot}V${y - tall}${roll() < 0.3 ? `l${wide / 2} -30l${wide / 2} 30` : `h${wide}`}V${y + foot}Z`;
    for (let wx = x + 10; wx < x + wide - 12; wx += 18)
      for (let wy = y - tall + 18; wy < y - 20; wy += 26) if (roll() < 0.42) windows += `M${wx} ${wy}h8v12h-8Z`;
    x += wide + roll(-12, 10);
  }
  return (
    <>
      <path d={towers} fill={wash([lit(own, 0.25), own, mix(own, light().haze, 0.75)])} />
      <path d={windows} fill={clear(windowColour(far), light().dark ? 0.85 : 0.4)} />
    </>
  );
}

/** A storybook house standing at y. */
export function house(
  x: number,
  y: number,
  width: number,
  height: number,
  { wall = '#FFE3B8', roof = '#E8695A', far = 0, floors = 1, shop = '' } = {},
) {
  const own = tone(wall, far);
  const top = tone(roof, far);
  const eaves = y - height;
  const high = Math.min(width * 0.5, height * 0.6);
  const columns = Math.max(2, Math.round(width / 95));
  const step = width / columns;
  const shopHeight = Math.min(150, height * 0.42);
  const opening = (px: number, py: number, w: number, hgt: number) => (
    <>
      {slab(px - 6, py - 6, w + 12, hgt + 12, '#FFF8EA', { round: 5, far })}
      <rect x={px} y={py} width={w} height={hgt} fill={wash([windowColour(far), mix(windowColour(far), own, 0.35)], 'slant')} />
      <path d={`M${px + w / 2 - 2} ${py}h4v${hgt}h-4ZM${px} ${py + hgt * 0.42}h${w}v4h${-w}Z`} fill={tone('#FFF8EA', far)} />
      {light().dark && (
        <>
          {halo(px + w / 2, py + hgt / 2, w * 1.7, '#FFC060', 0.42)}
          {shine(px + w / 2, py + hgt / 2, w * 3, '#FFC060', 0.9)}
        </>
      )}
    </>
  );
  return (
    <>
      {contact(x + width / 2 + 20, y, width * 0.62)}
      <rect x={x} y={eaves} width={width} height={height} fill={wash([lit(own, 0.35), own, shaded(own, 0.3)], 'slant')} />
      {brushwork(x + width * 0.2, eaves + 14, width * 0.6, height - 34, [lit(own, 0.6), shaded(own, 0.3)], {
        count: 7,
        length: width * 0.3,
        thick: 8,
        strength: 0.2,
      })}
      <rect x={x} y={eaves} width={width} height={30} fill={wash([clear(shaded(own, 0.8), 0.5), clear(own, 0)])} />
      {times(floors * columns, (i) => {
        const storey = (height - (shop ? shopHeight + 40 : 20)) / floors;
        const isDoor = !shop && i === floors * columns - 1;
        return isDoor
          ? ''
          : opening(
              x + step * (i % columns) + step / 2 - 20,
              eaves + 36 + Math.floor(i / columns) * storey,
              40,
              Math.min(62, storey * 0.6),
            );
      })}
      {shop ? (
        shopfront(x + 14, y, width - 28, shopHeight, shop, far)
      ) : (
        <>
          {slab(x + width - step / 2 - 31, y - 112, 62, 112, '#FFF8EA', { round: 6, far })}
          {slab(x + width - step / 2 - 24, y - 104, 48, 104, roof, { round: 4, far })}
        </>
      )}
      <path
        d={`M${x - 26} ${eaves + 12}L${x + width * 0.16} ${eaves - high}H${x + width * 0.84}L${x + width + 26} ${eaves + 12}Z`}
        fill={wash([lit(top, 0.38), top, shaded(top, 0.34)], 'slant')}
      />
      <path
        fill={clear(shaded(top, 0.5), 0.3)}
        d={times(16, (i) => {
          const up = 0.14 + Math.floor(i / 4) * 0.24;
          return touch(x + width / 2 + ((i % 4) - 1.5 + (i > 7 ? 0.2 : 0)) * width * (0.27 - up * 0.1), eaves - high * up, width * 0.15, 5);
        })}
      />
      {slab(x - 28, eaves + 6, width + 56, 14, mix(roof, '#FFFFFF', 0.25), { round: 6, far })}
    </>
  );
}

/** Glass, door and a striped awning. */
function shopfront(x: number, y: number, width: number, height: number, colour = '#F26D6D', far = 0) {
  const stripes = Math.max(4, Math.round(width / 34));
  const step = (width + 24) / stripes;
  return (
    <>
      {slab(x, y - height, width, height, '#8A5A6A', { round: 4, far })}
      <rect
        x={x + 10}
        y={y - height + 10}
        width={width * 0.6}
        height={height - 36}
        fill={wash([lit(windowColour(far), 0.3), mix(windowColour(far), tone('#C98A6A', far), 0.5)], 'slant')}
      />
      <rect
        x={x + width * 0.6 + 22}
        y={y - height + 10}
        width={width * 0.4 - 32}
        height={height - 10}
        fill={wash([windowColour(far), mix(windowColour(far), '#5A3A6A', 0.4)])}
      />
      {light().dark && shine(x + width / 2, y - height * 0.4, width * 0.8, '#FFC060', 0.9)}
      {times(stripes, (i) => (
        <path
          d={`M${x - 12 + i * step} ${y - height - 14}h${step}v44a${step / 2} 12 0 0 1 ${-step} 0Z`}
          fill={wash([lit(tone(i % 2 ? '#FFF8EA' : colour, far), 0.25), tone(i % 2 ? '#FFF8EA' : colour, far)])}
        />
      ))}
    </>
  );
}

/** A street across the picture with kerbs and dashes. */
export function road(y: number, height: number, { colour = '#8C87A6', dashes = true, walk = '#D9CBD0' } = {}) {
  const own = tone(colour);
  return (
    <>
      {band(y, frame.bottom - y, wash([lit(tone(walk), 0.3), tone(walk), shaded(tone(walk), 0.25)]))}
      {band(y + 70, height, wash([lit(own, 0.18), own, shaded(own, 0.3)]))}
      {band(y + 58, 16, wash([lit(tone(walk), 0.7), shaded(tone(walk), 0.3)]))}
      {brushwork(frame.left, y + 84, frame.width, height - 20, [lit(own, 0.5), shaded(own, 0.4)], { strength: 0.12 })}
      {dashes && (
        <path
          d={times(
            Math.floor(frame.width / 150) + (frame.wraps ? 0 : 1),
            (i) => `M${frame.left + i * 150} ${y + 70 + height / 2}h88l-8 13h-88Z`,
          )}
          fill={clear(lit(own, 0.9), 0.7)}
        />
      )}
      {band(y + height + 66, 20, wash([lit(tone(walk), 0.8), shaded(tone(walk), 0.12)]))}
    </>
  );
}

/** A path that runs from a point on the horizon towards the viewer. */
export function lane(x: number, y: number, { colour = '#F2D6A2', near = 620, far = 46, sway = 90 } = {}) {
  const own = tone(colour);
  const low = frame.bottom;
  return (
    <>
      <path
        stroke={clear(own, 0.35)}
        stroke-width={26}
        d={
          `M${x - far / 2} ${y}C${x - sway - far} ${y + 110} ${375 - near * 0.3 + sway} ${y + 200} ${375 - near / 2} ${low}H${375 + near / 2}` +
          `C${375 + near * 0.4 + sway} ${y + 200} ${x - sway + far * 1.6} ${y + 110} ${x + far / 2} ${y}Z`
        }
        fill={wash([lit(own, 0.5), own, shaded(own, 0.22)])}
      />
      {brushwork(375 - near * 0.25, y + 220, near * 0.5, 420, [lit(own, 0.6), shaded(own, 0.4)], { count: 9, strength: 0.2 })}
    </>
  );
}

export function streetLamp(x: number, y: number, height: number, { colour = '#5B5580', far = 0 } = {}) {
  const on = light().dark;
  return (
    <>
      {contact(x, y, 40)}
      {slab(x - 5, y - height, 10, height, colour, { round: 4, far })}
      {slab(x - 14, y - 26, 28, 28, colour, { round: 5, far })}
      {on && (
        <>
          {shine(x, y - height, height * 0.9, '#FFC060', 1)}
          {halo(x, y - height - 18, 130, '#FFD98A', 0.8)}
          {halo(x, y + 6, 170, '#FFC873', 0.4, 34)}
        </>
      )}
      <path d={`M${x - 20} ${y - height - 44}h40l-9 46h-22Z`} fill={on ? '#FFF3C4' : tone('#FFF8E0', far)} />
      {slab(x - 25, y - height - 56, 50, 15, colour, { round: 7, far })}
    </>
  );
}

export function bench(x: number, y: number, width: number, colour = '#C98450') {
  return (
    <>
      {contact(x + width / 2, y, width * 0.6)}
      {[0.1, 0.84].map((at) => slab(x + width * at, y - 92, 12, 92, '#5B5580', { round: 4 }))}
      {[96, 74].map((up) => slab(x, y - up, width, 17, colour, { round: 6 }))}
      {slab(x - 6, y - 46, width + 12, 18, mix(colour, '#FFFFFF', 0.2), { round: 7 })}
    </>
  );
}

/** A tiled roof with lifted corners; x, y is the middle of its lower edge. */
export function sweptRoof(x: number, y: number, width: number, height: number, colour = '#3F7F8C', { far = 0 } = {}) {
  const own = tone(colour, far);
  const half = width / 2;
  const ribs = Math.round(width / 34);
  return (
    <>
      <path
        d={
          `M${x - half * 0.6} ${y - height}H${x + half * 0.6}Q${x + half * 0.74} ${y - height * 0.3} ${x + half + 16} ${y - height * 0.26}` +
          `Q${x + half * 0.8} ${y + 6} ${x + half * 0.6} ${y}H${x - half * 0.6}Q${x - half * 0.8} ${y + 6} ${x - half - 16} ${y - height * 0.26}` +
          `Q${x - half * 0.74} ${y - height * 0.3} ${x - half * 0.6} ${y - height}Z`
        }
        fill={wash([lit(own, 0.42), own, shaded(own, 0.42)])}
      />
      <path
        fill="none"
        stroke={clear(shaded(own, 0.6), 0.35)}
        stroke-width={5}
        d={times(ribs, (i) => {
          const side = (i / (ribs - 1)) * 2 - 1;
          return `M${x + side * half * 0.58} ${y - height + 6}Q${x + side * half * 0.66} ${y - height * 0.4} ${x + side * half * 0.84} ${y - 4 - Math.abs(side) ** 4 * height * 0.16}`;
        })}
      />
      {slab(x - half * 0.64, y - height - 12, width * 0.64, 20, mix(colour, '#FFD36A', 0.35), { round: 9, far })}
    </>
  );
}

/** A paper lantern; it glows at any hour, and more after dark. */
export function lantern(x: number, y: number, size: number, colour = '#F0473E') {
  const own = mix(colour, tone(colour), 0.4);
  return (
    <>
      {halo(x, y, size * 3, '#FFB25A', light().dark ? 0.7 : 0.35)}
      <path d={`M${x} ${y - size * 1.7}V${y + size * 1.7}`} stroke={shaded(own, 0.5)} stroke-width={4} />
      <ellipse cx={x} cy={y} rx={size} ry={size * 0.82} fill={wash([own, mix(own, '#FFD27A', 0.75), own], 'right')} />
      <path
        fill="none"
        stroke={clear(shaded(own, 0.5), 0.35)}
        stroke-width={3}
        d={[-0.5, 0.5].map((side) => `M${x} ${y - size * 0.8}Q${x + side * size * 1.3} ${y} ${x} ${y + size * 0.8}`).join('')}
      />
      {[-1, 1].map((end) => slab(x - size * 0.42, y + end * size * 0.8 - 6, size * 0.84, 12, '#FFC94F', { round: 4 }))}
      <path d={[-7, 0, 7].map((dx) => `M${x + dx - 2} ${y + size * 0.9}h4l-1 ${size * 0.7}h-2Z`).join('')} fill={lit(own, 0.3)} />
    </>
  );
}

/** An open flame. */
export function flame(x: number, y: number, size: number) {
  return (
    <>
      {shine(x, y, size * 9, '#FFB04A', 1)}
      {halo(x, y - size * 0.5, size * 4, '#FFB45A', 0.7)}
      <path
        d={
          `M${x - size * 0.5} ${y - size * 0.2}Q${x - size * 0.7} ${y - size} ${x - size * 0.05} ${y - size * 1.9}` +
          `Q${x + size * 0.1} ${y - size * 1.2} ${x + size * 0.4} ${y - size * 1.3}` +
          `Q${x + size * 0.75} ${y - size * 0.5} ${x + size * 0.45} ${y - size * 0.2}Q${x} ${y + size * 0.2} ${x - size * 0.5} ${y - size * 0.2}Z`
        }
        fill={wash(['#FF7A3C', '#FFB23F', '#FFE98A'])}
      />
      <path
        d={
          `M${x - size * 0.24} ${y - size * 0.15}Q${x - size * 0.3} ${y - size * 0.7} ${x} ${y - size * 1.1}` +
          `Q${x + size * 0.4} ${y - size * 0.5} ${x + size * 0.22} ${y - size * 0.15}Z`
        }
        fill="#FFF8CE"
      />
    </>
  );
}

export const fence = (y: number, colour = '#FFFFFF', { height = 90, far = 0, from = -175, to = 925, gap = 44, post = 24 } = {}) => (
  <>
    {slab(from, y - height * 0.74, to - from, 13, colour, { round: 4, far })}
    {slab(from, y - height * 0.34, to - from, 13, colour, { round: 4, far })}
    {times(Math.floor((to - from) / gap), (i) => slab(from + i * gap + 8, y - height, post, height, colour, { round: post * 0.38, far }))}
  </>
);
