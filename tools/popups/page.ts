/** Opens any popup over its level, or over an empty stage while that isn't built: `?scene=SignedIn` names one of the cases. */

import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { BundleManager } from 'Script/Core/Manager/BundleManager';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { AdapterUtils } from 'Script/Core/Utils/AdapterUtils';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { connect } from 'Script/Game/connect';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { loadStartTexts } from 'Script/Game/texts';
import bundles, { levels } from 'virtual:bundles';
import { assets, type Canvas, SceneAsset, stage } from 'engine';
import { openTheatre } from 'engine/web/start';
import { cases } from './cases';

const node = (name: string, ...components: string[]) => ({ name, components: components.map((type) => ({ type })) });
const empty = {
  name: 'Popups',
  nodes: [node('Canvas', 'Canvas'), node('ShieldingLayer', 'ShieldingLayer')],
  pictures: {},
  rigs: {},
  clips: {},
};

const { popup, options, user, data } = cases[new URLSearchParams(location.search).get('scene') ?? 'SettingPopup'];

await openTheatre(document.querySelector('canvas') as HTMLCanvasElement);
await loadStartTexts();
connect();
assets.useBundles(bundles);

BundleManager.getInstance().loadBundle('LevelsData', () => stage.runScene(new SceneAsset(empty), begin));

function begin() {
  PlatformManager.getInstance().init();
  PolyglotManager.getInstance().loadChinese();
  PolyglotManager.getInstance().initByLabel();
  GameData.resetTodayDate();
  LevelManager.getInstance().initSubGameMap();
  LevelManager.getInstance().initLevelData();
  Object.assign(GameUser.getInstance(), { curLevelId: 4098, unlockLevelAll: {}, unlockKey: 0, prompt: 0, ...user });
  AdapterUtils.adapterCanvas(stage.canvas as Canvas);
  const levelId = GameUser.getInstance().curLevelId;
  if (!levels.includes(levelId)) return open();
  EventManager.getInstance().regisEvent(SysEvent.EVENT_SYS_LEVEL_TEXTURE_READY, () => stage.canvas!.scheduleOnce(open, 0.5), GameData);
  LevelManager.getInstance().loadSceneToLevel();
}

function open() {
  Object.assign(GameData, { gameStatus: 1, stepTipsHasBeenShown: [], ...data });
  void PopupManager.getInstance().showAtOnce({ info: PopupConfig[popup] }, options);
  document.body.dataset.open = 'yes';
}
