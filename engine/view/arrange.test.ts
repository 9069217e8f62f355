/*
 * Checks sizes and places of labels, edges and layouts on real nodes in the stage's scene.
 * `engine.reset` runs before each test, `box` puts a node of known size under a parent, and
 * `frame` plays one whole frame, after which dependent sizes must be settled. Places are centres
 * measured from the parent's centre, so expected numbers follow from half sizes, margins and gaps.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { engine } from '../clock/clock';
import { Node } from '../node/node';
import { stage } from '../stage/stage';
import { system } from '../system/system';
import { Edges } from './edges';
import { Label } from './label';
import { Layout } from './layout';

beforeEach(() => engine.reset());

/**
 * The default parent is looked up at each call, so it is the scene of the running test and not one
 * from before the reset.
 */
const box = (name: string, width: number, height: number, parent = stage.scene!) => {
  const node = new Node(name);
  node.setContentSize(width, height);
  parent.addChild(node);
  return node;
};
const frame = () => engine.advance(1 / 60);

describe('a label', () => {
  test('has its size after the frame: as wide as its text, or as high as its lines', () => {
    const label = box('label', 0, 0).addComponent(Label, { text: '通关', size: 20 });
    frame();
    // Two characters of size 20 are 40 wide, and one line is 25 high.
    expect([label.node.width, label.node.height]).toEqual([40, 25]);
    label.overflow = 'wrap';
    label.text = '通关帮她升级';
    // Six characters need 120, so a width of 60 breaks them into two lines of 25.
    label.node.width = 60;
    frame();
    expect([label.node.width, label.node.height]).toEqual([60, 50]);
  });

  test('shrinks into its node and keeps the node’s size', () => {
    // Eleven characters of size 20 would be about 220 wide, more than the node's 100.
    const label = box('label', 100, 25).addComponent(Label, { text: '再通过五关就可以解锁啦', size: 20, overflow: 'shrink' });
    frame();
    expect(label.layout.height).toBeLessThanOrEqual(25.01);
    expect([label.node.width, label.node.height]).toEqual([100, 25]);
  });

  test('its lines are made once for each change', () => {
    const label = box('label', 0, 0).addComponent(Label, { text: 'a' });
    const { layout } = label;
    frame();
    // The same object, not just an equal one: a frame without a change must not lay out the text
    // again.
    expect(label.layout).toBe(layout);
    label.text = 'b';
    expect(label.layout).not.toBe(layout);
  });

  test('a number written as text reads back', () => {
    const label = box('label', 0, 0).addComponent(Label);
    label.text = 10 as unknown as string;
    frame();
    expect([label.layout.lines[0].text, Number.parseInt(label.text, 10)]).toEqual(['10', 10]);
  });
});

