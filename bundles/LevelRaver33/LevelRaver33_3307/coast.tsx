/** The coast road: sky and sea stand still, the rape fields and the tarmac run past. */
import { clear, dot, fill, stroke, wash } from 'art';
import { brushwork, dice, slab, times } from 'art/places/brush';
import { painted, wrap } from 'art/places/light';
import { hill, sky, water } from 'art/places/nature';
import { bush } from 'art/places/plants';

export const seaside = painted(
  'day',
  'outdoors',
  () => sky({ horizon: 440, clouds: 0 }) + hill(440, 46, '#6FA8B8', { far: 0.5, foot: 20 }) + water(436, 200, '#19BFC8'),
);

export const round = 2600;

/** A little longer than the strip, so that no line shows where it joins. */
const band = (y: number, tall: number, paint: string) => <rect x={-8} y={y} width={round + 16} height={tall} fill={paint} />;

const windmill = (x: number) =>
  fill(`M${x - 8} 560L${x - 3} 390H${x + 3}L${x + 8} 560Z`, '#FFFFFF') +
  times(3, (i) => <path d="M0 0Q14 -30 0 -84Q-6 -30 0 0Z" fill="#FFFFFF" transform={`translate(${x} 390) rotate(${i * 120 + x})`} />);
const lighthouse = (x: number) =>
  fill(`M${x - 34} 560L${x - 22} 390H${x + 22}L${x + 34} 560Z`, '#FFF6EA') +
  fill(`M${x - 26} 440H${x + 26}L${x + 29} 480H${x - 29}Z`, '#F2545B') +
  slab(x - 18, 360, 36, 30, '#FFE27A') +
  fill(`M${x - 30} 362L${x} 334L${x + 30} 362Z`, '#F2545B');
const flowers = (top: number, tall: number, size: number) => {
  const roll = dice(top);
  return (
    band(top, tall, wash(['#FFE14A', '#C8D23C'])) +
    wrap(
      times(150, (i) =>
        dot(
          Math.round(roll(0, round)),
          Math.round(top + (i % 3 ? roll(0, tall) : 0)),
          Math.round(size * roll(0.6, 1.3)),
          i % 4 ? '#FFE95E' : '#9CC43C',
        ),
      ),
    )
  );
};

export const roadside = painted(
  'day',
  'outdoors',
  () => (
    <>
      {windmill(420) + windmill(700) + lighthouse(1300) + windmill(2050)}
      {flowers(540, 70, 11)}
      {bush(980, 590, 130) + bush(1720, 590, 150, { seed: 3 }) + bush(2400, 590, 120, { seed: 5 })}
      {band(606, 700, wash(['#A9A6C0', '#77739A']))}
      {brushwork(0, 620, round, 660, ['#FFFFFF', '#4A4470'], { count: 22, length: 420, thick: 8 })}
      {times(20, (i) => slab(i * 130 + 50, 574, 14, 40, '#FFFFFF', { round: 4 }))}
      {band(578, 12, '#F4F6FF') + band(624, 7, '#F4F6FF') + band(1276, 12, '#F4F6FF')}
      {times(5, (i) => fill(`M${i * 520 + 70} 850h280l-14 22h-280Z`, '#FFF3C8'))}
      {flowers(1306, 240, 20)}
    </>
  ),
  { scroll: round },
);

export const streak = stroke('M-150 0H150M-60 22H90', 7, clear('#FFFFFF', 0.85));
