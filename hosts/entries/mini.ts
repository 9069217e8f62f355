import { begin, withLoadingScene } from 'Script/begin';
import type { HostPlatform } from 'Script/Core/Platform/HostPlatform';
import type { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { setting } from 'Script/Game/Config/settings';
import { log } from 'engine';
import type { MiniHost } from 'engine/mini/host';
import { openTheatre } from 'engine/mini/start';
import { load_failed, title, try_again } from 'languages/added.json';

/** `named` holds the host's own object under its name: adapters look for it among the globals, where hosts don't promise it. */
export function startInMiniGame(named: object, host: MiniHost, type: PlatformType, Adapter: new () => HostPlatform) {
  const failed = (error: unknown) => log.error('The game could not start', error);
  if (!Object.keys(named).every((name) => name in globalThis)) Object.assign(globalThis, named);
  PlatformManager.platforms.set(type, Adapter);
  openTheatre(host, setting('PICTURE_URL'), () => offerAgain(host))
    .then(() => begin(withLoadingScene(failed)))
    .catch(failed);
}

/** In the host's own window, since there is no screen yet; nor has the host told the player's language. */
const offerAgain = (host: MiniHost) =>
  new Promise((again) => {
    const words = { title: title.zh_cn, content: load_failed.zh_cn, confirmText: try_again.zh_cn };
    if (host.showModal) host.showModal({ ...words, showCancel: false, success: again, fail: again });
    else again(null);
  });
