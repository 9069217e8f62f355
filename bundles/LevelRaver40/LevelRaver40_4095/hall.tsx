/** The wedding hall: a gallery for whoever has been found out, and the table where they end up. */
import { box, fill, put, shape, solid, stroke, thing } from 'art';
import { band, halo, oval, slab, times, vignette } from 'art/places/brush';
import { swag } from 'art/places/fittings';
import { painted } from 'art/places/light';
import { outlook, room } from 'art/places/rooms';
import { lantern } from 'art/places/town';
import { digits } from 'art/things/digits';

/**
 * Five centres, 150 apart on a picture 750 wide. Chairs, the ovals on the rail and the score cards
 * are laid out from this list, and the scene seats the guests by it too, so one change moves them
 * together.
 */
const seats = [75, 225, 375, 525, 675];
export const seat = (guest: number) => seats[guest];
/**
 * Top edge of the balcony front, which is 84 high. The ovals sit at its middle, 420 + 42 = 462,
 * where the scene also pins the markers.
 */
export const rail = 420;

const [jade, gold, lacquer] = ['#3FB3A0', '#F7C65A', '#B8323C'];

/**
 * Painted from back to front, since later shapes cover earlier ones: the chairs come before the
 * rail that hides their feet. Wide pieces run from -175 to 925, past the 750 of a page on both
 * sides, so a wider screen still finds wall there.
 */
export const hall = painted(
  'evening',
  'indoors',
  () =>
    room({ wall: jade, pattern: 'panels', horizon: 850, floorColour: '#D9A070' }) +
    slab(-175, 226, 1100, 210, '#27606E', { round: 0 }) +
    times(8, (i) => slab(-157 + i * 150, 226, 14, 210, gold, { round: 0 })) +
    [-175, 192, 559].map((x) => swag(x, 226, lacquer)).join('') +
    seats.map((x) => slab(x - 38, 330, 76, 110, '#E0A35A', { round: 26 }) + slab(x - 24, 346, 48, 80, '#8E2F4A', { round: 16 })).join('') +
    halo(375, 690, 330, '#FFE9B0', 0.8) +
    slab(222, 524, 306, 336, gold, { round: 150 }) +
    outlook(244, 546, 262, 304, 131) +
    slab(-175, rail, 1100, 84, lacquer, { round: 0 }) +
    band(rail - 6, 14, gold) +
    band(rail + 78, 10, gold) +
    seats.map((x) => fill(oval(x, rail + 42, 34), '#6E1F33')).join('') +
    [-40, 734].map((x) => slab(x, 500, 56, 360, lacquer, { round: 4 })).join('') +
    fill('M262 852H488L700 1534H50Z', '#2F8C93') +
    stroke('M276 852L78 1534M474 852L672 1534', 7, gold) +
    [2, 248, 502, 748].map((x) => lantern(x, rail + 84, 34)).join('') +
    vignette(0.2),
);

/** What the jury thinks of his stomach. */
export const scores = [3, 0, 2, 9, 1]
  .map((points, i) =>
    put(solid(box(-34, -30, 68, 60, 8), '#FFF8E6') + digits(points, { scale: 0.9, colour: '#E5343F' }), {
      x: seats[i] - 375,
      turn: (i % 3) * 8 - 8,
    }),
  )
  .join('');

const dish = (name: Parameters<typeof thing>[0], x: number, size = 84) =>
  put(shape(oval(0, 22, 62, 15), '#FFFFFF', 4) + thing(name, { size, y: -8 }), { x, y: 1286 });
/**
 * Each arc is 58 wide and starts where the last one ended: the first goes from -180 to -122, the
 * twentieth ends at 980, beyond the cloth's right edge at 940.
 */
const scallops = `M-180 1284${times(20, (i) => `Q${-151 + i * 58} 1330 ${-122 + i * 58} 1284`)}`;
export const table =
  solid('M-190 1270H940V1560H-190Z', '#E5484D', fill('M-190 1270H940V1290H-190Z', '#FFF3DC') + stroke(scallops, 9, gold)) +
  times(7, (i) => thing('blossom', { size: 64, x: -75 + i * 150, y: 1410 })) +
  dish('lobster', 206, 70) +
  dish('dumpling', 350, 70) +
  dish('cake', 500) +
  dish('drumstick', 640, 76);
