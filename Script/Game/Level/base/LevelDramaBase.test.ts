import { EventManager } from 'Script/Core/Event/EventManager';
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { BasePopup } from 'Script/Core/UI/Base/BasePopup';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { GameUser } from 'Script/Game/Data/GameUser';
import { ToolDrag } from 'Script/Game/Tool/ToolDrag';
import { component, engine, input, log, Node, SceneAsset, stage } from 'engine';
import { item, rehearse, speaker, text, thing } from 'tools/workbench/rehearsal';
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { GameData } from '../../Data/GameData';
import { GameEvent } from '../../Event/GameEvent';
import { type Drag, LevelDramaBase, level } from './LevelDramaBase';

@level('LevelRaver12_1234')
class Trial extends LevelDramaBase {
  calls: string[] = [];

  keyStart() {
    this.calls.push('start');
  }
  keyEnd(drag: Drag) {
    this.calls.push(this.droppedOn(drag, 'door') ? 'hit' : 'miss');
  }
  override touchEndEvent() {
    this.calls.push('tap');
  }
}

@level('LevelRaver13_1234')
class Tale extends LevelDramaBase {}

@component('Board')
class Board extends BasePopup {}

const start = (nodes = [item('#key'), thing('door', 200)], more = {}) => rehearse<Trial>('LevelRaver12_1234', nodes, more);
afterEach(() => engine.reset());

