/** An empty stage on which any popup can be opened: `?scene=SignedIn` names one of the cases. */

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
import bundles from 'virtual:bundles';
import { assets, type Canvas, instantiate, SceneAsset, stage } from 'engine';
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

await openTheatre(document.querySelector('canvas') as HTMLCanvasElement);
await loadStartTexts();
connect();
assets.useBundles(bundles);

BundleManager.getInstance().loadBundle('LevelsData', () => stage.runScene(new SceneAsset(empty), begin));

function begin() {
  PlatformManager.getInstance().init();
  PolyglotManager.getInstance().loadChinese();
  PolyglotManager.getInstance().initByLabel();
  LevelManager.getInstance().initSubGameMap();
  LevelManager.getInstance().initLevelData();
  const canvas = stage.canvas as Canvas;
  AdapterUtils.adapterCanvas(canvas);
  BundleManager.getInstance().loadBundleInnerResByBundleName('TransitionPage', 'Prefab/TransitionPage', 'prefab', (_error, prefab) => {
    if (prefab) canvas.node.addChild(instantiate(prefab).child('bg')!);
    open();
  });
}

function open() {
  const { popup, options, user, data } = cases[new URLSearchParams(location.search).get('scene') ?? 'SettingPopup'];
  Object.assign(GameUser.getInstance(), { curLevelId: 4071, unlockLevelAll: {}, unlockKey: 0, prompt: 0, ...user });
  Object.assign(GameData, { gameStatus: 1, stepTipsHasBeenShown: [], ...data });
  void PopupManager.getInstance().showAtOnce({ info: PopupConfig[popup] }, options);
  document.body.dataset.open = 'yes';
}
