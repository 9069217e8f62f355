/*
 * Plays the level through, waiting for each gesture before the next; the names are those in
 * scene.tsx, and things such as Tollik are hidden at first, so order matters.
 */
import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, tap, doubleTap }: Player) => {
  await drag('tiechan', 'startScope');
  for (const thing of ['daliwan', 'iPhone', 'lupai', 'bone', 'quanz', 'precious']) await drag(thing, 'manScope');
  await tap('quanzScope');
  await drag('Tollik', 'manScope');
  await drag('MCgao', 'manScope');
  await drag('MCgaoDrag', 'stScope');
  await drag('diamond', 'manScope');
  await doubleTap('bomb');
  await drag('torch', 'manScope');
};

export const meant: Meant = { secondPlace: 'desert' };
