/** The quay of a canal town, and the page of the family album with its two snapshots. */
import { around, box, clear, fill, inside, put, stroke, thing, wash } from 'art';
import { band, contact, dabs, dice, halo, slab, times, touch, vignette } from 'art/places/brush';
import { web } from 'art/places/fittings';
import { picture } from 'art/places/furniture';
import { type LightName, painted } from 'art/places/light';
import { hill, mountains, sky, water } from 'art/places/nature';
import { foliage, tree } from 'art/places/plants';
import { hangingLamp, pane, room } from 'art/places/rooms';
import { house, lantern, sweptRoof } from 'art/places/town';

/**
 * Shared by the sashes and by the door panels on the quay and in sealedDoor, so the door is known
 * again by its colour.
 */
const red = '#E0384A';
/** A sash of wedding silk from here to the right, in so many swags. */
const swags = (x: number, y: number, count: number, each: number) =>
  stroke(`M${x} ${y}${`q${each / 2} 56 ${each} 0`.repeat(count)}`, 16, red) + times(count + 1, (i) => put(rosette, { x: x + i * each, y }));
/**
 * Six petals of radius 11 stand 12 from the middle and overlap, and the gold disc covers where
 * they meet. As a const it has to be set before swags is called, which happens further down in
 * balcony. There, 3 swags of 112 from x -168 get 4 rosettes, at -168, -56, 56 and 168.
 */
const rosette = around(6, <circle cx="12" r="11" fill="#F2545B" />) + <circle r="8" fill="#FFC93E" />;

/**
 * Painted from far to near, each layer hiding the foot of the one before: the water starts at 446,
 * above the base of the houses at 450, and the paving at 950, before the water ends at 966. The
 * paving rows lie at 960, 1016, 1096 and so on, with gaps of 56, 80, 104. The joints are 56 + row
 * * 24 long, which is exactly each gap, so both formulas have to be changed together.
 */
export const quay = painted('day', 'outdoors', () => {
  // Made inside the drawing function, so each drawing starts with fresh dice. The leaves on the
  // water and the scattered petals share them.
  const roll = dice(4);
  return (
    <>
      {sky({ horizon: 460, clouds: 3, seed: 7 })}
      {mountains(420, 200, '#4FB0A0', { far: 0.35 })}
      {[470, 610, 750, 880].map((x, i) => house(x, 450, 120, 80 + (i % 2) * 40, { wall: '#FFFFFF', roof: '#3F6F9C', far: 0.15 }))}
      {water(446, 520, '#19BFC0')}
      {foliage(
        [
          [800, 330, 90],
          [720, 270, 64],
          [860, 230, 90],
        ],
        '#FF9FC4',
      )}
      {times(9, (i) => (
        <ellipse cx={roll(420, 900)} cy={700 + i * 26} rx={36} ry={11} fill="#5CC46B" />
      ))}

      {slab(-175, 150, 545, 820, '#FFD98A', { round: 0 })}
      {dabs(-175, 560, 460, 340, ['#F2A85A'], { count: 6 })}
      {slab(40, 250, 270, 330, '#B8303E', { round: 60 })}
      {fill(box(58, 268, 234, 310, 48), '#5A2A58')}
      {halo(176, 420, 150, '#FF9F7A', 0.7)}
      {sweptRoof(80, 210, 680, 150, '#2F8A8C')}
      {slab(-175, 880, 545, 90, '#D98A5A', { round: 0 })}
      {slab(50, 650, 250, 320, '#B8303E')}
      {fill('M70 670H280V970H70Z', '#4A2448')}
      {slab(6, 660, 32, 210, red, { round: 2 }) + slab(312, 660, 32, 210, red, { round: 2 })}
      {lantern(392, 290, 40)}

      {band(950, 590, wash(['#F7DDB0', '#E0A878']))}
      {slab(370, 936, 560, 26, '#FFF0D0')}
      {stroke(
        times(
          6,
          (row) =>
            `M-175 ${960 + row * row * 12 + row * 44}H925${times(8, (i) => `M${-150 + i * 150 + (row % 2) * 70} ${960 + row * row * 12 + row * 44}v${56 + row * 24}`)}`,
        ),
        4,
        clear('#A8603A', 0.3),
      )}
      <path d="M70 966H280Q300 1070 925 1060V1270Q40 1310 70 966Z" fill={wash(['#C42E44', '#F2484F'])} stroke="#FFC93E" stroke-width="8" />
      {times(70, (i) => fill(touch(roll(-170, 920), roll(980, 1500), 20, 9, roll(0, 3)), ['#FFC93E', '#FF8FB1', '#FFFFFF'][i % 3]))}
      {contact(190, 1164, 140)}
      {contact(530, 1204, 120)}
      {vignette(0.15)}
    </>
  );
});
/** Around the middle of its floor. */
export const balcony = painted('day', 'outdoors', () => (
  <>
    {times(9, (i) => slab(-166 + i * 40, -80, 14, 84, '#B8303E', { round: 4 }))}
    {slab(-180, -92, 360, 20, '#B8303E') + slab(-186, -4, 372, 28, '#8A4A38')}
    {swags(-168, -78, 3, 112)}
  </>
));

