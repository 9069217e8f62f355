import { t } from 'Script/Core/I18n/translate';
import { ImageManager } from 'Script/Core/Manager/ImageManager';
import { Constant } from 'Script/Game/Data/Constant';
import type { LevelRecord } from 'Script/Game/Data/LevelRecord';
import { levelPicture } from 'Script/Game/UI/levelNews';
import { Label, type Node, ScrollView, type Sprite } from 'engine';

interface Parts {
  answerText: Label;
  answerImage: Sprite;
  answerScrollViewNode: Node;
}

/** Between the picture's frame and its caption. */
const gap = 26;
/** So much of a short answer's board is kept. */
const shortest = 180;

/** The bought answer, as a text or as a picture with a caption. Its board is as large as it needs. */
export class AnswerView {
  private readonly scroll: ScrollView;
  private readonly window: Node;

  constructor(
    private readonly node: Node,
    private readonly parts: Parts,
    { id, isShowAnswerImg, answerText }: LevelRecord,
  ) {
    this.scroll = parts.answerScrollViewNode.getComponent(ScrollView)!;
    this.window = this.scroll.content!.parent!;
    parts.answerText.node.active = !isShowAnswerImg;
    parts.answerImage.node.active = !!isShowAnswerImg;
    node.child('frame')!.active = !!isShowAnswerImg;
    const text = t(`level${id}.answerText`);
    if (isShowAnswerImg) {
      const picture = levelPicture(id, Constant.LEVEL_TIPS_ANSWER_SUFFIX);
      ImageManager.getInstance().setNetWorkTexture2D(picture, parts.answerImage, () => this.initAnswerImage());
      if (answerText !== undefined) this.showCaption(text);
    } else this.showText(text);
  }

  private showText(text: string) {
    const { answerText } = this.parts;
    answerText.text = text;
    const { height, lines } = answerText.layout;
    answerText.node.height = height;
    const content = this.scroll.content!;
    content.setContentSize(this.window.width, height);
    this.scroll.horizontal = false;
    this.scroll.vertical = true;
    // Half a row at its end would look like a line that is cut off, and half a step like a whole one.
    const rows = Math.floor(this.window.height / answerText.lineHeight);
    const whole = [rows, rows - 1, rows - 2].find((row) => /^\d+\./.test(lines[row]?.text)) ?? rows;
    const seen = height > this.window.height ? whole * answerText.lineHeight : Math.max(shortest, height);
    const missing = seen - this.window.height;
    this.window.height += missing;
    this.scroll.node.height += missing;
    this.scroll.node.y -= missing / 2;
    content.y = this.window.height / 2 - Math.max(0, this.window.height - height) / 2;
    this.stretch(missing);
  }

  private showCaption(text: string) {
    const caption = this.node.child('imageTips')!;
    const label = caption.getComponent(Label)!;
    label.text = text;
    caption.active = true;
    caption.height = label.layout.height;
    const { node } = this.scroll;
    caption.y = node.y - node.height / 2 - caption.height / 2 - gap;
    this.stretch(caption.height);
  }

  /** The board grows downwards; what lies on it keeps its distance from its edges. */
  private stretch(by: number) {
    const body = this.node.find('bg/body')!;
    body.parent!.height += by;
    body.parent!.y -= by / 2;
    body.height += by;
    body.child('bodyBg')!.y += by / 2;
    body.child('word_close')!.y -= by / 2;
  }

  /** Scrolls only where the picture is larger than the window, and lies in its middle where it is smaller. */
  private initAnswerImage() {
    const { node } = this.parts.answerImage;
    const { window, scroll } = this;
    const content = scroll.content!;
    content.setContentSize(node.width, node.height);
    scroll.horizontal = scroll.vertical = true;
    if (node.height > window.height && node.width < window.width) {
      scroll.horizontal = false;
      node.x = (window.width - node.width) / 2;
      content.width = window.width;
    } else if (node.width > window.width && node.height < window.height) {
      scroll.vertical = false;
      node.y = -(window.height - node.height) / 2;
      content.height = window.height;
    }
  }
}
