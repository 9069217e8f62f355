/**
 * Lines and shapes that are made while the game runs. Few scenes need them, so the engine's index leaves them out: they, and
 * the means to show them, come with whoever imports this.
 */
import '../pixi/drawing-parts';

export { DrawnMask } from './drawn-mask';
export { Graphics } from './graphics';
export { PolygonSprite } from './polygon-sprite';
export { triangulate } from './triangulate';
