import { tsImport } from 'tsx/esm/api';
import { defineConfig } from 'vitest/config';

const { scenes }: typeof import('./tools/scenes/plugin') = await tsImport('./tools/scenes/plugin.ts', import.meta.url);
const { ownScript }: typeof import('./tools/build/page') = await tsImport('./tools/build/page.ts', import.meta.url);
const { forPages }: typeof import('./tools/build/scripts') = await tsImport('./tools/build/scripts.ts', import.meta.url);
const { LongestFirst }: typeof import('./tools/test/order') = await tsImport('./tools/test/order.ts', import.meta.url);

const elsewhere = ['**/node_modules/**', 'dist/**', '.cache/**'];

export default defineConfig(({ mode }) => ({
  base: './',
  resolve: { tsconfigPaths: true },
  plugins: [scenes(), ownScript()],
  // Tests may run while the game is served.
  cacheDir: `.cache/vite-${mode}`,
  server: { watch: { ignored: ['**/.cache/**', '**/out/**', '**/dist/**'] } },
  // Known beforehand: a package that is only found on the way makes the page load anew.
  optimizeDeps: { include: ['pixi.js', 'pixi.js/mesh', 'pixi.js/unsafe-eval'] },
  build: { ...forPages('Script/main.ts'), outDir: 'dist/web' },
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
        test: {
          name: 'game',
          include: ['**/*.test.ts', '**/*.test.tsx'],
          exclude: ['**/*.browser.test.ts', ...elsewhere],
          setupFiles: 'tools/test/chance.ts',
        },
      },
      {
        // Opens the game in a browser, all on one server.
        extends: true,
        test: { name: 'browser', include: ['**/*.browser.test.ts'], exclude: elsewhere, globalSetup: 'tools/browser/setup.ts' },
      },
    ],
  },
}));
