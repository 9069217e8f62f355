/*
 * Checks what a screen inherits from its base: the order of its hooks, its listeners on the event
 * bus, taps, the search for nodes and the pausing of scheduled calls. A bare page of 200 by 200 is
 * put on the canvas before each test, with hooks that only note that they ran. Most taps come from
 * the player; where frames or several fingers matter, the input is pressed and lifted directly.
 */
import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { openBareStage } from 'Script/Core/bare-stage';
import { EventManager } from 'Script/Core/Event/EventManager';
import { component, engine, input, log, Node, stage } from 'engine';
import type { Player } from 'engine/driver/player';
import { beforeEach, expect, it, vi } from 'vitest';
import { BaseComponent, pageViews } from './BaseComponent';

const hooks = ['loadBefore', 'load', 'loadAfter', 'startBefore', 'start_', 'startAfter', 'updateData', 'updateUI'] as const;
let calls: string[];

@component('Page')
class Page extends BaseComponent {}
// Each hook notes its name and, once it is known, the class name. An empty `className` adds
// nothing, so the notes also show when the name was set.
for (const hook of hooks)
  Page.prototype[hook] = function (this: Page) {
    calls.push(`${hook}${this.className && ` of ${this.className}`}`);
  };

let player: Player;
let page: Page;

beforeEach(async () => {
  player = await openBareStage();
  calls = [];
  const node = new Node('page');
  node.setContentSize(200, 200);
  page = node.addComponent(Page);
  stage.canvas!.node.addChild(node);
});

it('calls its hooks in order, knows its name after loading, and counts as a page that opened', async () => {
  pageViews.opened = (name, node) => calls.push(`${name} opened on ${node.name}`);
  // No name yet: `onLoad` sets it after `loadAfter`. The start hooks wait for the first frame,
  // which the 1/60 of a second below brings.
  expect(calls).toEqual(['loadBefore', 'load', 'loadAfter']);
  calls = [];
  await player.wait(1 / 60);
  const started = ['startBefore', 'start_', 'startAfter'].map((hook) => `${hook} of Page`);
  expect(calls).toEqual([...started, 'Page opened on page', 'updateData of Page', 'updateUI of Page']);
  // `pageViews` is shared by the whole module, so the listener must not stay for the next test.
  pageViews.opened = () => {};
});

it('leaves no listener on the event bus', () => {
  const events = EventManager.getInstance();
  const hear = vi.fn();
  for (const name of ['a', 'b', 'c']) page.regisEvent(name, hear);
  events.postEvent('a', 1);
  // Destroying the node has to clear the bus at once, as the events are posted again without a
  // frame in between.
  page.removeSelf();
  for (const name of ['a', 'b', 'c']) events.postEvent(name);
  expect(hear.mock.calls).toEqual([[1]]);
  expect(['a', 'b', 'c'].some((name) => events.hasEvent(name))).toBe(false);
});

it.each([
  ['a tap', 0, 0.02, 1],
  ['a press that is too short', 1, 0.8, 0],
  ['a press that is long enough', 1, 1.2, 1],
])('%s', async (_what, minPress, held, heard) => {
  const hear = vi.fn();
  page.onClick(page.node, hear, minPress);
  await player.hold('page', held);
  expect(hear).toHaveBeenCalledTimes(heard);
});

it('a node that is bound again calls once, with one click to be heard, and keeps the listeners of others', async () => {
  const play = vi.spyOn(AudioManager.getInstance(), 'playSound').mockImplementation(() => {});
  const [first, second, other] = [vi.fn(), vi.fn(), vi.fn()];
  // Bound to the same event with the page as its target, just as a careless unbinding by target
  // would remove it.
  page.node.on('touchend', other, page);
  page.onClick(page.node, first);
  page.onClick(page.node, second);
  await player.tap('page');
  expect([first, second, other].map((hear) => hear.mock.calls.length)).toEqual([0, 1, 1]);
  page.onClick(page.node, first, 0, false);
  await player.tap('page');
  // One sound for two taps: the first tap played it, and the binding before the second one passes
  // `false` for `playClick`.
  expect(play.mock.calls).toEqual([['click']]);
  play.mockRestore();
});

it('a tap within one slow frame is one', () => {
  const hear = vi.fn();
  page.onClick(page.node, hear);
  const { x, y } = page.node.toWorld({ x: 0, y: 0 });
  // Press and lift both arrive before the engine advances, so the tap must not depend on a frame
  // that sees the finger down.
  input.press(0, { x, y });
  input.lift(0);
  engine.advance(0.1);
  expect(hear).toHaveBeenCalledOnce();
});

it('two fingers on a button are one tap', async () => {
  const hear = vi.fn();
  page.onClick(page.node, hear);
  const at = page.node.toWorld({ x: 0, y: 0 });
  for (const finger of [0, 1]) input.press(finger, at);
  await player.wait(0.05);
  for (const finger of [0, 1]) input.lift(finger);
  await player.wait(0.05);
  expect(hear).toHaveBeenCalledOnce();
  // The next tap counts again, so the finger that was passed over leaves nothing behind.
  await player.tap('page');
  expect(hear).toHaveBeenCalledTimes(2);
});

it('a finger that lifts elsewhere was no tap', async () => {
  const hear = vi.fn();
  page.onClick(page.node, hear);
  await player.drag('page', { x: 375, y: 100 });
  expect(hear).not.toHaveBeenCalled();
});

it('a node that is missing is logged', () => {
  page.onClick(undefined, () => {});
  expect(log.texts('error')).toEqual(['onClick node == null']);
});

it('finds all nodes below by name, the last of several', () => {
  const [first, second] = [new Node('twin'), new Node('twin')];
  page.node.addChild(first);
  first.addChild(second);
  page.autoSeek();
  // The deeper twin is met later and replaces the first. The page's own node is not in the map, as
  // the search enters only what lies below its root.
  expect(page.nodeMap).toEqual(Object.assign(Object.create(null), { twin: second }));
});

it('its scheduled calls can be held up', async () => {
  const tick = vi.fn();
  page.scheduleOnce(tick, 0.1);
  page.pauseSelf();
  await player.wait(1);
  expect(tick).not.toHaveBeenCalled();
  page.resumeSelf();
  // The time spent paused does not count as lost: the call is still due after resuming and comes
  // within 0.2 seconds.
  await player.wait(0.2);
  expect(tick).toHaveBeenCalledOnce();
});
