/*
 * Serves and builds small projects with the plugin and checks the modules and files that come out.
 * Served data is reached step by step: `virtual:bundles` gives a table of functions, a bundle's
 * function gives its index, and a scene's function in that gives the data, whose pictures are then
 * fetched over HTTP. The first group shares one server for the fixtures; the single tests open and
 * close their own. The builds stay in memory, and their output is searched by content or name.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { SceneData } from 'jsx';
import sharp from 'sharp';
import { build, createServer, type ViteDevServer } from 'vite';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { scenes } from './plugin';

const fixtures = join(dirname(fileURLToPath(import.meta.url)), 'fixtures');

/**
 * The mode reaches the plugin, which tells its library whether it is `development`. Port 0 takes
 * whichever port is free, so that several servers can run side by side. Whoever calls this has to
 * close the server.
 */
async function serve(root: string) {
  const server = await createServer({
    root,
    configFile: false,
    mode: 'development',
    plugins: [scenes()],
    server: { port: 0 },
    logLevel: 'silent',
  });
  return server.listen();
}

describe('while the game is served', () => {
  let server: ViteDevServer;
  let address: string;
  const load = async (id: string) => (await server.ssrLoadModule(id)).default;

  beforeAll(async () => {
    server = await serve(fixtures);
    // The addresses are null until the server listens, which `serve` has waited for.
    address = server.resolvedUrls!.local[0];
  });
  afterAll(() => server.close());

  it('finds bundles, scenes and prefabs by the names of their folders', async () => {
    const table = await load('virtual:bundles');
    // Comparing the keys as a list checks their order too.
    expect(Object.keys(table)).toEqual(['Hall', 'LevelRaver31', 'LevelTopBar', 'LevelsData', 'resources', 'res']);
    expect(Object.keys((await table.Hall()).scenes)).toEqual(['Hall']);
    expect(Object.keys((await table.LevelRaver31()).scenes)).toEqual(['LevelRaver31_3103']);
    expect(Object.keys((await table.LevelTopBar()).prefabs)).toEqual(['Prefab/LevelTopBarDefault']);
    // An index has `scripts` only if its folder has a script, hence undefined for Hall.
    expect((await table.LevelsData()).scripts).toBeTypeOf('function');
    expect((await table.Hall()).scripts).toBeUndefined();
    const { pictures, clips } = await table.resources();
    expect(pictures['Common/video']).toMatchObject({ width: 60, height: 40 });
    expect(clips['Audio/click']).toEqual({ seconds: 0.1, effect: 'click' });
  });

  it('draws a picture when it is asked for', async () => {
    const table = await load('virtual:bundles');
    const level: SceneData = await (await table.LevelRaver31()).scenes.LevelRaver31_3103();
    expect(level.shared).toEqual({ bundle: 'res', folder: 'LevelRes/31/3103' });
    expect(Object.keys(level.pictures).sort()).toEqual(['ball', 'bg', 'box', 'later']);
    // The last two numbers of `region` are the width and height in pixels. The plugin's middleware
    // draws the picture only when this address is fetched, so its size must fit what the data
    // promised before.
    const { sheet, region } = level.pictures.ball;
    const answer = await fetch(address + sheet);
    expect(await sharp(Buffer.from(await answer.arrayBuffer())).metadata()).toMatchObject({
      format: 'webp',
      width: region[2],
      height: region[3],
    });
  });

  it('knows the covers of levels without reading them', async () => {
    const { pictures } = await (await load('virtual:bundles')).res();
    const cover = pictures['LevelRes/31/3103/bigCover'];
    const picture = sharp(Buffer.from(await (await fetch(address + cover.sheet)).arrayBuffer()));
    expect(await picture.metadata()).toMatchObject({ width: cover.region[2], height: cover.region[3] });
    // The size alone would also fit an empty picture. A strong green, above 200 of 255, shows that
    // the drawing itself has arrived.
    expect((await picture.stats()).dominant.g).toBeGreaterThan(200);
  });
});

