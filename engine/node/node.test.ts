/*
 * Exercises nodes from outside, through the engine's public index: places and boxes, shapes, the
 * order of children, paths, opacity, listeners and clones. Small trees come from `make`, and
 * `names` turns a child list into a string such as "abcd" that is easy to compare. Whatever
 * depends on sorting runs through `asScript`, because the list is put in order only when a script
 * has returned to the engine; checks inside the script see the state before that, checks after it
 * the sorted one.
 */
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { Component, component, engine, Node, type Point, pointInPolygon, type Rect, rectMeetsPolygon, rectsMeet, stage, stored } from '..';

/**
 * The fields go through the node's setters, so clamping and the like apply here too, and they are
 * set before any child is added.
 */
const make = (name: string, fields: Partial<Node> = {}, ...children: Node[]) => {
  const node = Object.assign(new Node(name), fields);
  for (const child of children) node.addChild(child);
  return node;
};
const names = (node: Node) => node.children.map(({ name }) => name).join('');
/**
 * Adding 0 turns -0 into 0, which `toEqual` would otherwise tell apart.
 */
const round = (point: Point) => [Math.round(point.x * 1e6) / 1e6 + 0, Math.round(point.y * 1e6) / 1e6 + 0];
/**
 * Posts the script and runs one frame of no duration, so the sort that follows a script has
 * happened when this returns.
 */
const asScript = (script: () => void) => {
  engine.post(script);
  engine.advance(0);
};

afterEach(() => engine.reset());

// For the mirrored parent, the point lies at 110 in the parent and so at 50 - 110 = -60 in the
// world. A `rotation` of -810 must land where an `angle` of 90 does: it counts the other way, and
// whole turns drop out.
describe('spaces', () => {
  // Where the point (10, 0) of a node at (100, 0) lies in the world, and where the box of that node is.
  test.each<[string, Partial<Node>, Partial<Node>, number[], Rect]>([
    ['plain', {}, {}, [110, 0], { x: 80, y: -5, width: 40, height: 10 }],
    ['turned', { angle: 90 }, {}, [0, 110], { x: -5, y: 80, width: 10, height: 40 }],
    ['turned by any number of times', { rotation: -90 - 720 }, {}, [0, 110], { x: -5, y: 80, width: 10, height: 40 }],
    ['mirrored parent', { scaleX: -1, x: 50 }, {}, [-60, 0], { x: -70, y: -5, width: 40, height: 10 }],
    ['mirrored itself', { y: 1 }, { scaleX: -2 }, [80, 1], { x: 60, y: -4, width: 80, height: 10 }],
    ['turned in a squeezed parent', { scaleX: 0.5 }, { angle: 90 }, [50, 10], { x: 47.5, y: -20, width: 5, height: 40 }],
  ])('%s', (_name, parent, own, inWorld, box) => {
    const child = make('child', { x: 100, width: 40, height: 10, ...own });
    make('parent', parent, child);
    expect(round(child.toWorld({ x: 10, y: 0 }))).toEqual(inWorld);
    expect(round(child.toLocal(child.toWorld({ x: 3, y: 4 })))).toEqual([3, 4]);
    const { x, y, width, height } = child.boundingBoxToWorld();
    expect([...round({ x, y }), ...round({ x: width, y: height })]).toEqual([box.x, box.y, box.width, box.height]);
    // Corners start at the top left, and the third is the opposite one. With the anchor in the
    // middle, a box of 40 by 10 has its top left at (-20, 5).
    const [topLeft, , bottomRight] = child.corners();
    expect(round(topLeft)).toEqual(round(child.toWorld({ x: -20, y: 5 })));
    // Points on the edge belong to the node; 20.01 is just past the right edge at 20.
    for (const [point, inside] of [
      [topLeft, true],
      [bottomRight, true],
      [child.toWorld({ x: 20.01, y: 0 }), false],
    ] as const)
      expect(child.contains(point)).toBe(inside);
  });

  test('places follow every change above them', () => {
    const leaf = make('leaf', { x: 1 });
    const middle = make('middle', { x: 10 }, leaf);
    const top = make('top', { x: 100 }, middle);
    const other = make('other', { x: 1000 });
    // Reading the place after every step would reveal a stale one. Doubling the middle's scale
    // gives 200 + 10 + 2 * 1 = 212; under a new parent the leaf keeps its local x of 1, hence
    // 1001.
    const at = () => leaf.worldPosition.x;
    expect(at()).toBe(111);
    top.x = 200;
    expect(at()).toBe(211);
    middle.scale = 2;
    expect(at()).toBe(212);
    leaf.parent = other;
    expect(at()).toBe(1001);
    leaf.parent = null;
    expect(at()).toBe(1);
  });

  // With the anchor at the left edge the box begins at the position itself, 5, instead of half a
  // width before it.
  test('a changed anchor moves the box, not the position', () => {
    const node = make('node', { x: 5, width: 10, height: 10 });
    node.anchorX = 0;
    expect([node.worldPosition.x, node.boundingBox().x]).toEqual([5, 5]);
  });

  // There is no way back from a scale of 0, so `toLocal` answers with the origin rather than with
  // NaN or infinity.
  test('a node squeezed to nothing holds no point', () => {
    const node = make('node', { width: 10, height: 10, scale: 0 });
    expect([node.contains({ x: 0, y: 0 }), pointInPolygon({ x: 0, y: 0 }, node.corners()), node.toLocal({ x: 3, y: 3 })]).toEqual([
      false,
      false,
      { x: 0, y: 0 },
    ]);
  });
});

