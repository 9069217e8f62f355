import type { Player } from 'tools/workbench';

export async function pleaseBoth({ choose }: Player) {
  for (const line of [2, 6, 10, 14, 18, 22]) await choose(`sound${line}`);
}

export default async (player: Player) => {
  await pleaseBoth(player);
  await player.slide('manLeftTouchNode', 'left');
  await player.slide('manRightTouchNode', 'right');
};

export const lose = ({ choose }: Player) => choose('sound3');
