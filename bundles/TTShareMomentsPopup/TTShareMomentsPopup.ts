/*
 * Starts on a panel that offers to share the level's recording, and turns to an award panel once a
 * share has succeeded. The platform answers through a callback: success grants the first tip,
 * records the level and shows how much of the card is earned, while failure leaves the first panel
 * as it was. Either result is reported as an event.
 */
import { ImageManager } from 'Script/Core/Manager/ImageManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { Constant } from 'Script/Game/Data/Constant';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { grantOne } from 'Script/Game/Reward/hostGifts';
import { HostPopup } from 'Script/Game/UI/HostPopup';
import { levelPicture } from 'Script/Game/UI/levelNews';
import { component } from 'engine';

const sharePanel = 'content/sharePanel';
const awardPanel = 'content/awardPanel';
const sharesWanted = Constant.TT_DAILY_TASKS_SHARE_COUNT;

/** Shares the recording of the level. The day's first share brings a tip, and three levels make a card. */
@component('TTShareMomentsPopup')
export class TTShareMomentsPopup extends HostPopup {
  /**
   * True from the tap until the platform answers; meanwhile a tap on the panel does not close the
   * popup.
   */
  private isSharing = false;
  private readonly user = GameUser.getInstance();
  private readonly levelId = LevelManager.getInstance().getCurLevelId();

  override loadAfter() {
    // Decided once, before any sharing, so the award panel still names the first share's tip after
    // that share has been counted.
    for (const hint of [`${sharePanel}/awardTips1`, `${awardPanel}/awardTips2`]) this.at(hint).active = this.sharedToday === 0;
    const end = levelPicture(this.levelId, Constant.LEVEL_END_SUFFIX);
    ImageManager.getInstance().setNetWorkTexture2D(end, this.at(`${sharePanel}/coverMask/cover`));
    for (const button of ['coverMask', 'btnShare']) this.press(`${sharePanel}/${button}`, () => this.share());
    this.press(sharePanel, () => this.isSharing || this.close());
    this.press(awardPanel, () => this.close());
  }

  private get sharedToday() {
    return this.user.shareScreenRecordingLevel.length;
  }

  private share() {
    const platform = PlatformManager.getInstance();
    this.isSharing = true;
    platform.shareAppMessageByVideo((ok) => {
      // Reset on failure too, or the panel could no longer be closed by a tap.
      this.isSharing = false;
      if (ok) this.count();
      platform.sendEvent(GameEvent.EVENT_GAME_SHARE, { scene: 'daily_tasks_share', result: ok ? 'success' : 'fail' });
    });
  }

  private count() {
    // Asked before the level is recorded, since the recorded levels are what is counted.
    if (this.sharedToday === 0) grantOne('prompt');
    this.user.setShareScreenRecordingLevel(this.levelId);
    const shares = Math.min(this.sharedToday, sharesWanted);
    if (shares === sharesWanted) this.toast('hosts.moments.card_done');
    // The popup may be gone when the platform answers. The tip and the count are kept even so;
    // only the drawing needs its nodes.
    if (this.isValid) this.showAward(shares);
  }

  private showAward(shares: number) {
    this.at(sharePanel).active = false;
    this.at(awardPanel).active = true;
    this.write(`${awardPanel}/progressText`, `${shares}/${sharesWanted}`);
    this.at(`${awardPanel}/progressText`).active = shares < sharesWanted;
    const mask = this.at(`${awardPanel}/experienceCardMask`);
    // The card lies in the middle of the full width.
    mask.width = (2 * mask.children[0].x * shares) / sharesWanted;
  }
}
