/*
 * Runs PrefabManager on a bare stage whose one bundle, `Bars`, holds a prefab with the `Bar`
 * component and one without any component. The `show` helper sends a request with the canvas as
 * parent and waits for the load; the tests then compare the canvas's children, the arguments
 * `initialize` received and the log. All tests share one manager, so its list of overlays has to
 * be emptied before each.
 */
import { box, openBareStage, tree } from 'Script/Core/bare-stage';
import { component, log, Node, stage } from 'engine';
import type { Player } from 'engine/driver/player';
import { beforeEach, expect, it } from 'vitest';
import { BasePrefab } from '../UI/Base/BasePrefab';
import { PrefabManager } from './PrefabManager';

let heard: unknown[][];

@component('Bar')
class Bar extends BasePrefab {
  override initialize(...args: unknown[]) {
    // Thrown before the push, so `heard` holds only the arguments of calls that succeeded.
    if (args[0] === 'broken') throw new Error('torn');
    heard.push(args);
  }
}

const Nameless = { path: 'Prefab/Nameless', name: 'Nameless', bundleName: 'Bars', desc: '' };
/**
 * `name` has to equal the registered component name, because the manager looks the component up by
 * it.
 */
const info = { path: 'Prefab/Bar', name: 'Bar', bundleName: 'Bars', desc: '' };
const manager = PrefabManager.getInstance();
const shown = () => stage.canvas!.node.children.map(({ name }) => name);
let player: Player;

const show = async (more: object = {}) => {
  manager.show({ prefabInfo: info, parent: stage.canvas!.node, ...more });
  await player.wait(0.05);
};

beforeEach(async () => {
  const prefabs = {
    'Prefab/Bar': async () => tree('Bar', [box('bar', ['Bar'], [], { x: 5, y: 6 })]),
    'Prefab/Nameless': async () => tree('Nameless', [box('nameless')]),
  };
  player = await openBareStage({ Bars: { prefabs } });
  manager.handlerEnterBeginScene();
  heard = [];
});

it('puts an overlay in its place and hands it what it needs', async () => {
  await show({ offset: { x: 10, y: 100 }, args: [1, 'two'] });
  // The prefab's own place plus the offset: 5 + 10 = 15 and 6 + 100 = 106.
  expect([player.node('bar').position, heard]).toEqual([{ x: 15, y: 106 }, [[1, 'two']]]);
});

it('shows one of a name, a second only on demand, and a new one when the first has gone', async () => {
  // Before it has loaded, and after.
  await Promise.all([show(), show()]);
  await show();
  // The two simultaneous requests both pass the check in `show`, since nothing is recorded yet,
  // and the later one is dropped silently in `place`. The third request finds the record, and that
  // is what gets logged.
  expect([shown(), log.texts('log')]).toEqual([['bar'], expect.arrayContaining(['PrefabManager 不能重复 显示预制使: Bar'])]);
  await show({ repeat: true });
  expect(shown()).toEqual(['bar', 'bar']);
  // The manager isn't told of this: its records stay, and only `isValid` shows that the nodes have
  // gone.
  for (const node of stage.canvas!.node.children) node.destroy();
  await show();
  expect(shown()).toEqual(['bar']);
});

it('takes away what it has shown, and nothing else', async () => {
  await show();
  const stranger = new Node('stranger');
  stage.canvas!.node.addChild(stranger);
  manager.hide(stranger);
  player.node('bar').getComponent(Bar)!.hide();
  expect([shown(), manager.isShowingByPrefabInfo(info)]).toEqual([['stranger'], false]);
  await show();
  manager.destroy(info);
  expect(shown()).toEqual(['stranger']);
});

it.each<[string, object, string, string[]]>([
  ['can not be loaded', { prefabInfo: { ...info, path: 'Prefab/Nobody' } }, 'PrefabManager 加载预制体失败:{"path":"Prefab/Nobody"', []],
  ['lacks its component', { prefabInfo: Nameless }, 'PrefabManager 找不到对应名字的预制体', ['nameless']],
  ['breaks', { args: ['broken'] }, 'PrefabManager error =  Error: torn', ['bar']],
])('an overlay that %s is logged', async (_what, request, text, left) => {
  await show(request);
  expect(log.texts('error').some((line) => line.startsWith(text))).toBe(true);
  // With 'breaks', the node already hangs on the canvas when `initialize` throws, so it stays
  // there without a record.
  expect([shown(), manager.getShowingInfoByPrefabInfo(info)]).toEqual([left, null]);
});
