/*
 * Checks the cutting from the bare geometry up to a finger's swipe on a running stage. The first
 * table needs no stage; before each test a fresh one is built all the same, with a cake, a cherry
 * on it and a knife that listens over both. Tests then drag with the player and read the pieces,
 * the marks of the pen and the events that reach the table.
 */
import { engine, log, Node, type Point, SpriteFrame, stage, type Texture } from 'engine';
import { Graphics } from 'engine/drawing';
import { createPlayer, type Player } from 'engine/driver/player';
import { PhysicsBoxCollider, PhysicsPolygonCollider, RigidBody } from 'engine/physics';
import { beforeEach, expect, it, vi } from 'vitest';
import { ColliderUtils } from './ColliderUtils';
import { lineBox } from './LineBox';
import { area, PolygonUtil } from './PolygonUtil';
import { TexturePlusNew } from './TexturePlusNew';
import { UISplitTexture } from './UISplitTexture';

const points = (text: string): Point[] => text.split(' ').map((pair) => ({ x: +pair.split(',')[0], y: +pair.split(',')[1] }));
const square = '0,0 10,0 10,10 0,10';
/**
 * A block of 30 by 20 with a notch of 10 by 10 in its top, so its area is 500.
 */
const cup = '0,0 30,0 30,20 20,20 20,10 10,10 10,20 0,20';

// Each row holds a name, an outline, the line and the areas of the pieces. At height 15, each arm
// of the cup loses a tip of 10 by 5, which leaves 400; a line that ends inside the second arm cuts
// only the first.
it.each([
  ['across', square, '-1,4 11,4', [40, 60]],
  ['from corner to corner', square, '-1,-1 11,11', [50, 50]],
  ['that ends inside', square, '-1,4 5,4', []],
  ['along an edge', square, '-1,0 11,0', []],
  ['without length', square, '5,5 5,5', []],
  ['through both arms', cup, '-1,15 31,15', [50, 50, 400]],
  ['through one arm', cup, '-1,15 25,15', [50, 450]],
])('a cut %s', (_, shape, line, areas) => {
  const [from, to] = points(line);
  const pieces = PolygonUtil.lineCutPolygon(from, to, points(shape));
  // Sorted, so that the order in which the outline is walked does not matter.
  expect(pieces.map((piece) => Math.round(area(piece))).sort((a, b) => a - b)).toEqual(areas);
});

let player: Player;
let table: Node;
let knife: UISplitTexture;

function put(name: string, parent: Node, x = 0, y = 0, size = 0) {
  const node = new Node(name);
  node.setContentSize(size, size);
  node.setPosition(x, y);
  parent.addChild(node);
  return node;
}

beforeEach(async () => {
  engine.reset();
  log.print = undefined;
  player = createPlayer();
  // The cake's outline reaches 100 to each side of the table's place, so it spans 200 to 400
  // across and 500 to 700 upright.
  table = put('table', stage.scene!, 300, 600);
  const frame = { data: { width: 200, height: 200 } } as Texture;
  const cake = put('cake', table).addComponent(TexturePlusNew, { frame: new SpriteFrame('cake', frame) });
  put('cherry', cake.node, 0, 50);
  const graphics = put('line', table).addComponent(Graphics);
  knife = put('knife', table, 0, 0, 600).addComponent(UISplitTexture, { textureRoot: table, graphics, texturePlus: [cake] });
  // Lets the knife's start run, which fills its textures and adds the listeners.
  await player.wait(0.1);
});

/**
 * Passes both side edges of the cake at half its height. The wait outlasts the spring of 0.1
 * seconds, after which "split" is emitted.
 */
const swipe = () => player.drag({ x: 150, y: 600 }, { x: 450, y: 600 }).then(() => player.wait(0.3));

it('a swipe makes two pieces that spring apart with what lies on them', async () => {
  const split = vi.fn();
  table.on('split', split);
  await swipe();
  expect(knife.textures.map(({ node }) => [Math.round(node.y), node.children.length])).toEqual([
    [-20, 0],
    [20, 1],
  ]);
  expect([split.mock.calls.length, knife.graphics!.marks]).toEqual([1, []]);
});

// The red area lies beyond the cake's edge at 400 but on the swipe's way, which is enough to
// forbid the cut.
it.each<[string, () => unknown]>([
  ['across a red area', () => (knife.redAreas = [points('410,590 430,590 430,610 410,610')])],
  ['when the game is over', () => knife.node.emit('splitOff')],
])('nothing is cut %s', async (_, prepare) => {
  prepare();
  await swipe();
  expect(knife.textures).toHaveLength(1);
});

it('the last dash ends at the finger', () => {
  knife.drawDashedLine({ x: 300, y: 600 }, { x: 550, y: 600 });
  expect(knife.graphics!.marks.flatMap(({ outlines }) => outlines[0].points.map(({ x }) => x))).toEqual([0, 100, 120, 220, 240, 250]);
});

it("a box includes its border, a collider's shape its offset", () => {
  const box = put('box', table, 0, 0, 100);
  // Half of 100, doubled by the scale, reaches from 300 to exactly 400.
  expect([400, 401].map((x) => ColliderUtils.checkInRect({ x, y: 600 }, box, 2))).toEqual([true, false]);
  expect(ColliderUtils.isWPosInNodePhyPoly({ x: 305, y: 605 }, box)).toBeUndefined();
  box.addComponent(PhysicsPolygonCollider, { points: points(square), offset: { x: 20, y: 0 } });
  // The offset moves the shape to 320 to 330 in the world, so 305 misses it and 325 hits.
  expect([305, 325].map((x) => ColliderUtils.isWPosInNodePhyPoly({ x, y: 605 }, box))).toEqual([false, true]);
});

it('what falls on the line loses the game', async () => {
  const lost = vi.fn();
  table.on('gameOver', lost);
  // The floor hangs under the knife because lineBox emits on the grandparent, which is then the
  // table.
  const [line, stone] = [put('floor', knife.node, 0, 0, 50), put('stone', table, 0, 100, 50)];
  line.addComponent(RigidBody, { kind: 'static' });
  stone.addComponent(RigidBody);
  for (const node of [line, stone]) node.addComponent(PhysicsBoxCollider);
  line.addComponent(lineBox);
  await player.wait(2);
  expect(lost).toHaveBeenCalled();
});
