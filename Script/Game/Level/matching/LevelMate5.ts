import { ImageManager } from 'Script/Core/Manager/ImageManager';
import type { Node, ScrollView } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import type { ToolMate } from '../../Tool/ToolMate';
import { ItemStrip } from './ItemStrip';
import { type Drag, LevelMateBase, mateOf } from './LevelMateBase';

export { level } from '../base/LevelDramaBase';
export type { Drag } from '../base/LevelHands';

/** Things are pulled out of a strip and dropped on their places in the picture. */
export class LevelMate5 extends LevelMateBase {
  protected strip!: ItemStrip;
  /** Any free place of a thing's mark will do, and shows the thing's own picture. */
  fuzzyMatch = false;
  dragScaleByTouch = 1.5;
  isPlayTureSound = true;
  protected readonly finished = new Set<Node>();

  get scrollView(): ScrollView {
    return this.strip.view;
  }

  override initGame() {
    super.initGame();
    this.strip = this.makeStrip();
  }

  protected makeStrip() {
    return new ItemStrip(this.mainLayer, true);
  }

  /** It was dropped on its place, which does not want it yet. */
  applyFail(_mate: ToolMate) {}
  doMatch(_mate: ToolMate) {}
  /** All things of its mark are in place. */
  matchFinish(_mate: ToolMate) {}

  override dragStartEvent(event: Drag) {
    this.strip.take(event, this.dragScaleByTouch);
  }

  override onDragMoveEvent(event: Drag) {
    this.strip.move(event, this.bg.scale);
  }

  override dragEndEvent(event: Drag) {
    if (!this.strip.release(event)) return;
    const mate = mateOf(event);
    if (mate) this.connectorsFor(mate).some((connector) => this.checkIsMatch(event, connector));
  }

  protected connectorsFor(mate: ToolMate): Node[] {
    const pairs = this.fuzzyMatch ? Array.from({ length: this.tallyOf(mate).total }, (_, i) => i + 1) : [mate.pairIndex];
    return pairs.flatMap((pair) => this.connectorOf(mate, pair) ?? []);
  }

  protected isFree(event: Drag, connector: Node) {
    return !this.finished.has(connector) && this.droppedOn(event, connector);
  }

  checkIsMatch(event: Drag, connector: Node): boolean {
    const mate = mateOf(event);
    if (!mate || !this.isFree(event, connector)) return false;
    if (!mate.isApply) {
      this.applyFail(mate);
      return false;
    }
    this.finished.add(connector);
    this.settle(mate.node);
    if (this.isPlayTureSound) this.playEffect(AudioName.yes);
    this.strip.remove(mate.node);
    this.reveal(connector.children.at(-1), `${this.keyOf(mate)}_${mate.pairIndex}`);

    this.countMatch();
    const tally = this.tallyOf(mate);
    tally.count++;
    this.doMatch(mate);
    if (tally.count >= tally.total) this.matchFinish(mate);
    this.say(mate);
    if (this.isAllMatched()) this.after(this.lengthOfLine(mate), () => this.gamePass());
    return true;
  }

  protected reveal(place: Node | undefined, picture: string) {
    if (!place) return;
    place.active = true;
    if (this.fuzzyMatch) ImageManager.getInstance().setNetWorkTexture2D(`${this.imageUrlPrefix}${picture}.png`, place);
  }

  protected lengthOfLine({ soundName }: ToolMate): number {
    return (soundName && this.getDuration(soundName)) || 0.5;
  }
}
