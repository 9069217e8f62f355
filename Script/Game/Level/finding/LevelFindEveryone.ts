import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { type Node, type Point, pointInPolygon, Sprite } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameRes } from '../../Data/GameRes';
import { GameUser } from '../../Data/GameUser';
import { LevelFindFaultBase } from './LevelFindFaultBase';

export { level } from './LevelFindFaultBase';

/**
 * Hide and seek: whoever is found comes out and stays in the picture, so there is no strip and no red ring. The spots are the
 * children of "touchNode"; `hideAndSeek` of `scene/hiders` makes them.
 */
export abstract class LevelFindEveryone extends LevelFindFaultBase {
  /** With the spot's number behind it, the node of somebody who has come out. */
  abstract foundPrefix: string;
  touchNode: Node | null = null;
  isShowAnswer = false;
  override payOff = 2;

  /** The last one has come out. */
  abstract allFound(): void;

  /** Those who are still hiding, by number. */
  private get missing() {
    return (this.touchNode?.children ?? []).filter(({ name }) => !this.passAnswers.includes(name));
  }

  override initUI() {
    this.touchNode = this.nodeOf('touchNode');
    for (const spot of this.missing) spot.opacity = 0;
  }

  override initTouch() {
    super.initTouch();
    this.bg.scale = 1;
  }

  override initAnswerScrollView() {}

  override addProgressNum(total = this.nodeOf('touchNode').children.length) {
    super.addProgressNum(total);
  }

  override touchEndEvent(location: Point) {
    const spot = this.missing.find((one) => one.active && pointInPolygon(location, CCUtils.getPolygon(one)));
    if (!spot) return;
    this.progressNumAddOne();
    this.pushAnswer(spot);
  }

  override pushAnswer(spot: Node) {
    this.passAnswers.push(spot.name);
    this.playEffect(AudioName.yes);
    this.playTargetName(spot.name);
    if (this.isShowAnswer) this.hide(spot.children[0]);
    this.playTargetEnd();
  }

  override playTargetName(name: string) {
    this.swap(`hiding${name}`, this.foundPrefix + name);
  }

  override playTargetEnd() {
    if (this.missing.length) return;
    this.gameVictory(this.payOff);
    this.allFound();
    // As much of the picture as fills the screen.
    this.glide(this.bg, 0.8, { x: 0, y: 0, scale: Math.max(this.scaleMin, this.node.height / this.bg.height) });
  }

  override onTipsPopupShow() {
    if (!this.leveData || !GameUser.getInstance().getUnlockAnswerByLevelId(this.leveData.id)) return;
    for (const spot of this.missing) {
      spot.opacity = 255;
      const ring = spot.children[0].getComponent(Sprite);
      if (ring) GameRes.getInstance().setCircleGreen(ring);
    }
    this.isShowAnswer = true;
  }
}
