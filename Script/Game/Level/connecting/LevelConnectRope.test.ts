/*
 * Plays the level twice, dragging the hook first in one round and the ball first in the other.
 * After the first drag only that half may count and the stone must still be static at -360; after
 * the second it must be wound up and the win shown. The end checks that no chain has come apart
 * and that destroying the level leaves physics switched off.
 */
import { physics } from 'engine';
import { RigidBody } from 'engine/physics';
import { rope } from 'tools/samples/rope';
import { begin } from 'tools/samples/sample';
import { expect, test } from 'vitest';
import { LevelConnectRope } from './LevelConnectRope';

test.each([
  ['hook', 'ball'],
  ['ball', 'hook'],
])('with the %s in place the stone stays; with the %s too it is wound up', async (first, second) => {
  const { level, player, popups } = await begin(LevelConnectRope, rope);
  const [stone, farHook] = level.thornRoot.children;
  const pull = (name: string) => player.drag(level.touchRoot.child(name) ?? name, name === 'hook' ? farHook : 'wheel', { seconds: 2.5 });
  await pull(first);
  await player.wait(2);
  expect([level.checkHookLock(), level.checkWheelFit()]).toEqual([first === 'hook', first === 'ball']);
  expect([stone.y, stone.getComponent(RigidBody)?.kind]).toEqual([-360, 'static']);
  await pull(second);
  // A hook that the wheel has wound in goes round with it, and may have to be caught again.
  for (let tries = 0; tries < 3 && !level.checkHookLock(); tries++) await pull('hook');
  for (let waited = 0; waited < 30 && !level.isLift; waited += 0.1) await player.wait(0.1);
  expect([level.isLift, level.isDecided, level.hookArr.map(({ scale }) => scale).sort()]).toEqual([true, true, [-1, 1]]);
  await player.wait(13);
  expect([level.isShown('save'), level.isShown('fall'), popups]).toEqual([true, false, ['GameWinPopup']]);
  const gaps = level.allNodeArr_Arr.flatMap((pieces) => pieces.slice(1).map(({ x, y }, i) => Math.hypot(x - pieces[i].x, y - pieces[i].y)));
  // With links of 35 the limit is 45.5, so a chain that stretches under the stone fails here.
  expect(Math.max(...gaps)).toBeLessThan(level.ropeHeight * 1.3);
  level.node.destroy();
  await player.wait(0.1);
  expect(physics.enabled).toBe(false);
});
