import { beforeEach, describe, expect, test } from 'vitest';
import { engine } from '../clock/clock';
import { createPlayer, type Player } from '../driver/player';
import { Node } from '../node/node';
import { stage } from '../stage/stage';
import { input } from '../touch/input';
import { tween } from '../tween/tween';
import { PageView } from './page-view';
import { ScrollView } from './scroll-view';

const box = (name: string, width: number, height: number, parent?: Node, x = 0, y = 0) => {
  const node = new Node(name);
  node.setContentSize(width, height);
  node.setPosition(x, y);
  parent?.addChild(node);
  return node;
};

let player: Player;
let heard: string[];
beforeEach(() => {
  engine.reset();
  player = createPlayer();
  heard = [];
});

/** A window of 300 × 400 with twenty buttons below each other, 100 high each. */
function list(properties: Partial<ScrollView> = {}) {
  const view = box('list', 300, 400, stage.scene!, 375, 600);
  const content = box('content', 300, 2000, box('view', 300, 400, view), 0, 200);
  content.anchorY = 1;
  for (let i = 0; i < 20; i++) {
    const button = box(`button${i}`, 300, 100, content, 0, -50 - 100 * i);
    for (const kind of ['touchend', 'touchcancel'] as const) button.on(kind, () => heard.push(`${button.name} ${kind}`));
  }
  return view.addComponent(ScrollView, { content, ...properties });
}

describe('a list', () => {
  test('knows where it is and how far it can go', () => {
    const view = list();
    expect([view.scrollOffset, view.maxScrollOffset]).toEqual([
      { x: 0, y: 0 },
      { x: 0, y: 1600 },
    ]);
    view.content!.y += 250;
    expect(view.scrollOffset.y).toBe(250);
  });

  test('a tap reaches a button, a swipe scrolls and cancels the button’s touch', async () => {
    const view = list();
    await player.tap('button1');
    expect([heard, view.scrollOffset.y]).toEqual([['button1 touchend'], 0]);
    await player.slide('button3', 'up', 150);
    expect(heard.slice(1)).toEqual(['button3 touchcancel']);
    expect(view.scrollOffset.y).toBeGreaterThan(100);
  });

  test('runs on when let go, and stops by itself or under a finger, which then is no tap', async () => {
    const view = list();
    await player.slide('button3', 'up', 200);
    const atLift = view.scrollOffset.y;
    await player.wait(0.1);
    expect(view.scrollOffset.y).toBeGreaterThan(atLift + 20);
    heard = [];
    await player.tap({ x: 375, y: 600 });
    const held = view.scrollOffset.y;
    await player.wait(1);
    expect([view.scrollOffset.y, heard]).toEqual([held, []]);
  });

  test('a thumb that rests on it keeps no other finger from scrolling', async () => {
    const view = list();
    player.node('button0').active = false;
    input.press(1, player.node('button0').worldPosition);
    await player.slide('button3', 'up', 150);
    expect(view.scrollOffset.y).toBeGreaterThan(100);
  });

  test('gives way past its ends and comes back', async () => {
    const view = list();
    let most = 0;
    view.schedule(() => {
      most = Math.min(most, view.scrollOffset.y);
    });
    await player.drag('button0', { x: 375, y: 450 }, { seconds: 0.3 });
    await player.wait(1.5);
    expect(most).toBeLessThan(-50);
    expect(most).toBeGreaterThan(-250);
    expect(view.scrollOffset.y).toBe(0);
  });

  test('does not move across its direction, nor when all of it is seen', async () => {
    const view = list();
    await player.slide('button2', 'left', 100);
    expect(view.scrollOffset).toEqual({ x: 0, y: 0 });
    view.content!.height = 300;
    view.content!.y = 200;
    heard = [];
    await player.drag('button1', { x: 375, y: 560 });
    expect(view.scrollOffset.y).toBe(0);
  });

  test('scrolls by code and by wheel, not beyond its ends, and leaves scripts their own tweens', async () => {
    const view = list();
    view.scrollTo({ x: 0, y: 5000 }, 0.1);
    await player.wait(0.1);
    expect(view.scrollOffset.y).toBe(1600);
    await player.wheel('list', 50);
    expect(view.scrollOffset.y).toBe(1550);
    tween(view.content!).by(0.2, { y: -1550 }).start();
    await player.wait(0.2);
    expect(view.scrollOffset.y).toBeCloseTo(0);
  });

  test('does not move up or down when the wheel is turned sideways', async () => {
    const view = list();
    input.wheel(view.node.worldPosition, 0, -50);
    await player.wait(0.1);
    expect(view.scrollOffset.y).toBe(0);
  });

  test('a switched off list neither scrolls nor takes touches', async () => {
    const view = list();
    view.enabled = false;
    await player.drag('button2', { x: 375, y: 780 });
    expect(view.scrollOffset.y).toBe(0);
  });
});

