import type { Player } from 'tools/workbench';

export default async ({ tap }: Player) => {
  for (let face = 1; face <= 10; face++) await tap(String(face));
};
