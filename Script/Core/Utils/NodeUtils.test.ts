/*
 * Tests `NodeUtils`, together with the geometry of `CCUtils`, `MathUtils`, `PointUtils` and
 * `AdapterUtils`, on real engine nodes. Each test starts from a newly opened bare stage and builds
 * its nodes with `tree`, which turns a short text into a hierarchy. Results that pass through
 * turns and scales are compared by `near`, which allows for rounding.
 */
import { openBareStage } from 'Script/Core/bare-stage';
import { Button, type Canvas, log, Node, type Point, stage, system } from 'engine';
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { AdapterUtils } from './AdapterUtils';
import { CCUtils } from './CCUtils';
import { MathUtils } from './MathUtils';
import { NodeUtils } from './NodeUtils';
import { PointUtils } from './PointUtils';

/** From "a(b(c) d)". */
function tree(text: string): Node {
  // "a(b(c) d)" puts a under top, b and d under a, and c under b. An opening bracket steps into
  // the node added last, so it has to follow a name.
  const top = new Node('top');
  let at = top;
  for (const part of text.match(/\w+|[()]/g) ?? []) {
    if (part === '(') at = at.children.at(-1)!;
    else if (part === ')') at = at.parent!;
    else at.addChild(new Node(part));
  }
  return top;
}
/**
 * Gives matchers instead of numbers, so it belongs on the expected side of `toEqual`.
 */
const near = ({ x, y }: Point) => ({ x: expect.closeTo(x, 6), y: expect.closeTo(y, 6) });

beforeEach(async () => {
  await openBareStage();
});

describe('finding nodes', () => {
  // A missing last name is an ordinary null; a missing name further up the path is also logged.
  it.each([
    ['a/b/c', 'c', []],
    ['a/b/x', undefined, []],
    ['a/x/c', undefined, ['查找子节点,路径a/x/c错了']],
    ['', undefined, ['传入的name不能为空']],
  ])('by the path "%s"', (path, name, errors) => {
    expect([NodeUtils.getChild(path, tree('a(b(c))'))?.name, log.texts('error')]).toEqual([name, errors]);
  });

  it('by name the first is found, the root included; a map keeps the last', () => {
    const top = tree('a(x(1)) b(x(2))');
    const [first, last] = top.children.map((node) => node.child('x')!);
    expect([NodeUtils.seekC(top, 'x'), NodeUtils.seekC(top, 'top'), NodeUtils.seekC(top, 'y')]).toEqual([first, top, null]);
    expect([NodeUtils.seekCN(top, 'b', 'x'), NodeUtils.seekCN(top, 'y', 'x')]).toEqual([last, null]);
    const map = {};
    NodeUtils.searchChildrenAndSaveInMapByParentName(top, 'top', map);
    // JavaScript lists integer-like keys first, hence '1' and '2' in front. The x key keeps its
    // early place although its value is the later node. The starting node itself isn't in the map.
    expect([Object.keys(map), map]).toEqual([['1', '2', 'a', 'x', 'b'], expect.objectContaining({ x: last })]);
    const below = {};
    NodeUtils.searchChildrenAndSaveInMapByParentName(top, 'a', below);
    expect(Object.keys(below)).toEqual(['1', 'x']);
  });

  it('children by a pattern, whatever its flags', () => {
    // With the g flag a regular expression remembers where it stopped, so the match of "item1"
    // would make the test of "item2" start at its end and fail.
    const names = NodeUtils.childrenCountByRegex(tree('item1 item2 other ITEM3'), '^item\\d$', 'gi').map(({ name }) => name);
    expect(names).toEqual(['item1', 'item2', 'ITEM3']);
  });
});

