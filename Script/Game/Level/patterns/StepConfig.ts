/** The table of a `LevelStepEngine`. Wherever nodes are shown or hidden, slots of figures can be too: "manSP.hat". */

export enum LevelStepType {
  /** The level binds the tap itself, and calls `finishByTap`. */
  Click = 0,
  TouchMove = 1,
}

export interface StepConfig {
  levelStep: StepDrag[];
  /** Its parts must be done in their order. */
  isOrder?: boolean;
  /** `TouchMove` unless told otherwise. */
  type?: LevelStepType;
  /** Its hint; at -1 it has none, and does not count. */
  stepIndex: number;
  /** The step, by its place in the table, before which its things are refused. */
  preCondition?: number;
  /** The animations of a part follow one another; otherwise they start together. */
  spTimeOrder?: boolean;
  /** When the last part's animations are over. */
  showNode?: readonly string[];
  hideNode?: readonly string[];
  /** The line of the level's `stepSpeaker` then. */
  soundName?: string;
}

/** One part of a step: a thing, and where it goes. */
export interface StepDrag {
  dragName: string;
  /** Its box counts, and within that its `PolygonCollider`, where it has one. */
  connector?: string;
  finish?: boolean;
  /** What stands for the thing until it is grasped; the thing itself starts without opacity. */
  worn?: readonly string[];
  spMsg?: readonly StepSpine[];
  /** One after the other. Nothing waits for them. */
  soundName?: readonly StepSound[];
  /** Before its animations, … */
  preShowNode?: readonly string[];
  preHideNode?: readonly string[];
  /** … and after them. */
  showNode?: readonly string[];
  hideNode?: readonly string[];
}

export interface StepSpine {
  /** The figure; without one this is a pause. */
  spNodeName?: string;
  animationName?: string;
  /** As long as the animation, unless told otherwise. */
  time?: number;
  isLoop?: boolean;
  spineNodeProperty?: { pos: readonly [x: number, y: number]; scaleX: number };
  /** What else happens as it starts. */
  special?: () => void;
}

export interface StepSound {
  name: string;
  /** A noise is cut off after so many seconds. */
  time?: number;
  /** Who says it, or "subtitle"; without it the clip is a noise. */
  speakNodeName?: string;
}

export interface StepJudgeResult {
  /** The drop was taken. */
  actionFinish: boolean;
  /** With it the whole step is done. */
  stepFinish: boolean;
}
