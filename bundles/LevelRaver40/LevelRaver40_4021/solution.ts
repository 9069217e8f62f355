import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  await drag('scarfMove', 'manConnector2_1');
  await drag('rod', 'manConnector');
  await drag('clothing', 'manWaistConnector2');
  await drag('popoNode', 'manConnector2_1');
  await tap('#sun');
  await drag('girlMoveNode', 'manConnector2');
  await tap('bagTouch');
  await drag('bookNode', 'manConnector2_2');
  await tap('manTouch2');
  await drag('dogNode', 'manConnector2_1');
  await drag('stoneNode', 'stoneConnector');
};
