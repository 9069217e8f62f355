/** Places in the open. The ground begins near y 830; keep y 860…1130 calm: figures act there. */
import { clear, wash } from '../base';
import { band, halo, slab, times } from './brush';
import { frame, lit, shaded, tone } from './light';
import { air, cloud, ground, mountains, sky, water } from './nature';
import type { Look } from './place';
import { bush, grass, nearLeaves, tree, woods } from './plants';
import { clockTower } from './sights';
import { bench, house, lane, road, skyline, streetLamp } from './town';

export const outdoorPlaces = {
  'city-street': ({ accent = '#F26D6D' }: Look) => (
    <>
      {sky({ horizon: 800, clouds: 3 })}
      {skyline(800, 430, { far: 0.7, seed: 2 })}
      {skyline(800, 270, { far: 0.42, seed: 5, colour: '#8E7FC8' })}
      {house(-140, 822, 300, 520, { wall: '#F5B79A', roof: '#A86A8C', floors: 3, shop: accent })}
      {house(180, 822, 200, 330, { wall: '#FFE6B4', roof: '#E8836A', floors: 2, shop: '#4FB0A8' })}
      {house(400, 822, 190, 390, { wall: '#A9D4DC', roof: '#5F7FC0', floors: 2, shop: '#F7B23E' })}
      {house(612, 822, 290, 560, { wall: '#E9B7CC', roof: '#8C6BB8', floors: 3, shop: '#6B8FE0' })}
      {road(820, 300)}
      {streetLamp(165, 860, 330)}
      {streetLamp(606, 860, 330)}
      {air(0.26)}
    </>
  ),

  park: ({ ground: meadow = '#7CCB5E' }: Look) => (
    <>
      {sky({ horizon: 800, seed: 2 })}
      {skyline(760, 220, { far: 0.75, seed: 7 })}
      {woods(790, 150, '#4E9F6A', { far: 0.4, seed: 3 })}
      {ground(800, meadow)}
      <ellipse cx={470} cy={846} rx={190} ry={25} fill={wash([lit(tone('#58B9DC'), 0.6), tone('#58B9DC')])} />
      {grass(880, '#56AC4A', { flowers: ['#FFFFFF', '#FFD45C'] })}
      {lane(210, 806, { sway: -60, near: 520 })}
      {tree(60, 870, 470, { seed: 4 })}
      {tree(700, 850, 400, { seed: 8, colour: '#6DBB48' })}
      {tree(560, 826, 200, { seed: 2, far: 0.3 })}
      {bench(530, 924, 170)}
      {streetLamp(300, 850, 210, { far: 0.15 })}
      {bush(-10, 960, 160)}
      {nearLeaves()}
      {air()}
    </>
  ),

  'school-yard': ({ wall = '#F6B98C', accent = '#E3635A', ground: court = '#E2A58C' }: Look) => (
    <>
      {sky({ horizon: 800, seed: 3 })}
      {woods(800, 170, '#4FA468', { far: 0.4, seed: 8 })}
      {house(-60, 812, 870, 330, { wall, roof: accent, floors: 2, shop: '' })}
      {clockTower(375, 812, '#FFE9C8', '#5F86C8')}
      {ground(812, court, { wave: 3 })}
      <path d="M150 905H600L760 1270H-10Z M375 905V1270" fill="none" stroke={clear('#FFF8E8', 0.5)} stroke-width={8} />
      <ellipse cx={375} cy={1062} rx={110} ry={40} fill="none" stroke={clear('#FFF8E8', 0.5)} stroke-width={8} />
      {tree(20, 880, 420, { seed: 3 })}
      {tree(740, 880, 440, { seed: 12 })}
      {air(0.25)}
    </>
  ),

  bridge: ({ accent = '#C98450' }: Look) => (
    <>
      {sky({ horizon: 780, seed: 6 })}
      {mountains(780, 320, '#7D8FD0', { snow: true, seed: 4 })}
      {woods(800, 110, '#4E9F6A', { far: 0.38 })}
      {water(790, 760, '#3FAFC8')}
      {[60, 375, 690].map((x) => (
        <>
          {slab(x - 26, 1120, 52, 250, '#A8765A')}
          {halo(x, 1372, 90, '#FFFFFF', 0.5, 16)}
        </>
      ))}
      {band(1132, 90, wash([clear('#1E2A66', 0.5), clear('#1E2A66', 0)]))}
      {times(9, (i) => slab(frame.left + 20 + i * 134, 810, 20, 230, accent, { round: 6 }))}
      {slab(frame.left, 826, frame.width, 18, accent)}
      {slab(frame.left, 890, frame.width, 14, accent)}
      {slab(frame.left, 960, frame.width, 150, accent, { round: 0 })}
      {times(23, (i) => (
        <rect x={frame.left + i * 50} y={962} width={4} height={146} fill={clear(shaded(tone(accent), 0.6), 0.45)} />
      ))}
      {slab(frame.left, 1106, frame.width, 30, shaded(accent, 0.25), { round: 0 })}
      {halo(300, 1010, 420, lit(tone(accent), 0.8), 0.4, 60)}
      {air(0.26)}
    </>
  ),

  sky: () => (
    <>
      {sky({ horizon: 1560, clouds: 4, seed: 3 })}
      {[
        [90, 1010, 460],
        [690, 1090, 480],
        [330, 1210, 620],
        [-10, 1330, 560],
        [720, 1370, 620],
      ].map(([x, y, w], i) => cloud(x, y, w, { seed: i + 2 }))}
      {air()}
    </>
  ),
} satisfies Record<string, (look: Look) => string>;
