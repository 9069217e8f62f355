/*
 * Plays the level through by drags alone, each awaited before the next begins; the money, book and
 * radish nodes are dragged once per target zone.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag }: Player) => {
  for (const zone of [2, 3, 5]) await drag('moneyOneTouchNode', `connector${zone}`);
  for (const zone of [4, 8, 1]) await drag('moneyTwoTouchNode', `connector${zone}`);
  await drag('rocket', 'connector7');
  await drag('rod', 'connector6');
  for (const zone of ['10_1', '10_2']) await drag('book', `connector${zone}`);
  for (const zone of ['11_1', '11_2']) await drag('radish', `connector${zone}`);
  await drag('bear', 'connector12');
};
