/*
 * Plays small levels with a pretend player and checks what a drop of money does to the pictures,
 * the stack, the hints and the popups. A level class registers under the name that its tests pass
 * to `rehearse`, which hands back the level, the player and the list of popups so far. Lengths of
 * sounds come from `lines`, so the waits are reckoned from those seconds and often check a moment
 * from both sides: not yet, then done.
 */
import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { engine } from 'engine';
import { item, rehearse, speaker, thing } from 'tools/workbench/rehearsal';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { AudioName } from '../../Config/GameConfig';
import { GameData } from '../../Data/GameData';
import { LevelUseMoney, type LevelUseMoneyConnectors, level } from './LevelUseMoney';
import { LevelUseMoney1, type LevelUseMoney1Connectors } from './LevelUseMoney1';
import { LevelUseMoney2 } from './LevelUseMoney2';
import { LevelUseMoney3 } from './LevelUseMoney3';

const stack = (name: string, x: number, pieces: number) =>
  item(name, x, -400, { children: Array.from({ length: pieces }, (_, i) => thing('piece', 0, i * 7)) });
const places = [thing('a', -200), thing('b'), thing('c', 200), thing('sun', 0, 300), thing('moon', 0, 300, { active: false })];
const lines = { sound1: 2 };

@level('LevelRaver12_1234')
class OneStack extends LevelUseMoney {
  override connectors: LevelUseMoneyConnectors[] = [
    { name: 'a', changeNodes: ['sun', 'moon'], soundName: 'level1234.sound1', answerIndex: 1 },
    { name: 'b', changeNodes: ['', 'sun'], passEvent: true },
    { name: 'c', changeNodes: [] },
  ];
}

const money = 'moneyOneTouchNode';
const shown = (level: { nodeOf(name: string): { active: boolean } }, ...names: string[]) =>
  names.filter((name) => level.nodeOf(name).active);

describe('one stack', () => {
  const start = (pieces: number) => rehearse<OneStack>('LevelRaver12_1234', [...places, stack(money, 0, pieces)], { lines });
  afterEach(() => engine.reset());

  test('a piece changes what it falls on, and the last line is heard before the level is won', async () => {
    const { level, player, popups } = await start(2);
    await player.drag(money, 'c');
    expect([level.moneyIndex, shown(level, 'c')]).toEqual([0, []]);
    expect(level.isDecided).toBe(false);
    await player.drag(money, 'a');
    expect(shown(level, 'a', 'sun', 'moon', money)).toEqual(['moon']);
    // With the deed, not after its line.
    expect([level.isDecided, GameData.stepTipsHasBeenShown]).toEqual([true, [1]]);
    // The line lasts 2 seconds. After 2.4 the popup is still to come; after 5.6 in all it is
    // there.
    await player.wait(2.4);
    expect(popups).toEqual([]);
    await player.wait(3.2);
    expect(popups).toEqual(['GameWinPopup']);
  });

  test('however close the player has come to the last target, the pay-off is seen whole', async () => {
    const background = { width: 1200, height: 1600 };
    const { level, player } = await rehearse<OneStack>('LevelRaver12_1234', [...places, stack(money, 0, 2)], { lines, background });
    level.toolTouch.isMove = level.isMove = true;
    level.bg.scale = 1.2;
    level.bg.setPosition(100, 150);
    // Adding 0 turns -0 into 0, which `toEqual` would otherwise tell apart.
    const seen = () => [level.bg.x, level.bg.y, level.bg.scale].map((value) => value + 0);
    await player.drag(money, 'a');
    await player.wait(0.4);
    expect(seen()).toEqual([100, 150, 1.2]);
    // This is the second of two pieces. The first left the view as the player had set it; with
    // `isMove` on, the last one brings it back to the middle at scale 1.
    await player.drag(money, 'c');
    await player.wait(0.4);
    expect(seen()).toEqual([0, 0, 1]);
  });

  test('after a last row without a line the closing line is heard', async () => {
    const { level, player, popups } = await start(1);
    // Row `c` has no `soundName`, so `addAndCheck` says this line and waits for its 2 seconds
    // before the win.
    level.closingLine = { soundName: 'level1234.sound1' };
    await player.drag(money, 'c');
    await player.wait(2);
    expect([shown(level, 'subtitle'), popups]).toEqual([['subtitle'], []]);
    await player.wait(3.6);
    expect(popups).toEqual(['GameWinPopup']);
  });

  test('a target that only talks gives the money back, as often as one likes', async () => {
    const { level, player } = await start(2);
    // `passEvent` returns before the target is hidden or a piece is spent, so the second drop
    // meets the same target with the same piece.
    await player.drag(money, 'b');
    await player.drag(money, 'b');
    expect([level.moneyIndex, shown(level, 'b')]).toEqual([1, ['b']]);
    // Grasped again on its way home, it still knows where it belongs.
    await player.drag(money, { x: 375, y: 1200 });
    await player.wait(0.2);
    // Pieces lie 7 apart, so the upper of two belongs at y 7. The stack noted that when it was
    // made; read at the second grasp, it would be some point on the flight.
    expect(level.moneyAll.children[1].position).toEqual({ x: 0, y: 7 });
  });

  test('a voice that is cut off takes its words along, and the next subtitle gets its full time', async () => {
    const { level, player } = await rehearse<OneStack>('LevelRaver12_1234', [speaker('manSay'), stack(money, 0, 1)], {
      lines: { ...lines, sound2: 2 },
    });
    const seen = () => shown(level, 'subtitle', 'sayFrame');
    level.subtitle('level1234.sound1');
    await player.wait(1);
    level.speak('manSay', 'level1234.sound2');
    expect(seen()).toEqual(['sayFrame']);
    // The first subtitle would have run out 1 second from here. Were its end still pending, it
    // would take this one along, so 1.9 seconds later the words must still be there.
    level.subtitle('level1234.sound1');
    await player.wait(1.9);
    expect(seen()).toEqual(['subtitle']);
    await player.wait(0.5);
    expect(seen()).toEqual([]);
  });
});

