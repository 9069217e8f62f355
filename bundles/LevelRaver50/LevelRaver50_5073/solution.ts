import type { Player } from 'tools/workbench';

const firstFour = async ({ tap }: Player) => {
  for (const button of ['answer2', 'answer0', 'answer2', 'answer1']) await tap(button);
};

export default async (player: Player) => {
  await firstFour(player);
  await player.slide('bedScope', 'up');
  await player.tap('girlWin');
};

export const lose = async (player: Player) => {
  await firstFour(player);
  await player.tap('answer1');
};
