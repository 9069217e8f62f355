import { Instance } from 'Script/Core/Data/Instance';
import { SysData } from 'Script/Core/Data/SysData';
import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { BundleManager } from 'Script/Core/Manager/BundleManager';
import { PrefabManager } from 'Script/Core/Manager/PrefabManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { afterWaiting } from 'Script/Core/Utils/patience';
import { assets, instantiate, log, type Node, system } from 'engine';
import { GameConfig, GameType, type SubGameEntry, SubGameList } from '../Config/GameConfig';
import { PrefabConfig } from '../Config/PrefabConfig';
import { SceneConfig } from '../Config/SceneConfig';
import { UIzIndex } from '../Config/UIzIndex';
import { GameData, LevelLoadErrorType } from '../Data/GameData';
import { GameUser } from '../Data/GameUser';
import { type LevelRecord, playableLevels } from '../Data/LevelRecord';
import { remoteConfig } from '../Data/RemoteConfig';

const allTypes = Object.values(GameType).filter((type) => typeof type === 'number');
/** Seconds that a level has to give up by itself. */
const grace = 5;
/** Seconds that a level waits for its cover while nothing at all comes. */
const coverPatience = 2;
const sceneName = (level: LevelRecord) => `${level.bundle}_${level.id}`;

/** Knows which levels can be played, in which order each play type lists them, and how to enter one. */
export class LevelManager {
  static getInstance() {
    return Instance.get(LevelManager);
  }

  readonly levelsMapById = playableLevels;
  levelIdsMapByType = new Map<GameType, number[]>();
  readonly subGameMap = new Map<number, SubGameEntry>();
  /** Below this distance from the top edge screens place their buttons. */
  safeAreaY = 0;

  /** The level outside the lists that is being played. */
  private guest: LevelRecord | undefined;

  // ---- Building the lists.

  initSubGameMap(): void {
    for (const entry of SubGameList) this.subGameMap.set(entry.id, entry);
  }

  /** Anew from the catalogue and the installed configuration. */
  initLevelData(): void {
    this.updateLevelData();
    this.initLevelIdsMapByType();
    this.updateLevelIdsMapByType();
    this.initSafeAreaY();
  }

  updateLevelData(): void {
    const { hotList, newList } = remoteConfig().p1;
    const { banList } = this.group();
    this.levelsMapById.clear();
    for (const level of GameData.levels) {
      const isIn = (list?: string[]) => !!list?.includes(String(level.id));
      if (isIn(banList)) continue;
      level.isHot = isIn(hotList);
      level.isNew = isIn(newList);
      this.levelsMapById.set(level.id, level);
    }
  }

  /** Players whom an advertisement brought have lists of their own. */
  private group() {
    return GameUser.getInstance().clickId === '' ? remoteConfig().p1 : remoteConfig().p2;
  }

  initLevelIdsMapByType(): void {
    const order = PlatformUtils.isWechat() ? GameConfig.defaultSortByNewWx : GameConfig.defaultSortByNew;
    const ids = new Set([...order.map(Number), ...this.levelsMapById.keys()]);
    const levels = [...ids].flatMap((id) => this.getLevelById(id) ?? []);
    this.levelIdsMapByType = new Map(
      allTypes.map((type) => [type, levels.filter((level) => level.type.includes(type)).map(({ id }) => id)]),
    );
    this.sortLevel(GameType.ANCHOR_RECOMMEND, GameConfig.defaultSortByAnchor);
    this.sortLevel(GameType.NEW_LEVEL_RECOMMEND, GameConfig.defaultSortByNewLevelRecommend);
  }

  updateLevelIdsMapByType(): void {
    const { sortList } = this.group();
    for (const { id } of SubGameList) if (Array.isArray(sortList?.[id])) this.sortLevel(id, sortList[id]);
  }

  /** Moves the given levels of a type to the front of its list. */
  sortLevel(type: GameType, ids: string[]): void {
    log.log('sortLevel >>>>>>>>>>>>>  ', type);
    const list = this.levelIdsMapByType.get(type);
    if (!list) return;
    const first = ids.map(Number).filter((id) => list.includes(id));
    this.levelIdsMapByType.set(type, [...new Set([...first, ...list])]);
  }

  initSafeAreaY(): void {
    this.safeAreaY = 80;
  }

  // ---- Asking for levels.

  /** The phrase key of a play type's name; empty for those that the hall doesn't offer. */
  getSubGameNameById(id: number = this.getCurLevelTypeId()): string {
    return this.subGameMap.get(id)?.name ?? '';
  }

  getLevelsMapByType(type: GameType): LevelRecord[] {
    return (this.levelIdsMapByType.get(type) ?? []).flatMap((id) => this.getLevelById(id) ?? []);
  }

  getLevelById(id: number): LevelRecord | undefined {
    return id === this.guest?.id ? this.guest : this.levelsMapById.get(id);
  }

  /** Winning such a level counts for nothing. */
  isUnlisted(id: number): boolean {
    return GameData.unlistedLevels.some((level) => level.id === id);
  }

  getCurLevelTypeId(): GameType {
    return GameUser.getInstance().curLevelTypeId;
  }

  getCurLevelId(): number {
    return GameUser.getInstance().curLevelId;
  }

  getCurLevel(): LevelRecord | undefined {
    return this.getLevelById(this.getCurLevelId());
  }

  /** -1 after the last one, and for a level that the type doesn't list. */
  getNextLevelId(id = this.getCurLevelId(), type = this.getCurLevelTypeId()): number {
    const list = this.levelIdsMapByType.get(type) ?? [];
    const place = list.indexOf(id);
    return place < 0 ? -1 : (list[place + 1] ?? -1);
  }

