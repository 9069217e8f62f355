import { log } from 'engine';
import { asked, enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';

test.each([
  ['the nail cleaner before the deodorant', [8]],
  ['the tweezers before the needle', [1, 8, 12, 3, 5, 2, 6]],
  ['the polish before the ointment', [1, 8, 12, 3, 7]],
  ['the oil before the polish', [1, 8, 12, 3, 5, 2, 11, 6, 9, 10, 4]],
])(
  'she kicks at %s',
  async (_, order) => {
    log.print = undefined;
    await openGame();
    const game = newPlayer();
    await enter(5020);
    for (const pair of order) await game.drag(`answer1_${pair}`, `1_${pair}Connector`);
    await game.until('#jiaoyin');
    await game.wait(4);
    expect(asked.outcome).toBe('lost');
  },
  60_000,
);

test('after a wrong tool she winces, and takes no other', async () => {
  log.print = undefined;
  await openGame();
  const game = newPlayer();
  const level = await enter(5020);
  await game.drag('answer1_8', '1_8Connector');
  await game.drag('answer1_1', '1_1Connector');
  expect([level.skeleton('herself').animation, level.isShown('8'), level.isShown('1')]).toEqual(['winces', true, false]);
});

test('while a tool is at work, others are asked to wait, but none that would make her kick', async () => {
  log.print = undefined;
  await openGame();
  const game = newPlayer();
  const level = await enter(5020);
  const hold = (tool: number) => game.drag(`answer1_${tool}`, `1_${tool}Connector`, { atOnce: true });
  await game.drag('answer1_1', '1_1Connector');
  await hold(7);
  expect(level.isShown('waitSign')).toBe(false);
  await hold(12);
  expect(level.isShown('waitSign')).toBe(true);
  await game.wait(4);
  expect(level.isShown('waitSign')).toBe(false);
});

test.each([
  ['clips caked nails hears what comes first, once the smell is gone', 12, [1], 'level5020.added2'],
  ['pricks blisters under long nails hears of the nails', 11, [1, 8], 'level5020.added6'],
  ['pricks them under the mud hears of the mud', 11, [1, 8, 12, 3], 'level5020.added7'],
  ['pulls the cactus before the nails are clean hears the same', 6, [1], 'level5020.added2'],
  ['disinfects under the cactus hears that it is still there', 9, [1, 8, 12, 3, 5, 2, 11], 'level5020.added3'],
])(
  'whoever %s',
  async (_, tool, before, line) => {
    log.print = undefined;
    await openGame();
    const game = newPlayer();
    const level = await enter(5020);
    const heard: string[] = [];
    const speak = level.speak.bind(level);
    level.speak = (who, line) => {
      heard.push(`${line}`);
      return speak(who, line);
    };
    const tryTool = () => game.drag(`answer1_${tool}`, `1_${tool}Connector`, { atOnce: true });

    await game.until('dragScrollView');
    await tryTool();
    await game.wait(2);
    await tryTool();
    expect(heard).toEqual(['level5020.added5']);
    for (const pair of before) await game.drag(`answer1_${pair}`, `1_${pair}Connector`);
    await game.wait(6);
    await tryTool();
    expect(heard.at(-1)).toBe(line);
  },
  60_000,
);
