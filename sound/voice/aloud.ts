/**
 * How a written sentence is read out: only what sounds is left, as Chinese characters, and a few signs where the voice
 * pauses or changes its tune. "给你100分！" → "给你一百分!"
 */

/** The signs that a spoken line keeps; whatever else is written is not heard. */
const signs: Record<string, string> = {
  '，': ',',
  ',': ',',
  '、': '、',
  '；': ';',
  ';': ';',
  '：': ':',
  ':': ':',
  '。': '.',
  '.': '.',
  '！': '!',
  '!': '!',
  '？': '?',
  '?': '?',
  '…': '…',
  '—': '…',
  '\n': ',',
  '～': '~',
  '~': '~',
};

const letters: Record<string, string> = {
  a: '诶',
  b: '必',
  c: '西',
  d: '弟',
  e: '伊',
  f: '艾付',
  g: '记',
  h: '艾尺',
  i: '爱',
  j: '借',
  k: '开',
  l: '艾乐',
  m: '艾木',
  n: '恩',
  o: '欧',
  p: '屁',
  q: '扣',
  r: '啊',
  s: '艾思',
  t: '踢',
  u: '优',
  v: '微',
  w: '达不溜',
  x: '艾克思',
  y: '外',
  z: '贼',
};

/** Foreign words that everybody says in one piece; others are spelled. */
const words: Record<string, string> = {
  baby: '贝比',
  bye: '拜',
  cool: '酷',
  happy: '嗨皮',
  hello: '哈喽',
  hi: '嗨',
  idol: '爱豆',
  no: '闹',
  ok: '欧克',
  party: '趴踢',
  wifi: '外费',
  wow: '哇哦',
  yeah: '耶',
  yes: '耶思',
};

const digits = '零一二三四五六七八九';

/** Between other figures 一 keeps its own tone, which its neighbours would change; 衣 sounds like that. */
const each = (figures: string) => [...figures].map((figure) => digits[Number(figure)].replace('一', '衣')).join('');

/** 105 → 一百零五 */
function count(number: number): string {
  for (const [size, unit] of [
    [1e8, '亿'],
    [1e4, '万'],
    [1000, '千'],
    [100, '百'],
    [10, '十'],
  ] as const) {
    if (number < size) continue;
    const rest = number % size;
    const gap = rest && rest < size / 10 ? '零' : '';
    return (number >= 10 && number < 20 ? '' : count(Math.floor(number / size))) + unit + gap + (rest ? count(rest) : '');
  }
  return digits[number];
}

/** Telephone numbers, years and jokes like 5201314 are read figure by figure. */
function numeral(figures: string, next: string): string {
  const oneByOne = figures.length > 1 && (figures.startsWith('0') || figures.length > 9 || (figures.length === 4 && next === '年'));
  const odd = figures.length > 4 && !figures.endsWith('00');
  return oneByOne || odd ? each(figures) : count(Number(figures));
}

/** Chinese characters. Older phones know neither Unicode properties nor looking behind, and refuse the whole file for one. */
const han = '\u3005\u3007\u3400-\u9fff\uf900-\ufaff\u{20000}-\u{3ffff}';
const noCharacter = new RegExp(`[^${han}]`, 'gu');

export function aloud(sentence: string): string {
  return sentence
    .normalize('NFKC')
    .replace(/\.{2,}/g, '…')
    .replace(/(\d+(?:\.\d+)?)%/g, '百分之$1')
    .replace(/(\d)((?:\.\d+)+)/g, (_, last: string, rest: string) => last + rest.split('.').map(each).join('点'))
    .replace(/\+(?=\d)/g, '加')
    .replace(/(\d):(?=\d)/g, '$1点')
    .replace(/\d+/g, (figures, at: number, all: string) => numeral(figures, all[at + figures.length]))
    .replace(/[a-z]+/gi, (word) => words[word.toLowerCase()] ?? [...word.toLowerCase()].map((letter) => letters[letter]).join(''))
    .replace(noCharacter, (sign) => signs[sign] ?? '');
}

/** 儿 only curls the syllable before it ("wanr2"), but not in words for children. The group is that syllable. */
export const curl = new RegExp(`(?![女婴幼孤胎宠健男少生小])([${han}])儿(?![子童科歌戏媳孙女])`, 'gu');
