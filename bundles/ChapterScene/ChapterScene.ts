import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { SysData } from 'Script/Core/Data/SysData';
import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { t } from 'Script/Core/I18n/translate';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { PreloadManager } from 'Script/Core/Manager/PreloadManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { ToolPageView } from 'Script/Core/Tool/ToolPageView';
import { BaseScene } from 'Script/Core/UI/Base/BaseScene';
import { ArrayUtils } from 'Script/Core/Utils/ArrayUtils';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { AudioName, GameConfig, GameType } from 'Script/Game/Config/GameConfig';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { GameData, GameStatus, LevelLoadErrorType } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import type { LevelRecord } from 'Script/Game/Data/LevelRecord';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { lapseWindows, secondsOpen } from 'Script/Game/Reward/unlockWindow';
import { appear } from 'Script/Game/UI/appear';
import { component, Edges, EditBox, Label, log, type Node, PageView, type Texture } from 'engine';
import { HostButtons } from './HostButtons';
import { fillCell, type LevelCell, nameOf, setOpen } from './LevelCell';

const perPage = 6;

const loadErrors: Partial<Record<LevelLoadErrorType, string>> = {
  [LevelLoadErrorType.LOAD_FAIL]: 'added.load_failed_tap_again',
  [LevelLoadErrorType.TIME_OUT]: 'added.load_timed_out',
};

/** The levels of one way to play, six on a page. */
@component('ChapterScene')
export class ChapterScene extends BaseScene {
  _levelConfigs: LevelRecord[] = [];
  _pageListConfigs: LevelRecord[][] = [];
  /** The level last tapped or unlocked. */
  _levelId = 0;
  pageTool!: ToolPageView<LevelRecord[]>;
  private pages!: PageView;
  private hostButtons!: HostButtons;
  private searched = '';
  private readonly type = GameUser.getInstance().curLevelTypeId;
  private readonly covers: Texture[] = [];

  // ---------------------------------------------------------------- life

