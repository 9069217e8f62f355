import { BatchTextureArray } from 'pixi.js';

const { clear } = BatchTextureArray.prototype;

/** PixiJS empties a batch to use it again, but leaves a key in it for every texture that it has ever shown. */
BatchTextureArray.prototype.clear = function () {
  clear.call(this);
  this.ids = {};
};
