import { AudioManager } from 'Script/Core/Audio/AudioManager';
import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import { ProgressBar, Sprite } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameData } from '../../Data/GameData';
import { ToolDrag } from '../../Tool/ToolDrag';
import { type Drag, LevelDramaBase } from '../base/LevelDramaBase';

export { level } from '../base/LevelDramaBase';
export type { Drag } from '../base/LevelHands';

/** What one right action does. What a row leaves out does not happen. */
export interface ActionEntry {
  /** The thing whose drop on the level's target is this action. */
  item?: string;
  /** Who says the line; without one it is a subtitle. */
  sayName?: string;
  soundName?: string;
  showNodeArr?: string[];
  hideNodeArr?: string[];
  /** The hint that is done with, counted from 0. */
  tipIndex?: number;
  /** Points towards the level's score. */
  value?: number;
}

const held = 50;

/**
 * Levels made of many right actions, found in any order. Each changes the picture, is praised, commented on and counted;
 * the ending starts when the last one's line has been spoken.
 *
 * A thing "cat" may have `catGiven()`, called when it has reached its target, and `catMissed()`, called when it was dropped
 * elsewhere.
 */
export abstract class LevelActionTable extends LevelDramaBase {
  actionConfig: Record<string, ActionEntry> = {};
  actionNum = 0;
  actionMax = 0;
  satisfiedNum = 0;
  satisfiedMax = 0;
  /** What the counter shows. */
  oneNum = 0;

  /** Every action is done and its line spoken. */
  allActionsDone() {}

  /** Makes the drawing order of the background's things explicit; what is dragged lies above all of them. */
  orderDrawing(parent: Named = this.bg) {
    const stage = this.nodeOf(parent);
    for (const [i, child] of [...stage.children].entries()) child.zIndex = i;
    for (const tool of stage.getComponentsInChildren(ToolDrag)) {
      tool.zIndex = held;
      tool.initZIndex = tool.node.zIndex;
    }
  }

  /** Every row's item counts when it is dropped on this zone; `sayName` comments on those that name nobody. */
  giveItemsTo(zone: string, sayName?: string) {
    for (const [action, entry] of Object.entries(this.actionConfig)) {
      if (!entry.item) continue;
      const { item } = entry;
      entry.sayName ??= sayName;
      this.handlers[`${item}End`] ??= (event: Drag) => {
        if (!this.droppedOn(event, zone)) return this.handlers[`${item}Missed`]?.call(this, event);
        this.hide(item);
        this.handlers[`${item}Given`]?.call(this, event);
        this.actionFinish(action);
      };
    }
  }

  private get handlers() {
    return this as unknown as Record<string, ((event: Drag) => void) | undefined>;
  }

  /** `delay` is the length of the lines that the caller has begun for this action already. */
  actionFinish(action: string | ActionEntry, delay = 0) {
    const entry = typeof action === 'string' ? this.actionConfig[action] : action;
    if (!entry) return;
    this.changeNodeShowOrHide(entry.showNodeArr, true);
    this.changeNodeShowOrHide(entry.hideNodeArr, false);
    AudioManager.getInstance().playSound(AudioName.yes);
    GameData.pushStepTips(entry.tipIndex ?? -1);
    const seconds = delay + this.playSaySound(entry.soundName, entry.sayName);
    if (this.countAction(entry)) this.scheduleOnce(() => this.allActionsDone(), seconds);
  }

  /** Moves the level towards its goal; true when that is reached. Levels with a score count points instead of actions. */
  protected countAction({ value = 0 }: ActionEntry): boolean {
    if (this.satisfiedMax) {
      this.satisfiedNum += value;
      this.fillProgress(this.satisfiedNum / this.satisfiedMax);
      return this.satisfiedNum >= this.satisfiedMax;
    }
    this.actionNum++;
    this.addProgressNumNode(++this.oneNum);
    this.fillProgress(this.actionNum / this.actionMax);
    return this.actionNum === this.actionMax;
  }

  /** Sets the scene's own bar "#progress", or the usual one, where there is any. */
  protected fillProgress(share: number) {
    const { '#progress': own, satisfactionProgress1: usual } = this.mainLayerNodeMap;
    const bar = own?.getComponent(ProgressBar);
    const filling = usual?.getComponent(Sprite);
    if (bar) bar.progress = share;
    else if (filling) filling.fillRange = share;
  }

  changeNodeShowOrHide(names: readonly string[] | undefined, active: boolean) {
    for (const name of names ?? []) this.nodeOf(name).active = active;
  }

  /** The speaker says it, or it stands below the picture; answers with its length. */
  playSaySound(soundName?: string, sayName?: string): number {
    if (!soundName) return 0;
    const speaker = sayName && this.mainLayerNodeMap[sayName];
    return speaker ? this.speak(speaker, soundName) : this.subtitle(soundName);
  }
}