  getNextLevel(id?: number, type?: GameType): LevelRecord | undefined {
    return this.getLevelById(this.getNextLevelId(id, type));
  }

  // ---- Entering a level.

  /** False from the player's choice until he sees the level, or the list again: as long as the cover has a reason. */
  isLevelSeen = false;
  /** The scene of a level that is not seen yet, and how to end the wait for it. */
  private awaited: { scene: string; stop(): void } | undefined;

  constructor() {
    EventManager.getInstance().regisEvent(SysEvent.EVENT_SYS_SCENE_CHANGE, this.onSceneChange, this);
  }

  private await(scene: string, seconds: number, then: () => void) {
    this.stopWaiting();
    this.awaited = { scene, stop: afterWaiting(seconds, then) };
  }

  private stopWaiting() {
    this.awaited?.stop();
    this.awaited = undefined;
  }

  /** Whoever leaves while a level is being fetched finds no cover where he goes. */
  private onSceneChange() {
    if (!this.awaited || this.awaited.scene === SceneManager.getInstance().getInfo().curSceneName) return;
    this.stopWaiting();
    this.uncover();
  }

  private uncover() {
    this.isLevelSeen = true;
    PrefabManager.getInstance().destroy(PrefabConfig.TransitionPage);
  }

  /** A level that no list offers gets its record, and is the current one, from when its scene is named until another is. */
  admitScene(name: string): boolean {
    const isOutside = ({ id }: LevelRecord) => !this.levelsMapById.has(id);
    this.guest = [...GameData.levels, ...GameData.unlistedLevels].find((level) => sceneName(level) === name && isOutside(level));
    if (this.guest) GameUser.getInstance().curLevelId = this.guest.id;
    return !!this.guest;
  }

  /** Enters the player's current level, behind a cover that leaves when the level can be seen. */
  loadSceneToLevel(): void {
    if (PlatformUtils.isWechat()) EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_WX_HIDE_GAME_CLUB);
    const level = this.getCurLevel();
    if (!level) return;
    const scene = sceneName(level);
    this.isLevelSeen = false;
    this.await(scene, GameConfig.loadTimeOut, () => this.levelFailed(LevelLoadErrorType.TIME_OUT));
    const { awaited } = this;
    const arrived = (isThere: boolean) => {
      // It took too long, or the player has gone elsewhere.
      if (awaited !== this.awaited) return;
      if (isThere) this.watchOver(scene);
      else this.levelFailed(LevelLoadErrorType.LOAD_FAIL);
    };
    SceneManager.getInstance().loadSceneByBundleName(level.bundle, scene, arrived, () => this.cover());
  }

  /** A level that builds up in the open is a heap of arms and legs. But a cover that does not come keeps nobody from playing. */
  private cover(): Promise<void> {
    const parent = ShieldingLayer.node();
    if (!parent) return Promise.resolve();
    return new Promise((stands) => {
      const stopWaiting = afterWaiting(coverPatience, stands);
      const settled = () => {
        stopWaiting();
        stands();
      };
      PrefabManager.getInstance().show({ prefabInfo: PrefabConfig.TransitionPage, parent, settled });
    });
  }

  /** The level itself gives up waiting for its pictures. But one whose script has broken would stay behind its cover. */
  private watchOver(scene: string) {
    this.await(scene, GameConfig.loadTimeOut + grace, () => {
      if (!this.isLevelSeen) this.levelFailed(LevelLoadErrorType.LOAD_FAIL);
    });
  }

  /**
   * Whatever keeps a level from starting ends here: no cover stays up, and the chapter list tells the player. What no list
   * offers was asked for at the start, and is offered again there.
   */
  levelFailed(errorType: LevelLoadErrorType): void {
    this.stopWaiting();
    const level = this.getCurLevel();
    const shared = SysData.getInstance();
    GameData.levelLoadErrorType = errorType;
    if (!shared.loadLevelError) {
      PlatformManager.getInstance().sendEvent(SysEvent.EVENT_SYS_VORN_LEVEL_LOAD_ERROR, {
        levelType: this.getSubGameNameById(),
        levelId: String(level?.id ?? ''),
        levelName: level?.name ?? '',
        errorType,
      });
    }
    // What was fetched may be damaged.
    system.clearDownloads?.();
    shared.loadLevelError = true;
    const isAskedFor = !!this.guest && sceneName(this.guest) === GameData.sceneAskedFor;
    SceneManager.getInstance().loadScene(isAskedFor ? SceneConfig.LoadingScene : SceneConfig.ChapterScene, () => {
      // The cover stays until there is something to see behind it, or for the level that was chosen meanwhile.
      if (!this.awaited) this.uncover();
    });
  }

  /** Covers a scene that was kept unseen with a transition page of its own, and then lets it be seen. */
  _loadSceneTranslationShelter(scene: Node): void {
    const { bundleName, path } = PrefabConfig.TransitionPage;
    BundleManager.getInstance().loadBundleInnerResByBundleName(bundleName, path, 'prefab', (_error, prefab) => {
      if (!scene.isValid) return;
      if (prefab) scene.children[0]?.addChild(instantiate(prefab), UIzIndex.TransitionPage);
      scene.opacity = 255;
    });
  }

  preLoadSceneToLevel(id: number): void {
    const level = this.getLevelById(id);
    if (!level) return;
    const scene = sceneName(level);
    const done = (error: Error | null) => {
      if (error) log.error('LevelManager Failed to preload scenario: ', error);
      else log.log('LevelManager 预加载场景成功: ', scene);
    };
    assets.whenQuiet(() => BundleManager.getInstance().preloadBundleInnerSceneByName(level.bundle, scene, done));
  }
}
