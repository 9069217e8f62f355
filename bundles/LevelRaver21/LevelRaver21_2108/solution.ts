/*
 * Drags one and the same note onto fourteen places in a fixed order, finishing each drag before
 * the next.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag }: Player) => {
  const zones = (...numbers: number[]) => numbers.map((number) => `connector${number}`);
  for (const place of [...zones(1, 2, 3, 4), 'bareWall', 'connector5', 'bareFloor', ...zones(8, 9, 10, 11, 14, 13, 12)])
    await drag('moneyOneTouchNode', place);
};
