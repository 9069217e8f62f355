/*
 * Drives asset loading through the public `assets` and `stage` objects, with bundles that are
 * plain functions returning an index built in memory. A test installs its bundles, asks for
 * something, and then calls `settle`, which lets promises finish and advances the engine until
 * nothing is loading. Outcomes are gathered as short strings, in `calls` for callbacks and in
 * `atWork` for the texture backend, and compared as whole lists, so order and number count as much
 * as the result. The last part builds node trees from data and checks how references and stored
 * properties arrive.
 */
import type { ClipData, PictureData, SceneData } from 'jsx';
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import {
  assets,
  type Bundle,
  type BundleIndex,
  Component,
  classByName,
  component,
  engine,
  instantiate,
  log,
  type Node,
  Prefab,
  Skeleton,
  SpriteFrame,
  stage,
  stored,
  Texture,
  useTextures,
} from '..';
import { audio } from '../audio/audio';
import type { SoundDevice } from '../audio/device';
import { retries } from './sheets';

/**
 * The sheet name is what matters here: pictures given the same one share a single load, so the
 * tests can count sheets instead of pictures.
 */
const picture = (sheet: string): PictureData => ({ sheet, region: [0, 0, 8, 8], width: 8, height: 8, anchorX: 0.5, anchorY: 0.5 });
/**
 * `more` is spread last and replaces a default as a whole: passing `pictures` leaves `rigs` and
 * `clips` empty, and passing `nodes` drops the Canvas node.
 */
const scene = (name: string, more: Partial<SceneData> = {}): SceneData => ({
  name,
  nodes: [{ name: 'Canvas' }],
  pictures: {},
  rigs: {},
  clips: {},
  ...more,
});
const index = (more: Partial<BundleIndex>): BundleIndex => ({ scenes: {}, prefabs: {}, pictures: {}, clips: {}, ...more });

/** Frames of no length until nothing is on its way. */
async function settle() {
  // The limit of 50 rounds ends the wait for a load that never finishes, so the test fails at its
  // expectation and does not hang here.
  for (let i = 0; i < 50 && assets.isLoading; i++) {
    // A timer lets the promise chains that are ready run first; the frame after it then delivers
    // what they brought. With `engine.advance` alone, nothing that awaits would get any further.
    await new Promise((done) => setTimeout(done));
    engine.advance(0);
  }
}

/** Calls back as the engine does, and notes when. */
let calls: string[];
/**
 * An error wins over the result, and only a result of null reads as "nothing". `note('a')(null,
 * frame)` adds "a ok", and `note('a')(new Error('404'), null)` adds "a failed: 404".
 */
const note =
  (name: string) =>
  (error: Error | null, result?: unknown): void => {
    calls.push(`${name} ${error ? `failed: ${error.message}` : result === null ? 'nothing' : 'ok'}`);
  };

/**
 * The bundle must be in the table given to `useBundles` and must open without an error; otherwise
 * `assets.bundle` gives null and the `!` hides it. No callback is passed, so `calls` stays as it
 * was.
 */
async function open(name: string): Promise<Bundle> {
  assets.loadBundle(name);
  await settle();
  return assets.bundle(name)!;
}

beforeEach(() => {
  calls = [];
  log.print = undefined;
});
afterEach(() => {
  engine.reset();
  // The backend is shared by all tests, so one left installed would go on writing into the list of
  // a test that has ended.
  useTextures(undefined);
});

