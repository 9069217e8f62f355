/*
 * Wins with the five right props and then the rose; loses by picking wrongly in every round.
 */
import type { Player } from 'tools/workbench';

const pick = async ({ tap }: Player, props: number[]) => {
  for (const prop of props) await tap(`answers_${prop}`);
};

export default async (player: Player) => {
  await pick(player, [1, 2, 1, 0, 0]);
  await player.drag('#hua', 'answerer');
};

export const lose = (player: Player) => pick(player, [2, 0, 0, 2, 1]);
