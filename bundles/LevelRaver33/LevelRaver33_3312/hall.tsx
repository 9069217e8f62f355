/** The banqueting hall with its hiding places, and the terrace at midnight. */
import { around, both, box, clear, dot, effect, fill, inside, limb, puff, put, shape, solid, stroke, thing, wash } from 'art';
import { band, halo, motes, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';

/**
 * Shared with the robes and headgear in the court drawings, so a new shade here recolours the
 * people too.
 */
export const gold = '#FFD34E';
export const lacquer = '#C8283A';
const jade = '#2FA890';

/**
 * Drawn around its own origin and only then moved and scaled, so one path serves the walls, the
 * table skirt and the burner.
 */
const curl = (x: number, y: number, colour: string, scale = 1) =>
  put(stroke('M-26 8q-14 -18 6 -20q4 -18 22 -12q20 -4 20 14q18 4 8 18H-6q-8 -12 6 -12', 4, colour), { x, y, scale });
/**
 * The pieces are joined with +, JSX included, so the order is the depth: glow, cord, gold block,
 * paper. The block reaches 42 up and down and the paper 35, which leaves a gold cap of 7 at either
 * end.
 */
const lantern = (x: number, y: number) =>
  halo(x, y, 110, '#FFC060', 0.7) +
  stroke(`M${x} -200V${y + 70}`, 5, gold) +
  slab(x - 16, y - 42, 32, 84, gold) +
  <ellipse cx={x} cy={y} rx={42} ry={35} fill={wash(['#FF8A5A', '#E8303F'], 'out')} />;

/**
 * Painted from back to front, with the vignette last over everything. The 28 curls form four rows
 * of seven, and odd rows move 80 to the right, about half a column: curl 8 is in row 1, column 1,
 * at x 116 and y 406.
 */
export const hall = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#1F8C84', horizon: 720, floor: 'tiles', floorColour: '#B8404A', skirting: '#E8B040' })}
    {times(28, (i) => curl(-130 + (i % 7) * 166 + (Math.floor(i / 7) % 2) * 80, 290 + Math.floor(i / 7) * 116, clear(gold, 0.3)))}
    {halo(375, 640, 330, '#FFE9A0', 0.55)}
    {[-110, 236, 488, 820].map((x) => slab(x, -200, 40, 930, '#E03A3A') + slab(x - 6, 700, 52, 34, gold))}
    {slab(-175, -200, 1100, 330, '#8E1F38', { round: 0 }) + slab(-175, 130, 1100, 84, '#2A5AA8', { round: 0 })}
    {times(8, (i) => slab(-160 + i * 138, 146, 118, 52, jade, { round: 26 }) + curl(-100 + i * 138, 176, gold, 0.9))}
    {slab(-175, 212, 1100, 12, gold, { round: 0 }) + slab(-175, 122, 1100, 10, gold, { round: 0 })}
    {lantern(-60, 330) + lantern(810, 330)}
    <ellipse cx={375} cy={1190} rx={470} ry={170} fill="#27407F" />
    <ellipse cx={375} cy={1190} rx={440} ry={148} fill="none" stroke={gold} stroke-width={7} stroke-dasharray="30 14" />
    {halo(375, 1160, 380, '#1A1040', 0.6, 70)}
    {vignette()}
  </>
));

// ---------------------------------------------------------------- the table, around the middle of its top

const top = 'M-330 0A330 74 0 0 1 330 0A330 74 0 0 1 -330 0Z';
/**
 * The Z closes the cloth with a straight line at y 0. The tabletop is painted afterwards and its
 * lower half, 74 deep, covers that edge.
 */
const skirt = 'M-330 0L-322 180A322 74 0 0 0 322 180L330 0Z';
/**
 * Eighteen waves, 38 apart, run from x -323 to 323, so they end evenly on both sides.
 */
