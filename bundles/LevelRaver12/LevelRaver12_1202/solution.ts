/*
 * Plays the level to its end once the lens is there. The order matters: the book must slide up
 * before the phone can be tapped, the bin must tip before its letter, and each close-up is
 * dismissed through its mask.
 */
import type { Meant, Player } from 'tools/workbench';

export default async ({ slide, tap, until }: Player) => {
  await until('perspectiveMirror');
  await tap('qunziArea');
  await tap('#baoxian');
  await tap('bigMask');
  await tap('#baozhen');
  await tap('beiziArea');
  await tap('boziArea');
  await tap('ryArea');
  await slide('bookArea', 'up');
  await tap('shoujiArea');
  await tap('#shouj');
  await tap('bigMask1');
  await slide('lajArea', 'left');
  await tap('qingshuArea');
  await tap('photoArea');
  await tap('bigMask');
  await tap('#shexiangtou');
  await tap('#jiankong1');
  await tap('bigMask1');
};

export const meant: Meant = {
  // The camera comes closer with each of the opening's shots.
  camera: 'scene1',
};
