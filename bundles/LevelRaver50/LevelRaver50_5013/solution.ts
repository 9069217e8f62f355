/*
 * Plays the camping level through, filling his box with seven presents and then hers, and waiting
 * for each box to be there before dragging to it.
 */
import type { Player } from 'tools/workbench';

/**
 * The cup starts locked, so the kettle comes before it. The toolbox is opened before the hammer is
 * needed, and dz1 is hidden until the hammer has been used.
 */
export default async ({ drag, slide, until }: Player) => {
  await until('giftBox');
  await drag('kettle', 'beiziScope');
  for (const gift of ['cosmetics', 'jq', 'sjyx', 'fs', 'hyc', 'beizi']) await drag(gift, 'gitfBoxManScope');
  await slide('gjxScope', 'up');
  await drag('chuizi', 'dzScope');
  await drag('dz1', 'gitfBoxManScope');
  await until('girlGift');
  for (const gift of ['kqs', 'ddx', 'daizi', 'banshou', 'dt', 'st', 'hall']) await drag(gift, 'gitfBoxGirlScope');
};
