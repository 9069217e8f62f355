import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { log } from 'engine';
import { GameUser } from '../Data/GameUser';

/** Levels passed, and videos watched, that are worth telling on the first day. */
const level_pass_config = [2, 3, 4, 5, 6, 8, 10, 12, 15, 20, 25, 30, 35, 40, 50];
const ad_video_24h = [1, 3, 4, 5, 6, 7, 8, 10, 12, 14, 16, 20, 25];

/** US dollars earned, and within how many hours of the first start each sum is worth telling. */
const ad_value: Record<string, number[] | undefined> = {
  '0.8': [24, 72, 168],
  '0.7': [24, 72, 168],
  '0.6': [24, 72, 168],
  '0.5': [24, 72],
  '0.4': [24, 72],
  '0.3': [24, 72, 168],
  '0.23': [24],
  '0.2': [24, 72, 168],
  '0.17': [24],
  '0.15': [24, 72, 168],
  '0.14': [24],
  '0.12': [24, 72, 168],
  '0.1': [24, 168],
  '0.08': [24, 72],
  '0.07': [24, 72, 168],
  '0.06': [24, 72],
  '0.05': [24, 72, 168],
  '0.04': [24, 72, 168],
  '0.03': [24, 72, 168],
  '0.02': [24, 72, 168],
  '0.018': [24],
  '0.014': [24],
  '0.01': [24],
  '0.008': [24],
  '0.35': [72, 168],
  '0.25': [72, 168],
  '1.5': [168],
  '1.2': [168],
  '1.0': [168],
  '0.9': [168],
  '0.55': [168],
  '0.45': [168],
};

/** Not a number when the first start can't be read: then no milestone is in time. */
function hoursSinceInstall(): number {
  const installed = Date.parse(GameUser.getInstance().installTime.replace(' ', 'T'));
  return Math.floor((TimeUtils.getTime() - installed) / 1000) / 3600;
}

/** Drops the decimals beyond `places`, without rounding. */
const cut = (value: number, places: number) => Math.trunc(value * 10 ** places) / 10 ** places;

/** Tells advertisers how a new player's first days went: each milestone once. */
export default class GameAdStatistics {
  /** Logs what revenue adds up to. */
  static conoleSwitch = true;

  static calulateCompleteLevel(): void {
    GameAdStatistics.reach('level_pass', level_pass_config, GameUser.getInstance().completeLevel.length);
  }

  static calulateCompleteAd(): void {
    GameAdStatistics.reach('ad_video', ad_video_24h, GameUser.getInstance().rewardedVideoAdResidentCount);
  }

  private static reach(kind: string, milestones: number[], count: number) {
    const user = GameUser.getInstance();
    const mark = `${kind}${count}`;
    if (!milestones.includes(count) || user.alreadySentEvent.includes(mark)) return;
    if (hoursSinceInstall() < 24) PlatformManager.getInstance().sendEvent(`${kind}_24h_${count}`);
    user.setAlreadySentEvent(mark);
  }

  /** An advertisement has earned so many US dollars. */
  static calulateAdRevenue(amount: number): void {
    if (!Number.isFinite(amount)) return;
    const user = GameUser.getInstance();
    user.revenue += amount;
    const earned = { value: user.revenue, currency: 'USD' };
    PlatformManager.getInstance().sendEvent('Total_Ads_Revenue', earned);
    GameAdStatistics.say('AdRevenuePaid revenue 相加后结果：', user.revenue);
    for (const places of [3, 2, 1]) {
      const sum = cut(user.revenue, places);
      GameAdStatistics.say('AdRevenuePaid revenue 缩进后结果：', sum, ',位：', places);
      const key = Number.isInteger(sum) ? `${sum}.0` : String(sum);
      const mark = `ad_rev${key}`;
      const hours = ad_value[key];
      if (!hours || user.alreadySentEvent.includes(mark)) continue;
      user.setAlreadySentEvent(mark);
      for (const limit of hours.filter((limit) => hoursSinceInstall() < limit)) {
        // The name ends in a blank; the reports know it so.
        PlatformManager.getInstance().sendEvent(`ad_rev_${limit}h_${key.replace('.', 'd')} `, earned);
      }
      return;
    }
  }

  private static say(...words: unknown[]) {
    if (GameAdStatistics.conoleSwitch) log.log(...words);
  }
}
