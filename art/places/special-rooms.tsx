/** Rooms for great evenings and bad nights. The floor begins at y 800; keep y 860…1130 calm. */
import { clear, wash } from '../base';
import { band, brushwork, contact, halo, motes, slab, spotlight, times, touch } from './brush';
import { archway, blossoms, bucket, clockTall, flowerStand, sideTable, swag, throne, web } from './fittings';
import { column, picture, sofa } from './furniture';
import { frame, light, lit, shaded, tone } from './light';
import type { Look } from './place';
import { foliage } from './plants';
import { drape, outlook, pane, room, sunfall } from './rooms';
import { flame, lantern } from './town';

export const specialRooms = {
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
      {flame(430, 724, 17, { stick: false })}
      {slab(421, 720, 18, 30, '#FFF0D0', { round: 4 })}
      {web(-175, -200, 1, 470)}
      {web(925, -200, -1, 500)}
      {sunfall(290, 330, { width: 210, strength: 1 })}
      {halo(300, 1010, 520, '#8FE0C0', 0.3, 70)}
      {motes(12, { colour: '#A8FFD8', from: 300 })}
    </>
  ),

  'prison-cell': ({ wall = '#8E93B4', ground = '#8A84A4', floor = 'stone', pattern = 'bricks' }: Look) => (
    <>
      {room({ wall, pattern, floor, floorColour: ground, skirting: '' })}
      {halo(200, 330, 330, light().rim, 0.7)}
      {slab(104, 224, 192, 212, '#6A6C92')}
      {outlook(120, 240, 160, 180)}
      {times(4, (i) => slab(134 + i * 38, 240, 12, 180, '#4F5078', { round: 5 }))}
      <path
        fill={clear('#F4F0FF', 0.5)}
        d={times(
          3,
          (group) => times(4, (i) => touch(440 + group * 74 + i * 12, 420, 44, 4, 1.5)) + touch(458 + group * 74, 420, 62, 4, -0.5),
        )}
      />
      {slab(440, 760, 400, 30, '#7A5A58')}
      {slab(450, 716, 380, 50, '#B9C0A8', { round: 18 })}
      {slab(456, 690, 110, 44, '#E4E4DC', { round: 20 })}
      {times(2, (i) => (
        <>
          {slab(452 + i * 250, 548, 22, 22, '#5F6088')}
          <path d={`M${463 + i * 250} 560V764`} stroke={tone('#5F6088')} stroke-width={7} stroke-dasharray="14 5" />
        </>
      ))}
      {contact(640, 860, 210, 0.5)}
      {bucket(90, 880)}
      {sunfall(170, 330, { width: 160, strength: 0.9 })}
      {motes(12, { from: 400 })}
    </>
  ),
} satisfies Record<string, (look: Look) => string>;
