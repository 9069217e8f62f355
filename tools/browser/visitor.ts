/** Somebody who plays the whole game in a browser, and looks before he taps. */
import { type Ask, askAt } from './door';
import type * as inside from './inside';
import type { Show } from './show';

const perPage = 6;

export class Visitor {
  readonly ask: Ask<typeof inside>;

  /** `file` is where the page has `inside.ts`. */
  constructor(
    readonly show: Show,
    file = '/tools/browser/inside.ts',
  ) {
    this.ask = askAt(show.page, file);
  }

  player = () => this.ask('player');
  isShown = (path: string) => this.ask('isShown', path);

  /** Waits as long as it takes, up to some seconds; false if it was in vain. */
  private async comes(isSo: () => Promise<boolean>, seconds: number) {
    for (let waited = 0; waited < seconds; waited += 0.25) {
      if (await isSo()) {
        await this.show.advance(0.6);
        return true;
      }
      await this.show.advance(0.25);
    }
    return false;
  }

  async until(what: string, isSo: () => Promise<boolean>, seconds = 8) {
    if (await this.comes(isSo, seconds)) return;
    await this.show.screenshot('out/road.png');
    throw new Error(`${what} did not come, see out/road.png. ${this.show.errors.join('\n')}`);
  }

  arrives = (name: string) => this.until(name, async () => (await this.ask('scene')) === name);
  sees = (path: string, seconds?: number) => this.until(path, () => this.isShown(path), seconds);

  /** By its path on the present screen. */
  async tap(path: string) {
    await this.sees(path);
    await this.show.tap(`${await this.ask('scene')}/Canvas/${path}`);
    await this.show.advance(0.5);
  }

  /** Out of a level. */
  async goBack() {
    await this.tap('LevelTopBarDefault/btnBack');
    await this.tap('BackPopup/btnBack');
    await this.arrives('ChapterScene');
  }

  /** From the chapter list into a level; a locked one opens for a video. */
  async enter(id: number) {
    const levels = await this.ask('list');
    const place = levels.findIndex((level) => level.id === id);
    if (place < 0) throw new Error(`This list has no level ${id}.`);
    await this.show.advance(1);
    for (let page = await this.ask('pageOfList'); page < Math.floor(place / perPage); page++) await this.tap('btnNext');
    await this.show.advance(1);
    await this.show.tap(await this.ask('cellOf', id));
    await this.show.advance(1);
    for (const button of ['PreUnlockOnePopup/content/btnUnlock', 'TerrorPopup/content/btnEnterGame'])
      if (await this.isShown(button)) await this.tap(button);
    await this.arrives(`${levels[place].bundle}_${id}`);
    await this.show.advance(2);
  }

  /** From the hall to the list of all levels. */
  async openList() {
    await this.arrives('HallScene');
    await this.tap('pageScrollView/view/content/gameItem');
    await this.arrives('ChapterScene');
  }

  /** Asks for a hint, does `meanwhile` as it is shown, and puts it away. A level may offer none before its first move. */
  async takeHint(meanwhile?: () => Promise<unknown>) {
    const button = 'LevelTopBarDefault/bottom/btnTips';
    const isOpen = async () => (await this.isShown('StepByStepTipsPopup2')) || this.isShown('TipsPopup');
    // Some levels take no touch while they tell their beginning.
    if (!(await this.comes(() => this.isShown(button), 60))) return console.log(`${await this.ask('scene')} begins without a hint`);
    await this.until('A hint', () => this.tap(button).then(isOpen));
    if (await this.isShown('TipsPopup/content/buttons/btnGetTips')) await this.tap('TipsPopup/content/buttons/btnGetTips');
    await this.show.advance(1);
    await meanwhile?.();
    if (await this.isShown('StepByStepTipsPopup2')) await this.tap('StepByStepTipsPopup2/content/btnCancel');
    else await this.show.tap({ x: 375, y: 40 });
    await this.show.advance(1);
  }

  /** From the win popup to the home, where all is built that can be. */
  async repairHome() {
    await this.tap('GameWinPopup/content/plotWinPanel/plotProgress/home');
    await this.arrives('StartScene');
    if (await this.isShown('SignInPopup')) await this.tap('SignInPopup/content/layout_btn/btnGet');
    await this.show.advance(1);
    for (const button of await this.ask('repairs')) {
      await this.tap(`plot/updateButtons/${button}`);
      await this.show.advance(3);
    }
  }

  /** The level that is running, by its solution. */
  async win(id: number) {
    await this.ask('solve', id);
    await this.sees('GameWinPopup', 90);
    await this.show.advance(3);
  }
}
