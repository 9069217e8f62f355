/*
 * Plays the level from the cupboard to the lamp; the order matters, since money such as `#1`
 * starts hidden and is uncovered before its tap.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await slide('door1', 'left', 80);
  await tap('#1');
  await slide('tuiScope', 'up');
  await tap('#2');
  await slide('hair', 'up');
  await tap('#3');
  await tap('bookScope');
  await tap('#4');
  await drag('peg', 'mtScope');
  await slide('nainai', 'up');
  await tap('money5');
  await tap('#6');
  await tap('bagScope');
  await tap('window');
  await slide('kbScope', 'up');
  await slide('lightScope', 'down');
};
