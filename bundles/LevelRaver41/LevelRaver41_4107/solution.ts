/*
 * Plays the level by script in two ways, by default to a win and through `lose` to a loss. Both
 * share the long middle part; the losing run first makes two wrong drops and leaves out the tape.
 */
import type { Player } from 'tools/workbench';

/**
 * `molt` starts hidden, so its cabinet is tapped first. The two waits let the changes to her
 * figure finish before the next drag.
 */
async function dressAndTidy({ drag, tap, until }: Player) {
  await drag('shampoo', 'girlConnector_2');
  await drag('wig', 'girlConnector_5');
  await drag('needle', 'girlConnector_6');
  await tap('cabinetNode_2');
  await drag('rope', 'girlConnector_1');
  await tap('cabinetNode_1');
  await drag('molt', 'girlConnector_3');
  await until('bady_2');
  await drag('curtains', 'girlConnector_4');
  for (const piece of [0, 1, 2, 3]) await drag(`litter_${piece}`, 'trashcanConnector');
  await until('#473-r-f-m-Whitestockings-1');
}

export default async (player: Player) => {
  await dressAndTidy(player);
  await player.drag('tape', 'girlConnector_7');
  await player.until('head_2');
  await player.drag('giftbox', 'girlConnector_9');
};

export const lose = async (player: Player) => {
  await player.drag('quantao', 'girlConnector_7');
  await player.drag('cheese', 'girlConnector_11');
  await dressAndTidy(player);
  await player.drag('giftbox', 'girlConnector_9');
};
