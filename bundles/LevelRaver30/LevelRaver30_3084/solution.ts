import type { Meant, Player } from 'tools/workbench';

/** In the order of the hints. */
const luxuries = [13, 12, 4, 6, 9, 8, 7, 3, 2, 1, 10, 5];

const seize = async ({ magnify, tap }: Player, things: number[]) => {
  for (const thing of things) {
    await magnify(`answer${thing}`);
    await tap(`answer${thing}`);
  }
};

export default (player: Player) => seize(player, luxuries);

/** The hotpot takes the place of the cheapest of them. */
export const lose = (player: Player) => seize(player, [11, ...luxuries.slice(0, -1).reverse()]);

export const meant: Meant = {
  // The ring that is drawn around each find.
  names: ['circle'],
};
