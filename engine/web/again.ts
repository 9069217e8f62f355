let tries = 0;

/**
 * Fetches one of the game's files. Some browsers remember until the page is loaded anew that a file could not be had;
 * under another address they ask for it again.
 */
export async function again<Module>(load: () => Promise<Module>): Promise<Module> {
  try {
    return await load();
  } catch (error) {
    // Only the built game has files beside this one; their names stand in the code that fetches them.
    const [, file] = /\bimport\([`'"](\.\/[^`'"]+)/.exec(String(load)) ?? [];
    if (!file) throw error;
    return import(/* @vite-ignore */ `${new URL(file, import.meta.url)}?again=${++tries}`);
  }
}
