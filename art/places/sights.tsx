/** Things that belong to one kind of place outdoors: playground, farm, desert, shore, courtyard. */
import { clear, mix, wash } from '../base';
import { band, brushwork, contact, dabs, dice, discs, slab, times, touch } from './brush';
import { frame, light, lit, shaded, tone } from './light';
import { sweptRoof } from './town';

export function swing(x: number, y: number, size: number, colour: string) {
  return (
    <>
      {contact(x + size * 0.45, y, size * 0.6)}
      <path
        d={
          `M${x - 20} ${y}L${x + 16} ${y - size}L${x + 52} ${y}M${x + size * 0.8} ${y}L${x + size * 0.8 + 36} ${y - size}` +
          `L${x + size * 0.8 + 72} ${y}M${x + 8} ${y - size}H${x + size * 0.8 + 44}`
        }
        fill="none"
        stroke={wash([lit(tone(colour), 0.4), shaded(tone(colour), 0.15)])}
        stroke-width={13}
        stroke-linecap="round"
        stroke-linejoin="round"
      />
      <path
        d={`M${x + size * 0.36} ${y - size}v${size * 0.68}M${x + size * 0.66} ${y - size}v${size * 0.68}`}
        stroke={tone('#FFF6E0')}
        stroke-width={4}
      />
      {slab(x + size * 0.32, y - size * 0.33, size * 0.38, 14, '#FFC94F', { round: 6 })}
    </>
  );
}

export function slide(x: number, y: number, colour: string) {
  return (
    <>
      {contact(x + 100, y, 190)}
      {[x + 120, x + 180].map((at) => slab(at, y - 250, 13, 250, '#6FA8E8', { round: 5 }))}
      {times(5, (i) => slab(x + 126, y - 46 - i * 42, 60, 9, '#FFF6E0', { round: 4 }))}
      <path
        d={
          `M${x + 130} ${y - 214}Q${x + 60} ${y - 200} ${x + 20} ${y - 96}T${x - 90} ${y - 26}v22Q${x + 10} ${y - 8} ${x + 48} ${y - 92}` +
          `T${x + 134} ${y - 186}Z`
        }
        fill={wash([lit(tone(colour), 0.45), tone(colour), shaded(tone(colour), 0.2)], 'slant')}
      />
      <path
        d={`M${x + 100} ${y - 262}L${x + 156} ${y - 320}L${x + 212} ${y - 262}Z`}
        fill={wash([lit(tone('#FFC94F'), 0.4), tone('#F59F3C')], 'slant')}
      />
    </>
  );
}

export function cactus(x: number, y: number, height: number) {
  const own = tone('#5BAF6E');
  const w = height * 0.2;
  const fill = wash([lit(own, 0.45), own, shaded(own, 0.4)], 'right');
  return (
    <>
      {contact(x + w * 0.5, y, height * 0.34)}
      <path
        d={
          `M${x - w * 1.5} ${y - height * 0.72}V${y - height * 0.5}Q${x - w * 1.5} ${y - height * 0.34} ${x} ${y - height * 0.34}` +
          `M${x + w * 1.5} ${y - height * 0.84}V${y - height * 0.6}Q${x + w * 1.5} ${y - height * 0.44} ${x} ${y - height * 0.44}`
        }
        fill="none"
        stroke={own}
        stroke-width={w * 0.62}
        stroke-linecap="round"
      />
      <rect x={x - w / 2} y={y - height} width={w} height={height} rx={w / 2} fill={fill} />
      <path
        d={discs([
          [x, y - height, w * 0.2],
          [x - w * 1.5, y - height * 0.82, w * 0.14],
        ])}
        fill={lit(tone('#FF7FA0'), 0.2)}
      />
      <path
        fill={clear(lit(own, 0.8), 0.5)}
        d={times(6, (i) => touch(x - w * 0.2, y - height * (0.16 + i * 0.13), height * 0.07, 3, 1.57))}
      />
    </>
  );
}