/**
 * The 88 ornaments form 11 rows of 8. i % 8 is the column and Math.floor(i / 8) the row, and odd
 * rows move right by 70, half a column: number 9 is column 1 of row 1, at x 70 and y 30.
 */
export const album = painted('day', 'indoors', () => (
  <>
    {band(-200, 1734, wash(['#8E1F3A', '#5E1636'], 'slant'))}
    {times(88, (i) =>
      put(around(4, <circle cx="15" r="15" fill="none" stroke={clear('#FFC93E', 0.2)} stroke-width="3" />), {
        x: -140 + (i % 8) * 140 + (Math.floor(i / 8) % 2) * 70,
        y: -130 + Math.floor(i / 8) * 160,
      }),
    )}
    {vignette()}
  </>
));

// ---------------------------------------------------------------- snapshots, drawn from their upper left corner

export const snapshot = [690, 490] as const;
/**
 * Taken from the exported size, so that clipping, mount and walls follow if it changes. The paths
 * written out in numbers, such as the torn wall of shack, do not.
 */
const [wide, tall] = snapshot;
/**
 * The line where wall meets ground in all the snapshots. Keeping it common lets furniture stay
 * where it is when the house around it is exchanged.
 */
const floor = 380;
/**
 * Clips everything to the picture, so a scene may paint past its edges. The ground bands rely on
 * this: 380 + 120 is 500, ten more than the height. Light can be chosen, but the setting is
 * 'indoors' even for a view of the street.
 */
const shot = (light: LightName, draw: () => string) => painted(light, 'indoors', () => inside(box(0, 0, wide, tall, 0), draw()));

/** The white edge with its pinking, and four gold corners. */
export const mount = (
  <>
    <path d={box(-8, -6, wide + 24, tall + 26, 4)} fill={clear('#200818', 0.45)} />
    <path
      d={box(-11, -11, wide + 22, tall + 22, 2)}
      fill="#FFFBEF"
      stroke="#FFFBEF"
      stroke-width="9"
      stroke-dasharray="0 13"
      stroke-linecap="round"
    />
  </>
);
/**
 * The right angle lies at -18, -18, outside the corner it is placed on. That is enough to cover
 * the white edge, whose dots reach 11 + 4.5 = 15.5 beyond the picture. The other corners need it
 * turned or mirrored.
 */
export const photoCorner = (
  <path d="M-18 -18H46L-18 46Z" fill={wash(['#FFE9A0', '#E0A02E'], 'slant')} stroke="#8A5A20" stroke-width="3" stroke-linejoin="round" />
);

/**
 * Window and floor line have the same numbers as in loudParlour, so when the room is done up the
 * window stays in its place and just the decoration changes.
 */
export const parlour = shot('day', () => (
  <>
    {room({ wall: '#7FC4A8', pattern: 'panels', horizon: floor, floor: 'tiles', floorColour: '#CFC8C0' })}
    {pane(240, 110, 130, 110, { round: 65, frame: '#7A4A30' })}
    {picture(590, 60, 70, 90, { tilt: 8 })}
    {hangingLamp(470, 50, { size: 36 })}
  </>
));
/**
 * The chandelier is plain line work over a large glow. The four small lights stand at x 500, 532,
 * 588 and 620, the ends of its two pairs of arms, and have to move with them.
 */
