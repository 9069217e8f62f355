import { availableParallelism } from 'node:os';

let free = availableParallelism();
const waiting: (() => void)[] = [];

/**
 * Heavy work, as much at a time as there are cores. A build asks for a thousand sheets at once: begun together they would
 * fill the memory, and none would be finished before the end. Work must not wait for another turn.
 */
export async function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  if (free) free--;
  else await new Promise<void>((begin) => waiting.push(begin));
  try {
    return await work();
  } finally {
    const next = waiting.shift();
    if (next) next();
    else free++;
  }
}