  override loadAfter() {
    this.hostButtons = new HostButtons(this);
    AudioManager.getInstance().playBGM(AudioName.bgm);
    GameData.gameStatus = GameStatus.NONE;
    lapseWindows(this.type);
    this._levelConfigs = LevelManager.getInstance().getLevelsMapByType(this.type);
    this._pageListConfigs = ArrayUtils.splitArray(this._levelConfigs, perPage);
    this.layOut();
    this.hostButtons.openRewards();
    this.reportLoadError();
    this.initPageView(this.type !== GameType.NEW_LEVEL_RECOMMEND || !GameData.loadChapterSceneByHall);
    if (PlatformUtils.isWechat()) EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_WX_SHOW_GAME_CLUB);
    GameData.loadChapterSceneByHall = false;
  }

  override startAfter() {
    this.initButtons();
    this.initEvents();
    this.hostButtons.start();
    PreloadManager.getInstance().preloadScene(SceneConfig.HallScene);
    // Most players go on where they were.
    const expected = this._levelConfigs[this.placeOfCurLevel()];
    if (expected) LevelManager.getInstance().preLoadSceneToLevel(expected.id);
  }

  override onDestroy() {
    super.onDestroy();
    for (const cover of this.covers) cover.dropReference();
  }

  /** A hundred covers would fill a phone's memory, so they go with the list. */
  private keep(cover: Texture) {
    cover.addReference();
    if (this.isValid) this.covers.push(cover);
    else cover.dropReference();
  }

  override updateUI() {
    this.countUnlockLatestTime();
  }

  /** The node at a path below the canvas. */
  at(path: string): Node {
    const node = this.node.find(path);
    if (!node) throw new Error(`The chapter list has no "${path}"`);
    return node;
  }

  write(path: string, text: string | number) {
    this.at(path).getComponent(Label)!.text = String(text);
  }

  // ---------------------------------------------------------------- what surrounds the list

  private layOut() {
    const manager = LevelManager.getInstance();
    this.write('title/text', t(manager.getSubGameNameById(this.type) || 'ui.chapter_scene.btn_to_new_level'));
    this.at('searchBar').active = GameConfig.isShowSearchBar;
    this.at('jumpPageBar').active = GameConfig.isShowJumpPageBar;
    if (GameConfig.isShowJumpPageBar) for (const name of ['btnPre', 'pageIndex', 'btnNext']) this.at(name).x -= 136;
    this.at('searchBar/searchBox').getComponent(EditBox)!.hint = t('added.search_hint');
    this.at('jumpPageBar/jumpPageBox').getComponent(EditBox)!.hint = t('added.page_hint');
    const back = this.at('btnBack').getComponent(Edges)!;
    back.top = PlatformUtils.isKS() ? 160 : back.top! + manager.safeAreaY;
  }

  private reportLoadError() {
    const system = SysData.getInstance();
    const text = system.loadLevelError && loadErrors[GameData.levelLoadErrorType];
    system.loadLevelError = false;
    GameData.levelLoadErrorType = LevelLoadErrorType.NONE;
    if (text) ToastManager.getInstance().show(t(text));
  }

  private initButtons() {
    const press = (path: string, action: () => void) => this.onClick(this.at(path), action);
    const isWeb = PlatformUtils.isWebMobile();
    this.at('btnBack').active = !PlatformUtils.isWechat() || GameConfig.isShowHallByWx;
    this.at('btnToNewLevel').active = this.type === GameType.NEW_LEVEL && !isWeb;
    this.at('btnToMoreLevel').active = this.type === GameType.NEW_LEVEL_RECOMMEND && !isWeb;
    press('btnBack', () => SceneManager.getInstance().loadScene(SceneConfig.HallScene));
    press('btnPre', () => this.turn(-1));
    press('btnNext', () => this.turn(1));
    press('searchBar/btnSearch', () => this.search());
    press('jumpPageBar/btnJumpPage', () => this.jump());
    press('btnToNewLevel', () => this.switchTo(GameType.NEW_LEVEL_RECOMMEND));
    press('btnToMoreLevel', () => this.switchTo(GameType.NEW_LEVEL));
    press('btnUnlockAll', () => this.open(PopupConfig.PreUnlockPopup, { levelId: this._levelId }));
    this.at('searchBar/searchBox').on('return', () => this.search(), this);
    this.at('jumpPageBar/jumpPageBox').on('return', () => this.jump(), this);
  }

  private initEvents() {
    this.regisEvent(GameEvent.EVENT_GAME_LEVEL_UNLOCK, this.onLevelUnlock);
    this.regisEvent(GameEvent.EVENT_GAME_LEVEL_UNLOCK_ALL_BY_TYPE, this.onUnlockAll);
    this.regisEvent(GameEvent.EVENT_GAME_LEVEL_UNLOCK_UPDATE, this.onLevelUnlockUpdate);
    this.regisEvent(GameEvent.EVENT_GAME_LEVEL_ENTER_GAME, this.enterGame);
    this.regisEvent(GameEvent.EVENT_GAME_LEVEL_CLOSE_TRANSITION_PAGE, () => ToastManager.getInstance().show(t('added.load_failed')));
    this.at('pageView').on('page-turning', () => this.onPageTurning(), this);
  }

  open(info: (typeof PopupConfig)[keyof typeof PopupConfig], options?: unknown) {
    void PopupManager.getInstance().showAtOnce({ info }, options);
  }

  private switchTo(type: GameType) {
    GameUser.getInstance().curLevelTypeId = type;
    SceneManager.getInstance().loadScene(SceneConfig.ChapterScene);
  }

  /** Runs as long as a window is open that opens every level. */
  countUnlockLatestTime() {
    const seconds = secondsOpen();
    this.at('btnUnlockAll/btnUnlockTimeNode').active = seconds > 0;
    if (seconds > 0) this.write('btnUnlockAll/btnUnlockTimeNode/btnUnlockLabel', TimeUtils.GetTimeShowLab(seconds));
  }

  // ---------------------------------------------------------------- pages

  private initPageView(isScroll: boolean) {
    this.pages = this.at('pageView').getComponent(PageView)!;
    this.pageTool = new ToolPageView(this.at('pageView'), this._pageListConfigs, (page, levels, index) =>
      this.initPage(page, levels, index),
    );
    this.pageTool.finishLoadPageCallback = () => {
      if (isScroll) this.pages.scrollToPage(Math.floor(this.placeOfCurLevel() / perPage), 0);
      this.onPageTurning();
      appear(this.pages.pages[this.pages.pageIndex].children.filter(({ active }) => active));
    };
    this.pageTool.startLoadPage();
  }

  private initPage(page: Node, levels: LevelRecord[], index: number) {
    for (const [i, level] of levels.entries()) {
      const cell: LevelCell = page.children[i];
      // A card that still rises into sight goes on by itself.
      if (cell.levelId === undefined || page.opacity === 0) cell.opacity = 255;
      if (cell.levelId !== undefined) continue;
      cell.active = true;
      const isFirst = i === 0 && index === 0;
      fillCell(cell, level, isFirst || GameUser.getInstance().checkLevelUnlockStatus(level.id), (cover) => this.keep(cover));
      this.onClick(cell, () => this.onClickLevel(cell));
    }
  }

  /** The first one for a new player. */
  private placeOfCurLevel() {
    const current = GameUser.getInstance().getCurTypeLevelId(this.type);
    return Math.max(
      0,
      this._levelConfigs.findIndex(({ id }) => id === current),
    );
  }

  private onPageTurning() {
    const current = this.pages.pageIndex;
    this.write('pageIndex/curPage', current + 1);
    const count = this.at('pageIndex/pageNum').getComponent(Label)!;
    if (!count.text) count.text = `/${this._pageListConfigs.length}`;
    this.pageTool.triggerTurning();
    for (const [i, page] of this.pages.pages.entries()) page.opacity = Math.abs(i - current) < 2 ? 255 : 0;
  }

  private turn(step: number) {
    const count = this.pages.pages.length;
    this.pages.scrollToPage((this.pages.pageIndex + step + count) % count);
    this.onPageTurning();
  }

  private jump() {
    const page = Number(this.at('jumpPageBar/jumpPageBox').getComponent(EditBox)!.text.trim());
    if (Number.isInteger(page) && page >= 1 && page <= this._pageListConfigs.length) this.pages.scrollToPage(page - 1, 0.1);
  }

  /** Among the names that the player sees. */
  private search() {
    const wanted = this.at('searchBar/searchBox').getComponent(EditBox)!.text.toLowerCase();
    // Closing the keyboard with the button asks twice.
    if (wanted === this.searched) return;
    this.searched = wanted;
    for (const page of [...this.pages.pages]) page.destroy();
    this.pages.removeAllPages();
    const page = this.at('page').clone();
    page.active = true;
    this.pages.addPage(page);
    this._levelConfigs = LevelManager.getInstance()
      .getLevelsMapByType(this.type)
      .filter((level) => nameOf(level).toLowerCase().includes(wanted));
    this._pageListConfigs = ArrayUtils.splitArray(this._levelConfigs, perPage);
    this.at('nothingFound').active = this._levelConfigs.length === 0;
    this.initPageView(false);
    this.write('pageIndex/pageNum', `/${this.pages.pages.length}`);
  }

  // ---------------------------------------------------------------- levels

  private onClickLevel(cell: LevelCell) {
    this._levelId = cell.levelId!;
    if (!cell.isUnlock) return this.open(PopupConfig.PreUnlockOnePopup, { levelId: this._levelId });
    if (LevelManager.getInstance().getLevelById(this._levelId)?.isTerror) return this.open(PopupConfig.TerrorPopup);
    this.enterGame();
  }

  enterGame() {
    const user = GameUser.getInstance();
    user.curLevelId = this._levelId;
    user.setCurTypeLevelId(this.type, this._levelId);
    LevelManager.getInstance().loadSceneToLevel();
  }

  private get cells(): LevelCell[] {
    return this.pages.pages.flatMap((page) => page.children);
  }

  onLevelUnlock(id: number) {
    this._levelId = id;
    const cell = this.cells.find(({ levelId }) => levelId === id);
    if (!cell) return log.log('ChapterScene: no cell shows the unlocked level', id);
    setOpen(cell, true);
    this.enterGame();
  }

  /** The host's cloud may answer when the list already stands. */
  onLevelUnlockUpdate() {
    const user = GameUser.getInstance();
    for (const cell of this.cells) if (cell.levelId !== undefined && user.checkLevelUnlockStatus(cell.levelId)) setOpen(cell, true);
  }

  /** Also those that are filled later: by then the player's record says the same. */
  onUnlockAll() {
    for (const cell of this.cells) setOpen(cell, true);
  }
}
