import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { SceneData } from 'jsx';
import sharp from 'sharp';
import { build, createServer, type ViteDevServer } from 'vite';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { scenes } from './plugin';

const fixtures = join(dirname(fileURLToPath(import.meta.url)), 'fixtures');

describe('while the game is served', () => {
  let server: ViteDevServer;
  let address: string;
  const load = async (id: string) => (await server.ssrLoadModule(id)).default;

  beforeAll(async () => {
    server = await createServer({
      root: fixtures,
      configFile: false,
      mode: 'development',
      plugins: [scenes()],
      server: { port: 0 },
      logLevel: 'silent',
    });
    await server.listen();
    address = server.resolvedUrls!.local[0];
  });
  afterAll(() => server.close());

  it('finds bundles, scenes and prefabs by the names of their folders', async () => {
    const table = await load('virtual:bundles');
    expect(Object.keys(table)).toEqual(['Hall', 'LevelRaver31', 'LevelTopBar', 'LevelsData', 'resources', 'res']);
    expect(Object.keys((await table.Hall()).scenes)).toEqual(['Hall']);
    expect(Object.keys((await table.LevelRaver31()).scenes)).toEqual(['LevelRaver31_3103']);
    expect(Object.keys((await table.LevelTopBar()).prefabs)).toEqual(['Prefab/LevelTopBarDefault']);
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
    expect((await picture.stats()).dominant.g).toBeGreaterThan(200);
  });
});

describe('a build', () => {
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

  it('ships a level as one file, with all its small pictures on one sheet', async () => {
    const files = await run();
    const level = files.filter((file) => file.type === 'chunk' && file.code.includes('a level is ready'));
    expect(level).toHaveLength(1);
    const [{ code }] = level as { code: string }[];
    const sheets = new Set([...code.matchAll(/pictures\/\w+\.webp/g)].map(([sheet]) => sheet));
    expect(sheets.size).toBe(2);
    for (const sheet of sheets) expect(files.map((file) => file.fileName)).toContain(sheet);
    expect(files.some((file) => file.type === 'chunk' && /<circle|<rect/.test(file.code))).toBe(false);
  });

  it('says which scene is broken, and where', async () => {
    await expect(run(join(fixtures, 'broken'))).rejects.toThrow(/Broken\/scene\.tsx.*toLowerCase[\s\S]*scene\.tsx:3/);
  });
});
