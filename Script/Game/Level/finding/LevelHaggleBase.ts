/*
 * Sells the things of a scene to the panel: a tap finds one, its sound and its card of details
 * come first, and only then is it recorded, paid and sent flying. Input is shut from propToBox
 * until propToBoxEnd. The flight runs beside what is said, so it works on its own copy of the
 * picture and on a slot taken beforehand.
 */
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { log, type Point, pointInPolygon, type SpriteFrame, tween } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import type { ToolAnswer } from '../../Tool/ToolAnswer';
import { LevelPriceBase, spriteOf } from './LevelPriceBase';

export { level } from '../base/LevelDramaBase';
export type { Drag } from '../base/LevelHands';

/**
 * Length of the longer side of a picture in its slot: 120 by 60 is scaled by 85 / 120, about 0.71,
 * and shows as 85 by 42.5.
 */
const slotPicture = 85;

/** Priced things are found by a tap and fly into the panel. Until one is in, the level hears no other touch. */
export class LevelHaggleBase extends LevelPriceBase {
  beforePropClick(_answer: ToolAnswer) {}

  override touchEndEvent(location: Point) {
    if (!this.hasRoom) return;
    // Passes over things without answerText, those already found and those whose scene is not
    // active.
    const found = this.toolAnswers.find(
      ({ answerText, node }) =>
        answerText &&
        node.active &&
        node.parent?.active &&
        !this.passAnswers.includes(node.name) &&
        pointInPolygon(location, CCUtils.getPolygon(node)),
    );
    if (!found) return;
    this.beforePropClick(found);
    this.propToBox(found);
  }

  propToBox(answer: ToolAnswer) {
    // Its card of details may stay open for long.
    if (this.isLastFind) this.lastDeed();
    // Stays shut through the sound and the card, so that no second find begins before this one is
    // recorded in initAnswerData.
    this.node.pauseInput();
    const { answerClickSoundName, answerClickSoundDuration } = answer;
    if (!answerClickSoundName || !answerClickSoundDuration) return this.showAnswerDetail(answer);
    this.playSound(answerClickSoundName);
    this.after(answerClickSoundDuration, () => this.showAnswerDetail(answer));
  }

  /** Its details first, until they are tapped away. */
  showAnswerDetail(answer: ToolAnswer) {
    const detail = this.detailOf(answer);
    if (detail) this.showCard(detail, () => this.initAnswerData(answer));
    else this.initAnswerData(answer);
  }

  initAnswerData(answer: ToolAnswer) {
    const { node, dramaNodeName } = answer;
    this.playEffect(AudioName.yes);
    this.passAnswers.push(node.name);
    node.opacity = 255;
    const sprite = spriteOf(node);
    // Kept before the sprite may be emptied on the next line, since the flying copy and the slot
    // both need it.
    const frame = sprite?.frame ?? null;
    if (sprite && answer.removeSpriteFrame) sprite.frame = null;
    if (dramaNodeName) {
      const drama = this.mainLayerNodeMap[dramaNodeName];
      if (drama) drama.active = false;
      else log.warn(`隐藏剧情节点失败，未找到节点: ${dramaNodeName}`);
    }
    // Paid when the flight starts, not when it lands; a negative priceNum lowers the sum.
    this.price += answer.priceNum;
    this.flyInto(answer, frame);
    this.propToBoxSay(answer);
  }

  private flyInto(answer: ToolAnswer, frame: SpriteFrame | null) {
    const { width, height } = answer.node.children[0] ?? answer.node;
    const scale = slotPicture / Math.max(width, height);
    // Taken before the flight, so that a find made meanwhile does not get the same slot.
    const slot = this.takeSlot(answer);
    // The next find may start before this one has landed.
    const copy = this.nodeOf('picture').clone();
    copy.parent = this.nodeOf('picture').parent;
    const picture = spriteOf(copy);
    if (picture) picture.frame = frame;
    const space = copy.parent ?? this.node;
    copy.setContentSize(width, height);
    // What stands on its place would begin to fly at its feet.
    const [corner, , opposite] = answer.node.corners();
    // The middle of two opposite corners, whatever the anchor: (100, 200) and (220, 320) give
    // (160, 260).
    copy.setPosition(space.toLocal({ x: (corner.x + opposite.x) / 2, y: (corner.y + opposite.y) / 2 }));
    copy.scale = scale;
    copy.opacity = 255;
    const image = slot.child('image');
    const landed = () => {
      copy.destroy();
      const sprite = image && spriteOf(image);
      if (sprite && image) {
        sprite.frame = frame;
        image.setContentSize(width, height);
        image.scale = scale;
      }
      this.writeSlot(slot, answer);
      this.scrollToSlot(slot);
    };
    // Swells on the spot to 1.2 times its size in the slot, then flies there in half a second.
    tween(copy)
      .to(0.2, { scale: scale * 1.2 })
      .to(0.5, { scale, ...CCUtils.convertNodePos(image ?? slot, space) })
      .call(landed)
      .start();
  }

  override propToBoxEnd(answer: ToolAnswer) {
    this.node.resumeInput();
    // The thing itself leaves the scene; its flying copy is a separate node and goes on without
    // it.
    answer.node.active = false;
    super.propToBoxEnd(answer);
  }
}
