/*
 * Plays the level through by script, and separately the losing move of handing over the dress
 * first.
 */
import type { Meant, Player } from 'tools/workbench';

/**
 * Each until waits for a node that the previous gift brings about, before the next drag needs it.
 */
export default async ({ drag, tap, until }: Player) => {
  const give = (thing: string) => drag(thing, 'womanConnector');
  await give('quantao');
  await give('sd1');
  await until('body2');
  await give('phone');
  await tap('phoneDetail');
  await give('cat1');
  await until('cat1');
  await give('maoxian');
  await give('juanfa');
  await tap('cabinetClickNode');
  await give('piaobaifen');
  await give('shuyao');
  await give('dress');
};

export const lose = async ({ drag }: Player) => {
  await drag('dress', 'womanConnector');
};

export const meant: Meant = { secondPlace: 'gameEnd' };
