/** The mess of a submarine: ribs, rivets and pipes, a torpedo for a table, and a whale outside. */
import { around, bold, both, box, dot, effect, fill, inside, limb, puff, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { band, halo, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

const brass = '#E8A53C';
/**
 * The gloss is the same path at a quarter of the width, half transparent and shifted up and to the
 * left, so a pipe of 26 gets a shine of 6.5.
 */
const pipe = (d: string, colour: string, width = 26) => stroke(d, width, colour) + put(stroke(d, width / 4, '#FFFFFF50'), { x: -4, y: -5 });
/**
 * The needle is drawn pointing up and then turned, so a turn of 0 means straight up.
 */
const dial = (x: number, y: number, turn: number) =>
  dot(x, y, 30, '#C9822E') + dot(x, y, 23, '#FFF6E0') + put(stroke('M0 4V-17', 4, '#D6372E'), { x, y, turn });
/**
 * The rivets follow the same ellipse as the rib, 1.22 times as tall as it is wide. 56 steps of
 * 0.1122 make 6.283, one full round; with another count the step must change too, or the rivets
 * leave a gap or overlap.
 */
const rib = (r: number) =>
  stroke(oval(375, 760, r, r * 1.22), 38, '#6C7E96') +
  times(56, (i) => dot(375 + r * Math.cos(i * 0.1122), 760 + r * 1.22 * Math.sin(i * 0.1122), 5, '#C4D2DE'));

/**
 * Painted from back to front: wall, glow, ribs, pipes and dials, and then the floor over their
 * lower ends. The three hooks hang from the red pipe at y 246, and their x of 78, 186 and 292
 * match the bacon, duck and cutlet in the scene to within 6, so those must be moved together.
 */
export const mess = painted('day', 'indoors', () => (
  <>
    {band(-200, 1140, wash(['#56657F', '#93A6B8', '#8496AC']))}
    {halo(400, 680, 430, '#FFF0C8', 0.75)}
    {[290, 440, 590, 740].map(rib)}
    {pipe('M-175 246H330Q356 246 356 220V-200', '#DE4438', 22)}
    {pipe('M925 226H600Q574 226 574 250V940', '#DE4438')}
    {pipe('M-175 90H925', '#3E8F86', 40)}
    {pipe('M180 940V640Q180 600 220 600H574', '#3E8F86', 20)}
    {dial(430, 600, 60) + dial(504, 600, -50)}
    {put(stroke(oval(0, 0, 30), 9, '#B42E2A') + around(5, stroke('M0 0V-30', 7, '#B42E2A')), { x: 574, y: 470 })}
    {band(920, 620, wash(['#8E4A48', '#B5604E']))}
    {band(912, 22, '#FFC62E')}
    {times(24, (i) => fill(`M${-175 + i * 48} 934l14 -22h24l-14 22Z`, '#3F3A52'))}
    {times(210, (i) => {
      // 210 marks make 14 rows of 15, with every second row shifted by half a step of 76. Mark 16
      // is in the second row and column: x is -160 + 76 + 38 = -46 and y is 960 + 42 = 1002.
      const [x, y] = [-160 + (i % 15) * 76 + (Math.floor(i / 15) % 2) * 38, 960 + Math.floor(i / 15) * 42];
      // The slope changes with each mark. Since a row has an odd number of them, the next row
      // begins with the opposite slope.
      return stroke(`M${x} ${y}l20 ${i % 2 ? 9 : -9}`, 6, '#D98A6C70');
    })}
    {slab(596, 488, 170, 16, '#4E5A74')}
    {stroke([78, 186, 292].map((x) => `M${x} 246v34a11 11 0 1 0 14 12`).join(''), 6, '#3F3A52')}
    {vignette()}
  </>
));

// ---------------------------------------------------------------- the porthole

const glass = oval(0, 0, 104);
/**
 * Drawn once at full size for all four views. The tail comes first, so the body covers the join.
 */
const whale = (
  <>
    {solid('M120 10Q190 0 200 -60Q170 -70 168 -100Q200 -100 212 -80Q230 -104 256 -96Q250 -66 226 -58Q220 90 40 96Z', '#6F8FE0')}
    {solid('M-130 10C-130 -110 150 -110 160 20C160 120 -130 130 -130 10Z', '#6F8FE0', fill('M-140 34Q0 66 170 30V130H-140Z', '#E4EEFF'))}
    {stroke('M-128 34Q-20 66 50 36', 6)}
    {[-66, 0].map((x) => shape(oval(x, -14, 25, 29), '#FFFFFF', 5) + dot(x + 2, -2, 12) + dot(x - 2, -7, 4, '#FFFFFF'))}
  </>
);
/**
 * Tongue, hearts and bib are drawn in the whale's own measures, so they have to be joined to it
 * before it is moved.
 */
const tongue = shape('M-56 52Q-58 92 -32 92T-8 52Z', '#FF7F96', 5);
/**
 * The same -66 and 0 as the whale's eyes, so that the hearts cover them; change both lists
 * together.
 */
const loving = [-66, 0].map((x) => thing('heart', { size: 46, x, y: -12 })).join('');
const bib =
  shape('M-110 64Q-30 84 50 64L20 150H-80Z', '#E8473C', 5) +
  [-78, -54, -30, -6, 18].map((x, i) => dot(x, i % 2 ? 116 : 98, 6, '#FFFFFF')).join('');
export const sea = <path d={glass} fill={wash(['#2FB6DE', '#123F8E'])} /> + dot(-60, -40, 7, '#BFEFFF') + dot(-48, -66, 5, '#BFEFFF');
/**
 * At 0.3 the whale reaches from about -45 to 71 across and fits within the glass of radius 104, so
 * it needs no clipping. At 0.6 the tail would reach 163, which is why the nearer views are cut to
 * the glass.
 */
export const farWhale = bold(whale, { scale: 0.3, x: -6, y: -34 });
export const nearWhale = inside(glass, bold(whale, { scale: 0.6, x: 10 }));
export const whaleAtTheGlass = inside(glass, put(whale + tongue, { x: 30, y: -10 }));
/**
 * The tongue follows the bib, so it hangs over it.
 */
export const whaleInBib = inside(glass, put(whale + bib + tongue + loving, { x: 30, y: -30 }));
/**
 * 36 wide on a radius of 112, the brass covers from 94 to 130 and so hides the edge of the sea at
 * 104. It has to stay the porthole's last child, or a whale would swim over it.
 */
export const portholeRim = limb(oval(0, 0, 112), brass, 36) + around(12, dot(0, -112, 5, '#8A5420'));

// ---------------------------------------------------------------- what opens

const mint = '#BFE8DA';
/**
 * One outline for the closed doors and the open compartment, so that the one covers the other
 * exactly. The fridge stands at 752 in the scene, and 84 up or down gives 668 and 836, where the
 * open pictures and the touch zones are.
 */
const fridgeDoor = box(-68, -78, 136, 156, 16);
/** Its doors' middles lie 84 above and below 0, 0. */
export const fridge =
  shadow(84, 0, 176) +
  solid(box(-76, -172, 152, 346, 22), '#8FC9B8') +
  [-84, 84].map((y) => put(solid(fridgeDoor, mint) + limb('M46 -30V24', '#FFFFFF', 20), { y })).join('') +
  thing('anchor', { size: 52, x: -18, y: -90 });
/**
 * The inside is painted over the closed door, and the door itself becomes a narrow leaf swung out
 * to the left from the edge at -68.
 */
export const openFridge =
  solid(fridgeDoor, '#F0FBFF', stroke('M-70 54H70', 7, '#9FCBE0') + fill('M-60 -78l10 26l10 -26l8 16l8 -16Z', '#BFE4F5')) +
  solid('M-68 -78L-92 -90V90L-68 78Z', mint);

const locker = box(-62, -62, 124, 124, 14);
export const cabinet =
  solid(locker, '#FFF3DC') +
  stroke(box(-48, -48, 96, 96, 8), 4, '#C9B48E') +
  shape(oval(-6, 0, 30), '#FFFFFF', 4) +
  stroke('M-24 -16v10q7 8 14 0v-10M-17 -16V18M6 18V-17q10 8 0 20', 4, '#59637E') +
  shape(oval(42, 4, 9), brass, 4);
/**
 * It uses the same locker outline as the closed cabinet and lies over it, with the door swung out
 * to the right.
 */
export const openCabinet = solid(locker, '#4A4462', stroke('M-62 50H62', 8, '#7A7498')) + solid('M62 -62L84 -74V74L62 62Z', '#FFF3DC');

/**
 * The bottom edge is at y 0, so frame, door and pantry can all be placed by the threshold.
 */
const doorway = box(-70, -380, 140, 380, 50);
/**
 * The two rails run on to 170, far past the doorway's edge at 70, because the door slides to the
 * right.
 */
export const doorFrame = shape(doorway, '#39365A') + limb('M-76 -392H170M-76 2H170', '#59637E', 20);
/**
 * With 144 against the doorway's 140 it overlaps by 2 on either side. The wheels at -390 sit on
 * the upper rail at -392.
 */
export const door = (
  <>
    {both(shape(oval(40, -390, 13), '#D9E2EA', 5))}
    {solid(
      box(-72, -380, 144, 378, 40),
      '#F08A3C',
      times(8, (i) => both(dot(58, -330 + i * 40, 4, '#B4552A'))),
    )}
    {shape(oval(0, -296, 34), '#39365A', 7)}
    {stroke('M-16 -304h14l-14 16h14M6 -314h10l-10 12h10', 4, '#FFFFFF')}
    {shape(box(-46, -226, 18, 84, 9), '#7A3A22', 4)}
    {stroke('M-6 -204l18 20l-18 20M20 -204l18 20l-18 20', 8, '#FFF3DC')}
  </>
);
/**
 * The door pushed aside, from 66 to 186, as tall as the closed one. It is the picture of the
 * pantry node, so showing that node brings the parked door, the sailor and the ham together.
 */
export const openDoor = solid(box(66, -380, 120, 378, 30), '#F08A3C');

// ---------------------------------------------------------------- the table, and the floor

export const torpedo = (
  <>
    {shadow(250, 0, 104)}
    {both(solid('M130 50H170L186 104H114Z', '#59637E'))}
    {solid('M196 10L272 -22V102L196 70Z', '#E8473C')}
    {solid(
      'M-190 0H170L254 28V52L170 80H-190C-262 76 -262 4 -190 0Z',
      '#FFC62E',
      fill('M-260 0H-184V80H-260Z', '#E8473C') + stroke('M-184 0V80M170 0V80', 4) + times(4, (i) => dot(-170, 14 + i * 17, 3, '#A8761C')),
    )}
    {solid(
      'M-60 -4H150V52L45 72L-60 52Z',
      '#FFFFFF',
      times(7, (i) => stroke(`M${-45 + i * 30} -4V76`, 13, '#3E7FD670')) + stroke('M-60 16H150M-60 44H150', 13, '#3E7FD670'),
      4,
    )}
    {solid(oval(45, -2, 128, 18), '#FFFFFF', '', 4)}
  </>
);

export const crack =
  solid('M-84 -40H72L88 40H-98Z', '#C9785E', both(dot(62, -26, 5, '#6A3434') + dot(72, 26, 5, '#6A3434')), 4) +
  stroke('M-62 -18L-26 -4L-10 -20L12 4L54 -10M12 4L0 20L30 32M-26 -4L-44 22', 6) +
  shape('M12 -34Q26 -12 12 -8Q-2 -12 12 -34Z', '#7FD4FA', 3);
/**
 * The puddle is laid down first and is partly transparent, so the floor shows through it and the
 * hole stays sharp on top.
 */
export const hole =
  fill(oval(-10, 14, 160, 56), '#7FD4FA', 0.7) +
  shape('M-84 0L-56 -26L-24 -18L6 -34L36 -18L74 -22L66 6L80 26L30 24L0 38L-30 22L-68 30Z', '#1D5FB0');
/**
 * The foam is centred 44 above the leak, at 1192 in the scene. The sauce bottle floating there has
 * its base at 1194, so it seems to ride on the jet.
 */
export const spout = solid('M-20 6Q-12 -20 -30 -40H30Q12 -20 20 6Z', '#7FD4FA', '', 3) + shape(puff(0, -44, 52, 15, 9), '#E6F8FF', 4);
/** An octopus joins the feast; any sooner, it would be taken for a filling. */
export const stowaway =
  both(limb('M14 14Q44 26 46 -8', '#B67AE0', 18) + limb('M6 16Q10 34 28 34', '#B67AE0', 18)) +
  solid('M-24 18C-56 -58 56 -58 24 18Q0 26 -24 18Z', '#B67AE0') +
  both(shape(oval(11, -10, 10), '#FFFFFF', 3) + dot(11, -14, 4)) +
  shape(oval(0, 9, 5), '#FF7F96', 3);
export const sparkles = effect('sparkles');
export const glory = painted('day', 'indoors', () => halo(0, 0, 420, '#FFE9A0', 0.9));
