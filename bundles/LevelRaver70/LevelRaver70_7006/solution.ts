/*
 * Taps the spots named 1 to 19, waiting for each tap.
 */
import type { Player } from 'tools/workbench';

export default async ({ tap }: Player) => {
  for (let cat = 1; cat <= 19; cat++) await tap(String(cat));
};
