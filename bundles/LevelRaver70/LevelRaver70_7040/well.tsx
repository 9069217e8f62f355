/** The wishing well, cut open. At the bottom a frog has been living very nicely on other people's wishes. */
import { animal, bold, both, box, clear, dot, fill, inside, piece, puff, put, shape, solid, stroke, wash } from 'art';
import { band, dice, halo, motes, oval, slab, times, touch } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud, hill } from 'art/places/nature';
import { foliage } from 'art/places/plants';

/**
 * Ground level and the height at which the shaft stops widening. Both are scene heights, counted
 * downwards.
 */
const [mouth, floor] = [600, 1190];
/** Half the shaft's width: it widens on the way down, as if one stood at the bottom. */
const half = (y: number) => 196 + Math.min(1, (y - mouth) / (floor - mouth)) * 190;
/**
 * The same outline that half describes: 375 - 196 = 179 at the mouth and 375 - 386 = -11 at the
 * floor, mirrored on the right. It is written out in numbers here, so a change to half has to be
 * repeated. The garden and the water are both clipped to it.
 */
const hollow = `M179 ${mouth}L-11 ${floor}Q-20 1390 375 1390T761 ${floor}L571 ${mouth}Z`;

/**
 * Kept apart from the garden because it is the backdrop: at the end everything else sinks past it.
 */
export const sky = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1000, wash(['#4FB4F0', '#A8E4F8', '#FFF6D0']))}
    {halo(560, 400, 320, '#FFFFFF', 0.7)}
    {cloud(660, 270, 220)}
  </>
));

/** A point of the round wall: at a height, and from -1 (left) to 1. The courses arch away from us. */
const onWall = (y: number, along: number) => {
  // Masonry runs a little past both ends, from -1.1 up to 1.19, and without the limit those stones
  // would bend back into view.
  const angle = (Math.max(-1, Math.min(1, along)) * Math.PI) / 2;
  // The sine crowds the stones towards the sides, as on a round wall seen from within. At the
  // mouth the middle lies at (375, 569) and the right end at (571, 600), so a course is highest in
  // the middle.
  return `${(375 + Math.sin(angle) * half(y)).toFixed(0)} ${(y - Math.cos(angle) * half(y) * 0.16).toFixed(0)}`;
};
function masonry() {
  const roll = dice(7);
  // One counter for 11 courses of 10 stones: 37 is the eighth stone of the fourth course.
  return times(11 * 10, (i) => {
    const row = Math.floor(i / 10);
    // Courses are 56 apart and a stone takes up 40 of that. Every second course is shifted by
    // 0.11, half a stone, so that the joints don't line up.
    const [top, from] = [mouth - 26 + row * 56, -1.1 + (i % 10) * 0.22 + (row % 2) * 0.11];
    // A patch of red on the right in courses 4 to 7, around the hole that brickDrag leaves at
    // (610, 880).
    const isBrick = row > 3 && row < 8 && from > 0.3 && from < 0.8;
    const colours = isBrick ? ['#C8704A', '#B8603E'] : ['#7FB8B0', '#92C4B0', '#6CA8B0', '#A4CCAC'];
    const colour = colours[Math.floor(roll(0, colours.length))];
    const corners = [
      onWall(top + 8, from + 0.02),
      onWall(top + 8, from + 0.2),
      onWall(top + 48, from + 0.2),
      onWall(top + 48, from + 0.02),
    ];
    // The outline has the colour of the stone and round joins, which swells it by 4.5 on each side
    // and rounds its corners.
    return <path d={`M${corners.join('L')}Z`} fill={colour} stroke={colour} stroke-width="9" stroke-linejoin="round" />;
  });
}
/**
 * Each leaf hangs 17 lower than the last and lean further sideways, 12 to the left and right of
 * the stem in turn. Every third one, starting with the first, is the lighter green.
 */
const ivy = (x: number, y: number, count: number, lean: number) =>
  times(count, (i) => fill(touch(x + i * lean + (i % 2 ? 12 : -12), y + i * 17, 38, 20, i % 2 ? 0.7 : 2.4), i % 3 ? '#3E9450' : '#6CC05A'));
