/** A child with the phone: any thing on any zone, second fingers, pinches, calls in between; the same for the same seed. */
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { engine, input, type Node, type Point, stage } from 'engine';
import { middleOf, nodeOf, say } from 'engine/driver/spots';
import { Approach } from './approach';
import { frames } from './game';
import { apart, bar, barrier, clip, gripOn, toDrag, toTouch, within, zonesOf } from './sight';

/** A number from 0 to below this one. The level's own chances are not drawn on. */
export type Dice = (below?: number) => number;

export function diceOf(seed: number): Dice {
  let state = Math.imul(seed, 0x9e3779b9);
  return (below = 1) => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return (((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296) * below;
  };
}

export const ways = { left: { x: -1, y: 0 }, right: { x: 1, y: 0 }, up: { x: 0, y: 1 }, down: { x: 0, y: -1 } };

export class Mischief {
  private readonly approach: Approach;

  constructor(
    private readonly level: LevelBase,
    private readonly dice: Dice,
    private readonly used: Set<unknown>,
    private readonly tell: (deed: string) => void,
  ) {
    this.approach = new Approach(level, frames);
  }

  pick<T>(all: readonly T[]): T {
    return all[Math.floor(this.dice(all.length))];
  }

  /** Things that `isKnown` denies come first. */
  async any(isKnown: (thing: Node) => boolean) {
    const things = toDrag(this.level);
    const unknown = things.filter((thing) => !isKnown(thing));
    const roll = this.dice(100);
    if (roll < 55 && things.length) await this.drag(this.pick(unknown.length && this.dice() < 0.5 ? unknown : things));
    else if (roll < 85) await this.touch();
    else if (roll < 95) await this.pinch();
    else await this.interrupt();
  }

  canTake(name: string) {
    return !barrier(this.level) && toTouch(this.level).includes(nodeOf(name) as Node);
  }

  /** Drops the thing where no zone is, as near as can be. */
  async fumble(name: string) {
    const thing = nodeOf(name) as Node;
    const from = toDrag(this.level).includes(thing) && (await this.grip(thing));
    if (!from) return;
    const zones = zonesOf(this.level, this.used).filter((zone) => zone !== thing && !toDrag(this.level).includes(zone));
    const around = [70, 200, 400].flatMap((far) =>
      Object.values(ways).map(({ x, y }) => clip({ x: from.x + x * far, y: from.y + y * far })),
    );
    const to = around.find((at) => apart(at, from) > 60 && !zones.some((zone) => this.level.checkInRect(at, zone)));
    if (!to) return;
    this.tell(`drops ${name} beside everything`);
    await this.approach.carry(from, to, 0.2);
    await frames.pass(0.3);
  }

  private async grip(node: Node) {
    await this.approach.bring(node);
    return node.isValid ? gripOn(node) : undefined;
  }

  private anywhere(): Point {
    return { x: this.dice(stage.visibleSize.width), y: this.dice(stage.visibleSize.height - bar) };
  }

  private target(): { name: string; at: Point } {
    const zone = this.dice() < 0.85 && this.pick(zonesOf(this.level, this.used));
    if (!zone) return { name: 'nothing', at: this.anywhere() };
    return { name: zone.name, at: clip(this.dice() < 0.6 ? middleOf(zone) : within(zone, this.dice(), this.dice())) };
  }

  private async drag(thing: Node) {
    const from = await this.grip(thing);
    if (!from) return;
    const target = this.target();
    this.tell(`drags ${thing.name} to ${target.name}`);
    await this.lead(0, from, target.at);
    const trouble = this.dice(100);
    if (trouble < 8) {
      this.tell('the touch is cancelled');
      input.cancel(0);
    } else if (trouble < 24) await this.secondThing(this.dice() < 0.3 ? thing : this.pick(toDrag(this.level)), target);
    else if (trouble < 30) await this.touch(1);
    else if (trouble < 35) await this.interrupt();
    else if (trouble < 39) await frames.pass(this.dice(6));
    input.lift(0, target.at);
    await frames.next();
  }

  private async secondThing(thing: Node | undefined, first: { name: string; at: Point }) {
    const from = thing?.isValid && gripOn(thing);
    if (!from) return;
    const target = this.dice() < 0.5 ? first : this.target();
    this.tell(`a second finger drags ${thing.name} to ${target.name}`);
    await this.lead(1, from, target.at);
    input.lift(1, target.at);
    await frames.pass(this.pick([0, 0, 0.1, 1, 5]));
  }

  private async touch(finger = 0) {
    const node = this.dice() < 0.85 && this.pick(this.dice() < 0.7 ? toTouch(this.level) : zonesOf(this.level, this.used));
    const grip = node && (finger ? gripOn(node) : await this.grip(node));
    const at = grip || this.anywhere();
    const kind = this.pick(['taps', 'taps', 'taps', 'taps', 'taps twice', 'holds', 'left', 'right', 'up', 'down'] as const);
    this.tell(`${finger ? 'a second finger ' : ''}${kind in ways ? `swipes ${kind} on` : kind} ${node && grip ? node.name : say(at)}`);
    if (kind in ways) {
      const [{ x, y }, far] = [ways[kind as keyof typeof ways], 60 + this.dice(340)];
      await this.lead(finger, at, clip({ x: at.x + x * far, y: at.y + y * far }));
      input.lift(finger);
    } else {
      for (let taps = kind === 'taps twice' ? 2 : 1; taps > 0; taps--) {
        input.press(finger, at);
        await frames.pass(kind === 'holds' ? 1.6 : 0.05);
        input.lift(finger, at);
      }
    }
    await frames.next();
  }

  private async pinch() {
    this.tell('pinches');
    input.press(0, this.anywhere());
    await this.lead(1, this.anywhere(), this.anywhere());
    for (const finger of this.dice() < 0.5 ? [0, 1] : [1, 0]) input.lift(finger);
    await frames.next();
  }

  /** Of a popup a level notices that the game is paused; of a call, that all fingers are gone. */
  private async interrupt() {
    if (this.dice() < 0.4) {
      this.tell('leaves the app');
      engine.setShown(false);
      await frames.pass(0.5);
      return engine.setShown(true);
    }
    if (GameData.gameStatus !== GameStatus.GAMING) return;
    this.tell('a popup opens and closes');
    GameData.gameStatus = GameStatus.PAUSE;
    await frames.pass(this.pick([0.4, 2, 6]));
    if (GameData.gameStatus === GameStatus.PAUSE) GameData.gameStatus = GameStatus.GAMING;
  }

  private async lead(finger: number, from: Point, to: Point) {
    input.press(finger, from);
    await frames.next();
    await this.approach.glide(finger, from, () => to, 0.15);
  }
}
