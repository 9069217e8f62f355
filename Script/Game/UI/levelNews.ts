import { SysData } from 'Script/Core/Data/SysData';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { t } from 'Script/Core/I18n/translate';
import type { EventParams, ShareOptions } from 'Script/Core/Platform/HostPlatform';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { GameConfig } from '../Config/GameConfig';
import { setting } from '../Config/settings';
import { Constant } from '../Data/Constant';
import { GameEvent } from '../Event/GameEvent';
import { LevelManager } from '../Level/LevelManager';

/** What the statistics learn when a level ends. */
export function reportLevel(result: 'success' | 'fail' | 'exit') {
  const levels = LevelManager.getInstance();
  const level = levels.getCurLevel();
  PlatformManager.getInstance().sendEvent(SysEvent.EVENT_SYS_VORN_LEVEL_RESULT, {
    levelName: level?.name ?? '',
    levelId: levels.getCurLevelId(),
    result,
    time: Math.floor((TimeUtils.getTime() - SysData.getInstance().levelStartTime) / 1000),
    levelType: levels.getSubGameNameById(),
  });
}

export const levelPicture = (levelId: number, suffix: string) =>
  `${GameConfig.resUrlBase}${Math.floor(levelId / 100)}/${levelId}${suffix.startsWith('/') ? '' : '/'}${suffix}`;

const storePage = setting('STORE_PAGE');
export const invitation = () => ({ title: t('common.shareText1'), desc: storePage });

/** Shares the level's end picture; `scene` names the button in the statistics. */
export function shareLevel(scene: string, more: ShareOptions = {}, about: EventParams = {}) {
  const platform = PlatformManager.getInstance();
  const tell = (result: string) => platform.sendEvent(GameEvent.EVENT_GAME_SHARE, { scene, ...about, result });
  platform.shareAppMessage({
    ...invitation(),
    imageUrl: levelPicture(LevelManager.getInstance().getCurLevelId(), Constant.LEVEL_END_SUFFIX),
    success: () => tell('success'),
    fail: () => tell('fail'),
    ...more,
  });
}

/** Apps have nobody to share with. */
export const canShare = () => !PlatformUtils.isAndroid() && !PlatformUtils.isIOS();
export const canAskFriends = () => canShare() && !PlatformUtils.isOppo();
