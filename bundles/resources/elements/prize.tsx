import { clear, colours, effect, icon, inked, tones, wash } from 'art';
import { Node } from 'engine/scene';
import type { NodeData } from 'jsx';
import { moving } from './movement';
import { Words } from './words';

const Shine = () => (
  <g>
    <circle r={180} fill={wash([clear(colours.yellow, 0.9), clear(colours.yellow, 0)], 'out')} />
    {effect('sparkles', { x: 176, y: -64, scale: 0.8 })}
    {effect('sparkles', { x: -180, y: 44, scale: 0.55 })}
  </g>
);

const hover = moving(2, { y: '0 -5, 1 7, 2 -5' });

interface Props {
  name?: string;
  y: number;
  picture: string;
  still?: boolean;
  children?: unknown;
}

/** Something to be had: it hovers in a light of its own, some 260 units high. */
export const Prize = ({ name = 'prize', y, picture, still, children }: Props): NodeData => (
  <Node name={name} at={[0, y]}>
    <Node name="shine" picture={<Shine />} />
    <Node name="thing" picture={picture} components={still ? [] : [hover]} />
    {children}
  </Node>
);

/** The name of a prize, in gold. */
export const PrizeName = (props: Parameters<typeof Words>[0]): NodeData =>
  Words({ name: 'prizeName', size: [520, 84], fontSize: 60, colour: '#ffc42e', outlineWidth: 8, ...props });

export const redPoint = <circle r={13} {...inked('#F4505A', 5)} />;

const apps = [colours.mint, colours.pink, colours.yellow, colours.violet, colours.green, colours.orange];

/** A phone, 170 × 260, with these things on its screen. */
const Phone = ({ children }: { children?: unknown }) => (
  <g>
    <rect x={-85} y={-130} width={170} height={260} rx={28} {...inked('#57407F')} />
    <rect x={-72} y={-112} width={144} height={224} rx={16} fill={wash(['#BFE6FF', '#E9DCFF'])} />
    <rect x={-24} y={-116} width={48} height={14} rx={7} fill="#57407F" />
    {children}
  </g>
);

/** The game as a phone shows it among its apps. */
export const GameIcon = ({ x, y, size }: { x: number; y: number; size: number }) => (
  <g transform={`translate(${x} ${y}) scale(${size / 100})`}>
    <rect x={-50} y={-50} width={100} height={100} rx={26} {...inked(wash([tones.yellow[0], tones.yellow[1]]))} />
    {icon('tomato', { size: 84 })}
  </g>
);

/** The game has its place on the home screen. */
export const OnDesktop = () => (
  <g transform="translate(-70 0) rotate(-7)">
    <Phone>
      {apps.map((colour, i) => (
        <rect x={-61 + (i % 3) * 44} y={-90 + Math.floor(i / 3) * 44} width={34} height={34} rx={9} fill={colour} />
      ))}
      <GameIcon x={0} y={48} size={92} />
    </Phone>
  </g>
);
