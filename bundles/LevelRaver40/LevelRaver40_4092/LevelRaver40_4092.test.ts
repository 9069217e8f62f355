/*
 * Plays level 4092 through the workbench and checks what happens off the straight path: tiles laid
 * too early, halves laid side by side, half-finished turns and couplets swapped back and forth.
 * Gestures go through `game`, while results are read from the nodes of `level`. Both are made anew
 * before each test in the yard, so no progress carries over. The waits give the level's stories
 * time to reach the state that is checked.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, describe, expect, test } from 'vitest';
import type { LevelRaver40_4092 } from './LevelRaver40_4092';
import { onItsSide, snapped, upsideDown } from './turning';

// A snapped angle stays in the turn it was reached in: 500 becomes 540, not 180, so a piece need
// not spin back. 400 is only 40 past a full turn and gets nothing.
test('pieces snap only inside their windows, and keep their whole turns', () => {
  expect([0, 100, 200, -130, 400, 500].map((angle) => snapped(angle, upsideDown))).toEqual([
    undefined,
    undefined,
    180,
    -180,
    undefined,
    540,
  ]);
  // The windows differ by direction: 150 is 60 away from 90 and still snaps, while -230 is only 40
  // away from -270 and does not.
  expect([-90, -270, -230, 150, 160].map((angle) => snapped(angle, onItsSide))).toEqual([undefined, -270, undefined, 90, undefined]);
});

describe('in the yard', () => {
  let level: LevelRaver40_4092;
  let game: Player;

  beforeEach(async () => {
    log.print = undefined;
    game = await openGame();
    level = (await enter(4092)) as LevelRaver40_4092;
  });

  // Their zones appear later: connector_8 with the rain, connector_5 after the seventh task,
  // baoConnector after the third knock. Until then the tiles must stay in view.
  test('mountain, visit and firecracker wait for their turn', async () => {
    const early = { useText_8: 'connector_8', useText_5: 'connector_5', useText_6_3: 'baoConnector' };
    for (const [tile, zone] of Object.entries(early)) await game.drag(tile, zone, { atOnce: true });
    // An accepted tile would be gone after 0.4 seconds, 0.2 to glide and 0.2 to fade, so one
    // second is enough to tell.
    await game.wait(1);
    expect(Object.keys(early).map((tile) => level.isShown(tile))).toEqual([true, true, true]);
  });

  test('the second half of a word may be laid beside the first', async () => {
    await game.drag('useText_7', 'text_7');
    await game.drag('useText_4', 'text_7');
    await game.wait(3);
    expect(level.isShown('clNode_1')).toBe(true);
  });

  test('Grandpa objects to tiles laid on each other, not to one that only misses', async () => {
    const grandpa = level.speaker('grandpaSay');
    // His opening line starts with the level; without this wait he would be talking anyway and the
    // checks would prove nothing.
    await game.until(() => !grandpa.isTalking);
    await game.drag('useText_7', 'glumGrandpa');
    expect(grandpa.isTalking).toBe(false);
    await game.drag('useText_6_2', 'useText_9_1');
    expect(grandpa.isTalking).toBe(true);
  });

  test('luck that is not turned far enough springs back; a tap turns it, and swaps the halves of a couplet', async () => {
    await game.drag('useText_3_1', 'connector_3_1');
    await game.wait(0.8);
    // A slide of 80 is too short to reach the window, so the piece must return to 0.
    await game.slide('fuNode_1', 'up', 80);
    await game.wait(0.3);
    expect(level.nodeOf('fuNode_1').angle).toBe(0);
    await game.tap('fuNode_1');
    await game.drag('useText_7', 'connector_7');
    await game.drag('useText_4', 'connector_4');
    await game.wait(2.5);
    await game.tap('#new_text_14_1');
    await game.wait(0.3);
    // 50 and -50 are the solved heights of this pair; before the tap they hang the other way
    // round.
    expect([level.nodeOf('fuNode_1').angle, level.nodeOf('#new_text_14_1').y, level.nodeOf('#new_text_14_3').y]).toEqual([180, 50, -50]);
  });

  test('a tap on the arrow beside a couplet swaps its halves', async () => {
    await game.drag('useText_7', 'connector_7');
    await game.drag('useText_4', 'connector_4');
    await game.wait(2.5);
    for (const scroll of ['clNode_1', 'clNode_2']) {
      const arrow = level.nodeOf(scroll).child('swapMe');
      // Tapped at a point in the world rather than as a node, because the listeners sit on the
      // halves and not on the arrow.
      if (arrow) await game.tap(arrow.toWorld({ x: 0, y: 0 }));
    }
    await game.wait(0.3);
    expect(['#new_text_14_1', '#new_text_14_4'].map((half) => level.nodeOf(half).y)).toEqual([50, 50]);
  });

  test('a half that passes its partner twice leaves the pair as it was', async () => {
    await game.drag('useText_7', 'connector_7');
    await game.drag('useText_4', 'connector_4');
    await game.wait(2.5);
    const half = level.nodeOf('#new_text_14_1');
    const { x, y } = half.toWorld({ x: 0, y: 0 });
    // The partner hangs 100 units away. Going there trades the two, and coming back meets the
    // partner in its new place and trades them again. One second leaves time for its 0.1 second
    // slide in between.
    await game.rub(
      half,
      [
        { x, y: y + 100 },
        { x, y },
      ],
      { seconds: 1 },
    );
    await game.wait(0.3);
    expect([half.y, level.nodeOf('#new_text_14_3').y]).toEqual([-50, 50]);
  });
});
