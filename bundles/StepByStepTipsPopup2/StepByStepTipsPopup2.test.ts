/*
 * Opens the popup on a fresh stage with a level of three hints and checks what a player would
 * read: the next hint, the list with its covered steps, and the numbers beside it. State is
 * written straight into GameData and the phrases before the popup opens, since the popup reads
 * both while it starts. Further cases measure the layout: whole rows, letter sizes and numbers
 * beside long steps.
 */
import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { Label } from 'engine';
import type { Player } from 'engine/driver/player';
import { openPopup, openStage, press } from 'tools/popups/stage';
import { beforeEach, expect, it } from 'vitest';
import type { StepByStepTipsPopup2 } from './StepByStepTipsPopup2';

let player: Player;
/**
 * Full-width brackets, because the words inside are Chinese.
 */
const masked = '（未获得）';

beforeEach(async () => {
  player = await openStage();
  Object.assign(LevelManager.getInstance().getCurLevel()!, { tipsTextList: ['', '', ''] });
  // One phrase more than the record has hints: "more" must not turn up in any list, as the record
  // decides how many steps there are.
  PolyglotManager.getInstance().setTranslation('level4098.tipsTextList', 'one#two#three#more');
});

// The columns are the state, the expected next hint and the expected list. After a wrong move the
// last hint is expected, though steps 0 and 1 are still open; an added hint counts as step 3.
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
  const lines = list.join('\n');
  expect([player.text('answerText'), player.text('answerOldText'), GameData.gameStatus]).toEqual([next, lines, GameStatus.PAUSE]);
  // Holds because the steps here take one row each; a longer one would put empty rows between the
  // numbers.
  expect(player.text('numbers').split('\n')).toEqual(list.map((_, step) => `${step + 1}.`));
  await press(player, 'btnCancel');
  expect(GameData.gameStatus).toBe(GameStatus.GAMING);
});

// A short hint leaves the list at 276, of which 24 is cut to reach six rows of 42. The hint of
// four lines takes height from the list first, so the remainder is another one.
it.each(['one', 'a\nb\nc\nd'])('the list under the hint %j ends with a whole row', async (hint) => {
  PolyglotManager.getInstance().setTranslation('level4098.tipsTextList', `${hint}#two#three`);
  await openPopup(player, 'StepByStepTipsPopup2');
  expect(player.node('oldAnswers').height % player.node('answerOldText').getComponent(Label)!.lineHeight).toBe(0);
});

it('a hint gets smaller letters where a row would end inside a word', async () => {
  PolyglotManager.getInstance().setTranslation('level4098.tipsTextList', '天井のランプを下へスワイプし、ダイヤをタップ#two#three');
  await openPopup(player, 'StepByStepTipsPopup2');
  const rows = player
    .node('answerText')
    .getComponent(Label)!
    .layout.lines.map(({ text }) => text);
  expect(rows).toEqual(['天井のランプを下へ', 'スワイプし、ダイヤをタップ']);
});

it('uncovers the first step that is not done', async () => {
  GameData.stepTipsHasBeenShown = [0];
  await openPopup(player, 'StepByStepTipsPopup2');
  // Called directly, since no button leads to it.
  (player.node('StepByStepTipsPopup2').getComponent('StepByStepTipsPopup2') as StepByStepTipsPopup2).showTips();
  expect([GameData.stepTipsNewAnswer, player.text('answerText'), player.text('answerOldText')]).toEqual([
    'two',
    'three',
    `one\ntwo\n${masked}`,
  ]);
});

it('a hint of six lines keeps letters that can be read, and its number stays beside its first', async () => {
  PolyglotManager.getInstance().setTranslation('level4098.tipsTextList', 'one#a\nb\nc\nd\ne\nf#three');
  Object.assign(GameData, { stepTipsHasBeenShown: [0] });
  await openPopup(player, 'StepByStepTipsPopup2');
  const { size, layout } = player.node('answerText').getComponent(Label)!;
  // The size that is really drawn: the label's own size times what its layout shrinks it by.
  expect(size * layout.shrunk).toBeGreaterThanOrEqual(30);
  expect(player.node('newAnswer').height).toBeGreaterThanOrEqual(layout.height);
  await press(player, 'btnCancel');
  // Uncovers the long step. While covered it is a mask of one row, and its number would need no
  // empty rows.
  GameData.stepTipsHasBeenShown.push(1);
  await openPopup(player, 'StepByStepTipsPopup2');
  // Step 2 has six lines, so its number is followed by five line breaks, and the sixth comes from
  // joining it to the next.
  expect(player.text('numbers')).toBe('1.\n2.\n\n\n\n\n\n3.');
});

it('the cover of a secret hint has the brackets of its language', async () => {
  PolyglotManager.getInstance().setTranslation('ui.step_by_step_tips_popup.tips_2', 'still a secret');
  await openPopup(player, 'StepByStepTipsPopup2');
  expect(player.text('answerOldText').split('\n')[0]).toBe('(still a secret)');
});
