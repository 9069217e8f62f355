/*
 * Checks where a dragged thing is drawn while it is in the hand and where it lies afterwards. The
 * first test relies on `orderDrawing` alone; the second has a node called `handle`, whose start
 * and end go through `DragOrder`. The order is noted during the move, since the drop undoes it.
 */
import { engine, type Node } from 'engine';
import { item, rehearse, thing } from 'tools/workbench/rehearsal';
import { afterEach, expect, test } from 'vitest';
import { type Drag, DragOrder, LevelDramaBase, level } from '..';

const namesIn = (layer: Node) => layer.children.map(({ name }) => name);

@level('LevelRaver12_1234')
class Attic extends LevelDramaBase {
  order = new DragOrder(this);
  /** The dragged thing's siblings and its children, as they were drawn in the hand. */
  inHand: string[][] = [];

  override startGame() {
    this.orderDrawing();
  }

  handleStart = ({ currentTarget }: Drag) => this.order.itemDragStart(currentTarget, 'shadow');
  handleEnd = ({ currentTarget }: Drag) => this.order.recoverSibilingIndex(currentTarget, 'shadow');

  override dragMoveEvent({ currentTarget }: Drag) {
    this.inHand = [namesIn(currentTarget.parent as Node), namesIn(currentTarget)];
  }
}

const aside = { x: 700, y: 1200 };

afterEach(() => engine.reset());

test('what is dragged lies above its siblings, however many and however deep, but below speech, and then where it lay', async () => {
  // 120 siblings are more than the bubble's `zIndex` of 100: a height got by counting them would
  // lift the cat above speech.
  const junk = Array.from({ length: 120 }, (_, i) => thing(`junk${i}`, 300));
  const shelf = thing('shelf', 0, 300, { children: [item('cup'), thing('door', 200)] });
  const { level, player } = await rehearse<Attic>('LevelRaver12_1234', [
    item('cat'),
    thing('bubble', 300, 0, { zIndex: 100 }),
    shelf,
    ...junk,
  ]);
  await player.drag('cat', aside);
  expect([level.inHand[0].slice(-2), namesIn(level.bg)[0]]).toEqual([['cat', 'bubble'], 'cat']);
  await player.drag('cup', aside);
  expect([level.inHand[0], namesIn(level.nodeOf('shelf'))]).toEqual([
    ['door', 'cup'],
    ['cup', 'door'],
  ]);
});

test('a picture goes with its handle, and back to its place, also when it is grasped again on the way', async () => {
  const shelf = thing('shelf', 100, 300, { children: [thing('shadow'), thing('cup', 20, 30), thing('door')] });
  // The handle lies exactly over the cup, as 100 + 20 = 120 and 300 + 30 = 330.
  const handle = thing('handle', 120, 330, { components: [{ type: 'ToolDrag', moveNode: { $node: 'cup' } }] });
  const { level, player } = await rehearse<Attic>('LevelRaver12_1234', [shelf, handle]);
  await player.drag('handle', aside);
  // Grasped before the flight home is over, which must stop the pending return. Half a second
  // later the cup still hangs on the handle and the shadow is still hidden.
  level.order.itemDragStart(level.nodeOf('handle'), 'shadow');
  await player.wait(0.5);
  expect([level.inHand[1], level.nodeOf('cup').parent?.name, level.isShown('shadow')]).toEqual([['cup'], 'handle', false]);
  await player.drag('handle', aside);
  await player.wait(0.5);
  // The list also shows that the placeholder that kept the cup's place is gone.
  expect([namesIn(level.nodeOf('shelf')), level.nodeOf('cup').position, level.isShown('shadow')]).toEqual([
    ['shadow', 'cup', 'door'],
    { x: 20, y: 30 },
    true,
  ]);
});
