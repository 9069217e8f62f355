/** A level whose texts are half done fails alone, with those that borrow from it. */
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { levelClips, levelTable, reverseTable, startTable } from '.';
import { textFilesOf } from './sources';

const project = process.cwd();
const folder = mkdtempSync(join(tmpdir(), 'texts-'));
const words = (zh_cn: string, en = 'Text') => ({ zh_cn, en, ja: 'テキスト', vi: 'Chữ' });
const head = { name: words('标题'), target: words('目标'), winText: words('赢了') };
const fileOf = (id: number) => join('bundles', 'LevelRaver90', `LevelRaver90_${id}`, 'texts.json');

function write(id: number, texts: object | string) {
  mkdirSync(join(fileOf(id), '..'), { recursive: true });
  writeFileSync(fileOf(id), typeof texts === 'string' ? texts : JSON.stringify(texts));
}

beforeAll(() => {
  cpSync('languages', join(folder, 'languages'), { recursive: true });
  process.chdir(folder);
  write(9002, { ...head, borrowed: ['level9001.sound1'] });
  write(9003, head);
});
afterAll(() => {
  process.chdir(project);
  rmSync(folder, { recursive: true });
});

it.each<[string, object | string]>([
  ['empty', ''],
  ['cut off', '{ "name": { "zh_cn": "标'],
  ['just begun', {}],
  ['without Chinese', { ...head, lines: { sound1: { en: 'Hi' } } }],
  ['going round in circles', { ...head, lines: { sound1: 'sound2', sound2: 'sound1' } }],
  ['with hints that are no list', { ...head, hints: words('看') }],
])('a file that is %s is named, and disturbs neither the game nor other levels', (_, texts) => {
  write(9001, texts);
  expect(() => levelTable('9001', 'zh_en')).toThrow(fileOf(9001));
  expect(startTable('zh_en')).toHaveProperty('level9002.name');
  expect(reverseTable().map(({ id }) => id)).toContain('level9002.name');
  expect(levelTable('9003', 'zh_en')).toHaveProperty('level9003.name');
  expect(() => levelTable('9002', 'zh_en')).toThrow(fileOf(9001));
});

it('a borrowed line is read and heard as its lender says it', () => {
  write(9001, { ...head, voice: 'granny', lines: { sound1: words('你好', 'Lent') } });
  expect(levelTable('9002', 'zh_en')).toHaveProperty('level9001.sound1', 'Lent');
  expect(levelClips('9002').你好).toMatchObject({ voice: 'granny' });
});

it('a borrowed line that its lender lacks is named', () => {
  write(9001, head);
  expect(() => levelTable('9002', 'zh_en')).toThrow('"level9001.sound1" is borrowed');
});

it("a level is made from its own texts and its lenders' only", () => {
  write(9001, head);
  expect(textFilesOf('9002')).toEqual([fileOf(9002), fileOf(9001)]);
  expect(textFilesOf('9003')).toEqual([fileOf(9003)]);
});
