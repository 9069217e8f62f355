/** The hill under the ginkgos, and her house at the top of it. */
import { both, box, clear, colours, dot, fill, inked, limb, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { band, dice, discs, halo, slab, softDiscs, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

/**
 * Three heaps of blobs, dark to light, each smaller and further up and to the left, so that light
 * seems to fall from there. At size 90 the second heap moves up 14.4 and left 7.2. All three draw
 * from one dice, so a roll added or moved changes the blobs after it; the seed keeps two crowns
 * from looking alike.
 */
const crown = (x: number, y: number, size: number, seed: number) => {
  const roll = dice(seed);
  const blobs = (count: number, up: number, big: number) =>
    discs(
      Array.from({ length: count }, () => [
        x + roll(-1, 1) * size - up * 0.5,
        y + roll(-0.5, 0.5) * size - up,
        size * big * roll(0.7, 1.1),
      ]),
    );
  return fill(blobs(12, 0, 0.5), '#E89A1C') + fill(blobs(11, size * 0.16, 0.42), '#FFC52E') + fill(blobs(8, size * 0.34, 0.26), '#FFE46B');
};
/**
 * The upper bound of the strip is also the seed, so strips that begin at different heights scatter
 * differently. Of every three leaves the first is the darker one.
 */
const fallen = (count: number, from: number, to: number) => {
  const roll = dice(from);
  return times(count, (i) =>
    put(fill('M0 8L-13 -6Q0 -18 13 -6Z', i % 3 ? '#FFD23E' : '#F0A020'), { x: roll(-170, 920), y: roll(from, to), turn: roll(0, 360) }),
  );
};

/**
 * Painted from far to near, and the order matters: the ground covers the foot of the slope, the
 * trunk stands on the paving and its leaves, and the crowns hide the trunk's upper end. Odd rows
 * of paving shift by 75, half a stone, so the joints don't line up.
 */
export const hill = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1100, wash(['#1C3FA8', ['#2F6FE0', 0.45], '#A8DCFF']))}
    {softDiscs(
      [
        [400, 470, 50],
        [460, 450, 60],
        [330, 490, 36],
        [800, 330, 60],
      ],
      '#FFFFFF',
      { strength: 0.7 },
    )}
    {times(8, (i) => slab(-170 + i * 72, 690 - ((i * 53) % 90), 62, 240, '#86A8EC', { far: 0.3 }))}
    {crown(800, 500, 90, 4)}
    {crown(350, 640, 70, 9)}
    {fill('M-175 900Q150 820 330 660T700 520L925 500V1100H-175Z', wash(['#E8C040', '#9AA83A']))}
    {fallen(50, 880, 1040)}
    {band(1040, 500, wash(['#A9A4CC', '#7A74A8']))}
    {stroke(
      times(7, (row) => `M-175 ${1040 + row * 74}H925${times(8, (i) => `M${i * 150 - 170 + (row % 2) * 75} ${1040 + row * 74}l-14 74`)}`),
      4,
      clear('#4A4280', 0.3),
    )}
    {halo(380, 1130, 380, '#FFF0C0', 0.4, 120)}
    {fallen(60, 1050, 1500)}
    {fill('M-40 1070Q10 760 -10 300H44Q40 760 70 1070Z', wash(['#8A5A48', '#5A3848'], 'right'))}
    {stroke('M20 470Q120 400 330 372', 20, '#7A4E44')}
    {crown(330, 362, 30, 5)}
    {crown(190, 216, 60, 7)}
    {crown(20, 150, 170, 2)}
    {crown(300, 110, 130, 6)}
    {crown(-90, 380, 110, 3)}
    {stroke('M312 376V440M108 426V490', 4, '#FFF3DC')}
    {vignette(0.2)}
  </>
));

/** From the foot of one door up to the next. */
export const step = (
  <>
    {fill('M-200 0H200L212 -69H-156Z', '#D9D2E8')}
    {fill('M-200 0H200V-26H-200Z', '#A59CC6')}
    {fill('M-110 0H110L129 -69H-73Z', '#D8404F')}
    {stroke('M-200 0H200', 4, '#6A6394')}
  </>
);

