/** Space, and the home that stands in it: cut open, in tin cans and as a rocket. With all that is fixed to its walls. */
import { animal, around, both, box, dot, effect, fill, inside, limb, put, shape, solid, stroke, thing, wash } from 'art';
import { band, dice, discs, halo, oval, times } from 'art/places/brush';
import { painted } from 'art/places/light';

/**
 * Builds the pictures of space, of the home as tin cans and as a rocket, and of the fixtures on
 * its walls, all as SVG text in which later parts cover earlier ones. The home's two forms share
 * one outline and one cut-open cabin, along with the deck, cubicle and ladder, so either can stand
 * in the other's place without a shift. Backgrounds and home are given in stage coordinates, while
 * fixtures are drawn around their own 0, 0 and placed by the scene. The colours and the tape also
 * serve the crew and the furniture.
 */
export const steel = '#A8B0C4';
export const red = '#F04C50';
export const cyan = '#50E0F0';
export const yellow = '#FFD040';
/**
 * A cross of two strips, each 44 by 14, centred on the given point. It leans by 30 unless told
 * otherwise.
 */
export const tape = (x: number, y: number, turn = 30) =>
  put(shape(box(-22, -7, 44, 14, 1), '#F0DCA0', 3) + shape(box(-7, -22, 14, 44, 1), '#F0DCA0', 3), { x, y, turn });

// ---------------------------------------------------------------- from the stage's upper left corner

export const space = painted('day', 'outdoors', () => {
  // Each star takes three rolls in turn, for x, y and size, so one roll more or less changes the
  // stars after it. Every fifth star, counted from the first, is yellowish.
  const roll = dice(8);
  return (
    <>
      {band(-200, 1734, wash(['#08061C', '#1C1044', '#38205C']))}
      {halo(720, 420, 360, '#C040A0', 0.4) + halo(0, 200, 320, '#3060E0', 0.4)}
      {times(150, (i) => dot(roll(-175, 925), roll(-200, 1534), roll(1.2, 3.2), i % 5 ? '#FFFFFF' : '#FFE088'))}
    </>
  );
});
/**
 * Flattened to 0.3 of its width to look as if lying on the ground: a width of 70 gives a hole 21
 * high and a rim of 80 by 27. The result is joined to strings with + in moon, so JSX has to yield
 * markup text here.
 */
const crater = (x: number, y: number, wide: number) => (
  <g>
    <ellipse cx={x} cy={y} rx={wide + 10} ry={wide * 0.3 + 6} fill="#F0ECF8" />
    <ellipse cx={x} cy={y} rx={wide} ry={wide * 0.3} fill={wash(['#74709C', '#B0ACCC'])} />
  </g>
);
/**
 * The horizon is highest in the middle, at y 1100 for x 375, and falls to 1190 at the sides. A
 * crater has to stay below that curve.
 */
export const moon =
  fill('M-175 1190Q375 1010 925 1190V1534H-175Z', wash(['#E0DCF0', '#8884B4'])) +
  crater(90, 1280, 70) +
  crater(340, 1310, 46) +
  crater(730, 1170, 40) +
  crater(-90, 1230, 44) +
  crater(520, 1420, 90) +
  crater(850, 1330, 56);
/**
 * The pole's foot is at 0, 0, so the node's position is the point where it stands on the moon.
 */
export const flag = limb('M0 0V-104', steel, 8) + thing('socks', { size: 76, x: 40, y: -74, turn: -70 });
/**
 * Land and clouds are clipped to the disc of radius 110; the land starts at -100, -60, which is
 * already outside it.
 */
export const earth =
  halo(0, 0, 170, '#70C8FF', 0.7) +
  inside(
    oval(0, 0, 110),
    fill(oval(0, 0, 110), wash(['#58B8FF', '#1C5CD0'], 'slant')),
    fill(
      'M-100 -60Q-50 -110 -10 -70Q10 -40 -30 -24Q-40 10 -10 40Q-20 90 -50 70Q-60 20 -90 0ZM30 -50Q70 -90 110 -30Q120 30 70 60Q40 30 50 0Q20 -20 30 -50Z',
      '#68D080',
    ),
    stroke('M-40 -84h70M0 20h50M-96 36h36M10 84h40', 11, '#FFFFFFC0'),
  );
export const streaks = stroke(
  'M40 520l-14 120M70 900l-18 150M690 640l-16 130M712 900l-20 170M150 1120l-12 100M590 1090l-14 120',
  6,
  '#FFFFFF90',
);

