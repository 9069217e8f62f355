import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { GamePopup } from 'Script/Game/UI/GamePopup';
import { component, type EditBox, type Node, stored, type TouchEvent } from 'engine';

/** A form for complaints. It has nowhere to send them yet, so nothing may open it: its thanks would be a lie. */
@component('FeedbackPopup')
export default class FeedbackPopup extends GamePopup {
  /** Holds a switch for each kind of problem. */
  @stored feedbackToggle!: Node;
  @stored proposalEditBox!: EditBox;
  @stored phoneEditBox!: EditBox;
  @stored bgSubmit!: Node;
  /** The kind that is picked; -1 for none. */
  index = -1;

  override startAfter() {
    for (const [kind, toggle] of this.feedbackToggle.children.entries())
      this.onClick(toggle, (event) => this.touchFeedbackToggle(event, String(kind)));
    this.onClick(this.bgSubmit, () => this.submit());
    this.closeBeside();
  }

  touchFeedbackToggle(_event: TouchEvent, data: string) {
    this.index = this.index === Number(data) ? -1 : Number(data);
    for (const [kind, toggle] of this.feedbackToggle.children.entries()) toggle.child('check')!.active = kind === this.index;
  }

  private submit() {
    ToastManager.getInstance().show(this.index < 0 ? '您必须选择一个问题才能提交' : '提交成功', 1);
    if (this.index >= 0) this.close();
  }
}
