/** Every level's `solution.ts`, loaded when it is asked for. */
import type { Meant } from './meant';
import type { Player } from './player';

type Moves = (player: Player) => Promise<void>;
export interface Solution {
  default: Moves;
  lose?: Moves;
  meant?: Meant;
}

const solutions = import.meta.glob<Solution>('/bundles/*/*/solution.ts');

export async function solutionOf(id: number): Promise<Solution | undefined> {
  const file = Object.keys(solutions).find((file) => file.endsWith(`_${id}/solution.ts`));
  return file ? solutions[file]() : undefined;
}
