/*
 * Plays the level to a win or to a loss; both share the first three verdicts and part at the
 * fourth soul.
 */
import type { Player } from 'tools/workbench';

const upToTheLast = async ({ tap, drag }: Player) => {
  for (const [evidence, verdict] of [
    ['daoDrag', 'rebirthBtn'],
    ['jianpanDrag', 'hellBtn'],
    ['wawaDrag', 'hellBtn'],
  ]) {
    // The book is tapped in each round before the evidence is dragged.
    await tap('book');
    await drag(evidence, 'peopleConnector');
    await tap(verdict);
  }
  // No verdict here: the caller gives it.
  await tap('book');
  await drag('tieqiuDrag', 'peopleConnector');
};

export default async (player: Player) => {
  await upToTheLast(player);
  // This drag is all that tells the win from the loss; the final verdict is the same.
  await player.drag('swkDrag', 'bookConnector');
  await player.tap('hellBtn');
};

/** The book still calls him thirteen. */
export const lose = async (player: Player) => {
  await upToTheLast(player);
  await player.tap('hellBtn');
};
