import type { Player } from 'tools/workbench';

export default async ({ tap }: Player) => {
  await tap('dogClickNode');
  await tap('dogClickNode');
  for (let dog = 1; dog <= 12; dog++) await tap(String(dog));
};
