/*
 * Brings the demo scene to life: an endless walk, a melon to drag, and a popup filled from the
 * dish that was tapped. Everything is wired up in onLoad by node name, so a name changed in the
 * scene must be changed here too.
 */
import { Button, Canvas, Component, component, Label, type Node, system, type TouchEvent, tween } from 'engine';

@component('Demo')
export class Demo extends Component {
  override onLoad() {
    const { node } = this;
    const { width, height } = system.window;
    const canvas = this.getComponent(Canvas)!;
    // A window wider than the 750 by 1334 design fits by height, any other by width: 768 by 1024
    // is 0.75 against 0.56, so height; 375 by 667 is equal, so width.
    canvas.fitHeight = width / height > 750 / 1334;
    canvas.fitWidth = !canvas.fitHeight;
    this.walk(node.child('grandma')!, node.child('bubble')!);
    this.serve(node.child('melon')!, node.child('grandma')!);
    for (const dish of node.getComponentsInChildren(Button)) {
      if (dish.node.name.startsWith('dish')) dish.onClick(() => this.praise(dish.node));
    }
    for (const way of ['close', 'cross'])
      node
        .find(`popup/card/${way}`)!
        .getComponent(Button)!
        .onClick(() => this.closePopup());
  }

  /** To and fro, at the pace of her feet. */
  private walk(grandma: Node, bubble: Node) {
    // Compares only when the tween reaches the call, since her x at that moment decides which way
    // she faces.
    const turn = (to: number) => () => {
      grandma.scaleX = to > grandma.x ? 1 : -1;
    };
    tween(grandma).call(turn(230)).to(6, { x: 230 }).call(turn(-230)).to(6, { x: -230 }).union().repeatForever().start();
    // Keeps the bubble 110 to her left as she walks, so the x given in the scene does not last.
    this.schedule(() => {
      bubble.x = grandma.x - 110;
    });
  }

  private serve(melon: Node, grandma: Node) {
    const home = melon.position;
    melon.on('touchmove', ({ delta }: TouchEvent) => melon.setPosition(melon.x + delta.x, melon.y + delta.y));
    const drop = () => {
      // Both must hold: less than 130 to either side, and higher than her own origin. From its
      // home, 100 below her, the melon never counts as served.
      const reaches = Math.abs(melon.x - grandma.x) < 130 && melon.y > grandma.y;
      if (reaches) this.thank(melon);
      else tween(melon).to(0.2, { position: home }, 'cubicOut').start();
    };
    melon.on('touchend', drop);
    melon.on('touchcancel', drop);
  }

  private thank(melon: Node) {
    melon.active = false;
    this.node.find('bubble/words')!.getComponent(Label)!.text = '好吃！Ngon quá!';
  }

  private praise(dish: Node) {
    const popup = this.node.child('popup')!;
    const text = (node: Node, name: string) => node.find(name)!.getComponent(Label)!;
    popup.active = true;
    text(popup, 'card/title').text = text(dish, 'chinese').text;
    text(popup, 'card/story').text =
      `<color=#e0457b>${text(dish, 'vietnamese').text}</color>: <b>ngon lắm!</b>\n一口下去，奶奶年轻了<size=48>二十岁</size>。`;
    const card = popup.child('card')!;
    // Starts small again for each dish, as the same card is used for all.
    card.scale = 0.3;
    tween(card).to(0.3, { scale: 1 }, 'backOut').start();
  }

  private closePopup() {
    this.node.child('popup')!.active = false;
  }
}
