/*
 * Drives the two touch tools with played fingers and a wheel: one pans, zooms and taps a picture
 * inside its frame, the other turns touches on a node into named gestures. Each test begins with a
 * fresh engine and the same frame and picture, and changes sizes or scale before it binds a tool.
 * Results are read from where the nodes end up and from lists that the callbacks fill.
 */
import { engine, InputBlocker, input, log, Node, PolygonCollider, stage } from 'engine';
import { createPlayer, type Player } from 'engine/driver/player';
import { beforeEach, describe, expect, test } from 'vitest';
import { EventType, ToolEmptyTouch } from './ToolEmptyTouch';
import { ToolTouch } from './ToolTouch';

let player: Player;
let frame: Node;
let picture: Node;

beforeEach(() => {
  engine.reset();
  log.print = undefined;
  player = createPlayer();
  frame = put('frame', stage.scene!, 700, 1000);
  frame.setPosition(375, 667);
  // Twice as wide as its frame and just as tall, so it can go 350 to either side (700 - 350) and
  // not at all up or down. The drags below run into these bounds.
  picture = put('picture', frame, 1400, 1000);
  put('find', picture, 100, 100).setPosition(600, 0);
});

function put(name: string, parent: Node, width: number, height: number) {
  const node = new Node(name);
  node.setContentSize(width, height);
  parent.addChild(node);
  return node;
}

describe('a picture to pan and zoom', () => {
  // The settings are whether it zooms, whether it moves, and the largest and the smallest scale.
  // The returned list gets the x of each tap and goes on filling after the return.
  const touch = (...settings: [boolean, boolean, number?, number?]) => {
    const taps: number[] = [];
    const tool = new ToolTouch(picture, ...settings);
    tool.initTouch();
    tool.touchEndEvent = ({ x }) => taps.push(x);
    return taps;
  };

  test('follows the finger by a part of its way, and never leaves a gap', async () => {
    const taps = touch(false, true);
    await player.drag({ x: 375, y: 667 }, { x: 275, y: 667 });
    expect(picture.x).toBeCloseTo(-70);
    await player.drag({ x: 600, y: 667 }, { x: 50, y: 900 });
    await player.drag({ x: 600, y: 667 }, { x: 50, y: 667 });
    expect(picture.position).toEqual({ x: -350, y: 0 });
    expect(taps).toEqual([]);
  });

  test('follows another finger while a thumb rests on it', async () => {
    touch(false, true);
    // Finger 1 is not lifted in this test, so the whole drag happens beside a touch that stays
    // down.
    input.press(1, { x: 20, y: 400 });
    await player.drag({ x: 375, y: 667 }, { x: 275, y: 667 });
    expect(picture.x).toBeCloseTo(-70);
  });

  // The first drag of 20 is still a tap, the second of 100 is not. A picture that moves has gone
  // along by 0.7 of the 20, and the touched spot with it: 375 - 14 = 361. The finger itself lifts
  // at 355.
  test.each([
    ['on a picture that stays', false, 375],
    ['on one that goes along a little', true, 361],
  ])('a touch that hardly moves is a tap where it came down, %s', async (_, isMove, place) => {
    const taps = touch(false, isMove);
    await player.drag({ x: 375, y: 667 }, { x: 355, y: 667 });
    await player.drag({ x: 375, y: 667 }, { x: 275, y: 667 });
    expect(taps.map(Math.round)).toEqual([place]);
  });

  test('two fingers and the wheel zoom within bounds', async () => {
    // At this height the picture would cover its frame down to a scale of 0.5, so the given 0.6 is
    // what stops the zoom.
    picture.height = 2000;
    touch(true, true, 1.5, 0.6);
    await player.pinch('frame', 200, 300);
    expect(picture.scale).toBeGreaterThan(1.05);
    for (let i = 0; i < 30; i++) await player.wheel('picture', 1);
    // A swipe sideways on a touchpad.
    await player.wheel('picture', 0);
    expect(picture.scale).toBe(1.5);
    for (let i = 0; i < 30; i++) await player.wheel('picture', -1);
    expect(picture.scale).toBeCloseTo(0.6);
  });

  test('it never gets smaller than its frame', async () => {
    // The width would allow 700 / 1400 = 0.5, the height only 1000 / 1250 = 0.8. The larger one
    // holds, as a smaller scale would leave a gap above and below.
    picture.height = 1250;
    touch(true, true);
    for (let i = 0; i < 5; i++) await player.pinch('frame', 600, 60);
    expect(picture.scale).toBe(0.8);
    for (let i = 0; i < 5; i++) await player.wheel('picture', -1);
    expect(picture.scale).toBe(0.8);
  });

  test('a finger that stands still while the other one zooms does not tap', async () => {
    const taps = touch(true, true);
    input.press(0, { x: 300, y: 667 });
    input.press(1, { x: 400, y: 667 });
    await player.wait(0.1);
    input.move(0, { x: 200, y: 667 });
    await player.wait(0.1);
    for (const finger of [1, 0]) input.lift(finger);
    await player.wait(0.1);
    expect(taps).toEqual([]);
    // A single tap afterwards is heard again, so nothing of the two fingers lingers.
    await player.tap({ x: 375, y: 667 });
    expect(taps).toEqual([375]);
  });

  test('it takes the place of all that listened before', async () => {
    let heard = 0;
    picture.on('touchstart', () => heard++);
    touch(false, false);
    touch(false, false);
    await player.tap('picture');
    expect(heard).toBe(0);
  });
});

