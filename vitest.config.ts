import { defineConfig, mergeConfig } from 'vitest/config';
import vite from './vite.config';

/** Tests of the game without a screen, and those that open it in a browser. */
export default mergeConfig(
  vite,
  defineConfig({
    test: {
      projects: [
        {
          extends: true,
          test: { name: 'game', include: ['**/*.test.{ts,tsx}'], exclude: ['**/*.browser.test.ts', 'node_modules', 'dist', '.cache'] },
        },
        {
          extends: true,
          test: {
            name: 'browser',
            include: ['**/*.browser.test.ts'],
            exclude: ['node_modules', 'dist', '.cache'],
            globalSetup: 'tools/browser/setup.ts',
            testTimeout: 60_000,
            hookTimeout: 60_000,
          },
        },
      ],
    },
  }),
);
