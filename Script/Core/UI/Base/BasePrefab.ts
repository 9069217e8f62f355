import { PrefabManager } from '../../Manager/PrefabManager';
import { BaseComponent } from './BaseComponent';

/** An overlay that is no popup: the level's top bar, the transition page. */
export abstract class BasePrefab extends BaseComponent {
  /** Takes what the caller passed when he asked for the overlay. */
  initialize(..._args: unknown[]) {}

  hide() {
    PrefabManager.getInstance().hide(this.node);
  }
}
