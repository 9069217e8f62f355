/*
 * Checks ArrayUtils on short lists; D is never in the list of records, so the rows that name it
 * show that unknown records are passed over.
 */
import { expect, it } from 'vitest';
import { ArrayUtils } from './ArrayUtils';

const [A, B, C, D] = ['A', 'B', 'C', 'D'].map((id) => ({ id }));

it.each([
  ['delete', [D, B], 'AC'],
  ['moveUp', [A], 'BCA'],
  ['moveUp', [C, B], 'BCA'],
  ['moveDown', [C], 'CAB'],
  ['moveDown', [A, D], 'BAC'],
  ['topping', [C, B], 'CBA'],
  ['setting', [A, D, B], 'CAB'],
] as const)('%s of %j leaves %s', (operation, records, order) => {
  const list = [A, B, C];
  ArrayUtils[operation](list, [...records]);
  expect(list.map(({ id }) => id).join('')).toBe(order);
});

it('cuts pages without gaps', () => {
  // The null uses up a place in the first page, which therefore keeps five elements while 7 goes
  // to the second.
  const list = [1, 2, null, 4, 5, 6, 7];
  expect(ArrayUtils.splitArray(list, 6)).toEqual([[1, 2, 4, 5, 6], [7]]);
  expect(ArrayUtils.splitArray(list)).toBe(list);
});

it('tests every element before it removes one', () => {
  const list = [1, 2, 3, 4];
  ArrayUtils.safeRemove(list, (_, index) => index % 2 === 0);
  expect(list).toEqual([2, 4]);
});
