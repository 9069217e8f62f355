import { inked } from 'art';
import { Node, type NodeProps, ScrollView } from 'engine/scene';
import type { NodeData } from 'jsx';

interface ShelfProps {
  /** What scripts know it by, and the row on it. */
  names: readonly [shelf: string, row: string];
  /** How high its cells are. */
  tall: number;
  /** The component that makes it what it is. */
  type: string;
  hidden?: boolean;
  children: unknown;
}

/** The board along the lower edge of the screen, with a row of cells that a finger can push. */
export const Shelf = ({ names: [name, row], tall, type, hidden, children }: ShelfProps): NodeData => (
  <ScrollView
    name={name}
    size={[770, tall + 60]}
    // The board's stretched ends are soft.
    edges={{ left: -10, right: -10, bottom: 0 }}
    picture={board}
    blocks
    hidden={hidden}
    horizontal
    cancelInside={false}
    names={['view', row]}
    // What is below the cells belongs to the top bar's last button.
    content={{ at: [0, 20], direction: 'row', gap: 4, padding: { left: 22, right: 22, top: 0, bottom: 0 } }}
    components={[{ type }]}
  >
    {children}
  </ScrollView>
);

const board = (
  <g>
    <rect x={-20} y={-30} width={40} height={60} fill="#57407F" />
    <rect x={-20} y={-30} width={40} height={2} fill="#3B1B20" />
  </g>
);

/** What lies in a cell lies on this, with a mark where it is empty. */
export const Frame = ({ mark, ground = '#3E2B66', ...props }: Partial<NodeProps> & { mark?: string; ground?: string }): NodeData => (
  <Node name="frame" {...props} picture={<rect x={-48} y={-47} width={96} height={94} rx={20} {...inked(ground, 5)} />}>
    {mark && <Node name="mark" picture={mark} />}
  </Node>
);
