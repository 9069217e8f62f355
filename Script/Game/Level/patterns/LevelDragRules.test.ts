import { GameData } from 'Script/Game/Data/GameData';
import { engine } from 'engine';
import { item, rehearse, thing } from 'tools/workbench/rehearsal';
import { afterEach, expect, test } from 'vitest';
import { LevelDragRules, level, type TouchNodeDo } from '..';

afterEach(() => engine.reset());

@level('Rules_1234')
class Rules extends LevelDragRules {
  allTouchNodeDo: Record<string, TouchNodeDo> = {
    ladle: { item: 'ladle', to: 'pot', stays: true, closes: true, func: () => this.stir(), tipIndex: 1 },
    lid: { tap: 'lid', uncounted: true, func: () => this.show('salt') },
    salt: { item: 'salt', to: 'pot' },
    milk: { item: 'milk', func: () => this.sip(), scheduleTime: 1 },
  };
  override totalNum = 3;

  override startGame() {
    this.allTouchCheck('man');
  }

  *stir() {
    yield this.moveTo('ladle', 0, 400, 2);
  }

  *sip() {
    yield 5;
  }
}

const things = [item('ladle', -200), item('salt', 0, 0, { active: false }), item('milk', 200), thing('lid', 0, -300)];
const kitchen = () => rehearse<Rules>('Rules_1234', [thing('pot', -200, 300), thing('man', 200, 300), ...things]);

test('a deed is marked at once and counted after its story, or at its own time; a step on the way is not', async () => {
  const { level, player } = await kitchen();
  await player.tap('lid');
  await player.drag('ladle', 'pot');
  expect([level.speedNum, GameData.stepTipsHasBeenShown]).toEqual([0, [1]]);
  await player.drag('milk', 'man');
  await player.wait(1.1);
  expect(level.speedNum).toBe(1);
  await player.wait(1);
  expect([level.speedNum, level.isShown('ladle'), level.nodeOf('ladle').y, level.drag('ladle').isDrag]).toEqual([2, true, 400, false]);
});

test('a closed zone refuses things until it is shown again; the last deed decides while others still play', async () => {
  const pot = { x: 175, y: 967 };
  const { level, player, popups } = await kitchen();
  await player.tap('lid');
  await player.drag('ladle', 'pot');
  await player.drag('salt', pot);
  expect([level.isShown('pot'), level.isShown('salt'), level.connectorList]).toEqual([false, true, ['pot', 'man']]);
  level.showAllConnector();
  await player.wait(0.2);
  await player.drag('salt', pot);
  await player.drag('milk', 'man');
  expect([level.speedNum, level.isDecided]).toEqual([1, true]);
  await player.wait(6);
  expect(popups).toEqual(['GameWinPopup']);
});
