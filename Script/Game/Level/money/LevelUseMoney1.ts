import { t } from 'Script/Core/I18n/translate';
import type { Node } from 'engine';
import { Constant } from '../../Data/Constant';
import { GameData } from '../../Data/GameData';
import type { Drag } from '../base/LevelHands';
import { LevelMoneyBase, type MoneyLine } from './LevelMoneyBase';
import { MoneyStack } from './MoneyStack';

export { level } from '../base/LevelDramaBase';
export type { Drag } from '../base/LevelHands';

/** What a piece of one stack does to a target. */
export interface LevelUseMoney1HandleModel extends MoneyLine {
  hideNodes: string[];
  showNodes: string[];
  isRight: boolean;
}

export interface LevelUseMoney1Connectors<Handle = LevelUseMoney1HandleModel> {
  name: string;
  /** By stack; a stack that is not here can't be used on the target. */
  handle: Record<string, Handle>;
  answerIndex: number;
  /** A closing line, when this target took the last piece of its stack. */
  soundName?: string;
  sayNode?: string;
}

/** Any number of stacks, and for each target a right and a wrong one. Judged when all stacks are spent. */
export class LevelUseMoney1 extends LevelMoneyBase {
  /** Names of the stacks. */
  moneyArr: string[] = [];
  connectors: LevelUseMoney1Connectors[] = [];
  /** A wrong piece ends the level at once, through `gameMoneyFail`; otherwise it only spoils the result. */
  rightAwayFail = true;
  canPass = true;
  protected stacks: MoneyStack[] = [];

  get moneyIndexArr(): number[] {
    return this.stacks.map(({ index }) => index);
  }

  /** A wrong piece; the level may end when its line has been spoken. */
  gameMoneyFail(_seconds: number) {}
  beforeAddAndCheck(_row: LevelUseMoney1Connectors) {}
  /** When the line has been spoken. */
  afterAddAndCheck(_row: LevelUseMoney1Connectors) {}

  /** All stacks are spent. */
  gameMoneyEnd() {
    if (this.canPass) this.gameVictory();
    else this.gameFail();
  }

  gamePass(_row: LevelUseMoney1Connectors, _stack: string) {
    if (!this.moneyArr.some((name) => this.isShown(name))) this.gameMoneyEnd();
  }

  override onReady() {
    super.onReady();
    this.initNode();
  }

  initNode() {
    this.stacks = this.moneyArr.map((name) => new MoneyStack(this.nodeOf(name)));
    const handlers = this as unknown as Record<string, (event: Drag) => void>;
    for (const [k, name] of this.moneyArr.entries()) {
      handlers[`${name}Start`] = (event) => this.touchStart(event, k);
      handlers[`${name}End`] = (event) => this.touchEnd(event, k, name);
    }
  }

  touchStart(event: Drag, k: number) {
    this.stacks[k].take(event.location);
  }

  touchEnd(event: Drag, k: number, stack: string) {
    const row = this.rowUnder(this.connectors, event, ({ handle }) => stack in handle);
    if (!row) return;
    const handle = row.handle[stack];
    this.hide(row.name);
    this.changNodeByName(handle);
    this.callTarget(row.name, stack);
    const isNamed = !!handle.soundName && !this.checkIsId(handle.soundName);
    const seconds = this.sayLine(handle, isNamed);
    if (handle.isRight) {
      if (this.leveData?.tipsTextList) GameData.pushStepTips(row.answerIndex);
    } else if (this.rightAwayFail) return this.gameMoneyFail(seconds);
    else this.canPass = false;
    this.beforeAddAndCheck(row);
    this.after(seconds, () => this.afterAddAndCheck(row));
    const text = isNamed ? t(`level${this._levelId}.sound${handle.id}`) : undefined;
    this.addAndCheck(this.stacks[k].node, k, row, seconds, stack, text);
  }

  changNodeByName({ hideNodes, showNodes }: Pick<LevelUseMoney1HandleModel, 'hideNodes' | 'showNodes'>) {
    for (const name of hideNodes) this.switchNode(name, false);
    for (const name of showNodes) {
      const node = this.switchNode(name, true);
      if (node) node.opacity = 255;
    }
  }

  addAndCheck(node: Node, k: number, row: LevelUseMoney1Connectors, seconds: number, stack: string, _text?: string) {
    if (this.spend(this.stacks[k])) return;
    this.stacks[k].tool.isDrag = false;
    // Its caption, where it has one, goes with the last piece.
    this.switchNode(`${stack}Name`, false);
    if (this.stacks.every((other) => other.index < 0 || !other.node.active)) this.lastDeed();
    this.play(this.close(node, row, seconds, stack));
  }

  private *close(node: Node, row: LevelUseMoney1Connectors, seconds: number, stack: string) {
    yield seconds;
    const closing = this.sayClosing(row);
    node.active = false;
    yield closing;
    this.gamePass(row, stack);
  }

  private sayClosing({ soundName, sayNode }: LevelUseMoney1Connectors): number {
    if (!soundName) return 0;
    return sayNode ? this.speak(sayNode, soundName) : this.getDuration(soundName);
  }

  /** Whether a node and all above it are shown, up to the main layer. */
  searchAllParent(node: Node): boolean {
    for (let at: Node | null = node; at && at.name !== Constant.LEVEL_MAIN_LAYER; at = at.parent) if (!at.active) return false;
    return true;
  }

  pushAll() {
    this.stepTipsError();
  }
}
