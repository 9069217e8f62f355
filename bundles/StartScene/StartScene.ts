import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { t } from 'Script/Core/I18n/translate';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { PreloadManager } from 'Script/Core/Manager/PreloadManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { douyinInfo } from 'Script/Core/Platform/douyin';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { BaseScene } from 'Script/Core/UI/Base/BaseScene';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { AudioName, GameConfig, GameType } from 'Script/Game/Config/GameConfig';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { ClipPlayer, component, Edges, Label, type Node, tween } from 'engine';
import './PlotGame';

/** Seconds without a touch after which a finger shows what could be done. */
const patience = 5;

/** The home screen: the room that gets better, and the ways from here. */
@component('StartScene')
export class StartScene extends BaseScene {
  _time = 0;
  _isInNoTouchGuilding = false;
  private readonly user = GameUser.getInstance();
  /** Decided once a visit. */
  private readonly _isShowGift =
    douyinInfo()?.appName === 'Douyin' &&
    GameData.isTTSidebarCardScene &&
    this.user.sidebarCardRewardDate !== TimeUtils.formatDate(new Date(TimeUtils.getTime()), 'yyyyMMdd');

  override startAfter() {
    AudioManager.getInstance().playBGM(AudioName.bgm);
    PreloadManager.getInstance().preloadScene(SceneConfig.HallScene);
    this.initButtons();
    this.write('uuid', this.user.uuid.slice(-6));
    this.write('version', `v${GameConfig.version}`);
    this.showKeys();
    this.regisEvent(GameEvent.EVENT_GAME_UPDATE_UNLOCK_KEY, () => this.showKeys());
    // WeChat's gift is a key.
    if (PlatformUtils.isWechat()) this.regisEvent(GameEvent.EVENT_GAME_UPDATE_UNLOCK_KEY, () => this.wxCollectionEvent());
    this.regisEvent(GameEvent.EVENT_GAME_SIGNED_IN, () => this.checkSignIn());
    this.regisEvent(SysEvent.EVENT_SYS_PLAYER_CLICK, () => this.hideFinger());
    this.checkSignIn();
  }

  private at(path: string): Node {
    const node = this.node.find(path);
    if (!node) throw new Error(`The home has no "${path}"`);
    return node;
  }

  private write(path: string, text: string | number) {
    this.at(path).getComponent(Label)!.text = String(text);
  }

  private open(info: (typeof PopupConfig)[keyof typeof PopupConfig]) {
    void PopupManager.getInstance().showAtOnce({ info });
  }

  // ---------------------------------------------------------------- buttons

  private initButtons() {
    const isCrowdedAbove = PlatformUtils.isKS() || PlatformUtils.isWechat();
    if (isCrowdedAbove) for (const name of ['btnSetting', 'btnSignIn', 'btnUnlockKey']) this.at(name).getComponent(Edges)!.top = 100;
    this.onClick(this.at('btnSetting'), () => this.open(PopupConfig.SettingPopup));
    this.onClick(this.at('btnSignIn'), () => this.open(PopupConfig.SignInPopup));
    this.initBtnEntranceReward();
    this.initBtnTTDailyTasks();
    this.onClick(this.at('bottom/btnStart'), () => {
      this.user.curLevelTypeId = GameType.NEW_LEVEL;
      SceneManager.getInstance().loadScene(SceneConfig.ChapterScene);
    });
  }

  /** What a host gives for finding the way back here more easily. */
  private initBtnEntranceReward() {
    const button = this.at('bottom/btnEntranceReward');
    const isCollectable = (PlatformUtils.isKS() || PlatformUtils.isWechat()) && !this.user.wxCollectionRewardStatus;
    button.active = this._isShowGift || isCollectable;
    this.onClick(button, () => {
      if (!PlatformUtils.isKS())
        return this.open(PlatformUtils.isWechat() ? PopupConfig.WXCollectionPopup : PopupConfig.TTSidebarRewardsPopup);
      // Kuaishou may have told it only after this screen was built.
      if (this.user.wxCollectionRewardStatus) return ToastManager.getInstance().show(t('hosts.already_taken'));
      PlatformManager.getInstance().addComment();
      this.user.wxCollectionRewardStatus = true;
      this.user.prompt++;
      this.wxCollectionEvent();
      ToastManager.getInstance().show(t('added.got_tip'));
    });
  }

  private wxCollectionEvent() {
    if (this.user.wxCollectionRewardStatus) this.at('bottom/btnEntranceReward').active = false;
  }

  private initBtnTTDailyTasks() {
    const button = this.at('bottom/btnTTDailyTasks');
    button.active = GameConfig.isShowDailyTasks && PlatformUtils.isTT();
    this.onClick(button, () => this.open(PopupConfig.TTDailyTasksPopup));
    this.regisEvent(GameEvent.EVENT_GAME_UPDATE_BTN_DAILY_TASKS, () => {
      button.child('redPoint')!.active = !(this.user.passLevelByDailyTasksRewardStatus && this.user.shareScreenRecordingRewardStatus);
    });
  }

  private showKeys() {
    this.write('btnUnlockKey/keyNum', this.user.unlockKey);
  }

  /** The calendar opens by itself at every visit until the day's gift is taken. */
  private checkSignIn() {
    const isDue = this.user.todayDate !== this.user.lastSignInDate;
    const icon = this.at('btnSignIn/icon_sign_in').getComponent(ClipPlayer)!;
    if (isDue) {
      void PopupManager.getInstance().offer(PopupConfig.SignInPopup);
      icon.play();
    } else icon.stop();
    this.at('btnSignIn/redPoint').active = isDue;
  }

  /** What she says stands where the game's own line is, which comes back softly. */
  override updateUI() {
    const tips = this.at('tips');
    const isFree = !this.at('plot/subtitle').active;
    if (isFree && !tips.active) {
      tips.opacity = 0;
      tween(tips).to(0.2, { opacity: 255 }).start();
    }
    tips.active = isFree;
  }

  // ---------------------------------------------------------------- the finger

  override updateData(dt: number) {
    if (this._isInNoTouchGuilding) return;
    this._time += dt;
    if (this._time < patience) return;
    const button = this.worthPointingAt();
    if (button) this.pointAt(button);
  }

  /** What can be built, or else what comes next. */
  private worthPointingAt(): Node | undefined {
    const buttons = this.at('plot/updateButtons').children.filter(({ active }) => active);
    const isNext = (button: Node) => !!button.child('default')?.getComponent(ClipPlayer)?.current;
    return buttons.find((button) => button.child('upgradable')?.active) ?? buttons.find(isNext);
  }

  private pointAt({ x, y }: Node) {
    this._isInNoTouchGuilding = true;
    const finger = this.at('finger');
    finger.active = true;
    finger.setPosition(x, y + 180);
    finger.child('guide')!.getComponent(ClipPlayer)!.play();
  }

  private hideFinger() {
    this._time = 0;
    this._isInNoTouchGuilding = false;
    const finger = this.at('finger');
    finger.active = false;
    finger.child('guide')!.getComponent(ClipPlayer)!.stop();
  }
}
