/** The game without its screens: all that a level needs of it. It runs in Node and in a browser alike. */

import { EventManager } from 'Script/Core/Event/EventManager';
import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { GameConfig } from 'Script/Game/Config/GameConfig';
import { PrefabConfig } from 'Script/Game/Config/PrefabConfig';
import { connect } from 'Script/Game/connect';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameRes } from 'Script/Game/Data/GameRes';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { ServerManager } from 'Script/Game/Manager/ServerManager';
import { loadLetters, loadStartTexts } from 'Script/Game/texts';
import bundles from 'virtual:bundles';
import { assets, engine, InputBlocker, log, Node, stage } from 'engine';
import { Frames } from 'engine/driver/frames';
import { createPlayer } from 'engine/driver/player';
import { levelPlayer, type Player } from './player';
import { runningLevel } from './sight';

export { runningLevel };

export type Outcome = 'won' | 'lost' | undefined;

/** What the running level has asked for. */
export const asked = { outcome: undefined as Outcome, popups: [] as string[], hasFailed: false };

/** What every game knows before the first level. */
const needed = ['LevelsData', 'res', 'resources', 'TransitionPage', 'LevelTopBar', 'ClickPopup'];

export const frames = new Frames();
const hands = createPlayer(frames);

/** Without `patience` the player of a solution; at 0 one who skips what can't be done now. */
export const newPlayer = (patience?: number) => levelPlayer(hands, frames, { patience, isOver: () => !!asked.outcome });

let player: Player | undefined;

/** Once, before the first level. Its player touches at once, whatever goes on: tests can interrupt with him. */
export async function openGame(): Promise<Player> {
  if (player) return player;
  player = {
    ...newPlayer(),
    tap: hands.tap.bind(hands),
    doubleTap: hands.doubleTap.bind(hands),
    hold: hands.hold.bind(hands),
    drag: hands.drag.bind(hands),
    rub: hands.rub.bind(hands),
    slide: hands.slide.bind(hands),
  };
  PlatformManager.getInstance().init();
  await loadStartTexts();
  connect();
  PolyglotManager.getInstance().loadChinese();
  PolyglotManager.getInstance().initByLabel();
  assets.useBundles(bundles);
  void loadLetters();
  for (const bundle of needed) assets.loadBundle(bundle, (error) => error && log.error(`The bundle "${bundle}" can't be loaded`, error));
  await player.wait(0);
  for (const { bundleName, path } of Object.values(PrefabConfig)) assets.bundle(bundleName)?.load(path, 'prefab');
  // Levels that are held back from players are made with the same care.
  GameConfig.defaultBanList = [];
  LevelManager.getInstance().initSubGameMap();
  ServerManager.getInstance().loadLocalServerData();
  GameRes.getInstance().initGameCommonRes();
  hangShield();
  answerPopups();
  return player;
}

function hangShield() {
  const shield = new Node('ShieldingLayer');
  const main = new Node('main');
  main.setContentSize(3000, 3000);
  main.addComponent(InputBlocker);
  main.active = false;
  shield.addChild(main);
  shield.addComponent(ShieldingLayer);
  stage.keep(shield);
}

/** Popups are checked by themselves. Here the player closes each at once, and takes whatever more a level offers. */
function answerPopups() {
  // Players would be led back to the list.
  LevelManager.getInstance().levelFailed = () => {
    asked.hasFailed = true;
  };
  const manager = PopupManager.getInstance();
  manager.fetchAhead = () => {};
  const show = manager.showAtOnce.bind(manager);
  manager.showAtOnce = (params, options) => {
    const { name } = params.info;
    if (name === 'ClickPopup') return show(params, options);
    asked.popups.push(name);
    if (name === 'GameWinPopup' || name === 'GameOverPopup') {
      asked.outcome ??= name === 'GameWinPopup' ? 'won' : 'lost';
      GameData.gameStatus = asked.outcome === 'won' ? GameStatus.WIN : GameStatus.LOSE;
    } else engine.setTimer(goOn[name] ?? play, 0);
    return Promise.resolve(undefined as never);
  };
}

const play = () => {
  GameData.gameStatus = GameStatus.GAMING;
};
const goOn: Record<string, () => void> = {
  AddTimePopup: () => EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_ADD_TIME, 180),
  AddStepPopup: () => EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_ADD_STEP, 5),
};

/** Makes it the player's current level, and fetches all of it but its pictures. */
export async function choose(id: number): Promise<void> {
  const game = await openGame();
  const unlisted = GameData.unlistedLevels.find((level) => level.id === id);
  if (unlisted) LevelManager.getInstance().admitScene(`${unlisted.bundle}_${id}`);
  const record = LevelManager.getInstance().getLevelById(id);
  if (!record) throw new Error(`Level ${id} stands in no list: add it at the end of bundles/LevelsData/catalogue.ts.`);
  GameUser.getInstance().curLevelId = id;
  await sceneLoads(`${record.bundle}_${id}`, record.bundle, game);
}

/** Enters a level anew, and waits until it can be played. */
export async function enter(id: number): Promise<LevelBase> {
  await choose(id);
  const game = await openGame();
  Object.assign(asked, { outcome: undefined, popups: [], hasFailed: false });
  const before = runningLevel();
  frames.restart();
  LevelManager.getInstance().loadSceneToLevel();
  for (let waited = 0; waited < 40 && !asked.hasFailed; waited += 0.1) {
    await game.wait(0.1);
    const level = runningLevel();
    if (level && level !== before && level.isLevelReadyAtResRequire()) {
      frames.restart();
      // The cover goes.
      await game.wait(0.4);
      return level;
    }
  }
  const [last = 'a picture does not come'] = log.texts('error').slice(-1);
  throw new Error(`The level ${id} does not begin: ${last}`);
}

/** A scene that can't be read says why. */
async function sceneLoads(scene: string, bundle: string, game: Player) {
  let failure: Error | null = null;
  const note = (error: Error | null) => {
    failure ??= error;
  };
  assets.loadBundle(bundle, (error) => {
    note(error);
    if (!error) stage.preloadScene(scene, note);
  });
  await game.wait(0.05);
  if (failure) throw failure;
}
