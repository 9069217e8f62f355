/** What is long, what is hard, and where it hides. */
import { bold, both, box, dot, effect, fill, limb, puppet, shape, solid, star, stroke } from 'art';
import { oval, times } from 'art/places/brush';

/**
 * Drawn from the stem outwards on one side only; both adds its mirror image.
 */
const leaf = solid('M0 0Q26 4 34 36Q4 30 0 0Z', '#4FC24F', '', 3);
/**
 * The stem is centred on the origin and grows with the pairs: 6 pairs reach 112 either way, 2
 * pairs only 44. That lets one function draw the whole willow switch and its short length in the
 * rope.
 */
const switchOf = (pairs: number) =>
  stroke(`M0 ${-pairs * 17 - 10}V${pairs * 17 - 10}`, 7, '#5B6B25') + times(pairs, (i) => bold(both(leaf), { y: (i - pairs / 2) * 32 }));
/**
 * Hung 150 below the beam in hangingWillow. The scene puts salixLeafDrag 150 below salixLeafSpine
 * for the same reason, so the invisible item covers the switch.
 */
export const willow = switchOf(6);
/** From where it hangs. */
export const hangingWillow = stroke('M0 0V50', 7, '#5B6B25') + bold(willow, { y: 150 });

const strand = solid('M-20 -14Q0 -22 20 -2Q14 20 -4 18Q-22 6 -20 -14Z', '#D9532B', '', 4);
const bow = shape('M0 0L-26 -14V14ZM0 0L26 -14V14Z', '#FFE14E', 5);
/**
 * Strands are laid from the bottom up, every other one flipped, so each overlaps the one below.
 * With 9 they run from y 80 to -80, and the tuft and the bow sit under them at 90 and 94.
 */
const plaitOf = (count: number) =>
  solid(`M0 ${count * 10}q26 20 0 46q-26 -26 0 -46Z`, '#D9532B', '', 3) +
  times(count, (i) => bold(strand, { y: (count / 2 - i) * 20 - 10, flip: i % 2 === 0 })) +
  bold(bow, { y: count * 10 + 4 });
export const plait = bold(plaitOf(9), { turn: -8, scale: 1.1 });

/**
 * Takes half the length, so the staff stays centred and turns around its middle. The bands keep 14
 * from either end at any length, from the ear pick to the cudgel.
 */
const staff = (half: number) =>
  solid(box(-11, -half, 22, half * 2, 9), '#FFD34E', stroke(`M-12 ${14 - half}H12M-12 ${half - 14}H12`, 9, '#22B8A8'), 5);
export const cudgel = bold(staff(84), { turn: 10 });
export const earPick = bold(staff(46), { scale: 0.8, turn: 24 }) + fill(star(4, 16, 0.3), '#FFFFFF');

/**
 * Dashes along the same path as the limb beneath. They have to be narrower than the limb, 14
 * against 20 for the candy, or they would cover its edge.
 */
const bands = (d: string, colour: string, width: number) => (
  <path d={d} fill="none" stroke={colour} stroke-width={width} stroke-dasharray="12 15" />
);
const gummy = (d: string) => limb(d, '#FF7FB8', 20) + bands(d, '#7FF0E0', 14);
export const candy = gummy('M-10 -50Q36 -36 0 -8T4 30Q26 46 -6 54');
const packet = solid(
  'M-40 -36H40L44 46H-44Z',
  '#FF6FA5',
  shape('M-14 6L-32 -6V18ZM14 6L32 -6V18Z', '#FFF3DC', 3) + shape(oval(0, 6, 16, 14), '#FFE14E', 3),
);
/**
 * The order makes the packet look full: the candy is drawn first and vanishes behind the front,
 * and the torn edge comes last. The emptyPacket is the front alone, tipped over.
 */
export const sweets =
  gummy('M0 -30V-52Q2 -70 20 -64') + packet + shape('M-44 -28V-46l11 6l11 -6l11 6l11 -6l11 6l11 -6l11 6l11 -6V-28Z', '#FFF3DC', 4);
export const emptyPacket = bold(packet, { turn: 76, scale: 0.8, y: 14 });