describe('things in the hand', () => {
  test('a thing goes where the finger goes, tells its level, and glides home', async () => {
    const { level, player } = await start();
    const key = level.nodeOf('#key');
    await player.drag('#key', { x: 475, y: 700 });
    expect(level.calls).toEqual(['start', 'miss']);
    expect(key.x).toBeGreaterThan(50);
    await player.wait(0.1);
    expect(key.position).toEqual({ x: 0, y: 0 });
    await player.drag('#key', 'door');
    expect(level.calls.at(-1)).toBe('hit');
  });

  test('it follows the finger on a background that is zoomed', async () => {
    const { level, player } = await start(undefined, { background: { scaleX: 0.5, scaleY: 0.5 } });
    level.drag('#key').isBack = false;
    await player.drag('#key', { x: 475, y: 667 });
    // All but the first few units, which a trembling finger loses.
    expect(level.nodeOf('#key').x).toBeGreaterThan(180);
    expect(level.nodeOf('#key').x).toBeLessThanOrEqual(200);
  });

  test('what the system takes out of a hand is home again, neither tapped nor dropped', async () => {
    const { level, player } = await start();
    const ends: boolean[] = [];
    level.keyEnd = (drag) => ends.push(isSlip(drag), level.droppedOn(drag, 'door'));
    for (const over of ['#key', 'door']) {
      input.press(0, level.nodeOf('#key').worldPosition);
      input.move(0, level.nodeOf(over).worldPosition);
      await player.wait(0.1);
      input.cancel(0);
      await player.wait(0.1);
    }
    expect([ends, level.nodeOf('#key').x]).toEqual([[false, false, false, false], 0]);
  });

  test.each([
    ['a thing', 80, [], 'hit'],
    ['a trap', 80, ['#key'], 'miss'],
    ['a trap that is meant', 140, ['#key'], 'hit'],
  ])('inside its zone, %s that is carried %i units is a %s', async (_, way, traps, result) => {
    const { level, player } = await start([item('#key'), thing('door', 0, 0, { width: 400 })]);
    level.traps = traps as string[];
    await player.drag('#key', { x: 375 + way, y: 667 });
    expect(level.calls).toEqual(['start', result]);
  });

  test.each([
    ['left', 1, { x: 275, y: 567 }, [-1, 0]],
    ['left, pulled right', 1, { x: 475, y: 667 }, [0, 0]],
    ['up', 3, { x: 475, y: 767 }, [0, 1]],
    ['up, pulled down', 3, { x: 375, y: 567 }, [0, 0]],
    ['level', 6, { x: 475, y: 767 }, [1, 0]],
  ])('one that only moves %s', async (_, movingDir, to, [x, y]) => {
    const { level, player } = await start([
      thing('#key', 0, 0, { components: [{ type: 'ToolDrag', movingDir, isBack: false }] }),
      thing('door'),
    ]);
    await player.drag('#key', to);
    const { position } = level.nodeOf('#key');
    expect([Math.sign(Math.round(position.x)), Math.sign(Math.round(position.y))]).toEqual([x, y]);
  });

  test.each([
    ['on the head', {}, 280, true],
    ['on the floor', {}, -40, false],
    ['on the head of one who is hidden', { active: false }, 280, true],
    ['beside the head of a small one, whose box is as large as ever', { scaleX: 0.5, scaleY: 0.5 }, 220, true],
    ['above that box', { scaleX: 0.5, scaleY: 0.5 }, 230, false],
  ])('a figure stands on its 0, 0: a drop %s', async (_, more, y, hits) => {
    const { level } = await start([thing('man', 0, 0, { height: 300, anchorY: 0, ...more })]);
    expect(level.checkInRect({ x: 375, y: 667 + y }, 'man')).toBe(hits);
  });

  test.each([
    ['first', [0, 1]],
    ['second', [1, 0]],
  ])('a second finger on it neither moves it nor drops it again, the %s lifting first', async (_, order) => {
    const { level, player } = await start();
    for (const finger of [0, 1]) input.press(finger, { x: 375, y: 667 });
    for (const finger of [0, 1]) input.move(finger, { x: 575, y: 667 });
    await player.wait(0.1);
    expect(level.nodeOf('#key').x).toBe(200);
    for (const finger of order) {
      input.lift(finger);
      await player.wait(0.2);
    }
    expect([level.calls, level.nodeOf('#key').x]).toEqual([['start', 'hit'], 0]);
    await player.drag('#key', 'door');
    expect(level.calls).toHaveLength(4);
  });

  test('two handles of one thing: one at a time, and each catches it on its way home', async () => {
    const handle = (name: string, x: number) => thing(name, x, 0, { components: [{ type: 'ToolDrag', moveNode: { $node: 'box' } }] });
    const { level, player } = await start([thing('box', 0, 300), handle('#key', 0), handle('grip', -200), thing('door', 200)]);
    const box = level.nodeOf('box');
    input.press(0, { x: 175, y: 667 });
    input.move(0, { x: 175, y: 467 });
    input.press(1, { x: 375, y: 667 });
    input.lift(1);
    input.lift(0);
    await player.wait(0.05);
    expect(level.calls).toEqual([]);
    input.press(0, { x: 375, y: 667 });
    await player.wait(0.3);
    expect([level.calls, box.y < 290]).toEqual([['start'], true]);
  });

  test('whoever is called away has dropped nothing', async () => {
    const { level, player } = await start();
    input.press(0, { x: 375, y: 667 });
    input.move(0, { x: 575, y: 667 });
    await player.wait(0.1);
    engine.setShown(false);
    engine.setShown(true);
    await player.wait(0.2);
    expect([level.calls, level.nodeOf('#key').position]).toEqual([['start', 'miss'], { x: 0, y: 0 }]);
  });

  test('a trembling finger moves nothing', async () => {
    const { level, player } = await start();
    level.drag('#key').isBack = false;
    await player.drag('#key', { x: 379, y: 667 });
    expect(level.nodeOf('#key').x).toBe(0);
  });

  test('an unseen thing is home at once, and one on its way gets there though another is grasped', async () => {
    const { level, player } = await start([item('#key'), item('lamp', -200), thing('door', 200)]);
    const [key, lamp] = [level.nodeOf('#key'), level.nodeOf('lamp')];
    key.setPosition(80, 0);
    key.active = false;
    level.drag(key).back();
    expect(key.x).toBe(0);
    key.active = true;
    key.setPosition(80, 0);
    level.putBack(key, []);
    level.drag(key).back();
    expect(key.x).toBe(0);
    lamp.setPosition(0, 200);
    level.drag(lamp).back();
    await player.wait(0.05);
    await player.drag('#key', 'door');
    expect(lamp.position).toEqual({ x: -200, y: 0 });
  });

  test('its home moves with whoever wears it; a thing in the hand stays there until it is let go', async () => {
    const { level, player } = await start();
    const key = level.nodeOf('#key');
    level.adjustPos('door', key);
    expect(key.position).toEqual(level.nodeOf('door').position);
    level.nodeOf('door').y += 100;
    level.dragMoveEvent = () => {
      const { position } = key;
      level.adjustPos('door', key);
      expect(key.position).toEqual(position);
    };
    await player.drag('#key', { x: 100, y: 100 });
    await player.wait(0.2);
    expect(key.position).toEqual(level.nodeOf('door').position);
  });

  test('one that is locked lets its touch go to the stage', async () => {
    const { level, player } = await start();
    level.drag('#key').isDrag = false;
    await player.tap('#key');
    expect(level.calls).toEqual(['tap']);
  });
});