describe('gestures on a node', () => {
  const at = { x: 375, y: 667 };
  const all = Object.values(EventType).filter((name) => name !== EventType.TOUCH_END);
  const heard: string[] = [];
  const watch = (param = {}) => {
    // Emptied in place, because the listeners and the expectations share this one array.
    heard.length = 0;
    const tool = new ToolEmptyTouch(picture, param).start();
    for (const name of all) tool.on(name, () => heard.push(name));
    return tool;
  };

  // Up and down are decided before the sides: 80 up wins over 200 to the right, while 79 up loses
  // to 100. A way of 65 and 67 is too short for either and remains a click.
  test.each([
    ['up, though further to the side', { x: 575, y: 747 }, EventType.MOVE_UP],
    ['to the right, though almost as far up', { x: 475, y: 746 }, EventType.MOVE_RIGHT],
    ['left', { x: 290, y: 667 }, EventType.MOVE_LEFT],
    ['down', { x: 375, y: 500 }, EventType.MOVE_DOWN],
    ['nowhere', { x: 440, y: 600 }, EventType.CLICK],
  ])('%s', async (_, to, event) => {
    watch();
    await player.drag(at, to, { seconds: 0.15 });
    expect(heard).toEqual([event]);
  });

  test('a long touch is no click; three quick clicks are a series', async () => {
    watch({ longTouchTime: 500, clickCount: 3, clickDuration: 500 });
    await player.hold('picture', 0.8);
    expect(heard).toEqual(['long_touch']);
    for (let i = 0; i < 3; i++) await player.tap('picture');
    // The series is reported before the click that completes it.
    expect(heard.slice(1)).toEqual(['click', 'click', 'click_count', 'click']);
    await player.wait(1);
    await player.tap('picture');
    expect(heard.at(-1)).toBe('click');
  });

  test('only its polygon counts, and after the first click it may stop', async () => {
    // With the offset the corners lie at (425, 667), (525, 667) and (425, 767) on the stage. The
    // tap at (380, 680) would hit the triangle only if the offset were ignored; (440, 690) is
    // inside. It is tapped twice, and the second tap finds the tool gone.
    picture.addComponent(PolygonCollider, {
      points: [
        { x: 0, y: 0 },
        { x: 100, y: 0 },
        { x: 0, y: 100 },
      ],
      offset: { x: 50, y: 0 },
    });
    watch({ autoDestroy: true });
    await player.tap({ x: 380, y: 680 });
    expect(heard).toEqual([]);
    await player.tap({ x: 440, y: 690 });
    await player.tap({ x: 440, y: 690 });
    expect(heard).toEqual(['click']);
  });

  test('it drags its node on a zoomed map and puts it back', async () => {
    const card = put('card', frame, 100, 100);
    frame.scale = 0.5;
    frame.addComponent(InputBlocker);
    const places: number[] = [];
    new ToolEmptyTouch(card, { canX: true, needReset: true, onTouchMove: () => places.push(card.x) }, frame).start();
    await player.drag('card', { x: 475, y: 767 });
    // The finger goes 100 across the stage, which is 200 inside a frame at half scale. The last
    // place is noted during the drag, since the card is back at 0 when it ends.
    expect([Math.round(places.at(-1)!), card.position]).toEqual([200, { x: 0, y: 0 }]);
  });
});
