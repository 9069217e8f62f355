import solution from 'bundles/LevelRaver40/LevelRaver40_4096/solution';
import type { Player } from '../workbench';

/** Wins the first level by its own solution, with taps alone: on a package nobody can play as the workbench does. */
export const winFirstLevel = (tap: (thing: string) => Promise<void>) => solution({ tap } as Player);
