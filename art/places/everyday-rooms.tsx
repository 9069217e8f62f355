/** Rooms of everyday life. The floor begins at y 800; keep y 860…1130 calm: figures act there. */
import { clear, wash } from '../base';
import { band, beams, brushwork, halo, slab, times, touch } from './brush';
import {
  basin,
  bedsideLamp,
  books,
  bubbles,
  busSeat,
  clock,
  crate,
  desk,
  diningTable,
  drip,
  fridge,
  globe,
  heartScreen,
  hood,
  stove,
  tap,
  till,
  tub,
} from './fittings';
import { bed, cabinet, picture, plant, rug, shelf, sofa, table } from './furniture';
import { frame, light, lit, shaded, shine, tone } from './light';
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

  kitchen: ({ wall = '#FFE0A6', ground = '#F0DCC8', accent = '#5FB8B0', floor = 'tiles', pattern = 'tiles' }: Look) => (
    <>
      {room({ wall, pattern, floor, floorColour: ground })}
      {pane(270, 290, 210, 220, { curtain: '#FF9A86' })}
      {cabinet(-150, 440, 330, 210, accent, { columns: 3 })}
      {cabinet(570, 440, 330, 210, accent, { columns: 3 })}
      {hood(75, 440)}
      {cabinet(-150, 850, 730, 200, accent, { columns: 6 })}
      {stove(20, 850)}
      {fridge(596, 856, 200)}
      {tap(380, 646)}
      {times(3, (i) => slab(470 + i * 38, 588 - (i % 2) * 14, 32, 58 + (i % 2) * 14, ['#F2736B', '#FFC04F', '#8C6BE0'][i], { round: 9 }))}
      {sunfall(330, 330)}
    </>
  ),

  bathroom: ({ wall = '#9ADBE6', ground = '#E4EEF4', accent = '#FF9F8A', floor = 'tiles', pattern = 'tiles' }: Look) => (
    <>
      {room({ wall, pattern, floor, floorColour: ground })}
      {band(470, 26, wash([lit(tone(accent), 0.3), tone(accent)]))}
      {pane(90, 230, 150, 180)}
      {slab(490, 236, 190, 240, '#FFF3DC', { round: 90 })}
      <rect x={506} y={252} width={158} height={208} rx={76} fill={wash([lit(tone('#CFEFF8'), 0.6), tone('#A8D8EC')], 'slant')} />
      <path d="M524 380L606 272M548 412L640 292" stroke="#FFFFFF" stroke-width={9} stroke-opacity={0.5} />
      {basin(490, 850)}
      {tub(20, 880, accent)}
      {drape(-140, 180, 130, 640, accent)}
      {slab(700, 560, 12, 12, '#FFF3DC')}
      {drape(700, 570, 90, 170, '#FFD34E')}
      {rug(560, 1000, 330, '#FFD9A0')}
      {bubbles()}
      {sunfall(130, 300, { width: 150 })}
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

  shop: ({ wall = '#FFD0A8', ground = '#F0D8C0', accent = '#E8615A', floor = 'tiles', pattern = 'stripes' }: Look) => (
    <>
      {room({ wall, floor, floorColour: ground, pattern })}
      {shelf(-160, 800, 330, 500, { of: 'jars', rows: 4, colour: '#D08A55' })}
      {shelf(190, 800, 370, 500, { of: 'boxes', rows: 4, colour: '#D08A55', seed: 4 })}
      {shelf(580, 800, 330, 500, { of: 'jars', rows: 4, colour: '#D08A55', seed: 7 })}
      {times(18, (i) => (
        <path
          d={`M${frame.left + i * 62} 190h62v74a31 24 0 0 1 -62 0Z`}
          fill={wash([lit(tone(i % 2 ? '#FFF6E4' : accent), 0.25), shaded(tone(i % 2 ? '#FFF6E4' : accent), 0.12)])}
        />
      ))}
      {band(180, 18, tone(shaded(accent, 0.2)))}
      {cabinet(300, 880, 560, 170, '#E0A065', { columns: 4 })}
      {till(660, 706)}
      {crate(20, 880, '#FF9F3F')}
      {crate(160, 890, '#8CC84F')}
      {hangingLamp(180, 330, { on: true, size: 44, colour: accent })}
      {hangingLamp(560, 330, { on: true, size: 44, colour: accent })}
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

  lift: ({ wall = '#EBC08A', ground = '#B05A5A', accent = '#B9C4DC', floor = 'carpet', pattern = 'panels' }: Look) => (
    <>
      {room({ wall, pattern, floor, floorColour: ground, skirting: '#A8865A' })}
      {slab(118, 214, 514, 600, '#8F97B8', { round: 6 })}
      {slab(138, 240, 236, 572, accent, { round: 2 })}
      {slab(376, 240, 236, 572, accent, { round: 2 })}
      {[138, 376].map((x) => (
        <path
          fill={clear('#FFFFFF', 0.2)}
          d={times(8, (i) => touch(x + 84 + ((i * 31) % 70), 410 + ((i * 97) % 230), 190 + ((i * 53) % 120), 8 + (i % 3) * 7, -1.15))}
        />
      ))}
      <path d="M374 240h3v572h-3Z" fill="#5A5F88" />
      {slab(300, 150, 150, 50, '#4A4468', { round: 10 })}
      <path d="M338 184l14 -22l14 22Z" fill="#FFB84F" />
      <path d="M392 163h22v6l-12 17h-8l11 -16h-13Z" fill="#FFB84F" />
      {slab(660, 470, 66, 210, '#DDE4F2', { round: 12 })}
      {times(8, (i) => (
        <>
          {halo(678 + (i % 2) * 30, 502 + Math.floor(i / 2) * 46, 22, '#FFC95A', i === 3 ? 1 : 0)}
          <circle cx={678 + (i % 2) * 30} cy={502 + Math.floor(i / 2) * 46} r={11} fill={i === 3 ? '#FFD778' : '#9AA4C8'} />
        </>
      ))}
      {slab(frame.left, 640, 280, 18, '#F2D08A')}
      {band(frame.top, 300, wash([clear('#FFF6D8', 0.9), clear('#FFF6D8', 0)]))}
      {beams(300, -160, 1200, { turn: 90, spread: 16, width: 120, strength: 0.25, colour: '#FFF3CC' })}
    </>
  ),

  bus: ({ wall = '#F7D27A', ground = '#7F8AB0', accent = '#4C8FD8', floor = 'carpet', pattern = 'plain' }: Look) => (
    <>
      {room({ wall, pattern, floor, floorColour: ground, skirting: '#B0B8D0' })}
      {slab(frame.left, 250, frame.width, 340, '#6A7098', { round: 0 })}
      {times(4, (i) => (
        <>
          <rect x={-160 + i * 272} y={266} width={250} height={308} fill={wash(light().sky)} />
          {skyline(574, 230, { far: 0.45, seed: 6 + i, foot: 0, from: -160 + i * 272, to: 90 + i * 272 })}
          <path d={`M${-150 + i * 272} 470L${i * 272} 266h50L${-150 + i * 272} 540Z`} fill={clear('#FFFFFF', 0.26)} />
        </>
      ))}
      {band(frame.top, 380, wash([tone('#FFF3DC'), tone('#F0DCC0')]))}
      {slab(frame.left, 172, frame.width, 16, '#D9DEEA', { round: 0 })}
      {times(5, (i) => (
        <g transform={`rotate(${i % 2 ? 5 : 9} ${-60 + i * 214} 184)`}>
          {slab(-66 + i * 214, 184, 12, 76, accent, { round: 3 })}
          <path d={`M${-60 + i * 214} 256l-27 48h54Z`} fill="none" stroke={tone('#FFF6E4')} stroke-width={9} stroke-linejoin="round" />
        </g>
      ))}
      {times(4, (i) => busSeat(-130 + i * 272, 850, accent))}
      {[112, 656].map((x) => slab(x, 180, 14, 700, '#FFC94F', { round: 7 }))}
      {sunfall(120, 330, { width: 240 })}
    </>
  ),
} satisfies Record<string, (look: Look) => string>;
