import { EventManager } from 'Script/Core/Event/EventManager';
import { t } from 'Script/Core/I18n/translate';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { BasePrefab } from 'Script/Core/UI/Base/BasePrefab';
import { BelowNotch } from 'Script/Core/UI/BelowNotch';
import { PopupShowResult } from 'Script/Core/UI/PopupParams';
import { NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { GameConfig } from 'Script/Game/Config/GameConfig';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { Constant } from 'Script/Game/Data/Constant';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import type { LevelRecord } from 'Script/Game/Data/LevelRecord';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { grantHintInstead } from 'Script/Game/Reward/hostGifts';
import { type Offer, Rewards } from 'Script/Game/Reward/Rewards';
import { GamePopup } from 'Script/Game/UI/GamePopup';
import { skipLevel } from 'Script/Game/UI/levelRoad';
import { assets, component, Edges, Label, type Node, Sprite, stage, system } from 'engine';

/** The bar over every level: its goal, the way out, and help of all kinds. */
@component('LevelTopBarDefault')
export class LevelTopBarDefault extends BasePrefab {
  private curLevel: LevelRecord | undefined;
  private nextLevelId = -1;
  private isHideUI = false;
  /** As many hints are revealed as the level allows. */
  private isStepTipsOverLimit = false;
  /** It was paid for, and waits until nothing lies over the level any more. */
  private isHintDue = false;
  private rewards!: Rewards;
  private btnAddTime!: Node;
  private btnAddStep!: Node;
  private btnRule!: Node;
  private btnSkip!: Node;
  private btnTips!: Node;
  private btnHideUI!: Node;
  private btnBack!: Node;
  private btnTipsVideo!: Node;
  private curtain: Node | null = null;

  override loadAfter() {
    this.curLevel = LevelManager.getInstance().getCurLevel();
    this.nextLevelId = LevelManager.getInstance().getNextLevelId();
    this.rewards = new Rewards(this);
    this.seekNodes();
    this.bindButtons();
    this.listen();
    this.updatePrompt();
    this.updateButtonStatus();
    this.fetchPopups();
    for (const { top, node } of this.node.getComponentsInChildren(Edges)) if (top) BelowNotch.keep(node);
    if (PlatformUtils.isKS() || system.hostMenu?.width) this.avoidHostMenu();
  }

  /** Clock and steps lie behind the level's curtain, and the plus at their end must not stay alone in the dark. */
  override update() {
    this.btnAddTime.opacity = this.btnAddStep.opacity = this.isHideUI ? 0 : this.light;
    this.btnTips.opacity = this.isHideUI || this.isCutScene ? 0 : 255;
    if (this.isHintDue && !GameData.covers.size && GameData.gameStatus === GameStatus.GAMING) this.showHint();
  }

  /** Whoever has left meanwhile has his hint in another level. */
  override onDestroy() {
    super.onDestroy();
    if (this.isHintDue) grantHintInstead();
  }

  /** The goal is put away, and the next hints are not due yet. */
  private get isCutScene() {
    return !this.at('target').active;
  }

  private get light() {
    return this.curtain?.active ? 255 - this.curtain.opacity : 255;
  }

  /** The host's own menu lies in the corner: the settings go below it, and the help makes room for them. */
  private avoidHostMenu() {
    const tips = this.btnTips.getComponent(Edges)!;
    this.at('btnSetting').getComponent(Edges)!.top = Math.max(tips.top!, PlatformUtils.isKS() ? 160 : 0);
    tips.right! += 104;
    // These close up, or they would touch the level's counter.
    for (const button of [this.btnRule, this.btnSkip]) button.getComponent(Edges)!.right! += 86;
    if (!system.hostMenu) return;
    // The goal keeps to what is left between the way out and the menu.
    const goal = this.at('target');
    const [from, to] = [this.btnBack.getComponent(Edges)!.left! + this.btnBack.width, system.hostMenu.x - 4];
    goal.scale = Math.min(1, (to - from) / goal.width);
    goal.x = Math.min(0, to - (goal.width * goal.scale + stage.visibleSize.width) / 2);
  }

  /** They come when the level stands: by the time they are needed the network may have gone. */
  private fetchPopups() {
    const help = this.hints ? 'StepByStepTipsPopup2' : 'TipsPopup';
    for (const name of ['GameWinPopup', 'BackPopup', help, 'GameOverPopup', 'AddTimePopup', 'AddStepPopup', 'SettingPopup'] as const)
      assets.whenQuiet(() => PopupManager.getInstance().fetchAhead(PopupConfig[name]));
  }

  private at(path: string): Node {
    const node = NodeUtils.getChild(path, this.node);
    if (!node) throw new Error(`The top bar has no "${path}"`);
    return node;
  }

  private seekNodes() {
    this.btnAddTime = this.at('bottom/btnAddTime');
    this.btnAddStep = this.at('bottom/btnAddStep');
    this.btnRule = this.at('bottom/btnRule');
    this.btnSkip = this.at('bottom/btnSkip');
    this.btnTips = this.at('bottom/btnTips');
    this.btnHideUI = this.at('btnHideUI');
    this.btnBack = this.at('btnBack');
    this.btnTipsVideo = this.at('bottom/btnTips/text/video');
    this.curtain = this.node.parent?.child('black') ?? null;
    for (const button of [this.btnAddTime, this.btnAddStep, this.btnRule, this.btnSkip, this.btnTips, this.btnTipsVideo])
      button.active = false;
    this.btnHideUI.active = GameConfig.hideLevelUI;
    write(this.at('uuidText'), GameUser.getInstance().uuid.slice(-6));
    write(this.at('versionText'), `v${GameConfig.version}`);
  }

  private listen() {
    const show = (event: string, button: Node) =>
      this.regisEvent(event, () => {
        button.active = true;
      });
    show(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_BUTTON, this.btnTips);
    show(GameEvent.EVENT_GAME_LEVEL_SHOW_TIME_BUTTON, this.btnAddTime);
    show(GameEvent.EVENT_GAME_LEVEL_SHOW_STEP_BUTTON, this.btnAddStep);
    show(GameEvent.EVENT_GAME_LEVEL_SHOW_RULE_BUTTON, this.btnRule);
    this.regisEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_SKIP_BUTTON, this.showSkip);
    this.regisEvent(GameEvent.EVENT_GAME_LEVEL_DECIDED, this.withdrawHelp);
    this.regisEvent(GameEvent.EVENT_GAME_LEVEL_UPDATE_STEP_BUTTON, this.onUpdateStepButton);
    this.regisEvent<string | null>(GameEvent.EVENT_GAME_LEVEL_SET_TARGET, (goal) => write(this.at('target/targetText'), goal ?? ''));
    this.showAsTold(GameEvent.EVENT_GAME_LEVEL_SHOW_TARGET, this.at('target'));
    this.showAsTold(GameEvent.EVENT_GAME_LEVEL_TITLE_BACKBTN, this.btnBack);
  }

  /** A cut-scene clears the view. */
  private showAsTold(event: string, node: Node) {
    this.regisEvent<boolean | undefined>(event, (isShown) => {
      node.active = isShown !== false;
    });
  }

  // ---------------------------------------------------------------- buttons

  private bindButtons() {
    this.onClick(this.btnBack, () => this.openPaused('BackPopup'));
    this.onClick(this.at('btnSetting'), () => open('SettingPopup'));
    this.onClick(this.btnHideUI, () => this.toggleUI());
    this.onClick(this.btnTips, () => this.onTips());
    this.onClick(this.btnAddTime, () => this.sellMore('add_time_game', GameEvent.EVENT_GAME_LEVEL_ADD_TIME, Constant.ADD_TIMES));
    this.onClick(this.btnAddStep, () => this.sellMore('add_step_game', GameEvent.EVENT_GAME_LEVEL_ADD_STEP, Constant.ADD_STEP));
    const skipByShare = Rewards.isByShare;
    Rewards.showCost(this.at('bottom/btnSkip/text/video').getComponent(Sprite));
    this.onClick(this.btnSkip, () => {
      LevelManager.getInstance().preLoadSceneToLevel(this.nextLevelId);
      const level = () => LevelManager.getInstance().getCurLevel();
      this.earn('skip_level', () => skipLevel(this.nextLevelId), { level }, skipByShare);
    });
    this.showSkip();
  }

  private sellMore(scene: string, event: string, amount: number) {
    if (this.light > 0) this.earn(scene, () => post(event, amount));
  }

  private showSkip() {
    this.btnSkip.active = this.nextLevelId > -1;
  }

  /** The whole row, so that no later event brings one of its buttons back. */
  private withdrawHelp() {
    this.at('bottom').active = false;
  }

  /** The level waits for the answer and goes on whatever it is, unless what was earned holds it. */
  private earn(scene: string, give: () => void, more: Partial<Offer> = {}, byShare?: boolean) {
    const grant = () => {
      GamePopup.resume();
      this.updateButtonStatus();
      give();
    };
    GameData.gameStatus = GameStatus.PAUSE;
    const isWanted = () => this.isValid && !GameData.isLevelDecided;
    this.rewards.take({ scene, grant, isWanted, refused: GamePopup.resume, level: () => this.curLevel, ...more }, byShare);
  }

  private toggleUI() {
    this.isHideUI = !this.isHideUI;
    for (const button of [this.btnRule, this.btnHideUI, this.btnBack]) button.opacity = this.isHideUI ? 0 : 255;
    if (this.isHideUI) ToastManager.getInstance().show(t('added.ui_hidden'));
  }

  private async openPaused(popup: keyof typeof PopupConfig) {
    GameData.gameStatus = GameStatus.PAUSE;
    if ((await open(popup)) === PopupShowResult.Fail && this.isValid) GamePopup.resume();
  }

  // ---------------------------------------------------------------- hints

  private get hints() {
    return this.curLevel?.tipsTextList;
  }

  /** Those that the level has added in this run count too. */
  private get areAllHintsShown() {
    return !!this.hints && GameData.stepTipsHasBeenShown.length >= this.hints.length + GameData.addedStepTips.length;
  }

  private onTips() {
    if (this.isCutScene) return;
    if (this.areAllHintsShown) return ToastManager.getInstance().show(t('Toast.text5'));
    if (!this.hints) return this.openPaused('TipsPopup');
    PopupManager.getInstance().whenLoaded(PopupConfig.StepByStepTipsPopup2, () => this.isValid && this.onShowStepTipsPopup());
  }

  private onShowStepTipsPopup() {
    if (this.btnTipsVideo.active) return this.earn('tips_single_game', () => (this.isHintDue = true));
    this.spendPrompt();
    this.isHintDue = true;
  }

  private showHint() {
    this.isHintDue = false;
    this.updateButtonStatus();
    if (GameData.isLevelDecided) grantHintInstead();
    else void this.openPaused('StepByStepTipsPopup2');
  }

  private spendPrompt() {
    const user = GameUser.getInstance();
    if (this.isStepTipsOverLimit || user.prompt <= 0) return;
    user.prompt--;
    PlatformManager.getInstance().setCloudStorageSync(['prompt']);
    this.updatePrompt();
  }

  /** Hints that the player owns are counted on the button; without any it asks for a video. */
  private updatePrompt() {
    const { prompt } = GameUser.getInstance();
    const count = this.at('bottom/btnTips/redPoint/promptNum');
    const counts = !!this.hints && !this.isStepTipsOverLimit;
    if (count.parent) count.parent.active = counts && prompt > 0;
    if (counts) this.btnTipsVideo.active = prompt <= 0;
    write(count, String(prompt));
  }

  private updateButtonStatus() {
    Rewards.showCost(this.btnTipsVideo.getComponent(Sprite));
    for (const button of [this.btnAddTime, this.btnAddStep]) Rewards.showCost(button.children[1]?.getComponent(Sprite));
  }

  private onUpdateStepButton() {
    this.updateButtonStatus();
    const limit = this.curLevel?.stepTipsMax;
    if (limit) {
      this.isStepTipsOverLimit = GameData.stepTipsHasBeenShown.length >= limit;
      this.btnTipsVideo.active = !this.isStepTipsOverLimit && GameUser.getInstance().prompt <= 0;
    } else if (this.hints) this.btnTips.active = !this.areAllHintsShown;
  }
}

function write(node: Node, text: string) {
  const label = node.getComponent(Label);
  if (label) label.text = text;
}

const open = (popup: keyof typeof PopupConfig) => PopupManager.getInstance().showAtOnce({ info: PopupConfig[popup] });
const post = (event: string, data: unknown) => EventManager.getInstance().postEvent(event, data);
