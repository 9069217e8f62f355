/** How the game's code is cut into files. */
import { resolve } from 'node:path';
import type { BuildOptions } from 'vite';

interface Modules {
  getModuleInfo(id: string): { importedIds: readonly string[] } | null;
}

const firstScreens = ['LoadingScene', 'HallScene', 'ClickPopup'].map((name) => `bundles/${name}/${name}.ts`);

/**
 * These join the engine when they are loaded, which must happen once: a level's own file runs with each of its starts.
 * PixiJS's index names `earcut`, and hardly uses it.
 */
const additions = {
  drawing: /engine\/(drawing\/|pixi\/drawing-parts)|node_modules\/earcut\//,
  physics: /engine\/physics\/(?!physics)|node_modules\/planck\//,
};

/** What no level of the catalogue needs comes with whoever does. */
const rare = [
  ...Object.values(additions),
  /engine\/(driver\/|web\/(by-hand|audio\/perform))/,
  /Script\/Game\/Tool\/(Calculation\/|ToolScrape)/,
  /Script\/Game\/Level\/(connecting|quiz)\//,
  /\/Level(DramaBase2|DialogueBase[2457]|SpeechChain|FindFaultBaseDrama|PokeBalloon)\.ts/,
];

/** PixiJS brings these along by itself where it isn't told to leave it, and it is: no phone ever fetches them. */
const unasked = /node_modules\/pixi\.js\/lib\/(events|accessibility|dom)\//;

const isIn = (files: RegExp, id: string) => files.test(id.replaceAll('\\', '/'));

/** What the first screen needs comes in one file, what levels and popups share in another, not in a hundred small ones. */
export function fewFiles(entry: string, apart: Record<string, RegExp> = {}) {
  const first = [entry, ...firstScreens].map((file) => resolve(file));
  const neededAtOnce = new Set<string>();
  function fileOf(id: string, modules: Modules): string | null {
    const visit = (id: string) => {
      if (neededAtOnce.has(id)) return;
      neededAtOnce.add(id);
      for (const other of modules.getModuleInfo(id)?.importedIds ?? []) visit(other);
    };
    first.forEach(visit);
    if (first.includes(id) || [unasked, ...rare].some((files) => isIn(files, id))) return null;
    if (neededAtOnce.has(id)) return 'game';
    return /[\\/](engine|Script)[\\/]/.test(id) ? 'play' : null;
  }
  const more = Object.entries(apart).map(([name, files]) => ({ name, test: (id: string) => isIn(files, id) }));
  return { includeDependenciesRecursively: false, groups: [{ name: fileOf, debugName: 'few files' }, ...more] };
}

/** For a browser, or an app that shows a page. */
export const forPages = (entry: string): BuildOptions => ({
  // iPhones before 16.4 refuse a file with a static block in it.
  target: ['es2022', 'safari15'],
  assetsInlineLimit: 0,
  chunkSizeWarningLimit: 1500,
  license: { fileName: 'licenses.md' },
  rolldownOptions: {
    // Of course it is the pictures that take the time.
    checks: { bundlerTimings: false },
    output: {
      codeSplitting: fewFiles(entry, additions),
      // A level's file is called like the level.
      chunkFileNames: ({ facadeModuleId }) =>
        `assets/${/(\w+)\/(?:scene|prefab)\.tsx$/.exec(facadeModuleId ?? '')?.[1] ?? '[name]'}-[hash].js`,
    },
  },
});
