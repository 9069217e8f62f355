/**
 * Scenes and pictures are written as code and travel as data: this makes `virtual:bundles` from the folders in
 * `bundles/` (see `folders.ts`), for serving, building and testing alike.
 */
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Plugin, Rolldown } from 'vite';
import { hashOf } from '../pictures/drawing';
import { asFunction } from './as-function';
import { type BundleFolder, isPack, type Part } from './folders';
import { OpenGallery, packedGallery } from './galleries';
import { Library, languages } from './library';
import { listeners, scriptChanged, watch } from './reload';
import { textStamps } from './text-stamps';

const table = 'virtual:bundles';
const texts = 'virtual:texts';
const levels = 'virtual:levels';
const languageOf = 'virtual:texts/';
const indexOf = 'virtual:bundle/';
const sceneOf = 'virtual:scene/';
const album = 'virtual:album';
const ofEngine = (file: string) => JSON.stringify(fileURLToPath(new URL(`../../engine/web/${file}.ts`, import.meta.url)));
const fetching = `import { again } from ${ofEngine('again')};\nimport { fetchPack } from ${ofEngine('level')};`;

/** Files of their own in a build: keys to their names, which are only known at the end. */
interface PackFiles {
  list: string;
  levels: { name: string; data: string; script: string }[];
}

