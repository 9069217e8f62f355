/*
 * Plays the level through to its end and, separately, the move that loses it, both by node name
 * through the Player handed in.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap, until }: Player) => {
  await tap('doorTouch');
  await drag('inflator', 'wheelNode1');
  await until('wheelComplete2');
  await drag('oilDrum', 'wheelNode2');
  await until('#c1-2');
  await drag('toyCar', 'toyCarConnector');
  await drag('bullBeverage', 'manConnector');
  await drag('scissors', 'posterNode');
  await drag('posterCloth', 'manAll');
  await drag('tape', 'helmet');
  await drag('helmet', 'manConnector');
  await tap('consoleTouch');
  for (const bar of ['barNode1', 'barNode2', 'barNode3', 'barNode4']) await slide(bar, 'up');
  await drag('propeller', 'carNode');
  await drag('girl', 'carNode');
};

/**
 * Here the helmet goes to the driver without the tape the full run puts on it first.
 */
export const lose = async ({ drag }: Player) => {
  await drag('helmet', 'manConnector');
};
