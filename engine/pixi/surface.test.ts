/*
 * Draws into a surface's shape, shows it, and compares the index lists the mesh then holds. One
 * test changes the number of triangles widely, the other checks that small changes keep the very
 * same list. The navigator is stubbed before the imports because PixiJS asks for it while loading.
 */
import { expect, test, vi } from 'vitest';

test('what is shown is what was drawn last, also when its lists had to grow meanwhile', async () => {
  vi.stubGlobal('navigator', { userAgent: '' });
  const { Texture } = await import('pixi.js');
  const { Surface } = await import('./surface');
  const surface = new Surface(Texture.EMPTY);
  const { shape } = surface;
  for (const count of [40, 400, 46, 300, 12]) {
    for (const order of [0, 2]) {
      shape.clear();
      // Whoever draws may ask for more room than he needs in the end.
      shape.reserve(0, count * (1 + order));
      for (let i = 0; i < count; i++) {
        const corners = [0, 1, 2].map(() => shape.corner(i, i, 0, 0));
        // Order 2 turns the corners round, so the second drawing of a count differs from the first
        // and stale indices would show.
        shape.triangle(corners[order], corners[1], corners[2 - order]);
      }
      surface.show();
      expect(surface.mesh.geometry.indices.subarray(0, count * 3)).toEqual(shape.indices.subarray(0, count * 3));
    }
  }
});

test('a limb that bends and straightens again soon keeps its lists', async () => {
  vi.stubGlobal('navigator', { userAgent: '' });
  const { Texture } = await import('pixi.js');
  const { Surface } = await import('./surface');
  const surface = new Surface(Texture.EMPTY);
  const { shape } = surface;
  const listsAfter = (triangles: number) => {
    shape.clear();
    for (let i = 0; i < triangles; i++) shape.triangle(0, 0, 0);
    for (let i = 0; i < triangles; i++) shape.corner(i, i, 0, 0);
    surface.show();
    return surface.mesh.geometry.indices;
  };
  const bent = listsAfter(128);
  // 128 triangles get room for 152, and 40 accept up to 40 * 4 + 64 = 224, so nothing is replaced.
  expect(listsAfter(40)).toBe(bent);
  expect(listsAfter(128)).toBe(bent);
});
