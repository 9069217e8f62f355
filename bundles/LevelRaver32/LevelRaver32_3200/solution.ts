import type { Player } from 'tools/workbench';

export default async ({ tap }: Player) => {
  for (let grinner = 1; grinner <= 16; grinner++) await tap(String(grinner));
};
