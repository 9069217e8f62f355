import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { switches } from 'Script/Core/Audio/switches';
import { t } from 'Script/Core/I18n/translate';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { BaseComponent } from 'Script/Core/UI/Base/BaseComponent';
import { BundleUtils } from 'Script/Core/Utils/BundleUtils';
import { SpineUtils } from 'Script/Core/Utils/SpineUtils';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { GameManager, type PlotStageConfig } from 'Script/Game/Manager/GameManager';
import { ToolSpeak } from 'Script/Game/Tool/ToolSpeak';
import { audio, component, log, type Node, type Point, ProgressBar, Skeleton, tween } from 'engine';
import { moods } from './moods';
import { type Building, PlotUpdateButton } from './PlotUpdateButton';

const buildSeconds = 2;
const buildingSound = 'Audio/Plot/building';
/** Said as long as nothing is built. */
const firstLine = 'added.home_first_line';

/** The home of a mother and her child, which the player repairs in 17 stages. */
@component('PlotGame')
export class PlotGame extends BaseComponent {
  /** Seconds that the building site is still shown. */
  buildTime = 0;
  isBuilding = false;
  /** The last line that was spoken. */
  _audioID = 0;
  /** One noise, however many stages are being built. */
  private noise = -1;

  override onLoad() {
    super.onLoad();
    this.show('mother1');
    this.hide('mother2');
    this.show('mouse/mouse');
    this.play('mouse/mouse', 'animation');
    this.motherPlays('animation');
    this.initStages();
    for (const name of ['mother1', 'mother2']) this.onClick(this.node.find(name), () => this.motherSpeaks());
    this.regisEvent<Building>(GameEvent.EVENT_GAME_PLOT_BUILDING, (building) => this.build(building));
  }

  override update(dt: number) {
    if (!this.isBuilding) return;
    this.buildTime -= dt;
    if (this.buildTime > 0) return;
    this.isBuilding = false;
    this.hide('building');
    audio.stop(this.noise);
  }

  override onDestroy() {
    super.onDestroy();
    this.isBuilding = false;
    audio.stop(this.noise);
  }

  /** Later stages win where they touch the same things. */
  private initStages() {
    const { completePlot } = GameUser.getInstance();
    const buttons = this.node.find('updateButtons')!.children;
    for (const [i, plotItem] of GameManager.getInstance().plotConfig.entries()) {
      if (completePlot.includes(plotItem.id)) this.showBuilt(plotItem);
      buttons[i].getComponent(PlotUpdateButton)!.init(plotItem, () => this.tellWhatIsMissing(plotItem));
    }
    this.cheerUp();
  }

  private tellWhatIsMissing(plotItem: PlotStageConfig) {
    void PopupManager.getInstance().showAtOnce({ info: PopupConfig.UpdateTipsPopup }, { plotItem });
  }

  // ---------------------------------------------------------------- building

  private build({ pos, plotItem }: Building) {
    if (!this.isBuilding) this.makeNoise();
    this.isBuilding = true;
    this.buildTime = buildSeconds;
    this.show('building');
    this.node.find('building/animation')!.setPosition(pos);
    const bar = this.node.find('building/animation/progressBar')!.getComponent(ProgressBar)!;
    bar.progress = 0;
    const done = () => {
      this.showBuilt(plotItem);
      this.cheerUp();
      this.sparkle(pos);
      this.speak(plotItem.id, plotItem.subtitle);
    };
    tween(bar).to(buildSeconds, { progress: 1 }).start();
    // Not at the end of the bar's movement: that stands still when the site is hidden a frame before it.
    this.scheduleOnce(done, buildSeconds);
  }

  private makeNoise() {
    AudioManager.getInstance().playSound(buildingSound, true, 1, (id) => {
      audio.stop(this.noise);
      this.noise = id;
      // It may arrive when the work is done, or the home is left.
      if (!this.isBuilding) audio.stop(id);
    });
  }

  private sparkle(pos: Point) {
    const joy = this.node.find('joy')!;
    joy.active = true;
    joy.setPosition(pos);
    joy.scale = 0.4;
    joy.opacity = 255;
    tween(joy).to(0.5, { scale: 1.2 }, 'backOut').to(0.3, { opacity: 0 }).hide().start();
  }

  private showBuilt({ event, eventNode }: PlotStageConfig) {
    const operations = this as unknown as Record<string, (() => void) | undefined>;
    if (event) return operations[event]?.();
    this.hide(`${eventNode}1`);
    this.show(`${eventNode}2`);
    operations[`${eventNode}After`]?.();
  }

  private cheerUp() {
    const her = this.node.find('mother1/mother')!.getComponent(Skeleton)!;
    const mood = moods[Math.min(GameUser.getInstance().completePlot.length, moods.length - 1)];
    for (const [slot, part] of Object.entries(mood)) her.findSlot(slot)!.attachment = part;
  }

  private show = (path: string) => this.setShown(path, true);
  private hide = (path: string) => this.setShown(path, false);

  private setShown(path: string, shown: boolean) {
    const node = this.node.find(path);
    if (node) node.active = shown;
  }

  // ---------------------------------------------------------------- what the stages do; the table names them

  windowAfter() {
    this.motherPlays('animation2');
  }

  babyEvent() {
    this.motherPlays('animation3');
  }

  motherWoundEvent() {
    this.motherPlays('animation4');
  }

  windowEvent() {
    this.hide('window1');
    this.hide('window2');
    this.show('window3');
  }

  motherClothesEvent() {
    this.hide('mother1');
    this.show('mother2');
  }

  mouseEvent() {
    this.hide('mouse/mouse');
    this.show('fish2');
  }

  saltedFishEvent() {
    this.hide('fish2');
    this.show('money');
  }

  private motherPlays(animation: string) {
    this.play('mother1/mother', animation);
  }

  private play(path: string, animation: string) {
    SpineUtils.play(this.node.find(path)!, animation);
  }

  // ---------------------------------------------------------------- speaking

  /** The line of the latest stage that is built. */
  motherSpeaks() {
    const latest = Math.max(0, ...GameUser.getInstance().completePlot);
    const stage = GameManager.getInstance().plotConfig[latest - 1];
    this.speak(latest, stage?.subtitle ?? firstLine);
  }

  /** The subtitle stays as long as the line lasts, heard or not. */
  speak(line: number, key: string) {
    const node: Node | null = this.node.find('subtitle');
    if (!node) return log.error('subtitle调用失败，未找到subtitle节点');
    const subtitle = node.getComponent(ToolSpeak);
    if (!subtitle) return log.error('subtitle调用失败，ToolSpeak组件未挂载');
    audio.stop(this._audioID);
    BundleUtils.loadBundleInnerResByBundleName('StartScene', `Audio/Plot/${line}`, 'clip', (_error, clip) => {
      if (!this.isValid) return;
      if (clip && switches.isSoundOn()) this._audioID = audio.playEffect(clip, false, 1);
      subtitle.subtitle(t(key), clip?.duration ?? 0);
    });
  }
}
