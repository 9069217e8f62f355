/*
 * Tests scene changes, the record of open popups and toasts on a bare stage with a `Hall` bundle
 * and a main bundle. Popups are announced through the event manager, as SceneManager listens
 * there, and results are read from `getInfo`, the callbacks and the running scene's name. The
 * stage starts in a scene called `Bare`, so a failed change shows by that name still being there.
 */
import { box, openBareStage, tree } from 'Script/Core/bare-stage';
import { engine, log, stage } from 'engine';
import type { Player } from 'engine/driver/player';
import type { SceneData } from 'jsx';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { EventManager } from '../Event/EventManager';
import { SysEvent } from '../Event/SysEvent';
import { ShieldingLayer } from '../UI/ShieldingLayer';
import { SceneManager } from './SceneManager';
import { ToastManager } from './ToastManager';

const scene = (name: string) => ({ scenes: { [name]: async () => tree(name, [box('Canvas', ['Canvas'])]) } });
const toast = { prefabs: { 'Toast/Toast': async () => tree('Toast', [box('Toast', [], [box('text', ['Label'])])]) } };
const manager = SceneManager.getInstance();
/**
 * The name also fills path and bundle, as the tests tell popups apart by name alone.
 */
const post = (event: string, name: string) => EventManager.getInstance().postEvent(event, { name, path: name, bundleName: name, desc: '' });
let player: Player;

beforeEach(async () => {
  player = await openBareStage({ Hall: scene('Hall'), resources: { ...scene('First'), ...toast } });
});

describe('scenes', () => {
  it.each([
    ['in a bundle', { bundle: 'Hall', name: 'Hall' }, true, 'Hall'],
    ['of the main bundle', { bundle: '', name: 'First' }, true, 'First'],
    ['whose bundle is missing', { bundle: 'Nowhere', name: 'Hall' }, false, 'Bare'],
    ['missing in its bundle', { bundle: 'Hall', name: 'Cellar' }, false, 'Bare'],
    ['missing in the main bundle', { bundle: '', name: 'Cellar' }, false, 'Bare'],
  ])('one %s', async (_what, wanted, isThere, running) => {
    const [done, changed] = [vi.fn(), vi.fn()];
    // `done` stands in the place of the listener's owner here, and the removal below has to pass
    // the same pair.
    EventManager.getInstance().regisEvent(SysEvent.EVENT_SYS_SCENE_CHANGE, changed, done);
    post(SysEvent.EVENT_SYS_POPUP_SHOW, 'Old');
    manager.loadScene(wanted, done);
    // Checked before any waiting: the name, the emptied popup list and the event come inside the
    // call, even for a scene that then can't be loaded.
    expect([changed.mock.calls.length, manager.getInfo()]).toMatchObject([1, { curSceneName: wanted.name, popNameList: [] }]);
    await player.wait(0.1);
    expect([done.mock.calls, stage.sceneName]).toEqual([[[isThere]], running]);
    EventManager.getInstance().removeEvent(SysEvent.EVENT_SYS_SCENE_CHANGE, changed, done);
  });

  it('one that comes late does not call the player back from where he went instead', async () => {
    let arrive = () => {};
    // The scene's promise stays open until the test calls `arrive`, which puts its arrival after
    // the change to `Hall`.
    const far = () => new Promise<SceneData>((come) => (arrive = () => come(tree('Far', [box('Canvas', ['Canvas'])]))));
    player = await openBareStage({ Hall: scene('Hall'), Far: { scenes: { Far: far } } });
    manager.loadScene({ bundle: 'Far', name: 'Far' });
    manager.loadScene({ bundle: 'Hall', name: 'Hall' });
    // Steps the engine by hand and yields to real timers in between, so that promises can settle
    // while `Far` is still pending.
    while (stage.sceneName !== 'Hall') {
      engine.advance(0.01);
      await new Promise((done) => setTimeout(done));
    }
    arrive();
    await player.wait(0.2);
    // By now the second request has raised the change counter, so the late `Far` is answered with
    // false and not run.
    expect(stage.sceneName).toBe('Hall');
  });

  it('the sign of waiting stays until the scene stands', async () => {
    const signs: unknown[] = [];
    // Each call pushes two values, the flag and the scene running at that moment. The sign thus
    // goes up in `Bare` and comes down only when `Hall` runs.
    const sign = vi.spyOn(ShieldingLayer, 'awaitScene').mockImplementation((isAwaited) => void signs.push(isAwaited, stage.sceneName));
    manager.loadScene({ bundle: 'Hall', name: 'Hall' });
    await player.wait(0.1);
    expect(signs).toEqual([true, 'Bare', false, 'Hall']);
    sign.mockRestore();
  });

  it('one that nobody names is logged', () => {
    manager.loadScene(undefined);
    expect(log.texts('error')).toEqual(['SceneManager scene config == null']);
  });
});

it('knows which popups are open', () => {
  manager.changeScene('Hall');
  for (const name of ['A', 'B', 'A']) post(SysEvent.EVENT_SYS_POPUP_SHOW, name);
  post(SysEvent.EVENT_SYS_POPUP_CLOSE, 'A');
  const { popNameList, curPopupInfo, isPopupShow } = manager.getInfo();
  // Closing 'A' takes out the first of that name: A, B, A becomes B, A. `curPopupInfo` is the one
  // shown last, which closing doesn't change.
  expect([popNameList.map(({ name }) => name), curPopupInfo?.name, isPopupShow]).toEqual([['B', 'A'], 'A', false]);
});

describe('a toast', () => {
  const toasts = () => stage.canvas!.node.children.length;

  it.each([
    [undefined, 2],
    [1, 1],
  ])('asked for %s s stays %d s', async (asked, seconds) => {
    ToastManager.getInstance().show('well done', asked);
    await player.wait(seconds - 0.1);
    // Looks 0.1 s before the end and 0.1 s after it: for the default of 2 s, at 1.9 s and 2.1 s.
    expect([toasts(), player.text('Toast'), player.node('Toast').position]).toEqual([1, 'well done', { x: 0, y: 0 }]);
    await player.wait(0.2);
    expect(toasts()).toBe(0);
  });

  it('goes with its scene', async () => {
    ToastManager.getInstance().show('bye');
    await player.wait(0.1);
    manager.loadScene({ bundle: 'Hall', name: 'Hall' });
    // Longer than the toast's 2 s, so its timer fires after the scene has changed and must not
    // cause an error.
    await player.wait(3);
    expect([toasts(), log.texts('error')]).toEqual([0, []]);
  });
});
