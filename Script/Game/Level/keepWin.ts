import { GameUser } from '../Data/GameUser';
import GameAdStatistics from '../Manager/GameAdStatistics';
import { GameManager } from '../Manager/GameManager';
import { LevelManager } from './LevelManager';

/** Stores and tells that one more level is won, so that it counts even if its popup never comes. A second call changes nothing. */
export function keepWin() {
  const levels = LevelManager.getInstance();
  const [id, next] = [levels.getCurLevelId(), levels.getNextLevelId()];
  if (levels.isUnlisted(id)) return;
  const user = GameUser.getInstance();
  user.setCompleteLevel(id);
  user.setUnlockLevel(id);
  user.setPassLevelByDailyTasks(id);
  if (next !== -1) user.setUnlockLevel(next);
  countStage(user);
  GameAdStatistics.calulateCompleteLevel();
}

/** Counts the stages of the home whose condition the player has reached. */
function countStage(user: GameUser) {
  const { plotConfig } = GameManager.getInstance();
  user.curPlotId = plotConfig.filter((stage) => stage.upgradeConditions <= user.completeLevel.length).length;
}
