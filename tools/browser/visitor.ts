/** Somebody who plays the whole game in a browser, and looks before he taps. */
import type { GameUser } from 'Script/Game/Data/GameUser';
import type { Show } from './show';

const fields = [
  'completeLevel',
  'completePlot',
  'unlockLevel',
  'unlockKey',
  'signInNum',
  'bgm',
  'audio',
  'curTypeLevelId',
  'uuid',
] as const;

/** Questions to the running game, as text: what runs in the page can't be imported here. */
const scene = `import('/engine/index.ts').then(({ stage }) => stage.sceneName)`;
const sees = (path: string) =>
  `import('/engine/index.ts').then(({ stage }) => !!stage.canvas?.node.find(${JSON.stringify(path)})?.activeInHierarchy)`;
const player = `import('/Script/Game/Data/GameUser.ts')
  .then(({ GameUser }) => Object.fromEntries(${JSON.stringify(fields)}.map((field) => [field, GameUser.getInstance()[field]])))`;
const list = `import('/engine/index.ts').then(({ stage }) => stage.canvas.node.components.find((one) => one._levelConfigs)._levelConfigs)`;

const perPage = 6;

export interface Listed {
  id: number;
  bundle: string;
  isTerror?: boolean;
}

export class Visitor {
  constructor(readonly show: Show) {}

  private ask = <Answer>(question: string) => this.show.page.evaluate<Answer>(question);
  player = () => this.ask<Pick<GameUser, (typeof fields)[number]>>(player);
  /** The levels of the chapter list that is open. */
  list = () => this.ask<Listed[]>(list);
  isShown = (path: string) => this.ask<boolean>(sees(path));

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
  sees = (path: string, seconds?: number) => this.until(path, () => this.isShown(path), seconds);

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

  /** From the first page of the chapter list into a level; a locked one opens for a video. */
  async enter(id: number) {
    const levels = await this.list();
    const place = levels.findIndex((level) => level.id === id);
    if (place < 0) throw new Error(`This list has no level ${id}.`);
    for (let page = 0; page < Math.floor(place / perPage); page++) await this.tap('btnNext');
    const cell = `import('/engine/index.ts').then(({ stage }) => {
      const pages = stage.canvas.node.find('pageView/view/content').children;
      const [one, , opposite] = pages.flatMap((page) => page.children).find((cell) => cell.levelId === ${id}).corners();
      return { x: (one.x + opposite.x) / 2, y: (one.y + opposite.y) / 2 };
    })`;
    await this.show.advance(1);
    await this.show.tap(await this.ask<{ x: number; y: number }>(cell));
    await this.show.advance(1);
    for (const button of ['PreUnlockOnePopup/content/btnUnlock', 'TerrorPopup/content/btnEnterGame'])
      if (await this.isShown(button)) await this.tap(button);
    await this.arrives(`${levels[place].bundle}_${id}`);
    await this.show.advance(2);
  }

  /** The level that is running, by its solution. */
  async win(id: number) {
    await this.ask(`import('/tools/browser/solver.ts').then(({ solve }) => solve(${id}))`);
    await this.sees('GameWinPopup', 90);
    await this.show.advance(3);
  }
}
