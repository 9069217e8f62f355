import { type Node, Sprite } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameData } from '../../Data/GameData';
import { type Drag, LevelDramaBase } from './LevelDramaBase';

export { type Drag, level } from './LevelDramaBase';

export interface DramaTriggerRow {
  /** The zone that the thing belongs on. */
  connector: string;
  /** By turns one that goes and one that comes. */
  changeNodes?: string[];
  /** The hint that is done with. */
  answerIndex?: number;
  disableDefaultAudio?: boolean;
  /** A method of the level, called before the line. */
  callBack?: string;
  soundName?: string;
  /** Who says the line; without one it is a subtitle. */
  soundNode?: string;
  /** Seconds until the follow-up, in place of the line's length. */
  delay?: number;
}

/**
 * Drops by a table. A thing "cat" that hits its zone calls the level's `catTrigger`, and after its line `catTriggerAfter`; with
 * a `catEnd` of its own the table leaves it alone.
 */
export class LevelDramaBase2 extends LevelDramaBase {
  config: Record<string, DramaTriggerRow> = {};
  passAnswerName: string[] = [];
  dragSiblingIndexMap = new Map<string, number>();
  /** What is dragged lies above its siblings. */
  isUseSiblingIndex = false;
  isDisableAfterTrigger = true;

  override dragStartEvent(event: Drag) {
    super.dragStartEvent(event);
    const thing = event.currentTarget;
    const { moveNode } = this.drag(thing);
    if (moveNode) this.handOver(thing, moveNode, event);
    if (!this.isUseSiblingIndex) return;
    this.dragSiblingIndexMap.set(thing.name, thing.siblingIndex);
    thing.siblingIndex = (thing.parent?.children.length ?? 1) - 1;
  }

  /** The one called "moveNode" stands in for any thing, and takes on its look. */
  private handOver(thing: Node, moveNode: Node, { location }: Drag) {
    moveNode.opacity = 255;
    thing.opacity = 0;
    moveNode.setPosition(moveNode.parent?.toLocal(location) ?? location);
    const sprite = moveNode.name === 'moveNode' && moveNode.getComponent(Sprite);
    if (sprite) sprite.frame = thing.children[0]?.getComponent(Sprite)?.frame ?? null;
  }

  override dragEndEvent({ currentTarget: thing, location }: Drag) {
    const { name } = thing;
    const { moveNode } = this.drag(thing);
    if (moveNode) {
      moveNode.opacity = 0;
      thing.opacity = 255;
    }
    const index = this.dragSiblingIndexMap.get(name);
    if (index !== undefined) thing.siblingIndex = index;
    this.dragSiblingIndexMap.delete(name);
    if (`${name}End` in this) return;
    const zone = this.mainLayerNodeMap[this.config[name]?.connector];
    if (!zone?.active || !this.checkInRect(moveNode?.worldPosition ?? location, zone)) return;
    if (this.isDisableAfterTrigger) thing.active = false;
    this.doTrigger(name);
  }

  doTrigger(name: string) {
    const { disableDefaultAudio, changeNodes = [], answerIndex, callBack, soundName, soundNode, delay } = this.config[name];
    if (!this.passAnswerName.includes(name)) this.passAnswerName.push(name);
    if (!disableDefaultAudio) this.playEffect(AudioName.yes);
    this.changNodeByName(changeNodes);
    if (answerIndex !== undefined) GameData.pushStepTips(answerIndex);
    if (callBack) this.callNamed(callBack);
    const seconds = soundName ? this.utter(soundNode || 'subtitle', soundName) : 0;
    this.after(delay || seconds, () => this.triggerAfter(name));
    this.callNamed(`${name}Trigger`);
  }

  triggerAfter(name: string) {
    this.callNamed(`${name}TriggerAfter`);
  }

  changNodeByName(names: readonly string[]) {
    for (const [i, name] of names.entries()) {
      const node = this.mainLayerNodeMap[name];
      if (node) node.active = i % 2 === 1;
    }
  }

  private callNamed(name: string) {
    const method: unknown = Reflect.get(this, name);
    if (typeof method === 'function') method.call(this);
  }
}
