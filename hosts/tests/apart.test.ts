import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

const adapters = /(Platform|\.)\/(TT|WX|KS|OPPO|Android|IOS|common)\//;

it('the game itself imports no adapter, so that the web game carries none', () => {
  const files = ['Script/Core', 'Script/Game', 'bundles']
    .flatMap((folder) => readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`))
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file) && !adapters.test(file));
  expect([...files, 'Script/main.ts', 'Script/begin.ts'].filter((file) => adapters.test(readFileSync(file, 'utf8')))).toEqual([]);
});
