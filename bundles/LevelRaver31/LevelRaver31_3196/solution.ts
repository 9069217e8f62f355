/*
 * Plays the level twice, once through to the end and once to a loss, by dragging and tapping nodes
 * under their scene names.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  await drag('sofaDrag', 'womanConnector');
  await drag('yugangDrag', 'womanConnector');
  // The gel and the cabinet's handle start hidden, so this tap has to come before their drags.
  await tap('cabinetClickNode');
  await drag('kongtiao', 'womanConnector');
  await drag('xifaluDrag', 'womanConnector');
  await drag('cabinetDrag', 'womanConnector');
  await drag('reshuiqiDrag', 'womanConnector');
  // The bike's handle starts hidden too.
  await tap('windowClickNode');
  await drag('jianshenDrag', 'womanConnector');
  await drag('lajitongDrag', 'womanConnector');
  await drag('huapenDrag', 'womanConnector');
  await drag('dengziDrag', 'womanConnector');
  await drag('catDrag', 'womanConnector');
};

export const lose = async ({ drag }: Player) => {
  await drag('dengziDrag', 'womanConnector');
  await drag('doorDrag', 'womanConnector');
};
