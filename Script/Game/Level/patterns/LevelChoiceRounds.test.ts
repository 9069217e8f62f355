import { GameData } from 'Script/Game/Data/GameData';
import { engine, seedRandom } from 'engine';
import { rehearse, thing } from 'tools/workbench/rehearsal';
import { afterEach, expect, test } from 'vitest';
import { LevelChoiceRounds, level } from '..';

const options = ['hat', 'wig', 'pot'];

@level('LevelRaver12_1234')
class Fitting extends LevelChoiceRounds {
  roundMax = 2;
  override taker = 'bride';
  picks: string[] = [];

  override startGame() {
    this.play(this.dress());
  }

  *dress() {
    this.picks.push(yield* this.choose({ options, right: 'hat', loses: 'pot', shuffled: true }));
    if (this.isDecided) return this.gameFail();
    yield 1;
    this.picks.push(yield* this.choose({ options, right: 'trick' }));
    yield* this.verdict(['subtitle', 'level1234.praise'], ['subtitle', 'level1234.horror']);
  }
}

const start = async () => {
  const nodes = [...options.map((name, i) => thing(name, i * 200 - 200)), thing('bride', 0, 130, { height: 460 })];
  const stage = await rehearse<Fitting>('LevelRaver12_1234', nodes, { lines: { praise: 2, horror: 2 } });
  await stage.player.wait(0.3);
  return stage;
};

@level('LevelRaver13_1234')
class Rush extends LevelChoiceRounds {
  roundMax = 2;

  override startGame() {
    this.play(this.rounds());
  }

  *rounds() {
    for (const right of ['hat', 'wig']) yield* this.choose({ group: 'cards', options: ['hat', 'wig'], right });
  }
}

afterEach(() => engine.reset());

test.each([
  ['hat', 'trick', 'praise!', 'GameWinPopup'],
  ['wig', 'trick', 'horror!', 'GameOverPopup'],
  ['hat', 'wig', 'horror!', 'GameOverPopup'],
])('%s, then %s: only the first pick of a round counts, and the last stops the clock', async (first, second, line, popup) => {
  const { level, player, popups } = await start();
  await player.tap(first);
  await player.tap('pot');
  level.pick('trick');
  expect([level.isDecided, GameData.stepTipsHasBeenShown]).toEqual([false, [0]]);
  await player.wait(1.3);
  if (second === 'trick') level.pick(second);
  else await player.tap(second);
  expect([level.isDecided, level.gameEnd]).toEqual([true, false]);
  await player.wait(6);
  expect([level.picks, player.text('subtitle'), popups]).toEqual([[first, second], line, [popup]]);
});

test('a pick that loses at once decides the level', async () => {
  const { level, player, popups } = await start();
  await player.tap('pot');
  await player.wait(2);
  expect([level.roundNum, popups]).toEqual([1, ['GameOverPopup']]);
});

test.each([
  ['taken to whom it is for', 'wig', { x: 0, y: 300 }, true],
  ['let go in the middle of nowhere', 'wig', { x: 300, y: 300 }, false],
  ['from which the finger slides off towards her', 'wig', { x: 0, y: 90 }, false],
  ['that is taken to her, though it loses at once', 'pot', { x: 0, y: 300 }, false],
])('a choice %s', async (_, name, to, isPicked) => {
  const { level, player } = await start();
  for (const [i, option] of options.entries()) level.nodeOf(option).setPosition(i * 200 - 200, 0);
  await player.drag(name, level.bg.toWorld(to));
  expect([level.isRoundOpen, level.isRight]).toEqual([!isPicked, !isPicked]);
});

test('shuffled options come to every place', async () => {
  const places = new Set<number>();
  for (let seed = 1; seed <= 12; seed++) {
    const { level } = await start();
    seedRandom(seed);
    level.choose({ options, right: 'hat', shuffled: true }).next();
    expect(options.map((name) => level.nodeOf(name).x).toSorted((one, other) => one - other)).toEqual([-200, 0, 200]);
    places.add(level.nodeOf('hat').x);
  }
  expect(places.size).toBe(3);
});

test('a double tap picks once, though the next cards come up under it at once', async () => {
  const cards = thing('cards', 0, 0, { active: false, children: [thing('hat'), thing('wig', 200)] });
  const { level, player } = await rehearse<Rush>('LevelRaver13_1234', [cards]);
  await player.wait(0.3);
  await player.doubleTap('hat');
  expect([level.roundNum, level.isRoundOpen, level.isRight]).toEqual([2, true, true]);
  await player.wait(0.9);
  await player.tap('wig');
  expect([level.isDecided, level.isRight]).toEqual([true, true]);
});

test('cards that come up while thumbs rest can be tapped at once', async () => {
  const cards = thing('cards', 0, 0, { active: false, children: [thing('hat'), thing('wig', 200)] });
  const { level, player } = await rehearse<Rush>('LevelRaver13_1234', [cards]);
  await player.tap('hat');
  await player.wait(1.5);
  expect([level.roundNum, level.isRight]).toEqual([2, true]);
});
