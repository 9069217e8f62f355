import type { Meant, Player } from 'tools/workbench';

const pairs = Array.from({ length: 12 }, (_, i) => [`left${i + 1}`, `right${i + 1}`]);

export default async ({ tap }: Player) => {
  for (const button of pairs.flat()) await tap(button);
};

export const meant: Meant = {
  // The buttons are wide and leave no gap, and a tap that misses costs nothing.
  small: pairs.flat(),
};
