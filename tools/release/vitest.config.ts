import { defineConfig } from 'vitest/config';

/** Apart from the other tests: these need the releases to be built. */
export default defineConfig({
  resolve: { tsconfigPaths: true },
  cacheDir: '.cache/vite-release',
  test: { include: ['tools/release/*.check.ts'], testTimeout: 900_000, hookTimeout: 900_000 },
});
