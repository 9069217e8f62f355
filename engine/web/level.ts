/** A page never forgets a module. So the finished game has each level as data and as the text of a function, which it can. */
import type { SceneData } from 'jsx';
import { anotherAddress, unstick } from '../assets/unstick';

/** The modules that it needs, by their addresses from its own, and what it does with them. */
type Script = [needs: string[], run: (modules: unknown[]) => void];

/** Milliseconds; these files are small. */
const patience = 10_000;

export async function fetchLevel(dataUrl: string, scriptUrl: string): Promise<SceneData> {
  const [data, script] = await Promise.all([fetchText(dataUrl), fetchScript(scriptUrl)]);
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
