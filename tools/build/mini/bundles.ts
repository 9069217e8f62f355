/**
 * `virtual:bundles`, `virtual:texts` and `virtual:levels` for a mini-game. Screens lie in the main package, their pictures and sounds in
 * subpackages. Of a level only the script is in a package, which is why there is room for any number of them.
 */
import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import type { BundleFolder, Part } from '../../scenes/folders';
import { languages } from '../../scenes/library';
import type { Depot, Place } from './depot';

const packOf = 'virtual:pack/';

/** These are needed before any subpackage has come. */
const atOnce = ['LoadingScene', 'resources'];

/** A first start waits for "ui", which has all that playing levels needs. The others come with their first screen. */
function placeOf({ name }: BundleFolder): Place {
  if (name === 'LoadingScene') return 'core';
  if (/^(StartScene|UpgradePopup|SignInPopup)$/.test(name)) return 'home';
  return /^(TT|WX|AddToDesktop)/.test(name) ? 'offers' : 'ui';
}

const text = JSON.stringify;
/** Read only when it is asked for, and faster than the same as code. */
const parsed = (data: unknown) => `JSON.parse(${text(text(data))})`;
const record = (entries: (readonly [string, string])[]) => `{ ${entries.map(([name, code]) => `${text(name)}: ${code}`).join(',\n')} }`;

const scriptsOf = ({ script, scenes, prefabs }: BundleFolder) =>
  [script, ...[...scenes, ...prefabs].map((part) => part.script)].flatMap((file) => (file ? text(resolve(file)) : []));

/** The module that a pack's subpackage begins with. */
export const packEntry = (name: string) => packOf + name;

/** `packs`: those that are subpackages. */
export function miniBundles(depot: Depot, packs: string[]): Plugin {
  const { library } = depot;

  async function partCode(part: Part, bundle: BundleFolder) {
    const scene = await library.scene(part);
    const place = part.level ? 'server' : placeOf(bundle);
    const [pictures, clips] = await Promise.all([depot.pictures(scene.pictures, place), depot.clips(scene.clips, place)]);
    const data = { ...scene, pictures, clips };
    const code = part.level ? `files.json(${text(depot.put('server/scenes', 'json', Buffer.from(text(data))))})` : parsed(data);
    return [part.name, `async () => ${code}`] as const;
  }

  /** Covers, ends and answers go with their levels. */
  async function picturesOf(bundle: BundleFolder) {
    const all = Object.entries(await library.pictures(bundle));
    const ofLevels = all.filter(([path]) => path.startsWith('LevelRes/'));
    const ends = ofLevels.filter(([path]) => path.endsWith('/end'));
    await Promise.all(ends.map(([path, end]) => depot.card(`${path.replace('LevelRes/', 'server/tarnwickTT/levels/')}.png`, end)));
    return {
      ...(await depot.pictures(Object.fromEntries(all.filter((one) => !ofLevels.includes(one))), placeOf(bundle))),
      ...(await depot.pictures(Object.fromEntries(ofLevels), 'server')),
    };
  }

  async function bundleCode(bundle: BundleFolder) {
    const parts = async (all: Part[]) => record(await Promise.all(all.map((part) => partCode(part, bundle))));
    const [scenes, prefabs, pictures, clips, fonts] = await Promise.all([
      parts(bundle.scenes),
      parts(bundle.prefabs),
      picturesOf(bundle),
      library.clips(bundle).then((clips) => depot.clips(clips, placeOf(bundle))),
      depot.fonts(bundle.fonts ?? {}),
    ]);
    const imports = scriptsOf(bundle).map((file) => `import(${file})`);
    const scripts = packs.includes(bundle.name) ? `files.subpackage(${text(bundle.name)})` : `Promise.all([${imports}])`;
    const index = `{ scripts: () => ${scripts}, scenes: ${scenes}, prefabs: ${prefabs}, ...${parsed({ pictures, clips, fonts })} }`;
    // No screen opens without its pictures.
    return [
      bundle.name,
      atOnce.includes(bundle.name) ? `async () => (${index})` : `() => files.subpackage('${placeOf(bundle)}').then(() => (${index}))`,
    ] as const;
  }

  async function moduleCalled(name: string) {
    const bundles = library.bundles();
    if (name === 'virtual:bundles') {
      return `import { files } from ${text(resolve('engine/mini/files.ts'))};
        export default ${record(await Promise.all(bundles.map(bundleCode)))};`;
    }
    if (name === 'virtual:texts') {
      const tables = languages.map(async (code) => [code, `async () => ${parsed(await library.startTexts(code))}`] as const);
      return `export const startTexts = ${record(await Promise.all(tables))};`;
    }
    if (name === 'virtual:levels') return `export const help = ${parsed(library.help())};`;
    const pack = bundles.find((bundle) => name === packEntry(bundle.name));
    return (
      pack &&
      scriptsOf(pack)
        .map((file) => `import ${file};`)
        .join('\n')
    );
  }

  return {
    name: 'mini-bundles',
    resolveId: (id) => (id.startsWith('virtual:') ? `\0${id}` : undefined),
    load: (id) => (id.startsWith('\0virtual:') ? moduleCalled(id.slice(1)) : undefined),
  };
}
