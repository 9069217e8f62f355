import { type DetailedPicture, Node, type NodeProps, type Picture } from 'engine/scene';
import type { ComponentData, NodeData } from 'jsx';

const directions = { all: 0, left: 1, right: 2, up: 3, down: 4, vertical: 5, horizontal: 6 };

export interface ReachProps extends NodeProps {
  /** What the finger finds, where the picture is too small for it. */
  touch?: readonly [width: number, height: number];
  /** The middle of that, for a picture that stands on its 0, 0: `[0, 60]`. */
  touchAt?: readonly [x: number, y: number];
}

interface ItemProps extends ReachProps {
  /** How it may be moved. */
  moves?: keyof typeof directions;
  /** Stays where it is dropped. */
  stays?: boolean;
  /** Can't be taken until the script sets its `isDrag`. */
  locked?: boolean;
  /** What moves in its place, by name. */
  movesNode?: string;
}

/** Something that the player can drag: a thing "cat" calls the script's `catStart`, `catMove` and `catEnd`. */
export const Item = ({ moves, stays, locked, movesNode, components = [], ...props }: ItemProps): NodeData => {
  const drag: ComponentData = { type: 'ToolDrag' };
  if (moves) drag.movingDir = directions[moves];
  if (stays) drag.isBack = false;
  if (locked) drag.isDrag = false;
  if (movesNode) drag.moveNode = { $node: movesNode };
  return Reach({ ...props, components: [...components, drag] });
};

/** A node with a touch area of its own size around its picture. */
export const Reach = ({ touch, touchAt = [0, 0], picture, components = [], children, ...props }: ReachProps): NodeData => {
  if (!touch) return Node({ ...props, picture, components, children });
  // The level gives "#hammer" its picture, which would be stretched over the touch area: the child shows it instead.
  const asked = picture && /^[#$](.+)/.exec(props.name ?? '')?.[1];
  return Node({
    anchor: [0.5 - touchAt[0] / touch[0], 0.5 - touchAt[1] / touch[1]],
    ...props,
    size: touch,
    components: asked ? [...components, { type: 'Sprite', enabled: false }] : components,
    children: [Node({ name: 'picture', picture: asked ? calling(picture, asked) : picture }), children],
  });
};

/** A drawing under that name; a picture that is only named stays. */
export function calling(picture: Picture, name: string): Picture {
  if (typeof picture !== 'string') return { name, ...picture };
  return picture.startsWith('<') ? { art: picture, name } : picture;
}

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

/** Says both at once: `<Node name="cake" {...appears} />`. */
export const appears = { hidden: true, components: [pops()] };

/** One picture for several nodes. */
export const named = (name: string, art: string, density?: number): DetailedPicture => ({ name, art, density });
