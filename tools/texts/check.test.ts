import type { LevelTexts, Words } from 'languages';
import { describe, expect, it } from 'vitest';
import { borrow } from './borrowed';
import { faultsOfLevel, faultsOfTexts, faultsOfWords } from './check';
import { allLevelFiles, interfaceTexts, levelTexts, schema } from './sources';
import { flat } from './tables';

describe('the texts of the game', () => {
  it('has every interface text in every language', () => {
    const texts = flat(interfaceTexts());
    expect(texts.length).toBeGreaterThan(186);
    expect(texts.flatMap(([key, words]) => faultsOfWords(key, words))).toEqual([]);
  });

  it('keeps what the screens fill in: places for numbers, and one amount in each reward', () => {
    for (const [key, { zh_cn, en, ja, vi }] of flat(interfaceTexts()))
      for (const text of [en, ja, vi]) {
        expect(text.split('{0}').length, key).toBe(zh_cn.split('{0}').length);
        if (key.includes('.itemName')) expect(text.match(/\d+/g), key).toEqual(zh_cn.match(/\d+/g));
      }
  });

  it('holds ready every text that a level must repeat of another', () => {
    const twins = Object.values(schema().same);
    expect(twins.filter((twin) => twin.startsWith('level') && !borrow(twin).words)).toEqual([]);
  });

  it.each(['zh_cn', 'en', 'ja', 'vi'] as const)('gives no two levels one title in %s', (language) => {
    const titles = [...levelTexts().values()].map(({ name }) => name[language].toLowerCase().replace(/[\p{P}\s]/gu, ''));
    expect(titles.filter((title, place) => titles.indexOf(title) !== place)).toEqual([]);
  });

  it.each([...allLevelFiles().keys()])('has all texts of level %s', (id) => expect(faultsOfTexts(id)).toEqual([]));
});

describe('the check', () => {
  const words = (zh_cn: string, rest: Partial<Words> = {}): Words => ({ zh_cn, en: 'Text', ja: 'テキスト', vi: 'Chữ', ...rest });
  const good: LevelTexts = {
    name: words('标题'),
    target: words('找出3只猫', { en: 'Find 3 cats', ja: '3匹', vi: '3 con' }),
    winText: words('猫赚了10000元', { en: 'It made 10,000', ja: '10,000元', vi: '10.000 tệ' }),
    lines: { sound1: words('你好'), sound2: 'sound1' },
    hints: [words('看床底下'), words('看柜子里')],
  };
  const needs = { names: { target: '3', winText: '10000' }, same: {} };

  it('is content with complete texts', () => expect(faultsOfLevel(good, needs)).toEqual([]));

  it.each<[string, Partial<LevelTexts>]>([
    ['sound1 has no text in vi', { lines: { sound1: words('你好', { vi: '' }), sound2: 'sound1' } }],
    ['winText has Chinese signs in en', { winText: words('猫：其实有四只', { en: '猫 wins' }) }],
    ['hint 2 has no text in ja', { hints: [words('看床底下'), words('看柜子里', { ja: undefined })] }],
    ['"看床底下。" ends with a full stop', { hints: [words('看床底下。'), words('看柜子里')] }],
    ['"1、看" must begin like "1. "', { hints: [words('1、看'), words('看柜子里')] }],
    ['a hint holds "#"', { hints: [words('看床底下'), words('看#里')] }],
    ['target must name 3', { target: words('找出三只猫') }],
    ['winText must name 10000 in en', { winText: words('猫赚了10000元') }],
    ['name has 6 characters', { name: words('标题标题标题') }],
    ['Nobody has the voice "dragon"', { voice: 'dragon' }],
    ['Nobody can look "square"', { voice: 'square woman' }],
    ['Taiwan may write "只吃面"', { winText: words('他只吃面') }],
    ['Taiwan may write "他又喂桌子"', { winText: words('喂？他又喂桌子') }],
    [
      '"woman" and "woman" sound alike',
      {
        voices: { friend: 'woman' },
        lines: { sound1: { ...words('你好'), voice: 'woman' }, sound2: { ...words('再见'), voice: 'friend' } },
      },
    ],
    ['two speakers', { lines: { sound1: words('你好'), sound2: { ...words('你好'), voice: 'man' } } }],
  ])('tells: %s', (fault, change) => {
    expect(faultsOfLevel({ ...good, ...change }, needs).join('\n')).toContain(fault);
  });

  it('compares with the lines of other levels, as far as they are built', () => {
    const borrows = { ...needs, same: { sound1: 'level2.sound9', sound2: 'level3.sound1' } };
    expect(faultsOfLevel(good, borrows, { level2: { sound9: words('再见') } })).toEqual(['sound1 must repeat level2.sound9: 再见']);
  });

  it('lets a text quote the characters that a picture shows', () => {
    expect(faultsOfWords('hint', words('点“福”字', { en: 'Tap the sign "福"', vi: 'Bấm chữ “福”' }))).toEqual([]);
  });
});
