import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { Constant } from '../Data/Constant';
import { GameUser, type UnlockAllEntry } from '../Data/GameUser';

const hour = 3_600_000;

const endOf = ({ time, duration = Constant.UNLOCK_ALL_FREE_TIME }: UnlockAllEntry) => time + duration * hour;

/** Seconds for which every level is still open; 0 when no such window is. */
export function secondsOpen(): number {
  const entry = GameUser.getInstance().unlockLevelAll[Constant.UNLOCK_ALL_ID];
  if (!entry || entry.time <= 0 || entry.count < Constant.UNLOCK_ALL_TIMES) return 0;
  return Math.max(0, Math.ceil((endOf(entry) - TimeUtils.getTime()) / 1000));
}

/** Opens every level for some hours. A window that still runs gets longer, so that nothing won is lost. */
export function openForHours(hours: number) {
  const user = GameUser.getInstance();
  const entry = user.unlockLevelAll[Constant.UNLOCK_ALL_ID];
  const running = secondsOpen() > 0 ? entry : undefined;
  user.setUnlockLevelAll(Constant.UNLOCK_ALL_ID, {
    time: running?.time ?? TimeUtils.getTime(),
    count: Constant.UNLOCK_ALL_TIMES,
    duration: running ? (running.duration ?? Constant.UNLOCK_ALL_FREE_TIME) + hours : hours,
  });
}

/** Videos watched for the next window. */
export function videosWatched(): number {
  const count = GameUser.getInstance().unlockLevelAll[Constant.UNLOCK_ALL_ID]?.count ?? 0;
  return count < Constant.UNLOCK_ALL_TIMES ? count : 0;
}

/** Counts videos; true when they have opened the window. */
export function countVideos(count: number): boolean {
  const watched = videosWatched() + count;
  const opens = watched >= Constant.UNLOCK_ALL_TIMES;
  GameUser.getInstance().setUnlockLevelAll(Constant.UNLOCK_ALL_ID, { time: opens ? TimeUtils.getTime() : -1, count: watched });
  return opens;
}

/** Windows of a play type and of all that have run out are closed, and those never opened get their empty entry. */
export function lapseWindows(type: number) {
  const user = GameUser.getInstance();
  const lapsed = [type, Constant.UNLOCK_ALL_ID].filter((key) => {
    const entry = user.unlockLevelAll[key];
    return !entry || (entry.time > 0 && TimeUtils.getTime() >= endOf(entry));
  });
  // The next window has its own length.
  for (const key of lapsed) user.setUnlockLevelAll(key, { time: -1, count: 0 });
  if (lapsed.length) PlatformManager.getInstance().setCloudStorageSync(['unlockLevelAll']);
}
