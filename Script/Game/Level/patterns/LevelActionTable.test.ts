/*
 * Puts the table-driven levels through their paces: each class below is little more than an
 * `actionConfig`, and the tests carry out its rows by touch or call `actionBegin`, `actionFinish`
 * and `addSpeedNum` directly. What they watch is the score or meter, the hints, the moment
 * `isDecided` turns true, and the popup. That moment usually lies before the last line and the
 * popup well after it, so the waits are measured against `sound1`, which lasts 2 seconds.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { engine } from 'engine';
import { item, rehearse, speaker, text, thing } from 'tools/workbench/rehearsal';
import { afterEach, expect, test, vi } from 'vitest';
import {
  type ActionEntry,
  LevelActionTable,
  LevelPhotoFix,
  LevelProgressCounter,
  LevelStackClimb,
  LevelTwoSideSort,
  LevelValueMeter,
  level,
  type PieceEntry,
  type SortEntry,
  withActionTable,
} from '..';
import { LevelUseMoney } from '../money/LevelUseMoney';

afterEach(() => engine.reset());

const lines = { sound1: 2 };
const soundName = 'level1234.sound1';
const nowhere = { x: 40, y: 1300 };
const hidden = { active: false };
const tips = () => GameData.stepTipsHasBeenShown;

@level('Table_1234')
class Table extends LevelActionTable {
  /**
   * Hat and lamp together take off 30 + 70 = 100, just what the meter has to lose, so the lamp is
   * the winning action. The bomb and the decoy have no `reduceNum` and no part in that sum.
   */
  override actionConfig: Record<string, ActionEntry> = {
    hat: { item: '#hat', still: 'wornHat', without: 'bald', tipIndex: 0, reduceNum: 30 },
    lamp: { tap: 'lamp', needs: 'hat', soundName, tipIndex: 1, reduceNum: 70 },
    bomb: { item: 'bomb', loses: true, warns: true, soundName },
    decoy: { item: 'decoy', warns: true },
  };
  override meter = new LevelValueMeter(this, { start: 100, goal: 0, unit: ' kg', rolls: true });

  isLit = false;

  override startGame() {
    this.giveItemsTo('zone');
  }

  lampGiven() {
    this.isLit = true;
  }
}

const table = () =>
  rehearse<Table>(
    'Table_1234',
    [
      text('numLabel'),
      thing('zone', 0, 300),
      thing('wornHat', -200),
      thing('bald', -200, 0, hidden),
      item('#hat', -200, 0, { opacity: 0 }),
      thing('lamp'),
      item('bomb', 200),
      item('decoy', 200, 200),
    ],
    { lines },
  );

test('a table: a miss puts the thing back, an action waits for the one it needs, and the last stops the clock before its line', async () => {
  const { level, player, popups } = await table();
  expect(player.text('numLabel')).toBe('100 kg');
  await player.tap('lamp');
  await player.drag('#hat', nowhere);
  // The lamp was tapped before the hat was off, so it did nothing: no hint, and `lampGiven` was
  // not called. The missed hat is back on the head.
  expect([level.meter.value, level.isShown('wornHat'), level.isShown('bald'), tips(), level.isLit]).toEqual([100, true, false, [], false]);

  await player.drag('#hat', 'zone');
  expect([level.meter.value, level.isShown('wornHat'), level.isShown('bald'), level.isDecided]).toEqual([70, false, true, false]);
  await player.wait(0.2);
  await player.tap('lamp');
  // The level is decided with the tap, while the lamp's line has yet to be heard. The bomb dropped
  // next falls into that time and must not turn the win into a loss.
  expect([level.isDecided, level.gameEnd, tips(), level.isLit]).toEqual([true, false, [0, 1], true]);
  await player.drag('bomb', 'zone');
  await player.wait(6);
  expect([player.text('numLabel'), popups]).toEqual(['0 kg', ['GameWinPopup']]);
});

test('a trap warns, counts nothing, and nothing wins during its line', async () => {
  const { level, player, popups } = await table();
  await player.drag('bomb', 'zone');
  // Falls into the bomb's line. The hat would normally take off 30 and mark hint 0, but the meter
  // stays at 100 and only the last hint, 2, is given.
  await player.drag('#hat', 'zone');
  await player.wait(3);
  expect([level.meter.value, tips(), popups]).toEqual([100, [2], ['GameOverPopup']]);
});

test.each([
  ['#hat', 1],
  ['decoy', 0],
  ['bomb', 0],
])('"%s" is praised %i times', async (thing, times) => {
  const { level, player } = await table();
  const heard = vi.spyOn(level, 'playEffect');
  await player.drag(thing, 'zone');
  expect(heard).toHaveBeenCalledTimes(times);
});

