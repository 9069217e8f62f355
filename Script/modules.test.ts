import { beforeEach, expect, it, vi } from 'vitest';

const modules = import.meta.glob(['./**/*.ts', '!./**/*.test.ts', '!./{main,page}.ts']);

beforeEach(() => void vi.resetModules());

/** A class can't be extended before its module has run: a circle of imports would break the game for whoever enters it there. */
it.each(Object.entries(modules))('%s can be the first to load', async (_name, load) => {
  await expect(load()).resolves.toBeDefined();
});
