import type { Meant, Player } from 'tools/workbench';

export const spoilHim = async ({ drag }: Player, women = ['childLeftConnector', 'childRightConnector']) => {
  for (const woman of women) await drag('childStartAll', woman);
  for (let gift = 0; gift < 3; gift++) await drag('moneyMoveNode', 'girlConnector');
  for (let take = 0; take < 3; take++) await drag('moneyOneTouchNode', 'childConnector');
};

export default async (player: Player) => {
  const { drag, slide } = player;
  await spoilHim(player);
  await slide('pocketTouch', 'up');
  await drag('wallet', 'boyAll');
  await drag('moneyMoveNode', 'popoAll3');
};

export const meant: Meant = { secondPlace: 'oldHouse' };
