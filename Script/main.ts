import bundles, { levels } from 'virtual:bundles';
import { assets, log, stage } from 'engine';
import { offerReload } from 'engine/web/reload';
import { openTheatre } from 'engine/web/start';
import { connect } from './Game/connect';
import { LevelManager } from './Game/Level/LevelManager';
import { loadStartTexts } from './Game/texts';

await openTheatre(document.querySelector('canvas') as HTMLCanvasElement, async () => {
  await loadStartTexts();
  connect();
  LevelManager.getInstance().setBuiltLevels(levels);
  assets.useBundles(bundles);

  /** A test may begin anywhere: `?clock=manual&scene=HallScene`. */
  const { scene, clock } = Object.fromEntries(new URLSearchParams(location.search));
  if (scene && clock === 'manual') (await import('./Game/shortcut')).openScene(scene);
  else openBundleScene('LoadingScene');
}).catch(failed);

function openBundleScene(name: string) {
  assets.loadBundle(name, (error) => {
    if (error) failed(error);
    else stage.loadScene(name, (error) => error && failed(error));
  });
}

function failed(error: unknown) {
  log.error('The game could not start', error);
  offerReload();
}
