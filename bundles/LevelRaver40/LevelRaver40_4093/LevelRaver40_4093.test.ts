import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver40_4093 } from './LevelRaver40_4093';

let level: LevelRaver40_4093;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4093)) as LevelRaver40_4093;
  await game.wait(10);
});

const bag = async (...things: string[]) => {
  for (const thing of things) {
    await game.drag('moneyOneTouchNode', `${thing}Connector`);
    await game.wait(0.2);
  }
};

const hideHer = async () => {
  await game.drag('photo', 'girlAll');
  await game.drag('moneyOneTouchNode', 'girlConnector_2');
};

test.each([
  { more: [], isHidden: false, line: 'say5', speaker: 'brotherAll', withPhoto: true },
  { more: ['cabinet'], isHidden: false, line: 'say7', speaker: 'brotherAll', withPhoto: true },
  { more: [], isHidden: true, line: 'say6', speaker: 'mumAll', withPhoto: false },
  { more: ['cabinet'], isHidden: false, line: 'say8', speaker: 'mumAll', withPhoto: false },
])('what is left decides who gloats: $line, photo bagged $withPhoto', async ({ more, isHidden, line, speaker, withPhoto }) => {
  const lost = vi.spyOn(level, 'gameFailWait');
  await game.slide('wcTouch', 'right');
  await game.slide('cabinetTouch', 'down');
  await bag('bg', 'bag', 'girl', 'tv', 'wc', 'lamp', 'table', 'sofa', ...more, ...(withPhoto ? ['photo'] : []));
  if (isHidden) await hideHer();
  expect(GameData.stepTipsError).toBe(withPhoto);
  await bag('door');
  await game.wait(6);
  expect(lost).toHaveBeenCalledWith(`level4093.${line}`, speaker);
});

test.each([true, false])('when the room alone is left, they say so: photo bagged %s', async (withPhoto) => {
  const lost = vi.spyOn(level, 'gameFailWait');
  await game.slide('wcTouch', 'right');
  await game.slide('cabinetTouch', 'down');
  await bag('bag', 'girl', 'tv', 'wc', 'lamp', 'table', 'sofa', 'cabinet', ...(withPhoto ? ['photo'] : []));
  if (!withPhoto) await hideHer();
  await bag('door');
  await game.wait(6);
  expect(lost).toHaveBeenCalledWith('level4093.added3', 'brotherAll');
});

test('she is still heard and read from inside her sack', async () => {
  await bag('girl');
  await hideHer();
  await bag('sofa');
  expect(level.speaker('sackAll').sayFrame?.activeInHierarchy).toBe(true);
});

test('a bag on her relations, or between the door and her, comes back', async () => {
  const unbagged = [...level.connectorAll];
  const misses = { brother: [180, 990], fist: [242, 1000], mother: [150, 1150], doorpost: [376, 1010] };
  for (const [x, y] of Object.values(misses)) {
    await game.drag('moneyOneTouchNode', level.bg.toWorld({ x: x - 375, y: 667 - y }));
    await game.wait(0.5);
  }
  expect(level.connectorAll).toEqual(unbagged);
});

test('a bag on the shut drawer hides neither its contents nor the room', async () => {
  const unbagged = [...level.connectorAll];
  await game.drag('moneyOneTouchNode', 'cabinetTouch');
  expect(level.connectorAll).toEqual(unbagged);
  await game.slide('cabinetTouch', 'down');
  await bag('cabinet');
  expect(level.connectorAll).toEqual(unbagged.filter((name) => name !== 'cabinetConnector'));
});

test('the friend sends the bag on to her, who is only dressed by the first one', async () => {
  const said = vi.spyOn(level, 'speak');
  await game.drag('photo', 'girlAll');
  const unbagged = [...level.connectorAll];
  await game.drag('moneyOneTouchNode', 'friend');
  expect([said.mock.lastCall?.[1], level.connectorAll]).toEqual(['level4093.added5', unbagged]);
  await bag('girl');
  await game.wait(6);
  expect(said.mock.lastCall?.[1]).toBe('level4093.added6');
});

test('what is pulled to the bags is bagged', async () => {
  await game.drag('sofaConnector', 'moneyOneTouchNode');
  expect([level.isShown('#a4-1'), level.connectorAll.includes('sofaConnector')]).toEqual([true, false]);
  expect(level.moneyIndexArr).toEqual([10]);
  // The bun that is left there is no wall.
  await game.drag('tableConnector', 'moneyOneTouchNode');
  await game.wait(4);
  await game.drag('#a9-1', 'moneyOneTouchNode');
  expect(level.connectorAll).toContain('bgConnector');
});
