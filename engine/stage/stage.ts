import type { SceneData } from 'jsx';
import { assets, type SceneAsset } from '../assets/assets';
import { buildScene } from '../assets/build';
import { deliver } from '../assets/deliver';
import { engine } from '../clock/clock';
import { callMethod, engineReset, inFrame } from '../clock/frame';
import { registerForNow } from '../component/registry';
import type { Size } from '../node/geometry';
import { Node } from '../node/node';
import { system } from '../system/system';
import { Canvas } from '../view/canvas';
import { fitted, screen } from './screen';

type Done = (error: Error | null) => void;
type LaunchListener = (name: string, data: SceneData) => void;

/** The running scene and what outlives it. */
export class Stage {
  /** Above both the scene and the kept nodes: what is drawn, and searched for touches. */
  readonly root = new Node('stage');
  private running = new Node('');
  private readonly kept = new Node('kept');
  private asset: SceneAsset | undefined;
  private forgetClasses: (() => void) | undefined;
  private frame: Canvas | null = null;
  private lastRequest = 0;
  private launchListeners: LaunchListener[] = [];

  constructor() {
    this.root.life.root = true;
    this.root.life.shown = true;
    this.root.addChild(this.running);
    this.root.addChild(this.kept);
    fitted.read(() => {
      for (const node of this.kept.children) this.centre(node);
    });
  }

  /** Its children are the scene's top-level nodes; its space is the world. */
  get scene(): Node | null {
    return this.running;
  }

  get sceneName() {
    return this.running.name;
  }

  /** The first canvas of the running scene. */
  get canvas(): Canvas | null {
    if (!this.frame?.isValid) this.frame = this.running.getComponentInChildren(Canvas);
    return this.frame;
  }

  /** What the window shows of the world, from its origin on. */
  get visibleSize(): Size {
    return screen.visible;
  }

  /** How much more the window shows to the left and to the right; 0 unless the canvas has a `widest`. */
  get margin(): number {
    return screen.margin;
  }

  /**
   * Runs a scene by name, looked up in the loaded bundles. The change comes with the next frame; of two requests the last
   * wins, and the other never calls back. An error leaves the running scene alone.
   */
  loadScene(name: string, done?: Done): void {
    const request = ++this.lastRequest;
    const bundle = assets.bundleOfScene(name);
    if (!bundle) {
      engine.post(() => done?.(new Error(`No loaded bundle holds the scene "${name}".`)));
      return;
    }
    bundle.loadScene(name, (error, scene) => {
      if (request !== this.lastRequest) return;
      if (scene) this.change(scene);
      done?.(error);
    });
  }

  /** Calls back once every picture of the running scene is there, or as soon as one of them can't be had. */
  whenPainted(done: Done): void {
    const { asset } = this;
    const work = async () => {
      await Promise.all((asset?.textures ?? []).map((texture) => texture.load()));
    };
    deliver(`All pictures of "${this.sceneName}"`, work, (error) => asset === this.asset && done(error));
  }

  runScene(scene: SceneAsset, done?: Done): void {
    const request = ++this.lastRequest;
    engine.post(() => {
      if (request !== this.lastRequest) return;
      this.change(scene);
      done?.(null);
    });
  }

  preloadScene(name: string, done?: Done): void {
    const bundle = assets.bundleOfScene(name);
    if (bundle) bundle.preloadScene(name, done);
    else engine.post(() => done?.(new Error(`No loaded bundle holds the scene "${name}".`)));
  }

  /** A top-level node that survives scene changes; drawn above and touched before every scene. Stays at the screen's centre. */
  keep(node: Node): void {
    this.kept.addChild(node);
    this.centre(node);
  }

  /** Walks a path of names from the scene's top. */
  find(path: string): Node | null {
    return this.running.find(path);
  }

  /** Just before a new scene is built. */
  onLaunch(listener: LaunchListener): () => void {
    const own: LaunchListener = (name, data) => listener(name, data);
    this.launchListeners = [...this.launchListeners, own];
    return () => {
      this.launchListeners = this.launchListeners.filter((other) => other !== own);
    };
  }

  /** @internal The window may have another size. */
  fitWindow(changed: boolean) {
    if (!this.canvas) screen.fit(true, true);
    else if (changed) this.canvas.refit();
    else this.canvas.fit();
  }

  /** @internal */
  clear() {
    this.lastRequest++;
    this.launchListeners = [];
    this.kept.destroyAllChildren();
    this.replace(new Node(''));
    this.asset?.letGo();
    this.asset = undefined;
  }

  /** The old scene has gone completely before anything of the new one exists. */
  private change(scene: SceneAsset) {
    for (const listener of this.launchListeners) callMethod(undefined, listener, scene.name, scene.data);
    const before = this.asset;
    // First this, then the old one's release: what both show stays.
    scene.hold();
    this.replace(new Node(''));
    before?.letGo();
    assets.keepOnly(scene);
    this.asset = scene;
    this.forgetClasses?.();
    this.forgetClasses = registerForNow(() => callMethod(undefined, () => scene.data.script?.()));
    this.replace(buildScene(scene));
  }

  private replace(scene: Node) {
    this.running.destroy();
    this.running = scene;
    this.frame = null;
    this.fitWindow(false);
    this.root.insertChild(scene, 0);
  }

  private centre(node: Node) {
    node.setPosition(screen.visible.width / 2, screen.visible.height / 2);
  }
}

export const stage = new Stage();

let { width, height } = system.window;
// Before scripts look at it: what they hang up by the window's size is drawn in this frame.
inFrame('start', () => {
  if (width === system.window.width && height === system.window.height) return;
  ({ width, height } = system.window);
  stage.fitWindow(true);
});

// First of all: scripts that end here may still begin something, which the other modules then drop.
engineReset.read(() => stage.clear(), true);
