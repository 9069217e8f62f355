/** Ties the framework to the game: what it must ask for without knowing it. */

import { switches } from 'Script/Core/Audio/switches';
import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { setLevelPhrases } from 'Script/Core/I18n/phraseKeys';
import { t } from 'Script/Core/I18n/translate';
import { ImageManager } from 'Script/Core/Manager/ImageManager';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { BaseResRequester } from 'Script/Core/UI/Base/BaseResRequester';
import { tables } from 'Script/Core/UI/infos';
import { LocalStorageUtils } from 'Script/Core/Utils/LocalStorageUtils';
import { stage } from 'engine';
import { GameConfig } from './Config/GameConfig';
import { PopupConfig } from './Config/PopupConfig';
import { PrefabConfig } from './Config/PrefabConfig';
import { SceneConfig } from './Config/SceneConfig';
import { GameUser } from './Data/GameUser';
import { LevelManager } from './Level/LevelManager';
// Counts the pages that open.
import './Manager/GameAdManager';
// Stored with the first scene.
import './Level/OnlineTimeLayer';
// Parts of many screens.
import './UI';

export function connect() {
  switches.isSoundOn = () => GameUser.getInstance().audio;
  switches.isMusicOn = () => GameUser.getInstance().bgm;
  Object.assign(tables, { popups: PopupConfig, prefabs: PrefabConfig });
  BaseResRequester.loadTimeOut = GameConfig.loadTimeOut;
  ImageManager.getInstance().addressBase = GameConfig.resUrlBase;
  // Levels bring their words along, and take them away again.
  stage.onLaunch((_name, { texts = {} }) => {
    PolyglotManager.getInstance().retract();
    for (const [code, phrases] of Object.entries(texts)) PolyglotManager.getInstance().extend(code, phrases);
    setLevelPhrases(texts.zh_cn);
  });
  stage.onLaunch((name) => LevelManager.getInstance().admitScene(name));
  stage.onLaunch(() => ImageManager.getInstance().letGo());
  // Those that are open go with the scene.
  stage.onLaunch(() => PopupManager.getInstance().releaseClosed());
  PopupManager.getInstance().isWaitedFor = (info) => info !== PopupConfig.ClickPopup;
  PopupManager.getInstance().loadFailedCallback = (info) => {
    const isMissed = info !== PopupConfig.ClickPopup && info !== PopupConfig.AdLoadingPopup;
    if (isMissed) ToastManager.getInstance().show(t('added.load_failed'));
  };
  // The first screen and levels have their own ways to tell.
  SceneManager.getInstance().loadFailedCallback = (name) => {
    const isMissed = stage.sceneName !== SceneConfig.LoadingScene.name && Object.values(SceneConfig).some((scene) => scene.name === name);
    if (isMissed) ToastManager.getInstance().show(t('added.load_failed'));
  };
  LocalStorageUtils.getInstance().onceNothingIsKept(tellNothingIsKept);
}

/** Mostly known while the game still loads; that screen is gone before anyone has read it. */
function tellNothingIsKept() {
  const tell = () => ToastManager.getInstance().show(t('added.progress_not_kept'), 4);
  const isTooShort = (scene: string) => scene === '' || scene === SceneConfig.LoadingScene.name;
  if (!isTooShort(stage.sceneName)) return tell();
  const stop = stage.onLaunch((scene) => {
    if (isTooShort(scene)) return;
    stop();
    tell();
  });
}
