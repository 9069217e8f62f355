/** Whether a level can still be brought to an end, whatever was done to it. */
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { ToolDrag } from 'Script/Game/Tool/ToolDrag';
import { input, type Node } from 'engine';
import { asked, frames, newPlayer } from './game';
import { type Dice, ways } from './mischief';
import { barrier, gripOn, isTelling, openCard, progressOf, shownIn, speechIn, toDrag, toTouch, zonesOf } from './sight';
import { isTouch, type Move, make } from './solve';

/** Longer than any scene that keeps the player waiting. */
const longestScene = 60;
/** Where nobody touches anything, few frames will do. */
export const idle = (seconds: number) => frames.pass(seconds, 8);

/** Makes the move if that can be done now. */
export async function attempt(move: Move): Promise<boolean> {
  if (asked.outcome || !isTouch(move)) return false;
  try {
    await make(newPlayer(0), move);
    return true;
  } catch {
    // What the level itself throws is in the log.
    for (const finger of [0, 1]) input.cancel(finger);
    return false;
  }
}

export class Recovery {
  private readonly seen = new Set<string>();

  constructor(
    private readonly level: LevelBase,
    private readonly solution: Move[],
    private readonly used: Set<unknown>,
    private readonly dice: Dice,
  ) {}

  /** Again and again, first briskly, then with all the time in the world, for as long as anything new comes of it. */
  async bySolution() {
    for (let round = 0, inVain = 0; round < 20 && inVain < 3 && !asked.outcome; round++) {
      await this.settle(inVain ? 8 : 0.5);
      if (barrier(this.level)) return;
      for (const move of this.solution) {
        if (round && move.name === 'wait') await this.settle(move.words[0] as number);
        // A switch that was left on would be off for the rest of each round.
        else if (inVain < 2 || this.dice() < 0.7) await this.try(move, round > 0);
      }
      inVain = this.isNew() ? 0 : inVain + 1;
    }
    await this.settle(15);
  }

  /** Another branch of the story needs other moves: every gesture on all that listens, every thing on every zone. */
  async byAnyMeans() {
    const { level } = this;
    for (let round = 0, inVain = 0; round < 20 && inVain < 2 && !asked.outcome && !barrier(level); round++) {
      for (const move of this.allMoves()) {
        // What a move has opened, the next one might shut again.
        if ((await this.try(move, true)) && this.isNew()) {
          inVain = -1;
          for (const move of this.solution) await this.try(move, true);
        }
      }
      inVain++;
      await this.bySolution();
    }
  }

  private allMoves(): Move[] {
    const [zones, listeners] = [zonesOf(this.level, this.used), toTouch(this.level)];
    const gestures = (node: Node): Move[] => [
      { name: 'doubleTap', words: [node] },
      { name: 'hold', words: [node, 2] },
      ...Object.keys(ways).map((way): Move => ({ name: 'slide', words: [node, way, 120] })),
    ];
    return [
      ...[...new Set([...listeners, ...zones])].map((node): Move => ({ name: 'tap', words: [node] })),
      ...listeners.flatMap(gestures),
      ...toDrag(this.level).flatMap((thing) => zones.map((zone): Move => ({ name: 'drag', words: [thing, zone] }))),
    ];
  }

  /** Why it does not go on, as far as that can be seen. */
  obstacle(): string {
    const wanted = new Set(this.solution.map(({ words }) => words[0]));
    const names = (isStuck: Parameters<typeof shownIn>[1]) =>
      shownIn(this.level.mainLayer, (node) => wanted.has(node.name) && isStuck(node)).map(({ name }) => `"${name}"`);
    const locked = names((node) => node.getComponent(ToolDrag)?.isDrag === false);
    const covered = names((node) => node.getComponent(ToolDrag)?.isDrag && !gripOn(node));
    const stuck = [locked.length && `locked: ${locked.join(', ')}`, covered.length && `covered or off the screen: ${covered.join(', ')}`];
    return barrier(this.level) ?? (stuck.filter(Boolean).join('; ') || 'no move changes anything any more');
  }

  private async try(move: Move, isPatient: boolean): Promise<boolean> {
    if (asked.outcome) return false;
    const before = isPatient && this.look();
    if (!(await attempt(move))) return false;
    if (barrier(this.level) || this.cardInTheWay() || (isPatient && this.look() !== before)) await this.settle(isPatient ? 1 : 0);
    return true;
  }

  /** Lets the level tell what it has to tell, and taps cards away. */
  private async settle(atLeast: number) {
    const { level } = this;
    const goesOn = () => this.cardInTheWay() || level.gameEnd || (atLeast >= 1 ? isTelling(level) : barrier(level));
    for (let waited = 0; !asked.outcome && waited < longestScene && (waited < atLeast || goesOn()); waited += 0.5) {
      await idle(0.5);
      const card = this.cardInTheWay();
      if (card) await attempt({ name: 'tap', words: [card] });
    }
  }

  /** One on which the solution has something to touch, a phone's screen, stays open. */
  private cardInTheWay(): Node | undefined {
    const card = openCard(this.level);
    return card && !shownIn(card, (node) => node !== card && this.used.has(node.name)).length ? card : undefined;
  }

  private isNew() {
    return this.seen.size < this.seen.add(this.look()).size;
  }

  private look() {
    return `${progressOf(this.level, this.used)} ${speechIn(this.level).length}`;
  }
}
