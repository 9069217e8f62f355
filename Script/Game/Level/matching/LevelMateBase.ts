import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { ImageManager } from 'Script/Core/Manager/ImageManager';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import type { Node, Point } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { AnimationType } from '../../Tool/AnimationType';
import { ToolDrag } from '../../Tool/ToolDrag';
import { ChangeType, ToolMate } from '../../Tool/ToolMate';
import { LevelDramaBase } from '../base/LevelDramaBase';
import type { Drag } from '../base/LevelHands';

export { level } from '../base/LevelDramaBase';
export type { Drag } from '../base/LevelHands';

/** How many things of one mark there are, and how many have found their place. */
export interface MateTally {
  count: number;
  total: number;
}

/** A finger that slides further does not press. */
const stillness = 50;

/** Things that belong to a partner: all levels in which they are dragged there count and speak like this. */
export abstract class LevelMateBase extends LevelDramaBase {
  mateTool = 0;
  mateCount = 0;
  toolMateMap = new Map<string, MateTally>();

  override initGame() {
    super.initGame();
    for (const mate of this.toolMates) {
      this.tallyOf(mate).total++;
      this.mateTool++;
      if (mate.changeType !== ChangeType.NONE) this.initMateClick(mate);
    }
  }

  initCCEditorComponent() {}

  gamePass() {
    this.gameVictory();
  }

  /** What partners share. */
  protected keyOf({ mark, node }: ToolMate): string {
    return mark || node.name;
  }

  protected tallyOf(mate: ToolMate): MateTally {
    const key = this.keyOf(mate);
    const tally = this.toolMateMap.get(key) ?? { count: 0, total: 0 };
    this.toolMateMap.set(key, tally);
    return tally;
  }

  protected connectorOf(mate: ToolMate, pairIndex = mate.pairIndex): Node | undefined {
    return this.mainLayerNodeMap[`${this.keyOf(mate)}_${pairIndex}Connector`];
  }

  /** Some things must be changed by a tap or a long press before they count. */
  initMateClick(mate: ToolMate) {
    const { node } = mate;
    let pressed = 0;
    let start: Point = { x: 0, y: 0 };
    const down = ({ location }: Drag) => {
      pressed = TimeUtils.getTime();
      start = location;
    };
    const up = ({ location }: Drag) => {
      const isStill = Math.abs(location.x - start.x) < stillness && Math.abs(location.y - start.y) < stillness;
      const isLong = !mate.touchTime || TimeUtils.isPassTime(pressed, mate.touchTime);
      if (!isStill || !isLong) return;
      AudioManager.getInstance().playSound(AudioName.click);
      node.offOwner(node);
      mate.changed = true;
      ImageManager.getInstance().setNetWorkTexture2D(`${this.imageUrlPrefix}${this.keyOf(mate)}C.png`, node);
    };
    node.offOwner(node);
    node.on('touchstart', down, node);
    node.on('touchend', up, node);
  }

  protected isChanged({ changeType, changed }: ToolMate) {
    return changeType === ChangeType.NONE || changed;
  }

  /** The thing's own line; answers with its length. */
  say({ soundName, soundNodeName, animationType, animation, animationAfter }: ToolMate): number {
    if (!soundName) return 0;
    if (animationType === AnimationType.NONE) return this.subtitle(soundName);
    return this.speak(soundNodeName, soundName, undefined, animationType, animation, animationAfter);
  }

  /** It stays where it is, for good. */
  protected settle(thing: Node) {
    const tool = thing.getComponent(ToolDrag);
    if (!tool) return;
    tool.isBack = false;
    tool.destroy();
  }

  protected countMatch(things = 1) {
    this.mateCount += things;
    if (this.isAllMatched()) this.lastDeed();
  }

  protected isAllMatched() {
    return this.mateCount >= this.mateTool;
  }
}

/** The marked thing in the hand. */
export const mateOf = ({ currentTarget }: Drag) => currentTarget.getComponent(ToolMate);
