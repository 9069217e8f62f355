/**
 * A page never forgets a module. So the finished game has each level as data and as a script that hands over a function, and
 * a pack as a list of where these lie.
 */
import type { SceneData } from 'jsx';
import type { BundleIndex } from '../assets/bundle-index';
import { bring } from './line';
import { hold, reach } from './scripts';

/** By the names of its levels. */
type Pack = Record<string, [data: string, script: string]>;

/** The modules that it needs, by their addresses from its own, and what it does with them. */
type Script = [needs: string[], run: (modules: unknown[]) => void];

declare global {
  /** Where a level's script puts itself down as it runs. */
  var theatreLevel: Script | undefined;
}

export async function fetchPack(url: string): Promise<BundleIndex> {
  // Read anew for each level: as a text it takes a fraction of the memory.
  const pack = await fetchText(url);
  const read = (): Pack => JSON.parse(pack);
  const fetchLevel = (name: string) => fetchOne(...read()[name]);
  const scenes: BundleIndex['scenes'] = Object.create(null);
  for (const name of Object.keys(read())) scenes[name] = fetchLevel;
  return { scenes, prefabs: {}, pictures: {}, clips: {} };
}

const fetchText = async (url: string) => (await bring(url)).text();

async function fetchOne(dataUrl: string, scriptUrl: string): Promise<SceneData> {
  const [data, script] = await Promise.all([fetchText(dataUrl), fetchScript(new URL(scriptUrl, document.baseURI).href)]);
  return { ...JSON.parse(data), script };
}

async function fetchScript(url: string) {
  await bring(url);
  await hold(url);
  const [needs, run] = await take(url);
  const files = needs.map((file) => new URL(file, url).href);
  await Promise.all(files.map((file) => reach(file)));
  const modules = await Promise.all(files.map((file) => import(/* @vite-ignore */ file)));
  return () => run(modules);
}

/** Unlike a module, what such an element has run is forgotten with it. */
function take(url: string): Promise<Script> {
  return new Promise((arrive, fail) => {
    const element = document.createElement('script');
    element.onload = () => {
      const script = globalThis.theatreLevel;
      globalThis.theatreLevel = undefined;
      if (script) arrive(script);
      else fail(new Error(`"${url}" holds no level.`));
    };
    element.onerror = () => fail(new Error(`"${url}" does not come.`));
    element.src = url;
    document.head.append(element);
    element.remove();
  });
}