export const silk = limb('M-66 50C-110 -10 -60 -84 0 -84S110 -10 66 50Q54 74 76 92M-66 50Q-54 74 -76 92', '#F2303F', 17);
/** On a tripod: he was filming her wish. */
export const phone = (
  <>
    {limb('M0 -20V14M0 14L-30 56M0 14L30 56M0 14V58', '#8D86A6', 6)}
    {solid(box(-34, -122, 68, 110, 12), '#3F3A72') + fill(box(-26, -110, 52, 84, 5), '#8FE8FF')}
    {shape('M-10 -84L16 -68L-10 -52Z', '#F2303F', 4) + dot(0, -19, 3, '#FFFFFF')}
    {stroke('M48 -116q12 14 6 30M-48 -116q-12 14 -6 30', 5, '#F2303F')}
  </>
);
/**
 * The beam is drawn before the phone, so it seems to come out of the screen. It widens from 60 to
 * 168 towards the top, where the dancer appears.
 */
export const lyingPhone =
  fill('M-30 30L-84 -170H84L30 30Z', '#8FE8FF', 0.45) +
  solid('M-34 24H34L50 50H-50Z', '#3F3A72', fill('M-28 29H28L37 43H-37Z', '#8FE8FF'), 2);

export const stone = solid(
  'M-62 22Q-66 -22 -30 -26H34Q66 -22 62 22Q0 32 -62 22Z',
  '#B8C4C9',
  stroke('M-30 -8l16 10l-4 12M26 -12l14 8', 4, '#82909E'),
);
/**
 * Centred and 50 high, the same as stoneStep, so as a step it fills its place exactly: 0 to 50 as
 * the first, 50 to 100 as the second.
 */
export const brick = solid(box(-56, -25, 112, 50, 6), '#E8663C', [-30, 0, 30].map((x) => fill(oval(x, -2, 8, 10), '#8F3020')).join(''));

// ---------------------------------------------------------------- the gecko

const geckoTail = solid(
  'M-13 -34C-18 10 -14 46 22 48C44 46 44 20 26 20C34 32 18 38 10 26C4 10 12 -14 13 -34Z',
  '#FFA52F',
  stroke('M-16 -14H14M-16 8H10M-6 38L10 22', 6, '#1FA7A0'),
  3,
);
const foot = (d: string, x: number, y: number) => limb(d, '#FFA52F', 10) + bold(shape(star(4, 14, 0.6), '#FFA52F', 4), { x, y });
export const shortGecko = (
  <>
    {both(foot('M10 -14L34 -10L40 -28', 41, -32) + foot('M10 22L34 18L40 36', 41, 40))}
    {solid(
      'M0 -72C30 -72 30 -40 16 -28C24 0 20 26 12 40H-12C-20 26 -24 0 -16 -28C-30 -40 -30 -72 0 -72Z',
      '#FFA52F',
      dot(0, -14, 6, '#1FA7A0') + dot(0, 6, 6, '#1FA7A0') + dot(0, 25, 5, '#1FA7A0'),
      4,
    )}
    {both(shape(oval(17, -58, 12), '#FFFFFF', 4) + dot(15, -57, 5))}
  </>
);
export const tail = geckoTail;
/**
 * Tail before front, so that the body covers the joint. The tail's offset of 68 is used again in
 * geckoFlees, and the two must agree or the tail jumps when the animation starts.
 */
export const gecko = fill(oval(10, 10, 30, 84), '#142848', 0.3) + bold(geckoTail, { y: 68 }) + shortGecko;
/**
 * Runs once, and its last values matter most: the tail is back at turn 0 and the front is at (16,
 * -56), which is where the scene has tailDrag and shortGecko ready.
 */
export const geckoFlees = puppet({
  parts: { rest: { art: geckoTail, at: [0, 68] }, front: { art: shortGecko } },
  animations: {
    animation: {
      duration: 0.7,
      times: 1,
      parts: { rest: { turn: [0, 30, -30, 30, -30, 0] }, front: { x: [0, 16], y: [0, -56], turn: [0, 50, 10, 50, 30] } },
    },
  },
});

// ---------------------------------------------------------------- the snake

const scales = (d: string) => limb(d, '#FFE14E', 24) + bands(d, '#2E9E5B', 18);
/**
 * The eye is mirrored, so it is drawn for one side only. The awake snake gets glaring, and the
 * limp one and its length in the rope get dazed.
 */
const snakeHead = (eye: string) => solid(oval(0, 0, 32, 24), '#FFE14E', '', 5) + both(bold(eye, { x: 14, y: -14 }));
const glaring = shape(oval(0, 0, 12), '#FFFFFF', 4) + dot(-1, 2, 5) + stroke('M-12 -4L12 -16', 5);
const dazed = shape(oval(0, 0, 13), '#FFFFFF', 4) + stroke('M0 0a2 2 0 0 1 4 0a5 5 0 0 1 -10 0a7 7 0 0 1 11 -6', 2.5);
const fork = stroke('M0 0H26l10 -8m-10 8l10 8', 5, '#F2303F');
const reared =
  scales('M-40 -6Q50 0 20 -50T0 -120') +
  bold(snakeHead(glaring) + shape('M-14 8L-9 26L-3 9ZM14 8L9 26L3 9Z', '#FFFFFF', 3), { x: 10, y: -140 });
