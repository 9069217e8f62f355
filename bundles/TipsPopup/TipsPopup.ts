import { ShareRewardType, SysData } from 'Script/Core/Data/SysData';
import { EventManager } from 'Script/Core/Event/EventManager';
import { t } from 'Script/Core/I18n/translate';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import type { LevelRecord } from 'Script/Game/Data/LevelRecord';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { Rewards } from 'Script/Game/Reward/Rewards';
import { GamePopup } from 'Script/Game/UI/GamePopup';
import { Button, component, type Label, type Node, Sprite, stored } from 'engine';
import { AnswerView } from './AnswerView';
import { FriendOffer } from './FriendOffer';

/** How far the group of buttons moves when a tip lies above them. */
const groupY = { tip: 53, buttons: -53 };
/** From the tip's button down to the answer's. */
const buttonStep = 132;

/** Sells a level's tip, then its answer. What was bought is shown again without a charge. */
@component('TipsPopup')
export class TipsPopup extends GamePopup {
  @stored btnGetTips!: Node;
  @stored btnGetTipsForShare!: Node;
  @stored tipContent!: Node;
  @stored btnGetAnswer!: Node;
  @stored btnGetAnswerForShare!: Node;
  @stored answerContent!: Node;
  @stored tipText!: Label;
  @stored answerText!: Label;
  @stored answerImage!: Sprite;
  @stored answerScrollViewNode!: Node;
  @stored promptNum!: Label;
  @stored tipsVideo!: Node;
  levelData!: LevelRecord;
  private rewards!: Rewards;
  private friends!: FriendOffer;
  private answer: AnswerView | undefined;
  /** Of the board without a tip. */
  private boardHeight = 0;

  override startAfter() {
    const level = LevelManager.getInstance().getCurLevel();
    if (!level) return this.close();
    this.levelData = level;
    if (!this.hasTip) this.closeGap();
    this.boardHeight = this.at('content/panel').height;
    this.rewards = new Rewards(this, (ok) => this.getTipsByShare(ok));
    this.friends = new FriendOffer(level.id);
    this.initUI();
    this.initButton();
    if (GameData.gameStatus === GameStatus.GAMING) GameData.gameStatus = GameStatus.PAUSE;
  }

  // ---------------------------------------------------------------- what is shown

  private get hasTip() {
    return this.levelData.tipsText !== undefined;
  }

  private get isTipBought() {
    return GameUser.getInstance().getUnlockTipsByLevelId(this.levelData.id);
  }

  private get isAnswerBought() {
    return GameUser.getInstance().getUnlockAnswerByLevelId(this.levelData.id);
  }

