/*
 * Plays level 1201 from the opening to the last find by node names. The order matters: dbArea4 and
 * keyNode start hidden, and the key has to be pulled up before it can be dragged to the safe.
 */
import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, slide, tap, until }: Player) => {
  await tap('handTouch');
  await tap('feetTouch');
  await until('numProgress');
  await tap('shafaArea1');
  await tap('2');
  await tap('dbArea4');
  await tap('kongtiaoArea1');
  await tap('5');
  await slide('#xkuang', 'left');
  await tap('6');
  await slide('#deng1', 'down');
  await tap('7');
  await slide('keyTouch', 'up');
  await drag('keyNode', '#bxg');
  await tap('8');
};

export const meant: Meant = {
  // The camera follows the search into every corner.
  camera: 'sceneRoot',
};
