import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import { type Story, tween } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameData } from '../../Data/GameData';
import { type Drag, LevelDramaBase } from '../base/LevelDramaBase';
import type { Line } from '../base/LevelMoves';

/** One of those who wait: a patient, a locked door. */
export interface Subject {
  question?: Line;
  /** What is said when it is solved, one after the other. */
  replies?: readonly Line[];
  /** The hint that is done with; its own place in the queue when left out. */
  answerIndex?: number;
  /** It has come and can be solved from now on: binds its taps and swipes, which call `solve`. */
  comes?: () => void;
  /** What its solution changes, before the replies: at once, in so many seconds, or as a story. */
  solved?: () => unknown;
}

const isStory = (effect: unknown): effect is Story => typeof (effect as Story | undefined)?.next === 'function';

/**
 * Subjects come one at a time, in a fixed order, and each takes its own solution only: the thing "answer1" on the
 * `connector` for the first, and so on, or whatever calls `solve`. The script plays `this.queue()`.
 */
export abstract class LevelQueue extends LevelDramaBase {
  abstract subjects: readonly Subject[];
  /** Where the subject stands. */
  abstract connector: string;
  /** Of the subject on the stage, from 1. */
  subjectNum = 0;
  private isWaiting = false;

  /** How the subject of this number arrives. */
  *comeIn(_number: number): Story {}
  /** How it makes way. */
  *comeOut(_number: number): Story {}

  /** The last one has left. */
  allSolved() {
    this.gameVictory();
  }

  *queue(): Story {
    const subject = this.subjects[this.subjectNum];
    if (!subject) return this.allSolved();
    yield* this.comeIn(++this.subjectNum);
    this.isWaiting = true;
    subject.comes?.();
    if (subject.question) this.utter(...subject.question);
  }

  /** This subject is there, and not solved yet. */
  isTurnOf(number: number): boolean {
    return this.isWaiting && number === this.subjectNum && !this.isDecided;
  }

  /** Does nothing, and answers false, unless it is that subject's turn. */
  solve(number = this.subjectNum): boolean {
    if (!this.isTurnOf(number)) return false;
    this.isWaiting = false;
    const subject = this.subjects[number - 1];
    this.praise();
    GameData.pushStepTips(subject.answerIndex ?? number - 1);
    if (number === this.subjects.length) this.lastDeed();
    this.play(this.sendOff(subject));
    return true;
  }

  praise() {
    this.playEffect(AudioName.yes);
  }

  /** A shake of the head, for what is tried before its turn. */
  notYet(named: Named) {
    tween(this.nodeOf(named)).to(0.08, { angle: 4 }).to(0.16, { angle: -4 }).to(0.08, { angle: 0 }).start();
  }

  /** A thing with an `answer2End` of its own follows that rule instead. */
  override dragEndEvent(drag: Drag) {
    const name = `answer${this.subjectNum}`;
    const thing = drag.currentTarget;
    if (thing.name.replace(/^#/, '') !== name || `${name}End` in this) return;
    if (!this.isTurnOf(this.subjectNum) || !this.droppedOn(drag, this.connector)) return;
    this.hide(thing);
    this.solve();
  }

  private *sendOff({ question, replies = [], solved }: Subject): Story {
    if (question) this.hush(question[0]);
    const effect = solved?.();
    if (typeof effect === 'number') yield effect;
    else if (isStory(effect)) yield* effect;
    yield* this.talk(...replies);
    yield* this.comeOut(this.subjectNum);
    yield* this.queue();
  }
}
