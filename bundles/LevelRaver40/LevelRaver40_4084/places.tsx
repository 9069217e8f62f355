/** The dumpling shop from the snowy street, the old house, and the shop from inside. */
import { clear, fill, put, stroke, thing, wash } from 'art';
import { band, dabs, halo, motes, slab, times, vignette } from 'art/places/brush';
import { door, shelf } from 'art/places/furniture';
import { painted } from 'art/places/light';
import { sky } from 'art/places/nature';
import { pane, room, sunfall } from 'art/places/rooms';
import { lantern, sweptRoof } from 'art/places/town';

/**
 * The four curves run 280 + 270 + 280 + 270 = 1100 across, from -175 to 925, and end 20 higher
 * than they began. Each t mirrors the bend before it, so the waves join without a kink.
 */
const drift = (y: number, colour: string) => fill(`M-175 ${y}q140 -40 280 -8t270 -6t280 4t270 -10V1534H-175Z`, colour);

/**
 * Later shapes cover earlier ones, so the snow has to follow the wall. Windows stand 200 apart;
 * the one at index 2 starts at 290, is 170 wide and so is centred on 375, under the sign, and at
 * 420 it is tall enough for a door.
 */
export const street = painted('night', 'indoors', () => (
  <>
    {sky({ clouds: 0 })}
    {slab(-175, 430, 1100, 560, '#C9705A', { round: 0 })}
    {times(5, (i) => (
      <>
        <rect x={-110 + i * 200} y={540} width={170} height={i === 2 ? 420 : 270} rx={10} fill={wash(['#FFE9A8', '#FFB257'])} />
        {stroke(`M${-53 + i * 200} 540v270M${3 + i * 200} 540v270M${-110 + i * 200} 630h170M${-110 + i * 200} 720h170`, 7, '#A8553F')}
      </>
    ))}
    {sweptRoof(375, 480, 1150, 190, '#8FA8E8')}
    {halo(375, 400, 190, '#FFD58A', 0.8)}
    <circle cx="375" cy="392" r="98" fill="#FFD34E" />
    <circle cx="375" cy="392" r="84" fill="#D9403E" />
    {thing('dumpling', { size: 128, x: 375, y: 392, turn: 40 })}
    {lantern(-50, 530, 42)}
    {lantern(800, 530, 42)}
    {drift(900, '#B9C4F2')}
    {band(900, 634, wash([clear('#E9EEFF', 0), ['#E4E9FF', 0.25], '#9AA4E0']))}
    {dabs(-150, 1000, 1000, 400, ['#FFFFFF', '#8C94D8'], { count: 9, strength: 0.4 })}
    {halo(375, 1030, 420, '#FFD58A', 0.6, 110)}
    {motes(70, { colour: '#FFFFFF', size: 8, from: -150, to: 1400, strength: 1 })}
    {vignette()}
  </>
));

/**
 * The pale rectangle is centred on 575, 328 and the circle on 345, 306, where the scene hangs the
 * portrait and the clock. They come to light when the collector takes those away, so they must
 * move together.
 */
export const oldHouse = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#D5DE9A', horizon: 770, floor: 'stone', floorColour: '#D9B48C', skirting: '#A8764F' })}
    {slab(-175, 196, 1100, 40, '#96603F', { round: 0 })}
    {door(10, 774, 180, 420, '#C9604F')}
    {pane(250, 400, 190, 190, { frame: '#B9784A', bars: 2 })}
    {times(6, (i) => put(fill('M0 0Q16 20 2 52Q-10 24 0 0Z', '#E0483E'), { x: 712, y: 236 + i * 26, turn: i % 2 ? 30 : -24 }))}
    {/* Where things have hung for years. */}
    <rect x="505" y="264" width="140" height="128" rx="8" fill="#F1F5CF" />
    <circle cx="345" cy="306" r="42" fill="#F1F5CF" />
    {sunfall(300, 440, { width: 170, patch: 1000 })}
    {vignette()}
  </>
));

/**
 * The shelves mirror each other about x 375 and stand on the horizon at 1100. The second has its
 * own seed.
 */
export const shop = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#FFB86B', pattern: 'panels', horizon: 1100, skirting: '#C9604F' })}
    {halo(375, 520, 520, '#FFF3C0', 0.8)}
    {shelf(-150, 1100, 210, 480, { of: 'jars' })}
    {shelf(690, 1100, 210, 480, { of: 'jars', seed: 4 })}
    {lantern(58, 420, 46)}
    {lantern(692, 420, 46)}
    {vignette()}
  </>
));
