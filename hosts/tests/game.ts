/** The whole game with every adapter. `launch` loads this anew for each start, so that nothing but storage outlives one. */

import { begin as beginGame, withLoadingScene } from 'Script/begin';
import { Android } from 'Script/Core/Platform/Android/Android';
import { IOS } from 'Script/Core/Platform/IOS/IOS';
import { KS } from 'Script/Core/Platform/KS/KS';
import { OPPO } from 'Script/Core/Platform/OPPO/OPPO';
import { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { TT } from 'Script/Core/Platform/TT/TT';
import { WX } from 'Script/Core/Platform/WX/WX';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { log } from 'engine';

export { AudioManager } from 'Script/Core/Audio/AudioManager';
export { PopupManager } from 'Script/Core/Manager/PopupManager';
export { SceneManager } from 'Script/Core/Manager/SceneManager';
export { ToastManager } from 'Script/Core/Manager/ToastManager';
export { GameConfig } from 'Script/Game/Config/GameConfig';
export { PopupConfig } from 'Script/Game/Config/PopupConfig';
export { SceneConfig } from 'Script/Game/Config/SceneConfig';
export { GameData, GameStatus } from 'Script/Game/Data/GameData';
export { GameUser } from 'Script/Game/Data/GameUser';
export { LevelBase } from 'Script/Game/Level/base/LevelBase';
export { audio, engine, log, MemoryStorage, stage, system } from 'engine';
export { createPlayer } from 'engine/driver/player';
export { openRequests, webHttp } from 'engine/web/http';
export { LevelManager, PlatformManager };

PlatformManager.platforms
  .set(PlatformType.TTMiniGame, TT)
  .set(PlatformType.WXMiniGame, WX)
  .set(PlatformType.KSMiniGame, KS)
  .set(PlatformType.OPPO, OPPO)
  .set(PlatformType.Android, Android)
  .set(PlatformType.IOS, IOS);

export const begin = () => beginGame(withLoadingScene((error) => log.error(error)));
