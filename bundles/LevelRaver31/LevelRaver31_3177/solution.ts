/*
 * Plays the level by node name, once to win and once to lose. Both runs begin with keepTwo, which
 * answers btn02 twice; lose then gives that answer a third time, while the winning run unmasks the
 * next claimant instead.
 */
import type { Player } from 'tools/workbench';

const keepTwo = async ({ tap }: Player) => {
  await tap('outClickNode');
  await tap('btn02');
  await tap('outClickNode');
  await tap('child2ClickNode');
  await tap('btn02');
  await tap('outClickNode');
};

export default async (player: Player) => {
  const { tap, drag } = player;
  await keepTwo(player);
  await tap('hairTouchNode');
  await tap('cabinetClickNode');
  await drag('jingGun', 'womanConnector');
  await tap('outClickNode');
  await tap('zhongClickNode');
  await tap('zhongOutClickNode');
  await tap('btn01');
};

export const lose = async (player: Player) => {
  await keepTwo(player);
  await player.tap('btn02');
};
