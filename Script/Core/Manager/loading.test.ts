/*
 * Tests the loading helpers, from whole bundles down to single pictures: retries, order, sharing
 * of requests and how errors reach the caller. Five fake bundles with the same content note each
 * request in `asked` and fail as often as `failures` says, so the tests can count attempts.
 * Helpers that do the same job run through the same cases. Remote files and bundle options are
 * tested with `assets` methods replaced by mocks that answer inside the call.
 */
import { openBareStage, picture, tree } from 'Script/Core/bare-stage';
import { assets, engine, log, Node, Sprite, type Texture } from 'engine';
import type { Player } from 'engine/driver/player';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { BundleUtils } from '../Utils/BundleUtils';
import { CCUtils } from '../Utils/CCUtils';
import { LoaderUtils } from '../Utils/LoaderUtils';
import { BundleManager } from './BundleManager';
import { ImageManager } from './ImageManager';

let player: Player;
/** Bundles in the order in which they were asked for. */
let asked: string[];
/** How often a bundle still fails. */
let failures: Record<string, number>;

const clips = { 'Audio/a': { seconds: 1 }, 'Audio/b': { seconds: 2 }, c: { seconds: 3 } };
const prefabs = { box: async () => tree('box', [{ name: 'box' }]) };

beforeEach(async () => {
  asked = [];
  failures = {};
  player = await openBareStage();
  const bundle = (name: string) => async () => {
    // Noted before a possible failure, so `asked` counts attempts, not successes.
    asked.push(name);
    // For a bundle without an entry, `undefined--` gives NaN, and NaN > 0 is false, so it never
    // fails.
    if (failures[name]-- > 0) throw new Error('no network');
    return { scenes: {}, prefabs, clips, pictures: { 'LevelRes/31/3162/end': picture } };
  };
  assets.useBundles(Object.fromEntries(['resources', 'res', 'a', 'b', 'c'].map((name) => [name, bundle(name)])));
});

const loaders = [
  ['BundleManager', (name: string, done?: () => void) => BundleManager.getInstance().loadBundle(name, done)],
  ['BundleUtils', (name: string, done?: () => void) => BundleUtils.loadBundle(name, done)],
] as const;

describe.each(loaders)('a bundle loaded by %s', (_name, load) => {
  it('is there inside the call once it has loaded', async () => {
    const done = vi.fn();
    load('a', done);
    expect(done).not.toHaveBeenCalled();
    await player.wait(0.1);
    load('a', done);
    // The second entry is there without another wait, so a loaded bundle is answered within the
    // call; `asked` shows that it wasn't requested again.
    expect(done.mock.calls).toEqual([
      [null, assets.bundle('a')],
      [null, assets.bundle('a')],
    ]);
    expect(asked).toEqual(['a']);
  });

  // Three attempts are the limit: two failures are made good by the third request, while with nine
  // the caller gets the error after the third. Either way `done` is called once.
  it.each([
    [2, 3, null],
    [9, 3, expect.any(Error)],
  ])('that fails %d times is asked for %d times', async (times, requests, error) => {
    failures.a = times;
    const done = vi.fn();
    load('a', done);
    await player.wait(0.1);
    expect([asked.length, done.mock.calls]).toEqual([requests, [[error, assets.bundle('a')]]]);
  });

  it('needs a name', () => {
    load('');
    expect(log.texts('error')[0]).toMatch(/nameOrUrl = null$/);
  });
});

