/** Where they dress up, and where they are going. */
import { clear, fill, thing } from 'art';
import { band, halo, slab, spotlight, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { drape, room } from 'art/places/rooms';

const bulbs = (x: number, y: number, width: number, height: number) => {
  const spots: [number, number][] = [];
  for (let i = 0; i < 7; i++) spots.push([x, y + 60 + (i * (height - 80)) / 6], [x + width, y + 60 + (i * (height - 80)) / 6]);
  for (const [dx, dy] of [
    [0.14, 22],
    [0.36, 4],
    [0.64, 4],
    [0.86, 22],
  ])
    spots.push([x + dx * width, y + dy]);
  return spots.map(([cx, cy]) => halo(cx, cy, 32, '#FFE08A', 0.7) + <circle cx={cx} cy={cy} r="10" fill="#FFF8DC" />).join('');
};

const mirror = (middle: number) => (
  <>
    {slab(middle - 104, 322, 208, 560, '#F2B04E', { round: 70 })}
    {slab(middle - 84, 342, 168, 520, '#CFF0F4', { round: 56 })}
    <path
      d={`M${middle - 84} 620L${middle + 84} 400V470L${middle - 84} 690ZM${middle - 84} 730L${middle + 84} 510V530L${middle - 84} 750Z`}
      fill={clear('#FFFFFF', 0.45)}
    />
    {bulbs(middle - 94, 332, 188, 540)}
  </>
);

export const backstage = (stands: number[]) =>
  painted('day', 'indoors', () => (
    <>
      {room({ wall: '#C9567F', pattern: 'stripes', floor: 'wood', floorColour: '#B9785A', horizon: 846 })}
      {drape(-175, -200, 150, 1060, '#7A4FC9')}
      {drape(775, -200, 150, 1060, '#7A4FC9')}
      {stands.map(mirror)}
      {vignette(0.2)}
    </>
  ));

const lights = ['#FF8FD0', '#8FD8FF', '#FFE08A', '#B98CFF'];
/** Tiles that light up, wider towards the viewer. */
const danceFloor = times(5, (row) => {
  const [far, near] = [row, row + 1].map((i) => 840 + 46 * i + 20 * i * i);
  return times(12, (column) => {
    const x = (i: number, y: number) => 375 + (i - 6) * (y - 560) * 0.42;
    return fill(
      `M${x(column, far)} ${far}H${x(column + 1, far)}L${x(column + 1, near)} ${near}H${x(column, near)}Z`,
      lights[(column * 3 + row * 2) % 4],
      (column + row) % 2 ? 0.42 : 0.16,
    );
  });
});
export const nightclub = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#5A3A9A', pattern: 'panels', floor: 'tiles', floorColour: '#7A4FB0', horizon: 840, skirting: '#FF8FD0' })}
    {band(-200, 1800, clear('#2A1560', 0.3))}
    {danceFloor}
    {drape(-175, -200, 250, 1050, '#D8355A')}
    {drape(675, -200, 250, 1050, '#D8355A')}
    {times(26, (i) => halo(-150 + ((i * 211) % 1060), 180 + ((i * 137) % 640), 20 + (i % 3) * 7, lights[i % 4], 0.75))}
    {spotlight(375, 240, 120, 960, 190, { colour: lights[1] })}
    {spotlight(375, 240, 375, 980, 200, { colour: lights[2] })}
    {spotlight(375, 240, 630, 960, 190, { colour: lights[0] })}
    {halo(375, 250, 190, '#FFFFFF', 0.6)}
    {thing('mirrorBall', { size: 150, x: 375, y: 260 })}
    {vignette(0.3)}
  </>
));

export const alley = painted('night', 'indoors', () => (
  <>
    {room({ wall: '#A58FC8', pattern: 'bricks', floor: 'stone', horizon: 1000, skirting: '' })}
    {halo(375, 520, 480, '#FFE0A0', 0.5)}
    {vignette(0.3)}
  </>
));
