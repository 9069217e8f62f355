/*
 * Checks when GameAdManager lets an interstitial through, by opening pages on a new manager and
 * counting the calls of a mocked interstitialShow. The random draw is mocked and the platform
 * passes for Android, so the outcome rests on the rules, the player's counters and the number of
 * entries.
 */
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { RandomUtils } from 'Script/Core/Utils/RandomUtils';
import { engine, log, MemoryStorage, system } from 'engine';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { GameUser } from '../Data/GameUser';
import { GameAdManager } from './GameAdManager';

log.print = undefined;

const shown = vi.spyOn(PlatformManager.getInstance(), 'interstitialShow').mockImplementation(() => {});
const draw = vi.spyOn(RandomUtils, 'randInt');
vi.spyOn(PlatformUtils, 'isAndroid').mockReturnValue(true);

let ads: GameAdManager;
let user: GameUser;

beforeEach(() => {
  engine.reset();
  system.storage = new MemoryStorage();
  GameUser._instance = undefined;
  user = GameUser.getInstance();
  // Two levels are the fewest that pass the end-of-level check, which wants more than 1. The draw
  // of 0 below stays under any chance above zero.
  user.completeLevel = [4070, 4071];
  ads = new GameAdManager();
  shown.mockClear();
  draw.mockReturnValue(0);
});

/** On which of so many entries an interstitial came. */
const showsOn = (page: string, entries: number) =>
  Array.from({ length: entries }, (_, entry) => entry + 1).filter(() => {
    // The mock is never cleared within a test, so a show is told by the difference.
    const before = shown.mock.calls.length;
    ads.initAd(page);
    return shown.mock.calls.length > before;
  });

describe('an interstitial', () => {
  it.each([
    ['GameWinPopup', [3, 6]],
    ['GameOverPopup', [4]],
    ['SignInPopup', [1, 2, 3, 4, 5, 6, 7]],
    ['ChapterScene', [2, 4, 6]],
    ['HallScene', []],
  ])('on %s comes with entries %j', (page, entries) => {
    expect(showsOn(page, 7)).toEqual(entries);
    // Entries are counted even where nothing is shown: HallScene ends at [7, 0].
    expect(user.showTimesCount[page]).toEqual([7, entries.length]);
  });

  it.each<[string, number, () => void]>([
    ['after one level passed', 0, () => void (user.completeLevel = [4070])],
    ['after two', 2, () => {}],
    ['after five videos today', 2, () => void (user.rewardedVideoAdCount = 5)],
    ['after six', 0, () => void (user.rewardedVideoAdCount = 6)],
    ['with the draw 89', 2, () => draw.mockReturnValue(89)],
    ['with the draw 90', 0, () => draw.mockReturnValue(90)],
    [
      'with a chance above 1',
      2,
      () => {
        // The chance 1.5 is cut to 1, so even 99 is below 100 and passes.
        draw.mockReturnValue(99);
        ads.initAdConfigs([[], 1.5]);
      },
    ],
    ['with no chance', 0, () => ads.initAdConfigs([[], 0])],
    ['when its slot is switched off', 0, () => ads.initAdConfigs([[[0, 1]]])],
    ['when its slot allows one', 1, () => ads.initAdConfigs([[[1]]])],
    ['when the rules are damaged', 2, () => ads.initAdConfigs(['x', 'y', null])],
  ])('%s comes %d times in six wins', (_when, times, given) => {
    given();
    expect(showsOn('GameWinPopup', 6)).toHaveLength(times);
  });

  // The opening counts as an entry at once, the show only when the collected listener is run.
  it('waits for the button that the page names', () => {
    const listeners: (() => void)[] = [];
    const button = { once: (_kind: string, listener: () => void) => listeners.push(listener) };
    const page = { find: (path: string) => (path === 'content/layout_btn/btnGet' ? button : null) };
    ads.initAd('SignInPopup', page as never);
    expect([shown.mock.calls.length, listeners.length]).toEqual([0, 1]);
    listeners[0]();
    expect([shown.mock.calls.length, user.showTimesCount.SignInPopup]).toEqual([1, [1, 1]]);
  });

  // A spacing of 3 lets the fourth return through, since 4 % 4 is 0.
  it('comes with every fourth return to the game', () => {
    for (let visit = 0; visit < 4; visit++) {
      engine.setShown(false);
      engine.setShown(true);
    }
    expect([shown.mock.calls.length, user.showTimesCount.ExitReturn]).toEqual([1, [4, 1]]);
  });

  it('goes on counting where stored counts are damaged', () => {
    // The 5 is no pair of counts, so counting starts again at [0, 0] and the second entry is due.
    user.showTimesCount = { ChapterScene: 5 as never };
    expect(showsOn('ChapterScene', 2)).toEqual([2]);
  });
});
