/*
 * Shows three tasks whose buttons go from open to done to taken. The state of the levels is worked
 * out from the user's data at each reading, while the other two are held in fields that start from
 * that data and move on when a game event arrives. A tap runs the task's own handler and then
 * redraws all three rows, so a handler only has to change state. What a tap does depends on the
 * state: it starts the task, collects the reward or says that it is gone.
 */
import { EventManager } from 'Script/Core/Event/EventManager';
import { t } from 'Script/Core/I18n/translate';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { Constant } from 'Script/Game/Data/Constant';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { grantDesktopReward, grantOne } from 'Script/Game/Reward/hostGifts';
import { HostPopup } from 'Script/Game/UI/HostPopup';
import { component, ProgressBar } from 'engine';

const levelsWanted = Constant.TT_DAILY_TASKS_PASS_GAME_COUNT;
/**
 * Keys of the button's text; the names of the states come from here too.
 */
const words = { open: 'added.go', done: 'hosts.wordLQ', taken: 'hosts.wordYLQ' };
type State = keyof typeof words;

/** Five levels a day bring a key; a shortcut opens every level for a day, and "common use" brings a tip, once each. */
@component('TTDailyTasksPopup')
export class TTDailyTasksPopup extends HostPopup {
  private readonly user = GameUser.getInstance();
  /**
   * Reads "user", so it has to be declared after it.
   */
  private desktop: State = this.user.receiveDesktopEntryRewardTime ? 'taken' : 'open';
  private commonUse: State = this.user.wxCollectionRewardStatus ? 'taken' : 'open';

  override loadAfter() {
    this.closeBeside();
    // The order is that of the nodes task1 to task3, and refresh has to number them alike.
    [this.onLevels, this.onDesktop, this.onCommonUse].forEach((tapped, i) => {
      this.press(`content/panel/task${i + 1}/btnReceive${i + 1}`, () => {
        // The methods were taken off the instance, so "this" must be given back to them.
        tapped.call(this);
        this.refresh();
      });
    });
    // Whatever it passes: on iOS nobody knows for sure.
    this.regisEvent(GameEvent.EVENT_GAME_ADD_DESK_TOP, () => {
      // A reward already taken must not be offered again when the event comes once more.
      if (this.desktop === 'open') this.desktop = 'done';
      this.refresh();
    });
    this.regisEvent(GameEvent.EVENT_GAME_REFRESH_TASK_COMMET, () => {
      // Without this a second event would add a second tip.
      if (this.commonUse !== 'open') return;
      // At once, since the task counts as taken from now on.
      this.user.prompt++;
      this.commonUse = 'done';
      this.refresh();
    });
    this.refresh();
  }

  private get levels(): State {
    if (this.user.passLevelByDailyTasksRewardStatus) return 'taken';
    return this.user.passLevelByDailyTasks.length >= levelsWanted ? 'done' : 'open';
  }

  private refresh() {
    // Capped, so that with five wanted, seven levels passed read 5/5 and the bar stays within its
    // track.
    this.showTask(1, this.levels, Math.min(this.user.passLevelByDailyTasks.length, levelsWanted), levelsWanted);
    this.showTask(2, this.desktop);
    this.showTask(3, this.commonUse);
  }

  /**
   * Tasks without a count fall back on the state: 0/1 while open, 1/1 when done or taken.
   */
  private showTask(number: number, state: State, reached = state === 'open' ? 0 : 1, wanted = 1) {
    const task = `content/panel/task${number}`;
    const button = `${task}/btnReceive${number}`;
    this.at(`${task}/progressBar${number}`).getComponent(ProgressBar)!.progress = reached / wanted;
    // Hidden at nothing, when there is no length to draw.
    this.at(`${task}/progressBar${number}/bar`).active = reached > 0;
    this.write(`${task}/progressBarText${number}`, `${reached}/${wanted}`);
    this.write(`${button}/text`, t(words[state]));
    this.at(`${button}/btn_lq`).active = state === 'done';
    this.at(`${button}/redPoint`).active = state === 'done';
    this.at(`${button}/btn_not`).active = state === 'taken';
  }

  private onLevels() {
    if (this.levels === 'taken') return this.toast('hosts.tasks.taken_today');
    if (this.levels === 'open') return this.close();
    // Set before the event is posted below, so that whoever handles it finds the reward taken.
    this.user.passLevelByDailyTasksRewardStatus = true;
    this.user.receiveDailyTasksLevelRewardTime = TimeUtils.getTime();
    this.toast('hosts.got_key');
    grantOne('unlockKey');
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_UPDATE_BTN_DAILY_TASKS);
  }

  private onDesktop() {
    if (this.desktop === 'taken') return this.toast('hosts.already_taken');
    // The state stays open here; it becomes done when the desktop event arrives.
    if (this.desktop === 'open') return this.askForShortcut();
    this.desktop = 'taken';
    grantDesktopReward();
    this.toast('added.all_new_levels_unlocked');
  }

  private onCommonUse() {
    if (this.commonUse === 'taken') return this.toast('hosts.already_taken');
    if (this.commonUse === 'open') return PlatformManager.getInstance().addComment();
    // Only the state changes, as the tip was added when the event came.
    this.commonUse = 'taken';
  }
}
