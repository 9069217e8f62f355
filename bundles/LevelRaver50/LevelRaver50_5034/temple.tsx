/** The temple's kitchen garden, its high wall, and the soup stall that somebody has been cruel enough to open behind it. */
import { both, box, clear, dot, fill, inside, limb, puff, put, shadow, shape, solid, stroke, wash } from 'art';
import { band, brushwork, contact, halo, oval, slab, softDiscs, times, touch } from 'art/places/brush';
import { painted } from 'art/places/light';
import { foliage } from 'art/places/plants';
import { sweptRoof } from 'art/places/town';

/**
 * The tiles and the red of the wall are measured from here, and street subtracts it to reuse the
 * tiles at another height. The tree, the pavilion and the beds have numbers of their own and would
 * stay where they are.
 */
export const wallTop = 570;
/**
 * Where the grass begins. The red band starts at 610 and is 460 high, so it runs on to 1070, under
 * the grass, and no gap shows at the seam.
 */
const foot = 1030;
const shade = clear('#5A1430', 0.26);

/**
 * The summit's curve is pulled towards top - 30, yet its middle passes through top itself, as (24
 * - 60 + 36) / 4 = 0. The width counts to one side only, and both slopes end flat at 600.
 */
const peak = (x: number, top: number, wide: number, colour: string) =>
  fill(
    `M${x - wide} 600Q${x - wide * 0.6} ${top + 120} ${x - wide * 0.3} ${top + 24}Q${x} ${top - 30} ${x + wide * 0.3} ${top + 36}Q${x + wide * 0.6} ${top + 150} ${x + wide} 600Z`,
    wash([colour, '#FFF0D0']),
  );

/**
 * The peaks have flat feet at 600. The garden's tiles start at 566, so laid over this picture they
 * hide them.
 */
export const beyond = painted('day', 'outdoors', () => (
  <>
    {band(-200, 820, wash(['#3FA8B8', '#A8E0D0', '#FFF0C0']))}
    {halo(560, 400, 330, '#FFE9A0', 0.9)}
    {peak(-60, 180, 150, '#5C9CB0') + peak(330, 250, 120, '#7CB8C0') + peak(470, 330, 110, '#6CAAB8') + peak(800, 200, 150, '#5C9CB0')}
    {softDiscs(
      [
        [260, 560, 70],
        [360, 540, 60],
        [450, 570, 70],
        [-60, 540, 90],
        [850, 540, 80],
        [120, 570, 70],
      ],
      '#FFFFFF',
    )}
  </>
));

/**
 * Tiles come every 36 and are 24 wide, which leaves 12 of the dark band from tiles showing between
 * two. The round end sits at x + 12, the middle of the tile.
 */
const tile = (i: number) => {
  const x = -180 + i * 36;
  return (
    slab(x, wallTop + 12, 24, 54, '#3E6A78', { round: 10 }) +
    dot(x + 12, wallTop + 66, 13, '#4E8490') +
    dot(x + 12, wallTop + 66, 6, '#E8C868')
  );
};
/**
 * Back to front: the shadow under the eaves, the dark ground, 31 tiles from x -180 to 900, and the
 * ridge, which must come last because it covers the tiles' upper ends.
 */
export const tiles = () =>
  band(wallTop + 60, 70, wash([clear('#3A1440', 0.55), clear('#3A1440', 0)])) +
  band(wallTop + 6, 62, '#24404E') +
  times(31, tile) +
  slab(-175, wallTop - 4, 1100, 22, '#4E8490', { round: 0 });

/**
 * The remainders scatter the blossoms without chance, so each drawing comes out alike: blossom 4
 * has 332 % 310 = 22 and 188 % 120 = 68, which puts it at -118, 728.
 */
const peachTree = () =>
  stroke('M10 1076Q44 980 18 900T40 740M26 820Q70 770 110 730', 40, '#6A4236') +
  foliage(
    [
      [-90, 730, 96],
      [20, 716, 90],
      [122, 704, 66],
      [-20, 800, 60],
    ],
    '#56B04E',
  ) +
  times(16, (i) => fill(puff(-140 + ((i * 83) % 310), 660 + ((i * 47) % 120), 10, 10, 5), '#FFC0D4'));

