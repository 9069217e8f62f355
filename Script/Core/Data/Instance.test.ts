/*
 * Checks that instances are kept by class: later arguments change nothing, and a subclass gets its
 * own instance instead of its parent's.
 */
import { expect, it } from 'vitest';
import { Instance } from './Instance';

it('makes one of each class, with what the first asked for', () => {
  class Manager {
    constructor(readonly name = 'nobody') {}
  }
  class Heir extends Manager {}
  const first = Instance.get(Manager, 'first');
  expect(Instance.get(Manager, 'second')).toBe(first);
  expect(first.name).toBe('first');
  expect(Instance.get(Heir)).toBeInstanceOf(Heir);
});
