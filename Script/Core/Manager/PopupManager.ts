import { instantiate, log, Node, type Prefab, stage } from 'engine';
import { Instance } from '../Data/Instance';
import { EventManager } from '../Event/EventManager';
import { SysEvent } from '../Event/SysEvent';
import { BasePopup } from '../UI/Base/BasePopup';
import type { PopupInfo } from '../UI/infos';
import { type PopupParams, PopupShowResult, PopupShowType } from '../UI/PopupParams';
import { ShieldingLayer } from '../UI/ShieldingLayer';
import { afterWaiting } from '../Utils/patience';
import { TimeUtils } from '../Utils/TimeUtils';
import { BundleManager } from './BundleManager';

interface Request {
  popupParams: FullParams;
  options: unknown;
}

interface Current extends Request {
  node?: Node;
  popupCom?: BasePopup;
}

/** Seconds after which a load that does not end has failed, and keeps nobody from playing on. */
const patience = 8;
/** Seconds between two attempts to fetch a popup that must come. */
const pause = 2;

type FullParams = PopupParams & Required<Pick<PopupParams, 'mode' | 'priority' | 'isOnly'>>;

/** Opens popups: at once, as the whole game does, or one after the other from a queue. */
export class PopupManager {
  static getInstance() {
    return Instance.get(PopupManager);
  }

  private readonly _prefabMap = new Map<string, Prefab>();
  private readonly _nodeMap = new Map<string, Node>();
  private _queue: Request[] = [];
  private _current: Current | null = null;
  private _lockedForNext = false;
  /** Between a popup's end and the next one of the queue, in seconds. */
  private readonly _interval = 0.05;
  /** Grows whenever the player asks for a popup or another scene. */
  private wishes = 0;
  /** Around every load; nothing can be touched meanwhile. */
  loadStartCallback = () => ShieldingLayer.loadBegins();
  loadFinishCallback = () => ShieldingLayer.loadEnds();
  /** False for a mere ornament: fingers go on while it loads. */
  isWaitedFor = (_info: PopupInfo) => true;
  /** Somebody waited for this popup in vain. */
  loadFailedCallback = (_info: PopupInfo) => {};

  constructor() {
    EventManager.getInstance().regisEvent(SysEvent.EVENT_SYS_SCENE_CHANGE, () => this.wishes++, this);
  }

  get prefabMap(): ReadonlyMap<string, Prefab> {
    return this._prefabMap;
  }

  get nodeMap(): ReadonlyMap<string, Node> {
    return this._nodeMap;
  }

  get queue(): readonly Request[] {
    return this._queue;
  }

  get current(): Current | null {
    return this._current;
  }

  /** Settles when the popup has closed. The same popup may be open twice. */
  async showAtOnce(params: PopupParams, options?: unknown): Promise<PopupShowResult> {
    log.log('PopupManager showAtOnce ', params?.info.name, options ?? '');
    const full = this._parseParams(params);
    if (!full) return PopupShowResult.Fail;
    if (this.isWaitedFor(full.info)) this.wishes++;
    return this.open({ popupParams: full, options }, () => {});
  }

  /** For a popup that no button would open again: one that fails is fetched on quietly while the scene lasts, and opens then. */
  async insist(params: PopupParams, isStillWanted = () => true) {
    const { canvas } = stage;
    const fetchLater = () => canvas?.isValid && canvas.scheduleOnce(fetch, pause);
    const fetch = async () => {
      if (!(await this._loadPrefab(params.info))) fetchLater();
      else if (canvas?.isValid && isStillWanted()) void this.insist(params, isStillWanted);
    };
    if ((await this.showAtOnce({ ...params, isStillWanted })) === PopupShowResult.Fail) fetchLater();
  }

  /** For a popup that nobody asked for: it loads in the background, and doesn't come if the player has gone on meanwhile. */
  async offer(info: PopupInfo) {
    const request: Request = { popupParams: this.complete({ info }), options: undefined };
    const { wishes } = this;
    if ((await this._loadPrefab(info)) && wishes === this.wishes) void this.open(request, () => {});
  }

  /** Calls back only when the popup can open at once, so that nobody pays for one that does not come. */
  whenLoaded(info: PopupInfo, then: () => void) {
    if (this._prefabMap.has(info.path)) then();
    else void this.load(info).then((prefab) => prefab && then());
  }

  /** It opens later even without a network, and takes up hardly any memory until then. */
  fetchAhead({ bundleName, path }: PopupInfo) {
    BundleManager.getInstance().loadBundle(bundleName, (_error, bundle) => bundle?.fetchAhead(path, 'prefab'));
  }

  /** Waits its turn while another popup of the queue is open. */
  async show(params: PopupParams, options?: unknown): Promise<PopupShowResult> {
    const full = this._parseParams(params);
    if (!full) return PopupShowResult.Fail;
    const { path, name } = full.info;
    log.log('PopupManager 显示界面', name);
    if (this._current?.popupParams.container?.isValid === false) {
      log.warn('PopupManager 当前弹窗的场景已经不在');
      this._current = null;
      this._queue = [];
    }
    const known = [this._current, ...this._queue].some((request) => request?.popupParams.info.path === path);
    if (full.isOnly && known) {
      log.log('PopupManager 已经存在此弹窗');
      log.warn('存在重复展示: ', path);
      return PopupShowResult.Showing;
    }
    if (this._current || this._lockedForNext) {
      if (full.priority) this._queue.unshift({ popupParams: full, options });
      else this._queue.push({ popupParams: full, options });
      return PopupShowResult.Wait;
    }
    const current: Current = { popupParams: full, options };
    this._current = current;
    const result = await this.open(current, (node, popup) => Object.assign(current, { node, popupCom: popup }));
    if (result === PopupShowResult.Done) await this.pauseForNext();
    // A popup that could not open, or a plain node, holds up nobody.
    if (this._current === current) this._current = null;
    this._nextPopup();
    return result;
  }

