import type { Player } from 'tools/workbench';

export default async ({ drag, slide, until }: Player) => {
  await drag('flower1', 'twoPeopleConnector');
  // The excuse for the plant closes the coach's zone as well.
  await until('twoPeopleConnector');
  await drag('faceMaskDrag', 'jiaolianConnector');
  await drag('waziDrag', 'twoPeopleConnector');
  await drag('ball1', 'twoPeopleConnector');
  await drag('water1', 'twoPeopleConnector');
  await drag('xichenqiDrag', 'twoPeopleConnector');
  await until('twoPeopleConnector');
  await drag('daoDrag', 'liulianConnector');
  await drag('liulianDrag', 'jiaolianConnector');
  await slide('cabinetTouchNode', 'up');
  await drag('saiziDrag', 'twoPeopleConnector');
};

export const lose = async ({ drag }: Player) => {
  await drag('banana', 'twoPeopleConnector');
};
