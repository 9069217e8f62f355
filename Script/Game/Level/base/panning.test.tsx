import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { engine } from 'engine';
import type { NodeData } from 'jsx';
import { rehearse, thing } from 'tools/workbench/rehearsal';
import { afterEach, expect, test } from 'vitest';
import { Speaker } from '../scene';
import { LevelDramaBase, level } from './LevelDramaBase';

@level('LevelRaver12_1234')
class Yard extends LevelDramaBase {
  override isMove = true;
  override isScale = true;
}

const whole = { width: 2000, height: 2000 };
const start = (nodes: NodeData[], background: NodeData = whole) =>
  rehearse<Yard>('LevelRaver12_1234', nodes, { background, lines: { sound1: 5 } });
/** In a corner beyond the frame. */
const gate = thing('gate', 900, 900);
afterEach(() => engine.reset());

test.each([
  ['a picture that is too low grows', [], 1.334],
  ['a place that is painted beyond the box is left alone', [thing('place', 0, 0, { width: 2000, height: 1734 })], 1],
])('no gap is seen: %s', async (_, nodes, scale) => {
  const { level } = await start(nodes, { width: 2000, height: 1000 });
  expect(level.bg.scale).toBeCloseTo(scale);
});

test('nor when a script makes the picture small, or the screen changes its shape', async () => {
  const { level, player } = await start([]);
  level.bg.scale = 0.3;
  await player.wait(0.1);
  expect(level.bg.scale).toBeCloseTo(0.667);
  level.bg.x = 290;
  level.bg.parent!.width = 1000;
  await player.wait(0.1);
  expect(level.bg.x).toBeCloseTo(167);
});

test.each([
  ['shows all there is to do stays', [thing('hat', 300, 500)], [0, 0]],
  ['goes on beside its frame moves only that way', [thing('hat', 600, 0)], [-70, 0]],
  ['goes on above it, too', [gate], [-70, -70]],
])('under a drag that misses, a stage that %s', async (_, nodes, place) => {
  const { level, player } = await start(nodes);
  await player.drag({ x: 375, y: 667 }, { x: 275, y: 567 });
  expect([level.bg.x, level.bg.y].map(Math.round)).toEqual(place);
});

test('a stage goes no further than there is something to see, and back again', async () => {
  // It has got its edge over the frame by a little.
  const { level, player } = await start([thing('hat', 0, 640)]);
  const places: number[] = [];
  for (const to of [367, 367, 967, 967]) {
    await player.drag({ x: 375, y: 667 }, { x: 375, y: to });
    places.push(Math.round(level.bg.y));
  }
  expect(places).toEqual([-103, -103, 0, 0]);
  // Nothing is left there, but who drags it again must not think that the game hangs.
  level.hide('hat');
  await player.drag({ x: 375, y: 667 }, { x: 375, y: 367 });
  expect(Math.round(level.bg.y)).toBe(-103);
});

test('a stage that is larger than the screen shows it at the start, and stays where it is', async () => {
  const seen = async (things: NodeData[]) => {
    const { level, player } = await start(things);
    const ways: number[] = [];
    for (let i = 0; i < 25; i++) {
      await player.wait(0.1);
      ways.push(level.bg.x);
    }
    return [Math.min(...ways) < -30, Math.max(...ways) > 80, Math.abs(Math.round(level.bg.x))];
  };
  expect(await seen([thing('hat', 600, 0), thing('bag', -600, 0)])).toEqual([true, true, 0]);
  expect(await seen([thing('hat', 600, 0)])).toEqual([true, false, 0]);
  expect(await seen([thing('hat', 300, 0)])).toEqual([false, false, 0]);
});

test.each([
  ['stays', false],
  ['goes', true],
])('a swipe that opens a door, which %s, pans nothing; the next one does', async (_, goes) => {
  const { level, player } = await start([thing('door'), gate]);
  let opened = 0;
  level.onSlide('door', MovingDir.LEFT, () => {
    opened++;
    if (goes) level.hide('door');
  });
  await player.slide('door', 'left', 300);
  expect([opened, level.bg.x]).toEqual([1, 0]);
  await player.slide({ x: 375, y: 667 }, 'left', 300);
  expect(level.bg.x).toBeCloseTo(-210);
});

test.each([
  ['onClick', 1, 0.1],
  ['onceClick', 1, 0.1],
  ['onDoubleClick', 2, 0.1],
  ['onTouch', 1, 1.2],
] as const)('a pan does nothing to what it began on, though that goes along under the finger: %s', async (binding, times, seconds) => {
  const { level, player } = await start([thing('door', 0, 0, { width: 400 }), gate]);
  let count = 0;
  level[binding]('door', () => count++);
  const pull = async (way: number) => {
    const { x, y } = level.nodeOf('door').worldPosition;
    for (let i = 0; i < times; i++) await player.drag({ x, y }, { x: x + way, y }, { seconds });
  };
  await player.wait(0.2);
  await pull(-70);
  expect([count, level.bg.x < -40]).toEqual([0, true]);
  // A thumb trembles.
  await pull(25);
  expect(count).toBe(1);
});

test('where the picture can’t go on, what is dragged counts as tapped', async () => {
  const { level, player } = await start([thing('door', 600, 0, { width: 400 }), gate]);
  let count = 0;
  level.onClick('door', () => count++);
  level.bg.x = -625;
  await player.drag('door', { x: 275, y: 667 });
  expect([count, level.bg.x]).toEqual([1, -625]);
});

test('a bubble keeps its size, and points at its speaker', async () => {
  const { level, player } = await start([<Speaker name="manSay" at={[50, 0]} leans="left" />]);
  level.speak('manSay', 'level1234.sound1');
  const seen = async (zoom: number) => {
    level.bg.scale = zoom;
    await player.wait(0.1);
    const [corner, , opposite] = level.nodeOf('sayFrame').corners();
    const [tail, speaker] = ['tail', 'manSay'].map((name) => level.nodeOf(name).toWorld({ x: 0, y: 0 }));
    return [opposite.x - corner.x, corner.y - opposite.y, tail.x - speaker.x + 1, tail.y - speaker.y].map(Math.round);
  };
  const usual = await seen(1);
  expect([await seen(0.7), await seen(2)]).toEqual([usual, usual]);
});
