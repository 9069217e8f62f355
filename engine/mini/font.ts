import { Font } from '../assets/assets';
import { log } from '../log/log';
import { lettersChanged } from '../pixi/font';
import { files } from './files';
import type { MiniHost } from './host';

/** The host chooses the name of a family, and may understand no list of them. Letters that a font lacks it takes from the system. */
export function useFonts(host: MiniHost) {
  const families = new Map<string, string>();
  lettersChanged((paths) => paths.map((path) => families.get(path)).find(Boolean) ?? 'sans-serif');
  Font.bring = async (path, address) => {
    const family = await files.use(address, (file) => host.loadFont?.(file)).catch(() => null);
    if (!family) return log.warn(`The host does not take the font "${path}".`);
    families.set(path, family);
    lettersChanged();
  };
}
