import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import { screen } from '../stage/screen';
import { system } from '../system/system';

/** The scene's frame on the screen. Setting a flag fits at once; the node then takes the visible size, centred. */
@component('Canvas')
export class Canvas extends Component {
  static readonly design = screen.design;

  /** A wider window has a margin on either side: the scene takes only its middle for the screen. Holds from the next fit. */
  widest = Infinity;
  private byWidth = true;
  private byHeight = false;

  /** The design's width fills the window's; with both flags all of the design is seen. */
  @stored
  get fitWidth() {
    return this.byWidth;
  }

  set fitWidth(fit: boolean) {
    this.byWidth = fit;
    this.fit();
  }

  @stored
  get fitHeight() {
    return this.byHeight;
  }

  set fitHeight(fit: boolean) {
    this.byHeight = fit;
    this.fit();
  }

  override onLoad() {
    this.fit();
  }

  /** The window has changed: whatever the flags were, all of the design stays in sight. */
  refit() {
    const { width, height } = system.window;
    this.byHeight = width / height > screen.design.width / screen.design.height;
    this.byWidth = !this.byHeight;
    this.fit();
  }

  fit() {
    if (!this.node) return;
    screen.fit(this.byWidth, this.byHeight, this.widest);
    const { width, height } = screen.visible;
    this.node.setContentSize(width, height);
    this.node.setPosition(width / 2, height / 2);
  }
}