export const shore = (y: number, sand: string) => (
  <>
    <path d={`M-175 ${y}Q60 ${y - 40} 300 ${y + 6}T925 ${y - 6}V1534H-175Z`} fill={clear('#FFFFFF', 0.75)} />
    <path d={`M-175 ${y + 16}Q60 ${y - 22} 300 ${y + 26}T925 ${y + 10}V1534H-175Z`} fill={shaded(tone(sand), 0.2)} />
    <path
      d={`M-175 ${y + 34}Q60 ${y - 4} 300 ${y + 48}T925 ${y + 30}V1534H-175Z`}
      fill={wash([lit(tone(sand), 0.35), tone(sand), shaded(tone(sand), 0.24)])}
    />
    {brushwork(-170, y + 80, 1090, 560, [lit(tone(sand), 0.8), shaded(tone(sand), 0.35)], { strength: 0.2 })}
    {dabs(-100, y + 90, 950, 480, [lit(tone(sand), 0.8), shaded(tone(sand), 0.25)])}
  </>
);

export const parasol = (x: number, y: number, height: number, colour: string) => (
  <g transform={`rotate(9 ${x} ${y})`}>
    {contact(x + 30, y + 4, 130)}
    {slab(x - 5, y - height, 10, height, '#FFF6E0', { round: 4 })}
    {[-1, -0.6, -0.2, 0.2, 0.6].map((side, i) => (
      <path
        d={
          `M${x} ${y - height - 14}Q${x + side * 150} ${y - height} ${x + side * 150} ${y - height * 0.62}` +
          `Q${x + (side + 0.2) * 150} ${y - height * 0.68} ${x + (side + 0.4) * 150} ${y - height * 0.62}` +
          `Q${x + (side + 0.4) * 150} ${y - height} ${x} ${y - height - 14}Z`
        }
        fill={wash([lit(tone(i % 2 ? '#FFF6E0' : colour), 0.4), shaded(tone(i % 2 ? '#FFF6E0' : colour), 0.06 + i * 0.04)])}
      />
    ))}
  </g>
);

export const starfish = (x: number, y: number, size: number) => (
  <path
    fill={lit(tone('#F58A5A'), 0.1)}
    d={times(5, (i) =>
      touch(x + Math.cos(i * 1.257) * size * 0.5, y + Math.sin(i * 1.257) * size * 0.4, size * 1.5, size * 0.42, i * 1.257),
    )}
  />
);

export const reeds = (x: number, y: number, height: number) => (
  <path
    fill={wash([lit(tone('#7DB860'), 0.3), shaded(tone('#4F9A58'), 0.2)])}
    d={times(9, (i) => {
      const long = height * (0.6 + (i % 3) * 0.18);
      const lean = (i - 4) * 0.07;
      return touch(x + (i - 4) * 6 + (lean * long) / 2, y - long * 0.48, long, 7, -1.57 + lean);
    })}
  />
);

export const mushrooms = (x: number, y: number) =>
  [
    [0, 0, 30],
    [34, 6, 20],
  ]
    .map(([dx, dy, s]) => (
      <>
        {slab(x + dx - s * 0.24, y + dy - s, s * 0.48, s, '#FFF3E0', { round: 5 })}
        <path
          d={`M${x + dx - s * 0.8} ${y + dy - s * 0.8}a${s * 0.8} ${s * 0.8} 0 0 1 ${s * 1.6} 0Z`}
          fill={wash([lit(tone('#F2605F'), 0.3), tone('#D9484F')])}
        />
      </>
    ))
    .join('');

export const haystack = (x: number, y: number, width: number) => (
  <>
    {contact(x + 10, y, width * 0.6)}
    <path
      d={`M${x - width / 2} ${y}Q${x - width * 0.5} ${y - width * 0.7} ${x} ${y - width * 0.74}T${x + width / 2} ${y}Z`}
      fill={wash([lit(tone('#F2C24E'), 0.45), tone('#E8AE48'), shaded(tone('#D9963F'), 0.2)], 'slant')}
    />
    {brushwork(x - width * 0.32, y - width * 0.6, width * 0.6, width * 0.5, [lit(tone('#F2C24E'), 0.8), shaded(tone('#D9963F'), 0.3)], {
      count: 9,
      length: 60,
      thick: 4,
      turn: 0.9,
      strength: 0.5,
    })}
  </>
);

