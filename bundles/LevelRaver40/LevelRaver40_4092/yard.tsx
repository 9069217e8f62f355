/** The courtyard on a grey day, and each coat of colour that the New Year gives it. All is drawn in the stage's own places. */
import { around, box, clear, dot, fill, limb, mix, puff, put, shape, solid, stroke, thing, wash } from 'art';
import { band, dice, discs, halo, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { ground, mountains, stars } from 'art/places/nature';
import { sweptRoof } from 'art/places/town';
import { gold, red } from './tiles';

/**
 * The drawing is handed over as a function, so `painted` runs it itself. Everything that goes
 * through here gets the same daylight setting, the night sky included.
 */
const paint = (draw: () => string) => painted('day', 'outdoors', draw);
/**
 * The mark for a place where something is still missing: a faint filling within a dashed line.
 * Round caps add 2 to both ends of a dash, so 9 and 10 look like 13 of line and 6 of gap.
 */
export const dotted = (d: string, colour = '#FFFFFF') => (
  <path d={d} fill={clear(colour, 0.14)} stroke={colour} stroke-width={4} stroke-dasharray="9 10" stroke-linecap="round" />
);

const paving = 'M-175 930H925M-175 1010H925M-175 1120H925M-175 1270H925M250 850L60 1534M500 850L690 1534M20 850L-175 1100M730 850L925 1100';
export const greyDay = paint(() => (
  <>
    {band(-200, 800, wash(['#66739C', '#93A0BE', '#D3D6DF']))}
    {ground(830, '#A39FB0', { wave: 0 })}
    {stroke(paving, 4, clear('#5F5878', 0.25))}
    {vignette()}
  </>
));
export const clearSky = paint(() => band(-200, 740, wash(['#3F6FD8', '#7FB0F2', '#FFD9C4'])));
/**
 * Fills the same band as the clear sky and so covers it fully. The stars come after the wash, or
 * it would hide them.
 */
export const nightSky = paint(() => band(-200, 740, wash(['#171450', '#3A2C8C', '#C85A8E'])) + stars(70, 420));

const boughs =
  'M96 470Q84 410 104 360Q116 320 100 272M98 400Q50 380 22 322M102 366Q160 352 196 296M56 372Q66 330 52 290M150 346Q186 362 226 352M-30 380Q10 384 44 366';
const twigs =
  'M108 324L138 286M106 300L80 268M172 324L166 286M182 312L220 306M36 346L-4 340M60 322L78 302M196 358L214 384M100 272L108 246M52 290L36 268M128 360L150 392';
export const beyond = paint(() => (
  <>
    {mountains(500, 130, '#8791B5', { far: 0.15, seed: 3 })}
    {fill('M560 480L672 318Q682 306 692 318L830 480Z', '#6F7CA6')}
    {stroke(boughs, 9, '#54404F')}
    {stroke(twigs, 5, '#54404F')}
    {fill('M76 480Q76 410 100 352L110 356Q100 420 120 480Z', '#54404F')}
  </>
));
/**
 * Joined by hand, because the result is used as one string of drawing; an array turned into text
 * would carry commas.
 */
export const missingBlossoms = [
  [136, 300],
  [54, 330],
  [186, 374],
]
  .map(([x, y]) => put(dotted(puff(0, 0, 17, 17, 5), '#FFD9E6'), { x, y }))
  .join('');
export const cloud = (
  <>
    <path
      d={discs([
        [430, 372, 48],
        [478, 328, 60],
        [540, 340, 50],
        [566, 380, 38],
        [495, 384, 50],
      ])}
      fill={wash(['#F1F3FA', '#AEB6D2'])}
    />
    {dotted(box(447, 304, 96, 122, 16), '#5E6890')}
  </>
);
export const missingFirework = (
  <g opacity={0.85}>
    {around(10, <path d="M0 -20V-58" stroke="#FFFFFF" stroke-width={5} stroke-dasharray="7 11" stroke-linecap="round" />)}
  </g>
);

/**
 * The flower's x serves as its angle as well. Neighbours are turned differently that way, yet the
 * drawing comes out the same each time without any chance involved.
 */
const blossom = (x: number, y: number, size: number, colour: string) =>
  put(around(5, dot(0, -10, 8.5, colour)) + dot(0, 0, 5, '#FFE98A'), { x, y, scale: size, turn: x });
const buds = [
  [100, 272],
  [52, 290],
  [22, 322],
  [196, 296],
  [226, 352],
  [150, 346],
  [108, 322],
  [58, 345],
  [172, 322],
  [40, 366],
  [78, 390],
  [190, 362],
  [128, 368],
  [-10, 380],
  [140, 284],
  [76, 304],
  [4, 346],
  [124, 404],
];
/**
 * Size and colour follow the same remainder, so they go together: 1, 1.22 and 1.44 for the three
 * colours in turn. The glow comes first and lies behind the flowers.
 */
export const blossoms =
  halo(110, 335, 150, '#FF9FC0', 0.55, 110) +
  buds.map(([x, y], i) => blossom(x, y, 1 + (i % 3) * 0.22, ['#FF7FA8', '#FFC2D6', '#F2547E'][i % 3])).join('');

// ---------------------------------------------------------------- the house

export const windows = [80, 675];

/**
 * Both walls are drawn by this one function, so the warm coat fits the drab wall line for line and
 * only the colours differ. The upright joints are 70 apart and alternate between two heights,
 * which staggers the stones.
 */
const front = (wall: string, pane: string, frame: string) => (
  <>
    {band(500, 352, wash([mix(wall, '#4A3A66', 0.45), [wall, 0.3], wall]))}
    {band(782, 70, mix(wall, '#5E5878', 0.5))}
    {stroke(`M-175 816H925${times(16, (i) => `M${i * 70 - 160} ${i % 2 ? 784 : 818}v32`)}`, 3, clear('#3A3358', 0.25))}
    {windows.map((x) => (
      <>
        {fill(oval(x, 690, 68), frame)}
        {fill(oval(x, 690, 57), pane)}
        {stroke(`M${x - 20} 638v104M${x + 20} 638v104M${x - 52} 670h104M${x - 52} 710h104`, 4, clear(frame, 0.55))}
      </>
    ))}
  </>
);
/**
 * The dotted circles share their middle with the windows, at height 690, where the paper cuts
 * appear. The steps belong to this wall alone; the warm coat leaves them as they are.
 */
export const drabWall = paint(() => (
  <>
    {front('#CFCBD0', '#6C7092', '#6B5A66')}
    {windows.map((x) => dotted(oval(x, 690, 44)))}
    {slab(150, 846, 446, 22, '#B9B4C4')}
    {slab(120, 866, 506, 24, '#A9A4B8')}
  </>
));
/**
 * `front` gives a string, so the glows have to be joined before they are added to it.
 */
export const warmWall = paint(
  () => front('#FFE2B0', '#FFE98A', '#A8452F') + windows.map((x) => halo(x, 690, 120, '#FFD060', 0.5)).join(''),
);

export const roof = paint(() => band(496, 26, '#54404F') + sweptRoof(375, 508, 1090, 66, '#5C6A88') + slab(246, 458, 164, 40, '#B08A66'));
/**
 * The lower edge runs back from 920 in 20 scallops of 54.5 each, 1090 together, and so ends
 * exactly at the starting point of -170. Changing the count or the width alone would break the
 * closing edge. Each third scallop hangs lower.
 */
export const roofSnow = (
  <path
    d={`M-170 494Q-20 476 30 428Q40 414 70 416H690Q716 414 724 430Q780 478 920 494${times(20, (i) => `q-27 ${i % 3 ? 24 : 38} -54.5 0`)}Z`}
    fill={wash(['#FFFFFF', '#F1F4FF', '#C9D4F7'])}
  />
);

/**
 * Drab and red gate share these shapes, so the coat covers its forerunner exactly. The leaves are
 * 121 wide and begin 125 apart, which leaves a gap of 4 for the dark behind them. Studs right of
 * the gap are pushed on by 17: a row stands at 274, 310, 346, 399, 435 and 471.
 */
const gate = (pillar: string, leaf: string, stud: string) => (
  <>
    {slab(236, 520, 274, 330, mix(leaf, '#2E1A30', 0.55))}
    {[250, 375].map((x) => slab(x, 584, 121, 266, leaf, { round: 3 }))}
    {times(12, (i) => dot(274 + (i % 6) * 36 + (i % 6 > 2 ? 17 : 0), 800 + Math.floor(i / 6) * 28, 6, stud))}
    {[351, 395].map((x) => dot(x, 742, 11, stud) + stroke(oval(x, 757, 13), 5, stud))}
    {[172, 508].map((x) => slab(x, 520, 66, 316, pillar) + slab(x - 8, 826, 82, 26, '#B9B4C4'))}
  </>
);
/**
 * Starts at the top corner and reaches 50 each way, so its middle is at 660, the height at which
 * the fortunes are placed.
 */
const lozenge = (x: number) => `M${x} 610l50 50l-50 50l-50 -50Z`;
/**
 * The dotted strips are 50 wide within pillars of 66, which centres them at 205 and 541, close to
 * where the scrolls come to hang.
 */
export const drabGate = paint(
  () => gate('#857482', '#8C7A78', '#5E5260') + [180, 516].map((x) => dotted(box(x, 618, 50, 190, 8))).join(''),
);
export const redGate = paint(() => gate('#A82838', '#B8402F', gold));
export const fortuneMarks = dotted(lozenge(305)) + dotted(lozenge(445));
/**
 * The opening from 373 to 497 covers the gate's right leaf, which is seen open beside it, from 497
 * to 516. Its outer edge reaches lower than its hinge, so it seems to swing towards the viewer.
 */
export const doorway =
  fill(box(373, 584, 124, 266, 2), wash(['#5A2A30', '#FFB25A'])) + shape('M497 584L516 570V864L497 850Z', '#8E3B36', 4);

// ---------------------------------------------------------------- snow on the ground, and the feast

export const groundSnow = paint(() => (
  <>
    <path d={`M-175 872${times(10, (i) => `q55 ${i % 2 ? 30 : -14} 110 0`)}V1534H-175Z`} fill={wash(['#FFFFFF', '#E4EAFF', '#B4BEF0'])} />
    {times(9, (i) => halo(i * 120 - 100, 930 + ((i * 97) % 330), 110, '#9FAEEB', 0.4, 16))}
  </>
));

/**
 * Table and feast share this outline, so the cloth covers the bare wood precisely.
 */
const top = 'M292 1082H900V1278H236Z';
const edge = 'M236 1278H900V1312H236Z';
/**
 * The legs come first and begin at 1300, behind the front edge that reaches down to 1312, so their
 * upper ends don't show.
 */
export const table = (
  <>
    {limb('M280 1300V1520M850 1300V1520', '#6B5250', 34)}
    {solid(top, '#A08A7C', stroke('M250 1146H900M240 1212H900', 3, '#84706A'), 0)}
    {shape(edge, '#7A625C')}
    {solid(box(640, 1100, 84, 58, 12), '#4A4660', fill(box(652, 1110, 60, 32, 12), '#1E1A2E'), 4)}
    {limb('M676 1126L752 1092', '#D9A566', 10)}
  </>
);
/**
 * Flattened to 0.42 of its width, as a round plate looks from a slant: one that is 76 to the side
 * is about 32 to the front.
 */
const dish = (x: number, y: number, wide: number) => (
  <ellipse cx={x} cy={y} rx={wide} ry={wide * 0.42} fill="#FFFFFF" stroke="#3B1B20" stroke-width={5} />
);
/**
 * Each plate is drawn before its food, which would otherwise vanish beneath it. The cloth hangs
 * down to 1340, past the table's own edge at 1312, and hides it.
 */
export const feast = (
  <>
    {solid(top, red, stroke('M304 1098H900M258 1262H900', 4, gold), 0)}
    {shape('M236 1278H900V1340H236Z', '#B82838')}
    {times(19, (i) => dot(256 + i * 35, 1318, 6, gold))}
    {dish(372, 1150, 76)}
    {[
      [342, 1128],
      [398, 1126],
      [370, 1148],
    ].map(([x, y]) => thing('dumpling', { x, y, size: 66 }))}
    {thing('pan', { x: 520, y: 1136, size: 130 })}
    {dish(668, 1146, 66)}
    {[
      [644, 1130],
      [692, 1130],
      [668, 1100],
    ].map(([x, y]) => thing('orange', { x, y, size: 56 }))}
    {dish(330, 1246, 52)}
    {thing('noodles', { x: 330, y: 1214, size: 88 })}
    {dish(466, 1234, 70)}
    {thing('shrimp', { x: 444, y: 1220, size: 60 })}
    {thing('shrimp', { x: 488, y: 1224, size: 60 })}
    {dish(640, 1240, 76)}
    {thing('teapot', { x: 640, y: 1212, size: 90 })}
  </>
);

// ---------------------------------------------------------------- weather: sheets that repeat every 550 × 450

export const sheet = [550, 450] as const;
/**
 * Strews one sheet with `count` marks. Their places keep 10 away from the sheet's edges at 275 and
 * 225, which is room enough for the largest snowflake, with a radius of about 7.
 */
function scattered(count: number, draw: (x: number, y: number, size: number) => string) {
  const roll = dice(7);
  // Place and size are rolled in this order for one mark after another, so an extra roll in
  // between would shift the marks that follow.
  return times(count, () => draw(roll(-265, 265), roll(-215, 215), roll(0.6, 1.3)));
}
/**
 * A drop hangs down from its place and is between about 20 and 44 long, depending on its size.
 */
export const raindrops = scattered(26, (x, y, size) => stroke(`M${x} ${y}v${34 * size}`, 4, clear('#CFE8FF', 0.8)));
export const snowflakes = scattered(15, (x, y, size) => dot(x, y, 5.5 * size, clear('#FFFFFF', 0.9)));
