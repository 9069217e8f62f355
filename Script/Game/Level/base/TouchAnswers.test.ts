import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { engine, input, Sprite } from 'engine';
import type { NodeData } from 'jsx';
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

const start = async (front: NodeData[] = []) => {
  const stage = await rehearse<Parlour>(
    'LevelRaver12_1234',
    [
      thing('#wall', 0, 0, { width: 750, height: 1334 }),
      thing('#lamp', -250, 300),
      thing('#door', 100, 300),
      thing('#cat', 250, -100, { components: [eyes as never] }),
      thing('#dog', 250, -100, { active: false, components: [eyes as never] }),
      item('#bread', -250, -100),
      item('#fish', 0, -100),
      item('#soap', 0, -300),
      thing('curtain', 0, 0, { width: 750, height: 1334, active: false, components: ['InputBlocker'] }),
      speaker('catSay'),
    ],
    { lines: { sound1: 1 }, front },
  );
  // Somebody has had a turn.
  stage.level.isTimeStart = true;
  return stage;
};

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
  ['so does what is touched while a story keeps fingers off', false, ['#lamp']],
  ['but not when all is decided', true, []],
])('%s', async (_, isOver, nodding) => {
  const stage = await start();
  stage.level.show('curtain');
  if (isOver) stage.level.decide();
  await stage.player.tap({ x: 125, y: 967 });
  expect(moved(stage)).toEqual(nodding);
});

test.each([
  ['after one tap', 1],
  ['after several', 3],
])('while a story keeps fingers off, an hourglass asks to wait, and the thing only nods when hands are free: %s', async (_, taps) => {
  const sign = thing('waitSign', 0, 0, { active: false });
  const stage = await start([sign]);
  const { level, player } = stage;
  let tapped = 0;
  level.onClick('#lamp', () => tapped++);
  level.show('curtain');
  for (let i = 0; i < taps; i++) {
    await player.tap({ x: 125, y: 967 });
    await player.wait(0.4);
  }
  expect(level.isShown('waitSign')).toBe(true);
  await player.wait(2);
  expect([level.isShown('waitSign'), moved(stage)]).toEqual([false, []]);
  level.hide('curtain');
  await player.wait(0.2);
  expect(moved(stage)).toEqual(['#lamp']);
  await player.wait(1);
  expect(tapped).toBe(0);
});

const fish = { x: 375, y: 567 };
test.each([
  ['is carried there as soon as hands are free', (_: Parlour) => {}, true],
  ['is taken by an arm that has moved since', (level: Parlour) => Object.assign(level.nodeOf('#cat'), { x: 280, scaleX: 0.05 }), true],
  ['does not follow who has gone away', (level: Parlour) => level.nodeOf('#cat').setPosition(-250, 300), false],
  ['stays where it is when somebody else has come there meanwhile', (level: Parlour) => level.show('#dog'), false],
  ['stays when all is decided', (level: Parlour) => level.decide(), false],
  ['is forgotten after a long story', (_: Parlour) => {}, false, 11],
])('what is dragged somewhere too early %s', async (_, meanwhile, isTaken, seconds = 2) => {
  const { level, player } = await start();
  level.show('curtain');
  await player.drag(fish, '#cat');
  await player.wait(seconds);
  expect(level.isShown('#fish')).toBe(true);
  meanwhile(level);
  level.hide('curtain');
  await player.wait(0.6);
  expect(level.isShown('#fish')).toBe(!isTaken);
});

test('a thing that moves on under the finger is brought as well', async () => {
  const { level, player } = await start();
  level.show('curtain');
  input.press(1, fish);
  await player.wait(0.1);
  level.nodeOf('#fish').x -= 150;
  input.lift(1, level.nodeOf('#cat').worldPosition);
  await player.wait(0.1);
  level.hide('curtain');
  await player.wait(0.6);
  expect(level.isShown('#fish')).toBe(false);
});

test('of several things, the last one that was held out is brought, and no tap is made again', async () => {
  const { level, player } = await start();
  const said = vi.spyOn(level, 'speak');
  let tapped = 0;
  level.onClick('#lamp', () => tapped++);
  level.show('curtain');
  await player.drag({ x: 125, y: 567 }, '#cat');
  await player.drag(fish, '#cat');
  await player.tap({ x: 125, y: 967 });
  level.hide('curtain');
  await player.wait(1.5);
  expect([level.isShown('#fish'), said.mock.calls, tapped]).toEqual([false, [], 0]);
});

test.each([
  ['under a popup', () => GameData.covers.add('popup')],
  ['while a finger is down', () => input.press(1, { x: 375, y: 1100 })],
  ['where the level would be lost', (level: Parlour) => (level.traps = ['#fish'])],
])('nothing is brought %s, nor afterwards', async (_, meanwhile) => {
  const { level, player } = await start();
  level.show('curtain');
  await player.drag(fish, '#cat');
  level.hide('curtain');
  meanwhile(level);
  await player.wait(0.6);
  GameData.covers.clear();
  input.lift(1);
  await player.wait(0.6);
  expect(level.isShown('#fish')).toBe(true);
});

test('before anybody had a turn, there is only the hourglass', async () => {
  const curtain = thing('curtain', 0, 0, { width: 750, height: 1334, components: ['InputBlocker'] });
  const sign = thing('waitSign', 0, 0, { active: false });
  const { level, player } = await rehearse<Parlour>('LevelRaver12_1234', [thing('#cat', 250, -100), item('#fish', 0, -100), curtain, sign]);
  await player.drag(fish, '#cat');
  expect(level.isShown('waitSign')).toBe(true);
  level.hide('curtain');
  await player.wait(0.6);
  expect(level.isShown('#fish')).toBe(true);
});

test('hands may become free while the finger is still on its way', async () => {
  const { level, player } = await start();
  level.show('curtain');
  const { x, y } = level.nodeOf('#cat').worldPosition;
  input.press(1, fish);
  await player.wait(0.1);
  level.hide('curtain');
  input.move(1, { x, y });
  await player.wait(0.1);
  input.lift(1, { x, y });
  await player.wait(0.6);
  expect(level.isShown('#fish')).toBe(false);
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
