import { GameData } from 'Script/Game/Data/GameData';
import { engine } from 'engine';
import { item, rehearse, speaker, thing } from 'tools/workbench/rehearsal';
import { afterEach, expect, test } from 'vitest';
import { LevelQueue, level, type Subject } from '..';

@level('LevelRaver12_1234')
class Surgery extends LevelQueue {
  connector = 'chair';
  subjects: Subject[] = [
    { question: ['patientSay', 'level1234.ouch'], replies: [['subtitle', 'level1234.cured']] },
    { solved: () => 1 },
    { comes: () => this.onceClick('bell', () => this.solve(3)), answerIndex: 0 },
  ];

  override startGame() {
    this.play(this.queue());
  }

  override *comeIn() {
    yield 0.2;
  }
}

afterEach(() => engine.reset());

test('each takes its own solution only, and only while it waits', async () => {
  const nodes = [speaker('patientSay'), thing('chair', 0, 300), item('answer1', -200), item('answer2', 200), thing('bell', 0, -300)];
  const { level, player, popups } = await rehearse<Surgery>('LevelRaver12_1234', nodes, { lines: { ouch: 9, cured: 3 } });
  await player.drag('answer2', 'chair');
  await player.tap('bell');
  expect([level.isTurnOf(1), level.isShown('sayFrame')]).toEqual([true, true]);

  await player.drag('answer1', 'chair');
  expect([level.isShown('sayFrame'), player.text('subtitle'), GameData.stepTipsHasBeenShown]).toEqual([false, 'cured!', [0]]);
  await player.drag('answer2', 'chair');
  expect([level.solve(), level.isShown('answer2')]).toEqual([false, true]);

  await player.wait(3.5);
  await player.drag('answer2', 'chair');
  expect([level.subjectNum, level.isDecided]).toEqual([2, false]);
  await player.wait(1.5);
  await player.tap('bell');
  await player.wait(4);
  expect([GameData.stepTipsHasBeenShown, popups]).toEqual([[0, 1], ['GameWinPopup']]);
});
