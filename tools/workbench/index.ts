/**
 * The workbench checks levels as a player would: `npm run level -- 4096` for one, `npm test` for all.
 *
 * A level's `solution.ts` tells how it is won: `export default async ({ drag, tap }: Player) => { … }`; a level that can
 * be lost by a move also has `export const lose`, and one that breaks a rule on purpose `export const meant: Meant`.
 */
export type { Meant } from './meant';
export type { Player } from './player';
