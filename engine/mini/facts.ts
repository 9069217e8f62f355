import { finest, type ScreenSize } from '../pixi/screen';
import { type Sides, worldRect } from '../stage/points';
import { system } from '../system/system';
import type { MiniHost } from './host';

const systems: Record<string, string> = { ios: 'iOS', android: 'Android' };

/** Tells the game where it runs, and the screen how large it is. `browser` and `isNative` stay as they are: this is neither. */
export function learnFacts(host: MiniHost): ScreenSize {
  const { platform = '', language, windowWidth: width, windowHeight: height, pixelRatio, safeArea } = host.getSystemInfoSync();
  if (!width || !height) throw new Error('The host tells no size.');
  system.os = systems[platform.toLowerCase()] ?? 'unknown';
  if (language) system.language = language.replace('_', '-');
  system.window = { width, height };
  const safe = { left: 0, top: 0, right: width, bottom: height, ...safeArea };
  const menu = toldMenu(host) ?? usualMenu(safe);
  // The world's units change with the scene.
  Object.defineProperties(system, {
    safeArea: { get: () => worldRect(safe), configurable: true },
    hostMenu: { get: () => worldRect(menu), configurable: true },
  });
  return { width, height, ratio: Math.min(finest, pixelRatio || 1) };
}

/** Right after the start some hosts throw, or answer with zeros. */
function toldMenu(host: MiniHost): Sides | undefined {
  try {
    const menu = host.getMenuButtonBoundingClientRect?.() ?? host.getMenuButtonLayout?.();
    return menu && menu.bottom > 0 ? menu : undefined;
  } catch {
    return undefined;
  }
}

/** All hosts have it in the upper right corner. Some count in pixels, so it goes by the width of the window. */
function usualMenu({ top, right }: Sides): Sides {
  const point = Math.min(system.window.width / 375, system.window.height / 667);
  return { left: right - 100 * point, top, right, bottom: top + 48 * point };
}