describe('a list of bundles', () => {
  // Both functions are called below without their class, so they can't depend on a `this` from the
  // call.
  const together = BundleUtils.loadBundleList;
  const oneByOne = BundleUtils.loadBundleListOneByOne;

  it.each([
    ['together', together, ['a', 'b', 'c']],
    ['one by one', oneByOne, ['a']],
  ])('is loaded %s and reported once', async (_how, load, atOnce) => {
    const done = vi.fn();
    load(['a', 'b', 'c'], done);
    // Looked at before any waiting: together, all three requests go out at once; one by one, the
    // second waits for the first.
    expect(asked).toEqual(atOnce);
    await player.wait(0.1);
    // `[[]]` is one call without arguments, which is how success is reported for a list.
    expect([asked, done.mock.calls]).toEqual([['a', 'b', 'c'], [[]]]);
  });

  // Together, `a` and `b` use up three attempts each and `c` needs one: 3 + 3 + 1 = 7. One by one,
  // the list ends with the three attempts for `a`, and `b` and `c` are never requested.
  it.each([
    ['together', together, 7],
    ['one by one', oneByOne, 3],
  ])('that fails %s is reported once, with the reason', async (_how, load, requests) => {
    Object.assign(failures, { a: 9, b: 9 });
    const done = vi.fn();
    load(['a', 'b', 'c'], done);
    await player.wait(0.1);
    expect([asked.length, done.mock.calls]).toEqual([requests, [[expect.any(Error)]]]);
  });

  it.each([[together], [oneByOne]])('that is empty is done at once', (load) => {
    const done = vi.fn();
    load([], done);
    load(null, done);
    // Both calls finish the list at once, and between them leave one warning and one error.
    expect([done.mock.calls.length, log.texts('warn').length, log.texts('error').length]).toEqual([2, 1, 1]);
  });
});

describe('what lies in a bundle', () => {
  it('is loaded with the bundle, alone or by folder', async () => {
    const [one, all, missing] = [vi.fn(), vi.fn(), vi.fn()];
    const manager = BundleManager.getInstance();
    manager.loadBundleInnerResByBundleName('a', 'Audio/a', 'clip', one);
    manager.loadBundleInnerDirByName('b', 'Audio', 'clip', all);
    manager.loadBundleInnerResByBundleName('c', 'Audio/x', 'clip', missing);
    await player.wait(0.1);
    expect(one.mock.calls).toEqual([[null, expect.objectContaining({ name: 'a' })]]);
    // The folder `Audio` yields `a` and `b`; the clip `c` lies outside it and is left out.
    expect(all.mock.calls[0][1].map((clip: { name: string }) => clip.name)).toEqual(['a', 'b']);
    expect(missing.mock.calls).toEqual([[expect.any(Error), null]]);
    expect(log.texts('error')).toContain('[loadBundleInnerRes] load resources[Audio/x] fail，Reload...');
  });

  it('the error of a bundle reaches whoever wanted something of it', async () => {
    // High enough that no number of retries in this test gets through.
    failures.a = 99;
    const calls: unknown[][] = [];
    const done = (...values: unknown[]) => void calls.push(values);
    const manager = BundleManager.getInstance();
    manager.loadBundleInnerResByBundleName('a', 'Audio/a', 'clip', done);
    manager.loadBundleInnerDirByName('a', 'Audio', 'clip', done);
    manager.loadBundleScene('a', 'A', done);
    BundleUtils.loadBundleInnerResByBundleName('a', 'Audio/a', 'clip', done);
    await player.wait(0.1);
    // Each of the four ways in passes the bundle's error on with null as the value, so callers
    // need to handle just one form of failure.
    expect(calls).toEqual(Array(4).fill([expect.any(Error), null]));
  });
});

describe('promises', () => {
  it('requests for one path wait for one load, and are answered in order', async () => {
    // The spy lets the real method run and only counts: two requests for one path must lead to a
    // single call.
    const load = vi.spyOn(CCUtils, 'loadResSync');
    const answers: string[] = [];
    CCUtils.loadRes('c', 'clip', (clip) => answers.push(`first ${clip?.name}`));
    CCUtils.loadRes('c', 'clip', (clip) => answers.push(`second ${clip?.name}`));
    await player.wait(0.1);
    expect([answers, load.mock.calls.length]).toEqual([['first c', 'second c'], 1]);
    load.mockRestore();
  });

  it('never reject', async () => {
    // Failure shows as null, so whoever awaits these needs a check for null and no `catch`.
    const all = Promise.all([
      CCUtils.loadResSync('x', 'clip'),
      CCUtils.loadAssetSync('x', 'clip'),
      CCUtils.loadBundleSync('nowhere'),
      CCUtils.loadAssetFromBundleSync('nowhere', 'x', 'clip'),
    ]);
    await player.wait(0.1);
    expect(await all).toEqual([null, null, null, null]);
  });
});

