/*
 * Plays the level by card name: the default run joins two cards in the seventh round and then
 * drags the curtain to her, while lose taps one card in each of eight rounds.
 */
import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  for (const card of ['choice1_1', 'choice2_3', 'choice3_3', 'choice4_3', 'choice5_2', 'choice6_3']) await tap(card);
  // The joined card is hidden until this drop, so the tap on it has to follow.
  await drag('choice7_1', '7_2Connector');
  await tap('choice7_12');
  await drag('curtainDrag', 'womanConnector');
};

export const lose = async ({ tap }: Player) => {
  for (const card of ['choice1_2', 'choice2_2', 'choice3_1', 'choice4_2', 'choice5_3', 'choice6_2', 'choice7_2', 'choice8_2'])
    await tap(card);
};

export const meant: Meant = {
  // Her face is judged from near.
  camera: 'set',
};
