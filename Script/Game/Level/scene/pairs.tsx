import { ink, inked } from 'art';
import { Node, type NodeProps } from 'engine/scene';
import type { NodeData } from 'jsx';
import { rocks } from './things';
import { Words } from './words';

/** The phrase on a button, the clip that belongs to it, and a picture as high as the button before its words. */
type Side = string | { say: string; sound?: string; picture?: string };

interface PairsProps extends Pick<NodeProps, 'at' | 'children'> {
  pairs: readonly (readonly [left: Side, right: Side])[];
  /** Of the buttons in each column. */
  widths?: readonly [left: number, right: number];
  height?: number;
  /** Between two rows. */
  gap?: number;
  fontSize?: number;
}

const room = 700;

/**
 * The "scene1" of a `LevelConnectBase`. The first pair's buttons are "left1" and "right1", wherever they are shuffled to.
 * Children lie behind them.
 */
export function Pairs({ pairs, widths = [330, 230], height = 70, gap = 18, fontSize = 28, at, children }: PairsProps): NodeData {
  const column = (side: 0 | 1) =>
    pairs.map((pair, row) => {
      const { say, sound = '', picture } = sideOf(pair[side]);
      const indent = picture ? height - 6 : 0;
      const [mark, pairIndex] = [String(row + 1), side + 1];
      const size = [widths[side], height] as const;
      const place = [((side ? 1 : -1) * (room - size[0])) / 2, ((pairs.length - 1) / 2 - row) * (height + gap)] as const;
      const mate = { type: 'ToolMate', mark, pairIndex, soundName: sound };
      return (
        <Node name={`${side ? 'right' : 'left'}${mark}`} at={place} size={[size[0], height + gap]} components={[mate]}>
          <Node name="card" picture={card(...size)} />
          <Node name={`pen${mark}_${pairIndex}`} size={size} components={[{ type: 'Graphics', strokeColor: ink }]} />
          {picture ? <Node name="badge" at={[(height - size[0]) / 2 + 4, 0]} picture={picture} /> : []}
          <Words
            name="text"
            say={say}
            at={[indent / 2, 0]}
            size={[size[0] - 20 - indent, height - 4]}
            fontSize={fontSize}
            colour={ink}
            outline={undefined}
          />
        </Node>
      );
    });
  return (
    <Node name="scene1" at={at} size={[room, pairs.length * (height + gap)]}>
      {children}
      <Node name="linePen" components={[{ type: 'Graphics', lineWidth: 10, lineCap: 'round' }]} />
      <Node name="leftMate">{column(0)}</Node>
      <Node name="rightMate">{column(1)}</Node>
      <Node name="draftPen" components={[{ type: 'Graphics', lineWidth: 10, lineCap: 'round' }]} />
      {pairs.some(([left]) => sideOf(left).sound) && (
        <Node name="song">
          <Node name="notes" at={[38, 0]} picture={notes} components={[rocks(12, 0.25)]} hidden />
        </Node>
      )}
    </Node>
  );
}

const sideOf = (side: Side) => (typeof side === 'string' ? { say: side } : side);

/** The button's shadow, and all of it in a photo: what a pen draws is only there in the running game. */
const card = (width: number, height: number) => (
  <g>
    <rect x={-width / 2 - 4} y={-height / 2 + 2} width={width + 8} height={height + 8} rx={24} fill={ink} opacity={0.3} />
    <rect x={-width / 2} y={-height / 2} width={width} height={height} rx={20} {...inked('#ffffff')} />
  </g>
);

const notes = (
  <g>
    <circle r={28} {...inked('#FFD34E', 4)} />
    <path d="M-5 10V-11L13 -15V6" {...inked('none', 4)} />
    <circle cx={-10} cy={10} r={6.5} fill={ink} />
    <circle cx={8} cy={6} r={6.5} fill={ink} />
  </g>
);
