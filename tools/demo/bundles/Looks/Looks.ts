import { Component, component, Label, Mask, Sprite } from 'engine';

/** After a second several things change. */
@component('Looks')
export class Looks extends Component {
  onLoad() {
    this.scheduleOnce(() => this.change(), 1);
  }

  private change() {
    const found = (name: string) => {
      const node = this.node.children.flatMap((cell) => cell.children).find((inner) => inner.name === name);
      if (!node) throw new Error(`Where is "${name}"?`);
      return node;
    };
    found('moved').x += 30;
    found('gone').destroy();
    found('mask off').child('window')!.getComponent(Mask)!.enabled = false;
    found('changed').getComponent(Sprite)!.frame = this.node.child('spare')!.getComponent(Sprite)!.frame;
    found('rewritten').getComponent(Label)!.text = '';
    found('hidden').active = true;
    // Into another cell, behind what is there.
    found('plain').parent!.insertChild(found('clear').children[0], 0);
  }
}
