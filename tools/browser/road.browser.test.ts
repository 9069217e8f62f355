import type { GameUser } from 'Script/Game/Data/GameUser';
import win4096 from 'bundles/LevelRaver40/LevelRaver40_4096/solution';
import { expect, inject, it } from 'vitest';
import { Show, type Spot } from './show';

type Record = Pick<
  GameUser,
  'completeLevel' | 'completePlot' | 'unlockLevel' | 'unlockKey' | 'signInNum' | 'bgm' | 'audio' | 'curTypeLevelId' | 'uuid'
>;
const fields = ['completeLevel', 'completePlot', 'unlockLevel', 'unlockKey', 'signInNum', 'bgm', 'audio', 'curTypeLevelId', 'uuid'];

/** Questions to the running game, as text: what runs in the page can't be imported here. */
const scene = `import('/engine/index.ts').then(({ stage }) => stage.sceneName)`;
const sees = (path: string) =>
  `import('/engine/index.ts').then(({ stage }) => !!stage.canvas?.node.find(${JSON.stringify(path)})?.activeInHierarchy)`;
const player = `import('/Script/Game/Data/GameUser.ts')
  .then(({ GameUser }) => Object.fromEntries(${JSON.stringify(fields)}.map((field) => [field, GameUser.getInstance()[field]])))`;

/** A player who looks before he taps. */
class Visitor {
  constructor(readonly show: Show) {}

  private ask = <Answer>(question: string) => this.show.page.evaluate<Answer>(question);
  player = () => this.ask<Record>(player);

  /** Waits as long as it takes, up to some seconds. */
  async until(what: string, isSo: () => Promise<boolean>, seconds = 8) {
    for (let waited = 0; waited < seconds; waited += 0.25) {
      if (await isSo()) return this.show.advance(0.6);
      await this.show.advance(0.25);
    }
    await this.show.screenshot('out/road.png');
    throw new Error(`${what} did not come, see out/road.png. ${this.show.errors.join('\n')}`);
  }

  arrives = (name: string) => this.until(name, async () => (await this.ask(scene)) === name);
  sees = (path: string, seconds?: number) => this.until(path, () => this.ask(sees(path)), seconds);

  /** By its path on the present screen. */
  async tap(path: string) {
    await this.sees(path);
    await this.show.tap(`${await this.ask(scene)}/Canvas/${path}`);
    await this.show.advance(0.5);
  }

  /** Out of a level. */
  async goBack() {
    await this.tap('LevelTopBarDefault/btnBack');
    await this.tap('BackPopup/btnBack');
    await this.arrives('ChapterScene');
  }

  /** Level solutions play with these. */
  hands = {
    tap: (spot: Spot) => this.show.tap(spot),
    wait: (seconds: number) => this.show.advance(seconds),
    slide: (spot: { x: number; y: number }, way: 'left' | 'right', length: number) =>
      this.show.drag(spot, { x: spot.x + (way === 'left' ? -length : length), y: spot.y }),
  };
}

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
  await win4096(visitor.hands as never);
  await visitor.sees('GameWinPopup', 20);
  await show.advance(3);
  await visitor.tap('GameWinPopup/content/plotWinPanel/buttons/btnPlotNext');
  await visitor.arrives('LevelRaver40_4098');

  // Time runs out, and again from the start.
  await show.advance(2);
  await visitor.hands.tap({ x: 375, y: 1000 });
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
  await visitor.hands.tap({ x: 203, y: 679 });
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
