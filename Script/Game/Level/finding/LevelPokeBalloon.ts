import { log, type Node, type Point } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { LevelDramaBase } from '../base/LevelDramaBase';

export { level } from '../base/LevelDramaBase';

enum PokeBalloonState {
  NONE = 0,
  WAIT_TOUCH = 1,
  CHECK_WIN = 2,
  OVER = 3,
}

/** Of a balloon, in its own space. */
const outline = [
  [0, -73],
  [-32.186, -57.938],
  [-51.409, -38.041],
  [-65.99, -9.349],
  [-69.926, 20.173],
  [-62.17, 47.489],
  [-48.68, 69.747],
  [-26.46, 87.523],
  [4.094, 92.092],
  [30.871, 85.5],
  [49.419, 64.928],
  [59.973, 44.375],
  [66.083, 22.711],
  [65.528, -7.286],
  [52.196, -35.616],
  [29.976, -62.279],
];

/**
 * The beginning of a kind of level in which the balloons on "itemLayer" are popped. It hears touches; which balloon is hit,
 * what becomes of it and when the level is won, a level has to say itself.
 */
export class LevelPokeBalloon extends LevelDramaBase {
  _state = PokeBalloonState.WAIT_TOUCH;
  _clickList: Node[] = [];
  /** A touched balloon goes at once. */
  _isEliminate = false;
  _isConversion = false;
  _conversionList: Node[] = [];
  _balloonBlack = '#575555';
  _itemLayer: Node | null = null;
  _points: Point[] = outline.map(([x, y]) => ({ x, y }));
  ids: number[] = [];

  getClickItem(_location: Point): Node | null {
    return null;
  }

  eliminate(_item: Node) {}

  override startGame() {
    this.initUI();
  }

  initUI() {
    this._itemLayer = this.mainLayerNodeMap.itemLayer ?? null;
  }

  override onTouchStart(location: Point) {
    if (this._state !== PokeBalloonState.WAIT_TOUCH) return;
    this.playEffect(AudioName.click);
    const item = this.getClickItem(location);
    if (!item) return;
    log.log('click node name: ', item.name);
    if (this._isEliminate) this.eliminate(item);
  }

  selected(item: Node) {
    this.show(item.child('light') ?? []);
  }

  unSelected(item: Node) {
    this.hide(item.child('light') ?? []);
  }
}
