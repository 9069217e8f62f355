/**
 * A sheet of drawings as a PNG, for looking at them while one draws: `npx tsx tools/gallery/render.ts out/sheet.tsx out/sheet.png [zoom]`.
 * The sheet exports `width`, `height` and `sheet`, a function that answers the drawing.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { once } from 'jsx';
import { runnerImport } from 'vite';
import { open } from '../pictures/draw';

interface Sheet {
  width: number;
  height: number;
  sheet: () => string;
}

/** The project's short names hold for its own folders only, and a sheet may lie anywhere. */
const alias = Object.keys(JSON.parse(readFileSync('tsconfig.json', 'utf8')).compilerOptions.paths)
  .filter((name) => name.endsWith('/*'))
  .map((name) => name.slice(0, -2))
  .map((folder) => ({ find: folder, replacement: resolve(import.meta.dirname, '../..', folder) }));

const [file, target, zoom = '1'] = process.argv.slice(2);
const { module } = await runnerImport<Sheet>(resolve(file), {
  configFile: false,
  logLevel: 'error',
  resolve: { alias },
  oxc: { jsx: { runtime: 'automatic', importSource: 'jsx' } },
});
const { width, height, sheet } = module;
const picture = await open(once(sheet()), { x: 0, y: 0, width, height }, [width * +zoom, height * +zoom])
  .png()
  .toBuffer();
mkdirSync(dirname(target), { recursive: true });
writeFileSync(target, picture);
console.log(`${target}: ${width} × ${height}, ${Math.round(picture.length / 1024)} KB`);
