/** The loo as a swamp and as it was meant, its fittings, and the landing where he waits. */
import { both, box, clear, colours, dot, effect, fill, inked, inside, limb, puff, put, shape, solid, stroke, thing, wash } from 'art';
import { band, dice, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { pane } from 'art/places/rooms';

/**
 * Wall and floor meet at this y. In room the tiled strip starts at 790 and is 210 high, which ends
 * exactly here, so a new value needs a new strip height too.
 */
const horizon = 1000;
const brass = '#F2C14E';
const slime = '#7E8F3A';

/** Fish-scale tiles up to the dado, and diamonds on the floor. */
const room = (wall: string, tiles: string, grout: string, floor: string, diamonds: string) => (
  <>
    {band(-200, 1000, wall)}
    <path d={times(14, (i) => `M${-160 + i * 84} -200h30v1000h-30Z`)} fill="#FFFFFF" fill-opacity={0.14} />
    {band(790, 210, tiles)}
    <path
      d={times(7, (row) => `M${-200 + (row % 2) * 27} ${790 + row * 29}${'a27 29 0 0 0 54 0'.repeat(22)}`)}
      fill="none"
      stroke={grout}
      stroke-width={3}
    />
    {band(776, 18, grout)}
    {band(horizon, 540, floor)}
    <path d={times(8, (row) => times(11, (i) => `M${-200 + i * 112} ${horizon + row * 68 + 34}l56 -34l56 34l-56 34Z`))} fill={diamonds} />
    {band(horizon, 60, wash([clear('#2A1458', 0.3), clear('#2A1458', 0)]))}
  </>
);

/**
 * Window and sill have the same numbers as in swamp, so the window stays put when the swamp comes
 * off the top. The sill, from 26 to 212, juts out 18 on both sides of the pane, which runs from 44
 * to 194.
 */
export const clean = painted('day', 'indoors', () => (
  <>
    {room('#FFC4A3', '#0F8A9A', '#9FE6E0', '#FFF3DC', '#5CC2C4')}
    {halo(330, 560, 480, '#FFF6DC', 0.55)}
    {pane(44, 350, 150, 220)}
    {slab(26, 578, 186, 18, '#FFF3DC')}
    {vignette(0.16)}
  </>
));

/**
 * One roller serves the murky patches and the reeds of swamp. The patches draw 48 numbers first
 * (16 times 3), then the reeds 20, so a call added or moved can change how tall the reeds come
 * out.
 */
const roll = dice(27);
/**
 * The foot is at 0, 0, so three of them can be set at y 778, on the ledge that starts at 776.
 */
const toadstool = (x: number, y: number, size: number) =>
  put(fill(box(-5, -22, 10, 24, 4), '#D9D2A0') + fill('M-22 -18a22 20 0 0 1 44 0Z', '#B5683F') + dot(-7, -28, 4, '#E8E0B0'), {
    x,
    y,
    scale: size,
  });
/**
 * The stem ends at leaves * 44, and there are 5 more leaves than the number given because they
 * start at -190. With 5, the stem ends at 220 and the tenth leaf sits at 206. Even ones point
 * left, odd ones right.
 */
const vine = (x: number, leaves: number) =>
  stroke(`M${x} -200V${leaves * 44}`, 5, '#34502F') +
  times(leaves + 5, (i) =>
    put(fill('M0 0Q20 -18 42 4Q18 18 0 0Z', i % 3 ? '#4A7034' : '#6B9440'), { x, y: i * 44 - 190, turn: i % 2 ? 24 : 156 }),
  );
const reeds = (x: number) =>
  times(5, (i) => {
    // The height is rolled once and kept, since both strokes need it: the stalk ends at 1010 -
    // tall and the brown head starts there.
    const [lean, tall] = [(i - 2) * 14, roll(120, 220)];
    return stroke(`M${x} 1010q0 ${-tall / 2} ${lean} ${-tall}`, 6, '#34502F') + stroke(`M${x + lean} ${1010 - tall}v-26`, 14, '#5E3F2A');
  });

/**
 * The vines come before the pane, so the window covers them. Their lengths vary with their place
 * in the list and gain 4 left of x 30: the first five get 9, 10, 11, 8 and 5.
 */
export const swamp = painted('day', 'indoors', () => (
  <>
    {room('#8A9460', '#4A6A4E', '#6B8458', '#6E6A44', '#67653F')}
    {times(16, () => halo(roll(-150, 900), roll(100, 1400), roll(70, 170), '#3A4A22', 0.4))}
    {[-120, -30, 20, 96, 176, 330, 506, 560, 690, 790].map((x, i) => vine(x, 5 + ((i * 5) % 4) + (x < 30 ? 4 : 0)))}
    {pane(44, 350, 150, 220, { frame: '#A8A878' })}
    {fill(box(44, 350, 150, 220, 8), '#6B7A3A', 0.55)}
    {slab(26, 578, 186, 18, '#A8A878')}
    {[-60, 14, 206, 320].map(reeds)}
    {[
      [250, 778, 1],
      [282, 778, 0.7],
      [548, 778, 0.9],
      [196, 1020, 1.3],
      [226, 1026, 0.8],
      [-80, 1100, 1.6],
    ].map(([x, y, size]) => toadstool(x, y, size))}
    {vignette(0.4)}
  </>
));

// ---------------------------------------------------------------- the toilet; it stands on 0, 0

const toiletIn = (china: string, water: string, marks = '') => (
  <>
    {solid(box(-66, -250, 132, 110, 14), china, marks)}
    {solid(box(-74, -264, 148, 24, 10), china, '', 4)}
    {limb('M-50 -220h24', brass, 10)}
    {solid('M-40 -70H40L50 0Q0 12 -50 0Z', china, marks)}
    {solid('M-78 -128H78Q78 -46 0 -44Q-78 -46 -78 -128Z', china, marks)}
    <ellipse cy={-130} rx={82} ry={30} {...inked(china)} />
    <ellipse cy={-130} rx={58} ry={17} {...inked(water, 5)} />
  </>
);
/**
 * toiletIn gives this one string to tank, foot and bowl, in the toilet's own coordinates: the
 * spots at -200 and -170 fall on the tank, those at -84 and -74 on the bowl and the last on the
 * foot.
 */
const splotches = [
  [-30, -200, 26],
  [40, -170, 20],
  [-44, -84, 22],
  [36, -74, 26],
  [0, -14, 24],
]
  .map(([x, y, r]) => fill(puff(x, y, r, r * 0.7, 6), '#7A7238'))
  .join('');
export const toilet = toiletIn('#FFFFFF', '#8FE3F0');
export const dirtyToilet = toiletIn('#BDB478', '#8FE3F0', splotches);
export const pond = (
  <>
    {shape(
      'M-66 -130Q-60 -152 0 -152T66 -130Q70 -112 56 -108V-84a9 9 0 0 1 -18 0V-104Q0 -98 -24 -102V-70a9 9 0 0 1 -18 0V-106Q-70 -110 -66 -130Z',
      slime,
      5,
    )}
    {thing('lotus', { size: 52, x: -48, y: -146 })}
  </>
);
export const fumes = [-44, 0, 44].map((x) => stroke(`M${x} 70q-18 -20 0 -40t0 -40t0 -30`, 9, '#C8DE5A')).join('');

// ---------------------------------------------------------------- basin and mirror

/** It stands on 0, 0; its cupboard is open. */
export const basin = (
  <>
    {solid(box(-102, -140, 204, 140, 8), '#D98A5A')}
    {shape(box(-90, -124, 180, 110, 6), '#4A2E3A', 5)}
    {limb('M20 -176V-218Q20 -236 0 -236Q-18 -236 -18 -218', brass, 15)}
    {limb('M52 -176V-194M40 -196H64', brass, 10)}
    {solid('M-110 -178H110Q112 -134 80 -132H-80Q-112 -134 -110 -178Z', '#FFFFFF')}
  </>
);
/**
 * The circle is added to the result of solid with +, which works because an element here is plain
 * text; an element object would come out as [object Object].
 */
export const smallDoor =
  solid(box(-94, -58, 188, 116, 6), '#EDA872', stroke(box(-74, -40, 148, 80, 8), 4, '#B86F44')) +
  <circle cx={-58} r={11} {...inked(brass, 5)} />;
/**
 * It begins at y 58, the closed door's lower edge, and widens down to 84 as if hinged there, so
 * both doors can be placed on the same point.
 */
export const smallDoorOpen = solid('M-94 58H94L106 84H-106Z', '#EDA872', '', 3);
export const spout = (side: number) =>
  put(limb('M0 0Q-20 -80 -62 -60Q-80 -50 -88 -14', '#9FE6FF', 12) + thing('drop', { size: 28, x: -92, y: 12 }), { flip: side > 0 });

/**
 * Shared by mirror and film, so the dirt has exactly the outline of the glass. The frame in mirror
 * is 14 wider (76 against 62, 94 against 80) and must follow any change here.
 */
const glass = 'M-62 80V-20a62 62 0 0 1 124 0V80Z';
export const mirror = (
  <>
    {solid('M-76 94V-20a76 76 0 0 1 152 0V94Z', brass)}
    {solid(glass, '#C9F2FF', stroke('M-40 20L20 -50M-30 50L40 -30', 12, '#FFFFFF'), 0)}
  </>
);
/**
 * The dirt is cut to the glass, and the outline is drawn afterwards, outside the cut, so that its
 * outer half is not lost.
 */
export const film =
  inside(glass, fill(glass, '#9A9A66'), fill(puff(-26, 46, 40, 30, 7) + puff(34, -40, 32, 26, 6), '#77784A')) + stroke(glass, 6);
/** Drawn in the dirt with a finger. */
export const doodle = stroke('M-30 -22l16 16m0 -16l-16 16M14 -22l16 16m0 -16l-16 16M-28 42Q0 14 28 42', 7, '#C9F2FF');

// ---------------------------------------------------------------- up on the wall

export const rail = limb('M-100 0H100', brass, 10);
/** They hang from 0, 0 at the window's left edge. */
export const rag = solid(
  'M0 0H64L58 120L46 96L40 170L26 130L14 196L0 150Z',
  '#7A6A48',
  dot(34, 50, 11, '#3F4426') + dot(18, 104, 7, '#3F4426'),
);
export const chintz = (
  <>
    {[
      [16, 30],
      [48, 60],
      [18, 96],
      [10, 190],
      [34, 226],
    ].map(([x, y]) => dot(x, y, 9, '#FFFFFF') + dot(x, y, 4, brass))}
  </>
);
/**
 * The straight edge is at x 0, so a flipped copy hangs from the window's other side. The tie goes
 * on at 156, where the cloth is narrowest, 24, and chintz leaves a gap in its dots there.
 */
export const drape = solid('M0 0H78Q70 110 24 156Q46 200 48 246H0Z', '#F2547F', chintz) + limb('M0 156H26', brass, 11);

export const fanCase = solid(box(-56, -56, 112, 112, 16), '#FFF3DC') + <circle r={44} {...inked('#3A356A', 5)} />;
export const fanBlades =
  [0, 120, 240].map((turn) => put(shape('M0 0Q-28 -18 -14 -36Q8 -44 16 -30Q14 -12 0 0Z', '#9FE6E0', 4), { turn })).join('') + dot(0, 0, 8);
export const socket = solid(box(-22, -22, 44, 44, 9), '#FFF3DC', '', 3) + stroke('M-7 -6V6M7 -6V6', 5);
const plug = shape('M-15 -16H15V10H-15Z', colours.red, 5);
/** From the fan's lower edge. */
export const looseLead =
  limb('M0 0Q-24 30 -14 58', colours.red, 8) + put(stroke('M-7 10v14M7 10v14', 5) + plug, { x: -12, y: 72, turn: -14 });
/**
 * The plug's 42, 66 is the way from the lead's place in the scene (420, 376) to the socket's (462,
 * 442), so moving either one means redrawing this. The pins are left out; looseLead draws them.
 */
export const pluggedLead = limb('M0 0Q-14 76 40 66', colours.red, 8) + put(plug, { x: 42, y: 66 });

export const lampShade = stroke('M0 -560V-50', 6) + solid('M-46 -16Q-40 -58 0 -58T46 -16Z', '#0F8A9A', '', 5);
export const deadBulb = shape('M-18 -14Q-32 12 -20 24L-10 10L0 28L10 12L20 24Q32 12 18 -14Z', '#77788E', 5);
export const spark = both(shape('M34 0L54 -8L50 4L72 4L46 20L50 10Z', colours.yellow, 4));
export const litBulb =
  halo(0, 14, 150, '#FFF3A0', 0.9) +
  shape('M-16 -14C-44 30 44 30 16 -14Z', '#FFF3A0', 5) +
  stroke('M-44 26l-16 12M0 40v20M44 26l16 12', 6, '#FFB92E');

export const cupboard = (
  <>
    {solid(box(-112, -122, 224, 244, 12), '#D98A5A')}
    {shape(box(-100, -108, 200, 216, 4), '#4A2E3A', 5)}
    {limb('M-96 0H96', '#D98A5A', 9)}
  </>
);
/**
 * Line i stands at -100 + (i + 1) * apart. The 8 lines of shutter, 20 apart, run from -80 to 60,
 * clear of the handle at 70; slats(1, 0) in rolledShutter gives a single line at -100.
 */
const slats = (count: number, apart: number) =>
  stroke(
    times(count, (i) => `M${-100 + (i + 1) * apart} -110V110`),
    4,
    '#B86F44',
  );
/** It rolls away to the left. */
export const shutter = (
  <>
    {solid(box(-100, -108, 200, 216, 4), '#EDA872', slats(8, 20))}
    {shape(box(70, -36, 18, 72, 9), '#4A2E3A', 4)}
    {stroke('M40 -20L18 0L40 20M6 -20L-16 0L6 20', 9, '#FFF3DC')}
  </>
);
export const rolledShutter = solid(box(-116, -108, 26, 216, 6), '#EDA872', slats(1, 0), 3);
export const hook = limb('M0 -16V4Q0 14 10 10', brass, 8);
export const shelf = both(limb('M66 6V30L46 6', brass, 8)) + solid(box(-100, -6, 200, 16, 6), '#FFFFFF', '', 3);
/** Rings on the wall, where the bottles once stood. */
export const gaps = (
  <path
    d={[-64, 0, 64].map((x) => box(x - 21, -74, 42, 64, 12)).join('')}
    fill="none"
    stroke="#FFF3DC"
    stroke-width={4}
    stroke-dasharray="9 8"
  />
);

// ---------------------------------------------------------------- the landing, from the stage's corner

const panel = 'M548 856L940 816V1550H524Z';
export const landing = (
  <>
    {inside(
      panel,
      fill(panel, '#6A4FA8'),
      stroke(
        times(9, (i) => `M${640 + i * 40} 800V1220`),
        12,
        '#7A5FB8',
      ),
      fill('M500 1290L616 1220H950V1560H500Z', '#C2485A'),
      solid(
        'M510 850L616 890V1224L510 1290Z',
        '#F2C14E',
        stroke('M552 906L596 920V1030L552 1030ZM552 1110L596 1100V1200L552 1226Z', 4, '#C4922E'),
      ),
      <circle cx={586} cy={1066} r={11} {...inked('#FFFFFF', 5)} />,
    )}
    {stroke(panel, 20)}
    {stroke(panel, 10, '#FFFFFF')}
  </>
);
/**
 * Its right edge, 616 from 890 to 1224, is that of the closed door in landing, and spill starts
 * from the same corners. The three have to be moved together.
 */
export const doorway = shape('M553 868L616 890V1224L541 1270Z', '#FFF9E0') + solid('M553 868L570 900L562 1236L541 1270Z', '#F2C14E', '', 3);
export const spill = fill('M616 890L930 826V1540H530L541 1270L616 1224Z', '#FFF3A0', 0.3);
export const whiff = solid(puff(0, 0, 46, 96, 9), '#B5CC4A') + thing('skull', { size: 56 });

// ---------------------------------------------------------------- fit for a king

export const redCarpet = solid(
  'M56 1062H160Q190 1096 300 1096H540V1186H280Q110 1186 56 1062Z',
  '#D9303F',
  stroke('M70 1056Q122 1172 280 1172H540M142 1060Q176 1110 300 1110H540', 5, brass),
  4,
);
export const crown = thing('crown', { size: 124 });
export const bowTie = both(shape('M0 0L20 -11V11Z', colours.red, 4));
export const glitter = effect('sparkles', { scale: 0.7 });
