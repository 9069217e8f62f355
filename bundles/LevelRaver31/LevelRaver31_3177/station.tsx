/** The front room of the police station, seen from behind the desk. */
import { box, fill, limb, put, shape, solid, star, stroke, thing } from 'art';
import { slab, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { outlook, room } from 'art/places/rooms';

const navy = '#3E5FA8';
const steel = '#B9C3D9';

export const station = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#CFE3F5', floor: 'tiles', floorColour: '#B4BFD8', horizon: 740 })}
    {slab(-175, 570, 1100, 46, navy, { round: 0 })}
    {slab(66, 316, 228, 428, navy) + outlook(80, 330, 200, 410)}
    {slab(-40, 300, 340, 20, steel)}
    {slab(390, 650, 372, 70, '#D08A55') + slab(380, 724, 392, 22, '#E0A068') + slab(400, 746, 20, 40, navy) + slab(730, 746, 20, 40, navy)}
    {vignette()}
  </>
));

const badge = solid('M0 -44L38 -30V4Q32 36 0 48Q-32 36 -38 4V-30Z', navy) + shape(star(5, 24), '#FFD34E', 4);
export const door =
  shape(box(-100, -410, 200, 410, 6), '#BFE6FFCC') +
  stroke('M-70 -330l50 -50M-70 -290l90 -90', 7, '#FFFFFF') +
  put(badge, { y: -230 }) +
  limb('M-76 -200v70', steel, 12);

export const desk = fill('M-175 1040H925V1534H-175Z', '#C98A58') + fill('M-175 1040H925V1062H-175Z', '#E0A873') + stroke('M-175 1040H925');

const screen = box(-88, -196, 176, 122, 8);
export const computer =
  solid(box(-20, -70, 40, 60, 4), steel) +
  solid(box(-64, -20, 128, 20, 8), steel) +
  solid(box(-102, -210, 204, 150, 14), '#E8EDF7') +
  shape(screen, '#7FD0FF', 4) +
  thing('identityCard', { size: 110, y: -140 });
export const darkScreen = shape(screen, '#2E2A55', 4) + stroke('M-60 -140l34 -34', 6, '#5A5690');

export const baton = put(
  limb('M0 70V-60', '#3B3550', 24) +
    limb('M0 70V34', '#FFD34E', 26) +
    limb('M-20 28H20', '#3B3550', 12) +
    shape('M6 -96L-14 -66H0L-6 -44L16 -76H2Z', '#9BE0FF', 4),
  { turn: 24 },
);
const frame = box(-72, -100, 144, 200, 10);
export const cabinet =
  solid(frame, steel, stroke('M-40 -76h80M-40 -62h80', 4)) + put(badge, { y: 12, scale: 0.9 }) + limb('M-54 -6v40', '#FFD34E', 10);
export const openCabinet =
  shape(frame, steel) + shape(box(-60, -88, 120, 176, 6), '#FFE9A8', 4) + solid('M72 -100L104 -116V116L72 100Z', steel);

export const slashes = [-110, 0, 110]
  .map((x) => shape(`M${x + 190} -330Q${x + 50} 30 ${x - 190} 330Q${x - 20} -30 ${x + 190} -330Z`, '#FFFFFF'))
  .join('');

export const identityCard = solid(
  box(-290, -140, 580, 280, 26),
  '#F4FAFF',
  fill('M-290 -140H290V-112H-290Z', navy) + stroke('M-50 60H240M-50 96H150', 12, '#CFDAEC'),
);
export const record =
  solid(box(-310, -160, 620, 320, 22), '#E8EDF7') + shape(box(-288, -138, 576, 276, 10), '#274472', 4) + put(badge, { x: -226 });
