import type { Node, ScrollView } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { ToolDrag } from '../../Tool/ToolDrag';
import type { ToolMate } from '../../Tool/ToolMate';
import { LevelDramaBase } from '../base/LevelDramaBase';
import type { Drag } from '../base/LevelHands';
import { ItemStrip } from './ItemStrip';

/** Things are pulled out of a strip, and the level itself judges where they belong. */
export abstract class LevelStripBase extends LevelDramaBase {
  protected strip!: ItemStrip;
  dragScaleByTouch = 1.5;
  private readonly finished = new Set<Node>();

  get scrollView(): ScrollView {
    return this.strip.view;
  }

  override initGame() {
    super.initGame();
    this.strip = new ItemStrip(this.mainLayer);
  }

  anotherMathConditon(_mate: ToolMate): boolean {
    return true;
  }
  doMatch(_mate: ToolMate) {}

  override dragStartEvent(event: Drag) {
    this.strip.take(event, this.dragScaleByTouch);
  }

  override onDragMoveEvent(event: Drag) {
    this.strip.move(event, this.bg.scale);
  }

  checkMatch(event: Drag, mate: ToolMate, connector: Node): boolean {
    return !this.finished.has(connector) && this.droppedOn(event, connector) && this.anotherMathConditon(mate);
  }

  /** Whether this place is open, and its thing has not been brought yet. */
  protected isAwaited(place: string): boolean {
    return this.isShown(place) && !this.finished.has(this.nodeOf(place));
  }

  /** The place is taken, and the thing gone for good. */
  protected accept(mate: ToolMate, connector: Node) {
    const { node } = mate;
    this.finished.add(connector);
    const tool = node.getComponent(ToolDrag);
    if (tool) tool.isBack = false;
    tool?.destroy();
    this.strip.remove(node);
    this.praise(mate);
  }

  /** A level with traps keeps it from them. */
  protected praise(_mate: ToolMate) {
    this.playEffect(AudioName.yes);
  }
}