describe('bundles', () => {
  test('a loaded one calls back inside the call, any other later; its scripts have run, once for all who wait', async () => {
    assets.useBundles({
      levels: async () => index({ scripts: async () => calls.push('scripts'), scenes: { a: async () => scene('a') } }),
    });
    assets.loadBundle('levels', note('first'));
    // The second request finds the first still opening and joins it, which is why "scripts"
    // appears once in the list.
    assets.loadBundle('levels', note('second'));
    expect(assets.bundle('levels')).toBeNull();
    await settle();
    // Nothing is awaited between this call and the expectation: "third ok" can only be there if
    // the callback ran inside `loadBundle`.
    assets.loadBundle('levels', note('third'));
    expect(calls).toEqual(['scripts', 'first ok', 'second ok', 'third ok']);
    // The table has no "resources" here, so that bundle has no index to wait for, and an unknown
    // scene gives null instead of "resources".
    expect([assets.bundleOfScene('a'), assets.bundleOfScene('b')]).toEqual([assets.bundle('levels'), null]);
  });

  test('"resources" is there before its index is, and asks again when that failed', async () => {
    let online = false;
    const resources = async () => {
      if (!online) throw new Error('no network');
      return index({ clips: { 'Audio/click': { seconds: 0.2 } }, scenes: { Start: async () => scene('Start') } });
    };
    assets.useBundles({ resources });
    const bundle = assets.bundle('resources')!;
    bundle.load('Audio/click', 'clip', note('clip'));
    await settle();
    // The failed opening is no longer remembered, so the next request calls `resources` again and
    // now gets the index.
    online = true;
    // The index is still unknown at this point. `bundleOfScene` answers "resources" for any name
    // until it is there, and that lets the stage ask for the scene at all.
    stage.loadScene('Start', note('scene'));
    bundle.load('Audio/click', 'clip', note('clip'));
    await settle();
    // The clip was asked for after the scene but calls back first: the index already holds its
    // data, while the scene still has data of its own to fetch.
    expect([calls, stage.sceneName]).toEqual([['clip failed: no network', 'clip ok', 'scene ok'], 'Start']);
    const clip = bundle.get('Audio/click', 'clip');
    // The name is the last part of the path. Once the index is there, "Other" is known to be
    // missing and gives null.
    expect([clip?.duration, clip?.name, assets.bundleOfScene('Start'), assets.bundleOfScene('Other')]).toEqual([
      0.2,
      'click',
      bundle,
      null,
    ]);
  });

  test('what is missing is logged by its name, and the caller hears of it', async () => {
    assets.useBundles({
      broken: async () => Promise.reject(new Error('no network')),
      levels: async () => index({ scenes: { a: () => Promise.reject(new Error('no network')) } }),
    });
    // From here four requests fail at four different points: fetching an index, finding a bundle
    // in the table, fetching a scene's data, and finding a path in the index.
    const levels = await open('levels');
    assets.loadBundle('broken', note('bundle'));
    assets.loadBundle('nowhere', note('unknown'));
    levels.loadScene('a', note('scene'));
    levels.load('b', 'frame', note('picture'));
    await settle();
    // Sorted because the four failures take different numbers of steps to arrive, and their order
    // is not what is tested.
    expect(calls.sort()).toEqual([
      'bundle failed: no network',
      'picture failed: Bundle "levels" has no frame "b".',
      'scene failed: no network',
      'unknown failed: There is no bundle "nowhere".',
    ]);
    for (const name of ['"broken"', '"nowhere"', 'scene "a"', 'frame "b"'])
      expect(log.texts('error').some((text) => text.includes(name))).toBe(true);
  });

  test('every asset calls back with a later frame, also one that is there', async () => {
    assets.useBundles({ res: async () => index({ pictures: { 'a/b': picture('s') }, prefabs: { P: async () => scene('P') } }) });
    const res = await open('res');
    // In the second round both assets are there already, yet "caller goes on" must still come
    // before their callbacks.
    for (const round of [1, 2]) {
      res.load('a/b', 'frame', note(`frame ${round}`));
      res.load('P', 'prefab', note(`prefab ${round}`));
      calls.push('caller goes on');
      await settle();
    }
    expect(calls).toEqual(['caller goes on', 'frame 1 ok', 'prefab 1 ok', 'caller goes on', 'frame 2 ok', 'prefab 2 ok']);
    res.load('P', 'prefab', note('next frame'));
    // One frame without any waiting in between is enough for a prefab that is already loaded; no
    // promise has to finish first.
    engine.advance(0);
    expect(calls.at(-1)).toBe('next frame ok');
  });

  test('a folder comes whole, with its progress', async () => {
    // "ab/3" starts with the same letter but lies in another folder, so a match on the bare prefix
    // "a" would wrongly give three pictures.
    assets.useBundles({ res: async () => index({ pictures: { 'a/1': picture('s'), 'a/2': picture('s'), 'ab/3': picture('s') } }) });
    const res = await open('res');
    const seen: string[] = [];
    res.loadFolder(
      'a',
      'frame',
      (_error, frames) => seen.push(frames!.map(({ name }) => name).join()),
      (finished, total, item) => seen.push(`${finished}/${total} ${item}`),
    );
    await settle();
    // Progress is told for each picture, and the whole list follows after the last one. Progress
    // names the full path, while a frame's own name is only "1" or "2".
    expect(seen).toEqual(['1/2 a/1', '2/2 a/2', '1,2']);
  });
});

