import type { Meant, Player } from 'tools/workbench';

export async function dress({ drag }: Player, page: number) {
  for (let pair = 1; pair <= 6; pair++) await drag(`answer${page}_${pair}`, `${page}_${pair}Connector`);
}

/** It turns the pages by hand, from the first one on, and so wins from whichever is open. */
export default async (player: Player) => {
  for (let page = 6; page > 1; page--) await player.slide('pageView', 'right', 300);
  for (let page = 1; page <= 6; page++) {
    if (page > 1) await player.slide('pageView', 'left', 300);
    await dress(player, page);
  }
};

export const meant: Meant = { secondPlace: 'finale' };
