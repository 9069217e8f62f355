import { begin, withLoadingScene } from 'Script/begin';
import type { HostPlatform } from 'Script/Core/Platform/HostPlatform';
import type { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { setting } from 'Script/Game/Config/settings';
import { log } from 'engine';
import type { MiniHost } from 'engine/mini/host';
import { openTheatre } from 'engine/mini/start';

export function startInMiniGame(host: MiniHost, type: PlatformType, Adapter: new () => HostPlatform) {
  const failed = (error: unknown) => log.error('The game could not start', error);
  PlatformManager.platforms.set(type, Adapter);
  openTheatre(host, setting('PICTURE_URL'))
    .then(() => begin(withLoadingScene(failed)))
    .catch(failed);
}
