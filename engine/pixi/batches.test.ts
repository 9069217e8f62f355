import type { TextureSource } from 'pixi.js';
import { expect, test, vi } from 'vitest';

test('an emptied batch knows none of the textures that it has shown', async () => {
  vi.stubGlobal('navigator', { userAgent: '' });
  const { BatchTextureArray } = await import('pixi.js');
  await import('./batches');
  const batch = new BatchTextureArray();
  batch.textures[0] = { uid: 7 } as TextureSource;
  batch.ids[7] = 0;
  batch.count = 1;
  batch.clear();
  expect([batch.ids, batch.textures, batch.count]).toEqual([{}, [null], 0]);
});