test('what a level kept from the fingers is given back when it is left', async () => {
  const { player } = await start();
  const [shield, main] = ['shield', 'main'].map((name) => new Node(name));
  shield.addChild(main);
  stage.keep(shield);
  shield.addComponent(ShieldingLayer);
  ShieldingLayer.show();
  expect(main.active).toBe(true);
  stage.runScene(new SceneAsset({ name: 'next', nodes: [], pictures: {}, rigs: {}, clips: {} }));
  await player.wait(0.1);
  expect(main.active).toBe(false);
});

test('nodes are found by name: numbers first, of two alike the last', async () => {
  const twins = [thing('b', 1), thing('10'), thing('2'), thing('constructor'), thing('b', 2)];
  const { level } = await start([...twins, thing('door')]);
  const { mainLayerNodeMap: nodes } = level;
  expect(Object.keys(nodes).slice(0, 2)).toEqual(['2', '10']);
  expect([nodes.b.x, nodes.constructor.name, nodes.toString]).toEqual([2, 'constructor', undefined]);
});

describe('speech', () => {
  const lines = { sound1: 3, sound2: 1 };

  test('a line lasts as long as its clip, and the next one takes its place', async () => {
    const { level, player } = await start([speaker('manSay'), thing('door')], { lines });
    const bubble = level.nodeOf('manSay').child('sayFrame')!;
    expect(level.speak('manSay', 'level1234.sound1')).toBe(3);
    await player.wait(1);
    expect(level.speak('manSay', 'level1234.sound2')).toBe(1);
    expect(player.text('sayFrame')).toBe('sound2!');
    await player.wait(1.25);
    expect(bubble.active).toBe(true);
    await player.wait(0.1);
    expect(bubble.active).toBe(false);
  });

  test.each([
    ['waits for the line that says why', () => {}, 3.4],
    ['does not wait for one that was cut short', (level: Trial) => level.hush('manSay'), 0.4],
  ])('the curtain of a lost level %s', async (_, then, seconds) => {
    const { level, player, popups } = await start([speaker('manSay'), thing('door')], { lines });
    level.speak('manSay', 'level1234.sound1');
    then(level);
    level.gameFail();
    await player.wait(seconds);
    expect(popups).toEqual([]);
    await player.wait(0.3);
    expect(popups).toEqual(['GameOverPopup']);
  });

  test.each(['manSay', 'subtitle'])('a line of "%s" that is cut short takes its words along', async (speaking) => {
    const { level, player } = await start([speaker('manSay'), thing('door')], { lines });
    level.utter(speaking, 'level1234.sound1');
    await player.wait(1);
    level.hush(speaking);
    expect([level.nodeOf('manSay').child('sayFrame')!, level.nodeOf('subtitle')].filter((node) => node.activeInHierarchy)).toEqual([]);
    level.utter(speaking, 'level1234.sound2');
    expect(player.text(speaking === 'subtitle' ? speaking : 'sayFrame')).toBe('sound2!');
  });

  test('who is cut off by another line takes the words along; several may say the same', async () => {
    const { level, player } = await start([speaker('manSay'), speaker('girlSay'), thing('door')], { lines });
    const talking = () => ['manSay', 'girlSay', 'subtitle'].filter((name) => level.speaker(name).isTalking);
    level.speak('manSay', 'level1234.sound1');
    level.speak('girlSay', 'level1234.sound1');
    expect(talking()).toEqual(['manSay', 'girlSay']);
    await player.wait(1);
    level.subtitle('level1234.sound2');
    expect(talking()).toEqual(['subtitle']);
    await player.wait(0.5);
    level.speak('manSay', 'level1234.sound1');
    expect(talking()).toEqual(['manSay']);
    await player.wait(3.1);
    expect(talking()).toEqual(['manSay']);
    level.speak('girlSay', 'level1234.sound2');
    expect(talking()).toEqual(['girlSay']);
  });

  test('what can’t be said is logged and takes no time', async () => {
    const { level } = await start([speaker('manSay'), thing('door')], { lines });
    expect([level.speak('manSay', 'level1234.sound9'), level.speak('door', 'level1234.sound1'), level.speak('nobody', 'x')]).toEqual([
      0, 0, 0,
    ]);
    expect(log.texts('error').filter((line) => line.startsWith('speak'))).toHaveLength(3);
  });

  test('a story waits for its lines', async () => {
    const { level, player } = await start([speaker('manSay'), speaker('girlSay'), thing('door')], { lines });
    const told: number[] = [];
    const begin = engine.time;
    level.play(
      (function* () {
        yield* level.talk(['manSay', 'level1234.sound1'], ['girlSay', 'level1234.sound2']);
        told.push(engine.time - begin);
      })(),
    );
    await player.wait(5);
    expect(told[0]).toBeCloseTo(4, 1);
  });
});

