import { GameConfig } from '../Config/GameConfig';

/** Lists for one group of players. Ids are texts; those that name no level are skipped. */
export interface LevelListSet {
  hotList?: string[];
  newList?: string[];
  banList?: string[];
  /** By play type: what comes first. */
  sortList?: Record<string, string[]>;
  deepLink?: Record<string, unknown>;
}

/** A rule for interstitials by its place; see `GameAdData`. */
export type AdRules = unknown[];

export interface RemoteConfig {
  config: {
    /** Players who found the game by themselves. */
    p1: LevelListSet;
    /** Those whom an advertisement brought. */
    p2: LevelListSet;
    cfg: { a?: number[]; s?: number[] };
    ttCfg: AdRules;
  };
}

/** What holds when there is no word from the admin service. */
export const builtInConfig = (): RemoteConfig => ({
  config: {
    p1: {
      hotList: ['1042', '1072', '1044', '2009', '1086', '3004', '2013', '3006', '2012', '3007', '1083', '3008'],
      newList: ['2010', '1084', '3005', '1085', '2014', '1088', '2017', '2015', '2016'],
      banList: GameConfig.defaultBanList,
      sortList: {},
      deepLink: {},
    },
    p2: {
      hotList: ['1061', '1042', '1044', '1083', '3008', '3007', '3006', '2013', '1086', '2009', '1074', '1072'],
      newList: ['3004', '2010', '2012', '1085', '2016', '2017', '2014', '1087', '1086'],
      banList: [],
      sortList: {},
      deepLink: {},
    },
    cfg: { a: [3, 30, 6], s: [3, 6, 1] },
    ttCfg: [],
  },
});

const emptyList = (): LevelListSet => ({ hotList: [], newList: [], banList: [], sortList: {}, deepLink: {} });

let installed: RemoteConfig = { config: { p1: emptyList(), p2: emptyList(), cfg: { a: [3, 30, 6], s: [3, 6, 1] }, ttCfg: [] } };

/** What holds now: built in, or with the admin service's lists merged into it. */
export const remoteConfig = () => installed.config;

export const installedConfig = () => installed;

export function installConfig(config: RemoteConfig): void {
  installed = config;
}
