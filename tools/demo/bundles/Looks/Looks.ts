/*
 * Changes the cells of the Looks scene one second after loading, each in its own way, and answers
 * what is typed into the edit box.
 */
import { assets, Component, component, type EditBox, Label, Mask, Sprite } from 'engine';

/** After a second several things change. */
@component('Looks')
export class Looks extends Component {
  override onLoad() {
    this.scheduleOnce(() => this.change(), 1);
    const greeting = this.found('greeting');
    greeting.on('return', (box: EditBox) => {
      // The spare is hidden, and so is its clone, hence the line below that shows the last child.
      // With other text that child is the box itself, and nothing changes.
      if (box.text === '你好吗') greeting.parent!.addChild(this.node.child('spare')!.clone());
      greeting.parent!.children.at(-1)!.active = true;
    });
  }

  private found(name: string) {
    // Looks only at what lies directly in a cell; the spare hangs on the canvas and is fetched by
    // child().
    const node = this.node.children.flatMap((cell) => cell.children).find((inner) => inner.name === name);
    if (!node) throw new Error(`Where is "${name}"?`);
    return node;
  }

  private change() {
    const found = (name: string) => this.found(name);
    found('moved').x += 30;
    found('gone').destroy();
    found('mask off').child('window')!.getComponent(Mask)!.enabled = false;
    found('changed').getComponent(Sprite)!.frame = this.node.child('spare')!.getComponent(Sprite)!.frame;
    found('rewritten').getComponent(Label)!.text = '';
    found('hidden').active = true;
    // Not waited for: the lettered cell changes when the font arrives.
    assets.bundle('Looks')!.load('Font/blocks', 'font');
    found('freed').getComponent(Sprite)!.frame!.texture.release();
    // Into another cell, behind what is there.
    found('plain').parent!.insertChild(found('clear').children[0], 0);
  }
}
