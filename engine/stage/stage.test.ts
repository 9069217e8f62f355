/*
 * Exercises scene changes, kept nodes and the fitting of the canvas on the real stage and engine,
 * with frames stepped by hand and no screen. Small scenes are written as plain data whose nodes
 * carry a component that notes its life in one shared list, and the tests compare that list, the
 * node tree and the visible size. A request for a scene takes effect in a later frame, so a test
 * must advance the engine before it looks. Stage, engine and window are shared by all tests, so
 * each test leaves them reset.
 */
import type { NodeData, SceneData } from 'jsx';
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { assets, Canvas, Component, component, engine, log, Node, SceneAsset, stage, system, tween } from '..';

let calls: string[];

/** Tells of its life; "keeper" stays for good. */
component('Actor')(
  class extends Component {
    override onLoad() {
      if (this.node.name === 'keeper') stage.keep(this.node);
      calls.push(`${this.node.name} loads`);
    }
    override onDisable() {
      calls.push(`${this.node.name} rests`);
    }
    override onDestroy() {
      // Reads the scene's name at the moment of destruction, which lets a test prove that the old
      // name still holds while the old nodes go.
      calls.push(`${this.node.name} goes from ${stage.sceneName}`);
    }
  },
);

const actor = (name: string, ...children: NodeData[]): NodeData => ({ name, components: [{ type: 'Actor' }], children });
/**
 * With 'a' this gives Canvas/a1/a2, a parent and a child to show the order of calls; further nodes
 * stand beside the Canvas, not in it.
 */
const data = (name: string, ...more: NodeData[]): SceneData => ({
  name,
  nodes: [{ name: 'Canvas', components: [{ type: 'Canvas' }], children: [actor(`${name}1`, actor(`${name}2`))] }, ...more],
  pictures: {},
  rigs: {},
  clips: {},
});
const scene = (name: string, ...more: NodeData[]) => new SceneAsset(data(name, ...more));
/**
 * The frame has length 0, so the scene changes without any time passing for tweens.
 */
const run = (asset: SceneAsset) => {
  stage.runScene(asset);
  engine.advance(0);
};
/**
 * Ends as soon as nothing is loading. After 20 rounds it gives up silently, so a load that hangs
 * shows only in the expectations that follow.
 */
async function settle() {
  for (let i = 0; i < 20 && assets.isLoading; i++) {
    await new Promise((done) => setTimeout(done));
    engine.advance(0);
  }
}

beforeEach(() => {
  calls = [];
  log.print = undefined;
});
afterEach(() => {
  engine.reset();
  // Half the design in both directions, so a point is two units and 750 by 1334 is seen.
  system.window = { width: 375, height: 667 };
});

describe('scene change', () => {
  test('the old scene rests, then goes, completely; only then is the new one built', () => {
    run(scene('a'));
    stage.onLaunch((name) => calls.push(`launch of ${name} from ${stage.sceneName}`));
    // The listener above reads the variable when it is called, so it writes to this new list; only
    // the loading of the first scene is dropped.
    calls = [];
    run(scene('b'));
    expect(calls).toEqual(['launch of b from a', 'a1 rests', 'a2 rests', 'a1 goes from a', 'a2 goes from a', 'b1 loads', 'b2 loads']);
  });

  test('it waits for the next frame, and of two requests the last wins', () => {
    run(scene('a'));
    engine.post(() => {
      stage.runScene(scene('b'), () => calls.push('b done'));
      stage.runScene(scene('c'), () => calls.push('c done'));
      calls.push(`still ${stage.sceneName}`);
    });
    // This frame runs the posted function, whose requests must wait; the next one makes the
    // change.
    engine.advance(0);
    expect([stage.sceneName, calls.at(-1)]).toEqual(['a', 'still a']);
    engine.advance(0);
    expect([stage.sceneName, calls.at(-1)]).toEqual(['c', 'c done']);
    expect(calls).not.toContain('b done');
  });

  test('by name from a loaded bundle; an error leaves the running scene alone', async () => {
    const broken = () => Promise.reject(new Error('no network'));
    assets.useBundles({ levels: async () => ({ scenes: { a: async () => data('a'), broken }, prefabs: {}, pictures: {}, clips: {} }) });
    stage.loadScene('a', (error) => calls.push(`${error?.message}`));
    engine.advance(0);
    expect(calls).toEqual(['No loaded bundle holds the scene "a".']);
    assets.loadBundle('levels');
    await settle();
    stage.preloadScene('a', (error) => calls.push(`preloaded ${error}`));
    await settle();
    expect([stage.sceneName, calls.at(-1)]).toEqual(['', 'preloaded null']);
    stage.loadScene('a');
    // One frame is enough here because the scene was preloaded; nothing has to settle.
    engine.advance(0);
    expect(stage.sceneName).toBe('a');
    stage.loadScene('broken', (error) => calls.push(`${error?.message}`));
    await settle();
    expect([stage.sceneName, calls.at(-1)]).toEqual(['a', 'no network']);
    expect(log.texts('error')[0]).toContain('"broken"');
  });

  test('a request for another scene in the new one is heard', () => {
    const second = scene('b');
    run(scene('a'));
    stage.onLaunch(() => stage.runScene(second));
    run(scene('c'));
    engine.advance(0);
    expect(stage.sceneName).toBe('b');
  });
});

