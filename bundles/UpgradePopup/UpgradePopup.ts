import { PreloadManager } from 'Script/Core/Manager/PreloadManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GamePopup } from 'Script/Game/UI/GamePopup';
import { component, tween } from 'engine';

/** Invites the player to go home and build. Nothing opens it at present. */
@component('UpgradePopup')
export class UpgradePopup extends GamePopup {
  override startAfter() {
    if (GameUser.getInstance().upgradeBefore[0] === 0) this.showGuide();
    else this.initButton();
  }

  /** Who has never built anything is shown where to tap. */
  private showGuide() {
    const [content, button] = [this.at('content'), this.at('content/btnGoNow')];
    this.at('dailyTasksGuide').active = true;
    this.at('dailyTasksGuide/step').setPosition(content.x + button.x, content.y + button.y);
    tween(this.at('dailyTasksGuide/step/mask')).to(0.5, { width: 240, height: 100 }).start();
    this.scheduleOnce(() => {
      this.at('dailyTasksGuide/step/guide').active = true;
      this.initButton();
    }, 0.5);
  }

  private initButton() {
    this.press('content/btnGoNow', () => {
      for (const path of ['dailyTasksGuide/step', 'dailyTasksGuide']) this.at(path).active = false;
      SceneManager.getInstance().loadScene(SceneConfig.StartScene);
    });
    this.press('content/btnCancel', () => this.close());
    GameData.gameStatus = GameStatus.PAUSE;
    PreloadManager.getInstance().preloadScene(SceneConfig.StartScene);
  }
}