/** Its door is as large as the ten; her window lies above it, with the sill at y -520. */
export const house = (
  <>
    {solid('M-220 0V-780H220V0Z', '#FFE8DC', stroke('M-200 -440h50M-180 -410h50M150 -700h50M160 -120h40M-204 -700h40', 10, '#F5C4B4'), 18)}
    {solid('M-262 -770L0 -930L262 -770Z', '#E8484F', stroke('M-200 -808H200M-140 -846H140M-80 -884H80', 5, '#B02F44'))}
    {shape('M-150 0V-330C-150 -490 150 -490 150 -330V0Z', '#FFC85A')}
    {fill('M-146 -4V-60H146V-4Z', '#E89A4C')}
    {shape(box(-126, -762, 252, 244, 20), '#FFC85A')}
    {both(
      solid(
        'M126 -760L190 -744V-534L126 -520Z',
        '#3FA6AE',
        stroke('M138 -720h40M138 -690h40M138 -660h40M138 -630h40M138 -600h40M138 -570h40', 4, '#2A7A8A'),
        4,
      ),
    )}
  </>
);
/**
 * Its zero lies on the sill of the house. The blossoms come first, so that the box, whose rim is
 * at y -4, covers their lower ends.
 */
export const windowBox =
  [-120, 120].map((x) => thing('blossom', { size: 52, x, y: -12 })).join('') + solid(box(-150, -4, 300, 40, 8), '#3FA6AE', '', 5);

/** It stays in front of the house, however near that comes. */
export const bough =
  fill('M10 306Q200 232 450 226Q220 252 20 340Z', '#7A4E44') +
  stroke('M300 238Q330 214 366 208', 7, '#7A4E44') +
  crown(446, 220, 30, 8) +
  crown(370, 206, 22, 5) +
  crown(24, 306, 34, 3);
export const doormat = solid('M-110 -32H120L134 32H-130Z', '#8A3A5A', stroke('M-98 -20H110L119 20H-112Z', 4, '#E8A0B0'), 4);
/**
 * The foot is at y 0 and the top of the cap at -190. On the stage that is 1076 - 190 = 886, and
 * the cat is seated at 888, so a post of another height needs another place for him.
 */
export const gatepost =
  shadow(64) +
  solid(
    'M-46 0V-170H46V0Z',
    '#D9826A',
    stroke('M-46 -42H46M-46 -84H46M-46 -126H46M0 0V-42M0 -84V-126M-20 -42V-84M20 -126V-170', 3, '#A0504A'),
  ) +
  shape(box(-58, -190, 116, 24, 6), '#F0E6DC');
/**
 * The seat reaches from -104 to -62, on the stage 1196 to 1238. The cushion and the phone are
 * placed to rest within that strip and have to move along with the bench.
 */
export const bench =
  shadow(150) +
  both(limb('M110 -60V-4', '#33385C', 16)) +
  solid('M-130 -104H130L146 -62H-146Z', '#3F9A78', stroke('M-140 -84H140', 3), 4) +
  shape(box(-148, -64, 296, 18, 6), '#2F7A64');
export const toolbox =
  shadow(92) +
  solid(box(-80, -52, 160, 52, 8), '#4C7BD0', stroke('M-80 -34H80', 4), 5) +
  shape(box(-12, -42, 24, 20, 4), colours.yellow, 4);
/**
 * The rings are listed from the bottom up, so that each upper one overlaps the one below. The hole
 * comes last, or a ring would cover it.
 */
export const hive = (
  <>
    {stroke('M0 -20V10', 5)}
    {[
      [62, 30],
      [44, 40],
      [24, 34],
      [8, 22],
    ].map(([y, rx]) => (
      <ellipse cy={y} rx={rx} ry="15" {...inked('#F2A83B', 4)} />
    ))}
    {dot(0, 48, 9)}
  </>
);
