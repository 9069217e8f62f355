/**
 * A page never forgets a module. So the finished game has each level as data and as the text of a function, and a pack as
 * a list of where these lie.
 */
import type { SceneData } from 'jsx';
import type { BundleIndex } from '../assets/bundle-index';
import { anotherAddress, unstick } from '../assets/unstick';

/** By the names of its levels. */
type Pack = Record<string, [data: string, script: string]>;

/** The modules that it needs, by their addresses from its own, and what it does with them. */
type Script = [needs: string[], run: (modules: unknown[]) => void];

/** Milliseconds; these files are small. */
const patience = 10_000;

export async function fetchPack(url: string): Promise<BundleIndex> {
  // Read anew for each level: as a text it takes a fraction of the memory.
  const pack = await fetchText(url);
  const read = (): Pack => JSON.parse(pack);
  const fetchLevel = (name: string) => fetchOne(...read()[name]);
  const scenes: BundleIndex['scenes'] = Object.create(null);
  for (const name of Object.keys(read())) scenes[name] = fetchLevel;
  return { scenes, prefabs: {}, pictures: {}, clips: {} };
}

async function fetchOne(dataUrl: string, scriptUrl: string): Promise<SceneData> {
  const [data, script] = await Promise.all([fetchText(dataUrl), fetchScript(new URL(scriptUrl, document.baseURI).href)]);
  return { ...JSON.parse(data), script };
}

async function fetchScript(url: string) {
  const [needs, run]: Script = new Function(`return ${await fetchText(url)}\n//# sourceURL=${url}`)();
  const modules = await Promise.all(needs.map((file) => import(/* @vite-ignore */ new URL(file, url).href)));
  return () => run(modules);
}

/** Under another address when that fails or hangs. */
function fetchText(url: string): Promise<string> {
  let request: AbortController | undefined;
  const anew = () => {
    request?.abort();
    request = new AbortController();
    return read(anotherAddress(url), request.signal);
  };
  const first = read(url).catch(() => read(anotherAddress(url)));
  return unstick(first, anew, patience).finally(() => request?.abort());
}

async function read(url: string, signal?: AbortSignal): Promise<string> {
  const response = await fetch(url, { signal });
  if (!response.ok) throw new Error(`"${url}" does not come: status ${response.status}.`);
  return response.text();
}
