/** The web game. The hosts' packages begin in `hosts/entries/`. */
import { log } from 'engine';
import { offerReload } from 'engine/web/reload';
import { isClockManual, openTheatre } from 'engine/web/start';
import { begin, withLoadingScene } from './begin';
import { GameData } from './Game/Data/GameData';

await openTheatre(document.querySelector('canvas') as HTMLCanvasElement, async () => {
  const { level, scene } = Object.fromEntries(new URLSearchParams(location.search));
  GameData.sceneAskedFor = level;
  // A test may begin anywhere: `?clock=manual&scene=HallScene`.
  if (!scene || !isClockManual()) return begin(withLoadingScene(failed));
  const { openScene } = await import('./Game/shortcut');
  return begin((letters) => letters.then(() => openScene(scene)));
}).catch(failed);

function failed(error: unknown) {
  log.error('The game could not start', error);
  offerReload();
}
