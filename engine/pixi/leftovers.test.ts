import type { GlTexture, TextureSource, WebGLRenderer } from 'pixi.js';
import { beforeAll, expect, test, vi } from 'vitest';

let pixi: typeof import('pixi.js');

beforeAll(async () => {
  vi.stubGlobal('navigator', { userAgent: '' });
  pixi = await import('pixi.js');
  await import('./leftovers');
});

test('an emptied batch knows none of the textures that it has shown', () => {
  const batch = new pixi.BatchTextureArray();
  batch.textures[0] = { uid: 7 } as TextureSource;
  batch.ids[7] = 0;
  batch.count = 1;
  batch.clear();
  expect([batch.ids, batch.textures, batch.count]).toEqual([{}, [null], 0]);
});

test('a texture that the graphics card has given back leaves no place behind', () => {
  const renderer = { uid: 1, gc: { now: 0, addResourceHash() {} } } as unknown as WebGLRenderer;
  const managed = new pixi.GCManagedHash<TextureSource>({ renderer, type: 'resource', name: 'textures' });
  const [kept, freed] = [1, 2].map(() => new pixi.TextureSource());
  for (const source of [kept, freed]) {
    managed.add(source);
    source._gpuData[renderer.uid] = { destroy() {} } as GlTexture;
  }
  freed.unload();
  expect(Object.keys(managed.items)).toEqual([String(kept.uid)]);
});