  /** Closes the queue's open popup. */
  hideCurrent() {
    const current = this._current;
    if (!current) return;
    if (current.popupCom) return void current.popupCom.hide(current.popupParams.animTime);
    current.node?.destroy();
    this._release(current.popupParams.info.path);
    this._current = null;
  }

  /** Makes a change of scene empty the queue. */
  initEvent() {
    stage.onLaunch(() => {
      log.log('Switch scenes and clear pop - up queue');
      if (this._current?.node) this._recycle(this._current.popupParams.info.path, this._current.node, this._current.popupParams.mode);
      this._queue = [];
      this._lockedForNext = false;
      this._current = null;
    });
  }

  /** All popups that a player has ever opened would fill a phone's memory. */
  releaseClosed() {
    for (const path of this._prefabMap.keys()) if (!this._nodeMap.has(path)) this._release(path);
  }

  private async open({ popupParams, options }: Request, opened: (node: Node, popup?: BasePopup) => void): Promise<PopupShowResult> {
    const { info, mode, animTime, isStillWanted } = popupParams;
    const node = this._getNodeFromCache(info.path) ?? ((await this.load(info)) && this._getNodeFromCache(info.path));
    if (!node) {
      log.warn('PopupManager, 弹窗加载失败', info.path);
      return PopupShowResult.Fail;
    }
    if (isStillWanted?.() === false) {
      node.destroy();
      return PopupShowResult.Done;
    }
    const container = popupParams.container ?? stage.canvas?.node;
    // The scene that asked for it may have gone while it was loading.
    if (!container?.isValid) {
      node.destroy();
      return PopupShowResult.Fail;
    }
    container.addChild(node, info.zIndex ?? Node.MAX_Z_INDEX);
    const popup = node.getComponent(BasePopup);
    opened(node, popup ?? undefined);
    if (!popup) {
      log.log('PopupManager showAtOnce 没有弹窗组件则直接打开节点');
      node.active = true;
      return PopupShowResult.Dirty;
    }
    return new Promise((settle) => {
      popup.setFinishCallback(() => {
        this._recycle(info.path, node, mode);
        settle(PopupShowResult.Done);
      });
      popup.recordViewParams(popupParams);
      // One that was kept opens anew.
      popup._isDidShowPromise = false;
      try {
        void popup.show(options as Record<string, unknown>, animTime);
      } catch (error) {
        // Half open it would be an invisible wall.
        log.error(`PopupManager ${info.name} can't open`, error);
        node.destroy();
        settle(PopupShowResult.Fail);
      }
    });
  }

  private load(info: PopupInfo): Promise<Prefab | null> {
    const shields = this.isWaitedFor(info);
    if (shields) this.loadStartCallback();
    return new Promise((settle) => {
      let isOver = false;
      const end = (prefab: Prefab | null) => {
        if (isOver) return;
        isOver = true;
        stopWaiting();
        if (shields) this.loadFinishCallback();
        if (!prefab) this.loadFailedCallback(info);
        settle(prefab);
      };
      const stopWaiting = afterWaiting(patience, () => end(null));
      void this._loadPrefab(info).then(end);
    });
  }

  private _parseParams(params: PopupParams | null | undefined): FullParams | null {
    if (!params) {
      log.error('此参数不能为空');
      return null;
    }
    return this.complete(params);
  }

  private complete(params: PopupParams): FullParams {
    const container = params.container ?? stage.canvas?.node;
    return { mode: PopupShowType.Normal, priority: false, isOnly: true, ...params, container, askedAt: TimeUtils.getTime() };
  }

  private _getNodeFromCache(path: string): Node | null {
    const kept = this._nodeMap.get(path);
    this._nodeMap.delete(path);
    if (kept?.isValid) return kept;
    const prefab = this._prefabMap.get(path);
    return prefab ? instantiate(prefab) : null;
  }

  private _loadPrefab({ bundleName, path }: PopupInfo): Promise<Prefab | null> {
    return new Promise((settle) =>
      BundleManager.getInstance().loadBundleInnerResByBundleName(bundleName, path, 'prefab', (_error, prefab) => {
        // Without its pictures it would be loose words over the screen.
        if (!prefab?.textures.every(({ isLoaded }) => isLoaded)) return settle(null);
        this._prefabMap.set(path, prefab);
        settle(prefab);
      }),
    );
  }

  private _recycle(path: string, node: Node, mode: PopupShowType) {
    if (mode === PopupShowType.Frequent && !this._nodeMap.has(path)) {
      node.removeFromParent(false);
      this._nodeMap.set(path, node);
      return;
    }
    node.destroy();
    if (mode === PopupShowType.Once) this._release(path);
  }

  private _release(path: string) {
    this._nodeMap.get(path)?.destroy();
    this._nodeMap.delete(path);
    this._prefabMap.get(path)?.release();
    this._prefabMap.delete(path);
  }

  private pauseForNext(): Promise<void> {
    const canvas = stage.canvas;
    if (!canvas) return Promise.resolve();
    return new Promise((settle) =>
      canvas.scheduleOnce(() => {
        this._lockedForNext = this._queue.length > 0;
        settle();
      }, this._interval),
    );
  }

  private _nextPopup() {
    if (this._current) return;
    const next = this._queue.shift();
    this._lockedForNext = false;
    if (next) void this.show(next.popupParams, next.options);
  }
}
