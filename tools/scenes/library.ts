import { dirname, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { ClipData, PictureData, SceneData, Texts } from 'jsx';
import { languages as codes } from 'languages';
import { hashOf } from '../pictures/drawing';
import { keptFor } from '../pictures/store';
import type { DrawnPicture } from './compile';
import { type BundleFolder, levelFolder, type Part, readBundles } from './folders';
import { card, type Gallery, OpenGallery } from './galleries';
import { helpOf } from './help';
import { Sources } from './sources';
import { stillSize, stills } from './stills';
import type { Jobs } from './studio';
import { Studios } from './studios';
import { textStamps } from './text-stamps';

export const languages = Object.keys(codes);

const studio = fileURLToPath(new URL('./studio.ts', import.meta.url));
const texts = fileURLToPath(new URL('../texts/index.ts', import.meta.url));
const project = dirname(dirname(dirname(studio)));

/** The bundles of the game as data, each part made when it is first asked for. */
export class Library {
  readonly studios: Studios;
  readonly sources = new Sources(project);
  private found?: BundleFolder[];
  private made = new Map<string, Promise<unknown>>();

  constructor(
    private readonly root: string,
    private readonly gallery: Gallery,
    /** Whether a picture that nobody drew may be shown as a card with its name. */
    private readonly cards: boolean,
    /** Which levels belong to it. */
    private readonly has: (level: number) => boolean = () => true,
  ) {
    this.studios = new Studios(root);
  }

  bundles(): BundleFolder[] {
    if (this.found) return this.found;
    const bundles = readBundles(this.root).flatMap((bundle) => {
      const scenes = bundle.scenes.filter(({ level }) => !level || this.has(level));
      return scenes.length || !bundle.scenes.length ? [{ ...bundle, scenes }] : [];
    });
    // Levels keep their covers in the common resources, which so exist without a folder.
    if (!bundles.some(({ name }) => name === 'res')) bundles.push({ name: 'res', scenes: [], prefabs: [] });
    this.found = bundles;
    return bundles;
  }

  async scene(part: Part): Promise<SceneData> {
    const [{ nodes, pictures, rigs, missing, clips }, words] = await Promise.all([this.make('scene', part.file), this.levelWords(part)]);
    if (missing.length && !this.cards) throw new Error(`Nobody drew ${missing.map((name) => `"${name}"`).join(', ')}.`);
    return {
      name: part.name,
      nodes,
      pictures: { ...(await this.gallery.hang(pictures)), ...Object.fromEntries(missing.map((name) => [name, card()])) },
      rigs,
      ...words,
      clips: { ...words.clips, ...(clips as Record<string, ClipData>) },
      ...(part.level && { shared: { bundle: 'res', folder: levelFolder(part.level) } }),
    };
  }

  async pictures(bundle: BundleFolder): Promise<Record<string, PictureData>> {
    const own = bundle.pictures ? await this.gallery.hang(await this.make('pictures', bundle.pictures)) : {};
    return bundle.name === 'res' ? { ...own, ...(await this.stills()) } : own;
  }

  async clips({ clips }: BundleFolder): Promise<Record<string, ClipData>> {
    return clips ? ((await this.make('data', clips)) as Record<string, ClipData>) : {};
  }

  /** Covers, end and answer pictures of all levels. Their sizes are known, so no level has to be read for the list alone. */
  private async stills(): Promise<Record<string, PictureData>> {
    const found: Record<string, PictureData> = {};
    await Promise.all(
      this.levels().flatMap((part) =>
        part.stills.map(async (kind) => {
          const path = `${levelFolder(part.level!)}/${stills[kind].file}`;
          const picture = async (): Promise<DrawnPicture> => (await this.make('scene', part.file)).stills[kind]!;
          if (this.gallery instanceof OpenGallery) {
            const sheet = this.gallery.announce(path, async () => (await picture()).drawing);
            const size = stillSize(kind);
            found[path] = { sheet, region: [0, 0, Math.ceil(size.width * 1.5), Math.ceil(size.height * 1.5)], ...size };
          } else Object.assign(found, await this.gallery.hang({ [path]: await picture() }));
        }),
      ),
    );
    return found;
  }

  private levels = () => this.bundles().flatMap(({ scenes }) => scenes.filter((part) => part.level));

  help = () => helpOf(this.levels());

  /** What the game says before a level is entered, in one language. */
  startTexts = (language: string) => this.words<Texts>(textStamps.interface() + textStamps.titles(), 'startTable', language);

  allTexts = () => this.words<unknown>(textStamps.all(), 'reverseTable');

  private async levelWords(part: Part): Promise<Pick<SceneData, 'clips' | 'texts'>> {
    if (!part.level || !part.texts) return { clips: {} };
    const id = String(part.level);
    const stamp = textStamps.level(id);
    const [clips, ...tables] = await Promise.all([
      this.words<SceneData['clips']>(stamp + textStamps.sounds(part.file), 'levelClips', id),
      ...languages.map(async (language) => [language, await this.words<Texts>(stamp, 'levelTable', id, language)] as const),
    ]);
    return { clips, texts: Object.fromEntries(tables) };
  }

  private words<Words>(stamp: string, ...call: [name: string, ...values: string[]]): Promise<Words> {
    return this.make('data', texts, call, stamp) as Promise<Words>;
  }

  /** Changes whenever what `scene` answers may. */
  stampOfScene(part: Part): string {
    const words = part.level && part.texts ? [this.stampOf(texts), textStamps.level(String(part.level)), textStamps.sounds(part.file)] : [];
    return hashOf(JSON.stringify(part), this.stampOf(part.file), ...words);
  }

  /** Of its own pictures and sounds. Which levels there are, and their covers, concerns no page that is open. */
  stampOfBundle({ script, pictures, clips, fonts }: BundleFolder): string {
    return hashOf(JSON.stringify([script, fonts]), ...[pictures, clips].map((file) => (file ? this.stampOf(file) : '')));
  }

  private stampOf = (file: string) => this.sources.stampOf([resolve(this.root, file), studio]);

  /** `stamp` tells of what it depends on besides the files that it imports. */
  private make<Kind extends keyof Jobs>(
    kind: Kind,
    file: string,
    call?: [name: string, ...values: string[]],
    stamp = '',
  ): Promise<Jobs[Kind]> {
    const place = resolve(this.root, file);
    const name = [kind, place, ...(call ?? [])].join(' ');
    let made = this.made.get(name) as Promise<Jobs[Kind]> | undefined;
    if (!made) {
      made = keptFor(name, hashOf(stamp, this.stampOf(file)), () => this.studios.make(kind, file, call));
      this.made.set(name, made);
    }
    return made;
  }

  /** Reads everything anew when it is next asked for. Studios remember the code that they have run, but no texts. */
  renew(isCodeChanged = true) {
    this.found = undefined;
    this.sources.forget();
    this.made.clear();
    if (isCodeChanged) this.studios.renew();
  }
}
