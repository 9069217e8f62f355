/*
 * Plays all nine repairs. The swap comes fourth, so later steps name the second pair: rolex4,
 * #duzi-2, manHair2ClickNode, face1Node and #sxt1.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await slide('man1EyeClickNode', 'left');
  await slide('girlHairClickNode', 'up');
  await drag('ru', 'ba');
  await drag('cleaner2', 'supremo1');
  await drag('rolex1', 'rolex4', { atOnce: true });
  await tap('#duzi-2');
  await slide('manHair2ClickNode', 'down');
  await slide('handNode', 'down');
  await tap('face1Node');
  await slide('#sxt1', 'up');
};
