/** The house in the desert, cut open like a doll's house, as a ruin and as a palace. All is drawn where it stands on the stage. */
import { box, clear, dot, fill, inside, limb, piece, puppet, put, shape, solid, star, stroke, thing, wash } from 'art';
import { band, dabs, dice, halo, motes, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { ground, hill, rock, sky } from 'art/places/nature';
import { cactus, mesa } from 'art/places/sights';
import { portrait, ramEvery } from './people';

/**
 * Shared with things.tsx, which imports it from here. This module in turn imports from people.tsx,
 * so using it there as well would close a circle of imports.
 */
export const gold = '#FFCB3D';

/**
 * Painted from far to near: the hill at 560 and the ground at 620 come after the mesas set at 570
 * and overlap them. The glow and the disc of the sun share the centre 110, 400 and have to move
 * together.
 */
export const desert = painted('evening', 'outdoors', () => (
  <>
    {sky({ horizon: 560, clouds: 3, seed: 5 })}
    {halo(110, 400, 260, '#FFE9A6', 0.9)}
    {dot(110, 400, 74, '#FFF3C0')}
    {mesa(-40, 570, 220, 170)}
    {mesa(220, 570, 180, 110)}
    {hill(560, 40, '#F2B468', { far: 0.2, seed: 6, step: 260 })}
    {ground(620, '#FFD58A', { wave: 16 })}
    {band(620, 920, wash([clear('#FFD98A', 0.5), clear('#FFB060', 0.3)]))}
    {vignette(0.2)}
  </>
));

// ---------------------------------------------------------------- the yard

export const sand = painted('evening', 'outdoors', () => (
  <>
    {cactus(196, 660, 170)}
    {cactus(8, 900, 190)}
    {cactus(-110, 1160, 260)}
    {rock(40, 1130, 70, { colour: '#D08A70' })}
  </>
));
/**
 * The pool is two ellipses, the pale one 16 wider and 12 taller in radius, which leaves a rim
 * around the water. The red strip from 1010 to 1090 uses the same red and gold as the view in
 * gardenDoorway, so the carpet seems to run on through the door.
 */
export const oasis = painted('day', 'outdoors', () => (
  <>
    {fill('M-175 640Q20 600 240 630V1534H-175Z', wash(['#A9DB6A', '#4FB05A', '#2F8A55']))}
    {dabs(-170, 680, 380, 800, ['#D6F08A', '#2F8A55'], { count: 8, strength: 0.3 })}
    <ellipse cx={30} cy={800} rx={170} ry={56} fill="#FFF3DC" />
    <ellipse cx={30} cy={802} rx={154} ry={44} fill={wash(['#2FA6D6', '#8FE8F0'])} />
    {fill('M-175 1010H240V1090H-175Z', '#D9244F')}
    {stroke('M-175 1016H240M-175 1084H240', 6, gold)}
    {piece('palm', { x: 200, y: 650, scale: 0.5 })}
    {piece('palm', { x: -70, y: 700, scale: 0.62, flip: true })}
    {thing('flamingo', { x: -64, y: 764, size: 100, flip: true })}
  </>
));

// ---------------------------------------------------------------- floor

const floor = 'M355 1000H925V1534H200L215 1075Z';
/**
 * Follows the slanting left edge of the floor, from about 215, 1075 to 200, 1534. It is drawn
 * after the clipped floor, so it covers the cut edge.
 */
const kerb = (colour: string) => limb('M215 1078L200 1540', colour, 16);

/**
 * The dabs are clipped to the floor outline, but the cracks and stones come after the clip. Their
 * points have to stay within the outline by themselves.
 */
export const earth = painted('day', 'indoors', () => (
  <>
    {inside(
      floor,
      band(1000, 534, wash(['#8A6248', '#B58860', '#966A4C'])),
      dabs(220, 1020, 700, 480, ['#D9B080', '#6A4638'], { count: 12, strength: 0.4 }),
    )}
    {stroke(
      'M400 1030l30 22l-16 26l30 16M430 1052l40 -6M470 1270l36 14l-8 30l40 24M506 1284l30 -14M700 1120l30 18l44 -8M300 1100l40 16l24 -10M380 1400l60 30l50 -20',
      5,
      '#5E3E30',
    )}
    {[
      [392, 1120],
      [516, 1250],
      [730, 1150],
      [560, 1030],
    ].map(([x, y]) => rock(x, y, 26, { colour: '#C9A88A' }))}
    {kerb('#A9805C')}
  </>
));
const tile = (row: number, column: number) => {
  const y = (r: number) => 1000 + r * 40 + r * r * 5;
  const x = (c: number, r: number) => 560 + c * (64 + (y(r) - 1000) * 0.15);
  return `M${x(column, row)} ${y(row)}H${x(column + 1, row)}L${x(column + 1, row + 1)} ${y(row + 1)}H${x(column, row + 1)}Z`;
};
/**
 * Tiles with an odd number are filled. As a row has 13, an odd count, the parity flips from row to
 * row and makes a chequerboard; an even count would give stripes. Eight rows are needed: seven
 * would end at 1525, short of the front edge at 1534, and the clip cuts off what runs over.
 */
export const marble = (
  <>
    {inside(
      floor,
      band(1000, 534, '#FFF6E6'),
      fill(
        times(8 * 13, (i) => (i % 2 ? tile(Math.floor(i / 13), (i % 13) - 7) : '')),
        '#E8C07A',
      ),
      band(1000, 90, wash([clear('#2C1A5C', 0.3), clear('#2C1A5C', 0)])),
      halo(520, 1200, 260, '#FFFFFF', 0.6, 120),
    )}
    {kerb(gold)}
  </>
);

// ---------------------------------------------------------------- walls

const sideWall = 'M215 604H355V1000L215 1075Z';
/**
 * Shared walls of ruin and palace, so both fit the same floor and furniture. Order matters: the
 * pattern is clipped to the rear wall, shadows fall over it below the roof and the upper floor,
 * then the side wall hides its lower left part. The corners 355, 1000 and 215, 1075 of that side
 * wall are also corners of the floor.
 */
const shell = (wall: string[], side: string, boards: string, pattern: string) => (
  <>
    {fill('M215 290H925V1002H215Z', wash(wall, 'slant'))}
    {inside('M215 290H925V1002H215Z', pattern)}
    {fill('M215 604H925V680H215Z', wash([clear('#2C1A5C', 0.4), clear('#2C1A5C', 0)]))}
    {fill('M215 290H925V350H215Z', wash([clear('#2C1A5C', 0.4), clear('#2C1A5C', 0)]))}
    {fill(sideWall, side)}
    {fill('M215 548H925V594H215Z', boards)}
  </>
);
/**
 * The tip is at 0, 0 and the flight lies out to the right, so x and y say where the dart sticks
 * and turn says from where it came.
 */
const dart = (x: number, y: number, turn: number, colour: string) =>
  put(stroke('M0 0H36', 5) + shape('M28 0L44 -12H54L46 0L54 12H44Z', colour, 3.5), { x, y, turn });
/** She has kept his photo, for practice. */
const dartboard = (frame: string, darts: string) =>
  put(
    solid(box(-56, -66, 112, 132, 8), frame, '', 5) +
      shape(box(-44, -54, 88, 108, 3), '#FFF0D2', 4) +
      put(portrait, { y: 6 }) +
      dart(10, 34, 24, darts) +
      dart(-10, -30, -130, darts),
    { x: 676, y: 730, turn: 5 },
  );
/**
 * Bricks are 44 by 20 and set 50 and 24 apart, which leaves joints of 6 and 4. The middle row is
 * shifted 18 to the left to give a bond. Nothing clips them, so they must fit within the brown
 * patch.
 */
const bare = (x: number, y: number, scale: number) =>
  put(
    fill('M-70 -20L-40 -46L20 -42L66 -18L72 20L30 44L-30 40L-66 18Z', '#8A5A44') +
      [
        [-44, -34],
        [6, -34],
        [-62, -10],
        [-14, -10],
        [-40, 14],
        [10, 14],
      ]
        .map(([bx, by]) => fill(box(bx, by, 44, 20, 4), '#C4764E'))
        .join(''),
    { x, y, scale },
  );

export const ruin = painted('day', 'indoors', () => {
  // Made inside the drawing function, so another run starts a new roll from 4 instead of going on
  // where the last one stopped. It places the seven rusty spots along the roof, between 250 and
  // 300.
  const roll = dice(4);
  return (
    <>
      {shell(
        ['#D9B48A', '#B8906E', '#96705C'],
        '#8F6B58',
        '#7A563E',
        dabs(215, 290, 700, 700, ['#F0D6A8', '#6A5A48'], { count: 16, strength: 0.4 }),
      )}
      {bare(420, 690, 0.9)}
      {bare(700, 870, 1)}
      {bare(840, 440, 1)}
      {stroke(
        'M540 620l14 40l-22 26l20 36M554 660l34 12M600 300l-10 34l18 24M372 860l24 26l-10 40l20 30M446 440l-8 40l16 26',
        5,
        '#5E3E30',
      )}
      {dartboard('#9A7A5C', '#F2545B')}
      {solid('M200 590H930V618H200Z', '#9A6A44', stroke('M300 604h90M520 600h120M720 608h80', 4, '#6A4630'), 5)}
      {solid('M200 290H226V590H200ZM200 618H226V1072L200 1086Z', '#C49A70', '', 5)}
      {solid(
        'M170 306L184 252L420 236L560 250L930 232V300L700 296L560 308L380 298Z',
        '#8E9AA8',
        times(28, (i) => stroke(`M${190 + i * 28} 220l-8 100`, 4, '#66708A')) +
          times(7, () => halo(roll(200, 900), roll(250, 300), 50, '#C4643C', 0.9, 30)),
        6,
      )}
      {put(
        <ellipse rx={46} ry={17} fill="none" stroke="#3B1B20" stroke-width={24} /> +
        <ellipse rx={46} ry={17} fill="none" stroke="#5A526E" stroke-width={13} />,
        { x: 430, y: 226, turn: -4 },
      )}
      {rock(290, 250, 56, { colour: '#C9A88A' })}
    </>
  );
});

/**
 * The height is fixed at 256 because the parapet of the palace begins at 252 and is painted later,
 * hiding the foot of the turret. Only x and scale differ from one turret to the next.
 */
const turret = (x: number, scale: number) =>
  put(
    limb('M0 -100V-142', gold, 7) +
      shape('M3 -144Q26 -150 52 -134Q26 -118 3 -122Z', '#E8315F', 4) +
      solid(box(-46, -46, 92, 52, 3), '#FFF6E6', '', 5) +
      shape('M-13 0V-18Q0 -40 13 -18V0Z', '#7FD0FF', 4) +
      solid('M-64 -42Q-22 -62 0 -112Q22 -62 64 -42Q0 -30 -64 -42Z', gold, stroke('M-24 -36L0 -108L24 -36', 4, '#E09A22'), 8),
    { x, y: 256, scale },
  );
const lily = (x: number, y: number) => put(fill(star(4, 15, 0.36), clear('#FFE27A', 0.55)), { x, y });
/**
 * The 130 stars make 13 rows of 10, with odd rows moved by 36, half a step. The last of an odd row
 * sits at 276 + 9 * 72 = 924, right at the wall's edge, and relies on the clip in shell. The panel
 * from slab ends at 925 and 1002, as the rear wall does.
 */
export const palace = painted('day', 'indoors', () => (
  <>
    {shell(
      ['#3FC4A4', '#1F9A8A', '#17727A'],
      '#14646C',
      '#FFF0D2',
      times(130, (i) => lily(240 + (i % 10) * 72 + (Math.floor(i / 10) % 2) * 36, 320 + Math.floor(i / 10) * 54)),
    )}
    {slab(355, 900, 570, 102, '#FFF3DC', { round: 0 })}
    {stroke('M358 900H925', 8, gold)}
    {halo(534, 680, 170, '#FFF3B0', 0.8)}
    {limb('M534 618V690M474 664Q478 704 534 690Q590 704 594 664', gold, 9)}
    {[474, 534, 594].map(
      (x) => shape(box(x - 7, 644, 14, 24, 3), '#FFFFFF', 4) + shape(`M${x} 624q12 14 0 20q-12 -6 0 -20Z`, '#FFB03D', 3),
    )}
    {[496, 534, 572].map((x) => shape(`M${x} 698l8 14l-8 16l-8 -16Z`, '#BDF2FF', 3))}
    {dartboard(gold, gold)}
    {solid('M200 590H930V618H200Z', '#FFF6E6', stroke('M200 604H930', 7, gold), 4)}
    {solid('M200 290H226V590H200ZM200 618H226V1072L200 1086Z', '#FFF6E6', '', 5)}
    {turret(272, 0.7)}
    {turret(430, 0.9)}
    {turret(820, 0.9)}
    {solid(
      'M176 252H930V300H190Z',
      '#FFF6E6',
      times(22, (i) => dot(206 + i * 34, 276, 8, i % 2 ? gold : '#E8315F')),
      5,
    )}
  </>
));

// ---------------------------------------------------------------- the door, in the side wall; its 0, 0 is the middle of the threshold

const aslant = (art: string) => <g transform="skewY(-28)">{art}</g>;
/**
 * Drawn upright and then skewed by 28 degrees, close to the slope of the side wall, which rises 75
 * over 140. At x 56 the skew lifts a point by about 30, and at -56 it lowers it as much, which
 * gives the 30 and -30 in opening.
 */
const planks = aslant(
  <>
    {solid(
      'M-52 0V-318L-30 -330L-16 -312L2 -332L52 -326V0L30 -4L18 -26L4 0Z',
      '#A8744A',
      stroke('M-18 -320V0M18 -330V-20', 4, '#6A4630'),
      6,
    )}
    {put(solid(box(-62, -14, 124, 28, 3), '#D0A068', dot(-48, 0, 4) + dot(48, 0, 4), 4), { y: -246, turn: 14 })}
    {put(solid(box(-62, -14, 124, 28, 3), '#D0A068', dot(-48, 0, 4) + dot(48, 0, 4), 4), { y: -80, turn: -6 })}
    <circle cx={-30} cy={-160} r={12} fill="#8E9AA8" stroke="#3B1B20" stroke-width={5} />
  </>,
);
/** The door stands aslant; the horizon behind it does not. */
const opening = 'M-56 30V-304L56 -364V-30Z';
/**
 * The sky ends at 0.45 of a box that is 410 high and starts at -370, so the horizon lies at about
 * -185. Sights are clipped to the opening, and its outline is drawn last to cover the cut edge.
 */
const lookingOut = (far: string, near: string, sights: string) =>
  inside(opening, fill(box(-60, -370, 120, 410, 0), wash(['#F47C6C', ['#FFE9A6', 0.45], [far, 0.46], near])), sights) + stroke(opening, 8);
/**
 * The two hills have their feet at -182, where the far colour begins: -370 + 0.46 * 410 is about
 * -181.
 */
export const doorway = lookingOut('#F2B468', '#FFD58A', fill('M-56 -182V-232H-20L-6 -182ZM14 -182L22 -210H46L56 -182Z', '#C4705A'));
export const gardenDoorway = lookingOut(
  '#A9DB6A',
  '#4FB05A',
  fill('M-60 -40H60V40H-60Z', '#D9244F') + stroke('M-60 -34H60', 6, gold) + piece('palm', { x: 10, y: -136, scale: 0.18 }),
);
/**
 * The same strokes twice, 15 wide and then 7 wide in yellow, so that the first shows as an
 * outline.
 */
const blow = stroke('M66 -300l34 -26M74 -230h42M68 -150l34 22', 15) + stroke('M66 -300l34 -26M74 -230h42M68 -150l34 22', 7, '#FFE27A');
/**
 * Lasts exactly ramEvery, like the man's ram movement, whose blow falls where one round meets the
 * next. The jolt therefore sits in the first three values and the rest are 0. Both lists hold 20
 * values, 3 + 16 + 1 and 3 + 17; keep them equally long when changing the jolt.
 */
export const batteredDoor = puppet({
  parts: { leaf: { art: planks }, blow: { art: { seen: blow }, on: 'leaf' } },
  animations: {
    animation: {
      duration: ramEvery,
      parts: { leaf: { x: [14, -2, 5, ...Array(16).fill(0), 0], turn: [3, -1, 1, ...Array(17).fill(0)] } },
      show: { blow: { 0: 'seen', 0.5: '' } },
    },
  },
});
/**
 * Kept flat so that it serves twice: skewed as the closed door, and unskewed as the open one.
 * Shifted by 110, its near edge comes to 110 - 54 = 56, the right side of the opening.
 */
const goldLeaf = (
  <>
    {solid('M-54 0V-332H54V0Z', gold, fill('M-54 -200L54 -300V-250L-54 -150Z', '#FFFFFF', 0.45), 7)}
    {shape('M-34 -196V-270Q0 -330 34 -270V-196Z', '#E8315F', 4)}
    {shape(box(-34, -124, 68, 98, 6), '#E8A722', 4)}
    {put(shape(star(5, 20), '#FFF3B0', 3), { y: -244 })}
    {shape('M-30 -178l15 18l-15 18l-15 -18Z', '#7FE3FF', 4)}
  </>
);
export const goldDoor = aslant(goldLeaf);
/** Swung back against the rear wall. */
export const openGoldDoor = put(goldLeaf, { x: 110, y: -30, flip: true });

export const glitter = painted('day', 'indoors', () => motes(40, { colour: '#FFE9A0', size: 9, from: 240, to: 1280 }));
