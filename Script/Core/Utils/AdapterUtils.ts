import { Button, Canvas, Edges, log, type Node, stage, system } from 'engine';

const notch = 80;
/** Where the two rows of a level's top bar begin. */
const rows = { first: 8, second: 118 };

/** How far the phone's own notch, and the host's menu, reach down from the top edge. */
const notchDepth = ({ safeArea } = system) => (safeArea ? stage.visibleSize.height - safeArea.y - safeArea.height : 0);
const menuDepth = ({ hostMenu } = system) => (hostMenu?.width ? stage.visibleSize.height - hostMenu.y : 0);

export class AdapterUtils {
  /** Long phones have a notch; what hangs from the top edge leaves room for it. */
  static topRoom(): number {
    const { width, height } = system.window;
    const isLong = (height / width) * Canvas.design.width > Canvas.design.height + notch;
    return Math.ceil(Math.max(isLong ? notch : 0, notchDepth() - rows.first, menuDepth() - rows.second));
  }

  /** Lowers what hangs from a screen's top edge until it is below the notch; a button until it is below the host's menu, too. */
  static keepClear(screen: Node) {
    for (const node of screen.children) {
      const edges = node.getComponent(Edges);
      if (!edges?.top || edges.bottom !== null) continue;
      edges.updateAlignment();
      const meetsMenu = node.getComponent(Button) && node.corners().some(({ x }) => x > (system.hostMenu?.x ?? Number.POSITIVE_INFINITY));
      edges.top = Math.ceil(Math.max(edges.top, notchDepth(), meetsMenu ? menuDepth() : 0));
    }
  }

  /** A window wider than the design shows more at the sides, a longer one more above and below. */
  static adapterCanvas(canvas: Canvas) {
    const { width, height } = system.window;
    const isWide = Canvas.design.width / Canvas.design.height < width / height;
    canvas.fitHeight = isWide;
    canvas.fitWidth = !isWide;
    if (!isWide) return log.log('手机');
    log.log('平板 宽度=', width, '高度=', height);
    log.log('平板 宽度 适配后 宽度=', canvas.node.width, '高度=', canvas.node.height);
  }
}
