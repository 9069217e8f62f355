import type { Player } from 'tools/workbench';

export default async ({ tap, slide }: Player) => {
  // These two stand above the curtains, and bring them into sight.
  await tap('5');
  await slide('#chuang', 'left', 60);
  await tap('9');
  await slide('#chuang1', 'right', 60);
  for (let child = 1; child <= 20; child++) if (child !== 5 && child !== 9) await tap(String(child));
};
