/*
 * Turns a swipe over its node into cuts through pictures. While the finger moves, the line is kept
 * in world coordinates, checked against the red areas and drawn dashed. When the touch ends, each
 * picture that the line crosses from edge to edge is cut, and the pieces spring aside. The flyFlag
 * of a piece hands it from the cutting to the springing, and the list of textures, filled in
 * start, grows with the pieces.
 */
import { Component, component, Node, type Point, type SpriteFrame, stage, stored, type TouchEvent, tween } from 'engine';
import type { Graphics } from 'engine/drawing';
import { PointUtils } from '../../Utils/PointUtils';
import { PolygonUtil } from './PolygonUtil';
import { TexturePlusNew } from './TexturePlusNew';

const dash = 100;
const gap = 20;
const spring = { way: 20, seconds: 0.1 };

/** A swipe over its node cuts pictures apart. Its parent emits "split" after each cut; "splitOff" on its node ends the cutting. */
@component('UISplitTexture')
export class UISplitTexture extends Component {
  /** Parent of the pieces that cuts make. */
  @stored textureRoot: Node | null = null;
  @stored graphics: Graphics | null = null;
  @stored texturePlus: TexturePlusNew[] = [];
  /** All that can be cut now. */
  textures: TexturePlusNew[] = [];
  picArr: (SpriteFrame | null)[] = [];
  /** What a cut must not cross, in the world. */
  redAreas: Point[][] | undefined;
  /**
   * Whether the line as last drawn may cut: set by each move, read when the touch ends.
   */
  isSplit = true;
  gameOver = false;
  startPoint: Point = { x: 0, y: 0 };
  endPoint: Point = { x: 0, y: 0 };

  override start() {
    // A copy, so that the pieces which cuts add later do not end up in the stored list.
    this.textures = [...this.texturePlus];
    this.picArr = this.textures.map(({ texture }) => texture);
    this.node.on('touchstart', this.onTouchStart, this);
    this.node.on('touchmove', this.onTouchMove, this);
    this.node.on('touchend', this.onTouchEnd, this);
    this.node.on('touchcancel', this.onTouchEnd, this);
    this.node.on('splitOff', () => (this.gameOver = true), this);
    this.scheduleOnce(() => this.readRedAreas(), 0.5);
  }

  /** The scene's script names them, once it has laid itself out. */
  private readRedAreas() {
    const script = stage.canvas?.node.components.find((other) => 'redAreas' in other);
    // Without such a script, areas that were set on this component directly stay in force.
    this.redAreas = (script as { redAreas?: Point[][] } | undefined)?.redAreas ?? this.redAreas;
  }

  private onTouchStart({ location }: TouchEvent) {
    this.startPoint = location;
  }

  private onTouchMove({ location }: TouchEvent) {
    this.endPoint = location;
    // Only an area that the line crosses from edge to edge forbids the cut; a line that ends
    // inside one does not count. Without areas everything may be cut.
    this.isSplit = !this.redAreas?.some((area) => PolygonUtil.lineCutPolygon(this.startPoint, location, area).length > 0);
    if (this.graphics) this.graphics.strokeColor = this.isSplit ? '#00ff00' : '#ff0000';
    this.drawDashedLine(this.startPoint, location);
  }

  private onTouchEnd({ location }: TouchEvent) {
    this.graphics?.clear();
    this.endPoint = location;
    if (!this.isSplit || this.gameOver) return;
    this.useLineCutPolygon(this.startPoint, location);
    this.onClickFly();
  }

  useLineCutPolygon(from: Point, to: Point, isWorld = true) {
    // The loop runs over a copy because splitTexture adds to the list meanwhile; a new piece is
    // thus not cut again by the same swipe.
    for (const picture of [...this.textures].reverse()) {
      // Outlines are in their own node's coordinates, so a line in the world has to be converted
      // for each picture anew.
      const [p1, p2] = [from, to].map((point) => (isWorld ? picture.node.toLocal(point) : point));
      const pieces = PolygonUtil.lineCutPolygon(p1, p2, picture.polygon);
      if (pieces.length > 0) this.splitTexture(picture, pieces);
    }
  }

  /** The picture keeps the first piece. What lies on another one goes with that. */
  splitTexture(picture: TexturePlusNew, [first, ...others]: Point[][]) {
    // A piece takes over the place, turn and scale of the picture, so its polygon can stay in the
    // same local coordinates and still fits the cut. For this, textureRoot has to share the
    // coordinates of the picture's parent.
    const { position, angle, scaleX, scaleY } = picture.node;
    Object.assign(picture, { polygon: first, flyFlag: true });
    for (const polygon of others) {
      const node = Object.assign(new Node('piece'), { position, angle, scaleX, scaleY });
      // The polygon given here also keeps onLoad from making the piece a whole picture again.
      this.textures.push(node.addComponent(TexturePlusNew, { frame: picture.texture, polygon, flyFlag: true }));
      node.parent = this.textureRoot ?? picture.node.parent;
      for (const child of [...picture.node.children].reverse())
        if (PolygonUtil.relationPointToPolygon(child.position, polygon) === 0) child.parent = node;
    }
  }

  onClickFly() {
    const flying = this.textures.filter(({ flyFlag }) => flyFlag).reverse();
    for (const [i, piece] of flying.entries()) {
      piece.flyFlag = false;
      const { x, y } = PointUtils.extendVector(this.getPolygonCenter(piece), spring.way);
      const move = tween(piece.node).by(spring.seconds, { x, y });
      // One piece alone reports, once it has arrived, so a cut through several pictures is told
      // once.
      if (i === 0) move.call(() => this.node.parent?.emit('split'));
      move.start();
    }
  }

  /** The direction from the cut to a piece, one unit long. */
  getPolygonCenter({ node, polygon }: TexturePlusNew): Point {
    const { startPoint, endPoint } = this;
    // Corners on the cut add 0, those left of the swipe a positive amount. For a swipe to the
    // right by (300, 0), the piece above gets side 1 and the direction (0, 1), the one below (0,
    // -1).
    const side = Math.sign(polygon.reduce((sum, corner) => sum + PolygonUtil.ab_cross_ac(startPoint, endPoint, node.toWorld(corner)), 0));
    const { x, y } = PointUtils.getVector(startPoint, endPoint);
    return PointUtils.vectorToVectorUnit({ x: -y * side, y: x * side });
  }

  drawDashedLine(from: Point, to: Point) {
    const way = PointUtils.getVector(from, to);
    const length = Math.hypot(way.x, way.y);
    // Divides by the length, but a line without length never gets here, as the loop below does not
    // run.
    const at = (far: number) => ({ x: from.x + (way.x * far) / length, y: from.y + (way.y * far) / length });
    this.graphics?.clear();
    for (let far = 0; far < length; far += dash + gap) this.stroke(at(far), at(Math.min(length, far + dash)));
  }

  drawLine(from: Point, to: Point) {
    this.graphics?.clear();
    this.stroke(from, to);
  }

  getTextureByNode(node: Node): TexturePlusNew | undefined {
    return this.textures.filter((picture) => picture.node === node).pop();
  }

  private stroke(...ends: Point[]) {
    const pen = this.graphics;
    // The pen draws in its own node's coordinates. Strokes add up until the next clear, which is
    // why a dashed line clears once, before its first dash.
    pen?.polyline(ends.map((point) => pen.node.toLocal(point))).stroke();
  }
}
