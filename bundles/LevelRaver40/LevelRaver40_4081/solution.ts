/*
 * Plays the level by node names, once to the win and once to a loss.
 */
import type { Meant, Player } from 'tools/workbench';

/**
 * Order matters: the remote control and the pot are hidden at first, so the drawer and the
 * wardrobe are opened before either is dragged.
 */
export default async ({ drag, tap, slide, hearOut }: Player) => {
  await drag('alarmClock', 'girlAll1');
  await drag('phone', 'girlAll1');
  await tap('phoneDetail');
  await slide('drawerNode', 'down', 90);
  await drag('control', 'airNode');
  await hearOut();
  await drag('socks', 'girlAll1');
  await drag('food', 'girlAll1');
  await slide('#men', 'right');
  await drag('pot', 'auntAll');
  await hearOut();
  await drag('book', 'girlAll1');
  await drag('girlAll1', '#yizi');
  await tap('lightTouch');
  await slide('#men3', 'right', 40);
};

export const lose = async ({ drag }: Player) => {
  await drag('hammer', 'girlAll1');
};

export const meant: Meant = { secondPlace: 'classroom' };
