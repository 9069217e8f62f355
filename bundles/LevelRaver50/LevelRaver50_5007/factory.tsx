/** The rubber duck works, and what is made and kept there. */
import { both, box, clear, dot, fill, inked, limb, put, shadow, shape, solid, star, stroke, wash } from 'art';
import { band, beams, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';

/**
 * staff.tsx paints with yellow and red as well, so a change here also reaches the clerk's watch,
 * the girl's sign and the cleaner's shoes.
 */
export const [yellow, orange, red] = ['#FFD92E', '#FF8A2A', '#EE4450'];
const steel = '#C9D6EE';

/**
 * Kept apart from duck because the stock on the shelves uses the same outline, filled flat and
 * without ink.
 */
const ducky = 'M-34 -46A26 26 0 1 1 6 -40Q24 -34 42 -52C52 -16 34 0 0 0C-38 0 -46 -26 -34 -46Z';
/** It sits on 0, 0 and looks to the left. */
export const duck = (colour = yellow) =>
  shape('M-36 -66Q-56 -68 -58 -60Q-54 -48 -34 -52Z', orange, 4) +
  shape(ducky, colour, 5) +
  stroke('M-8 -24Q8 -8 24 -26', 4, clear('#B86A10', 0.6)) +
  dot(-22, -66, 4.5);

/**
 * Body and beak take one colour and there is no eye, so the rows of stock stay a quiet pattern
 * behind the figures.
 */
const paintedDuck = (x: number, y: number, scale: number, colour: string) =>
  put(fill(ducky, colour) + fill('M-36 -66Q-56 -68 -58 -60Q-54 -48 -34 -52Z', colour), { x, y, scale });
/**
 * The shine is a quarter of the width and runs down the middle: a pipe of 34 gets a line of 8.5.
 */
const pipe = (d: string, colour: string, width: number) => stroke(d, width, colour) + stroke(d, width / 4, clear('#FFFFFF', 0.3));
/**
 * x is the left edge of the glass, which is 200 wide; the frame adds 10 on either side. With
 * windows 285 apart, 65 of wall remains between two frames.
 */
const skylight = (x: number) =>
  slab(x - 10, 30, 220, 390, '#1F4BA8', { round: 90 }) +
  <path d={box(x, 40, 200, 370, 84)} fill={wash(['#8FDDFB', '#E6FBFF'])} /> +
  stroke(`M${x + 67} 44V408M${x + 133} 44V408M${x} 150h200M${x} 240h200M${x} 326h200`, 6, '#4F86DC');
/**
 * x is the middle. At -90 the vat covers -170 to -10 and at 850 it covers 770 to 930, so the pair
 * stands on either side of the stretch from 0 to 750 where the figures are.
 */
const vat = (x: number) =>
  slab(x - 80, 440, 160, 240, '#9DB8E8', { round: 26 }) +
  slab(x - 40, 490, 80, 150, yellow, { round: 36 }) +
  pipe(`M${x} 440V-200`, '#F6B52E', 34);

/**
 * The horizon at 1060 goes with the belt, whose front starts at 700 and is 362 high: it ends at
 * 1062, so no strip of wall shows below the shelves. Raise or lower one and the other has to
 * follow.
 */
export const hall = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#3676E0', pattern: 'bricks', floor: 'tiles', floorColour: '#8FD8E6', horizon: 1060, skirting: '#1F4BA8' })}
    {[-10, 275, 560].map(skylight)}
    {vat(-90)}
    {vat(850)}
    {pipe('M-175 590H40Q70 590 70 620V700M925 560H760Q730 560 730 590V700', '#F6B52E', 24)}
    {beams(120, 120, 800, { strength: 0.22 })}
    {vignette(0.22)}
  </>
));

/** The belt, and the shelves of stock below it: they hide the legs of the back row. */
export const belt = painted('day', 'indoors', () => (
  <>
    {band(700, 362, wash(['#16307C', '#2A58BC']))}
    {[838, 946, 1054].map(
      (y, row) => times(13, (i) => paintedDuck(-160 + i * 88 + (row % 2) * 40, y, 0.82, '#4678D4')) + band(y, 9, '#5A8CE4'),
    )}
    {halo(300, 930, 330, '#FFE9A0', 0.42)}
    {band(676, 50, '#2B2A52')}
    {times(23, (i) => dot(-170 + i * 50, 702, 16, steel) + dot(-170 + i * 50, 702, 5, '#6B76A8'))}
    {band(724, 22, yellow)}
    {times(28, (i) => fill(`M${-175 + i * 40} 746l14 -22h20l-14 22Z`, '#2B2A52'))}
  </>
));

/** The winner's seat, standing on 0, 0. */
export const throne = (
  <>
    {shadow(230, 10)}
    {solid(
      'M-186 -196C-250 -250 -220 -366 -136 -366S-30 -270 -84 -204Q60 -216 150 -204Q196 -212 226 -262C262 -90 170 0 10 0C-170 0 -250 -100 -186 -196Z',
      yellow,
      stroke('M-176 -330Q-156 -350 -128 -348', 9, '#FFF7C0'),
      18,
    )}
    {stroke('M-70 -104C-30 -20 110 -24 168 -112M96 -48l34 -30M54 -44l26 -28', 7, '#D99A14')}
    {solid(
      'M-186 -280C-220 -296 -252 -290 -250 -268C-246 -250 -224 -254 -214 -250C-236 -240 -232 -222 -206 -222C-170 -222 -160 -262 -186 -280Z',
      orange,
    )}
    <ellipse cx={-146} cy={-296} rx={21} ry={26} {...inked('#FFFFFF', 5)} />
    {dot(-148, -293, 12) + dot(-152, -299, 4, '#FFFFFF')}
    <ellipse cx={-122} cy={-250} rx={20} ry={12} fill="#FFA94D" />
    {solid('M-50 -214H160V-136Q56 -104 -50 -136Z', red, stroke('M-50 -146Q56 -114 160 -146', 8, '#FFE98A'))}
    {solid(box(-62, -232, 234, 42, 20), red)}
  </>
);

