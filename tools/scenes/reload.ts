/** While the game is served, a page loads anew when something changes that it has fetched, and only then. */
import { relative, resolve, sep } from 'node:path';
import type { HotUpdateOptions, HtmlTagDescriptor, ViteDevServer } from 'vite';
import type { Library } from './library';

const changed = 'scenes:changed';

/** The browser keeps a list of all that a page has asked for, also in vain. Unasked it keeps only the first 250. */
export const listeners: HtmlTagDescriptor[] = [
  { tag: 'script', injectTo: 'head-prepend', children: 'performance.setResourceTimingBufferSize(100000);' },
  {
    tag: 'script',
    injectTo: 'head-prepend',
    attrs: { type: 'module' },
    children: `import { createHotContext } from '/@vite/client';
      createHotContext('${changed}').on('${changed}', (paths) => {
        const fetched = performance.getEntriesByType('resource').map(({ name }) => decodeURI(new URL(name).pathname));
        if (paths.some((path) => fetched.includes(path))) location.reload();
      });`,
  },
];

function tell(server: ViteDevServer, paths: string[]) {
  if (paths.length) server.environments.client.hot.send({ type: 'custom', event: changed, data: paths });
}

/** For a changed script Vite would load all pages anew, whichever has once asked for it. */
export function scriptChanged({ file, modules, server }: HotUpdateOptions): [] | undefined {
  if (!/\.(tsx?|json)$/.test(file)) return;
  tell(
    server,
    modules.map(({ url }) => url.split('?')[0]),
  );
  return [];
}

/**
 * Scenes and texts reach the page as virtual modules. `stampOf` tells what one is made from; the function that comes back
 * is to be called whenever one is asked for.
 */
export function watch(server: ViteDevServer, library: Library, stampOf: (name: string) => string): (name: string) => void {
  const served = new Map<string, string>();
  let soon: NodeJS.Timeout | undefined;
  let isCodeChanged = false;

  function stampNow(name: string) {
    try {
      return stampOf(name);
    } catch {
      return 'A file has just gone.';
    }
  }

  function renew() {
    library.renew(isCodeChanged);
    isCodeChanged = false;
    for (const { moduleGraph } of Object.values(server.environments))
      for (const [id, module] of moduleGraph.idToModuleMap) if (id.startsWith('\0virtual:')) moduleGraph.invalidateModule(module);
    const stale = [...served].flatMap(([name, stamp]) => (stampNow(name) === stamp ? [] : name));
    for (const name of stale) served.delete(name);
    tell(
      server,
      stale.map((name) => `/@id/__x00__${name}`),
    );
  }

  server.watcher.on('all', (event, file) => {
    const path = relative(server.config.root, file).split(sep).join('/');
    // A new file may be the one that an import has missed.
    const isCode = library.sources.has(resolve(file)) || (event === 'add' && /\.tsx?$/.test(path));
    if (!isCode && !/^(bundles|languages|public)\//.test(path)) return;
    isCodeChanged ||= isCode;
    clearTimeout(soon);
    soon = setTimeout(renew, 50);
  });

  return (name) => served.set(name, stampNow(name));
}
