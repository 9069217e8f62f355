/*
 * Plays the level through by dragging items onto zones, once to the good end and once to the bad
 * one. The names must match those in the scene, and the moves are awaited one by one.
 */
import type { Meant, Player } from 'tools/workbench';

/**
 * All five items start hidden in the scene, so the order is not free.
 */
export const feedTheFamily = async ({ drag }: Player) => {
  await drag('damiDrag', 'inPotConnector');
  await drag('inPot', 'riceConnector');
  await drag('rice', 'dogConnector');
  await drag('liukoushuiDrag', 'oldWomanBeiConnector');
  await drag('dogDie', 'oldWomanBeiConnector');
};

export const makeHerWay = async ({ drag }: Player) => {
  for (const thing of ['clothDrag', 'qian2Drag', 'acceptDrag', 'offerDrag']) await drag(thing, 'womanConnector');
};

export default async (player: Player) => {
  await player.drag('firstcdDrag', 'womanFirstConnector');
  await feedTheFamily(player);
  await makeHerWay(player);
};

export const lose = async ({ drag, tap }: Player) => {
  await tap('leftBtn');
  for (const [job, wish] of [
    ['cloth1Drag', 'tableConnector'],
    ['chuandanDrag', 'bgConnector'],
    ['toukuiDrag', 'potConnector'],
    ['guochanDrag', 'leftWomanConnector'],
    ['waimaiDrag', 'oldWomanConnector'],
  ]) {
    // `qianDrag` and `leftMoney1` serve in all five rounds, so one round has to be over before the
    // next begins.
    await drag(job, 'womanConnector');
    await drag('qianDrag', 'womanConnector');
    await drag('leftMoney1', wish);
  }
};

export const meant: Meant = {
  secondPlace: 'site',
  // Gran has the wage as soon as it is touched.
  unseen: ['qianDrag'],
};
