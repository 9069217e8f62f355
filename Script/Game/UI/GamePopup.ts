import { BasePopup } from 'Script/Core/UI/Base/BasePopup';
import { Label, type Node, tween } from 'engine';
import { GameData, GameStatus } from '../Data/GameData';

/** A popup of this game: its nodes by path, and the usual ways to close it. */
export abstract class GamePopup<Options = Record<string, unknown>> extends BasePopup<Options> {
  override show(options?: Options, animTime = 0.3) {
    GameData.covers.add(this);
    this.fadeEdges(animTime, 0, 255);
    return super.show(options, animTime);
  }

  override hide(animTime = 0.3, flag = false) {
    GameData.covers.delete(this);
    this.fadeEdges(animTime, 255, 0);
    return super.hide(animTime, flag);
  }

  override onDestroy() {
    GameData.covers.delete(this);
    super.onDestroy();
  }

  /** What lies neither on the board nor behind it comes and goes with them. */
  private fadeEdges(seconds: number, from: number, to: number) {
    for (const node of this.node.children) {
      if (node.name === 'background' || node.name === 'content') continue;
      node.opacity = seconds ? from : to;
      if (seconds) tween(node).to(seconds, { opacity: to }).start();
    }
  }

  /** The node at a path below the popup, which its prefab must have. */
  at(path: string): Node {
    const node = this.node.find(path);
    if (!node) throw new Error(`${this.node.name} has no "${path}"`);
    return node;
  }

  write(path: string, text: string | number) {
    const label = this.at(path).getComponent(Label);
    if (label) label.text = String(text);
  }

  press(path: string, callback: () => void) {
    this.onClick(this.at(path), callback);
  }

  /** By a tap beside the board, or on the cross in its corner where there is one. */
  closeBeside(close: () => void = () => this.close()) {
    this.press(this.node.child('btnClose') ? 'btnClose' : 'background', close);
    if (this.node.find('content/btnCross')) this.press('content/btnCross', close);
  }

  /** A reward may arrive when its popup has gone. */
  close() {
    if (this.isValid) void this.hide();
  }

  /** The level goes on, if it only waited. */
  static resume() {
    if (GameData.gameStatus === GameStatus.PAUSE) GameData.gameStatus = GameStatus.GAMING;
  }
}
