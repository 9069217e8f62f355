import { Canvas, log, system } from 'engine';

const notch = 80;

export class AdapterUtils {
  /** Long phones have a notch; what hangs from the top edge leaves room for it. */
  static topRoom(): number {
    const { width, height } = system.window;
    return (height / width) * Canvas.design.width > Canvas.design.height + notch ? notch : 0;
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
