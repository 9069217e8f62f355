import { engine, instantiate, type Node } from 'engine';
import { BundleManager } from '../Manager/BundleManager';

const path = 'Waiting/Waiting';
/** Milliseconds that nobody takes for waiting. */
const moment = 500;

/** Moves in the middle of the screen while somebody waits, so that he sees that his touch was heard. */
export class WaitingSign {
  private isWaited = false;
  private timer = 0;
  private node: Node | null = null;

  /** So that it is there when all else is slow. */
  static preload() {
    BundleManager.getInstance().load(path, 'prefab');
  }

  constructor(private readonly layer: Node) {}

  set waited(isWaited: boolean) {
    if (isWaited === this.isWaited) return;
    this.isWaited = isWaited;
    engine.clearTimer(this.timer);
    if (isWaited) this.timer = engine.setTimer(() => this.show(), moment);
    else this.node?.destroy();
  }

  private show() {
    BundleManager.getInstance().load(path, 'prefab', (_error, prefab) => {
      if (!prefab || !this.isWaited || this.node?.isValid) return;
      this.node = instantiate(prefab);
      // Behind a level's curtain, which tells the same.
      this.layer.addChild(this.node, -1);
    });
  }
}
