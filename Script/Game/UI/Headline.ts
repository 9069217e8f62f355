import { t } from 'Script/Core/I18n/translate';
import { Component, component, Label, measureText, Node, stored, tween } from 'engine';

const moods = {
  happy: { face: '#ffc938', rim: '#8e2a6b', lean: (at: number) => at * 22, drop: (at: number) => at * at * 0.75, turns: [0], drops: [0] },
  sad: {
    face: '#a6d2ff',
    rim: '#4a3ba8',
    lean: () => 0,
    drop: () => 0,
    turns: [-9, 12, -5, 16],
    drops: [0, 0.1, -0.04, 0.16],
  },
};
const ink = '#3b1b20';

/** A big playful title whose letters hop in one after the other, each leaning its own way. */
@component('Headline')
export class Headline extends Component {
  /** Phrase key. */
  @stored say = '';
  @stored mood: keyof typeof moods = 'happy';
  /** Of the letters; they get smaller where the node is too narrow. */
  @stored size = 112;

  override onLoad() {
    const text = t(this.say);
    const style = { bold: true, font: '' };
    // As large as the room allows; letters stand a little apart.
    const widthAt = (size: number) => measureText(text, { ...style, size }) * 1.06;
    const size = Math.min(this.size, (this.size * (this.node.width - this.size * 0.5)) / widthAt(this.size));
    const { face, rim, lean, drop, turns, drops } = moods[this.mood];
    const letters = [...text];
    const places = letters.map((letter, i) => {
      const before = measureText(letters.slice(0, i).join(''), { ...style, size });
      const across = (before + measureText(letter, { ...style, size }) / 2) * 1.06 - widthAt(size) / 2;
      const at = across / Math.max(widthAt(size), size * 4);
      return { x: across, y: -(drop(at) + drops[i % drops.length]) * size, angle: -lean(at) - turns[i % turns.length] };
    });
    // Each layer lies under the whole of the next, so that no letter cuts into its neighbour.
    const layers = [
      { colour: ink, outline: ink, width: 0.25, lower: 0.07 },
      { colour: rim, outline: rim, width: 0.2, lower: 0.03 },
      { colour: '#ffffff', outline: ink, width: 0.09, lower: 0 },
      { colour: face, outline: '', width: 0, lower: 0.03 },
    ];
    for (const { colour, outline, width, lower } of layers) {
      for (const [i, letter] of letters.entries()) {
        if (letter === ' ') continue;
        const node = new Node('letter');
        node.color = colour;
        node.addComponent(Label, {
          text: letter,
          size,
          bold: true,
          outline: !!outline,
          outlineColor: outline || ink,
          outlineWidth: width * size,
        });
        this.node.addChild(node);
        const { x, y, angle } = places[i];
        node.setPosition(x, y - lower * size);
        node.angle = angle;
        node.scale = 0;
        tween(node)
          .delay(0.25 + i * 0.05)
          .to(0.35, { scale: 1 }, 'backOut')
          .start();
      }
    }
  }
}
