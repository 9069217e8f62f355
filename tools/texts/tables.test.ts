import { i18data } from 'Script/Core/Data/i18Data';
import { describe, expect, it } from 'vitest';
import { languageTables, levelClips, levelTable, startTable, type Table } from '.';
import { schema } from './sources';
import { traditional } from './traditional';

const look = (table: Table, key: string) => key.split('.').reduce<Table | string>((at, name) => (at as Table)[name], table);

describe('the language tables', () => {
  const tables = languageTables();

  it.each([
    ['zh_cn', 'Toast.text2', '已经是最后一关了'],
    ['zh_cht', 'ui.back_popup.tips', '點選返回，目前關卡進度將不會儲存'],
    ['zh_cht', 'added.load_timed_out', '資源載入超時，請檢查網路後再試'],
    ['zh_cht', 'ui.setting_popup.title', '設定'],
    ['zh_cht', 'level4096.answer4', '烏龜'],
    ['zh_en', 'game_type.fun_jokes', 'Wild ideas'],
    ['zh_jp', 'ui.game_win_popup.text1', 'レベル'],
    ['zh_jp', 'level4080.answer9', 'ウサギ'],
    ['zh_ve', 'Toast.text3', 'Chúc mừng! '],
  ] as const)('%s %s', (code, key, text) => expect(look(tables[code], key)).toBe(text));

  it("uses Taiwan's words, but not its programmers' for everyday things", () => {
    expect(traditional('相亲对象坐出租车，打开菜单，理了头发送来视频')).toBe('相親對象坐計程車，打開菜單，理了頭髮送來影片');
  });

  it.each([
    ['水放干了，“面馆”的菜花干净', '水放乾了，「麵館」的花椰菜乾淨'],
    ['12只猫，一只只往下拉', '12隻貓，一隻隻往下拉'],
    ['取走气球后，外卖员打开空调', '取走氣球後，外送員打開冷氣'],
  ])('knows where a character or a word is another one in Taiwan: %s', (simplified, taiwan) =>
    expect(traditional(simplified)).toBe(taiwan),
  );

  it('gives a level its lines in one text, and its borrowed words', () => {
    expect(look(levelTable('7004', 'zh_en'), 'level7004.answerText')).toMatch(/^1\. .+\n2\. .+\n[\s\S]+\n12\. .+$/);
    expect(look(levelTable('4096', 'zh_jp'), 'level4080.answer9')).toBe('ウサギ');
  });

  it('needs only titles before a level is entered', () => {
    expect(Object.keys(startTable('zh_en').level7004)).toEqual(['name']);
  });

  const unstaged = `3038 3132 3253 3262 3282 3285 3304 4056 5072 5093 5101 5104 5112
    6040 6107 6110 6111 6120 6125 6127 7035 7049 7082 7105 7106 7117`.split(/\s+/);

  it('holds the levels that are only written, and makes no player load them', () => {
    const groups = unstaged.map((id) => `level${id}`);
    for (const table of Object.values(tables)) expect(groups.flatMap((group) => Object.keys(table[group]))).toHaveLength(651);
    expect(Object.keys(startTable('zh_en')).filter((group) => groups.includes(group))).toEqual([]);
  });

  it('searches the first 183 levels in an order of their own, and all others behind them', () => {
    const { order } = schema();
    const groups = Object.keys(tables.zh_cn).filter((group) => group.startsWith('level'));
    expect(order).toHaveLength(183);
    expect(groups.slice(0, 183)).toEqual(order.map((id) => `level${id}`));
  });

  it('finds a key by its Chinese text, the first in the order of the tables', () => {
    const keyOf = (text: string) => i18data.i18data.find(({ ZH_CN }) => ZH_CN === text)?.id;
    expect(keyOf('时间：')).toBe('common.time');
    expect(keyOf('设置')).toBe('ui.start_scene.btn_setting');
    expect(keyOf('兔子')).toBe('level4080.answer9');
  });
});

describe('the clips of a level', () => {
  it("names a line's clip by its Chinese sentence and knows its length", () => {
    const clip = levelClips('7004')['叫什么爷爷，叫哥！'];
    expect(clip).toMatchObject({ voice: 'grandpa', mood: 'smug', line: expect.stringMatching(/^jiao4 ?shen2/) });
    expect(clip.seconds).toBeGreaterThan(1);
    expect(clip.seconds).toBeLessThan(4);
  });
});
