/*
 * Judges a selection of strokes against the ways to build each character. A tap toggles a stroke
 * together with its number in the selection; a submit locks the strokes, compares the selection
 * and shows a verdict for a second, after which the selection is emptied and the lock released. A
 * new character also fills the next slot, and enough of them win the level.
 */
import { t } from 'Script/Core/I18n/translate';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { type Node, type Point, PolygonCollider, pointInPolygon, type TouchEvent } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { ToolMate } from '../../Tool/ToolMate';
import { write } from '../../Tool/write';
import { LevelDramaBase } from '../base/LevelDramaBase';

export { level } from '../base/LevelDramaBase';

export interface FindWordsTextModel {
  text: string;
  pinyin: string;
  /** The ways to build it, each a set of strokes. */
  syntheticPath: number[][];
  /**
   * Set on the entry itself when it is found, so that a character counts once.
   */
  isFinish?: boolean;
}

/** Seconds that a tick or a cross is shown. */
const verdict = 1;

/**
 * Characters are built from the strokes of a large one. Each child of "textNodeAll" is a stroke: a `PolygonCollider` to tap, and
 * a `ToolMate` whose `pairIndex` is its number. It is shown while it is selected.
 */
export class LevelFindWordsBase extends LevelDramaBase {
  textConfig: FindWordsTextModel[] = [];
  /** Characters that win, and those written into their slots so far. */
  textNumMax = 21;
  /**
   * Also the place of the next free slot. It rises only after the verdict, a second later than
   * isFinish is set.
   */
  textIndex = 0;
  /**
   * The numbers of the strokes now shown. Whatever shows or hides a stroke must change this as
   * well.
   */
  textClickIdArr: number[] = [];
  isStopClick = false;
  textNodeAll!: Node;

  override initGame() {
    super.initGame();
    this.initTouchNode();
  }

  initTouchNode() {
    this.textNodeAll = this.nodeOf('textNodeAll');
    // Needs textNodeAll, and hides the strokes so that the level starts with none selected.
    this.removeTextAll();
    this.onClick(this.textNodeAll, (event) => this.touchText(event));
    this.onClick('submitBtn', () => this.touchSubmit());
    this.onClick('resetBtn', () => this.removeTextAll());
  }

  touchText({ location }: TouchEvent) {
    if (this.isStopClick) return;
    // Whether a child is shown is not asked, so hidden strokes can be hit too. Where strokes
    // overlap, the first child wins.
    const piece = this.textNodeAll.children.find((child) => child.getComponent(ToolMate) && this.getIsClickBridge(location, child));
    const id = piece?.getComponent(ToolMate)?.pairIndex;
    // Compared with undefined, since 0 would be a usable number.
    if (!piece || id === undefined) return;
    piece.active = !piece.active;
    if (piece.active) this.textClickIdArr.push(id);
    else this.removeTextId(id);
  }

  getIsClickBridge(location: Point, piece: Node): boolean {
    return pointInPolygon(piece.toLocal(location), piece.getComponent(PolygonCollider)?.points ?? []);
  }

  touchSubmit() {
    this.isStopClick = true;
    const index = this.textConfig.findIndex(({ syntheticPath }) => syntheticPath.some((way) => this.isCoincide(way)));
    if (index >= 0) return this.submitFinish(index);
    this.playEffect(AudioName.error);
    this.show('#cuo');
    this.after(verdict, () => {
      this.hide('#cuo');
      this.removeTextAll();
    });
  }

  isCoincide(way: readonly number[]): boolean {
    // Order does not matter: 2, 1 fits the way 1, 2. The equal length rules out extra strokes,
    // provided that no number repeats.
    return way.length === this.textClickIdArr.length && way.every((id) => this.textClickIdArr.includes(id));
  }

  submitFinish(index: number) {
    const found = this.textConfig[index];
    if (found.isFinish) {
      ToastManager.getInstance().show(t('added.found_before'));
      return this.removeTextAll();
    }
    found.isFinish = true;
    // Counts the flags because textIndex still lacks this character: with textNumMax 2, the second
    // find makes two flags while textIndex is 1.
    if (this.textConfig.filter(({ isFinish }) => isFinish).length >= this.textNumMax) this.lastDeed();
    this.playEffect(AudioName.yes);
    this.label('pinyinLabel').text = found.pinyin;
    this.show(['#dui', 'pinyinNode']);
    this.after(verdict, () => {
      write(this.nodeOf('answersContent').children[this.textIndex]?.child('text'), found.text);
      this.hide(['#dui', 'pinyinNode']);
      this.removeTextAll();
      // Comes after the slot is written, which uses the old value, and before gameWin, which
      // compares the new one.
      this.textIndex++;
      this.gameWin();
    });
  }

  removeTextId(id: number) {
    const index = this.textClickIdArr.indexOf(id);
    // At -1, splice would take out the last number instead.
    if (index >= 0) this.textClickIdArr.splice(index, 1);
  }

  removeTextAll() {
    this.isStopClick = false;
    this.textClickIdArr = [];
    this.hide(this.textNodeAll.children);
  }

  gameWin() {
    if (this.textIndex >= this.textNumMax) this.gameVictory();
  }
}
