import { EventManager } from 'Script/Core/Event/EventManager';
import { Label, random, shuffle } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameData } from '../../Data/GameData';
import { GameEvent } from '../../Event/GameEvent';
import { ToolDrag } from '../../Tool/ToolDrag';
import type { ToolMate } from '../../Tool/ToolMate';
import { write } from '../../Tool/write';
import { type Drag, LevelMateBase, mateOf } from './LevelMateBase';

/** A row of two things. */
export interface MatePairSlot {
  leftMate: ToolMate;
  rightMate: ToolMate;
  isMatchFinish: boolean;
}

type Column = 'leftMate' | 'rightMate';
const columnOf = ({ pairIndex }: ToolMate): Column => (pairIndex === 1 ? 'leftMate' : 'rightMate');

/** Two columns of texts: the player swaps within a column until every row holds a pair. */
export class LevelMate4 extends LevelMateBase {
  /** "left text--right text", a pair each. */
  levelConfig: string[] = [];
  private readonly _mapInfos: MatePairSlot[] = [];
  /** Each pair's two texts. */
  private _configsMap: string[][] = [];

  override initGame() {
    super.initGame();
    this.initLevelConfig();
    this.initMate();
  }

  override initButton() {
    super.initButton();
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_STEP_BUTTON);
  }

  initLevelConfig() {
    this._configsMap = this.levelConfig.map((pair) => pair.split('--').slice(0, 2));
  }

  /** Pairs are numbered from 1; at first no row holds one. */
  initMate() {
    const columns = [
      this.toolMates.filter((mate) => columnOf(mate) === 'leftMate'),
      this.toolMates.filter((mate) => columnOf(mate) === 'rightMate'),
    ];
    const order = shuffle(this._configsMap.map((_, i) => i));
    const shift = order.length > 1 ? 1 + Math.floor(random() * (order.length - 1)) : 0;
    for (const [row] of order.entries()) {
      const pairs = [order[row], order[(row + shift) % order.length]];
      const [leftMate, rightMate] = columns.map((column, side) => {
        const mate = column[row];
        mate.mark = String(pairs[side] + 1);
        mate.connectorMark = String(row + 1);
        const label = mate.node.getComponentInChildren(Label);
        if (label) label.text = this._configsMap[pairs[side]][side];
        return mate;
      });
      this._mapInfos.push({ leftMate, rightMate, isMatchFinish: false });
    }
  }

  override dragEndEvent(event: Drag) {
    const mate = mateOf(event);
    if (!mate) return;
    const slots = this.nodeOf('connector').children;
    const column = columnOf(mate);
    const from = Number(mate.connectorMark) - 1;
    const to = this._mapInfos.findIndex((row, i) => !row.isMatchFinish && i !== from && this.checkInRect(event.location, slots[i]));
    if (to < 0) return;
    this.swapRows(column, this._mapInfos[from], this._mapInfos[to]);
    this.checkIsMatch(from);
    this.checkIsMatch(to);
    // Afterwards: the last step may be the one that wins.
    this.step--;
  }

  private swapRows(column: Column, from: MatePairSlot, to: MatePairSlot) {
    const [one, other] = [from[column], to[column]].map(({ node }) => node.getComponent(ToolDrag) as ToolDrag);
    [one.initPos, other.initPos] = [other.initPos, one.initPos];
    for (const tool of [one, other]) {
      tool.isBack = false;
      tool.node.setPosition(tool.initPos);
    }
    [from[column].connectorMark, to[column].connectorMark] = [to[column].connectorMark, from[column].connectorMark];
    [from[column], to[column]] = [to[column], from[column]];
  }

  private checkIsMatch(index: number) {
    const row = this._mapInfos[index];
    const { leftMate, rightMate } = row;
    if (leftMate.mark !== rightMate.mark) {
      for (const { node } of [leftMate, rightMate]) this.drag(node).isBack = true;
      return;
    }
    this.countMatch(2);
    row.isMatchFinish = true;
    this.hide([leftMate.node, rightMate.node]);
    this.showPair(index, this._configsMap[Number(leftMate.mark) - 1]);
    if (leftMate.soundName) this.playSound(leftMate.soundName);
    else this.playEffect(AudioName.yes);
    if (this.leveData?.tipsTextList) GameData.pushStepTips(Number(leftMate.mark) - 1);
    if (this.isAllMatched()) this.gamePass();
  }

  private showPair(index: number, texts: string[]) {
    const picture = this.nodeOf('showImages').child(String(index + 1));
    if (!picture) return;
    picture.active = true;
    for (const [side, name] of ['textLeft', 'textRight'].entries()) write(picture.child(name), texts[side]);
  }
}
