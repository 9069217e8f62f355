import { ImageManager } from 'Script/Core/Manager/ImageManager';
import { Component, component, type Node, type Point, ScrollView, type SpriteFrame, stored, tween } from 'engine';
import { GameConfig } from '../Config/GameConfig';
import { GameUser } from '../Data/GameUser';
import { write } from './write';

/** How large a picture may be in its slot. */
const pictureSize = 85;

/** The strip of found things: each slot has an "image", a "text" and a "num". */
@component('ToolAnswerScrollView')
export class ToolAnswerScrollView extends Component {
  /** Without texts the strip is lower. */
  @stored isShowAnswerText = true;
  content!: Node;
  private home: Point = { x: 0, y: 0 };

  override onLoad() {
    const content = this.getComponent(ScrollView)?.content;
    if (!content) throw new Error(`"${this.node.name}" needs a scroll view with content.`);
    this.content = content;
    this.home = content.position;
    if (!this.isShowAnswerText) this.resizeHeight();
  }

  resizeHeight() {
    this.node.height = 113;
    if (this.content.parent) this.content.parent.height = 105;
  }

  setAnswerData(index: number, image: string, text?: string, num = 0) {
    const slot = this.content.children[index];
    hideMark(slot);
    const id = GameUser.getInstance().curLevelId;
    const picture = slot.child('image');
    const url = `${GameConfig.resUrlBase}${Math.floor(id / 100)}/${id}/${image}.png`;
    ImageManager.getInstance().setNetWorkTexture2D(url, picture, (_error, frame) => frame && picture && contain(picture, frame));
    if (this.isShowAnswerText && text) write(slot.child('text'), text);
    if (num > 0) write(slot.child('num'), String(num));
  }

  /** Brings a slot into view; settles when it is there. */
  answerScroll(index: number): Promise<void> {
    const place = { x: this.placeFor(index), y: this.home.y };
    return new Promise((settle) => tween(this.content).to(0.1, place).call(settle).start());
  }

  /** How far the strip has to scroll for it. */
  wayTo(index: number): number {
    return this.placeFor(index) - this.content.x;
  }

  private placeFor(index: number): number {
    const { content, home } = this;
    const reach = Math.max(0, content.width - (content.parent?.width ?? 0));
    const share = index / Math.max(1, content.children.length - 1);
    return home.x - Math.round(share * reach);
  }
}

/** What stood in the slot while it was empty. */
export function hideMark(slot: Node) {
  const mark = slot.find('frame/mark');
  if (mark) mark.active = false;
}

/** Gives a slot's picture its own proportions. */
export function contain(node: Node, { width, height }: SpriteFrame) {
  const scale = pictureSize / Math.max(width, height);
  node.setContentSize(width * scale, height * scale);
}
