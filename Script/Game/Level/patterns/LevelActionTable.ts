import { type Node, ProgressBar, Sprite } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameData } from '../../Data/GameData';
import { type Drag, LevelDramaBase } from '../base/LevelDramaBase';
import type { ActionEntry, Drop } from './ActionEntry';
import type { LevelValueMeter } from './LevelValueMeter';

// biome-ignore lint/suspicious/noExplicitAny: the language asks for exactly this of a class that is extended by a function
type LevelClass = abstract new (...nothing: any[]) => LevelDramaBase;

/** An action table on the base of another kind: `extends withActionTable(LevelUseMoney1)`. */
export function withActionTable<Base extends LevelClass>(base: Base) {
  abstract class ActionTable extends base {
    actionConfig: Record<string, ActionEntry> = {};
    actionNum = 0;
    actionMax = 0;
    satisfiedNum = 0;
    satisfiedMax = 0;
    /** A number that the actions move, and whose goal is the level's. */
    meter: LevelValueMeter | undefined;
    /** What the counter shows. */
    oneNum = 0;
    /** Seconds between the last line and the ending. */
    endDelay = 0;
    /** The sound of a right action; none where it is empty. */
    praise: string = AudioName.yes;

    private readonly done = new Set<ActionEntry>();
    /** Done by the player, and still being played. */
    private readonly underWay = new Set<ActionEntry>();
    private isGoalReached = false;

    /** The goal is reached and the last line spoken. */
    allActionsDone() {
      this.gameVictory();
    }

    /** A trap has sprung and its line is spoken. */
    actionLost(_entry: ActionEntry) {
      this.gameFail();
    }

    /** A level whose ending can still be overtaken by another takes them for longer. */
    takesActions(): boolean {
      return !this.isDecided;
    }

    isDone(action: string): boolean {
      return this.done.has(this.actionConfig[action]);
    }

    /** All that it needs is done. */
    isOpen(action: string): boolean {
      return needsOf(this.actionConfig[action]).every((need) => this.isDone(need));
    }

    // ---------------------------------------------------------------- what the player does

    /** Every row listens for its drop, tap, double tap or swipe. */
    bindActions(zone?: string) {
      for (const [action, entry] of Object.entries(this.actionConfig)) {
        if (entry.item) this.bindDrop(action, { ...entry, item: entry.item, to: entry.to ?? zone });
        if (!entry.needs) this.bindTouches(action);
      }
    }

    /** The same, where most things go to one zone; `sayName` comments on those that name nobody. */
    giveItemsTo(zone: string, sayName?: string) {
      for (const entry of Object.values(this.actionConfig)) if (entry.item) entry.sayName ??= sayName;
      this.bindActions(zone);
    }

    /** A thing does this action; a `catStart` or `catEnd` of the level's own goes first. */
    bindDrop(action: string, { item, to = [], still, without }: Drop) {
      const name = handlerName(item);
      if (still) this.handlers[`${name}Start`] ??= () => this.liftOff(item, still, without);
      this.handlers[`${name}End`] ??= (drag) => {
        // It may have been used up while it was in the hand.
        if (!this.isShown(item)) return;
        const isDue = this.takesActions() && this.isOpen(action);
        if (isDue && this.zoneUnder(drag, [to].flat())) {
          this.hide(item);
          this.handlers[`${name}Given`]?.call(this, drag);
          return this.act(action);
        }
        if (isDue && !drag.isInterrupted && this.droppedElsewhere(drag, action)) return;
        if (still) this.putBack(item, still, without);
        this.handlers[`${name}Missed`]?.call(this, drag);
      };
    }

    /** So are the things of all rows that do harm. */
    override isTrap(thing: Node): boolean {
      const harmful = Object.values(this.actionConfig).filter(({ loses, warns }) => loses || warns);
      return (
        super.isTrap(thing) || harmful.some(({ item, tap, doubleTap, slide }) => [item, tap, doubleTap, slide?.[0]].includes(thing.name))
      );
    }

    /** True when the thing was taken all the same. */
    droppedElsewhere(_drag: Drag, _action: string): boolean {
      return false;
    }

    private bindTouches(action: string) {
      const entry = this.actionConfig[action];
      const actBy = (touched: string) => (event: Drag) => {
        if (!this.takesActions() || this.done.has(entry)) return;
        this.handlers[`${handlerName(touched)}Given`]?.call(this, event);
        this.act(action);
      };
      const { tap, doubleTap, slide } = entry;
      if (tap) this.onceClick(tap, actBy(tap));
      if (doubleTap) this.onDoubleClick(doubleTap, actBy(doubleTap));
      if (slide) this.onSlide(...slide, actBy(slide[0]));
    }

    private get handlers() {
      return this as unknown as Record<string, ((drag: Drag) => void) | undefined>;
    }

    /** The player has done it. */
    act(action: string) {
      this.actionBegin(action);
      this.actionFinish(action);
    }

    // ---------------------------------------------------------------- what comes of it

    /** At the deed, where something plays before `actionFinish`: its hint is no longer sold, and the last one stops the clock. */
    actionBegin(action: string | ActionEntry) {
      const entry = this.entryOf(action);
      if (!entry || this.underWay.has(entry)) return;
      GameData.pushStepTips(entry.tipIndex ?? -1);
      if (entry.warns) this.stepTipsError();
      this.done.add(entry);
      this.underWay.add(entry);
      if (entry.loses) this.decide();
      else if (this.reachesGoal([...this.underWay].filter(({ loses }) => !loses))) this.lastDeed();
    }

    /** `delay` is the length of the lines that the caller has begun for this action already. */
    actionFinish(action: string | ActionEntry, delay = 0) {
      const entry = this.entryOf(action);
      if (!entry) return;
      this.actionBegin(entry);
      this.underWay.delete(entry);
      this.changeNodeShowOrHide(entry.showNodeArr, true);
      this.changeNodeShowOrHide(entry.hideNodeArr, false);
      if (!entry.loses && !entry.warns && this.praise) this.playEffect(this.praise);
      const seconds = delay + this.playSaySound(entry.soundName, entry.sayName);
      this.actionSpoken(entry, seconds);
      if (entry.loses) return this.after(seconds, () => this.actionLost(entry));

      for (const [next, row] of Object.entries(this.actionConfig)) {
        if (needsOf(row).some((need) => this.entryOf(need) === entry) && this.isOpen(next)) this.bindTouches(next);
      }
      this.countAction(entry);
      if (this.isGoalReached || !this.reachesGoal([])) return;
      this.isGoalReached = true;
      this.after(this.secondsToEnding(seconds), () => this.allActionsDone());
    }

    /** From the last action, whose line lasts so long. */
    secondsToEnding(line: number): number {
      return line + this.endDelay;
    }

    /** The action's line has begun, and lasts so long. */
    actionSpoken(_entry: ActionEntry, _seconds: number) {}

    private entryOf(action: string | ActionEntry): ActionEntry | undefined {
      return typeof action === 'string' ? this.actionConfig[action] : action;
    }

    changeNodeShowOrHide(names: readonly string[] | undefined, active: boolean) {
      if (active) this.show(names ?? []);
      else this.hide(names ?? []);
    }

    // ---------------------------------------------------------------- how far one has come

    /** Levels with a score count points instead of actions. */
    countAction(entry: ActionEntry) {
      this.meter?.add(pointsOf([entry]));
      if (this.satisfiedMax) {
        this.satisfiedNum += pointsOf([entry]);
        return this.fillProgress(this.satisfiedNum / this.satisfiedMax);
      }
      this.actionNum++;
      if (!entry.warns) this.addProgressNumNode(++this.oneNum);
      if (this.actionMax) this.fillProgress(this.actionNum / this.actionMax);
    }

    /** Once these are counted too. */
    reachesGoal(more: readonly ActionEntry[]): boolean {
      if (this.meter?.reaches(pointsOf(more))) return true;
      if (this.satisfiedMax) return this.satisfiedNum + pointsOf(more) >= this.satisfiedMax;
      return this.actionMax > 0 && this.actionNum + more.length >= this.actionMax;
    }

    /** Sets the scene's own bar "#progress", or the usual one, where there is any. */
    fillProgress(share: number) {
      const { '#progress': own, satisfactionProgress1: usual } = this.mainLayerNodeMap;
      const bar = own?.getComponent(ProgressBar);
      const filling = usual?.getComponent(Sprite);
      if (bar) bar.progress = share;
      else if (filling) filling.fillRange = share;
    }
  }
  return ActionTable;
}

const handlerName = (node: string) => node.replace(/^[#$]/, '');
const needsOf = ({ needs = [] }: ActionEntry) => [needs].flat();
const pointsOf = (entries: readonly ActionEntry[]) => entries.reduce((sum, { value = 0, reduceNum = 0 }) => sum + value - reduceNum, 0);

/**
 * Levels made of many right actions, found in any order. Each changes the picture, is praised, commented on and counted;
 * the ending starts when the last one's line has been spoken. The goal is `actionMax` actions, `satisfiedMax` points, or
 * that of the `meter`.
 *
 * A thing "cat" may have `catGiven()`, called when it has reached its target or was tapped or swiped for its row, and
 * `catMissed()`, called when it was dropped elsewhere.
 */
export abstract class LevelActionTable extends withActionTable(LevelDramaBase) {}
