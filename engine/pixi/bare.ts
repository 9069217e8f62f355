/** Drawing where there is no page: canvases are the host's own. */
import { DOMAdapter, type ICanvas } from 'pixi.js';
import { system } from '../system/system';
import type { Images } from './pictures';
import { Screen, type ScreenSize } from './screen';

export interface BareCanvas {
  width: number;
  height: number;
  getContext(kind: '2d' | 'webgl' | 'webgl2', wishes?: object): unknown;
}

const wishes = { alpha: false, antialias: true, stencil: true, premultipliedAlpha: true };

/** PixiJS tells the two versions apart by their class, which hosts don't show. */
const firstVersion = { [Symbol.hasInstance]: (gl: object) => !('texStorage2D' in gl) };

/** With the second version iPhones may show nothing in WeChat; with the first some Android phones lack what PixiJS needs. */
function openContext(canvas: BareCanvas) {
  let context: unknown;
  for (const version of system.os === 'iOS' ? (['webgl', 'webgl2'] as const) : (['webgl2', 'webgl'] as const)) {
    try {
      context ??= canvas.getContext(version, wishes);
    } catch {
      // So a host may refuse what it keeps for some games.
    }
  }
  return context;
}

export function openBareScreen(canvas: BareCanvas, another: () => BareCanvas, size: ScreenSize, images: Images): Promise<Screen> {
  const gl = openContext(canvas) as WebGL2RenderingContext | null;
  if (!gl) throw new Error('The host has no WebGL.');
  DOMAdapter.set({
    ...DOMAdapter.get(),
    // Without a size it is only wanted for questions about the graphics card, and a second canvas may have no WebGL.
    createCanvas: (width, height) =>
      (width === undefined ? { getContext: () => gl } : Object.assign(another(), { width, height })) as unknown as ICanvas,
    getWebGLRenderingContext: () => firstVersion as unknown as typeof WebGLRenderingContext,
  });
  if (!('addEventListener' in canvas)) Object.assign(canvas, { addEventListener() {}, removeEventListener() {} });
  return Screen.open(canvas as HTMLCanvasElement, size, images, gl);
}
