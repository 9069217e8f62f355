import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { log, system } from 'engine';
import { sharePage } from 'engine/web/share';
import { afterEach, expect, it, vi } from 'vitest';
import { Web } from './Web';

log.print = undefined;
system.sharePage = sharePage;
afterEach(() => vi.unstubAllGlobals());

const url = 'https://theatre.example/';
let taken: unknown;
const take = async (given: unknown) => {
  taken = given;
};
const refuse = (name: string) => async () => {
  throw new DOMException('', name);
};

it.each([
  ['the browser’s own sheet comes', { share: take }, [], { text: 'Look', url }],
  ['a sheet that is put away is no failure', { share: refuse('AbortError') }, []],
  ['where there is none, the address is copied', { clipboard: { writeText: take } }, ['added.address_copied'], url],
  ['nothing that is refused counts as copied', { clipboard: { writeText: refuse('NotAllowedError') } }, ['added.not_shared']],
  ['an insecure page can do neither', {}, ['added.not_shared']],
])('a share: %s', async (_what, navigator, said, given?: unknown) => {
  taken = undefined;
  const toasts: string[] = [];
  vi.spyOn(ToastManager.getInstance(), 'show').mockImplementation((text) => void toasts.push(text));
  vi.stubGlobal('location', { href: url });
  vi.stubGlobal('navigator', navigator);
  const answers: string[] = [];
  new Web().shareAppMessage({ title: 'Look', success: () => answers.push('success'), fail: () => answers.push('fail') });
  expect(answers).toEqual(['success', 'fail']);
  await new Promise(setImmediate);
  expect([toasts, taken]).toEqual([said, given]);
});
