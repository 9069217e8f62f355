/** The flat, already divided, and its furniture. What stands is drawn from the middle of its lower edge. */
import { both, box, clear, dot, fill, inked, inside, limb, put, shape, solid, stroke, thing } from 'art';
import { band, halo, slab, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { hangingLamp, room } from 'art/places/rooms';
import { portraits } from './couple';
import { gold, heart } from './gifts';

/**
 * Left open on purpose: it is stroked as the crack, and closed with `H925V-200Z` it bounds the
 * right-hand room. Both uses need it to run from the top down to 650, just past the horizon at
 * 640.
 */
const rift = 'M375 -200V60L350 130L398 200L356 270L392 350L360 430L375 650';

/**
 * Painted from back to front: his wallpaper everywhere, hers over it to the right of the rift,
 * then the stroke that hides the seam. The tape on the floor starts at 650, where the rift ends.
 * The shelf's top at 394 carries the flask, whose body ends 56 below its spot at 338.
 */
export const divided = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#7FB4EA', pattern: 'stripes', horizon: 640, floorColour: '#D9B48A' })}
    {inside(`${rift}H925V-200Z`, room({ wall: '#FF9E9A', pattern: 'dots', horizon: 640, floorColour: '#D9B48A' }))}
    {stroke(rift, 9, '#FFF3DC')}
    {hangingLamp(120, 60, { colour: '#4C7BD8' })}
    {hangingLamp(630, 60, { colour: '#F2607A' })}
    {slab(340, 394, 124, 14, '#B9784A')}
    {fill('M368 650H382L392 1010H358Z', '#FFD34E')}
    <path d="M375 660V1010" stroke="#5A4660" stroke-width="16" stroke-dasharray="20 26" />
    {halo(235, 1010, 130, '#2C1A5C', 0.4, 50)}
    {halo(545, 1010, 130, '#2C1A5C', 0.4, 50)}
    {vignette()}
  </>
));

/** Right before us. */
export const table = painted('day', 'indoors', () => (
  <>
    {slab(-175, 1000, 1100, 540, '#3F8F7C', { round: 0 })}
    {band(1000, 10, '#8FD9BF')}
    {halo(375, 1130, 420, '#C8FFD8', 0.3, 150)}
  </>
));

/** From its first row; it leans outwards. */
function bill(side: 1 | -1, colour: string, portrait: string) {
  // Shifts a point sideways by 9% of its depth: with side 1, (100, 200) becomes 118, with side -1
  // it becomes 82. Points above 0 move the other way.
  const at = (x: number, y: number) => `${x + side * y * 0.09} ${y}`;
  // Fifteen points from right to left, because the outline arrives from the top right corner. Even
  // ones lie at 238 and odd ones at 228; the first and last are even, so both corners reach full
  // length.
  const teeth = Array.from({ length: 15 }, (_, i) => `L${at(138 - (i * 276) / 14, i % 2 ? 228 : 238)}`).join('');
  const paper = `M${at(-104, -66)}L${at(104, -66)}${teeth}Z`;
  // Seven rules part the eight entries. Their gaps grow from 27 to 35 and they widen with depth,
  // half a rule being 98.7 long at 7 and 117.2 at 192, so the paper seems to come towards us.
  const rules = [7, 34, 62, 92, 124, 157, 192].map((y) => stroke(`M${at(-98 - y * 0.1, y)}L${at(98 + y * 0.1, y)}`, 2, clear(colour, 0.4)));
  return (
    <>
      {put(fill(paper, '#17403F', 0.4), { x: 7, y: 8 })}
      {solid(paper, '#FFFDF4', rules.join('') + fill('M-130 -70H130V-18H-130Z', colour), 4)}
      {put(<circle r="38" {...inked('#FFFFFF', 5)} /> + portrait, { x: side * 100, y: -56 })}
    </>
  );
}
/**
 * Leans left with the portrait at -100; her bill mirrors both. The blue is that of the lamp on his
 * side, as her pink is on hers.
 */
