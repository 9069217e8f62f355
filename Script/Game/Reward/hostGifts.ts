/** What hosts give for a way back into the game, and how gifts are told. */

import { EventManager } from 'Script/Core/Event/EventManager';
import { t } from 'Script/Core/I18n/translate';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { Constant } from '../Data/Constant';
import { GameUser } from '../Data/GameUser';
import { GameEvent } from '../Event/GameEvent';
import { secondsOpen } from './unlockWindow';

const day = Constant.UNLOCK_ALL_FREE_TIME * 3_600_000;

/** `item` is a phrase that names an amount; this one takes its place. */
export const tellGift = (item: string, amount: number) =>
  ToastManager.getInstance().show(t('Toast.text3') + t(item).replace(/\d+/g, String(amount)));

export function grantOne(item: 'prompt' | 'unlockKey') {
  GameUser.getInstance()[item]++;
  PlatformManager.getInstance().setCloudStorageSync([item]);
  if (item === 'unlockKey') EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_UPDATE_UNLOCK_KEY);
}

/** For a reward that comes too late to be of use. */
export function grantHintInstead() {
  grantOne('prompt');
  tellGift('ui.signin_popup.itemName4', 1);
}

/** Opens every level until then. A gift never shortens a window that is open for longer. */
export function openUntil(end: number) {
  const left = secondsOpen();
  if (left === 0 || TimeUtils.getTime() + left * 1000 < end)
    GameUser.getInstance().setUnlockLevelAll(Constant.UNLOCK_ALL_ID, { time: end - day, count: Constant.UNLOCK_ALL_TIMES });
  EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_UNLOCK_ALL_BY_TYPE);
}

/** A shortcut on the desktop opens every level for a day. */
export function grantDesktopReward() {
  const now = TimeUtils.getTime();
  GameUser.getInstance().receiveDesktopEntryRewardTime = now;
  openUntil(now + day);
  EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_UPDATE_BTN_DAILY_TASKS);
}

/** Local time. Written with slashes, since iPhones refuse a date with dashes and a blank. */
export const timeOf = (date: string) => new Date(date.replace(/-/g, '/')).getTime();
