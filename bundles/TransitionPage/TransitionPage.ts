import { SysEvent } from 'Script/Core/Event/SysEvent';
import { BasePrefab } from 'Script/Core/UI/Base/BasePrefab';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { component, tween } from 'engine';

/** The theatre's curtain, closed while a level loads. It hangs outside of all scenes. */
@component('TransitionPage')
export class TransitionPage extends BasePrefab {
  _isLevelReady = false;

  override loadAfter() {
    this.regisEvent(SysEvent.EVENT_SYS_LEVEL_TEXTURE_READY, this.rise);
    this.regisEvent(GameEvent.EVENT_GAME_LEVEL_CLOSE_TRANSITION_PAGE, this.rise);
    // The level may have been faster than its curtain.
    if (LevelManager.getInstance().isLevelSeen) this.rise();
  }

  private rise() {
    if (this._isLevelReady) return;
    this._isLevelReady = true;
    tween(this.node)
      .to(0.2, { opacity: 0 })
      .call(() => this.hide())
      .start();
  }
}
