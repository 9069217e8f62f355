import { Mesh, MeshGeometry, type Texture } from 'pixi.js';
import { rejoined } from './joined';
import { Shape } from './shape';

/** Some more than needed now, and not many times what is needed: a limb that bends takes three times what it takes when straight. */
const roomFor = (count: number) => Math.ceil((count * 1.15) / 8) * 8;
const fits = (count: number, room: number) => count <= room && room <= count * 4 + 64;

class LiveMesh extends Mesh<MeshGeometry> {
  changed() {
    this.onViewUpdate();
  }
}

/**
 * A mesh that takes another form every frame. Its lists keep their lengths as long as there is room, since PixiJS sets
 * up the whole picture anew whenever one of them changes.
 */
export class Surface {
  readonly shape = new Shape();
  readonly mesh: LiveMesh;
  private readonly geometry = new MeshGeometry({ positions: new Float32Array(0), uvs: new Float32Array(0), indices: new Uint32Array(0) });
  private corners = 0;
  private triangles = 0;
  private drawn = 0;
  private joints = 0;
  /** The shape's lists that the mesh looks into. */
  private positions: Float32Array | undefined;
  private indices: Uint32Array | undefined;

  constructor(texture: Texture) {
    this.geometry.batchMode = 'batch';
    this.mesh = new LiveMesh({ geometry: this.geometry, texture });
  }

  /** Shows what the shape holds now. */
  show() {
    const { shape } = this;
    // What was drawn before and is no more becomes triangles without extent.
    if (shape.triangles < this.drawn) shape.indices.fill(0, shape.triangles * 3, this.drawn * 3);
    this.drawn = shape.triangles;
    if (shape.joints !== this.joints) rejoined.add(this.mesh);
    this.joints = shape.joints;
    if (!fits(shape.corners, this.corners) || !fits(shape.triangles, this.triangles) || this.isLeftBehind) this.makeRoom();
    this.mesh.changed();
  }

  /** The shape took longer lists for itself while it was drawn, so the old ones hold what was drawn before. */
  private get isLeftBehind() {
    return this.positions !== this.shape.positions || this.indices !== this.shape.indices;
  }

  private makeRoom() {
    const { shape, geometry } = this;
    this.corners = roomFor(shape.corners);
    this.triangles = roomFor(shape.triangles);
    shape.reserve(this.corners, this.triangles);
    this.positions = shape.positions;
    this.indices = shape.indices;
    geometry.positions = shape.positions.subarray(0, this.corners * 2);
    geometry.uvs = shape.uvs.subarray(0, this.corners * 2);
    geometry.indices = shape.indices.subarray(0, this.triangles * 3);
  }

  destroy() {
    if (!this.mesh.destroyed) this.mesh.destroy();
    this.geometry.destroy(true);
  }
}
