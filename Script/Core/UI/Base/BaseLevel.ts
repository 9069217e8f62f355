import { Canvas, Label, log, physics, Skeleton, stage } from 'engine';
import { AudioComponent } from '../../Audio/AudioComponent';
import { SysData } from '../../Data/SysData';
import { LocalizedLabel } from '../../I18n/LocalizedLabel';
import { phraseKeyOf } from '../../I18n/phraseKeys';
import { LevelAssetsReleaseManager } from '../../Manager/LevelAssetsReleaseManager';
import { PopupManager } from '../../Manager/PopupManager';
import { PrefabManager } from '../../Manager/PrefabManager';
import { PlatformManager } from '../../Platform/PlatformManager';
import { AdapterUtils } from '../../Utils/AdapterUtils';
import { TimeUtils } from '../../Utils/TimeUtils';
import { tables } from '../infos';
import { BasePopup } from './BasePopup';
import { LevelTouches } from './LevelTouches';

/** A little more than an upright tablet shows. In a wider window the top bar hangs curtains over the rest. */
const widestStage = 1010;

/** A level as a scene: what is prepared when it loads, what ends with it, and how it is won or lost. */
export abstract class BaseLevel extends LevelTouches {
  _topBarType: string | undefined;
  audioComponent!: AudioComponent;
  /** Won or lost: whichever comes first stays. */
  gameEnd = false;
  private isTopBarSettled = false;

  override onLoad() {
    SysData.getInstance().levelStartTime = TimeUtils.getTime();
    PlatformManager.getInstance().recorderStop();
    const canvas = this.getComponent(Canvas);
    if (canvas) {
      canvas.widest = widestStage;
      AdapterUtils.adapterCanvas(canvas);
    }
    this._initSpineAssetsInfo();
    this._initMp3AssetsInfo();
    this.initTopBar();
    this.removeAllFont();
  }

  override start() {
    super.start();
    this._showClickView();
  }

  override onDestroy() {
    this.hideTopBar();
    this.resumeMusicAndEffectVolume();
    super.onDestroy();
    physics.enabled = false;
  }

  resumeMusicAndEffectVolume() {}
  showAnswer() {}

  // ---------------------------------------------------------------- preparing

  private register(asset: Parameters<LevelAssetsReleaseManager['pushAssetsProxy']>[1]) {
    LevelAssetsReleaseManager.getInstance().pushAssetsProxy(this.className, asset);
  }

  _initSpineAssetsInfo() {
    for (const { rig } of this.node.getComponentsInChildren(Skeleton)) {
      if (!rig) continue;
      this.register(rig);
      for (const texture of rig.textures) this.register(texture);
    }
  }

  _initMp3AssetsInfo() {
    this.audioComponent = this.getComponent(AudioComponent) ?? this.node.addComponent(AudioComponent);
    for (const clip of this.audioComponent.audiosClip) this.register(clip);
  }

  private get topBar() {
    return tables.prefabs[`LevelTopBar${this._topBarType ?? 'Default'}`];
  }

  /** Only before the level has loaded. */
  setTopBarType(type: string) {
    this._topBarType = type;
  }

  initTopBar() {
    const settled = (isWhole: boolean) => {
      this.isTopBarSettled = isWhole;
      // Without it there is neither a goal nor a way back.
      if (!isWhole) this.giveUp(new Error('The top bar does not come.'));
    };
    PrefabManager.getInstance().show({ prefabInfo: this.topBar, parent: this.node, settled });
  }

  /** The level tells the bar only once what it wants of it, so play waits for the bar too. */
  override isAllUsefulResHasData() {
    return super.isAllUsefulResHasData() && this.isTopBarSettled;
  }

  hideTopBar() {
    PrefabManager.getInstance().destroy(this.topBar);
  }

  /** Scenes are written in Chinese; a label that shows a known phrase speaks the player's language. */
  removeAllFont() {
    const canvas = stage.find('Canvas') ?? this.node;
    for (const label of canvas.getComponentsInChildren(Label)) {
      label.font = '';
      const key = label.text && !label.getComponent(LocalizedLabel) && phraseKeyOf(label.text);
      if (!key) continue;
      log.log('找到', label.text, ',替换为', key);
      label.node.addComponent(LocalizedLabel, { dataID: key });
    }
  }

  _showClickView() {
    void PopupManager.getInstance().insist({ info: tables.popups.ClickPopup, animTime: 0 });
  }

  // ---------------------------------------------------------------- the end

  gameVictory(delay = 0.5) {
    this.end('GameWinPopup', delay);
  }

  gameFail(delay = 0.5) {
    this.end('GameOverPopup', delay);
  }

  /** For levels that let their last picture be enjoyed before the win covers it. */
  protected whenEnjoyed(then: () => void) {
    then();
  }

  private end(popup: 'GameWinPopup' | 'GameOverPopup', delay: number) {
    if (this.gameEnd) return;
    this.gameEnd = true;
    const show = () => {
      this.closePopups();
      void PopupManager.getInstance().insist({ info: tables.popups[popup] });
    };
    this.scheduleOnce(popup === 'GameWinPopup' ? () => this.whenEnjoyed(show) : show, delay);
  }

  /** The player may have opened a hint, or the way out, while the last scene unfolded. */
  private closePopups() {
    for (const popup of this.node.getComponentsInChildren(BasePopup))
      if (popup.node.name !== tables.popups.ClickPopup.name) void popup.hide();
  }
}
