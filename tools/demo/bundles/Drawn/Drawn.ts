/*
 * Gives a pen, an inverted mask and a polygon their shapes from code, since the scene only sets up
 * the components. The polygon borrows its picture from the sprite under the mask.
 */
import { Component, component, Sprite } from 'engine';
import { DrawnMask, Graphics, PolygonSprite } from 'engine/drawing';

/** Draws at once; after a second it draws more, and wipes the line away. */
@component('Drawn')
export class Drawn extends Component {
  override start() {
    const [pen] = this.node.getComponentsInChildren(Graphics);
    const [foil] = this.node.getComponentsInChildren(DrawnMask);
    const [piece] = this.node.getComponentsInChildren(PolygonSprite);
    pen.moveTo(-100, 0).lineTo(100, 0).lineTo(100, 100).stroke();
    piece.frame = foil.node.getComponentInChildren(Sprite)!.frame;
    piece.polygon = [
      { x: -100, y: -100 },
      { x: 100, y: -100 },
      { x: -100, y: 100 },
    ];
    this.scheduleOnce(() => {
      pen.clear().circle(0, 60, 30).fill();
      // These circles overlap, and where they do the hole must stay a hole.
      for (const x of [-20, 0]) foil.graphics.circle(x, 50, 30).fill();
    }, 1);
  }
}
