/*
 * Brings the game up behind a progress bar and then opens a level that was asked for, the hall or
 * the chapter list. onLoad prepares the platform, texts and version and starts the loading; start
 * adds music and the bar's movement. Three flags, set by callbacks of the bar, the bundles and the
 * configuration, are polled in update, which calls enterScene once when they are all true and the
 * shortest stay is over. Failures on the way lead to offerRetry, whose button repeats just the
 * step that failed.
 */
import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { SysData } from 'Script/Core/Data/SysData';
import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { BundleManager } from 'Script/Core/Manager/BundleManager';
import { PrefabPreloaderManager } from 'Script/Core/Manager/PrefabPreloaderManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import type { SceneInfo } from 'Script/Core/UI/infos';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { AdapterUtils } from 'Script/Core/Utils/AdapterUtils';
import { BundleUtils } from 'Script/Core/Utils/BundleUtils';
import { NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { BundleName } from 'Script/Game/Config/BundleName';
import { AudioName, GameConfig, GameType } from 'Script/Game/Config/GameConfig';
import { PrefabConfig } from 'Script/Game/Config/PrefabConfig';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { setting } from 'Script/Game/Config/settings';
import { GameData } from 'Script/Game/Data/GameData';
import { GameRes } from 'Script/Game/Data/GameRes';
import { GameUser } from 'Script/Game/Data/GameUser';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { GameAdManager } from 'Script/Game/Manager/GameAdManager';
import { ServerManager } from 'Script/Game/Manager/ServerManager';
import { Button, Canvas, Component, component, engine, Label, log, type Node, ProgressBar, stored, system, tween } from 'engine';

/** Needed soon after the first screen, not before. */
const soon = [
  BundleName.LevelScript,
  BundleName.PreUnlockPopup,
  BundleName.StepByStepTipsPopup2,
  BundleName.TipsPopup,
  BundleName.BackPopup,
];

/** The first scene: brings the game up and opens the first screen when everything it needs is there. */
@component('LoadingScene')
export class LoadingScene extends Component {
  /** The notice that one host asks for. */
  @stored copyright: Node | null = null;
  @stored version: Label | null = null;
  /** Shown when the game can't start; its button tries again. */
  @stored retry: Node | null = null;
  /** Seconds that it stays at least. */
  stayTime = 1.5;
  /**
   * Set once LevelsData and Res are there. Together with the next two flags it forms the gate in
   * update; a flag that stays false holds this screen.
   */
  _isResUtilsLoad = false;
  _loadingFinish = false;
  _loadConfigFinish = false;
  /**
   * Set when update hands over to enterScene, and not taken back. Later attempts come from the
   * retry button and not from update.
   */
  _pauseUpdate = false;

  /**
   * The order matters: checkVersion may clear the downloads, so it runs before loadDependentBundle
   * asks for new ones.
   */
  override onLoad() {
    PlatformManager.getInstance().init();
    PolyglotManager.getInstance().loadChinese();
    PolyglotManager.getInstance().initByLabel();
    this.showNotice();
    this.checkVersion();
    const canvas = this.getComponent(Canvas);
    if (canvas) AdapterUtils.adapterCanvas(canvas);
    this.loadDependentBundle();
  }

  override start() {
    this.initMusic();
    GameData.resetTodayDate();
    this.showProgressAnimation();
    this._hideNativeSplash();
  }

  /**
   * The stay and the loading run side by side, so the longer one decides. If everything is there
   * after 1 second, the screen stays 1.5; if it takes 4, it leaves at 4.
   */
  override update(dt: number) {
    this.stayTime -= dt;
    const isComplete = this._loadingFinish && this._isResUtilsLoad && this._loadConfigFinish;
    if (this.stayTime > 0 || this._pauseUpdate || !isComplete) return;
    // Set before the call, since update goes on running each frame while the next scene loads and
    // would enter it again and again.
    this._pauseUpdate = true;
    this.enterScene();
  }

  /**
   * The two labels are filled on every host, but the notice is seen on one only. A missing node or
   * label is passed over.
   */
  private showNotice() {
    const { copyright } = this;
    if (!copyright) return;
    copyright.active = PlatformUtils.isKS();
    for (const [name, text] of Object.entries({ text1: setting('RIGHTS_HOLDER'), text2: setting('REGISTRATION') })) {
      const label = copyright.child(name)?.getComponent(Label);
      if (label) label.text = text;
    }
  }

  private checkVersion() {
    const user = GameUser.getInstance();
    const { version } = GameConfig;
    log.log(`version: ${version}  lastVersion: ${user.lastVersion}`);
    if (this.version) this.version.text = version;
    // What follows runs once per version: the new one is stored first, so the next start returns
    // here. An empty lastVersion differs as well, so a first start also goes through.
    if (version === user.lastVersion) return;
    user.lastVersion = version;
    log.log('clearCache >>>>>>>>>>>>>>>>>>>>>>>>>>>>>>>>>>');
    system.clearDownloads?.();
    user.subscribeMessageTmplIds = [];
  }

  // ---------------------------------------------------------------- loading

  loadDependentBundle() {
    // Needed for a repeat, which comes through here again: the gate stays shut until this round
    // has succeeded.
    this._isResUtilsLoad = false;
    // Small files, side by side: one after the other they would take a slow line many seconds.
    this.loadFirstScene();
    // The configuration is asked for only after both bundles have arrived. On an error the flag
    // stays false, so update can't go on, and the button repeats the whole method, the first scene
    // included.
    BundleUtils.loadBundleList([BundleName.LevelsData, BundleName.Res], (error) => {
      if (error) return this.offerRetry(() => this.loadDependentBundle());
      this._isResUtilsLoad = true;
      this.initConfig();
    });
  }

  /**
   * Swaps the loading text for the retry notice; a tap swaps them back and then runs `again`.
   * Without the node or a button in it nothing is shown and `again` isn't called.
   */
  private offerRetry(again: () => void) {
    const { retry } = this;
    const button = retry?.getComponentInChildren(Button);
    if (!retry || !button) return;
    const show = (isShown: boolean) => {
      retry.active = isShown;
      const loading = this.node.child('loadingText');
      if (loading) loading.active = !isShown;
    };
    show(true);
    // The same button serves every failure. Without this, a second failure would leave two
    // handlers, and one tap would start two attempts.
    button.clearClicks();
    button.onClick(() => {
      show(false);
      again();
    });
  }

  initConfig() {
    ServerManager.getInstance().loadConfig(() => {
      log.log('ServerConfig  initConfig0');
      this._loadConfigFinish = true;
    });
  }

  /** While the bar fills; whatever is needed later waits until the line is free. */
  private loadFirstScene() {
    // Asks for the same scene that openFirstScene opens later, as both get it from firstScene. A
    // rule added to only one of them would load one screen ahead and open another.
    const { bundle, name } = this.firstScene();
    BundleManager.getInstance().loadBundleScene(bundle, name, () => this.loadAhead());
  }

  /**
   * Runs from the callback of the first scene, so these loads don't compete with it. Nothing here
   * is part of the gate in update; the game may move on before they finish.
   */
  private loadAhead() {
    for (const { bundleName, path } of [PrefabConfig.TransitionPage, PrefabConfig.LevelTopBarDefault])
      PrefabPreloaderManager.getInstance().preloadAtBundle(bundleName, path);
    for (const name of soon) BundleUtils.loadBundle(name);
    if (PlatformUtils.isTT()) BundleUtils.loadBundle(BundleName.TTDailyTasksPopup);
    GameRes.getInstance().initGameCommonRes();
  }

  // ---------------------------------------------------------------- the screen

  initMusic() {
    AudioManager.getInstance().playBGM(AudioName.bgm);
  }

  /**
   * The bar follows the clock and not the loading: it is full after one second whatever has
   * arrived. Its end still counts for the gate, so without a bar the flag has to be set at once.
   */
  showProgressAnimation() {
    const bar = NodeUtils.getChild('progressBar', this.node)?.getComponent(ProgressBar);
    const filled = () => {
      this._loadingFinish = true;
    };
    if (!bar) return filled();
    bar.progress = 0;
    tween(bar).to(1, { progress: 1 }).call(filled).start();
    // Rolls along on what is full.
    const tomato = bar.node.child('tomato');
    // Same second and same distance as the filling, so the tomato stays at its front edge. Both
    // tweens must keep the same duration.
    if (tomato) tween(tomato).by(1, { x: bar.totalLength, angle: -400 }).start();
  }

  _hideNativeSplash() {
    log.info('<<<<<<<<<<<<<<<<<<<<<< _hideNativeSplash >>>>>>>>>>>>>>>>>>>>>');
    PlatformManager.getInstance().hideSplash();
  }

  // ---------------------------------------------------------------- the first screen

  enterScene() {
    const shared = SysData.getInstance();
    // A level load that failed leaves this mark in the shared data. It is cleared before the
    // notice shows, so the tap that calls enterScene again gets past this point. Returning here
    // also keeps the interstitial from being planned before the retry.
    if (shared.loadLevelError) {
      shared.loadLevelError = false;
      return this.offerRetry(() => this.enterScene());
    }
    this.planInterstitial();
    const levels = LevelManager.getInstance();
    // The level asked for is opened only if admitScene accepts it; otherwise the player lands on
    // the usual first screen instead of an error.
    if (GameData.sceneAskedFor && levels.admitScene(GameData.sceneAskedFor)) this.await(() => levels.loadSceneToLevel());
    else this.openFirstScene();
  }

  /** This screen shows by itself that something is on its way; another sign would only cover it. */
  private await(open: () => void) {
    // Opens first and then turns the sign off, so that the second call has the last word over
    // anything the opening asked for.
    open();
    ShieldingLayer.awaitScene(false);
  }

  private openFirstScene() {
    const scene = this.firstScene();
    // Compares the object itself, which works because firstScene returns the entries of
    // SceneConfig and no copies. The level type is set before the load, so the chapter list can
    // find it when it starts.
    if (scene === SceneConfig.ChapterScene) {
      GameUser.getInstance().curLevelTypeId = GameData.issuerComeIn ? GameType.NEW_LEVEL_RECOMMEND : GameType.NEW_LEVEL;
    }
    // A failed load offers this step again, and the repeat works out the scene afresh.
    this.await(() => SceneManager.getInstance().loadScene(scene, (ok) => ok || this.offerRetry(() => this.openFirstScene())));
  }

  private firstScene(): SceneInfo {
    // Coming from an issuer outweighs the rest and leads to the chapter list. Otherwise a live
    // room or a mobile browser leads to the hall, and everything else to the chapter list.
    const opensHall = !GameData.issuerComeIn && (GameUser.getInstance().liveRoomComeIn || PlatformUtils.isWebMobile());
    return opensHall ? SceneConfig.HallScene : SceneConfig.ChapterScene;
  }

  /** An interstitial some time after the start, unless the player has watched enough today. */
  private planInterstitial() {
    const videos = GameUser.getInstance().rewardedVideoAdCount;
    const { interstitialShowForRewardVideo: limit, interstitialShowForOpen: delay } = GameAdManager.getInstance();
    // A delay of 0 turns it off. The limit itself still counts as allowed: with a limit of 3, a
    // player with 3 videos gets the interstitial and one with 4 doesn't.
    if (delay > 0 && videos <= limit) {
      log.info(`enterScene >>>>>>>>>>>>>>>>>>>  ${delay}秒后展示插屏`);
      // The delay is configured in seconds and the timer takes milliseconds: 30 becomes 30000.
      engine.setTimer(() => GameAdManager.getInstance().showInterstitial(false), delay * 1000);
      return;
    }
    const counts = `观看视频次数为${videos}，配置数量为${limit}`;
    log.info(`enterScene >>>>>>>>>>>>>>>>>>>  不弹出插屏，当前弹出插屏时间为${delay}秒,\n${' '.repeat(12)}${counts}`);
  }
}
