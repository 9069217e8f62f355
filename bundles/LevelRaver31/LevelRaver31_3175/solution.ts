import type { Player } from 'tools/workbench';

const money = 'moneyOneTouchNode';
const first = ['oldWomanConnector', 'womanConnector', 'pillow', 'doorConnector'];
const last = ['twoChildConnector', 'tableConnector', 'fireConnector', 'bareWall'];

async function hireTheMouse({ drag }: Player) {
  await drag('hsDrag', 'wanConnector');
  await drag(money, 'laoshuSp');
  await drag(money, 'wanConnector');
}

export default async (player: Player) => {
  const { drag, until, node } = player;
  for (const thing of first) await drag(money, thing);
  await hireTheMouse(player);
  await until(() => node('laoshuTufeiSp').opacity === 0);
  for (const thing of ['outdoorConnector', ...last]) await drag(money, thing);
};

/** The groom comes too early, and meets the bandit. */
export const lose = async (player: Player) => {
  await player.drag(money, 'outdoorConnector');
  await hireTheMouse(player);
  for (const thing of [...first, ...last]) await player.drag(money, thing);
};
