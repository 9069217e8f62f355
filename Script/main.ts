import bundles, { levels } from 'virtual:bundles';
import { assets, log, stage } from 'engine';
import { openTheatre } from 'engine/web/start';
import { connect } from './Game/connect';
import { LevelManager } from './Game/Level/LevelManager';
import { loadStartTexts } from './Game/texts';

await openTheatre(document.querySelector('canvas') as HTMLCanvasElement);
await loadStartTexts();
connect();
LevelManager.getInstance().setBuiltLevels(levels);
assets.useBundles(bundles);
assets.loadBundle('LoadingScene', (error) => {
  if (error) log.error('The game could not start', error);
  else stage.loadScene('LoadingScene');
});
