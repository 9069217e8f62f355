/** What the host is made of: arms, gloves, eyes, mouths and hair. */
import { colours, dot, fill, inked, limb, shade, shape, stroke } from '../base';

export const skin = '#F5493D';
const leaf = '#55C463';

// ---------------------------------------------------------------- Arms and hands

export const arm = (d: string) => limb(d, '#49B45E', 18);
const cuff = <rect x={-19} y={10} width={38} height={13} rx={6} {...inked(colours.yellow, 5)} />;
const hands = {
  mitten: 'M-15 14C-26 -6 -20 -30 0 -30C14 -30 18 -18 17 -10C26 -20 37 -12 31 -2C26 7 20 12 15 14Z',
  thumb: 'M-15 14C-26 4 -26 -22 -10 -24L-12 -46C-12 -60 8 -60 9 -46L10 -26C26 -28 30 -16 26 -10C32 -4 28 6 22 8Q18 14 15 14Z',
};
/** A white glove; it points up, `turn` leans it, side -1 mirrors it. */
export const glove = (x: number, y: number, turn: number, side = 1, kind: keyof typeof hands = 'mitten') => (
  <g transform={`translate(${x} ${y}) rotate(${turn}) scale(${side} 1)`}>
    {shape(hands[kind], '#fff')}
    {kind === 'thumb' && stroke('M12 -10H24M12 2H22', 4)}
    {cuff}
  </g>
);
/** One arm on the hip: first the arm, behind the body, and later the hand. */
export const onHip = arm('M-92 16Q-134 20 -116 54Q-108 66 -88 56');
export const hipHand = glove(-84, 54, 100, -1);

// ---------------------------------------------------------------- Face

interface Look {
  gaze?: [number, number];
  size?: number;
  /** How far the eye is closed: 0 wide awake, 0.9 half asleep, 1 asleep. */
  lid?: number;
  pupil?: number;
  sparkle?: boolean;
}

/** An eye around x, -8. */
export function eye(x: number, { gaze: [dx, dy] = [0, 0], size = 1, lid = 0, pupil = 16, sparkle = false }: Look = {}) {
  const [rx, ry] = [28 * size, 32 * size];
  const cut = 1 - lid;
  const half = rx * Math.sqrt(1 - cut * cut);
  return (
    <g transform={`translate(${x} -8)`}>
      <ellipse rx={rx} ry={ry} {...inked('#fff')} />
      {dot(dx, dy, pupil)}
      {dot(dx - pupil * 0.35, dy - pupil * 0.4, pupil * 0.38, '#fff')}
      {sparkle && dot(dx + pupil * 0.4, dy + pupil * 0.4, pupil * 0.22, '#fff')}
      {lid === 1 && (
        <>
          <ellipse rx={rx} ry={ry} {...inked(shade(skin, 0.16))} />
          {stroke(`M${-rx * 0.92} 8Q0 ${ry * 0.9} ${rx * 0.92} 8`, 7)}
        </>
      )}
      {lid > 0 && lid < 1 && shape(`M${-half} ${-cut * ry}A${rx} ${ry} 0 0 1 ${half} ${-cut * ry}Z`, shade(skin, 0.16))}
    </g>
  );
}

/** An open mouth with its tongue and upper teeth; all three are closed paths. */
export const mouth = (lips: string, tongue = '', teeth = '') => shape(lips, '#7D1838') + fill(tongue, '#FF8A8F') + fill(teeth, '#fff');
export const grin = mouth(
  'M-42 32Q0 44 42 32Q40 76 0 76Q-40 76 -42 32Z',
  'M-24 66Q0 48 24 66Q12 73 0 73Q-12 73 -24 66Z',
  'M-37 37Q0 48 37 37L35 46Q0 56 -35 46Z',
);

// ---------------------------------------------------------------- Hair

/** Where the tips of the leaves are, clockwise, seen from the crown; the last one is the lock on the forehead. */
export const hairdos = {
  wild: [
    [-94, 30],
    [-84, -30],
    [-34, -72],
    [50, -80],
    [106, -22],
    [92, 30],
    [8, 36],
  ],
  droop: [
    [-104, 50],
    [-88, -4],
    [-30, -38],
    [52, -40],
    [110, 10],
    [98, 52],
    [8, 36],
  ],
  stand: [
    [-88, 22],
    [-74, -66],
    [-36, -122],
    [30, -126],
    [76, -70],
    [88, 22],
    [0, 36],
  ],
};

/** Broad leaves, swept to one side like hair, around a crooked stalk. */
export function hair(style: keyof typeof hairdos) {
  const tips = hairdos[style];
  const point = ([x, y]: number[]) => `${x.toFixed(0)} ${y.toFixed(0)}`;
  /** Between two tips the outline comes back to the crown, which is flat below. */
  const valleys = tips.map(([x, y], i) => {
    const [px, py] = tips[(i + tips.length - 1) % tips.length];
    const [far, near] = [Math.hypot(x, y), Math.hypot(px, py)];
    const angle = Math.atan2(y / far + py / near, x / far + px / near);
    return [Math.cos(angle) * 54, Math.sin(angle) * (Math.sin(angle) < 0 ? 44 : 14)];
  });
  const side = ([ax, ay]: number[], [bx, by]: number[], bulge: number) =>
    `Q${point([(ax + bx) / 2 + (by - ay) * bulge, (ay + by) / 2 - (bx - ax) * bulge])} ${point([bx, by])}`;
  // They are swept to the right; only the lowest at the left mirrors the lowest at the right.
  const bulge = ([x, y]: number[]) => (x < 0 && y > 0 ? [-0.02, 0.34] : [0.36, -0.06]);
  const outline = tips
    .map((tip, i) => side(valleys[i], tip, bulge(tip)[0]) + side(tip, valleys[(i + 1) % tips.length], bulge(tip)[1]))
    .join('');
  const partings = valleys
    .slice(1, -1)
    .map(([x, y]) => `M${point([x, y])}L${point([x * 0.62, y * 0.62])}`)
    .join('');
  return (
    <g transform="translate(0 -85)">
      {style !== 'stand' && (
        <>
          {stroke('M0 -30C-2 -56 2 -74 -12 -88', 27)}
          {stroke('M0 -30C-2 -56 2 -74 -12 -88', 14, '#7FA03C')}
        </>
      )}
      {shape(`M${point(valleys[0])}${outline}Z`, leaf)}
      {stroke(partings, 6)}
      {stroke('M-30 -6Q-20 -24 2 -28', 7, '#A6EC8C')}
    </g>
  );
}
