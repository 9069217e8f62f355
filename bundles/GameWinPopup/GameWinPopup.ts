import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { t } from 'Script/Core/I18n/translate';
import { ImageManager } from 'Script/Core/Manager/ImageManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { DeafAtFirst } from 'Script/Core/UI/Base/DeafAtFirst';
import { AudioName, GameConfig, SubscribeType } from 'Script/Game/Config/GameConfig';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { Constant } from 'Script/Game/Data/Constant';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { keepWin } from 'Script/Game/Level/keepWin';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { GameManager } from 'Script/Game/Manager/GameManager';
import { GamePopup } from 'Script/Game/UI/GamePopup';
import { canShare, invitation, levelPicture, reportLevel, shareLevel } from 'Script/Game/UI/levelNews';
import { enterLevel } from 'Script/Game/UI/levelRoad';
import { component } from 'engine';
import { PlotProgress } from './PlotProgress';

/** The level is won: what the player did, how near the next part of the home is, and the way on. */
@component('GameWinPopup')
export class GameWinPopup extends GamePopup {
  levelId = 0;
  nextLevelId = -1;
  private progress: PlotProgress | undefined;

  override startAfter() {
    const levels = LevelManager.getInstance();
    this.levelId = levels.getCurLevelId();
    this.nextLevelId = levels.getNextLevelId();
    GameData.gameStatus = GameStatus.WIN;
    const counts = !levels.isUnlisted(this.levelId);
    if (counts) this.recordWin();
    const { plotConfig } = GameManager.getInstance();
    const { completeLevel } = GameUser.getInstance();
    const isHomeDone = completeLevel.length > plotConfig[plotConfig.length - 1].upgradeConditions;
    const bringsHomeNearer = counts && !isHomeDone;
    this.at('content/panel').active = !bringsHomeNearer;
    this.at('content/plotWinPanel').active = bringsHomeNearer;
    this.bindButtons();
    PlatformManager.getInstance().recorderStop();
    AudioManager.getInstance().playSound(AudioName.gameSuccess);
    reportLevel('success');
    this.showLevel(bringsHomeNearer ? 'content/plotWinPanel' : 'content/panel');
    if (!bringsHomeNearer) return;
    this.progress = new PlotProgress(this.at('content/plotWinPanel/plotProgress'), completeLevel.length);
  }

  /** Thumbs that are still at work would press on before the last joke can be seen. */
  override onShow() {
    this.at('content').addComponent(DeafAtFirst, { isToBeRead: true });
  }

  override updateUI() {
    this.progress?.ride();
  }

  /** Before the player presses anything, so that whoever leaves now keeps it. */
  private recordWin() {
    keepWin();
    LevelManager.getInstance().preLoadSceneToLevel(this.nextLevelId);
    PlatformManager.getInstance().setCloudStorageSync(['completeLevel', 'unlockLevel']);
  }

  private showLevel(panel: string) {
    this.write(`${panel}/winText`, t(`level${this.levelId}.winText`));
    ImageManager.getInstance().setNetWorkTexture2D(levelPicture(this.levelId, Constant.LEVEL_END_SUFFIX), this.at(`${panel}/cover`));
  }

  private bindButtons() {
    this.press('content/panel/btnNext', () => this.next());
    this.press('content/plotWinPanel/buttons/btnPlotNext', () => this.next());
    for (const panel of ['content/panel', 'content/plotWinPanel']) {
      this.press(`${panel}/btnBack`, () => this.back());
      const isShareable = canShare() && !GameConfig.defaultB.includes(String(this.levelId));
      this.at(`${panel}/btnShare`).active = isShareable;
      if (!isShareable) this.at(`${panel}/btnBack`).x = 0;
    }
    this.press('content/panel/btnShare', () => PlatformManager.getInstance().shareAppMessage({ channel: 'invite', ...invitation() }));
    this.press('content/plotWinPanel/btnShare', () => {
      const levelName = LevelManager.getInstance().getCurLevel()?.name ?? '';
      shareLevel('success_window', { channel: 'invite', query: `shareLevelId=${this.levelId}` }, { levelName });
    });
    this.at('content/plotWinPanel/plotProgress/home').on('click', () => SceneManager.getInstance().loadScene(SceneConfig.StartScene));
  }

  private next() {
    if (this.nextLevelId === -1) ToastManager.getInstance().show(t('Toast.text2'));
    else enterLevel(this.nextLevelId);
    askToSubscribe();
  }

  private back() {
    this.close();
    GameData.gameStatus = GameStatus.NONE;
    SceneManager.getInstance().loadScene(SceneConfig.ChapterScene);
    askToSubscribe();
  }
}

/** With the third level of the day a player has come to like the game. */
function askToSubscribe() {
  const user = GameUser.getInstance();
  if (user.passLevelByDailyTasks.length !== 3) return;
  if (!user.wxGameUpdateSubscribeStatus) PlatformManager.getInstance().subscribeToNews();
  PlatformManager.getInstance().requestSubscribeMessages([SubscribeType.GAME_UPDATE]);
}
