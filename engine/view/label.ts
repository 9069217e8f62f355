import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import { arranged } from './arrange';
import { Changes } from './changes';
import { layOut, layOutInto, rebreak, type TextBlock, type TextLayout } from './text/lay-out';
import { measurerVersion } from './text/measure';

export type AlignX = 'left' | 'center' | 'right';
export type AlignY = 'top' | 'center' | 'bottom';

/**
 * Text in the node's colour. 'wrap' breaks lines at the node's width and gives the node the height they need, 'shrink'
 * makes the letters smaller until they fit into the node, 'fit' gives the node the size of the text, 'clip' cuts.
 */
@component('Label')
export class Label extends Component implements TextBlock {
  @stored text = '';
  @stored size = 40;
  /** 0 is the letters' size times 1.25. */
  @stored lineHeight = 0;
  @stored alignX: AlignX = 'center';
  @stored alignY: AlignY = 'center';
  @stored overflow: 'wrap' | 'shrink' | 'fit' | 'clip' = 'fit';
  @stored bold = false;
  /** Path of a font that a bundle has loaded. Empty is the game's own; letters that a font lacks are the system's. */
  @stored font = '';
  @stored outline = false;
  @stored outlineColor = '#3b1b20';
  @stored outlineWidth = 2;
  /** Reads `<color=#rrggbb>`, `<size=n>`, `<b>`, `<br/>` and their ends; other marks are dropped. */
  @stored rich = false;

  private lines: TextLayout | null = null;
  private readonly changes = new Changes();

  /** The lines as they are drawn, for the text as it is now. The same object as long as nothing changes. */
  get layout(): TextLayout {
    const { width, height } = this.node;
    const { overflow } = this;
    if (!this.hasChanged() && this.lines) return this.lines;
    // Whoever writes a number still gets its text.
    const block = { ...this.block(), text: String(this.text ?? '') };
    const wraps = overflow === 'wrap' && width > 0;
    this.lines = overflow === 'shrink' ? layOutInto(block, width, height) : layOut(block, wraps ? width : undefined);
    if (wraps || overflow === 'shrink') this.lines = rebreak(block, this.lines, width, this.alignX === 'center');
    return this.lines;
  }

  override onEnable() {
    arranged.texts.add(this);
  }

  override onDisable() {
    arranged.texts.remove(this);
  }

  /** Gives the node its size at once, instead of at the end of the frame. */
  arrange(): boolean {
    const { node, overflow } = this;
    const { width, height } = this.layout;
    if (overflow === 'shrink' || overflow === 'clip') return false;
    const changed = node.height !== height || (overflow === 'fit' && node.width !== width);
    node.height = height;
    if (overflow === 'fit') node.width = width;
    return changed;
  }

  private block(): TextBlock {
    const { text, size, lineHeight, bold, font, rich } = this;
    return { text, size, lineHeight, bold, font, rich };
  }

  private hasChanged(): boolean {
    const { changes, overflow, node } = this;
    changes.note(this.text).note(this.size).note(this.lineHeight).note(this.bold).note(this.font).note(this.rich);
    // The box matters only to a text that has to fit into it.
    changes.note(overflow === 'wrap' || overflow === 'shrink' ? node.width : 0).note(overflow === 'shrink' ? node.height : 0);
    return changes.note(overflow).note(this.alignX).note(measurerVersion()).any();
  }
}
