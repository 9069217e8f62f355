import { openBareStage } from 'Script/Core/bare-stage';
import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { component, log, Node, stage } from 'engine';
import type { Player } from 'engine/driver/player';
import { beforeEach, expect, it, vi } from 'vitest';
import type { PopupInfo } from '../infos';
import { BasePopup } from './BasePopup';

let calls: string[];

@component('Letter')
class Letter extends BasePopup<{ text?: string }> {
  override init({ text }: { text?: string }) {
    calls.push(`init ${text}`);
  }
  override updateDisplay({ text }: { text?: string }) {
    calls.push(`display ${text}`);
  }
  override onShow() {
    calls.push('shown');
  }
  override onHide(flag: boolean) {
    calls.push(`hidden ${flag}`);
  }
}

const info: PopupInfo = { path: 'Prefab/Letter', name: 'Letter', bundleName: 'Letter', desc: '' };
let player: Player;
let popup: Letter;
const layer = (name: string) => popup.node.child(name)!;
const look = () => [layer('background').opacity, layer('content').opacity, layer('content').scale].map((value) => +value.toFixed(2));

beforeEach(async () => {
  player = await openBareStage();
  calls = [];
  const node = new Node('letter');
  for (const name of ['background', 'content']) node.addChild(new Node(name));
  for (const each of [node, ...node.children]) each.setContentSize(300, 300);
  popup = node.addComponent(Letter);
});

/** Opened as the popup manager does it. */
function attach() {
  popup.recordViewParams({ info });
  popup.setFinishCallback(() => calls.push('finished'));
  stage.canvas!.node.addChild(popup.node);
}

function hearEvents() {
  const owner = {};
  const { EVENT_SYS_POPUP_SHOW, EVENT_SYS_POPUP_CLOSE } = SysEvent;
  for (const event of [EVENT_SYS_POPUP_SHOW, EVENT_SYS_POPUP_CLOSE])
    EventManager.getInstance().regisEvent<PopupInfo | null>(event, (about) => void calls.push(`${event} ${about?.name}`), owner);
}
hearEvents();

it('opens within its time and closes again, telling everyone on the way', async () => {
  attach();
  const opening = popup.show({ text: 'hello' }, 0.5);
  void opening?.then(() => calls.push('promise'));
  expect([look(), calls]).toEqual([
    [0, 0, 0.5],
    ['init hello', 'display hello', 'sysPopupShow Letter'],
  ]);
  await player.wait(0.4);
  expect(look()[0]).toBe(180);
  await player.wait(0.1);
  expect(look()).toEqual([180, 255, 1]);
  expect(calls.slice(3)).toEqual(['shown', 'promise']);

  calls = [];
  const closing = popup.hide(0.5, true);
  void closing.then(() => calls.push('promise'));
  expect(calls).toEqual(['sysPopupClose Letter']);
  await player.wait(0.1);
  expect(look()[0]).toBe(180);
  await player.wait(0.5);
  expect(calls.slice(1)).toEqual(['hidden true', 'finished', 'promise']);
  expect(popup.node.active).toBe(false);
});

it('without time it stands at once, and goes without a word', async () => {
  attach();
  void popup.show(undefined, 0);
  expect([look(), calls]).toEqual([
    [180, 255, 1],
    ['init undefined', 'display undefined', 'sysPopupShow Letter', 'shown'],
  ]);
  calls = [];
  void popup.hide(0);
  expect(calls).toEqual(['hidden false', 'finished']);
});

it.each([0.3, 0])('can be closed for good in %d s, which is told once', async (seconds) => {
  attach();
  void popup.show({}, 0);
  calls = [];
  void popup.hideRemove(seconds);
  await player.wait(0.4);
  expect(popup.node.isValid).toBe(false);
  expect(calls.filter((call) => call.startsWith('sys'))).toEqual(['sysPopupClose Letter']);
});

it('opens once, and not before it has loaded', () => {
  expect(popup.show({})).toBeUndefined();
  attach();
  expect(popup.show({})).toBeInstanceOf(Promise);
  expect(popup.show({})).toBeUndefined();
  expect(calls).toHaveLength(3);
});

it('nothing in it can be touched while it opens or closes', async () => {
  const tap = vi.fn();
  const front = new Node('front');
  front.setContentSize(50, 50);
  popup.node.addChild(front, 7);
  popup.onClick(front, tap);
  attach();
  void popup.show();
  await player.tap({ x: 375, y: 667 });
  expect(tap).not.toHaveBeenCalled();
  await player.wait(0.3);
  await player.tap('front');
  void popup.hide();
  await player.tap({ x: 375, y: 667 });
  expect(tap).toHaveBeenCalledOnce();
});

it('opened by hand it has nothing to tell', async () => {
  stage.canvas!.node.addChild(popup.node);
  void popup.show({}, 0);
  expect(calls).toContain('sysPopupShow undefined');
  void popup.hide();
  expect(log.texts('error')).toEqual(['BasePopup _params == null']);
});
