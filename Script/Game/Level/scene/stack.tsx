import { Node, type NodeProps } from 'engine/scene';
import type { NodeData } from 'jsx';
import { Item } from './things';

interface StackProps extends NodeProps {
  name: string;
  /** The drawing of one note, or of whatever is spent, around 0, 0. */
  piece: string;
  count: number;
  /** How much higher each lies than the one before. */
  rise?: number;
  /** Can't be taken from until the script sets its `isDrag`. */
  locked?: boolean;
}

/** What a money level spends, piled up a little untidily. */
export const Stack = ({ piece, count, rise = 7, ...props }: StackProps): NodeData => (
  <Item size={[190, 150]} {...props}>
    {Array.from({ length: count }, (_, i) => (
      <Node
        name="note"
        at={[((i * 7) % 5) * 3 - 6, (i - (count - 1) / 2) * rise]}
        turn={((i * 5) % 9) - 4}
        picture={{ art: piece, name: `${props.name}Piece` }}
      />
    ))}
  </Item>
);