export const limpSnake =
  scales('M-56 -16Q-30 -70 -6 -36T40 -60') + bold(snakeHead(dazed) + bold(fork, { turn: 80, y: 12 }), { x: 44, y: -78, turn: 20 });
/**
 * The level addresses these parts by name, as in snakeSpine.she1. The tongue hangs on she1 and
 * moves with her. In animation2 the brick drops by 100 onto her head, and at 0.2 the reared snake
 * gives way to the limp one and the stars. The brick then flies off with a full turn and ends near
 * (622, 874) in the scene, close to the (600, 886) where brickDrag reappears.
 */
export const snake = puppet({
  parts: {
    she1: { art: { up: reared } },
    st: { on: 'she1', art: { out: fork }, at: [36, -132] },
    she: { art: { limp: limpSnake }, shows: '' },
    yun: { art: { stars: effect('stars', { scale: 0.55 }) }, shows: '', at: [44, -124] },
    thrown: { art: { brick }, shows: '', at: [10, -190] },
  },
  animations: {
    animation: { duration: 1.6, parts: { she1: { turn: [-6, 10, -6] }, st: { wide: [0.2, 1, 0.4, 1, 0.2] } } },
    animation2: {
      duration: 1,
      times: 1,
      parts: {
        thrown: { x: [0, 0, 170, 340, 500], y: [-30, 70, -140, -190, -150], turn: [0, 0, 120, 240, 360] },
        yun: { turn: [0, 14, -14, 14, 0] },
      },
      show: { she1: { 0: 'up', 0.2: '' }, st: { 0: '' }, she: { 0.2: 'limp' }, yun: { 0.2: 'stars' }, thrown: { 0: 'brick', 0.96: '' } },
    },
  },
});
/**
 * The foot is 26 wide and stays at y 0, and only the tip leans, so blades of any height stand on
 * the same ground.
 */
const blade = (x: number, tall: number, lean: number, colour: string) =>
  solid(`M${x - 13} 0Q${x - 10} ${-tall * 0.6} ${x + lean} ${-tall}Q${x + 12} ${-tall * 0.5} ${x + 13} 0Z`, colour, '', 3);
/**
 * Five blades fan out around the tallest: heights 108, 124, 140, 124 and 108, leaning from -36 to
 * 36. The body lies behind them, and the eyes are drawn last, so they stare out of the green.
 */
export const lurking = (
  <>
    {scales('M30 -12Q76 -4 78 -44')}
    {times(5, (i) => blade(-44 + i * 22, 140 - Math.abs(i - 2) * 16, (i - 2) * 18, i % 2 ? '#3EA85A' : '#6CC84E'))}
    {both(bold(glaring, { x: 15, y: -72 }))}
  </>
);
/**
 * Only 44 or 60 high, and never hidden, so they stay in front of the snake's foot whether she
 * lurks, rears or lies stunned.
 */
export const weeds = times(6, (i) => blade(-52 + i * 20, 44 + (i % 2) * 16, (i - 2.5) * 9, '#4FC24F'));

// ---------------------------------------------------------------- the rope

const knot = bold(shape('M0 0L-20 -12V8ZM0 0L20 -12V8Z', '#FFF3DC', 4) + shape(oval(0, 0, 9, 8), '#FFF3DC', 4), { y: -31 });
/**
 * The keys are the node names that actionConfig gives to addRope, so both sides must change
 * together. The order in this list doesn't decide the order on the rope. Each length carries its
 * knot at -31, half of ropeStep, which puts it on the seam to the length above.
 */
export const ropePieces = Object.entries({
  '#1': staff(36),
  '#4': scales('M0 -30Q-30 -10 0 4T0 32') + bold(snakeHead(dazed), { x: 26, y: 4, scale: 0.8, turn: 20 }),
  '#5': switchOf(2),
  '#6': bold(geckoTail, { scale: 0.9, y: -4 }),
  '#7': gummy('M0 -30Q34 -14 0 0T0 32'),
  '#8': bold(plaitOf(3), { scale: 0.8, y: -10 }),
  '#9': limb('M0 -30V32M0 0C-50 -34 -50 30 0 0C50 -34 50 30 0 0', '#F2303F', 13),
}).map(([name, art]) => ({ name, art: art + knot }));
