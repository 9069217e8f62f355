import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import type { Player } from 'engine/driver/player';
import { openPopup, openStage, press } from 'tools/popups/stage';
import { beforeEach, expect, it } from 'vitest';

let player: Player;
const masked = '（未获得）';

beforeEach(async () => {
  player = await openStage();
  Object.assign(LevelManager.getInstance().getCurLevel()!, { tipsTextList: ['', '', ''] });
  PolyglotManager.getInstance().setTranslation('level4098.tipsTextList', 'one#two#three#more');
}, 60_000);

it.each<[string, Partial<typeof GameData>, string, string[]]>([
  ['nothing done', {}, 'one', [masked, masked, masked]],
  ['done out of order', { stepTipsHasBeenShown: [0, 2] }, 'two', ['one', masked, 'three']],
  ['a wrong move', { stepTipsHasBeenShown: [2], stepTipsError: true }, 'three', [masked, masked, 'three']],
  [
    'a hint that the level has added',
    { stepTipsHasBeenShown: [0, 1, 2], addedStepTips: ['extra'] },
    'extra',
    ['one', 'two', 'three', masked],
  ],
  ['all done', { stepTipsHasBeenShown: [0, 1, 2] }, '', ['one', 'two', 'three']],
])('%s', async (_what, state, next, list) => {
  Object.assign(GameData, state);
  await openPopup(player, 'StepByStepTipsPopup2');
  const lines = list.map((line, step) => `${step + 1}.${line}`).join('\n');
  expect([player.text('answerText'), player.text('answerOldText'), GameData.gameStatus]).toEqual([next, lines, GameStatus.PAUSE]);
  await press(player, 'btnCancel');
  expect(GameData.gameStatus).toBe(GameStatus.GAMING);
});
