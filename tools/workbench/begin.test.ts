import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, dirname, join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { faultsOfLevel } from '../texts/check';
import { beginLevel } from './begin';
import { typeFaults } from './folder';

test('a level begins with what the guide shows, in which nothing is wrong', () => {
  const place = mkdtempSync(join(tmpdir(), 'begun-'));
  onTestFinished(() => rmSync(place, { recursive: true }));
  const files = beginLevel(1099, place);
  expect(files.map((file) => basename(file))).toEqual(['texts.json', 'scene.tsx', 'LevelRaver_1099.ts', 'solution.ts']);
  expect(files.filter((file) => readFileSync(file, 'utf8').includes('7099'))).toEqual([]);
  expect(faultsOfLevel(JSON.parse(readFileSync(files[0], 'utf8')), { same: {}, names: {} })).toEqual([]);
  expect(typeFaults(dirname(files[0]))).toEqual([]);
  expect(() => beginLevel(1099, place)).toThrow('is there already');
});