/** Where the Master sits all day. */
const pavilion = () => (
  <>
    {fill(box(440, 690, 420, 370, 0), wash(['#C87A30', ['#FFE08A', 0.4], '#F7C060']))}
    {halo(612, 860, 150, '#FFFFFF', 0.9)}
    <circle cx={612} cy={856} r={92} fill="none" stroke="#F2A03C" stroke-width={7} />
    {slab(428, 690, 24, 380, '#7A2430') + slab(728, 690, 24, 380, '#7A2430') + slab(850, 690, 24, 380, '#7A2430')}
    {slab(420, 690, 460, 22, '#2E7A84')}
    {sweptRoof(650, 694, 540, 96, '#F2B02E')}
    {slab(416, 1050, 480, 44, '#D8D0E0') + slab(404, 1088, 500, 34, '#A8A0BC')}
  </>
);

/**
 * Drawn around 0 0, the two outer leaves first and the round head over them, so that put can set
 * it anywhere in the beds.
 */
const cabbage = (x: number, y: number) =>
  put(
    both(fill('M0 14Q-56 20 -50 -22Q-20 -26 0 14Z', '#3E9450')) +
      dot(0, -10, 29, '#8FD86A') +
      stroke('M-22 -22Q4 -16 4 18M24 -20Q8 -16 2 -4', 4, '#56B04E'),
    { x, y },
  );
/** One pumpkin is missing from its stalk. */
const vegetables = () => (
  <>
    {fill(box(176, 1180, 760, 250, 50), '#7A4A38')}
    {times(4, (i) => stroke(`M214 ${1208 + i * 62}H930`, 30, '#9A6444'))}
    {times(8, (i) => cabbage(230 + i * 92, 1386)) + [226, 318, 410].map((x) => cabbage(x, 1326)).join('')}
    {stroke('M930 1200Q820 1160 740 1196T560 1196q-20 -6 -14 -24', 7, '#56B04E')}
    {[580, 660, 790].map((x) => fill(puff(x, 1190, 22, 16, 5), '#56B04E'))}
    {[716, 850].map(
      (x) => fill(oval(x, 1186, 42, 32), '#FF9F3F') + stroke(`M${x - 10} 1157q-18 29 0 58M${x + 10} 1157q18 29 0 58`, 3, '#D8702C'),
    )}
  </>
);

/** The shadow of a bamboo that grows out of sight. */
const bambooShade = (x: number, lean: number) =>
  put(
    stroke('M0 0V-90M0 -98V-190M0 -198V-290', 10, shade) +
      times(12, (i) => {
        // In radians. Even leaves point right and odd ones left, each tilted a little by i % 3:
        // leaf 0 gets -0.3, leaf 1 gets half a turn less 0.2.
        const turn = (i % 2 ? Math.PI : 0) + ((i % 3) - 0.6) * (i % 2 ? -0.5 : 0.5);
        // Four leaves share a joint: 0 to 3 sit around -96, 4 to 7 around -192 and 8 to 11 around
        // -288, close to the gaps in the stalk. Each is set 46 away from it along its own
        // direction.
        return fill(touch(Math.cos(turn) * 46, -96 - Math.floor(i / 4) * 96 + Math.sin(turn) * 46, 84, 18, turn), shade);
      }),
    { x, y: foot - 60, turn: lean },
  );

/** It lies over those who are outside. */
export const garden = painted('day', 'outdoors', () => (
  <>
    {band(wallTop + 40, foot - wallTop, wash(['#B42E2E', ['#DC4A34', 0.4], '#C43C34']))}
    {brushwork(-170, 660, 1080, 280, ['#F27A50', '#8A2430'], { count: 10, length: 300, thick: 22 })}
    {bambooShade(150, 6) + bambooShade(-90, 4)}
    {tiles()}
    {times(10, (i) => slab(-190 + i * 116, foot - 62, 113, 64, '#9C98AC', { round: 5 }))}
    {band(foot, 510, wash(['#7CB85E', ['#B4DC6E', 0.15], '#8FCC60', '#5CA058']))}
    {times(26, (i) => stroke(`M${-160 + ((i * 197) % 1080)} ${1066 + ((i * 83) % 440)}l-7 -14m12 14l5 -17`, 4, '#4E9A4E'))}
    {contact(24, 1084, 90)}
    {peachTree()}
    {pavilion()}
    {vegetables()}
  </>
));