test('a strip of things to drag out scrolls along and leaves them their touch', async () => {
  const view = list({ cancelInside: false });
  const item = view.content!.child('button2')!;
  item.on('touchmove', (event) => {
    heard.push('moved');
    event.stopPropagation();
  });
  item.on('touchstart', (event) => event.stopPropagation());
  await player.drag(item, { x: 375, y: 700 });
  expect(view.scrollOffset.y).toBeGreaterThan(80);
  expect(heard).toContain('moved');
  expect(heard.filter((event) => event.startsWith('button'))).toHaveLength(1);
});

describe('pages', () => {
  function pages() {
    const node = box('pages', 600, 500, stage.scene!, 375, 600);
    const content = box('content', 600, 500, node);
    const template = box('page0', 500, 500, content);
    const view = node.addComponent(PageView);
    for (let i = 1; i < 4; i++) {
      const page = template.clone();
      page.name = `page${i}`;
      view.addPage(page);
    }
    for (const kind of ['page-turning', 'scroll-began']) node.on(kind, () => heard.push(`${kind} ${view.pageIndex}`));
    return view;
  }
  const middles = (view: PageView) => view.pages.map((page) => page.worldPosition.x);

  test('lie side by side, the first in the window', () => {
    const view = pages();
    expect([view.pages.length, middles(view)]).toEqual([4, [375, 975, 1575, 2175]]);
  });

  test('turning by code: the index at the call, the event when the turn ends', async () => {
    const view = pages();
    view.scrollToPage(2, 0.1);
    expect([view.pageIndex, heard]).toEqual([2, []]);
    await player.wait(0.1);
    expect([middles(view)[2], heard]).toEqual([375, ['page-turning 2']]);
    view.scrollToPage(9, 0);
    expect([view.pageIndex, heard[1]]).toEqual([3, 'page-turning 3']);
  });

  test('turning by finger: a flick or a long drag, one page at a time', async () => {
    const view = pages();
    await player.slide('page0', 'left', 120);
    await player.wait(0.5);
    expect([view.pageIndex, middles(view)[1], heard]).toEqual([1, 375, ['scroll-began 0', 'page-turning 1']]);
    await player.drag('page1', { x: 300, y: 600 }, { seconds: 1 });
    await player.wait(0.5);
    expect([view.pageIndex, middles(view)[1]]).toEqual([1, 375]);
    expect(heard.slice(2)).toEqual(['scroll-began 1']);
  });

  test('a finger that overtakes a turn ends it: every flick turns a page, and every page is told of', async () => {
    const view = pages();
    for (const way of ['left', 'left', 'left', 'right'] as const) await player.slide('pages', way, 120);
    await player.wait(0.5);
    expect([view.pageIndex, middles(view)[2]]).toEqual([2, 375]);
    expect(heard.filter((event) => event.startsWith('page'))).toEqual([1, 2, 3, 2].map((page) => `page-turning ${page}`));
  });

  test('the wheel turns one page at a time, and never stops between two', async () => {
    const view = pages();
    for (const notch of [-120, -120, -4]) await player.wheel('pages', notch);
    await player.wait(0.5);
    expect([view.pageIndex, middles(view)[1], heard]).toEqual([1, 375, ['page-turning 1']]);
    for (const notch of [120, 0, 120]) {
      await player.wheel('pages', notch);
      await player.wait(0.5);
    }
    expect([view.pageIndex, middles(view)[0]]).toEqual([0, 375]);
  });

  test('a swipe on a touchpad turns one page, however long it fades; another one turns the next', async () => {
    const view = pages();
    const swipe = async (events: number) => {
      const fading = Array.from({ length: events }, (_, i) => Math.ceil(60 * 0.95 ** i));
      for (const strength of [1, 4, 13, 30, 52, 66, 58, ...fading]) await player.wheel('pages', -strength);
      return view.pageIndex;
    };
    expect([await swipe(90), await swipe(40), await swipe(90)]).toEqual([1, 2, 3]);
  });

  test('a swipe sideways turns a page, too, even one that drifts upwards', async () => {
    const view = pages();
    for (const [x, y] of [[-6, 0], [-90, 30], [-80, 60], ...Array<[number, number]>(30).fill([-40, 45]), [-1, 1]]) {
      input.wheel(view.node.worldPosition, y, x);
      await player.wait(1 / 60);
    }
    expect(view.pageIndex).toBe(1);
  });

  test('a wheel that is spun turns page after page', async () => {
    const view = pages();
    for (let notches = 0; notches < 12; notches++) {
      await player.wheel('pages', -100);
      await player.wait(0.05);
    }
    expect(view.pageIndex).toBe(3);
  });

  test('a window that changes while a page turns shows that page at once', async () => {
    const view = pages();
    view.scrollToPage(2);
    await player.wait(0.1);
    view.node.width = 800;
    await player.wait(0.5);
    expect([view.scrollOffset.x, heard]).toEqual([-1600, ['page-turning 2']]);
  });

  test('removing all starts over, also while a page turns', async () => {
    const view = pages();
    const [first] = view.pages;
    view.scrollToPage(3);
    view.removeAllPages();
    view.addPage(first);
    await player.wait(0.5);
    expect([view.pageIndex, middles(view), first.isValid]).toEqual([0, [375], true]);
  });
});
