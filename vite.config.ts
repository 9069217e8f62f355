import { tsImport } from 'tsx/esm/api';
import { defineConfig } from 'vite';

const { scenes }: typeof import('./tools/scenes/plugin') = await tsImport('./tools/scenes/plugin.ts', import.meta.url);

export default defineConfig({
  base: './',
  resolve: { tsconfigPaths: true },
  plugins: [scenes()],
  cacheDir: '.cache/vite',
  server: { watch: { ignored: ['**/.cache/**', '**/out/**', '**/dist/**'] } },
  build: {
    target: 'es2022',
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 1500,
  },
});
