/*
 * Checks how placeholders are filled and forms are chosen: 1 takes the first form, any other count
 * the last.
 */
import { expect, it } from 'vitest';
import { type PhraseOptions, PhraseStore } from './PhraseStore';

// "$&" must come out as written, although a plain replacement string would read it as a pattern.
// Without options even the form separator stays.
it.each<[string, PhraseOptions | undefined, string]>([
  ['Hi %{name}, %{other}', { name: '$&' }, 'Hi $&, %{other}'],
  ['a cat |||| %{smart_count} cats', 1, 'a cat'],
  ['a cat |||| %{smart_count} cats', { smart_count: 0 }, '0 cats'],
  ['%{smart_count}只猫', 3, '3只猫'],
  ['a |||| %{b}', undefined, 'a |||| %{b}'],
])('"%s" with %j', (phrase, options, text) => expect(new PhraseStore({ phrase }).t('phrase', options)).toBe(text));