  initUI() {
    // What was bought is kept, even when the popup has gone.
    if (!this.isValid) return;
    const { hasTip, isTipBought, isAnswerBought } = this;
    const showsTip = isTipBought && !isAnswerBought;
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_POPUP);
    this.btnGetTips.active = hasTip && !isTipBought && !isAnswerBought;
    this.btnGetAnswer.active = !isAnswerBought;
    this.tipContent.active = showsTip;
    this.answerContent.active = isAnswerBought;
    this.btnGetTipsForShare.active = this.btnGetAnswerForShare.active = false;
    this.showPrompts();
    if (showsTip) this.initTips(GameData.tipsText ?? t(`level${this.levelData.id}.tipsText`));
    if (isAnswerBought) this.answer ??= new AnswerView(this.answerContent, this, this.levelData);
    this.arrangeBoard(showsTip, isAnswerBought);
    this.updateBtnGetAnswer();
    if (!GameData.gamePublisherSharePlan) this.updateShareBtn();
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_UPDATE_STEP_BUTTON);
  }

  /** A list begins at the left, a sentence stands in the middle. */
  private initTips(text: string) {
    this.tipText.text = text;
    this.tipText.alignX = text.includes('\n') ? 'left' : 'center';
  }

  /** The tip costs one of the player's tokens, or a video. */
  private showPrompts() {
    const { prompt } = GameUser.getInstance();
    this.tipsVideo.active = prompt <= 0;
    this.promptNum.text = String(prompt);
    if (this.promptNum.node.parent) this.promptNum.node.parent.active = prompt > 0;
  }

  /** Where there is no tip to buy, the answer's button takes that place, and the board ends as much higher. */
  private closeGap() {
    for (const node of [this.btnGetAnswer, this.btnGetAnswerForShare, this.at('btnCancel/hint')]) node.y += buttonStep;
    const panel = this.at('content/panel');
    panel.height -= buttonStep;
    panel.y += buttonStep / 2;
    this.at('content/panel/offer').y -= buttonStep / 2;
  }

  /** The board ends below its last button, and what closes it is said below that; the answer brings a board of its own. */
  private arrangeBoard(showsTip: boolean, showsAnswer: boolean) {
    const panel = this.at('content/panel');
    const hint = this.at('btnCancel/hint');
    const height = this.boardHeight - (showsTip ? groupY.tip - groupY.buttons : 0);
    const shorter = panel.height - height;
    panel.height = height;
    panel.y += shorter / 2;
    hint.y += shorter;
    this.at('content/buttons').y = showsTip ? groupY.tip : groupY.buttons;
    this.at('content/panel/offer').active = !showsTip;
    for (const node of [panel, hint, this.at('content/ribbon')]) node.active = !showsAnswer;
  }

  /** The answer comes after the tip, where there is one. */
  updateBtnGetAnswer() {
    const canBuy = !this.hasTip || this.isTipBought;
    for (const sprite of this.btnGetAnswer.getComponentsInChildren(Sprite)) sprite.gray = !canBuy;
    const button = this.btnGetAnswer.getComponent(Button);
    if (button) button.interactable = canBuy;
    if (canBuy) this.onClick(this.btnGetAnswer, () => this.onClickAnswer());
    else this.btnGetAnswer.offOwner(this.btnGetAnswer);
  }

  private updateShareBtn() {
    if (!this.friends.isOpen() || this.isAnswerBought) return;
    const kind = !this.hasTip || this.isTipBought ? ShareRewardType.Answer : ShareRewardType.Tips;
    const [paid, free] =
      kind === ShareRewardType.Answer ? [this.btnGetAnswer, this.btnGetAnswerForShare] : [this.btnGetTips, this.btnGetTipsForShare];
    paid.active = false;
    free.active = true;
    this.onClick(free, () => this.friends.onClickShare(kind));
  }

  // ---------------------------------------------------------------- buying

  private initButton() {
    this.press('btnCancel', () => {
      GamePopup.resume();
      this.close();
    });
    this.press('content/panel', () => {});
    for (const node of [this.tipContent, this.answerContent]) this.onClick(node, () => {});
    this.onClick(this.btnGetTips, () => this.onClickTips());
    if (!Rewards.isByShare) return;
    if (GameUser.getInstance().prompt <= 0) Rewards.showCost(this.tipsVideo.getComponent(Sprite));
    Rewards.showCost(this.btnGetAnswer.children[0]?.getComponent(Sprite));
  }

  onClickTips() {
    // The answer's button is about to take the place of this one.
    this.skipSecondTap();
    const user = GameUser.getInstance();
    if (user.prompt <= 0) return this.buy('tips', ShareRewardType.Tips, () => this.getTips());
    user.prompt--;
    PlatformManager.getInstance().setCloudStorageSync(['prompt']);
    this.getTips();
    PlatformManager.getInstance().sendEvent(GameEvent.EVENT_TIPS_USE);
  }

  onClickAnswer() {
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_UPDATE_STEP_BUTTON);
    this.buy('answer', ShareRewardType.Answer, () => this.getAnswer());
  }

  private buy(what: string, kind: ShareRewardType, grant: () => void) {
    if (Rewards.isByShare) SysData.getInstance().shareRewardType = kind;
    const where = GameData.gameStatus === GameStatus.LOSE ? 'fail_window' : 'game';
    this.rewards.take({ scene: `${what}_${where}`, grant, level: () => this.levelData });
  }

  getTips() {
    GameUser.getInstance().setUnlockTipsByLevelId(this.levelData.id);
    this.initUI();
  }

  getAnswer() {
    GameUser.getInstance().setUnlockAnswerByLevelId(this.levelData.id);
    this.initUI();
  }

  /** The player is back from a share; it counts when he stayed away for a while. */
  getTipsByShare(ok: boolean) {
    if (!GameData.gamePublisherSharePlan) this.friends.returned(ok);
    if (!ok) return;
    if (SysData.getInstance().shareRewardType === ShareRewardType.Tips) this.getTips();
    else this.getAnswer();
  }
}
