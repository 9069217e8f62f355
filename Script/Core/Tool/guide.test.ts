/*
 * Plays gestures against the touch helpers, the guiding hand and the page filler, and checks what
 * they report. Before each test the engine is reset and one node of 200 by 200 is put into the
 * scene; helpers are bound to it or to what hangs below it. Touches go through the player, while
 * the clicks that the hand waits for are posted straight onto the event bus.
 */
import { engine, log, Node, PageView, stage } from 'engine';
import { createPlayer, type Player } from 'engine/driver/player';
import { beforeEach, expect, it, vi } from 'vitest';
import { EventManager } from '../Event/EventManager';
import { SysEvent } from '../Event/SysEvent';
import { PageViewUtils } from '../Utils/PageViewUtils';
import { TouchUtils } from '../Utils/TouchUtils';
import { HandGuide, HandGuideType } from './HandGuide';

let player: Player;
let thing: Node;
const middle = { x: 300, y: 600 };
const click = () => EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_PLAYER_CLICK);

function put(name: string, parent: Node) {
  const node = new Node(name);
  node.setContentSize(200, 200);
  parent.addChild(node);
  return node;
}

beforeEach(() => {
  engine.reset();
  log.print = undefined;
  player = createPlayer();
  thing = put('thing', stage.scene!);
  thing.setPosition(middle);
});

/**
 * Sets `engine.now` before each tap and holds it there, so the gaps are those of the list, in
 * seconds, however long a tap takes to play.
 */
async function tapAt(times: number[]) {
  for (const time of times) {
    engine.now = () => 1e6 + time * 1000;
    await player.tap(middle);
  }
}

// A pair is used up once heard: of taps at 0, 0.15 and 0.3 the third finds no partner. A tap that
// comes too late begins a new pair, so 0.3 fails with 0 but succeeds with 0.4.
it.each([
  [[0, 0.15], 1],
  [[0, 0.15, 0.3], 1],
  [[0, 0.3], 0],
  [[0, 0.3, 0.4], 1],
])('taps at %j are %d double taps', async (times, count) => {
  const heard = vi.fn();
  TouchUtils.doubleClick(thing, heard);
  await tapAt(times);
  expect(heard).toHaveBeenCalledTimes(count);
});

it('a tap within the cool-down neither counts nor prolongs it', async () => {
  const heard = vi.fn();
  TouchUtils.endTouchLimitTime(thing, 2, heard);
  // The taps at 0 and 2.5 are heard. Had the one at 1 prolonged the 2 seconds, they would last
  // until 3 and swallow the last tap.
  await tapAt([0, 1, 2.5]);
  expect(heard).toHaveBeenCalledTimes(2);
});

it.each([
  [10, true],
  [11, false],
])('carried by %d: a tap is %s, and the thing goes home', async (way, isTap) => {
  const heard = vi.fn();
  TouchUtils.followTouch(thing);
  TouchUtils.click(thing, heard);
  TouchUtils.endTouchToOriginPos(thing);
  await player.drag(middle, { x: middle.x + way, y: middle.y });
  expect([heard.mock.calls[0][0], thing.position]).toEqual([isTap, middle]);
});

it('holding repeats until the finger lifts', async () => {
  const heard = vi.fn();
  TouchUtils.longTouchMulTrigger(thing, heard);
  await player.hold(middle, 0.7);
  await player.wait(1);
  expect(heard).toHaveBeenCalledTimes(3);
});

function guide(handGuideType: HandGuideType) {
  const hand = put('guideNode', thing);
  hand.active = false;
  const tool = thing.addComponent(HandGuide, { handGuideType });
  tool.setGuideMsgKeyData('posArr', [middle, { x: 800, y: 600 }]);
  click();
  return hand;
}

it('the tapping hand waits for idleness, and leaves the bus with its node', async () => {
  const hand = guide(HandGuideType.TIME_CLICK);
  const shownAfter = (seconds: number) => player.wait(seconds).then(() => hand.active);
  // Worked out from left to right, so the position is read after 40.2 seconds. The first wait is
  // about 40 seconds, the one after a further click about 10.
  expect([await shownAfter(39.8), await shownAfter(0.4), hand.position]).toEqual([false, true, { x: 100, y: -35 }]);
  click();
  expect([await shownAfter(9.8), await shownAfter(0.4)]).toEqual([false, true]);
  thing.destroy();
  await player.wait(0.1);
  expect(EventManager.getInstance().hasEvent(SysEvent.EVENT_SYS_PLAYER_CLICK)).toBe(false);
});

it('the gliding hand stays through clicks and begins again', async () => {
  const hand = guide(HandGuideType.TIME_MOVE);
  await player.wait(42);
  click();
  expect([hand.active, hand.position]).toEqual([true, { x: 570, y: -35 }]);
  await player.wait(2);
  expect(hand.x).toBeLessThan(300);
});

it('pages are filled one at a time', async () => {
  const content = put('content', put('view', thing));
  put('page', content);
  const view = thing.addComponent(PageView, { content });
  PageViewUtils.loadFrame(thing, ['a', 'b', 'c'], (page, item) => (page.name = item), 0.2);
  // With 0.2 seconds between pages, one is there after 0.3 seconds and the second is still to
  // come.
  await player.wait(0.3);
  expect(view.pages).toHaveLength(1);
  await player.wait(1);
  expect(view.pages.map(({ name }) => name)).toEqual(['a', 'b', 'c']);
});
