/*
 * Checks where texts are parted into rows, how high and wide they come out, and which look each
 * letter keeps. Most cases build a block, let `layOut` fill rows up to a width, and many hand that
 * layout on to `rebreak`, which moves the breaks to better places. The rich cases also look at the
 * runs and pieces behind a row. No measurer is set for them, so the expected rows rest on
 * estimated widths, and the measurer is shared by all calls.
 */
import { describe, expect, test } from 'vitest';
import { breakable, layOut, layOutInto, rebreak, type TextBlock } from './lay-out';
import { estimateText, measureText, setTextMeasurer } from './measure';
import { parseRichText } from './rich-text';

/**
 * With `lineHeight` 0 the letters decide: size 20 gives rows of 25. `more` comes last, so it
 * overrides these values.
 */
const block = (text: string, more: Partial<TextBlock> = {}): TextBlock => ({
  text,
  size: 20,
  lineHeight: 0,
  bold: false,
  font: '',
  rich: false,
  ...more,
});
/**
 * Rows as `layOut` fills them, before `rebreak` looks for phrases.
 */
const linesOf = (text: string, width: number, more?: Partial<TextBlock>) => layOut(block(text, more), width).lines.map((line) => line.text);

// A Chinese letter of size 20 takes 20, so three fill a row of 60. In 他走了，真好 the first three would
// fit, but the comma may not begin a row and takes 了 down with it: 他走 / ，with 了 before it and 真
// behind. Blanks at a text's own start and end stay, and so does an empty row.
test.each([
  ['Chinese by letters', '把钥匙给他', 60, ['把钥匙', '给他']],
  ['no closing mark at a line’s start', '他走了，真好', 60, ['他走', '了，真', '好']],
  ['no opening mark at a line’s end', '他说「好」', 60, ['他说', '「好」']],
  ['Japanese small letters stay', 'ちょっと', 60, ['ちょっ', 'と']],
  ['Latin by words', 'give him the key', 90, ['give him', 'the key']],
  ['Vietnamese by words', 'Đưa chìa khóa', 100, ['Đưa chìa', 'khóa']],
  ['before a silence that begins a word', 'Grow longer! …Is that it?', 140, ['Grow longer!', '…Is that it?']],
  ['mixed', '按OK键', 40, ['按', 'OK', '键']],
  ['no number from what it counts', '赤ちゃん14人を', 110, ['赤ちゃん', '14人を']],
  ['no sign at a Japanese line’s start', 'ねえ！？えーっ', 60, ['ね', 'え！？', 'えーっ']],
  ['no silence alone at a line’s start', 'なに！……', 80, ['な', 'に！……']],
  ['a word longer than a line', 'aaaaaaaa', 50, ['aaaa', 'aaaa']],
  ['own line breaks and blanks', '  a\n\nb ', 500, ['  a', '', 'b ']],
])('breaks %s', (_, text, width, lines) => expect(linesOf(text, width)).toEqual(lines));

// A combining mark and a skin tone are code points of their own; a cut between code points would
// part them from their letters.
test('marks stay on their letters', () => expect(breakable('か\u3099き👍🏽好')).toEqual(['か\u3099', 'き', '👍🏽', '好']));

// The family is three emoji held together by joiners, and the heart carries an invisible selector
// behind it.
test('emoji are never torn apart', () => expect(breakable('👨‍👩‍👧好❤️')).toEqual(['👨‍👩‍👧', '好', '❤️']));

// Twelve letters don't fit into 220, so the first text needs two rows, and full ones would be 11
// and 1. By the phrase costs, 5 and 7 give 0.15 × (25 + 49) + 4 = 15.1, while 6 and 6 give 0.15 ×
// 72 + 9 = 19.8: a slightly uneven pair wins because 拖 begins a phrase.
test.each([
  ['把一个孩子拖到另一个家里', 220, ['把一个孩子', '拖到另一个家里']],
  ['漫展要开始了，我的九条尾巴呢？', 220, ['漫展要开始了，', '我的九条尾巴呢？']],
  ['啊！这么长的一句话怎么也说不完', 220, ['啊！这么长的', '一句话怎么也说不完']],
  ['Turn her into a nine-tailed fox', 290, ['Turn her into', 'a nine-tailed fox']],
  ['A durian tail. Go on, step on it!', 250, ['A durian tail.', 'Go on, step on it!']],
  ['自己\n分行的不动', 500, ['自己', '分行的不动']],
])('lines of "%s" are about as long', (text, width, lines) => {
  const even = rebreak(block(text), layOut(block(text), width), width, true);
  expect(even.lines.map((line) => line.text.trim())).toEqual(lines);
  expect(even.width).toBeLessThanOrEqual(width);
});

