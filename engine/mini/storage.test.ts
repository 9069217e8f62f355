import { afterEach, expect, it, vi } from 'vitest';
import { log } from '../log/log';
import type { Storage } from '../system/storage';
import type { MiniHost } from './host';
import { MiniStorage } from './storage';

log.print = undefined;
afterEach(() => vi.unstubAllGlobals());

const kept = new Map([['won', '[1]']]);
let isBroken = false;

/** A device that can fail at every touch. */
const device = <Value>(work: (key: string, value: string) => Value) =>
  vi.fn((key: string, value: string) => {
    if (isBroken) throw new Error('disk I/O error');
    return work(key, value);
  });
const read = device((key) => kept.get(key) ?? null);
const write = device((key, value) => void kept.set(key, value));
const remove = device((key) => kept.delete(key));

async function page(): Promise<Storage> {
  vi.stubGlobal('localStorage', { getItem: read, setItem: write, removeItem: remove });
  return (await import('../web/storage')).webStorage;
}

function miniGame(): Storage {
  return new MiniStorage({
    getStorageSync: (key: string) => read(key, '') ?? '',
    setStorageSync: (key: string, value: string) => write(key, value),
    removeStorageSync: (key: string) => void remove(key, ''),
    getStorageInfoSync: () => ({ keys: [] as string[] }),
  } as MiniHost);
}

it.each([
  ['a mini-game', miniGame],
  ['a page', page],
])('%s tells what is not there from what it can not read, and never throws', async (_where, open) => {
  isBroken = false;
  const storage = await open();
  expect([storage.get('won'), storage.get('lost')]).toEqual(['[1]', null]);
  isBroken = true;
  storage.remove('won');
  expect([storage.get('won'), storage.set('won', '[]')]).toEqual([undefined, false]);
  isBroken = false;
  expect(storage.get('won')).toBe('[1]');
});

it('a mini-game has what its host gives only when it is asked again', () => {
  const getStorageSync = vi.fn().mockReturnValueOnce('').mockReturnValue('4f2c');
  const storage = new MiniStorage({ getStorageSync, getStorageInfoSync: () => ({ keys: ['_uuid'] }) } as Partial<MiniHost> as MiniHost);
  expect(storage.get('_uuid')).toBe('4f2c');
});

it('where a host can list nothing, a mini-game tells a new player from a storage that does not answer', () => {
  const held = new Map([['won', '[1]']]);
  let answers = false;
  const storage = new MiniStorage({
    getStorageSync: (key) => (answers && held.get(key)) || '',
    setStorageSync: (key, value) => void held.set(key, value),
    getStorageInfoSync: () => {
      throw new Error('getStorageInfoSync:fail');
    },
  } as Partial<MiniHost> as MiniHost);
  expect(storage.get('won')).toBeUndefined();
  answers = true;
  expect([storage.get('won'), storage.get('lost')]).toEqual(['[1]', null]);
});
