/** A bare stage for popups: everything they ask of the game is there, and no level runs. In Node and in a browser alike. */

import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import type { EventParams } from 'Script/Core/Platform/HostPlatform';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { AdapterUtils } from 'Script/Core/Utils/AdapterUtils';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { connect } from 'Script/Game/connect';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { loadLetters, loadStartTexts } from 'Script/Game/texts';
import bundles from 'virtual:bundles';
import { assets, engine, log, MemoryStorage, SceneAsset, stage, system } from 'engine';
import { createPlayer, type Player } from 'engine/driver/player';

const node = (name: string, ...components: string[]) => ({ name, components: components.map((type) => ({ type })) });
const shield = { ...node('main', 'InputBlocker'), width: 3000, height: 3000, active: false };
const empty = {
  name: 'Popups',
  nodes: [node('Canvas', 'Canvas'), { ...node('ShieldingLayer', 'ShieldingLayer'), children: [shield] }],
  pictures: {},
  rigs: {},
  clips: {},
};

/** Calls back when the first popup can open. */
export async function prepareStage(done: () => void) {
  await loadStartTexts();
  connect();
  PlatformManager.getInstance().init();
  PolyglotManager.getInstance().loadChinese();
  PolyglotManager.getInstance().initByLabel();
  assets.useBundles(bundles);
  const begin = () => {
    GameData.resetTodayDate();
    LevelManager.getInstance().initSubGameMap();
    LevelManager.getInstance().initLevelData();
    if (stage.canvas) AdapterUtils.adapterCanvas(stage.canvas);
    done();
  };
  void loadLetters();
  assets.loadBundle('LevelsData', () => stage.runScene(new SceneAsset(empty), begin));
}

/** What the statistics were told since the stage opened. */
export const reported: { id: string; params: EventParams }[] = [];

/** For tests: a new player, a level that waits, and hands to touch with. */
export async function openStage(): Promise<Player> {
  log.print = undefined;
  engine.reset();
  system.storage = new MemoryStorage();
  GameUser._instance = undefined;
  reported.length = 0;
  PlatformManager.getInstance().sendEvent = (id, params = {}) => void reported.push({ id, params });
  const player = createPlayer();
  let isReady = false;
  await prepareStage(() => {
    isReady = true;
  });
  while (!isReady) await player.wait(0.02);
  Object.assign(GameUser.getInstance(), { curLevelId: 4098, curLevelTypeId: 0 });
  Object.assign(GameData, { gameStatus: GameStatus.GAMING, stepTipsHasBeenShown: [], addedStepTips: [], stepTipsError: false });
  return player;
}

/** Opens a popup and waits until it stands. */
export async function openPopup(player: Player, name: keyof typeof PopupConfig, options?: unknown) {
  void PopupManager.getInstance().showAtOnce({ info: PopupConfig[name] }, options);
  await player.wait(0.5);
}

/** Whether a node of that name or path can be seen. */
export function isShown(player: Player, name: string): boolean {
  try {
    return player.node(name).activeInHierarchy;
  } catch {
    return false;
  }
}

/** Taps, and waits until whatever closes or opens by it has done so. */
export async function press(player: Player, name: string) {
  await player.tap(name);
  await player.wait(0.5);
}
