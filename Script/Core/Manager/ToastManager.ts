import { engine, instantiate, Label, log, Node, type Point, stage } from 'engine';
import { Instance } from '../Data/Instance';
import { BundleManager } from './BundleManager';

/** A line of text over everything, for some seconds. The latest lies on top. */
export class ToastManager {
  static getInstance() {
    return Instance.get(ToastManager);
  }

  /** So that it can still be said that the network has gone. */
  preload() {
    BundleManager.getInstance().load('Toast/Toast', 'prefab');
  }

  show(text: string, seconds = 2, position: Point = { x: 0, y: 0 }) {
    BundleManager.getInstance().load('Toast/Toast', 'prefab', (error, prefab) => {
      if (!prefab) return log.error('ToastManager 加载预制体失败 Toast/Toast', error);
      const canvas = stage.canvas;
      if (!canvas) return log.error('ToastManager show err', 'there is no canvas');
      const toast = instantiate(prefab);
      canvas.node.addChild(toast, Node.MAX_Z_INDEX);
      const label = toast.child('text')?.getComponent(Label);
      if (label) label.text = text;
      toast.setPosition(position);
      engine.setTimer(() => toast.destroy(), seconds * 1000);
    });
  }
}