test('what may be needed soon comes when nobody waits any more, one after the other, also after one that breaks', async () => {
  const coming = new Map<string, () => void>();
  // The name enters the map the moment the fetch begins, and the promise stays open until the test
  // calls the stored function. The keys therefore show what has been asked for, in order.
  const slow = (name: string) => new Promise<SceneData>((come) => coming.set(name, () => come(scene(name))));
  assets.useBundles({ levels: async () => index({ scenes: { wanted: slow, soon: slow, later: slow } }) });
  const levels = await open('levels');
  let now = 0;
  // The test moves this clock by hand, 300 milliseconds with each frame of 0.3 seconds, so that
  // one call of `asked` lets 1.8 seconds pass without really waiting.
  engine.now = () => now;
  levels.load('wanted', 'scene');
  assets.whenQuiet(() => levels.load('soon', 'scene'));
  assets.whenQuiet(() => {
    throw new Error('broken');
  });
  assets.whenQuiet(() => levels.load('later', 'scene'));
  const asked = async () => {
    for (let i = 0; i < 6; i++) {
      now += 300;
      engine.advance(0.3);
      await new Promise((done) => setTimeout(done));
    }
    return [...coming.keys()];
  };
  // "wanted" is still on its way after six frames, so none of the three waiting jobs has begun.
  expect(await asked()).toEqual(['wanted']);
  coming.get('wanted')!();
  // "soon" is a load itself and holds back the jobs behind it. When it arrives, the broken job
  // throws, and "later" must still have its turn.
  expect(await asked()).toEqual(['wanted', 'soon']);
  coming.get('soon')!();
  expect(await asked()).toEqual(['wanted', 'soon', 'later']);
});

