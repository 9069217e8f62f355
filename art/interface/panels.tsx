/** Boards, ribbons, bubbles and frames: what carries words and pictures. */
import { box, cutout, glow, inked, inside, type Shot, shade, shape, stroke, wash } from '../base';
import { type Tone, tones } from './buttons';

/** What the board of a popup leaves for its content, from side to side. */
export const room = 520;

/** A ribbon with folded ends; 0, 0 is its middle. */
export function ribbon({ width = 460, tone = 'red' as Tone } = {}) {
  const [light, face, edge] = tones[tone];
  const half = width / 2;
  const tail = (side: number) => (
    <g transform={`translate(${side * half} 0) scale(${side} 1)`}>
      {shape('M-66 -26H22L2 11L22 48H-66Z', face)}
      {shape('M-44 48V30H-66Z', edge)}
    </g>
  );
  return (
    <>
      {tail(-1)}
      {tail(1)}
      {shape(`M${44 - half} -46Q0 -62 ${half - 44} -46V34Q0 18 ${44 - half} 34Z`, wash([light, face]))}
      {stroke(`M${54 - half} -35Q0 -50 ${half - 54} -35M${54 - half} 23Q0 8 ${half - 54} 23`, 5, '#FFE08A')}
    </>
  );
}

/** A cream board in a thick frame; its upper left corner is 0, 0. */
export function panel({ width = 620, height = 700, tone = 'yellow' as Tone } = {}) {
  const [light, face, edge] = tones[tone];
  return (
    <>
      <rect x={4} y={16} width={width - 8} height={height - 4} rx={56} fill="#2B1247" fill-opacity={0.3} />
      <rect x={3} y={3} width={width - 6} height={height - 6} rx={54} {...inked(edge)} />
      <rect x={6} y={6} width={width - 12} height={height - 24} rx={51} fill={glow(light, 0.7)} />
      <rect x={6} y={11} width={width - 12} height={height - 29} rx={50} fill={wash([light, face])} />
      <rect
        x={25}
        y={27}
        width={width - 50}
        height={height - 66}
        rx={34}
        {...inked(wash(['#FFFDF4', '#FFEBCB']), 5)}
        stroke={shade(edge)}
      />
    </>
  );
}

/** A bubble for words; its tail hangs from the lower edge at `tail` (0 left … 1 right) or is left out. */
export function speech({ width = 360, height = 130, tail = 0.25 as number | false } = {}) {
  const r = Math.min(44, height / 2);
  const at = tail === false ? 0 : Math.max(r + 4, Math.min(width - r - 50, width * tail));
  const point =
    tail === false ? '' : `H${at + 44}Q${at + 24} ${height + 26} ${at - 8} ${height + 38}Q${at + 10} ${height + 18} ${at + 6} ${height}`;
  const corner = (across: number, down: number) => `a${r} ${r} 0 0 1 ${across * r} ${down * r}`;
  return shape(
    `M${r} 0H${width - r}${corner(1, 1)}V${height - r}${corner(-1, 1)}${point}H${r}${corner(-1, -1)}V${r}${corner(1, -1)}Z`,
    '#fff',
  );
}

/** A piece of a scene with a thin line around it; its upper left corner is 0, 0. */
export const cover = (shot: Shot, { width = 300, height = 190, radius = 18 } = {}) => (
  <g>
    {cutout(shot, { width, height, radius })}
    <rect width={width} height={height} rx={radius} {...inked('none', 5)} />
  </g>
);

/** The curtains of a small stage, drawn aside; its upper left corner is 0, 0. */
export function drapes(width: number, height: number) {
  const swag = width / 5;
  const at = (across: number, down: number) => `${+(swag * across).toFixed(1)} ${+(height * down).toFixed(1)}`;
  const drape = shape(
    `M-4 0H${swag * 0.62}C${at(0.6, 0.3)} ${at(0.4, 0.46)} 12 ${height * 0.56}C${at(0.3, 0.7)} ${at(0.3, 0.86)} ${swag * 0.26} ${height + 4}H-4Z`,
    wash(['#F4606A', '#B92A5C']),
    5,
  );
  const pelmet = [0, 1, 2, 3, 4].map((i) =>
    shape(`M${i * swag} -6H${(i + 1) * swag}V${height * 0.05}Q${at(i + 0.5, 0.2)} ${at(i, 0.05)}Z`, i % 2 ? '#D8344F' : '#F4606A', 5),
  );
  return (
    <>
      {drape}
      <g transform={`translate(${width} 0) scale(-1 1)`}>{drape}</g>
      {pelmet}
    </>
  );
}

/** A piece of a scene in a golden frame, like a small stage with its curtain drawn; 0, 0 is the middle of its upper edge. */
export function picture({ art, cut: [cx, cy, wished] }: Shot, { width = room, height = 320, curtain = true } = {}) {
  // Places are painted from -175 to 925; the cut stays inside.
  const tall = Math.min(wished, (1090 * height) / width);
  const wide = (tall * width) / height;
  const left = Math.max(-170, Math.min(920 - wide, cx - wide / 2));
  return (
    <g transform={`translate(${-width / 2} 0)`}>
      <rect x={-18} y={-10} width={width + 36} height={height + 40} rx={44} fill="#2B1247" fill-opacity={0.35} />
      <rect x={-18} y={-18} width={width + 36} height={height + 36} rx={42} {...inked(wash(['#FFE98A', '#F5A32B']))} />
      <rect x={-11} y={-11} width={width + 22} height={height + 22} rx={36} fill="none" stroke="#FFF6C9" stroke-width={4} />
      {cutout({ art, cut: [left + wide / 2, cy, tall] }, { width, height, radius: 26 })}
      {curtain && inside(box(0, 0, width, height, 26), drapes(width, height))}
      <rect width={width} height={height} rx={26} {...inked('none', 5)} />
    </g>
  );
}
