/** The farmhouse then; a cell or a penthouse later; and a street at night. */
import { colours, fill, inside, limb, stroke, wash } from 'art';
import { band, halo, slab, spotlight, times, vignette } from 'art/places/brush';
import { clock } from 'art/places/fittings';
import { rug } from 'art/places/furniture';
import { painted } from 'art/places/light';
import { place } from 'art/places/place';
import { hangingLamp, outlook, room } from 'art/places/rooms';
import { skyline } from 'art/places/town';

const rift = 'M462 -200L450 320L466 600L448 900L464 1160L452 1534';
const later = `${rift}H925V-200Z`;

const farmhouse = painted('morning', 'indoors', () => (
  <>
    {room({ wall: '#A9DCC4', pattern: 'panels', floor: 'tiles', floorColour: '#F7E3BE', horizon: 640, skirting: '#FFF3D6' })}
    {slab(-175, 236, 660, 30, '#8A5A3C')}
    {slab(14, 304, 324, 308, '#8A5A3C')}
    {inside(
      'M30 320H322V610H30Z',
      band(320, 290, wash(['#8FD0F5', '#E9F8E0'])),
      fill('M20 480Q120 420 200 470T340 450V620H20Z', '#8FCB6A'),
      band(540, 80, '#E3C78A'),
    )}
    {halo(200, 980, 300, '#FFF0C0', 0.5)}
    {rug(228, 1016, 330, '#F2705E')}
  </>
));
export const wallClock = painted('morning', 'indoors', () => clock(0, 0, 38));
const penthouse = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#FFC9C4', pattern: 'panels', floorColour: '#F0C48A', horizon: 900 })}
    {slab(470, 520, 400, 340, '#FFFDF5')}
    {inside('M482 532H858V848H482Z', outlook(482, 532, 376, 316), skyline(860, 280, { far: 0.3, from: 470 }))}
    {slab(606, 526, 10, 330, '#FFFDF5') + slab(740, 526, 10, 330, '#FFFDF5')}
    {hangingLamp(490, 330, { size: 26, on: true })}
    {rug(620, 1140, 360, '#E0456E')}
  </>
));
export const bothTimes = (
  <>
    {farmhouse}
    {inside(later, penthouse)}
    {painted('day', 'indoors', () => vignette())}
  </>
);

export const cell = inside(
  later,
  painted('storm', 'indoors', () => (
    <>
      {room({ wall: '#8E9AB8', pattern: 'bricks', floor: 'stone', floorColour: '#8A8CA8', horizon: 900, skirting: '' })}
      {stroke(
        times(6, (i) => `M${500 + (i % 3) * 76} ${570 + Math.floor(i / 3) * 70}v40m12 -40v40m12 -40v40m12 -40v40m-44 -8l52 -24`),
        3,
        '#E9EEFF99',
      )}
      {slab(536, 350, 160, 150, '#5A5E88') + outlook(548, 362, 136, 126) + halo(600, 410, 60, '#FFF6D2', 1)}
      {spotlight(616, 420, 640, 1120, 150)}
      {times(8, (i) => slab(486 + i * 60, -200, 14, 1130, '#45486E', { round: 6 }))}
      {slab(440, 300, 500, 18, '#45486E') + slab(440, 860, 500, 18, '#45486E')}
    </>
  )),
);
export const divide = stroke(rift, 34, '#FFE06655') + limb(rift, colours.cream, 14);
export const ripple = fill(later, '#FFFBE6', 0.9);

export const street =
  place('city-street', { light: 'night' }) + painted('day', 'outdoors', () => spotlight(760, 200, 280, 1180, 240, { strength: 0.5 }));
