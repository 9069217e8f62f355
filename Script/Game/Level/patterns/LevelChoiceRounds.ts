import { type Node, shuffle } from 'engine';
import { GameData } from '../../Data/GameData';
import { LevelDramaBase } from '../base/LevelDramaBase';
import type { Line } from '../base/LevelMoves';

export interface Round {
  /** The nodes to tap: two, three, or none where only `pick` ends the round. */
  options: readonly string[];
  /** The picks that are right, tricks included. */
  right: string | readonly string[];
  /** Picks that lose at once; any other wrong one waits for the verdict. */
  loses?: string | readonly string[];
  /** Asked as the round opens. Who has understood need not hear it out. */
  question?: Line;
  /** Shown while the round is open. */
  group?: string;
  /** The options change places by chance. */
  shuffled?: boolean;
  /** The hint that is done with; the round's own place when left out. */
  tipIndex?: number;
}

/**
 * A fixed series of rounds with one pick each, judged at the end. The level is one story:
 * `const pick = yield* this.choose({ options: ['leftBtn', 'rightBtn'], right: 'leftBtn' })`, what comes of it, the next
 * round, and at last the `verdict`.
 */
export abstract class LevelChoiceRounds extends LevelDramaBase {
  /** How many rounds there are: the last pick stops the clock. */
  abstract roundMax: number;
  /** Rounds begun. */
  roundNum = 0;
  /** No wrong pick so far. */
  isRight = true;
  /** A wrong pick leaves its round's hint to be had. */
  isTipOnlyWhenRight = false;
  /** Whom all is chosen for: a choice can be taken there as well as tapped. */
  taker?: string;
  private round: Round | undefined;
  private picked = '';

  get isRoundOpen(): boolean {
    return !!this.round;
  }

  override isTrap(thing: Node): boolean {
    return super.isTrap(thing) || [this.round?.loses ?? []].flat().includes(thing.name);
  }

  /** Opens the next round, waits for its pick and answers with it. The round is read at the pick, so a trick may change it. */
  *choose(round: Round): Generator<undefined, string, void> {
    const { options, question, group, shuffled } = round;
    this.roundNum++;
    this.round = round;
    if (shuffled) this.deal(options);
    this.onChoice(this.nodesOf(options), (i) => this.pick(options[i]), this.taker);
    for (const comesUp of group ? [group] : options) this.deafAtFirst(comesUp, true);
    if (group) this.show(group);
    if (question) this.utter(...question);
    while (this.round === round) yield;
    return this.picked;
  }

  /** Ends the open round, if there is one. A trick gives its own name: `this.pick('baton')`. */
  pick(name: string) {
    const { round } = this;
    if (!round) return;
    this.round = undefined;
    this.picked = name;
    this.stirred++;
    const { options, right, loses = [], group, tipIndex = this.roundNum - 1 } = round;
    for (const node of this.nodesOf(options)) node.offOwner(node);
    if (group) this.hide(group);

    const isRight = [right].flat().includes(name);
    this.isRight &&= isRight;
    if (isRight || !this.isTipOnlyWhenRight) GameData.pushStepTips(tipIndex);
    if ([loses].flat().includes(name)) this.decide();
    else if (this.roundNum === this.roundMax) this.lastDeed();
  }

  protected override isWinning() {
    return this.isRight;
  }

  /** The last word, and with it the end. */
  *verdict(won: Line, lost: Line) {
    this.decide();
    yield this.utter(...(this.isRight ? won : lost));
    if (this.isRight) this.gameVictory();
    else this.gameFail();
  }

  private nodesOf(options: readonly string[]): Node[] {
    return options.map((option) => this.nodeOf(option));
  }

  private deal(options: readonly string[]) {
    const nodes = this.nodesOf(options);
    const places = shuffle(nodes.map(({ position }) => position));
    for (const [i, node] of nodes.entries()) node.setPosition(places[i]);
  }
}