/** Ship's drawings count from its axis. */
const upright = (art: string) => put(art, { x: 356 });
/**
 * Hull and cabin are both symmetrical about x 0. At y 820 they reach 336 and 312, which leaves a
 * wall 24 thick.
 */
const hull = 'M0 110C220 260 336 520 336 820Q336 1030 300 1150H-300Q-336 1030 -336 820C-336 520 -220 260 0 110Z';
const cabin = 'M-170 330H170C270 480 312 650 312 820Q312 1010 284 1126H-284Q-312 1010 -312 820C-312 650 -270 480 -170 330Z';
/**
 * Wider than the cabin, 320 against 312 to each side, so it must be drawn inside the cabin's clip.
 * It also goes last there, to cover the top of the cubicle, which begins 6 above the deck's lower
 * edge.
 */
const deck = (colour: string, pattern: string) => solid(box(-320, 738, 640, 28, 2), colour, pattern, 4);
/**
 * Seven joints each way, 40 apart: y from 800 to 1040 and x from -310 to -70, the last one lying
 * under the cubicle's wall.
 */
const cubicle = (colour: string, joints: string) =>
  fill('M-320 760H-70V1060H-320Z', colour) +
  stroke(
    times(7, (i) => `M-320 ${800 + i * 40}H-70M${i * 40 - 310} 760V1060`),
    3,
    joints,
  ) +
  limb('M-70 760V1050', steel, 12);
const ladder = (colour: string) => stroke(`M-40 766V1040M4 766V1040${times(7, (i) => `M-40 ${790 + i * 38}H4`)}`, 7, colour);

/**
 * Built once, when the module loads; the enclosing function keeps roll and the plates to itself.
 */
export const tinHome = (() => {
  const roll = dice(3);
  // Each call uses two rolls for the rust stain, and the caller a third for the tilt, so the order
  // of calls decides the look of every plate.
  const plate = (colour: string) =>
    fill(box(-72, -66, 144, 132, 4), colour) +
    stroke(box(-72, -66, 144, 132, 4), 3, '#30242C60') +
    both(dot(60, -54, 4, '#30242C70') + dot(60, 54, 4, '#30242C70')) +
    halo(roll(-40, 40), roll(-40, 40), 44, '#703018', 0.4);
  // Five columns by seven rows. The plates are 144 by 132 but stand 136 by 124 apart, so they
  // overlap by 8 and a tilt of up to 4 opens little between them. The colour index goes up by an
  // extra one after every four plates: 3 gets colour 3, 4 gets 1 and 5 gets 2. As a result no
  // plate matches the one beside or below it.
  const plates = times(35, (i) =>
    put(plate(['#9C6848', '#7C7C70', '#B08450', '#687478'][(i + (i >> 2)) % 4]), {
      x: (i % 5) * 136 - 272,
      y: Math.floor(i / 5) * 124 + 380,
      turn: roll(-4, 4),
    }),
  );
  // Fins and nozzle come first so that the hull covers their upper ends. The cabin is then painted
  // over the hull within its clip. Of the dark 50 wide line only the inner half survives the clip,
  // which leaves a shaded edge, and the cabin's outline is drawn last, outside the clip, to be
  // whole.
  return upright(
    solid('M-290 1020L-350 1120V1210L-250 1140Z', '#8C6048') +
      times(3, (i) => shape(box(220 + (i % 2) * 10, 1150 + i * 22, 76, 22, 3), '#B86850', 4)) +
      solid('M-90 1150H90L120 1206H40L26 1190L10 1206H-120Z', '#585464') +
      limb('M0 130V84l30 -18', steel, 8) +
      solid(
        hull,
        '#8C90A0',
        stroke(
          times(6, (i) => `M-200 ${170 + i * 28}Q0 ${190 + i * 28} 200 ${170 + i * 28}`),
          4,
          '#686878',
        ) +
          halo(-60, 280, 90, '#B05828', 0.9) +
          tape(50, 264),
        14,
      ) +
      inside(
        cabin,
        plates,
        tape(-236, 704) + tape(120, 810, 10) + tape(-6, 384),
        cubicle('#6C9088', '#50706C'),
        ladder('#4C4040'),
        stroke(cabin, 50, '#20103040'),
        deck('#786C68', ''),
      ) +
      stroke(cabin, 6),
  );
})();

/**
 * The wall tiles are 88 wide at a step of 96, so the fill behind shows as joints of 8. The eighth
 * row ends at y 1094, where the separate floor drawing, from 1036 down, lies over it.
 */
