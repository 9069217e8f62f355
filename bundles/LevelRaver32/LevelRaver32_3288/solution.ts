import type { Player } from 'tools/workbench';
import { goodsOf, touchNodeOf } from './goods';

const search = async ({ magnify, slide, tap, until }: Player, overlooked = '') => {
  for (const customer of [1, 2, 3, 4]) {
    await until('#btn_g');
    const wanted = goodsOf(customer).filter(({ name }) => name !== overlooked);
    for (const good of overlooked ? wanted.reverse() : wanted) {
      const target = good.seen && overlooked ? `${good.name}LensNode` : touchNodeOf(good);
      if (!good.seen || overlooked) await magnify(target);
      if (good.name === 'teeche') await slide(target, 'up');
      else await tap(target);
    }
    await tap('#btn_g');
  }
};

export default (player: Player) => search(player);

/** Each is searched backwards and all through the glass, and the crab gets away. */
export const lose = (player: Player) => search(player, 'pangxie');
