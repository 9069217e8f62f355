/*
 * Plays the level by awaiting one gesture after another, so no tap begins before the last has
 * resolved. `examine` follows the tap on an area with one on `bigMask`. Nothing is touched until
 * `until('answers')` has resolved.
 */
import type { Meant, Player } from 'tools/workbench';

export default async ({ tap, slide, until }: Player) => {
  const examine = async (area: string) => {
    await tap(area);
    await tap('bigMask');
  };
  await until('answers');
  await tap('1');
  await examine('liefengArea');
  for (const clue of ['3', '4', '5']) await tap(clue);
  await examine('jipArea');
  await tap('xinfengArea');
  await examine('xinfengArea');
  await examine('#wurj');
  await tap('mingpaiArea');
  await tap('9');
  await slide('gaizi', 'right');
  await examine('#pzi1');
  await slide('koudaiArea', 'up');
  await examine('koudaiArea');
  await slide('yanjiangArea', 'down');
  await examine('yanjiangArea');
  await tap('handNode');
  await tap('feetNode');
};

export const meant: Meant = {
  // From the roof to their empire.
  secondPlace: 'empire',
};
