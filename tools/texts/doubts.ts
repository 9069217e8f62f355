/** Where a character has two forms in Taiwan, and only the writer knows which is meant: 发 is 發 or 髮. */

import { ConverterFactory } from 'opencc-js/core';
import * as preset from 'opencc-js/preset/cn2t';
import { pieces } from './traditional';

const doubtful = '发干面只系钟卷表划斗冲须松喂困';

/** Hey! Hello? Who feeds somebody says whom, or how. */
const calls = /(?<!\p{L})喂(?!\p{L})/gu;

/** 干了 decides nothing: 水乾了, 活幹了. */
const undecided = new RegExp(`^[了的着得过]*[${doubtful}][了的着得过]* `);

const [characters] = preset.configs.s2twp.conversionChain;
const pairs = characters.flatMap((list) => String(list).split('|')).filter((pair) => !undecided.test(pair));
const words = [...pairs, ...[...doubtful].map((sign) => `${sign} ?`)];

const turned = (text: string) => [...text].reverse().join('');
const forwards = ConverterFactory([words.join('|')]);
const backwards = ConverterFactory([words.map((pair) => pair.split(' ').map(turned).join(' ')).join('|')]);

/** The places where no dictionary word decides, or another one when the sentence is cut into words from its end. */
export function doubts(text: string): string[] {
  const places = pieces(text).flatMap((piece, place) => {
    if (place % 2) return [];
    const [one, other] = [[...forwards(piece)], [...turned(backwards(turned(piece)))]];
    return [...piece.replace(calls, '嘿')].flatMap((sign, i) =>
      doubtful.includes(sign) && (one[i] === '?' || one[i] !== other[i]) ? piece.slice(Math.max(0, i - 2), i + 3) : [],
    );
  });
  return [...new Set(places)];
}
