/** The igloo that has become a hotel, and the sea behind it. Furniture stands on its 0, 0. */
import {
  bold,
  both,
  box,
  clear,
  colours,
  dot,
  fill,
  inked,
  inside,
  limb,
  piece,
  puff,
  put,
  shadow,
  shape,
  solid,
  star,
  stroke,
  thing,
  wash,
} from 'art';
import { brushwork, halo, motes, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { monitorGlass, phoneGlass, photoGlass } from './guests';

const orange = '#FF7A2F';
const ice = '#BDEBFF';
const snow = '#FFFFFF';
const wood = '#C98350';

/** Courses of snow blocks, from this height down. */
const blocks = (top: number, rows: number) =>
  times(rows, (row) =>
    times(10, (i) => {
      // The blocks are 128 apart and 121 wide, which leaves a joint of 7. Odd rows move by half a
      // step, 64, as in brickwork, and then start at -176, just enough to cover the scene's left
      // edge at -175.
      const x = i * 128 - 240 + (row % 2) * 64;
      // Bends the courses. A block near the middle, at 375, does not sink, one 375 away sinks by
      // 14, and further out it grows with the square. The 60 is about half a block, so that its
      // middle is measured rather than its corner.
      const sag = ((x + 60 - 375) / 375) ** 2 * 14;
      // Three tints by turns along a row, with a shift of two from one row to the next, so that
      // the same tint does not stand straight above itself. Rows are 70 apart for blocks 63 high,
      // again a joint of 7.
      return fill(box(x, top + row * 70 + sag, 121, 63, 14), wash([['#C4E9FF', '#A9DBFA', '#B6E4FB'][(i + row * 2) % 3], '#8FC8F2']));
    }),
  );
/**
 * y is where the wavy lower hem begins at the left. The colour is strongest at that hem and fades
 * to nothing 400 above it.
 */
const aurora = (y: number, colour: string) =>
  fill(
    `M-175 ${y}Q40 ${y - 190} 300 ${y - 40}T925 ${y - 170}V${y - 400}H-175Z`,
    wash([clear(colour, 0), clear(colour, 0.06), clear(colour, 0.75)]),
  );

/**
 * Painted from back to front: sky, northern lights, sea from 440, the low wall from 566, the floor
 * from 724. The order matters at the wall, whose third course begins at about 696 and reaches
 * under the floor, so no gap shows between them.
 */
export const shore = painted('day', 'indoors', () => (
  <>
    {fill(box(-175, -200, 1100, 700, 0), wash(['#120E45', '#27288A', '#3F6BC4']))}
    {aurora(470, '#FF7AD0') + aurora(370, '#3DFFB0') + aurora(190, '#3DFFD8') + motes(50, { colour: snow, size: 4, from: -200, to: 420 })}
    {fill(box(-175, 440, 1100, 200, 0), wash(['#1E8FB8', '#14508F']))}
    {times(14, (i) => stroke(`M${i * 80 - 150} ${462 + (i % 4) * 22}q12 -9 24 0t24 0`, 3, '#8FE8F0'))}
    {fill(box(-175, 566, 1100, 170, 0), '#6FAEE4') + blocks(556, 3)}
    {fill(box(-175, 724, 1100, 820, 0), wash(['#B9D4F7', '#F2FAFF', '#DCEEFF']))}
    {brushwork(-170, 760, 1080, 600, ['#8FB8F0', snow], { strength: 0.3 })}
    {halo(375, 800, 380, '#FFD9A0', 0.5, 110) + vignette(0.2)}
  </>
));

/**
 * Closed with Z for the fill and the cut. The stroke in dome slices that Z off, so the snowy rim
 * follows the arch and leaves the base line at 600 bare.
 */
const vault = 'M-150 600C-120 330 130 190 375 190S870 330 900 600Z';
/**
 * Seven courses from 136 reach to at least 619, past the base at 600, and the first begins above
 * the crown at 190. The vault cuts off what is too much, so fewer courses would leave a bare strip
 * at the bottom.
 */
export const dome = painted('day', 'indoors', () => (
  <>
    {inside(vault, fill(vault, '#6FAEE4'), blocks(136, 7), halo(375, 480, 330, '#FFE2A8', 0.55))}
    {stroke(vault.slice(0, -1), 26, '#F2FAFF')}
  </>
));

// ---------------------------------------------------------------- on the dome, each around its middle

export const photoFrame = solid(box(-72, -54, 144, 108, 6), wood) + shape(photoGlass, '#BFE6FF', 4);

/**
 * A snow rim of 82 around glass of 70; the vendor is cut to the same 70.
 */
export const porthole =
  <circle r={82} {...inked(snow)} /> + <circle r={70} {...inked('#23247A', 5)} /> + thing('moon', { size: 34, x: -30, y: -34 });
/** Frosted over; somebody has a hand against it. */
export const pane =
  <circle r={70} {...inked('#D6F1FF', 5)} /> +
  fill('M-46 56Q-44 24 -20 20A30 34 0 1 1 14 20Q40 24 42 56Q0 82 -46 56Z', '#93B4DC') +
  stroke('M0 -70V70M-70 0H70', 9, snow) +
  <circle r={70} {...inked('none', 5)} /> +
  shape(box(50, -16, 14, 32, 7), colours.yellow, 4);
/**
 * Centred at -96, close to the rail at -98, so the rail appears to run through the rings.
 */
const rings = (xs: number[]) => xs.map((x) => <circle cx={x} cy={-96} r={8} {...inked('none', 4)} />).join('');
/**
 * A zigzag of ten teeth, 22 wide each: 220 in all from -110, a little more than the curtain's
 * width of 196.
 */
const knit = (y: number) => stroke(`M-110 ${y}${'l11 -12l11 12'.repeat(10)}`, 5, snow);
/**
 * Drawn apart from the cloth, so that it stays in place whether the curtain is shut or open.
 */
export const rail = limb('M-118 -98H118', wood, 12);
/**
 * In the hem one curve is given and each T mirrors the bend before it, so the cloth waves down and
 * up by turns while its turning points all stay at y 84.
 */
export const curtainShut =
  solid(
    'M-98 -90H98V84Q74 96 50 84T0 84T-50 84T-98 84Z',
    '#E8434F',
    knit(-50) + knit(62) + stroke('M-50 -90V90M0 -90V90M50 -90V90', 4, '#B02A44'),
  ) + rings([-88, -44, 0, 44, 88]);
/**
 * One half, bunched between 76 and 112, and its mirror image. The middle stays free for a window
 * of radius 70.
 */
export const curtainOpen = both(solid('M76 -90H112V88H84Q96 0 76 -90Z', '#E8434F', knit(-50) + knit(62)) + rings([84, 104]));

// ---------------------------------------------------------------- along the wall

const arch = 'M-68 0V-216A68 68 0 0 1 68 -216V0Z';
/**
 * The frame is the arch widened by 14 on each side. privyDoor is made from the same arch and
 * therefore closes the opening exactly.
 */
export const privy =
  solid('M-82 4V-216A82 82 0 0 1 82 -216V4Z', snow) + shape(arch, '#4F66B8', 5) + bold(piece('toilet'), { scale: 0.5, y: -6 });
export const privyDoor = (
  <>
    {solid(arch, wood, stroke('M-24 -290V0M24 -290V0', 4, '#9A5E38'))}
    <circle cy={-200} r={42} {...inked(snow, 5)} />
    {bold(piece('toilet'), { scale: 0.22, y: -172 })}
    <circle cx={48} cy={-122} r={9} {...inked(colours.yellow, 4)} />
    {shape('M-20 -4H10Q16 14 44 18L38 34Q-12 30 -20 -4Z', snow, 4)}
  </>
);

/**
 * The body has the same box as fridgeDoor, so the door covers it completely when shut.
 */
export const fridge = shadow(84) + both(limb('M48 -12V-4', '#33345E', 16)) + solid(box(-72, -300, 144, 292, 24), orange);
/**
 * Three hiking boots stick out at the foot, at y 4, below the door's lower edge at -8.
 */
export const fridgeDoor = (
  <>
    {solid(box(-72, -300, 144, 292, 24), orange, stroke('M-72 -200H72', 5))}
    {limb('M-50 -262V-224M-50 -176V-120', '#E4E9F7', 14)}
    {thing('snowflake', { size: 48, x: 16, y: -250 }) + thing('carrot', { size: 40, x: 26, y: -150 })}
    {[-44, -4, 36].map((x) => thing('hikingBoot', { size: 42, x, y: 4 }))}
  </>
);
/**
 * The lit inside, two shelves, and the door swung to the right, seen almost edge-on between 68 and
 * 100. It lies over the body from fridge, whose orange edge remains around it.
 */
export const fridgeOpen =
  shape(box(-60, -286, 120, 266, 12), '#FFF0B8', 4) +
  stroke('M-58 -197H58M-58 -111H58', 6, '#E0B458') +
  solid('M68 -296L100 -280V-2L68 -14Z', '#FFA060');

/**
 * The icicles hang from -86, the underside of the snowy top, and are 14, 21 and 28 long by turns.
 * They come after the top and the planks, or the wood would hide them.
 */
export const desk = (
  <>
    {shadow(190)}
    {solid(
      box(-172, -92, 344, 92, 8),
      wood,
      times(4, (i) => stroke(`M-180 ${i * 22 - 70}H180`, 3, '#9A5E38')),
    )}
    {solid(box(-186, -108, 372, 22, 10), snow)}
    {times(9, (i) => shape(`M${i * 40 - 170} -86l8 ${14 + (i % 3) * 7}l8 ${-14 - (i % 3) * 7}Z`, ice, 3))}
    {[-44, 0, 44].map((x) => put(shape(star(5, 18), colours.yellow, 3), { x, y: -38 }))}
    {thing('serviceBell', { size: 44, x: 62, y: -122 })}
  </>
);
/**
 * The casing leaves 9 around the glass on the left and at the top. The glass is the box to which
 * the caller is cut, so he sits inside the casing.
 */
export const monitor =
  shape('M-10 38H10L24 56H-24Z', '#C9D2E6', 4) + solid(box(-51, -43, 102, 84, 9), '#E4E9F7', '', 4) + shape(monitorGlass, '#FFE9A8', 3);
/**
 * As with the monitor: the casing is 7 wider at the sides and 9 at the top than the glass that
 * holds the contacts.
 */
export const phone = solid(box(-27, -45, 54, 90, 11), orange, '', 4) + shape(phoneGlass, snow, 3);

// ---------------------------------------------------------------- on the floor

export const mat = solid('M-78 -22H84L98 20H-94Z', '#FF8FB1', stroke('M-70 -22L-82 20M74 -22L86 20', 6, snow), 4);

/** Somebody shows through it. */
export const iceTable = (
  <>
    {shadow(90)}
    {solid(
      box(-72, -126, 144, 126, 10),
      '#8FDBF7',
      fill(`${puff(0, -76, 30, 30, 9)}M-40 0Q-42 -50 0 -50T40 0Z`, '#5C9BC8') +
        both(dot(11, -78, 6, '#DDF6FF')) +
        stroke('M34 -44L52 -92', 10, '#DDF6FF') +
        stroke('M-58 -70L-34 -108M-58 -44L-48 -60', 6, snow),
    )}
    {stroke('M72 -40L52 -30L56 -14L38 0', 3)}
    {solid(box(-88, -142, 176, 22, 8), '#DDF6FF')}
    {thing('teapot', { size: 52, x: -30, y: -162 }) + thing('tea', { size: 36, x: 30, y: -156 })}
  </>
);
/**
 * Keeps the shadow of 90 from iceTable, so the ground beneath does not change when the shards take
 * the table's place. The teapot is the same one, toppled by 70 degrees.
 */
export const shards =
  shadow(90) +
  solid('M-76 0V-50L-56 -30L-40 -44L-20 -16L14 -24L40 -14L58 -52L76 -36V0Z', '#8FDBF7') +
  thing('teapot', { size: 44, x: 70, y: 0, turn: 70 });

/**
 * An ellipse of 110 by 30 made of two half arcs. thinIce uses it twice, as the surface and as the
 * cut for the dark shape below.
 */
const pool = 'M-110 0A110 30 0 0 0 110 0A110 30 0 0 0 -110 0Z';
/**
 * The cracks come after the dark shape and so lie above it, as on a sheet of ice with something
 * underneath.
 */
export const thinIce =
  shape(pool, '#7CC4F0', 4) +
  inside(pool, fill('M-66 6Q-30 -14 14 -2A17 13 0 1 1 14 8Q-30 18 -66 6L-90 18V-10Z', '#3F7CC0')) +
  stroke('M-40 -26L-18 -8L-28 6L-4 26M-18 -8L30 -20L52 -8L96 -12M52 -8L62 22', 3, snow) +
  dot(66, 2, 5, snow) +
  dot(80, -2, 3, snow);
/**
 * Ten wider than the pool on each side, so the jagged hole covers the whole patch of thin ice. The
 * diver's cut of 110 fits inside it.
 */
export const iceHole =
  shape('M-120 0L-92 -24L-50 -26L-20 -38L36 -30L80 -30L120 -2L92 24L44 28L0 38L-50 28L-96 26Z', '#14508F', 5) +
  stroke('M-90 2q10 -8 20 0M64 6q10 -8 20 0', 3, '#8FE8F0');

// ---------------------------------------------------------------- tools

/** It swings about its grip at 0, 0. */
export const hammer =
  limb('M0 10V-80', '#E9AC6E', 17) +
  limb('M0 14V-16', colours.red, 21) +
  solid(box(-44, -108, 84, 42, 8), '#7F8AB0', stroke('M-30 -108V-66', 4), 5);
/**
 * The barrel is drawn upright and then tilted by 14 degrees together with its foot and dial; the
 * hose stays outside the tilt.
 */
export const pump = (
  <>
    {stroke('M-6 40Q-40 50 -40 10T-62 -14', 7) + shape(box(-70, -22, 16, 13, 3), colours.yellow, 3)}
    {put(
      solid(box(-13, -34, 26, 82, 6), colours.red, '', 5) +
        shape(box(-30, 44, 60, 12, 6), '#33345E', 4) +
        shape(box(-14, 2, 28, 28, 14), snow, 4) +
        stroke('M0 16l6 -6', 3),
      { turn: 14 },
    )}
  </>
);
/**
 * A separate drawing with the barrel's tilt of 14, so it can move up and down along the barrel.
 * With another angle here the rod would leave the axis.
 */
export const pumpHandle = put(limb('M0 0V50', '#C9D2E6', 11) + limb('M-24 0H24', colours.yellow, 17), { turn: 14 });
