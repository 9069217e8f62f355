import bundles, { levels } from 'virtual:bundles';
import { assets, log, stage } from 'engine';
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
});

function openBundleScene(name: string) {
  assets.loadBundle(name, (error) => {
    if (error) log.error('The game could not start', error);
    else stage.loadScene(name);
  });
}
