/** Backdrops of another format: scrolling ones, 1500 wide, and two places one above the other. */
import { wash } from '../base';
import { band, slab, times } from './brush';
import { frame, type LightName, light, painted, wrap } from './light';
import { cloud, ground, hill, mountains, wisps } from './nature';
import { bush, grass, tree, woods } from './plants';
import { house, road, skyline, streetLamp } from './town';

export const scrollWidth = 1500;

const openSky = () => (
  <>
    {band(frame.top, 1060, wash(light().sky))}
    {wrap(wisps(800, 3))}
    {wrap(cloud(220, 210, 330), cloud(640, 360, 230, { seed: 3 }), cloud(1010, 170, 380, { seed: 5 }), cloud(1350, 430, 210, { seed: 8 }))}
  </>
);

const scenes = {
  street: () => (
    <>
      {openSky()}
      {wrap(skyline(800, 430, { far: 0.7, seed: 2 }))}
      {wrap(skyline(800, 280, { far: 0.45, seed: 5, colour: '#8E7FC8' }))}
      {wrap(
        [
          ['#F5B79A', '#A86A8C', 430, '#F26D6D'],
          ['#FFE6B4', '#E8836A', 300, '#4FB0A8'],
          ['#A9D4DC', '#5F7FC0', 480, '#F7B23E'],
          ['#E9B7CC', '#8C6BB8', 340, '#6B8FE0'],
          ['#D6E8B0', '#4FA08C', 400, '#F28A4E'],
          ['#FFD0A8', '#D9605F', 310, '#8C6BE0'],
        ]
          .map(([wall, roof, height, shop], i) =>
            house(12 + i * 250, 822, 224, +height, {
              wall: String(wall),
              roof: String(roof),
              floors: +height > 390 ? 3 : 2,
              shop: String(shop),
            }),
          )
          .join(''),
      )}
      {road(820, 300)}
      {wrap(times(3, (i) => streetLamp(130 + i * 500, 862, 320)))}
      {wrap(tree(380, 866, 260, { seed: 4 }), tree(1130, 866, 280, { seed: 7 }))}
    </>
  ),

  forest: () => (
    <>
      {openSky()}
      {wrap(mountains(800, 330, '#7D8FD0', { far: 0.6, seed: 4, snow: true, count: 6 }))}
      {woods(800, 170, '#4E9F7A', { far: 0.55 })}
      {hill(850, 70, '#7CC068', { far: 0.25, seed: 5 })}
      {wrap(
        times(9, (i) =>
          tree(80 + i * 166, 850 + (i % 2) * 8, 300 + ((i * 7) % 4) * 40, {
            kind: i % 3 === 1 ? 'pine' : 'round',
            seed: i + 2,
            far: 0.22,
            colour: i % 3 === 1 ? '#2F8A68' : '#5CB052',
          }),
        ),
      )}
      {ground(862, '#7CC65C')}
      {wrap(
        tree(190, 930, 520, { seed: 5 }),
        tree(700, 910, 460, { kind: 'pine', colour: '#2F8A5E' }),
        tree(1220, 930, 560, { seed: 9, colour: '#5DB84A' }),
        bush(460, 930, 160),
        bush(980, 926, 190, { seed: 4 }),
      )}
      {wrap(grass(880, '#5DAF4C', { flowers: ['#FFE27A', '#FFFFFF', '#FF9DB5'] }))}
    </>
  ),
};

/** A backdrop whose right edge continues at its left. Crop it to 0…1500 and draw it again every 1500. */
export type ScrollingName = keyof typeof scenes;
export const scrollingNames = Object.keys(scenes) as ScrollingName[];

export const scrolling = (name: ScrollingName, { light = 'day' as LightName } = {}) =>
  painted(light, 'outdoors', scenes[name], { scroll: scrollWidth });

/**
 * Two painted places, one above the other, each with its floor in view: figures stand
 * around y 560 upstairs and y 1230 downstairs.
 */
export const split = (upper: string, lower: string) => (
  <>
    <svg x={frame.left} y={frame.top} width={frame.width} height={856} viewBox={`${frame.left} 210 ${frame.width} 856`}>
      {upper}
    </svg>
    <svg x={frame.left} y={680} width={frame.width} height={854} viewBox={`${frame.left} 420 ${frame.width} 854`}>
      {lower}
    </svg>
    {painted('day', 'indoors', () => (
      <>
        {band(684, 60, wash(['#2C1A5C77', '#2C1A5C00']))}
        {slab(frame.left, 652, frame.width, 32, '#C98450', { round: 0 })}
      </>
    ))}
  </>
);
