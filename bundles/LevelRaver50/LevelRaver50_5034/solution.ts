/*
 * Replays one fixed order of drags and taps, awaiting each so that the next meets the state it
 * leaves.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  for (const thing of ['sz', 'rsg', 'juanzhou', 'jgb']) await drag(thing, 'tiziScope');
  await drag('jcdp', 'tuduiScope');
  await tap('bx');
  for (const thing of ['szs', 'jcdp', 'yyc', 'shitou', 'yi']) await drag(thing, 'tiziScope');
  await tap('wk');
  await drag('wkyun2', 'tiziScope');
};
