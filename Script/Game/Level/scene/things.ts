import { Node, type NodeProps } from 'engine/scene';
import type { ComponentData, NodeData } from 'jsx';

const directions = { all: 0, left: 1, right: 2, up: 3, down: 4, vertical: 5, horizontal: 6 };

interface ItemProps extends NodeProps {
  /** How it may be moved. */
  moves?: keyof typeof directions;
  /** Stays where it is dropped. */
  stays?: boolean;
  /** Can't be taken until the script sets its `isDrag`. */
  locked?: boolean;
  /** What the finger finds, where the picture is too small for it. */
  touch?: readonly [width: number, height: number];
  /** What moves in its place, by name. */
  movesNode?: string;
}

/** Something that the player can drag: a thing "cat" calls the script's `catStart`, `catMove` and `catEnd`. */
export const Item = ({ moves, stays, locked, touch, movesNode, components = [], ...props }: ItemProps): NodeData => {
  const drag: ComponentData = { type: 'ToolDrag' };
  if (moves) drag.movingDir = directions[moves];
  if (stays) drag.isBack = false;
  if (locked) drag.isDrag = false;
  if (movesNode) drag.moveNode = { $node: movesNode };
  return Reach({ ...props, touch, components: [...components, drag] });
};

/** A node with a touch area of its own size around its picture. */
export const Reach = ({
  touch,
  picture,
  children,
  ...props
}: NodeProps & { touch?: readonly [width: number, height: number] }): NodeData =>
  touch ? Node({ ...props, size: touch, children: [Node({ name: 'picture', picture }), children] }) : Node({ ...props, picture, children });

/** A place without a picture, where things are dropped or a finger taps. */
export const Zone = (props: NodeProps & { name: string; size: readonly [width: number, height: number] }): NodeData => Node(props);

/** A body that breathes, on a node that stands on its 0, 0. */
export const breathes = (scaleY = 1.02, duration = 1.7): ComponentData => ({ type: 'ToolBreathe', scaleY, duration });

/** Something that rocks between two angles. */
export const rocks = (angle = 1, duration = 0.1): ComponentData => ({
  type: 'ToolShake',
  rad1: angle,
  rad2: -angle,
  duration,
  playOnLoad: true,
});

/** Something hidden that jumps into sight when the script shows it. It changes the scale: let what breathes lie inside. */
export const pops = (duration = 0.3): ComponentData => ({ type: 'ToolPop', duration });
