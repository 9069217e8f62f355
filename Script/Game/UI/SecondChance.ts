import { EventManager } from 'Script/Core/Event/EventManager';
import { t } from 'Script/Core/I18n/translate';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { DeafAtFirst } from 'Script/Core/UI/Base/DeafAtFirst';
import { Sprite } from 'engine';
import { PopupConfig } from '../Config/PopupConfig';
import { GameData, GameStatus } from '../Data/GameData';
import { GameEvent } from '../Event/GameEvent';
import { LevelManager } from '../Level/LevelManager';
import { Rewards } from '../Reward/Rewards';
import { GamePopup } from './GamePopup';
import { RunningNumber } from './RunningNumber';

/** Time or steps have run out: a video brings more, a refusal ends the level. */
export abstract class SecondChance extends GamePopup {
  protected abstract readonly offer: {
    amount: number;
    /** Phrase key of the text that names the amount. */
    text: string;
    /** Path of the button that takes it. */
    button: string;
    /** Tells the level. */
    event: string;
    scene: string;
  };
  /** More has come, or the player has refused it: what another finger still presses counts no more. */
  private isOver = false;

  override startAfter() {
    const { amount, text, button, scene } = this.offer;
    RunningNumber.run(this.at('content/panel/body/tips2'), amount, (now) => t(text).replace('{0}', String(now)));
    const rewards = new Rewards(this);
    const byShare = Rewards.isByShare;
    if (byShare) Rewards.showCost(this.at(button).children[0]?.getComponent(Sprite));
    const level = () => LevelManager.getInstance().getCurLevel();
    const isWanted = () => !GameData.isLevelDecided && EventManager.getInstance().hasEvent(this.offer.event);
    this.press(button, () => this.isOver || rewards.take({ scene, grant: () => this.getRewards(), isWanted, level }, byShare));
    this.press('content/panel', () => {});
    this.press('content/btnCancel', () => {
      if (this.isOver || Rewards.isAwaited) return;
      this.isOver = true;
      EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_LOSE);
      this.close();
      void PopupManager.getInstance().insist({ info: PopupConfig.GameOverPopup });
    });
    GameData.gameStatus = GameStatus.PAUSE;
    this.regisEvent(this.offer.event, this.withdraw);
    this.regisEvent(GameEvent.EVENT_GAME_LEVEL_DECIDED, this.withdraw);
    if (GameData.isLevelDecided) this.withdraw();
  }

  /** Thumbs that are still at work would lose the level. What saves it hears them at once. */
  override onShow() {
    this.at('content/btnCancel').addComponent(DeafAtFirst, { isToBeRead: true });
  }

  /** More was bought in the level itself, or the winning thing was in the hand already as the time ran out. */
  private withdraw() {
    if (this.isOver) return;
    this.isOver = true;
    GamePopup.resume();
    this.close();
  }

  private getRewards() {
    const { isOver } = this;
    this.isOver = true;
    EventManager.getInstance().postEvent(this.offer.event, this.offer.amount);
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_UPDATE_STEP_BUTTON);
    if (!isOver) this.close();
  }
}
