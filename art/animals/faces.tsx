/** Faces that every animal can make. A new one is a line in `looks`. */
import { dot, fill, ink, inked, mix, shape, stroke } from '../base';

export interface Look {
  /** Height of the upper lid at the outer and the inner corner: -1 is the top of the eye, 1 the bottom. */
  lid?: [number, number];
  /** Gaze to the side and down, and size of the pupil. */
  pupil?: [number, number, number];
  /** The eyes look away from each other. */
  cross?: boolean;
  /** Instead of an open eye. */
  shut?: 'up' | 'down' | 'cross' | 'spiral';
  /** Height of the brow above the eye at its outer and its inner end, and how much higher one of the two is. */
  brow?: [number, number];
  raised?: number;
  mouth: Mouth;
  /** Streams from both eyes. */
  tears?: boolean;
  /** Mixed into the colour of the head. */
  tint?: string;
}

export const looks = {
  happy: { pupil: [0.15, 0.05, 1], mouth: 'smile' },
  laugh: { shut: 'up', mouth: 'laugh' },
  angry: { lid: [-0.85, 0.12], pupil: [0, 0.25, 0.8], brow: [12, -4], mouth: 'teeth', tint: '#F2545B' },
  scared: { pupil: [0, 0, 0.45], brow: [2, 12], mouth: 'wobble' },
  sad: { lid: [-0.1, -0.9], pupil: [0, 0.3, 1], brow: [2, 11], mouth: 'frown' },
  crying: { shut: 'up', brow: [0, 12], mouth: 'wail', tears: true },
  sleepy: { shut: 'down', mouth: 'yawn' },
  sick: { lid: [0.15, -0.25], pupil: [0.1, 0.35, 0.7], brow: [0, 8], mouth: 'tongue', tint: '#9CCB4E' },
  silly: { pupil: [0.3, 0.2, 0.75], cross: true, mouth: 'lick' },
  smug: { lid: [-0.15, -0.05], pupil: [0.35, 0.2, 0.9], brow: [4, 1], raised: 9, mouth: 'smirk' },
  dizzy: { shut: 'spiral', mouth: 'wobble' },
  dead: { shut: 'cross', mouth: 'tongue' },
} satisfies Record<string, Look>;
export type AnimalFace = keyof typeof looks;
export const animalFaces = Object.keys(looks) as AnimalFace[];

export const throat = '#7A1F3A';
export const tongue = '#FF7F93';
const open = (d: string, colour = throat) => shape(d, colour, 5);

/** Mouths hang from 0, 0 and are about 40 wide. */
export const mouths = {
  smile: open('M-18 0Q0 7 18 0Q16 23 0 23Q-16 23 -18 0Z') + fill('M-9 17Q0 7 9 17Q5 21 0 21Q-5 21 -9 17Z', tongue),
  laugh: (
    <>
      {open('M-24 -3Q0 5 24 -3Q24 30 0 30Q-24 30 -24 -3Z')}
      {fill('M-19 1Q0 7 19 1L18 8Q0 13 -18 8Z', '#FFF')}
      {fill('M-13 23Q0 10 13 23Q7 28 0 28Q-7 28 -13 23Z', tongue)}
    </>
  ),
  teeth: open('M-20 5Q0 -3 20 5Q24 20 17 20Q0 15 -17 20Q-24 20 -20 5Z', '#FFF') + stroke('M-10 2V17M0 1V16M10 2V17M-20 11Q0 6 20 11', 3),
  wobble: open('M-20 13Q-15 -1 -8 4Q0 9 8 4Q15 -1 20 13Q18 22 10 17Q0 11 -10 17Q-18 22 -20 13Z'),
  frown: stroke('M-14 13Q0 -3 14 13'),
  wail: open('M-18 20Q-24 0 0 -1Q24 0 18 20Q0 12 -18 20Z') + fill('M-11 13Q0 4 11 13Q0 9 -11 13Z', tongue),
  yawn: <ellipse cy="10" rx="8" ry="9" {...inked(throat, 5)} />,
  tongue: open('M1 7Q3 27 11 27Q20 26 16 5Z', tongue) + stroke('M-19 9Q-12 0 -6 6Q1 12 7 6Q13 0 20 6'),
  lick: (
    <>
      {open('M-22 -2Q0 8 22 -2Q19 19 0 19Q-19 19 -22 -2Z')}
      {open('M-2 10Q0 36 11 36Q23 34 18 8Q8 5 -2 10Z', tongue)}
      {stroke('M9 14L11 25', 3)}
    </>
  ),
  smirk: stroke('M-15 7Q5 17 20 0') + stroke('M15 -4Q22 -2 23 5', 4),
};
type Mouth = 'smile' | 'laugh' | 'teeth' | 'wobble' | 'frown' | 'yawn' | 'tongue' | 'lick' | 'smirk' | 'wail';

