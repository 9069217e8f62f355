/*
 * The winning run makes six picks in a fixed order before its single drag; the losing run leaves
 * that order at the second pick.
 */
import type { Meant, Player } from 'tools/workbench';

export const retorts = ['sound2', 'sound9', 'sound16', 'sound23', 'sound30', 'sound37'];

export default async ({ choose, drag }: Player) => {
  for (const retort of retorts) await choose(retort);
  await drag('jbArea', 'person7');
};

export const lose = async ({ choose }: Player) => {
  await choose('sound2');
  await choose('sound11');
};

export const meant: Meant = {
  // The ball ends in another world.
  secondPlace: 'rapture',
};
