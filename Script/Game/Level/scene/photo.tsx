import { drawRig, inside } from 'art';
import type { NodeData, Reference, RigData, Value } from 'jsx';

interface Shot {
  /** The middle of what is seen, as nodes are placed, and how high it reaches. Left out it is the middle of the screen. */
  at?: readonly [x: number, y: number];
  tall?: number;
  /** Nodes; also slots of figures: `manSpine.hat`. */
  show?: readonly string[];
  hide?: readonly string[];
  /** Figures that do something else than at the start: `{ manSp: 'animation3' }`. */
  plays?: Readonly<Record<string, string>>;
  /** Nodes that the script has moved, and by how much: `{ man: [0, 68] }`. */
  moved?: Readonly<Record<string, readonly [x: number, y: number]>>;
  /** Nodes that it has turned, and by how many degrees to the left: `{ sign: 180 }`. */
  turned?: Readonly<Record<string, number>>;
  /** Nodes that it has scaled, and to what: `{ door: [1, 1] }`. */
  scaled?: Readonly<Record<string, readonly [x: number, y: number]>>;
}

type Moment = Omit<Shot, 'at' | 'tall'>;

/** A picture of a level's scene at some moment: for its cover, and for how it ended. */
export function photo(level: NodeData, { at, tall = 500, ...moment }: Shot = {}) {
  const background = find(level, 'bg') ?? find(level, '#bg');
  if (!background) throw new Error('This scene has no background.');
  const art = drawn(childrenOf(background), moment);
  return at ? { art, cut: [at[0], -at[1], tall] as const } : <g transform="translate(375 667)">{art}</g>;
}

/** What these nodes show, as one drawing around 0, 0. */
export function drawn(nodes: unknown, { show = [], hide = [], plays = {}, moved = {}, turned = {}, scaled = {} }: Moment = {}): string {
  const all = childrenOf({ children: nodes as NodeData[] });
  const drawings = namedDrawings({ children: all });

  const draw = (node: NodeData): string => {
    const { name = '', active, opacity = 255 } = node;
    const [scaleX = 1, scaleY = 1] = scaled[name] ?? [node.scaleX, node.scaleY];
    const [x, y] = [node.x, node.y].map((place = 0, i) => place + (moved[name]?.[i] ?? 0));
    const angle = (node.angle ?? 0) + (turned[name] ?? 0);
    if (!show.includes(name) && (hide.includes(name) || active === false || opacity === 0)) return '';
    const moves = [
      (x || y) && `translate(${x} ${-y})`,
      angle && `rotate(${-angle})`,
      (scaleX !== 1 || scaleY !== 1) && `scale(${scaleX} ${scaleY})`,
    ];
    const art = [pictureOf(node, drawings, { show, hide, plays }), ...sorted(childrenOf(node)).map(draw)];
    return (
      <g
        transform={moves.filter(Boolean).join(' ') || undefined}
        opacity={opacity === 255 || show.includes(name) ? undefined : opacity / 255}
      >
        {masked(node, art.join(''))}
      </g>
    );
  };

  return sorted(all).map(draw).join('');
}

/** A mask cuts off in the photo what it cuts off on the stage. */
function masked({ components = [], width = 0, height = 0, anchorX = 0.5, anchorY = 0.5 }: NodeData, art: string): string {
  const mask = components.find(({ type }) => type === 'Mask');
  if (!mask) return art;
  const [left, top] = [-anchorX * width, (anchorY - 1) * height];
  const oval = `M${left} ${top + height / 2}a${width / 2} ${height / 2} 0 0 1 ${width} 0a${width / 2} ${height / 2} 0 0 1 ${-width} 0Z`;
  return inside(mask.shape === 'ellipse' ? oval : `M${left} ${top}h${width}v${height}h${-width}Z`, art);
}

const childrenOf = ({ children }: NodeData) =>
  ([children] as unknown[]).flat(Infinity).filter((child) => typeof child === 'object' && child !== null) as NodeData[];

const sorted = (nodes: NodeData[]) => nodes.toSorted((one, other) => (one.zIndex ?? 0) - (other.zIndex ?? 0));

function find(node: NodeData, name: string): NodeData | undefined {
  if (node.name === name) return node;
  for (const child of childrenOf(node)) {
    const found = find(child, name);
    if (found) return found;
  }
  return undefined;
}

function pictureOf(node: NodeData, drawings: Map<string, string>, { show = [], hide = [], plays = {} }: Moment): string {
  for (const { type, enabled, frame, rig, animation, hiddenSlots = [] } of node.components ?? []) {
    if (type === 'Sprite' && enabled === false) return '';
    if (type === 'Sprite' && frame) return drawingIn(frame) ?? drawings.get((frame as { $frame: string }).$frame) ?? '';
    if (type === 'Skeleton') {
      const figure = (rig as { $rig: RigData }).$rig;
      const isOff = (slot: string) => hide.includes(`${node.name}.${slot}`) || (hiddenSlots as string[]).includes(slot);
      const slots = figure.slots.filter(({ name }) => show.includes(`${node.name}.${name}`) || !isOff(name));
      return drawRig({ ...figure, slots }, plays[node.name ?? ''] ?? (animation as string | undefined));
    }
  }
  return /^[#$]./.test(node.name ?? '') ? (drawings.get(node.name!.slice(1)) ?? '') : '';
}

const drawingIn = (frame: Value) =>
  (frame as Reference & object) && '$drawing' in (frame as object) ? (frame as { $drawing: string }).$drawing : undefined;

/** Pictures that one node has and another names. */
function namedDrawings(scene: NodeData): Map<string, string> {
  const found = new Map<string, string>();
  const visit = (node: NodeData) => {
    for (const { frame } of node.components ?? []) {
      const drawing = frame && drawingIn(frame);
      const name = frame && ((frame as { name?: string }).name ?? (/^[#$]./.test(node.name ?? '') ? node.name!.slice(1) : node.name));
      if (drawing && name && !found.has(name)) found.set(name, drawing);
    }
    childrenOf(node).forEach(visit);
  };
  visit(scene);
  return found;
}