/** For jaws that open as a whole. */
export const gapes = (face: AnimalFace) => ['laugh', 'teeth', 'wobble', 'lick', 'wail'].includes(looks[face].mouth);

export const mouth = (face: AnimalFace, x: number, y: number, scale = 1) => (
  <g transform={`translate(${x} ${y}) scale(${scale})`}>{mouths[looks[face].mouth]}</g>
);

/** What is to be seen of an eye with the radius r that is not open. */
const shut = (kind: NonNullable<Look['shut']>, r: number) => {
  const at = (x: number, y: number) => `${+(x * r).toFixed(1)} ${+(y * r).toFixed(1)}`;
  return {
    up: `M${at(-0.8, 0.4)}Q${at(0, -1.3)} ${at(0.8, 0.4)}`,
    down: `M${at(-0.85, 0)}Q${at(0, 1)} ${at(0.85, 0)}`,
    cross: `M${at(-0.6, -0.6)}L${at(0.6, 0.6)}M${at(0.6, -0.6)}L${at(-0.6, 0.6)}`,
    spiral: `M0 0C${at(0.3, -0.4)} ${at(0.6, 0.2)} ${at(0, 0.45)}C${at(-0.7, 0.4)} ${at(-0.7, -0.7)} ${at(0, -0.75)}C${at(1, -0.8)} ${at(1.1, 0.7)} ${at(0.2, 0.95)}`,
  }[kind];
};

interface Eyes {
  /** The point between the eyes, how far they stand from it, and their radius. */
  x?: number;
  y: number;
  gap: number;
  r: number;
  lid: string;
  white?: string;
  /** Colour of the line that is left of a shut eye. */
  pen?: string;
}

/** Two comic eyes; lids take the colour of the skin around them. */
export function eyes(face: AnimalFace, { x = 0, y, gap, r, lid: skin, white = '#FFF', pen = ink }: Eyes): string {
  const { pupil = [0.15, 0.05, 1], lid, brow, raised = 0, cross, ...look }: Look = looks[face];
  const [aside, down, size] = pupil;
  const corner = (height: number, side: number) => `${(side * r * Math.sqrt(1 - height * height)).toFixed(1)} ${(height * r).toFixed(1)}`;
  const eye = (side: number) => {
    const [px, py] = [(cross ? side * aside : aside) * r, down * r];
    return (
      <g transform={`translate(${x + side * gap} ${y})`}>
        {look.shut ? (
          <>
            {look.tears &&
              shape(
                `M${-r * 0.5} ${r * 0.2}Q0 ${-r * 0.3} ${r * 0.5} ${r * 0.2}L${r * 0.6 + side * 3} ${r * 2.1}Q${side * 3} ${r * 2.5} ${-r * 0.6 + side * 3} ${r * 2.1}Z`,
                '#8AD8FF',
                4,
              )}
            {stroke(shut(look.shut, r), 5.5, pen)}
          </>
        ) : (
          <>
            <circle r={r} {...inked(white, 4.5)} />
            {dot(px, py, r * 0.56 * size)}
            {dot(px - r * 0.2 * size, py - r * 0.25 * size, r * 0.22 * size, '#FFF')}
          </>
        )}
        <g transform={`scale(${side} 1)`}>
          {lid && shape(`M${corner(lid[1], -1)}A${r} ${r} 0 ${lid[0] + lid[1] > 0 ? 1 : 0} 1 ${corner(lid[0], 1)}Z`, skin, 4.5)}
          {brow && (
            <g transform={`translate(0 ${side > 0 ? -raised : 0})`}>
              {stroke(`M${r * 0.9} ${-r - brow[0]}Q${r * 0.2} ${-r - 7 - (brow[0] + brow[1]) / 2} ${-r * 0.6} ${-r - brow[1]}`, 6.5)}
            </g>
          )}
        </g>
      </g>
    );
  };
  return eye(-1) + eye(1);
}

/** The colour of a head that is red with anger or green with sickness. */
export const tinted = (colour: string, face: AnimalFace, share = 0.35) => {
  const { tint }: Look = looks[face];
  return tint ? mix(colour, tint, share) : colour;
};

/** The light on a round forehead. */
export const shine = (x: number, y: number) => (
  <ellipse cx={x} cy={y} rx="13" ry="7" fill="#FFF" fill-opacity="0.5" transform={`rotate(-38 ${x} ${y})`} />
);
