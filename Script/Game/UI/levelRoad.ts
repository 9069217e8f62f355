import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { GameUser } from '../Data/GameUser';
import { LevelManager } from '../Level/LevelManager';

/** Goes on with another level of the list that is being played. */
export function enterLevel(levelId: number) {
  const user = GameUser.getInstance();
  user.curLevelId = levelId;
  user.setCurTypeLevelId(user.curLevelTypeId, levelId);
  LevelManager.getInstance().loadSceneToLevel();
}

/** The level left behind does not count as completed. After the last one there is nowhere to go. */
export function skipLevel(nextLevelId = LevelManager.getInstance().getNextLevelId()) {
  if (nextLevelId < 0) return;
  GameUser.getInstance().setUnlockLevel(nextLevelId);
  enterLevel(nextLevelId);
  PlatformManager.getInstance().setCloudStorageSync(['unlockLevel']);
}