export const barn = (x: number, y: number, width: number, colour: string) => (
  <>
    {contact(x + width / 2 + 20, y, width * 0.65)}
    <path
      d={
        `M${x} ${y}V${y - 190}L${x + width * 0.2} ${y - 290}L${x + width / 2} ${y - 340}L${x + width * 0.8} ${y - 290}L${x + width} ${y - 190}` +
        `V${y}Z`
      }
      fill={wash([lit(tone(colour), 0.35), tone(colour), shaded(tone(colour), 0.3)], 'slant')}
    />
    <path fill={clear(shaded(tone(colour), 0.5), 0.3)} d={times(9, (i) => `M${x + 26 + i * 28} ${y - 190}h3v190h-3Z`)} />
    <path
      d={
        `M${x - 16} ${y - 184}L${x + width * 0.18} ${y - 300}L${x + width / 2} ${y - 356}L${x + width * 0.82} ${y - 300}` +
        `L${x + width + 16} ${y - 184}`
      }
      fill="none"
      stroke={lit(tone('#FFF3DC'), 0.3)}
      stroke-width={17}
      stroke-linejoin="round"
    />
    {slab(x + width * 0.28, y - 140, width * 0.44, 140, '#FFF3DC')}
    {slab(x + width * 0.28 + 10, y - 130, width * 0.44 - 20, 130, shaded(colour, 0.2), { round: 4 })}
    <path
      d={
        `M${x + width * 0.28 + 12} ${y - 126}L${x + width * 0.72 - 12} ${y - 4}M${x + width * 0.72 - 12} ${y - 126}` +
        `L${x + width * 0.28 + 12} ${y - 4}`
      }
      stroke={tone('#FFF3DC')}
      stroke-width={9}
    />
    {slab(x + width / 2 - 28, y - 260, 56, 56, '#FFF3DC')}
    {slab(x + width / 2 - 20, y - 252, 40, 40, '#6A4A68')}
  </>
);

/** The edge: meadow on the left, blocks of rock below it, and nothing on the right. */
export const cliffFace = (meadow: string) => {
  const stone = tone('#C09A90');
  const roll = dice(21);
  const block = (x: number, y: number, w: number, hgt: number) => {
    const own = mix(stone, shaded(stone, 0.6), roll(0, 0.5) + (x > 330 ? 0.3 : 0));
    const j = () => roll(-12, 12);
    return (
      <path
        d={`M${x + j()} ${y + j()}L${x + w + 12 + j()} ${y + j()}L${x + w + 10 + j()} ${y + hgt + 16}L${x + j()} ${y + hgt + 16}Z`}
        fill={wash([lit(own, 0.42), own, shaded(own, 0.45)], 'slant')}
      />
    );
  };
  return (
    <>
      <path d="M-175 890H470L430 1534H-175Z" fill={shaded(stone, 0.5)} />
      {times(7, (column) =>
        times(6, (row) => block(-190 + column * 98, 920 + row * 122 - (column % 2) * 40, 98 - (column === 6 ? row * 14 : 0), 122)),
      )}
      {brushwork(-170, 920, 560, 600, [lit(stone, 0.7), shaded(stone, 0.6)], {
        count: 12,
        length: 120,
        thick: 9,
        turn: 1.3,
        strength: 0.22,
      })}
      <path d="M-175 880H500V990Q200 960 -175 1000Z" fill={wash([clear('#3A2470', 0.5), clear('#3A2470', 0)])} />
      <path
        d="M-175 850Q150 836 450 856Q548 866 520 908Q490 938 452 912Q420 960 380 918Q330 970 270 922Q200 980 140 926Q60 970 0 926Q-90 960 -175 930Z"
        fill={wash([lit(tone(meadow), 0.55), tone(meadow), shaded(tone(meadow), 0.4)])}
      />
      <path
        fill={clear(shaded(tone(meadow), 0.4), 0.6)}
        d={times(30, () => touch(roll(-160, 490), roll(880, 916), roll(14, 30), 4, 1.4))}
      />
    </>
  );
};

