import { SysData } from 'Script/Core/Data/SysData';
import { EventManager } from 'Script/Core/Event/EventManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { GameData, LevelLoadErrorType } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { EditBox, engine, type Node, stage } from 'engine';
import type { Player } from 'engine/driver/player';
import { isShown, openStage } from 'tools/popups/stage';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { LevelCell } from './LevelCell';

let player: Player;
let user: GameUser;
const entered = vi.fn();

beforeEach(async () => {
  player = await openStage();
  user = GameUser.getInstance();
  entered.mockClear();
  vi.spyOn(LevelManager.getInstance(), 'loadSceneToLevel').mockImplementation(() => entered(user.curLevelId));
});

async function openList() {
  SceneManager.getInstance().loadScene(SceneConfig.ChapterScene);
  await player.wait(0.8);
}

const at = (path: string): Node => stage.canvas!.node.find(path)!;
const pages = () => at('pageView/view/content').children;
const cells = (page: number) => pages()[page].children.filter(({ active }) => active) as LevelCell[];
const locks = (page: number) =>
  cells(page)
    .map((cell) => (cell.child('lock')!.active ? 'x' : '-'))
    .join('');
const place = () => player.text('curPage') + player.text('pageNum');
const levels = () => LevelManager.getInstance().getLevelsMapByType(user.curLevelTypeId);

it('lists six levels on a page; the first is open, and whatever was unlocked', async () => {
  user.unlockLevel = [levels()[7].id];
  await openList();
  expect([place(), pages().length]).toEqual([`1/${Math.ceil(levels().length / 6)}`, Math.ceil(levels().length / 6)]);
  expect([locks(0), locks(1)]).toEqual(['-xxxxx', 'x-xxxx']);
});

it('the second tap of the two that opened it enters no level', async () => {
  await openList();
  const card = cells(0)[0].worldPosition;
  SceneManager.getInstance().loadScene(SceneConfig.ChapterScene);
  await player.wait(0.05);
  await player.tap(card);
  expect(entered).not.toHaveBeenCalled();
  await player.wait(0.3);
  await player.tap(card);
  expect(entered).toHaveBeenCalledOnce();
});

it('opens where the player was last: no other page is seen, and the cards rise once', async () => {
  user.setCurTypeLevelId(0, levels()[13].id);
  SceneManager.getInstance().loadScene(SceneConfig.ChapterScene);
  while (stage.sceneName !== 'ChapterScene') await player.wait(1 / 60);
  const pageSeen = () => pages().findIndex((page) => page.contains(at('pageView').worldPosition));
  const sights = new Set<string>();
  const visible = [0];
  for (let frame = 0; frame < 50; frame++) {
    sights.add(`${pageSeen()} ${place()}`);
    visible.push(cells(2).reduce((sum, { opacity }) => sum + opacity, 0));
    await player.wait(1 / 60);
  }
  expect([...sights]).toEqual([`2 3/${pages().length}`]);
  expect(visible).toEqual([...visible].sort((one, other) => one - other));
  expect(visible.at(-1)).toBe(6 * 255);
});

it('turns around at both ends, and jumps to a page', async () => {
  await openList();
  const count = pages().length;
  await player.tap('btnPre');
  await player.wait(0.5);
  expect(place()).toBe(`${count}/${count}`);
  await player.tap('btnNext');
  await player.wait(0.5);
  expect(place()).toBe(`1/${count}`);
  for (const [typed, expected] of [
    ['4', 4],
    ['0', 4],
    ['999', 4],
    ['', 4],
    [' 2 ', 2],
  ] as const) {
    at('jumpPageBar/jumpPageBox').getComponent(EditBox)!.text = typed;
    await player.tap('btnJumpPage');
    await player.wait(0.5);
    expect(place()).toBe(`${expected}/${count}`);
  }
  // Back to the page from which another one still turns.
  await player.tap('btnNext');
  await player.tap('btnJumpPage');
  await player.wait(0.5);
  expect(place()).toBe(`2/${count}`);
});

