/** Her bedroom under the gable, in blossom time. Furniture stands on its 0, 0. */
import {
  animal,
  both,
  box,
  clear,
  colours,
  dot,
  fill,
  inked,
  inside,
  limb,
  puff,
  put,
  shadow,
  shape,
  solid,
  stroke,
  thing,
  wash,
} from 'art';
import { dice, halo, slab, softDiscs, times, vignette } from 'art/places/brush';
import { plant, rug } from 'art/places/furniture';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';
import { corner, smallHeart } from './letters';

const red = '#E8434F';
const blue = '#2F6FD0';
const white = '#FFFDF6';
const pine = '#EDBE7E';
const dark = '#5A3340';

const roll = dice(78);
/**
 * The middle clusters hang lower. Those more than 3 steps from 12.5 go up by 50, which leaves i 10
 * to 15, at x 280 to 460, between the two window bars. With `low` at 450 these lie from 300 to 450
 * and the others from 250 to 400.
 */
const blossom = (colour: string, low: number) =>
  softDiscs(
    Array.from({ length: 26 }, (_, i) => [i * 36 - 80, low - roll(0, 150) - (Math.abs(i - 12.5) > 3 ? 50 : 0), roll(26, 52)]),
    colour,
    { blur: 0.08 },
  );
/**
 * Measured from the middle of the window; the gable mirrors it and moves it to x 375. The petals,
 * in contrast, are given in stage coordinates.
 */
const bough = stroke('M400 470Q250 430 130 300M290 430Q220 440 130 410M220 384Q226 330 196 270', 9, '#9A6258');
const petals = times(70, (i) => {
  const [x, y] = [roll(-40, 790), roll(250, 450)];
  // Every third petal, from the first on, is the deep pink one.
  return fill(puff(x, y, 9, 9, 5, i), i % 3 ? '#FFF0F5' : '#F575A4') + dot(x, y, 3, '#F7B24A');
});
/**
 * Right half of the roof, from the ridge at x 0; the gable mirrors it. The boards run parallel to
 * the edge because both fall 620 over 560. The pale beam comes last and covers the cut along the
 * edge.
 */
const slope = (
  <>
    {fill('M0 -200H560V640L0 20Z', wash(['#B9793F', '#E8B06A']))}
    {times(7, (i) => stroke(`M0 ${-40 - i * 70}L560 ${580 - i * 70}`, 4, '#A56A38'))}
    {stroke('M0 20L560 640', 34, '#FBDDA4')}
  </>
);
/**
 * A white strip with slanting flags, 26 wide at steps of 46, so 20 of white stays between them.
 * The first starts at -190 and the last ends beyond 925, so no gap shows at either end of the
 * strip.
 */
const airmail = (y: number) =>
  fill(box(-175, y, 1100, 20, 0), white) + times(25, (i) => fill(`M${i * 46 - 190} ${y + 20}l14 -20h26l-14 20Z`, i % 2 ? red : blue));

/**
 * Painted from back to front. Sky and blossom are plain wide bands, and it is the two slopes drawn
 * over them that give the window its pointed shape. The window bars must come after the petals, or
 * the blossom would seem to be indoors.
 */
export const gable = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#BFE9DE', pattern: 'stripes', horizon: 730, floorColour: '#F0C68A' })}
    {fill(box(-175, -200, 1100, 670, 0), wash(['#2FA8E8', '#7FD6F5', '#DDF7FF']))}
    {blossom('#F9B4CE', 450) + put(both(bough), { x: 375 }) + petals}
    {fill(box(-175, 466, 1100, 130, 0), wash(['#C9EEE4', '#C9EEE4', clear('#C9EEE4', 0)]))}
    {slab(264, 120, 14, 350, white, { round: 0 }) + slab(472, 120, 14, 350, white, { round: 0 })}
    {slab(-175, 456, 1100, 16, white, { round: 0 }) + airmail(472)}
    {put(both(slope), { x: 375 })}
    {halo(375, 960, 330, '#FFF6D0', 0.6, 130) + rug(340, 975, 420, '#F78FA8')}
    {plant(-85, 820, 230) + plant(840, 900, 260, { pot: blue })}
    {vignette(0.2)}
  </>
));

/** Two washing lines on each side of the window, from the stage's upper left corner. */
export const lines = [240, 346].map((y) => stroke(`M-175 ${y}H268M482 ${y}H925`, 4)).join('');
/**
 * Moved down so that it hangs below its 0, 0 instead of lying around it.
 */
export const sock = thing('socks', { size: 74, y: 40 });
export const sill = solid(box(-122, -10, 244, 24, 8), white);

