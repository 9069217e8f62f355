import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { engine } from '../clock/clock';
import { Downloads } from './downloads';
import type { FileSystem, MiniHost } from './host';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

/** Every file has 15 MB, and comes when the test says so. */
function phone(disk = new Map<string, string>()) {
  const asked = new Map<string, { arrive(): void; progress(): void }>();
  const files: FileSystem = {
    mkdirSync() {},
    readdirSync: () => [...disk.keys()].map((path) => path.replace('usr/downloads/', '')),
    statSync: () => ({ size: 15e6 }),
    unlinkSync: (path) => disk.delete(path),
    readFileSync: (path) => disk.get(path) ?? '',
    writeFileSync: (path, text) => disk.set(path, text),
    saveFile: ({ filePath, success }) => success(disk.set(filePath, '')),
  };
  const host: Partial<MiniHost> = {
    env: { USER_DATA_PATH: 'usr' },
    onHide() {},
    getFileSystemManager: () => files,
    downloadFile: ({ url, success }) => ({
      onProgressUpdate: (progress) =>
        asked.set(url.slice(1), { progress, arrive: () => success({ statusCode: 200, tempFilePath: 'tmp' }) }),
    }),
  };
  const downloads = new Downloads(host as MiniHost, '');
  async function get(file: string) {
    const coming = downloads.fetch(file, true);
    await vi.advanceTimersByTimeAsync(0);
    asked.get(file)?.arrive();
    return coming;
  }
  return { disk, asked, downloads, get };
}

it('makes room by dropping what was used longest ago, also after a restart, and what it has not noted', async () => {
  const before = phone();
  for (const file of ['a', 'b', 'a', 'c']) await before.get(file);
  before.disk.set('usr/downloads/half', '');
  const { get, asked, disk } = phone(before.disk);
  for (const file of ['a', 'd']) await get(file);
  expect([...asked.keys()]).toEqual(['d']);
  expect([...disk.keys()].sort()).toEqual(['a', 'd', 'ledger.json'].map((name) => `usr/downloads/${name}`));
});

it('what is waited for passes what is only fetched ahead', async () => {
  const { downloads, asked } = phone();
  for (const file of 'abcdefgh') downloads.fetch(file, false).catch(() => {});
  for (const file of 'hxyz') downloads.fetch(file, true).catch(() => {});
  await vi.advanceTimersByTimeAsync(0);
  asked.get('a')?.arrive();
  await vi.advanceTimersByTimeAsync(0);
  expect([...asked.keys()].join('')).toBe('abchxy');
  for (const file of 'bchxy') asked.get(file)?.arrive();
  await vi.advanceTimersByTimeAsync(5000);
  expect([...asked.keys()].join('')).toBe('abchxyz');
  asked.get('z')?.arrive();
  await vi.advanceTimersByTimeAsync(500);
  expect([...asked.keys()].join('')).toBe('abchxyzdef');
});

it('gives up on a download that stands still, not on a slow one', async () => {
  const { downloads, asked, get } = phone();
  const ends = Promise.allSettled(['slow', 'still'].map((file) => downloads.fetch(file, true)));
  for (let step = 0; step < 4; step++) {
    await vi.advanceTimersByTimeAsync(15_000);
    asked.get('slow')?.progress();
  }
  asked.get('slow')?.arrive();
  expect((await ends).map(({ status }) => status)).toEqual(['fulfilled', 'rejected']);
  expect(await get('still')).toBe('usr/downloads/still');
});

it('a phone call is no silence of the host', async () => {
  const { downloads, asked } = phone();
  const coming = downloads.fetch('a', true);
  await vi.advanceTimersByTimeAsync(15_000);
  engine.setShown(false);
  await vi.advanceTimersByTimeAsync(60_000);
  engine.setShown(true);
  await vi.advanceTimersByTimeAsync(3000);
  asked.get('a')?.arrive();
  expect(await coming).toBe('usr/downloads/a');
});