/** The stones of the wall where it is cut through. */
const cutWall = put(
  both(
    times(12, (i) =>
      put(slab(0, -25, 46, 50, i % 2 ? '#E4D8C4' : '#CFC0B0', { round: 12 }), {
        x: half(mouth + 24 + i * 52) - 4,
        y: mouth + 24 + i * 52,
        turn: -8,
      }),
    ),
  ),
  { x: 375 },
);

export const mouse = animal('mouse', { pose: 'sit', face: 'sleepy', scale: 0.5, flip: true });

/**
 * Painted from far to near: hill, tree and the posts with their roof, then the cut earth, then the
 * shaft. What lies in the shaft goes through inside, which trims wall, ivy, light and moss to
 * hollow. The cut stones follow after that, because they have to cover the trimmed edge.
 */
export const garden = painted('day', 'outdoors', () => {
  const roll = dice(11);
  return (
    <>
      {hill(540, 50, '#8FD070', { far: 0.25, foot: 90 })}
      {fill('M-40 620C10 500 -20 380 10 220H70C40 380 50 500 76 620Z', '#8A5A54')}
      {times(11, (i) => stroke(`M${-150 + i * 22} 200q${14 + i} 70 10 ${i > 7 ? 120 : roll(190, 300)}`, 13, i % 2 ? '#5CB04E' : '#8FD05A'))}
      {foliage(
        [
          [-80, 170, 110],
          [50, 160, 110],
          [160, 190, 70],
        ],
        '#6DBE4F',
      )}
      {slab(190, 240, 24, 320, '#C98A58') + slab(536, 240, 24, 320, '#C98A58')}
      {slab(206, 292, 340, 30, '#B5774A')}
      {fill('M146 262Q210 234 236 180H514Q540 234 604 262Z', wash(['#FF8F7A', '#D9505F']))}
      {times(7, (i) => stroke(`M${258 + i * 39} 186L${201 + i * 58} 256`, 5, '#B83F58'))}

      {band(mouth, 940, wash(['#B0703E', '#7A4434', '#4A2838']))}
      {times(50, () => fill(oval(roll(-170, 920), roll(640, 1520), roll(6, 16), roll(5, 9)), '#E0A870', 0.35))}
      {stroke('M20 610Q40 680 0 780M40 620Q90 640 96 700M-10 620Q-60 680 -50 740', 10, '#E0B890')}
      {fill(oval(690, 668, 54, 42), '#3E2430') + stroke('M730 680Q820 740 930 690', 44, '#3E2430')}
      {band(mouth - 14, 30, '#74C247')}
      {times(37, (i) => fill(oval(-170 + i * 30, mouth + 16, 17, 11), '#74C247'))}
      {inside(
        hollow,
        band(mouth, 800, '#34687A'),
        masonry(),
        fill(oval(375, 1290, 480, 160), wash(['#2A4A60', '#3E6A70'])),
        fill(
          box(-11, mouth, 772, 800, 0),
          wash([clear('#142848', 0.6), [clear('#142848', 0), 0.3], [clear('#142848', 0), 0.7], clear('#142848', 0.6)], 'right'),
        ),
        fill('M260 600H490L600 1280H200Z', wash(['#FFFBD0A0', '#FFFBD018'])),
        band(mouth, 60, wash([clear('#142848', 0.6), clear('#142848', 0)])),
        ivy(206, 606, 11, -5) + ivy(250, 606, 6, -2) + ivy(540, 606, 8, 4),
        times(7, (i) => fill(puff(20 + i * 116, 1170 - Math.sin((i / 6) * Math.PI) * 36, 50, 15, 7), '#4E9A58')),
        halo(400, 1250, 300, '#FFE070', 0.6, 70),
      )}
      {cutWall}
      {motes(12, { from: 640, to: 1100, size: 4 })}
    </>
  );
});

