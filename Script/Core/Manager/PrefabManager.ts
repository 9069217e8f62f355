/*
 * Loads overlay prefabs from bundles, hangs them under a given parent and keeps a record of each,
 * by which they are later found and removed. A request without `repeat` is checked against the
 * records twice, before the load and again in `place`, because another one may have finished in
 * between. A record isn't removed when its node is destroyed elsewhere, so having a record and
 * being shown are two different things.
 */
import { instantiate, log, type Node, type Point, type Prefab } from 'engine';
import { Instance } from '../Data/Instance';
import type { BasePrefab } from '../UI/Base/BasePrefab';
import type { PrefabInfo } from '../UI/infos';
import { BundleManager } from './BundleManager';

export interface PrefabShowParams {
  prefabInfo: PrefabInfo;
  parent: Node;
  /** Added to the overlay's own place. */
  offset?: Point;
  /** Allows a second one beside the first. */
  repeat?: boolean;
  /** Handed to the overlay's `initialize`. */
  args?: unknown[];
  /** It stands with all its pictures, or can't be had like that. */
  settled?: (isWhole: boolean) => void;
}

interface Showing {
  node: Node;
  param: PrefabShowParams;
}

/** Overlays that are no popups, by name. */
export class PrefabManager {
  static getInstance() {
    return Instance.get(PrefabManager);
  }

  private _showingList: Showing[] = [];

  show(params: PrefabShowParams) {
    const { prefabInfo, repeat } = params;
    if (!repeat) {
      if (this.isShowingByPrefabInfo(prefabInfo)) {
        log.log(`PrefabManager 不能重复 显示预制使: ${prefabInfo.name}`);
        // A duplicate is reported as whole at once, without a look at the textures of the one that
        // stands.
        return params.settled?.(true);
      }
      // What is left here is at most a record whose node is gone. It has to go, or lookups by name
      // would find it before the new one.
      this.removePrefabInfo(prefabInfo);
    }
    BundleManager.getInstance().loadBundleInnerResByBundleName(prefabInfo.bundleName, prefabInfo.path, 'prefab', (error, prefab) => {
      if (!prefab) log.error(`PrefabManager 加载预制体失败:${JSON.stringify(prefabInfo)}`, error);
      try {
        if (prefab) this.place(prefab, params);
      } catch (exception) {
        log.error('PrefabManager 加载报错 param = ', prefabInfo);
        log.error('PrefabManager error = ', exception);
      }
      // Also reached when `place` has thrown or has declined to show anything. Without a prefab
      // the answer is false; with an empty `textures` it is true.
      params.settled?.(!!prefab?.textures.every(({ isLoaded }) => isLoaded));
    });
  }

  private place(prefab: Prefab, param: PrefabShowParams) {
    // While the prefab was loading, who asked may have gone, or have asked again.
    if (!param.parent.isValid || (!param.repeat && this.isShowingByPrefabInfo(param.prefabInfo))) return;
    const node = instantiate(prefab);
    node.parent = param.parent;
    if (param.offset) node.setPosition(node.x + param.offset.x, node.y + param.offset.y);
    // The lookup goes by `prefabInfo.name`, so that name must be the component's registered one.
    const overlay = node.getComponent(param.prefabInfo.name) as BasePrefab | null;
    if (!overlay) return log.error('PrefabManager 找不到对应名字的预制体');
    overlay.initialize?.(...(param.args ?? []));
    // Recorded last: an overlay without its component, or whose `initialize` throws, never enters
    // the list, and `hide` won't touch its node.
    this._showingList.push({ node, param });
  }

  hide(node: Node) {
    const shown = this._showingList.find((showing) => showing.node === node);
    if (!shown) return;
    // The record goes first, so whatever runs during the destruction no longer finds the overlay
    // listed.
    this.forget(shown);
    node.destroy();
  }

  destroy(info: PrefabInfo) {
    const shown = this.getShowingInfoByPrefabInfo(info);
    if (shown) this.hide(shown.node);
  }

  /**
   * Only the name counts, not path or bundle. With several of one name, the oldest record is
   * returned, even if its node is no longer valid.
   */
  getShowingInfoByPrefabInfo({ name }: PrefabInfo): Showing | null {
    return this._showingList.find(({ param }) => param.prefabInfo.name === name) ?? null;
  }

  isShowingByPrefabInfo(info: PrefabInfo): boolean {
    return !!this.getShowingInfoByPrefabInfo(info)?.node.isValid;
  }

  /**
   * Drops the record only; the node is left as it is.
   */
  removePrefabInfo(info: PrefabInfo) {
    const shown = this.getShowingInfoByPrefabInfo(info);
    if (shown) this.forget(shown);
  }

  handlerGameEnterAfter() {
    this._showingList = [];
  }

  handlerEnterBeginScene() {
    this._showingList = [];
  }

  handlerEnterChapterSelectScene() {
    this._showingList = [];
  }

  private forget(shown: Showing) {
    this._showingList = this._showingList.filter((showing) => showing !== shown);
  }
}
