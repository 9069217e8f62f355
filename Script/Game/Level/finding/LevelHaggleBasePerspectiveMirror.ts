import { grouped } from 'Script/Core/I18n/grouped';
import { ImageManager } from 'Script/Core/Manager/ImageManager';
import { EventType, ToolEmptyTouch } from 'Script/Core/Tool/ToolEmptyTouch';
import { MathUtils } from 'Script/Core/Utils/MathUtils';
import { NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { Mask, Node, type Point, Sprite, stage } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameRes } from '../../Data/GameRes';
import { AnswerTriggerType, ToolAnswer } from '../../Tool/ToolAnswer';
import { contain } from '../../Tool/ToolAnswerScrollView';
import { LevelPriceBase, spriteOf } from './LevelPriceBase';

export { level } from '../base/LevelDramaBase';
export type { Drag } from '../base/LevelHands';

const mirrorName = 'perspectiveMirror';
/** What the first row of the top bar takes. */
const barRow = 120;
/** A ring is so much larger than its find. */
const ringShare = 1.25;

/** Some priced things are found by a tap on them, others only through a mirror that the player drags over the scene. */
export class LevelHaggleBasePerspectiveMirror extends LevelPriceBase {
  isShowPriceImage = true;
  /** What is found in the mirror comes out of it. */
  isShowComplete = false;
  perspectiveTargets: Node[] = [];
  /** Of the total. */
  fractionDigits = 0;

  protected override priceText(price: number): string {
    if (Math.floor(price) === 0) return '0';
    return this.fractionDigits ? price.toFixed(this.fractionDigits) : grouped(Math.round(price));
  }

  override initGame() {
    super.initGame();
    this.initToolAnswers();
  }

  override onReady() {
    super.onReady();
    this.doPerspectiveMirror();
  }

  initToolAnswers() {
    this.perspectiveTargets = [];
    for (const answer of this.toolAnswers) this.initToolAnswer(answer);
  }

  initToolAnswer(answer: ToolAnswer) {
    const circle = answer.node.child('circle');
    if (circle) circle.active = false;
    if (answer.triggerType === AnswerTriggerType.TOUCH) this.initToolAnswerForTouch(answer);
    else this.initToolAnswerForPerspective(answer);
  }

  initToolAnswerForTouch(answer: ToolAnswer) {
    const tool = new ToolEmptyTouch(answer.node, { scaleRatio: 1 / this.bg.scale }).start();
    const found = () => {
      tool.stop();
      this.onPropClick(answer);
    };
    tool.on(EventType.CLICK, found);
  }

  initToolAnswerForPerspective({ node }: ToolAnswer) {
    this.perspectiveTargets.push(node);
  }

  /** What is seen through a mirror stays in place while the mirror moves. */
  doPerspectiveMirror() {
    for (const scene of this.scenes) {
      const mirror = scene.child(mirrorName);
      if (!mirror) continue;
      const view = mirror.find('mask/view');
      const onTouchMove = (_tool: ToolEmptyTouch, { delta }: { delta: Point }) => {
        const from = mirror.position;
        const { x, y } = NodeUtils.getWorldPos(mirror);
        NodeUtils.setWorldPos(mirror, this.withinReach({ x: x + delta.x, y: y + delta.y }));
        view?.setPosition(view.x + from.x - mirror.x, view.y + from.y - mirror.y);
      };
      new ToolEmptyTouch(mirror, { onTouchMove }).start().on(EventType.CLICK, (_tool, { location }) => {
        // Beside the round glass nothing is seen, so nothing is found.
        if (mirror.child('mask')?.getComponent(Mask)?.lets(location) ?? true) this.checkPerspectiveClick(location);
      });
    }
  }

  /** The middle of the glass stays on the screen and above the shelf, under which no finger would find it again. */
  private withinReach({ x, y }: Point): Point {
    const { width, height } = stage.visibleSize;
    const shelfTop = this.shelf?.node.corners()[0].y ?? 0;
    return { x: MathUtils.clamp(0, width, x), y: MathUtils.clamp(shelfTop, height - barRow, y) };
  }

  // ---------------------------------------------------------------- finding

  checkPerspectiveClick(location: Point) {
    const found = this.perspectiveTargets.find(
      (node) => node.active && !this.passAnswers.includes(node.name) && this.checkInRect(location, node.child('empty') ?? node),
    );
    if (found) this.showComplete(found);
  }

  showComplete(node: Node) {
    const scene = this.curScene && this.mainLayerNodeMap[this.curScene];
    if (this.isShowComplete && scene) {
      const place = scene.toLocal(NodeUtils.getWorldPos(node));
      node.removeFromParent(true);
      scene.addChild(node);
      node.setPosition(place);
      node.scale = 1;
      const mirror = scene.child(mirrorName);
      if (mirror) mirror.siblingIndex = scene.children.length - 1;
    }
    const answer = node.getComponent(ToolAnswer);
    if (answer) this.onPropClick(answer);
  }

  onPropClick(answer: ToolAnswer) {
    const { node } = answer;
    if (!this.hasRoom || !node.active || !node.parent?.active) return;
    if (!this.beforePropClick(answer) || this.passAnswers.includes(node.name)) return;
    this.playEffect(AudioName.yes);
    this.passAnswers.push(node.name);
    const circle = node.child('circle') ?? ringAround(node);
    circle.active = true;
    const ring = spriteOf(circle);
    if (ring) GameRes.getInstance().setCircleRed(ring);
    this.initAnswerData(answer);
  }

  /** Its details open beside the find. */
  beforePropClick(answer: ToolAnswer): boolean {
    answer.node.active = true;
    answer.node.opacity = 255;
    const detail = this.detailOf(answer);
    if (detail) this.showCard(detail);
    return true;
  }

  initAnswerData(answer: ToolAnswer) {
    this.price += answer.priceNum;
    const slot = this.takeSlot(answer);
    if (this.isShowPriceImage) {
      const picture = `${this.imageUrlPrefix}${answer.node.name}.png`;
      const image = slot.child('image');
      ImageManager.getInstance().setNetWorkTexture2D(picture, image, (_error, frame) => frame && image && contain(image, frame));
    }
    this.writeSlot(slot, answer);
    this.scrollToSlot(slot);
    this.propToBoxSay(answer);
  }
}

/** For a find that brings no "circle" of its own. */
function ringAround(find: Node): Node {
  const picture = find.child('picture') ?? find;
  const ring = new Node('circle');
  ring.setContentSize(picture.width * ringShare, picture.height * ringShare);
  ring.setPosition(find.toLocal(NodeUtils.getWorldMiddle(picture)));
  ring.addComponent(Sprite);
  find.addChild(ring);
  return ring;
}
