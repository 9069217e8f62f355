/*
 * Plays the dormitory level through the workbench and checks its refusals, its order of chores and
 * its counting. Each test starts from a freshly opened game and, but for the first, puts the apron
 * on before anything else. Results are read from the sounds played so far, the nodes that are
 * shown and the level's own counters.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver31_3170 } from './LevelRaver31_3170';

let level: LevelRaver31_3170;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3170)) as LevelRaver31_3170;
});

/**
 * Looks through the sounds played so far in the test, so once a line has been heard this stays
 * true. The id goes through the level's own translation, so that both sides compare the same name.
 */
const hasSaid = (n: number) => game.sounds().includes(level.changeCNorId(`level3170.sound${n}`));

// The cabinet is opened first, so that the can is there to be dragged. Its connector still being
// shown means the cockroaches were not sprayed.
test('without the apron everything is refused, wherever it is let go', async () => {
  await game.drag('laji1Drag', 'bed');
  expect([hasSaid(14), level.isShown('laji01')]).toEqual([true, true]);
  await game.drag('laji1Drag', 'lajitongConnector');
  await game.tap('doorClickNode');
  await game.drag('shachongji', 'shachongjiConnector');
  expect([level.lajiNum, level.isShown('shachongjiConnector')]).toEqual([0, true]);
});

// The counter reads 2 after eight drags: the apron and the full bin. Single pieces of rubbish do
// not count.
test('the mop waits for the rubbish, and then for the cockroaches', async () => {
  await game.drag('weiqunDrag', 'womanConnector');
  await game.drag('tuobaDrag', 'womanConnector');
  expect([hasSaid(6), hasSaid(7)]).toEqual([true, false]);
  for (const rubbish of ['laji1Drag', 'laji2Drag', 'laji3Drag', 'laji4Drag', 'paomian1', 'paomian2Drag']) {
    await game.drag(rubbish, 'lajitongConnector');
  }
  await game.wait(5);
  await game.drag('tuobaDrag', 'womanConnector');
  expect([hasSaid(7), level.isShown('tuobaDrag'), game.text('weightLabel')]).toEqual([true, true, '2']);
});

test('dirt is cleaned where it lies, not only by handing her the tool', async () => {
  await game.drag('weiqunDrag', 'womanConnector');
  await game.drag('tuobaDrag', 'muddyFloor');
  expect(hasSaid(6)).toBe(true);
  await game.drag('jimao', 'cobwebs');
  expect(level.isDone('dust')).toBe(true);
});

// The quilt is dropped on a position instead of a name, because the connector is hidden while the
// socks are washed.
test('a second load has to wait until the machine stands still', async () => {
  await game.drag('weiqunDrag', 'womanConnector');
  await game.drag('waziDrag', 'xiyijiConnector');
  await game.drag('beiziDrag', level.nodeOf('xiyijiConnector').worldPosition);
  expect([game.isShown('waitSign'), level.beiziNum]).toEqual([true, 0]);
  await game.until('xiyijiConnector');
  await game.wait(0.4);
  expect(game.isShown('waitSign')).toBe(false);
});

test('the blocked toilet turns the poo away, with a reason', async () => {
  await game.drag('weiqunDrag', 'womanConnector');
  await game.drag('dabianDrag', 'matongConnector');
  expect(game.sounds()).toContain(level.changeCNorId('level3170.added2'));
});

// The lower quilt is washed first, since that is what opens the way to the mice. It is uncounted,
// so the two deeds are the apron and the mice. The position may differ by less than half a unit.
test('a can that is out when the cabinet shuts finishes its work, and is found there again', async () => {
  await game.drag('weiqunDrag', 'womanConnector');
  await game.tap('doorClickNode');
  const home = level.nodeOf('shachongji').position;
  await game.drag('beiziDrag', 'xiyijiConnector');
  await game.drag('shachongji', 'mouseConnector');
  await game.tap('doorClickNode');
  await game.wait(6);
  expect([level.isShown('shachongji'), level.speedNum]).toEqual([false, 2]);
  await game.tap('doorClickNode');
  const { x, y } = level.nodeOf('shachongji');
  expect([level.isShown('shachongji'), x, y]).toEqual([true, expect.closeTo(home.x, 0), expect.closeTo(home.y, 0)]);
});

test('a deed counts as its line begins', async () => {
  await game.drag('weiqunDrag', 'womanConnector');
  await game.drag('jiandao', 'moguConnector');
  await game.until(() => hasSaid(5));
  expect(game.text('weightLabel')).toBe('2');
});