export const rocket = upright(
  both(solid('M290 930Q380 1020 372 1220L250 1140Z', yellow)) +
    solid('M-90 1150H90L120 1206H-120Z', steel, stroke('M-120 1184H120', 5)) +
    solid(
      hull,
      red,
      fill('M-200 250Q0 290 200 250V296Q0 336 -200 296Z', '#FFFFFF') + stroke('M-24 166Q-56 196 -76 228', 12, '#FFFFFF90'),
      14,
    ) +
    inside(
      cabin,
      fill(cabin, '#B8C4F0'),
      times(56, (i) => fill(box((i % 7) * 96 - 332, Math.floor(i / 7) * 96 + 334, 88, 88, 24), wash(['#FFFFFF', '#D8E0FC'], 'slant'))),
      cubicle('#A0F0E8', '#FFFFFF'),
      ladder('#FF9848'),
      stroke(cabin, 44, '#50A0F050'),
      deck(
        '#485088',
        times(16, (i) => dot(i * 40 - 300, 752, 6, i % 2 ? cyan : yellow)),
      ),
    ) +
    stroke(cabin, 6),
);

/**
 * The floor covers the inner half of the cabin's outline, so that line is drawn again, but only
 * from y 1030 down, to leave what is above alone. The front line ends at 297, just short of the
 * cabin's edge at about 300.
 */
const flooring = (art: string) =>
  upright(inside(cabin, art) + inside(box(-330, 1030, 660, 110, 0), stroke(cabin, 6)) + stroke('M-297 1036H297', 4));
const gap = (x: number, y: number) =>
  put(
    shape('M-54 0L-30 -16L-8 -10L20 -20L56 -4L36 6L40 16L0 12L-30 18Z', '#180C30', 4) +
      dot(-14, 0, 2.5, '#FFFFFF') +
      dot(20, -6, 2.5, '#FFFFFF'),
    { x, y },
  );
export const holedFloor = flooring(
  fill(box(-320, 1036, 640, 100, 0), '#B8986C') +
    stroke('M-320 1064H320M-320 1096H320M-100 1036v28M160 1064v32M-220 1096v30', 3, '#785C40') +
    gap(-130, 1098) +
    gap(70, 1102) +
    tape(210, 1106, 60),
);
/**
 * Skipping the odd numbers gives a chequered floor because a row has eleven tiles: the second row
 * starts with i 11, which is odd, and so begins with a gap.
 */
export const newFloor = flooring(
  fill(box(-320, 1036, 640, 100, 0), '#485088') +
    times(33, (i) => (i % 2 ? '' : fill(box((i % 11) * 58 - 319, 1036 + Math.floor(i / 11) * 30, 58, 30, 0), cyan))),
);

/** It hangs from the nozzle at 0, 0. */
const tongue = 'M-104 0Q-150 110 -84 190L-66 140Q-50 260 0 340Q50 260 66 140L84 190Q150 110 104 0Z';
/**
 * One outline at three sizes. Scaling keeps 0, 0 in place, so all three flames start at the nozzle
 * and reach down 340, about 245 and 136.
 */
export const blast =
  halo(0, 130, 240, '#FF9030', 0.7) +
  shape(tongue, '#FF7030') +
  put(fill(tongue, yellow), { scale: 0.72 }) +
  put(fill(tongue, '#FFFFFF'), { scale: 0.4 });

// ---------------------------------------------------------------- on the walls, around their middles

const outlook = solid(
  oval(0, 0, 66),
  '#140C34',
  dot(-24, -20, 3, '#FFFFFF') +
    dot(30, 10, 3, '#FFFFFF') +
    dot(-6, 30, 2, '#FFFFFF') +
    put(thing('planet', { size: 44 }), { x: 16, y: -26 }),
  0,
);
export const openPorthole =
  outlook +
  shape('M-64 10L-36 14L-42 34L-16 38L-14 64Q-56 54 -64 10Z', '#C8ECF8', 3) +
  limb(oval(0, 0, 68), '#B08058', 16) +
  put(around(8, dot(0, -68, 3.5)), {}) +
  shape('M-46 -56Q-60 -10 -92 6L-84 -16L-100 -22Q-70 -36 -62 -62Z', '#E8A0A8', 4);
/**
 * Uses the same outlook as the open one, so the view stays put when the pane arrives. The bars end
 * at 64, under the yellow ring, which covers from 58 to 82.
 */
