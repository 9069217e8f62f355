import { Component, component, Label, log, stored } from 'engine';
import { PolyglotManager } from './PolyglotManager';

/** Puts a phrase into the node's label. */
@component('LocalizedLabel')
export class LocalizedLabel extends Component {
  private key = '';
  private label: Label | null = null;

  @stored
  get dataID() {
    return this.key;
  }

  set dataID(key: string) {
    if (key === this.key) return;
    this.key = key;
    if (this.label) this.updateLabel();
  }

  override onLoad() {
    this.label = this.getComponent(Label);
    this.updateLabel();
  }

  /** Without a phrase the label keeps what the scene wrote there. */
  updateLabel() {
    if (!this.label) return log.error('Failed to update localized label, label component is invalid!');
    const text = this.key && PolyglotManager.getInstance().t(this.key);
    if (text) this.label.text = text;
  }
}
