import type { Player } from 'tools/workbench';
import { sayings } from './sayings';

export default async ({ rub }: Player) => {
  for (const { keys } of sayings) await rub(keys[0], keys.slice(1));
};
