import { EventManager } from 'Script/Core/Event/EventManager';
import { t } from 'Script/Core/I18n/translate';
import { GameData } from 'Script/Game/Data/GameData';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { LevelDramaBase, level } from 'Script/Game/Level';
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { LevelFindFaultBase } from 'Script/Game/Level/finding/LevelFindFaultBase';
import { LevelHaggleBasePerspectiveMirror } from 'Script/Game/Level/finding/LevelHaggleBasePerspectiveMirror';
import { Finds, Speaker } from 'Script/Game/Level/scene';
import { dot, rigOf } from 'art';
import { engine, Sprite } from 'engine';
import { Figure } from 'engine/scene';
import type { NodeData } from 'jsx';
import { rehearse, thing } from 'tools/workbench/rehearsal';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { openMouth, qingcheng } from '../cast';
import { withFinds, withStory } from '.';

class Episode extends withFinds(LevelDramaBase) {
  override sayFind() {
    return this.subtitle('level1234.sound1');
  }
}
class InAPicture extends withFinds(LevelFindFaultBase) {}
class ThroughALens extends withFinds(LevelHaggleBasePerspectiveMirror) {}

const name = 'LevelRaver12_1234';
const at = (x: number, y = 0) => ({ x: 375 + x, y: 667 + y });
const spot = (called: string, x: number) =>
  thing(called, x, 0, { opacity: 0, children: [thing('circle', 0, 0, { components: ['Sprite'] })] });

function start<Level extends LevelBase = Episode>(nodes: NodeData[], kind: new () => LevelBase = Episode) {
  level(name)(kind);
  const front = [<Finds count={2} mark={(colour) => dot(0, 0, 9, colour)} counter={false} />].flat(2);
  return rehearse<Level>(name, nodes, { front, lines: { sound1: 2, sound2: 1, sound3: 1 } });
}

afterEach(() => {
  engine.reset();
  vi.restoreAllMocks();
});

describe('props', () => {
  const room = [
    thing('#key', -250),
    thing('vase', -250, 300),
    thing('safe', 250),
    thing('rope', 0, 0, { children: [thing('belt', 0, 300)] }),
  ];

  test('one can be dragged from its cue on, lies where it lay after a miss, and is used up by a hit', async () => {
    const { level, player } = await start(room);
    const heard: string[] = [];
    const hear = (what: string) => () => void heard.push(what);
    const onTop = new Set<string | undefined>();
    const order = () => level.bg.children.map(({ name }) => name);
    await player.drag(at(-250), at(250));
    const options = { startFunc: hear('start'), firstCallBack: hear('first'), success: hear('hit'), fail: hear('miss') };
    level.setDrag('#key', 'safe', { ...options, endCondition: true, moveFunc: () => onTop.add(order().at(-1)) });
    await player.drag(at(-250), at(0));
    await player.wait(0.2);
    expect([order(), level.nodeOf('#key').x]).toEqual([['#key', 'vase', 'safe', 'rope'], -250]);
    await player.drag(at(-250), at(300));
    expect([...onTop]).toEqual(['#key']);
    expect(heard).toEqual(['start', 'first', 'miss', 'start', 'first', 'hit']);
    expect(level.nodeOf('#key')).toMatchObject({ active: false, x: -250 });
  });

  test.each([
    ['without its condition', {}, false, at(250), false],
    ['on a chain that the level lacks', {}, true, at(0, 300), false],
    ['just beside the chain', { dropChain: 'rope' }, true, at(69, 300), true],
    ['further off', { dropChain: 'rope' }, true, at(72, 300), false],
    ['on the chain, which is not its place', { dropChain: 'rope' }, false, at(0, 300), false],
    ['on its own place, with a chain about', { dropChain: 'rope' }, false, at(250), true],
    ['on the chain, but hardly carried', { dropChain: 'rope', leastCarry: 400 }, true, at(0, 300), false],
    ['while the chain moves', { dropChain: 'rope', isAnim: true }, true, at(250), false],
  ])('dropped %s', async (_how, state, endCondition, place, counts) => {
    const { level, player } = await start(room);
    Object.assign(level, state).setDrag('#key', 'safe', { endCondition });
    await player.drag(at(-250), place);
    expect(level.isShown('#key')).toBe(!counts);
  });
});

