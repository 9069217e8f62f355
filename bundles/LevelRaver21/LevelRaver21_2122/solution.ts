/*
 * Plays the level through, once to win and once to lose, by dropping spanners on the numbered
 * zones.
 */
import type { Player } from 'tools/workbench';

const mend = async ({ drag }: Player, ...things: number[]) => {
  for (const thing of things) await drag('moneyOneTouchNode', thing === 2 ? 'bareWall' : `connector${thing}`);
};

/**
 * Uses all 13 spanners. The door is tapped before 5, whose zone starts hidden.
 */
export default async (player: Player) => {
  await mend(player, 1, 2);
  await player.tap('doorClickNode');
  await mend(player, 5);
  await player.drag('ufo', 'connector13');
  await mend(player, 3, 4, 6, 7, 8, 9, 10, 11, 12, 13);
};

/**
 * Takes the saucer indoors instead, and spends 12 spanners without trying connector3.
 */
export const lose = async (player: Player) => {
  await mend(player, 13);
  await player.drag('ufo', 'inDoorConnector');
  await player.tap('doorClickNode');
  await mend(player, 8, 1, 4, 10, 5, 6, 7, 9, 11, 12, 2);
};
