import { Label, type Node, ScrollView } from 'engine';

/** Letters of a hint that needs more than two rows, or would end one inside a word. */
const smaller = [33, 30];
/** What the list can give up for a long hint: three of its rows. One that is longer still scrolls. */
const spare = 126;
const row = 42;

/** Lays out the new hint and the list of all steps, which share the height of the panel. */
export class HintBoards {
  constructor(private readonly panel: Node) {}

  showNext(label: Label, hint: string) {
    const view = this.part('newAnswer');
    label.text = hint;
    if (hint.includes('\n')) label.alignX = 'left';
    for (const size of smaller) if (label.layout.height > view.height || label.layout.isTorn) label.size = size;
    const { height } = label.layout;
    const more = Math.min(spare, Math.max(0, height - view.height));
    for (const name of ['newTip', 'newAnswer']) this.moveEdges(name, 0, more);
    this.moveEdges('completed', more, more);
    for (const name of ['list', 'oldAnswers']) this.moveEdges(name, more, 0);
    label.node.y = -Math.max(0, view.height - height) / 2;
    fill(view, height);
  }

  /** The numbers have a column of their own, so that the rows of a long step begin below each other. */
  showList(label: Label, steps: string[]) {
    const numbers = steps.map((step, i) => {
      label.text = step;
      return `${i + 1}.${'\n'.repeat(label.layout.lines.length - 1)}`;
    });
    label.node.parent!.child('numbers')!.getComponent(Label)!.text = numbers.join('\n');
    label.text = steps.join('\n');
    // Half a row at its end would look like a line that is cut off.
    const rest = this.part('oldAnswers').height % row;
    this.moveEdges('oldAnswers', rest / 2, -rest / 2);
    fill(this.part('oldAnswers'), label.layout.height);
  }

  /** Both downwards. */
  private moveEdges(name: string, top: number, bottom: number) {
    const node = this.part(name);
    node.height += bottom - top;
    node.y -= (top + bottom) / 2;
  }

  private part(name: string): Node {
    return this.panel.child(name)!;
  }
}

/** A scroll view's window follows its height; what it holds is so high, and begins at the top. */
function fill(view: Node, height: number) {
  const content = view.getComponent(ScrollView)!.content!;
  content.parent!.height = view.height;
  content.height = height;
  content.y = view.height / 2;
}
