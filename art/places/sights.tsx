/** Things that belong to one kind of place outdoors: farm, desert, shore, courtyard. */
import { clear, mix, wash } from '../base';
import { band, brushwork, contact, dabs, dice, discs, slab, times, touch } from './brush';
import { frame, light, lit, shaded, tone } from './light';
import { sweptRoof } from './town';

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
