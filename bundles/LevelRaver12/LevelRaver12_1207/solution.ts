/*
 * Plays the level by dragging one coin node to a series of connectors. The order matters: wanDrag
 * precedes the dog's coin, chong the egg's, and the window slides before the television and the
 * door. The losing run goes straight to the door.
 */
import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, slide }: Player) => {
  const spendOn = (thing: string) => drag('moneyOneTouchNode', `${thing}Connector`);
  for (const thing of ['longaotian', 'land', 'woman', 'house', 'tian', 'jinqi', 'phone']) await spendOn(thing);
  await drag('wanDrag', 'dogConnector', { atOnce: true });
  await spendOn('dog');
  await drag('chong', 'chickenConnector');
  await spendOn('egg');
  await slide('windowTouchNode', 'left');
  await spendOn('tv');
  await spendOn('door');
};

export const lose = async ({ drag }: Player) => {
  await drag('moneyOneTouchNode', 'doorConnector');
};

export const meant: Meant = {
  // In the end the farm has a pool.
  secondPlace: 'poolside',
};