const waves = times(18, (i) => {
  const x = -323 + i * 38;
  // Each wave follows the curve of the hem: near the middle, at x 19, it lies at about 234, and at
  // the outermost x of 323 at about 175. Math.max keeps the root from becoming NaN if a wave is
  // ever placed beyond 330.
  return stroke(`M${x - 17} ${160 + 74 * Math.sqrt(Math.max(0, 1 - (x / 330) ** 2))}q17 -34 34 0`, 7, '#3F7AD0');
});
const plate = (x: number, y: number) =>
  shape(`M${x - 40} ${y}a40 13 0 0 1 80 0a40 13 0 0 1 -80 0Z`, '#FFFFFF', 4) +
  <ellipse cx={x} cy={y} rx={24} ry={6} fill="none" stroke="#6F9FE0" stroke-width={3} />;
/** The place card of her who keeps the vigil. */
const noFood =
  shape(box(-44, -46, 88, 92, 8), '#FFFFFF', 5) +
  thing('rice', { size: 52 }) +
  stroke('M-35 0a35 35 0 0 1 70 0a35 35 0 0 1 -70 0M-25 -25L25 25', 7, '#E8303F');
export const table = (
  <>
    {solid(skirt, '#FFC22E', waves + both(curl(210, 120, '#E8801F', 1.3) + stroke('M130 80V250M280 50V210', 4, '#E8A01F')))}
    {shape(top, '#FFE68A')}
    <ellipse rx={296} ry={58} fill="none" stroke="#F0B030" stroke-width={5} />
    {plate(-230, 6) + plate(256, 4) + put(noFood, { x: 158, y: -4, turn: 4 }) + thing('teapot', { size: 70, x: -140, y: 8 })}
  </>
);
/** The front of the cloth hangs loose, and does not quite hide her. */
export const flap = (
  <>
    {shape('M-66 230Q-70 270 -40 268Q-16 266 -22 230Z', '#FF9F3F', 5) + shape('M66 230Q70 270 40 268Q16 266 22 230Z', '#FF9F3F', 5)}
    {solid(
      'M-116 70Q0 80 116 70Q132 160 120 246Q50 246 0 226Q-50 246 -120 246Q-132 160 -116 70Z',
      lacquer,
      stroke('M-124 234Q-50 234 0 214Q50 234 124 234', 7, gold),
    )}
    {stroke('M-26 150L0 124L26 150M-26 180L0 154L26 180', 8, gold)}
  </>
);
/**
 * Has the same top edge as the flap, from (-116, 70) to (116, 70), so the dark space lines up with
 * the cloth that covered it.
 */
export const underneath = shape('M-116 70Q0 80 116 70L124 250Q0 260 -124 250Z', '#5A3A70');
/**
 * Lies from y 60 to 88, across the edge where the flap was hung, and hides the top of the dark
 * space.
 */
export const rolledFlap = solid(box(-126, 60, 252, 28, 14), lacquer, both(stroke('M80 56V92', 8, gold)), 5);

// ---------------------------------------------------------------- the round window

const round = 'M-88 0A88 88 0 0 1 88 0A88 88 0 0 1 -88 0Z';
/**
 * The stars are scattered by remainders, so they fall in the same places each time. Some land
 * outside the circle, such as the first at (-80, -70), about 106 from the centre against a radius
 * of 88, and are cut off by the clip. The frame is drawn outside the clip so that its full width
 * shows.
 */
export const night =
  inside(
    round,
    fill(round, wash(['#1A1F5E', '#4A4AA8'])),
    times(12, (i) => dot(-80 + ((i * 53) % 160), -70 + ((i * 37) % 140), 3, '#FFF')),
    limb('M-100 66Q0 44 100 62', '#8A5A3C', 12),
  ) + limb(round, lacquer, 14);
/**
 * Uses the same circle and frame as the night view, so nothing shifts when the window opens. The
 * silhouette goes under the lattice and appears to stand behind it.
 */
export const shutters = (
  <>
    {inside(
      round,
      fill(round, '#FFF0C8'),
      fill('M-14 56Q-46 20 -24 -18Q-34 -52 -4 -58L-14 -76Q20 -70 26 -48Q50 -40 42 -16L26 -24Q44 20 14 56L-4 90Z', '#8A6A7A', 0.7),
      stroke('M-52 -90V90M52 -90V90M-90 -52H-52M52 -52H90M-90 0H-52M52 0H90M-90 52H-52M52 52H90M0 -90V90', 6, lacquer),
    )}
    {limb(round, lacquer, 14) + both(shape(box(4, 14, 16, 16, 8), gold, 4))}
  </>
);
/**
 * Starts at x 90, just beyond the window's radius of 88, so the leaves stand beside the opening
 * and leave the view free.
 */
