/** What PixiJS would keep for every texture that it has ever shown. */
import { BatchTextureArray, GCManagedHash } from 'pixi.js';

const { clear } = BatchTextureArray.prototype;

/** It empties a batch to use it again, but leaves the textures' keys in it. */
BatchTextureArray.prototype.clear = function () {
  clear.call(this);
  this.ids = {};
};

const { remove } = GCManagedHash.prototype;

/** It only crosses out what the graphics card has given back, and clears up after ten thousand. */
GCManagedHash.prototype.remove = function (item, ...words) {
  remove.call(this, item, ...words);
  if (!this.items[item.uid]) delete this.items[item.uid];
};
