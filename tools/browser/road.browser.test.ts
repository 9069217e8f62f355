import { expect, inject, it } from 'vitest';
import { Show } from './show';
import { Visitor } from './visitor';

it('a new player finds the way through the whole game, and finds it again', async () => {
  const show = await Show.open(inject('browser'), { address: inject('game') });
  const visitor = new Visitor(show);
  const firstPage = 'pageView/view/content/page0';

  // A play type, a level, the next one.
  await visitor.arrives('HallScene');
  await visitor.tap('pageScrollView/view/content/gameItem');
  await visitor.arrives('ChapterScene');
  await visitor.tap(`${firstPage}/levelItem`);
  await visitor.arrives('LevelRaver40_4096');
  await show.advance(2);
  await visitor.win(4096);
  await visitor.tap('GameWinPopup/content/plotWinPanel/buttons/btnPlotNext');
  await visitor.arrives('LevelRaver40_4098');

  // Time runs out, and again from the start.
  await show.advance(2);
  await show.tap({ x: 375, y: 1000 });
  await show.advance(185);
  await visitor.tap('AddTimePopup/content/btnCancel');
  await visitor.tap('GameOverPopup/content/btnTryAgain');
  await visitor.arrives('LevelRaver40_4098');
  await show.advance(2);

  // A hint, and back to the list.
  await visitor.tap('LevelTopBarDefault/bottom/btnTips');
  await visitor.tap('StepByStepTipsPopup2/content/btnCancel');
  await visitor.goBack();

  // A locked level opens for a video, and begins at once.
  await show.tap({ x: 203, y: 679 });
  await visitor.tap('PreUnlockOnePopup/content/btnUnlock');
  await visitor.arrives('LevelRaver31_3192');
  await show.advance(2);
  await visitor.goBack();

  // Home: the day's present, the first repair, silence.
  await visitor.tap('btnBack');
  await visitor.arrives('HallScene');
  await visitor.tap('btnBack');
  await visitor.arrives('StartScene');
  await visitor.tap('SignInPopup/content/layout_btn/btnGet');
  await show.advance(1);
  await visitor.tap('plot/updateButtons/btnUpdate1');
  await visitor.sees('plot/wall2');
  await visitor.tap('btnSetting');
  await visitor.tap('SettingPopup/content/panel/btnMusic');
  await visitor.tap('SettingPopup/btnClose');

  const before = await visitor.player();
  expect(before).toMatchObject({
    completeLevel: [4096],
    completePlot: [1],
    unlockLevel: [4096, 4098, 3192],
    unlockKey: 1,
    signInNum: 1,
    bgm: false,
    curTypeLevelId: { 0: 3192 },
  });
  await show.reload();
  await visitor.arrives('HallScene');
  expect(await visitor.player()).toEqual(before);
  await visitor.tap('btnBack');
  await visitor.sees('plot/wall2');
  expect(show.errors).toEqual([]);
  await show.close();
});
