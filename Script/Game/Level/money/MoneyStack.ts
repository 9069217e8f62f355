import { AudioManager } from 'Script/Core/Audio/AudioManager';
import type { Node, Point } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { ToolDrag } from '../../Tool/ToolDrag';

const stacks = new WeakSet<Node>();

export const isMoney = (node: Node) => stacks.has(node);

/** Pieces of money, or whatever a level spends: the last child lies on top and is taken first. */
export class MoneyStack {
  /** Of the top piece; -1 when all are spent. */
  index: number;
  readonly tool: ToolDrag;
  /** A piece can be taken again before it has glided home. */
  private readonly homes: Point[];

  constructor(readonly node: Node) {
    const tool = node.getComponent(ToolDrag);
    if (!tool) throw new Error(`The stack "${node.name}" can't be dragged`);
    this.tool = tool;
    stacks.add(node);
    this.homes = node.children.map(({ position }) => position);
    this.index = this.homes.length - 1;
  }

  /** The top piece jumps under the finger and follows it. */
  take(location: Point) {
    if (this.index < 0) return;
    this.hold();
    this.tool.moving.setPosition(this.node.toLocal(location));
  }

  /** The piece in the hand is gone, the next one lies on top. False when that was the last. */
  spend(sound = AudioName.yes): boolean {
    AudioManager.getInstance().playSound(sound);
    this.node.children[this.index]?.destroy();
    this.index--;
    if (this.index >= 0) this.hold();
    return this.index >= 0;
  }

  private hold() {
    this.tool.moveNode = this.node.children[this.index];
    this.tool.initPos = this.homes[this.index];
    this.tool.isBack = true;
  }
}
