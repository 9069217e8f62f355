import { SysData } from 'Script/Core/Data/SysData';
import { t } from 'Script/Core/I18n/translate';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { Sprite } from 'engine';
import { GameData } from '../Data/GameData';
import { GamePopup } from './GamePopup';

/** A popup for something that only some hosts offer. */
export abstract class HostPopup extends GamePopup {
  protected toast(phrase: string) {
    ToastManager.getInstance().show(t(phrase));
  }

  /** Grey, a button still takes taps: it tells why nothing happens. */
  protected showButton(path: string, phrase: string, isGrey: boolean) {
    this.write(`${path}/text`, t(phrase));
    for (const sprite of this.at(path).getComponentsInChildren(Sprite)) sprite.gray = isGrey;
  }

  /** Notes when it was asked for: some hosts judge by the time that the player then stays away. */
  protected askForShortcut() {
    SysData.getInstance().shareTime = TimeUtils.getTime();
    GameData.addDeskTop = true;
    PlatformManager.getInstance().addShortcut();
  }
}
