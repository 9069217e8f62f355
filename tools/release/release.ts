/** Makes all seven releases as `npm run build` does, and plays them: `npx tsx tools/release/release.ts`. */
import { rmSync } from 'node:fs';
import { settings } from 'hosts/tests/packages';
import { hasWebKit } from '../browser/webkit';
import type { Target } from '../build/settings';
import { check, conclude, tests } from '../test/checks';
import { folder } from './folder';

Object.assign(process.env, settings);
rmSync(folder, { recursive: true, force: true });

const build = (target: Target) =>
  check(`the release for ${target}`, 'tools/build/build.cjs', '--folder', folder, ...(target === 'web' ? [] : ['--host', target]));

// The first two draw and record everything, each on all cores. Mini-games write into one "server" folder, so one at a time.
const rounds: Target[][] = [['wx'], ['web'], ['tt', 'android'], ['ks', 'ios'], ['oppo']];
const counts = [];
for (const targets of rounds) counts.push(...(await Promise.all(targets.map(build))));
if (!hasWebKit()) console.log('Left out: the iOS release in WebKit, which is not to be had here.');
conclude([...counts, await tests('releases', '--config', 'tools/release/vitest.config.ts')]);
