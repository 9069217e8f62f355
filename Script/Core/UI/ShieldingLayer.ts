import { Component, component, log, type Node, stage } from 'engine';

/** Keeps every finger off while something loads. It outlives the scenes. */
@component('ShieldingLayer')
export class ShieldingLayer extends Component {
  private static _instance: ShieldingLayer | undefined;
  private main: Node | null = null;

  onLoad() {
    log.log('ShieldingLayer onLoad');
    stage.keep(this.node);
    ShieldingLayer._instance = this;
    this.main = this.node.child('main');
  }

  static show() {
    log.log('显示屏蔽层');
    ShieldingLayer.raise(true);
  }

  static hide() {
    log.log('关闭屏蔽层');
    ShieldingLayer.raise(false);
  }

  static node(): Node | null {
    return ShieldingLayer._instance?.node ?? null;
  }

  private static raise(active: boolean) {
    const main = ShieldingLayer._instance?.main;
    if (main) main.active = active;
  }
}
