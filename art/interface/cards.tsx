/** The card of a way to play. */
import { fill, inked, shape, stroke, wash } from '../base';
import { type Tone, tones } from './buttons';

/** A way to play: a wide little stage with a board for its name below, which is `board` wide. */
export function playCard({ x = 40, y = 0, width = 670, height = 316, tone = 'yellow' as Tone, board = 330, inside = '' } = {}) {
  const [light, face, edge] = tones[tone];
  const half = Math.min(width - 30, board) / 2;
  return (
    <g transform={`translate(${x} ${y})`}>
      <rect x={4} y={16} width={width - 8} height={height - 2} rx={50} fill="#2B1247" fill-opacity={0.32} />
      <rect x={3} y={3} width={width - 6} height={height - 6} rx={48} {...inked(edge)} />
      <rect x={6} y={6} width={width - 12} height={height - 24} rx={45} fill={wash([light, face])} />
      {stroke(`M44 15H${width - 44}`, 7, '#ffffffb3')}
      <g transform="translate(22 26)">{inside}</g>
      <g transform={`translate(${width / 2} ${height - 44})`}>
        {shape(`M${-half} -44H${half}L${half - 18} 0L${half} 44H${-half}L${18 - half} 0Z`, face)}
        {stroke(`M${26 - half} -33H${half - 26}`, 7, light)}
        {fill(`M${8 - half} 33H${half - 8}V41H${8 - half}Z`, edge)}
      </g>
    </g>
  );
}
