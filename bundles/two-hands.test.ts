/** Two fingers on every screen and popup: whatever they press, the game goes on, and nothing is paid for in vain. */

import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { PrefabManager } from 'Script/Core/Manager/PrefabManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { Web } from 'Script/Core/Platform/Web/Web';
import { BasePopup } from 'Script/Core/UI/Base/BasePopup';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { PrefabConfig } from 'Script/Game/Config/PrefabConfig';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { engine, input, log, type Node, type Point, stage } from 'engine';
import type { Player } from 'engine/driver/player';
import { takesTouches } from 'engine/touch/hit';
import { openPopup, openStage, reported } from 'tools/popups/stage';
import { diceOf } from 'tools/workbench/mischief';
import { gripOn, runningLevel, shownIn } from 'tools/workbench/sight';
import { afterEach, expect, it, vi } from 'vitest';

type Popup = keyof typeof PopupConfig;
type Screen = keyof typeof SceneConfig | 'level';

/**
 * A popup named in this list or the next two is left out of the home's list below.
 */
const overLevels: Popup[] = [
  'BackPopup',
  'SettingPopup',
  'TipsPopup',
  'StepByStepTipsPopup',
  'StepByStepTipsPopup2',
  'AddTimePopup',
  'AddStepPopup',
  'GameOverPopup',
  'GameWinPopup',
];
const overLists: Popup[] = ['PreUnlockOnePopup', 'PreUnlockPopup', 'TerrorPopup'];
/** Neither has buttons. */
const bare: Popup[] = ['ClickPopup', 'AdLoadingPopup'];
/**
 * Takes whatever the other lists leave over, so a new entry in PopupConfig is tried over
 * StartScene without a change here.
 */
const overTheHome = (Object.keys(PopupConfig) as Popup[]).filter((name) => ![...overLevels, ...overLists, ...bare].includes(name));
/**
 * The first entry is the screen, the rest are what opens over it; undefined stands for the bare
 * screen.
 */
const places: [Screen, ...(Popup | undefined)[]][] = [
  ['StartScene', undefined, ...overTheHome],
  ['HallScene', undefined],
  ['ChapterScene', undefined, ...overLists],
  ['level', undefined, ...overLevels],
];
/** All of them take two minutes. */
const pairsPerPlace = 5;

afterEach(() => vi.restoreAllMocks());

/**
 * Builds a new stage on each call, so a pair of presses starts from the same state whatever the
 * pair before it did. The sign-in date is set before the screen loads, and the popup opens only
 * after two seconds on that screen.
 */
async function open(screen: Screen, popup?: Popup): Promise<Player> {
  const player = await openStage();
  const user = GameUser.getInstance();
  user.lastSignInDate = user.todayDate;
  if (screen === 'level') LevelManager.getInstance().loadSceneToLevel();
  else SceneManager.getInstance().loadScene(SceneConfig[screen]);
  await player.wait(2);
  // As the button that opens it does.
  if (screen === 'level' && popup) GameData.gameStatus = GameStatus.PAUSE;
  if (popup) await openPopup(player, popup, { levelId: 4098, plotItem: { id: 7, upgradeConditions: 26 } });
  return player;
}

/**
 * ClickPopup is left out although it lies among the popups; otherwise it could count as the last
 * one, and buttons() would look for buttons in it.
 */
const popups = () => shownIn(stage.scene!, (node) => node.name !== 'ClickPopup' && node.getComponent(BasePopup));

/**
 * Looks only into the last popup shown, or into the whole scene when there is none. The level
 * itself takes touches too but is no button, and a node without a point to grip is dropped, which
 * is why the test may use gripOn(...)! later.
 */
function buttons(): Node[] {
  return shownIn(popups().at(-1) ?? stage.scene!, (node) => takesTouches(node) && !node.getComponent(LevelBase) && gripOn(node));
}

/**
 * Together, the second finger lands at 0.05 while the first is still down, and the first lifts at
 * 0.1. Otherwise the second lands only after the first has lifted and the pause is over. With a
 * pause of 0.2 that is at 0.3, and it lifts at 0.35.
 */
async function pressBoth(player: Player, one: Point, other: Point, isTogether: boolean, pause: number) {
  input.press(0, one);
  await player.wait(0.05);
  if (isTogether) input.press(1, other);
  await player.wait(0.05);
  input.lift(0);
  await player.wait(pause);
  if (!isTogether) input.press(1, other);
  await player.wait(0.05);
  input.lift(1);
}

/** What would keep the player from going on. */
function obstacles(): string[] {
  const found = log.texts('error');
  if (PrefabManager.getInstance().isShowingByPrefabInfo(PrefabConfig.TransitionPage)) found.push('the curtain stays');
  if (ShieldingLayer.node()?.child('main')?.active) found.push('the shield stays');
  if (!buttons().length) found.push('nothing can be touched');
  if (runningLevel() && popups().length && GameData.gameStatus === GameStatus.GAMING && !GameData.covers.size)
    found.push('the clock runs under a popup');
  return found;
}

/**
 * One test for each screen and popup, so a failure names the place.
 */
const visits = places.flatMap(([screen, ...popups]) => popups.map((popup) => ({ screen, popup })));
it.each(visits)('$screen, popup: $popup', async ({ screen, popup }) => {
  const dice = diceOf(1);
  let player = await open(screen, popup);
  const count = buttons().length;
  // Numbers the cells of a square table and reads row and column from each: with 3 buttons, cell 5
  // is [1, 2]. Cells 0, 4 and 8 pair a button with itself and go, which leaves 6 pairs, as the
  // order of the two counts. With fewer than two buttons no pair is left.
  const pairs = Array.from({ length: count ** 2 }, (_, i) => [Math.floor(i / count), i % count])
    .filter(([one, other]) => one !== other)
    .sort(() => dice() - 0.5);
  for (const [one, other] of pairs.slice(0, pairsPerPlace)) {
    // Looked up anew, since each round has a new stage; the numbers fit only while buttons() lists
    // the same nodes in the same order.
    const [first, second] = [buttons()[one], buttons()[other]];
    const isTogether = dice() < 0.5;
    const played = vi.spyOn(AudioManager.getInstance(), 'playSound');
    // Each video counts as watched after 700 milliseconds, well within the wait of five seconds
    // below, so its reward is reported before the check.
    const video = vi.spyOn(Web, 'answerVideo').mockImplementation((callback) => void engine.setTimer(() => callback(true), 700));
    await pressBoth(player, gripOn(first)!, gripOn(second)!, isTogether, dice(0.3));
    await player.wait(5);
    const clicks = played.mock.calls.filter(([name]) => name === 'click').length;
    const gifts = reported.filter(({ id }) => id === SysEvent.EVENT_SYS_VORN_SHOW_REWARDED).length;
    const pair = `${first.name}, and ${second.name} ${isTogether ? 'meanwhile' : 'right after it'}`;
    // The pair stands on both sides only to name the buttons in a failure. Overlapping presses may
    // click once at most, while one after the other may click twice. Rewards reported must equal
    // videos asked for.
    expect([pair, obstacles(), isTogether && clicks > 1, gifts]).toEqual([pair, [], false, video.mock.calls.length]);
    // The spies go before the place opens again, so that opening runs with the real methods.
    vi.restoreAllMocks();
    player = await open(screen, popup);
  }
});
