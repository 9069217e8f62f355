import { resolve } from 'node:path';
import { tsImport } from 'tsx/esm/api';
import { defineConfig } from 'vitest/config';

const { scenes }: typeof import('./tools/scenes/plugin') = await tsImport('./tools/scenes/plugin.ts', import.meta.url);
const { LongestFirst }: typeof import('./tools/test/order') = await tsImport('./tools/test/order.ts', import.meta.url);

const elsewhere = ['**/node_modules/**', 'dist/**', '.cache/**'];

interface Modules {
  getModuleInfo(id: string): { importedIds: readonly string[] } | null;
}
/** The page, and the screens that come first. */
const first = ['Script/main', ...['LoadingScene', 'HallScene', 'ClickPopup'].map((name) => `bundles/${name}/${name}`)].map((file) =>
  resolve(`${file}.ts`),
);
const neededAtOnce = new Set<string>();

/** What the first screen needs comes in one file, what levels and popups share in another, not in a hundred small ones. */
function fileOf(id: string, modules: Modules): string | null {
  const visit = (id: string) => {
    if (neededAtOnce.has(id)) return;
    neededAtOnce.add(id);
    for (const other of modules.getModuleInfo(id)?.importedIds ?? []) visit(other);
  };
  first.forEach(visit);
  if (first.includes(id)) return null;
  if (neededAtOnce.has(id)) return 'game';
  return /[\\/](engine|Script)[\\/]/.test(id) ? 'play' : null;
}

export default defineConfig(({ mode }) => ({
  base: './',
  resolve: { tsconfigPaths: true },
  plugins: [scenes()],
  // Tests may run while the game is served.
  cacheDir: `.cache/vite-${mode}`,
  server: { watch: { ignored: ['**/.cache/**', '**/out/**', '**/dist/**'] } },
  // Known beforehand: a package that is only found on the way makes the page load anew.
  optimizeDeps: { include: ['pixi.js', 'pixi.js/mesh'] },
  build: {
    // iPhones before 16.4 refuse a file with a static block in it.
    target: ['es2022', 'safari15'],
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 1500,
    license: { fileName: 'licenses.md' },
    // A level's file is called like the level.
    rolldownOptions: {
      output: {
        codeSplitting: { includeDependenciesRecursively: false, groups: [{ name: fileOf }] },
        chunkFileNames: ({ facadeModuleId }) =>
          `assets/${/(\w+)\/(?:scene|prefab)\.tsx$/.exec(facadeModuleId ?? '')?.[1] ?? '[name]'}-[hash].js`,
      },
    },
  },
  test: {
    // A slow machine is no fault: only what never ends fails by these.
    testTimeout: 300_000,
    hookTimeout: 300_000,
    teardownTimeout: 60_000,
    expect: { poll: { timeout: 120_000 } },
    sequence: { sequencer: LongestFirst },
    projects: [
      {
        extends: true,
        test: { name: 'game', include: ['**/*.test.ts', '**/*.test.tsx'], exclude: ['**/*.browser.test.ts', ...elsewhere] },
      },
      {
        // Opens the game in a browser, all on one server.
        extends: true,
        test: { name: 'browser', include: ['**/*.browser.test.ts'], exclude: elsewhere, globalSetup: 'tools/browser/setup.ts' },
      },
    ],
  },
}));
