import { spoken } from 'tools/sounds/pinyin';
import { expect, it } from 'vitest';
import clips, { texts } from './clips';

it('the woman says what the subtitles read', () => {
  expect(Object.values(clips).map(({ line }) => line)).toEqual(texts.map(({ zh_cn }) => spoken(zh_cn)));
});