// The flag asks for rows of about one length; false wants full rows and a rest. In 金塊をわらぶきの家へドラッグ,
// 220 holds eleven letters, but filling the row would cut the katakana at a cost of 30. Stopping
// after ten costs 1 for the break and 0.15 for the gap.
test.each([
  ['after a mark', '真暖和！再去石头上坐坐就美了', 240, true, '真暖和！/再去石头上坐坐就美了'],
  ['after a little word', '最后才把他腰上的钥匙拖到他敲门的手上', 240, true, '最后才把他腰上的/钥匙拖到他敲门的手上'],
  ['after a particle', 'おじいさんの松葉杖をはしごへ', 240, true, 'おじいさんの/松葉杖をはしごへ'],
  ['not after a polite prefix', '川のカメをおばあちゃんへ', 200, true, '川のカメを/おばあちゃんへ'],
  ['not inside katakana', '金塊をわらぶきの家へドラッグ', 220, false, '金塊をわらぶきの家へ/ドラッグ'],
  ['inside katakana rather than on another line', '窓をダブルタップして', 100, true, '窓をダブル/タップして'],
  ['not before a unit', '让雪橇跑到666 km/h', 150, false, '让雪橇跑到/666 km/h'],
  ['not before a last single letter', '点击中间姐妹朝下的大拇指', 220, false, '点击中间姐妹朝下的/大拇指'],
  ['in each of its own lines', '1. 先开门\n拿错了，那瓶不是洗发水！', 220, false, '1. 先开门/拿错了，那瓶不是/洗发水！'],
  ['by blanks where Chinese is only quoted', 'Tap the big sign “福” on the door', 215, false, 'Tap the big sign “福”/on the door'],
])('a text without blanks parts %s', (_, text, width, even, expected) => {
  // Joined by a slash, a row's end looks the same whether the text's own line break or a chosen
  // one made it.
  const { lines } = rebreak(block(text), layOut(block(text), width), width, even);
  expect(lines.map((line) => line.text).join('/')).toBe(expected);
});

// In the English case a break after “a” costs 7 and one before it 4. Before a silence, the
// sentence's end gives −2, while a break behind the silence costs 6, so the dots go down to the
// second row.
test.each([
  ['after a sentence', 'Wait a bit! Now give me my jeans', 'Wait a bit!/Now give me my jeans'],
  ['before a little word, not after it', 'You owe your son a hundred million', 'You owe your son/a hundred million'],
  ['not between a step’s number and the step', "1. There's a splinter in there", "1. There's a splinter/in there"],
  ['not inside a Vietnamese word', 'Cái răng cuối cùng được cứu rồi', 'Cái răng cuối cùng/được cứu rồi'],
  ['not before a sentence’s last word', 'Thiếu năm chục năm, cho đậu đi', 'Thiếu năm chục năm,/cho đậu đi'],
  ['after a Japanese sentence', '僕だけ。身も心もピカピカ！', '僕だけ。/身も心もピカピカ！'],
  ['before a silence', '誓います！…あ、私じゃない？', '誓います！/…あ、私じゃない？'],
  ['before a silence in Chinese', '变长！……就长这么点？真的', '变长！/……就长这么点？真的'],
])('of nearly equal rows those parted %s are better', (_, text, expected) => {
  const { lines } = rebreak(block(text), layOut(block(text), 240), 240, true);
  expect(lines.map((line) => line.text).join('/')).toBe(expected);
});

// A row of one word costs 4 more, another row 1e5: the break may move to avoid the lonely word,
// but the number of rows has to stay.
test('a text beside the left edge leaves no single word for its last row', () => {
  const text = 'Tap the face of the man on the right to make him cry.';
  const { lines } = rebreak(block(text), layOut(block(text), 270), 270, false);
  expect(lines.at(-1)!.text.split(' ').length).toBeGreaterThan(1);
  expect(lines).toHaveLength(layOut(block(text), 270).lines.length);
});