describe('pictures', () => {
  let atWork: string[];
  let failing: Set<string>;
  beforeEach(() => {
    atWork = [];
    failing = new Set();
    // Two pauses of no length mean two further tries after the first, three in all, without
    // slowing the tests down.
    retries.after = [0, 0];
    useTextures({
      load: async (url) => {
        // Noted before the failure is thrown, so each failed try leaves an entry too. The signs
        // are "+" for a load, "-" for a sheet freed and "…" for a fetch ahead.
        atWork.push(`+${url}`);
        if (failing.has(url)) throw new Error('404');
        return { width: 30, height: 20 };
      },
      free: (url) => atWork.push(`-${url}`),
      fetchAhead: (urls) => atWork.push(`…${urls}`),
    });
  });

  test('a sheet goes with its last region and comes again on demand; a frame and its texture count apart', async () => {
    assets.useBundles({ res: async () => index({ pictures: { a: picture('s'), b: picture('s') } }) });
    const res = await open('res');
    res.load('a', 'frame');
    res.load('b', 'texture');
    await settle();
    const a = res.get('a', 'frame')!;
    const b = res.get('b', 'texture')!;
    a.addReference().texture.addReference().addReference();
    b.addReference();
    a.dropReference();
    // Dropping the frame's last reference takes away the frame alone; its texture still has
    // references and is still found under the same path.
    expect([res.get('a', 'frame'), res.get('a', 'texture')]).toEqual([null, a.texture]);
    a.texture.dropReference().dropReference().dropReference();
    // The texture of "a" has no references left now, but "b" is a region of the same sheet and
    // keeps it in memory.
    expect(atWork).toEqual(['+s']);
    b.dropReference();
    expect([atWork, res.get('b', 'texture')]).toEqual([['+s', '-s'], null]);
    res.load('a', 'frame');
    await settle();
    // The three entries are "+s", "-s" and "+s". The frame is the same object as before, so
    // whoever kept it can go on using it.
    expect([atWork.length, res.get('a', 'frame')]).toEqual([3, a]);
  });

  test('one that fails is tried three times, logged by name, and can be asked for again', async () => {
    failing.add('s');
    assets.useBundles({ res: async () => index({ pictures: { a: picture('s') } }) });
    const res = await open('res');
    res.load('a', 'frame', note('a'));
    await settle();
    // Three tries at the sheet make one callback, with the message of the error the backend threw.
    expect([atWork.length, calls, res.get('a', 'frame')]).toEqual([3, ['a failed: 404'], null]);
    expect(log.texts('error')[0]).toContain('"s"');
    failing.clear();
    res.load('a', 'frame', note('again'));
    await settle();
    expect(calls.at(-1)).toBe('again ok');
  });

  test('go with the prefab that shows them, unless somebody else needs them, and come back with it', async () => {
    const prefab = scene('sign', { pictures: { own: picture('own'), common: picture('common') } });
    assets.useBundles({ popups: async () => index({ prefabs: { sign: async () => prefab } }) });
    const popups = await open('popups');
    const load = async () => {
      popups.load('sign', 'prefab');
      await settle();
      return popups.get('sign', 'prefab')!;
    };
    const sign = await load();
    // This reference comes from outside the prefab, so releasing the prefab frees "own" but not
    // "common". The second load then needs only "own" from the backend.
    sign.frames.get('common')!.texture.addReference();
    sign.release();
    await load();
    expect(atWork).toEqual(['+own', '+common', '-own', '+own']);
  });

  test('one by address has the size it turns out to have', async () => {
    assets.loadUrl('http://x/y.png', note('url'));
    await settle();
    // A texture is entered under its address after its load has succeeded, so it cannot be read
    // before `settle`. It starts with a size of 0 by 0 and takes 30 by 20 from the backend.
    const texture = assets.cachedUrl('http://x/y.png')!;
    const frame = SpriteFrame.from(texture);
    expect([calls, frame.width, frame.height, frame.texture]).toEqual([['url ok'], 30, 20, texture]);
  });

  test("a level's pictures are found in the common bundle, are kept while it runs or is listed, and hold up no scene", async () => {
    let release = () => {};
    const slow = new Promise<void>((done) => {
      release = done;
    });
    // Every load hangs on the one promise, and loads are not noted, so whatever appears in
    // `atWork` in this test is a sheet being freed.
    useTextures({ load: () => slow.then(() => ({ width: 8, height: 8 })), free: (url) => atWork.push(`-${url}`), fetchAhead: () => {} });
    const level = (name: string) =>
      scene(name, { pictures: { '#1': picture(name) }, shared: { bundle: 'res', folder: `LevelRes/${name}` } });
    assets.useBundles({
      res: async () => index({}),
      levels: async () => index({ scenes: { a: async () => level('a'), b: async () => level('b') } }),
    });
    const res = await open('res');
    await open('levels');
    stage.loadScene('a');
    // `settle` would wait for the pictures, which are held back on purpose. Five frames show that
    // the scene runs without them.
    for (let i = 0; i < 5; i++) {
      await new Promise((done) => setTimeout(done));
      engine.advance(0);
    }
    expect([stage.sceneName, res.get('LevelRes/a/#1', 'texture')]).toEqual(['a', null]);
    release();
    await settle();
    // The reference is held across the change of level, so "a" stays in memory after "b" has
    // started and goes the moment the reference is dropped.
    const texture = res.get('LevelRes/a/#1', 'texture')!.addReference();
    stage.loadScene('b');
    await settle();
    expect([stage.sceneName, atWork]).toEqual(['b', []]);
    texture.dropReference();
    expect(atWork).toEqual(['-a']);
  });

  test('a level that has been left is forgotten, and comes again when it is wanted', async () => {
    const fetched: string[] = [];
    const level = (name: string) => async () => {
      fetched.push(name);
      return scene(name, { pictures: { '#1': picture(name) }, shared: { bundle: 'res', folder: `LevelRes/${name}` } });
    };
    assets.useBundles({ res: async () => index({}), levels: async () => index({ scenes: { a: level('a'), b: level('b') } }) });
    const res = await open('res');
    await open('levels');
    const known = [];
    for (const name of ['a', 'a', 'b', 'a']) {
      stage.loadScene(name);
      await settle();
      known.push(res.has('LevelRes/a/#1', 'frame'));
    }
    // Entering "a" twice in a row keeps its data, and only leaving for "b" removes its path from
    // "res". Four scene changes therefore make three fetches.
    expect(known).toEqual([true, true, false, true]);
    expect(fetched).toEqual(['a', 'b', 'a']);
  });

  test('with the next level a freed picture is forgotten, and one in use is still the same', async () => {
    assets.useBundles({
      res: async () => index({ pictures: { freed: picture('freed'), used: picture('used') } }),
      levels: async () => index({ scenes: { a: async () => scene('a') } }),
    });
    const res = await open('res');
    await open('levels');
    const load = async (name: string) => {
      let found: SpriteFrame | null = null;
      res.load(name, 'frame', (_error, frame) => (found = frame));
      await settle();
      // TypeScript does not see the assignment inside the callback and takes `found` for null
      // here, hence the cast.
      return found as SpriteFrame | null;
    };
    const [freed, used] = [await load('freed'), await load('used')];
    freed?.texture.release();
    stage.loadScene('a');
    await settle();
    // Both frames can be loaded again, but the freed one comes back as a new object, while the one
    // in use is the very object handed out before.
    expect([(await load('freed')) === freed, (await load('used')) === used]).toEqual([false, true]);
  });

  test('what only a left level sounded like is forgotten', async () => {
    const forgotten: (string | undefined)[] = [];
    const forget = ({ effect, line }: ClipData) => forgotten.push(effect ?? line);
    audio.device = { prepare: () => {}, forget } as Partial<SoundDevice> as SoundDevice;
    // A name with an exclamation mark becomes a spoken line, any other an effect: "boo" gives
    // `boo1` with the effect "boo", and "No!" gives `No!1` with the line "No!".
    const clips = (...names: string[]) =>
      Object.fromEntries(names.map((name) => [`${name}1`, name.includes('!') ? { seconds: 1, line: name } : { seconds: 1, effect: name }]));
    const level = (name: string, ...sounds: string[]) =>
      scene(name, { clips: clips(...sounds), shared: { bundle: 'res', folder: `LevelRes/${name}` } });
    assets.useBundles({
      res: async () => index({ clips: clips('click'), prefabs: { popup: async () => scene('popup', { clips: clips('win') }) } }),
      levels: async () =>
        index({
          scenes: { a: async () => level('a', 'boo', 'laugh', 'click', 'win', 'No!', 'Yes!'), b: async () => level('b', 'laugh', 'Yes!') },
        }),
    });
    const res = await open('res');
    await open('levels');
    res.load('click1', 'clip');
    // The sounds of a prefab are known only once its data has been fetched, so the popup must be
    // loaded for "win" to count as still heard.
    res.load('popup', 'prefab');
    for (const name of ['a', 'b']) {
      stage.loadScene(name);
      await settle();
    }
    // Level "b" keeps "laugh" and "Yes!", the index of "res" keeps "click", and the popup keeps
    // "win". Sounds are compared by what they play, not by clip object.
    expect(forgotten).toEqual(['boo', 'No!']);
    audio.device = undefined;
  });

  test("the classes of a scene's script are known while it runs", async () => {
    // The decorator is called as a plain function, so the class is registered when the scene's
    // script runs and not when the test is set up.
    const script = () => component('OnlyInA')(class extends Component {});
    assets.useBundles({ levels: async () => index({ scenes: { a: async () => scene('a', { script }), b: async () => scene('b') } }) });
    await open('levels');
    const known = [];
    for (const name of ['a', 'a', 'b']) {
      stage.loadScene(name);
      await settle();
      known.push(!!classByName('OnlyInA'));
    }
    expect(known).toEqual([true, true, false]);
  });

  test('a long list of pictures is fetched when one of them is first missed', async () => {
    let asked = 0;
    const morePictures = async () => {
      asked++;
      return { cover: picture('cover') };
    };
    assets.useBundles({ res: async () => index({ morePictures }) });
    const res = await open('res');
    expect(asked).toBe(0);
    const found: unknown[] = [];
    for (const path of ['cover', 'nothing']) {
      res.load(path, 'frame', (_error, frame) => found.push(frame?.name));
      await settle();
    }
    // The second path is missing from the list as well, but the list is there by then and is not
    // asked for again; the callback gets no frame.
    expect([found, asked]).toEqual([['cover', undefined], 1]);
  });

  test('all who miss a picture wait for one list, which is asked for again after a failure', async () => {
    let asked = 0;
    const morePictures = async () => {
      if (++asked === 1) throw new Error('offline');
      return { a: picture('a'), b: picture('b') };
    };
    assets.useBundles({ res: async () => index({ morePictures }) });
    const res = await open('res');
    for (const round of [1, 2]) {
      for (const path of ['a', 'b']) res.load(path, 'frame', note(path));
      await settle();
      // Two pictures are missed in each round, yet the count rises by one: both wait for the same
      // request, and a failed request is not kept for the next round.
      expect(asked).toBe(round);
    }
    expect(calls).toEqual(['a failed: offline', 'b failed: offline', 'a ok', 'b ok']);
  });

  test('what is given up on its way is freed when it arrives, unless it is wanted again', async () => {
    const [a, b] = ['s', 't'].map((sheet) => new Texture(sheet, picture(sheet)));
    for (const texture of [a, b]) {
      texture.addReference().load();
      // The load is still running when the last reference goes, so there is nothing to free yet;
      // that has to happen on arrival.
      texture.dropReference();
    }
    // Wanting "t" again before it arrives keeps it, and the list shows one "+t" because this call
    // joins the load already running.
    await b.load();
    await settle();
    expect([a.isLoaded, b.isLoaded, atWork]).toEqual([false, true, ['+s', '+t', '-s']]);
  });

  test('a prefab fetches again what was freed since it first came', async () => {
    assets.useBundles({
      popup: async () => index({ prefabs: { P: async () => scene('P', { pictures: { a: picture('s'), b: picture('t') } }) } }),
    });
    const popup = await open('popup');
    popup.load('P', 'prefab');
    await settle();
    const prefab = popup.get('P', 'prefab')!;
    // Going from one reference back to none frees the sheet, although the prefab itself is still
    // loaded. The next load fetches "s" again and leaves "t" alone.
    prefab.frames.get('a')!.texture.addReference().dropReference();
    popup.load('P', 'prefab', note('again'));
    await settle();
    expect([atWork, calls]).toEqual([['+s', '+t', '-s', '+s'], ['again ok']]);
  });

  test('a preloaded scene has its pictures fetched, and takes up memory only when it runs', async () => {
    const level = (name: string) => scene(name, { pictures: { '#1': picture(name) } });
    assets.useBundles({ levels: async () => index({ scenes: { a: async () => level('a'), b: async () => level('b') } }) });
    const levels = await open('levels');
    levels.preloadScene('a');
    await settle();
    stage.loadScene('a');
    await settle();
    levels.preloadScene('b');
    await settle();
    stage.loadScene('b');
    await settle();
    // Preloading only fetches ahead; the texture is loaded when the scene is. "-a" comes after
    // "+b", so the old level's sheet is freed only once the new one has its own.
    expect(atWork).toEqual(['…a', '+a', '…b', '+b', '-a']);
  });
});

