/** Opens any popup over its level: `?scene=SignedIn` names one of the cases. */

import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { stage } from 'engine';
import { openTheatre } from 'engine/web/start';
import { cases } from './cases';
import { prepareStage } from './stage';

const { popup, options, user, data } = cases[new URLSearchParams(location.search).get('scene') ?? 'SettingPopup'];

await openTheatre(document.querySelector('canvas') as HTMLCanvasElement);
await prepareStage(() => {
  Object.assign(GameUser.getInstance(), { curLevelId: 4098, unlockLevelAll: {}, unlockKey: 0, prompt: 0, ...user });
  EventManager.getInstance().regisEvent(SysEvent.EVENT_SYS_LEVEL_TEXTURE_READY, () => stage.canvas?.scheduleOnce(open, 0.5), GameData);
  LevelManager.getInstance().loadSceneToLevel();
});

function open() {
  Object.assign(GameData, { gameStatus: GameStatus.GAMING, stepTipsHasBeenShown: [], ...data });
  void PopupManager.getInstance().showAtOnce({ info: PopupConfig[popup] }, options);
  document.body.dataset.open = 'yes';
}
