import { t } from 'Script/Core/I18n/translate';
import { GameData } from 'Script/Game/Data/GameData';
import { input, log } from 'engine';
import type { Player } from 'tools/workbench';
import { asked, enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver40_4086 } from './LevelRaver40_4086';

let level: LevelRaver40_4086;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4086)) as LevelRaver40_4086;
});

const give = async (...things: string[]) => {
  for (const thing of things) await game.drag(thing, 'ironConnector');
};

test('each trap counts, but earns no heart, adds its own warning, and has a new start offered', async () => {
  await give('cosmetics', 'pilatory');
  await game.wait(1);
  expect(GameData.addedStepTips).toEqual([t('level4086.sound10'), t('level4086.sound9')]);
  expect([level.actionNum, game.text('oneNum'), level.isShown('hairConnector'), level.isShown('again')]).toEqual([2, '0', false, true]);
});

test('what she cannot wear yet, or any more, she declines', async () => {
  const said = vi.spyOn(level, 'playSaySound');
  await game.tap('cabinetNode');
  await give('quilt', 'curlyHairStick', 'needle', 'pilatory');
  await game.wait(4);
  await game.drag('needle', 'manAll');
  await game.wait(2);
  await give('hairMove', 'curlyHairStick');
  expect(said.mock.calls.map(([line]) => line?.split('.')[1])).toEqual([
    'addedWaist',
    'addedLimp',
    'addedJumper',
    'sound7',
    'addedLawn',
    'addedLawn',
  ]);
  expect(level.actionNum).toBe(1);
});

test('a wig is announced, and where none fits she takes the old make-up herself, once all else is done', async () => {
  const said = vi.spyOn(level, 'playSaySound');
  await game.drag('needle', 'manAll');
  await game.wait(2);
  expect(said.mock.lastCall?.[0]).toBe('level4086.addedWig');
  await game.tap('cabinetNode');
  await game.tap('cabinetNode2');
  await give('pilatory', 'iron', 'lemonade', 'cord');
  await game.wait(8);
  expect([level.actionNum, level.isShown('cosmetics')]).toEqual([4, true]);
  await give('quilt');
  await game.wait(20);
  expect([level.actionNum, asked.outcome]).toEqual([6, 'lost']);
});

test('she is the one to be dressed up, not he', async () => {
  const said = vi.spyOn(level, 'playSaySound');
  await game.tap('cabinetNode');
  for (const thing of ['iron', 'curlyHairStick', 'lemonade']) await game.drag(thing, 'manAll');
  expect(said.mock.calls.map(([line]) => line)).toEqual(Array(3).fill('level4086.addedStar'));
  expect(level.actionNum).toBe(0);
});

test('nothing is taken while the sixth thing is still at work', async () => {
  await game.tap('cabinetNode');
  await game.tap('cabinetNode2');
  await game.drag('needle', 'manAll');
  await game.wait(1.5);
  await give('iron', 'lemonade', 'hairMove', 'curlyHairStick', 'cosmetics', 'cord', 'pilatory');
  await game.wait(3);
  expect([level.actionNum, level.isShown('wetHair')]).toEqual([6, false]);
});

test('a quilt that is in the hand when he starts up still finds its way home', async () => {
  const home = level.nodeOf('quilt').position;
  await give('cosmetics');
  await game.drag('quilt', 'bgSpine', { seconds: 1.5 });
  await game.wait(0.3);
  expect([level.actionNum, level.nodeOf('quilt').position]).toEqual([1, home]);
});

test('a quilt that is pulled at while he still clings to it is in the hand as soon as he lets go', async () => {
  await game.tap('cabinetNode2');
  await give('cord');
  await game.until('quiltConnector');
  const [bed, lady] = ['#bz-2', 'quiltConnector'].map((name) => level.nodeOf(name).worldPosition);
  input.press(1, { ...bed, y: bed.y - 40 });
  input.move(1, lady);
  await game.wait(0.1);
  expect([level.drag('quilt').isDrag, game.isShown('waitSign')]).toEqual([false, true]);
  await game.until(() => level.drag('quilt').isDrag);
  await game.wait(0.1);
  input.lift(1, lady);
  await game.wait(0.1);
  expect(level.isDone('Quilt')).toBe(true);
});