// ---------------------------------------------------------------- a ladder without rungs: two sticks of incense

const stick =
  limb('M92 -30V-100', '#C4306A', 12) +
  limb('M92 -96V-716', '#E8B04C', 22) +
  limb('M92 -712V-726', '#FF7A3C', 22) +
  stroke('M92 -750q14 -14 0 -28t0 -28', 6, '#FFFFFFB0');
/**
 * The stick is drawn once, at x 92, and both adds its mirror image at -92. The bowl has to follow
 * the sticks, since it hides their lower ends.
 */
export const incense = (
  <>
    {shadow(130, 0, 24)}
    {both(stick + limb('M80 4Q96 16 88 26', '#3E8A7A', 20) + limb('M112 -28Q146 -34 140 -62', '#3E8A7A', 13))}
    {solid('M-116 -38H116Q116 14 60 14H-60Q-116 14 -116 -38Z', '#56A890', both(stroke('M14 -4V-18H38V-2H58V-18H82V-6', 4, '#E8D888')))}
    {shape(box(-124, -48, 248, 18, 8), '#E8C868', 5)}
  </>
);

/** As it is seen from the street, above the wall. */
export const ladderTop = inside(box(-130, -260, 260, 270, 0), put(both(stick), { y: 570 }));

// ---------------------------------------------------------------- the stall; y 0 is the top of the wall

export const parasol =
  limb('M0 10V-250', '#8A5238', 12) +
  solid(
    'M-150 -226Q-110 -300 0 -312Q110 -300 150 -226Q112 -244 75 -226Q38 -244 0 -226Q-38 -244 -75 -226Q-112 -244 -150 -226Z',
    '#FFF3DC',
    both(fill('M0 -312Q60 -290 75 -220H0Z', '#F2545B') + fill('M0 -312Q26 -280 30 -220H0Z', '#FFF3DC')),
  );
export const emblem = shape('M0 -28L28 0L0 28L-28 0Z', '#F2545B', 3) + fill('M-13 -4H13Q12 10 0 10T-13 -4Z', '#FFF3DC');
/**
 * The ladle comes first, so that the pot and its soup cover its lower end. The soup is 12 narrower
 * than the rim on either side, which leaves the edge visible.
 */
export const soupPot = (
  <>
    {limb('M14 -104L50 -168', '#D8A860', 11)}
    {solid('M-46 -96H46Q76 -70 70 -30Q64 4 44 10H-44Q-64 4 -70 -30Q-76 -70 -46 -96Z', '#7A4A34', put(emblem, { y: -42 }))}
    {shape('M-56 -102a56 17 0 1 0 112 0a56 17 0 1 0 -112 0Z', '#A8704A')}
    <ellipse cy={-102} rx={44} ry={10} fill="#FFC84E" />
    {dot(-20, -104, 7, '#5CB060') + dot(4, -100, 7, '#FFFFFF') + dot(26, -104, 6, '#F2603C')}
  </>
);
/** It creeps over the wall, and has a hook at its end. */
const waft = 'M0 0C-10 -70 -130 -70 -130 10S-170 70 -190 100S-150 190 -180 230q-26 8 -24 -18';
/**
 * One path stroked twice: broad and see-through, 0x70 of 255 or about 44%, then a narrow opaque
 * core.
 */
export const smell = stroke(waft, 30, '#FFE9A070') + stroke(waft, 12, '#FFF6D0');
/**
 * It is 54 high, about 59 at the scale of emptyBowls, where the next one follows after 25. Each
 * bowl there thus hides more than half of the one under it.
 */
export const bowl = solid('M-44 -22H44Q42 20 16 24V32H-16V24Q-42 20 -44 -22Z', '#FFFFFF', stroke('M-44 -8H44', 6, '#4C7BD8'), 5);
