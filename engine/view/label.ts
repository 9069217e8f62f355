import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import { arranged } from './arrange';
import { layOut, layOutInto, type TextBlock, type TextLayout } from './text/lay-out';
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
  /** Empty is the system's own. */
  @stored font = '';
  @stored outline = false;
  @stored outlineColor = '#3b1b20';
  @stored outlineWidth = 2;
  /** Reads `<color=#rrggbb>`, `<size=n>`, `<b>`, `<br/>` and their ends; other marks are dropped. */
  @stored rich = false;

  private lines: TextLayout | null = null;
  private readonly seen = {
    text: '',
    size: 0,
    lineHeight: 0,
    bold: false,
    font: '',
    rich: false,
    overflow: '',
    width: 0,
    height: 0,
    measurer: -1,
  };

  /** The lines as they are drawn, for the text as it is now. The same object as long as nothing changes. */
  get layout(): TextLayout {
    const { width, height } = this.node;
    if (this.lines && this.isAsSeen(width, height)) return this.lines;
    const { seen, overflow } = this;
    // Whoever writes a number still gets its text.
    const block = typeof this.text === 'string' ? this : { ...this.block(), text: String(this.text ?? '') };
    this.lines =
      overflow === 'wrap'
        ? layOut(block, width > 0 ? width : undefined)
        : overflow === 'shrink'
          ? layOutInto(block, width, height)
          : layOut(block);
    seen.text = this.text;
    seen.size = this.size;
    seen.lineHeight = this.lineHeight;
    seen.bold = this.bold;
    seen.font = this.font;
    seen.rich = this.rich;
    seen.overflow = overflow;
    seen.width = width;
    seen.height = height;
    seen.measurer = measurerVersion();
    return this.lines;
  }

  onEnable() {
    arranged.texts.add(this);
  }

  onDisable() {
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

  /** Only the box of a text that has to fit into it matters. */
  private isAsSeen(width: number, height: number) {
    const { seen, overflow } = this;
    return (
      seen.text === this.text &&
      seen.size === this.size &&
      seen.lineHeight === this.lineHeight &&
      seen.bold === this.bold &&
      seen.font === this.font &&
      seen.rich === this.rich &&
      seen.overflow === overflow &&
      seen.measurer === measurerVersion() &&
      (seen.width === width || overflow === 'fit' || overflow === 'clip') &&
      (seen.height === height || overflow !== 'shrink')
    );
  }
}
