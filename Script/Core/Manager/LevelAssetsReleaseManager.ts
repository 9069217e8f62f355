/*
 * Keeps a reference to each asset a level has used, listed under the level's name. pushAssetsProxy
 * counts and records; the level-ready event then clears the lists of all levels but the one that
 * is ready. Listening begins in the constructor, so the instance must exist before that event is
 * sent.
 */
import { type Asset, AudioClip, log, SpriteFrame } from 'engine';
import { Instance } from '../Data/Instance';
import { EventManager } from '../Event/EventManager';
import { SysEvent } from '../Event/SysEvent';

export interface LevelAssetEntry {
  assets: Asset;
  url: string;
}

/** Holds what each level uses, and lets go of it when another level is ready: never while its scene can be seen. */
export class LevelAssetsReleaseManager {
  static getInstance() {
    return Instance.get(LevelAssetsReleaseManager);
  }

  private readonly _levelAssetsMap = new Map<string, LevelAssetEntry[] | undefined>();

  constructor() {
    EventManager.getInstance().regisEvent(SysEvent.EVENT_SYS_LEVEL_READY, this.onLevelReady, this);
  }

  pushAssetsProxy(levelName: string, asset: Asset | null | undefined, url = '') {
    if (!levelName) return log.error('LevelAssetsReleaseManager name == null');
    if (!asset) return log.error('LevelAssetsReleaseManager assets == null,name = ', levelName, ' , url = ', url);
    asset.addReference();
    // A frame and its texture are counted apart, so _clearLevelAssets has to drop both. An asset
    // pushed twice is counted and listed twice.
    if (asset instanceof SpriteFrame) asset.texture.addReference();
    this._pushAssets(levelName, asset, url);
  }

  private _pushAssets(levelName: string, assets: Asset, url: string) {
    const list = this._levelAssetsMap.get(levelName) ?? [];
    this._levelAssetsMap.set(levelName, list);
    list.push({ assets, url });
  }

  onLevelReady(levelName: string) {
    this._clearOtherLevelAssets(levelName);
  }

  private _clearOtherLevelAssets(levelName: string) {
    // With levels 1 and 2 held, readiness of 2 clears 1 only.
    for (const name of this._levelAssetsMap.keys()) if (name !== levelName) this._clearLevelAssets(name);
  }

  private _clearLevelAssets(levelName: string) {
    for (const { assets } of this._levelAssetsMap.get(levelName) ?? []) {
      if (assets instanceof SpriteFrame) assets.texture.dropReference();
      if (assets instanceof AudioClip) assets.release();
      else assets.dropReference();
    }
    // The key stays without a list, so nothing is let go twice, and a later push starts a new
    // list.
    this._levelAssetsMap.set(levelName, undefined);
  }
}
