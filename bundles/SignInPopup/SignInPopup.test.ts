import { Web } from 'Script/Core/Platform/Web/Web';
import { GameUser, type UnlockAllEntry } from 'Script/Game/Data/GameUser';
import { engine } from 'engine';
import type { Player } from 'engine/driver/player';
import { isShown, openPopup, openStage, press } from 'tools/popups/stage';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { SignInPopup } from './SignInPopup';

const hour = 3_600_000;
let player: Player;
let user: GameUser;

beforeEach(async () => {
  player = await openStage();
  user = GameUser.getInstance();
});

const open = async (day: number) => {
  user.signInNum = day - 1;
  await openPopup(player, 'SignInPopup');
};
/** R: received, C: can be received, "-": to come. */
const week = () => {
  const { dayItemList } = player.node('SignInPopup').getComponent(SignInPopup)!;
  const shown = dayItemList.map(({ node }) => (node.child('received2')!.active ? 'R' : node.child('canReceive')!.active ? 'C' : '-'));
  return shown.join('');
};

it.each([
  [1, 'btnGet', { unlockKey: 1 }],
  [1, 'btnGet3', { unlockKey: 3 }],
  [4, 'btnGet', { unlockKey: 2 }],
  [5, 'btnGet3', { prompt: 6 }],
])('day %d, %s', async (day, button, gift) => {
  await open(day);
  await press(player, button);
  expect(user).toMatchObject({ ...gift, signInNum: day, lastSignInDate: user.todayDate });
  expect(isShown(player, 'SignInPopup')).toBe(false);
});

it.each([9, -1, 2.5])('a stored count of %d begins a new week', async (count) => {
  await open(count + 1);
  await press(player, 'btnGet');
  expect(user).toMatchObject({ unlockKey: 1, signInNum: 1 });
});

describe('hours in which every level is open', () => {
  const ago = (hours: number, more: Partial<UnlockAllEntry> = {}) => ({ time: engine.now() - hours * hour, count: 3, ...more });
  it.each<[string, number, string, UnlockAllEntry | undefined, boolean, number]>([
    ['begin now', 3, 'btnGet', undefined, true, 6],
    ['three times as many', 7, 'btnGet3', undefined, true, 72],
    ['lengthen a day that still runs', 3, 'btnGet', ago(20), false, 30],
    ['lengthen what an earlier sign-in gave', 3, 'btnGet', ago(60, { duration: 72 }), false, 78],
    ['begin now where the last ones are over', 3, 'btnGet', ago(30), true, 6],
    ['begin now in place of a first video', 3, 'btnGet', { time: -1, count: 1 }, true, 6],
  ])('%s', async (_what, day, button, entry, isNew, duration) => {
    if (entry) user.unlockLevelAll = { 99: entry };
    await open(day);
    const before = engine.now();
    await press(player, button);
    const window = user.unlockLevelAll[99];
    expect(window).toMatchObject({ count: 3, duration });
    if (isNew) expect(window.time).toBeGreaterThanOrEqual(before);
    else expect(window.time).toBe(entry?.time);
  });
});

it('shows the week: what was taken, today, what comes', async () => {
  await open(1);
  expect(week()).toBe('C------');
  await press(player, 'btnGet');
  await openPopup(player, 'SignInPopup');
  expect([week(), isShown(player, 'btnGet'), isShown(player, 'btnNoGet')]).toEqual(['R------', false, true]);
});

it('the week begins anew after its last day, however many days were missed', async () => {
  await open(7);
  await press(player, 'btnGet');
  await openPopup(player, 'SignInPopup');
  expect([week(), user.signInNum]).toEqual(['RRRRRRR', 0]);
  await press(player, 'btnCross');
  user.todayDate = '20991231';
  await openPopup(player, 'SignInPopup');
  expect(week()).toBe('C------');
});

it.each([
  ['in its place', false],
  ['in the popup opened anew', true],
])('the gift taken %s while a video for three still loads makes three with it, and one day', async (_where, isClosed) => {
  let watched = () => {};
  vi.spyOn(Web, 'answerVideo').mockImplementation((callback) => (watched = () => callback(true)));
  await open(1);
  await press(player, 'btnGet3');
  if (isClosed) {
    await press(player, 'btnCross');
    await openPopup(player, 'SignInPopup');
  }
  await press(player, 'btnGet');
  expect(user.unlockKey).toBe(1);
  watched();
  watched();
  expect([user.unlockKey, user.signInNum]).toEqual([3, 1]);
});

it('a video that comes late closes the popup opened anew, whose own video then brings nothing more', async () => {
  const videos: (() => void)[] = [];
  vi.spyOn(Web, 'answerVideo').mockImplementation((callback) => void videos.push(() => callback(true)));
  await open(1);
  await press(player, 'btnGet3');
  await press(player, 'btnCross');
  await openPopup(player, 'SignInPopup');
  await press(player, 'btnGet3');
  videos[0]();
  await player.wait(0.5);
  expect([user.unlockKey, isShown(player, 'SignInPopup')]).toEqual([3, false]);
  videos[1]();
  expect([user.unlockKey, user.signInNum]).toEqual([3, 1]);
});

it('a tap beside it closes it and takes nothing', async () => {
  await open(1);
  await player.tap({ x: 375, y: 40 });
  await player.wait(0.5);
  expect([isShown(player, 'SignInPopup'), user.unlockKey, user.lastSignInDate]).toEqual([false, 0, '']);
});