it('a changed drawing changes every scene that shows it', async () => {
  // The process number keeps test runs at the same time out of each other's folder.
  const root = resolve(`.cache/changed-${process.pid}`);
  const write = (file: string, text: string) => writeFileSync(join(root, 'bundles', file), text);
  // A circle is twice as wide as its radius: 40 gives the width 80 below, and 60 gives 120.
  const drawBall = (radius: number) => write('ball.ts', `export const ball = '<circle r="${radius}"/>';`);
  mkdirSync(join(root, 'bundles/Hall'), { recursive: true });
  drawBall(40);
  write(
    'Hall/scene.tsx',
    "import { ball } from '../ball'; export default { components: [{ type: 'Sprite', frame: { $drawing: ball, name: 'ball' } }] };",
  );

  const server = await serve(root);
  const widthOfBall = async () => {
    // Table, bundle and scene are asked for anew each time, because a module held from before the
    // change would keep its old data.
    const { Hall } = (await server.ssrLoadModule('virtual:bundles')).default;
    const scene: SceneData = await (await Hall()).scenes.Hall();
    return scene.pictures.ball.width;
  };
  expect(await widthOfBall()).toBe(80);
  drawBall(60);
  // The new width takes a while: the watcher has to notice the file, and the plugin waits another
  // 50 ms for further changes before it drops its modules.
  await expect.poll(widthOfBall).toBe(120);
  await server.close();
  rmSync(root, { recursive: true });
});

it('a picture that nobody drew is a card while the game is made', async () => {
  const server = await serve(join(fixtures, 'broken'));
  const { Forgotten } = (await server.ssrLoadModule('virtual:bundles')).default;
  const { pictures }: SceneData = await (await Forgotten()).scenes.Forgotten();
  // The card has a size, so the scene can be laid out, but no sheet to fetch. A build of the same
  // folder fails instead, as the last test shows.
  expect(pictures.ghost).toMatchObject({ width: 120, height: 120 });
  expect(pictures.ghost).not.toHaveProperty('sheet');
  await server.close();
});

describe('a build', () => {
  // Without a mode Vite builds for production, so the plugin packs pictures into sheets. `build`
  // may answer with one result or a list, which `flat` evens out. The page stays that of the
  // fixtures even when `root` is another folder.
  const run = async (root = fixtures) => {
    const result = await build({
      root,
      configFile: false,
      plugins: [scenes()],
      logLevel: 'silent',
      build: { write: false, rolldownOptions: { input: join(fixtures, 'index.html') } },
    });
    return [result].flat().flatMap((one) => ('output' in one ? one.output : []));
  };

  it('ships a level as a script and its data, told by the list of its pack, with all its small pictures on one sheet', async () => {
    const files = await run();
    // Names of scripts carry a hash, so the level is found by a text that its code contains.
    const level = files.filter((file) => file.type === 'chunk' && file.code.includes('a level is ready'));
    expect(level).toHaveLength(1);
    const [{ code, fileName: script }] = level as { code: string; fileName: string }[];
    // A level's field must set what its base has an accessor for, not replace it.
    expect(code).toMatch(/this\.time\s*=\s*60/);
    const [data] = files.filter(({ fileName }) => fileName.startsWith('scenes/LevelRaver31_3103')) as {
      source: Uint8Array;
      fileName: string;
    }[];
    // A page that forgets the level forgets only what is no script.
    expect(code).not.toContain('pictures/');
    // The list is built as a chunk, but at the end its code is replaced by plain JSON, which is
    // why it can be parsed here.
    const [pack] = files.filter(({ fileName }) => /LevelRaver31-/.test(fileName)) as { code: string }[];
    expect(JSON.parse(pack.code)).toEqual({ LevelRaver31_3103: [data.fileName, script] });
    const sheets = new Set(
      [
        ...Buffer.from(data.source)
          .toString()
          .matchAll(/pictures\/\w+\.webp/g),
      ].map(([sheet]) => sheet),
    );
    // The set counts a sheet once, however many of the level's pictures lie on it.
    expect(sheets.size).toBe(2);
    for (const sheet of sheets) expect(files.map((file) => file.fileName)).toContain(sheet);
    // Drawings must have become pictures by now; none may travel on as SVG inside a script.
    expect(files.some((file) => file.type === 'chunk' && /<circle|<rect/.test(file.code))).toBe(false);
  });

  it('says which scene is broken and where, and which pictures nobody drew', async () => {
    // A build that succeeds would leave a list here instead of a message, and the checks below
    // would fail.
    const fault = await run(join(fixtures, 'broken')).catch((error: Error) => error.message);
    expect(fault).toMatch(/Broken\/scene\.tsx.*toLowerCase[\s\S]*scene\.tsx:3/);
    // Both faults have to be in the same message, so that the first does not hide the second.
    expect(fault).toContain('Forgotten/scene.tsx: Nobody drew "ghost"');
  });
});
