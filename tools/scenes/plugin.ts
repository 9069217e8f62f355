/**
 * Scenes and pictures are written as code and travel as data: this makes `virtual:bundles` from the folders in
 * `bundles/` (see `folders.ts`), for serving, building and testing alike.
 */
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';
import type { BundleFolder, Part } from './folders';
import { OpenGallery, packedGallery } from './galleries';
import { Library, languages } from './library';
import { listeners, scriptChanged, watch } from './reload';
import { textStamps } from './text-stamps';

const table = 'virtual:bundles';
const texts = 'virtual:texts';
const languageOf = 'virtual:texts/';
const indexOf = 'virtual:bundle/';
const sceneOf = 'virtual:scene/';
const fetching = fileURLToPath(new URL('../../engine/web/again.ts', import.meta.url));

/** `has` chooses among the levels. */
export function scenes(has?: (level: number) => boolean): Plugin {
  let library: Library;
  let root: string;
  /** Only while pages are kept up to date. */
  let noteServed: ((name: string) => void) | undefined;
  const open = new OpenGallery();
  const sheets = new Map<string, Buffer>();

  /** The module of a scene brings its script along, so that both travel as one file and its classes are known first. */
  async function sceneModule(part: Part) {
    const data = JSON.stringify(await library.scene(part));
    return `${part.script ? `import ${JSON.stringify(join(root, part.script))};\n` : ''}export default ${data};`;
  }

  async function indexModule(bundle: BundleFolder) {
    const parts = (all: Part[]) => all.map(({ name, file }) => `${JSON.stringify(name)}: () => ${load(sceneOf + file)}`).join(', ');
    const script = bundle.script && `scripts: () => again(() => import(${JSON.stringify(join(root, bundle.script))})),`;
    const [pictures, clips] = await Promise.all([library.pictures(bundle), library.clips(bundle)]);
    const fonts = Object.entries(bundle.fonts ?? {});
    const addresses = fonts.map(([, file], i) => `import font${i} from ${JSON.stringify(`${join(root, file)}?url`)};\n`).join('');
    return `${addresses}export default { ${script ?? ''}
      scenes: { ${parts(bundle.scenes)} },
      prefabs: { ${parts(bundle.prefabs)} },
      pictures: ${JSON.stringify(pictures)},
      clips: ${JSON.stringify(clips)},
      fonts: { ${fonts.map(([path], i) => `${JSON.stringify(path)}: font${i}`).join(', ')} } };`;
  }

  const load = (id: string) => `again(() => import(${JSON.stringify(id)})).then((module) => module.default)`;

  async function moduleCalled(name: string): Promise<string | undefined> {
    const bundles = library.bundles();
    if (name === table) {
      const levels = bundles.flatMap(({ scenes }) => scenes.flatMap(({ level }) => level ?? []));
      const indexes = bundles.map(({ name }) => `${JSON.stringify(name)}: () => ${load(indexOf + name)}`).join(', ');
      return `export const levels = ${JSON.stringify(levels)};\nexport default { ${indexes} };`;
    }
    if (name === texts) {
      const tables = languages.map((language) => `${language}: () => ${load(languageOf + language)}`).join(', ');
      return `export const startTexts = { ${tables} };`;
    }
    if (name === `${languageOf}all`) return `export default ${JSON.stringify(await library.allTexts())};`;
    if (name.startsWith(languageOf)) return `export default ${JSON.stringify(await library.startTexts(name.slice(languageOf.length)))};`;
    const bundle = bundleCalled(name);
    if (bundle) return indexModule(bundle);
    const part = partCalled(name);
    return part && sceneModule(part);
  }

  const bundleCalled = (name: string) => library.bundles().find((bundle) => name === indexOf + bundle.name);

  const partCalled = (name: string) =>
    library
      .bundles()
      .flatMap(({ scenes, prefabs }) => [...scenes, ...prefabs])
      .find(({ file }) => name === sceneOf + file);

  /** What a page loads anew for. Somebody else's new level or title is no reason; it is there with the next load. */
  function stampOf(name: string): string {
    if (name.startsWith(languageOf)) return textStamps.interface();
    const [bundle, part] = [bundleCalled(name), partCalled(name)];
    return (bundle && library.stampOfBundle(bundle)) ?? (part && library.stampOfScene(part)) ?? '';
  }

  return {
    name: 'scenes',

    configResolved(config) {
      root = config.root;
      // A build that is only tested draws nothing.
      const packs = config.command === 'build' && config.mode !== 'test';
      library = new Library(
        root,
        packs ? packedGallery((file, picture) => sheets.set(file, picture)) : open,
        config.mode === 'development',
        has,
      );
    },

    resolveId: (id) =>
      id === table || id === texts || id.startsWith(languageOf) || id.startsWith(indexOf) || id.startsWith(sceneOf) ? `\0${id}` : undefined,

    async load(id) {
      if (!id.startsWith('\0virtual:')) return;
      const name = id.slice(1);
      noteServed?.(name);
      try {
        const code = await moduleCalled(name);
        return code && { code: `import { again } from ${JSON.stringify(fetching)};\n${code}`, map: { mappings: '' } };
      } catch (error) {
        this.error(readable(error as Error, name.slice(name.indexOf('/') + 1), root));
      }
    },

    transformIndexHtml: () => (noteServed ? listeners : []),

    hotUpdate(options) {
      if (this.environment.name === 'client') return scriptChanged(options);
    },

    generateBundle() {
      for (const [fileName, source] of sheets) this.emitFile({ type: 'asset', fileName, source });
    },

    closeBundle: () => library.studios.close(),

    configureServer(server) {
      server.middlewares.use(async (request, response, next) => {
        try {
          const picture = await open.show(request.url ?? '');
          if (!picture) return next();
          response.setHeader('Content-Type', 'image/webp');
          response.end(picture);
        } catch (error) {
          next(error);
        }
      });
      if (server.config.server.watch !== null) noteServed = watch(server, library, stampOf);
      server.httpServer?.on('close', () => library.studios.close());
    },
  };
}

/** What went wrong and where in our own files; the way through the tools helps nobody. */
function readable({ message, stack = '' }: Error, name: string, root: string) {
  const places = stack
    .split('\n')
    .filter((line) => line.includes(root) && !line.includes('node_modules'))
    .map((line) => line.slice(line.indexOf(root) + root.length + 1).replace(/\?[^:)]*|\)$/g, ''))
    .filter((place) => !/^(tools|jsx)\b/.test(place));
  return { message: [`${name}: ${message}`, ...places].join('\n    at '), stack: '' };
}