// Eight letters in 262 leave 32.75 for each, about 0.71 of size 46 for letters as wide as their
// size. The last expectation limits the price of the whole word: the scale must stay above four
// fifths of what `layOutInto` found.
test('letters that have to be smaller anyway grow a little smaller still to keep a word whole', () => {
  const label = block('すべてのロックを解除する', { size: 46 });
  const layout = layOutInto(label, 262, 90);
  const { lines, shrunk } = rebreak(label, layout, 262, true);
  expect(lines.map((line) => line.text)).toEqual(['すべてのロックを', '解除する']);
  expect(shrunk).toBeGreaterThan(layout.shrunk * 0.8);
});

// Four letters in 40 make two rows, hence 2 × 25 or 2 × 40. An empty text has no width but keeps
// the height of one row.
test('height follows the lines, or the line height that is set', () => {
  expect(layOut(block('一二三四'), 40).height).toBe(50);
  expect(layOut(block('一二三四', { lineHeight: 40 }), 40).height).toBe(80);
  expect(layOut(block(''))).toMatchObject({ width: 0, height: 25 });
});

// `shrunk` is a factor: 1 leaves the size alone, even where there is room to grow. The hundredth
// allows for rounding, and the lower bound catches letters made needlessly small.
test('shrinks until the text fits, without cutting a word', () => {
  const layout = layOutInto(block('Start again'), 60, 20);
  expect(layout.height).toBeLessThanOrEqual(20.01);
  expect(layout.width).toBeLessThanOrEqual(60.01);
  expect(layout.shrunk).toBeGreaterThan(0.3);
  expect(layOutInto(block('好'), 60, 30).shrunk).toBe(1);
});

describe('rich text', () => {
  test.each([
    ['<color=#632A08>再</c><color=#EB3F49>5</color>关', ['再#632A08', '5#EB3F49', '关']],
    ['<color=#ff0000><size=60>大</c>小</size>尾', ['大#ff0000/60', '小/60', '尾']],
    ['<b>粗<br/>体', ['粗!', '\n!', '体!']],
    ['<u>a</u> < b <3 <img src=x>', ['a', ' < b <3 ']],
  ])('%s', (text, expected) => {
    // Each run is written as its text, its colour, a slash and its size unless that is 20, and “!”
    // if bold. Thus 小/60 has lost its colour to `</c>` but kept its size. A “<” before a blank or
    // a digit begins no mark and stays text.
    const runs = parseRichText(text, 20, false);
    expect(runs.map((run) => run.text + (run.color ?? '') + (run.size === 20 ? '' : `/${run.size}`) + (run.bold ? '!' : ''))).toEqual(
      expected,
    );
  });

  // The phrase runs on over the end of the colour, so one row holds two pieces; null stands for
  // the node's own colour.
  test('parts between phrases and keeps its colours', () => {
    const text = '<color=#ff0000>24時間</color>以内にすべての<b>レベル</b>をプレイ';
    const { lines } = rebreak(block(text, { rich: true }), layOut(block(text, { rich: true }), 250), 250, true);
    expect(lines.map((line) => line.text)).toEqual(['24時間以内にすべての', 'レベルをプレイ']);
    expect(lines[0].pieces.map(({ text, color }) => [text, color])).toEqual([
      ['24時間', '#ff0000'],
      ['以内にすべての', null],
    ]);
  });

  // すごい fills the 60 exactly. The mark is a run of its own but still may not begin a row, so い
  // goes down with it.
  test('a mark in another colour stays with its word', () => {
    const lines = layOut(block('すごい<color=#ff0000>！</color>', { rich: true }), 60).lines.map((line) => line.text);
    expect(lines).toEqual(['すご', 'い！']);
  });

  // Without a width only the text's own line break parts it. The tallest letters set a row's
  // height: 40 gives 50, and the next row is back at 25.
  test('larger letters make their line higher', () => {
    const { lines } = layOut(block('a<size=40>b</size>\nc', { rich: true }));
    expect(lines.map((line) => line.height)).toEqual([50, 25]);
    expect(lines[0].pieces[1].x).toBeCloseTo(lines[0].pieces[0].width);
  });
});

// Three letters at 7 each make 21, whatever their size. Null brings the estimate back; without it
// later measurements would go on using the sevens.
test('a screen replaces the estimate by its own widths', () => {
  setTextMeasurer((text) => text.length * 7);
  expect(measureText('好ab', { size: 20, bold: false, font: '' })).toBe(21);
  setTextMeasurer(null);
  expect(measureText('好', { size: 20, bold: false, font: '' })).toBe(estimateText('好', { size: 20, bold: false, font: '' }));
});
