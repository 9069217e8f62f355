/*
 * Draws one button from two facts, whether the app was launched from the sidebar card and whether
 * today's date is already stored on the user, and checks the same two facts again when it is
 * pressed. The game coming back to the foreground triggers a redraw, so a player who was led to
 * the sidebar and returns finds the label that now applies.
 */
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { grantOne } from 'Script/Game/Reward/hostGifts';
import { HostPopup } from 'Script/Game/UI/HostPopup';
import { ClipPlayer, component } from 'engine';

const btnOk = 'content/btnOk';
const report = (result: string) => PlatformManager.getInstance().sendEvent(GameEvent.EVENT_TT_SIDEBAR_GIFT, { result });

/** One tip a day for coming through Douyin's sidebar. Whoever came another way is sent there first. */
@component('TTSidebarRewardsPopup')
export class TTSidebarRewardsPopup extends HostPopup {
  private readonly user = GameUser.getInstance();
  /**
   * Fixed when the popup is created, so refresh and claim compare with and store the same date.
   */
  private readonly today = TimeUtils.formatDate(new Date(TimeUtils.getTime()), 'yyyyMMdd');

  override loadAfter() {
    this.regisEvent(SysEvent.EVENT_SYS_GAME_SHOW, this.refresh);
    this.closeBeside(() => {
      report('close');
      this.close();
    });
    this.press(btnOk, () => {
      this.claim();
      // Sent after a press whatever claim decided, also when it only showed a toast or led to the
      // sidebar.
      report('claim');
    });
    this.refresh();
  }

  private get isTaken() {
    return this.user.sidebarCardRewardDate === this.today;
  }

  private refresh() {
    const open = GameData.isLaunchFromTTSidebarCard ? 'hosts.wordLQ' : 'hosts.sidebar.wordTZ';
    this.showButton(btnOk, this.isTaken ? 'hosts.wordYLQ' : open, this.isTaken);
    const beckoning = this.at(btnOk).getComponent(ClipPlayer)!;
    if (!this.isTaken) return beckoning.play();
    beckoning.stop();
    // Stopping may leave the button in mid-swing; a taken one has to stand straight.
    beckoning.node.angle = 0;
  }

  private claim() {
    if (this.isTaken) return this.toast('hosts.sidebar.taken_today');
    if (!GameData.isLaunchFromTTSidebarCard) return this.leadThere();
    // Stored before refresh runs, because isTaken reads it to choose the label and stop the
    // beckoning.
    this.user.sidebarCardRewardDate = this.today;
    grantOne('prompt');
    this.toast('hosts.sidebar.got_tip');
    this.refresh();
  }

  private leadThere() {
    if (!PlatformManager.getInstance().navigateToSidebar()) this.toast('hosts.not_done');
  }
}
