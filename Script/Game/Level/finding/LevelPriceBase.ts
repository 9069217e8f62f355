import { grouped } from 'Script/Core/I18n/grouped';
import { Label, type Node, Sprite } from 'engine';
import { Constant } from '../../Data/Constant';
import { AnimationType } from '../../Tool/AnimationType';
import type { ToolAnswer } from '../../Tool/ToolAnswer';
import { hideMark, ToolAnswerScrollView } from '../../Tool/ToolAnswerScrollView';
import { write } from '../../Tool/write';
import { LevelDramaBase } from '../base/LevelDramaBase';

/** A line may still play when the next thing happens. */
const breath = 0.5;

/**
 * Things with a price fill the panel of their scene and add up to a total. Each may have `answerPhoneToBox(answer)`, called
 * when it is in, and each scene `scene1End(answer)`, called when its panel is full.
 */
export abstract class LevelPriceBase extends LevelDramaBase {
  passAnswers: string[] = [];
  isShowItemPrice = true;
  _priceLabel: Label | null = null;
  _price = 0;
  /** Found, and not counted yet: each has its slot already. */
  private readonly arriving = new Set<ToolAnswer>();

  get price() {
    return this._price;
  }

  set price(price: number) {
    this._price = price;
    if (this._priceLabel) this._priceLabel.text = this.priceText(price);
  }

  protected priceText(price: number): string {
    return grouped(price);
  }

  override initGame() {
    super.initGame();
    this.initPrice();
  }

  initPrice() {
    this._priceLabel = this.mainLayerNodeMap[Constant.LEVEL_PRICE_LABEL]?.getComponent(Label) ?? null;
    this._price = 0;
  }

  override startGame() {
    super.startGame();
    this.toScene(1);
  }

  private get slotsTaken() {
    return this.answerCount + this.arriving.size;
  }

  /** The panel has room. */
  protected get hasRoom() {
    return !!this.sceneProp && this.slotsTaken < this.answerNum;
  }

  /** The next find fills the panel of the last scene. */
  protected get isLastFind() {
    return this.slotsTaken === this.answerNum - 1 && this.curScene === this.scenes.at(-1)?.name;
  }

  protected takeSlot(answer: ToolAnswer): Node {
    if (this.isLastFind) this.lastDeed();
    const slot = (this.sceneProp as Node).children[this.slotsTaken];
    this.arriving.add(answer);
    return slot;
  }

  /** "answerPhone" has its details in "phoneDetail". */
  protected detailOf({ node, isShowDetailInfo }: ToolAnswer): Node | undefined {
    const name = node.name.slice('answer'.length);
    return isShowDetailInfo ? this.mainLayerNodeMap[`${name[0].toLowerCase()}${name.slice(1)}Detail`] : undefined;
  }

  /** It stays until it is tapped away. */
  protected showCard(card: Node, closed = () => {}) {
    this.onceClick(card, () => {
      this.hide(card);
      closed();
    });
    this.deafAtFirst(card);
    this.show(card);
  }

  protected writeSlot(slot: Node, { answerText, priceNum, priceNumAbs }: ToolAnswer) {
    hideMark(slot);
    write(slot.child('text'), this.shownText(answerText));
    const price = slot.child('num');
    if (!price) return;
    price.active = this.isShowItemPrice;
    write(price, grouped(priceNumAbs ? Math.abs(priceNum) : priceNum));
  }

  /** Where the panel is a strip along the lower edge. */
  protected get shelf() {
    return this.sceneProp?.parent?.parent?.getComponent(ToolAnswerScrollView);
  }

  protected scrollToSlot(slot: Node) {
    void this.shelf?.answerScroll(slot.siblingIndex);
  }

  /** The thing's line, and soon after the end of the find. */
  propToBoxSay(answer: ToolAnswer) {
    const { soundName, soundNodeName, animationType, animation, animationAfter } = answer;
    if (!soundName) return this.propToBoxEnd(answer);
    if (animationType === AnimationType.NONE) this.subtitle(soundName);
    else if (this.mainLayerNodeMap[soundNodeName])
      this.speak(soundNodeName, soundName, undefined, animationType, animation, animationAfter);
    this.after(breath, () => this.propToBoxEnd(answer));
  }

  propToBoxEnd(answer: ToolAnswer) {
    this.arriving.delete(answer);
    this.answerCount++;
    if (this.answerCount < this.answerNum) return this.callNamed(`${answer.node.name}ToBox`, answer);
    const seconds = this.audioComponent.getClipByName(answer.soundName)?.duration ?? 0;
    this.after(seconds, () => this.callNamed(`${this.curScene}End`, answer));
  }

  private callNamed(name: string, answer: ToolAnswer) {
    const method = (this as unknown as Record<string, unknown>)[name];
    if (typeof method === 'function') method.call(this, answer);
  }
}

export const spriteOf = (node: Node): Sprite | null => node.getComponent(Sprite) ?? node.children[0]?.getComponent(Sprite) ?? null;
