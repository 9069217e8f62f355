/*
 * Plays the level by node name, once to the end and once to a loss. Steps run one at a time, and
 * their order matters: `lajidaiDrag`, `fireDrag` and others start hidden, so earlier steps have to
 * bring them out.
 */
import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await drag('balloonDrag', 'balloonConnector');
  await drag('waziDrag', 'waziConnector');
  await drag('shoeDrag', 'shoeConnector');
  await drag('lajiaoDrag', 'lajiaoConnector');
  await drag('baoDrag', 'baoConnector');
  await tap('lajitongClickNode');
  await drag('lajidaiDrag', 'lajidaiConnector');
  await tap('fireClickNode');
  await drag('fireDrag', 'fireConnector');
  await slide('windowTouchNode', 'up');
  // The zone's name has no final g, unlike the item's.
  await drag('bingjilingDrag', 'bingjilinConnector');
  await slide('girl2TouchNode', 'left');
  await drag('chouyouDrag', 'chouyouConnector');
  await drag('hongshuDrag', 'manConnector');
  await drag('bingjiling2', 'fengConnector');
  await drag('zuan', 'manEndConnector');
};

export const lose = async ({ drag }: Player) => {
  await drag('balloonDrag', 'balloonConnector');
  await drag('hongshuDrag', 'womanConnector');
};

export const meant: Meant = {
  // The date begins in a kitchen.
  secondPlace: 'kitchen',
};
