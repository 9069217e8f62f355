/*
 * Starts the theatre on the page's canvas and loads the scene named in the address, or Demo.
 */
import bundles from 'virtual:bundles';
import { assets, stage } from 'engine';
import { openTheatre } from 'engine/web/start';

const scene = new URLSearchParams(location.search).get('scene') ?? 'Demo';

assets.useBundles(bundles);
await openTheatre(document.querySelector('canvas')!);
assets.loadBundle(scene, () => stage.loadScene(scene));