export const openShutters = both(
  shape('M90 -70Q122 -60 122 0T90 70Z', '#FFF0C8', 5) + stroke('M106 -58V58M92 -24H120M92 24H120', 4, lacquer),
);

// ---------------------------------------------------------------- the cabinet, the screen, the scroll

export const cabinet =
  both(limb('M74 -20V-2', '#5A2438', 16)) +
  solid(box(-92, -190, 184, 172, 8), '#6A2A3E') +
  shape(box(-76, -174, 152, 140, 4), '#C88A5A', 5) +
  limb('M-104 -192H104', '#8E3A4A', 14);
/**
 * The rings are dashes, 10 long with gaps of 13, laid along the same path as the fur. At 16 wide
 * against 22 they leave a pale margin. The civet and the cabinet door both use it, so the tail
 * that sticks out matches its owner.
 */
export const ringedTail = (d: string) =>
  limb(d, '#B8A08A', 22) + <path d={d} fill="none" stroke="#4A3A48" stroke-width={16} stroke-dasharray="10 13" />;
/**
 * The tail is painted first and the door covers its root. The door is 156 wide against the
 * cabinet's opening of 152, which hides the inside with 2 to spare on each side.
 */
export const cabinetDoor = (
  <>
    {ringedTail('M-20 -170Q-24 -232 -60 -226')}
    {solid(box(-78, -174, 156, 140, 4), lacquer, stroke(box(-66, -162, 132, 116, 4), 3, gold))}
    {stroke('M-12 -126L-34 -104L-12 -82M16 -126L-6 -104L16 -82', 8, gold) + shape(box(44, -130, 12, 52, 6), '#5A2438', 3)}
    {limb('M-90 -176H90M-90 -32H90', gold, 7)}
  </>
);

/**
 * The sign of lean decides which way a panel folds and whether it gets the lighter colour. With 8
 * the top edge falls from -338 to -322, and with -8 it rises from -322 to -338, so alternating
 * panels meet at their top corners.
 */
const panel = (x: number, lean: number, art: string) => {
  const outline = `M${x} ${-330 - lean}l68 ${2 * lean}v${300 - lean}l-68 ${lean}Z`;
  return solid(outline, lean > 0 ? '#FFF0D0' : '#F0D8B0', art, 4) + limb(outline, '#6A2A3E', 8);
};
/**
 * One branch, wider than a single panel. All three panels receive it in the same coordinates, so
 * it runs on across the folds.
 */
const plum =
  stroke('M-110 -90Q-30 -130 0 -200T100 -290M-10 -180Q40 -170 70 -130M20 -236Q-20 -260 -60 -270', 6, '#6A4A48') +
  [
    [-70, -110],
    [-10, -170],
    [66, -134],
    [16, -232],
    [-56, -270],
    [80, -280],
    [50, -256],
  ]
    .map(([x, y]) => fill(puff(x, y, 10, 10, 5), '#F2547B'))
    .join('');
export const screen = both(limb('M100 -34V-2', '#6A2A3E', 10)) + panel(-102, 8, plum) + panel(-34, -8, plum) + panel(34, 8, plum);
/**
 * Only what the screen cannot hide is drawn: shoes at the floor and a cap up to -392, above the
 * screen's highest point of -338. There is no body between them, which is why the level removes
 * this piece as soon as the screen is moved.
 */
export const lurker =
  both(shape('M8 -50H32V-16Q60 -16 56 0H8Z', '#33304E', 5)) +
  shape('M-56 -320Q-40 -376 0 -378T56 -320Z', '#E8303F', 5) +
  shape(box(-8, -392, 16, 16, 8), gold, 4);

/**
 * The same outline serves as clip, background and border, so the three cannot drift apart.
 */
const silk = box(-76, -100, 152, 200, 2);
/**
 * The sitter is passed in, so the hungry and the fed portrait hang in the same scroll. It is set
 * at y 104, just under the silk's lower edge at 100, and the clip trims what reaches past.
 */
