/*
 * Solves the level: the thirteen from the strip, then the couple.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag }: Player) => {
  for (let pair = 1; pair <= 13; pair++) await drag(`answer1_${pair}`, `1_${pair}Connector`);
  await drag('qinglv', '1_14Connector');
};