@level('LevelRaver16_1234')
class Traps extends LevelUseMoney {
  override connectors = ['a', 'b', 'c'].map((name) => ({ name, changeNodes: [] }));
  bEnd = () => this.stepTipsError();
  cEnd = () => this.decide();
}

test('money chimes, but not for a trap or a deed that loses', async () => {
  const { player } = await rehearse<Traps>('LevelRaver16_1234', [...places, stack(money, 0, 4)]);
  const heard = vi.spyOn(AudioManager.getInstance(), 'playSound');
  const chimes: boolean[] = [];
  // `a` after `b` shows that a trap silences only its own drop, and `c` comes last because it
  // decides the level. With four pieces for three drops the stack never runs out.
  for (const target of ['b', 'a', 'c']) {
    heard.mockClear();
    await player.drag(money, target);
    chimes.push(heard.mock.calls.some(([sound]) => sound === AudioName.yes));
  }
  expect(chimes).toEqual([false, true, false]);
});

@level('LevelRaver13_1234')
class TwoStacks extends LevelUseMoney1 {
  override rightAwayFail = false;
  override moneyArr = ['gold', 'soap'];
  /**
   * `a` has no entry for soap and so refuses it; `b` takes both, but gold is wrong there. `nobody`
   * names no node here, and the drop has to get past that.
   */
  override connectors: LevelUseMoney1Connectors[] = [
    { name: 'a', answerIndex: 0, handle: { gold: { hideNodes: ['sun', 'nobody'], showNodes: ['moon'], isRight: true } } },
    {
      name: 'b',
      answerIndex: 1,
      handle: { soap: { hideNodes: [], showNodes: [], isRight: true }, gold: { hideNodes: [], showNodes: [], isRight: false } },
    },
  ];
  spent: string[] = [];
  bEnd(stack: string) {
    this.spent.push(stack);
  }
}

test.each([
  ['won when every piece was right', ['a', 'b'], 'GameWinPopup'],
  ['lost when one was wrong', ['b', 'a'], 'GameOverPopup'],
])('two stacks: %s', async (_, [first, second], popup) => {
  const { level, player, popups } = await rehearse<TwoStacks>('LevelRaver13_1234', [
    ...places,
    stack('gold', -150, 1),
    stack('soap', 150, 1),
  ]);
  await player.drag('soap', 'a');
  expect(level.moneyIndexArr).toEqual([0, 0]);
  await player.drag('gold', first);
  await player.wait(1);
  // The gold is used up, but `gamePass` still finds the soap shown, so nothing is judged yet.
  expect([popups, level.isDecided]).toEqual([[], false]);
  // Gold has just closed `b`, and the soap can go nowhere else: in both cases it is dropped on
  // `b`.
  if (first === 'b') level.show('b');
  await player.drag('soap', second === 'a' ? 'b' : second);
  expect(level.isDecided).toBe(true);
  await player.wait(4);
  expect(popups).toEqual([popup]);
});

@level('LevelRaver14_1234')
class Stages extends LevelUseMoney2 {
  override moneyArr = ['gold'];
  /**
   * The outer lists go by `operateNum`: drop 0 shows the moon, drop 1 hides it and shows the sun,
   * and as the count is then 2 the target closes.
   */
  override connectors_2 = [
    {
      name: 'a',
      answerIndex: 0,
      operateNum: 0,
      operateNumMax: 2,
      handle: { gold: { hideNodes: [[], ['moon']], showNodes: [['moon'], ['sun']] } },
    },
  ];
}

test('a target with stages closes after the last', async () => {
  const { level, player } = await rehearse<Stages>('LevelRaver14_1234', [...places, stack('gold', 0, 3)]);
  await player.drag('gold', 'a');
  expect(shown(level, 'a', 'moon')).toEqual(['a', 'moon']);
  await player.drag('gold', 'a');
  expect(shown(level, 'a', 'moon')).toEqual([]);
});

@level('LevelRaver15_1234')
class TwoTables extends LevelUseMoney3 {
  override connectors1 = [{ name: 'a', changeNodes: [] }];
  override connectors2 = [{ name: 'b', changeNodes: [], soundName: 'level1234.sound1' }];
  ended: string[] = [];
  override money1AllUseEnd = () => this.ended.push('first');
  override money2AllUseEnd = () => this.ended.push('second');
}

test('two stacks with a table each', async () => {
  const nodes = [...places, stack(money, -150, 1), stack('moneyTwoTouchNode', 150, 1)];
  const { level, player } = await rehearse<TwoTables>('LevelRaver15_1234', nodes, { lines });
  await player.drag(money, 'b');
  // The first stack looks only in `connectors1`, so `b` refuses its piece.
  expect(level.money1Index).toBe(0);
  await player.drag(money, 'a');
  await player.drag('moneyTwoTouchNode', 'b');
  // Row `a` is silent, so its stack ends after 0 seconds; row `b` holds the second end back for
  // its line of 2 seconds.
  await player.wait(0.1);
  expect(level.ended).toEqual(['first']);
  await player.wait(2);
  expect(level.ended).toEqual(['first', 'second']);
});