describe('shapes', () => {
  // The dent is a notch from below with its tip at (10, 10). At height 5 the left leg reaches from
  // x = 1.67 to 5, so (3, 5) is inside and (10, 5) is not.
  const arrow = [
    { x: 0, y: 0 },
    { x: 10, y: 10 },
    { x: 20, y: 0 },
    { x: 10, y: 30 },
  ];
  test.each([
    [10, 20, true],
    [10, 5, false],
    [2, 1, false],
    [3, 5, true],
  ])('(%i, %i) in a polygon with a dent: %s', (x, y, inside) => expect(pointInPolygon({ x, y }, arrow)).toBe(inside));

  // The rows take different ways through `rectMeetsPolygon`. Across the arrow, neither shape has a
  // corner in the other, so only the crossing edges tell; around it, the arrow's corners lie in
  // the rectangle; inside, it is the other way round.
  test.each<[string, Rect, boolean, boolean]>([
    ['in the dent', { x: 9, y: 1, width: 2, height: 3 }, true, false],
    ['across it', { x: -5, y: 3, width: 40, height: 1 }, true, true],
    ['around it', { x: -5, y: -5, width: 60, height: 60 }, true, true],
    ['inside', { x: 9, y: 15, width: 2, height: 2 }, true, true],
    ['edge to edge', { x: 20, y: 40, width: 2, height: 2 }, false, false],
  ])('a rectangle %s', (_name, rect, meetsBox, meetsPolygon) => {
    expect(rectsMeet(rect, { x: 0, y: 0, width: 20, height: 30 })).toBe(meetsBox);
    expect(rectMeetsPolygon(rect, arrow)).toBe(meetsPolygon);
  });
});

