/*
 * Tests how `LocalStorageUtils` turns stored text back into values and what it does when storage
 * refuses to write. Each test gets a fresh in-memory storage and creates its own instance, so no
 * failure state carries over.
 */
import { log, MemoryStorage, system } from 'engine';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { LocalStorageUtils } from './LocalStorageUtils';

log.print = undefined;

describe('stored values', () => {
  beforeEach(() => void (system.storage = new MemoryStorage()));

  // The default decides the reading: '7' parses well but is no object, so the default [5] comes
  // back, while '[5,6]' with an object as default becomes one keyed by index.
  it.each([
    ['12', 0, 12],
    ['abc', 3, 3],
    ['Infinity', 3, 3],
    [null, 3, 3],
    ['false', true, false],
    ['yes', true, undefined],
    [null, true, true],
    ['null', '', ''],
    ['undefined', 'none', 'none'],
    ['[1,2]', [], [1, 2]],
    ['[1,', [], []],
    ['7', [5], [5]],
    ['[5,6]', {}, { 0: 5, 1: 6 }],
    ['{"a":1}', {}, { a: 1 }],
    ['{"a":1}', new Map(), new Map([['a', 1]])],
    ['{"a"', new Map(), new Map()],
    ['{"a":1}', undefined, { a: 1 }],
    ['text', undefined, undefined],
  ])('%j with the default %j reads as %j', (text, defaultValue, expected) => {
    // A null row stores nothing, which tests a missing entry.
    if (text !== null) system.storage.set('key', text);
    expect(new LocalStorageUtils().getItem<unknown>('key', defaultValue)).toEqual(expected);
  });

  it('never keeps the word "undefined"', () => {
    new LocalStorageUtils().setItem('key', undefined);
    expect(system.storage.get('key')).toBe('');
  });

  it('says once that nothing can be kept, also to those who ask later', () => {
    system.storage.set = () => false;
    const storage = new LocalStorageUtils();
    const [early, late] = [vi.fn(), vi.fn()];
    storage.onceNothingIsKept(early);
    expect(early).not.toHaveBeenCalled();
    storage.setItem('key', 1);
    // The second refusal must stay silent, as `early` was taken off the list by the first.
    storage.setItem('key', 2);
    storage.onceNothingIsKept(late);
    expect([early.mock.calls.length, late.mock.calls.length, storage.isKeeping]).toEqual([1, 1, false]);
  });
});
