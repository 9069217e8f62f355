/*
 * Offers the way past one locked level and, through the inherited UnlockAll, the way to open them
 * all. The first button spends a key if the player has one and otherwise hands a video to the
 * inherited rewards; both ways end in unlock(). The number of keys lives in GameUser and is read
 * again for each drawing and each tap.
 */
import { t } from 'Script/Core/I18n/translate';
import { ImageManager } from 'Script/Core/Manager/ImageManager';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { Constant } from 'Script/Game/Data/Constant';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { levelPicture } from 'Script/Game/UI/levelNews';
import { UnlockAll } from 'Script/Game/UI/UnlockAll';
import { component } from 'engine';

/** The tapped level is locked: a key or a video opens it, three videos open all. */
@component('PreUnlockOnePopup')
export class PreUnlockOnePopup extends UnlockAll {
  protected override initUI() {
    super.initUI();
    this.updateBtnUnlock();
    this.showCost(this.at('content/btnUnlock'));
    this.press('content/btnUnlock', () => this.unlockOne());
  }

  override init({ levelId }: { levelId: number }) {
    ImageManager.getInstance().setNetWorkTexture2D(levelPicture(levelId, Constant.LEVEL_BIG_COVER_SUFFIX), this.at('content/panel/cover'));
  }

  protected progressText(watched: number) {
    return `(${watched}/3)`;
  }

  protected earned(count: number) {
    ToastManager.getInstance().show(`${t('Toast.text4')}${count}`);
    // A reward can arrive after the popup has been closed. The toast still shows then, but the
    // nodes of the button are gone and must not be touched.
    if (this.isValid) this.updateBtnUnlock();
  }

  /** Shows what it costs: one of the keys, or a video. */
  private updateBtnUnlock() {
    const { unlockKey } = GameUser.getInstance();
    this.at('content/btnUnlock/unlockKey').active = unlockKey > 0;
    this.at('content/btnUnlock/video').active = unlockKey <= 0;
    this.write('content/btnUnlock/unlockKey/redPoint/keyNum', unlockKey);
  }

  /**
   * Without a key, the level opens only when the reward calls grant. With one, the key is taken
   * off and synced before the level opens, so 2 keys become 1.
   */
  private unlockOne() {
    const user = GameUser.getInstance();
    if (user.unlockKey <= 0) return this.rewards.take({ scene: 'unlock_level', grant: () => this.unlock(), level: () => this._level });
    user.unlockKey--;
    PlatformManager.getInstance().setCloudStorageSync(['unlockKey']);
    PlatformManager.getInstance().sendEvent(GameEvent.EVENT_KEY_USE);
    this.unlock();
  }
}
