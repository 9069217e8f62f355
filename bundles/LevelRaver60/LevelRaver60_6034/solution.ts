import type { Player } from 'tools/workbench';

export default async ({ slide, tap }: Player) => {
  await tap('#men-guan');
  await slide('#gaizi', 'up');
  for (let bather = 19; bather >= 1; bather--) await tap(String(bather));
};
