/** What lies, hangs and stands about in the street. All of it can be tied. */
import { both, box, colours, fill, ink, inked, limb, put, shade, shadow, solid, stroke, thing } from 'art';
import { oval } from 'art/places/brush';

// ---------------------------------------------------------------- on the wall

export const curtain = (
  <>
    {solid(
      'M-80 -96H80L84 88Q64 98 46 88Q24 98 2 88Q-20 98 -42 88Q-64 98 -84 88Z',
      '#F2545B',
      <>
        {stroke('M-50 -96Q-42 0 -52 90M-14 -96Q-8 0 -12 90M22 -96Q18 0 24 90M54 -96Q46 0 58 90', 5, '#B93650')}
        {fill('M-100 54H100V70H-100Z', '#FFD34E')}
      </>,
      10,
    )}
    {limb('M-98 -98H98', '#C98A58', 17)}
  </>
);

export const heart = (x: number, y: number) =>
  put(fill('M0 12C-14 2 -14 -10 -5 -11C-2 -11 0 -8 0 -6C0 -8 2 -11 5 -11C14 -10 14 2 0 12Z', '#FF7FA8'), { x, y, scale: 1.2 });
const hearts = [
  [-58, 40],
  [0, 30],
  [58, 42],
  [-32, 84],
  [30, 82],
  [-62, 124],
  [0, 128],
  [60, 122],
].map(([x, y]) => heart(x, y));
const peg = (x: number) => solid(box(x - 6, -16, 12, 30, 3), colours.yellow, '', 3);
export const sheet = (
  <>
    {solid(
      'M-92 0H92C96 50 86 100 94 152Q70 166 46 154Q22 142 0 156Q-24 168 -48 154Q-72 144 -94 154C-88 100 -96 50 -92 0Z',
      '#EAF4FF',
      hearts.join(''),
      10,
    )}
    {peg(-70)}
    {peg(70)}
  </>
);

const hose = 'M0 0C14 56 -70 30 -66 82C-62 122 -6 84 14 124';
export const waterPipe = (
  <>
    {limb(hose, '#DDE8F4', 24)}
    <path d={hose} fill="none" stroke={shade('#DDE8F4', 0.35)} stroke-width="16" stroke-dasharray="4 9" />
  </>
);

export const blossom = (x: number, y: number, size: number) => (
  <g transform={`translate(${x} ${y}) scale(${size})`}>
    {[0, 72, 144, 216, 288].map((turn) => (
      <ellipse cy="-9" rx="7" ry="9" {...inked('#FFD93E', 3.5)} transform={`rotate(${turn})`} />
    ))}
    <circle r="5" fill="#F29A2E" />
  </g>
);
/** Each strand: where it hangs, how long it is, and its blossoms. */
const strands: [x: number, long: number, blossoms: [number, number][]][] = [
  [
    -58,
    118,
    [
      [-62, 34],
      [-52, 78],
      [-62, 118],
    ],
  ],
  [
    -22,
    160,
    [
      [-28, 30],
      [-14, 70],
      [-24, 112],
      [-16, 158],
    ],
  ],
  [
    18,
    132,
    [
      [14, 36],
      [28, 84],
      [14, 130],
    ],
  ],
  [
    54,
    170,
    [
      [50, 28],
      [60, 72],
      [52, 122],
      [62, 168],
    ],
  ],
];
export const jasmine = (
  <>
    {strands.map(([x, long], i) => {
      const stem = `M${x} 0C${x - 16} ${long * 0.3} ${x + 18} ${long * 0.6} ${x + (i % 2 ? 8 : -6)} ${long}`;
      return stroke(stem, 13) + stroke(stem, 6, '#5FAE55');
    })}
    {strands.flatMap(([, , blossoms]) => blossoms.map(([x, y], i) => blossom(x, y, i % 3 ? 1 : 1.2)))}
  </>
);

const coil = (y: number) => `M-44 ${y - 26}C-58 ${y + 44} 54 ${y + 50} 44 ${y - 22}C36 ${y - 62} -36 ${y - 64} -44 ${y - 26}Z`;
export const wire = (
  <>
    {[coil(0), coil(9), coil(18), 'M30 34C60 54 30 70 44 88'].map((d) => stroke(d, 15) + stroke(d, 7, '#FF9F3F'))}
    <g transform="translate(46 92) rotate(-8)">
      {limb('M-7 26V38M7 26V38', '#DDE3F0', 11)}
      {solid('M-17 0H17V22Q0 34 -17 22Z', '#4D4A78', '', 4)}
    </g>
  </>
);

