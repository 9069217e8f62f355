/*
 * Plays the level through by tapping spots 1 to 19 in order.
 */
import type { Player } from 'tools/workbench';

export default async ({ tap }: Player) => {
  for (let animal = 1; animal <= 19; animal++) await tap(String(animal));
};