export const scroll = (sitter: string) => (
  <>
    {inside(silk, fill(silk, '#F6E6BC'), dot(40, -56, 26, '#F0A890'), put(sitter, { y: 104 }))}
    {stroke(silk, 5) + stroke('M-40 -104L0 -124L40 -104', 3) + limb('M-88 -102H88M-88 102H88', '#6A2A3E', 12)}
  </>
);

// ---------------------------------------------------------------- the incense burner

export const burner = (
  <>
    {both(limb('M34 -30Q52 -20 44 -4', '#C8922E', 14) + limb('M52 -70Q88 -76 72 -110', '#C8922E', 11))}
    {solid('M-56 -88H56Q80 -24 0 -20Q-80 -24 -56 -88Z', '#E8B040', curl(0, -50, '#A86A1E'))}
    {limb('M-58 -88H58', gold, 12)}
  </>
);
/** Somebody snores under the lid, beside three cold sticks. */
export const lid = (
  <>
    {limb('M-22 -110L-34 -176M0 -120V-186M22 -110L34 -176', '#F0906A', 11)}
    {solid(
      'M-50 -94Q-44 -134 0 -134T50 -94Z',
      '#E8B040',
      fill(box(-32, -120, 64, 22, 11), '#3A1B40') + both(stroke('M7 -112q8 8 16 0', 4, '#C8FFD8')),
    )}
    {effect('sleep', { scale: 0.42, x: -58, y: -176 })}
  </>
);
/**
 * Built upright and tilted as a whole by 12, so flame, wheel and body keep their places relative
 * to one another.
 */
export const lighter = put(
  <>
    {shape('M0 -44C-22 -48 -12 -68 -2 -84C16 -66 20 -48 0 -44Z', '#FF9F3F', 4) + fill('M0 -48Q-10 -54 -1 -66Q10 -54 0 -48Z', '#FFF6A8')}
    {shape(box(-18, -42, 36, 26, 4), '#D8DCE8', 5) +
      dot(9, -32, 6, '#6A6384') +
      solid(box(-20, -18, 40, 66, 8), '#4CC8F0', stroke('M-9 -6V34', 5, '#FFFFFF'), 5)}
  </>,
  { turn: 12 },
);

// ---------------------------------------------------------------- midnight

export const terrace = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1200, wash(['#14104A', '#3A2A86', '#C85A8E']))}
    {motes(50, { colour: '#FFFFFF', size: 4, from: -200, to: 900 })}
    {[
      [-40, 800],
      [790, 790],
      [375, 850],
    ].map(
      ([x, y]) =>
        slab(x - 130, y, 260, 200, '#8E2A4E') +
        times(4, (i) => slab(x - 104 + i * 56, y + 30, 36, 54, '#FFD27A')) +
        fill(
          `M${x - 200} ${y - 20}Q${x - 120} ${y - 20} ${x - 90} ${y - 90}H${x + 90}Q${x + 120} ${y - 20} ${x + 200} ${y - 20}Q${x + 170} ${y + 14} ${x + 130} ${y + 12}H${x - 130}Q${x - 170} ${y + 14} ${x - 200} ${y - 20}Z`,
          '#D8943E',
        ),
    )}
    {band(980, 560, wash(['#C8B8E8', '#7A68B8']))}
    {slab(-175, 916, 1100, 20, '#F0E8FF') + times(11, (i) => slab(-150 + i * 104, 890, 26, 110, '#F0E8FF', { round: 12 }))}
    {halo(375, 1170, 360, '#FFE0A0', 0.6, 110)}
    {vignette()}
  </>
));
/**
 * Centred on its own origin, so it can be placed anywhere. One ray, from 34 to 82 with a spark at
 * 102, is repeated 14 times around the centre, about 26 degrees apart.
 */
export const firework = (colour: string) =>
  halo(0, 0, 130, colour, 0.45) + around(14, stroke('M0 -34V-82', 6, colour) + dot(0, -102, 7, '#FFF6D0')) + dot(0, 0, 9, '#FFFFFF');