export const hisBill = bill(-1, '#4C7BD8', portraits.his);
export const herBill = bill(1, '#F2607A', portraits.hers);

// ---------------------------------------------------------------- what slides

/** A sunken grip that points the way. */
const grip = (x: number, y: number, turn = 0) =>
  put(shape(box(-17, -27, 34, 54, 12), '#FFF3DC', 4) + stroke('M-5 -12L7 0L-5 12', 6), { x, y, turn });
/**
 * `half` is measured from the middle, so 88 gives a rail 176 long.
 */
const rail = (half: number, y: number) => limb(`M${-half} ${y}H${half}`, '#B8BFD0', 9);
const rollers = (y: number, ...places: number[]) => places.map((x) => <circle cx={x} cy={y} r="9" {...inked('#FFF3DC', 4)} />).join('');

/**
 * Frame, door and open door are put at the same spot in the scene, so their numbers must agree:
 * the rail at -340 carries the rollers at -338.
 */
export const kitchen = (
  <>
    {shape('M-84 0V-336H84V0Z', '#FFF3DC')}
    {shape('M-74 0V-326H74V0Z', '#BFE8D8', 4)}
    {stroke('M-70 -280H70M-70 -232H70M-70 -184H70M-70 -136H70M-26 -322V-84M26 -322V-84', 3, '#FFFFFF')}
    {fill('M-72 -80H72V-2H-72Z', '#E9CFA0')}
    {fill('M-72 -170H72V-80H-72Z', '#9CCFC4')}
    {fill('M-72 -178H72V-166H-72ZM-62 -178V-208H-22V-178ZM-66 -214H-18V-208H-66Z', '#6FA8A8')}
    {fill(box(-50, -150, 100, 52, 8), '#7FB8B4')}
    {dot(0, -270, 6, '#6FA8A8')}
    {rail(88, -340)}
  </>
);
/**
 * At 76 to each side and 330 high it just covers the opening of 74 and 326. The unturned grip
 * points right, the way the door slides.
 */
export const kitchenDoor = (
  <>
    {solid('M-76 0V-330H76V0Z', '#F2C078')}
    {shape(box(-56, -304, 112, 112, 8), '#DDF4F7', 5)}
    {thing('fork', { size: 70, y: -248 })}
    {stroke(box(-56, -96, 112, 74, 6), 4, '#C98F4E')}
    {grip(-42, -146)}
    {rollers(-338, -50, 50)}
  </>
);
/**
 * Only the edge of the door stays in sight, 24 wide, with its one roller above the middle at 74.
 */
export const kitchenDoorOpen = solid('M62 0V-330H86V0Z', '#F2C078') + rollers(-338, 74);

/**
 * The rail lies at 342 in the scene (660 - 318). Jacket and dress hang at 428 with hooks that
 * reach up about 93, to 335, and so catch over it.
 */
export const wardrobe = (
  <>
    {solid(box(-122, -366, 244, 366, 10), '#A9713F')}
    {shape('M-108 -346H108V-20H-108Z', '#5A3F5E', 4)}
    {rail(104, -318)}
  </>
);
/**
 * A pink corner sticks out past the left edge at -110, in the colour of the dress inside. Rail and
 * rollers are part of this picture and vanish with it.
 */
export const wardrobeDoor = (
  <>
    {solid('M-110 -346H110V-18H-110Z', '#FFF0DA', [-70, -35, 0, 35, 70].map((x) => stroke(`M${x} -346V-18`, 3, '#E2C49C')).join(''))}
    {shape(box(-14, -316, 92, 216, 44), '#CDEBF7', 5)}
    {stroke('M8 -230L48 -280M14 -200L58 -256', 6, '#FFFFFF')}
    {shape('M-110 -104Q-134 -92 -130 -64L-110 -70Z', '#FF9CC4', 4)}
    {grip(-76, -190)}
    {rail(112, -352)}
    {rollers(-350, -76, 76)}
  </>
);
export const wardrobeOpen = solid('M104 -346H124V-18H104Z', '#FFF0DA');

