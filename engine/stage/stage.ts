import type { SceneAsset } from '../assets/assets';
import type { Node } from '../node/node';
import type { Canvas } from '../view/canvas';

const later = (): never => {
  throw new Error('not built yet');
};

/** The running scene and what outlives it. */
export class Stage {
  /** Its children are the scene's top-level nodes; its space is the world. */
  declare readonly scene: Node | null;
  declare readonly sceneName: string;
  /** The first canvas of the running scene. */
  declare readonly canvas: Canvas | null;

  /** Runs a scene by name, looked up in the loaded bundles. The change comes with the next frame; of two requests the last wins. An error leaves the running scene alone. */
  loadScene(_name: string, _done?: (error: Error | null) => void): void {
    later();
  }

  runScene(_scene: SceneAsset, _done?: (error: Error | null) => void): void {
    later();
  }

  preloadScene(_name: string, _done?: (error: Error | null) => void): void {
    later();
  }

  /** A top-level node that survives scene changes; drawn above and touched before every scene. */
  keep(_node: Node): void {
    later();
  }

  /** Walks a path of names from the scene's top. */
  find(_path: string): Node | null {
    return later();
  }

  /** Just before a new scene is built. */
  onLaunch(_listener: (name: string) => void): () => void {
    return later();
  }
}

export const stage = new Stage();
