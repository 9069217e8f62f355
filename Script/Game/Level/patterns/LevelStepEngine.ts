import { PolygonCollider, pointInPolygon, type Story } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameData } from '../../Data/GameData';
import { type Drag, LevelDramaBase } from '../base/LevelDramaBase';
import { LevelStepType, type StepConfig, type StepDrag, type StepJudgeResult, type StepSpine } from './StepConfig';

export enum DragMode {
  Lock = 1,
  Unlock = 2,
}

const refused: StepJudgeResult = { actionFinish: false, stepFinish: false };
const isComplete = ({ levelStep }: StepConfig) => levelStep.every(({ finish }) => finish);
const openPart = ({ levelStep }: StepConfig, item: string) => levelStep.find(({ dragName, finish }) => dragName === item && !finish);

/** One thing at a time: while what a drop has set going still plays, no other thing of the table can be taken. */
export abstract class LevelStepEngine extends LevelDramaBase {
  abstract actionConfig: StepConfig[];
  num = 0;
  /** Taps and swipes of the level's own ask for it. */
  lock = false;
  /** Who says a step's `soundName`. */
  stepSpeaker = 'subtitle';
  /** The figures of the table are on the stage only while they work, and move for all that time. */
  figuresComeAndGo = false;

  /** A thing has come before the step that it needs. */
  needFinishPreConditionTips(_index: number) {}
  /** A part is done, and its animations are about to start. */
  needPreHideOrShowNode(_step: StepConfig, _part: StepDrag) {}

  protected override initAnswers() {
    super.initAnswers();
    const things = this.actionConfig.flatMap(({ levelStep }) => levelStep.map(({ dragName }) => this.findNode(dragName)));
    this.waitsFor(() => !this.lock, ...new Set(things.filter((thing) => thing !== null)));
  }

  allDragAction(mode: DragMode) {
    this.lock = mode === DragMode.Lock;
    for (const { levelStep, type } of this.actionConfig) {
      if (type === LevelStepType.Click) continue;
      for (const part of levelStep.filter(({ finish }) => !finish)) {
        const tool = this.drag(part.dragName);
        tool.isDrag = !this.lock;
        // What a finger holds as a story begins would hang in the air until the lock is lifted.
        if (!this.lock || !tool.isHeld) continue;
        this.letGo(part);
        tool.back();
      }
    }
  }

  protected override isPlayable(): boolean {
    return !this.lock && super.isPlayable();
  }

  /** Nothing can be taken while the story plays. */
  *locked(story: Story): Story {
    this.allDragAction(DragMode.Lock);
    yield* story;
    this.allDragAction(DragMode.Unlock);
  }

  // ---------------------------------------------------------------- judging

  override dragStartEvent({ currentTarget }: Drag) {
    const [, part] = this.findActionConfigStep(currentTarget.name);
    if (part?.worn) this.liftOff(currentTarget, part.worn);
  }

  /** A finger that was down before the lock, and still is, makes no new start. */
  override dragMoveEvent(drag: Drag) {
    this.dragStartEvent(drag);
  }

  override dragEndEvent(drag: Drag) {
    const [, part] = this.findActionConfigStep(drag.currentTarget.name);
    if (part && !this.stepJudge(drag).actionFinish) this.letGo(part);
  }

  private letGo({ dragName, worn }: StepDrag) {
    if (worn) this.putBack(dragName, worn);
  }

  /** The first step that still waits for this thing, and its part in it. */
  findActionConfigStep(item: string): [StepConfig, StepDrag] | [] {
    for (const step of this.actionConfig) {
      const part = openPart(step, item);
      if (part) return [step, part];
    }
    return [];
  }

