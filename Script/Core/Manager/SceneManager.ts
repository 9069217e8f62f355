/*
 * Changes scenes from a bundle or from the main one, and tracks the popups of the present scene
 * through the show and close events. A request first goes through `goTo`, which resets the state,
 * raises the sign of waiting and returns a check for being outdated; the load's answer consults
 * that check before `run` or `failed` is reached. Only the latest request may therefore change the
 * scene, while earlier ones get `done(false)`. State changes are announced by events, and
 * listeners fetch the details with `getInfo`.
 */
import { assets, log, stage } from 'engine';
import { Instance } from '../Data/Instance';
import { EventManager } from '../Event/EventManager';
import { SysEvent } from '../Event/SysEvent';
import type { PopupInfo, SceneInfo } from '../UI/infos';
import { ShieldingLayer } from '../UI/ShieldingLayer';
import { PlatformUtils } from '../Utils/PlatformUtils';
import { BundleManager } from './BundleManager';

type Done = (ok: boolean) => void;

/** Changes scenes, and knows which popups are open in the present one. */
export class SceneManager {
  static getInstance() {
    return Instance.get(SceneManager);
  }

  private _curSceneName = '';
  /**
   * Counts scene changes. A request remembers the value it started with, and a different value
   * later means that a newer one has taken over.
   */
  private changes = 0;
  private _popNameList: PopupInfo[] = [];
  private _curPopupInfo: PopupInfo | null = null;
  private _isPopupShow = false;
  /** Somebody still waits for this scene, in vain. */
  loadFailedCallback = (_name: string) => {};

  /**
   * The listeners are registered on construction, so popups shown before the first `getInstance`
   * are not counted.
   */
  constructor() {
    EventManager.getInstance().regisEvent(SysEvent.EVENT_SYS_POPUP_SHOW, this.onPopupShow, this);
    EventManager.getInstance().regisEvent(SysEvent.EVENT_SYS_POPUP_CLOSE, this.onPopupClose, this);
  }

  loadScene(scene: SceneInfo | null | undefined, done?: Done) {
    if (!scene) return log.error('SceneManager scene config == null');
    // An empty bundle name means the main bundle.
    if (scene.bundle) this.loadSceneByBundleName(scene.bundle, scene.name, done);
    else this.loadSceneByName(scene.name, done);
  }

  /** What must hide the change `covers` it: the scene is fetched at once, and runs when that stands. */
  loadSceneByBundleName(bundle: string, name: string, done?: Done, covers?: () => Promise<void>) {
    const isOutdated = this.goTo(name);
    // Started before the fetch, so cover and load run side by side, and the scene runs when the
    // slower of the two is done.
    const covered = covers?.();
    BundleManager.getInstance().loadBundleScene(bundle, name, (error, scene) => {
      if (isOutdated()) return done?.(false);
      if (!scene) return this.failed(name, error, done);
      log.log('SceneManager 加载包内场景成功: ', bundle, name);
      // Asked a second time because another change may have begun while the cover was still
      // closing.
      const run = () => (isOutdated() ? done?.(false) : this.run(name, done));
      if (covered) void covered.then(run);
      else run();
    });
  }

  loadSceneByName(name: string, done?: Done) {
    const isOutdated = this.goTo(name);
    stage.preloadScene(name, (error) => {
      if (isOutdated()) return done?.(false);
      if (error) return this.failed(name, error, done);
      log.log('SceneManager loadScene: ', name);
      this.run(name, done);
    });
  }

  /** Whoever waits sees the sign of it, or a level's curtain, until the scene stands. */
  private run(name: string, done?: Done) {
    const change = this.changes;
    stage.loadScene(name, (error) => {
      // An older change that ends late must not take away the sign that a newer one has raised.
      if (change === this.changes) ShieldingLayer.awaitScene(false);
      done?.(!error);
    });
  }

  /** Whoever lost patience and went elsewhere is not fetched back by what comes late. */
  private goTo(name: string): () => boolean {
    this.changeScene(name);
    ShieldingLayer.awaitScene(true);
    // Read after `changeScene` has counted up. If that made it 5, the check stays false until the
    // next change makes it 6.
    const change = this.changes;
    return () => change !== this.changes;
  }

  private failed(name: string, error: Error | null, done?: Done) {
    ShieldingLayer.awaitScene(false);
    log.error('SceneManager 加载场景失败,', name, error);
    this.loadFailedCallback(name);
    done?.(false);
  }

  changeScene(name: string) {
    this.changes++;
    assets.giveWay();
    this._curSceneName = name;
    this._popNameList = [];
    // Sent once name and list are set, so listeners already see the new scene's name, though the
    // scene itself may still be loading.
    EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_SCENE_CHANGE);
    if (PlatformUtils.isWechat()) (globalThis as { wx?: { triggerGC?(): void } }).wx?.triggerGC?.();
  }

  onPopupShow(info: PopupInfo | null) {
    if (!info) return log.error('SceneManager popupParams == null');
    this._popNameList.push(info);
    this._curPopupInfo = info;
    this._isPopupShow = true;
    log.log('SceneManager 发送场景信息变化前 ===>>>>');
    EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_SCENE_POPUP_CHANGE);
  }

  onPopupClose(info: PopupInfo) {
    log.log('SceneManager popupInfo: ', info);
    const index = this._popNameList.findIndex(({ name }) => name === info.name);
    // Without the guard, an unknown name would give -1 and `splice` would remove the last popup.
    if (index >= 0) this._popNameList.splice(index, 1);
    this._isPopupShow = false;
    EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_SCENE_POPUP_CHANGE);
  }

  /**
   * `popNameList` is the live array, not a copy, so later popups show up in it until a scene
   * change replaces it.
   */
  getInfo() {
    return {
      curSceneName: this._curSceneName,
      popNameList: this._popNameList,
      curPopupInfo: this._curPopupInfo,
      isPopupShow: this._isPopupShow,
    };
  }
}
