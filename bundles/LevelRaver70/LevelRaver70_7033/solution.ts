/*
 * Wins the level: first the eight things in plain reach, then leaves and bag, which must give up
 * theirs.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  for (const thing of ['cloud', 'stone', 'flower', 'spiling', 'hotDog', 'lamp', 'umbrella', 'hat'])
    await drag(`${thing}Drag`, 'neckConnector');
  await tap('leafTouchNode');
  await drag('nestDrag', 'neckConnector');
  await slide('bagTouchNode', 'up');
  await drag('thermalMugDrag', 'neckConnector');
};
