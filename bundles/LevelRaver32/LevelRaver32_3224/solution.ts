import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await tap('dogTouchNode');
  await tap('tvTouchNode');
  await drag('chuizi', 'wallConnector');
  await tap('beiziTouchNode');
  await tap('doorTouchNode');
  await drag('matongSai', 'matongConnector');
  await tap('cabinetClickNode');
  await tap('xyjClickNode');
  await tap('lighTouchNode');
  for (const place of ['light', 'dog', 'tv', 'wall', 'beizi', 'mt', 'cabinet', 'xyj']) await tap(`${place}MoneyClickNode`);
  await tap('windowClickNode');
  await tap('windowMoneyClickNode');
  await slide('grandmaClothTouchNode', 'up');
  await tap('grandmaClothMoneyClickNode');
};