export const tvCabinet = (
  <>
    {solid(box(-78, -124, 156, 124, 8), '#A9713F')}
    {shape('M-66 -112H66V-10H-66Z', '#F3D9A8', 4)}
    {limb('M0 -136V-128M-24 -128H24', '#55508F', 9)}
    {shape(box(-74, -222, 148, 88, 8), '#33304F')}
    {fill(box(-65, -213, 130, 70, 4), '#7A6AC8')}
    {thing('brokenHeart', { size: 50, y: -178 })}
  </>
);
export const tvDoor = solid('M-68 -114H68V-10H-68Z', '#6FC9B4') + grip(-36, -62) + rail(70, -116) + rollers(-115, -44, 44);
export const tvDoorOpen = solid('M56 -114H78V-10H56Z', '#6FC9B4');

export const lowCabinet = limb('M-48 -10V0M48 -10V0', '#7A4F30', 14) + solid(box(-68, -156, 136, 146, 8), '#A9713F');
/**
 * Shares its box with `lowCabinetInside`, so swapping them leaves no gap. The quarter turn makes
 * the grip point down.
 */
export const flap = solid(box(-57, -142, 114, 120, 6), '#F2C078') + grip(0, -106, 90) + stroke('M-40 -24H-22M22 -24H40', 8);
export const lowCabinetInside = shape(box(-57, -142, 114, 120, 6), '#F3D9A8', 4);
export const flapDown = solid('M-57 -26H57L70 6H-70Z', '#F2C078');

// ---------------------------------------------------------------- small covers

export const heartBox = (
  <>
    {put(shape(heart, '#B8243A'), { y: 14 })}
    {solid(heart, '#F2546B', stroke('M-60 -4H60', 12, gold))}
    {both(shape('M0 -4L16 20L4 18ZM0 -4Q20 -26 27 -12Q32 6 0 -4Z', '#FFE58A', 3))}
    <circle cy="-4" r="6" {...inked(gold, 3)} />
  </>
);
/**
 * The lower half sits 14 down, as in `heartBox`, so the box stays put when its lid goes.
 */
export const openHeartBox = put(shape(heart, '#B8243A'), { y: 14 }) + shape(heart, '#FFD9E2');
export const pocket = shape('M-26 -14H26V16Q0 36 -26 16Z', '#5878D8', 5) + stroke('M-9 12L0 2L9 12', 5, '#FFFFFF');

// ---------------------------------------------------------------- in the end

const paper = (d: string) => (
  <>
    <path d={d} {...inked('none', 50)} stroke-linecap="butt" />
    <path d={d} fill="none" stroke="#FFFDF4" stroke-width="40" />
    <path d={d} fill="none" stroke="#E58A9A" stroke-width="22" stroke-dasharray="4 11" />
  </>
);
/**
 * Only the front of one turn round him. The dashes copy those of `paper`, so that the print seems
 * to run on. It is centred near x 240, where he stands.
 */
const coil =
  shape('M166 -22Q240 22 314 -26Q328 -6 316 14Q240 62 166 20Q152 0 166 -22Z', '#FFFDF4', 5) +
  <path d="M176 6Q240 40 308 0" fill="none" stroke="#E58A9A" stroke-width="22" stroke-dasharray="4 11" />;
/** Her bill goes on: round the room, and twice round him. */
export const billInTheAir = paper(
  'M600 1000C790 860 760 470 560 470C380 470 420 290 520 320C620 350 440 560 270 470C110 390 40 560 130 640C190 700 80 800 190 910',
);
export const billAroundHim = [950, 906].map((y) => put(coil, { y })).join('');