const flange = solid(box(-66, -42, 40, 78, 8), '#F4EDF8', '', 4);
const spout = (
  <>
    {limb('M-28 -4H22Q40 -4 40 20', '#C3CADB', 28)}
    {limb('M0 -10V-30', '#C3CADB', 16)}
    {limb('M-22 -34H22', colours.red, 17)}
    {solid(box(-46, -24, 20, 42, 6), '#A5AEC8', '', 4)}
  </>
);
export const tap = flange + spout;
/** Screwed on by somebody in a hurry. It hangs from 0, 0. */
export const looseTap = put(spout, { x: 36, y: 4 });
export const leak =
  solid(
    'M-8 4C-14 -40 4 -62 34 -64C52 -64 56 -48 44 -42C24 -42 16 -24 14 4Z',
    '#7CCBF7',
    stroke('M2 -6C0 -34 12 -50 32 -54', 5, '#FFFFFF'),
    5,
  ) +
  solid(oval(66, -34, 8, 11), '#7CCBF7', '', 4) +
  solid(oval(-26, -46, 7, 10), '#7CCBF7', '', 4);
export const tapFlange = flange;
/** Where the tap was. */
export const jet = (
  <>
    {flange}
    {solid('M-30 -14C50 -36 84 0 76 80Q58 92 42 80C46 36 28 12 -30 12Z', '#7CCBF7', stroke('M-10 -2C40 -8 62 22 60 64', 6, '#FFFFFF'))}
  </>
);

// ---------------------------------------------------------------- on her

export const coat = (
  <>
    {both(limb('M40 -44L78 34', '#4FB28A', 32))}
    {solid('M-46 -62Q0 -44 46 -62L54 62Q28 72 6 66L0 -30L-6 66Q-28 72 -54 62Z', '#4FB28A')}
    {both(stroke('M8 -44L30 -26L14 -8', 5, '#2E7C60'))}
    {[0, 24, 46].map((y) => (
      <circle cx="18" cy={y} r="6" fill="#FFD34E" />
    ))}
  </>
);
export const stockings = both(limb('M20 -58C16 -10 24 10 26 40L52 50', '#7A4A9A', 36) + limb('M10 -60H31', '#B98AD6', 20));

// ---------------------------------------------------------------- on the pavement

export const bag = (
  <>
    {shadow(70, 0, 8)}
    {thing('baguette', { size: 96, x: 6, y: -78, turn: -24 })}
    {both(limb('M16 -66C10 -108 44 -112 42 -62', '#FFFFFF', 17))}
    {solid(
      'M-50 -70Q0 -54 50 -70C58 -40 74 -20 64 4Q0 18 -64 4C-74 -20 -58 -40 -50 -70Z',
      '#FFFFFF',
      fill('M-80 -58H80V-46H-80ZM-80 -8H80V4H-80Z', '#F2545B'),
    )}
    {both(<circle cx="16" cy="-34" r="5" fill={ink} />)}
    {stroke('M-20 -24Q0 -10 20 -24', 5)}
  </>
);

const lead = 'M0 0C-34 30 -70 14 -60 44C-50 70 -6 54 -16 80C-24 98 -56 96 -74 84';
const loop = 'M-74 84C-94 66 -118 84 -104 100C-92 112 -74 104 -74 84Z';
/** Its dog would rather not lend it. */
export const leash = [lead, loop].map((d) => stroke(d, 18) + stroke(d, 8, '#E0405A')).join('');

export const umbrella = shadow(70, 0, 70) + thing('umbrella', { size: 150 });
export const stone = thing('rock', { size: 100 });

const joints = [
  [-52, 0],
  [-36, -22],
  [-10, -28],
  [16, -26],
  [40, -14],
  [50, 8],
  [30, 22],
  [4, 24],
  [-22, 26],
  [-46, 22],
];
export const chain = (
  <>
    {joints.map(([x, y], i) => {
      const [nextX, nextY] = joints[(i + 1) % joints.length];
      return limb(`M${x} ${y}L${nextX} ${nextY}`, i % 2 ? '#A5AEC8' : '#DDE3F0', 19);
    })}
    {joints.map(([x, y]) => (
      <circle cx={x} cy={y} r="4" fill={ink} />
    ))}
  </>
);

// ---------------------------------------------------------------- on the roof

export const lightningRod = (
  <>
    {limb('M0 0V-170', '#DDE3F0', 15)}
    {solid('M-9 -166L0 -216L9 -166Z', '#FFE27A', '', 2)}
    {[-60, -110].map((y) => (
      <circle cy={y} r="13" {...inked('#F2B93B')} />
    ))}
    {limb('M-38 0H38', '#8E97BC', 19)}
  </>
);
