import { type NodeData, once, type PictureData, type RigData, type Value } from 'jsx';
import { type Box, type Drawing, drawingOf, largestSide, pixelsOf } from '../pictures/drawing';
import { lean } from './lean-rig';
import { rigBox } from './rig-box';

/** What a scene shows, with its drawings still to be made into pictures. */
export interface CompiledScene {
  nodes: NodeData[];
  pictures: Record<string, DrawnPicture>;
  rigs: Record<string, RigData>;
  /** Pictures that the scene names and nobody drew. */
  missing: string[];
}

export type DrawnPicture = Omit<PictureData, 'sheet' | 'region'> & { drawing: Drawing };

/** A drawing by itself, or with more to say: how dense its picture is, which borders do not stretch, and what can be seen of it. */
export type Written =
  | string
  | {
      art: string;
      density?: number;
      insets?: PictureData['insets'];
      seen?: readonly [x: number, y: number, width: number, height: number];
    };

export type Measure = (svg: string) => Promise<Box | undefined>;

interface Found {
  /** The node whose component holds it. */
  node: NodeData;
  wanted?: string;
  art: Written;
  /** Puts the picture's name where the drawing stood. */
  settle: (name: string) => void;
  /** Called when nothing is drawn there, where that is no fault. */
  empty?: () => undefined;
}

type Slot = { [key: string]: Value };

/** From the elements of a scene to plain data: every drawing becomes a picture with a name, and gives its node a size. */
export async function compile(written: unknown, extra: Record<string, Written>, measure: Measure): Promise<CompiledScene> {
  const nodes = nodesIn(written);
  const drawings: Found[] = Object.entries(extra).map(([wanted, art]) => ({ node: {}, wanted, art, settle: () => {} }));
  const rigs = new Names<RigData>();
  const frames = new Set<string>();
  const links: Link[] = [];

  const visit = (node: NodeData, value: Value) => {
    if (typeof value !== 'object' || value === null) return;
    if ('$drawing' in value) {
      const slot = value as Slot;
      const first = !drawings.some((other) => other.node === node);
      const wanted = (slot.name as string | undefined) ?? (first ? askedPicture(node) : undefined);
      drawings.push({ node, wanted, art: slot as unknown as Written, settle: (name) => become(slot, { $frame: name }) });
    } else if ('$rig' in value && typeof value.$rig === 'object') {
      const slot = value as Slot;
      const rig = lean(value.$rig as RigData);
      const content = JSON.stringify(rig);
      const name = rigs.nameOf(content) ?? rigs.add(node.name ?? 'rig', content, rig);
      slot.$rig = name;
      if (rigs.all[name] === rig) drawings.push(...partsOf(rig, name));
      (node as Sized).rig = name;
    } else if ('$frame' in value) {
      frames.add(value.$frame as string);
      (node as Sized).picture ??= value.$frame as string;
    } else if ('$node' in value) links.push(value as Link);
    else for (const part of Object.values(value)) visit(node, part as Value);
  };
  const places = pathsOf(nodes);
  for (const [node, path] of places) {
    const before = links.length;
    for (const component of node.components ?? []) visit(node, component as Value);
    for (const link of links.slice(before)) link.$node = link.$node.replace(/^\.(?=\/)/, path);
  }
  checkLinks(links, [...places.values()]);

  const pictures = await named(drawings, measure);
  for (const node of everyNode(nodes)) {
    const [asked, shown] = [askedPicture(node), (node as Sized).picture];
    if (asked) frames.add(asked);
    // Its picture may have been given a name of its own.
    if (asked && shown) pictures[asked] ??= pictures[shown];
    giveSize(node, pictures, rigs.all);
  }
  return { nodes, pictures, rigs: rigs.all, missing: [...frames].filter((name) => !pictures[name]) };
}

