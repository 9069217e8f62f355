/** The hall where the dead wait for their burial, shuttered against the morning. */
import { box, clear, dot, fill, put, stroke, wash } from 'art';
import { band, halo, motes, slab, times, vignette } from 'art/places/brush';
import { web } from 'art/places/fittings';
import { painted, tone } from 'art/places/light';
import { drape, room } from 'art/places/rooms';
import { lantern } from 'art/places/town';

const wreath = (x: number, y: number) =>
  stroke(`M${x - 30} ${y + 130}L${x} ${y}L${x + 30} ${y + 130}`, 6, tone('#8A6A50')) +
  times(12, (i) => dot(x + Math.cos(i * 0.524) * 48, y + Math.sin(i * 0.524) * 48, 16, tone(i % 2 ? '#E8F4F0' : '#F4D978', 0.2))) +
  dot(x, y, 32, tone('#B48AD8', 0.2));

/** Somebody in there is awake. */
const coffin = (x: number) =>
  fill(`M${x - 34} 366H${x + 34}L${x + 56} 420L${x + 38} 566H${x - 38}L${x - 56} 420Z`, tone('#6B4444')) +
  fill(`M${x - 26} 378H${x + 26}L${x + 43} 422L${x + 29} 556H${x - 29}L${x - 43} 422Z`, '#14202E') +
  [-12, 12].map((eye) => dot(x + eye, 432, 9, '#E8FFD0') + dot(x + eye + 3, 434, 4, '#14202E')).join('') +
  fill(`M${x - 52} 452L${x + 50} 444L${x + 36} 566H${x - 38}Z`, tone('#94593E'));

const step = (y: number, tall: number) => slab(-175, y, 1100, tall, '#4F8A96', { round: 0 }) + band(y, 22, tone('#8CC6C8'));

const hall = (wall: string, glow: string, furniture: () => string) =>
  painted('day', 'indoors', () => (
    <>
      {room({ wall, pattern: 'bricks', floor: 'stone', horizon: 866, floorColour: '#3F6680', skirting: '#2A4A5E' })}
      {halo(375, 560, 470, glow, 0.45, 340)}
      {furniture()}
      {drape(-175, -200, 200, 1030, '#9FC4D0') + drape(725, -200, 200, 1030, '#9FC4D0')}
      {slab(-175, 206, 1100, 24, '#3A2A3E', { round: 0 })}
      {web(20, 230, 1, 130)}
      {[130, 660].map((x) => halo(x, 286, 110, glow, 0.6) + lantern(x, 286, 38, '#D8FFE8')).join('')}
      {band(800, 150, wash([clear(glow, 0), clear(glow, 0.25), clear(glow, 0)]))}
      {motes(22, { colour: glow, size: 8, from: 260, to: 1200 })}
      {vignette(0.5)}
    </>
  ));

export const shuttered = hall('#1F5468', '#7DF0D0', () =>
  [
    halo(375, 290, 210, '#FFE98A', 0.9, 96),
    fill(box(257, 252, 236, 76, 8), '#BFEAFF'),
    coffin(190) + coffin(560) + wreath(70, 430) + wreath(375, 430) + wreath(680, 430),
    step(560, 270),
    times(
      5,
      (i) =>
        slab(40 + i * 140, 620, 110, 170, '#3A6C7C') +
        halo(95 + i * 140, 690, 60, '#7DF0D0', 0.5) +
        slab(87 + i * 140, 700, 16, 90, '#FFF3DC') +
        halo(95 + i * 140, 686, 14, '#FFFFFF', 1, 24),
    ),
    step(822, 46),
  ].join(''),
);
export const atEase = hall('#4A3A8C', '#FFB8E0', () => wreath(680, 460) + put(coffin(0), { x: 396, y: 300 }));
