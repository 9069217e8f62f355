/** Streets, yards and gardens. The ground begins near y 830; keep y 860…1130 calm: figures act there. */
import { clear, mix, wash } from '../base';
import { band, halo, motes, slab, times, touch } from './brush';
import { frame, light, lit, shaded, shine, tone } from './light';
import { air, ground, hill, mountains, rock, sky, water } from './nature';
import type { Look } from './place';
import { bush, grass, nearLeaves, tree, woods } from './plants';
import { barn, clockTower, haystack, pavilion, petals, slide, swing, tiledTop } from './sights';
import { bench, fence, gravestone, house, lane, lantern, road, skyline, streetLamp, sweptRoof } from './town';

export const townPlaces = {
  'village-street': ({ ground: meadow = '#86CC62', wall = '#FFE3B8', accent = '#EC6F5B' }: Look) => (
    <>
      {sky({ horizon: 800 })}
      {hill(720, 110, '#7FB7A0', { far: 0.55, seed: 4 })}
      {woods(790, 100, '#4E9F6A', { far: 0.45 })}
      {house(250, 800, 130, 110, { wall: '#F8D0C0', roof: '#8C7BD0', far: 0.35 })}
      {house(420, 806, 120, 120, { wall: '#FFF0CC', roof: '#4FA7A0', far: 0.28 })}
      {ground(805, meadow)}
      {grass(880, '#5DAF4C', { flowers: ['#FFE27A', '#FF9DB5', '#FFFFFF'] })}
      {lane(390, 806)}
      {house(-110, 880, 290, 260, { wall, roof: accent, floors: 2 })}
      {house(590, 870, 270, 230, { wall: '#CFE8DF', roof: '#5C86D0', floors: 2 })}
      {bush(200, 890, 90, { seed: 4 })}
      {bush(575, 884, 100, { seed: 6 })}
      {fence(950, '#FFF6E4', { height: 66, to: 60 })}
      {fence(944, '#FFF6E4', { height: 66, from: 700 })}
      {air()}
    </>
  ),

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

  playground: ({ ground: sand = '#F3D49A', accent = '#F2605F' }: Look) => (
    <>
      {sky({ horizon: 800, seed: 5 })}
      {woods(790, 170, '#5AB06A', { far: 0.35, seed: 5 })}
      {ground(796, '#84CC62')}
      {fence(830, '#FFF6E4', { height: 76, far: 0.15 })}
      <ellipse cx={375} cy={1060} rx={560} ry={170} fill={wash([lit(tone(sand), 0.45), tone(sand), shaded(tone(sand), 0.2)])} />
      {swing(70, 900, 250, accent)}
      {slide(540, 910, accent)}
      {tree(-70, 850, 420, { seed: 6 })}
      {tree(860, 850, 460, { seed: 9 })}
      {grass(880, '#56AC4A', { flowers: ['#FFD45C', '#FF9DB5'] })}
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

  courtyard: ({ wall = '#F3E3C8', accent = '#D8483E' }: Look) => (
    <>
      {sky({ horizon: 800, seed: 2, clouds: 3 })}
      {hill(560, 260, '#7FA8C8', { far: 0.72, seed: 6, step: 130 })}
      {hill(590, 150, '#6FA8B0', { far: 0.5, seed: 3, step: 120 })}
      {pavilion(110, 570)}
      {tree(700, 700, 420, { seed: 4, colour: '#F29AB4', far: 0.08 })}
      {slab(frame.left, 560, frame.width, 262, wall, { round: 0 })}
      {band(572, 40, wash([clear('#3A2470', 0.4), clear('#3A2470', 0)]))}
      {tiledTop(530, '#4A8088')}
      {slab(214, 540, 322, 50, wall)}
      {sweptRoof(375, 552, 420, 84, '#4A8088')}
      <circle cx={375} cy={690} r={132} fill={tone('#8A8098')} />
      <circle cx={375} cy={690} r={116} fill={wash([light().sky[2], light().haze])} />
      <path d="M289 768Q370 752 461 768A116 116 0 0 1 289 768Z" fill={wash([lit(tone('#8CC878', 0.2), 0.4), tone('#8CC878', 0.2)])} />
      {tree(350, 776, 170, { seed: 5, far: 0.25 })}
      {[40, 640].map((x) => (
        <>
          {slab(x, 640, 72, 96, accent, { round: 6 })}
          {times(3, (i) => slab(x + 10 + i * 20, 650, 8, 76, '#FFE6B0', { round: 2 }))}
        </>
      ))}
      {ground(818, '#CFC4C8', { wave: 0 })}
      <path
        fill="none"
        stroke={clear('#7A6A90', 0.22)}
        stroke-width={4}
        d={
          times(9, (i) => `M${375 + (i - 4) * 110} 822L${375 + (i - 4) * 330} 1534`) +
          [880, 970, 1100, 1290].map((y) => `M-175 ${y}H925`).join('')
        }
      />
      {lantern(190, 660, 38, accent)}
      {lantern(560, 660, 38, accent)}
      {bush(20, 880, 150, { seed: 2 })}
      {rock(690, 880, 110)}
      {rock(630, 888, 60)}
      {air(0.26)}
      {petals(18)}
    </>
  ),

  road: ({ ground: meadow = '#9CCB5C' }: Look) => (
    <>
      {sky({ horizon: 790, seed: 4 })}
      {mountains(790, 260, '#8C95D6', { far: 0.5, seed: 2 })}
      {hill(790, 60, '#7FC07A', { far: 0.35 })}
      {ground(800, meadow)}
      {grass(880, '#6CAF48')}
      {lane(420, 800, { colour: '#8D88A8', near: 760, marks: true, sway: 60 })}
      {times(5, (i) => slab(250 - i * i * 16, 838 + i * i * 15, 8 + i * 2, 36 + i * 9, '#FFF8EA', { round: 3 }))}
      {tree(90, 850, 230, { kind: 'pine', colour: '#3F9468', far: 0.12 })}
      {tree(10, 880, 330, { kind: 'pine', colour: '#358A5C' })}
      {tree(680, 850, 300, { seed: 5 })}
      {bush(760, 930, 170)}
      {air()}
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

  farm: ({ ground: meadow = '#A6CC58', accent = '#D9534A' }: Look) => (
    <>
      {sky({ horizon: 790, seed: 1 })}
      {hill(760, 90, '#E6CC6A', { far: 0.3, seed: 2 })}
      {hill(800, 60, '#A9CF62', { far: 0.2, seed: 5 })}
      <path fill={clear(tone('#D9A84A'), 0.4)} d={times(12, (i) => touch(-100 + i * 90, 770 + (i % 3) * 8, 130, 7, -0.16))} />
      {ground(815, meadow)}
      {barn(60, 860, 270, accent)}
      {tree(650, 850, 360, { seed: 10 })}
      {fence(890, '#FFF6E4', { height: 74, from: 330 })}
      {haystack(520, 930, 120)}
      {haystack(-40, 940, 150)}
      {grass(880, '#7DB048', { flowers: ['#FFE27A', '#F2605F'] })}
      {air()}
    </>
  ),

  graveyard: ({ ground: meadow = '#6FA07C' }: Look) => (
    <>
      {sky({ horizon: 800, clouds: 3, seed: 4 })}
      {hill(760, 120, '#6C86A8', { far: 0.5, seed: 9 })}
      {house(470, 740, 100, 110, { wall: '#8F8AB0', roof: '#5A5088', far: 0.35 })}
      {woods(800, 70, '#4F7F80', { far: 0.5, seed: 4 })}
      {ground(810, meadow)}
      {fence(840, '#4A4470', { height: 96, gap: 26, post: 9, far: 0.1 })}
      {gravestone(270, 860, 50, { far: 0.25, tilt: -4 })}
      {gravestone(370, 850, 44, { far: 0.3, cross: true })}
      {gravestone(480, 866, 54, { far: 0.22, tilt: 5 })}
      {tree(70, 920, 560, { kind: 'bare', seed: 5 })}
      {gravestone(170, 950, 92, { tilt: -6 })}
      {gravestone(610, 940, 86, { tilt: 4 })}
      {gravestone(715, 990, 100, { cross: true, tilt: 7 })}
      {halo(200, 870, 460, light().haze, 0.65, 50)}
      {halo(620, 990, 420, light().haze, 0.45, 46)}
      {motes(14, { colour: '#B8FFD0', from: 600 })}
      {grass(880, '#4F8068')}
    </>
  ),

  'roof-at-night': ({ ground: deck = '#8A7FB0' }: Look) => (
    <>
      {sky({ horizon: 900, clouds: 2, seed: 5 })}
      {skyline(900, 470, { far: 0.6, seed: 3 })}
      {skyline(900, 300, { far: 0.3, seed: 8, colour: '#6A6FC0' })}
      {halo(400, 860, 640, '#FF9F7A', 0.5, 130)}
      {slab(frame.left, 812, frame.width, 60, deck, { round: 0 })}
      {slab(frame.left, 800, frame.width, 22, mix(deck, '#FFFFFF', 0.2), { round: 5 })}
      {ground(872, deck, { wave: 0 })}
      {slab(40, 640, 150, 250, '#B08AA8')}
      {slab(24, 626, 182, 24, '#C9A0B8')}
      {slab(74, 740, 80, 150, '#6A5A9A')}
      {light().dark && (
        <>
          {shine(115, 710, 230, '#FFC060', 1)}
          {halo(115, 706, 80, '#FFE0A0', 0.9)}
        </>
      )}
      {[590, 690].map((x) => slab(x, 690, 10, 190, '#6A5F98', { round: 4 }))}
      {slab(570, 600, 150, 110, '#C88A70', { round: 16 })}
      <path d="M556 606L645 548L734 606Z" fill={wash([tone('#E0A080'), tone('#9A5F78')])} />
      {shine(250, 960, 420, '#FFB060', 0.9, 130)}
      {halo(180, 900, 260, '#FFC870', 0.4, 44)}
      {times(9, (i) => (
        <>
          {halo(210 + i * 46, 690 + Math.sin((i / 8) * Math.PI) * 44, 26, '#FFC860', 0.9)}
          <circle cx={210 + i * 46} cy={690 + Math.sin((i / 8) * Math.PI) * 44} r={6} fill="#FFF3C0" />
        </>
      ))}
    </>
  ),
} satisfies Record<string, (look: Look) => string>;