/**
 * JSX gives a string here just as shape does, so pieces are joined with + and join, and later ones
 * cover earlier ones. The middle bubble of foam sits 8 higher than its neighbours.
 */
export const bucket =
  shadow(62) +
  solid('M-52 -84H52L42 0H-42Z', red, stroke('M-56 -66H56', 5, '#B82C40')) +
  [-30, 0, 28].map((x, i) => <circle cx={x} cy={-90 - (i % 2) * 8} r={17} {...inked('#FFFFFF', 4)} />).join('');
/** They have found a mother. Around her feet. */
export const runaways = [
  [-110, -16],
  [10, -6],
  [124, -20],
  [-226, 0],
]
  .map(([x, y], i) => put(duck(), { x, y, flip: i % 2 === 0, turn: i * 6 - 12, scale: 0.86 }))
  .join('');

const cross = fill('M-6 -18H6V-6H18V6H6V18H-6V6H-18V-6H-6Z', '#2FB070');
/**
 * The tube reaches down to 52. The scene puts it at 524 and the shelf at 578, so it stands on the
 * board; a longer tube would sink into it.
 */
export const cream =
  shape(box(-14, -66, 28, 24, 5), '#2FB070', 5) +
  solid('M-24 -44H24L34 52H-34Z', '#FFFFFF', fill('M-40 36H40V60H-40Z', '#2FB070') + put(cross, { y: -2 }), 6);
/**
 * The dab of cream lies on 0, 0. Turned by -122 about 60, -40, the end of the cap comes to about
 * 4, -5, right at the dab, so moving the node rubs the cream where it is placed.
 */
export const squeezed = put(cream, { x: 60, y: -40, turn: -122 }) + shape('M8 -16C-20 -26 -34 0 -14 10S22 2 8 -16Z', '#FFFFFF', 4);
/**
 * One bracket is drawn on the right and both mirrors it to the left; the board comes last and
 * covers their upper edges.
 */
export const firstAidShelf = both(shape('M26 14H40V38Z', steel, 4)) + solid(box(-52, 0, 104, 16, 5), '#FFFFFF', '', 4);

/** It hangs from the belt, and looks to the right. */
export const cameraArm = shape(box(-26, -66, 52, 20, 6), steel, 5) + limb('M0 -50V-10', '#6B76A8', 15);
/**
 * Separate from the arm, so that the lens can rock while the arm hangs still. The tilt of 24 makes
 * it look down; blindCamera turns it by a further -46, which leaves -22 and points it upwards.
 */
export const camera = put(
  shape(box(30, -20, 26, 42, 8), '#3A3560', 5) +
    <ellipse cx={56} cy={1} rx={10} ry={19} {...inked('#7FE0FF', 4)} /> +
    solid(box(-50, -24, 88, 52, 10), '#F2F6FF') +
    shape('M-54 -32H64L52 -16H-54Z', steel, 5) +
    dot(-28, 8, 8, red),
  { turn: 24 },
);

/** Pushed up, with her duster over its eye. */
export const blindCamera =
  cameraArm +
  put(camera, { y: -22, turn: -46, scale: 0.8 }) +
  solid(
    'M-14 -50Q20 -70 50 -56Q62 -20 58 26L36 14L20 36L2 14L-18 24Q-8 -14 -14 -50Z',
    '#FFFFFF',
    stroke('M4 -70V40M34 -70V40M-20 -38H64M-20 -8H64', 12, clear(red, 0.6)),
    5,
  );

/**
 * The tip is on 0, 0, so moving the node moves the point that writes, and the tilt turns about
 * that point.
 */
export const pen = put(
  shape('M0 0L-13 -30H13Z', yellow, 4) + solid(box(-15, -130, 30, 102, 10), red, stroke('M-16 -96H16', 7, yellow), 5),
  { turn: 24 },
);
/**
 * The tails begin at 230 and the band ends at 264, so drawing the band second hides where they
 * join. With the tails the ribbon spans 636.
 */
export const ribbon =
  both(solid('M230 -22H318L292 20L318 62H230Z', '#B82C40')) +
  solid(box(-264, -44, 528, 88, 10), red, stroke('M-264 -33H264M-264 33H264', 4, '#FFE98A')) +
  both(put(shape(star(5, 36), yellow, 5), { x: 268, y: -4, turn: 12 }));

/**
 * Twelve rays at steps of 30 degrees close the full circle, so another number of rays needs
 * another step.
 */
export const rays = times(12, (i) => (
  <path d="M-70 -560H70L6 0H-6Z" fill={wash([clear('#FFF0A8', 0), clear('#FFF0A8', 0.6)])} transform={`rotate(${i * 30 + 12})`} />
));
