import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await drag('dounai', 'manConnector');
  await drag('shaozi', 'huoguoConnector');
  await drag('bingDrag', 'huoguoConnector');
  await drag('water', 'manConnector');
  await drag('xiguaDrag', 'manConnector');
  await drag('chong', 'manConnector');
  await drag('qingtang', 'huoguoConnector');
  await tap('phoneClickNode');
  await tap('phoneDetail');
  await slide('womanClothTouchNode', 'up');
  await slide('manClothTouchNode', 'down');
};

// The heat is counted down.
export const meant: Meant = { counter: true };
