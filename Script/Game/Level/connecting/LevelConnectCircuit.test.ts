/*
 * Plugs a power strip, a slim plug and a wide one into the wall and the strip, and checks what has
 * power. The helper open names plugs and outlets by the order in which the level registered them,
 * and plug drags one there and waits until it has settled. The list from lit has the strip's
 * socket first, then the two phones.
 */
import { input } from 'engine';
import { circuit } from 'tools/samples/circuit';
import { begin, onStage } from 'tools/samples/sample';
import { expect, test } from 'vitest';
import { LevelConnectCircuit } from './LevelConnectCircuit';

async function open(type = LevelConnectCircuit) {
  const begun = await begin(type, circuit);
  const { level, player } = begun;
  const [strip, slim, bulky] = level.headMap.keys();
  const [left, middle, right, wall] = level.connectorMap.keys();
  async function plug(head: typeof strip, outlet: typeof wall) {
    const { x, y } = outlet.worldPosition;
    await player.drag(head, { x, y: y + 20 });
    await player.wait(0.5);
  }
  const lit = () => [...level.sockets, ...level.deviceArr].map((device) => device.child('open')?.active);
  return { ...begun, strip, slim, bulky, left, middle, right, wall, plug, lit };
}

test('power flows through a strip while that is plugged in; a wide plug needs two outlets', async () => {
  const { level, player, popups, strip, slim, bulky, left, middle, right, wall, plug, lit } = await open();
  await plug(slim, middle);
  expect([level.plugMap.get(slim) === middle, lit()]).toEqual([true, [false, false, false]]);
  await plug(strip, wall);
  expect(lit()).toEqual([true, true, false]);
  // The left outlet is free but the one beside it holds the slim plug, so the wide plug is sent
  // home.
  await plug(bulky, left);
  expect([level.plugMap.has(bulky), Math.round(bulky.y)]).toEqual([false, 230]);
  await player.drag(strip, onStage(0, -400));
  expect(lit()).toEqual([false, false, false]);
  await plug(slim, left);
  await plug(bulky, middle);
  // The wide plug in the middle also closes the right outlet. Both phones hang on the strip, but
  // that has no power yet.
  expect([level.connectorMap.get(right)?.isClose, level.isDecided]).toEqual([true, false]);
  await plug(strip, wall);
  await player.wait(3.5);
  expect([lit(), popups, level.drag(slim).isDrag]).toEqual([[true, true, true], ['GameWinPopup'], false]);
  const cable = level.lines[0].pen;
  expect(cable.node.toWorld(cable.marks[0].outlines[0].points[1]).x).toBeCloseTo(wall.worldPosition.x);
});

test('a plug that is pushed aside, or dragged out of bounds, goes home', async () => {
  const { player, slim, bulky } = await open();
  input.press(0, slim.worldPosition);
  let pushed = 0;
  for (let x = -150; x <= 300; x += 5) {
    input.move(0, onStage(x, 240));
    await player.wait(0.02);
    pushed = Math.max(pushed, Math.hypot(bulky.x - 150, bulky.y - 230));
  }
  // Out of the mask the plug goes home though the finger is still down; no lift is sent.
  input.move(0, onStage(300, 600));
  await player.wait(1);
  const places = [slim, bulky].map(({ x, y }) => [Math.round(x), Math.round(y)]);
  expect([pushed > 3, places]).toEqual([
    true,
    [
      [-150, 230],
      [150, 230],
    ],
  ]);
});

test('a level may ask for fewer than all phones', async () => {
  class Modest extends LevelConnectCircuit {
    override needChargeNum = 1;
  }
  const { level, bulky, wall, plug } = await open(Modest);
  // The wait of 0.5 seconds in plug outlasts the 0.2 that gamePass lets go by before the win.
  await plug(bulky, wall);
  expect(level.gameEnd).toBe(true);
});
