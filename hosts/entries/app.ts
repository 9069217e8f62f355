import { begin, withLoadingScene } from 'Script/begin';
import type { HostPlatform } from 'Script/Core/Platform/HostPlatform';
import type { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { log } from 'engine';
import { liveInApp } from 'engine/web/app';
import { offerReload } from 'engine/web/reload';
import { openTheatre } from 'engine/web/start';

export function startInApp(os: 'Android' | 'iOS', type: PlatformType, Adapter: new () => HostPlatform) {
  PlatformManager.platforms.set(type, Adapter);
  openTheatre(document.querySelector('canvas') as HTMLCanvasElement, () => {
    liveInApp(os);
    return begin(withLoadingScene(failed));
  }).catch(failed);
}

function failed(error: unknown) {
  log.error('The game could not start', error);
  offerReload();
}
