import type { Player } from 'tools/workbench';

const reply =
  (lines: number[]) =>
  async ({ choose }: Player) => {
    for (const line of lines) await choose(`sound${line}`);
  };

/** Two of the replies are wrong: one heart is enough. */
export default reply([4, 6, 10, 15, 20, 23, 26, 31]);

/** The third wrong reply is the last of all. */
export const lose = reply([2, 7, 10, 15, 19, 23, 26, 32]);