test('a clip released by force keeps its name and length and loads again', async () => {
  assets.useBundles({ res: async () => index({ clips: { 'a+b~)！': { seconds: 2 } } }) });
  const res = await open('res');
  res.load('a+b~)！', 'clip');
  await settle();
  const clip = res.get('a+b~)！', 'clip')!.addReference();
  clip.release();
  // The bundle no longer gives the clip out, even though a reference was held, but the object in
  // hand can still tell its name and length.
  expect([res.get('a+b~)！', 'clip'), clip.name, clip.duration]).toEqual([null, 'a+b~)！', 2]);
  res.load('a+b~)！', 'clip', note('again'));
  await settle();
  expect(calls).toEqual(['again ok']);
});

@component('Props')
class Props extends Component {
  @stored direction = '';
  @stored xScale = 1;
  @stored target: Node | null = null;
  @stored other: Props | null = null;
  @stored list: unknown[] = [];
  @stored later: Node | null = null;
  seen = '';
  /**
   * Gets the properties from the data before they are set on the component, and may change them: a
   * vertical one ends up with an `xScale` of 0 instead of the default 1.
   */
  static complete(properties: Record<string, unknown>) {
    if (properties.direction === 'VERTICAL') properties.xScale = 0;
  }
  /**
   * Takes a snapshot while loading, so a property or reference set any later would show up here as
   * its default or as "undefined".
   */
  override onLoad() {
    this.seen = `${this.xScale} ${this.target?.name} ${this.other?.direction} ${this.later?.name}`;
  }
}