describe('a search', () => {
  test('begins at its cue, takes one find at a time, and ends after the last line', async () => {
    const { level, player } = await start([spot('1', 0), spot('2', 40), thing('cash', 0, 300)]);
    level.findFlow = { mark: 'fading', answerNodeMap: { 2: 'cash' } };
    await player.tap(at(20));
    expect([level.passAnswers, level.isShown('answers')]).toEqual([[], false]);
    level.beginSearch(['level1234.sound2', '90w']);
    await player.tap(at(70));
    await player.tap(at(20));
    expect([level.passAnswers, GameData.stepTipsHasBeenShown, level.isDecided]).toEqual([['2'], [1], false]);
    await player.wait(0.8);
    expect([level.nodeOf('cash').scale, level.nodeOf('2').children[0].getComponent(Sprite)?.fillRange]).toEqual([0, -1]);
    await player.tap(at(20));
    await player.wait(2);
    const names = level.nodeOf('answersContent').children.map((slot) => level.label(slot.child('text')!).text);
    expect([names, level.nodeOf('2').opacity, level.isDecided, level.gameEnd]).toEqual([['90w', 'sound2!'], 0, true, false]);
    await player.wait(0.6);
    expect(level.gameEnd).toBe(true);
  });

  test('the tap that puts a close-up away finds nothing behind it', async () => {
    const { level, player } = await start([
      spot('1', 0),
      thing('letter', 0, 0, { active: false }),
      thing('bigMask', 0, 0, { active: false }),
    ]);
    level.beginSearch(['one', 'two']);
    level.play(level.closeUp('letter'));
    await player.doubleTap(at(0));
    await player.wait(0.3);
    expect(level.isShown('letter')).toBe(true);
    await player.tap(at(0));
    await player.wait(0.3);
    expect([level.isShown('letter'), level.passAnswers]).toEqual([false, []]);
    await player.tap(at(0));
    expect(level.passAnswers).toEqual(['1']);
  });

  test('in a large picture takes the place of its own', async () => {
    const { level, player } = await start<InAPicture>([spot('1', 0), spot('2', 200)], InAPicture);
    expect(level.isShown('answers')).toBe(false);
    level.beginSearch(['one', 'two']);
    for (const x of [200, 0]) {
      await player.tap(at(x));
      await player.wait(0.6);
    }
    expect([level.passAnswers, level.gameEnd]).toEqual([['2', '1'], true]);
  });

  test('through a lens brings a twin into the plain room, and counts a clue with two nodes once', async () => {
    const plain = thing('bgRoot', 0, 0, { children: [thing('phone', 0, 0, { active: false })] });
    const { level, player } = await start<ThroughALens>([plain, thing('phone'), thing('phoneArea')], ThroughALens);
    level.findFlow = { twinsIn: 'bgRoot', targetMap: { phone: '2', phoneArea: '2' } };
    level.beginSearch(['one', 'two']);
    level.pushAnswer('phone');
    await player.wait(1);
    level.pushAnswer('phoneArea');
    expect([level.passAnswers, level.bg.find('bgRoot/phone')]).toMatchObject([['phone'], { active: true, scale: 1 }]);
  });
});

test('each stage has its goal and just its own hints, and the record outlives them unchanged', async () => {
  const { level } = await start([]);
  const record = level.leveData!;
  const posted = vi.spyOn(EventManager.getInstance(), 'postEvent');
  level.beginStage('level1234.sound1', ['level1234.sound1']);
  GameData.pushStepTips(0);
  level.beginStage('level1234.sound2', ['level1234.sound2', 'level1234.sound3']);
  expect(posted).toHaveBeenLastCalledWith(GameEvent.EVENT_GAME_LEVEL_SET_TARGET, 'sound2!');
  expect([t('level1234.tipsTextList'), record.tipsTextList?.length, GameData.stepTipsHasBeenShown]).toEqual(['sound2!#sound3!', 2, []]);
  await start([]);
  expect(record.tipsTextList).toHaveLength(3);
});

test('lines that overlap leave the bubble whole, and the mouth open until the last one ends', async () => {
  const rig = rigOf(qingcheng.heiress, { names: { idle: 'idle' }, slots: { zui: openMouth(qingcheng.heiress) } });
  const { level, player } = await start([<Figure name="her" rig={rig} animation="idle" without={['zui']} />, <Speaker name="talkNode1" />]);
  const bubble = level.speaker('talkNode1').sayFrame!;
  const mouths = () => ['her.zui', 'her.mouth'].filter((slot) => level.isShown(slot));
  level.moveMouth('her.zui', level.startTalk('talkNode1', 'level1234.sound2'));
  expect(bubble.scaleY).toBeLessThan(0.5);
  await player.wait(0.05);
  level.moveMouth('her.zui', level.startTalk('talkNode1', 'level1234.sound1'));
  await player.wait(1.5);
  expect([bubble.scaleY, mouths()]).toEqual([1, ['her.zui']]);
  await player.wait(0.6);
  expect(mouths()).toEqual(['her.mouth']);
});

test('a cover that was hidden fades in like any other, and the change happens behind it', async () => {
  const { level, player } = await start([thing('blackBg', 0, 0, { active: false })]);
  const cover = level.nodeOf('blackBg');
  const seen: number[] = [];
  level.play(level.cutTo(cover, () => seen.push(cover.opacity)));
  expect(cover.opacity).toBeLessThan(50);
  await player.wait(1);
  expect([seen, cover.opacity]).toEqual([[255], 0]);
});

test('a cut straight after a move of the camera holds', async () => {
  const { level, player } = await start([thing('sceneRoot')]);
  function* shots() {
    yield level.frameTo('sceneRoot', { x: 300, scale: 2 }, 0.4);
    level.frameTo('sceneRoot', { x: 0, scale: 1 });
  }
  level.play(shots());
  await player.wait(1);
  expect(level.nodeOf('sceneRoot')).toMatchObject({ x: 0, scale: 1 });
});

test('an episode hears of a revive while it runs, and only of that', async () => {
  const revived = vi.fn();
  class Revived extends withStory(LevelDramaBase) {
    override gameLevelResurgence() {
      revived(this.isValid);
    }
  }
  const { level } = await start<Revived>([], Revived);
  const revive = () => EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_RESURGENCE);
  level.tellBar({ target: false, back: false });
  revive();
  await start([]);
  revive();
  expect(revived.mock.calls).toEqual([[true]]);
});
