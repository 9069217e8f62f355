/*
 * Plays the level through, paying for one thing after another; the shutters need their double tap
 * before the last note, because the zone behind them starts hidden.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, doubleTap, hearOut }: Player) => {
  const spendOn = (thing: string) => drag('moneyOneTouchNode', `${thing}Connector`);
  await spendOn('bathtub');
  await drag('moneyOneTouchNode', 'bareWall');
  await drag('moneyOneTouchNode', 'mole');
  for (const thing of ['photo', 'closestool', 'broom', 'window', 'cloth', 'food', 'door', 'woman']) await spendOn(thing);
  await hearOut();
  await spendOn('woman');
  await doubleTap('windowClickNode');
  await spendOn('out');
};
