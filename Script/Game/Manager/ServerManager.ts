/*
 * Installs the built-in configuration, then asks the admin service for a newer one and merges the
 * reply into it. The built-in lists are in place before the request goes out, so levels are usable
 * while it runs and after it fails. The merge also hands share rules to GameData and advertisement
 * rules to GameAdManager, and ends by building the level data again.
 */
import { Instance } from 'Script/Core/Data/Instance';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { HttpUtils } from 'Script/Core/Utils/HttpUtils';
import { TypeUtils } from 'Script/Core/Utils/TypeUtils';
import { log } from 'engine';
import { GameConfig } from '../Config/GameConfig';
import { GameData, ShareConfig } from '../Data/GameData';
import { builtInConfig, installConfig, installedConfig, type LevelListSet, type RemoteConfig } from '../Data/RemoteConfig';
import { LevelManager } from '../Level/LevelManager';
import { GameAdManager } from './GameAdManager';

/**
 * Any part may be missing, and the type is only a claim: the lists inside are checked while
 * merging.
 */
type Reply = Partial<RemoteConfig['config']>;

/** Asks the admin service for lists and rules. The game never depends on its answer. */
export class ServerManager {
  static getInstance() {
    return Instance.get(ServerManager);
  }

  get gameConfig(): RemoteConfig {
    return installedConfig();
  }

  /** Calls back once, whatever happens; at once when no admin service is set. */
  loadConfig(callback?: () => void): void {
    log.log('ServerConfig  loadConfig');
    LevelManager.getInstance().initSubGameMap();
    this.loadLocalServerData();
    if (GameConfig.adminUrlBase) this.loadServerData(callback);
    else callback?.();
  }

  loadLocalServerData(): void {
    log.log('ServerConfig  loadLocalServerData');
    // Has to come before initLevelData, which works from the installed configuration.
    installConfig(builtInConfig());
    LevelManager.getInstance().initLevelData();
  }

  loadServerData(callback?: () => void): void {
    const url = `${GameConfig.adminUrlBase}v1/dovede/configV3`;
    log.log('ServerConfig  loadServerData', url);
    const { appKey } = GameConfig.platformConfig[PlatformManager.getInstance().platformType];
    HttpUtils.doGet(url, null, { appkey: appKey, version: GameConfig.version }, true, (ok, reply) => {
      const config = ok ? configOf(reply) : undefined;
      if (config) {
        log.log('ServerConfig  isSuccess:  ', true);
        this.merge(config);
      } else {
        log.warn('ServerConfig  isSuccess:  ', false, ok ? 'the reply holds no configuration' : reply);
        // Puts the built-in configuration back, so a failed request leaves the same state as no
        // request.
        this.loadLocalServerData();
      }
      log.log('ServerConfig  loadServerData1');
      // Runs after the merge or the fallback, so the caller finds the final lists. An unreadable
      // list can't prevent it, since merge catches its own errors.
      callback?.();
      log.log('ServerConfig  loadServerData2');
    });
  }

  /** Stops at the first list that can't be read; what was merged before it stays. */
  private merge(reply: Reply) {
    try {
      const { config } = this.gameConfig;
      if (reply.p1) {
        // Both lists are required in p1; without one of them addMissing throws and the merge ends
        // here.
        const banList = addMissing(GameConfig.defaultBanList, reply.p1.banList);
        const hotList = addMissing(GameConfig.defaultHotLevel, reply.p1.hotList);
        // The merged lists come after the spread so that they replace the plain ones from asSent.
        config.p1 = { ...asSent(reply.p1), banList, hotList };
      }
      if (reply.p2) {
        // With isBan2 the reply's list is required and joins the built-in bans. Otherwise it
        // stands alone and may be missing.
        const banList = GameConfig.isBan2 ? addMissing(GameConfig.defaultBanList, reply.p2.banList) : idsIn(reply.p2.banList ?? []);
        config.p2 = { ...asSent(reply.p2), banList };
      }
      if (reply.cfg) {
        config.cfg = reply.cfg;
        GameData.shareConfig = shareRules(reply.cfg.s);
      }
      if (reply.ttCfg) GameAdManager.getInstance().initAdConfigs(reply.ttCfg);
      // Reached only if nothing above threw; otherwise the level data are not built again from the
      // reply.
      LevelManager.getInstance().initLevelData();
    } catch (error) {
      log.error('ServerConfig error', error);
    }
  }
}

function configOf(reply: unknown): Reply | undefined {
  const data = TypeUtils.isObj(reply) && reply.data;
  return TypeUtils.isObj(data) && TypeUtils.isObj(data.config) ? (data.config as Reply) : undefined;
}

/** The fields that are taken as they come. */
const asSent = ({ hotList, newList, sortList, deepLink }: LevelListSet): LevelListSet => ({
  hotList: idsIn(hotList ?? []),
  newList: idsIn(newList ?? []),
  sortList,
  deepLink,
});

/**
 * Ids sent as numbers become text, so that 4092 and '4092' count as the same level in addMissing.
 */
function idsIn(list: string[] | undefined): string[] {
  if (!Array.isArray(list)) throw new TypeError('a list of levels is missing');
  return list.map(String);
}

/** In place: the built-in lists grow. */
function addMissing(list: string[], ids: string[] | undefined): string[] {
  // The list is checked as a whole before the first id is added. ['4092'] with ['4092', '4093']
  // sent becomes ['4092', '4093']; nothing is ever taken off.
  for (const id of idsIn(ids)) if (!list.includes(id)) list.push(id);
  return list;
}

function shareRules(sent: number[] | undefined): typeof GameData.shareConfig {
  // All or nothing: a list that is too short or holds anything but finite numbers gives the
  // default rules instead of an error, so the rest of the merge goes on.
  if (Array.isArray(sent) && sent.length > ShareConfig.AdInterval && sent.every(Number.isFinite))
    return { total: sent[ShareConfig.Total], adPremise: sent[ShareConfig.AdPremise], adInterval: sent[ShareConfig.AdInterval] };
  log.log('cfg 解析错误 启用默认');
  return { total: 3, adPremise: 6, adInterval: 1 };
}
