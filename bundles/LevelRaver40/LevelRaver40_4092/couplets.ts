/*
 * Lets the player put six halves, in three pairs, into their right places. `CLPosAll` holds the
 * place each half owns, whatever the finger is doing with it: `trade` swaps two owners, and
 * `slideHome` moves a tile to the place it owns. Each release checks all six, and when all are
 * right the listeners go and `solved` is called, once.
 */
import { isSlip } from 'Script/Core/UI/Base/tap';
import type { Drag, LevelDramaBase } from 'Script/Game/Level';
import type { Point } from 'engine';

/** The halves of the two scrolls and of the banner, each with where it belongs. */
const halves: Record<string, { tile: string; partner: string; solved: Point }> = {
  HM: { tile: '#new_text_14_1', partner: 'YX', solved: { x: 0, y: 50 } },
  YX: { tile: '#new_text_14_3', partner: 'HM', solved: { x: 0, y: -50 } },
  YT: { tile: '#new_text_14_4', partner: 'CL', solved: { x: 0, y: 50 } },
  CL: { tile: '#new_text_14_6', partner: 'YT', solved: { x: 0, y: -50 } },
  JX: { tile: '#new_text_14_7', partner: 'GZ', solved: { x: -30, y: 0 } },
  GZ: { tile: '#new_text_14_8', partner: 'JX', solved: { x: 30, y: 0 } },
};
const keys = Object.keys(halves);

/** The good wishes around the door hang the wrong way round. A half that is tapped, or dragged over its partner, trades places with it. */
export class Couplets {
  /** The place that each half owns now. */
  private readonly CLPosAll = new Map(keys.map((key) => [key, halves[halves[key].partner].solved]));
  /**
   * Partners still sliding after a trade. While listed they cannot be traded again, or a finger
   * resting on them would swap the pair back and forth.
   */
  private readonly makingWay = new Set<string>();
  private isDragged = false;

  constructor(
    private readonly level: LevelDramaBase,
    private readonly solved: () => void,
  ) {}

  touchCL() {
    for (const key of keys) {
      const tile = this.tileOf(key);
      // Each touch starts as a tap until `follow` sees it move far enough.
      tile.on('touchstart', () => (this.isDragged = false), this);
      tile.on('touchmove', (event) => this.follow(key, event), this);
      tile.on('touchend', () => this.lift(key), this);
      tile.on('touchcancel', () => this.release(key), this);
    }
  }

  private follow(key: string, event: Drag) {
    const { delta, location } = event;
    const tile = this.tileOf(key);
    const { partner } = halves[key];
    // Once true it stays true for this touch, so returning to the start does not turn a drag into
    // a tap.
    this.isDragged ||= !isSlip(event);
    // Finger movement is divided by the parent's scale: at scale 2, 10 units of travel move the
    // tile by 5, which keeps it under the finger.
    const zoom = tile.parent?.scale ?? 1;
    tile.setPosition(tile.x + delta.x / zoom, tile.y + delta.y / zoom);
    tile.zIndex = 1;
    if (!this.makingWay.has(partner) && this.tileOf(partner).contains(location)) this.trade(key);
  }

  /**
   * Only the partner slides now; the held half goes to its new place on release.
   */
  private trade(key: string) {
    const { partner } = halves[key];
    const [own, other] = [this.placeOf(key), this.placeOf(partner)];
    this.CLPosAll.set(key, other).set(partner, own);
    this.level.playSoundAsync('~page');
    this.makingWay.add(partner);
    this.level.after(this.slideHome(partner), () => this.makingWay.delete(partner));
  }

  private lift(key: string) {
    if (!this.isDragged && !this.makingWay.has(halves[key].partner)) this.trade(key);
    this.release(key);
  }

  private release(key: string) {
    this.slideHome(key);
    const arrow = this.tileOf(key).parent?.child('swapMe');
    // Compares the point objects themselves, not their numbers, so `CLPosAll` must keep holding
    // the very points from `halves`; copies would never match.
    if (arrow) arrow.active = this.placeOf(key) !== halves[key].solved;
    if (!keys.every((one) => this.placeOf(one) === halves[one].solved)) return;
    for (const one of keys) {
      // Off before `solved`, so a finished couplet can no longer be pulled apart.
      this.tileOf(one).offOwner(this);
      this.slideHome(one);
    }
    this.solved();
  }

  private slideHome(key: string) {
    const tile = this.tileOf(key);
    const { x, y } = this.placeOf(key);
    tile.zIndex = 0;
    // Stops an older slide, which would otherwise fight with the new one. The returned seconds
    // tell `trade` when the partner has arrived.
    tile.stopTweens();
    return this.level.moveTo(tile, x, y, 0.1);
  }

  private placeOf(key: string) {
    return this.CLPosAll.get(key) as Point;
  }

  private tileOf(key: string) {
    return this.level.nodeOf(halves[key].tile);
  }
}
