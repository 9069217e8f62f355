import { GameData } from 'Script/Game/Data/GameData';
import { engine, input, type Point } from 'engine';
import { item, rehearse, thing } from 'tools/workbench/rehearsal';
import { afterEach, expect, test } from 'vitest';
import { type Drag, LevelDramaBase, level } from './LevelDramaBase';

@level('LevelRaver12_1234')
class Kitchen extends LevelDramaBase {
  protected override initAnswers() {
    super.initAnswers();
    this.waitsFor(() => this.drag('#soup').isDrag, '#soup');
  }
  fishEnd = (drag: Drag) => this.feed(drag);
  soupEnd = (drag: Drag) => this.feed(drag);
  private feed(drag: Drag) {
    if (this.droppedOn(drag, '#cat')) this.hide(drag.currentTarget);
  }
}

const bone = { name: 'head', x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };
const face = { bones: [bone], slots: [{ name: 'eyes', bone: 'head', attachment: null }], attachments: {}, animations: {} };
const fish: Point = { x: 375, y: 567 };
const soup: Point = { x: 375, y: 267 };
const cat: Point = { x: 625, y: 567 };

/** A story has just begun: it keeps hands off everything, but for the soup, which is only too hot. */
async function start() {
  const { level, player } = await rehearse<Kitchen>(
    'LevelRaver12_1234',
    [
      thing('#cat', 250, -100),
      thing('#cook', 0, 10, { components: [{ type: 'Skeleton', rig: { $rig: face } } as never] }),
      item('#fish', 0, -100),
      item('#soup', 0, -400),
      item('#bread', -250, -100),
      thing('bubble', 0, 0, { active: false, components: ['SpeechFrame'] }),
    ],
    {
      front: [
        thing('shield', 0, 200, { width: 750, height: 900, components: ['InputBlocker'] }),
        thing('waitSign', 0, 0, { active: false }),
      ],
    },
  );
  level.drag('#soup').isDrag = false;
  const free = () => {
    level.hide('shield');
    level.drag('#soup').isDrag = true;
  };
  return { level, player, free };
}

afterEach(() => {
  GameData.covers.clear();
  engine.reset();
});

test.each([
  ['hands are free', (_: Kitchen, free: () => void) => free()],
  ['all is decided', (level: Kitchen) => level.decide()],
  ['a popup covers it', () => GameData.covers.add('popup')],
])('whoever comes too early sees an hourglass turn until %s, and nothing else', async (_, end) => {
  const { level, player, free } = await start();
  for (const touch of [() => player.tap(soup), () => player.drag(fish, cat)]) {
    await touch();
    await player.wait(0.1);
    expect([level.isShown('waitSign'), ...['#fish', '#soup', '#cat'].map((name) => level.nodeOf(name).sway)]).toEqual([
      true,
      null,
      null,
      null,
    ]);
  }
  await player.wait(30);
  const { angle } = level.nodeOf('waitSign');
  await player.wait(0.6);
  expect([level.isShown('waitSign'), level.nodeOf('waitSign').angle === angle]).toEqual([true, false]);
  end(level, free);
  await player.wait(0.4);
  expect(level.isShown('waitSign')).toBe(false);
  await player.wait(1);
  expect(['#fish', '#soup'].map((name) => [level.isShown(name), level.nodeOf(name).sway])).toEqual([
    [true, null],
    [true, null],
  ]);
});

test('the hourglass covers neither what is touched nor anybody', async () => {
  const { level, player } = await start();
  await player.tap(fish);
  const sign = level.nodeOf('waitSign').worldPosition;
  const touches = ['#fish', '#cook'].filter((name) => level.nodeOf(name).contains(sign));
  expect([touches, Math.hypot(sign.x - fish.x, sign.y - fish.y) < 200]).toEqual([[], true]);
});

test('the hourglass gives way to words that come up where it turns', async () => {
  const { level, player } = await start();
  await player.tap(fish);
  const [sign, bubble] = ['waitSign', 'bubble'].map((name) => level.nodeOf(name));
  bubble.setPosition(bubble.parent!.toLocal(sign.worldPosition));
  level.show(bubble);
  await player.wait(0.4);
  expect([level.isShown('waitSign'), bubble.contains(sign.worldPosition)]).toEqual([true, false]);
});

test('the hourglass turns below the finger if words are all over the place above', async () => {
  const { level, player } = await start();
  const bubble = level.nodeOf('bubble');
  bubble.setContentSize(750, 1000);
  bubble.setPosition(0, 350);
  level.show(bubble);
  await player.tap(fish);
  expect(bubble.contains(level.nodeOf('waitSign').worldPosition)).toBe(false);
});

test.each([
  ['from under a shield', '#fish', fish, () => {}, true],
  ['that was locked', '#soup', soup, () => {}, true],
  ['but never a trap', '#fish', fish, (level: Kitchen) => (level.traps = ['#fish']), false],
  ['nor one that was locked', '#soup', soup, (level: Kitchen) => (level.traps = ['#soup']), false],
  ['nor what has come there instead', '#bread', fish, swapFish, false],
  ['nor anything when all is decided', '#fish', fish, (level: Kitchen) => level.decide(), false],
])('a finger that is still down when hands are free takes up what it began on, %s', async (_, name, at, meanwhile, isTaken) => {
  const { level, player, free } = await start();
  const home = level.nodeOf(name).position;
  input.press(1, at);
  await player.wait(0.1);
  input.move(1, cat);
  await player.wait(1);
  meanwhile(level);
  free();
  await player.wait(0.2);
  const { x, y } = level.nodeOf(name).worldPosition;
  expect(Math.hypot(x - cat.x, y - cat.y) < 10).toBe(isTaken);
  input.lift(1, cat);
  await player.wait(0.3);
  expect(level.isShown(name)).toBe(!isTaken);
  if (name !== '#bread') expect(level.nodeOf(name).position).toEqual(isTaken ? expect.anything() : home);
});

function swapFish(level: Kitchen) {
  level.nodeOf('#bread').setPosition(level.nodeOf('#fish').position);
  level.hide('#fish');
}

test('of two fingers, the one that is still down has the thing', async () => {
  const { level, player, free } = await start();
  input.press(1, fish);
  input.press(2, { x: 125, y: 567 });
  await player.wait(0.1);
  input.lift(2);
  input.move(1, cat);
  await player.wait(0.1);
  free();
  await player.wait(0.1);
  input.lift(1, cat);
  await player.wait(0.2);
  expect(['#fish', '#bread'].map((name) => level.isShown(name))).toEqual([false, true]);
});
