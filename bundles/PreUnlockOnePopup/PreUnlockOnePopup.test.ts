/*
 * Checks what the two unlock popups give and what they take: a key or a video for one level, three
 * videos or shares for all. Each test opens a popup on a fresh stage, sets the player's keys and
 * window directly on GameUser, and reads the outcome there, in the labels and in the reported
 * events. Videos and shares are answered by spies on Web, which decide whether and when a reward
 * comes.
 */
import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { Web } from 'Script/Core/Platform/Web/Web';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { engine } from 'engine';
import type { Player } from 'engine/driver/player';
import { isShown, openPopup, openStage, press, reported } from 'tools/popups/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

const hour = 3_600_000;
let player: Player;
let user: GameUser;

beforeEach(async () => {
  player = await openStage();
  user = GameUser.getInstance();
});
afterEach(() => {
  // Static flags that would otherwise turn the videos of the following tests into shares.
  GameData.gamePublisherSharePlan = GameData.receiveRewardsByShare = false;
  vi.restoreAllMocks();
});

const open = (name: 'PreUnlockOnePopup' | 'PreUnlockPopup' = 'PreUnlockOnePopup') => openPopup(player, name, { levelId: 4096 });
/**
 * The button for all levels is in both popups, so its presence tells for either one whether it is
 * open.
 */
const isOpen = () => isShown(player, 'btnUnlockAll');
const tap = (button: string) => press(player, button);

describe('one level', () => {
  it('costs a key where the player has one', async () => {
    const opened: number[] = [];
    EventManager.getInstance().regisEvent<number>(GameEvent.EVENT_GAME_LEVEL_UNLOCK, (id) => opened.push(id));
    user.unlockKey = 2;
    await open();
    await tap('btnUnlock');
    // One key is gone, the level is open and announced exactly once, and the popup has closed
    // itself.
    expect([user.unlockKey, user.unlockLevel, opened, isOpen()]).toEqual([1, [4096], [4096], false]);
    expect(reported).toEqual([{ id: GameEvent.EVENT_KEY_USE, params: {} }]);
  });

  it('else a video, which must be watched to its end', async () => {
    // False stands for a video that was broken off: nothing is unlocked or reported, and the popup
    // stays for another try. The second answer, true, goes through the same button.
    const answer = vi.spyOn(Web, 'answerVideo').mockImplementation((callback) => callback(false));
    await open();
    await tap('btnUnlock');
    expect([user.unlockLevel, reported, isOpen()]).toEqual([[], [], true]);
    answer.mockImplementation((callback) => callback(true));
    await tap('btnUnlock');
    expect([user.unlockLevel, isOpen()]).toEqual([[4096], false]);
    const params = expect.objectContaining({ scene: 'unlock_level', levelId: '4096' });
    expect(reported).toContainEqual({ id: SysEvent.EVENT_SYS_VORN_SHOW_REWARDED, params });
  });
});

describe('all levels', () => {
  it.each([
    ['PreUnlockOnePopup', ['(0/3)', '(1/3)', '(2/3)']],
    ['PreUnlockPopup', ['0/3', '1/3', '2/3']],
  ] as const)('%s: three videos open them for a day, each brings a key', async (name, progress) => {
    // Each round opens the popup anew, so the label must come from the stored count and not from
    // the popup's own memory. A popup still open after its reward is closed by hand.
    for (const text of progress) {
      await open(name);
      expect(player.text('times')).toBe(text);
      await tap('btnUnlockAll');
      if (isOpen()) await tap('btnCross');
    }
    // The window for all levels is kept under the key 99. Its time is set to the present when the
    // third video counts, give or take the 5 seconds allowed here.
    const { time, count, duration } = user.unlockLevelAll[99];
    expect([user.unlockKey, count, duration, engine.now() - time < 5000]).toEqual([3, 3, undefined, true]);
    // Level 1 was never unlocked by itself, so only the open window can make this true.
    expect(user.checkLevelUnlockStatus(1)).toBe(true);
  });

  it('an open window is left alone: the popup shows the time that is left and takes no video', async () => {
    // A window lasts 24 hours: 22 of them gone leaves 2, and as a moment has passed by the time it
    // is drawn, the label begins with 01:59. The entry is copied below so that a change to the
    // stored one would be noticed.
    const entry = { time: engine.now() - 22 * hour, count: 3 };
    user.unlockLevelAll = { 99: { ...entry } };
    await open('PreUnlockPopup');
    await tap('btnUnlockAll');
    expect([user.unlockLevelAll[99], user.unlockKey, player.text('times').slice(0, 5)]).toEqual([entry, 0, '01:59']);
  });

  it('a window that has run out counts for nothing', async () => {
    // One hour past the end of the day. The old count of 3 is dropped, and the next video starts a
    // new count at 1, with -1 as the time while no window runs.
    user.unlockLevelAll = { 99: { time: engine.now() - 25 * hour, count: 3 } };
    await open();
    expect(player.text('times')).toBe('(0/3)');
    await tap('btnUnlockAll');
    expect(user.unlockLevelAll[99]).toEqual({ time: -1, count: 1 });
  });
});

it('a share is rewarded once, whoever tells of it', async () => {
  GameData.gamePublisherSharePlan = GameData.receiveRewardsByShare = true;
  vi.spyOn(Web, 'answerShare').mockImplementation(({ success }) => success?.());
  await open();
  await tap('btnUnlockAll');
  // The share has already been rewarded through its own callback; this event reports the same one
  // a second time and must add nothing.
  EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_GET_TIPS_BY_SHARE, true);
  expect([user.unlockKey, user.unlockLevelAll[99].count]).toEqual([1, 1]);
});

it('a reward that arrives after its popup has gone is not lost', async () => {
  // Holds the answer back until the popup is closed, then gives it. The count starts at 2, so the
  // late reward is the third and has to arrive as 3.
  let finish = () => {};
  vi.spyOn(Web, 'answerVideo').mockImplementation((callback) => {
    finish = () => callback(true);
  });
  user.unlockLevelAll = { 99: { time: -1, count: 2 } };
  await open();
  await tap('btnUnlockAll');
  await tap('btnCross');
  finish();
  expect([user.unlockKey, user.unlockLevelAll[99].count]).toEqual([1, 3]);
});
