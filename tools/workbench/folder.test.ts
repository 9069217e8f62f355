import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { typeFaults } from './folder';

test("a folder's types are checked against what it imports, whose own faults are not told", () => {
  const place = mkdtempSync(join(tmpdir(), 'types-'));
  onTestFinished(() => rmSync(place, { recursive: true }));
  mkdirSync(join(place, 'own'));
  writeFileSync(join(place, 'other.ts'), "export const count: number = 'many';");
  writeFileSync(join(place, 'own/script.ts'), "import { count } from '../other';\nexport const name: string = count;");
  expect(typeFaults(join(place, 'own'))).toEqual([expect.stringMatching(/script\.ts:2: Type 'number' is not assignable/)]);
});
