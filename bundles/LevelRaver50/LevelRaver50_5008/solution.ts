/*
 * Plays the level's moves in one fixed order: thing after thing goes into the water, and the
 * balloon goes to raft1 last.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await drag('Goldchain', 'water');
  await slide('face', 'down');
  for (const thing of ['cellphone', 'fitnessequipment', 'work', 'bag', 'iceBox', 'toilet', 'wa']) await drag(thing, 'water');
  await slide('bookNode', 'up');
  await drag('book', 'water');
  await tap('duzi');
  await drag('chocolate', 'water');
  await drag('balloon', 'raft1');
};
