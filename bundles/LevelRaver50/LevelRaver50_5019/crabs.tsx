/** One crab in many disguises, each around 0, 0 and some 60 units wide; beside each, the real thing that it passes for. */
import { around, both, box, colours, dot, fill, ink, inside, mix, puff, put, shape, star, stroke } from 'art';
import { discs, oval } from 'art/places/brush';

const lineOf = (colour: string) => mix(colour, ink, 0.62);
/** Outlined in its own colour, as all that is only scenery. */
export const soft = (d: string, colour: string, width = 2.6) => fill(d, colour) + stroke(d, width, lineOf(colour));
const bar = (d: string, colour: string, width: number, line = lineOf(colour)) => stroke(d, width + 4.4, line) + stroke(d, width, colour);
const pincer = 'M0 7Q-11 3-8-9Q-6-14-3-14L0-4L4-14Q9-12 9-5Q9 4 0 7Z';

interface Disguise {
  /** Its outline, if not a crab's. */
  shell?: string;
  pattern?: string;
  /** Where its eyes stand. */
  top?: number;
  /** The right claw: x, y and how it is turned. */
  claw?: readonly [x: number, y: number, turn: number];
  limbs?: string;
  under?: string;
  over?: string;
}

export function crab(
  colour: string,
  {
    shell = oval(0, 4, 19, 13),
    pattern = '',
    top = -13,
    claw: [x, y, turn] = [23, -10, 20],
    limbs = colour,
    under = '',
    over = '',
  }: Disguise = {},
) {
  const line = lineOf(limbs);
  const eye = dot(6.5, top, 6, line) + dot(6.5, top, 4.3, '#FFFFFF');
  return (
    under +
    both(stroke(`M6 4V${top}`, 3, line)) +
    both(
      bar('M14 7q10-1 13 7M12 11q8 2 9 9M7 14q5 3 5 8', limbs, 1.6) +
        bar(`M12 2Q${x} 4 ${x} ${y}`, limbs, 2.6) +
        put(soft(pincer, limbs), { x, y, turn, scale: 0.9 }),
    ) +
    fill(shell, colour) +
    inside(shell, pattern) +
    stroke(shell, 2.6, lineOf(colour)) +
    over +
    both(eye) +
    dot(-5, top + 0.5, 2.3) +
    dot(8, top + 0.5, 2.3)
  );
}

const red = '#F5382F';
/** Found: red with shame, claws up, inked like the people. */
export const caught = (
  <g>
    {both(
      stroke('M14 7q10-1 13 7M12 11q8 2 9 9M7 14q5 3 5 8M12 2Q24 2 23-12', 13, '#FFFFFF') +
        dot(23, -18, 13, '#FFFFFF') +
        dot(7, -13, 10, '#FFFFFF'),
    )}
    {both(
      bar('M14 7q10-1 13 7M12 11q8 2 9 9M7 14q5 3 5 8M12 2Q24 2 23-12', red, 2.4, ink) +
        put(shape(pincer, red, 3), { x: 23, y: -16, turn: 8 }),
    )}
    {shape(oval(0, 4, 19, 14), red, 3.4)}
    {stroke('M-13 0q2-4 7-5', 2.5, '#FFB0A0')}
    {both(shape(discs([[7, -13, 6]]), '#FFFFFF', 2.6) + dot(6, -12, 2.4))}
    {shape('M-6 5H6Q6 13 0 13T-6 5Z', '#7A1F33', 2)}
  </g>
);

/** A thing, and the crab that wears its shape. */
const pair = (colour: string, shell: string, own: Disguise = {}) => ({
  real: (own.under ?? '') + fill(shell, colour) + inside(shell, own.pattern ?? '') + stroke(shell, 2.6, lineOf(colour)) + (own.over ?? ''),
  crab: crab(colour, { shell, ...own }),
});
const tucked = [21, -4, 10] as const;
const leaf = put(soft('M0 0Q10-12 20-4Q12 6 0 0Z', '#5CC46B', 2), { x: -2, y: -15, turn: -40 });
const pennant = (colour: string) => pair(colour, 'M-19-14H19L0 25Z', { claw: [21, -12, 0], top: -8, pattern: dot(0, 6, 4, '#FFFFFF') });
const balloon = (colour: string) =>
  pair(colour, 'M0 22C-30 8-24-24 0-24S30 8 0 22l4 5h-8Z', {
    top: -8,
    claw: [24, -4, 30],
    pattern: stroke('M-14-12q2-6 8-8', 3, '#FFFFFF'),
  });
const pebble = (colour: string) =>
  pair(colour, 'M-22 6Q-24-10-6-12Q20-16 22 2Q24 18 2 18Q-20 20-22 6Z', {
    claw: tucked,
    top: -10,
    pattern: stroke('M-14 0q2-5 8-6', 2.5, '#FFFFFF'),
  });
