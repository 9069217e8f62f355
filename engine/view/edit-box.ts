import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import { Node } from '../node/node';
import { arranged } from './arrange';
import { stopListening } from './inside';
import { Label } from './label';

/** A line to type into. Its node emits "return" when the player has finished. */
@component('EditBox')
export class EditBox extends Component {
  /** Set by the shell: lets the player type. Without it nothing opens. */
  static edit: ((box: EditBox) => void) | null = null;

  @stored text = '';
  @stored hint = '';
  @stored size = 32;
  @stored maxLength = 20;
  @stored numeric = false;

  private label: Label | null = null;

  override onLoad() {
    // A copy of a box brings its line along.
    const line = this.node.child('line') ?? new Node('line');
    this.label = line.getComponent(Label) ?? line.addComponent(Label, { alignX: 'left', overflow: 'clip' });
    if (!line.parent) this.node.addChild(line);
  }

  override onEnable() {
    arranged.texts.add(this);
    this.node.onInside('touchend', () => EditBox.edit?.(this), this);
  }

  override onDisable() {
    arranged.texts.remove(this);
    stopListening(this);
  }

  /** The player has typed this and closed the keyboard. */
  finish(text: string): void {
    this.text = this.cut(text);
    this.node.emit('return', this);
  }

  /** What may be kept of a text. */
  cut(text: string): string {
    return [...(this.numeric ? text.replace(/\D/g, '') : text.replace(/[\r\n]/g, ''))].slice(0, this.maxLength).join('');
  }

  /** Shows the text, or the hint in its place, paler. */
  arrange(): boolean {
    const { label, node } = this;
    if (!label?.isValid) return false;
    const line = label.node;
    const isEmpty = this.text === '';
    label.text = isEmpty ? this.hint : this.text;
    label.size = this.size;
    line.color = node.color === '#ffffff' ? '#3b1b20' : node.color;
    line.colorAlpha = isEmpty ? 120 : 255;
    const margin = this.size * 0.4;
    line.setContentSize(Math.max(0, node.width - 2 * margin), node.height);
    line.setPosition((0.5 - node.anchorX) * node.width, (0.5 - node.anchorY) * node.height);
    return false;
  }
}
