/** What lists are made of: levels, ways to play, days, tips. */
import { colours, fill, ink, inked, type Shot, shape, stroke, wash } from '../base';
import { type ThingName, thing } from '../things';
import { type Tone, tones } from './buttons';
import { type IconName, icon } from './icons';
import { cover, room } from './panels';
import { label, measure, say } from './text';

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

interface LevelCell {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  name: string;
  shot: Shot;
  marks?: Mark[];
  words?: { new: string; hot: string; complete: string };
}

/** A level in a list: its cover, its name, and how it stands with it. */
export function levelCell({
  x = 0,
  y = 0,
  width = 326,
  height = 270,
  name,
  shot,
  marks = [],
  words = { new: '', hot: '', complete: '' },
}: LevelCell) {
  const locked = marks.includes('locked');
  const picture = { width: width - 28, height: height - 80 };
  return (
    <g transform={`translate(${x} ${y})`}>
      <rect x={3} y={12} width={width - 6} height={height - 2} rx={32} fill="#2B1247" fill-opacity={0.3} />
      <rect x={3} y={3} width={width - 6} height={height - 6} rx={30} {...inked(locked ? '#B7A8D6' : '#F7B93E')} />
      <rect x={6} y={6} width={width - 12} height={height - 20} rx={27} fill={locked ? '#D9CDED' : '#FFF8E6'} />
      {cover(shot, { x: 14, y: 14, ...picture })}
      {locked && <rect x={14} y={14} {...picture} rx={18} fill="#3B2878" fill-opacity={0.66} />}
      {locked && icon('lock', { x: width / 2, y: 14 + picture.height / 2, size: 112 })}
      {label(name, {
        x: width / 2,
        y: height - 38,
        size: 32,
        width: width - 40,
        rows: 2,
        colour: locked ? '#6B5C8C' : ink,
        outline: false,
      })}
      {marks.includes('complete') && (
        <g transform={`translate(${width - 62} ${height - 104}) rotate(-10)`}>
          <rect x={-64} y={-25} width={128} height={50} rx={25} {...inked(tones.green[1], 5)} />
          {icon('check', { x: -38, y: -1, size: 46 })}
          {label(words.complete, { x: 16, y: 0, size: 27, width: 82 })}
        </g>
      )}
      {marks.includes('new') && flag(width, 4, words.new, colours.red)}
      {marks.includes('hot') && flag(width, 4, words.hot, '#FF9A2E', 'flame')}
    </g>
  );
}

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

const days = {
  taken: { tone: tones.grey, paper: '#EDE7F1', colour: '#8B80A0' },
  today: { tone: tones.yellow, paper: '#FFF6C9', colour: ink },
  coming: { tone: tones.blue, paper: '#E4F4FF', colour: ink },
};

interface DayCell {
  x?: number;
  y?: number;
  width?: number;
  state?: keyof typeof days;
  day: string;
  gifts: { thing: ThingName; text: string }[];
}

/** One day of the calendar with its gifts; it is 196 high. */
export function dayCell({ x = 0, y = 0, width = 127, state = 'coming', day, gifts }: DayCell) {
  const { tone, paper, colour } = days[state];
  const [light, face, edge] = tone;
  const rays = Array.from({ length: 10 }, (_, i) => {
    const tip = (by: number) => `${Math.round(58 * Math.cos((i + by) * 0.628))} ${Math.round(58 * Math.sin((i + by) * 0.628))}`;
    return `M0 0L${tip(0.2)}L${tip(-0.2)}Z`;
  }).join('');
  return (
    <g transform={`translate(${x} ${y})`}>
      {state === 'today' && <rect x={-10} y={-10} width={width + 20} height={216} rx={36} fill="#FF9F3F" fill-opacity={0.55} />}
      <rect width={width} height={196} rx={26} {...inked(paper)} />
      {fill(`M3 48V29Q3 3 29 3H${width - 29}Q${width - 3} 3 ${width - 3} 29V48Z`, face)}
      {stroke(`M26 11H${width - 26}`, 6, light)}
      {fill(`M3 47H${width - 3}V51H3Z`, edge)}
      {label(day, { x: width / 2, y: 27, size: 27, width: width - 18 })}
      {state === 'today' && <g transform={`translate(${width / 2} 106)`}>{fill(rays, colours.yellow, 0.75)}</g>}
      <g opacity={state === 'taken' ? 0.45 : 1}>
        {gifts.map((gift, i) => {
          const middle = (width * (i + 0.5)) / gifts.length;
          return (
            <>
              {thing(gift.thing, { x: middle, y: 104, size: 84 })}
              {label(gift.text, { x: middle, y: 170, size: 25, width: width / gifts.length - 10, colour, outline: false })}
            </>
          );
        })}
      </g>
      {state === 'taken' && icon('check', { x: width / 2, y: 112, size: 104 })}
    </g>
  );
}

const states = {
  done: { paper: '#FFFFFF', disc: tones.green[1], colour: '#632A08', mark: 'check' },
  fresh: { paper: '#FFF2A8', disc: colours.red, colour: '#632A08', mark: 'bulb' },
  locked: { paper: '#D9CCEA', disc: '#8C7BB5', colour: '#7A6C96', mark: 'lock' },
} as const;

/** A line of a list on a board: its number, its text and how far it is. Its middle is x = 0. */
export function row(number: number, text: string, { y = 0, height = 104, state = 'done' as keyof typeof states } = {}) {
  const { paper, disc, colour, mark } = states[state];
  const middle = height / 2;
  return (
    <g transform={`translate(${-room / 2} ${y})`}>
      {state === 'fresh' && <rect x={-9} y={-9} width={room + 18} height={height + 18} rx={36} fill="#FF9F3F" fill-opacity={0.5} />}
      <rect width={room} height={height} rx={28} {...inked(paper, 5)} />
      {say(text, { x: 90, y: middle, middle: true, size: 31, width: room - 176, rows: 2, colour, anchor: 'start' })}
      <circle cx={46} cy={middle} r={31} {...inked(disc, 5)} />
      {label(String(number), { x: 46, y: middle, size: 36 })}
      {icon(mark, { x: room - 50, y: middle - 3, size: 74 })}
    </g>
  );
}