export const mesa = (x: number, y: number, width: number, height: number) => {
  const own = tone('#E0846A', 0.36);
  return (
    <>
      <path
        d={
          `M${x - width * 0.62} ${y}L${x - width * 0.44} ${y - height * 0.5}L${x - width * 0.36} ${y - height}H${x + width * 0.3}` +
          `L${x + width * 0.4} ${y - height * 0.86}L${x + width * 0.44} ${y - height * 0.44}L${x + width * 0.66} ${y}Z`
        }
        fill={wash([lit(own, 0.45), own, mix(own, light().haze, 0.5)])}
      />
      <path
        d={
          `M${x + width * 0.08} ${y - height}H${x + width * 0.3}L${x + width * 0.4} ${y - height * 0.86}L${x + width * 0.44} ${y - height * 0.44}` +
          `L${x + width * 0.66} ${y}H${x + width * 0.2}L${x + width * 0.12} ${y - height * 0.5}Z`
        }
        fill={clear(shaded(own, 0.4), 0.5)}
      />
      <path
        d={times(8, (i) => touch(x + ((i % 3) - 1) * width * 0.2, y - height * (0.2 + i * 0.095), width * 0.34, 5))}
        fill={clear(shaded(own, 0.5), 0.28)}
      />
    </>
  );
};

export const clockTower = (x: number, y: number, wall: string, roof: string) => (
  <>
    {contact(x + 20, y, 140)}
    {slab(x - 92, y - 420, 184, 420, wall, { round: 2 })}
    <path
      d={`M${x - 116} ${y - 410}L${x} ${y - 560}L${x + 116} ${y - 410}Z`}
      fill={wash([lit(tone(roof), 0.4), tone(roof), shaded(tone(roof), 0.3)], 'slant')}
    />
    {slab(x - 120, y - 418, 240, 16, mix(roof, '#FFFFFF', 0.3))}
    <circle cx={x} cy={y - 318} r={52} fill={tone(roof)} />
    <circle cx={x} cy={y - 318} r={43} fill={tone('#FFFDF4')} />
    <path d={`M${x} ${y - 346}v28l20 12`} fill="none" stroke={tone('#5A3F68')} stroke-width={7} stroke-linecap="round" />
    {slab(x - 52, y - 160, 104, 160, '#FFF8EA', { round: 14 })}
    {[-42, 3].map((dx) => slab(x + dx, y - 148, 39, 148, '#C9705A', { round: 6 }))}
    {slab(x - 80, y - 8, 160, 14, '#E8D8D0')}
  </>
);

/** The tiles that run along the top of a wall. */
export const tiledTop = (y: number, colour: string) => (
  <>
    {band(y, 46, wash([lit(tone(colour), 0.4), tone(colour), shaded(tone(colour), 0.4)]))}
    <path d={times(40, (i) => `M${frame.left + i * 28} ${y}h6v46h-6Z`)} fill={clear(shaded(tone(colour), 0.6), 0.4)} />
    <path d={discs(Array.from({ length: 40 }, (_, i) => [frame.left + 17 + i * 28, y + 46, 11]))} fill={shaded(tone(colour), 0.12)} />
    {slab(frame.left, y - 12, frame.width, 18, mix(colour, '#FFD36A', 0.3))}
  </>
);

export const pavilion = (x: number, y: number) => (
  <>
    {[-84, -30, 24, 76].map((dx) => slab(x + dx, y - 150, 12, 160, '#C9504A', { far: 0.22 }))}
    {sweptRoof(x, y - 140, 270, 70, '#4A8088', { far: 0.22 })}
    {slab(x - 62, y - 250, 124, 46, '#F3E3C8', { far: 0.22 })}
    {sweptRoof(x, y - 240, 180, 66, '#4A8088', { far: 0.22 })}
  </>
);

export const petals = (count: number) => {
  const roll = dice(12);
  return <path fill={lit(tone('#FFA9C4'), 0.3)} d={times(count, () => touch(roll(-100, 860), roll(420, 1250), 17, 8, roll(0, 3)))} />;
};
