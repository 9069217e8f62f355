/*
 * Runs PopupManager on a bare stage whose bundles hold one small prefab each, and checks which
 * popups are open, what the requests answer and when input is blocked. Each test gets its own
 * manager, whose load callbacks write 'up' and 'down' into shields. Time moves only as far as the
 * player or the engine is told to advance it, so the waits are tied to the manager's delays.
 */
import { box, openBareStage, tree } from 'Script/Core/bare-stage';
import { component, engine, log, SceneAsset, stage } from 'engine';
import type { Player } from 'engine/driver/player';
import { beforeEach, describe, expect, it } from 'vitest';
import { BasePopup } from '../UI/Base/BasePopup';
import { type PopupParams, PopupShowResult, PopupShowType } from '../UI/PopupParams';
import { PopupManager } from './PopupManager';
import { SceneManager } from './SceneManager';

/**
 * The popup component in the test prefabs. With broken set, init throws, which stands for a popup
 * that fails halfway through opening.
 */
@component('Note')
class Note extends BasePopup<{ text?: string; broken?: boolean }> {
  override init({ broken }: { broken?: boolean }) {
    if (broken) throw new Error('torn');
  }
}

/**
 * Without components the root is a plain node, which the manager can show but not close through a
 * finish callback.
 */
const prefab = (name: string, components = ['Note']) => ({
  prefabs: { [`Prefab/${name}`]: async () => tree(name, [box(name, components, [box('background'), box('content')])]) },
});
/**
 * The bundle bears the popup's name, so asking for a name that was not given to the stage means a
 * missing bundle.
 */
const ask = (name: string, more: Partial<PopupParams> = {}): PopupParams => ({
  info: { path: `Prefab/${name}`, name, bundleName: name, zIndex: 51, desc: '' },
  ...more,
});

let player: Player;
let manager: PopupManager;
let shields: string[];
/**
 * Names come in child order and may repeat, so two copies of one popup show as two entries.
 */
const open = () => stage.canvas!.node.children.map(({ name }) => name);
const note = (name: string) => player.node(name).getComponent(Note)!;

beforeEach(async () => {
  // This prefab's promise never settles, so only the manager's own patience can end the load.
  const lost = { prefabs: { 'Prefab/Lost': () => new Promise<never>(() => {}) } };
  player = await openBareStage({ A: prefab('A'), B: prefab('B'), C: prefab('C'), Plain: prefab('Plain', []), Lost: lost });
  // Built directly instead of through getInstance, so that no prefab, kept node or queue is
  // carried over from the test before.
  manager = new PopupManager();
  shields = [];
  manager.loadStartCallback = () => shields.push('up');
  manager.loadFinishCallback = () => shields.push('down');
});

