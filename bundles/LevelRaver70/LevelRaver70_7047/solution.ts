/*
 * Plays the level from start to finish through the player it is handed, awaiting each gesture
 * before the next, since later steps rely on what earlier ones changed. `lose` is the short
 * counterpart, a single drag.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap, until }: Player) => {
  // Each name gains the suffix `Drag`, so the first pass drags `pottedDrag`; the four drags run
  // one after another, not at once.
  for (const thing of ['potted', 'garbageBag', 'silkStockings', 'ballon']) await drag(`${thing}Drag`, 'ladyConnector');
  await until('ladyConnector');
  await slide('ladyTouch', 'down');
  await slide('curtainTouch', 'right');
  await until('ladyConnector');
  await tap('buttonTouch');
  await tap('dummyTouch');
  await drag('sunhatDrag', 'ladyConnector');
  await slide('murdereeTouch', 'up');
  await until('ladyConnector');
  await tap('perfumeTouch');
  await slide('bagTouch', 'up');
  await drag('warmPasteDrag', 'ladyConnector');
  await until('ladyConnector');
  await tap('glassTouch');
};

export const lose = async ({ drag }: Player) => {
  await drag('coatDrag', 'manConnector');
};
