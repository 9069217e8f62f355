/** Rooms. The floor begins at y 800; keep y 860…1130 calm: figures act there. */
import { clear, wash } from '../base';
import { band, brushwork, halo, motes, slab, spotlight, times, touch } from './brush';
import { archway, bedsideLamp, blossoms, clockTall, drip, flowerStand, heartScreen, sideTable, swag, throne, web } from './fittings';
import { bed, cabinet, column, picture, plant, rug, shelf, sofa } from './furniture';
import { frame, lit, shaded, tone } from './light';
import type { Look } from './place';
import { foliage } from './plants';
import { drape, hangingLamp, pane, room, sunfall } from './rooms';
import { flame, lantern } from './town';

export const indoorPlaces = {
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
      {hangingLamp(375, 84)}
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

  'wedding-hall': ({ wall = '#FBD3CF', ground = '#F0D6C4', accent = '#FF8FA8', floor = 'tiles', pattern = 'panels' }: Look) => (
    <>
      {room({ wall, pattern, floor, floorColour: ground })}
      {pane(-40, 200, 150, 380, { round: 60, bars: 1 })}
      {pane(640, 200, 150, 380, { round: 60, bars: 1 })}
      {column(150, 830, 52, 780, '#FFF6EC')}
      {column(548, 830, 52, 780, '#FFF6EC')}
      {halo(375, 560, 330, '#FFF6D8', 1)}
      {foliage(
        archway(27).map(([x, y]) => [x, y, 31]),
        '#7CC07A',
        { density: 20, leaf: 0.5 },
      )}
      {blossoms(archway(36), accent)}
      {swag(-175, 120, accent)}
      {swag(192, 120, accent)}
      {swag(559, 120, accent)}
      <path d="M300 812H450L640 1534H110Z" fill={wash([lit(tone(accent), 0.45), tone(accent)])} />
      <path d="M314 812L138 1534M436 812L612 1534" stroke={lit(tone('#FFE3B0'), 0.5)} stroke-width={7} />
      {brushwork(240, 860, 280, 600, ['#FFFFFF'], { strength: 0.16 })}
      {flowerStand(96, 900, accent)}
      {flowerStand(654, 900, accent)}
      {sunfall(20, 330, { strength: 0.7 })}
      {motes(20, { colour: '#FFF3C8', size: 8 })}
    </>
  ),

  stage: ({ wall = '#5A4AA0', ground = '#D08A55', accent = '#D9404F', floor = 'wood', pattern = 'plain' }: Look) => (
    <>
      {room({ wall, pattern, floor, floorColour: ground, skirting: '' })}
      {halo(375, 560, 480, '#FFC08A', 0.75)}
      {times(26, (i) => halo(100 + ((i * 137) % 560), 300 + ((i * 89) % 420), 7 + (i % 4) * 4, '#FFF0C0', 0.9))}
      {spotlight(20, -120, 375, 1000, 300)}
      {spotlight(730, -120, 375, 1000, 300)}
      {drape(-175, -200, 300, 1040, accent)}
      {drape(625, -200, 300, 1040, accent)}
      {times(6, (i) => (
        <path
          d={`M${frame.left + i * 184} -200h184V150Q${frame.left + i * 184 + 92} 260 ${frame.left + i * 184} 150Z`}
          fill={wash([shaded(tone(accent), 0.25), lit(tone(accent), 0.16), shaded(tone(accent), 0.25)], 'right')}
        />
      ))}
      <path
        d={times(6, (i) => `M${frame.left + i * 184} 150Q${frame.left + i * 184 + 92} 260 ${frame.left + (i + 1) * 184} 150`)}
        fill="none"
        stroke={tone('#FFC94F')}
        stroke-width={12}
      />
      {slab(84, 560, 66, 18, '#FFC94F', { round: 9 })}
      {slab(600, 560, 66, 18, '#FFC94F', { round: 9 })}
      {slab(frame.left, 1250, frame.width, 300, shaded(ground, 0.4), { round: 0 })}
      {times(9, (i) => (
        <>
          {halo(-130 + i * 126, 1240, 90, '#FFDF8A', 0.8, 60)}
          {slab(-156 + i * 126, 1232, 52, 30, '#FFD778', { round: 14 })}
        </>
      ))}
    </>
  ),

  palace: ({ wall = '#C9463E', ground = '#D9A46A', accent = '#F7B93E', floor = 'tiles', pattern = 'panels' }: Look) => (
    <>
      {room({ wall, pattern, floor, floorColour: ground, skirting: accent })}
      {slab(190, 240, 370, 520, '#8F2F3A', { round: 10 })}
      {halo(375, 480, 300, '#FFD27A', 0.9)}
      <circle cx={375} cy={470} r={132} fill="none" stroke={lit(tone(accent), 0.3)} stroke-width={14} />
      <path
        fill={clear(lit(tone(accent), 0.3), 0.8)}
        d={times(12, (i) => touch(375 + Math.cos(i * 0.5236) * 84, 470 + Math.sin(i * 0.5236) * 84, 70, 12, i * 0.5236))}
      />
      {[-80, 100, 588, 770].map((x) => column(x, 850, 64, 1000, '#D8433A'))}
      {band(80, 60, wash([lit(tone('#3F8F8C'), 0.3), tone('#3F8F8C')]))}
      {times(12, (i) => slab(frame.left + 12 + i * 94, 92, 70, 36, accent, { round: 16 }))}
      {throne(375, 850, '#D8433A')}
      {times(3, (i) => slab(230 - i * 44, 838 + i * 24, 290 + i * 88, 28, '#F3DDB8', { round: 4 }))}
      {lantern(220, 250, 44, '#F0473E')}
      {lantern(530, 250, 44, '#F0473E')}
      {sunfall(100, 260, { strength: 0.7 })}
      {motes(16, { colour: '#FFE9A8' })}
    </>
  ),

  'haunted-room': ({ wall = '#7F6AA8', ground = '#86607C', floor = 'wood', pattern = 'stripes' }: Look) => (
    <>
      {room({ wall, floor, pattern, floorColour: ground, skirting: '#5A4478' })}
      {pane(250, 210, 240, 330, { frame: '#6A5088', bars: 2, round: 30 })}
      {drape(190, 170, 90, 440, '#6F3F78')}
      {drape(466, 170, 84, 350, '#6F3F78')}
      {picture(40, 300, 120, 160, { tilt: -9, colour: '#A8845A', art: '#6F9A88' })}
      {picture(600, 340, 110, 140, { tilt: 12, colour: '#A8845A', art: '#9A6A88' })}
      {clockTall(610, 850)}
      {sofa(0, 872, 220, '#8A4868', { seats: 1, height: 260 })}
      {sideTable(430, 866)}
      {flame(430, 724, 17)}
      {slab(421, 720, 18, 30, '#FFF0D0', { round: 4 })}
      {web(-175, -200, 1, 470)}
      {web(925, -200, -1, 500)}
      {sunfall(290, 330, { width: 210, strength: 1 })}
      {halo(300, 1010, 520, '#8FE0C0', 0.3, 70)}
      {motes(12, { colour: '#A8FFD8', from: 300 })}
    </>
  ),
} satisfies Record<string, (look: Look) => string>;
