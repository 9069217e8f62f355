import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await drag('shoeDrag', 'xinniangConnector');
  await drag('qipaoDrag', 'leftWomanConnector');
  await tap('leftWomanFaceClickNode');
  await drag('xinniangDrag', 'leftWomanConnector');
  await drag('huanDrag', 'xinniangConnector');
  await slide('topWomanHandTouchNode', 'down');
  await drag('toushiDrag', 'xinniangConnector');
  await tap('xiClickNode');
  await drag('siwaDrag', 'rightWomanConnector');
  await slide('rightLegTouchNode', 'right');
};