/** A node called "#fox" or "$fox" is shown the picture "fox" by its level. */
const askedPicture = ({ name }: NodeData) => (name && /^[#$]./.test(name) ? name.slice(1) : undefined);

/** Marks that a node carries only while its scene is put together. */
type Sized = NodeData & { picture?: string; rig?: string };

const become = (slot: Slot, value: Slot) => {
  for (const key of Object.keys(slot)) delete slot[key];
  Object.assign(slot, value);
};

function nodesIn(written: unknown): NodeData[] {
  const nodes = [written].flat(Infinity).filter((node) => node !== null && node !== undefined && typeof node !== 'boolean' && node !== '');
  return nodes.map((node) => {
    if (typeof node !== 'object')
      throw new Error(`A drawing stands among the nodes; give it to a node as its picture: ${String(node).slice(0, 80)}`);
    // Elements may be used twice, so each place gets a node of its own.
    const { children, components, ...own } = node as NodeData;
    return { ...own, ...(components && { components: structuredClone(components) }), ...(children && { children: nodesIn(children) }) };
  });
}

interface Link {
  /** A path from the top, a name, or "./" and a path from the node that says it. */
  $node: string;
}

function pathsOf(nodes: NodeData[], above = ''): Map<NodeData, string> {
  const paths = new Map<NodeData, string>();
  for (const node of nodes) {
    const path = above + (node.name ?? '');
    paths.set(node, path);
    for (const [child, below] of pathsOf(node.children ?? [], `${path}/`)) paths.set(child, below);
  }
  return paths;
}

function checkLinks(links: Link[], paths: string[]) {
  const lost = links.filter(({ $node }) => !paths.some((path) => path === $node || path.endsWith(`/${$node}`)));
  if (lost.length) throw new Error(`No node is called ${lost.map(({ $node }) => `"${$node}"`).join(', ')}.`);
}

function* everyNode(nodes: NodeData[]): Generator<NodeData> {
  for (const node of nodes) {
    yield node;
    yield* everyNode(node.children ?? []);
  }
}

const partsOf = (rig: RigData, name: string): Found[] =>
  Object.entries(rig.attachments)
    .filter(([, attachment]) => attachment.picture)
    .map(([part, attachment]) => ({
      node: {},
      wanted: `${name}/${part}`,
      art: attachment.picture!,
      settle: (picture) => {
        attachment.picture = picture;
      },
      // A face may go without brows.
      empty: () => {
        delete attachment.picture;
        return undefined;
      },
    }));

/** Names for things, one for each thing where that is possible. */
class Names<Thing> {
  readonly all: Record<string, Thing> = {};
  private readonly contents = new Map<string, string>();

  nameOf = (content: string) => [...this.contents].find(([, other]) => other === content)?.[0];

  /** The wanted name, or with a number behind it where another thing has it already. */
  add(wanted: string, content: string, thing: Thing): string {
    for (let i = 1; ; i++) {
      const name = i === 1 ? wanted : `${wanted}~${i}`;
      if (!this.contents.has(name)) {
        this.contents.set(name, content);
        this.all[name] = thing;
        return name;
      }
      if (this.contents.get(name) === content) return name;
    }
  }
}

async function named(all: Found[], measure: Measure): Promise<Record<string, DrawnPicture>> {
  const measured = await Promise.all(
    all.map(async ({ node, wanted, art, empty }) => {
      const { art: svg, density, insets, seen } = spread(art);
      const small = once(svg);
      const measured = await measure(small);
      const box = seen && measured ? common(measured, seen) : measured;
      if (!box && empty) return empty();
      const whose = `The picture of "${wanted ?? node.name ?? 'a node without name'}"`;
      if (!box) throw new Error(`${whose} is empty.`);
      const drawing = drawingOf(small, box, density);
      checkSize(drawing, whose);
      return pictureOf(drawing, insets);
    }),
  );
  const drawings = all.filter((_, i) => measured[i]);
  const made = measured.filter((picture) => picture !== undefined);
  const names = new Names<DrawnPicture>();
  const settle = ({ node, wanted, settle }: Found, i: number) => {
    const name = names.add(wanted ?? node.name ?? 'picture', made[i].drawing.key, made[i]);
    if (wanted !== undefined && name !== wanted) throw new Error(`Two pictures are called "${wanted}".`);
    settle(name);
    (node as Sized).picture ??= name;
  };
  // Names that somebody chose go before those that follow from a node.
  for (const [i, found] of drawings.entries()) if (found.wanted !== undefined) settle(found, i);
  for (const [i, found] of drawings.entries()) if (found.wanted === undefined) settle(found, i);
  return names.all;
}

function spread(art: Written): Exclude<Written, string> {
  if (typeof art === 'string') return { art };
  const { $drawing, ...more } = art as typeof art & { $drawing?: string };
  return { ...more, art: $drawing ?? art.art };
}

/** What lies in both. */
function common(box: Box, [left, top, width, height]: readonly [number, number, number, number]): Box | undefined {
  const [x, y] = [Math.max(box.x, left), Math.max(box.y, top)];
  const [right, bottom] = [Math.min(box.x + box.width, left + width), Math.min(box.y + box.height, top + height)];
  return right > x && bottom > y ? { x, y, width: right - x, height: bottom - y } : undefined;
}

function checkSize(drawing: Drawing, whose: string) {
  const [width, height] = pixelsOf(drawing);
  if (Math.max(width, height) <= largestSide) return;
  throw new Error(
    `${whose} has ${width} × ${height} pixels, and many phones show none of more than ${largestSide} a side. ` +
      'Say how much of it can be seen (`seen`), or give it fewer pixels a unit (`density`).',
  );
}

export function pictureOf(drawing: Drawing, insets?: PictureData['insets']): DrawnPicture {
  const { x, y, width, height } = drawing.box;
  const share = (value: number) => +value.toFixed(5);
  return { drawing, width, height, anchorX: share(-x / width), anchorY: share(1 + y / height), ...(insets && { insets }) };
}

/** A node is as large as what it shows, and its drawing's 0, 0 lies on its position, unless the scene says otherwise. */
function giveSize(node: Sized, pictures: Record<string, DrawnPicture>, rigs: Record<string, RigData>) {
  const { picture = askedPicture(node), rig } = node;
  delete node.picture;
  delete node.rig;
  const shown = picture ? pictures[picture] : rig ? rigBox(rigs[rig], pictures) : undefined;
  if (!shown) return;
  node.width ??= shown.width;
  node.height ??= shown.height;
  node.anchorX ??= shown.anchorX;
  node.anchorY ??= shown.anchorY;
}
