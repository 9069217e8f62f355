import type { Player } from 'tools/workbench';

export default async ({ drag, slide }: Player) => {
  const bag = (thing: string) => drag('moneyOneTouchNode', thing);
  await bag('bgConnector');
  await bag('bagConnector');
  await bag('girlConnector');
  await bag('tvConnector');
  await slide('wcTouch', 'right');
  await bag('wcConnector');
  await bag('lampConnector');
  await bag('tableConnector');
  await bag('sofaConnector');
  await slide('cabinetTouch', 'down');
  await bag('cabinetConnector');
  await drag('photo', 'girlAll');
  await bag('girlConnector_2');
  await bag('doorConnector');
};

export const lose = async ({ drag }: Player) => {
  await drag('moneyOneTouchNode', 'photoConnector');
  await drag('moneyOneTouchNode', 'doorConnector');
};
