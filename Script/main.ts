import bundles, { levels } from 'virtual:bundles';
import { assets, log, stage } from 'engine';
import { offerReload } from 'engine/web/reload';
import { openTheatre } from 'engine/web/start';
import { connect } from './Game/connect';
import { LevelManager } from './Game/Level/LevelManager';
import { loadLetters, loadStartTexts } from './Game/texts';

await openTheatre(document.querySelector('canvas') as HTMLCanvasElement, async () => {
  assets.useBundles(bundles);
  const letters = loadLetters();
  await loadStartTexts();
  connect();
  LevelManager.getInstance().setBuiltLevels(levels);

  /** A test may begin anywhere: `?clock=manual&scene=HallScene`. */
  const { scene, clock } = Object.fromEntries(new URLSearchParams(location.search));
  if (scene && clock === 'manual') {
    const { openScene } = await import('./Game/shortcut');
    void letters.then(() => openScene(scene));
  } else openBundleScene('LoadingScene', letters);
}).catch(failed);

/** Words that stood there before their letters would jump. */
function openBundleScene(name: string, letters: Promise<void>) {
  assets.loadBundle(name, async (error) => {
    if (error) return failed(error);
    await letters;
    stage.loadScene(name, (error) => error && failed(error));
  });
}

function failed(error: unknown) {
  log.error('The game could not start', error);
  offerReload();
}