describe('order of children', () => {
  let parent: Node;
  beforeEach(() => {
    parent = make('parent', {}, ...'abcd'.split('').map((name) => make(name)));
  });

  test('z-orders handed out in a loop over the list sort it once the script is done', () => {
    let inside = '';
    asScript(() => {
      // The z-orders become 0, -0.5, -1 and -1.5, so the sorted list is the reverse, while the
      // loop still walks the old order.
      parent.children.forEach((child, i) => {
        child.zIndex = -i / 2;
      });
      inside = names(parent);
    });
    expect([inside, names(parent)]).toEqual(['abcd', 'dcba']);
  });

  test('a dragged node stays the last among equals when it gets its old z-order back', () => {
    asScript(() => (parent.child('b')!.zIndex = Node.MAX_Z_INDEX));
    expect(names(parent)).toBe('acdb');
    let last = '';
    // All four are equal again, and equals keep the order they have in the list, so b does not
    // return to its old place.
    asScript(() => {
      parent.child('b')!.zIndex = 0;
      last = parent.children.at(-1)!.name;
    });
    expect([last, names(parent)]).toEqual(['b', 'acdb']);
  });

  // A moved child is taken out before the index is applied: d goes into "abc" at 1, and -1 means
  // after the last of those left. The last two rows change nothing, as a node can't be put under
  // its own descendant.
  test.each<[string, () => void, string, string]>([
    ['index written', () => (parent.child('d')!.siblingIndex = 1), 'adbc', 'adbc'],
    ['to the end', () => (parent.child('a')!.siblingIndex = -1), 'bcda', 'bcda'],
    ['inserted', () => parent.insertChild(make('x'), 2), 'abxcd', 'abxcd'],
    ['appended under a higher one', () => parent.addChild(make('x', { zIndex: -1 })), 'abcdx', 'xabcd'],
    ['appended with a z-order', () => parent.addChild(make('x'), -1), 'abcdx', 'xabcd'],
    ['same parent again', () => (parent.child('a')!.parent = parent), 'abcd', 'abcd'],
    ['into itself', () => parent.child('a')!.addChild(parent), 'abcd', 'abcd'],
  ])('%s: at once, and sorted later', (_name, change, atOnce, later) => {
    let inside = '';
    asScript(() => {
      change();
      inside = names(parent);
    });
    expect([inside, names(parent)]).toEqual([atOnce, later]);
  });

  test('a list can be walked while its nodes go', () => {
    const gone: string[] = [];
    // The loop holds the list it began with; each child that leaves gives the parent a new one, so
    // none is skipped.
    for (const child of parent.children) {
      child.destroy();
      gone.push(child.name);
    }
    expect([gone.join(''), parent.children.length]).toEqual(['abcd', 0]);
  });
});

test('nodes are found by path, also names with a slash', () => {
  // `find` tries the whole rest as a name, then cuts at each slash in turn. Below a, "b" leads
  // nowhere, but "b/c" does. Of the two nodes named a, the first wins.
  const top = make('top', {}, make('a', {}, make('b/c', {}, make('#o6(1)'))), make('a'));
  expect([top.find('a/b/c/#o6(1)')?.name, top.find('a/x'), top.find('a')]).toEqual(['#o6(1)', null, top.children[0]]);
});

test('opacity is clamped, and what is seen of a node counts its changes', () => {
  const node = make('node', { opacity: 300 });
  expect(node.opacity).toBe(255);
  const { version } = node;
  // 400 is clamped to the 255 it already has, and x was 0 before, so neither counts as a change.
  node.opacity = 400;
  node.x = 0;
  expect(node.version).toBe(version);
  node.opacity = -5;
  expect([node.opacity, node.version > version]).toEqual([0, true]);
});

