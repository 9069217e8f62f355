/** One screen of the game by itself: `scene.html?scene=HallScene`. */

import bundles from 'virtual:bundles';
import { assets, log, stage } from 'engine';
import { openTheatre } from 'engine/web/start';
import { openGame } from 'tools/workbench/game';

const wanted = new URLSearchParams(location.search).get('scene') ?? '';

await openTheatre(document.querySelector('canvas') as HTMLCanvasElement);
await openGame();
const names = Object.keys(bundles);
const indexes = await Promise.all(names.map((name) => bundles[name]()));
const bundle = names.find((_, i) => wanted in indexes[i].scenes);
if (!bundle) throw new Error(`No scene is called "${wanted}".`);
assets.loadBundle(bundle, () => stage.loadScene(wanted, (error) => error && log.error(error)));
