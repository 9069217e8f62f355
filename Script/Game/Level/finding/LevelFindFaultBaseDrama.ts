/*
 * Turns a tap on an open thing that is not yet found into a filled slot of the panel. The tap
 * leads to propToBox, which shuts off input, records the find, fills the slot and circles the
 * thing; then come its sound, its card of details and what is said, and propToBoxEnd opens input
 * again. The names in passAnswers keep a thing from being found twice.
 */
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { type Node, type Point, pointInPolygon } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import type { ToolAnswer } from '../../Tool/ToolAnswer';
import { LevelPriceBase, spriteOf } from './LevelPriceBase';

export { level } from '../base/LevelDramaBase';

/**
 * Length of the longer side of a picture in its slot: one of 170 by 100 is scaled by 85 / 170 =
 * 0.5 and shows as 85 by 50.
 */
const slotPicture = 85;

/** Things without a price are found by a tap: each is circled, and is in the panel at once. The level enters its scenes itself. */
export class LevelFindFaultBaseDrama extends LevelPriceBase {
  override isShowItemPrice = false;
  circleDisappear = true;

  beforePropClick(_answer: ToolAnswer) {}
  override startGame() {}

  override touchEndEvent(location: Point) {
    const isOpen = (node: Node) => node.active && node.parent?.active && !this.passAnswers.includes(node.name);
    const found = this.hasRoom && this.toolAnswers.find(({ node }) => isOpen(node) && pointInPolygon(location, CCUtils.getPolygon(node)));
    if (!found) return;
    this.beforePropClick(found);
    this.propToBox(found);
  }

  propToBox(answer: ToolAnswer) {
    const { node, answerClickSoundName: sound, answerClickSoundDuration: seconds } = answer;
    this.node.pauseInput();
    this.playEffect(AudioName.yes);
    this.passAnswers.push(node.name);
    node.opacity = 255;
    this.fill(this.takeSlot(answer), answer);
    const circle = node.child('circle') ?? [];
    this.show(circle);
    if (this.circleDisappear) this.after(0.5, () => this.hide(circle));
    // The wait needs both a sound and its length; if either is missing or zero, the details follow
    // at once.
    if (!sound || !seconds) return this.showAnswerDetail(answer);
    this.playSound(sound);
    this.after(seconds, () => this.showAnswerDetail(answer));
  }

  private fill(slot: Node, answer: ToolAnswer) {
    const { width, height } = answer.node.children[0] ?? answer.node;
    const sprite = spriteOf(answer.node);
    const image = slot.child('image');
    const copy = image && spriteOf(image);
    if (image && copy) {
      copy.frame = sprite?.frame ?? null;
      image.setContentSize(width, height);
      image.scale = slotPicture / Math.max(width, height);
    }
    // Only after the slot has taken over the frame, or there would be nothing left to copy.
    if (sprite && answer.removeSpriteFrame) sprite.frame = null;
    this.writeSlot(slot, answer);
    this.scrollToSlot(slot);
  }

  /** Its details first, until they are tapped away. */
  showAnswerDetail(answer: ToolAnswer) {
    const detail = this.detailOf(answer);
    if (detail) this.showCard(detail, () => this.propToBoxSay(answer));
    else this.propToBoxSay(answer);
  }

  override propToBoxEnd(answer: ToolAnswer) {
    this.node.resumeInput();
    super.propToBoxEnd(answer);
  }
}
