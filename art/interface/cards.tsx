/** The card of a way to play. */
import { colours, fill, inked, shape, stroke, wash } from '../base';
import { type Tone, tones } from './buttons';
import { type IconName, icon } from './icons';
import { label, measure } from './text';

/** A mark that hangs over the upper right corner (x, y) of a cell or card. */
function flag(x: number, y: number, text: string, colour: string, mark?: IconName) {
  const wide = measure(text, 30) + (mark ? 74 : 40);
  return (
    <g transform={`translate(${x - wide + 14} ${y - 16}) rotate(4)`}>
      {shape(`M0 0H${wide}V52H0L14 26Z`, colour, 5)}
      {stroke(`M12 8H${wide - 8}`, 5, '#ffffff80')}
      {mark && icon(mark, { x: 38, y: 22, size: 54 })}
      {label(text, { x: mark ? 60 : 24, y: 27, size: 30, anchor: 'start' })}
    </g>
  );
}

export type Mark = 'new' | 'hot' | 'complete' | 'locked';

/** A way to play: a wide little stage with its name on a board below, which is at least `board` wide; `hot` hangs a flag on it. */
export function playCard({
  x = 40,
  y = 0,
  width = 670,
  height = 316,
  tone = 'yellow' as Tone,
  name = '',
  board = 330,
  inside = '',
  hot = '',
} = {}) {
  const [light, face, edge] = tones[tone];
  const half = Math.min(width - 30, Math.max(board, measure(name, 56) + 130)) / 2;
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
        {label(name, { size: 56, width: 2 * half - 70 })}
      </g>
      {hot && <g transform={`translate(${width - 6} 6) scale(1.3)`}>{flag(0, 0, hot, colours.red, 'flame')}</g>}
    </g>
  );
}
