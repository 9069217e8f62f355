import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { catalogue } from 'bundles/LevelsData/catalogue';
import { build, type InlineConfig, mergeConfig, type Plugin } from 'vite';
import { scenes } from '../scenes/plugin';
import { buildMiniGame } from './mini/mini-game';
import { filesIn, megabytes } from './mini/sizes';
import { ownScript } from './page';
import { policyFor } from './policy';
import { forPages } from './scripts';
import { carrying, type Host, type Settings, settingsOf } from './settings';

export interface Order {
  settings: Settings;
  /** Gets a folder named like the host, and "server". */
  folder: string;
  /** Only these, for a quick try. */
  levels?: number[];
  /** For tests: an app's pictures are not drawn. */
  isHurried?: boolean;
  plugins?: Plugin[];
}

/** What every package is built from. */
export interface Plan extends Order {
  entry: string;
  has(level: number): boolean;
  vite: InlineConfig;
}

export async function buildWeb(settings: Settings, folder: string): Promise<string> {
  const outDir = join(folder, 'web');
  const own = settingsOf('web', settings);
  await build({
    ...carrying(own),
    logLevel: 'warn',
    build: { outDir, emptyOutDir: true, reportCompressedSize: false },
  });
  const policy = policyFor(readFileSync(join(outDir, 'index.html'), 'utf8'), own);
  return `${reportOn(outDir)}\nIts server may send this with the page:\nContent-Security-Policy: ${policy}`;
}

function reportOn(outDir: string) {
  const bytes = [...filesIn(outDir).values()].reduce((sum, size) => sum + size, 0);
  return `${outDir} holds the whole game: ${megabytes(bytes)}.`;
}

/** Answers with a report for the one who builds. */
export async function buildPackage(host: Host, order: Order): Promise<string> {
  const settings = settingsOf(host, order.settings);
  const outDir = join(order.folder, host);
  const plan: Plan = {
    ...order,
    settings,
    entry: `hosts/entries/${host}.ts`,
    has: (level) => catalogue.some(({ id }) => id === level) && (order.levels?.includes(level) ?? true),
    vite: {
      ...carrying(settings),
      configFile: false,
      logLevel: 'warn',
      resolve: { tsconfigPaths: true },
      plugins: [order.levels && listingOnly(order.levels), order.plugins],
      build: { outDir, emptyOutDir: true, reportCompressedSize: false },
    },
  };
  if (host !== 'android' && host !== 'ios') return buildMiniGame(host, plan);
  await buildApp(plan);
  return reportOn(outDir);
}

/** A package with a few levels offers no others. */
const listingOnly = (levels: number[]): Plugin => ({
  name: 'listing-only',
  transform: {
    filter: { id: /LevelsData\/catalogue\.ts$/ },
    handler: (code) => `${code}\ncatalogue.splice(0, Infinity, ...catalogue.filter(({ id }) => [${levels}].includes(id)));`,
  },
});

/** The web game with another beginning. */
async function buildApp({ entry, has, vite, isHurried, settings }: Plan) {
  const activity = settings.VITE_ANDROID_ACTIVITY_CLASS;
  const uncover = activity ? ` data-uncover='${JSON.stringify([activity, 'hideSplash', '()V', '[]'])}'` : '';
  const beginning: Plugin = {
    name: 'beginning',
    transformIndexHtml: {
      order: 'pre',
      handler: (page) => page.replace('Script/main.ts', entry).replace('id="coming"', (id) => id + uncover),
    },
  };
  await build(
    mergeConfig(vite, {
      base: './',
      mode: isHurried ? 'test' : 'production',
      plugins: [beginning, scenes(has), ownScript()],
      build: forPages(entry),
    }),
  );
}
