import { anotherAddress, unstick } from '../assets/unstick';

/** Milliseconds; these files are small. */
const patience = 10_000;

/** Fetches one of the game's files; under another address when that fails or hangs. */
export function again<Module>(load: () => Promise<Module>): Promise<Module> {
  // Only the built game has files beside this one; their names stand in the code that fetches them.
  const [, file] = /\bimport\([`'"](\.\/[^`'"]+)/.exec(String(load)) ?? [];
  if (!file) return load();
  const address = () => anotherAddress(new URL(file, import.meta.url).href);
  const importFrom = (url: string): Promise<Module> => import(/* @vite-ignore */ url);
  let request: AbortController | undefined;
  // An import can't be cancelled, so it waits until the file is known to come.
  const anew = async () => {
    request?.abort();
    request = new AbortController();
    const url = address();
    await (await fetch(url, { signal: request.signal })).blob();
    return importFrom(url);
  };
  const first = load().catch(() => importFrom(address()));
  return unstick(first, anew, patience).finally(() => request?.abort());
}