describe('edges', () => {
  test.each([
    [{ left: 10 }, { x: -340, y: 7, width: 50 }],
    [{ right: 10 }, { x: 340, y: 7, width: 50 }],
    [{ top: 80 }, { x: 0, y: 395, width: 50 }],
    [
      { left: 10, right: 30 },
      { x: -10, y: 7, width: 710 },
    ],
  ])('%j', (edges, place) => {
    const parent = box('parent', 750, 1000);
    const node = box('node', 50, 50, parent);
    node.y = 7;
    node.addComponent(Edges, edges);
    // Read without a frame in between, so adding the component must already place the node. With
    // left 10 and right 30 the width is 750 - 40 = 710 and the centre -375 + 10 + 355 = -10; y
    // keeps its 7, as no vertical margin is given.
    expect({ x: node.x, y: node.y, width: node.width }).toEqual(place);
  });

  test('follow the parent’s size and a changed margin, but not a script that moves the node', () => {
    const parent = box('parent', 750, 1000);
    const node = box('node', 50, 50, parent);
    const edges = node.addComponent(Edges, { top: 0 });
    edges.top! += 80;
    frame();
    // Half the parent's height less margin and half the node: 500 - 80 - 25.
    expect(node.y).toBe(395);
    node.y = 0;
    frame();
    // Nothing that the edges depend on has changed, so the script's value stays. The new parent
    // height below places the node again, at 600 - 80 - 25 = 495.
    expect(node.y).toBe(0);
    parent.height = 1200;
    frame();
    expect(node.y).toBe(495);
  });

  test('of a top-level node are those of the window, also once it outlives its scene', () => {
    const shield = box('shield', 1, 1);
    shield.addComponent(Edges, { left: 0, right: 0, top: 0, bottom: 0 });
    const place = () => [shield.width, shield.height, shield.x, shield.y];
    // Here places count from a corner of the window, so the centre of 750 by 1334 is 375, 667.
    expect(place()).toEqual([750, 1334, 375, 667]);
    stage.keep(shield);
    system.window = { width: 750, height: 2000 };
    frame();
    expect(place()).toEqual([750, 2000, 375, 1000]);
    // Has the same proportions as the 750 by 1334 expected at first.
    system.window = { width: 375, height: 667 };
  });

  test('fill the parent through two levels in one frame', () => {
    const parent = box('parent', 750, 1000);
    const all = { left: 0, right: 0, top: 0, bottom: 0 };
    const middle = box('middle', 1, 1, parent);
    const inner = box('inner', 1, 1, middle);
    // The inner node gets its edges first and may be visited while the middle one still has its
    // old size. The layout step repeats its rounds until nothing changes, at most four times, so
    // one frame is enough.
    inner.addComponent(Edges, all);
    middle.addComponent(Edges, all);
    parent.height = 1234;
    frame();
    expect([inner.width, inner.height]).toEqual([750, 1234]);
  });
});

describe('a layout', () => {
  const row = (properties: Partial<Layout>, count = 3) => {
    const parent = box('row', 300, 100);
    const children = Array.from({ length: count }, (_, index) => box(`${index}`, 50, 40, parent));
    return { parent, children, layout: parent.addComponent(Layout, properties) };
  };
  const places = (nodes: Node[]) => nodes.map(({ x, y }) => [x, y]);

  test('closes up when a child hides, and leaves a child that is moved alone', () => {
    const { children } = row({ gapX: 10 });
    // The first centre is -150 + 25 = -125, and each next one is 50 + 10 further.
    expect(places(children)).toEqual([
      [-125, 0],
      [-65, 0],
      [-5, 0],
    ]);
    children[0].active = false;
    frame();
    expect(places(children.slice(1))).toEqual([
      [-125, 0],
      [-65, 0],
    ]);
    children[2].x = 99;
    frame();
    expect(children[2].x).toBe(99);
  });

  test('a column grows with its children', () => {
    const { parent, children } = row({ direction: 'column', gapY: 10, resize: true });
    // Three heights of 40 and two gaps of 10 make 140; the first centre is 70 - 20 = 50.
    expect([parent.height, places(children)]).toEqual([
      140,
      [
        [0, 50],
        [0, 0],
        [0, -50],
      ],
    ]);
  });

  test('a grid begins a new row where the width ends', () => {
    const { parent, children } = row({ direction: 'grid', gapX: 50, gapY: 10, resize: true }, 4);
    // Three widths of 50 and two gaps of 50 fill 250 exactly, so the third child still fits and
    // the fourth begins a new row. Two rows of 40 and a gap of 10 give the height 90.
    parent.width = 250;
    frame();
    expect(parent.height).toBe(90);
    expect(places(children)).toEqual([
      [-100, 25],
      [0, 25],
      [100, 25],
      [-100, -25],
    ]);
  });

  test('knows the size of a text in it within one frame', () => {
    const { parent, children } = row({ gapX: 10 });
    children[0].addComponent(Label, { text: '一二三四五', size: 20 });
    frame();
    // Five characters of size 20 widen the first child from 50 to 100. The second follows in the
    // same frame because texts are measured before layouts.
    expect(places(children)[1][0]).toBe(-150 + 100 + 10 + 25);
    expect(parent.width).toBe(300);
  });
});
