import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { LevelRaver70_7010 } from './LevelRaver70_7010';

let level: LevelRaver70_7010;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(7010)) as LevelRaver70_7010;
});

test('the first touch ends the opening, and the race goes on as after a whole one', async () => {
  await game.wait(1);
  await game.tap({ x: 375, y: 1300 });
  await game.wait(0.5);
  expect([level.isShown('bgMask'), level.nodeOf('dragonBoatNPC').x]).toEqual([false, 750]);
  await game.drag('energyDrinkDrag', 'dragonBoatConnector');
  await game.wait(3);
  expect([level.actionNum, level.isShown('bgMask')]).toEqual([1, false]);
});

test.each([1, 8])('the drag that ends the opening after %i seconds counts', async (seconds) => {
  await game.wait(seconds);
  expect(level.isShown('bgMask')).toBe(true);
  await game.drag({ x: 670, y: 224 }, { x: 160, y: 534 });
  await game.wait(3);
  expect([level.actionNum, level.isShown('bgMask'), level.nodeOf('dragonBoatNPC').x]).toEqual([1, false, 750]);
});

test('a touch during the last line of the opening frees the hands, and leaves the line alone', async () => {
  await game.until(() => level.speaker('rowerSay').sayFrame?.active === true);
  const speak = vi.spyOn(level, 'speak');
  await game.tap({ x: 375, y: 1300 });
  expect([level.isShown('bgMask'), speak.mock.calls]).toEqual([false, []]);
});

describe('when the rivals are gone', () => {
  beforeEach(() => game.wait(14));

  test('double speed counts once, however often it is tapped', async () => {
    await game.tap('phoneTouchNode');
    await game.wait(0.7);
    await game.tap('speedTouchNode');
    await game.tap('doubleSpeedTouchNode');
    await game.tap({ x: 591, y: 683 });
    await game.wait(3);
    expect([level.actionNum, level.isShown('phoneTouchNode'), level.isShown('bgMask')]).toEqual([1, false, false]);
  });

  test('a touch beside the video closes it, and it can be opened again', async () => {
    await game.tap('phoneTouchNode');
    await game.wait(0.7);
    await game.drag({ x: 84, y: 664 }, { x: 430, y: 504 });
    expect(level.isShown('phonePopNode')).toBe(true);
    await game.tap({ x: 374, y: 134 });
    expect([level.isShown('phonePopNode'), level.isShown('phoneMask')]).toEqual([false, false]);
    await game.tap('phoneTouchNode');
    await game.wait(0.7);
    await game.tap('speedTouchNode');
    await game.tap('doubleSpeedTouchNode');
    await game.wait(3);
    expect([level.actionNum, level.isShown('phoneTouchNode')]).toEqual([1, false]);
  });

  test('whoever pulls at the nightcap hears what wakes the dragon', async () => {
    await game.drag({ x: 610, y: 704 }, { x: 720, y: 814 });
    expect(game.text('rowerSay')).toContain('鼓声');
  });

  test.each([160, 420])('the shark that is dragged to %i during a speed-up has to wait, and comes aboard after it', async (x) => {
    await game.drag('albumenPowderDrag', 'dragonBoatConnector');
    await game.wait(0.4);
    for (const isAboard of [false, true]) {
      await game.drag(level.nodeOf('sharkDrag').worldPosition, { x, y: 380 });
      expect(game.isShown('waitSign')).toBe(!isAboard);
      await game.wait(5);
      expect([game.isShown('waitSign'), level.isDone('Shark')]).toEqual([false, isAboard]);
    }
  });

  test('a tap on what lies aboard is no speed-up, and a rower put back stays out of the race', async () => {
    await game.tap('cattailDrag');
    await game.drag('peopleDrag', 'dragonBoatConnector');
    await game.wait(0.5);
    expect([level.actionNum, level.nodeOf('cattailDrag').scale, level.isShown('dragonBoat1.langhua_21')]).toEqual([0, 1, true]);
    expect([level.isDecided, level.isShown('player1'), level.nodeOf('peopleDrag').opacity]).toEqual([false, false, 255]);
  });

  test('who grabs the helicopter by its belly gets the rotor, and the drum asks for its stick until it has it', async () => {
    await game.tap('drumTouchNode');
    expect(level.speaker('rowerSay').sayFrame?.active).toBe(true);
    await game.drag({ x: 540, y: 934 }, 'dragonBoatConnector');
    await game.wait(3);
    await game.drag('drumstickDrag', 'dragonBoatConnector');
    await game.wait(3);
    expect([level.actionNum, level.isShown('copter'), level.isShown('drumTouchNode')]).toEqual([2, false, false]);
  });
});
