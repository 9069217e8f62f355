import { GameEvent } from '../../Event/GameEvent';
import type { LevelMoves } from '../base/LevelMoves';
import { LevelManager } from '../LevelManager';

/** `<TryAgain>` begins the level anew, until its end begins. A thumb that was at work as it came up does not. */
export function bindTryAgain(level: LevelMoves) {
  level.deafAtFirst('again');
  level.onceClick('again', () => LevelManager.getInstance().loadSceneToLevel());
  level.regisEvent(GameEvent.EVENT_GAME_LEVEL_DECIDED, () => level.hide('again'));
}
