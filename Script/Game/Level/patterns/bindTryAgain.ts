import type { LevelMoves } from '../base/LevelMoves';
import { LevelManager } from '../LevelManager';

/** `<TryAgain>` begins the level anew. A thumb that was at work as it came up does not. */
export function bindTryAgain(level: LevelMoves) {
  level.deafAtFirst('again');
  level.onceClick('again', () => LevelManager.getInstance().loadSceneToLevel());
}
