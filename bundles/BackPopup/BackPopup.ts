import { EventManager } from 'Script/Core/Event/EventManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { AdapterUtils } from 'Script/Core/Utils/AdapterUtils';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { Rewards } from 'Script/Game/Reward/Rewards';
import { GamePopup } from 'Script/Game/UI/GamePopup';
import { canAskFriends, reportLevel, shareLevel } from 'Script/Game/UI/levelNews';
import { skipLevel } from 'Script/Game/UI/levelRoad';
import { component, Sprite } from 'engine';

/** The level waits: go on, begin again, ask a friend, or leave. */
@component('BackPopup')
export class BackPopup extends GamePopup {
  override startAfter() {
    AdapterUtils.keepClear(this.node);
    new Rewards(this, (ok) => ok && skipLevel());
    if (Rewards.isByShare) Rewards.showCost(this.at('content/btns/btnRefresh').children[0]?.getComponent(Sprite));
    this.press('content/btns/btnRefresh', () => LevelManager.getInstance().loadSceneToLevel());
    this.press('content/btnContinueGame', () => {
      GameData.gameStatus = GameStatus.GAMING;
      this.close();
    });
    this.at('content/btns/btnShare').active = canAskFriends();
    this.press('content/btns/btnShare', () => shareLevel('back_share'));
    this.press('btnBack', () => this.leave());
  }

  private leave() {
    this.close();
    GameData.gameStatus = GameStatus.NONE;
    SceneManager.getInstance().loadScene(SceneConfig.ChapterScene, () =>
      EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_MIDWAY_BACK),
    );
    reportLevel('exit');
  }
}
