/**
 * The workbench checks levels as a player would: `npm run level -- 4096` for one, `npm test` for all.
 *
 * A level's `solution.ts` tells how it is won: `export default async ({ drag, tap }: Player) => { … }`; a level that can
 * be lost by a move also has `export const lose`.
 */
export type { Player } from 'engine/driver/player';
