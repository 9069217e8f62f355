import { t } from 'Script/Core/I18n/translate';
import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import { accused, hell, rebirth } from './accused';
import type { LevelRaver31_3187 } from './LevelRaver31_3187';

test.each([
  { verdicts: [rebirth, hell, hell, hell], unshown: 1, line: 'sound16', hints: ['err2'], boos: 1 },
  { verdicts: [hell, hell, hell, rebirth], unshown: 2, line: 'sound16', hints: ['err1'], boos: 2 },
  { verdicts: [rebirth, hell, rebirth, rebirth], line: 'sound17', hints: ['err3'], boos: 1 },
  { verdicts: [hell, rebirth, hell, hell], line: 'sound18', hints: ['err1'], boos: 2 },
])(
  'the guard says $line after $boos boos, and only the first mistake adds its hint: $hints',
  async ({ verdicts, unshown, line, hints, boos }) => {
    log.print = undefined;
    await openGame();
    const level = (await enter(3187)) as LevelRaver31_3187;
    const game = newPlayer();
    const [said, failed, won] = [vi.spyOn(level, 'speak'), vi.spyOn(level, 'gameFail'), vi.spyOn(level, 'secureWin')];
    const booed = vi.spyOn(level, 'subtitle');
    for (const [i, { evidence }] of accused.entries()) {
      await game.tap('book');
      expect(level.drag('swkDrag').isDrag).toBe(false);
      if (i !== unshown) await game.drag(evidence[0], 'peopleConnector');
      if (i === 3) {
        await game.tap('bookOnTableClickNode');
        await game.tap('smudgedAge');
        expect(game.isShown('book')).toBe(true);
        await game.tap('book');
      }
      if (i === 3) await game.drag('swkDrag', 'bookConnector');
      await game.tap(verdicts[i]);
    }
    await game.until(() => failed.mock.calls.length);
    expect(won).not.toHaveBeenCalled();
    expect(said.mock.lastCall?.[1]).toBe(`level3187.${line}`);
    expect(booed.mock.calls.filter(([line]) => line === 'level3187.addedBoo')).toHaveLength(boos);
    expect(GameData.addedStepTips).toEqual(hints.map((key) => t(`level3187.${key}`)));
  },
  60_000,
);