const pot = soft('M-15 12H15L11 32H-11Z', '#E08A55');
const wool = (colour: string) =>
  pair(colour, discs([[0, 2, 18]]), { pattern: stroke('M-18-4Q0-2 12 16M-14-12Q8-8 18 8M-18 6Q-6 8 0 20', 2, lineOf(colour)) });
const linen = (colour: string, shell: string) =>
  pair(colour, shell, { claw: [19, -17, 0], top: -6, pattern: stroke('M-24 6H24M-24 14H24', 3, '#FFFFFF') });

export const things = {
  cloud: pair('#FFFFFF', puff(0, 5, 21, 11, 8), { claw: [25, -4, 30] }),
  sun: pair('#FFD83D', discs([[0, 0, 21]]), { top: -7, claw: [27, -14, 30], under: around(12, stroke('M0-27v-9', 4, '#FFD83D')) }),
  gull: pair('#F2F4FA', oval(0, 4, 13, 9), {
    under: both(soft('M8 0Q20-20 36-12Q24-8 14 8Z', '#DDE3F2')),
    over: soft('M-4 4h8l-4 8Z', colours.orange, 1.6) + both(dot(5, 0, 1.6)),
    claw: [18, 8, 120],
    top: -9,
  }),
  kite: pair('#B98CF5', 'M0-26L21-4L0 28L-21-4Z', { top: -8, pattern: fill('M0-26V-4H21ZM0 28V-4H-21Z', colours.yellow) }),
  pinkBalloon: balloon('#FF9FC4'),
  mintBalloon: balloon('#6FD9C0'),
  tile: pair('#E8935A', 'M-22-10H22V4Q22 20 0 20T-22 4Z', { claw: tucked, top: -8, pattern: stroke('M-14 2q0 9 8 11', 2.5, '#FFD0A8') }),
  vane: pair('#56628C', oval(0, 4, 17, 11), { under: stroke('M0 10V44M-14 32H14', 3.5, '#3A3F66') }),
  clock: pair('#FFF6E0', discs([[0, 0, 25]]), {
    top: -8,
    claw: [27, -16, 30],
    limbs: '#E2C48A',
    pattern: around(12, stroke('M0-22v4', 2)) + stroke('M0 6l11 5M0 6l-6 10', 3),
  }),
  cactus: pair('#5FB872', 'M-14 14V-4a14 14 0 0 1 28 0V14Z', {
    top: -10,
    claw: [22, -12, 0],
    pattern: stroke('M-6-16V14M6-16V14', 1.6, '#3A8A55'),
    over: pot,
  }),
  blossom: pair('#E86AC0', puff(0, 2, 16, 15, 6), { top: -11, claw: tucked, over: dot(0, 4, 4, '#FFF0A0') }),
  lemon: pair('#FFE14A', 'M-23 3Q-14-13 0-13T23 3Q14 19 0 19T-23 3Z', { under: leaf, top: -10, claw: [21, -9, 20] }),
  wave: pair('#4FB4E8', 'M-24 16Q-20-12 6-12Q22-10 20 2Q10-2 10 6Q12 14 24 16Z', {
    top: -12,
    pattern: stroke('M-14 2Q-4-14 18-6', 6, '#FFFFFF'),
  }),
  buoy: pair('#FFB43D', 'M-18 16Q-18-14 0-14T18 16Z', {
    pattern: fill('M-20 2H20V9H-20Z', '#FFFFFF'),
    under: stroke('M-26 20q8 5 16 0t20 0t16 0', 2.5, '#FFFFFF'),
  }),
  sailor: pair('#FFFFFF', oval(0, 4, 19, 13), {
    limbs: '#F5C9A0',
    pattern: stroke('M-20 0H20M-20 8H20M-20 15H20', 3.4, '#2F62C8'),
    under: soft(box(-12, -28, 24, 10, 4), '#FFFFFF'),
  }),
  emblem: pair('#7FA8F0', oval(0, 4, 17, 12)),
  lamp: pair('#FFF0A0', oval(0, 2, 14, 15), { claw: [21, -6, 10] }),
  yellowFlag: pennant('#FFD34E'),
  blueFlag: pennant('#6FB0F5'),
  greenFlag: pennant('#7FD48A'),
  stone: pair('#C9BFD0', box(-25, -13, 50, 32, 9), { claw: [25, -13, 10], top: -9 }),
  pebble: pebble('#DCC3A4'),
  greyPebble: pebble('#B9B2C4'),
  orange: pair('#FFA53D', discs([[0, 2, 18]]), {
    under: leaf,
    claw: tucked,
    top: -9,
    pattern: dot(7, 9, 1.2, '#C9701E') + dot(11, 4, 1.2, '#C9701E'),
  }),
  melon: pair('#8FD46F', oval(0, 2, 23, 18), {
    top: -10,
    claw: [25, -8, 20],
    pattern: stroke('M0-18V22M-9-18q-12 20 0 40M9-18q12 20 0 40', 4, '#3E9A55'),
  }),
  plum: pair('#9A6AD8', discs([[0, 2, 17]]), { claw: tucked, top: -9, pattern: stroke('M2-14q8 16 0 32', 2, '#6A3FA8') }),
  teapot: pair('#EAF4FF', oval(0, 2, 19, 16), {
    top: -8,
    claw: [26, -8, 50],
    under: soft(discs([[0, -18, 5]]), '#4C9BE8'),
    pattern: stroke('M-20 8H20', 5, '#4C9BE8'),
  }),
  burger: pair('#F0B866', 'M-20 0Q-20-16 0-16T20 0V14Q20 20 12 20H-12Q-20 20-20 14Z', {
    top: -11,
    pattern: stroke('M-22 9H22', 7, '#7A4A34') + stroke('M-22 3q5-5 11 0t11 0t11 0t11 0', 4, '#5CC46B'),
  }),
  polka: pair('#FFFFFF', discs([[0, 3, 15]]), { claw: [20, -6, 20], top: -8 }),
  scallop: pair('#FFC9C0', 'M-8 18L-22 0Q-16-16 0-16T22 0L8 18Z', {
    top: -13,
    pattern: stroke('M0 18V-16M-3 18L-13-12M3 18L13-12', 1.8, '#D98A8A'),
  }),
  starfish: pair('#FFB070', star(5, 24, 0.56), { top: -6, claw: [22, -16, 20] }),
  sand: pair('#EFCB84', 'M-18 18L-15-16h7v6h5v-6h6v6h5v-6h7L18 18Z', { top: -4, over: fill('M-5 18V11a5 5 0 0 1 10 0V18Z', '#B98A4A') }),
  pumpkin: pair('#FF9A3F', oval(0, 3, 22, 16), {
    top: -11,
    claw: [25, -9, 20],
    under: stroke('M0-10q0-10 6-13', 4, '#3E8F50'),
    pattern: stroke('M0-14V20M-9-14q-11 17 0 34M9-14q11 17 0 34', 2, '#C9661E'),
  }),
  lifebelt: pair('#FFFFFF', discs([[0, 2, 22]]), {
    top: -12,
    claw: [27, -10, 30],
    pattern: stroke('M-24 2H24M0-22V26', 10, '#4C9BE8'),
    over: soft(discs([[0, 3, 8]]), '#EBD3B4'),
  }),
  bucket: pair('#6FD9C0', 'M-19-10H19L14 22H-14Z', {
    top: -14,
    claw: [24, -12, 20],
    under: stroke('M-18-10Q0-44 18-10', 2.5, '#55506A'),
    pattern: stroke('M-20-3H20', 3, '#FFFFFF'),
  }),
  coconut: pair('#A8744E', discs([[0, 3, 18]]), {
    top: -10,
    pattern: dot(-5, 6, 2.4, '#5E3A2E') + dot(5, 6, 2.4, '#5E3A2E') + dot(0, 13, 2.4, '#5E3A2E'),
  }),
  blueWool: wool('#8FB4F5'),
  ball: pair('#FFFFFF', discs([[0, 0, 20]]), {
    top: -9,
    claw: [25, -8, 20],
    limbs: '#8FD0F0',
    pattern: fill('M0-20Q-22 0 0 20Q-34 20-24-20Z', '#4C9BE8') + fill('M0-20Q22 0 0 20Q34 20 24-20Z', colours.yellow),
  }),
  iceCream: pair('#FFB8D0', puff(0, 4, 16, 12, 7), {
    claw: [21, -8, 10],
    under: soft('M-13 12H13L0 46Z', '#EDB866') + soft('M-9 32H9L3 46l9 5H-12l9-5Z', '#DDF3FF', 2),
  }),
  shorts: linen('#6FD9C0', 'M-17-12H17L22 20H5L0 6L-5 20H-22Z'),
  vest: linen('#B98CF5', 'M-15-14h7q8 9 16 0h7q0 12 4 14V22H-19V0q4-2 4-14Z'),
  /** These have no disguise, only luggage. */
  runaway: pair('#F5B088', oval(0, 4, 19, 13), {
    pattern: stroke('M-20 6H20M-20 13H20', 3.4, '#55506A'),
    under: stroke('M24-6L-6-30', 2.6, '#7A4A34') + soft(discs([[-12, -26, 7]]), '#8FD0F0'),
  }),
  bowTie: pair('#4C6FD0', oval(0, 3, 10, 9), { claw: [17, 2, 90], top: -8 }),
  shoe: pair('#8A6A58', 'M-22 16Q-22-10 0-10T22 16Z', { claw: tucked, top: -9 }),
};
export type Kind = keyof typeof things;