test.each([false, true])('actions that still play are marked and reckoned with; a level that goes on: %s', async (goesOn) => {
  const { level, player, popups } = await table();
  level.goesOn = goesOn;
  // Begun by hand and never finished, so the meter stays at 100 and no popup comes. The hint is
  // marked at the start all the same, and the level is decided as soon as the actions under way
  // would reach the goal, unless it goes on.
  level.actionBegin('hat');
  expect([tips(), level.isDecided]).toEqual([[0], false]);
  level.actionBegin('lamp');
  await player.wait(3);
  expect([level.isDecided, level.meter.value, popups]).toEqual([!goesOn, 100, []]);
});

@level('Counter_1234')
class Counter extends LevelProgressCounter {
  override totalNum = 3;
}

test('a counter shows its points, and ends once, a second after the last line', async () => {
  const counter = thing('numProgress', 0, 0, { children: [text('oneNum'), text('totalNum')] });
  const { level, player } = await rehearse<Counter>('Counter_1234', [counter, text('weightLabel'), speaker('manSay')], { lines });
  const heard: string[] = [];
  level.allActionsDone = () => void heard.push('end');
  level.addSpeedNum(2, 1);
  expect([player.text('oneNum'), player.text('weightLabel'), tips(), level.isDecided]).toEqual(['2', '2', [1], false]);
  // 2 + 1 reaches the total of 3, so this is the last line. The further point added straight after
  // it must not bring a second end.
  level.addSpeedNum(1, -1, soundName, 'manSay', () => heard.push('line'));
  level.addSpeedNum();
  // At 2.5 seconds the line is over and its callback has run; the end follows at about 3, one
  // second after the line.
  await player.wait(2.5);
  expect([heard, level.isDecided]).toEqual([['line'], true]);
  await player.wait(1);
  expect(heard).toEqual(['line', 'end']);
});

@level('Photo_1234')
class Photo extends LevelPhotoFix {
  override actionConfig: Record<string, ActionEntry> = {
    hats: { showNodeArr: ['rightHats'] },
    gaze: { slide: ['face', MovingDir.LEFT] },
    hair: { doubleTap: 'hair' },
  };
  override totalNum = 3;

  override startGame() {
    super.startGame();
    // Either hat may be dragged, onto the head that wears the other. Both ways carry out the one
    // action `hats`, so it counts once and puts `rightHats` in place of all four pictures.
    this.exchange('hats', { item: 'cap', still: 'wornCap', to: 'wornVeil' }, { item: 'veil', still: 'wornVeil', to: 'wornCap' });
  }
}

test.each([
  ['cap', 'wornVeil'],
  ['veil', 'wornCap'],
])('a photo: %s on %s mends both heads, and every fault counts once', async (hat, head) => {
  const hats = [thing('wornCap', -200), thing('wornVeil', 200), item('cap', -200), item('veil', 200)];
  const nodes = [thing('rightHats', 0, 0, hidden), ...hats, thing('face', 0, 300), thing('hair', 0, -300)];
  const { level, player, popups } = await rehearse<Photo>('Photo_1234', nodes);
  await player.drag(hat, head);
  expect(['rightHats', 'cap', 'veil', 'wornCap', 'wornVeil'].filter((name) => level.isShown(name))).toEqual(['rightHats']);
  // The second slide finds the fault already mended: hats and gaze make 2, not 3.
  for (const _ of [1, 2]) await player.slide('face', 'left');
  expect(level.speedNum).toBe(2);
  await player.doubleTap('hair');
  await player.wait(4);
  expect(popups).toEqual(['GameWinPopup']);
});

@level('Pose_1234')
class Pose extends LevelPhotoFix {
  override actionConfig: Record<string, ActionEntry> = {
    left: { tap: 'left' },
    right: { tap: 'right' },
    both: { tap: 'both', needs: ['left', 'right'] },
  };
  override totalNum = 3;
}

test.each([
  ['left', 'right'],
  ['right', 'left'],
])('a fix that needs two others waits for %s and %s; the finale comes with the last', async (first, second) => {
  const nodes = [thing('left', -200), thing('right', 200), thing('both', 0, 300), thing('finale', 0, -300, hidden)];
  const { level, player } = await rehearse<Pose>('Pose_1234', nodes);
  // `both` is tapped when only one of its two needs is met, and is refused. That leaves a count of
  // 2 and the finale hidden until it is tapped again.
  for (const touch of [first, 'both', second]) await player.tap(touch);
  expect([level.speedNum, level.isShown('finale')]).toEqual([2, false]);
  await player.wait(0.2);
  await player.tap('both');
  expect([level.speedNum, level.isShown('finale')]).toEqual([3, true]);
});

@level('Pile_1234')
class Pile extends LevelStackClimb {
  stack: LevelStackClimb['stack'] = { pile: 'pile', climber: 'boy' };
  override actionConfig: Record<string, PieceEntry> = { box: { piece: 'box' }, fridge: { piece: 'fridge' } };
  override totalNum = 2;
}

