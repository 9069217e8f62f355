import { Button, Canvas, Figure, Label, Node, ScrollView } from 'engine/scene';
import type { NodeData, RigData } from 'jsx';
import { describe, expect, it } from 'vitest';
import type { Box } from '../pictures/drawing';
import { compile } from './compile';

/** Drawings here are rectangles, and a rectangle is its own box. */
const rect = (x: number, y: number, width: number, height: number) => `<rect x="${x}" y="${y}" width="${width}" height="${height}"/>`;
const measure = async (svg: string): Promise<Box | undefined> => {
  const [x, y, width, height] = [...svg.matchAll(/="([-\d.]+)"/g)].map(([, value]) => +value);
  return height === undefined ? undefined : { x, y, width, height };
};
const made = (written: unknown, extra = {}) => compile(written, extra, measure);

const find = (nodes: NodeData[], name: string): NodeData =>
  nodes.flatMap((node) => (node.name === name ? [node] : node.children ? [find(node.children, name)] : [])).find(Boolean)!;
const frameOf = (node: NodeData) => (node.components![0].frame as { $frame: string }).$frame;

describe('a node', () => {
  it('takes the size of its drawing, and stands where the drawing has its own 0, 0', async () => {
    const { nodes } = await made(Node({ name: 'lamp', picture: rect(-10, -80, 40, 100) }));
    expect(nodes[0]).toMatchObject({ width: 40, height: 100, anchorX: 0.25, anchorY: 0.2 });
  });

  it('can have an anchor outside of itself', async () => {
    const { nodes } = await made(Node({ name: 'moon', picture: rect(100, -300, 50, 50) }));
    expect(nodes[0]).toMatchObject({ anchorX: -2, anchorY: -5 });
  });

  it('keeps what the scene says itself', async () => {
    const { nodes } = await made(Node({ name: 'door', size: [88, 99], anchor: [0.5, 0], picture: rect(0, 0, 10, 10) }));
    expect(nodes[0]).toMatchObject({ width: 88, height: 99, anchorX: 0.5, anchorY: 0 });
  });
});

describe('pictures', () => {
  it('are called like their nodes, and numbered where a name is taken', async () => {
    const { nodes, pictures } = await made([
      Node({ name: 'star', picture: rect(0, 0, 1, 1) }),
      Node({ name: 'star', picture: rect(0, 0, 2, 2) }),
      Node({ name: 'twin', picture: rect(0, 0, 1, 1) }),
      Node({ name: 'sun', picture: { art: rect(0, 0, 3, 3), name: 'star~2' } }),
    ]);
    expect(nodes.map(frameOf)).toEqual(['star', 'star~3', 'twin', 'star~2']);
    expect(pictures.twin.drawing).toEqual(pictures.star.drawing);
  });

  it('of "#" and "$" nodes bear the plain name, which levels ask for', async () => {
    const { pictures, nodes, missing } = await made([
      Node({ name: 'fox', picture: rect(0, 0, 1, 1) }),
      Node({ name: '#fox', picture: rect(0, 0, 40, 40) }),
      Node({ name: '$fox' }),
      Node({ name: '#ghost' }),
    ]);
    expect(pictures.fox.width).toBe(40);
    expect(nodes[2].width).toBe(40);
    expect(missing).toEqual(['ghost']);
  });

  it('of such a node that have another name are found by both', async () => {
    const { pictures, missing } = await made(Node({ name: '#R2-1', picture: { art: rect(0, 0, 7, 7), name: 'curtain' } }));
    expect(pictures['R2-1']).toBe(pictures.curtain);
    expect(missing).toEqual([]);
  });

  it.each([
    [
      'Two pictures are called "cat"',
      [Node({ name: '#cat', picture: rect(0, 0, 1, 1) }), Node({ name: '$cat', picture: rect(0, 0, 2, 2) })],
    ],
    ['The picture of "air" is empty', Node({ name: 'air', picture: '<g/>' })],
    ['"street" has 2100 × 300 pixels', Node({ name: 'street', picture: { art: rect(0, 0, 2100, 300), density: 1 } })],
    ['A drawing stands among the nodes', Node({ name: 'box', children: rect(0, 0, 1, 1) })],
  ])('tells: %s', (fault, scene) => expect(made(scene)).rejects.toThrow(fault));

  it('give their size to every node that names them', async () => {
    const { nodes } = await made([Node({ name: 'sun', picture: rect(-10, -80, 40, 100) }), Node({ name: 'moon', picture: 'sun' })]);
    expect(nodes[1]).toMatchObject({ width: 40, height: 100, anchorX: 0.25 });
  });

  it('end where nobody can see them, and stay in their place', async () => {
    const picture = { art: rect(-2000, 100, 6000, 900), seen: [-100, -200, 1000, 1600] as const };
    const { nodes, pictures } = await made(Node({ name: 'road', picture }));
    expect(pictures.road.drawing.box).toEqual({ x: -100, y: 100, width: 1000, height: 900 });
    expect(nodes[0]).toMatchObject({ width: 1000, height: 900, anchorX: 0.1 });
  });

  it('can be there before a node shows them', async () => {
    const { pictures, missing } = await made(Node({ name: 'mood', picture: 'happy' }), { happy: rect(0, 0, 5, 5) });
    expect(pictures.happy.width).toBe(5);
    expect(missing).toEqual([]);
  });
});

describe('links between nodes', () => {
  it('lead from a list to what scrolls in it', async () => {
    const list = (name: string) => ScrollView({ name, size: [300, 400], children: Label({ text: name }) });
    const { nodes } = await made(Canvas({ children: [list('near'), list('far')] }));
    expect(find(nodes, 'far').components![0].content).toEqual({ $node: 'Canvas/far/view/content' });
  });

  it('that lead nowhere are told', () =>
    expect(made(Button({ name: 'go', components: [{ type: 'Opener', door: { $node: 'dor' } }] }))).rejects.toThrow(
      'No node is called "dor"',
    ));
});

it('takes figures apart: each part a picture, the node as large as the figure', async () => {
  const bone = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };
  const rig: RigData = {
    bones: [
      { ...bone, name: 'body' },
      { ...bone, name: 'arm', parent: 'body', x: 20, y: -40, rotation: 90 },
    ],
    slots: [
      { name: 'body', bone: 'body', attachment: 'body' },
      { name: 'hand', bone: 'arm', attachment: 'hand' },
    ],
    attachments: { body: { picture: rect(-20, -60, 40, 60), x: 0, y: 0 }, hand: { picture: rect(0, -5, 30, 10), x: 0, y: 0 } },
    animations: {},
  };
  const { nodes, pictures, rigs } = await made([Figure({ name: 'boy', rig }), Figure({ name: 'brother', rig })]);
  expect(Object.keys(pictures)).toEqual(['boy/body', 'boy/hand']);
  expect(rigs.boy.attachments.hand.picture).toBe('boy/hand');
  expect(nodes.map((node) => node.components![0].rig)).toEqual([{ $rig: 'boy' }, { $rig: 'boy' }]);
  // The arm hangs down from the shoulder and ends above the feet.
  expect(nodes[0]).toMatchObject({ width: 45, height: 60, anchorX: 0.44444, anchorY: 0 });
  expect(rig.attachments.hand.picture).toContain('<rect');
});
