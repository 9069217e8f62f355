/*
 * Plays the level to its end, buying the cabinet before tapping it for its contents and leaving
 * the door till last; lose buys the door first.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, hearOut }: Player) => {
  const spendOn = (thing: string) => drag('moneyOneTouchNode', `${thing}Connector`);
  await hearOut();
  for (const thing of ['woman', 'sofa', 'food', 'land', 'window', 'car', 'wc', 'tong', 'wall', 'cabinet']) await spendOn(thing);
  await tap('cabinetTouchNode');
  await spendOn('feiping');
  await spendOn('door');
};

export const lose = async ({ drag }: Player) => {
  await drag('moneyOneTouchNode', 'doorConnector');
};
