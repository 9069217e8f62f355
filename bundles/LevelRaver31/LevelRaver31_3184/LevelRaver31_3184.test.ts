import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver31_3184 } from './LevelRaver31_3184';

let level: LevelRaver31_3184;
let player: Player;

beforeEach(async () => {
  log.print = undefined;
  player = await openGame();
  level = (await enter(3184)) as LevelRaver31_3184;
  await player.wait(0.5);
});

const worn = () => level.gegeSlotList.filter((slot) => level.isShown(`gegeSp.${slot}`)).length;

test('the cow takes no hoop from anywhere, and none is lost', async () => {
  await player.tap('windowClickNode');
  await player.drag('hlqAll', 'niuConnector');
  await player.drag('moneyOneTouchNode', 'niuConnector');
  await player.wait(1.5);
  expect([worn(), level.moneyIndex, level.actionNum, level.nodeOf('hlq').opacity]).toEqual([4, 4, 0, 0]);
});

test('rice that is dropped elsewhere goes back to Mum', async () => {
  await player.drag('riceDrag', 'meimeiConnector');
  await player.wait(0.3);
  expect([level.isShown('mamaSp.fan'), level.nodeOf('riceDrag').opacity, level.actionNum]).toEqual([true, 0, 0]);
});

test('the son has four hoops to give', async () => {
  for (const who of ['mama', 'meimei', 'zuxian', 'mao']) await player.drag('hlqAll', `${who}Connector`);
  await player.wait(1.5);
  expect([worn(), level.isShown('hlqAll'), level.moneyIndex, level.actionNum]).toEqual([0, false, 4, 4]);
});

test('once the mouse has a hoop, nobody else is given anything', async () => {
  await player.drag('hlqAll', 'laoshuConnector');
  const drop = (thing: string, zone: string) => player.drag(thing, zone).catch(() => {});
  for (const thing of ['hlqAll', 'moneyOneTouchNode']) await drop(thing, 'maoConnector');
  await player.wait(1.5);
  expect([worn(), level.moneyIndex, level.actionNum, level.isShown('maoBreath')]).toEqual([3, 4, 0, false]);
});
