import type { Meant, Player } from 'tools/workbench';

const plain = Array.from({ length: 95 }, (_, i) => String(i + 1));

export default async ({ tap, slide }: Player) => {
  for (const crab of [...plain, 'crab2', 'crab3']) await tap(crab);
  await slide('fruits', 'left', 80);
  await tap('crab4');
  await slide('mouth', 'down', 80);
  await tap('crab5');
};

export const meant: Meant = {
  // Ninety-nine fingers don't fit on one screen; a tap that misses costs nothing.
  small: plain,
};
