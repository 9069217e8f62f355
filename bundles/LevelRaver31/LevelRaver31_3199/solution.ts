/*
 * Drives the level through the player it is handed, one awaited gesture after another; the default
 * run saves `bigDoorConnector` for last, while `lose` drags there straight away.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  const mend = (thing: string) => drag('moneyOneTouchNode', `${thing}Connector`);
  for (const thing of ['chair', 'wall', 'light', 'curtain', 'cabinet', 'footPoint']) await mend(thing);
  await tap('doorClickNode');
  await mend('wc');
  await mend('mirror');
  await slide('bedTouchNode', 'up');
  await mend('bed');
  await mend('bigDoor');
};

export const lose = async ({ drag }: Player) => {
  await drag('moneyOneTouchNode', 'bigDoorConnector');
};
