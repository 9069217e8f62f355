import type { Player } from 'tools/workbench';

/** Plays the six rounds; `head` is the option of the first. */
const dressUp = async ({ drag, tap }: Player, head: number) => {
  await tap(`clickAnswer1_${head}`);
  await tap('clickAnswer2_1');
  await tap('clickAnswer3_1');
  await drag('clickAnswer4_1', '4_2Connector');
  await drag('clickAnswer4_3', 'connector12');
  await tap('answer123');
  await tap('clickAnswer5_1');
  await tap('clickAnswer6_1');
};

export default (player: Player) => dressUp(player, 1);

/** One watermelon spoils five right things. */
export const lose = (player: Player) => dressUp(player, 3);