// The fridge has its anchor at its foot and so stands at 0. Of its height of 200 the pile counts
// 150, and the box lies 50 above that, at 200. The box adds 75, so the climber rises by 225. On
// the ladder the heights of the rungs, 10 and 90, are used instead, whatever the size of the
// piece.
test.each([
  ['a pile', {}, [0, 150 + 50], 225],
  ['a pile whose pieces fall, two at once', { drops: true, seconds: 0.2 }, [0, 150 + 50], 225],
  ['a ladder', { slots: 'rungs', seconds: 1 }, [10, 90], 90 + 50],
])('%s grows in the order of the drops, and the climber ends on top', async (_, how, heights, risen) => {
  const rungs = thing('rungs', 0, 0, { children: [thing('lower', 0, 10), thing('upper', 0, 90)] });
  const pieces = [thing('box', 9, 9, hidden), thing('fridge', 9, 9, { ...hidden, height: 200, anchorY: 0 })];
  const { level, player } = await rehearse<Pile>('Pile_1234', [thing('pile'), thing('boy', 0, -40), rungs, ...pieces]);
  Object.assign(level.stack, how);
  level.actionFinish('fridge');
  // Shorter than the 0.2 and 1 second that two of the cases take for a piece, so the second sets
  // out while the first is still on its way.
  await player.wait(0.05);
  level.actionFinish('box');
  await player.wait(1.5);
  expect(level.nodeOf('pile').children.map(({ name, y, active }) => [name, Math.round(y), active])).toEqual([
    ['fridge', heights[0], true],
    ['box', heights[1], true],
  ]);
  // The boy starts at -40: a rise of 225 takes him to 185, one of 140 to 100.
  expect(level.nodeOf('boy').y).toBeCloseTo(risen - 40);
});

test('a piece that is heaved lies on the pile at once and counts after its line; a collapse leaves the lowest', async () => {
  const nodes = [thing('pile'), thing('boy'), thing('boySay', 0, 300), thing('box', 0, 0, hidden), thing('fridge', 0, 0, hidden)];
  const { level, player } = await rehearse<Pile>('Pile_1234', nodes, { lines });
  level.stack.along = ['boySay'];
  level.actionFinish('box');
  level.actionFinish({ piece: 'fridge', heave: soundName });
  await player.wait(1.9);
  // Just before the 2 second line ends the heaved fridge has not been counted, yet it already
  // decides the level. `boySay` has gone up with both pieces, 75 for each: 300 + 150 = 450.
  expect([level.speedNum, level.isDecided, level.nodeOf('boySay').y]).toEqual([1, true, 450]);
  level.allDiao();
  await player.wait(1);
  // The fridge's point has come in by now. In the collapse it is thrown 200 to the left, while the
  // box below it stays.
  expect([level.speedNum, level.nodeOf('box').x, level.nodeOf('fridge').x]).toEqual([2, 0, -200]);
});

@level('Sort_1234')
class Sort extends LevelTwoSideSort {
  sides = ['his', 'hers'] as const;
  /**
   * The sock has no `wrong`, so the other side merely gives it back; the ring has one, and there
   * the level is lost after the line. `next` brings the ring out once the sock's own line is over.
   */
  override actionConfig: Record<string, SortEntry> = {
    sock: { item: 'sock', to: 'his', soundName, next: 'ring' },
    ring: { item: 'ring', to: 'hers', wrong: { soundName } },
  };
  override totalNum = 2;
}

test.each([
  ['hers', 'GameWinPopup', 2],
  ['his', 'GameOverPopup', 1],
])('two sides: the sock forgives the wrong one; the ring on %s', async (side, popup, count) => {
  const nodes = [thing('his', -200, 300), thing('hers', 200, 300), item('sock', -200), item('ring', 200, 0, hidden)];
  const { level, player, popups } = await rehearse<Sort>('Sort_1234', nodes, { lines });
  await player.drag('sock', 'hers');
  await player.wait(0.2);
  await player.drag('sock', 'his');
  // The sock counts at the drop, but the ring waits for the line, hence the 2.1 seconds before it
  // is dragged.
  expect([level.speedNum, level.isShown('ring')]).toEqual([1, false]);
  await player.wait(2.1);
  await player.drag('ring', side);
  await player.wait(6);
  expect([popups, level.speedNum]).toEqual([[popup], count]);
});

/**
 * The mixin adds the table to a money level. With `actionMax` at 1 the bell alone wins, and no
 * piece is spent.
 */
@level('Money_1234')
class Money extends withActionTable(LevelUseMoney) {
  override actionConfig: Record<string, ActionEntry> = { bell: { tap: 'bell' } };
  override actionMax = 1;

  override startGame() {
    this.bindActions();
  }
}

test('a table stands on the base of another kind as well', async () => {
  const { level, player, popups } = await rehearse<Money>('Money_1234', [thing('bell')]);
  await player.tap('bell');
  await player.wait(4);
  expect([level instanceof LevelUseMoney, popups]).toEqual([true, ['GameWinPopup']]);
});
