/*
 * Plays each movement on a bare stage and compares the node's values, the calls of `done` and the
 * sounds with what is expected. Every test gets a new player, node, mock and list of sounds from
 * `beforeEach`. Most timings are checked through `after`, which looks shortly before and shortly
 * after the expected end.
 */
import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { openBareStage } from 'Script/Core/bare-stage';
import { Node, stage, stopTweens, tween } from 'engine';
import type { Player } from 'engine/driver/player';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { ActionUtils } from './ActionUtils';

let player: Player;
let node: Node;
let done: ReturnType<typeof vi.fn<() => void>>;
let sounds: string[];

beforeEach(async () => {
  player = await openBareStage();
  node = new Node('thing');
  stage.canvas!.node.addChild(node);
  done = vi.fn<() => void>();
  sounds = [];
  // Notes the names in place of playing them. The spy sits on the shared instance, so it has to be
  // restored after each test.
  vi.spyOn(AudioManager.getInstance(), 'playSound').mockImplementation((name) => void sounds.push(name));
});
afterEach(() => vi.restoreAllMocks());

/**
 * Opacity, scale and x, in the order in which the tables below list them.
 */
const look = () => [node.opacity, node.scale, node.x].map(Math.round);
/** The node after so many seconds of the movement; `done` is not called a frame earlier. */
async function after(seconds: number) {
  // For one second it looks at 0.95 and at 1.05, so `done` may be a frame late but not early.
  await player.wait(seconds - 0.05);
  expect(done).not.toHaveBeenCalled();
  await player.wait(0.1);
  return look();
}

it.each<[string, () => unknown, number[]]>([
  ['fades in', () => ActionUtils.fadeIn(node, 1, done), [255, 1, 0]],
  ['fades out', () => ActionUtils.fadeOut(node, 1, done), [0, 1, 0]],
  ['fades in while it grows', () => ActionUtils.fadeInAndScaleTo(node, 1, 0, 3, done), [255, 3, 0]],
  ['appears', () => ActionUtils.scaleTo(node, 1, done), [255, 1, 0]],
  ['blinks', () => ActionUtils.blink(node, 1, 3, done), [255, 1, 0]],
  [
    'does one thing after the other',
    () => ActionUtils.sequence(node, tween().by(0.5, { x: 3 }), tween().by(0.5, { x: 4 }), tween().call(done)),
    [255, 1, 7],
  ],
])('a thing %s', async (_what, move, expected) => {
  move();
  expect(await after(1)).toEqual(expected);
  expect(done).toHaveBeenCalledOnce();
});

describe('without end', () => {
  it('there and back it comes home each time', async () => {
    ActionUtils.repeatPosition(node, { x: 10, y: 5 }, 0.5);
    await player.wait(0.5);
    expect(node.position).toEqual({ x: expect.closeTo(10, 0), y: expect.closeTo(5, 0) });
    // Eight seconds in all are eight full rounds of 0.5 there and 0.5 back, so an error that added
    // up would show.
    await player.wait(7.5);
    expect(node.position).toEqual({ x: expect.closeTo(0, 0), y: expect.closeTo(0, 0) });
  });

  it('it swells and shrinks', async () => {
    ActionUtils.repeatScale(node);
    // A round takes one second: the node is largest at 4.5 and smallest at 5.
    await player.wait(4.5);
    expect(node.scale).toBeCloseTo(1.2, 1);
    await player.wait(0.5);
    expect(node.scale).toBeCloseTo(0.8, 1);
  });

  it('it walks at its pace and stays where it wanted to be', async () => {
    // The way is 50 long (30, 40, 50), so at 50 a second it is half done after 0.5 seconds.
    ActionUtils.moveToBySpeed(node, { x: 30, y: 40 }, 50, done);
    await player.wait(0.5);
    expect(Math.hypot(node.x, node.y)).toBeCloseTo(25, 0);
    await player.wait(1);
    expect(node.position).toEqual({ x: expect.closeTo(30, 6), y: expect.closeTo(40, 6) });
    // The steps, and `done` with them, go on after the arrival until the tweens are stopped.
    stopTweens(node);
    done.mockClear();
    await player.wait(0.1);
    expect(done).not.toHaveBeenCalled();
  });
});

it.each([
  [0, 90],
  [90, 0],
])('turns from %d to %d exactly, and once', async (from, to) => {
  const hand = new Node('hand');
  ActionUtils.rotation(node, hand, 1, from, to, done);
  expect(hand.rotation).toBe(from);
  await after(1);
  // Another second would reveal a turn that went on or reported twice.
  await player.wait(1);
  expect([hand.rotation, done.mock.calls.length]).toEqual([to, 1]);
});

it('a move to a place of the screen is made for later', async () => {
  // With the parent at double scale, 20 on the screen are 10 in the node's own x.
  node.parent!.scale = 2;
  const { x, y } = node.parent!.position;
  const move = ActionUtils.getWPosMoveAction(node, 1, { x: x + 20, y });
  await player.wait(1);
  expect(node.x).toBe(0);
  node.run(move);
  await player.wait(1.1);
  expect(node.x).toBeCloseTo(10, 6);
});

it.each([
  [undefined, 3, true],
  [1, 1, false],
])('scissors cut %s times', async (times, cuts, hides) => {
  // The animation turns the first two children, so they must exist before it starts.
  for (const name of ['left', 'right']) node.addChild(new Node(name));
  node.opacity = 0;
  ActionUtils.scissorAnimation(node, { x: 7, y: 0 }, done, times, hides);
  expect(look()).toEqual([255, 1, 7]);
  // One cut takes 0.22 seconds, so three end at 0.66.
  expect(await after(cuts * 0.22)).toEqual([hides ? 0 : 255, 1, 7]);
  expect([sounds, node.children.map(({ angle }) => angle)]).toEqual([Array(cuts).fill('scissorCut'), [0, 0]]);
});

it.each([
  [undefined, 1],
  [-3, 1],
  [2, 2],
])('a hammer that shall strike %s times strikes %d times, and swings out after the news', async (times, blows) => {
  let angle = 0;
  // Keeps the angle at the moment of the news: still that of the blow, -20, not yet the 10 of the
  // swing.
  done.mockImplementation(() => (angle = node.angle));
  ActionUtils.hummerAnimation(node, 60, -20, 10, done, times);
  await after(blows * 0.6);
  expect([sounds, angle, node.opacity]).toEqual([Array(blows).fill('smashWall'), -20, 255]);
  // The swing takes 0.1 and the pause 0.2, so both are over by then.
  await player.wait(0.35);
  expect([node.angle, node.opacity, done.mock.calls.length]).toEqual([10, 0, 1]);
});
