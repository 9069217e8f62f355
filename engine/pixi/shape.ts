/** Corners and triangles that grow into one mesh. The lists are used again for every frame. */
export class Shape {
  positions = new Float32Array(64);
  uvs = new Float32Array(64);
  indices = new Uint32Array(96);
  /** How many of them count. */
  corners = 0;
  triangles = 0;
  /** Another number for almost every other way to join the corners. */
  joints = 0;

  clear() {
    this.corners = 0;
    this.triangles = 0;
    this.joints = 0;
  }

  /** Makes room, so that the lists hold at least so many. */
  reserve(corners: number, triangles: number) {
    if (corners * 2 > this.positions.length) {
      this.positions = grown(this.positions, corners * 2);
      this.uvs = grown(this.uvs, corners * 2);
    }
    if (triangles * 3 > this.indices.length) this.indices = grown(this.indices, triangles * 3);
  }

  /** Answers with the corner's number. */
  corner(x: number, y: number, u: number, v: number): number {
    const at = this.corners * 2;
    if (at === this.positions.length) this.reserve(this.corners + 1, 0);
    this.positions[at] = x;
    this.positions[at + 1] = y;
    this.uvs[at] = u;
    this.uvs[at + 1] = v;
    return this.corners++;
  }

  triangle(a: number, b: number, c: number) {
    const at = this.triangles * 3;
    if (at === this.indices.length) this.reserve(0, this.triangles + 1);
    this.indices[at] = a;
    this.indices[at + 1] = b;
    this.indices[at + 2] = c;
    this.triangles++;
    this.join(a + 7 * b + 31 * c);
  }

  /** Whoever writes triangles into the list himself tells that they are others, by any number that goes with them. */
  join(way: number) {
    this.joints = (Math.imul(this.joints, 31) + way) | 0;
  }

  quad(a: number, b: number, c: number, d: number) {
    this.triangle(a, b, c);
    this.triangle(a, c, d);
  }
}

function grown<List extends Float32Array | Uint32Array>(list: List, least: number): List {
  const larger = new (list.constructor as new (length: number) => List)(Math.max(least, list.length * 2));
  larger.set(list);
  return larger;
}
