/*
 * Fills the hall with a card for each entry of SubGameList and leads on to the chapters, back to
 * the start or to the gift popup. The cards come from the one gameItem in the scene tree, and
 * their pictures from frameSpriteFrame, matched by name. A tap stores the play's id in GameUser
 * before the chapter scene is requested. The list is placed in a scheduled callback, because its
 * position depends on the height it has with the cards in it.
 */
import { t } from 'Script/Core/I18n/translate';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { douyinInfo } from 'Script/Core/Platform/douyin';
import { BaseScene } from 'Script/Core/UI/Base/BaseScene';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { type SubGameEntry, SubGameList } from 'Script/Game/Config/GameConfig';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { appear } from 'Script/Game/UI/appear';
import { component, Edges, instantiate, Label, type Node, Sprite, type SpriteFrame, stored } from 'engine';

/** The choice of what to play. */
@component('HallScene')
export class HallScene extends BaseScene {
  /** The picture of each way to play, found by its name. */
  @stored frameSpriteFrame: SpriteFrame[] = [];
  /** Decided once a visit. */
  private readonly _isShowGift =
    douyinInfo()?.appName === 'Douyin' && GameData.isTTSidebarCardScene && GameUser.getInstance().sidebarCardRewardDate === '';

  /**
   * The template itself becomes the first card, so no blank one is left over. The later cards are
   * copied from it after it has been filled, which is why initItem has to overwrite whatever
   * differs between plays.
   */
  override loadAfter() {
    const template = this.node.find('pageScrollView/view/content/gameItem')!;
    for (const [i, play] of SubGameList.entries()) {
      const item = i === 0 ? template : instantiate(template);
      if (i > 0) template.parent!.addChild(item);
      this.initItem(item, play);
    }
    this.scheduleOnce(() => this.placeList());
  }

  override startAfter() {
    this.initBtnBack();
    this.initBtnReceiveEntry();
  }

  /**
   * The tag is switched off as well as on, since a copy starts out like the first card. A picture
   * name without a match gives null, not the first card's picture.
   */
  private initItem(item: Node, { id, name, iconImg, isHot }: SubGameEntry) {
    item.child('classifyTag')!.active = !!isHot;
    item.child('iconSprite')!.getComponent(Sprite)!.frame = this.frameSpriteFrame.find((frame) => frame.name === iconImg) ?? null;
    item.child('label')!.getComponent(Label)!.text = t(name);
    this.onClick(item, () => {
      GameUser.getInstance().curLevelTypeId = id;
      SceneManager.getInstance().loadScene(SceneConfig.ChapterScene);
      GameData.loadChapterSceneByHall = true;
    });
  }

  /** Stands on the lower edge of its window, once its height is known. */
  private placeList() {
    // The view's origin is its lower edge, so half the height plus 20 leaves 20 free below. Three
    // cards of 316 with two gaps of 36 make 1020, which puts the centre at 530.
    const content = this.node.find('pageScrollView/view/content')!;
    const frame = this.node.find('levelNameFrame')!;
    const before = content.y;
    content.y = content.height / 2 + 20;
    frame.y += content.y - before;
    appear(content.children);
  }

  /**
   * The scene tree sets this button 104 from the top; on KS it moves down to 160.
   */
  private initBtnBack() {
    const button = this.node.find('btnBack')!;
    if (PlatformUtils.isKS()) button.getComponent(Edges)!.top = 160;
    this.onClick(button, () => SceneManager.getInstance().loadScene(SceneConfig.StartScene));
  }

  /** Not called as long as the form sends nothing. */
  initBtnFeedback() {
    const button = this.node.find('btnFeedback')!;
    button.active = !(PlatformUtils.isAndroid() || PlatformUtils.isIOS() || PlatformUtils.isKS());
    this.onClick(button, () => void PopupManager.getInstance().showAtOnce({ info: PopupConfig.FeedbackPopup }));
  }

  private initBtnReceiveEntry() {
    const button = this.node.find('btnReceiveEntry')!;
    button.active = this._isShowGift;
    this.onClick(button, () => void PopupManager.getInstance().showAtOnce({ info: PopupConfig.TTSidebarRewardsPopup }));
  }
}
