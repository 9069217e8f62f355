import type { ComponentData, NodeData, Reference, RigData, Value } from 'jsx';

/** A drawing; or the name of another picture of the scene; or a drawing with more to say. */
export type Picture = string | DetailedPicture;

export interface DetailedPicture {
  art: string;
  name?: string;
  /** Borders that do not stretch. */
  insets?: [left: number, top: number, right: number, bottom: number];
  /** Pixels a unit. */
  density?: number;
  /** As far as anybody can ever see it, in its own space. What is drawn further out takes no room on the phone. */
  seen?: readonly [left: number, top: number, width: number, height: number];
}

/** What every element understands. Places and angles count as in scripts: y upwards, angles counter-clockwise. */
export interface NodeProps {
  name?: string;
  /** From the parent's anchor. */
  at?: readonly [x: number, y: number];
  /** As large as its picture when left out. */
  size?: readonly [width: number, height: number];
  turn?: number;
  scale?: number | readonly [x: number, y: number];
  /** Mirrored, left for right. */
  flip?: boolean;
  /** The picture's own 0, 0 when left out, the middle without one. */
  anchor?: readonly [x: number, y: number];
  /** 0 … 255 */
  opacity?: number;
  zIndex?: number;
  hidden?: boolean;
  colour?: string;
  picture?: Picture;
  /** Keeps a distance from these edges of the parent; two opposite ones stretch it. */
  edges?: { left?: number; right?: number; top?: number; bottom?: number } | 'fill';
  /** Swallows every touch on its rectangle. */
  blocks?: boolean;
  components?: ComponentData[];
  children?: unknown;
}

export const Node = ({ at, size, turn, scale = 1, flip, anchor, hidden, colour, children, ...props }: NodeProps): NodeData => {
  const [scaleX, scaleY] = typeof scale === 'number' ? [scale, scale] : scale;
  return written({
    name: props.name,
    active: hidden ? false : undefined,
    x: at?.[0],
    y: at?.[1],
    angle: turn,
    scaleX: flip ? -scaleX : scaleX === 1 ? undefined : scaleX,
    scaleY: scaleY === 1 ? undefined : scaleY,
    width: size?.[0],
    height: size?.[1],
    anchorX: anchor?.[0],
    anchorY: anchor?.[1],
    opacity: props.opacity,
    color: colour,
    zIndex: props.zIndex,
    components: componentsOf(props),
    children: children === undefined ? undefined : ([children].flat(Infinity) as NodeData[]),
  });
};

function componentsOf({ picture, edges, blocks, components = [] }: NodeProps): ComponentData[] | undefined {
  const all = [...components];
  // A component that says more about the picture brings its own.
  if (picture !== undefined && !all.some(({ type }) => type === 'Sprite')) all.unshift({ type: 'Sprite', frame: frameOf(picture) });
  if (edges) all.push({ type: 'Edges', ...(edges === 'fill' ? { left: 0, right: 0, top: 0, bottom: 0 } : edges) });
  if (blocks) all.push({ type: 'InputBlocker' });
  return all.length ? all : undefined;
}

export function frameOf(picture: Picture): Reference {
  if (typeof picture !== 'string') {
    const { art, ...more } = picture;
    return written({ $drawing: art, ...more });
  }
  return picture.startsWith('<') ? { $drawing: picture } : { $frame: picture };
}

/** An element with a component of its own: what the component stores is written without what was left out. */
export const withComponent = (props: NodeProps, type: string, stored: Record<string, Value | RigData>): NodeData =>
  Node({ ...props, components: [written({ type, ...stored }) as ComponentData, ...(props.components ?? [])] });

const written = <T extends object>(all: T): T => Object.fromEntries(Object.entries(all).filter(([, value]) => value !== undefined)) as T;
