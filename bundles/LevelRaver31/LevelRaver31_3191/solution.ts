import type { Meant, Player } from 'tools/workbench';

export async function dressUp({ drag }: Player, items: readonly number[]) {
  for (const item of items) await drag(`answer1_${item}`, `1_${item}Connector`);
}

export const allItems = Array.from({ length: 16 }, (_, i) => i + 1);

export default async (player: Player) => {
  await player.tap('pai2ClickNode');
  await player.tap('paiAllClickNode');
  await dressUp(player, allItems);
  await player.tap('btn');
};

export const lose = async ({ drag, tap }: Player) => {
  await drag('answer1_7', '2_7Connector');
  await drag('answer1_1', '2_1Connector');
  await tap('btn');
};

export const meant: Meant = { secondPlace: 'hotel' };