describe('trees from data', () => {
  const data = scene('P', {
    pictures: { pic: picture('s') },
    rigs: { figure: { bones: [], slots: [], attachments: { arm: { picture: 'pic', x: 0, y: 0 } }, animations: {} } },
    clips: { '你好！': { seconds: 1 } },
    nodes: [
      {
        name: 'P',
        components: [
          {
            type: 'Props',
            target: { $node: 'content/btn' },
            other: { $node: 'btn', component: 'Props' },
            later: { $node: 'last' },
            list: [{ $frame: 'pic' }, { $clip: '你好！' }, { node: { $node: 'P' }, size: 3 }],
          },
          { type: 'Skeleton', rig: { $rig: 'figure' } },
        ],
        children: [
          {
            name: 'content',
            x: 3,
            zIndex: 2,
            children: [{ name: 'btn', active: false, components: [{ type: 'Props', direction: 'VERTICAL' }] }],
          },
          { name: 'last', zIndex: 1 },
        ],
      },
    ],
  });

  test('everything is there and set before the first load, references included', () => {
    const prefab = new Prefab(data);
    const [one, other] = [instantiate(prefab), instantiate(prefab)];
    const props = one.getComponent(Props)!;
    // `seen` is still empty because nothing loads before the tree is attached. "last" comes first
    // with its `zIndex` of 1, before "content" with 2.
    expect([props.seen, one.children.map(({ name }) => name)]).toEqual(['', ['last', 'content']]);
    stage.scene!.addChild(one);
    expect(props.seen).toBe('1 btn VERTICAL last');
    expect(one.find('content/btn')!.getComponent(Props)!.xScale).toBe(0);
    // Plain values such as the size pass through unchanged, and "P" leads to the top node of this
    // very copy.
    expect(props.list).toEqual([prefab.frames.get('pic'), prefab.clips.get('你好！'), { node: one, size: 3 }]);
    expect(one.getComponent(Skeleton)!.rig!.textures).toEqual([prefab.frames.get('pic')!.texture]);
    expect(other.getComponent(Props)!.list).not.toBe(props.list);
    // Two trees from one prefab share frames and clips, but neither lists nor nodes: each
    // reference leads into its own tree.
    expect(other.getComponent(Props)!.target).toBe(other.find('content/btn'));
  });

  test('what the data names and nobody has is logged, and the rest is built', () => {
    const broken = new Prefab(
      scene('Q', {
        nodes: [{ name: 'Q', components: [{ type: 'Nobody' }, { type: 'Props', target: { $node: 'gone' }, list: [{ $frame: 'none' }] }] }],
      }),
    );
    // The missing picture leaves null in its place, so the list keeps its length.
    expect(instantiate(broken).getComponent(Props)!.list).toEqual([null]);
    // The unknown component is reported first because all components are made before any property
    // is resolved; the other two follow the order of the properties.
    expect(log.texts('error')).toEqual([
      '"Q": no component is called "Nobody" (for node "Q").',
      '"Q" has no node "gone".',
      '"Q" has no picture "none".',
    ]);
  });
});