describe('time and steps', () => {
  const clock = { front: [thing('time', 0, 0, { children: [text('timeLabel')] }), text('stepLabel')] };

  test('the clock starts with the first touch, and offers more when it has run out', async () => {
    const { level, player, popups } = await start(undefined, clock);
    await player.wait(5);
    expect(player.text('timeLabel')).toBe('180');
    await player.tap('door');
    level.time = 3;
    await player.wait(3.2);
    expect(popups).toEqual(['AddTimePopup']);
    level.onAddTime(180);
    await player.wait(2);
    expect(Number(player.text('timeLabel'))).toBeLessThan(180);
  });

  test('nobody loses time while the stage only talks', async () => {
    const curtain = thing('curtain', 0, 0, { width: 750, height: 1334, components: ['InputBlocker'] });
    const nodes = [item('key', 0, 0, { active: false }), curtain];
    const { level, player } = await rehearse<Tale>('LevelRaver13_1234', nodes, clock);
    const touch = async () => {
      await player.tap({ x: 200, y: 200 });
      return level.isTimeStart;
    };
    const begun = [await touch()];
    level.show('key');
    begun.push(await touch());
    level.hide('curtain');
    expect([...begun, await touch()]).toEqual([false, false, true]);
  });

  test('nothing is offered, and the clock stands, once a level is won', async () => {
    const { level, player, popups } = await start(undefined, clock);
    await player.tap('door');
    level.time = 1;
    level.gameVictory(3);
    level.gameFail(0);
    level.step = 0;
    await player.wait(5);
    expect(popups).toEqual(['GameWinPopup']);
  });

  test.each([
    ['stops with the last deed, however long the ending', false, []],
    ['runs on where a step of the level’s own follows', true, ['AddStepPopup', 'AddTimePopup']],
  ])('the clock %s', async (_, goesOn, offers) => {
    const { level, player, popups } = await start(undefined, clock);
    await player.tap('door');
    level.time = 2;
    level.goesOn = goesOn;
    level.lastDeed();
    level.step = 0;
    await player.wait(5);
    expect([popups, GameData.isLevelDecided]).toEqual([offers, !goesOn]);
  });

  test.each([
    ['the deed that wins is kept and told at once, whoever leaves during the ending', true, [4098, 1234], ['level_pass2']],
    ['the deed that loses is no win', false, [4098], []],
  ])('%s', async (_, isWon, kept, told) => {
    const { level } = await start();
    const user = GameUser.getInstance();
    Object.assign(user, { completeLevel: [4098], alreadySentEvent: [] });
    level.decide(isWon);
    expect([user.completeLevel, user.alreadySentEvent]).toEqual([kept, told]);
  });

  test('whoever has refused more time does not win after all', async () => {
    const { level, player, popups } = await start();
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_LOSE);
    level.gameVictory(0);
    await player.wait(1);
    expect(popups).toEqual([]);
  });

  test('what the player has opened meanwhile gives way to the result', async () => {
    const { level, player } = await start();
    const open = ['BackPopup', 'ClickPopup'].map((name) => {
      const node = new Node(name);
      for (const part of ['background', 'content']) node.addChild(new Node(part));
      level.node.addChild(node);
      node.addComponent(Board);
      return node;
    });
    level.gameVictory(1);
    await player.wait(4);
    expect(open.map(({ active }) => active)).toEqual([false, true]);
  });

  test('hints that a level adds belong to this run', async () => {
    const { level } = await start();
    level.addStepTip('added');
    level.stepTipsError();
    expect([level.leveData?.tipsTextList?.length, GameData.addedStepTips, GameData.stepTipsHasBeenShown]).toEqual([3, ['added'], [3]]);
  });
});

