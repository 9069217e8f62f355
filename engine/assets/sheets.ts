import { log } from '../log/log';
import type { Size } from '../node/geometry';
import type { Texture } from './asset';
import { countLoad } from './deliver';

/** Brings sheets of pictures to the screen's memory. Without one (in tests) every sheet counts as there. */
export interface TextureBackend {
  /** Fetches a sheet and answers with its size in pixels. */
  load(url: string): Promise<Size>;
  free(url: string): void;
  /** Fetches sheets that may be loaded soon, and keeps them as small as they came. */
  fetchAhead(urls: string[]): void;
  /** What was asked for until now has time: something else is wanted more. */
  giveWay?(): void;
  /** But this, too. */
  hurry?(url: string): void;
  /** Whether one looks through a sheet at this pixel; undefined where nobody can tell. */
  isClear?(url: string, x: number, y: number): boolean | undefined;
}

interface Sheet {
  /** Regions in use; the sheet goes with the last. */
  readonly textures: Set<Texture>;
  readonly loading: Promise<Size>;
}

/** Milliseconds to wait before another attempt: a phone that goes through a tunnel needs a moment. */
export const retries = { after: [300, 2000] };

const sheets = new Map<string, Sheet>();
let backend: TextureBackend | undefined;

export function useTextures(next: TextureBackend | undefined) {
  sheets.clear();
  backend = next;
}

export function fetchSheet(texture: Texture): Promise<void> | undefined {
  const { url } = texture;
  if (!backend || !url) return;
  let sheet = sheets.get(url);
  if (!sheet) {
    sheet = { textures: new Set(), loading: fetchBounded(backend, url) };
    sheets.set(url, sheet);
    countLoad(sheet.loading);
  }
  sheet.textures.add(texture);
  return sheet.loading.then(
    (size) => {
      if (texture.data.width === 0) texture.data = wholeSheet(url, size);
    },
    (error) => {
      sheets.delete(url);
      throw error;
    },
  );
}

export function fetchAhead(textures: Iterable<Texture>) {
  const urls = new Set([...textures].flatMap(({ url }) => (url && !sheets.has(url) ? url : [])));
  backend?.fetchAhead([...urls]);
}

export const giveWay = () => backend?.giveWay?.();
export const isSheetClear = ({ url }: Texture, x: number, y: number) => backend?.isClear?.(url, x, y);
export const hurrySheet = ({ url }: Texture) => backend?.hurry?.(url);

export function freeSheet(texture: Texture) {
  const sheet = sheets.get(texture.url);
  if (!sheet?.textures.delete(texture) || sheet.textures.size > 0) return;
  sheets.delete(texture.url);
  backend?.free(texture.url);
}

export const wholeSheet = (url: string, { width, height }: Size) => ({
  sheet: url,
  region: [0, 0, width, height] as [number, number, number, number],
  width,
  height,
  anchorX: 0.5,
  anchorY: 0.5,
});

async function fetchBounded(from: TextureBackend, url: string): Promise<Size> {
  for (const pause of retries.after) {
    try {
      return await from.load(url);
    } catch {
      await new Promise((done) => setTimeout(done, pause));
    }
  }
  try {
    return await from.load(url);
  } catch (error) {
    log.error(`The picture "${url}" can't be loaded:`, error);
    throw error;
  }
}
