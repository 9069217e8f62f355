import { anotherAddress, unstick } from '../assets/unstick';

/** Milliseconds; these files are small. */
const patience = 10_000;

/** Fetches one of the game's files; under another address when that fails or hangs. */
export function again<Module>(load: () => Promise<Module>): Promise<Module> {
  // Only the built game has files beside this one; their names stand in the code that fetches them.
  const [, file] = /\bimport\([`'"](\.\/[^`'"]+)/.exec(String(load)) ?? [];
  if (!file) return load();
  const anew = (): Promise<Module> => import(/* @vite-ignore */ anotherAddress(new URL(file, import.meta.url).href));
  return unstick(load().catch(anew), anew, patience);
}
