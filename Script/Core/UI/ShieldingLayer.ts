import { Component, component, log, type Node, stage } from 'engine';
import { WaitingSign } from './WaitingSign';

/**
 * Keeps every finger off while something loads, or while a level wants to be watched. Neither takes the other's shield
 * away. It outlives the scenes.
 */
@component('ShieldingLayer')
export class ShieldingLayer extends Component {
  private static _instance: ShieldingLayer | undefined;
  private main: Node | null = null;
  /** One for each `show` that is not taken back. */
  private readonly shown = new Set<symbol>();
  private loads = 0;
  private isSceneAwaited = false;
  private sign!: WaitingSign;

  override onLoad() {
    log.log('ShieldingLayer onLoad');
    // The first scene may come again.
    ShieldingLayer.awaitScene(false);
    ShieldingLayer._instance?.node.destroy();
    stage.keep(this.node);
    ShieldingLayer._instance = this;
    this.main = this.node.child('main');
    this.sign = new WaitingSign(this.node);
  }

  /** Answers with what takes it back. Scenes overlap, and each keeps the fingers off for as long as it needs. */
  static show(): () => void {
    log.log('显示屏蔽层');
    const shown = Symbol();
    ShieldingLayer._instance?.shown.add(shown);
    ShieldingLayer._instance?.raise();
    return () => {
      log.log('关闭屏蔽层');
      ShieldingLayer._instance?.shown.delete(shown);
      ShieldingLayer._instance?.raise();
    };
  }

  /** Takes back every `show`, for a level that is left in the middle of them. */
  static hide() {
    log.log('关闭屏蔽层');
    ShieldingLayer._instance?.shown.clear();
    ShieldingLayer._instance?.raise();
  }

  /** Counted: it stays until the last load has ended. */
  static loadBegins() {
    ShieldingLayer._instance?.raise({ more: 1 });
  }

  static loadEnds() {
    ShieldingLayer._instance?.raise({ more: -1 });
  }

  /** Keeps nobody from going elsewhere. */
  static awaitScene(isSceneAwaited: boolean) {
    ShieldingLayer._instance?.raise({ isSceneAwaited });
  }

  static node(): Node | null {
    return ShieldingLayer._instance?.node ?? null;
  }

  private raise({ isSceneAwaited = this.isSceneAwaited, more = 0 } = {}) {
    this.isSceneAwaited = isSceneAwaited;
    this.loads = Math.max(0, this.loads + more);
    if (this.main) this.main.active = this.shown.size > 0 || this.loads > 0;
    this.sign.waited = isSceneAwaited || this.loads > 0;
  }
}
