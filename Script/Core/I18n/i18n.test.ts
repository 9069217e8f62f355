/*
 * Follows a text from the language tables to the screen: choosing the language, looking up
 * phrases, adding and dropping those of a level, and the label and sprite that show the result.
 * The tables and the current language live in the shared `i18n` object, so they are set anew
 * before each test. The manager is new each time as well, and getInstance is swapped to hand it to
 * the components.
 */
import { openBareStage } from 'Script/Core/bare-stage';
import { Label, log, Node, Sprite, SpriteFrame, stage, system, Texture } from 'engine';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { picture } from '../bare-stage';
import { grouped } from './grouped';
import { LocalizedLabel } from './LocalizedLabel';
import { LocalizedSprite } from './LocalizedSprite';
import { i18n, PolyglotManager } from './PolyglotManager';
import { phraseKeyOf, setInterfacePhrases, setLevelPhrases } from './phraseKeys';

let polyglot: PolyglotManager;
const original = PolyglotManager.getInstance;

beforeEach(async () => {
  await openBareStage();
  // init returns early for the language already in use, so one left over from the test before
  // would leave the new manager without phrases.
  i18n.curLanguage = undefined;
  i18n.languages = {
    zh_cn: { ui: { hello: '你好', list: ['一'] as never, odd: 3 as never } },
    zh_en: { ui: { hello: 'Hello\\nyou' } },
  };
  polyglot = new PolyglotManager();
  PolyglotManager.getInstance = () => polyglot;
});
afterEach(() => {
  PolyglotManager.getInstance = original;
});

it.each([
  [',', 9999, '9999'],
  [',', 100_000_000, '100,000,000'],
  ['.', -12_742, '-12.742'],
])('long numbers are grouped by "%s": %d', (thousands, value, text) => {
  // Has to stand before init, which reads the table at that moment.
  i18n.languages.zh_cn = { added: { thousands } };
  polyglot.init('zh_cn');
  expect(grouped(value)).toBe(text);
});

it.each([
  ['zh-CN', 'zh_cn'],
  ['zh-TW', 'zh_cht'],
  ['zh-HK', 'zh_cht'],
  ['zh-mo', 'zh_cht'],
  ['zh-Hant', 'zh_cht'],
  ['ja-JP', 'zh_jp'],
  ['vi-VN', 'zh_ve'],
  ['fr-FR', 'zh_en'],
  ['en-US', 'zh_en'],
])('a phone that speaks %s reads %s', (language, code) => {
  const before = system.language;
  system.language = language;
  polyglot.initByLabel();
  expect(i18n.curLanguage).toBe(code);
  system.language = before;
});

it('answers with the phrase, or with the key where there is none', () => {
  // No language has been chosen and no Chinese loaded, so there is nothing to ask, and not even
  // the key comes back.
  expect([polyglot.t('ui.hello'), polyglot.t_CN('ui.hello')]).toEqual([undefined, undefined]);
  polyglot.loadChinese();
  polyglot.init('zh_en');
  // The two characters \n in a phrase become a line break, but a missing key returns untouched.
  // "ui" is a branch and no phrase, so it counts as missing.
  expect(['ui.hello', 'ui', 'a\\nb'].map((key) => polyglot.t(key))).toEqual(['Hello\nyou', 'ui', 'a\\nb']);
  expect(['ui.hello', 'ui.list.0', 'ui.odd'].map((key) => polyglot.t_CN(key))).toEqual(['你好', '一', 'ui.odd']);
  // There is no table for this language, so the store is emptied and every key answers for itself.
  polyglot.init('zh_jp');
  expect(polyglot.t('ui.hello')).toBe('ui.hello');
});

it('words that come with a level are known in their language, and go with it', () => {
  polyglot.loadChinese();
  polyglot.init('zh_en');
  polyglot.extend('zh_en', { level1: { target: 'Win' } });
  polyglot.extend('zh_cn', { level1: { target: '赢' } });
  expect([polyglot.t('level1.target'), polyglot.t_CN('level1.target'), polyglot.t('ui.hello')]).toEqual(['Win', '赢', 'Hello\nyou']);
  // The key came with the level, so its replacement lies among the added phrases and goes with
  // them; the Chinese store is not touched.
  polyglot.setTranslation('level1.target', 'Lose');
  expect([polyglot.t('level1.target'), polyglot.t_CN('level1.target')]).toEqual(['Lose', '赢']);
  // An added phrase hides the one in the table, and retract brings that one back.
  polyglot.extend('zh_en', { ui: { hello: 'Hi' } });
  expect(polyglot.t('ui.hello')).toBe('Hi');
  polyglot.retract();
  expect([polyglot.has('level1.target'), polyglot.t_CN('level1.target'), polyglot.t('ui.hello')]).toEqual([
    false,
    'level1.target',
    'Hello\nyou',
  ]);
});

it("a Chinese text finds its key among the running level's phrases and the interface's, and in no level that has gone", () => {
  setInterfacePhrases({ common: { time: '时间：', next: '下一个' } });
  setLevelPhrases({ level4096: { answer9: '狐狸' } });
  expect(phraseKeyOf('狐狸')).toBe('level4096.answer9');
  // Replaces the phrases of the level before. Its own text goes before the same words of the
  // interface, and of two equal texts the first key wins.
  setLevelPhrases({ level4098: { text1: '下一个', text2: '下一个' }, level4080: { answer9: '兔子' } });
  expect(['狐狸', '兔子', '下一个', '时间：'].map(phraseKeyOf)).toEqual([undefined, 'level4080.answer9', 'level4098.text1', 'common.time']);
});

describe('on the screen', () => {
  const show = () => {
    const node = new Node('sign');
    stage.canvas!.node.addChild(node);
    return node;
  };

  it('a label says its phrase, and keeps its own words where there is none', () => {
    const node = show();
    const label = node.addComponent(Label, { text: 'own' });
    const localized = node.addComponent(LocalizedLabel, { dataID: 'ui.hello' });
    // No language yet, so there is no phrase and the label is left alone.
    expect(label.text).toBe('own');
    polyglot.init('zh_cn');
    polyglot.updateSceneRenderers();
    expect(label.text).toBe('你好');
    localized.dataID = 'ui.bye';
    // A missing phrase answers with its key, which is text like any other and gets written; only
    // the empty key below changes nothing.
    expect(label.text).toBe('ui.bye');
    localized.dataID = '';
    expect(label.text).toBe('ui.bye');
  });

  it.each([
    ['zh_en', 'sign'],
    ['zh_jp', 'schild'],
    ['zh_cn', 'schild'],
  ])('a picture in %s is "%s"', (code, name) => {
    // Before the component is added, since it reads the language when it loads.
    polyglot.init(code);
    const frame = (called: string) => new SpriteFrame(called, new Texture(called, picture));
    const node = show();
    const sprite = node.addComponent(Sprite);
    // Japanese has no entry here and gets the first one.
    const spriteFrameSet = [
      { language: 'zh_cn', spriteFrame: frame('schild') },
      { language: 'zh_en', spriteFrame: frame('sign') },
    ];
    node.addComponent(LocalizedSprite, { spriteFrameSet });
    expect(sprite.frame?.name).toBe(name);
  });

  // Neither node has the Label or Sprite that its component looks for on loading; both report it
  // and do not throw.
  it('a node with nothing to write on is logged', () => {
    show().addComponent(LocalizedLabel);
    show().addComponent(LocalizedSprite);
    expect(log.texts('error')).toEqual(['label', 'sprite'].map((what) => expect.stringContaining(`localized ${what}, ${what} component`)));
  });
});
