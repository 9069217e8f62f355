/*
 * Plays the level by tapping one side per round, seven in all; the losing run takes the opposite
 * side each time.
 */
import type { Meant, Player } from 'tools/workbench';

const picking =
  (...sides: string[]) =>
  async ({ tap }: Player) => {
    for (const side of sides) await tap(`${side}Btn`);
  };

export default picking('left', 'right', 'right', 'left', 'right', 'left', 'left');

export const lose = picking('right', 'left', 'left', 'right', 'left', 'right', 'right');

export const meant: Meant = { secondPlace: 'jetty' };