// ---------------------------------------------------------------- along the wall

const flower = (x: number, y: number) => shape(puff(x, y, 11, 11, 5), white, 3) + dot(x, y, 5, colours.yellow);
/**
 * Drawn open, with the clothes showing; the closed look comes from laying wardrobeDoors over it at
 * the same spot.
 */
export const wardrobe = (
  <>
    {shadow(96) + both(limb('M62 -16V-6', blue, 18))}
    {solid(box(-82, -290, 164, 278, 8), blue)}
    {shape(box(-70, -274, 140, 248, 4), dark, 4)}
    {stroke('M-68 -256H68', 5, '#D9D2E6')}
    {shape(box(-62, -44, 124, 18, 9), '#6FD9C0', 4) + shape(box(-56, -62, 112, 18, 9), '#FF9FBC', 4)}
    {thing('dress', { size: 92, x: -24, y: -208 }) + thing('shirt', { size: 72, x: 30, y: -218 })}
    {solid('M-92 -284V-300Q-40 -300 0 -326Q40 -300 92 -300V-284Z', '#4C8BE8')}
    {smallHeart(0, -302, 0.24)}
  </>
);
/**
 * One leaf from 0 to 72, mirrored for the other, so that together they cover the opening of 70 on
 * either side. The paper corner stands outside the mirroring, appears once, and points down from
 * under the door's lower edge.
 */
export const wardrobeDoors = (
  <>
    {both(
      solid(box(0, -276, 72, 252, 4), '#5C9BF0', stroke(box(16, -256, 40, 92, 18) + box(16, -130, 40, 86, 18), 4, '#BFDCFF')) +
        flower(36, -210) +
        flower(36, -88) +
        shape(box(7, -154, 13, 13, 6), colours.yellow, 3),
    )}
    {corner(30, -22, 180)}
  </>
);

/** Hangs from its hook at 0, 0; the pocket lies in front of the letter. */
export const coat = (
  <>
    {shape(box(-9, -10, 18, 18, 9), pine, 4)}
    {both(limb('M34 30Q50 70 48 118', '#F2B22E', 22))}
    {solid('M-14 8H14L38 22L50 180Q0 192 -50 180L-38 22Z', colours.yellow, stroke('M-18 44V190', 4))}
    {both(shape('M0 44L12 6L32 20L22 46Z', '#FFE89A', 4))}
    {dot(-28, 76, 5) + dot(-29, 110, 5) + dot(-30, 144, 5)}
  </>
);
/**
 * Measured from the coat's hook, so both must be placed at the same point or the pocket leaves the
 * coat.
 */
export const pocket = solid('M-48 128H48V162Q48 178 32 178H-32Q-48 178 -48 162Z', '#F2B22E', stroke('M-40 140H40', 3, white), 4);

/**
 * Long enough for the painting's slide of 200 to the left: its rings go from -40 and 40 to -240
 * and -160, and the rail reaches from -280 to 80.
 */
export const rail = limb('M-280 -64H80', '#C9CEDF', 8);
/**
 * Serves as cutting edge, background and outline of the picture. The outline is drawn last because
 * the sea and the swans run up to the edge and would cover its inner half.
 */
const canvas = box(-56, -38, 112, 78, 2);
export const painting = (
  <>
    {both(stroke('M40 -64V-48', 5) + <circle cx={40} cy={-65} r={9} {...inked(red, 4)} />)}
    {solid(box(-70, -52, 140, 106, 6), '#F2B22E')}
    {inside(canvas, fill(canvas, '#BFE6FF'), fill(box(-60, 18, 120, 30, 0), blue), both(thing('swan', { size: 58, x: 26, y: 4 })))}
    {shape(canvas, 'none', 4)}
  </>
);
/**
 * Also used as both cutting edge and outline. The bird is not cut by it and comes last, so it can
 * lean out over the bricks.
 */
const gap = 'M-50 -40H12V-22H52V20H32V42H-32V22H-56V-16H-50Z';
const brick = (x: number, y: number) => shape(box(x, y, 34, 17, 3), '#E07A54', 3);
/** The draught comes in here, and a neighbour looks in. */
export const nook = (
  <>
    {inside(gap, fill(gap, wash(['#2FA8E8', '#DDF7FF'])), stroke('M-60 26Q-10 14 56 -14', 6, '#9A6258'))}
    {shape(gap, 'none', 4)}
    {brick(-60, -46) + brick(14, -40) + brick(30, 22) + brick(-64, 22)}
    {animal('bird', { face: 'scared', scale: 0.52, x: -2, y: 30 })}
  </>
);