describe('taps', () => {
  let count = 0;
  const counted = () => count++;
  beforeEach(() => {
    count = 0;
  });

  test('one that comes too early does not count, and the next one does', async () => {
    const { level, player } = await start();
    level.onceClick('door', counted, false, 0.5);
    await player.tap('door');
    expect(count).toBe(0);
    await player.wait(0.5);
    await player.tap('door');
    await player.tap('door');
    expect(count).toBe(1);
  });

  test('one still counts when the device’s clock has been set back', async () => {
    const { level, player } = await start();
    level.onceClick('door', counted);
    const { now } = engine;
    engine.now = () => now() - 3_600_000;
    await player.wait(0.2);
    await player.tap('door');
    expect(count).toBe(1);
  });

  test.each([
    ['a thumb that slips off has tapped', 30, { once: 1, again: 1 }],
    ['a thing that is dragged away was tapped, where one tap is all it takes', 200, { once: 1, again: 0 }],
  ])('%s', async (_what, way, expected) => {
    const { level, player } = await start();
    const at = { x: 0, y: level.nodeOf('door').height / 2 - 5 };
    const { x, y } = level.nodeOf('door').worldPosition;
    const pull = () => player.drag('door', { x, y: y + at.y + way }, { at });
    level.onceClick('door', counted, false, 0);
    await pull();
    const once = count;
    level.onClick('door', counted);
    await pull();
    expect({ once, again: count - once }).toEqual(expected);
  });

  test('a thing that takes two taps can be dragged away, too', async () => {
    const { level, player } = await start();
    const { x, y } = level.nodeOf('door').worldPosition;
    level.onDoubleClick('door', counted);
    for (let i = 0; i < 2; i++) await player.drag('door', { x, y: y + 300 });
    expect(count).toBe(1);
  });

  test('where a pull means the same as a tap, each of them counts', async () => {
    const { level, player } = await start();
    const { x, y } = level.nodeOf('door').worldPosition;
    level.onTapOrPull('door', counted);
    for (let i = 0; i < 2; i++) {
      await player.drag('door', { x, y: y + 300 });
      await player.tap('door');
    }
    expect(count).toBe(4);
  });

  const button = thing('door', 200, 0, { components: [{ type: 'Sprite', sliced: true }], children: [text('words', 'Go')] });
  test.each([
    ['a trap', thing('door', 200), ['door']],
    ['a button with words', button, []],
  ])('%s is tapped, and not pulled', async (_, door, traps) => {
    const { level, player } = await start([item('#key'), door]);
    level.traps = traps;
    level.onceClick('door', counted, false, 0);
    await player.drag('door', { x: 575, y: 967 });
    expect(count).toBe(0);
    await player.tap('door');
    expect(count).toBe(1);
  });

  test('a trap that is swiped takes no other way, however often', async () => {
    const { level, player } = await start();
    level.traps = ['door'];
    level.onSlide('door', MovingDir.LEFT, counted);
    for (let i = 0; i < 2; i++) {
      await player.drag('door', { x: 500, y: 967 });
      await player.wait(1);
    }
    expect(count).toBe(0);
    await player.slide('door', 'left');
    expect(count).toBe(1);
  });

  test.each([
    ['a card before the stage', [], [thing('card', 200)]],
    ['what lies over a thing that is locked', [item('#key', 200), thing('card', 200)], []],
  ])('%s can be dragged as well as tapped', async (_, nodes, front) => {
    const { level, player } = await start(nodes, { front });
    const key = level.findNode('#key')?.getComponent(ToolDrag);
    if (key) key.isDrag = false;
    level.onceClick('card', counted, false, 0);
    await player.drag('card', { x: 200, y: 900 });
    expect(count).toBe(1);
  });

  test('a drag that can mean something else is no tap, and neither is a touch that is interrupted', async () => {
    const { level, player } = await start([item('#key'), thing('door', 200), thing('gate', 360, 600)]);
    const door = level.nodeOf('door');
    const away = { x: door.worldPosition.x, y: door.worldPosition.y + 300 };
    level.onceClick('door', counted);
    await player.wait(0.2);
    level.toolTouch.isMove = true;
    level.bg.scale = 1.2;
    await player.drag('door', away);
    level.bg.scale = 1;
    level.bg.setPosition(0, 0);
    const rug = new Node('rug');
    rug.setContentSize(door.width, door.height);
    level.bg.insertChild(rug, 0);
    rug.setPosition(door.position);
    level.onSlide(rug, MovingDir.RIGHT, () => {});
    await player.drag('door', away);
    rug.destroy();
    for (const slid of [door.worldPosition, away]) {
      input.press(0, door.worldPosition);
      input.move(0, slid);
      input.cancel(0);
      await player.wait(0.1);
    }
    expect(count).toBe(0);
    await player.drag('door', away);
    expect(count).toBe(1);
  });

  test('a long press ends when the finger slides off', async () => {
    const { level, player } = await start();
    level.onTouch('door', counted, 0.3);
    await player.drag('door', { x: 375, y: 900 }, { seconds: 0.2 });
    await player.wait(1);
    expect(count).toBe(0);
    await player.hold('door', 0.5);
    expect(count).toBe(1);
  });

  test('two taps, a swipe; the last binding wins, and drags stay', async () => {
    const { level, player } = await start();
    level.onClick('#key', counted);
    level.onDoubleClick('#key', counted);
    await player.tap('#key');
    await player.wait(3.1);
    expect(count).toBe(0);
    // The first was too long ago; a slow finger may look at what it has done, and rest on the second.
    await player.tap('#key');
    await player.wait(1.5);
    await player.hold('#key', 0.4);
    expect(count).toBe(1);
    level.onSlide('#key', MovingDir.RIGHT, counted);
    await player.slide('#key', 'left');
    expect(count).toBe(1);
    await player.slide('#key', 'right');
    expect([count, level.nodeOf('#key').getComponent(ToolDrag) !== null, level.calls.includes('start')]).toEqual([2, true, true]);
  });
});