it('who flicks on while a page turns finds cards on the next one, and the number is right', async () => {
  await openList();
  await player.tap('btnNext');
  for (const [way, page] of [
    ['right', 0],
    ['left', 1],
    ['left', 2],
    ['left', 3],
  ] as const) {
    await player.slide('pageView', way);
    expect(cells(page).map(({ opacity }) => opacity)).toEqual(Array(6).fill(255));
  }
  await player.wait(0.5);
  expect(place()).toBe(`4/${pages().length}`);
});

it('finds levels by the name that the player sees', async () => {
  await openList();
  const search = async (text: string) => {
    at('searchBar/searchBox').getComponent(EditBox)!.finish(text);
    await player.wait(0.5);
    return cells(0).map((cell) => cell.levelId);
  };
  expect(await search('九尾')).toEqual([4098]);
  expect([locks(0), place()]).toEqual(['-', '1/1']);
  expect([await search('(没有这一关'), place(), isShown(player, 'nothingFound')]).toEqual([[], '1/1', true]);
  await search('');
  expect([place(), isShown(player, 'nothingFound')]).toEqual([`1/${Math.ceil(levels().length / 6)}`, false]);
});

describe('a tap', () => {
  it('on an open level enters it', async () => {
    await openList();
    await player.tap(cells(0)[0]);
    expect(entered).toHaveBeenCalledWith(levels()[0].id);
    expect(user.getCurTypeLevelId(0)).toBe(levels()[0].id);
  });

  it('on a locked one offers to unlock it; once unlocked it begins', async () => {
    await openList();
    await player.tap(cells(0)[1]);
    await player.wait(0.5);
    expect(isShown(player, 'PreUnlockOnePopup')).toBe(true);
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_UNLOCK, levels()[1].id);
    expect(locks(0)).toBe('--xxxx');
    expect(entered).toHaveBeenCalledWith(levels()[1].id);
  });

  it('on a frightening one warns first', async () => {
    levels()[0].isTerror = true;
    await openList();
    await player.tap(cells(0)[0]);
    await player.wait(0.5);
    expect([isShown(player, 'TerrorPopup'), entered.mock.calls.length]).toEqual([true, 0]);
    await player.tap('btnEnterGame');
    await player.wait(0.5);
    expect(entered).toHaveBeenCalledWith(levels()[0].id);
    levels()[0].isTerror = false;
  });
});

describe('a day with every level open', () => {
  const hour = 3_600_000;
  const begin = (hoursAgo: number, duration?: number) => {
    user.unlockLevelAll = { 99: { time: engine.now() - hoursAgo * hour, count: 3, ...(duration && { duration }) } };
  };

  it('opens all cells at once when it begins, and counts down', async () => {
    await openList();
    expect(at('btnUnlockAll/btnUnlockTimeNode').active).toBe(false);
    begin(0);
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_UNLOCK_ALL_BY_TYPE);
    await player.wait(2.2);
    expect([locks(0), locks(1), player.text('btnUnlockLabel')]).toEqual(['------', '------', '23:59:58']);
  });

  it.each([
    [23, undefined, '------'],
    [24, undefined, '-xxxxx'],
    [29, 30, '------'],
    [30, 30, '-xxxxx'],
  ])('after %d hours of %s', async (ago, duration, expected) => {
    begin(ago, duration);
    await openList();
    expect([locks(0), at('btnUnlockAll/btnUnlockTimeNode').active]).toEqual([expected, expected === '------']);
  });
});

it('tells once that a level could not be loaded', async () => {
  SysData.getInstance().loadLevelError = true;
  GameData.levelLoadErrorType = LevelLoadErrorType.TIME_OUT;
  await openList();
  expect(isShown(player, 'Toast')).toBe(true);
  await openList();
  expect(isShown(player, 'Toast')).toBe(false);
});
