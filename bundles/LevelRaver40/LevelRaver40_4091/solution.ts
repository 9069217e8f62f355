/*
 * Two scripted play-throughs for a Player, the default one and `lose`, which pays at the car
 * instead. Gestures are awaited one by one, since the later ones build on the earlier.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  await drag('pot', 'manGoodAll');
  await drag('book', 'manGoodAll');
  await tap('doorTouch');
  await drag('moneyOneTouchNode', 'chickenConnector');
  await drag('moneyOneTouchNode', 'easelConnector');
  await drag('moneyOneTouchNode', 'manConnector');
  await drag('cabbage', 'manGoodAll');
  await slide('cabinetTouch', 'down');
  await drag('leaflet', 'manGoodAll');
};

export const lose = async ({ drag, tap }: Player) => {
  await tap('doorTouch');
  await drag('moneyOneTouchNode', 'carConnector');
};