  stepJudge(drag: Drag): StepJudgeResult {
    const [step, part] = this.findActionConfigStep(drag.currentTarget.name);
    if (!step || !part || drag.isInterrupted) return refused;
    if (step.preCondition !== undefined && !isComplete(this.actionConfig[step.preCondition])) {
      this.needFinishPreConditionTips(step.preCondition);
      return refused;
    }
    if (step.isOrder && part !== step.levelStep.find(({ finish }) => !finish)) return refused;
    return this.levelCheckInRect(part, drag) ? this.accept(step, part) : refused;
  }

  levelCheckInRect({ connector }: StepDrag, drag: Drag): boolean {
    if (!connector || !this.droppedOn(drag, connector)) return false;
    const zone = this.nodeOf(connector);
    const outline = zone.getComponent(PolygonCollider);
    return !outline || pointInPolygon(zone.toLocal(drag.location), outline.points);
  }

  finishByTap(item: string) {
    const [step, part] = this.findActionConfigStep(item);
    if (step && part) this.accept(step, part);
  }

  private accept(step: StepConfig, part: StepDrag): StepJudgeResult {
    part.finish = true;
    this.hide(part.dragName);
    this.praise(part);
    this.allDragAction(DragMode.Lock);
    this.actionFinishJudge(step, part);
    return { actionFinish: true, stepFinish: isComplete(step) };
  }

  /** A level with traps keeps it from them. */
  protected praise(_part: StepDrag) {
    this.playEffect(AudioName.yes);
  }

  // ---------------------------------------------------------------- what follows

  /** Hint and count come with the deed; everything else takes its time. */
  actionFinishJudge(step: StepConfig, part: StepDrag) {
    this.judgeProgress(step);
    this.play(this.actionAudioPlay(part));
    this.play(this.playPart(step, part));
  }

  judgeProgress(step: StepConfig) {
    if (step.stepIndex === -1 || !isComplete(step)) return;
    GameData.pushStepTips(step.stepIndex);
    this.addNumAndcheckProgress();
  }

  addNumAndcheckProgress() {
    this.addProgressNumNode(++this.num);
  }

  private *playPart(step: StepConfig, part: StepDrag): Story {
    this.swap(part.preHideNode ?? [], part.preShowNode ?? []);
    this.needPreHideOrShowNode(step, part);
    yield* this.actionSpinePlay(step, part);
    this.swap(part.hideNode ?? [], part.showNode ?? []);
    if (!isComplete(step)) return this.allDragAction(DragMode.Unlock);
    this.swap(step.hideNode ?? [], step.showNode ?? []);
    this.dragSuccessStatus(step);
  }

  private *actionSpinePlay({ spTimeOrder }: StepConfig, { spMsg = [] }: StepDrag): Story {
    if (spTimeOrder) for (const entry of spMsg) yield this.startFigure(entry);
    else if (spMsg.length) yield Math.max(...spMsg.map((entry) => this.startFigure(entry)));
    if (this.figuresComeAndGo) this.hide(spMsg.flatMap(({ spNodeName }) => spNodeName ?? []));
  }

  private startFigure({ spNodeName, animationName = 'animation', time = 0, isLoop, spineNodeProperty, special }: StepSpine): number {
    if (!spNodeName) return time;
    const figure = this.skeleton(spNodeName);
    this.show(spNodeName);
    if (spineNodeProperty) {
      figure.node.setPosition(...spineNodeProperty.pos);
      figure.node.scaleX = spineNodeProperty.scaleX;
    }
    figure.setAnimation(animationName, isLoop ?? this.figuresComeAndGo);
    special?.();
    return time || figure.durationOf(animationName);
  }

  *actionAudioPlay({ soundName = [] }: StepDrag): Story {
    for (const { name, time, speakNodeName } of soundName) {
      if (speakNodeName) this.utter(speakNodeName, name);
      else this.playSoundAsync(name, false, 1, time);
      yield time ?? this.getDuration(name);
    }
  }

  /** A step has played to its end. The next thing can be taken during its line. */
  dragSuccessStatus({ soundName }: StepConfig) {
    this.allDragAction(DragMode.Unlock);
    if (soundName) this.utter(this.stepSpeaker, soundName);
  }
}