describe('a file from another server', () => {
  const far = 'https://far.example/hat.png';

  it.each<[string, number, string, number]>([
    ['is asked for three times', 0, `超出请求次数:${far}`, 3],
    ['is given up after a while', 4000, `超出请求时间:${far}`, 2],
  ])('%s', (_what, patience, message, requests) => {
    // A clock that moves only when the mock below adds to it, so that time runs out without real
    // waiting.
    let now = 0;
    engine.now = () => now;
    // Answers inside the call, so all the retries are over when `loadRemote` returns.
    const load = vi.spyOn(assets, 'loadUrl').mockImplementation((_url, done) => {
      now += patience;
      done(new Error('gone'), null);
    });
    const done = vi.fn();
    LoaderUtils.loadRemote(far, {}, done);
    // With no time passing, the count ends it after three requests. With 4000 per request, a retry
    // still follows at 4000, but at 8000 the time is up, after two.
    expect([done.mock.calls.map(([error]) => error.message), load.mock.calls.length]).toEqual([[message], requests]);
    load.mockRestore();
  });

  it('is taken from the store when it is there', () => {
    const texture = {} as Texture;
    const cached = vi.spyOn(assets, 'cachedUrl').mockReturnValue(texture);
    const done = vi.fn();
    LoaderUtils.loadRemote(far, { version: '2' }, done);
    // The version becomes part of the key, so another version is looked up as another file.
    expect(cached).toHaveBeenCalledWith(`${far}?v=2`);
    expect(done.mock.calls).toEqual([[null, texture]]);
    cached.mockRestore();
  });
});

it('a bundle is asked for again as often as the options say', async () => {
  const load = vi.spyOn(assets, 'loadBundle').mockImplementation((_name, done) => done?.(new Error('gone'), null));
  // `maxRetryCount` counts repeats, not requests: the first one plus 2 repeats makes 3.
  expect([await CCUtils.loadBundleSync('far', { maxRetryCount: 2 }), load.mock.calls.length]).toEqual([null, 3]);
  load.mockRestore();
});

describe('a picture of a level', () => {
  const address = 'https://pictures.example/levels/31/3162/end.png';

  it('is found in the common resources by its old address', async () => {
    const sprite = new Node('photo').addComponent(Sprite);
    const images = ImageManager.getInstance();
    images.addressBase = 'https://pictures.example/levels/';
    const done = vi.fn();
    // The getter only looks at what is already loaded and starts no load itself, hence null here
    // and the texture at the end.
    expect(images.getNetWorkTexture2D(address)).toBeNull();
    images.setNetWorkTexture2D(address, sprite.node, done);
    await player.wait(0.1);
    // The base is cut off and the rest, `31/3162/end.png`, is found as `LevelRes/31/3162/end`,
    // without its ending.
    expect([sprite.frame?.name, done.mock.calls.length]).toEqual(['end', 1]);
    expect(images.getNetWorkTexture2D(address)).toBe(sprite.frame?.texture);
  });

  it('that is missing leaves the sprite empty, and the caller hears why', async () => {
    const sprite = new Node('photo').addComponent(Sprite);
    const done = vi.fn();
    // Takes the sprite itself, where the test above passes the sprite's node; both are accepted.
    ImageManager.getInstance().setNetWorkTexture2D(address.replace('end', 'begin'), sprite, done);
    await player.wait(0.1);
    expect([sprite.frame, done.mock.calls]).toEqual([null, [[expect.any(Error), null]]]);
  });
});
