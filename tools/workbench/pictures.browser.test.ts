import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import sharp from 'sharp';
import { expect, inject, onTestFinished, test } from 'vitest';
import { takePictures } from './pictures';

async function take(levels: number[], only?: string[]) {
  const folder = mkdtempSync(join(tmpdir(), 'pictures-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const wanted = { language: 'en', size: [375, 667] as const, after: 0.8, outlined: false, only, folder };
  return { folder, ...(await takePictures(inject('game'), levels, wanted)) };
}

test('every move of a solution has a frame of its own, and none is blank', async () => {
  const { folder, faults } = await take([4098]);
  expect(faults.get(4098)).toEqual([]);
  const files = readdirSync(join(folder, '4098')).map((file) => join(folder, '4098', file));
  expect(files.map((file) => basename(file).split('-')[0])).toEqual(expect.arrayContaining(['sheet', 'start', '1', '14', 'end']));
  expect(new Set(files.map((file) => readFileSync(file, 'base64'))).size).toBe(files.length);
  for (const file of files) expect((await sharp(file).stats()).entropy, file).toBeGreaterThan(4);
});

test('a level that does not begin costs the others of a contact sheet nothing', async () => {
  const { folder, files, faults } = await take([9999, 4098], ['start']);
  expect([faults.get(9999)?.length, faults.get(4098)?.length]).toEqual([1, 0]);
  expect(files).toEqual([join(folder, 'contact-9999-4098-en-375x667.jpg')]);
});
