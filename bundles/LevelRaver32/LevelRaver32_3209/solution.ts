import type { Player } from 'tools/workbench';

export default async ({ drag, slide }: Player) => {
  const stick = (thing: string) => drag('moneyOneTouchNode', `${thing}Connector`);
  for (const thing of ['book', 'saoba', 'window', 'deng', 'bed', 'wall', 'woman', 'womanFace']) await stick(thing);
  await slide('womanMouthTouchNode', 'down');
  await stick('womanMouth');
  await slide('kuangTouchNode', 'left');
  await stick('fire');
  await stick('door');
};

export const lose = async ({ drag }: Player) => {
  await drag('moneyOneTouchNode', 'doorConnector');
};
