import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { input, Node, stage } from 'engine';
import type { Player } from 'engine/driver/player';
import { openStage } from 'tools/popups/stage';
import { afterEach, beforeEach, expect, it } from 'vitest';

let player: Player;
let told = 0;

const count = () => {
  told++;
};

beforeEach(async () => {
  player = await openStage();
  told = 0;
  EventManager.getInstance().regisEvent(SysEvent.EVENT_SYS_PLAYER_CLICK, count);
  void PopupManager.getInstance().showAtOnce({ info: PopupConfig.ClickPopup, animTime: 0 });
  await player.wait(0.2);
});

afterEach(() => EventManager.getInstance().removeEvent(SysEvent.EVENT_SYS_PLAYER_CLICK, count));

const touch = async () => {
  input.press(0, { x: 300, y: 400 });
  input.lift(0, { x: 300, y: 400 });
  await player.wait(0.02);
};
const bursts = () => [player.node('skeShowing').children.length, player.node('skeHiding').children.length];

it('sparks at every touch, but not more often than ten times a second', async () => {
  await touch();
  await player.wait(0.05);
  await touch();
  expect([told, bursts()]).toEqual([1, [1, 0]]);
  await player.wait(0.1);
  await touch();
  expect([told, bursts()]).toEqual([2, [2, 0]]);
  expect(player.node('skeShowing').children[0].position).toEqual({ x: 300 - 375, y: 400 - 667 });
  await player.wait(0.6);
  expect(bursts()).toEqual([0, 2]);
  await touch();
  expect(bursts()).toEqual([1, 1]);
});

it('what lies below hears the same touch', async () => {
  const button = new Node('below');
  button.setContentSize(200, 200);
  stage.canvas?.node.addChild(button);
  let heard = 0;
  button.on('touchend', () => heard++);
  await player.tap('below');
  expect([heard, told]).toEqual([1, 1]);
});
