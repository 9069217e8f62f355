/*
 * Plays the level through by node name, once to the happy ending and once to the losing one. Each
 * gesture is awaited, since later ones use what earlier ones bring out.
 */
import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, slide, tap }: Player) => {
  await drag('childStartMove', 'manStartAll');
  for (const thing of ['computer', 'lipstick', 'clothe', 'clock']) await drag(thing, 'girlConnector');
  await slide('cabinetNode', 'right');
  await drag('fileGirl', 'girlConnector');
  for (const thing of ['broom', 'childMove', 'basin', 'bowl']) await drag(thing, 'manConnector');
  await slide('fileManTouch', 'up');
  await drag('fileMan', 'manConnector');
  await tap('doorLeftTouch');
  await tap('doorRightTouch');
  await drag('girlAll', 'manConnector');
};

/**
 * He is sent to her after a single chore.
 */
export const lose = async ({ drag }: Player) => {
  await drag('childStartMove', 'manStartAll');
  await drag('broom', 'manConnector');
  await drag('manAll', 'girlConnector');
};

export const meant: Meant = { secondPlace: 'twoWorlds' };
