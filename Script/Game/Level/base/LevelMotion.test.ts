import { engine } from 'engine';
import { rehearse, text, thing } from 'tools/workbench/rehearsal';
import { afterEach, expect, test, vi } from 'vitest';
import { LevelDramaBase, level } from './LevelDramaBase';

@level('LevelRaver12_1234')
class Trial extends LevelDramaBase {}

afterEach(() => {
  engine.reset();
  vi.restoreAllMocks();
});

test('what is flipped keeps its face and its feet while it grows', async () => {
  const { level, player } = await rehearse<Trial>('LevelRaver12_1234', [thing('cat', 0, 0, { scaleX: -0.5, scaleY: 0.5 })]);
  const cat = level.nodeOf('cat');
  level.pulse('cat', 2, 1);
  await player.wait(1);
  expect([cat.scaleX, cat.scaleY]).toEqual([expect.closeTo(-1, 1), expect.closeTo(1, 1)]);
  level.calm('cat');
  level.scaleTo('cat', 2, 0.1);
  await player.wait(0.2);
  expect([cat.scaleX, cat.scaleY]).toEqual([-2, 2]);
});

test('who has waited for a movement finds it ended, whatever the frames did', async () => {
  const { level, player } = await rehearse<Trial>('LevelRaver12_1234', [thing('cat'), thing('dog')]);
  const [cat, dog] = [level.nodeOf('cat'), level.nodeOf('dog')];
  const seen: number[] = [];
  function* walk() {
    for (const x of [10, 20, 30]) {
      yield level.moveTo('cat', x, 0, 0.11);
      seen.push(cat.x);
    }
    yield level.moveBy('cat', 10, 0, 0.11);
    // Nothing of the way is left to push it on.
    cat.x = 0;
  }
  level.play(walk());
  level.after(level.fadeTo('dog', 0, 0.11), () => seen.push(dog.opacity));
  await player.wait(1);
  expect([seen, cat.x]).toEqual([[10, 0, 20, 30], 0]);
});

test('a scene changes when the curtain is all the way down', async () => {
  const { level, player } = await rehearse<Trial>('LevelRaver12_1234', []);
  const black = level.black!;
  const seen: number[] = [];
  level.play(level.changeScene(() => seen.push(black.opacity), '', 0.11));
  await player.wait(1);
  expect([seen, black.active]).toEqual([[255], false]);
});

test('a movement that stood while its node was hidden is not cut short by others', async () => {
  const { level, player } = await rehearse<Trial>('LevelRaver12_1234', [thing('cat', 0, 0, { active: false })]);
  level.moveTo('cat', 100, 0, 1);
  level.after(0.9, () => level.show('cat'));
  level.after(1.2, () => {});
  await player.wait(1.3);
  expect(level.nodeOf('cat').x).toBeLessThan(50);
  await player.wait(0.7);
  expect(level.nodeOf('cat').x).toBe(100);
});

test('of pictures that take turns one is seen, from the first moment on', async () => {
  const wings = ['up', 'down'];
  const { level, player } = await rehearse<Trial>(
    'LevelRaver12_1234',
    wings.map((name) => thing(name)),
  );
  const seen = () => wings.filter((name) => level.nodeOf(name).opacity);
  level.flap(wings, 0.2);
  expect(seen()).toEqual(['up']);
  await player.wait(0.25);
  expect(seen()).toEqual(['down']);
});

test('scenery that runs past changes its pace without a jump', async () => {
  const { level, player } = await rehearse<Trial>('LevelRaver12_1234', [thing('road', 0, 0, { children: [thing('a'), thing('b')] })]);
  const road = level.nodeOf('road');
  level.runPast('road', 1);
  await player.wait(0.5);
  const before = road.x;
  expect(before).toBeCloseTo(-50, -1);
  level.runPast('road', 4);
  await player.wait(1);
  expect(road.x).toBeCloseTo(before - 25, -1);
  await player.wait(2);
  expect(road.x).toBeCloseTo(before - 75 + 100, -1);
});

test('a number rolls to another and stops there', async () => {
  const { level, player } = await rehearse<Trial>('LevelRaver12_1234', [text('weight', '5200')]);
  level.rollNumber('weight', 5200, 240, 1, ' kg');
  await player.wait(0.5);
  expect(Number.parseInt(player.text('weight'), 10)).toBeGreaterThan(2000);
  await player.wait(0.6);
  expect(player.text('weight')).toBe('240 kg');
});

test('what fades away is hidden only at the end, and can fade in again', async () => {
  const { level, player } = await rehearse<Trial>('LevelRaver12_1234', [thing('ghost')]);
  const ghost = level.nodeOf('ghost');
  level.fadeAway('ghost', 1);
  await player.wait(0.5);
  expect([ghost.active, ghost.opacity]).toEqual([true, expect.closeTo(128, -1)]);
  await player.wait(0.6);
  expect(ghost.active).toBe(false);
  await player.wait(level.fadeIn('ghost', 1) + 0.1);
  expect([ghost.active, ghost.opacity]).toEqual([true, 255]);
});

test('the noise of a tool ends with the work', async () => {
  const { level, player } = await rehearse<Trial>('LevelRaver12_1234', [], { lines: { saw: 1 } });
  vi.spyOn(level, 'skeleton').mockReturnValue({ setAnimation() {} } as never);
  level.work('sawSpine', 'saw!', 2);
  await player.wait(1.5);
  expect(player.sounds()).toEqual(['saw!']);
  await player.wait(1);
  expect(player.sounds()).toEqual([]);
});
