import { reach } from './scripts';

/** Fetches one of the game's modules, whatever the line does to it. */
export async function again<Module>(load: () => Promise<Module>): Promise<Module> {
  // Only the built game has files beside this one; their names stand in the code that fetches them.
  const [, file] = /\bimport\([`'"](\.\/[^`'"]+)/.exec(String(load)) ?? [];
  if (file) await reach(new URL(file, import.meta.url).href);
  return load();
}
