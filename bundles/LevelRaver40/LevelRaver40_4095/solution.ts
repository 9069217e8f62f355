/*
 * Two scripted playthroughs that act by node name: one settles each page before pressing its next
 * button, the other loses by lifting the first veil.
 */
import type { Player } from 'tools/workbench';

export default async ({ tap, drag, slide, until }: Player) => {
  await tap('ipDetailClose');
  await tap('nextBtn_0');
  await drag('xiangcai', 'hotPotNode');
  await tap('nextBtn_1');
  await tap('#kt2');
  // Runs for 26, 27, 28 and 29: four presses, one for each degree up to 30.
  for (let heat = 26; heat < 30; heat++) await tap('#ann1');
  await until('turnNode_2');
  await tap('nextBtn_2');
  await drag('manMouthTouch', 'brideFace');
  await tap('nextBtn_3');
  await drag('fangdajing', 'brideAll_4');
  await slide('snke', 'down');
  await until('turnNode_4');
  await tap('nextBtn_4');
  await slide('manBodyTouch', 'up');
  await tap('manPhoneTouch');
};

export const lose = async ({ tap }: Player) => {
  await tap('ipDetailClose');
  await tap('openBtn_0');
};
