/** Many levels are written at once: one whose texts are half done fails alone. */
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
  writeFileSync('languages/borrowed.json', JSON.stringify({ level9001: { sound1: { ...words('你好', 'Agreed'), voice: 'man' } } }));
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
])('a file that is %s is named, and disturbs neither the game nor its borrower', (_, texts) => {
  write(9001, texts);
  expect(() => levelTable('9001', 'zh_en')).toThrow(fileOf(9001));
  expect(startTable('zh_en')).toHaveProperty('level9002.name');
  expect(reverseTable().map(({ id }) => id)).toContain('level9002.name');
  expect(levelTable('9002', 'zh_en')).toHaveProperty('level9001.sound1', 'Agreed');
});

it.each<[string, object, string, string]>([
  ['lacks it', head, 'Agreed', 'man'],
  ['only shows it', { ...head, captions: { sound1: words('你好', 'Lent') } }, 'Lent', 'man'],
  ['says it', { ...head, voice: 'granny', lines: { sound1: words('你好', 'Lent') } }, 'Lent', 'granny'],
])('a borrowed line is read and heard when its lender %s', (_, texts, text, voice) => {
  write(9001, texts);
  expect(levelTable('9002', 'zh_en')).toHaveProperty('level9001.sound1', text);
  expect(levelClips('9002').你好).toMatchObject({ voice });
});

it("a level is made from its own texts and its lenders' only", () => {
  write(9001, head);
  expect(textFilesOf('9002')).toEqual([fileOf(9002), fileOf(9001), join('languages', 'borrowed.json')]);
  expect(textFilesOf('9003')).toEqual([fileOf(9003)]);
});