/** `has` chooses among the levels. */
export function scenes(has?: (level: number) => boolean): Plugin {
  let library: Library;
  let root: string;
  /** Only while pages are kept up to date. */
  let noteServed: ((name: string) => void) | undefined;
  const open = new OpenGallery();
  /** What a build holds besides its scripts. */
  const files = new Map<string, Buffer>();
  let isBuilt = false;
  /** Has a module built into a file of its own, and answers with the key to its name. */
  let emit: (id: string) => string;
  const packs = new Map<string, PackFiles>();

  /** The module of a scene brings its script along, so that both travel as one file and its classes are known first. */
  async function sceneModule(part: Part) {
    const script = part.script ? `import ${JSON.stringify(join(root, part.script))};\n` : '';
    return isBuilt && part.level ? script : `${script}export default ${JSON.stringify(await library.scene(part))};`;
  }

  /** In the finished game neither levels nor their packs are modules: see `engine/web/level.ts`. */
  const isData = (bundle: BundleFolder) => isBuilt && isPack(bundle);

  function packCode({ name }: BundleFolder) {
    const list = emit(indexOf + name);
    packs.set(name, { list, levels: [] });
    return `fetchPack(${addressOf(list)})`;
  }

  /** Stands for the pack's list until all names are known, and makes its own name change with them. */
  async function packModule({ name, scenes }: BundleFolder) {
    const levels = scenes.map(async (part) => {
      const data = Buffer.from(JSON.stringify(await sceneOrFault(part)));
      const file = `scenes/${part.name}-${hashOf(data).slice(0, 8)}.json`;
      files.set(file, data);
      return { name: part.name, data: file, script: emit(sceneOf + part.file) };
    });
    packs.get(name)!.levels = await Promise.all(levels);
    return `export default [${packs.get(name)!.levels.map(({ data, script }) => `${JSON.stringify(data)}, ${addressOf(script)}`)}];`;
  }

  const sceneOrFault = (part: Part) =>
    library.scene(part).catch((error: Error) => {
      error.message = `${part.file}: ${error.message}`;
      throw error;
    });

  async function indexModule(bundle: BundleFolder) {
    const parts = (all: Part[]) => all.map((part) => `${JSON.stringify(part.name)}: () => ${load(sceneOf + part.file)}`);
    const script = bundle.script && `scripts: () => again(() => import(${JSON.stringify(join(root, bundle.script))})),`;
    // The covers of all levels would hold up the first screen, and the longer the more levels there are.
    const hasAlbum = isBuilt && bundle.name === 'res';
    const [pictures, clips] = await Promise.all([hasAlbum ? {} : library.pictures(bundle), library.clips(bundle)]);
    const fonts = Object.entries(bundle.fonts ?? {});
    const addresses = fonts.map(([, file], i) => `import font${i} from ${JSON.stringify(`${join(root, file)}?url`)};\n`).join('');
    return `${addresses}export default { ${script ?? ''}
      scenes: { ${parts(bundle.scenes)} },
      prefabs: { ${parts(bundle.prefabs)} },
      pictures: ${JSON.stringify(pictures)}, ${hasAlbum ? `morePictures: () => ${load(album)},` : ''}
      clips: ${JSON.stringify(clips)},
      fonts: { ${fonts.map(([path], i) => `${JSON.stringify(path)}: font${i}`).join(', ')} } };`;
  }

  const load = (id: string) => `again(() => import(${JSON.stringify(id)})).then((module) => module.default)`;

  async function moduleCalled(name: string): Promise<string | undefined> {
    const bundles = library.bundles();
    if (name === table) {
      const source = (bundle: BundleFolder) => (isData(bundle) ? packCode(bundle) : load(indexOf + bundle.name));
      const indexes = bundles.map((bundle) => `${JSON.stringify(bundle.name)}: () => ${source(bundle)}`).join(', ');
      return `export default { ${indexes} };`;
    }
    if (name === texts) {
      const tables = languages.map((language) => `${language}: () => ${load(languageOf + language)}`).join(', ');
      return `export const startTexts = { ${tables} };`;
    }
    if (name === levels) return `export const help = ${JSON.stringify(library.help())};`;
    if (name === `${languageOf}all`) return `export default ${JSON.stringify(await library.allTexts())};`;
    if (name.startsWith(languageOf)) return `export default ${JSON.stringify(await library.startTexts(name.slice(languageOf.length)))};`;
    if (name === album) return `export default ${JSON.stringify(await library.pictures(bundleCalled(`${indexOf}res`)!))};`;
    const bundle = bundleCalled(name);
    if (bundle) return isData(bundle) ? packModule(bundle) : indexModule(bundle);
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
      isBuilt = config.command === 'build';
      // A build that is only tested draws nothing.
      const packs = isBuilt && config.mode !== 'test';
      library = new Library(
        root,
        packs ? packedGallery((file, picture) => files.set(file, picture)) : open,
        config.mode === 'development',
        has,
      );
    },

    buildStart() {
      emit = (id) => this.emitFile({ type: 'chunk', id, preserveSignature: 'strict' });
    },

    resolveId: (id) =>
      [table, texts, levels, album].includes(id) || [languageOf, indexOf, sceneOf].some((start) => id.startsWith(start))
        ? `\0${id}`
        : undefined,

    async load(id) {
      if (!id.startsWith('\0virtual:')) return;
      const name = id.slice(1);
      noteServed?.(name);
      try {
        const code = await moduleCalled(name);
        return code === undefined ? undefined : { code: `${fetching}\n${code}`, map: { mappings: '' } };
      } catch (error) {
        this.error(readable(error as Error, name.slice(name.indexOf('/') + 1), root));
      }
    },

    transformIndexHtml: () => (noteServed ? listeners : []),

    hotUpdate(options) {
      if (this.environment.name === 'client') return scriptChanged(options);
    },

    generateBundle(_options, built) {
      const chunkOf = (key: string) => built[this.getFileName(key)] as Rolldown.OutputChunk;
      for (const { list, levels } of packs.values()) {
        for (const script of levels.map(({ script }) => chunkOf(script))) {
          const stranger = script.moduleIds.find((id) => /[\\/](engine|node_modules)[\\/]/.test(id));
          if (stranger) this.error(`${stranger} would run anew with every start of ${script.name}: give it a file of its own.`);
          script.code = asFunction(script.code);
        }
        const addresses = levels.map(({ name, data, script }) => [name, [data, this.getFileName(script)]]);
        chunkOf(list).code = JSON.stringify(Object.fromEntries(addresses));
      }
      for (const [fileName, source] of files) this.emitFile({ type: 'asset', fileName, source });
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

/** Code for the address of a file that has been emitted. */
const addressOf = (key: string) => `import.meta.ROLLUP_FILE_URL_${key}`;

/** What went wrong and where in our own files; the way through the tools helps nobody. */
function readable({ message, stack = '' }: Error, name: string, root: string) {
  const places = stack
    .split('\n')
    .filter((line) => line.includes(root) && !line.includes('node_modules'))
    .map((line) => line.slice(line.indexOf(root) + root.length + 1).replace(/\?[^:)]*|\)$/g, ''))
    .filter((place) => !/^(tools|jsx)\b/.test(place));
  return { message: [`${name}: ${message}`, ...places].join('\n    at '), stack: '' };
}
