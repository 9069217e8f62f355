import { EventManager } from 'Script/Core/Event/EventManager';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { engine, log, Sprite } from 'engine';
import { rehearse, text, thing } from 'tools/workbench/rehearsal';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameUser } from '../../Data/GameUser';
import { LevelFindFaultBase, level } from './LevelFindFaultBase';

@level('LevelRaver12_1234')
class Search extends LevelFindFaultBase {
  override initGame() {
    super.initGame();
    this.answerList = ['cat', 'dog', 'dog'];
  }
}

const slot = () => thing('slot', 0, 0, { children: [thing('image', 0, 0, { components: ['Sprite'] }), text('text')] });
const strip = thing('answers', 0, -600, {
  width: 750,
  components: [{ type: 'ScrollView', content: { $node: 'answersContent' }, horizontal: true }, 'ToolAnswerScrollView'],
  children: [thing('answersContent', 0, 0, { children: [slot(), slot(), slot()] })],
});
const spot = (name: string, x: number, active = true) =>
  thing(name, x, 0, { active, children: [thing('ring', 0, 0, { components: ['Sprite'] })] });
const front = [thing('time', 0, 550), strip, thing('picture', 0, 0, { components: ['Sprite'], opacity: 0 })];

let search: Awaited<ReturnType<typeof rehearse<Search>>>;
beforeEach(async () => {
  search = await rehearse<Search>('LevelRaver12_1234', [spot('1', 0), spot('2', 40), spot('3', 250, false)], { front });
});
afterEach(() => engine.reset());

test('the pay-off is seen as the picture was at first, however close the player has come', async () => {
  const { level, player } = search;
  const { scale } = level.bg;
  level.payOff = 2;
  level.bg.scale = 2;
  level.bg.setPosition(100, -200);
  for (const name of ['1', '2', '3']) {
    level.pushAnswer(level.nodeOf(name));
    await player.wait(0.5);
  }
  expect([level.bg.x, level.bg.y, level.bg.scale].map((value) => value + 0)).toEqual([0, 0, scale]);
});

test('taps find one thing after the other; the last one wins', async () => {
  const { level, player, popups } = search;
  const both = { x: 395, y: 667 };
  expect([player.text('allNum'), player.text('progressNum/oneNum')]).toEqual(['/3', '0']);
  await player.tap(both);
  expect(level.passAnswers).toEqual(['1']);
  // Until it lies in the strip, no tap counts.
  await player.tap(both);
  expect(level.passAnswers).toEqual(['1']);
  await player.wait(0.4);
  await player.tap(both);
  await player.wait(0.4);
  expect([level.passAnswers, player.text('oneNum')]).toEqual([['1', '2'], '2']);
  expect(level.nodeOf('answersContent').children.map((one) => one.child('text')!.getComponent('Label')!)).toMatchObject([
    { text: 'cat' },
    { text: 'dog' },
    { text: '' },
  ]);

  await player.tap({ x: 625, y: 667 });
  expect([level.progressNum, level.isDecided]).toEqual([2, false]);
  level.show('3');
  await player.tap({ x: 625, y: 667 });
  expect([level.isDecided, level.gameEnd]).toEqual([true, false]);
  await player.wait(4);
  expect(popups).toEqual(['GameWinPopup']);
});

test('without a clock no time is sold, and nothing is missed', async () => {
  const posted = vi.spyOn(EventManager.getInstance(), 'postEvent');
  const { level, player } = await rehearse<Search>('LevelRaver12_1234', [spot('1', 0)], { front: front.slice(1) });
  await player.tap('1');
  expect([level.progressNum, log.texts('error').filter((line) => line.includes('addProgressNum'))]).toEqual([1, []]);
  expect(posted).not.toHaveBeenCalledWith(GameEvent.EVENT_GAME_LEVEL_SHOW_TIME_BUTTON);
  posted.mockRestore();
});

test('with a strip that stays hidden it can be won all the same', async () => {
  @level('LevelRaver12_1234')
  class Unlisted extends Search {
    override showAnswerScrollView = false;
  }
  const hidden = front.map((node) => (node === strip ? { ...node, active: false } : node));
  const {
    level: search,
    player,
    popups,
  } = await rehearse<Unlisted>('LevelRaver12_1234', [spot('1', 0), spot('2', 200), spot('3', -200)], {
    front: hidden,
  });
  for (const name of ['1', '2', '3']) await player.tap(name);
  await player.wait(4);
  expect([search.passAnswers.length, popups]).toEqual([3, ['GameWinPopup']]);
});

test.each([
  ['a swipe finds nothing', 60, 0],
  ['a thumb that rolls finds what a still one does', 25, 1],
])('%s', async (_, way, found) => {
  await search.player.drag({ x: 375, y: 667 }, { x: 375, y: 667 + way });
  expect(search.level.passAnswers).toHaveLength(found);
});

test('whoever owns the answer sees every spot', async () => {
  const { level, player } = search;
  const ask = () => EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_POPUP);
  ask();
  expect(level.nodeOf('2').opacity).toBe(0);
  GameUser.getInstance().unlockAnswer = [1234];
  ask();
  expect([level.nodeOf('2').opacity, level.nodeOf('2').children[0].getComponent(Sprite) !== null]).toEqual([255, true]);
  await player.tap('2');
  expect(level.passAnswers).toHaveLength(1);
});