/** All that is left of the bucket's rope, around the beam. */
export const brokenRope = stroke('M-18 -15V15M-6 -15V15M6 -15V15M18 -15V15M6 15V49l-9 14m9 -14l1 18m-1 -18l10 12', 8, '#F3DCA8');

/** What stands above the ground, around the middle of its foot. */
export const rim = (
  <>
    {solid(
      'M-214 -62H214V-4Q0 24 -214 -4Z',
      '#CFC0B0',
      stroke(
        'M-214 -30Q0 -6 214 -30M-150 -56V-24M-54 -50V-18M54 -50V-18M150 -56V-24M-186 -26V2M-104 -20V10M0 -18V12M104 -20V10M186 -26V2',
        4,
        '#96847E',
      ),
      10,
    )}
    {solid('M-222 -84Q0 -62 222 -84Q234 -70 222 -54Q0 -30 -222 -54Q-234 -70 -222 -84Z', '#F3EADC', '', 6)}
  </>
);
/** Somebody lives behind the brick. */
export const brickHole =
  shape('M-50 -14L-40 -24H12L20 -19L48 -22L52 8L44 26H-14L-22 21L-48 25Z', '#2A1830', 4) +
  stroke('M48 -22l14 -14l14 2M-48 25l-12 12', 3, '#5A2E2A') +
  both(fill(oval(12, 2, 10, 12), '#FFFFFF') + dot(10, 3, 5));

const coin = (x: number, y: number, turn = 0) =>
  bold(shape(oval(0, 0, 17, 11), '#FFD34E', 4) + stroke('M-6 0H6', 3, '#C98A1E'), { x, y, turn });
const scatter = dice(3);
/**
 * Laid from back to front: y climbs by 0.9 a coin, from -56 to about 51, so each nearer coin
 * overlaps those behind it.
 */
export const coins = times(120, (i) => coin(scatter(-260, 330), i * 0.9 - 56, scatter(-25, 25)));
/**
 * The coins at the top are drawn before the sack, so its edge hides their lower part. The
 * remainder of 84 spreads the nine between -40 and 34 without any chance involved.
 */
export const sack = (
  <>
    {times(9, (i) => coin(-40 + ((i * 37) % 84), -96 + i * 3, i * 23 - 80))}
    {solid('M-50 -72H50L38 -52C96 -10 90 66 0 66S-96 -10 -38 -52Z', '#E0B071', stroke('M-40 -52H40', 7, '#A9482F'))}
    {bold(coin(0, 0), { y: 10, scale: 1.9 })}
  </>
);
/** The frog's corner. */
export const armchair = piece('armchair', { scale: 0.56, colour: '#D9405A' });
/**
 * Three piles of 7, 10 and 5 at x -32, 0 and 32. The middle one stands 10 further back, and every
 * second coin is shifted by 2 so that the piles look stacked by hand.
 */
export const savings = [7, 10, 5].map((count, k) => times(count, (i) => coin(k * 32 - 32 + (i % 2) * 2, -i * 10 + (k % 2) * -10))).join('');

/**
 * A larger level lies lower: 1200 is a puddle just under the floor line, and 950 has risen by 250.
 * The water is clipped to hollow, so it always ends at the wall.
 */
const tears = (level: number, opacity: number) => {
  // Each repeat is one wave of 100, a crest and the trough that t mirrors from it. Eight of them
  // run from -25 to 775, just past the shaft's widest part from -11 to 761.
  const waves = `M-25 ${level}${'q25 -16 50 0t50 0'.repeat(8)}`;
  return inside(hollow, fill(`${waves}V1400H-25Z`, '#4FC8F0', opacity), stroke(waves, 7, '#E4FBFF'));
};
/** The frog has begun to cry. */
export const flood = tears(1200, 0.7);
/** It has cried the well full again. */
export const deepFlood =
  tears(950, 0.62) +
  times(14, (i) => (
    <circle cx={120 + ((i * 137) % 520)} cy={990 + ((i * 61) % 200)} r={5 + (i % 3) * 4} fill="none" stroke="#E4FBFF" stroke-width="3" />
  ));
