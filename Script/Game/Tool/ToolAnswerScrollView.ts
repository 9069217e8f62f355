import { ImageManager } from 'Script/Core/Manager/ImageManager';
import { Component, component, Label, type Node, type Point, ScrollView, stored, tween } from 'engine';
import { GameConfig } from '../Config/GameConfig';
import { GameUser } from '../Data/GameUser';

/** The strip of found things: each slot has an "image", a "text" and a "num". */
@component('ToolAnswerScrollView')
export class ToolAnswerScrollView extends Component {
  /** Without texts the strip is lower. */
  @stored isShowAnswerText = true;
  content!: Node;
  private home: Point = { x: 0, y: 0 };

  onLoad() {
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
    const id = GameUser.getInstance().curLevelId;
    ImageManager.getInstance().setNetWorkTexture2D(
      `${GameConfig.resUrlBase}${Math.floor(id / 100)}/${id}/${image}.png`,
      slot.child('image'),
    );
    if (this.isShowAnswerText && text) write(slot, 'text', text);
    if (num > 0) write(slot, 'num', String(num));
  }

  /** Brings a slot into view; settles when it is there. */
  answerScroll(index: number): Promise<void> {
    const { content, home } = this;
    const reach = content.width - (content.parent?.width ?? 0);
    const share = index / Math.max(1, content.children.length - 1);
    return new Promise((settle) =>
      tween(content)
        .to(0.1, { x: home.x - Math.round(share * reach), y: home.y })
        .call(settle)
        .start(),
    );
  }
}

function write(slot: Node, name: string, text: string) {
  const label = slot.child(name)?.getComponent(Label);
  if (label) label.text = text;
}