describe('at once', () => {
  it('the first opening loads, with fingers kept off; the next one is there inside the call', async () => {
    const first = manager.showAtOnce(ask('A'), { text: 'hi' });
    // The shield must be up before the call returns, while the prefab is still on its way.
    expect([open(), shields]).toEqual([[], ['up']]);
    await player.wait(0.4);
    expect([open(), shields, note('A')._options]).toEqual([['A'], ['up', 'down'], { text: 'hi' }]);
    expect(player.node('A').zIndex).toBe(51);
    void note('A').hide();
    await player.wait(0.4);
    expect([await first, open()]).toEqual([PopupShowResult.Done, []]);

    void manager.showAtOnce(ask('A'));
    void manager.showAtOnce(ask('A'));
    // Closing in the default mode destroyed the node but kept the prefab. Both copies are
    // therefore made inside the call, and shields stays at its two entries from the first load.
    expect([open(), shields.length]).toEqual([['A', 'A'], 2]);
  });

  it.each<[string, string, PopupShowResult, string[]]>([
    ['whose bundle is missing', 'Nobody', PopupShowResult.Fail, []],
    ['without a component of its own is merely shown', 'Plain', PopupShowResult.Dirty, ['Plain']],
  ])('a popup %s', async (_what, name, result, left) => {
    const answer = manager.showAtOnce(ask(name));
    await player.wait(0.1);
    expect([await answer, open(), shields]).toEqual([result, left, ['up', 'down']]);
  });

  it('a popup that breaks while it opens leaves no invisible wall', async () => {
    const answer = manager.showAtOnce(ask('A'), { broken: true });
    await player.wait(0.1);
    expect([await answer, open()]).toEqual([PopupShowResult.Fail, []]);
    expect(log.texts('error')[0]).toMatch(/A can't open.*torn/);
  });

  it('a popup does not follow into a scene that nobody asked for it in', async () => {
    // The request notes the old scene's canvas as its container. When the load ends that canvas is
    // no longer valid, so the popup fails instead of landing in Next.
    const answer = manager.showAtOnce(ask('A'));
    stage.runScene(new SceneAsset(tree('Next', [box('Canvas', ['Canvas'])])));
    await player.wait(0.1);
    expect([await answer, stage.sceneName, open()]).toEqual([PopupShowResult.Fail, 'Next', []]);
  });

  it('a load that never ends lets go of the fingers; it has not failed while the player was away', () => {
    let now = engine.now();
    engine.now = () => now;
    void manager.showAtOnce(ask('Lost'));
    engine.setShown(false);
    // The minute spent hidden must not count towards the 8 seconds of patience. Only the 8000 ms
    // that pass after the return end the wait and lower the shield.
    now += 60_000;
    engine.setShown(true);
    engine.advance(0);
    expect(shields).toEqual(['up']);
    now += 8000;
    engine.advance(0);
    expect(shields).toEqual(['up', 'down']);
  });

  it('without a request nothing opens', async () => {
    expect(await manager.showAtOnce(undefined as unknown as PopupParams)).toBe(PopupShowResult.Fail);
    expect(log.texts('error')).toEqual(['此参数不能为空']);
  });
});

describe('unasked', () => {
  // An offer remembers the count of the player's wishes and opens only if it is unchanged after
  // loading. Asking for A raises it, so B stays away. Offers skip the shield, hence the empty list
  // right after the call.
  it.each<[string, () => unknown, string[]]>([
    ['opens when it has loaded, and keeps off no fingers', () => {}, ['B']],
    ['does not come when the player has opened another', () => manager.showAtOnce(ask('A')), ['A']],
    ['does not come when the player is on the way elsewhere', () => SceneManager.getInstance().changeScene('Hall'), []],
  ])('a popup %s', async (_what, meanwhile, expected) => {
    void manager.offer(ask('B').info);
    expect(shields).toEqual([]);
    void meanwhile();
    await player.wait(0.4);
    expect(open()).toEqual(expected);
  });

  it('one that does not come is no news', async () => {
    // Failed offers must not reach this callback, which is meant for popups somebody waited for.
    manager.loadFailedCallback = () => shields.push('failed');
    await Promise.all([manager.offer(ask('Nobody').info), player.wait(0.4)]);
    expect([open(), shields]).toEqual([[], []]);
  });
});

// Once releases the prefab on closing, so the second opening loads again: two 'up' entries. Normal
// keeps the prefab and builds a new node. Frequent keeps the node itself, which must come back
// fully opaque.
it.each([
  [PopupShowType.Once, 2, false],
  [PopupShowType.Normal, 1, false],
  [PopupShowType.Frequent, 1, true],
])('closed in mode %d it opens again', async (mode, loads, isKept) => {
  void manager.showAtOnce(ask('A', { mode }));
  await player.wait(0.4);
  const first = player.node('A');
  void note('A').hide();
  await player.wait(0.4);
  expect([open(), first.isValid]).toEqual([[], isKept]);
  void manager.showAtOnce(ask('A', { mode }));
  await player.wait(0.4);
  expect([player.node('A') === first, player.node('content').opacity]).toEqual([isKept, 255]);
  expect(shields.filter((shield) => shield === 'up')).toHaveLength(loads);
});

describe('one after the other', () => {
  it('each waits for the one before it, those with priority less long', async () => {
    const first = manager.show(ask('A'));
    await player.wait(0.4);
    expect(await manager.show(ask('B'))).toBe(PopupShowResult.Wait);
    // Priority puts C in front of B, though B asked first. Both answers come at once and don't
    // wait for the popup to open.
    expect(await manager.show(ask('C', { priority: true }))).toBe(PopupShowResult.Wait);
    // A is the open popup and B is in the queue; either is enough for a second request to be
    // refused as a duplicate.
    expect(await manager.show(ask('A'))).toBe(PopupShowResult.Showing);
    expect(await manager.show(ask('B'))).toBe(PopupShowResult.Showing);
    expect(open()).toEqual(['A']);
    manager.hideCurrent();
    // A has gone by now, but the short pause before the next popup is still running, so the canvas
    // is empty.
    await player.wait(0.32);
    expect(open()).toEqual([]);
    await player.wait(0.1);
    expect([await first, open()]).toEqual([PopupShowResult.Done, ['C']]);
    manager.hideCurrent();
    await player.wait(1);
    expect([open(), manager.queue]).toEqual([['B'], []]);
  });

  it.each(['Nobody', 'Plain'])('%s holds up nobody', async (name) => {
    void manager.show(ask(name));
    void manager.show(ask('A'));
    await player.wait(0.5);
    // The plain node stays on the canvas, so only the last child is compared. In both cases the
    // queue has to move on without a finish callback.
    expect([open().at(-1), manager.current?.popupParams.info.name]).toEqual(['A', 'A']);
  });

  it('what a closed one needed can be let go; it opens again', async () => {
    void manager.showAtOnce(ask('A'));
    await player.wait(0.5);
    void note('A').hide();
    await player.wait(0.5);
    manager.releaseClosed();
    // A is closed and no node of it was kept, so its prefab may go. The next request has to load
    // it anew.
    expect(manager.prefabMap.size).toBe(0);
    void manager.showAtOnce(ask('A'));
    await player.wait(0.5);
    expect(open()).toEqual(['A']);
  });

  it('a new scene begins without them', async () => {
    // The queue is emptied on a scene change only after this call, which the constructor does not
    // make.
    manager.initEvent();
    void manager.show(ask('A'));
    await player.wait(0.4);
    void manager.show(ask('B'));
    stage.runScene(new SceneAsset(tree('Next', [box('Canvas', ['Canvas'])])));
    await player.wait(0.5);
    expect([open(), manager.current, manager.queue]).toEqual([[], null, []]);
    // C opening in the new scene shows that neither A nor the waiting B still blocks the queue.
    void manager.show(ask('C'));
    await player.wait(0.5);
    expect(open()).toEqual(['C']);
  });
});
