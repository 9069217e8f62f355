/** `npx vite tools/demo` shows the scene in a browser. */
import { fileURLToPath } from 'node:url';
import { tsImport } from 'tsx/esm/api';
import { defineConfig } from 'vite';

/**
 * Goes through tsx, which compiles the plugin and its TypeScript imports on loading; the import in
 * the type is for the checker alone.
 */
const { scenes }: typeof import('../scenes/plugin') = await tsImport('../scenes/plugin.ts', import.meta.url);

export default defineConfig({
  root: fileURLToPath(new URL('.', import.meta.url)),
  cacheDir: fileURLToPath(new URL('../../.cache/vite-demo', import.meta.url)),
  resolve: { tsconfigPaths: true },
  plugins: [scenes()],
});
