import { input, type Node, type Point, type TouchEvent } from 'engine';
import { GameData } from '../../Data/GameData';
import { hidesWords, placeBeside, thingAt } from '../../Tool/drawn';
import { fadeAway, turnOver } from '../../Tool/sways';
import { ToolDrag } from '../../Tool/ToolDrag';
import type { LevelHands } from './LevelHands';

/**
 * While a story keeps hands off, an hourglass turns beside what is touched. Fingers that are still down afterwards take up the
 * things on which they began; nothing else comes of such a touch.
 */
export class EarlyTouches {
  private isFree: (() => boolean) | undefined;
  /** Where the hourglass was last asked for. */
  private touched: Point = { x: 0, y: 0 };
  /** What lay under each finger that is still down. */
  private readonly held = new Map<number, { at: Point; thing?: Node }>();
  /** Each by the start that all its events share. */
  private readonly known = new WeakSet<Point>();

  constructor(private readonly level: LevelHands) {
    level.schedule(() => this.look());
    level.schedule(() => this.giveWayToWords(), 0.3);
  }

  take({ type, touch, startLocation: at }: TouchEvent, isFree: () => boolean) {
    if (type !== 'touchstart') this.held.delete(touch.id);
    else if (this.askToWait(at, isFree)) {
      this.known.add(at);
      this.held.set(touch.id, { at, thing: thingAt(this.level.bg, at) });
    }
  }

  /** False, if there is nothing to wait for. */
  askToWait(at: Point, isFree: () => boolean): boolean {
    if (isFree() || this.isOver) return false;
    this.isFree = isFree;
    this.touched = at;
    if (this.sign) turnOver(this.sign, placeBeside(this.level.bg, at));
    return true;
  }

  has({ startLocation }: TouchEvent): boolean {
    return this.known.has(startLocation);
  }

  private look() {
    if (!this.isFree || !(this.isOver || this.isFree())) return;
    this.isFree = undefined;
    if (this.sign) fadeAway(this.sign);
    if (!this.isOver) for (const [finger, { at, thing }] of this.held) if (thingAt(this.level.bg, at) === thing) this.takeUp(finger, at);
    this.held.clear();
  }

  /** Somebody goes on speaking where the hourglass turns. */
  private giveWayToWords() {
    const { sign, touched } = this;
    const { bg } = this.level;
    if (!this.isFree || !sign || !hidesWords(bg, sign.worldPosition)) return;
    const place = placeBeside(bg, touched);
    if (!hidesWords(bg, place)) turnOver(sign, place);
  }

  private takeUp(finger: number, at: Point) {
    const tool = input.takers(at).at(-1)?.getComponent(ToolDrag);
    if (!tool?.isDrag) return;
    // Only the player springs traps, and sees them before.
    if (this.level.isTrap(tool.node)) input.cancel(finger);
    else input.beginAnew(finger);
  }

  /** So it is for good once a popup has opened. */
  private get isOver() {
    return this.level.isDecided || GameData.covers.size > 0;
  }

  private get sign() {
    return this.level.findNode('waitSign');
  }
}