/**
 * Nine stripes each way, 15 wide and 32 apart. They are half transparent and drawn one by one, so
 * the crossings come out darker, as in woven cloth.
 */
const gingham = times(9, (i) => stroke(`M${i * 32 - 140} -230V0M-150 ${i * -32 + 10}H130`, 15, clear(red, 0.5)));
/**
 * Without a quilt; quiltDown or quiltUp goes over it, in the same coordinates.
 */
export const bed = (
  <>
    {shadow(150)}
    {solid('M122 0V-168Q136 -196 150 -168V0Z', pine) + solid('M-150 0V-104Q-138 -128 -126 -104V0Z', pine)}
    {solid(box(-128, -52, 252, 30, 4), pine)}
    {solid(box(-126, -96, 248, 48, 16), white)}
    {solid('M54 -100Q50 -140 70 -140L118 -148Q128 -120 120 -94Z', white)}
  </>
);
/**
 * The corner comes first, so the quilt covers its base and the tip peeps out below the hem. At x
 * -32 the hem hangs at y -30, just under the corner's base at -32.
 */
export const quiltDown =
  corner(-30, -32, 180) +
  solid('M-126 -100Q-90 -126 -50 -120Q-20 -146 10 -120H58V-36Q-30 -24 -126 -36Z', white, gingham) +
  shape(box(44, -124, 24, 92, 11), white, 5);
/**
 * Gathered at the foot end: it reaches no further right than -44, where the spread quilt went to
 * 58, so the middle of the mattress lies free. It has no corner, since nothing is hidden any more.
 */
export const quiltUp = solid('M-128 -92Q-140 -150 -100 -176Q-50 -190 -44 -160Q-78 -140 -66 -96L-74 -36Q-100 -28 -126 -36Z', white, gingham);

// ---------------------------------------------------------------- in front

export const dressingTable = (
  <>
    {shadow(90) + both(limb('M62 -60Q76 -30 66 -4', red, 13))}
    <ellipse cy={-182} rx={50} ry={52} {...inked(red)} />
    <ellipse cy={-182} rx={38} ry={40} {...inked('#D6F3FF', 4)} />
    {stroke('M-20 -184L2 -208M-12 -168L20 -202', 6, white)}
    {solid(box(-76, -122, 152, 66, 6), red)}
    {thing('lipstick', { size: 44, x: -62, y: -152 }) + thing('lotion', { size: 50, x: 62, y: -156 })}
    {solid(box(-86, -134, 172, 16, 6), white)}
    {shape(box(-58, -106, 116, 38, 5), '#FF7A80', 4) + shape(box(-8, -95, 16, 16, 8), colours.yellow, 3)}
  </>
);
/**
 * Pulled out towards the viewer: its front is 148 wide against 116 on the closed table and sits 32
 * lower. The front comes last to hide the lower ends of comb and bottle.
 */
export const drawer =
  shape('M-58 -118H58L72 -72H-72Z', dark, 5) +
  thing('comb', { size: 54, x: -28, y: -86, turn: 30 }) +
  thing('nailPolish', { size: 44, x: 32, y: -90 }) +
  solid(box(-74, -74, 148, 42, 5), '#FF7A80') +
  shape(box(-9, -62, 18, 18, 9), colours.yellow, 3);

/**
 * Just the shadow and the rubbish. The bin itself is binFront, kept apart so that something can be
 * put between the two.
 */
export const bin = shadow(44) + shape(puff(-20, -72, 17, 15, 6), white, 4) + thing('banana', { size: 46, x: 28, y: -78 });
export const binFront =
  solid('M-44 -66H44L34 0H-34Z', '#6FD9C0', stroke('M-20 -56L-16 -8M0 -56V-8M20 -56L16 -8', 4, '#3FA892')) +
  shape(box(-48, -72, 96, 12, 6), '#A5F0DC', 4);

/**
 * `y` is where the legs join the top and `to` where they end, 18 further out. From -70 to -4 they
 * stand on the floor; from -32 to -106 they stick up in the air.
 */
const tableLegs = (y: number, to: number) => both(limb(`M42 ${y}L60 ${to}`, pine, 13));
/**
 * The corner comes before the table top, which reaches down to -53 in the middle and hides the
 * corner's base at -56.
 */
export const tableUpright = (
  <>
    {shadow(76) + tableLegs(-70, -4) + corner(0, -56, 180)}
    {solid('M-78 -84V-70A78 17 0 0 0 78 -70V-84Z', blue)}
    <ellipse cy={-84} rx={78} ry={17} {...inked('#8FBCFA')} />
    {thing('teapot', { size: 60, x: -20, y: -110 }) + thing('cupcake', { size: 38, x: 38, y: -102 })}
  </>
);
/**
 * Here the legs come after the disc, because its underside now faces up and they rise from it.
 */
