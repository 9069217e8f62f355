/** The levels that a new player finds in no list. */

import { GameConfig } from 'Script/Game/Config/GameConfig';
import { unlisted } from 'bundles/LevelsData/unlisted';

export const outsideLists = [...GameConfig.defaultBanList.map(Number), ...unlisted];

export const sceneOutsideLists = (id: number) => (outsideLists.includes(id) ? `LevelRaver${Math.floor(id / 100)}_${id}` : undefined);
