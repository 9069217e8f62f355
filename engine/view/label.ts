import { Component } from '../component/component';
import { component, stored } from '../component/registry';

export type AlignX = 'left' | 'center' | 'right';
export type AlignY = 'top' | 'center' | 'bottom';

/**
 * Text in the node's colour. 'wrap' breaks lines at the node's width and gives the node the height they need, 'shrink'
 * makes the letters smaller until they fit into the node, 'fit' gives the node the size of the text, 'clip' cuts.
 */
@component('Label')
export class Label extends Component {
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
}