test('a kept node outlives its scene with all that moves on it, above every scene and in the middle of the screen', () => {
  run(scene('a', actor('keeper', actor('inner'))));
  const keeper = stage.root.find('kept/keeper')!;
  expect([calls, keeper.position]).toEqual([['a1 loads', 'a2 loads', 'keeper loads', 'inner loads'], { x: 375, y: 667 }]);
  const inner = keeper.children[0];
  // One of its two seconds passes before the change and one after it, so 10 is reached only if the
  // change does not stop the tween.
  tween(inner).to(2, { x: 10 }).start();
  engine.advance(1);
  calls = [];
  run(scene('b'));
  keeper.addChild(new Node('page'));
  engine.advance(1);
  expect([inner.x, calls.includes('keeper rests'), stage.root.children.map(({ name }) => name)]).toEqual([10, false, ['b', 'kept']]);
  expect([stage.find('Canvas/b1/b2')?.name, stage.find('keeper')]).toEqual(['b2', null]);
});

describe('the canvas', () => {
  // The window, the flags that fit its width and height, and how much of the world is seen then.
  test.each<[string, [number, number], [boolean, boolean], [number, number]]>([
    ['the design itself', [375, 667], [true, false], [750, 1334]],
    ['a long phone, width', [375, 812], [true, false], [750, 1624]],
    ['a tablet, height', [768, 1024], [false, true], [1000.5, 1334]],
    ['a tablet, all of the design', [768, 1024], [true, true], [1000.5, 1334]],
    ['a long phone, all of the design', [375, 812], [true, true], [750, 1624]],
  ])('%s', (_name, [width, height], [fitWidth, fitHeight], visible) => {
    // On the tablet by height, 1334 units fill 1024 points, so the width is 768 * 1334 / 1024 =
    // 1000.5.
    system.window = { width, height };
    run(scene('a', actor('keeper')));
    const canvas = stage.canvas!;
    // The flags act at once: no frame runs between here and the expectations.
    canvas.fitWidth = fitWidth;
    canvas.fitHeight = fitHeight;
    expect([canvas.node.width, canvas.node.height]).toEqual(visible);
    const middle = { x: visible[0] / 2, y: visible[1] / 2 };
    expect([canvas.node.position, stage.root.find('kept/keeper')!.position]).toEqual([middle, middle]);
    expect(stage.visibleSize).toEqual({ width: visible[0], height: visible[1] });
  });

  test('follows the window, and so do kept nodes; scripts see it in the same frame', () => {
    run(scene('a', actor('keeper')));
    let seen = 0;
    stage.canvas!.schedule(() => {
      seen = stage.visibleSize.height;
    });
    system.window = { width: 375, height: 812 };
    engine.advance(1 / 60);
    expect(seen).toBe(1624);
    expect([stage.canvas!.node.height, stage.root.find('kept/keeper')!.y]).toEqual([1624, 812]);
    // Half a point a unit by height gives 1334 / 0.5 = 2668 across. Fitted by width, only 375
    // units of height would be seen; the canvas has turned to height without the test setting a
    // flag.
    system.window = { width: 1334, height: 667 };
    engine.advance(0);
    expect([stage.visibleSize, stage.canvas!.fitHeight]).toEqual([{ width: 2668, height: 1334 }, true]);
  });

  test('is the first one in the tree, hidden or not', () => {
    run(scene('a', { name: 'Second', components: [{ type: 'Canvas' }] }));
    expect(stage.canvas).toBe(stage.find('Canvas')!.getComponent(Canvas));
    // No frame follows, so the next canvas must be found right after the first is destroyed.
    stage.find('Canvas')!.destroy();
    expect(stage.canvas!.node.name).toBe('Second');
  });
});
