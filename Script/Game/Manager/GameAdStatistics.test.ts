/*
 * Checks which events and marks GameAdStatistics leaves for passed levels and advertisement
 * revenue. The clock is set by hand, so each test chooses how many hours lie between the first
 * start and the milestone.
 */
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { engine, log, MemoryStorage, system } from 'engine';
import { beforeEach, expect, it, vi } from 'vitest';
import { GameUser } from '../Data/GameUser';
import GameAdStatistics from './GameAdStatistics';

log.print = undefined;

const installed = new Date(2026, 2, 7, 9, 5, 2).getTime();
const sent: string[] = [];
vi.spyOn(PlatformManager.getInstance(), 'sendEvent').mockImplementation((id) => void sent.push(id));
let user: GameUser;

beforeEach(() => {
  sent.length = 0;
  system.storage = new MemoryStorage();
  // Set before the player is created, so that the hours count from `installed`.
  engine.now = () => installed;
  GameUser._instance = undefined;
  user = GameUser.getInstance();
});

const afterHours = (hours: number) => (engine.now = () => installed + hours * 3_600_000);
const pass = (levels: number) => {
  user.completeLevel = Array.from({ length: levels }, (_, index) => index);
  GameAdStatistics.calulateCompleteLevel();
};

// The second 5 finds its mark already stored, and 7 is no milestone.
it('tells once of the levels passed on the first day', () => {
  afterHours(23);
  for (const levels of [5, 5, 7]) pass(levels);
  expect([sent, user.alreadySentEvent]).toEqual([['level_pass_24h_5'], ['level_pass5']]);
});

// The mark is stored even when it is too late for the event, so the milestone is used up.
it('says nothing later, and nothing when the first start is unknown', () => {
  afterHours(24);
  pass(6);
  user.installTime = 'long ago';
  pass(8);
  expect([sent, user.alreadySentEvent]).toEqual([[], ['level_pass6', 'level_pass8']]);
});

it.each([
  [0.0523, 30, ['ad_rev_72h_0d05 ', 'ad_rev_168h_0d05 '], ['ad_rev0.05']],
  [1.0004, 0, ['ad_rev_168h_1d0 '], ['ad_rev1.0']],
  [0.29, 0, ['ad_rev_24h_0d2 ', 'ad_rev_72h_0d2 ', 'ad_rev_168h_0d2 '], ['ad_rev0.2']],
  [0.0001, 0, [], []],
])('%d dollars after %d hours are worth %j', (revenue, hours, events, marks) => {
  afterHours(hours);
  GameAdStatistics.calulateAdRevenue(revenue);
  expect([sent, user.alreadySentEvent]).toEqual([['Total_Ads_Revenue', ...events], marks]);
});

it('an amount that is no number leaves the total alone', () => {
  for (const amount of [0.5, Number.NaN]) GameAdStatistics.calulateAdRevenue(amount);
  expect(user.revenue).toBe(0.5);
});
