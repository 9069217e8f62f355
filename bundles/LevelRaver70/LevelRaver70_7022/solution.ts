/*
 * Plays one level from first gesture to last. Each step is awaited, so it starts only after the
 * one before has resolved, and the final step merely waits.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap, until }: Player) => {
  for (const thing of ['basketballDrag', 'milkDrag', 'bookDrag']) await drag(thing, 'manConnector');
  await drag('manDrag', 'ringsConnector');
  for (const thing of ['inflatorDrag', 'kettleDrag', 'shoeDrag']) await drag(thing, 'manConnector');
  await slide('windowTouchNode1', 'right');
  await tap('windowTouchNode2');
  await slide('basketaTouchNode', 'up');
  await drag('bakedRollDrag', 'manConnector');
  await until('anthomaniac');
};
