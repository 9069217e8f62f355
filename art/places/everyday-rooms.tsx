/** Rooms of everyday life. The floor begins at y 800; keep y 860…1130 calm: figures act there. */
import { clear, wash } from '../base';
import { band, brushwork, halo, slab, times } from './brush';
import { bedsideLamp, books, clock, desk, diningTable, drip, globe, heartScreen } from './fittings';
import { bed, cabinet, picture, plant, rug, shelf, sofa, table } from './furniture';
import { lit, shaded, shine, tone } from './light';
import type { Look } from './place';
import { drape, hangingLamp, outlook, pane, room, sunfall } from './rooms';
import { lantern, skyline } from './town';

export const everydayRooms = {
  'living-room': ({ wall = '#8FD6C4', ground = '', accent = '#F2736B', floor = 'wood', pattern = 'stripes' }: Look) => (
    <>
      {room({ wall, floor, pattern, floorColour: ground })}
      {pane(80, 270, 210, 290, { curtain: '#FFB27A' })}
      {picture(410, 300, 130, 104)}
      {picture(430, 436, 90, 80, { colour: '#8C6BE0', art: '#FFB98A' })}
      {shelf(606, 846, 220, 500)}
      {sofa(236, 872, 340, accent)}
      {plant(110, 880, 270)}
      {sofa(-150, 900, 180, '#F7B955', { seats: 1 })}
      {hangingLamp(375, 110)}
      {rug(375, 1010, 620, '#5BA8D8')}
      {sunfall(150, 340)}
    </>
  ),

  bedroom: ({ wall = '#C3B4F0', ground = '#E0A878', accent = '#FF8FB1', floor = 'wood', pattern = 'dots' }: Look) => (
    <>
      {room({ wall, floor, pattern, floorColour: ground })}
      {pane(280, 250, 200, 260, { curtain: '#FFE3A8' })}
      {picture(60, 330, 120, 120, { colour: '#FFF3DC', art: '#F7A8C0' })}
      {cabinet(590, 850, 240, 440, '#F3D2B0', { columns: 2 })}
      {bed(30, 872, 450, { cover: accent })}
      {cabinet(-140, 860, 130, 130, '#F3D2B0', { columns: 1, rows: 2 })}
      {bedsideLamp(530, 850)}
      {rug(400, 1020, 560, '#8FC8F0')}
      {sunfall(320, 330)}
    </>
  ),

  classroom: ({ wall = '#F9DFA4', ground = '', accent = '#3F8F74', floor = 'wood', pattern = 'panels' }: Look) => (
    <>
      {room({ wall, floor, pattern, floorColour: ground })}
      {slab(150, 260, 450, 280, '#B97846', { round: 10 })}
      <rect
        x={166}
        y={276}
        width={418}
        height={248}
        rx={4}
        fill={wash([lit(tone(accent), 0.2), tone(accent), shaded(tone(accent), 0.3)], 'slant')}
      />
      {brushwork(190, 300, 370, 190, ['#FFFFFF'], { count: 14, length: 170, thick: 12, turn: -0.3, strength: 0.07 })}
      {slab(190, 532, 370, 14, '#D9965B')}
      {times(3, (i) => slab(230 + i * 34, 524, 24, 8, ['#FFFFFF', '#FFD34E', '#FF9FB1'][i], { round: 3 }))}
      {clock(375, 180, 44)}
      {pane(-60, 280, 150, 280)}
      {pane(664, 280, 150, 280)}
      {table(240, 842, 270, 110, '#C98450')}
      {times(5, (i) => slab(280 + i * 3, 706 - i * 0, 12, 14, '#F2736B'))}
      {books(296, 720)}
      {globe(452, 720)}
      {shelf(640, 842, 200, 180, { rows: 2 })}
      {plant(66, 846, 190)}
      {sunfall(20, 330)}
    </>
  ),

  office: ({ wall = '#B9D4EC', ground = '#8FA2C8', accent = '#F59F5A', floor = 'carpet', pattern = 'plain' }: Look) => (
    <>
      {room({ wall, pattern, floor, floorColour: ground })}
      {slab(-40, 230, 560, 330, '#FFF7E6')}
      {outlook(-24, 246, 528, 298)}
      {skyline(544, 190, { far: 0.5, foot: 0, from: -24, to: 504 })}
      {times(2, (i) => slab(150 + i * 176, 246, 12, 298, '#FFF7E6', { round: 2 }))}
      {times(7, (i) => slab(-24, 250 + i * 12, 528, 5, '#FFFFFF', { round: 2 }))}
      {clock(630, 270, 46)}
      {shelf(590, 846, 230, 460, { of: 'boxes', colour: '#D9B08A' })}
      {desk(60, 850, accent)}
      {plant(528, 856, 190, { pot: '#FFF3DC' })}
      {cabinet(-150, 850, 130, 250, '#8C9BC8', { columns: 1, rows: 3 })}
      {sunfall(180, 320, { width: 260 })}
    </>
  ),

  restaurant: ({ wall = '#E88A6A', ground = '#A8654A', accent = '#D9483E', floor = 'wood', pattern = 'panels' }: Look) => (
    <>
      {room({ wall, floor, pattern, floorColour: ground, skirting: '#8A4A3C' })}
      {pane(250, 270, 250, 230, { frame: '#8A4A3C', bars: 3, curtain: '#FFE3A8' })}
      {picture(60, 320, 110, 140, { art: '#FFD98A' })}
      {picture(590, 320, 110, 140, { art: '#9AD0C8' })}
      {diningTable(-60, 860, accent)}
      {diningTable(560, 860, accent)}
      {plant(375, 846, 190, { pot: '#5F86D0' })}
      {[70, 375, 680].map((x, i) => lantern(x, i === 1 ? 130 : 180, 50, accent))}
      {shine(375, 500, 620, '#FFB860', 0.6)}
      {halo(375, 1000, 420, '#FFCE8A', 0.3, 130)}
    </>
  ),

  'hospital-room': ({ wall = '#BFE8DC', ground = '#DCE8EA', accent = '#6FB8E0', floor = 'tiles', pattern = 'plain' }: Look) => (
    <>
      {room({ wall, pattern, floor, floorColour: ground })}
      {band(560, 240, clear(tone('#FFFFFF'), 0.4))}
      {band(552, 14, tone(accent))}
      {pane(80, 240, 210, 250, { curtain: '#FFF0C8' })}
      {slab(372, 300, 110, 110, '#FFFFFF', { round: 20 })}
      <path d="M415 322h24v21h21v24h-21v21h-24v-21h-21v-24h21Z" fill={tone('#F2545B')} />
      {drape(690, 220, 220, 600, accent)}
      {slab(640, 206, 300, 12, '#E4ECF4')}
      {drip(520, 860)}
      {bed(110, 876, 380, { wood: '#DDE8F2', cover: accent })}
      {heartScreen(600, 850)}
      {cabinet(-90, 860, 150, 170, '#FFFFFF', { columns: 1, rows: 2 })}
      {sunfall(150, 320)}
    </>
  ),
} satisfies Record<string, (look: Look) => string>;
