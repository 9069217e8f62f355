/*
 * Solves the level from start to end, sliding the lid, the diver and the door before tapping what
 * they uncover.
 */
import type { Player } from 'tools/workbench';

export default async ({ tap, slide, wait }: Player) => {
  await slide('gai', 'up');
  for (const spot of ['1', '2', '3', '#chuandan1']) await tap(spot);
  // Gives the close-up time to open, as spot 4 has no size before that.
  await wait(0.6);
  await tap('4');
  await slide('scubaGirl', 'up');
  for (const spot of ['5', '6', '7', 'iphone']) await tap(spot);
  await wait(0.6);
  await tap('8');
  await slide('#guan', 'right');
  await tap('9');
  await tap('10');
};
