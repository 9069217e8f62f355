import { type BatchableMesh, Batcher, type Mesh } from 'pixi.js';

/** Meshes whose corners have been joined in another way since they were last drawn. */
export const rejoined = new WeakSet<Mesh>();

const { updateElement } = Batcher.prototype;

/** Of a mesh that has changed PixiJS only takes over where its corners are: old triangles would tear the new form. */
Batcher.prototype.updateElement = function (element) {
  updateElement.call(this, element);
  const mesh = element as BatchableMesh;
  if (!rejoined.delete(mesh.renderable as Mesh)) return;
  this.packIndex(mesh, this.indexBuffer, mesh._indexStart, mesh._attributeStart / this['vertexSize']);
  this.geometry.indexBuffer.update(this.indexSize * this.indexBuffer.BYTES_PER_ELEMENT);
};
