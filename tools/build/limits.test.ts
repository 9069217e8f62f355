import { expect, it } from 'vitest';
import { weigh } from './mini/sizes';
import { settingsOf } from './settings';

it('a build names the settings that it lacks', () => {
  expect(() => settingsOf('wx', { VITE_WX_APP_ID: 'id', VITE_PICTURE_URL: '' })).toThrow(/needs VITE_PICTURE_URL, VITE_WX_VIDEO_UNIT:/);
  expect(() => settingsOf('web', { VITE_PICTURE_URL: 'pictures.test' })).toThrow(/VITE_PICTURE_URL is no address/);
});

it("the web game gets no host's settings", () => {
  const own = { VITE_ADMIN_URL: 'admin', VITE_WEB_APP_KEY: 'web' };
  expect(settingsOf('web', { ...own, VITE_WX_ADMIN_URL: 'wx', VITE_TT_APP_KEY: 'tt', VITE_UNKNOWN: '?' })).toEqual(own);
});

it.each([
  [{ 'game.js': 1e6, 'core/a.png': 3e6, 'ui/b.png': 16e6 }, undefined],
  [{ 'game.js': 1e6 + 1, 'core/a.png': 3e6 }, /main package/],
  [{ 'game.js': 1, 'ui/b.png': 20e6 }, /all packages/],
])('a package of %o is refused: %s', (files, refusal) => {
  const weighing = expect(() => weigh(new Map(Object.entries(files)), ['ui']));
  if (refusal) weighing.toThrow(refusal);
  else weighing.not.toThrow();
});
