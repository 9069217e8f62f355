/** The zoo, cut open: the path at the top, the tiger's pit below it, and who lives there. */
import { animalRig, bold, both, box, clear, colours, dot, fill, limb, puppet, put, shape, solid, stroke, wash } from 'art';
import { band, beams, curve, dice, discs, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { rock, sky } from 'art/places/nature';
import { leaves, tree, woods } from 'art/places/plants';

/** Where the crowd stands, and where the pit's floor begins. */
export const rim = 600;
/**
 * The wall band in zoo is floor - rim + 20 = 530 high, so it runs 20 past this line. The sand
 * painted later at floor covers that strip, and no gap shows between wall and ground.
 */
const floor = 1110;

/**
 * Lays 42 stones in six rows of seven. Odd rows shift by 80 so the joints do not line up. Widths
 * of 150 to 166 in steps of 172, and heights of 74 in steps of 82, leave a dark joint around each
 * stone. With seven stones to a row and three colours, each row starts one colour further on:
 * stones 0, 7 and 14 take colours 0, 1 and 2.
 */
function boulders() {
  const roll = dice(6);
  return times(42, (i) => {
    const row = Math.floor(i / 7);
    const [x, y] = [-250 + (i % 7) * 172 + (row % 2) * 80, rim + 34 + row * 82];
    return <g opacity={roll(0.35, 0.8)}>{slab(x, y, roll(150, 166), 74, ['#4F8F8A', '#5C9C88', '#467C8C'][i % 3], { round: 30 })}</g>;
  });
}

/**
 * The stem swings through four points from the rim down, and the leaves alternate sides, 24 apart.
 * A length of 130 gives 5 leaves, at y 630 to 726, on a stem that ends at 730. Under 24 there
 * would be a stem without leaves.
 */
const creeper = (x: number, length: number) =>
  stroke(
    curve([
      [x, rim],
      [x + 10, rim + length / 3],
      [x - 8, rim + (2 * length) / 3],
      [x + 4, rim + length],
    ]),
    5,
    '#5FB562',
  ) + times(Math.floor(length / 24), (i) => <ellipse cx={x + (i % 2 ? 12 : -10)} cy={rim + 30 + i * 24} rx={13} ry={8} fill="#7CCB68" />);

/**
 * Painted from back to front, so the order of the lines matters: creepers hang over the stones,
 * the pale ledge goes over the creepers' tops, and the two fading dark bands lie on what they
 * shade. The level places its things by this picture: the jar and the snake stand on the shelf at
 * y 788, the weed and the frog in the pond around 750, 1176. Move either and the numbers in
 * scene.tsx must follow.
 */
export const zoo = painted('morning', 'outdoors', () => (
  <>
    {sky({ horizon: 520, clouds: 3, seed: 4 })}
    {woods(540, 190, '#6CC070', { far: 0.45 })}
    {tree(40, 590, 420, { kind: 'palm', far: 0.2 })}
    {tree(810, 590, 460, { kind: 'palm', far: 0.2, seed: 3 })}
    {band(530, 80, wash(['#A5D67A', '#F2DDA8']))}
    {band(rim, floor - rim + 20, wash(['#2F6470', '#27485E']))}
    {boulders()}
    {band(rim + 20, 90, wash([clear('#1B1A4A', 0.5), clear('#1B1A4A', 0)]))}
    {[
      [-60, 300],
      [272, 130],
      [520, 90],
      [790, 340],
    ].map(([x, length]) => creeper(x, length))}
    {times(8, (i) => slab(-190 + i * 142, rim - 6, 138, 40, '#F0DDB8', { round: 10 }))}
    {band(floor, 430, wash(['#C9A060', '#F0CE84', '#D9A868']))}
    {band(floor, 46, wash([clear('#1B1A4A', 0.4), clear('#1B1A4A', 0)]))}
    {leaves(-40, 1090, 200, 170, '#3F9A5C')}
    {leaves(830, 1070, 200, 190, '#3F9A5C', { seed: 2 })}
    {rock(262, 1130, 90, { colour: '#5C9C98' })}
    {halo(404, 826, 170, '#1B1A4A', 0.6, 30)}
    {slab(262, 788, 290, 30, '#C9D8B8', { round: 14 })}
    <ellipse cx={750} cy={1176} rx={178} ry={56} fill="#8FBDB0" />
    <ellipse cx={750} cy={1172} rx={162} ry={44} fill={wash(['#2C9AD0', '#7FE0EA'])} />
    {stroke('M620 1172h30M700 1196h50M760 1156h40', 4, clear('#FFFFFF', 0.7))}
    {halo(430, 1060, 300, '#FFE9A0', 0.3)}
    {beams(60, 480, 900, { strength: 0.16 })}
    {vignette(0.24)}
  </>
));

/** Two bamboo poles, standing on y 0. */
export const rails = both(limb('M72 0V-700', '#D9C25A', 20) + times(8, (i) => stroke(`M63 ${-50 - i * 86}h18`, 4, '#8F7A2C')));

/**
 * The collar at x 22 to 40 is the open end. The jet begins at x 20, so both can be put at the same
 * spot and the water comes out of the collar.
 */
export const pipe = limb('M190 0H30', '#9AA6C4', 24) + solid(box(22, -20, 18, 40, 5), '#C4CBEA', '', 3);
/**
 * The water falls to x -40, and the foam is hinged there, so it spreads around the place where the
 * stream lands. The values of each movement end as they began, which lets the 0.3 second loop
 * repeat without a jump.
 */
export const jet = puppet({
  parts: {
    water: {
      art: limb('M20 0Q-36 -4 -40 110V250', '#8FE4F6', 18) + stroke('M-36 60V110M-42 150V200', 4, '#FFFFFF'),
    },
    foam: {
      art: shape(
        discs([
          [-62, 256, 14],
          [-18, 256, 15],
          [-40, 248, 19],
        ]),
        '#FFFFFF',
        4,
      ),
      joint: [-40, 262],
    },
  },
  animations: { idle: { duration: 0.3, parts: { water: { turn: [0, 0.8, 0] }, foam: { wide: [1, 1.25, 1], tall: [1, 0.8, 1] } } } },
});
export const crack = stroke('M0 -34L-8 -12L6 0L-6 18L2 36M6 0L26 6', 6, '#1F3A4E');

// ---------------------------------------------------------------- the tiger, dressed for lunch

const cutlery = stroke('M-14 56V26M-22 12V22Q-14 32 -6 22V12M-14 12V24M14 56V12Q24 22 14 36', 4, colours.red);
const bib = solid('M-40 -8Q0 6 40 -8Q50 66 0 70T-40 -8Z', '#FFFFFF', cutlery, 4);
const plaster = (turn: number) => put(shape(box(-21, -6, 42, 12, 5), '#FFF3DC', 3), { y: -11, turn });
const bump = solid('M-28 4Q-26 -26 0 -26T28 4Q0 -2 -28 4Z', '#F2703C', '', 4) + plaster(32) + plaster(-32);

/**
 * The names are those the level calls for: animation is the calm pose and hungry the crying one.
 * The bib and the bump are separate slots, so the level can leave the bump off at first and the
 * end picture can show it.
 */
export const tiger = animalRig('tiger', {
  pose: 'sit',
  face: 'smug',
  names: { animation: 'idle', animation2: 'dizzy', animation3: 'angry', growl: { move: 'idle', face: 'angry' }, hungry: 'cry' },
  slots: { bib: { bone: 'head', svg: bold(bib, 1.25), y: 84, under: 'head' }, bump: { bone: 'head', svg: bump, y: -84 } },
  scale: 1.5,
});
/**
 * The rim is drawn as two half ellipses, since an SVG arc that ends where it starts draws nothing.
 */
export const plate = (
  <>
    {shape('M-104 0A104 25 0 1 0 104 0A104 25 0 1 0 -104 0Z', '#FFFFFF')}
    <ellipse rx="72" ry="14" fill="#DCE8F8" />
  </>
);
/**
 * Three copies of one slash, at x -76, 0 and 76, each 20 lower than the one before.
 */
export const clawMarks = times(3, (i) =>
  put(shape('M100 -190Q44 -10 -100 170Q-16 -40 100 -190Z', '#FFF6DC', 8), { x: (i - 1) * 76, y: (i - 1) * 20 }),
);

export const snake = animalRig('snake', { face: 'angry', names: { animation: 'idle', animation2: 'dizzy' }, scale: 0.78 });
/**
 * Here idle is given a new meaning: the usual movement with a scared face.
 */
export const frog = animalRig('frog', { names: { idle: { move: 'idle', face: 'scared' } }, scale: 0.45 });

export const stone = solid(
  'M-54 0Q-62 -30 -40 -56L-8 -82Q14 -90 34 -68Q62 -40 54 0Q0 10 -54 0Z',
  '#A9A6BE',
  fill('M-40 -54L-8 -78L8 -58L-24 -36Z', '#D4D2E4') + stroke('M18 -40L28 -24L20 -10', 4),
);

const jarBody = 'M-20 -78H20Q48 -66 46 -36Q44 -8 26 0H-26Q-44 -8 -46 -36Q-48 -66 -20 -78Z';
const label =
  shape('M0 -64L25 -38L0 -12L-25 -38Z', colours.red, 3) +
  fill('M-10 -48H10Q10 -36 2 -34V-28H7V-25H-7V-28H-2V-34Q-10 -36 -10 -48Z', '#FFE9A0');
export const jar =
  solid(jarBody, '#8A5238', label) +
  solid('M-22 -78Q-34 -104 -12 -100Q0 -112 12 -100Q34 -104 22 -78Z', colours.red, '', 3) +
  stroke('M-22 -78H22', 6, colours.yellow);
/**
 * The puddle comes first, so the jar lies on it. Turned by -90 and scaled by 0.9, the neck at y
 * -78 ends up near x 40 - 70 = -30, over the spill.
 */
export const emptyJar =
  fill('M-70 0Q-90 -8 -50 -10H0V4H-60Z', '#F6C86A') +
  put(solid(jarBody, '#8A5238', label) + dot(0, -78, 9), { turn: -90, x: 40, y: -42, scale: 0.9 });