export const sealedPorthole =
  outlook +
  inside(oval(0, 0, 66), fill(oval(0, 0, 66), cyan, 0.35), stroke('M-60 10L10 -60M-50 40L40 -50', 10, '#FFFFFF70')) +
  limb('M-64 0H64M0 -64V64', steel, 11) +
  limb(oval(0, 0, 70), yellow, 24) +
  around(10, shape(oval(0, -70, 6), steel, 3)) +
  thing('lock', { size: 52 });

export const looseWires =
  solid(box(-56, -40, 112, 22, 4), '#585464', '', 3) +
  limb('M-36 -18Q-56 10 -34 30', red, 8) +
  limb('M36 -18Q22 6 46 20', '#4C9BE8', 8) +
  stroke('M0 -18V6', 4) +
  shape('M-10 6H10V16Q24 28 16 42L6 34L0 46L-8 34L-16 42Q-24 28 -10 16Z', '#D8DCD0', 4) +
  stroke('M-34 38l-8 10M-26 36l4 12M54 22l12 0M50 30l6 10', 4, yellow);
/**
 * The cord starts at 0, 0, so turning the node swings the lamp from the rail. Glow and lamp share
 * a centre 16 below the cord's end, at 46 for the star.
 */
export const lamp = (name: 'star' | 'planet' | 'moon', long: number) =>
  halo(0, long + 16, 56, '#FFE060', 0.9) + stroke(`M0 0V${long}`, 4) + thing(name, { size: 58, y: long + 16 });
export const lampRail = limb('M-70 0H70', steel, 11);

/**
 * The tape is set straight, then leans by -8 with the page, as it is inside the outer put.
 */
export const newspaper = put(
  solid(
    'M-52 -50H52V34L36 50H-52Z',
    '#E8E0C8',
    stroke('M-38 -34H38', 11, '#585060') +
      stroke('M8 -12H40M8 0H40M8 12H40M-40 30H30M-40 40H20', 4, '#90887C') +
      fill(box(-42, -18, 42, 38, 2), '#B0A898') +
      dot(-21, 1, 13, '#686878'),
    5,
  ) + tape(-46, -46, 0),
  { turn: -8 },
);
export const television =
  stroke('M-24 -74L0 -48L28 -76', 4) +
  solid(box(-66, -50, 132, 100, 16), '#485088') +
  solid(box(-56, -40, 112, 80, 10), '#FFB8E0', animal('alien', { crop: 'head', face: 'laugh', scale: 0.4, y: 10 }), 0);

export const fanCase = solid(box(-50, -50, 100, 100, 8), '#98A090') + shape(oval(0, 0, 41), '#282430', 4) + tape(42, 42);
/**
 * Apart from the case so that the scene can rock the blades alone around the axle at 0, 0. The
 * turns leave one quarter empty. Without the join, the array would put commas into the markup.
 */
export const fanBlades =
  [0, 90, 180].map((turn) => put(shape('M0 0Q-24 -20 -10 -36Q20 -42 14 -14Z', '#D8C890', 3.5), { turn })).join('') +
  shape(oval(0, 0, 8), red, 3);
export const airGarden =
  solid('M-46 20V-16Q-46 -66 0 -66T46 -16V20Z', '#C0F8F0', thing('sunflower', { size: 78, y: -18 }), 4) +
  solid(box(-56, 16, 112, 40, 12), '#FFFFFF', stroke('M-40 32H20M-40 43H20', 4, '#485088') + dot(38, 36, 7, '#48D070')) +
  shape(
    discs([
      [-20, 72, 7],
      [10, 80, 10],
      [36, 70, 5],
    ]),
    '#C0F8F0',
    3,
  );

/** It stands on 0, 0, and is too low to hide who is behind it. */
const toiletDoor = (colour: string, more: string) =>
  solid(box(-112, -246, 224, 246, 10), colour, more) +
  shape(oval(0, -166, 46), '#FFFFFF', 5) +
  thing('toiletPaper', { size: 62, y: -166 }) +
  shape(oval(84, -110, 14), yellow, 5);
/**
 * Old and new door differ only in colour and trimmings; window and handle come from toiletDoor and
 * stay in place when they are swapped.
 */
export const oldDoor = toiletDoor(
  '#6C8CA0',
  stroke('M-56 -246V0M56 -246V0M0 -110V0', 3, '#4C6478') + tape(-60, -60) + effect('sweat', { scale: 0.4, x: 80, y: -200 }),
);
export const newDoor = toiletDoor('#FF9848', stroke('M-112 -56H112', 22, '#FFFFFF'));
