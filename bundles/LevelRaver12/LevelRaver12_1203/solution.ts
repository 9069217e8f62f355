/*
 * Plays the level for the workbench, once to a win and once to a loss, both starting with the taps
 * that lead to the gorge.
 */
import type { Meant, Player } from 'tools/workbench';

export async function reachGorge({ tap, until }: Player) {
  for (const spot of ['1', '2', '3', '4']) await tap(spot);
  await until('progressBar');
}

/**
 * Ten gifts in all. The phone must precede the plane, the eagle the burst balloon, and the
 * bracelet the golden web, because those three start hidden.
 */
export default async (player: Player) => {
  const { drag, tap, hearOut, until, node } = player;
  const give = async (thing: string) => {
    await drag(thing, 'mqcTouchArea');
    await hearOut();
  };
  await reachGorge(player);
  for (const thing of ['#bj3-yaodai', '#bj3-shuzhi', 'anquandai3', 'waitaoArea', 'siwaArea', '#bj3-yun']) await give(thing);
  await tap('shoujiArea');
  await until(() => node('#bj3-fj').x === -399.5);
  await give('#bj3-fj');
  await give('#bj3-lang-wb');
  await drag('laoying', 'qq');
  await give('#bj3-qq2');
  await drag('shouhuanArea', '#bj3-zzw');
  await drag('#bj3-zzw-jin', 'mqcTouchArea');
};

export const lose = async (player: Player) => {
  await reachGorge(player);
  await player.drag('#bj3-zzw', 'mqcTouchArea');
};

export const meant: Meant = {
  // From the garage over the road to the gorge.
  secondPlace: 'scene3',
};