export const tableOver = (
  <>
    {shadow(80) + thing('teapot', { size: 52, x: 70, y: 4, turn: 80 })}
    {solid('M-78 -30V-16A78 20 0 0 0 78 -16V-30Z', blue)}
    <ellipse cy={-30} rx={78} ry={20} {...inked('#D9A866')} />
    {tableLegs(-32, -106) + thing('cupcake', { size: 38, x: -60, y: -124 })}
  </>
);

const fur = '#C98A55';
/**
 * Given for an upright head; bear() draws them inside the head's group, so they sink with it. The
 * keys are also the values that its `eyes` accepts.
 */
const eyesOf = {
  stuffed: both(dot(15, -134, 5.5)),
  startled: both(<circle cx={16} cy={-136} r={10} {...inked(white, 3)} /> + dot(15, -135, 3.5)),
  relieved: both(stroke('M8 -134q8 -9 16 0', 4)),
};
/**
 * Arms go behind the belly, feet and head in front of it. `belly` is the outline, `tummy` what is
 * drawn on it, and `droop` lowers the whole head: with 22, its top goes from -164 to -142 to
 * follow a belly that has sunk in.
 */
const bear = (belly: string, tummy: string, eyes: keyof typeof eyesOf, droop = 0) => (
  <>
    {shadow(64) + both(limb('M32 -84L56 -54', fur, 24))}
    {solid(belly, fur) + tummy}
    {both(<ellipse cx={42} cy={-16} rx={19} ry={17} {...inked(fur, 5)} /> + dot(42, -16, 8, '#F6D9B0'))}
    {put(
      both(<circle cx={34} cy={-156} r={15} {...inked(fur, 5)} /> + dot(34, -156, 7, '#F6D9B0')) +
        solid(box(-44, -164, 88, 74, 36), fur) +
        shape(box(-18, -128, 36, 28, 14), '#F6D9B0', 3) +
        dot(0, -120, 6) +
        stroke('M-7 -109q7 5 14 0', 3) +
        eyesOf[eyes],
      { y: droop },
    )}
  </>
);
/** It has the shape of what it has swallowed. */
const square = 'M-28 -98H28L50 -84V-24L30 -4H-30L-50 -24V-84Z';
/**
 * Four cross-stitches at y -80, -63, -46 and -29 close the seam down the middle.
 */
export const bearWhole = bear(
  square,
  stroke('M0 -84V-14', 4) + times(4, (i) => stroke(`M-10 ${i * 17 - 80}l20 10m0 -10l-20 10`, 4, red)),
  'stuffed',
);
/**
 * Still the square belly, with the stuffing coming out; the slack outline is kept for bearEmptied.
 */
export const bearOpen = bear(square, shape(puff(0, -48, 30, 30, 9), white, 4), 'startled');
export const bearEmptied = bear('M-22 -80H22Q16 -40 40 -4H-40Q-16 -40 -22 -80Z', thing('plaster', { size: 42, y: -36 }), 'relieved', 22);

/**
 * The corner comes last, so it sticks up out of the crack instead of lying under it.
 */
export const crack = (
  <>
    {shape('M-64 4L-34 -10L-20 -2L4 -20L22 -6L60 -12L30 6L12 2L-8 18L-26 6Z', dark, 4)}
    {stroke('M4 -20L-4 -34M60 -12L78 -20M-8 18L4 32M-64 4L-80 0M30 6L52 22', 4) + corner(4, 2)}
  </>
);
/**
 * The two splintered boards are drawn after the hole and cross its rim at opposite ends.
 */
export const hole = (
  <>
    {shape('M-78 -8L-50 -16L-44 -32L-6 -24L26 -34L44 -20L78 -16L62 4L72 24L26 22L2 36L-26 22L-68 26Z', wash(['#2B1630', dark]), 5)}
    {put(solid(box(-30, -7, 60, 14, 2), pine, '', 3), { x: -70, y: 22, turn: 24 })}
    {put(solid(box(-26, -7, 52, 14, 2), pine, '', 3), { x: 66, y: -24, turn: -36 })}
  </>
);
/**
 * Drawn upright with the handle along x 0, so the angles in breakFloor count from the vertical.
 */
export const hammer =
  limb('M0 48V-30', pine, 16) +
  solid('M-42 -54H22Q44 -50 46 -26Q34 -34 20 -28V-22H-42Z', '#AEB8D0', '', 5) +
  thing('ribbon', { size: 42, y: 4 });
