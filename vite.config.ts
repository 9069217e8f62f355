import { tsImport } from 'tsx/esm/api';
import { defineConfig } from 'vitest/config';

const { scenes }: typeof import('./tools/scenes/plugin') = await tsImport('./tools/scenes/plugin.ts', import.meta.url);

const elsewhere = ['**/node_modules/**', 'dist/**', '.cache/**'];

export default defineConfig(({ mode }) => ({
  base: './',
  resolve: { tsconfigPaths: true },
  plugins: [scenes()],
  // Tests may run while the game is served.
  cacheDir: `.cache/vite-${mode}`,
  server: { watch: { ignored: ['**/.cache/**', '**/out/**', '**/dist/**'] } },
  build: {
    target: 'es2022',
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 1500,
    // A level's file is called like the level.
    rolldownOptions: {
      output: {
        // All that screens and levels share comes at once, not in a hundred small files.
        codeSplitting: { groups: [{ name: 'game', test: /[\\/](engine|Script)[\\/](?!main)/ }] },
        chunkFileNames: ({ facadeModuleId }) =>
          `assets/${/(\w+)\/(?:scene|prefab)\.tsx$/.exec(facadeModuleId ?? '')?.[1] ?? '[name]'}-[hash].js`,
      },
    },
  },
  test: {
    projects: [
      {
        extends: true,
        test: {
          name: 'game',
          include: ['**/*.test.ts', '**/*.test.tsx'],
          exclude: ['**/*.browser.test.ts', ...elsewhere],
          // A slow machine is no fault.
          testTimeout: 30_000,
        },
      },
      {
        // Opens the game in a browser, all on one server.
        extends: true,
        test: {
          name: 'browser',
          include: ['**/*.browser.test.ts'],
          exclude: elsewhere,
          globalSetup: 'tools/browser/setup.ts',
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
}));