describe('listeners', () => {
  let node: Node;
  let heard: string[];
  const hear = (what: string) => () => heard.push(what);
  beforeEach(() => {
    node = new Node('node');
    heard = [];
  });

  test('one that goes during an event is not called, one that comes waits for the next', () => {
    const later = hear('later');
    // The walk keeps to the old list, where `later` is now marked as removed. In the second round
    // another new listener is added, but beyond the length taken at the start, so "new" is heard
    // once.
    node.on('event', () => {
      heard.push('first');
      node.off('event', later);
      node.on('event', hear('new'));
    });
    node.on('event', later);
    node.emit('event');
    expect(heard).toEqual(['first']);
    node.emit('event');
    expect(heard).toEqual(['first', 'first', 'new']);
  });

  test('values arrive, `once` is over before it runs, the same binding counts once', () => {
    // Were it still bound, the inner `emit` would call it again without end. Instead that one
    // reaches only `twice`, and the outer one reaches it afterwards: one x from each.
    node.once('event', (a: number, b: number) => {
      heard.push(`${a + b}`);
      node.emit('event', 5, 5);
    });
    const twice = hear('x');
    node.on('event', twice);
    node.on('event', twice);
    node.emit('event', 1, 2);
    expect(heard).toEqual(['3', 'x', 'x']);
  });

  test.each<[string, (inside: Component) => void, string]>([
    ['one by identity', () => node.off('touchend', plain), 'own other inside'],
    ['all of an owner', () => node.offOwner(node), 'plain other inside'],
    ['all of a kind, whoever owns them', () => node.off('touchend'), 'inside'],
    ['none that a component uses inside', (component) => node.offOwner(component), 'plain own other inside'],
    ['with the node taken out and cleaned up', () => node.removeFromParent(), 'inside'],
  ])('removed: %s', (_name, remove, left) => {
    // The node has no parent here, so `removeFromParent` only cleans up, which spares what a
    // component bound inside.
    const inside = node.addComponent(class extends Component {});
    node.on('touchend', plain);
    node.on('touchend', hear('own'), node);
    node.on('touchend', hear('other'), {});
    node.onInside('touchend', hear('inside'), inside);
    remove(inside);
    node.emit('touchend');
    expect(heard.join(' ')).toBe(left);
    expect(node.hasListener('touchend')).toBe(left !== 'inside');
  });
  // One shared function, since `off` finds a listener by identity; `hear` makes a new one at each
  // call.
  const plain = () => heard.push('plain');
});

/**
 * `stored` marks what a clone carries over; `notStored` starts again from its initial value.
 */
@component('Links')
class Links extends Component {
  @stored nodes: (Node | null)[] = [];
  @stored table: { size: number; at: Node | null } = { size: 1, at: null };
  @stored partner: Links | null = null;
  notStored = 1;
}

test('a clone copies stored properties as they are; what points into the tree points into the copy', () => {
  const outside = new Node('outside');
  const original = make('top', { x: 7, scaleX: -1, opacity: 9, color: '#ff0000', active: false, zIndex: 3 }, make('child'));
  // The partner sits deeper in the tree than the component that points to it. That works because
  // all copies are made before any stored field is translated.
  const links = original.addComponent(Links);
  const partner = original.children[0].addComponent(Links, { enabled: false });
  Object.assign(links, { nodes: [original, original.children[0], outside, null], table: { size: 5, at: original }, partner, notStored: 2 });
  Object.assign(original, { levelId: 5 });
  original.on('event', () => {});
  const copy = original.clone();
  const copied = copy.getComponent(Links)!;
  // Nodes of the tree are swapped for their copies; one from outside stays the same node.
  expect(copied.nodes).toEqual([copy, copy.children[0], outside, null]);
  expect([copied.table.size, copied.table.at, copied.partner, copied.notStored]).toEqual([5, copy, copy.children[0].components[0], 1]);
  expect([copied.partner?.enabled, 'levelId' in copy, copy.hasListener('event'), copy.parent]).toEqual([false, false, false, null]);
  const { x, scaleX, opacity, color, active, zIndex } = copy;
  expect({ x, scaleX, opacity, color, active, zIndex }).toEqual({
    x: 7,
    scaleX: -1,
    opacity: 9,
    color: '#ff0000',
    active: false,
    zIndex: 3,
  });
  // Plain records are rebuilt, so the two tables are separate.
  copied.table.size = 6;
  expect(links.table.size).toBe(5);
  stage.scene!.addChild(copy);
  expect(copy.activeInHierarchy).toBe(false);
});
