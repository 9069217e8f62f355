import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  const adorn = (thing: string) => drag('moneyOneTouchNode', `${thing}Connector`);
  for (const thing of ['woman', 'bed', 'land', 'photo', 'window', 'cabinet']) await adorn(thing);
  await slide('cabinetTouchNode', 'right');
  await adorn('he');
  await drag('gaitou', 'womanConnector', { atOnce: true });
  await tap('phoneClickNode');
  await tap('phoneDetail');
  await drag('phone', 'phoneThrowConnector');
  await adorn('door');
};

export const lose = async ({ drag }: Player) => {
  await drag('moneyOneTouchNode', 'doorConnector');
};
