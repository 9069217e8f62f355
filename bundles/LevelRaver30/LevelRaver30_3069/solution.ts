/*
 * Plays the level from start to end: twelve moves, each awaited before the next, by the names of
 * the scene's nodes, so renaming a node there breaks it.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await drag('#ggx2', 'shoeConnector');
  await drag('#bseduanx1', 'clothConnector');
  await tap('legClickNode');
  await slide('eyeTouchNode', 'left', 90);
  await slide('pantsTouchNode', 'down');
  await tap('milkTeaClickNode');
  await slide('manHandTeaTouchNode', 'down');
  await slide('woman1HeadTouchNode', 'left');
  await slide('manheadTouchNode', 'right');
  await tap('woman2HandClickNode');
  await slide('woman1HairTouchNode', 'up');
  await slide('manHandTouchNode', 'right');
};
