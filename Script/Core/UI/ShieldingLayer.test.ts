/*
 * Tests the touch shield in two ways: the first table calls ShieldingLayer's static methods in
 * turn and reads after each step whether `main` is active, the second starts real loads and looks
 * for the waiting sign. The static methods act on the instance that `onLoad` registers, so a scene
 * with a ShieldingLayer has to run before any step is taken.
 */
import { box, openBareStage, tree } from 'Script/Core/bare-stage';
import { engine, SceneAsset, stage } from 'engine';
import type { SceneData } from 'jsx';
import { expect, it } from 'vitest';
import { PopupManager } from '../Manager/PopupManager';
import { SceneManager } from '../Manager/SceneManager';
import { ShieldingLayer } from './ShieldingLayer';

/**
 * These can be taken off the class because they name ShieldingLayer instead of using `this`.
 */
const { hide, loadBegins, loadEnds } = ShieldingLayer;
const lifts: (() => void)[] = [];
const show = () => void lifts.push(ShieldingLayer.show());
/**
 * The index is looked up when the step runs, since `lifts` is filled only during the test. Calling
 * `first` twice deletes the same symbol twice, so the second show keeps its shield.
 */
const [first, second] = [0, 1].map((which) => () => lifts[which]());

it.each([
  ['a level and a load that ends first', [show, loadBegins, loadEnds, hide], [true, true, true, false]],
  ['a level and a load that ends last', [loadBegins, show, hide, loadEnds], [true, true, true, false]],
  ['two loads', [loadBegins, loadBegins, loadEnds, loadEnds], [true, true, true, false]],
  ['a level that is left while it shows two scenes', [show, show, hide], [true, true, false]],
  ['two scenes of which the first ends first', [show, show, first, first, second], [true, true, true, true, false]],
  ['a level that leaves what it never took', [hide, loadEnds, loadBegins, loadEnds], [false, false, true, false]],
])('the shield of %s', async (_, steps, isUp) => {
  lifts.length = 0;
  const player = await openBareStage();
  const main = box('main', [], [], { active: false });
  stage.runScene(new SceneAsset(tree('First', [box('ShieldingLayer', ['ShieldingLayer'], [main])])));
  await player.wait(0.1);
  const layer = player.node('main');
  const seen = steps.map((step) => {
    step();
    return layer.active;
  });
  expect(seen).toEqual(isUp);
});

const loads: [string, string, (name: string) => void][] = [
  ['a scene', 'scenes', (name) => SceneManager.getInstance().loadScene({ bundle: name, name })],
  ['a popup', 'prefabs', (name) => new PopupManager().showAtOnce({ info: { name, path: name, bundleName: name, desc: '' } })],
];

it.each(loads)(
  'who waits for %s sees after half a second that it is coming, and not a moment longer than he waits',
  async (_, kind, load) => {
    // Does nothing until the load asks for its scene; then it is replaced by what lets that scene
    // arrive.
    let arrive = () => {};
    const slow = () => new Promise<SceneData>((come) => (arrive = () => come(tree('Slow', [box('Canvas', ['Canvas'])]))));
    const sign = { prefabs: { 'Waiting/Waiting': async () => tree('Waiting', [box('Waiting')]) } };
    const player = await openBareStage({ Slow: { [kind]: { Slow: slow } }, resources: sign });
    stage.runScene(new SceneAsset(tree('First', [box('Canvas', ['Canvas']), box('ShieldingLayer', ['ShieldingLayer'])])));
    await player.wait(0.1);
    const isShown = () => !!ShieldingLayer.node()!.child('Waiting');
    // The clock stands still unless `live` moves it. The sign is due after 500 ms, so it is
    // missing after the first 0.4 seconds and there after the second.
    let now = engine.now();
    engine.now = () => now;
    /** As a page lives on while something is on its way. */
    const live = async (seconds: number) => {
      for (let passed = 0; passed < seconds; passed += 0.05) {
        now += 50;
        engine.advance(0.05);
        // Gives promises and callbacks their turn between two frames.
        await new Promise((done) => setTimeout(done));
      }
    };
    load('Slow');
    await live(0.4);
    const early = isShown();
    await live(0.4);
    const late = isShown();
    arrive();
    await player.wait(0.3);
    expect([early, late, isShown()]).toEqual([false, true, false]);
  },
);