describe('places', () => {
  let turned: Node;
  let child: Node;
  beforeEach(() => {
    const top = tree('turned(child) other');
    stage.canvas!.node.addChild(top);
    [turned] = top.children;
    child = turned.children[0];
    // In the space of `top`, the child at 10, 0 is scaled to 20, turned by 90 degrees to 0, 20 and
    // so stands at 100, 70. The tests below build on these numbers.
    Object.assign(turned, { x: 100, y: 50, angle: 90, scale: 2 });
    child.setPosition(10, 0);
  });

  it('a node changes its parent and stays where it is on the screen', () => {
    const before = NodeUtils.getWorldPos(child);
    const other = turned.parent!.child('other')!;
    other.setPosition(-30, 7);
    // From 100, 70 to the other node at -30, 7 it is 130, 63.
    expect(CCUtils.convertNodePos(child, other)).toEqual(near({ x: 130, y: 63 }));
    NodeUtils.setParent(child, other);
    expect([child.parent, NodeUtils.getWorldPos(child), child.position]).toEqual([other, near(before), near({ x: 130, y: 63 })]);
  });

  it('world positions go through every turn and scale above', () => {
    const world = NodeUtils.getWorldPos(child);
    // Twenty units up in the world are ten along the child's x, because its parent is turned by 90
    // degrees and scaled by 2.
    expect(NodeUtils.getTryWorldPosOffset(child, { x: world.x, y: world.y + 20 })).toEqual(near({ x: 10, y: 0 }));
    NodeUtils.setWorldPosX(child, 3);
    NodeUtils.setWorldPosY(child, 4);
    expect(NodeUtils.getWorldPos(child)).toEqual(near({ x: 3, y: 4 }));
    const alone = new Node('alone');
    // Without a parent there is no space to convert from: the position reads as 0, 0 and setting
    // it changes nothing.
    expect([NodeUtils.getWorldPos(alone), NodeUtils.setWorldPos(alone, 3, 4), alone.x]).toEqual([{ x: 0, y: 0 }, undefined, 0]);
  });

  it('angles and scales add up', () => {
    child.angle = 10;
    expect([NodeUtils.getWorldAngle(child), NodeUtils.getScaleByAllParent(child)]).toEqual([100, 2]);
    // The world angle is 90 + 10, so 100 is taken from the child's own 10.
    NodeUtils.setWorldAngle(child, 0);
    expect(child.angle).toBe(-90);
  });

  it('remembers a place', () => {
    expect(NodeUtils.getRecordPosAtNode(child)).toBeUndefined();
    NodeUtils.recordPosAtNode(child);
    child.setPosition(0, 0);
    expect(NodeUtils.getRecordPosAtNode(child)).toEqual({ x: 10, y: 0 });
  });
});

// The frame is 100 wide once scaled. At 70, a picture of 200 reaches from -30 to 170 and leaves 20
// free at the left, where the frame begins at -50, so it moves to 50.
it.each([
  ['a small one is centred', 50, 30, 0],
  ['a large one leaves no gap at the left', 200, 70, 50],
  ['nor at the right', 200, -70, -50],
  ['and may else be where it is', 200, 20, 20],
])('a picture in its frame: %s', (_what, width, x, expected) => {
  const frame = tree('picture');
  const [picture] = frame.children;
  frame.setContentSize(50, 50);
  frame.scale = 2;
  picture.setContentSize(width / 2, width / 2);
  picture.scale = 2;
  picture.setPosition(x, -x);
  NodeUtils.checkChildPos(picture);
  // `toEqual` tells -0 from 0, and adding 0 turns the first into the second.
  expect([picture.x, picture.y + 0]).toEqual([expected, -expected + 0]);
});

it('boxes and corners', () => {
  const node = new Node('box');
  stage.scene!.addChild(node);
  node.setContentSize(100, 50);
  // The corners run from the top left to the top right, then to the bottom right and bottom left.
  expect(CCUtils.getPolygon(node)).toEqual([-50, 50, 50, -50].map((x, i) => near({ x, y: i < 2 ? 25 : -25 })));
  Object.assign(node, { anchorX: 0, scaleX: 2, x: 10, y: 20 });
  // The scaled width is 200 and starts at x because the anchor is 0; the height of 50 is centred
  // on 20 and so starts at -5.
  expect(NodeUtils.getBoundingBox(node)).toEqual({ x: 10, y: -5, width: 200, height: 50 });
  NodeUtils.scaleLimitToSize(node, { width: 50, height: 100 });
  expect(node.scale).toBe(0.5);
});

it('removes children from a place on', () => {
  const top = tree('a b c');
  // A negative place and a missing one are each logged and remove nothing.
  NodeUtils.removeChildrenFromIndex(top, -1);
  NodeUtils.removeChildrenFromIndex(top);
  expect([top.children.length, log.texts('error').length]).toEqual([3, 2]);
  NodeUtils.removeChildrenFromIndex(top, 1);
  expect(top.children.map(({ name }) => name)).toEqual(['a']);
});

