import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { type BuildOptions, build, mergeConfig, type Plugin } from 'vite';
import { isPack } from '../../scenes/folders';
import type { Plan } from '../package';
import { fewFiles } from '../scripts';
import { miniBundles, packEntry } from './bundles';
import { Depot, screenPackages } from './depot';
import { forms, type MiniGameHost } from './manifests';
import { filesIn, megabytes, weigh } from './sizes';

/** A host that knows only ES2015 has another name for it: Kuaishou's, WeChat's and Douyin's, or a page's. */
const namingTheGlobal = `if (typeof globalThis === 'undefined') (function (all) { all.globalThis = all; })(
  typeof KSGameGlobal !== 'undefined' ? KSGameGlobal : typeof GameGlobal !== 'undefined' ? GameGlobal : window);`;

/** The package, and what the resource server needs for it. */
export async function buildMiniGame(host: MiniGameHost, plan: Plan): Promise<string> {
  const form = forms[host];
  const depot = new Depot(plan.has);
  const allPacks = depot.library.bundles().filter(isPack);
  const packs = form.isOneFile ? [] : allPacks.map(({ name }) => name);
  const own = { publicDir: false, plugins: [miniBundles(depot, packs), packsApart()], build: scriptsFor(host, plan.entry, packs) };
  await build(mergeConfig(plan.vite, own)).finally(() => depot.library.studios.close());

  const folder = join(plan.folder, host);
  const subpackages = [...screenPackages, ...packs];
  const roots = subpackages.map((name) => ({ name, root: `${name}/` }));
  for (const [file, content] of Object.entries(await form.files(roots, plan.settings)))
    write(join(folder, file), Buffer.isBuffer(content) ? content : JSON.stringify(content, null, 2));
  for (const name of screenPackages) write(join(folder, name, form.script), '// Only pictures and sounds lie here.\n');
  write(join(folder, 'licenses-of-art.txt'), readFileSync('public/licenses.txt', 'utf8').replace('licenses.md', 'licenses.txt'));
  // Nothing is taken from the server's folder: packages that players still have ask for their own files.
  let served = 0;
  for (const [address, content] of depot.files) {
    const isServed = address.startsWith('server/');
    write(join(isServed ? plan.folder : folder, address), content);
    if (isServed) served += content.length;
  }
  const levels = allPacks.flatMap(({ scenes }) => scenes).length;
  return `${folder} with ${levels} levels; ${weigh(filesIn(folder), subpackages)}\n${join(plan.folder, 'server')}: ${megabytes(served)}`;
}

function scriptsFor(host: MiniGameHost, entry: string, packs: string[]): BuildOptions {
  const { script, isOneFile } = forms[host];
  const input = { start: entry, ...Object.fromEntries(packs.map((name) => [name, packEntry(name)])) };
  return {
    target: 'es2015',
    // As a library it gets none of the helpers that only a page needs.
    lib: { entry: input, formats: ['cjs'] },
    chunkSizeWarningLimit: 4000,
    license: { fileName: 'licenses.txt' },
    rolldownOptions: {
      input,
      checks: { bundlerTimings: false },
      preserveEntrySignatures: false,
      output: {
        format: 'cjs',
        dynamicImportInCjs: false,
        codeSplitting: isOneFile ? false : fewFiles(entry),
        entryFileNames: ({ name }) => (name === 'start' ? script : `[name]/${script}`),
        chunkFileNames: 'core/[name].js',
        postBanner: ({ name, isEntry }) => (isEntry && name === 'start' ? namingTheGlobal : ''),
      },
    },
  };
}

/** A host finds no file of a subpackage that it has not loaded. */
const packsApart = (): Plugin => ({
  name: 'packs-apart',
  generateBundle(_options, files) {
    for (const file of Object.values(files)) {
      const needed = file.type === 'chunk' ? [...file.imports, ...file.dynamicImports] : [];
      const stranger = needed.find((other) => other.includes('/') && !other.startsWith('core/'));
      if (stranger) this.error(`${file.fileName} needs ${stranger}, which lies in a subpackage.`);
    }
  },
});

function write(file: string, content: Buffer | string) {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
}
