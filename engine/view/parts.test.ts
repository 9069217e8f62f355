import { beforeEach, describe, expect, test } from 'vitest';
import { SpriteFrame, Texture } from '../assets/assets';
import { engine } from '../clock/clock';
import { createPlayer } from '../driver/player';
import { Node } from '../node/node';
import { stage } from '../stage/stage';
import { tween } from '../tween/tween';
import { Button } from './button';
import { ClipPlayer } from './clip-player';
import { EditBox } from './edit-box';
import { ProgressBar } from './progress-bar';
import { Sprite } from './sprite';

beforeEach(() => engine.reset());

const box = (name: string, parent = stage.scene!) => {
  const node = new Node(name);
  node.setContentSize(100, 100);
  node.setPosition(100, 100);
  parent.addChild(node);
  return node;
};
const frames = (count: number) => {
  for (let i = 0; i < count; i++) engine.advance(1 / 60);
};

test.each([
  [0.25, 50],
  [1, 200],
  [1.7, 200],
  [-1, 0],
])('progress %s makes a bar of %s', (progress, width) => {
  const bar = box('bar');
  const view = box('progress').addComponent(ProgressBar, { bar, totalLength: 200 });
  tween(view).to(0.1, { progress }).start();
  frames(6);
  expect(bar.width).toBeCloseTo(width);
  view.totalLength = 100;
  expect(bar.width).toBeCloseTo(width / 2);
});

test('a sprite gives its node the picture’s size only when told to', () => {
  const frame = new SpriteFrame('a', new Texture('a', { region: [0, 0, 1, 1], width: 30, height: 40, anchorX: 0.5, anchorY: 0.5 }));
  const node = box('sprite');
  const sprite = node.addComponent(Sprite, { frame });
  expect(node.width).toBe(100);
  sprite.natural = true;
  expect([node.width, node.height]).toEqual([30, 40]);
  sprite.frame = null;
  expect(node.clone().getComponent(Sprite)).toMatchObject({ frame: null, natural: true });
});

describe('a button', () => {
  test('gives way, clicks, and keeps the touch from what is above it', async () => {
    const heard: string[] = [];
    const panel = box('panel');
    panel.on('touchend', () => heard.push('panel'));
    const node = box('button', panel);
    node.setPosition(0, 0);
    node.scaleX = -1;
    const button = node.addComponent(Button);
    button.onClick(() => heard.push('handler'));
    node.on('click', () => heard.push('event'));
    node.on('touchstart', () => heard.push(`${node.scaleX}`));
    const player = createPlayer();
    await player.tap('button');
    expect([heard, node.scaleX]).toEqual([['-0.92', 'event', 'handler'], -1]);
    await player.drag('button', { x: 400, y: 400 });
    button.interactable = false;
    await player.tap('button');
    expect(heard.slice(3)).toEqual(['-0.92', '-1']);
  });

  test('`off` and `offOwner` do not reach what it listens for itself', async () => {
    let clicks = 0;
    const node = box('button');
    const button = node.addComponent(Button);
    button.onClick(() => clicks++);
    for (const kind of ['touchstart', 'touchend']) node.off(kind);
    node.offOwner(button);
    await createPlayer().tap('button');
    expect(clicks).toBe(1);
    button.clearClicks();
    await createPlayer().tap('button');
    expect(clicks).toBe(1);
  });
});

test('a clip moves nodes below, once or in a loop, and is current only after a play', () => {
  const node = box('player');
  const child = box('child', node);
  const track = (field: 'x' | 'angle', end: number) => ({
    path: 'child',
    field,
    keys: [
      [0, 0],
      [1, end],
    ] as [number, number][],
  });
  const player = node.addComponent(ClipPlayer, {
    clips: [
      { name: 'go', duration: 1, tracks: [track('x', 60)] },
      { name: 'swing', duration: 1, loop: true, tracks: [track('angle', 90)] },
    ],
  });
  expect(player.current).toBeNull();
  player.play();
  frames(30);
  expect(child.x).toBeCloseTo(30);
  frames(60);
  expect([child.x, player.current?.name]).toEqual([60, 'go']);
  player.play('swing');
  frames(80);
  expect(child.angle).toBeCloseTo(30);
  player.stop();
  frames(10);
  expect(child.angle).toBeCloseTo(30);
});

test('an edit box shows its hint, keeps to its rules and tells when the player has finished', () => {
  const node = box('edit');
  const edit = node.addComponent(EditBox, { hint: '输入页面', numeric: true, maxLength: 3 });
  const said: string[] = [];
  node.on('return', () => said.push(edit.text));
  frames(1);
  expect(node.child('line')!.colorAlpha).toBeLessThan(255);
  edit.finish('1a2b345');
  frames(1);
  expect([said, node.child('line')!.colorAlpha]).toEqual([['123'], 255]);
  expect(node.clone().children).toHaveLength(1);
});
