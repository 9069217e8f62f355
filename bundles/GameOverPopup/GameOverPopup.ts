import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { AudioName } from 'Script/Game/Config/GameConfig';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { GamePopup } from 'Script/Game/UI/GamePopup';
import { canAskFriends, reportLevel, shareLevel } from 'Script/Game/UI/levelNews';
import { component } from 'engine';

/** The show has flopped: the audience laughs, and the player tries again. */
@component('GameOverPopup')
export class GameOverPopup extends GamePopup {
  override startAfter() {
    this.bindButtons();
    GameData.gameStatus = GameStatus.LOSE;
    AudioManager.getInstance().playSound(AudioName.gameOver);
    reportLevel('fail');
  }

  private bindButtons() {
    this.press('content/btnTryAgain', () => {
      LevelManager.getInstance().loadSceneToLevel();
      this.close();
    });
    // Whoever is helped step by step has nothing to look at here.
    const hasTips = !LevelManager.getInstance().getCurLevel()?.tipsTextList;
    this.at('content/btnViewTips').active = hasTips;
    if (!hasTips) this.at('content/btnTryAgain').setPosition(0, -300);
    this.press('content/btnViewTips', () => void PopupManager.getInstance().showAtOnce({ info: PopupConfig.TipsPopup }));
    this.at('content/btnShare').active = canAskFriends();
    if (!canAskFriends()) this.at('btnBack').x = 0;
    this.press('content/btnShare', () => shareLevel('fail_share'));
    this.press('btnBack', () => {
      this.close();
      GameData.gameStatus = GameStatus.NONE;
      SceneManager.getInstance().loadScene(SceneConfig.ChapterScene);
    });
  }
}