export const loudParlour = shot('day', () => (
  <>
    {room({ wall: '#B66AE0', pattern: 'stripes', horizon: floor, floor: 'carpet', floorColour: '#FFC04F', skirting: '#FFC93E' })}
    {pane(240, 110, 130, 110, { round: 65, frame: '#FFC93E', curtain: '#F0508F' })}
    {halo(560, 50, 160, '#FFF0B0', 0.8)}
    {stroke('M560 0V60M500 40Q500 84 560 60Q620 84 620 40M532 44Q536 74 560 60Q584 74 588 44', 7, '#FFC93E')}
    {[500, 532, 588, 620].map((x) => halo(x, 30, 20, '#FFFFFF', 1))}
  </>
));
/** The front door again, from the street. */
export const sealedDoor = shot('day', () => (
  <>
    {band(0, floor, wash(['#F2C078', '#FFD98A']))}
    {slab(0, 320, wide, 70, '#D98A5A', { round: 0 })}
    {slab(44, 80, 250, 310, '#7A2438')}
    {slab(60, 96, 107, 290, red, { round: 2 }) + slab(171, 96, 107, 290, red, { round: 2 })}
    {times(20, (i) => (
      <circle cx={86 + (i % 4) * 55} cy={126 + Math.floor(i / 4) * 56} r="7" fill="#FFC93E" />
    ))}
    {sweptRoof(170, 70, 400, 90, '#2F8A8C')}
    {band(floor, 120, wash(['#F7DDB0', '#E0A878']))}
  </>
));

/** A snapshot from the prison's scullery, pasted over the other; around the middle of its lower edge. */
const cell = box(-184, -430, 368, 430, 0);
/**
 * The frame reaches 12 beyond the cell on every side, and its shadow is the same shape moved by 6
 * and 10. The 55 tiles make 11 rows of 5, with odd rows moved by 45. They stick out at the sides
 * on purpose, so that no gap is left, and inside() trims them to the cell.
 */
export const scullery = painted('day', 'indoors', () => (
  <>
    {fill(box(-190, -432, 392, 454, 4), '#200818', 0.35)}
    {fill(box(-196, -442, 392, 454, 4), '#FFFFFF')}
    {inside(
      cell,
      fill(cell, '#2F7F9C'),
      times(55, (i) =>
        slab(-230 + (i % 5) * 90 + (Math.floor(i / 5) % 2) * 45, -434 + Math.floor(i / 5) * 40, 85, 35, '#58B0C8', { round: 5 }),
      ),
      halo(0, -260, 220, '#FFF6C8', 0.6),
    )}
  </>
));

/**
 * The view that shows through the missing wall of shack, so it is painted there before the planks.
 * The water runs down to 400, past the floor line at 380, and the ground painted later covers the
 * rest.
 */
const valley = () => (
  <>
    {sky({ horizon: 330, clouds: 2 })}
    {mountains(290, 200, '#5FA8A0', { far: 0.4, count: 7 })}
    {hill(310, 30, '#7CC45A')}
    {water(330, 70, '#5CC0E0')}
    {tree(660, 340, 190)}
  </>
);
/**
 * Planks of 56 at steps of 58 leave slits of 2, through which the dark wall behind them shows.
 * Twelve reach 11 * 58 + 56 = 694, just past the width of 690. They end 2 below the floor line,
 * where the ground covers them.
 */
const planks = (colour: string) => times(12, (i) => slab(i * 58, -10, 56, floor + 12, colour, { round: 2 }));
/** One wall is missing. */
export const shack = shot('day', () => (
  <>
    {valley()}
    {inside(
      `M0 0H690V36L560 50L520 30L470 96L490 150L430 190L456 270L420 310L440 ${floor}H0Z`,
      fill(box(0, 0, wide, floor, 0), '#4A3430'),
      planks('#A08468'),
    )}
    {fill('M60 70l40 -16l26 30l-18 36l-44 -6Z', '#9AD4F5')}
    {web(0, 0, 1, 130)}
    {band(floor, 120, wash(['#B08A60', '#7A5A48']))}
    {slab(0, 14, wide, 22, '#6B4630')}
    {dabs(0, floor, wide, 110, ['#5A4034', '#D9B56A'], { count: 8 })}
  </>
));
/**
 * Unlike shack it has a whole room and no valley, so the outdoors is left to the window. The shelf
 * is painted before the trophy and the plant, which therefore stand in front of it.
 */
export const farmhouse = shot('day', () => (
  <>
    {room({ wall: '#FFE08A', pattern: 'dots', horizon: floor })}
    {pane(250, 70, 190, 140, { curtain: '#5CBFA8' })}
    {slab(56, 96, 140, 12, '#C98A58')}
    {thing('trophy', { size: 70, x: 96, y: 62 })}
    {thing('potPlant', { size: 64, x: 162, y: 66 })}
    {slab(0, 0, wide, 20, '#C98A58')}
  </>
));
