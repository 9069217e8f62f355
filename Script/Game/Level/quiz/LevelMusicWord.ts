import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { Label, type Node, type Point, pointInPolygon, Sprite, tween } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameRes } from '../../Data/GameRes';
import { type Drag, LevelDramaBase } from '../base/LevelDramaBase';

export { type Drag, level } from '../base/LevelDramaBase';

export type Key = Node & { word: string };

const white = '#ffffff';
/** How far a key goes down. */
const travel = 10;
/** A quick finger is reported only here and there; between two reports it is followed in steps no longer than this. */
const stride = 30;

/** A finger swipes over a keyboard to spell the level's phrases. The scene has `<Keyboard>`. */
export class LevelMusicWord extends LevelDramaBase {
  /** The phrases, just as the words of their keys join. A clip called like one of them plays when it is found. */
  answerConfigs: string[] = [];
  passAnswers: string[] = [];
  keys: Key[] = [];
  /** Those of the swipe under way. */
  keyDownArr: Key[] = [];
  /** Those of found phrases, which stay down. */
  overKeyArr: Key[] = [];
  errColor = '#ea2a2a';
  /** Phrases take them in turn. */
  keyColors = [
    '#aeffd3',
    '#e2aeff',
    '#fed576',
    '#c3aeff',
    '#aef0ff',
    '#ffbdae',
    '#ffecae',
    '#c8ffae',
    '#f1b7c8',
    '#c6cd85',
    '#e2bfd3',
    '#f3d583',
    '#ff8800',
  ];

  /** A key's word stays as it is, even where it happens to be a phrase of the interface. */
  override removeAllFont() {
    const labels = this.nodeOf('keyContainer').getComponentsInChildren(Label);
    const words = labels.map(({ text }) => text);
    for (const label of labels) label.text = '';
    super.removeAllFont();
    for (const [i, label] of labels.entries()) label.text = words[i];
  }

  override startGame() {
    this.initKeyNode();
  }

  initKeyNode() {
    const keys = this.nodeOf('keyContainer').children.flatMap((row) => row.children);
    this.keys = keys.map((key) => Object.assign(key, { word: this.label(key.children[0]).text }));
  }

  override dragStartEvent(event: Drag) {
    super.dragStartEvent(event);
    this.keyDown(event.location);
  }

  override dragMoveEvent(event: Drag) {
    super.dragMoveEvent(event);
    const { location, delta } = event;
    const steps = Math.max(1, Math.ceil(Math.hypot(delta.x, delta.y) / stride));
    for (let left = steps - 1; left >= 0; left--) {
      const point = { x: location.x - (delta.x * left) / steps, y: location.y - (delta.y * left) / steps };
      if (!this.checkInKey(point, this.keyDownArr.at(-1))) this.keyDown(point);
      if (!this.checkInRect(point, 'scene1')) this.refuse();
    }
  }

  override dragEndEvent() {
    const word = this.keyDownArr.map((key) => key.word).join('');
    if (!this.answerConfigs.includes(word)) return this.refuse();
    this.overKeyArr.push(...this.keyDownArr.splice(0));
    if (this.audioComponent.getClipByName(word)) this.playSound(word);
    else this.playEffect(AudioName.yes);
    this.passAnswers.push(word);
    if (this.passAnswers.length >= this.answerConfigs.length) this.gamePass();
  }

  private refuse() {
    for (const key of this.keyDownArr.splice(0)) this.errorAnim(key);
  }

  /** Presses the key there; a finger that comes back to an earlier key lets the later ones go. */
  keyDown(location: Point) {
    const swipe = this.keyDownArr;
    const key = this.keys.find((key) => key !== swipe.at(-1) && !this.overKeyArr.includes(key) && this.checkInKey(location, key));
    if (!key) return;
    if (swipe.includes(key)) {
      for (const later of swipe.splice(swipe.indexOf(key) + 1).reverse()) this.keyUpAnim(later);
      return;
    }
    swipe.push(key);
    this.keyDownAnim(key);
  }

  checkInKey(location: Point, key?: Node): boolean {
    return !!key && pointInPolygon(location, CCUtils.getPolygon(key));
  }

  keyDownAnim(key: Node) {
    key.stopTweens();
    this.playEffect(AudioName.keyDown);
    key.color = this.keyColors[this.passAnswers.length % this.keyColors.length];
    key.y -= travel;
  }

  keyUpAnim(key: Node) {
    key.color = white;
    key.y += travel;
    const sprite = key.getComponent(Sprite);
    if (sprite) GameRes.getInstance().setKeyUp(sprite);
  }

  errorAnim(key: Node) {
    this.keyUpAnim(key);
    tween(key)
      .repeat(3, tween().to(0.15, { color: this.errColor }).to(0.15, { color: white }))
      .start();
  }

  gamePass() {
    this.lastDeed();
    this.after(0.5, () => this.gameVictory());
  }
}