it('a node that is touched no more keeps the listeners of others', () => {
  const [own, other, click] = [vi.fn(), vi.fn(), vi.fn()];
  const node = new Node('a');
  node.on('touchend', own, node);
  node.on('touchend', other, other);
  const button = node.addComponent(Button);
  button.onClick(click);
  NodeUtils.setTouchEnabledFalse(node);
  NodeUtils.setTouchEnabledFalse(button);
  node.emit('touchend');
  // The node drops listeners registered with itself as owner, so the one owned by `other` still
  // hears the touch.
  expect([own, other, click].map((hear) => hear.mock.calls.length)).toEqual([0, 1, 0]);
});

describe('arithmetic', () => {
  it.each([
    [5, 1, 7, 5],
    [5, 1, 0, 1],
    [1, 5, 3, 3],
  ])('clamp(%d, %d, %d) is %d', (a, b, value, expected) => expect(MathUtils.clamp(a, b, value)).toBe(expected));

  // Going both ways, x has come 0.5 and y 0.2, and the expected share is 0.2. An axis without
  // distance doesn't count, and without any distance there is no share.
  it.each<[string, Point, Point, Point, number | undefined]>([
    ['both ways', { x: 5, y: 2 }, { x: 0, y: 0 }, { x: 10, y: 10 }, 0.2],
    ['across', { x: 5, y: 2 }, { x: 0, y: 0 }, { x: 10, y: 0 }, 0.5],
    ['down', { x: 5, y: -2 }, { x: 0, y: 0 }, { x: 0, y: -4 }, 0.5],
    ['nowhere', { x: 5, y: 2 }, { x: 1, y: 1 }, { x: 1, y: 1 }, undefined],
  ])('how far one has come: %s', (_what, at, start, end, share) => expect(PointUtils.getCurPosPercent(at, start, end)).toBe(share));

  it('angles, circles and means', () => {
    const circle = PointUtils.getCirclePointsList({ x: 1, y: 0 }, 1, 4);
    expect(circle).toEqual([near({ x: 2, y: 0 }), near({ x: 1, y: 1 }), near({ x: 0, y: 0 }), near({ x: 1, y: -1 })]);
    expect(PointUtils.calMidPoint(circle)).toEqual(near({ x: 1, y: 0 }));
    expect(PointUtils.getMaxRectFromPointList(circle)).toMatchObject({ x: 0, y: -1, width: 2, height: 2 });
    const directions = [1, -1].flatMap((x) => [1, -1].map((y) => PointUtils.getAngleByVector({ x, y })));
    expect(directions).toEqual([45, -45, 135, -135]);
    expect(PointUtils.extendVectorToLen({ x: 3, y: 4 }, 10)).toEqual(near({ x: 6, y: 8 }));
    // An empty list and a vector without length give 0, 0 rather than a division by zero.
    expect([PointUtils.calMidPoint([]), PointUtils.vectorToVectorUnit({ x: 0, y: 0 })]).toEqual(Array(2).fill({ x: 0, y: 0 }));
  });
});

describe('a canvas', () => {
  // Taken while the tests are being collected, before any of them replaces the window, so that
  // `afterAll` can put it back.
  const { window } = system;
  afterAll(() => {
    system.window = window;
  });

  // The long phone fits by width: 750 / 375 is 2, and 812 becomes 1624. The tablet fits by height:
  // 1334 / 1024 times 768 is 1000.5.
  it.each([
    ['a phone like the design', 750, 1334, 'width', 750, 1334, 0],
    ['a long phone', 375, 812, 'width', 750, 1624, 80],
    ['a tablet', 768, 1024, 'height', 1000.5, 1334, 0],
  ])('on %s', (_what, width, height, fits, seenWidth, seenHeight, room) => {
    system.window = { width, height };
    const { canvas } = stage;
    AdapterUtils.adapterCanvas(canvas as Canvas);
    expect([canvas!.fitWidth, canvas!.fitHeight]).toEqual([fits === 'width', fits === 'height']);
    expect([canvas!.node.width, canvas!.node.height]).toEqual([seenWidth, seenHeight]);
    expect(AdapterUtils.topRoom()).toBe(room);
  });
});
