import type { Player } from 'tools/workbench';

export default async ({ drag, tap, doubleTap, slide }: Player) => {
  await tap('manHeadTouch1');
  await tap('manHeadTouch2');
  await tap('titleTouch');
  await doubleTap('girlHeadTouch');
  await slide('girlEmoteTouch', 'left', 100);
  await drag('tie', 'manTieConnector');
  await drag('scarf', 'manHeadConnector');
  await drag('poker1', 'girlPokerConnector1');
  await drag('poker2_2', 'manPokerConnector');
  await slide('tableclothTouch', 'up');
  for (const scrap of [1, 2, 3, 4, 5, 6, 7, 8]) await drag(`paper${scrap}`, 'trashCanNode');
};
