import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { engine, Sprite } from 'engine';
import { item, rehearse, speaker, thing } from 'tools/workbench/rehearsal';
import { afterEach, expect, test, vi } from 'vitest';
import { type Drag, LevelDramaBase, level } from './LevelDramaBase';

@level('LevelRaver12_1234')
class Parlour extends LevelDramaBase {
  breadEnd(drag: Drag) {
    if (this.droppedOn(drag, '#cat')) this.speak('catSay', 'level1234.sound1');
  }
  fishEnd(drag: Drag) {
    if (this.droppedOn(drag, '#cat')) this.hide('#fish');
  }
}

const bone = { name: 'head', x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };
const face = { bones: [bone], slots: [{ name: 'eyes', bone: 'head', attachment: null }], attachments: {}, animations: {} };
const eyes = { type: 'Skeleton', rig: { $rig: face } };

const start = () =>
  rehearse<Parlour>(
    'LevelRaver12_1234',
    [
      thing('#wall', 0, 0, { width: 750, height: 1334 }),
      thing('#lamp', -250, 300),
      thing('#door', 100, 300),
      thing('#cat', 250, -100, { components: [eyes as never] }),
      item('#bread', -250, -100),
      item('#fish', 0, -100),
      item('#soap', 0, -300),
      speaker('catSay'),
    ],
    { lines: { sound1: 1 } },
  );

const moved = ({ level }: { level: Parlour }) =>
  ['#wall', '#lamp', '#door', '#cat', '#bread', '#fish', '#soap'].filter((name) => level.nodeOf(name).sway);

afterEach(() => engine.reset());

test.each([
  ['decoration nods', '#lamp', ['#lamp']],
  ['so does a thing to drag', '#bread', ['#bread']],
  ['the painted wall does not', { x: 375, y: 1100 }, []],
])('under a tap %s, and all stays where it is', async (_, target, nodding) => {
  const stage = await start();
  const places = () =>
    ['#lamp', '#bread'].map((name) => {
      const { position, angle, scaleY } = stage.level.nodeOf(name);
      return [position, angle, scaleY];
    });
  const before = places();
  await stage.player.tap(target as string);
  await stage.player.wait(0.05);
  expect([moved(stage), places()]).toEqual([nodding, before]);
  await stage.player.wait(0.4);
  expect(moved(stage)).toEqual([]);
});

test.each([
  ['goes to what is seen there', 140, 1, ['#sofa']],
  ['finds what a thumb has just missed', 10, 0, ['#baby']],
  ['leaves alone what is further away', 30, 0, []],
])('a tap beside an odd shape, where only a part of its box is painted, %s', async (_, gap, sofas, nodding) => {
  const sofa = sofas ? [thing('#sofa', 0, 0, { width: 500 })] : [];
  const { level, player } = await rehearse<Parlour>('LevelRaver12_1234', [...sofa, thing('#baby', 0, 0, { width: 400 })]);
  const { frame } = level.nodeOf('#baby').getComponent(Sprite)!;
  vi.spyOn(frame!, 'isClearAt').mockImplementation((x) => x < 0.5);
  await player.tap({ x: 375 - gap, y: 667 });
  expect(['#sofa', '#baby'].filter((name) => level.findNode(name)?.sway)).toEqual(nodding);
});

test('what waits at no size leaves the answer to what is seen there', async () => {
  const jet = thing('#jet', 0, 0, { scaleX: 0, scaleY: 0 });
  const { level, player } = await rehearse<Parlour>('LevelRaver12_1234', [thing('#pistol', 0, 0), jet]);
  await player.tap('#pistol');
  expect([!!level.nodeOf('#jet').sway, !!level.nodeOf('#pistol').sway]).toEqual([false, true]);
});

test('quick taps in a row are answered once', async () => {
  const stage = await start();
  for (let i = 0; i < 5; i++) {
    await stage.player.tap('#lamp');
    await stage.player.wait(0.25);
  }
  expect(moved(stage)).toEqual([]);
  await stage.player.wait(0.5);
  await stage.player.tap('#lamp');
  expect(moved(stage)).toEqual(['#lamp']);
});

test.each([
  ['taps', ['tap', 'tap']],
  ['a pull that goes another way', ['slide']],
] as const)('what opens by a swipe shows the way under %s, and opens under the next pull', async (_, touches) => {
  const { level, player } = await start();
  let opened = 0;
  level.onSlide('#door', MovingDir.RIGHT, () => opened++);
  for (const touch of touches) {
    await (touch === 'tap' ? player.tap('#door') : player.slide('#door', 'up'));
    await player.wait(0.1);
    const { x = 0, y = 0 } = level.nodeOf('#door').sway ?? {};
    expect([x > 5, y, opened]).toEqual([true, 0, 0]);
    await player.wait(1);
  }
  await player.slide('#door', 'down');
  expect([moved({ level }), opened]).toEqual([[], 1]);
});

test('what opens by a swipe opens at the first one that is right', async () => {
  const stage = await start();
  let opened = 0;
  stage.level.onSlide('#door', MovingDir.RIGHT, () => opened++);
  await stage.player.slide('#door', 'right');
  expect([moved(stage), opened]).toEqual([[], 1]);
});

test.each([
  ['nobody wants shakes its head, and so does whoever it was offered to', '#soap', '#cat', ['#cat', '#soap']],
  ['is let go over a thing shakes its head, and the thing nods', '#soap', '#lamp', ['#lamp', '#soap']],
  ['the level has a line for goes home without a word', '#bread', '#cat', []],
  ['was taken has no reason to', '#fish', '#cat', []],
])('what %s', async (_, offered, to, shaking) => {
  const stage = await start();
  await stage.player.drag(offered, to);
  expect(moved(stage)).toEqual(shaking);
});

test('beside a magnifier the room itself nods, and not its copy in there', async () => {
  const lens = thing('lens', 250, -400, { components: ['Mask'], children: [thing('#lampInLens', -500, 700)] });
  const { level, player } = await rehearse<Parlour>('LevelRaver12_1234', [thing('#lamp', -250, 300), lens]);
  await player.tap('#lamp');
  await player.wait(0.05);
  expect(['#lamp', '#lampInLens'].filter((name) => level.nodeOf(name).sway)).toEqual(['#lamp']);
});
